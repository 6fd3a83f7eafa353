/*
 * Renders both date fields in German and checks the accessible names of their buttons, start
 * before end.
 */
import { render, screen } from '@testing-library/react';
import { i18n } from '@/i18n/i18n';
import { DateRange } from './DateRange';

test('the range of an export is written with the words of the language', async () => {
  await i18n.changeLocale('de');
  // Months count from zero: 2 is March, hence 03 below.
  const range = { from: new Date(2027, 2, 1, 9, 30), to: new Date(2027, 2, 2, 18, 5) };
  render(<DateRange range={range} onChange={() => {}} />);
  expect(screen.getAllByRole('button').map(({ ariaLabel }) => ariaLabel?.split(', ')[1])).toEqual([
    '01.03.2027 um 09:30 Uhr',
    '02.03.2027 um 18:05 Uhr',
  ]);
});
