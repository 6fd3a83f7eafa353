/*
 * Draws a plain mail text in the theme's ink colour as selectable text, and leaves its links to
 * the enclosing `LinkHandler`.
 */
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { LinkHandler } from '../links/LinkHandler';

/** The body of a mail without HTML. */
export function MailText({ text }: { text: string }) {
  const color = useColours().ink;
  return (
    <LinkHandler variant="teamchat">
      <Text text={text} preset="Body" weight="regular" color={color} selectable />
    </LinkHandler>
  );
}
