import { Icon } from '#/design_system/widgets/icons/icon';
import { AvatarSummary } from './avatar_summary';
import { Logo } from './logo';
import { ReassuranceIcon } from './reassurance_icon';
import { Separator } from './separator';
import { Tag, type Topic, topicIcons } from './tag';

const row = { display: 'flex', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;
const topics: Topic[] = ['discount', 'promo', 'proactivity', 'tips', 'travel'];

export const Tags = () => (
  <div style={row}>
    {topics.map((topic) => (
      <Tag key={topic} topic={topic} text={topic} icon={topicIcons[topic]} />
    ))}
    {topics.map((topic) => (
      <Tag key={topic} topic={topic} text={topic} size="small" />
    ))}
  </div>
);

export const Separators = () => (
  <div style={{ display: 'grid', gap: 16 }}>
    {(['card', 'surface', 'rule', 'dashed', 'section'] as const).map((kind) => (
      <Separator key={kind} kind={kind} />
    ))}
  </div>
);

export const Logos = () => (
  <div style={row}>
    <Logo>
      <Icon name="Supplier/avis" size={48} />
    </Logo>
    <Logo isWide>
      <Icon name="Supplier/avis" size={48} />
    </Logo>
    <ReassuranceIcon name="Communication/bubble" />
  </div>
);

export const Driver = () => (
  <AvatarSummary avatar={<Icon name="Typology/avatar_circle" size={48} />} title="Camille">
    <span>Berline grise</span>
    <span>AB-123-CD</span>
  </AvatarSummary>
);
