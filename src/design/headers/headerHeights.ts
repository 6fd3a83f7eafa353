import { Platform } from 'react-native';

/** Includes the safe area, which browsers do not have. */
export const TEAMCHAT_CHAT_V2_HEADER_HEIGHT = Platform.select({ ios: 110, web: 56, default: 100 });

/** The top padding of content under `CommonBlurredHeader`. */
export const getCommonBlurredHeaderHeight = (topOffset = 0) => 53 + topOffset;
