import type { ComponentProps } from 'react';
import { colors } from '@/design/theme/colors';
import { SuggestingInput } from '../SuggestingInput';

/** A text field with the colours of a note. */
export const NoteInput = (props: Omit<ComponentProps<typeof SuggestingInput>, 'isNote' | 'look'>) => (
  <SuggestingInput {...props} isNote look={LOOK} />
);

/** Dark text in both themes, since notes are always yellow. */
const LOOK = { color: colors.lightmode.text.black, hint: colors.note.darkest };
