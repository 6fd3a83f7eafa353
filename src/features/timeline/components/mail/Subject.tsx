import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '@/design/stackSheet/Divider';
import { Text, type TextProps } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

type Props = Omit<TextProps, 'text' | 'style'> & { title?: string; style?: StyleProp<ViewStyle> };

export function Subject({ title, style, ...rest }: Props) {
  const { key } = useTheme();
  const { t } = useLocalization();
  return (
    <>
      <View style={[$row, style]}>
        <Text
          text={`${t.conversation.subject()}: ${title || t.conversation.noSubject()}`}
          preset="Text sm"
          color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
          selectable
          {...rest}
        />
      </View>
      <Divider />
    </>
  );
}

const $row: ViewStyle = { paddingHorizontal: spacing.md, paddingVertical: spacing.sm };
