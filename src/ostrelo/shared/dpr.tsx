import { Spoken } from '#/design_system/widgets/components/spoken';
import type { PomviDprInfo } from '#/sdk_model/account/staff_travel_account';
import css from './dpr.module.css';

/** How many free journeys railway staff have left. */
export const Dpr = ({ info: { dprCounter, dprLabel, dprLastUpdate } }: { info: PomviDprInfo }) => (
  <div className={css.dpr}>
    <p>
      {dprLabel}{' '}
      <span className={css.count}>
        <Spoken as={String(dprCounter)}>{dprCounter > 99 ? '99+' : dprCounter}</Spoken>
      </span>
    </p>
    <small>{dprLastUpdate}</small>
  </div>
);
