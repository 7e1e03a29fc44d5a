import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

import { FadeInView } from '@/components/buttons/FadeInView';
import { Pressable } from '@/components/buttons/Pressable';
import { RightHelp } from '@/components/buttons/RightHelp';
import { AppPicture } from '@/components/drawings/AppPicture';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import type { SessionHelp } from '@/store/SessionHelp';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { HeaderBack } from '../HeaderBack';
import { HeaderTitle } from '../HeaderTitle';
import { tabLabel } from '../tabLabels';

// Headers that no page of the app uses.

type HelpField = keyof SessionHelp;
/** Makes the press handler of a header's icon. Called once, when the header is created. */
type HandlerMaker = () => (() => void) | undefined;

const defaultTitleStyle = { color: Colors.black, fontSize: 14, fontFamily: Font.semiBold } as const;

export function NewHeader(
  text = '',
  rightIcons: readonly { didi: ReactNode }[] = [],
  titleElement?: ReactElement,
  titleStyle?: TextStyle,
): NativeStackNavigationOptions {
  return {
    headerTintColor: Colors.dodgerBlue,
    headerTitle: () =>
      titleElement ?? (
        <TextView align="center" lines={1} text={text} style={[defaultTitleStyle, titleStyle]} />
      ),
    headerRight: () => <View style={styles.icons}>{rightIcons.map(({ didi }) => didi)}</View>,
  };
}

export const HeaderWithoutButtonRight = (text = '') => NewHeader(text);

export const HeaderWithHelp = (field: HelpField, text = '') =>
  NewHeader(text, [{ didi: <RightHelp key="help" fieldName={field} /> }]);

export function SelectorHeader(
  field: HelpField,
  { title: text = '', onPress }: { title?: string; onPress: HandlerMaker },
): NativeStackNavigationOptions {
  const help = [{ didi: <RightHelp key="help" fieldName={field} color={Colors.black} /> }];
  if (!text) return NewHeader('', help);
  const pill = (
    <FadeInView>
      <Pressable accessibilityRole="button" onPress={onPress()} style={styles.pill}>
        <HeaderTitle color={Colors.mineShaft} text={text} />
        <AppPicture name="arrowdown_didi" size={12} tintColor={Colors.mineShaft} />
      </Pressable>
    </FadeInView>
  );
  return NewHeader('', help, pill);
}

export function UseAllHeader(
  _field: HelpField,
  { title: text = '', onPress, showUseAll }: { title?: string; onPress: HandlerMaker; showUseAll: boolean },
): NativeStackNavigationOptions {
  const useAll = showUseAll ? (
    <Title
      key="useAll"
      color={Colors.newGreen}
      text={getText('coinTransactions.useAll')}
      onPress={onPress()}
    />
  ) : null;
  return NewHeader(
    '',
    [{ didi: useAll }],
    text ? <HeaderTitle color={Colors.mineShaft} text={text} /> : undefined,
  );
}

export function ShortcutsHeader({
  title: text = '',
  onPress = () => noop,
}: {
  title?: string;
  onPress?: HandlerMaker;
}): NativeStackNavigationOptions {
  const leave = onPress() ?? noop;
  return {
    ...NewHeader(text),
    headerLeft: () => <HeaderBack tintColor={Colors.mineShaft} onPress={leave} />,
  };
}

export const FilterButtom = (): NativeStackNavigationOptions => ({
  headerRight: () => (
    <Pressable accessibilityRole="button" accessibilityLabel={getText('filters.filter')} hitSlop={12}>
      <AppPicture name="filter" size={24} tintColor={Colors.white} />
    </Pressable>
  ),
});

export const HeaderBackImage = (tintColor?: string): NativeStackNavigationOptions => ({
  headerTintColor: tintColor,
});

/** The options of the white default header. */
export const defaultNavigationOptions: NativeStackNavigationOptions = { headerTintColor: Colors.mineShaft };

/** The label of a tab, by its route's name. */
export const TabComponent = ({ route }: { route: { name: string } }) => ({
  tabBarLabel: ({ focused }: { focused: boolean }) => (
    <Title align="center" color={focused ? Colors.dodgerBlue : Colors.warmGray} text={tabLabel(route.name)} />
  ),
});

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingRight: 12 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 32,
    backgroundColor: Colors.grayAlto2,
  },
});
