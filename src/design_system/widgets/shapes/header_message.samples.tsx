import { HeaderMessage, type HeaderMessageType } from './header_message';

export const HeaderMessageCard = () =>
  (['positive', 'info', 'warning', 'error', 'crisis'] satisfies HeaderMessageType[]).map((type) => (
    <HeaderMessage
      key={type}
      type={type}
      text="Grève nationale : trois trains sur quatre circulent jeudi 15 mai sur les grandes lignes."
      link={{ label: 'Lire la suite', action: () => {} }}
      onClose={() => {}}
    />
  ));
