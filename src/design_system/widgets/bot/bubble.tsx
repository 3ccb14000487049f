import type { ReactNode } from 'react';
import css from './bubble.module.css';

type Props = {
  from: 'bot' | 'user';
  text?: string | undefined;
  onLink?: ((address: string) => void) | undefined;
  /** Stands in the bubble as well, such as a document. */
  children?: ReactNode;
};

/** What one side of a conversation says. */
export const Bubble = ({ from, text, onLink, children }: Props) => (
  <div className={css.bubble} data-from={from}>
    {children}
    {text && (
      <p>
        <Linked text={text} onLink={onLink} />
      </p>
    )}
  </div>
);

const links = /(https?:\/\/[^\s<>]*[^\s<>.,;:!?)]|www\.[^\s<>]*[^\s<>.,;:!?)]|[\w.+-]+@[\w-]+(?:\.[\w-]+)+)/gi;

/** A text whose web and mail addresses can be followed, each shown without its scheme. */
const Linked = ({ text, onLink }: { text: string; onLink: Props['onLink'] }) =>
  text.split(links).map((part, index) => {
    if (index % 2 === 0) return part;
    const address = /^https?:/i.test(part) ? part : part.includes('@') ? `mailto:${part}` : `https://${part}`;
    return (
      <a
        key={index}
        href={address}
        target="_blank"
        rel="noopener"
        onClick={(event) => {
          if (!onLink) return;
          event.preventDefault();
          onLink(address);
        }}
      >
        {part.replace(/^https?:\/\//i, '')}
      </a>
    );
  });
