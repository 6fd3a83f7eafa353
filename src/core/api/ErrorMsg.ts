import type { Translator } from '@/i18n/Translator';
import { showAlert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert.types';
import { haptic } from '../helpers/haptic';
import { getActor } from '../session/Actor';
import { ApiError, getActorOf, getError, isApiException, isSignedOut, TimeoutError } from './errors';

type Texts = Pick<Translator, 'errors' | 'common'>;
type Props = {
  title?: string;
  message?: string;
  actions?: AlertButton[];
  /** If another alert is open, show this one after it, since nothing else tells of the failure. */
  isPatient?: boolean;
};

const toText = (title: string, message: string, actions: AlertButton[]) =>
  JSON.stringify([title, message, actions.map(({ text }) => text)]);

/** A retry only works in the workspace in which the failed action began: in another one it would act on other data. */
function toRetryButtons(t: Texts, error: unknown, retry: () => void, onCancel?: () => void): AlertButton[] | undefined {
  const { workspaceId } = getActorOf(error) ?? getActor();
  const isSameWorkspace = () => getActor().workspaceId === workspaceId;
  if (!isSameWorkspace()) return;
  return [
    { text: t.common.cancel(), style: 'cancel', onPress: () => isSameWorkspace() && onCancel?.() },
    { text: t.common.retry(), onPress: () => isSameWorkspace() && retry() },
  ];
}

class ErrorHandler {
  /**
   * The alert on screen. Further errors are dropped, since one alert is enough when two loads of one screen fail. But if
   * another alert would look the same, the answer to this one counts for both: otherwise only one load would be retried.
   */
  private errorPresented?: { text: string; answers: AlertButton[][] };
  /** Each shows an alert that waits for the one on screen. */
  private readonly waiting: (() => unknown)[] = [];

  show({ t, error: failure, props = {} }: { t: Texts; error?: unknown; props?: Props }) {
    // After a sign-out the next user would see the alert.
    if (isSignedOut(failure)) return;
    const error = getError(failure);
    const isTimedOut = error instanceof TimeoutError;
    const title = props.title || (isTimedOut && t.errors.timeoutTitle()) || t.errors.genericTitle();
    const message =
      props.message ||
      (error instanceof ApiError && error.userMessage) ||
      (isTimedOut && t.errors.timeoutMessage()) ||
      t.errors.genericMessage();
    const actions = props.actions ?? [{ text: t.common.ok() }];
    if (!this.errorPresented) return this.display(title, message, actions);
    const actor = getActor();
    // The user may also sign out while it waits.
    if (props.isPatient) this.waiting.push(() => actor.hasSignedOut || this.show({ t, error: failure, props }));
    else if (this.errorPresented.text === toText(title, message, actions)) this.errorPresented.answers.push(actions);
  }

  showWithRetry(t: Texts, error: unknown, retry: () => void, onCancel?: () => void) {
    this.show({ t, error, props: { actions: toRetryButtons(t, error, retry, onCancel) } });
  }

  /**
   * For what was saved or sent after its screen had closed. Nothing else tells of the failure, and only `retry` leads
   * back to what was typed: it opens the form again, or sends once more.
   */
  showUnsaved(t: Texts, error: unknown, retry: () => void, texts?: Pick<Props, 'title' | 'message'>) {
    this.show({ t, error, props: { ...texts, actions: toRetryButtons(t, error, retry), isPatient: true } });
  }

  /**
   * For failures of `request`. It answers something that the user has just
   * pressed, so it shows even while another alert is open.
   */
  showApiExceptionError(t: Texts, error: unknown) {
    if (isSignedOut(error)) return;
    const genericTitle = t.errors.genericTitle();
    const genericMessage = t.errors.genericMessage();
    const actions = [{ text: t.common.cancel() }];
    if (typeof error === 'string') return this.display(error, genericMessage, actions);
    if (isApiException(error)) {
      const { message, description } = error.info;
      return this.display(message ?? genericTitle, description ?? genericMessage, actions);
    }
    if (error instanceof TimeoutError) return this.display(t.errors.timeoutTitle(), t.errors.timeoutMessage(), actions);
    // The message of any other error is technical and in English, such as "Failed to fetch".
    if (error instanceof Error) return this.display(genericTitle, genericMessage, actions);
    const { message, description } = Object(error) as { message?: string; description?: string };
    this.display(message ?? '', description ?? genericMessage, actions);
  }

  private display(title: string, message: string, actions: AlertButton[]) {
    const actor = getActor();
    const current = { text: toText(title, message, actions), answers: [actions] };
    this.errorPresented = current;
    const end = (pressed = -1) => {
      // Reset this before the handlers run, since a retry that fails at once shows the next alert. But keep an alert
      // that `showApiExceptionError` has shown meanwhile.
      if (this.errorPresented === current) this.errorPresented = undefined;
      try {
        // After a sign-out a retry would only fail again, and a way back would close a screen of the next user.
        if (!actor.hasSignedOut) for (const answer of current.answers) answer[pressed]?.onPress?.();
      } finally {
        while (!this.errorPresented && this.waiting.length > 0) this.waiting.shift()?.();
      }
    };
    const buttons = actions.map((button, index) => ({ ...button, onPress: () => end(index) }));
    haptic.error();
    // Android can close an alert by itself, for example when it ends the screen of an app in the background.
    showAlert(title, message, buttons, { cancelable: false, onDismiss: () => end() });
  }
}

export const ErrorMsg = new ErrorHandler();
