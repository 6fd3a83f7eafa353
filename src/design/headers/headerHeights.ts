import { Platform } from 'react-native';

/** Includes the safe area, which browsers do not have. */
export const TEAMCHAT_CHAT_V2_HEADER_HEIGHT = Platform.select({ ios: 110, web: 56, default: 100 });

/** The header of a conversation with a customer. */
export const getConversationHeaderHeight = (topOffset = 0) => 48 + Math.max(topOffset, 30);

/** The top padding of content under `CommonBlurredHeader`. */
export const getCommonBlurredHeaderHeight = (topOffset = 0) => 53 + topOffset;
