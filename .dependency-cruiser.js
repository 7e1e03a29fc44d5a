// The layers of the app. At run time, none may import from a layer before it. Types may come from anywhere.
const layers = [
  ['app', 'gallery'],
  ['screens'],
  ['navigation'],
  ['components'],
  ['services'],
  ['store'],
  ['utils', 'constants', 'theme', 'i18n'],
  ['platform'],
];
const folder = (names) => `^src/(${names.join('|')})/`;
const atRunTime = { dependencyTypesNot: ['type-only'] };

const upwards = layers.slice(1).map((layer, index) => ({
  name: `${layer.join(', ')}: nothing from above`,
  severity: 'error',
  from: { path: folder(layer) },
  to: { path: folder(layers.slice(0, index + 1).flat()), ...atRunTime },
}));

module.exports = {
  forbidden: [
    ...upwards,
    {
      name: 'a feature leaves the others alone',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/([^/]+)/', pathNot: '^src/screens/$1/', ...atRunTime },
    },
    {
      name: 'the index of the kit is for screens: it loads what it names too early for others',
      severity: 'error',
      from: { pathNot: '^src/(screens|gallery)/' },
      to: { path: '^src/components/index\\.ts$', ...atRunTime },
    },
    {
      name: 'the practice bank and the app share types only',
      severity: 'error',
      from: { path: '^sandbox/' },
      to: { path: '^src/', ...atRunTime },
    },
    {
      name: 'the app works without the practice bank',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^(sandbox|e2e|scripts)/', ...atRunTime },
    },
    {
      name: 'no circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: atRunTime },
    },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: 'specify',
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '(^|/)node_modules/|\\.test\\.tsx?$|^src/utils/testing/' },
  },
};
