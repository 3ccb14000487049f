import type { ComponentProps, ReactNode } from 'react';
import { SearchBar } from '#/design_system/widgets/forms/inputs/search_bar';
import { i18n } from '#/i18n';
import { Page } from './page';

type Props = Omit<ComponentProps<typeof SearchBar>, 'onSubmit'> & {
  title: string;
  /** What screen readers say in place of the title. */
  spokenTitle?: string | undefined;
  onSubmit?: () => void;
  children?: ReactNode;
};

/** A page that finds things while one types. */
export const SearchPage = ({ title, spokenTitle, onSubmit = () => {}, children, ...search }: Props) => (
  <Page
    title={title}
    spokenTitle={spokenTitle}
    closeLabel={i18n('cancel')}
    pinned={<SearchBar autoFocus onSubmit={onSubmit} {...search} />}
  >
    {children}
  </Page>
);
