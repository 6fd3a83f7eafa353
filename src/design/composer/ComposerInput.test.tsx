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
  const { rerender } = render(field(''));
  fireEvent.scroll(screen.getByRole('textbox'), { target: { scrollTop: 40 } });
  rerender(field('shop.example'));
  expect(screen.getByText('shop.example').parentElement?.style.transform).toBe('translateY(-40px)');
});
