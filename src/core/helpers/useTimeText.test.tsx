/*
 * Moves a fake clock past midnight and then switches the locale, expecting the hook's text to
 * change each time.
 */
import { act, renderHook } from '@testing-library/react';
import { i18n } from '@/i18n/i18n';
import { CorvalineDate } from './CorvalineDate';
import { useTimeText } from './useTimeText';

test('the text follows the time and the language while the app stays open', async () => {
  const written = new Date(2027, 2, 17, 23, 50);
  jest.useFakeTimers({ now: written });
  const { result } = renderHook(() => useTimeText(() => new CorvalineDate(written).asConversationPreview()));
  expect(result.current).toBe('23:50');
  // Eleven minutes after 23:50 is 00:01 on the next day, so the same date now counts as yesterday.
  act(() => jest.advanceTimersByTime(11 * 60_000));
  expect(result.current).toBe('Yesterday');
  await act(() => i18n.changeLocale('es'));
  expect(result.current).toBe('Ayer');
  jest.useRealTimers();
});
