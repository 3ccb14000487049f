import { useState } from 'react';
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { Button } from '#/design_system/widgets/forms/button';
import { BotHelp } from './bot_help';
import { Bubble } from './bubble';
import { ChatInput } from './chat_input';
import { MediaCard } from './media_card';
import { QuickReply } from './quick_reply';
import { Typing } from './typing';
import { VoiceWaves } from './voice_waves';

const press = () => {};

export const BotBubbleReply = () => (
  <>
    <Bubble from="bot" text="Bonjour ! Les conditions sont sur https://railvo.example/echange. Que puis-je faire ?" />
    <Bubble from="user" text="Échanger mon billet, écrivez-moi à camille@railvo.example" />
    <Bubble from="bot" text="Voici votre billet.">
      <div style={{ width: 160, height: 96, background: 'var(--background)' }} />
    </Bubble>
    <Bubble from="bot">
      <Typing />
    </Bubble>
  </>
);

export const BotSearchBar = () => (
  <ChatInput onSubmit={(text) => showSnackbar({ text })} onVoice={() => showSnackbar({ text: 'Voix' })} />
);

export const BotVocalWaves = () => {
  const [talking, setTalking] = useState(false);
  return (
    <>
      <VoiceWaves talking={talking} />
      <Button action={() => setTalking(!talking)}>Parler</Button>
    </>
  );
};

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

export const BotMediaCard = () => (
  <MediaCard icon="Communication/bubble" title="Votre billet" subtitle="Rennes – Lyon, lundi 12 mai">
    <Button action={press}>Ouvrir</Button>
    <Button kind="secondary" action={press}>
      Échanger
    </Button>
  </MediaCard>
);

export const Help = () => <BotHelp onLaunch={press} />;
