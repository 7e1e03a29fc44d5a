import { getText } from './getText';

test.each([
  ['returns the text of a key', 'ok', {}, 'Aceptar'],
  ['returns the text of a number within a group', 'requestCode.404', {}, 'Destino inalcanzable'],
  [
    'inserts a value unchanged, even if it contains special characters',
    'promosWidgetDescriptionDark',
    { segment: '$& %{x}' },
    'Descuentos exclusivos para usuarios $& %{x}',
  ],
  [
    'inserts an empty text for an undefined value',
    'promosWidgetDescriptionDark',
    { segment: undefined },
    'Descuentos exclusivos para usuarios ',
  ],
  ['returns undefined for an unknown key', 'requestCode.409', {}, undefined],
  ['returns undefined for a group of texts', 'requestCode', {}, undefined],
  ['returns undefined for a property that every object has', 'requestCode.constructor', {}, undefined],
  ['returns undefined for a property of a text', 'ok.length', {}, undefined],
])('%s', (_, key, params, text) => {
  expect(getText(key as 'requestCode.x', params)).toBe(text);
});
