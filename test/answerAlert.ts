import { act, waitFor } from '@testing-library/react';
import { alertQueue } from '@/platform/alert';

/** Waits for an alert and presses its first or its last button. Returns the alert. */
export async function answerAlert(button: 'first' | 'last') {
  const alert = await waitFor(() => alertQueue.getCurrent() ?? Promise.reject(new Error('There is no alert')));
  await act(async () => alertQueue.answer(alert.id, alert.buttons.at(button === 'first' ? 0 : -1)));
  return alert;
}
