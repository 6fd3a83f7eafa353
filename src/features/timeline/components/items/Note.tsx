import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { PlainText } from '@/design/text/PlainText';
import { $presets } from '@/design/text/presets';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';

import { typography } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { TimelineNote } from '@/model/timeline';
import { getSender } from '../../logic/getSender';
import { PARSED_TEXT_NOTE_MENTION_REGEXP } from '../../logic/parsedText';
import { BubblePress } from './BubblePress';
import { BUBBLE_PADDING, BUBBLE_WIDTH, getBubbleCorners, getTopSpace, SIDE_SPACE } from './bubble';
import { DeliveryStamp, getStampSpace } from './DeliveryStamp';
import { Reactions } from './Reactions';
import { rowMemo } from './rowMemo';
import { SENDER_SIZE, Sender } from './Sender';
import type { RowProps } from './types';

/** What members write for each other; the customer never sees it. */
export const Note = rowMemo(function Note({ content, timestamp, writtenBy, reactions }: TimelineNote & RowProps) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const author = getSender({ sentBySource: { ...writtenBy, messageSource: 'USER' } }, t);
  const openText = () => openBottomSheet('SelectText', { text: content });
  return (
    <View style={$item}>
      <View style={$row}>
        <BubblePress
          onDoublePress={content ? openText : undefined}
          style={[$bubble, { backgroundColor: adaptable(key, colors.note.light, colors.note.note) }]}
        >
          <Text preset="Text xs" text={author.name} numberOfLines={1} color={colors.note.darkest} />
          <PlainText style={$text}>
            {markMentions(content.trimEnd())}
            <View style={$space} />
          </PlainText>
          <View style={$stamp}>
            <DeliveryStamp timestamp={new CorvalineDate(timestamp).forMessage('MESSAGE')} color={colors.note.darkest} />
          </View>
        </BubblePress>
        <Sender sender={author} />
      </View>
      <View style={$below}>
        <Reactions emojis={(reactions ?? []).flatMap(({ emojiUnicode, userIds }) => userIds.map(() => emojiUnicode))} />
      </View>
    </View>
  );
});

function markMentions(text: string) {
  const mentions = text.match(PARSED_TEXT_NOTE_MENTION_REGEXP) ?? [];
  const between = text.split(PARSED_TEXT_NOTE_MENTION_REGEXP);
  return between.flatMap((part, index) => {
    const mention = mentions[index];
    if (!mention) return part;
    return [
      part,
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have nothing but their place
      <PlainText key={index} style={$mention}>
        {mention}
      </PlainText>,
    ];
  });
}

const GAP = 4;
const $item: ViewStyle = { marginTop: getTopSpace(), paddingHorizontal: SIDE_SPACE };
const $row: ViewStyle = { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end', gap: GAP };
const $below: ViewStyle = { alignItems: 'flex-end', marginRight: SENDER_SIZE + GAP };
const $bubble: ViewStyle = {
  ...getBubbleCorners('end'),
  width: BUBBLE_WIDTH,
  flexShrink: 1,
  paddingHorizontal: BUBBLE_PADDING,
  paddingVertical: 7,
};
const $text: TextStyle = {
  ...$presets.Body,
  fontWeight: typography.weights.regular,
  color: colors.lightmode.text.black,
};
const $mention: TextStyle = { fontWeight: typography.weights.medium };
const $space: ViewStyle = { width: getStampSpace(), height: 1 };
const $stamp: ViewStyle = { position: 'absolute', right: BUBBLE_PADDING, bottom: 6 };
