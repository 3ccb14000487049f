import { useEffect, useRef, useState } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import type { Composition, VehicleComposition } from '#/sdk_model/traffic/composition';
import { TrainCar } from './train_car';
import css from './train_composition.module.css';

/** How a train is made up, with the passenger's cars marked and in view. */
export function TrainComposition({ composition }: { composition: Composition }) {
  const { vehiclesComposition: vehicles, vehiclesInformationHeader: header } = composition;
  const icon = findIcon(header.iconId);
  const hasPictures = usePictures(vehicles);
  const list = useRef<HTMLUListElement>(null);

  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => entry!.isIntersecting && scrollToPassenger(list.current!));
    observer.observe(list.current!);
    return () => observer.disconnect();
  }, [hasPictures]);

  return (
    <div className={css.composition}>
      <p className={css.heading}>
        {icon && <Icon name={icon} />}
        {header.label}
      </p>
      <ScrollRow hasArrows>
        <ul ref={list} className={css.vehicles} tabIndex={0}>
          {vehicles.map(({ cars, pictureUrl }, index) => (
            <li key={index}>
              {hasPictures && <img src={pictureUrl} alt="" />}
              <ul className={css.cars}>
                {cars.map(({ genericCarType, highlighted, number, accessibilityLabel = '' }, index) => (
                  <li key={index} data-mine={highlighted}>
                    <Spoken as={accessibilityLabel}>
                      <TrainCar
                        kind={hasPictures ? undefined : genericCarType}
                        number={number}
                        isHighlighted={highlighted}
                      />
                    </Spoken>
                  </li>
                ))}
              </ul>
            </li>
          ))}
        </ul>
      </ScrollRow>
    </div>
  );
}

/** Brings the first car of the passenger into the middle of the row. */
function scrollToPassenger(list: HTMLElement) {
  const car = list.querySelector('[data-mine="true"]')?.getBoundingClientRect();
  const row = list.parentElement!.getBoundingClientRect();
  if (car) list.parentElement!.scrollBy({ left: car.left + car.width / 2 - row.left - row.width / 2 });
}

/** Whether every vehicle has a picture, and all of them were there within a second: else the train is drawn. */
function usePictures(vehicles: readonly VehicleComposition[]): boolean {
  const [areLoaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!vehicles.length || vehicles.some(({ pictureUrl }) => !pictureUrl)) return;
    let isLate = false;
    const giveUp = () => void (isLate = true);
    const timer = setTimeout(giveUp, 1000);
    const pictures = vehicles.map(({ pictureUrl }) => Object.assign(new Image(), { src: pictureUrl }).decode());
    void Promise.all(pictures).then(() => !isLate && setLoaded(true), giveUp);
    return () => {
      clearTimeout(timer);
      giveUp();
    };
  }, [vehicles]);

  return areLoaded;
}
