import { Text, type TextProps } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';

type Props = Omit<TextProps, 'text'> & { title?: string };

/** The name in the header of a chat, on one line. The blank keeps the height of the line until the name is known. */
export const Name = deepMemo(function Name({ title = ' ', ...rest }: Props) {
  const color = useColours().ink;
  return <Text preset="Body" weight="semiBold" numberOfLines={1} color={color} {...rest} text={title} />;
});
