/*
 * Checks that a missing handle and a missing channel both reject, but only the missing handle
 * gives the user a specific reason.
 */
import { findChannelAndHandle } from './findReceiver';
import { getSendFailureTexts } from './showSendFailure';

test.each([
  ['without an address', { messageChannelConfiguration: { id: 'channel' } }, 'No email / phone number available'],
  ['whose channel is missing', { contactHandleId: 'phone' }, undefined],
])('a message to a contact %s is refused, with the right reason', async (_, facts, reason) => {
  // Neither case has a contact, so no contact details are requested.
  const failure = await findChannelAndHandle({ id: 'a', type: 'WHATS_APP', ...facts }).catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(getSendFailureTexts(failure).message).toBe(reason);
});
