/*
 * Follows the reactions of one message through a chain of presses, comparing what the store shows
 * with what the platform has stored. The store is expected to change at once, and the platform to
 * follow. The steps build on each other, so their order matters: each begins with the reactions
 * that the previous one left.
 */
import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { answerAlert } from '../../../../test/answerAlert';
import { toOldReactions } from '../logic/toOldReactions';
import { getChatTimeline } from '../state/messageActions';
import { getChatMessage } from '../state/selectChats';
import { addTeamchatReaction, toggleTeamchatReaction } from './reactions';

beginWithPlatform();

test('a reaction can be added, removed and repeated after a failure; only a press on its chip joins a colleague’s', async () => {
  const { workspace } = platform;
  const [threadId = '', items = []] = [...workspace.chatItems][0] ?? [];
  const [me, colleague] = [...workspace.members.keys()];
  const item = items.findLast(({ type, parentId }) => type === 'MESSAGE' && !parentId);
  if (!item || !me || !colleague) throw new Error('No message');
  // Starts with a colleague's reaction only, so that adding the same emoji and joining it can be
  // told apart.
  item.reactions = [{ emojiUnicode: '🎉', memberId: colleague }];
  await store.dispatch(getUserProfile());
  await store.dispatch(getChatTimeline({ id: threadId }));

  const message = { threadId, messageId: item.id };
  /** How many people have chosen each emoji. */
  const shown = () =>
    Object.fromEntries(
      toOldReactions(getChatMessage(store.getState(), threadId, item.id)?.reactions).map(({ reaction, memberIds }) => [
        reaction,
        memberIds.length,
      ]),
    );
  const stored = () => item.reactions.map(({ emojiUnicode }) => emojiUnicode);
  const count = platform.startCounting();

  // Adding an emoji that a colleague has chosen changes nothing, while the toggle further down
  // joins it and raises the count to 2.
  addTeamchatReaction(message, '🎉');
  expect(shown()).toEqual({ '🎉': 1 });
  addTeamchatReaction(message, '👍');
  expect(shown()).toEqual({ '🎉': 1, '👍': 1 });
  await waitFor(() => expect(stored()).toEqual(['🎉', '👍']));
  toggleTeamchatReaction(message, '👍');
  expect(shown()).toEqual({ '🎉': 1 });
  await waitFor(() => expect(stored()).toEqual(['🎉']));
  // Three calls but two requests: one adds the thumb and one removes it. The first call sent none.
  expect(count()).toBe(2);

  platform.control.fault({ request: `PUT /teamchat/v1/messages/${item.id}/reactions`, status: 500 });
  toggleTeamchatReaction(message, '🎉');
  expect(shown()).toEqual({ '🎉': 2 });
  // The count rises to 2 before the answer and falls back to 1 when the request fails. Answering
  // the alert then repeats it.
  await waitFor(() => expect(shown()).toEqual({ '🎉': 1 }));
  await answerAlert('last');
  // One entry is the colleague's and one the user's own, since the platform stores a reaction per
  // member.
  await waitFor(() => expect(stored()).toEqual(['🎉', '🎉']));
  expect(shown()).toEqual({ '🎉': 2 });

  // Here the platform removes the reaction, but its answer is lost.
  const request = `PUT /teamchat/v1/messages/${item.id}/reactions`;
  platform.control.fault({ request, status: 504, after: true });
  const countRepeated = platform.startCounting();
  toggleTeamchatReaction(message, '🎉');
  await answerAlert('last');
  // The first attempt and its repetition make two requests. The repetition must still mean
  // removal: if it toggled again, the user's reaction would return and the count would be 2.
  await waitFor(() => expect(countRepeated(request)).toBe(2));
  await waitFor(() => expect(shown()).toEqual({ '🎉': 1 }));
  expect(stored()).toEqual(['🎉']);
});
