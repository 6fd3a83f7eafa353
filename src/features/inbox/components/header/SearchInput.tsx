/*
 * Draws a rounded field with a search icon and a text input, coloured for the present theme. Its
 * only prop, `disabled`, acts on the row and on the input alike.
 */
import { TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** The search field. While it is disabled it takes no touch and no focus. */
export function SearchInput({ disabled = false }: { disabled?: boolean }) {
  const { t } = useLocalization();
  const { key } = useTheme();
  // `adaptable` takes the value for the dark theme first and the one for the light theme second,
  // as the keyboard's appearance below shows.
  const faint = adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled);
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey950);
  // `pointerEvents` shuts out touches on the whole row, icon and padding included. `editable` and
  // `focusable` are needed besides, as focus can also come without a touch, for example from a
  // hardware keyboard.
  return (
    <View testID="SEARCH_HEADER" pointerEvents={disabled ? 'none' : 'auto'} style={$row}>
      <View style={[$field, { backgroundColor }]}>
        <Icon name="search" size={20} color={faint} />
        <TextInput
          editable={!disabled}
          focusable={!disabled}
          placeholder={t.common.search()}
          aria-label={t.common.search()}
          placeholderTextColor={faint}
          keyboardAppearance={adaptable(key, 'dark', 'light')}
          autoCorrect={false}
          autoComplete="off"
          clearButtonMode="never"
          returnKeyType="search"
          style={[$input, { color: adaptable(key, colors.text.primary, colors.lightmode.text.black) }]}
        />
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', paddingHorizontal: 16, marginTop: 16 };
const $field: ViewStyle = {
  flex: 1,
  height: 40,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 12,
  borderRadius: borders.base,
};
/**
 * The shared text style is spread first so that the values after it win. Without `padding: 0` the
 * platform's own padding could cut the text at this height.
 */
const $input: TextStyle = { ...text.input, flex: 1, minWidth: 0, height: 40, padding: 0 };
