import { Card } from './card';
import { InfoMessage } from './info_message';
import { type InfoMessageType, messageIcons } from './message_type';

export const EveryType = () =>
  (Object.keys(messageIcons) as InfoMessageType[]).map((type) => (
    <InfoMessage key={type} type={type}>
      Votre train part de la voie 3 ({type}).
    </InfoMessage>
  ));

export const InfoMessageBottomCard = () => (
  <Card
    header={
      <>
        <InfoMessage isBoxed type="warning">
          Les vélos ne sont pas admis à bord de ce train.
        </InfoMessage>
        <InfoMessage isBoxed type="alert">
          Il ne reste que deux places.
        </InfoMessage>
        <InfoMessage isBoxed type="positive">
          Vous pouvez échanger ce billet.
        </InfoMessage>
      </>
    }
  />
);
