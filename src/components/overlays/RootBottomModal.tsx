import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { LinkText } from '@/components/texts/LinkText';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';

import { closeErrorModal } from './closeErrorModal';

/** The general error sheet of the app, which shows what `AppActions.showError` was given. */
export function RootBottomModal() {
  const {
    show,
    title = getText('bottomModalError.title'),
    subtitle = getText('bottomModalError.subtitle'),
    didi = 'group_3',
    hasDidi = true,
    showGreyHeader = true,
    buttonText,
    onPressButton,
    linkText,
  } = useStore((state) => state.app.errorModal);

  return (
    <BottomModalMultiple
      visible={show}
      onClose={closeErrorModal}
      showGreyHeader={showGreyHeader}
      testID="RootBottomModal"
    >
      <View role="alert" style={[styles.content, !showGreyHeader && styles.headless]}>
        {hasDidi ? (
          <View style={styles.didi}>
            <AppPicture name={didi} size={40} />
          </View>
        ) : null}
        <Heading align="center" text={title} />
        <BodyText
          align="center"
          text={subtitle}
          style={hasDidi ? styles.near : styles.apart}
          testID="RootBottomModal.subtitleText"
        />
        {linkText ? (
          <LinkText
            semiBold
            align="center"
            text={linkText.text}
            onPress={linkText.onPress}
            style={styles.link}
          />
        ) : null}
        {onPressButton || buttonText ? (
          <MyButton
            label={buttonText ?? getText('ok')}
            onPressButton={closeErrorModal}
            styles={styles.button}
            testID="RootBottomModal.button"
          />
        ) : null}
      </View>
    </BottomModalMultiple>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  headless: { paddingTop: 24 },
  didi: { alignItems: 'center', marginTop: 8, marginBottom: 12 },
  near: { marginTop: 4 },
  apart: { marginTop: 8 },
  link: { marginTop: 4, paddingVertical: 12 },
  button: { marginTop: 24 },
});
