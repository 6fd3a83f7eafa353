import { useState } from 'react';
import { TextInput } from 'react-native';
import type { SelectableTextProps } from './SelectableText';

type Selection = { start: number; end: number };

/** A tap gives only a caret: it stands for the text up to there. */
const widenCaret = ({ start, end }: Selection): Selection =>
  start === end && end > 0 ? { start: 0, end } : { start, end };

/** Texts cannot be selected in parts on iOS, inputs can. */
export function SelectableText({ text, style, color }: SelectableTextProps) {
  const [selection, setSelection] = useState<Selection>({ start: 0, end: text.length });
  return (
    <TextInput
      value={text}
      multiline
      editable={false}
      scrollEnabled={false}
      autoFocus
      selectTextOnFocus
      contextMenuHidden={false}
      selectionColor={color}
      selection={selection}
      onSelectionChange={({ nativeEvent }) => setSelection(widenCaret(nativeEvent.selection))}
      textAlignVertical="top"
      style={style}
    />
  );
}
