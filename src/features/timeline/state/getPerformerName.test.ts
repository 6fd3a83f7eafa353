import '@/app/slices';
import { fillSources } from '@/app/sources';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import type { CurrentUser, Person } from '@/model/people';
import { PARSED_TEXT_NOTE_MENTION_REGEXP, PARSED_TEXT_REGEXP, renderParsedText } from '../logic/parsedText';

const person = (id: string, firstName = id): Person => ({ id, globalId: `g-${id}`, firstName, lastName: '' });
const [me, ada, tim, eva, jo] = ['me', 'Ada', 'Tim', 'Eva', 'Jo'].map((id) => person(id)) as [
  Person,
  Person,
  Person,
  Person,
  Person,
];

beforeAll(async () => {
  fillSources();
  await i18n.changeLocale('en');
  store.dispatch(getUserProfile.fulfilled(me as CurrentUser, '1', undefined));
});

test.each<[Person, Person[], string]>([
  [me, [me], 'You have you assigned to the chat'],
  [ada, [me], 'Ada has yourself assigned to the chat'],
  [{ ...ada, id: 'g-me' }, [tim], 'You have Tim assigned to the chat'],
  [me, [ada, tim], 'You have [@Ada and Tim] assigned to the chat'],
  [ada, [tim, me], 'Ada has [@yourself and Tim] assigned to the chat'],
  [me, [ada, tim, eva, jo], 'You have [@Ada and 3 others] assigned to the chat'],
  [person('system', 'System'), [ada], 'Automatic message has Ada assigned to the chat'],
])('an assignment as a sentence, case %#', (assignedByUser, assignedToUsers, sentence) => {
  const { assignees } = getTranslator().activityLog;
  expect(assignees.title({ assignedByUser, assignedToUsers, operation: 'ADDED' })).toBe(sentence);
});

test.each([
  [PARSED_TEXT_REGEXP, 'You have [@Ada and Tim] assigned', 'You have Ada and Tim assigned'],
  [PARSED_TEXT_REGEXP, 'the label [@A: b and 2 more] added', 'the label [@A: b and 2 more] added'],
  [PARSED_TEXT_NOTE_MENTION_REGEXP, 'Ask @Ada Lovelace, please', 'Ask @Ada Lovelace, please'],
])('%s finds the emphasised part and removes its marks', (pattern, text, shown) => {
  expect(
    text.replace(pattern, (...parts) => renderParsedText(parts[0], pattern.global ? [parts[0]] : parts.slice(0, 2))),
  ).toBe(shown);
});
