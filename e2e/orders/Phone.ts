import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { compileFunction } from 'node:vm';

const root = join(import.meta.dirname, '../..');
const packageOf = createRequire(import.meta.url);
const { transformSync } = packageOf('@babel/core');
const plugins = [
  ['@babel/plugin-transform-typescript', { onlyRemoveTypeImports: true }],
  ['@babel/plugin-transform-modules-commonjs', { lazy: () => true }], // as in the app
  '@babel/plugin-transform-dynamic-import',
];

type Exports = Record<string, unknown>;
type Run = (exports: Exports, require: (name: string) => unknown, setTimeout: unknown) => void;

/** What the app gets for its components and for native packages: any part of it is again the same, and does nothing. */
const nothing: unknown = new Proxy(() => nothing, {
  get: (_, name) =>
    name === 'then' ? undefined : name === Symbol.toPrimitive ? () => '' : name === '__esModule' || nothing,
});
/** Stands in for React Native: of all its parts, only the state of the app matters to an order. */
const withAppState = (AppState: object) =>
  new Proxy(
    {},
    { get: (_, name) => (name === 'AppState' ? AppState : Reflect.get(nothing as object, name)) },
  );
const isLeftOut = (name: string) =>
  /^(react|react-native|expo|@react-navigation|@react-native)([-/].*)?$/.test(name);

const compiled = new Map<string, Run>();

/** Compiles a module of the app once, to a function that runs it. */
function compile(file: string) {
  const known = compiled.get(file);
  if (known) return known;
  const source = readFileSync(file, 'utf8');
  const { code } = transformSync(source, { plugins, babelrc: false, configFile: false, compact: false });
  const run = compileFunction(code, ['exports', 'require', 'setTimeout'], { filename: file }) as Run;
  compiled.set(file, run);
  return run;
}

const files = new Map<string, string | undefined>();

/** Returns the file of a module; `undefined` for a component. */
function fileOf(name: string, from: string): string | undefined {
  const path = name.startsWith('@/') ? join(root, 'src', name.slice(2)) : join(dirname(from), name);
  if (!files.has(path)) files.set(path, [`${path}.ts`, `${path}/index.ts`].find(existsSync));
  return files.get(path);
}

/**
 * A phone or a browser with the app. Its storage outlives the app, whose modules lose their state when it is closed. A
 * browser can have it open in several windows.
 */
export class Phone {
  readonly #storage = new Map<string, string>();
  readonly #isOnline: () => boolean;

  constructor(isOnline: () => boolean) {
    this.#isOnline = isOnline;
  }

  openApp() {
    let isOpen = true;
    const modules = new Map<string | undefined, Exports>();
    const listeners = new Set<(state: string) => void>();
    const appState = {
      currentState: 'active',
      addEventListener(_: string, listener: (state: string) => void) {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    };
    const packages: Exports = {
      ...this.#nativePackages(() => isOpen),
      'react-native': withAppState(appState),
    };
    const later = (work: () => void, ms: number) => setTimeout(() => isOpen && work(), ms);

    function load(name: string, from: string): unknown {
      if (name in packages) return packages[name];
      if (isLeftOut(name)) return nothing;
      if (!/^(@\/|\.)/.test(name)) return packageOf(name);
      const file = fileOf(name, from);
      if (!file) return nothing;
      const loaded = modules.get(file);
      if (loaded) return loaded;
      const exports: Exports = {};
      modules.set(file, exports);
      compile(file)(exports, (wanted) => load(wanted, file), later);
      return exports;
    }
    return {
      isOpen: () => isOpen,
      close() {
        isOpen = false;
      },
      /** Brings the app to the foreground or the background. */
      turn(state: 'active' | 'background') {
        appState.currentState = state;
        for (const listener of [...listeners]) listener(state);
      },
      /** Loads a module of the app by its path from this folder. */
      load: <Module>(path: string) => load(path, import.meta.filename) as Module,
      /** Replaces a module that hasn't been loaded yet. */
      replace: (path: string, exports: Exports) => modules.set(fileOf(path, import.meta.filename), exports),
    };
  }

  #nativePackages(isOpen: () => boolean): Exports {
    const storage = this.#storage;
    const store = {
      getItem: async (key: string) => storage.get(key) ?? null,
      setItem: async (key: string, value: string) => void (isOpen() && storage.set(key, value)),
      removeItem: async (key: string) => void (isOpen() && storage.delete(key)),
      getAllKeys: async () => [...storage.keys()],
    };
    return {
      '@react-native-async-storage/async-storage': { __esModule: true, default: store },
      'expo-secure-store': {
        getItemAsync: store.getItem,
        setItemAsync: store.setItem,
        deleteItemAsync: store.removeItem,
      },
      'expo-network': { getNetworkStateAsync: async () => ({ isConnected: this.#isOnline() }) },
      react: { createRef: () => ({ current: null }) },
    };
  }
}
