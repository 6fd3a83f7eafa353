import { Logger } from '@/core/helpers/Logger';
import { platformName } from '@/platform/deviceInfo';
import { canOpenUrl, openUrlOutside } from '@/platform/links';
import { shareBridge } from '@/platform/shareBridge';
import { APP_IOS_LAUNCH_URL, APP_UNIVERSAL_LAUNCH_URL } from './launchUrls';

const reportFailure = (url: string) => Logger.error('Share Extension', `Can't open app from share extension: ${url}`);

async function openWebAddress(url: string) {
  if (await canOpenUrl(url)) await openUrlOutside(url);
  else reportFailure(url);
}

/** Opens the main app and closes the share extension, which cannot sign in by itself. */
export function openAppFromShareExtension() {
  if (platformName === 'ios') {
    try {
      shareBridge.openUrl(APP_IOS_LAUNCH_URL);
    } catch {
      reportFailure(APP_IOS_LAUNCH_URL);
    }
  } else {
    openWebAddress(APP_UNIVERSAL_LAUNCH_URL).catch(() => {
      // If the main app does not open, the extension still closes, and the user can share again.
    });
  }
  shareBridge.close();
}
