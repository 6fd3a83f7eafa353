import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';

/** In ms. A second press within this time is ignored as an accidental double press. */
const WAIT = 200;

/** Returns `toggle`, which calls `work` for the given note or message. */
export function useReactionToggle<Reacted>(work: (reacted: Reacted, emoji: string) => void, reacted: Reacted) {
  const [toggleOnce] = useState(() => debounceStart(work, WAIT));
  return { toggle: (emoji: string) => toggleOnce(reacted, emoji) };
}
