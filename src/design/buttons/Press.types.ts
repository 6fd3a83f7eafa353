import type { ReactNode, Ref } from 'react';
import type { HostInstance, Insets, LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export type PressProps = {
  ref?: Ref<HostInstance>;
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  /** How long to hold for `onLongPress`, in ms. */
  delayLongPress?: number;
  onPressIn?: () => void;
  onPressOut?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  disabled?: boolean;
  /** While pressed, "dim" reduces the opacity and "shrink" the size. */
  feedback?: 'none' | 'dim' | 'shrink';
  /** The size while pressed, for "shrink". */
  activeScale?: number;
  /** How far outside of its edges the control reacts to touches. */
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** "button" by default. A control that contains another one needs another role: HTML allows no button in a button. */
  role?: 'button' | 'link' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'menuitem' | 'option' | 'none';
  /** The label for screen readers. Required if the control shows no text. */
  label?: string;
  checked?: boolean;
  selected?: boolean;
  expanded?: boolean;
  /** A press does not take the focus from a text field, so the keyboard stays open. For send and clear buttons. */
  keepsFocus?: boolean;
  /** Hidden from screen readers and the keyboard, because an element around it does the same. */
  isHidden?: boolean;
};
