import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

/** The newest first; an app is as good as the first entry that is no newer than itself. */
const VERSIONS = [
  ['3.2', 'AUTHORIZED'],
  ['3.0', 'SUGGESTED_UPGRADE'],
  ['0', 'BLOCKED'],
] as const;

const isAsNewAs = (version: string, other: string) =>
  version.localeCompare(other, 'en', { numeric: true }) >= 0;

/** Features that are open to everybody but these. */
const NOT_LISTED = table<string[]>({ MODO: ['sindolares'], DOC_IN_APP: ['amigo'] });

/** Who may use the app, and what of it. */
export const gates = area({
  routes: {
    'GET api/v1/version/:version/validate': (call) => {
      const version = call.param('version');
      const [, status] = VERSIONS.find(([known]) => isAsNewAs(version, known)) ?? VERSIONS[0];
      return {
        status,
        description: 'Actualizá la app para seguir operando con la misma seguridad de siempre.',
        features: ['Transferencias programadas', 'Inicio más rápido'],
      };
    },
    'GET api/v1/whitelist': ({ customer, query }) => {
      if (NOT_LISTED[query.type ?? '']?.includes(customer.username)) throw new Refusal(404, 'NOT_LISTED');
    },
  },
});
