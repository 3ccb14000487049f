import { QuickReply } from './quick_reply';

const press = () => {};

export const BotQuickReply = () => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8 }}>
    <QuickReply onPress={press}>Oui</QuickReply>
    <QuickReply kind="secondary" icon="Communication/bubble" hasArrow onPress={press}>
      Un conseiller
    </QuickReply>
    <QuickReply>Indisponible</QuickReply>
    <QuickReply kind="row" onPress={press}>
      Toute la largeur
    </QuickReply>
  </div>
);
