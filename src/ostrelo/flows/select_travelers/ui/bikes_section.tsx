/*
 * Draws one card however many bikes there are, under a title with their count; a press edits and a
 * swipe removes, both through callbacks, as the section holds no state.
 */
import { TravelerCard } from '#/design_system/widgets/commerce/travelers/traveler_card';
import { ActionSwipe } from '#/design_system/widgets/components/action_swipe';
import { i18n } from '#/i18n';
import { SectionTitle } from './section_title';

type Props = { count: number; onEdit: () => void; onRemove: () => void };

/** A bike for everyone. */
export const BikesSection = ({ count, onEdit, onRemove }: Props) => (
  <>
    <SectionTitle count={count}>{i18n('bike')}</SectionTitle>
    <ActionSwipe onDelete={onRemove}>
      <TravelerCard type="bike" title={i18n('bikeCountUnfolded', count)} onPress={onEdit} />
    </ActionSwipe>
  </>
);
