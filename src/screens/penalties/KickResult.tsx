import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, BodyText, Heading, MyButton, PageTitle } from '@/components';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = { picture: PictureName; title: string; contentOne: string; contentTwo: string; large?: boolean };

/** The result of a kick, with a button that leads home. */
export function KickResult({ picture, title, contentOne, contentTwo, large = false }: Props) {
  const { height } = useWindowDimensions();
  const Prize = large ? Heading : BodyText;

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <AppPicture name={picture} width="100%" height={0.3 * height} />
        <PageTitle text={title} />
        <Prize align="center" text={contentOne} />
        <BodyText align="center" text={contentTwo} />
      </ScrollView>
      <View style={styles.foot}>
        <MyButton label={getText('penalties.buttonGoBack')} onPressButton={goHome} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 16 },
  foot: { padding: 16 },
});
