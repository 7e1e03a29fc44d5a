import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

/** The status of the app's versions, the newest first. The first entry that isn't newer than the app applies to it. */
const VERSIONS = [
  ['1.0', 'AUTHORIZED'],
  ['0.9', 'SUGGESTED_UPGRADE'],
  ['0', 'BLOCKED'],
] as const;

const isAsNewAs = (version: string, other: string) =>
  version.localeCompare(other, 'en', { numeric: true }) >= 0;

/** The customers who can't use a feature. Everybody else can. */
const NOT_LISTED = table<string[]>({ MODO: ['sindolares'], DOC_IN_APP: ['amigo'] });

/** The checks whether a version of the app still works, and whether a customer may use a restricted feature. */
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
