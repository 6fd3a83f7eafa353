import type { ReactNode, Ref } from 'react';
import type {
  AccessibilityActionEvent,
  HostInstance,
  Insets,
  LayoutChangeEvent,
  StyleProp,
  ViewStyle,
} from 'react-native';

export type PressProps = {
  ref?: Ref<HostInstance>;
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  disabled?: boolean;
  /** "dim" fades a little while pressed, "shrink" gives way under the thumb. */
  feedback?: 'none' | 'dim' | 'shrink';
  /** How far "shrink" goes. */
  activeScale?: number;
  /** How far beyond its bounds the control takes a touch. */
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** "button" unless given. A control inside another one needs a role other than "button" around it. */
  role?: 'button' | 'link' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'menuitem' | 'option' | 'none';
  /** What a screen reader says. Needed where the control shows no text. */
  label?: string;
  checked?: boolean | 'mixed';
  selected?: boolean;
  expanded?: boolean;
  /** The text field that has the focus keeps it, and the keyboard stays: for send and clear buttons. */
  keepsFocus?: boolean;
  /** Hidden from screen readers and the keyboard: something around it does the same. */
  isHidden?: boolean;
  accessibilityActions?: { name: string; label?: string }[];
  onAccessibilityAction?: (event: AccessibilityActionEvent) => void;
};
