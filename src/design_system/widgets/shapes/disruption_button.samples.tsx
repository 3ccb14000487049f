import { IconId } from '#/sdk_model/common/icons_and_links';
import { Disruption } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import { DisruptionButton } from './disruption_button';

const disruption = (iconName: string, title: string, trainLabel?: string) =>
  new Disruption({ icon: new IconId({ iconGroup: 'MEA', iconName }), title, trainLabel });

export const Inline = () =>
  ['delay', 'alert', 'train_delete', 'info_action'].map((name) => (
    <DisruptionButton
      key={name}
      disruption={disruption(name, 'Retard de 10 minutes', 'TER 8701')}
      count={name === 'delay' ? 3 : 1}
      onPress={() => {}}
    />
  ));

export const Cards = () =>
  ['delay', 'train_delete'].map((name) => (
    <DisruptionButton
      key={name}
      card="background"
      disruption={disruption(name, 'Train supprimé entre Rennes et Vitré', 'TER 8701')}
      count={2}
      onPress={() => {}}
    />
  ));
