/** Props for a `View` in which a press must not take the focus from a text field. Only browsers would do that. */
export const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };
