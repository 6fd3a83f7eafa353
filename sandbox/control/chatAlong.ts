/*
 * Lets colleagues take part in the team chats of one workspace, once per call. A first pass goes
 * through the chats and answers a direct chat when its last item comes from a demo person and is
 * old enough for `isAnswerDue`. A second step, taken when `isNewsDue` is set, writes one message
 * in one random public chat. The caller decides on timing and chance; here the data is read and
 * the writing left to `acts.colleagueWrites`.
 */
import type { Random } from '../data/build/random';
import { getItems } from '../data/teamChat';
import type { ChatItem, WorkspaceData } from '../data/world';
import type { Sandbox } from '../server/api';
import type { Acts } from './acts';

const answers = {
  de: ['Klar, mache ich.', 'Gib mir zehn Minuten 🙏', 'Gute Idee!', 'Schaue ich mir gleich an.', 'Danke dir! 😊'],
  en: ['Sure, will do.', 'Give me ten minutes 🙏', 'Good idea!', 'I’ll have a look right away.', 'Thank you! 😊'],
};
const news = {
  de: [
    'Kann jemand kurz an der Tür helfen?',
    'Die Lieferung für heute ist da.',
    'Es gibt Kuchen in der Küche 🍰',
    'Ich bin ab morgen Mittag nicht da, bitte meldet euch vorher.',
    'Der Drucker im ersten Stock geht wieder.',
  ],
  en: [
    'Could somebody give me a hand at the door?',
    'Today’s delivery has arrived.',
    'There is cake in the kitchen 🍰',
    'I’m away from tomorrow noon, please tell me before then.',
    'The printer on the first floor works again.',
  ],
};

type Moment = { random: Random; language: 'de' | 'en'; isAnswerDue: (time: string) => boolean; isNewsDue: boolean };

/**
 * Makes colleagues answer in direct chats and write in groups. The demo users
 * on the sign-in page never write by themselves.
 */
export function chatAlong(sandbox: Sandbox, acts: Acts, workspace: WorkspaceData, moment: Moment): void {
  const { random, language, isAnswerDue, isNewsDue } = moment;
  // A demo person is a member whose account has a non-empty `about`. A missing member or account
  // gives false, so such an id counts as a colleague.
  const isDemoPerson = (memberId: string) =>
    !!sandbox.world.accounts.get(workspace.members.get(memberId)?.accountId ?? '')?.about;
  const isAsked = (item?: ChatItem) => !!item && isDemoPerson(item.authorId) && isAnswerDue(item.createdAt);

  for (const chat of workspace.chats.values()) {
    // `more` must stay empty: with two or more possible writers it would be unclear who was asked.
    const [other, ...more] = chat.memberIds.filter((id) => !isDemoPerson(id));
    const last = getItems(workspace, chat.id).at(-1);
    if (chat.type === 'DIRECT' && other && more.length === 0 && isAsked(last))
      acts.colleagueWrites({
        chatId: chat.id,
        threadId: last?.parentId,
        by: workspace.members.get(other)?.email,
        text: random.pick(answers[language]),
      });
  }
  const groups = [...workspace.chats.values()].filter((chat) => chat.visibilityStatus === 'PUBLIC');
  if (!isNewsDue || groups.length === 0) return;
  const group = random.pick(groups);
  // Demo people are filtered out here too, so a group made up of them alone stays silent.
  const writers = group.memberIds.filter((id) => !isDemoPerson(id));
  if (writers.length === 0) return;
  const { email } = workspace.members.get(random.pick(writers)) ?? {};
  acts.colleagueWrites({ chatId: group.id, by: email, text: random.pick(news[language]) });
}
