import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import type { IconId } from '#/sdk_model/common/icons_and_links';
import css from './service_info.module.css';

/** A service on board or at a station. */
export function ServiceInfo({ icon, label }: { icon: IconId; label: string }) {
  const picture = findIcon(icon);
  return (
    <span className={css.service}>
      {picture && <Icon name={picture} />}
      {label}
    </span>
  );
}
