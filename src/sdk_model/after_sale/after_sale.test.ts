import { describe, expect, test } from 'vitest';
import { AfterSale } from './after_sale_operations_details';
import { AftersaleEligibility } from './aftersale_eligibility';

const entry = (allTravelersLinkedLabel: string, journeyIds: string[], groups: string[][]) => ({
  allTravelersLinked: true,
  allTravelersLinkedLabel,
  journeyIds,
  travelersGroupIds: groups,
});

describe('the eligibility of a round trip', () => {
  const eligible = AftersaleEligibility.read({
    journeyEligibilities: [
      entry('both', ['out', 'in'], [['anna', 'ben']]),
      entry('out only', ['out'], [['anna'], ['ben']]),
    ],
    linkedRoundTrip: false,
  });

  // The texts come from an entry that covers the selection, the travellers from one that covers nothing else.
  test.each([
    [['out'], 'both', [['anna'], ['ben']]],
    [['in', 'out'], 'both', [['anna', 'ben']]],
    [['in'], 'both', []],
    [['other'], undefined, []],
    [undefined, undefined, [['anna', 'ben']]],
  ])('with %o selected says "%s" and offers %o', (selected, label, groups) => {
    expect(eligible.eligibilityOf(selected)?.allTravelersLinkedLabel).toBe(label);
    expect(eligible.selectableTravelers(selected)).toEqual(groups);
  });

  test('may offer nothing', () => {
    const nothing = AftersaleEligibility.read({ linkedRoundTrip: false });
    expect([nothing.journeyIds, nothing.selectableTravelers(undefined)]).toEqual([[], []]);
  });
});

test('a journey with several ways to change it names them, and the buttons under each', () => {
  const button = (type: string, title: string) => ({ title, type });
  const afterSale = {
    afterSaleOperations: [button('CANCEL', 'Annuler'), button('EXCHANGE_LUMAR', 'Modifier')],
    noAfterSaleLabel: 'Non échangeable',
    lumarAfterSaleOperation: {
      buttonOptions: [
        {
          afterSaleChoices: [button('EXCHANGE', 'Échanger')],
          checked: false,
          label: 'Date',
          meas: [],
          value: 'EXCHANGE',
        },
        {
          afterSaleChoices: [button('BACK', 'Retour'), { ...button('EXTERNAL_URL', 'Ouvrir'), url: '/edit' }],
          checked: true,
          label: 'Nom',
          meas: [],
          value: 'EDIT',
        },
      ],
      label: 'Que changer ?',
      title: 'Modifier',
    },
  };
  const read = AfterSale.read(afterSale);
  expect(JSON.stringify(read)).toBe(JSON.stringify(afterSale));
  expect(read.button('EXCHANGE_LUMAR')?.title).toBe('Modifier');

  const operation = read.lumarAfterSaleOperation!;
  expect(operation.defaultOperation).toBe('EDIT');
  expect(operation.buttonOf('EDIT', 'EXTERNAL_URL')?.url).toBe('/edit');
  expect(operation.buttonOf('EXCHANGE', 'EXTERNAL_URL')).toBe(undefined);
});
