import { useState } from 'react';
import { TextInput } from 'react-native';
import type { SelectableTextProps } from './SelectableText';

type Selection = { start: number; end: number };

/** A press only sets the caret. Select the text up to there instead. */
const widenCaret = ({ start, end }: Selection): Selection =>
  start === end && end > 0 ? { start: 0, end } : { start, end };

/** On iOS only text inputs let the user select a part of their text. */
export function SelectableText({ text, style, color }: SelectableTextProps) {
  const [selection, setSelection] = useState<Selection>({ start: 0, end: text.length });
  return (
    <TextInput
      allowFontScaling={false}
      value={text}
      multiline
      editable={false}
      scrollEnabled={false}
      autoFocus
      selectTextOnFocus
      selectionColor={color}
      selection={selection}
      onSelectionChange={({ nativeEvent }) => setSelection(widenCaret(nativeEvent.selection))}
      textAlignVertical="top"
      style={style}
    />
  );
}
