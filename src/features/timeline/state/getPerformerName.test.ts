import '@/app/slices';
import { fillSources } from '@/app/sources';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import type { CurrentUser, Person } from '@/model/people';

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
