/*
 * Draws one row with the sheet's title on the left and a text button on the right, and hands a
 * press on the button to the parent. The row keeps no state: `canOpenLibrary` both blocks the
 * button and picks the colour of its text, so a button that looks grey does not respond either.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

type Props = { canOpenLibrary: boolean; onLibraryPress: () => void };

export function GalleryHeader({ canOpenLibrary, onLibraryPress }: Props) {
  const { key } = useTheme();
  const { accent, ink } = useColours();
  const { title, gallery } = useLocalization().t.selectAttachments;
  const disabledColor = adaptable(key, colors.lunar.dark420, colors.lightmode.text.disabled);
  return (
    <View style={$header}>
      <Text
        role="heading"
        preset="Body"
        weight="semiBold"
        text={title()}
        numberOfLines={1}
        color={ink}
        style={$title}
      />
      <Press feedback="dim" disabled={!canOpenLibrary} onPress={onLibraryPress} hitSlop={MEDIUM_HIT_SLOP}>
        <Text preset="Text sm" weight="semiBold" text={gallery()} color={canOpenLibrary ? accent : disabledColor} />
      </Press>
    </View>
  );
}

const $header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 12,
  paddingTop: 20,
  paddingHorizontal: 16,
};
/**
 * Lets a long title shrink, so that it is cut off after one line. A text does not shrink by
 * default in React Native, and would push the button out of the row.
 */
const $title = { flexShrink: 1 } as const;
