const directions: Record<string, 'left' | 'right'> = { ArrowLeft: 'left', ArrowRight: 'right' };

/** Calls the listener for the left and right arrow keys, except when a text field or a slider has the focus. */
export function addArrowKeyListener(listener: (direction: 'left' | 'right') => void): () => void {
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    const isForField = event.target instanceof Element && event.target.closest('input, textarea, [role=slider]');
    if (!direction || isForField || event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    listener(direction);
  };
  window.addEventListener('keydown', onKeyDown);
  return () => window.removeEventListener('keydown', onKeyDown);
}
