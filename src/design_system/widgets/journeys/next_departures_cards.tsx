import { Spoken } from '#/design_system/widgets/components/spoken';
import { Card } from '#/design_system/widgets/shapes/card';
import { DisruptionButton } from '#/design_system/widgets/shapes/disruption_button';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { i18n } from '#/i18n';
import type { Disruptions } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import type { StationBoardItem } from '#/sdk_model/traffic/station_boards_result';
import type { VehicleDetails } from '#/sdk_model/traffic/vehicle_details';
import type { VehicleDirection, VehicleInfo } from '#/sdk_model/traffic/vehicle_identity_and_direction_labels';
import { messageTypeOfDisruption } from './disruption_type';
import { TransportIcon } from './transport_icon';
import { WayInfo } from './way_info';
import css from './next_departures_cards.module.css';

type Props = {
  items: readonly StationBoardItem[];
  isDeparture: boolean;
  disruptions?: Disruptions | undefined;
  onDisruptionPress: (disruptions: Disruptions) => void;
  onItemPress: (details: VehicleDetails | undefined) => void;
};

/** The next trains of a station that the passenger follows. */
export function NextDeparturesCards({ items, isDeparture, disruptions, onDisruptionPress, onItemPress }: Props) {
  const [disruption] = disruptions?.messages ?? [];
  // Of all days to come, only tomorrow is a word; the others are dates.
  const tomorrow = items.findIndex(({ dateLabel }) => dateLabel !== undefined && !dateLabel.includes('/'));
  return (
    <div className={css.board}>
      {disruption && (
        <DisruptionButton
          card="background"
          disruption={disruption}
          count={disruptions!.messages.length}
          onPress={() => onDisruptionPress(disruptions!)}
        />
      )}
      <Card
        header={
          <>
            {tomorrow === 0 && (
              <div className={css.note}>
                <InfoMessage type="info_message">
                  {isDeparture
                    ? i18n('stationBoard_empty_next_tomorrow')
                    : i18n('stationBoard_empty_next_tomorrow_arrivals')}
                </InfoMessage>
              </div>
            )}
            <ul className={css.trains}>
              {items.map((item, index) => (
                <li key={index} data-day={index === tomorrow ? 'new' : undefined}>
                  <button type="button" className={css.press} onClick={() => onItemPress(item.vehicleDetails)}>
                    <Spoken as={item.semantics}>
                      <Train item={item} />
                    </Spoken>
                  </button>
                </li>
              ))}
            </ul>
            {items.length < 3 && (
              <div className={css.note}>
                <InfoMessage type="info_message">
                  {isDeparture ? i18n('stationBoard_empty_next_soon') : i18n('stationBoard_empty_next_soon_arrivals')}
                </InfoMessage>
              </div>
            )}
          </>
        }
      />
    </div>
  );
}

function Train({ item }: { item: StationBoardItem }) {
  const { timeLabel, timeLabelDisrupted, dateLabel, disruptionType, disruptionLabel, replacementLabel } = item;
  const isDeleted = disruptionType === 'DISRUPTION_DELETED';
  return (
    <span className={css.train}>
      <span className={css.time}>
        {isDeleted ? <s>{timeLabel}</s> : timeLabel}
        {dateLabel && <small>{dateLabel}</small>}
        {timeLabelDisrupted && <b>{timeLabelDisrupted}</b>}
      </span>
      <span className={css.details}>
        <Direction direction={item.vehicleDirection} isDeleted={isDeleted} />
        {item.vehicleInfo && <Vehicle vehicle={item.vehicleInfo} composition={item.compositionLabel} />}
        {disruptionLabel && <InfoMessage type={messageTypeOfDisruption(disruptionType)}>{disruptionLabel}</InfoMessage>}
        {replacementLabel && <InfoMessage type="info_message">{replacementLabel}</InfoMessage>}
      </span>
      <span className={css.way}>
        <WayInfo type={item.platformTypeLabel} label={item.platformLabel} />
      </span>
    </span>
  );
}

function Direction({ direction, isDeleted }: { direction: VehicleDirection; isDeleted: boolean }) {
  const { displayType, mainDirectionLabel: main, oldDirectionLabel: old } = direction;
  return (
    <span className={css.direction} data-limited={displayType === 'LIMITATION' && !!old && !isDeleted}>
      {isDeleted ? <s>{main}</s> : <span>{main}</span>}
      {old && displayType === 'VIA' && !isDeleted && (
        <span>
          <small>{i18n('via')}</small> {old}
        </span>
      )}
      {old && (displayType === 'LIMITATION' || isDeleted) && <s>{old}</s>}
    </span>
  );
}

const Vehicle = ({ vehicle, composition }: { vehicle: VehicleInfo; composition: string | undefined }) => (
  <span className={css.vehicle}>
    {vehicle.transporterIcons.map((icon, index) => (
      <TransportIcon key={index} icon={icon} />
    ))}
    <span>{[vehicle.shortLabel, composition].filter(Boolean).join(' – ')}</span>
    {vehicle.contextualNumberLabel && <span>{vehicle.contextualNumberLabel}</span>}
  </span>
);
