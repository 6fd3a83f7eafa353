/*
 * Renders the buttons of a message and checks by role and text which of them can be pressed and
 * how many are shown.
 */
import { render, screen } from '@testing-library/react';
import type { TemplateButton } from '@/model/template';
import { TemplateButtons } from './TemplateButtons';

test('only a button that does something can be pressed', () => {
  const buttons: TemplateButton[] = [
    { id: '1', type: 'QUICK_REPLY', text: 'Yes' },
    { id: '2', type: 'URL', text: 'Win', url: 'javascript:alert(1)' },
    { id: '3', type: 'URL', text: 'Shop', url: 'https://acme.test' },
  ];
  render(<TemplateButtons buttons={buttons} />);
  for (const { text } of buttons) screen.getByText(text);
  // The script address is not one of a web page, so its button keeps its text but gets no link
  // role.
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual(['Shop']);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('of more than three buttons it shows two, and a row that opens a list of all', () => {
  const buttons = ['A', 'B', 'C', 'D'].map((text): TemplateButton => ({ id: text, type: 'QUICK_REPLY', text }));
  // Without A there are exactly three buttons, which all fit; the fourth reduces them to two and
  // the row.
  const { container, rerender } = render(<TemplateButtons buttons={buttons.slice(1)} />);
  expect(container.textContent).toBe('BCD');
  rerender(<TemplateButtons buttons={buttons} />);
  expect(container.textContent).toBe('ABShow all');
});
