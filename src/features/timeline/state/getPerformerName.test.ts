import '@/app/slices';
import { fillSources } from '@/app/sources';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { CurrentUser, Person } from '@/model/people';

const person = (id: string, firstName = id): Person => ({ id, globalId: `g-${id}`, firstName, lastName: '' });
const [me, ada, tim] = [person('me'), person('Ada'), person('Tim')];

beforeAll(() => {
  fillSources();
  store.dispatch(getUserProfile.fulfilled(me as CurrentUser, '1', undefined));
});

// `getPerformerName` gives the names in these sentences. The translator gets it from `fillSources`.
test.each<[sentence: string, by: Person, to: Person[]]>([
  ['You have you assigned to the chat', me, [me]],
  ['Ada has yourself assigned to the chat', ada, [me]],
  ['You have Tim assigned to the chat', { ...ada, id: 'g-me' }, [tim]],
  ['You have [@Ada and Tim] assigned to the chat', me, [ada, tim]],
  ['Ada has [@yourself and Tim] assigned to the chat', ada, [tim, me]],
  ['You have [@Ada and 3 others] assigned to the chat', me, [ada, tim, person('Eva'), person('Jo')]],
  ['Automatic message has Ada assigned to the chat', person('system', 'System'), [ada]],
])('an assignment is told as "%s"', (sentence, assignedByUser, assignedToUsers) => {
  const { assignees } = getTranslator().activityLog;
  expect(assignees.title({ assignedByUser, assignedToUsers, operation: 'ADDED' })).toBe(sentence);
});
