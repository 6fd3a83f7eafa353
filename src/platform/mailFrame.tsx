import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import type { MailFrameProps } from './mailFrame.types';
import { type FrameMessage, PAGE_ORIGIN, toFramedPage } from './mailFramePage';

const EVERYTHING = ['*'];

/**
 * Shows an e-mail's HTML. It may come from anybody, so it can run no
 * scripts, submit no forms and open no links by itself.
 */
export function MailFrame({ page, title, color, height, onHeight, onLink, onEnd }: MailFrameProps) {
  const hear = ({ nativeEvent }: WebViewMessageEvent) => {
    const message = JSON.parse(nativeEvent.data) as FrameMessage;
    if ('height' in message) onHeight(message.height);
    else if ('link' in message) onLink(message.link);
    else onEnd();
  };

  return (
    <WebView
      source={{ html: toFramedPage(page, color), baseUrl: PAGE_ORIGIN }}
      accessibilityLabel={title}
      // React Native WebView opens addresses outside of this list in other apps without calling the check below.
      originWhitelist={EVERYTHING}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        if (url === PAGE_ORIGIN || url.startsWith('about:')) return true;
        // iOS reports no click events from a frame without scripts, so a pressed link is handled here.
        if (navigationType === 'click') onLink(url);
        return false;
      }}
      onMessage={hear}
      onError={onEnd}
      onHttpError={onEnd}
      onContentProcessDidTerminate={onEnd}
      onRenderProcessGone={onEnd}
      setSupportMultipleWindows={false}
      thirdPartyCookiesEnabled={false}
      scalesPageToFit={false}
      bounces={false}
      overScrollMode="never"
      scrollEnabled={false}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ height, backgroundColor: 'transparent' }}
    />
  );
}
