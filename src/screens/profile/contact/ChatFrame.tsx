import { WebView } from 'react-native-webview';

import { CHAT_API_HOST, CHAT_WIDGET_HOST } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Logger } from '@/utils/Logger';

import { chatDocument, openChatWidget } from './chatDocument';

const hosts = [CHAT_API_HOST, CHAT_WIDGET_HOST];
const isChat = (url: string) => !/^https?:/i.test(url) || hosts.some((host) => url.startsWith(host));

/** The chat, in the only web view that may run scripts. Links to other hosts open outside the app. */
export const ChatFrame = () => (
  <WebView
    accessibilityLabel={getText('help.contactUs.chat')}
    bounces={false}
    scrollEnabled={false}
    originWhitelist={hosts.map((host) => new URL(host).origin)}
    source={{ html: chatDocument, baseUrl: CHAT_API_HOST }}
    injectedJavaScript={openChatWidget}
    onMessage={({ nativeEvent }) => Logger.log('chat', nativeEvent.data)}
    onShouldStartLoadWithRequest={({ url }) => {
      if (isChat(url)) return true;
      void openUrl(url);
      return false;
    }}
  />
);
