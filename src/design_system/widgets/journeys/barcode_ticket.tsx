import { useState } from 'react';
import { i18n } from '#/i18n';
import css from './barcode_ticket.module.css';

type Props = {
  /** The picture in base 64. */
  barcode: string;
  label?: string;
};

/** The code that is shown to inspectors, white in both themes. What is no picture is left out. */
export function BarcodeTicket({ barcode, label = i18n('accessibility_cb2d') }: Props) {
  const [broken, setBroken] = useState<string>();
  if (!barcode || broken === barcode) return null;
  return (
    <img
      className={css.barcode}
      src={`data:image/png;base64,${barcode}`}
      alt={label}
      onError={() => setBroken(barcode)}
    />
  );
}
