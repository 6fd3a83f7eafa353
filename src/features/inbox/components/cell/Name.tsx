import { Text, type TextProps } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

export function Name({ title = '', ...rest }: TextProps & { title?: string }) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.black);
  return (
    <Text preset="Body" weight="semiBold" numberOfLines={1} ellipsizeMode="tail" color={color} {...rest} text={title} />
  );
}
