/*
 * Follows the text of the field through typing, clearing and a value set through the ref, and
 * checks what the parent hears of it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SearchBar, type SearchBarHandle } from './SearchBar';

test('reports each change once, and not that an empty field was cleared', () => {
  const onChange = jest.fn();
  const bar = createRef<SearchBarHandle>();
  render(<SearchBar ref={bar} title="Find" onChange={onChange} />);
  const field = screen.getByLabelText<HTMLInputElement>('Find');
  expect(document.activeElement).toBe(field);

  fireEvent.change(field, { target: { value: 'a' } });
  const clear = screen.getByRole('button');
  fireEvent.click(clear);
  expect(field.value).toBe('');
  // The field has had the focus since it was mounted, so without this the check below would prove
  // nothing.
  field.blur();
  fireEvent.click(clear);
  expect(document.activeElement).toBe(field);
  act(() => bar.current?.setValue('label'));
  expect(field.value).toBe('label');
  expect(onChange.mock.calls).toEqual([['a'], [''], ['label']]);
});
