import { useRef } from 'react';
import { View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Zivu } from '@/components/drawings/Zivu';
import { Notice } from '@/components/layout/Notice';
import { BottomModal } from '@/components/modals/BottomModal';
import { type WalletError, walletErrors } from '@/constants/walletErrors';
import { getText } from '@/i18n/getText';
import { AppActions } from '@/store/appSlice';
import type { ErrorModalModoState } from '@/store/errorModals';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { unbroken } from '@/utils/texts';
import { writeAmount } from '@/utils/writeAmount';

function errorOf({ errorCode, isPayment }: ErrorModalModoState): WalletError {
  const known = Object.entries(walletErrors).find(([code]) => code === errorCode)?.[1];
  return known ?? walletErrors[isPayment ? 'GENERIC_ERROR_PAYMENT' : 'GENERIC_ERROR'];
}

function subtitleOf({ subtitle, limit }: WalletError): string | undefined {
  if (!subtitle || !limit) return subtitle && getText(subtitle);
  const amount = SessionStore.help.modo?.[limit];
  if (amount === undefined) return undefined;
  return `${getText(subtitle)} ${unbroken(writeAmount(amount, '$ ', 2))}`;
}

/** Shows what `AppActions.showErrorModo` was given. Only its buttons close it. */
export function WalletErrorSheet() {
  const record = useStore((state) => state.app.errorModalModo);
  const { show, title, subtitle, hasDidi = true, onPressFirstButton, onPressSecondButton } = record;
  const error = errorOf(record);
  const explanation = subtitle ?? subtitleOf(error);

  // The action waits until the sheet has left, because it may open the keyboard, which the sheet still holds.
  const next = useRef<() => void>(undefined);
  const closeAnd = (way?: () => void) => () => {
    next.current = way;
    AppActions.showErrorModo({ errorModalModo: { show: false } });
  };
  function goOn() {
    next.current?.();
    next.current = undefined;
  }

  return (
    <BottomModal visible={show} onGone={goOn} testID="ErrorModalModo">
      <View role="alert">
        <Notice
          drawing={hasDidi ? <Zivu name={error.didi} size={70} /> : null}
          title={title ?? getText(error.title)}
          text={explanation}
        >
          <MyButton
            label={getText('modo.backToHome')}
            backgroundColor={Colors.inputBackgroundGray}
            fontColor={Colors.brandBlue}
            onPressButton={closeAnd(onPressFirstButton)}
          />
          {onPressSecondButton ? (
            <MyButton label={getText(error.way)} onPressButton={closeAnd(onPressSecondButton)} />
          ) : null}
        </Notice>
      </View>
    </BottomModal>
  );
}
