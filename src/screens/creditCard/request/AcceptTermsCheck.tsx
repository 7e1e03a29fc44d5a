import { useState } from 'react';

import { CheckRow } from '@/components';
import { getText } from '@/i18n/getText';

/** The box to accept the terms. `onCheckClick` gets its previous state: `true` when the customer clears the box. */
export function AcceptTermsCheck({ onCheckClick }: { onCheckClick: (wasChecked: boolean) => void }) {
  const [isChecked, setChecked] = useState(false);
  function flip() {
    setChecked(!isChecked);
    onCheckClick(isChecked);
  }
  return <CheckRow text={getText('acceptTyC')} isChecked={isChecked} onPress={flip} />;
}
