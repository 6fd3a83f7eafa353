/*
 * Mounts the host, queues alerts through `showAlert`, then sends key events to the document and
 * checks which dialog is on screen and which `onPress` ran.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { showAlert } from '@/platform/alert.web';
import { AlertHost } from './AlertHost';

test('alerts are shown one after the other, and Escape presses the cancel button, but never chooses between others', () => {
  const answers: string[] = [];
  const button = (text: string, style?: 'cancel') => ({ text, style, onPress: () => answers.push(text) });
  render(<AlertHost />);
  act(() => {
    showAlert('Delete?', 'For good.', [button('Keep', 'cancel'), button('Delete')]);
    showAlert('Which one?', '', [button('First'), button('Second')]);
  });
  // The second alert is already queued here but must wait until the first one has its answer.
  expect(screen.queryByRole('alertdialog', { name: 'Which one?' })).toBeNull();
  fireEvent.keyDown(document, { key: 'Escape' });

  screen.getByRole('alertdialog', { name: 'Which one?' });
  // This alert has two buttons and neither has the cancel style, so the key picks none and the
  // dialog must still be there for the click.
  fireEvent.keyDown(document, { key: 'Escape' });
  fireEvent.click(screen.getByRole('button', { name: 'Second' }));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(answers).toEqual(['Keep', 'Second']);
});

test('releasing the Escape key does not answer the alert that its press has opened', () => {
  render(<AlertHost />);
  act(() => showAlert('Save?', '', [{ text: 'Cancel', style: 'cancel' }, { text: 'Save' }]));
  // The end of the entrance animation is reported by hand, so that the dialog counts as fully
  // shown before the key is released.
  for (const element of document.querySelectorAll('body *')) fireEvent.animationEnd(element);
  fireEvent.keyUp(document, { key: 'Escape' });
  screen.getByRole('alertdialog', { name: 'Save?' });
});
