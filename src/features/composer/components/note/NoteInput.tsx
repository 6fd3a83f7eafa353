import type { ComponentProps } from 'react';
import { colors } from '@/design/theme/colors';
import { SuggestingInput } from '../SuggestingInput';

/** The text field of a note. */
export const NoteInput = (props: Omit<ComponentProps<typeof SuggestingInput>, 'isNote' | 'look'>) => (
  <SuggestingInput {...props} isNote look={LOOK} />
);

/** The ground is yellow in the dark theme too. */
const LOOK = { color: colors.lightmode.text.black, hint: colors.note.darkest };
