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
