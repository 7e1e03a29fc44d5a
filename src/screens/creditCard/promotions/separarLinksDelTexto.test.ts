import { separarLinksDelTexto } from './separarLinksDelTexto';

const wordsOf = (text: string) =>
  separarLinksDelTexto(text).map((part) => (part.isLink ? `<${part.text}>` : part.text));

test.each([
  ['Sin Direcciones.', ['sin direcciones.']],
  ['http://a.ar y más', ['', '<http://a.ar>', ' y más']],
  ['Mirá https://a.ar. Y http://b.ar.', ['mirá ', '<https://a.ar>', ' y ', '<http://b.ar>', '']],
  ['En www.a.ar', ['en ', '<https://www.a.ar>', '']],
  ['En www.a.ar.\r Fin', ['en ', '<https://www.a.ar>', '\r fin']],
  ['En www.a.ar o http://b.ar', ['en www.a.ar o ', '<http://b.ar>', '']],
])('finds the links in "%s"', (text, parts) => expect(wordsOf(text)).toEqual(parts));

test.each([
  ['keeps its capitals', 'Bases en WWW.Lumo.ar/Bases2026.', 'https://WWW.Lumo.ar/Bases2026'],
  ['ends before a comma', 'En www.a.ar/b, o por teléfono', 'https://www.a.ar/b'],
  ['ends before the bracket around it', 'Bases (ver https://a.ar/b).', 'https://a.ar/b'],
  ['keeps a bracket of its own', 'En https://a.ar/b_(c), o no', 'https://a.ar/b_(c)'],
])('the address of a link %s', (_, text, address) => {
  expect(separarLinksDelTexto(text)[1]?.address).toBe(address);
});
