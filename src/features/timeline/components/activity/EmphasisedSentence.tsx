/*
 * Splits a sentence at its marked part and renders that part underlined.
 */
import type { TextStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { PARSED_TEXT_REGEXP } from '../../logic/parsedText';

/** A translated sentence, with the part in "[@…]" underlined. */
export function EmphasisedSentence({ text }: { text: string }) {
  // A sentence without a marked part comes back whole as the first item; the other two are then
  // undefined and render nothing.
  const [before, emphasised, after] = text.split(PARSED_TEXT_REGEXP);
  return (
    <>
      {before}
      {emphasised && <PlainText style={$emphasis}>{emphasised}</PlainText>}
      {after}
    </>
  );
}

const $emphasis: TextStyle = { textDecorationLine: 'underline' };
