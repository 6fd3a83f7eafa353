import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { $presets } from '@/design/text/presets';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { weights } from '@/design/theme/typography';
import { PARSED_TEXT_NOTE_MENTION_REGEXP } from '../../logic/parsedText';
import { LinkHandler } from '../mail/LinkHandler';

type Props = {
  content?: string;
  style?: StyleProp<TextStyle>;
  /** The width to keep free at the end of the last line, for the time. */
  endSpace?: number;
};

/** The text of a note, with highlighted mentions and pressable links. */
export const Content = deepMemo(function Content({ content = '', style, endSpace = 0 }: Props) {
  const text = content.trimEnd();
  const mentions = text.match(PARSED_TEXT_NOTE_MENTION_REGEXP) ?? [];
  const between = text.split(PARSED_TEXT_NOTE_MENTION_REGEXP);
  return (
    <Text style={[$text, style]}>
      {between.flatMap((part, index) => [
        // biome-ignore-start lint/suspicious/noArrayIndexKey: the parts of a text have no other identity
        <LinkHandler key={`${index}`}>
          <Words text={part} />
        </LinkHandler>,
        mentions[index] && (
          <Text key={`@${index}`} style={$mention}>
            {mentions[index]}
          </Text>
        ),
        // biome-ignore-end lint/suspicious/noArrayIndexKey: see above
      ])}
      {endSpace > 0 && <View style={[$space, { width: endSpace }]} />}
    </Text>
  );
});

const Words = ({ text }: { text?: ReactNode }) => text;

const $text: TextStyle = { ...$presets.Body, fontWeight: weights.regular, color: colors.lightmode.text.black };
const $mention: TextStyle = { fontWeight: weights.medium };
const $space: ViewStyle = { height: 1 };
