const listeners: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent): void {
  // While a word is being composed the key only drops the proposal.
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  if ([...listeners].reverse().some((listener) => listener())) event.preventDefault();
}

/** Escape is the browser's back key. */
export function addBackKeyListener(listener: () => boolean): () => void {
  if (!listeners.length) window.addEventListener('keydown', onKeyDown);
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
    if (!listeners.length) window.removeEventListener('keydown', onKeyDown);
  };
}
