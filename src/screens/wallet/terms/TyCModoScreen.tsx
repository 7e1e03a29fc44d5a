import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { Colors } from '@/theme/Colors';

import { FooterTycModoComponent } from './FooterTycModoComponent';
import { HeaderTycModoComponent } from './HeaderTycModoComponent';
import { useShowTycPdf } from './useShowTycPdf';

/** Introduces the wallet to customers who haven't joined it yet. */
export function TyCModoScreen() {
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
