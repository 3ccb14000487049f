import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import type { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import type { ShortItineraryLeg } from '#/sdk_model/itinerary_results/short_itinerary_leg';
import { TransportIcon } from './transport_icon';
import css from './leg_overview.module.css';

/** The means of transport of an itinerary in one line: where they don't fit, some before the last are left out. */
export function LegOverview({ legs }: { legs: readonly ShortItineraryLeg[] }) {
  const shown = legs.filter((leg, index) => leg.isVisible || index === legs.length - 1);
  const list = useRef<HTMLSpanElement>(null);
  const [fitting, setFitting] = useState(shown.length);
  const hidden = shown.length - 1 - fitting;
  const isWalk = legs.length === 1 && legs[0]!.mode === 'WALKING';

  useEffect(() => {
    const observer = new ResizeObserver(() => setFitting(countFitting(list.current!)));
    observer.observe(list.current!);
    return () => observer.disconnect();
  }, []);

  const items = shown.map((leg, index) => (
    <Item key={index} isFirst={index === 0} isHidden={index >= fitting && index < shown.length - 1}>
      {leg.icons.map((icon, index) => (
        <LegPart key={index} icon={icon} isWalk={isWalk} />
      ))}
    </Item>
  ));
  const more = (
    <Item key="more" isFirst={fitting === 0} isHidden={hidden <= 0}>
      <Icon
        name="NavigationAndAction/more_horizontal"
        size={16}
        label={i18n('accessibility_d2d_collapsedTimelineMoreIconLabel', Math.max(hidden, 1))}
      />
    </Item>
  );
  return (
    <>
      <Spoken as={i18n('accessibility_searchResult_tripOverview')}>{null}</Spoken>
      <span ref={list} className={css.legs}>
        {items.slice(0, -1)}
        {more}
        {items.slice(-1)}
      </span>
    </>
  );
}

/** How many items stand before the one for those left out. The last two are that one and the last leg. */
function countFitting(list: HTMLElement): number {
  const widths = Array.from(list.children, (item) => (item as HTMLElement).offsetWidth);
  const [more = 0, last = 0] = widths.splice(-2);
  const sum = (values: number[]) => values.reduce((total, width) => total + width, 0);
  if (sum(widths) + last <= list.clientWidth) return widths.length + 1;
  return widths.findIndex((_, count) => sum(widths.slice(0, count + 1)) + more + last > list.clientWidth);
}

const Item = ({ isFirst, isHidden, children }: { isFirst: boolean; isHidden: boolean; children: ReactNode }) => (
  <span data-hidden={isHidden}>
    {!isFirst && (
      <span className={css.arrow}>
        <Icon name="NavigationAndAction/arrow_right" label={i18n('nextChange')} />
      </span>
    )}
    {children}
  </span>
);

function LegPart({ icon, isWalk }: { icon: ShortItineraryIcon; isWalk: boolean }) {
  const { durationLabel, semanticDurationLabel = durationLabel } = icon;
  return (
    <>
      <TransportIcon icon={icon} />
      {durationLabel && (
        <span>
          <Spoken as={semanticDurationLabel!}>{isWalk ? i18n('searchTrip_doorToDoor_walking') : durationLabel}</Spoken>
        </span>
      )}
    </>
  );
}
