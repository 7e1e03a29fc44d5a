import { addTexts, getText } from '@/i18n/getText';
import { laterTexts } from '@/i18n/laterTexts';
import { setItem } from '@/platform/keychain';
import { httpInstance } from '@/services/http/httpInstance';
import { Request } from '@/services/http/Request';
import { SavingAccountService } from '@/services/SavingAccountService';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';
import { dropWaits } from '@/utils/wait';

import { credit } from './credit';
import { investments } from './investments';
import type { App } from './Kind';
import { payments } from './payments';
import { transfers } from './transfers';

/** The key of the secure phone's key. */
const DEVICE = 'device';

function logOut() {
  SessionStore.user.token = '';
  dropWaits();
}

export const app: App = {
  kinds: { ...transfers, ...payments, ...credit, ...investments },
  http: httpInstance,

  start({ onQuestion, onError, onLoggedOut }) {
    addTexts(laterTexts);
    Message.current = {
      show(...[, text, , onYes = noop, , , onGone = noop]) {
        const reasons = ['done', 'unsure', 'paidMeanwhile'] as const;
        const reason = reasons.find((each) => text === getText(`lostAnswer.${each}`));
        if (reason) onQuestion({ reason, onYes, onGone });
        else onGone(); // the customer closes anything else, which means no
      },
      reset: noop,
      close: noop,
    };
    const store = startStore().current;
    let shown: unknown;
    store?.subscribe(() => {
      const { errorModal } = store.getState().app;
      const isNew = errorModal !== shown && errorModal.show;
      shown = errorModal;
      if (isNew && errorModal.title !== getText('tokenError'))
        onError(errorModal.title === getText('lostAnswer.title'));
    });
    Request.onSessionRefused = () => {
      logOut();
      onLoggedOut();
    };
  },

  async logIn(customer, token, key) {
    Object.assign(SessionStore.user, customer, { token });
    if (!key) return;
    SessionStore.user.deviceCode = DEVICE;
    await setItem(DEVICE, key);
  },

  logOut,
  loadAccounts: SavingAccountService.getBalances,
};
