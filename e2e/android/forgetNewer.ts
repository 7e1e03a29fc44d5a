/** Features that Node has and the JavaScript engine of phones hasn't. */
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

/** A script that removes these features. Run before the app, it makes code fail in Node that would fail on a phone. */
export const forgetNewer = Object.entries(NEWER)
  .flatMap(([owner, names]) => names.map((name) => `delete ${owner}.${name};`))
  .join('\n');
