import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { TextView, Touchable } from '@/components';
import { Events } from '@/constants/Events';
import { MENU_SHOW_MODAL } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { NewsDot } from './NewsDot';

/** Whether to mark the profile area as new: until its first visit on this phone. */
async function isNews(): Promise<boolean> {
  try {
    return (await storage.getItem(MENU_SHOW_MODAL)) !== 'false';
  } catch {
    return false;
  }
}

export function UserAvatar() {
  const navigation = useNavigation();
  const [news, setNews] = useState(false);
  const { firstName, lastName } = SessionStore.user;

  useEffect(() => void isNews().then(setNews), []);

  function open() {
    Analytics.track(Events.HOME_MAIN_BUTTONS.CLICK_BOTON_AVATAR);
    navigation.navigate('MoreInformationStack', { screen: 'MoreInformationScreen' });
    void storage.setItem(MENU_SHOW_MODAL, 'false').catch(noop);
    setNews(false);
  }

  const letters = `${firstName.trim().charAt(0)}${lastName.trim().charAt(0)}`;
  return (
    <Touchable
      // Voice control looks for the visible text, so the label includes the initials.
      accessibilityLabel={`${getText('account.spoken.profile')}, ${letters}`}
      hitSlop={6}
      onPress={open}
      style={styles.circle}
      testID="link"
    >
      <TextView
        medium
        size={FontSizes.fontMin}
        color={Colors.white}
        maxFontSizeMultiplier={1}
        text={letters}
        testID="Initials"
      />
      {news ? <NewsDot style={styles.dot} testID="dotAvatar" /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 17,
    backgroundColor: Colors.whiteTransparent,
  },
  dot: { top: 0, right: 0 },
});
