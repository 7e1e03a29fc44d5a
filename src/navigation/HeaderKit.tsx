import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, type ReactNode, useState } from 'react';
import { TextInput as NativeTextInput, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FadeInView } from '@/components/buttons/FadeInView';
import { Pressable } from '@/components/buttons/Pressable';
import { RightHelp } from '@/components/buttons/RightHelp';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { useHeaderEdge } from '@/components/status/useHeaderEdge';
import { Version } from '@/components/status/Version';
import { TextView } from '@/components/texts/TextView';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import type { SessionHelp } from '@/store/SessionHelp';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { HeaderBack } from './HeaderBack';
import { HeaderStyle } from './HeaderOptions';
import { HeaderTitle } from './HeaderTitle';
import { tabLabel } from './tabLabels';

type HelpField = keyof SessionHelp;
/** Called once while the header is built; what it returns handles the press. */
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
    <TextView
      key="useAll"
      semiBold
      size={FontSizes.fontSubTitle}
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

export const HeaderWithTitle = (text: string): NativeStackNavigationOptions => ({
  headerTintColor: Colors.mineShaft,
  headerTitle: () => <HeaderTitle color={Colors.mineShaft} text={text} />,
});

export const HeaderBackImage = (tintColor?: string): NativeStackNavigationOptions => ({
  headerTintColor: tintColor,
});

export const TransferHeader = (text: string): NativeStackNavigationOptions => ({
  headerStyle: HeaderStyle,
  headerTintColor: Colors.white,
  headerTitle: () => <HeaderTitle color={Colors.white} text={text} />,
});

/** The white header that a stack has without any options. */
export const defaultNavigationOptions: NativeStackNavigationOptions = { headerTintColor: Colors.mineShaft };

/** The head of the logged-out start: the logo and the version under it. */
export function RootHeader() {
  const { top } = useSafeAreaInsets();
  const measure = useHeaderEdge();
  return (
    <View onLayout={measure} style={[styles.root, { paddingTop: top + 12 }]}>
      <AppPicture name="lumo" width={120} height={37} accessibilityLabel="Lumo" />
      <Version />
    </View>
  );
}

/** The label of a tab, by its route's name. */
export const TabComponent = ({ route }: { route: { name: string } }) => ({
  tabBarLabel: ({ focused }: { focused: boolean }) => (
    <TextView
      semiBold
      align="center"
      size={FontSizes.fontSubTitle}
      color={focused ? Colors.dodgerBlue : Colors.warmGray}
      text={tabLabel(route.name)}
    />
  ),
});

type SearchParams = {
  searching?: boolean;
  searchText?: string;
  onSearchTextChange?: (text: string) => void;
};

function SearchField({ onChange }: { onChange: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <NativeTextInput
      autoFocus
      accessibilityLabel={getText('search')}
      placeholder={getText('searchWithEllipsis')}
      placeholderTextColor={Colors.lightBlue}
      value={text}
      onChangeText={(next) => {
        setText(next);
        onChange(next);
      }}
      style={styles.search}
    />
  );
}

export function createSearchHeader(
  route: { params?: object | undefined },
  navigation: { setParams(params: object): void },
  text = '',
): NativeStackNavigationOptions {
  const { searching = false, onSearchTextChange = noop } = (route.params ?? {}) as SearchParams;
  const toggle = () => {
    onSearchTextChange('');
    navigation.setParams({ searching: !searching, searchText: '' });
  };
  return {
    headerStyle: HeaderStyle,
    headerTintColor: Colors.white,
    headerTitle: () =>
      searching ? (
        <SearchField onChange={onSearchTextChange} />
      ) : (
        <HeaderTitle color={Colors.white} text={text} />
      ),
    headerRight: () => (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={getText(searching ? 'close' : 'search')}
        onPress={toggle}
        style={styles.searchButton}
      >
        <Zivu name={searching ? 'cross' : 'search'} size={24} color={Colors.white} />
      </Pressable>
    ),
  };
}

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
  root: {
    alignItems: 'center',
    backgroundColor: Colors.dodgerBlue,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
  },
  search: {
    width: 200,
    alignSelf: 'center',
    paddingVertical: 4,
    color: Colors.white,
    fontFamily: Font.semiBold,
    fontSize: FontSizes.fontSubTitle,
    borderBottomWidth: 1,
    borderBottomColor: Colors.white,
  },
  searchButton: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
