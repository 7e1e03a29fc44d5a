import type { CatalogueEntry } from '../PaymentsPMCStackParams';
import { entriesOf, findServices, sortByName } from './catalogue';

const category = (id: string, type: string, name = `Rubro ${id}`): CatalogueEntry => ({ id, type, name });
const company = (name: string, categoryId: string) =>
  ({ id: name, name, type: 'T', category: { id: categoryId, name: '', type: '' } }) as CatalogueEntry;

const catalogue = [
  category('20', '1'),
  category('21', '10'),
  category('22', '01'),
  category('23', '12'),
  company('Agua Clara', '2'),
  company('Gas', 'A5'),
  company('Luz', '0'),
];

test.each([
  ['1', 'Rubro 20'],
  ['10', 'Rubro 21'],
  ['01', 'Rubro 22'],
  ['12', 'Rubro 23'],
  ['2', 'Agua Clara'],
  ['A5', 'Gas'],
  ['0', 'Luz'],
])('the category %s holds %s', (id, held) => {
  expect(entriesOf(category(id, ''), catalogue).map(({ name }) => name)).toEqual([held]);
});

test('a search finds text anywhere in a name, ignoring case but not accents', () => {
  const names = ['AGUA CLARA', 'Los Aguaribayes', 'Água Viva', 'Gas'];
  const found = findServices(
    names.map((name) => company(name, '2')),
    'agua ',
  );
  expect(found.map(({ name }) => name)).toEqual(['AGUA CLARA', 'Los Aguaribayes']);
});

test('a search with accents also finds names that the network writes without them', () => {
  const found = findServices([company('Educacion', '2')], 'educación');
  expect(found).toHaveLength(1);
});

test('accented capitals are sorted after the Z', () => {
  expect(sortByName(['Élite', 'zorro', 'Ana', 'ana b'], (name) => name)).toEqual([
    'Ana',
    'ana b',
    'zorro',
    'Élite',
  ]);
});
