/*
 * Shows which message a reply belongs to, as a strip with a sender, a short description and a
 * button to drop the reply. `useMessageToReply` supplies both the message and the function that
 * removes it, so no state is kept here: pressing the button calls `remove`, and the strip goes
 * once the hook gives no message. `Bar` derives what it draws from that one message: the sender's
 * side picks the colours, and the first attachment picks the icon, the words and whether a preview
 * appears.
 */
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { Animations } from '@/design/motion/Animations';
import { Close } from '@/design/shared/Close';
import { Inert } from '@/design/shared/Inert';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { spacing } from '@/design/theme/spacing';
import type { ThemeKey } from '@/design/theme/themes';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { MessageAttachments } from '@/features/timeline/components/attachments/MessageAttachments';
import { useSender } from '@/features/timeline/hooks/useSender';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import type { TimelineMessage } from '@/model/timeline';
import { useMessageToReply } from '../hooks/useMessageToReply';

/** Shows, above the text field, the message that is being answered. */
export function MessageToReply({ conversationId }: { conversationId: string }) {
  const { message, remove } = useMessageToReply(conversationId);
  // Past this line the message is set, so `Bar` can require it and has no empty case of its own.
  if (!message) return null;
  return (
    <Animations.SlideVertical>
      <Bar conversationId={conversationId} message={message} onRemove={remove} />
    </Animations.SlideVertical>
  );
}

type Kind = 'image' | 'video' | 'audio' | 'unsupported';

/**
 * 'unsupported' is left out because it is the fallback of `getKind`, not something to search for.
 */
const kinds: Kind[] = ['image', 'audio', 'video'];
/**
 * The slash is part of the match: "image/png" contains "image/" and gives 'image', while
 * "application/pdf" matches none and gives 'unsupported'. An undefined type becomes an empty
 * string and ends there too.
 */
const getKind = (contentType = ''): Kind => kinds.find((kind) => contentType.includes(`${kind}/`)) ?? 'unsupported';
/**
 * Typed by `Kind`, so a new kind does not compile until it has an icon here.
 */
const marks: Record<Kind, IconComponent> = {
  image: icons.image,
  video: icons.video,
  audio: icons.volume2,
  unsupported: icons.file,
};

type Props = { conversationId: string; message: TimelineMessage; onRemove: () => void };

function Bar({ conversationId, message, onRemove }: Props) {
  const { key } = useTheme();
  const { line, softInk } = useColours();
  const { t } = useLocalization();
  const labels = useControlLabels();
  const { id: ownId } = useAppSelector(getSignedInUserIds);
  const { sender, variant } = useSender({ message, id: conversationId });
  // Further attachments are ignored. The empty array keeps the destructuring from throwing when a
  // message has none, and leaves `attachment` undefined.
  const [attachment] = message.attachments ?? [];
  // Also 'unsupported' when there is no attachment at all, so the kind alone does not prove that a
  // file exists. The icon below therefore checks `attachment` itself.
  const kind = getKind(attachment?.contentType);
  const Mark = marks[kind];
  const texts = t.conversation.timeline.controllerReplyToMessage;
  // Any variant other than 'inbound' gets the outbound colours.
  const look = variant === 'inbound' ? getInboundLook(key) : getOutboundLook(key);
  // Without the check of `ownId`, a missing own id and a message without `sentBy` would compare as
  // undefined to undefined and count as one's own.
  const isOwn = !!ownId && message.sentBy?.id === ownId;
  // An attachment wins over the text, so a photo with a caption is described as a photo. `||`
  // rather than `??` lets an empty text for the kind fall through to the file name.
  const description = attachment ? texts.media(kind) || attachment.fileName : message.payload;

  return (
    <View style={[$bar, { backgroundColor: look.ground, borderTopColor: line }]}>
      <View style={[$line, { backgroundColor: look.line }]} />
      <View style={$texts}>
        <Text
          preset="Text sm"
          numberOfLines={1}
          text={texts.author(sender.name, isOwn ? 'self' : undefined)}
          color={look.author}
        />
        <View style={$description}>
          {attachment && <Mark size={16} color={colors.lunar.dark500} />}
          <Text
            preset="Text xs"
            weight="regular"
            numberOfLines={1}
            text={description ?? ''}
            color={softInk}
            style={$words}
          />
        </View>
      </View>
      {(kind === 'image' || kind === 'video') && attachment && (
        <Inert>
          <MessageAttachments
            attachments={[attachment]}
            variant="email"
            isVisible
            style={{ borderRadius: borders.base, borderWidth: 1, borderColor: line }}
          />
        </Inert>
      )}
      <Press label={labels.remove} onPress={onRemove} hitSlop={BIG_HIT_SLOP} keepsFocus>
        <Close size={20} />
      </Press>
    </View>
  );
}

const getOutboundLook = (key: ThemeKey) => ({
  line: adaptable(key, colors.primary.blue480, colors.primary.primary560),
  ground: adaptable(key, colors.greyscale.grey60, colors.primary.primary980),
  author: colors.primary.blue480,
});
const getInboundLook = (key: ThemeKey) => ({
  line: adaptable(key, colors.lunar.dark420, colors.greyscale.grey570),
  ground: adaptable(key, colors.greyscale.grey60, colors.greyscale.grey980),
  author: adaptable(key, colors.lunar.dark740, '#4F5869'),
});

/**
 * No padding on the left, so that the coloured line touches the edge. The height is a minimum:
 * larger text can make the bar grow.
 */
const $bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  minHeight: 52,
  borderTopWidth: StyleSheet.hairlineWidth,
  paddingRight: spacing.md,
};
/**
 * The bar centres its children, and this view has no height of its own: without `stretch` it would
 * collapse and vanish.
 */
const $line: ViewStyle = { width: 4, alignSelf: 'stretch' };
/**
 * Takes the free width, which keeps the preview and the remove button at the right edge.
 */
const $texts: ViewStyle = { flex: 1, gap: 2, paddingVertical: spacing.xxs };
const $description: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4 };
/**
 * React Native does not shrink children by default: a long description would run out of the row
 * instead of being cut to one line.
 */
const $words: TextStyle = { flexShrink: 1 };
