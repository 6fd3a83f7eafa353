/*
 * Draws the label, the framed line and the error message of a field from plain props, without any
 * state or input of its own. The line holds either the value or the placeholder, and the icons for
 * a folder or a channel are held back while the placeholder shows. The subtitle does not depend on
 * that and appears whenever it has text.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/design/icons/Icon';
import { $box, FieldLabel, FieldMessage, useFieldBorder, useFieldColors } from '@/design/inputs/FieldParts';
import { Channel } from '@/design/shared/Channel';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

type Props = {
  title: string;
  value?: string;
  placeholder?: string;
  subtitle?: string;
  display?: 'default' | 'folder';
  /** Shows the icon of this channel before the subtitle. */
  conversationType?: string;
  /**
   * Any text here also switches the border to its error state; an empty string counts as no error.
   */
  error?: string;
};

/** Looks like a text field that contains the choice. It is not pressable: put it into a pressable component. */
export function InputField({
  title,
  value = '',
  placeholder = '',
  subtitle = '',
  display = 'default',
  conversationType,
  error = '',
}: Props) {
  const { hint } = useColours();
  const { $fill, $ink, placeholderColor } = useFieldColors();
  const $border = useFieldBorder({ hasError: !!error });
  // An empty value with the placeholder "Choose" gives true. With both empty it is false, so no
  // text is drawn but an icon still can be.
  const isEmpty = !value && !!placeholder;
  return (
    <View>
      <FieldLabel title={title} />
      <Animated.View style={[$box, $fill, $line, $border]}>
        {display === 'folder' && !isEmpty && <Icon name="folder" size={18} color={hint} />}
        {!!value && <Text numberOfLines={1} text={value} style={[$ink, $value]} />}
        {isEmpty && <Text numberOfLines={1} text={placeholder} color={placeholderColor} />}
        {!!conversationType && !isEmpty && <Channel type={conversationType} size={15} />}
        {!!subtitle && (
          <Text preset="Text xs" weight="regular" numberOfLines={1} color={hint} text={subtitle} style={$subtitle} />
        )}
      </Animated.View>
      <FieldMessage error={error} />
    </View>
  );
}

const $line: ViewStyle = { gap: 8 };
const $value: TextStyle = { flexShrink: 1 };
/**
 * Shrinks at twice the rate of the value: if both are equally wide and 30 points are missing, the
 * subtitle gives up 20 and the value 10.
 */
const $subtitle: TextStyle = { flexShrink: 2 };
