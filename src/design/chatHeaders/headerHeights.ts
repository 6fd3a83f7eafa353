import { Platform } from 'react-native';

/** With the safe area above it. */
export const TEAMCHAT_CHAT_V2_HEADER_HEIGHT = Platform.OS === 'ios' ? 110 : 100;

/** How far content under `CommonBlurredHeader` has to start down. */
export const getCommonBlurredHeaderHeight = (topOffset = 0) => 53 + topOffset;
