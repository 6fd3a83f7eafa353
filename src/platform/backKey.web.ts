const listeners: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent): void {
  // While a word is being composed the key only drops the proposal.
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  if ([...listeners].reverse().some((listener) => listener())) event.preventDefault();
}

/** The toolkit's text fields let no key out, so theirs are heard on the way in. A dialog of the browser hears its own. */
function onKeyInField(event: KeyboardEvent): void {
  const field = event.target;
  if (event.key !== 'Escape' || !(field instanceof HTMLElement) || field.closest('dialog')) return;
  if (field instanceof HTMLInputElement) onKeyDown(event);
  // Where somebody writes, the key first closes the list of proposals: the field says so by preventing the rest.
  if (field instanceof HTMLTextAreaElement) setTimeout(onKeyDown, 0, event);
}

function listen(change: 'addEventListener' | 'removeEventListener'): void {
  window[change]('keydown', onKeyDown as EventListener);
  window[change]('keydown', onKeyInField as EventListener, true);
}

/** Escape is the browser's back key. */
export function addBackKeyListener(listener: () => boolean): () => void {
  if (!listeners.length) listen('addEventListener');
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
    if (!listeners.length) listen('removeEventListener');
  };
}
