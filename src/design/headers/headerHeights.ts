import { Platform } from 'react-native';

/** With the safe area above it, which the browser has none of. */
export const TEAMCHAT_CHAT_V2_HEADER_HEIGHT = Platform.select({ ios: 110, web: 56, default: 100 });

/** How far content under `CommonBlurredHeader` has to start down. */
export const getCommonBlurredHeaderHeight = (topOffset = 0) => 53 + topOffset;
