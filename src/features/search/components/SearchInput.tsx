import { type ComponentRef, useRef } from 'react';
import { Platform, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { ClearButton } from '@/design/stackSheet/ClearButton';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { SEARCH_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';

type Props = {
  value: string;
  onChange: (text: string) => void;
  /** Shows the arrow that closes the search. */
  isSearchActive: boolean;
  setIsSearchActive: (isActive: boolean) => void;
  autofocus?: boolean;
};

/**
 * The search bar. On phones the focus opens the search. In the browser only a press or a typed letter does, since the
 * Tab key also moves the focus through the field on its way to the list.
 */
export function SearchInput({ value, onChange, isSearchActive, setIsSearchActive, autofocus }: Props) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { ink: strong } = useColours();
  const labels = useControlLabels();
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const faint = adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled);
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey950);

  const open = () => {
    if (isSearchActive) return;
    prepareLayoutAnimation(SEARCH_LAYOUT_ANIMATION_CONFIG);
    setIsSearchActive(true);
  };
  const focus = () => {
    field.current?.focus();
    open();
  };
  const change = (typed: string) => {
    open();
    onChange(typed);
  };
  const close = () => {
    field.current?.blur();
    prepareLayoutAnimation(SEARCH_LAYOUT_ANIMATION_CONFIG);
    setIsSearchActive(false);
  };
  return (
    <View testID="SEARCH_HEADER" style={$row}>
      {isSearchActive && (
        <Press
          testID="SEARCH_HEADER_CLOSE"
          label={labels.close}
          onPress={close}
          hitSlop={MEDIUM_HIT_SLOP}
          style={$close}
        >
          <Icon name="chevronLeft" size={24} color={strong} />
        </Press>
      )}
      <View style={[$field, { backgroundColor }]}>
        <Press isHidden keepsFocus onPress={focus} hitSlop={MEDIUM_HIT_SLOP}>
          <Icon name="search" size={20} color={faint} />
        </Press>
        <TextInput
          ref={field}
          value={value}
          onChangeText={change}
          {...(Platform.OS === 'web' ? { onClick: open } : { onFocus: open })}
          autoFocus={autofocus}
          placeholder={t.common.search()}
          aria-label={t.common.search()}
          placeholderTextColor={faint}
          // Not with `useTextInputRules`: its files would have to load before the inbox appears.
          allowFontScaling={false}
          keyboardAppearance={adaptable(key, 'dark', 'light')}
          autoCorrect={false}
          autoComplete="off"
          clearButtonMode="never"
          returnKeyType="search"
          style={[$input, { color: strong }]}
        />
        {value !== '' && (
          // The button disappears with the text. If it had the keyboard focus, that goes back to the field.
          <FocusReturn>
            <ClearButton onPress={() => onChange('')} style={$clear} />
          </FocusReturn>
        )}
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, marginTop: 16 };
const $close: ViewStyle = { marginLeft: -6 };
const $field: ViewStyle = {
  flex: 1,
  height: 40,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 12,
  borderRadius: borders.base,
};
const $input: TextStyle = { ...text.input, flex: 1, minWidth: 0, height: 40, padding: 0 };
const $clear: ViewStyle = { marginRight: 0 };
