import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconComponent, IconProps } from '../icons/types';
import type { StackSheetHeaderProps } from '../stackSheet/StackSheetHeader';

/**
 * An action of a quick-action sheet. `onPress` gets a function that closes the sheet and resolves when it has closed.
 * Tiles only use `title`, `Icon` and `onPress`.
 */
export type QuickActionItem = {
  type?: undefined;
  title?: string;
  Icon?: IconComponent;
  iconProps?: IconProps;
  iconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
  onPress?: (close: () => Promise<void>) => unknown;
};

export type QuickActionDivider = { type: 'divider'; style?: StyleProp<ViewStyle> };
export type QuickActionEntry = QuickActionItem | QuickActionDivider;

export type QuickActionsParams = {
  header?: StackSheetHeaderProps;
  /** Shown as tiles. */
  horizontal?: QuickActionItem[];
  /** Shown as rows. */
  vertical?: QuickActionEntry[];
};

/** What a quick reaction belongs to: an internal note, a team-chat message or a message of a conversation. */
export type ReactionTarget = {
  conversationId?: string;
  messageId?: string;
  variant?: 'notes' | 'teamchat' | 'inbox';
};

export type MessageQuickActionsParams = { quickSelect?: ReactionTarget; actions?: QuickActionEntry[] };
