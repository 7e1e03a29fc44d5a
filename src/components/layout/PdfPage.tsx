import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

import { Colors } from '@/theme/Colors';

import type { PdfPageProps } from './PdfPage.types';

/** A document to read on the page itself. Screens that only open one take `openPdf`. */
export const PdfPage = ({ path }: PdfPageProps) => <PdfRendererView source={path} style={styles.page} />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
