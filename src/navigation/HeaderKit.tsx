import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Zivu } from '@/components/drawings/Zivu';
import { Field } from '@/components/inputs/Field';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { HeaderStyle } from './HeaderOptions';
import { HeaderTitle } from './HeaderTitle';

export const HeaderWithTitle = (text: string): NativeStackNavigationOptions => ({
  headerTintColor: Colors.mineShaft,
  headerTitle: () => <HeaderTitle color={Colors.mineShaft} text={text} />,
});

export const TransferHeader = (text: string): NativeStackNavigationOptions => ({
  headerStyle: HeaderStyle,
  headerTintColor: Colors.white,
  headerTitle: () => <HeaderTitle color={Colors.white} text={text} />,
});

type SearchParams = {
  searching?: boolean;
  searchText?: string;
  onSearchTextChange?: (text: string) => void;
};

function SearchField({ onChange }: { onChange: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <Field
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
