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

test('the address of a link keeps its capitals', () => {
  const [, link] = separarLinksDelTexto('Bases en WWW.Lumo.ar/Bases2026.');
  expect(link?.address).toBe('https://WWW.Lumo.ar/Bases2026');
});
