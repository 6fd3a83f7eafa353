import { showAlert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert.types';

let isAsking = false;

/**
 * Asks the user something in an alert. Until it is answered this does nothing: a double press would ask the same twice,
 * and the second answer would delete or save once more.
 */
export function ask(title: string, message: string, buttons: AlertButton[]) {
  if (isAsking) return;
  isAsking = true;
  const end = () => {
    isAsking = false;
  };
  const answering = buttons.map((button) => ({
    ...button,
    onPress: () => {
      end();
      button.onPress?.();
    },
  }));
  // Android can close an alert by itself, for example when it ends the screen of an app in the background.
  showAlert(title, message, answering, { onDismiss: end });
}
