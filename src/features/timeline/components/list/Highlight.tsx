import { useState } from 'react';
import { Motion } from '@/design/motion/Motion';
import { colors } from '@/design/theme/colors';
import { useSearchedMessageHighlight } from '../../hooks/useSearchedMessageHighlight';

type Props = { ids: readonly string[]; isVisible: boolean };

/** Highlights the entry that the conversation was opened to show. The highlight fades after the entry was visible. */
export function Highlight({ ids, isVisible }: Props) {
  const isTarget = useSearchedMessageHighlight({ ids, isVisible });
  // The list reuses rows for other entries, so remember for which one the highlight is.
  const [marked, setMarked] = useState<string>();
  if (isTarget && marked !== ids[0]) setMarked(ids[0]);
  if (marked !== ids[0]) return null;
  return <Motion testID="HIGHLIGHT" pointerEvents="none" style={[$band, isTarget ? $shown : $faded]} />;
}

const $band = {
  position: 'absolute' as const,
  top: -4,
  bottom: -4,
  left: 0,
  right: 0,
  backgroundColor: colors.lunar.highlight,
  transitionProperty: 'opacity' as const,
};
/** Without a transition: if the entry is already visible the highlight fades at once, and would not have appeared yet. */
const $shown = { opacity: 0.4, transitionDuration: 0 };
const $faded = { opacity: 0, transitionDuration: 1500 };
