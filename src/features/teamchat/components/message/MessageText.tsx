import type { ReactNode } from 'react';
import { PlainText } from '@/design/text/PlainText';
import { $presets } from '@/design/text/presets';
import { text as styles } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { LinkHandler } from '@/features/timeline/components/mail/LinkHandler';
import { useLocalization } from '@/i18n/useLocalization';

type Props = { text: string; isEdited: boolean };

/** What somebody wrote, with its links. */
export const MessageText = ({ text, isEdited }: Props) => (
  <LinkHandler variant="teamchat">
    <Passage text={text.trim()} isEdited={isEdited} />
  </LinkHandler>
);

function Passage({ text, isEdited }: { text: ReactNode; isEdited: boolean }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const quiet = adaptable(key, colors.lunar.dark500, colors.lightmode.text.grey);
  const mark = ` ${t.teamchat.chat.timeline.edited()}`;
  return (
    <PlainText style={[$presets.default, { color: adaptable(key, colors.text.primary, colors.lightmode.text.black) }]}>
      {text}
      {isEdited && <PlainText style={[styles.tcMessageEdited, { color: quiet }]}>{mark}</PlainText>}
    </PlainText>
  );
}
