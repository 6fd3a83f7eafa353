/*
 * Keeps a demo busy with a beat that repeats every four seconds and visits each workspace. In a
 * beat, a workspace gets at most one customer message: an answer if one is due, otherwise, by
 * chance, some news in an open conversation. Then `chatAlong` does the same for the team chats,
 * with the same random source and the same test for due answers. Nothing is remembered between
 * beats; whether somebody waits for an answer is read from the last message each time.
 */
import { createRandom } from '../data/build/random';
import { companies } from '../data/material/companies';
import { getEntries, isMessage } from '../data/messages';
import type { ConversationRecord, WorkspaceData } from '../data/world';
import type { Sandbox } from '../server/api';
import type { Acts } from './acts';
import { chatAlong } from './chatAlong';

const SECOND = 1000;
const BEAT = 4 * SECOND;
/** Customers and colleagues answer after this time. */
const THINKING = 7 * SECOND;
/** Results in about one new message from a customer every forty seconds. */
const CHANCE_OF_NEWS = 0.1;

const answers = {
  de: [
    'Super, vielen Dank!',
    'Ah, verstehe. Dann warte ich ab 👍',
    'Perfekt, das passt mir gut.',
    'Danke für die schnelle Antwort! Eine Frage noch: Gilt das auch für Samstag?',
    'Alles klar, ich melde mich, sobald ich es ausprobiert habe.',
  ],
  en: [
    'Great, thank you!',
    'Ah, I see. I’ll wait then 👍',
    'Perfect, that works for me.',
    'Thanks for the quick reply! One more question: does that include Saturday?',
    'All right, I’ll get back to you once I’ve tried it.',
  ],
};
const news = {
  de: [
    'Hallo, gibt es schon etwas Neues?',
    'Ich hätte noch eine Frage zu meiner Bestellung.',
    'Guten Tag, bis wann haben Sie heute geöffnet?',
    'Hier noch ein Foto dazu.',
    'Könnten Sie mich bitte kurz zurückrufen?',
  ],
  en: [
    'Hello, is there any news yet?',
    'I have another question about my order.',
    'Hi, how long are you open today?',
    'Here is another photo of it.',
    'Could you give me a quick call back, please?',
  ],
};

/** The time of the last message if a user has written it. Undefined if it is from anybody else. */
function getAskedAt(workspace: WorkspaceData, { id }: ConversationRecord): string | undefined {
  // `findLast` passes over entries that are not messages, so one of those at the end does not hide
  // the question before it.
  const last = getEntries(workspace, id).findLast(isMessage);
  return last?.sentBySource?.messageSource === 'USER' ? last.timestamp : undefined;
}

/** Makes customers and colleagues answer shortly after a message, and sometimes write by themselves. */
export function comeAlive(sandbox: Sandbox, acts: Acts): void {
  const random = createRandom(Date.now());
  // Do not answer messages that are part of the demo data.
  const start = Date.now();
  // With no time, `Date.parse('')` gives NaN, both comparisons fail and no answer is due.
  // Otherwise the answer comes at the first beat that finds the message older than seven seconds:
  // one written 2 s after the start is 6 s old at the beat of 8 s, and is answered at the one of
  // 12 s, when it is 10 s old.
  const isAnswerDue = (askedAt?: string) => {
    const time = Date.parse(askedAt ?? '');
    return time > start && Date.now() - time > THINKING;
  };

  const beat = () => {
    // The next beat is registered before the work, so nothing that ends this one early can leave
    // it out.
    sandbox.after(BEAT, beat);
    for (const workspace of sandbox.world.workspaces.values()) {
      const language = companies.find((company) => company.name === workspace.name)?.language ?? 'en';
      const getLanguage = ({ contactId }: ConversationRecord) =>
        workspace.contacts.get(contactId)?.language ?? language;
      const open = [...workspace.conversations.values()].filter(({ status }) => status === 'OPEN');
      // `find` takes one conversation per beat. Others that wait have their turn in later beats.
      const asked = open.find((record) => isAnswerDue(getAskedAt(workspace, record)));
      if (asked) {
        acts.customerReads({ conversationId: asked.id });
        acts.customerWrites({ conversationId: asked.id, text: random.pick(answers[getLanguage(asked)]) });
      } else if (open.length && random.chance(CHANCE_OF_NEWS / sandbox.world.workspaces.size)) {
        const record = random.pick(open);
        const text = random.pick(news[getLanguage(record)]);
        // A text that speaks of a photo must bring one, in either language. The pattern therefore
        // has to fit the wording in `news`.
        const files = /foto|photo/i.test(text) ? [`IMG_${random.int(1000, 9999)}.png`] : [];
        acts.customerWrites({ conversationId: record.id, text, files });
      }
      // Half the chance of customer news, shared among the workspaces: with two of them each has
      // 0.025 per beat, which makes about one group message every eighty seconds overall.
      const isNewsDue = random.chance(CHANCE_OF_NEWS / 2 / sandbox.world.workspaces.size);
      chatAlong(sandbox, acts, workspace, { random, language, isAnswerDue, isNewsDue });
    }
  };
  sandbox.after(BEAT, beat);
}
