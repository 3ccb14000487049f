import type { ReactNode } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { Card } from '#/design_system/widgets/shapes/card';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { OrderFare, type OrderFareProps } from '../order_fare';
import css from './order_summary.module.css';

type Props = {
  /** What screen readers call the whole. */
  label: string;
  title?: string | undefined;
  lines: readonly OrderFareProps[];
  /** Stand apart, such as the fees of an exchange. */
  moreLines?: readonly OrderFareProps[];
  total: OrderFareProps;
  /** More about the total, such as what was saved. */
  children?: ReactNode;
  /** The buttons, with what has to be accepted before; a loader takes their place. */
  actions?: ReactNode;
  isLoading?: boolean;
};

/** What is bought and what it costs, above the buttons that end a sale or an exchange. */
export const OrderSummary = ({ label, title, lines, moreLines = [], total, children, actions, isLoading }: Props) => (
  <section aria-label={label}>
    <Card>
      {title && <h2 className={css.title}>{title}</h2>}
      <Lines lines={lines} />
      {moreLines.length > 0 && (
        <>
          <Separator kind="rule" />
          <Lines lines={moreLines} />
        </>
      )}
      <Separator />
      <OrderFare {...total} isTotal />
      {children}
      {actions && <div className={css.actions}>{isLoading ? <Loader /> : actions}</div>}
    </Card>
  </section>
);

const Lines = ({ lines }: { lines: readonly OrderFareProps[] }) => (
  <ul className={css.lines}>
    {lines.map((line, index) => (
      <li key={index}>
        <OrderFare {...line} />
      </li>
    ))}
  </ul>
);
