const listeners: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent): void {
  // While Escape is held down, browsers repeat the event. Each repetition would close another screen.
  if (event.key !== 'Escape' || event.repeat || event.defaultPrevented) return;
  // While an input method composes a word, Escape only closes its suggestions.
  if (event.isComposing) return;
  if ([...listeners].reverse().some((listener) => listener())) event.preventDefault();
}

/**
 * The text fields of react-native-web stop key events from bubbling, so this listens in the capture phase. Browser
 * dialogs handle Escape by themselves.
 */
function onKeyInField(event: KeyboardEvent): void {
  const field = event.target;
  if (event.key !== 'Escape' || !(field instanceof HTMLElement) || field.closest('dialog')) return;
  if (field instanceof HTMLInputElement) onKeyDown(event);
  // In a text area Escape first closes the list of suggestions. The field then calls
  // `preventDefault`, so wait until it has handled the event.
  if (field instanceof HTMLTextAreaElement) setTimeout(onKeyDown, 0, event);
}

function listen(change: 'addEventListener' | 'removeEventListener'): void {
  window[change]('keydown', onKeyDown as EventListener);
  window[change]('keydown', onKeyInField as EventListener, true);
}

/** In the browser, Escape takes the place of the back key. */
export function addBackKeyListener(listener: () => boolean): () => void {
  if (!listeners.length) listen('addEventListener');
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
    if (!listeners.length) listen('removeEventListener');
  };
}
