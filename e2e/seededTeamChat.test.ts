/*
 * Plays a random but repeatable series of team chat events while the connection is bad, and then
 * compares the page with one opened afterwards on a new device. The page stands in a thread of one
 * group during the events, so that thread, chat and overview all have to catch up. Colleagues act
 * through the sandbox, and the user writes through the page. After comeBack the three levels are
 * read from the inside out, and on the new device from the outside in.
 */
import type { Page } from 'playwright-core';
import { createRandom } from '../sandbox/data/build/random';
import { comeBack } from './support/comeBack';
import { beginAtInbox, getWorkspace, openInbox, page, sandbox } from './support/inbox';
import { playBadly } from './support/playBadly';
import { readTimeline } from './support/readTimeline';
import { shown } from './support/screen';
import { SEEDS } from './support/seeds';

const STEPS = 40;
const GROUP = 'Lieferplanung';
const PARENT = 'Wer kommt am Samstag?';

beginAtInbox();

/**
 * Matches "1 Answer" as well as "12 Answers", but no longer text that merely contains these words.
 * The last visible one belongs to the newest thread.
 */
const openThread = (on: Page) =>
  on
    .getByText(/^\d+ Answers?$/)
    .filter({ visible: true })
    .last()
    .click();

async function play(seed: number) {
  page.setDefaultTimeout(8000);
  const { control } = sandbox;
  // The choices follow from the seed, so a failing run can be repeated with the seed in its title.
  const random = createRandom(seed);
  const { chats, chatItems, members } = getWorkspace();
  const group = [...chats.values()].find(({ name }) => name === GROUP);
  const others = [...chats.values()].filter(({ id, type }) => type === 'GROUP' && id !== group?.id);
  const chatId = `${group?.id}`;
  const { id: threadId } = control.colleagueWrites({ chatId, text: PARENT });
  // A first answer is needed, because openThread looks for the line that counts the answers.
  control.colleagueWrites({ chatId, threadId, text: 'Ich' });

  await page.getByTestId('TEAMCHAT_TAB').click();
  await shown(GROUP).last().click();
  await shown(PARENT).waitFor();
  await openThread(page);
  await shown('Ich').waitFor();

  const pickMessage = () => {
    // Read at the time of the act, so messages written in earlier steps can be picked too. The
    // parent of the open thread is left out, since deleting it would take away the screen that is
    // compared later. The last twelve keep the changes near the end of the chat.
    const recent = chatItems.get(chatId)?.filter(({ id, type }) => id !== threadId && type === 'MESSAGE') ?? [];
    return { chatId, messageId: random.pick(recent.slice(-12)).id };
  };
  const pickMember = () => random.pick([...members.values()].filter(({ firstName }) => firstName !== 'Jana')).id;
  const acts: ((step: number) => unknown)[] = [
    (step) => control.colleagueWrites({ chatId, text: `Message ${step}` }),
    (step) => control.colleagueWrites({ chatId, threadId, text: `Reply ${step}` }),
    (step) => control.colleagueWrites({ chatId: random.pick([...chats.keys()]), text: `Elsewhere ${step}` }),
    (step) => control.colleagueEdits({ ...pickMessage(), text: `Changed ${step}` }),
    () => control.colleagueDeletes(pickMessage()),
    () =>
      control.colleagueReacts({
        ...pickMessage(),
        emoji: random.pick(['👍', '🎉']),
        operation: random.pick(['ADDED', 'REMOVED']),
      }),
    () => control.colleagueAddsMembers({ chatId, memberIds: [pickMember()] }),
    () => control.colleagueRemovesMembers({ chatId, memberIds: [pickMember()] }),
    // The user of this device writes too.
    async (step) => {
      // With the thread open, the last visible field is the one for answers in it.
      const field = page.getByRole('textbox').filter({ visible: true }).last();
      await field.fill(`Mine ${step}`);
      await field.press('Enter');
    },
  ];
  // With 40 steps, step 39 deletes a group in place of a random act. It comes from the other
  // groups, because the one on the page is still needed for the comparison.
  const act = (step: number) =>
    step === STEPS - 1 ? control.colleagueDeletesGroup({ chatId: random.pick(others).id }) : random.pick(acts)(step);
  await playBadly({ seed, steps: STEPS, act });
  await comeBack(page);

  // Read before the new device opens. The steps back lead from the thread to the chat and from
  // there to the overview.
  const thread = await readTimeline(page);
  await page.goBack();
  const chat = await readTimeline(page);
  await page.goBack();
  const overview = await readTimeline(page);

  // This page loads the final state from the platform and has missed no events, so it serves as
  // the measure.
  const fresh = await openInbox();
  await fresh.getByTestId('TEAMCHAT_TAB').click();
  await shown(GROUP, fresh).last().waitFor();
  expect(overview).toEqual(await readTimeline(fresh));
  await shown(GROUP, fresh).last().click();
  expect(chat).toEqual(await readTimeline(fresh));
  await openThread(fresh);
  expect(thread).toEqual(await readTimeline(fresh));
}

for (const seed of SEEDS)
  test(`after lost live events and a return to the app, the team chat is the same as on a new device (seed ${seed})`, () =>
    play(seed));
