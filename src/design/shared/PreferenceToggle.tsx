/*
 * Lays out a title and a description beside a `Toggle`. It holds no state: the switch shows
 * `value`, and a press goes to `onChange`, so the parent has to pass the new value back for the
 * switch to move. The title also serves as the switch's label.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { Toggle } from './Toggle';

type Props = {
  title?: string;
  description?: string;
  value?: boolean;
  /** Without it the setting cannot be changed. */
  onChange?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/** A switch for a setting, with a description. */
export const PreferenceToggle = deepMemo(function PreferenceToggle({
  title = '',
  description = '',
  value = false,
  onChange,
  style,
  descriptionStyle,
}: Props) {
  // The theme's names are mapped to their use here: the title gets the stronger ink, the
  // description the hint colour.
  const { hint: descriptionColor, ink: titleColor } = useColours();
  return (
    <View style={[$row, style]}>
      <View style={$texts}>
        <Text
          text={title}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[text.privacyActionTitle, { color: titleColor }]}
        />
        <Text
          text={description}
          style={[text.privacyActionDescription, $description, { color: descriptionColor }, descriptionStyle]}
        />
      </View>
      <Toggle value={value} onPress={onChange} label={title} />
    </View>
  );
});

/**
 * Aligned to the top, so that the switch stays beside the title when the description takes several
 * lines.
 */
const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'flex-start',
  width: '100%',
  marginTop: 16,
  paddingHorizontal: 16,
};
/**
 * Takes the width that the switch leaves free, so long texts wrap or shrink and do not push it out
 * of the row.
 */
const $texts: ViewStyle = { flex: 1, marginRight: 32 };
const $description: TextStyle = { marginTop: 12 };
