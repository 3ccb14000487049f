import { Card } from './card';
import { Separator } from './separator';

const press = () => {};
const List = ({ children }: { children: React.ReactNode }) => <div style={{ display: 'grid', gap: 8 }}>{children}</div>;

export const BasicCard = () => (
  <List>
    <Card>Une carte sans rien autour.</Card>
    {(['ecology', 'positive', 'info', 'warning', 'alert'] as const).map((tone) => (
      <Card key={tone} tone={tone}>
        {tone}
      </Card>
    ))}
  </List>
);

export const BasicCardButton = () => (
  <Card onPress={press} footer="Ce qui suit ne fait pas partie du bouton.">
    Toute la carte est un bouton.
  </Card>
);

export const ArrowCard = () => (
  <List>
    <Card leads="on" count={3} countLabel="3 nouveaux messages" onPress={press}>
      Mes conversations
    </Card>
    <Card leads="outside" onPress={press}>
      Site de la mairie
    </Card>
    <Card leads="details" onPress={press}>
      Assurance annulation
    </Card>
    <Card leads="new" onPress={press}>
      Ajouter un voyageur
    </Card>
  </List>
);

export const Blocks = () => (
  <Card>
    <p>Aller, lundi 12 mai</p>
    <Separator />
    <p>Retour, vendredi 16 mai</p>
    <Separator kind="dashed" />
    <p>Deux voyageurs</p>
  </Card>
);

export const OnSurface = () => (
  <div style={{ background: 'var(--surface)', padding: 16 }}>
    <Card on="surface" leads="on" onPress={press} footer="Sous la carte">
      Sur une surface
    </Card>
  </div>
);
