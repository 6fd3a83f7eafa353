import type { TeamchatTimelineItem } from '@/model/teamChat';
import { toChatRows } from './toChatRows';

const START = new Date(2024, 2, 1, 12).getTime();

/** Written as "author minutes type", oldest first. */
function toItems(...lines: string[]): TeamchatTimelineItem[] {
  const items = lines.map((line, index) => {
    const [author, minutes, type = 'MESSAGE'] = line.split(' ');
    const item: Partial<TeamchatTimelineItem> = {
      id: `${index}`,
      type: type.replace('-gone', '') as TeamchatTimelineItem['type'],
      createdAt: new Date(START + Number(minutes) * 60_000).toISOString(),
      createdByUser: { id: author } as TeamchatTimelineItem['createdByUser'],
      isUnread: true,
      status: type.endsWith('-gone') ? 'DELETED' : null,
    };
    return item as TeamchatTimelineItem;
  });
  return items.reverse();
}

const toTexts = (items: TeamchatTimelineItem[]) =>
  toChatRows(items, 'me').messages.map((row) => ('timestamp' in row ? 'day' : `${row.id}${row.variant ? '+' : ''}`));

test.each([
  ['a run ends after three minutes, and with another author', ['a 0', 'a 2.99', 'a 5.99', 'b 6'], '3 2 1+ 0 day'],
  [
    'a run goes on after shared records only',
    ['a 0 INBOX_SHARED_MESSAGE', 'a 1', 'a 1 MEMBERS_CHANGED', 'a 2'],
    '3 2+ 1+ 0 day',
  ],
  ['each day has its divider', ['a 0', 'a 1440', 'a 1441'], '2+ 1 day 0 day'],
  [
    'what is hidden leaves no trace',
    ['a 0', 'b 1 INBOX_SHARED_CONVERSATION-gone', 'a 1', 'a 1440 INBOX_SHARED_MESSAGE-gone'],
    '2+ 0 day',
  ],
])('%s', (_, lines, expected) => {
  expect(toTexts(toItems(...lines)).join(' ')).toBe(expected);
});

test("only other people's messages are unread, also deleted ones with a thread", () => {
  const items = toItems('a 0', 'me 1', 'a 2 DELETED_THREAD_PARENT', 'a 3 MEMBERS_CHANGED');
  expect(toChatRows(items, 'me').unread).toEqual(['2', '0']);
});
