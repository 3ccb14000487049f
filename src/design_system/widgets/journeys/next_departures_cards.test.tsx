import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { NextDeparturesCards } from './next_departures_cards';
import { board } from './sample_trips';

const actions = { onDisruptionPress() {}, onItemPress() {} };
const tomorrow = 'Les prochains départs auront lieu demain.';
const soon = 'Les départs suivants seront bientôt affichés.';

test.each([
  ['three or more from today on', board, []],
  ['two', board.slice(0, 2), [soon]],
  ['only some of tomorrow', board.slice(-1), [tomorrow, soon]],
])('a board of %s trains', async (_, items, notes) => {
  const screen = await render(<NextDeparturesCards isDeparture items={items} {...actions} />);
  const shown = [tomorrow, soon].filter((note) => screen.getByText(note).elements().length);
  expect(shown).toEqual(notes);
});
