/*
 * Lists remarks about a traveller, each coloured by its severity, and opens a modal sheet for
 * those with details. The sheet gets the remark's label as its title.
 */
import { TooltipButton } from '#/design_system/widgets/components/tooltip_button';
import { Page } from '#/design_system/widgets/navigation/page';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { infoMessageTypeOf } from '#/design_system/widgets/shapes/message_type';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import { useRouter } from '#/platform/router/view';
import type { AdditionalInfo } from '#/sdk_model/cart_options/traveller_messages';
import css from './additional_infos.module.css';

/**
 * Both are required here, unlike in a remark: the button that opens the sheet exists only when
 * `details` is a non-empty text.
 */
type Details = { label: string; details: string };
const DetailsSheet: RouterPage<Details> = modal(
  async () => ({ default: ({ label, details }: Details) => <Page title={label}>{details}</Page> }),
  { open: 0.5 },
);

/** Remarks on a traveller; some have more to tell. */
export function AdditionalInfos({ infos }: { infos: readonly AdditionalInfo[] }) {
  const router = useRouter();
  // The label doubles as the key, so two remarks in one list mustn't have the same one.
  return (
    <ul className={css.infos}>
      {infos.map(({ label, severity, details }) => (
        <li key={label}>
          <InfoMessage type={infoMessageTypeOf(severity)}>{label}</InfoMessage>
          {details && <TooltipButton onOpen={() => void router.push(DetailsSheet({ label, details }))} />}
        </li>
      ))}
    </ul>
  );
}
