import type { Translator } from '@/i18n/Translator';
import { showAlert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert.types';
import { getActor } from '../session/Actor';
import { ApiError, isApiException, isSignedOut, TimeoutError } from './errors';

type Texts = Pick<Translator, 'errors' | 'common'>;
type Props = {
  title?: string;
  message?: string;
  actions?: AlertButton[];
  /** If another alert is open, show this one after it, since nothing else tells of the failure. */
  isPatient?: boolean;
};

class ErrorHandler {
  /**
   * True while an alert is on screen. Further errors are then dropped: when two loads of one screen fail, one alert is
   * enough. A request that failed because its user has signed out shows no alert, since the next user would see it.
   */
  private errorPresented = false;
  private readonly waiting: (() => unknown)[] = [];

  show({ t, error, props = {} }: { t: Texts; error?: unknown; props?: Props }) {
    if (isSignedOut(error)) return;
    if (this.errorPresented) {
      const actor = getActor();
      // After a sign-out the next user would see it.
      if (props.isPatient) this.waiting.push(() => actor.hasSignedOut || this.show({ t, error, props }));
      return;
    }
    const isTimedOut = error instanceof TimeoutError;
    const title = props.title || (isTimedOut && t.errors.timeoutTitle()) || t.errors.genericTitle();
    const message =
      props.message ||
      (error instanceof ApiError && error.userMessage) ||
      (isTimedOut && t.errors.timeoutMessage()) ||
      t.errors.genericMessage();
    this.display(title, message, props.actions ?? [{ text: t.common.ok() }]);
  }

  showWithRetry(t: Texts, error: unknown, retry: () => void, onCancel?: () => void, cancelText?: string) {
    const actions: AlertButton[] = [
      { text: cancelText || t.common.cancel(), style: 'cancel', onPress: onCancel },
      { text: t.common.retry(), onPress: retry },
    ];
    this.show({ t, error, props: { actions } });
  }

  /**
   * For failures of `request`. It answers something that the user has just
   * pressed, so it shows even while another alert is open.
   */
  showApiExceptionError(t: Texts, error: unknown) {
    if (isSignedOut(error)) return;
    const genericMessage = t.errors.genericMessage();
    const actions = [{ text: t.common.cancel() }];
    if (typeof error === 'string') return this.display(error, genericMessage, actions);
    if (isApiException(error)) {
      const { message, description } = error.info ?? {};
      return this.display(message ?? t.errors.genericTitle(), description ?? genericMessage, actions);
    }
    if (error instanceof TimeoutError) return this.display(t.errors.timeoutTitle(), t.errors.timeoutMessage(), actions);
    const { message, description } = Object(error) as { message?: string; description?: string };
    this.display(message ?? '', description ?? genericMessage, actions);
  }

  private display(title: string, message: string, actions: AlertButton[]) {
    this.errorPresented = true;
    const buttons = actions.map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => {
        try {
          onPress?.();
        } finally {
          // Reset this also when the handler throws, or no later error would ever be shown.
          this.errorPresented = false;
          while (!this.errorPresented && this.waiting.length > 0) this.waiting.shift()?.();
        }
      },
    }));
    showAlert(title, message, buttons, { cancelable: false });
  }
}

export const ErrorMsg = new ErrorHandler();
