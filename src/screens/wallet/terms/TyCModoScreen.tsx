import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import type { ModoScreenProps } from '../ModoStackParams';
import { openWallet } from '../openWallet';
import { FooterTycModoComponent } from './FooterTycModoComponent';
import { HeaderTycModoComponent } from './HeaderTycModoComponent';
import { useShowTycPdf } from './useShowTycPdf';

/** Introduces the wallet to customers who haven't joined it yet. */
export function TyCModoScreen({ navigation }: ModoScreenProps<'TyCModoScreen'>) {
  // On a slow connection, the app may only learn now that the customer has joined.
  const hasJoined = useStore(({ app }) => app.obModoSuccess);
  useEffect(() => {
    if (hasJoined && navigation.isFocused()) openWallet();
  }, [hasJoined, navigation]);
  const { loading, showTycPdf, errorPdf } = useShowTycPdf();
  return (
    <ContainerParent loading={loading} testID="TyCModoScreen">
      <BorderRadiusCard customStyle={styles.body}>
        <ScrollView contentContainerStyle={styles.page}>
          <HeaderTycModoComponent />
          <FooterTycModoComponent showTycPdf={showTycPdf} errorPdf={errorPdf} />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: Colors.white },
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 24, padding: 16, paddingTop: 24 },
});
