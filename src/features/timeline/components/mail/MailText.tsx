import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { LinkHandler } from './LinkHandler';

/** A mail without markup. */
export function MailText({ text }: { text: string }) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.black);
  return (
    <LinkHandler variant="teamchat">
      <Text text={text} preset="Body" weight="regular" color={color} selectable />
    </LinkHandler>
  );
}
