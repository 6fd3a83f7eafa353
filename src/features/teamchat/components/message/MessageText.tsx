/*
 * Shows the text of a message inside a link handler and appends a faint mark if it was edited.
 * White space around the text is cut off before the handler gets it.
 */
import type { ReactNode } from 'react';
import { PlainText } from '@/design/text/PlainText';
import { $presets } from '@/design/text/presets';
import { text as styles } from '@/design/text/textStyles';
import { useColours } from '@/design/theme/useColours';
import { LinkHandler } from '@/features/timeline/components/links/LinkHandler';
import { useLocalization } from '@/i18n/useLocalization';

type Props = { text: string; isEdited: boolean };

/** The text of a message, with its links. */
export const MessageText = ({ text, isEdited }: Props) => (
  <LinkHandler variant="teamchat">
    <Passage text={text.trim()} isEdited={isEdited} />
  </LinkHandler>
);

function Passage({ text, isEdited }: { text: ReactNode; isEdited: boolean }) {
  const { faint: quiet, ink } = useColours();
  const { t } = useLocalization();
  // The space belongs to the mark because the text arrives trimmed: an edited " Hello \n" reads
  // "Hello (Edited)".
  const mark = ` ${t.teamchat.chat.timeline.edited()}`;
  return (
    <PlainText style={[$presets.default, { color: ink }]}>
      {text}
      {isEdited && <PlainText style={[styles.tcMessageEdited, { color: quiet }]}>{mark}</PlainText>}
    </PlainText>
  );
}
