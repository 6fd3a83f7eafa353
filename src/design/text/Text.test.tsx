/*
 * Renders `Text` into a DOM and compares the inline styles with what each row expects when preset,
 * single props and `style` compete.
 */
import { render, screen } from '@testing-library/react';
import { Text, type TextProps } from './Text';

// In "style over size", the 30 from `style` comes last and wins over `md`. Since `style` has no
// line height, `getPreset` drops the preset's, hence the empty string.
test.each<[string, TextProps, Partial<CSSStyleDeclaration>]>([
  ['without a preset', {}, { fontFamily: 'Figtree', fontSize: '15px', fontWeight: '400', lineHeight: '19px' }],
  [
    'weight over preset',
    { preset: 'Text xs', weight: 'bold' },
    { fontSize: '13px', fontWeight: '700', lineHeight: '17px' },
  ],
  ['style over size', { size: 'md', style: { fontSize: 30 } }, { fontSize: '30px', lineHeight: '' }],
  ['style over colour', { color: 'red', style: { color: 'blue' } }, { color: 'rgb(0, 0, 255)' }],
  ['an empty colour leaves it to the style', { color: '', style: { color: 'blue' } }, { color: 'rgb(0, 0, 255)' }],
  ['options', { align: 'justify', transform: 'uppercase' }, { textAlign: 'justify', textTransform: 'uppercase' }],
])('text style: %s', (_name, props, style) => {
  render(<Text text="Hello" {...props} />);
  const drawn = screen.getByText('Hello').style;
  for (const [name, value] of Object.entries(style)) expect([name, drawn[name as 'color']]).toEqual([name, value]);
});
