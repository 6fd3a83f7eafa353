/*
 * Checks two behaviours of `ComposerInput` in a browser-like DOM: that the highlights behind the
 * field follow its scroll position, and which Tab presses reach `onKey`.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ComposerInput } from './ComposerInput';

test('a highlight that is added to a scrolled text is drawn at its place', () => {
  const field = (link: string) => (
    <ComposerInput
      value={`A long text ${link}`}
      pieces={[
        { text: 'A long text ', isMarked: false },
        { text: link, isMarked: link !== '' },
      ]}
    />
  );
  // With an empty link no piece is marked, so the highlight layer does not exist yet when the
  // field scrolls.
  const { rerender } = render(field(''));
  fireEvent.scroll(screen.getByRole('textbox'), { target: { scrollTop: 40 } });
  rerender(field('shop.example'));
  // The parent is the text around all pieces, which carries the shift.
  expect(screen.getByText('shop.example').parentElement?.style.transform).toBe('translateY(-40px)');
});

test('suggestions take Tab but not Shift and Tab, which leads back to the previous field', () => {
  const onKey = jest.fn(() => true);
  render(<ComposerInput onKey={onKey} />);
  // `fireEvent` returns false if the browser's own reaction was prevented.
  const press = (shiftKey: boolean) => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Tab', shiftKey });
  expect([press(false), press(true)]).toEqual([false, true]);
  // One call for two presses: with Shift, `onKey` is not even asked.
  expect(onKey).toHaveBeenCalledTimes(1);
});
