import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Touchable } from '@/components/buttons/Touchable';
import { ModalFooterContainer } from '@/components/layout/ModalFooterContainer';
import { CheckBox } from '@/components/selection/CheckBox';
import { CheckRow } from '@/components/selection/CheckRow';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { ConfirmScreenData, ConfirmScreenParams, ConfirmScreenState } from './ConfirmScreen.types';

type ConfirmControlProps = {
  data: ConfirmScreenData;
  params: ConfirmScreenParams;
  state: ConfirmScreenState;
  onToggle: () => void;
  onPressTerms?: (() => void) | undefined;
  onShowProductTerms: () => void;
  onConfirm: () => void;
};

/** The bar at the bottom of the confirmation: the terms to accept, and the button. */
export function ConfirmControl({
  data,
  params,
  state,
  onToggle,
  onPressTerms,
  onShowProductTerms,
  onConfirm,
}: ConfirmControlProps) {
  const { termSwitch = false } = data;
  const { disabled, showLoading } = state;
  const isAccepted = termSwitch ? disabled : !disabled; // see `disabled` in `ConfirmScreenState`

  /** Returns the check box with its text. If the text has links, pass it as `linked`: then only the box accepts. */
  const termsRow = (text: string, linked: ReactNode, testID?: string) =>
    linked ? (
      <View style={styles.row}>
        <CheckBox accessibilityLabel={text} isChecked={isAccepted} onClick={onToggle} testID={testID} />
        <View style={styles.text}>{linked}</View>
      </View>
    ) : (
      <CheckRow text={text} isChecked={isAccepted} onPress={onToggle} style={styles.row} testID={testID} />
    );
  const terms = data.checkboxText ?? `${getText('ok')} ${getText('termAndCond')}`;
  const termsLink = onPressTerms && (
    <Touchable accessibilityRole="link" onPress={onPressTerms}>
      <BodyText color={Colors.dodgerBlue} text={terms} />
    </Touchable>
  );

  return (
    <ModalFooterContainer>
      {termSwitch ? termsRow(terms, termsLink, 'ConfirmScreen.termAndCondCheckBox') : null}
      {data.showNormalButton ? (
        <MyButton
          fullWidth
          orders
          label={data.btnLabel ?? ''}
          disabled={disabled}
          onPressButton={onConfirm}
        />
      ) : (
        <>
          {params.hasConfirmCheckbox
            ? termsRow(data.checkboxText ?? getText('acceptDDJJ'), params.textConfirmCheckbox)
            : null}
          {params.hasAfterConfirmScreen ? (
            <MyButton fullWidth label={getText('continue')} onPressButton={onShowProductTerms} />
          ) : (
            <MyButton
              fullWidth
              orders
              label={getText('confirm')}
              testID={data.btnTestID}
              disabled={showLoading || !isAccepted}
              onPressButton={onConfirm}
            />
          )}
        </>
      )}
    </ModalFooterContainer>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, marginBottom: 8 },
  text: { flex: 1 },
});
