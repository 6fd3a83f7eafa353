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
  /**
   * "button" by default. If it contains other controls, use "none": HTML allows no button in a button. Screen readers and
   * the keyboard then reach only the contents.
   */
  role?: 'button' | 'link' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'menuitem' | 'option' | 'none';
  /** The label for screen readers. Required if the control shows no text. */
  label?: string;
  checked?: boolean;
  selected?: boolean;
  expanded?: boolean;
  /** A press does not take the focus from a text field, so the keyboard stays open. For send and clear buttons. */
  keepsFocus?: boolean;
  /**
   * Hidden from screen readers and the keyboard: for a control that is invisible at the moment, or if there is another way
   * to do the same.
   */
  isHidden?: boolean;
};
