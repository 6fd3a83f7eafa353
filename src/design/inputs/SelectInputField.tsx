/*
 * Draws a field that cannot be typed in, from shared field parts: label, bordered box and message.
 * It keeps no value of its own: pressing the box calls `onPress`, and the text shown is whatever
 * the parent passes.
 */
import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { $box, FieldLabel, type FieldLabelProps, FieldMessage, useFieldBorder, useFieldColors } from './FieldParts';

type Props = FieldLabelProps & {
  /** Shown before the value. */
  icon?: ReactNode;
  /**
   * An empty string counts as no value, so the placeholder is shown instead.
   */
  value?: string;
  placeholder?: string;
  error?: string;
  errorContainerStyle?: ViewStyle;
  onPress: () => void;
};

/** Looks like a text field, but opens a picker when pressed. */
export function SelectInputField({ icon, value, placeholder, error, errorContainerStyle, onPress, ...label }: Props) {
  const { $fill, $ink, placeholderColor } = useFieldColors();
  const $border = useFieldBorder({ hasError: !!error });
  // The label of the button joins what is present: title "Country " and value "Germany" give
  // "Country, Germany", and a missing part leaves no stray comma.
  return (
    <View>
      <FieldLabel {...label} />
      <Press onPress={onPress} label={[label.title?.trim(), value || placeholder].filter(Boolean).join(', ')}>
        <Animated.View style={[$box, $fill, $border]}>
          {icon && <View style={$icon}>{icon}</View>}
          <Text
            numberOfLines={1}
            text={value || placeholder || ' '}
            style={[$value, value ? $ink : { color: placeholderColor }]}
          />
          <Icon name="chevronDown" size={18} color={placeholderColor} />
        </Animated.View>
      </Press>
      <FieldMessage error={error} errorContainerStyle={errorContainerStyle} />
    </View>
  );
}

const $icon: ViewStyle = { marginRight: 8 };
/**
 * Takes the free width, which keeps the chevron at the end of the row.
 */
const $value: TextStyle = { flex: 1, marginRight: 8 };
