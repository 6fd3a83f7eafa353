/*
 * Opens the picker through the real modal host and a route, so that closing the sheet works as it
 * does in the app. Only the handler that receives the reaction is replaced.
 */
import { screen } from '@testing-library/react';
import ModalHost from '@/design/modals/ModalHost';
import { modalContents } from '@/design/modals/modalContents';
import { reactionHandlers } from '@/design/quickActions/reactionHandlers';
import { Modal } from '@/model/modal';
import { pressTwice } from '../../../../../test/pressTwice';
import { renderRoutes } from '../../../../../test/renderRoutes';
import ReactionsPicker from './ReactionsPicker';

test('a double press reacts once: the second press would remove the reaction again', async () => {
  modalContents[Modal.ReactionPicker] = ReactionsPicker;
  reactionHandlers.inbox = jest.fn();
  const target = { conversationId: 'c', messageId: 'm', variant: 'inbox' };
  await renderRoutes({ Modal: ModalHost }).open('Modal', { modalType: Modal.ReactionPicker, ...target });
  const [emoji] = await screen.findAllByRole('button', { name: /^😀/ });
  await pressTwice(emoji as HTMLElement);
  expect(reactionHandlers.inbox).toHaveBeenCalledTimes(1);
  // The handler gets the plain character and the target built from the route parameters, with the
  // variant unchanged.
  expect(reactionHandlers.inbox).toHaveBeenCalledWith('😀', target);
});
