import { Children, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { $presets } from '@/design/text/presets';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { weights } from '@/design/theme/typography';
import { PARSED_TEXT_NOTE_MENTION_REGEXP } from '../../logic/parsedText';
import { EndSpace } from '../items/EndSpace';
import { LinkHandler } from '../links/LinkHandler';

type Props = {
  content?: string;
  /** The width to keep free at the end of the last line, for the time. */
  endSpace?: number;
};

/** The text of a note, with highlighted mentions and pressable links. */
export const Content = deepMemo(function Content({ content = '', endSpace = 0 }: Props) {
  return (
    <PlainText style={$text}>
      <LinkHandler>
        <Words text={content.trimEnd()} />
      </LinkHandler>
      <EndSpace width={endSpace} />
    </PlainText>
  );
});

/** Highlights the mentions, except in links: these can contain an at sign too. `LinkHandler` makes them elements. */
const Words = ({ text }: { text?: ReactNode }) =>
  Children.map(text, (part) =>
    typeof part === 'string'
      ? part.split(PARSED_TEXT_NOTE_MENTION_REGEXP).map((words, index) =>
          index % 2 ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have no other identity
            <PlainText key={index} style={$mention}>
              {words}
            </PlainText>
          ) : (
            words
          ),
        )
      : part,
  );

const $text: TextStyle = { ...$presets.Body, fontWeight: weights.regular, color: colors.lightmode.text.black };
const $mention: TextStyle = { fontWeight: weights.medium };
