import type { ShortcutItem } from '@/services/ShortcutsService.types';

import { AppActions, type AppSliceState, appReducer } from './appSlice';
import { ShortcutsActions } from './shortcutsSlice';
import { startStore } from './startStore';

const state = () => startedStore.getState();
let startedStore: NonNullable<ReturnType<typeof startStore>['current']>;
beforeEach(() => {
  startedStore = startStore().current as typeof startedStore;
});

test('every setter writes its one field and leaves the rest', () => {
  const before = state();
  AppActions.setScheduledTransferCount({ scheduledTransferCount: 3 });
  AppActions.setDIATycAccepted({ payload: true });
  AppActions.showVideoLoader();
  expect(state().app).toEqual({
    ...before.app,
    scheduledTransferCount: 3,
    dia: { tycAccepted: true },
    videoLoader: true,
  });
  expect(state().shortcuts).toBe(before.shortcuts);
});

test('an error sheet keeps nothing of the one before', () => {
  AppActions.showError({ errorModal: { show: true, title: 'Una', onPressButton: () => {} } });
  AppActions.showError({ errorModal: { show: true } });
  expect(state().app.errorModal).toEqual({ show: true });
});

test('a broken payload or an unknown action changes nothing', () => {
  const before = state();
  ShortcutsActions.setShortcuts({ shortcuts: undefined as unknown as ShortcutItem[] });
  const broken = state();
  ShortcutsActions.setShortcutEnabled({ positionIndex: 0, enabled: true });
  startedStore.dispatch({ type: 'constructor' });
  expect(state()).toBe(broken);
  expect(state().app).toBe(before.app);
});

test('at least three shortcuts stay on', () => {
  const names = () =>
    state()
      .shortcuts.list.filter(({ enabled }) => enabled)
      .map(({ positionIndex }) => positionIndex);
  const shortcuts = [4, 1, 3, 0].map((positionIndex) => ({
    positionIndex,
    actionType: 'X',
    description: '',
    imageUrl: '',
    enabled: true,
  }));
  ShortcutsActions.setShortcuts({ shortcuts });
  ShortcutsActions.setShortcutEnabled({ positionIndex: 1, enabled: false });
  ShortcutsActions.setShortcutEnabled({ positionIndex: 4, enabled: false });
  expect(names()).toEqual([4, 3, 0]);
  ShortcutsActions.setShortcutEnabled({ positionIndex: 1, enabled: true });
  expect(names()).toEqual([4, 1, 3, 0]);
});

test('the next customer finds nothing of the last one', () => {
  const fields = Object.keys(state().app) as (keyof AppSliceState)[];
  const last = Object.fromEntries(fields.map((field) => [field, 'last'])) as unknown as AppSliceState;
  const next = appReducer(last, { type: 'forgetCustomer' });
  // A link or a code from before the login, and what belongs to the phone or to the screen, stays.
  expect(fields.filter((field) => next[field] === last[field])).toEqual([
    'errorModal',
    'errorModalModo',
    'videoLoader',
    'requiredUpdate',
    'spinnerModal',
    'showDisabledBlackCardUpgrade', // a login as another customer sets it back
    'referralCode',
    'deepLink',
    'showBiometrics',
    'phoneContacts',
    'phoneProviders',
  ]);
});
