/*
 * Shows the title in the ink colour of the theme, cut off after one line so that the header keeps
 * its height.
 */
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';

/** The name of the customer. */
export const Name = deepMemo(function Name({ title }: { title: string }) {
  const color = useColours().ink;
  return <Text preset="Body" weight="semiBold" numberOfLines={1} color={color} text={title} />;
});
