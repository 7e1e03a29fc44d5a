import { BodyText, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { chat } from '@/platform/chat';
import { noop } from '@/utils/noop';

import { CardWidget } from './CardWidget';

/** Tells that the bank knows too little of the customer to offer a credit card, and asks for documents. */
export const CreditCardDisabledWidget = () => (
  <CardWidget title={getText('creditCardRequest.creditCard')}>
    <BodyText text={getText('debit.insufficientCreditProfileSendDocumentation')} />
    <MyButton
      label={getText('dolarMep.sendDocumentation')}
      onPressButton={() => void chat.open().catch(noop)}
    />
  </CardWidget>
);
