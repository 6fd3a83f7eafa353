/*
 * Combines the label and frame of a field with ContactListLabels. Any list entry brings up the
 * chips; otherwise the placeholder is shown, or an empty frame if there is none. The remaining
 * props go to the label unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { $box, FieldLabel, type FieldLabelProps, useFieldBorder, useFieldColors } from '@/design/inputs/FieldParts';
import { Text } from '@/design/text/Text';
import { ContactListLabels, type ContactListLabelsProps } from './ContactListLabels';

type Props = Omit<FieldLabelProps, 'origin'> & {
  lists: ContactListLabelsProps['lists'];
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Spread after the lists, so a value given here wins, for example another limit.
   */
  contactListProps?: Partial<ContactListLabelsProps>;
};

/** Looks like a text field that contains names as chips. It is not pressable: put it into a pressable component. */
export function InputField({ lists, placeholder, containerStyle, contactListProps, ...label }: Props) {
  const { $fill, placeholderColor } = useFieldColors();
  // This field has no error state. The border comes last in the style list and therefore wins over
  // border settings in containerStyle.
  const $border = useFieldBorder({ hasError: false });
  return (
    <View>
      <FieldLabel {...label} />
      <Animated.View style={[$box, $fill, containerStyle, $border]}>
        {lists.length > 0 ? (
          <ContactListLabels lists={lists} {...contactListProps} />
        ) : (
          !!placeholder && <Text text={placeholder} color={placeholderColor} />
        )}
      </Animated.View>
    </View>
  );
}
