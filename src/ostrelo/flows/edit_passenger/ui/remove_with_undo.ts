import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { i18n } from '#/i18n';

/** Takes something away at once, and offers to bring it back. */
export function removeWithUndo(remove: () => void, undo: () => void): void {
  remove();
  showSnackbar({ text: i18n('deleteInProgress'), action: { label: i18n('cancel'), run: undo } });
}
