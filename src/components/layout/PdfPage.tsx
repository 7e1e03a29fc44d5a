import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

import { Colors } from '@/theme/Colors';

import type { PdfPageProps } from './PdfPage.types';

/** Shows a PDF within the page. To open it in the phone's own viewer, use `openPdf`. */
export const PdfPage = ({ path }: PdfPageProps) => <PdfRendererView source={path} style={styles.page} />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
