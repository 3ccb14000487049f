import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { PopupMenu } from './popup_menu';

export const Favourite = () => (
  <PopupMenu
    label="Options de l’itinéraire"
    items={[
      { label: 'Renommer', icon: 'NavigationAndAction/info', action: () => showSnackbar({ text: 'Renommer' }) },
      {
        label: 'Supprimer',
        icon: 'NavigationAndAction/remove_input',
        action: () => showSnackbar({ text: 'Supprimer' }),
      },
    ]}
  />
);
