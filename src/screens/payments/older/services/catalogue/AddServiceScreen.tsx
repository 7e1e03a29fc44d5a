import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { FieldPage, MyButton, PageInput, SelectorModal } from '@/components';
import type { SelectorHandle } from '@/components/modals/SelectorModal';
import { PaymentModes } from '@/constants/PaymentModes';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { ServiceError } from '@/services/http/ServiceError';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useAccountIn } from '@/store/useAccountIn';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { findSavedService } from '../findSavedService';
import type { PaymentsScreenProps } from '../PaymentsStackParams';
import { chooseAccount } from '../pay/chooseAccount';
import { DuesSheet } from '../pay/DuesSheet';
import { openPayServiceConfirm } from '../pay/openPayServiceConfirm';

const tell = (subtitle?: string) => showErrorSheet({ subtitle });

/** The page that asks for the customer's number at an organization, to save the service or to pay it. */
export function AddServiceScreen({ navigation, route }: PaymentsScreenProps<'AddServiceScreen'>) {
  const { organization, mode } = route.params;
  const selector = useRef<SelectorHandle>(null);
  const account = useAccountIn(organization.currency);
  const [typed, setTyped] = useState('');
  const clientId = typed.trim(); // a pasted number may have a blank around it
  const [error, setError] = useState('');
  const { loading, waitFor } = useLoading();
  const [dues, setDues] = useState<readonly ServiceDebt[]>([]);
  const refuse = () =>
    setError(getText('payments.errorInput', { description: organization.identificationDescription }));

  function change(text: string) {
    setTyped(text);
    setError('');
  }
  const add = (paying: SavingAccount) =>
    changeOnce({
      send: () => PaymentService.addService(organization, clientId, paying),
      isDone: async () => Boolean(await findSavedService({ organizationCode: organization.code, clientId })),
      onRefused: (failure) => (ServiceError.from(failure).isUnclear ? tell() : refuse()),
      onAccepted: () =>
        showDoneScreen(navigation, {
          image: 'doc',
          title: getText('payments.addService.doneScreen.title'),
          subtitle: getText('payments.addService.doneScreen.subtitle', {
            serviceName: organization.name,
            clientId,
          }),
          buttonText: getText('continue'),
          redirectScreen: 'PaymentsScreen',
        }),
      place: getText('payments.addedServices'),
    })(undefined);
  async function payAnyAmount() {
    const service: ServiceDebt = {
      organizationDescription: organization.name,
      organizationCode: organization.code,
      clientId,
      userDescription: '',
      invoiceId: '',
      allowUsd: organization.allowUsd,
      automaticDebit: false,
      paymentWithoutInvoice: true,
    };
    navigation.navigate('DiferentAmountScreen', {
      service,
      account: await chooseAccount(selector.current, organization),
      withNoAmount: true,
    });
  }
  function payDue(service: ServiceDebt) {
    setDues([]);
    if (account) openPayServiceConfirm({ service, account, navigation, from: 'number' });
    else tell();
  }
  async function pay() {
    const wanted = { clientId, invoiceId: '', organizationId: organization.code };
    const found = await whileHere(waitFor(PaymentService.getDebtsFromService(wanted)));
    const [first] = found;
    if (found.length > 1) return setDues(found);
    if (first) return payDue(first);
    if (organization.paymentType === 'WITH_INVOICE') return tell(getText('payments.noDebts'));
    await payAnyAmount();
  }
  async function goOn() {
    Keyboard.dismiss();
    if (mode === PaymentModes.PAY_SERVICE)
      await pay().catch((failure) =>
        ServiceError.from(failure).code === 'CLIENT_ID_NOT_FOUND' ? refuse() : tell(),
      );
    else if (account) await waitFor(add(account));
    else refuse();
  }

  return (
    <>
      <FieldPage
        loading={loading}
        foot={
          <MyButton
            label={getText('continue')}
            disabled={error !== ''}
            onPressButton={() => void goOn()}
            testID="AddServiceScreen.buttonContinue"
          />
        }
        testID="AddServiceScreen"
      >
        <PageInput
          autoFocus
          maxLength={22}
          placeholder={organization.identificationDescription}
          value={typed}
          onChange={change}
          error={error !== ''}
          errorMessage={error}
          testID="AddServiceScreen.inputNumber"
        />
      </FieldPage>
      <DuesSheet dues={dues} onClose={() => setDues([])} onSelect={payDue} />
      <SelectorModal ref={selector} />
    </>
  );
}
