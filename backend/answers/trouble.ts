import { Link } from '#/sdk_model/common/icons_and_links';
import { Description } from '#/sdk_model/common/messages';
import type { Call } from '../app';
import { Refusal } from '../refusal';

type Ask = Pick<Call, 'labels' | 'waitInRoom'>;

/** Longer than the app waits for an answer. */
const tooLong = 65_000;

function fail({ labels: { texts } }: Ask, isFinal: boolean): never {
  const { title, subTitle, link } = texts.trouble;
  throw new Refusal(400, {
    behaviour: isFinal ? 'UNRECOVERABLE' : 'RECOVERABLE',
    description: new Description({
      links: [new Link({ title: link, url: 'https://www.railvo.example/aide' })],
      subTitle,
      title,
    }),
    simpleRedirectionType: isFinal ? 'HOME' : 'NONE',
    title,
    type: '/itinerary/out-of-order',
  });
}

/** Stations where no train stops: a search from or to one of them fails in its own way. */
const stations: Readonly<Record<string, { label: string; fail: (ask: Ask) => void | Promise<void> }>> = {
  PLR: { label: 'Panne-les-Rails', fail: (ask) => fail(ask, false) },
  PTO: { label: 'Panne-Totale', fail: (ask) => fail(ask, true) },
  PAT: { label: 'Port-Attente', fail: ({ waitInRoom }) => waitInRoom() },
  PFE: {
    label: 'Port-Fermé',
    fail: ({ labels: { texts } }) => {
      throw new Refusal(503, { type: '/service-unavailable', title: texts.closed });
    },
  },
  LEN: { label: 'Lenteville', fail: () => new Promise((resolve) => setTimeout(resolve, tooLong)) },
  BRO: { label: 'Brouillon', fail: () => {} },
};

export const troubledStations = Object.entries(stations).map(([id, { label }]) => ({ id, label }));

/** Whether an answer for this station shall be one that nobody can read. */
export const spoilsAnswer = (id: string | undefined): boolean => id === 'BRO';

export async function meetTrouble(ids: readonly (string | undefined)[], ask: Ask): Promise<void> {
  for (const id of ids) await stations[id ?? '']?.fail(ask);
}
