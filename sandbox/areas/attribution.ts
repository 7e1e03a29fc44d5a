import { area } from '../frame/area.ts';

type Report = { attributionId: string | null; adjustDeviceId: string | null };

/** What led each customer to install the app, as the app last reported it. */
export const attribution = area({
  start: () => new Map<string, Partial<Report>>(),
  routes: {
    'POST api/v1/attribution/track-user-attribution': (call, reports) => {
      reports.set(call.customer.username, call.body<Report>());
    },
  },
});
