import { TooltipBubble } from './tooltip_bubble';

const positions = [
  'bottom-left',
  'bottom-right',
  'top-left',
  'top-right',
  'right-top',
  'right-bottom',
  'left-top',
  'left-bottom',
] as const;

export const Positions = () => (
  <div style={{ display: 'grid', gap: 16 }}>
    {positions.map((position) => (
      <TooltipBubble key={position} position={position} text={`Position ${position}`} />
    ))}
  </div>
);

export const WithButtons = () => (
  <TooltipBubble
    position="top-left"
    title="Vos lieux favoris"
    text="Voulez-vous ajouter ce lieu à vos favoris ?"
    buttons={{ Non: () => {}, 'Oui, ajouter': () => {} }}
  />
);
