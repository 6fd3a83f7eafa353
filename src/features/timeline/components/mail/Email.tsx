/*
 * Renders a mail as a card that a press on its header opens and closes. The exported component
 * only gives the card its key; the card finds the sender, reads the expanded state and decides
 * which parts to show. Collapsed, that is the header with the file count and the excerpt;
 * expanded, the body and the files with their own count. A long press and the actions key open the
 * same menu, and a failed mail gets a notice below the card.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { ActionsKey } from '@/design/buttons/ActionsKey';
import { Press } from '@/design/buttons/Press';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { Text } from '@/design/text/Text';
import { EMAIL_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import type { TimelineMail } from '@/model/timeline';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { openMessageQuickActionsWithReactions } from '../../actions/openMessageQuickActionsWithReactions';
import { resendFailedMessage } from '../../actions/resendFailedMessage';
import { useSender } from '../../hooks/useSender';
import { SIDE_SPACE } from '../items/bubble';
import { rowMemo } from '../items/rowMemo';
import { EmailContainer } from './EmailContainer';
import { EmailContent } from './EmailContent';
import { EmailFiles } from './EmailFiles';
import { EmailSender } from './EmailSender';
import { Subject } from './Subject';
import { useExpanded } from './useExpanded';

/**
 * Imported when a failed mail first needs it, so other timelines do not load it.
 */
const EmailFailedNotice = onFirstUse(async () => (await import('./EmailFailedNotice')).EmailFailedNotice);

/**
 * Only the two ids are required. Any other field can be missing, and the card leaves out the part
 * that needs it.
 */
export type EmailProps = Omit<Partial<TimelineMail>, 'timelineType'> & {
  id: string;
  conversationId: string;
  isVisible?: boolean;
  /** True for the newest loaded mail, which is expanded at first. */
  isFirst?: boolean;
  /** True for a mail that is the oldest loaded entry. It shows the subject. */
  isLast?: boolean;
};

/**
 * A mail in a conversation. Collapsed it shows the sender and the first words, expanded the whole mail and its files.
 */
export const Email = rowMemo(function Email(mail: EmailProps) {
  // The list reuses its rows. The key resets whether a mail is expanded.
  return <Card key={mail.id} {...mail} />;
});

/**
 * The three flags about the row are taken out first, so `mail` holds just the data of the message
 * when it goes to `useSender`.
 */
function Card({ isFirst = false, isLast = false, isVisible, ...mail }: EmailProps) {
  const { id, conversationId, subject, excerpt, text, htmlUrl, timestamp, deliveryStatus, attachments } = mail;
  // The `id` here is that of the conversation, not of the mail.
  const { sender, variant } = useSender({ message: mail, id: conversationId });
  // `isFirst` is just the initial value. A mail that was expanded as the newest one stays so after
  // a newer one arrives, even if its row is mounted again.
  const { isExpanded, toggle } = useExpanded(id, isFirst);
  const { softInk } = useColours();
  // Missing attachments count as none, so the checks of the length below need no special case.
  const files = attachments ?? [];

  // The animation has to be prepared before `toggle`, because it applies to the layout change that
  // follows.
  const press = () => {
    haptic.medium();
    prepareLayoutAnimation(EMAIL_LAYOUT_ANIMATION_CONFIG);
    toggle();
  };
  const openActions = withHaptic(() => openMessageQuickActionsWithReactions(conversationId, id));

  // The conditions must not yield an empty string, since React Native fails on text outside a
  // `Text`. That is why the body uses a ternary and the subject and excerpt use `!!`. A mail with
  // neither text nor an HTML address has no body when expanded, but still shows its files.
  return (
    <View style={$item}>
      <EmailContainer>
        <Press onPress={press} onLongPress={openActions} expanded={isExpanded}>
          {isLast && !!subject && <Subject title={subject} />}
          <EmailSender
            sender={sender}
            timestamp={new CorvalineDate(timestamp).forMessage()}
            variant={variant}
            status={deliveryStatus}
            count={isExpanded ? 0 : files.length}
          />
        </Press>
        {isExpanded && (text || htmlUrl) ? (
          <View style={$body}>
            <EmailContent title={subject} html={htmlUrl} message={text} />
          </View>
        ) : null}
        {isExpanded && files.length > 0 && (
          <EmailFiles attachments={files} conversationId={conversationId} isVisible={isVisible} />
        )}
        {!isExpanded && !!excerpt && (
          <Text
            text={excerpt}
            numberOfLines={1}
            selectable
            preset="Text sm"
            weight="regular"
            color={softInk}
            style={$excerpt}
          />
        )}
        <ActionsKey about={subject} onPress={openActions} />
      </EmailContainer>
      {deliveryStatus === 'FAILED' && <EmailFailedNotice onRetry={() => resendFailedMessage(conversationId, id)} />}
    </View>
  );
}

const $item: ViewStyle = { paddingHorizontal: SIDE_SPACE, marginTop: spacing.xs };
const $body: ViewStyle = { paddingHorizontal: spacing.md, paddingBottom: spacing.md };
/**
 * The negative margin takes back part of the bottom padding of the header, so the excerpt sits
 * closer to it.
 */
const $excerpt = { marginTop: -4, paddingHorizontal: spacing.md, paddingBottom: spacing.sm } as const;
