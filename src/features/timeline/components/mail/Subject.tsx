import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '@/design/stackSheet/Divider';
import { Text, type TextProps } from '@/design/text/Text';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

type Props = Omit<TextProps, 'text' | 'style'> & { title?: string; style?: StyleProp<ViewStyle> };

export function Subject({ title, style, ...rest }: Props) {
  const { ink } = useColours();
  const { t } = useLocalization();
  return (
    <>
      <View style={[$row, style]}>
        <Text
          text={`${t.conversation.subject()}: ${title || t.conversation.noSubject()}`}
          preset="Text sm"
          color={ink}
          selectable
          {...rest}
        />
      </View>
      <Divider />
    </>
  );
}

const $row: ViewStyle = { paddingHorizontal: spacing.md, paddingVertical: spacing.sm };
