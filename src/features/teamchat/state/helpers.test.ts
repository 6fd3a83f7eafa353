/*
 * Checks when saving an edited message ends the editing that the shared store keeps. No request is
 * sent: the success of `editTeamchatMessage` is dispatched by hand with the id and text that were
 * saved, and the selector is read right after it. The steps work on one store, so their order
 * matters.
 */
import { logout } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { setMessageToEdit } from './helpers';
import { editTeamchatMessage } from './messageActions';
import { getMessageToEdit } from './selectChats';

const { dispatch, getState } = store;
const toMessage = (id: string, more?: Partial<TeamchatTimelineItem>) =>
  ({ id, text: id, chatId: 'chat', ...more }) as TeamchatTimelineItem;

test('an edit ends with its success, unless something was typed since', () => {
  const save = (id: string, text: string) => {
    const argument = { chatId: 'chat', id, text, fallback: toMessage(id) };
    dispatch(editTeamchatMessage.fulfilled(toMessage(id), '', argument));
    return getMessageToEdit(getState());
  };
  dispatch(setMessageToEdit(toMessage('a')));
  dispatch(setMessageToEdit({ text: 'new' }));
  expect(getMessageToEdit(getState())).toEqual(toMessage('a', { text: 'new' }));
  expect(save('another', 'new')).not.toBeNull();
  expect(save('a', 'ne')).not.toBeNull();
  dispatch(logout.pending(''));
  expect(save('a', 'new')).toBeNull();
});
