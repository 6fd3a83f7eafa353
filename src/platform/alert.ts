import { Alert, AppState, Platform } from 'react-native';
import { AlertQueue } from './AlertQueue';
import type { AlertButton, AlertOptions, AlertRequest } from './alert.types';
import { getStatusBarStyle } from './statusBar';

/** Always empty on phones, where the system shows alerts by itself. The browser uses its own queue. */
export const alertQueue = new AlertQueue();

/**
 * Android shows one alert at a time and forgets the one before, and it never shows those of an app in the background. The
 * buttons of lost alerts never answer, so here each alert waits for its turn.
 */
const androidQueue = new AlertQueue();
let drawn: AlertRequest | undefined;
let drawings = 0;

function draw() {
  drawn = androidQueue.getCurrent();
  if (!drawn) return;
  const { id, title, message, buttons, options } = drawn;
  drawings += 1;
  const drawing = drawings;
  const answer = (button?: AlertButton) => {
    // An alert that is drawn again is dismissed first. That is no answer.
    if (drawing === drawings) androidQueue.answer(id, button);
  };
  const answering = buttons.map((button) => ({ ...button, onPress: () => answer(button) }));
  Alert.alert(title, message, answering, { ...options, onDismiss: () => answer() });
}

if (Platform.OS === 'android') {
  androidQueue.subscribe(() => {
    if (androidQueue.getCurrent() !== drawn) draw();
  });
  AppState.addEventListener('change', (state) => {
    if (state === 'active') draw();
  });
}

const LOOKS = { 'dark-content': 'light', 'light-content': 'dark' } as const;

/** The look of the app, which can differ from that of the phone. Only iOS can draw an alert in another look. */
function getLook() {
  const style = getStatusBarStyle();
  return style && LOOKS[style];
}

/** Shows an alert with the buttons in the given order, or with "OK" if there are none. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [], options: AlertOptions = {}): void {
  if (Platform.OS === 'android') androidQueue.add(title, message, buttons, options);
  else Alert.alert(title, message, buttons, { ...options, userInterfaceStyle: getLook() });
}
