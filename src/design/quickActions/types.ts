import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { CheckboxProps } from '../checkbox/Checkbox';
import type { IconComponent, IconProps } from '../icons/types';
import type { StackSheetHeaderProps } from '../stackSheet/StackSheetHeader';
import type { TextProps } from '../text/Text';
import type { ListMenuVariant } from './ListMenuVariants';

/** One action of a quick-action sheet; `onPress` gets the function that closes the sheet, which settles once it is gone. */
export type QuickActionItem = {
  type?: undefined;
  title?: string;
  Icon?: IconComponent;
  iconProps?: IconProps;
  iconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Tiles only. */
  titleProps?: Partial<TextProps>;
  /** Rows only, like `variant` and `checkbox`. */
  count?: number | string;
  variant?: ListMenuVariant;
  checkbox?: CheckboxProps;
  onPressIn?: () => void;
  onPressOut?: () => void;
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

/** What a quick reaction is put on: an internal note, a team-chat message or a customer's message. */
export type ReactionTarget = {
  conversationId?: string;
  messageId?: string;
  variant?: 'notes' | 'teamchat' | 'inbox';
};

export type MessageQuickActionsParams = { quickSelect?: ReactionTarget; actions?: QuickActionEntry[] };
