import { PopupMenu } from '#/design_system/widgets/shapes/popup_menu';
import { appEnvironmentService } from '#/sdk/app_environment_service';

type Props<T> = { items: readonly T[]; onChoose: (item: T) => void };

/** Fills a form with what testers need again and again. Only there for them. */
export const DevMenu = <T extends { readonly label: string }>({ items, onChoose }: Props<T>) =>
  appEnvironmentService().isHorsProdOrDevMode && (
    <PopupMenu items={items.map((item) => ({ label: item.label, action: () => onChoose(item) }))} />
  );
