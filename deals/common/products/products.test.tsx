import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { setConfigs } from '../../shell/configs';
import { ProductPoints } from './ProductPoints';
import { type CardPoints, readInstalmentProduct, readRewardProduct } from './record';

const cards = [1, 2, 3, 4].map((id) => ({ id, name: `Card ${id}`, image: `card-${id}` }));
const points = (...all: number[]): CardPoints[] => all.map((one, index) => ({ cardId: index + 1, points: one }));

test.each<[string, CardPoints[], boolean, string[], string[]]>([
  ['each card’s points, the fewest first', points(5000, 3000), true, ['3,000', '5,000'], ['card-2', 'card-1']],
  ['the fewest alone', points(5000, 3000), false, ['Starting From', '3,000'], ['card-1', 'card-2']],
  ['one value, which is no beginning', points(3000, 3000), true, ['3,000'], ['card-1', 'card-2']],
  ['three cards at most', points(9, 8, 7, 6), false, ['Starting From', '6'], ['card-1', 'card-2', 'card-3']],
  ['nothing without points', [], true, [], []],
])('a price in points tells %s', (_, data, showBreakdown, texts, pictures) => {
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <ProductPoints data={data} associations={cards} showBreakdown={showBreakdown} />
    </IntlProvider>,
  );
  const shown = screen.queryAllByText(/./).map(({ props }) => String([props.children].flat().join('')));
  expect(shown.filter((text) => text !== 'Points')).toEqual(texts);
  const drawn = JSON.stringify(screen.toJSON()).match(/card-\d/g) ?? [];
  expect([...new Set(drawn)]).toEqual(pictures);
});

test('one picture may stand for all cards', () => {
  setConfigs({ allCardsImage: true });
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <ProductPoints data={points(5, 6)} associations={cards} />
    </IntlProvider>,
  );
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/card-\d/);
  setConfigs({ allCardsImage: undefined });
});

test('a product is read with what it lacks, and without what can’t be read', () => {
  expect(readRewardProduct({ id: '7', name: 'Kettle', price: '6,500', points: [null, { cardId: 1 }] })).toMatchObject({
    ...{ id: 7, price: 6500, points: [], richContents: undefined },
  });
  expect(readRewardProduct({ id: 7 })).toBe(undefined);
  const plan = { id: 1, months: '6', interest: 0, monthlyPayment: 100 };
  expect(
    readInstalmentProduct({
      ...{ id: 8, name: 'Phone', specs: { Screen: 6, Colour: null } },
      productCards: [{ cardId: -1, plans: [plan, plan, { months: 12 }] }, {}],
      associations: [{ image: 'gold' }, null, {}, { image: 'gold' }],
    }),
  ).toMatchObject({
    specs: [['Screen', '6']],
    productCards: [{ cardId: -1, plans: [{ ...plan, months: 6 }] }],
    associations: ['gold'],
  });
});
