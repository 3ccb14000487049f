import { Bubble } from './bubble';
import { Typing } from './typing';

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
