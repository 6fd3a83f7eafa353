import { useReducer, useRef } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import type { MailFrameProps } from './mailFrame.types';
import { type FrameMessage, PAGE_ORIGIN, toFramedPage } from './mailFramePage';

const EVERYTHING = ['*'];

/**
 * Shows an e-mail's HTML. It may come from anybody, so it can run no
 * scripts, submit no forms and open no links by itself.
 */
export function MailFrame({ page, title, color, height, onHeight, onLink, onEnd }: MailFrameProps) {
  const [restarts, restart] = useReducer((count: number) => count + 1, 0);
  const hasLoaded = useRef(false);

  /**
   * The system ends the process of a page to save memory, mostly in the background, and the page stays blank. Load it
   * again, unless it was still loading: then the mail itself may be the cause, and it would never end.
   */
  const handleLostProcess = () => {
    if (!hasLoaded.current) return onEnd();
    hasLoaded.current = false;
    restart();
  };

  const hear = ({ nativeEvent }: WebViewMessageEvent) => {
    const message = JSON.parse(nativeEvent.data) as FrameMessage;
    if ('height' in message) onHeight(message.height);
    else if ('link' in message) onLink(message.link);
    else {
      hasLoaded.current = true;
      onEnd();
    }
  };

  return (
    <WebView
      key={restarts}
      source={{ html: toFramedPage(page, color), baseUrl: PAGE_ORIGIN }}
      accessibilityLabel={title}
      // React Native WebView opens addresses outside of this list in other apps without calling the check below.
      originWhitelist={EVERYTHING}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        if (navigationType !== 'click') return url === PAGE_ORIGIN || url.startsWith('about:');
        // iOS reports no click events from a frame without scripts, so a pressed link is handled here. It arrives as a
        // complete address: one on `PAGE_ORIGIN` was relative, such as "#top", and leads nowhere.
        if (!url.startsWith(PAGE_ORIGIN)) onLink(url);
        return false;
      }}
      onMessage={hear}
      onError={onEnd}
      onHttpError={onEnd}
      onContentProcessDidTerminate={handleLostProcess}
      onRenderProcessGone={handleLostProcess}
      setSupportMultipleWindows={false}
      thirdPartyCookiesEnabled={false}
      scalesPageToFit={false}
      bounces={false}
      overScrollMode="never"
      scrollEnabled={false}
      // Do not set `nestedScrollEnabled`. With it, a finger that moves over a mail does not scroll Android's timeline.
      showsVerticalScrollIndicator={false}
      style={{ height, backgroundColor: 'transparent' }}
    />
  );
}
