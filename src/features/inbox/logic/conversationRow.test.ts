import { getTranslator } from '@/i18n/getTranslator';
import { getConversationTime } from './getConversationTime';
import { getPreview } from './getPreview';
import { isHourLeft } from './isHourLeft';

const minutes = (count: number) => new Date(Date.now() + count * 60_000).toISOString();

test('the warning clock shows only in the last hour of a reply window', () => {
  expect([61, 59, -1].map((left) => isHourLeft(minutes(left)))).toEqual([false, true, false]);
  expect([isHourLeft(null), isHourLeft('soon')]).toEqual([false, false]);
});

test('the preview of a note has its author, and that of a message says "attachment" if it has no text, not even an empty one', () => {
  const t = getTranslator();
  const writtenBy = { id: '1', globalId: '2', firstName: 'Jana', lastName: 'Petersen' };
  expect(getPreview(t, { type: 'NOTE', text: ' Ruft\nzurück ', writtenBy })).toEqual({
    kind: 'note',
    text: 'Ruft zurück',
    author: 'Jana Petersen',
  });
  expect(getPreview(t, { type: 'MESSAGE', payload: null }).text).toBe('Attachment');
  expect(getPreview(t, { type: 'MESSAGE', payload: '' }).text).toBe('');
});

test('a row shows the time of its reminder only if the list is sorted by it', () => {
  const conversation = {
    status: 'SNOOZED',
    snoozedUntil: minutes(5.5),
    lastActivity: { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: new Date(2020, 1, 3).toISOString() },
  } as const;
  expect(getConversationTime(conversation, 'SNOOZED_UNTIL')).toBe('in 5 min');
  expect(getConversationTime(conversation, 'NEWEST')).toBe('03.02.2020');
});
