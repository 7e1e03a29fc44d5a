import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { openUrl } from '@/platform/open';

import type { HtmlPageProps } from './HtmlPage.types';

/** A legal text as the bank laid it out. Its links open outside the app. */
export const HtmlPage = ({ html, title }: HtmlPageProps) => (
  <WebView
    accessibilityLabel={title}
    javaScriptEnabled={false}
    scalesPageToFit={false}
    originWhitelist={['*']}
    source={{ html }}
    onShouldStartLoadWithRequest={({ url }) => {
      if (/^(about|data):/i.test(url)) return true; // the page itself
      void openUrl(url);
      return false;
    }}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
