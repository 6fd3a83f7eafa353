/*
 * Lists a button for each example alert and shows the last answer in the title of the sample. A
 * press passes the example to `showAlert`; the chosen alert button then stores its text in the
 * state.
 */
import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import type { AlertButton, AlertOptions } from '@/platform/alert.types';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { Sample } from './Sample';

type Example = { title: string; message?: string; buttons?: AlertButton[]; options?: AlertOptions };

/**
 * Titles serve as keys of the list and must differ.
 */
const examples: Example[] = [
  { title: 'Saved' },
  {
    title: 'Delete conversation?',
    message: 'It goes to the bin for thirty days.',
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive' },
    ],
  },
  {
    title: 'Add a picture',
    buttons: [{ text: 'Take a photo' }, { text: 'Choose from the library' }, { text: 'Cancel', style: 'cancel' }],
    options: { cancelable: true },
  },
];

export function AlertsSection() {
  const [answer, setAnswer] = useState('none yet');
  // Copies the button and adds the handler, leaving the shared examples unchanged. An example
  // without buttons passes undefined and does not change the answer.
  const answering = (button: AlertButton) => ({ ...button, onPress: () => setAnswer(button.text) });
  return (
    <Sample title={`answer: ${answer}`} style={{ gap: 12 }}>
      {examples.map(({ title, message, buttons, options }) => (
        <CorvalineButton
          key={title}
          label={title}
          onPressed={() => showAlert(title, message, buttons?.map(answering), options)}
        />
      ))}
    </Sample>
  );
}
