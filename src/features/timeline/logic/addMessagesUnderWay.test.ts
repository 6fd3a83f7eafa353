import type { Sending } from '@/features/composer/state/composers';
import type { LocalAttachment } from '@/model/files';
import type { CurrentUser } from '@/model/people';
import type { TimelineMessage, TimelineObject } from '@/model/timeline';
import { addMessagesUnderWay } from './addMessagesUnderWay';

const at = (second: number) => new Date(Date.UTC(2030, 0, 1, 12, 0, second)).toISOString();
const user = { id: 'ada' } as CurrentUser;
const toFiles = (names: string[]) => names.map((name) => ({ id: name, name, type: 'image/png' }) as LocalAttachment);
const send = (text: string, ...names: string[]) =>
  ({ id: text, text, files: toFiles(names), at: Date.parse(at(9)), after: at(5), status: 'underWay' }) as Sending;
const stored = (id: string, second: number, text: string, fileName?: string) =>
  ({
    timelineType: 'MESSAGE',
    id,
    timestamp: at(second),
    payload: text,
    sentBySource: { id: 'ada' },
    attachments: fileName ? [{ fileName }] : [],
  }) as TimelineMessage;
const before = stored('before', 5, 'Hi');
const show = (entry: TimelineObject) => {
  const { id, payload, text, attachments } = entry as Omit<TimelineMessage, 'text'> & { text?: string };
  return [id, payload ?? text, ...attachments.map(({ fileName }) => fileName)].join(' ').trim();
};

test.each<[string, Parameters<typeof addMessagesUnderWay>, string[]]>([
  ['the newest stands first', [[before], [send('Hi'), send('Ho')], { user }], ['Ho Ho', 'Hi Hi', 'before Hi']],
  [
    'each file is a message',
    [[], [send('Hi', 'a', 'b')], { user, type: 'WHATS_APP' }],
    ['Hi Hi', 'Hi b  b', 'Hi a  a'],
  ],
  ['but not of a mail', [[], [send('Hi', 'a', 'b')], { user, type: 'MAIL' }], ['Hi Hi a b']],
  [
    'each part gives way to its own entry, which can be there before the answer',
    [[stored('1', 8, '', 'a'), before], [send('Hi', 'a')], { user }],
    ['Hi Hi', '1  a', 'before Hi'],
  ],
  ['what is back in the composer is not on its way', [[], [{ ...send('Hi'), status: 'returned' }], { user }], []],
])('%s', (_, given, shown) => {
  expect(addMessagesUnderWay(...given).map(show)).toEqual(shown);
});
