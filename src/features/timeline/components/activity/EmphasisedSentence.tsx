import type { TextStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { PARSED_TEXT_REGEXP, renderParsedText } from '../../logic/parsedText';

/** A translated sentence, with the part in "[@…]" underlined. */
export function EmphasisedSentence({ text }: { text: string }) {
  const match = PARSED_TEXT_REGEXP.exec(text);
  if (!match) return text;
  const end = match.index + match[0].length;
  return (
    <>
      {text.slice(0, match.index)}
      <PlainText style={$emphasis}>{renderParsedText(match[0], match)}</PlainText>
      <EmphasisedSentence text={text.slice(end)} />
    </>
  );
}

const $emphasis: TextStyle = { textDecorationLine: 'underline' };
