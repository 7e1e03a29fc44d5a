import { AppActions, storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import DeepLinks from './DeepLinks';

const HOST = 'https://links.lumonet.example';

beforeEach(startStore);

test.each([
  ['/dolar-mep/?howitwork', 'DolarMepStack', { fromDL: true, goToTarget: 'MEP_HOW_IT_WORKS' }],
  ['/dolar-mep', 'DolarMepStack', { fromDL: true }],
  ['/86Rn', 'HomeStack', undefined],
  ['/xV2N.', 'MoreInformationStack', { type: 'OPENING_SAVINGS_ACCOUNT' }],
  ['/2hwP?utm_source=mail&fbclid=a1', 'TransferStack', undefined],
  ['/plazo-fijo/94wQ', 'FixedTermsStack', undefined],
])('%s leads to %s and is stored until it can be opened', async (path, stack, params) => {
  const entry = await DeepLinks.resolveDeepLink(HOST + path);
  expect(entry).toMatchObject({ stack, ...(params && { params }) });
  expect(storedApp().deepLink).toEqual(entry);
});

test.each([
  ['/referrals?code=ABC', 'ABC'],
  ['/referrals?code=ABC&utm=x', 'ABC'],
  ['/referrals?code=ABC#top', 'ABC'],
  ['/referrals', 'kept'],
])('after %s the stored referral code is %s', async (path, code) => {
  AppActions.setReferralCode({ referralCode: 'kept' });
  expect(await DeepLinks.resolveDeepLink(HOST + path)).toBeUndefined();
  expect(storedApp().referralCode).toBe(code);
});

test('an unknown link keeps the stored one, an empty link clears it', async () => {
  const waiting = await DeepLinks.resolveDeepLink(`${HOST}/?t=1`);
  await DeepLinks.resolveDeepLink(`${HOST}/nothing`);
  expect(storedApp().deepLink).toEqual(waiting);
  await DeepLinks.resolveDeepLink(undefined);
  expect(storedApp().deepLink).toBeNull();
});

test('a link navigates from the account tab, pushes from elsewhere, and opens crypto-currencies only if allowed', async () => {
  const entry = await DeepLinks.resolveDeepLink(`${HOST}/?t=1`);
  const follow = (firstRoute: string, target = entry) => {
    const dispatch = jest.fn();
    const getState = () => ({ routes: [{ name: firstRoute }] }) as never;
    if (target) DeepLinks.navigateWithDeepLink(target, { dispatch, getState });
    return dispatch.mock.calls[0]?.[0];
  };

  expect(follow('Account')).toMatchObject({ type: 'NAVIGATE' });
  expect(storedApp().deepLink).toBeNull();
  expect(follow('RootStack')).toMatchObject({ type: 'PUSH', payload: { name: 'TransferStack' } });
  expect(follow('Account', await DeepLinks.resolveDeepLink(`${HOST}/cripto`))).toBeUndefined();
  expect(storedApp().deepLink).toBeNull();
});
