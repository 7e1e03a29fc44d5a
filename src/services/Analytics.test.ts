import { Events } from '@/constants/Events';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { engagement } from '@/platform/engagement';
import { socialEvents } from '@/platform/socialEvents';

import { Analytics } from './Analytics';

jest.mock('@/platform/analytics', () => ({ analytics: { logEvent: jest.fn() } }));
jest.mock('@/platform/socialEvents', () => ({ socialEvents: { logEvent: jest.fn() } }));
jest.mock('@/platform/attribution', () => ({ attribution: { trackEvent: jest.fn() } }));
jest.mock('@/platform/engagement', () => ({ engagement: { recordEvent: jest.fn() } }));

beforeEach(() => jest.clearAllMocks());

test('an event reaches three services until the engagement service has started, then all four', () => {
  Analytics.track(Events.LOGIN);
  expect(attribution.trackEvent).toHaveBeenCalledWith('LOGIN', undefined);
  expect(engagement.recordEvent).not.toHaveBeenCalled();
  Analytics.setEngagementService(engagement);
  Analytics.track(Events.INTENCION_SIMULAR_PF);
  const params = { importe: 200, fechaDesde: '10' };
  expect(analytics.logEvent).toHaveBeenLastCalledWith('INTENCION_SIMULAR_PF');
  expect(socialEvents.logEvent).toHaveBeenLastCalledWith('INTENCION_SIMULAR_PF', params);
  expect(engagement.recordEvent).toHaveBeenLastCalledWith('INTENCION_SIMULAR_PF', params);
});

test.each([
  [
    { revenue: 1500, currency: 'ARS' },
    { amount: 1500, currency: 'ARS' },
  ],
  [{ revenue: 1500 }, undefined],
  [{ currency: 'ARS' }, undefined],
])('%j counts as revenue only when it is complete', (param, revenue) => {
  Analytics.track({ ...Events.MEP.ACCION_COMPRAR_MEP_REVENUE, param });
  expect(attribution.trackEvent).toHaveBeenCalledWith(expect.any(String), revenue);
});

test('an event without an attribution token isn’t sent to the attribution service', () => {
  Analytics.track(Events.ACCION_PENAL_GOL);
  expect(attribution.trackEvent).not.toHaveBeenCalled();
  expect(socialEvents.logEvent).toHaveBeenCalled();
});

test('a failing analytics service doesn’t make the feature fail', () => {
  jest.mocked(analytics.logEvent).mockImplementationOnce(() => {
    throw new Error('down');
  });
  Analytics.track(Events.LOGIN);
  expect(socialEvents.logEvent).not.toHaveBeenCalled();
});
