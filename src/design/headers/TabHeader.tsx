/*
 * Shows a tab's title as a heading on one line, in the ink colour of the current theme; a longer
 * title is cut off.
 */
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { useColours } from '../theme/useColours';

export type TabHeaderProps = { title: string };

/** The large title of a tab. */
export function TabHeader({ title }: TabHeaderProps) {
  const { ink: color } = useColours();
  return <Text role="heading" text={title} numberOfLines={1} style={[text.overviewTitle, { color }]} />;
}
