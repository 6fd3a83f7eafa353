import { Text, type TextProps } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';

type Props = Omit<TextProps, 'text'> & { title?: string };

/** The name over a chat, in one line. */
export const Name = deepMemo(function Name({ title = ' ', ...rest }: Props) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.black);
  return <Text preset="Body" weight="semiBold" numberOfLines={1} color={color} {...rest} text={title} />;
});
