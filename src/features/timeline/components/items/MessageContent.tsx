/*
 * Renders the text of a message inside the link handler and, if there is one, a footer below it.
 * Each of the two is a passage that can end in an invisible spacer, which keeps room for the time
 * drawn over the bubble's last line. Texts that count as one to three emoji get a larger font.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { $presets } from '@/design/text/presets';
import { deepMemo } from '@/design/theme/deepMemo';
import { typography } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { withAlpha } from '@/design/theme/withAlpha';
import { getEmojiCount } from '../../logic/getEmojiCount';
import { LinkHandler } from '../links/LinkHandler';
import { getBubbleTextColor } from './bubble';
import { EndSpace } from './EndSpace';

type Props = {
  title?: string;
  footer?: string | null;
  variant?: 'inbound' | 'outbound';
  style?: StyleProp<TextStyle>;
  /** The width to keep free at the end of the last line, for the time. */
  endSpace?: number;
};

/** The text of a message, with its links, and the footer below it. */
export const MessageContent = deepMemo(function MessageContent({
  title = '',
  footer,
  variant = 'inbound',
  style,
  endSpace = 0,
}: Props) {
  const { key } = useTheme();
  const { softInk } = useColours();
  const color = getBubbleTextColor(key);
  // The outbound footer is the bubble's own text colour at 72% opacity, so it follows that colour
  // when the theme changes.
  const footerColor = variant === 'outbound' ? withAlpha(color, 0.72) : softInk;
  // Only the last passage may keep the space: with a footer the title gets 0, for which EndSpace
  // draws nothing. The order of the title's styles matters too: the emoji size replaces the body
  // size, and the caller's style wins over both.
  return (
    <>
      <LinkHandler variant={variant === 'outbound' ? 'default' : 'teamchat'}>
        <Passage
          text={title}
          endSpace={footer ? 0 : endSpace}
          style={[$text, { color }, $emoji[getEmojiCount(title)], style]}
        />
      </LinkHandler>
      {!!footer && <Passage text={footer} endSpace={endSpace} style={[$footer, { color: footerColor }]} />}
    </>
  );
});

type PassageProps = { text?: ReactNode; endSpace: number; style: StyleProp<TextStyle> };

const Passage = ({ text, endSpace, style }: PassageProps) => (
  <PlainText style={style}>
    {text}
    <EndSpace width={endSpace} />
  </PlainText>
);

const $text: TextStyle = { ...$presets.Body, fontWeight: typography.weights.regular };
const $footer: TextStyle = { ...$presets['Text xs'], fontWeight: typography.weights.regular, marginTop: 4 };

/**
 * The line height grows with the font so that large emoji are not cut off: 44 gives 55, 36 gives
 * 45, and 30 gives 37.5, rounded to 38.
 */
const emoji = (fontSize: number): TextStyle => ({ fontSize, lineHeight: Math.round(fontSize * 1.25) });
/**
 * Other counts have no entry. The lookup then gives undefined, which a style array ignores, so the
 * text keeps its body size.
 */
const $emoji: Partial<Record<number, TextStyle>> = { 1: emoji(44), 2: emoji(36), 3: emoji(30) };
