/** What Node knows and the engine of phones doesn't. */
const NEWER = {
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  'Object.getPrototypeOf(Uint8Array.prototype)': ['toReversed', 'toSorted', 'with'],
  'ArrayBuffer.prototype': ['maxByteLength', 'resizable', 'resize', 'transfer', 'transferToFixedLength'],
  'DataView.prototype': ['getFloat16', 'setFloat16'],
  Intl: [
    ...['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat'],
    ...['Segmenter', 'supportedValuesOf'],
  ],
  JSON: ['isRawJSON', 'rawJSON'],
  Math: ['f16round'],
  RegExp: ['escape'],
  globalThis: [
    ...['Atomics', 'SharedArrayBuffer', 'Float16Array', 'WebAssembly'],
    ...['AsyncDisposableStack', 'DisposableStack', 'SuppressedError'],
  ],
};

/** Run before an app in Node, it leaves the app no more than a phone does. */
export const forgetNewer = Object.entries(NEWER)
  .flatMap(([owner, names]) => names.map((name) => `delete ${owner}.${name};`))
  .join('\n');
