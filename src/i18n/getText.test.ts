import { getText } from './getText';

test.each([
  ['an entry', 'ok', {}, 'Aceptar'],
  ['an entry of a group that a number names', 'requestCode.404', {}, 'Destino inalcanzable'],
  [
    'filled places, as they are written',
    'promosWidgetDescriptionDark',
    { segment: '$& %{x}' },
    'Descuentos exclusivos para usuarios $& %{x}',
  ],
  [
    'a place without a value, never "undefined"',
    'promosWidgetDescriptionDark',
    { segment: undefined },
    'Descuentos exclusivos para usuarios ',
  ],
  ['an unknown code', 'requestCode.409', {}, undefined],
  ['a group', 'requestCode', {}, undefined],
  ['a code that is a name of every object', 'requestCode.constructor', {}, undefined],
  ['more steps than the table has', 'ok.length', {}, undefined],
])('reads %s', (_, key, params, text) => {
  expect(getText(key as 'requestCode.x', params)).toBe(text);
});
