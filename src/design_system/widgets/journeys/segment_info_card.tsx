import { Spoken } from '#/design_system/widgets/components/spoken';
import { Card } from '#/design_system/widgets/shapes/card';
import { i18n } from '#/i18n';
import type { LineCard } from '#/sdk_model/traffic/transit_lines';
import { TransportIcon } from './transport_icon';
import css from './segment_info_card.module.css';

type Props = { line: LineCard; direction?: string | undefined; onPress?: (() => void) | undefined };

/** The line of a ride and where it goes; may lead to the details. */
export const SegmentInfoCard = ({ line: { icons, label }, direction, onPress }: Props) => (
  <Card onPress={onPress} leads={onPress && 'on'}>
    <span className={css.segment}>
      <span className={css.head}>
        {icons.map((icon, index) => (
          <TransportIcon key={index} icon={icon} />
        ))}
        {label}
      </span>
      {direction && (
        <span>
          <Spoken as={`${direction}.`}>{i18n('direction', direction)}</Spoken>
        </span>
      )}
    </span>
  </Card>
);
