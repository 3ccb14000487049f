import type { ComponentProps } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { PopupMenu } from '#/design_system/widgets/shapes/popup_menu';
import { i18n } from '#/i18n';
import css from './favorite_title.module.css';

type Props = {
  /** The station, or where the itinerary leads. */
  title: string;
  /** Makes it the title of an itinerary. */
  isDirection?: boolean;
  origin?: string | undefined;
  /** What a station's board shows, such as its arrivals. */
  board?: string | undefined;
  menu?: ComponentProps<typeof PopupMenu>['items'];
  menuLabel?: string;
  /** While a change is being saved. */
  isBusy?: boolean;
};

/** Heads a favourite, with what can be done with it. */
export function FavoriteTitle({ title, isDirection = false, origin, board, menu = [], menuLabel, isBusy }: Props) {
  return (
    <div className={css.title}>
      <h2 className={css.names}>
        {origin && (
          <span>
            <small>{i18n('from')}</small>
            {origin}
          </span>
        )}
        <span>
          {isDirection && <small>{i18n('travel_directionLabel')}</small>}
          {title}
        </span>
      </h2>
      {board && <span className={css.board}>{board}</span>}
      {isBusy ? (
        <span className={css.busy}>
          <Loader />
        </span>
      ) : (
        menu.length > 0 && <PopupMenu items={menu} label={menuLabel} />
      )}
    </div>
  );
}
