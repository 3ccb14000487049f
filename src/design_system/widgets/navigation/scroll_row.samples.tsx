import { QuickReply } from '#/design_system/widgets/bot/quick_reply';
import { ScrollRow } from './scroll_row';

const replies = ['Mon billet', 'Un remboursement', 'Les retards', 'Les vélos à bord'].map((text) => (
  <QuickReply key={text} onPress={() => {}}>
    {text}
  </QuickReply>
));

export const FadingCarousel = () => <ScrollRow>{replies}</ScrollRow>;
export const ScrollableArrows = () => <ScrollRow hasArrows>{replies}</ScrollRow>;
export const NothingToScroll = () => <ScrollRow hasArrows>{replies[0]}</ScrollRow>;
