import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, MyButton, SecondLine, Title, Zivu } from '@/components';
import type { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { InvestmentsIntroItem } from './InvestmentsIntroItems';

type Props = ReturnType<ReturnType<typeof useSheets>['of']> & {
  title: string;
  items: readonly InvestmentsIntroItem[];
  operationTime: string;
  functionContinue: () => void;
};

/** The sheet that introduces a product before it is opened for the first time. */
export const InvestmentsIntroModal = ({ title, items, operationTime, functionContinue, ...sheet }: Props) => (
  <BottomModal {...sheet} title={title} testID="InvestmentsIntroModal">
    <View style={styles.content}>
      {items.map(({ title: name, description, didi }) => (
        <View key={name} accessible style={styles.item}>
          <View style={styles.circle}>
            <Zivu name={didi} size={29} color={Colors.mineShaft} />
          </View>
          <View style={styles.words}>
            <Title text={name} />
            <SecondLine text={description} />
          </View>
        </View>
      ))}
      <BodyText align="center" text={operationTime} style={styles.time} />
      <View>
        <MyButton
          label={getText('continue')}
          onPressButton={functionContinue}
          testID="InvestmentsIntroModal.buttonContinue"
        />
        <MyButton
          label={getText('back')}
          backgroundColor={Colors.transparent}
          fontColor={Colors.greenGoal2}
          onPressButton={sheet.onClose}
          testID="InvestmentsIntroModal.buttonBack"
        />
      </View>
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 90,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  circle: {
    width: 45,
    height: 45,
    borderRadius: 22.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  words: { flex: 1, gap: 4 },
  time: { marginVertical: 8 },
});
