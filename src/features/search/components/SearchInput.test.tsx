import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { SearchInput } from './SearchInput';

function Search() {
  const [text, setText] = useState('sofa');
  return <SearchInput value={text} onChange={setText} isSearchActive setIsSearchActive={() => {}} />;
}

test('whoever clears the field with the keyboard can type the next text at once', () => {
  // The focus only returns to a visible text field, and only on devices with a mouse.
  jest.spyOn(HTMLElement.prototype, 'getClientRects').mockReturnValue([{}] as never);
  jest.spyOn(window, 'matchMedia').mockReturnValue({ matches: true } as MediaQueryList);
  render(<Search />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const clear = screen.getByRole('button', { name: 'Clear text' });
  field.focus();
  act(() => clear.focus());
  fireEvent.click(clear);
  expect(field.value).toBe('');
  expect(document.activeElement).toBe(field);
});
