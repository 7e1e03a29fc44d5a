import { navigationRef } from '@/utils/navigationRef';

import { openStep } from './openStep';

const opening = (page: string, token?: string) => ({
  key: page,
  name: 'OBStack',
  params: { screen: 'PreOBTyCScreen', params: { token } },
  state: { routes: [{ name: page }] },
});
const home = { key: 'home', name: 'HomeStack' };
const anew = { name: 'OBStack', params: { screen: 'OBTakePhotos', params: { token: 'own' } } };

test.each([
  ['keeps the photos of its own opening', opening('DocumentScanner', 'own'), undefined],
  ['replaces the pages of another opening', opening('DocumentScanner', 'other'), anew],
  ['replaces those of an opening from the bank’s link', opening('OBStepCreatePasswordScreen'), anew],
  ['replaces the page about the mail', opening('PreOBStepOpenEmailScreen'), anew],
  ['replaces the result of its own opening', opening('ExitScreen', 'own'), anew],
])('a mailed link %s, and leaves the home below', (_, open, replaced) => {
  const link = { key: 'link', name: 'OBStepWelcomeBackSplashScreen' };
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [home, open, link] } as never);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  openStep('OBTakePhotos', 'own');
  expect(dispatch).toHaveBeenLastCalledWith({
    type: 'RESET',
    payload: { index: 1, routes: [home, replaced ?? open] },
  });
});
