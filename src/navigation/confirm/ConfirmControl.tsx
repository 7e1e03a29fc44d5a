import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Touchable } from '@/components/buttons/Touchable';
import { ModalFooterContainer } from '@/components/layout/ModalFooterContainer';
import { CheckBox } from '@/components/selection/CheckBox';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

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
  const terms = data.checkboxText ?? `${getText('ok')} ${getText('termAndCond')}`;

  return (
    <ModalFooterContainer>
      {termSwitch ? (
        <View style={styles.row}>
          <CheckBox
            accessibilityLabel={terms}
            isChecked={isAccepted}
            onClick={onToggle}
            testID="ConfirmScreen.termAndCondCheckBox"
          />
          <Touchable
            style={styles.text}
            accessibilityRole={onPressTerms ? 'link' : undefined}
            disabled={!onPressTerms}
            onPress={onPressTerms}
          >
            <BodyText color={onPressTerms ? Colors.dodgerBlue : Colors.mineShaft} text={terms} />
          </Touchable>
        </View>
      ) : null}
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
          {params.hasConfirmCheckbox ? (
            <View style={styles.row}>
              <CheckBox
                accessibilityLabel={data.checkboxText ?? getText('acceptDDJJ')}
                isChecked={isAccepted}
                onClick={onToggle}
              />
              <View style={styles.text}>
                {params.textConfirmCheckbox ?? (
                  <TextView size={FontSizes.fontSubTitle} text={getText('acceptDDJJ')} />
                )}
              </View>
            </View>
          ) : null}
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
