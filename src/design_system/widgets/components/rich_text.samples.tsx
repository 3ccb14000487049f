import { RichText } from './rich_text';

export const Tags = () => (
  <RichText html='<h3>Annulation</h3><p>Gratuite <b>jusqu’à la veille</b>, puis <i>payante</i>. <a href="https://example.com">Conditions</a></p><ul><li>Échange</li><li>Remboursement</li></ul>' />
);
