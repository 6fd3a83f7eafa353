import { createListeners } from '@/platform/createListeners';

export const ToastType = {
  noConnection: 'noConnection',
  error: 'error',
  chatExported: 'chatExported',
  attachmentSaved: 'attachmentSaved',
  selectAttachmentsLimit: 'selectAttachmentsLimit',
  success: 'success',
  reviewReplyAdded: 'reviewReplyAdded',
} as const;
export type ToastTypeValue = (typeof ToastType)[keyof typeof ToastType];

export type ToastPosition = 'top' | 'bottom';

type ToastOptions = {
  type: ToastTypeValue;
  position?: ToastPosition;
  /** Distance from the top of the screen, for toasts at the top. */
  topOffset?: number;
  bottomOffset?: number;
  /** Milliseconds until the toast disappears. */
  visibilityTime?: number;
  autoHide?: boolean;
  /** Whether the user can remove it with a swipe to the edge. */
  swipeable?: boolean;
  props?: { title?: string; variant?: 'default' | 'medium' };
};

export type ShownToast = Required<Omit<ToastOptions, 'props'>> &
  Pick<ToastOptions, 'props'> & {
    id: number;
    /** False during its exit animation. */
    isVisible: boolean;
  };

const DEFAULTS = {
  position: 'bottom',
  // Together with the distance that the connection toast adds, this leaves the back button of a header free.
  topOffset: 40,
  bottomOffset: 120,
  visibilityTime: 5000,
  autoHide: true,
  swipeable: true,
} as const;

/** The duration of the exit animation, during which a hidden toast is still mounted. */
export const EXIT_DURATION = 250;

let current: ShownToast | null = null;
let count = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
const { subscribe, notify } = createListeners();

function publish(next: ShownToast | null) {
  current = next;
  notify();
}

function after(milliseconds: number, action: () => void) {
  clearTimeout(timer);
  timer = setTimeout(action, milliseconds);
}

/** Shows one toast at a time. `show` replaces the current one, and `hide` hides it, whoever has shown it. */
export const Toast = {
  show(options: ToastOptions) {
    count += 1;
    clearTimeout(timer);
    const toast: ShownToast = { ...DEFAULTS, ...options, id: count, isVisible: true };
    publish(toast);
    if (toast.autoHide) after(toast.visibilityTime, Toast.hide);
  },

  hide() {
    if (!current?.isVisible) return;
    publish({ ...current, isVisible: false });
    after(EXIT_DURATION, () => publish(null));
  },

  /** Hides the toast only if it has this type, and not another one that was shown since. */
  hideType(type: ToastTypeValue) {
    if (current?.type === type) Toast.hide();
  },

  getCurrent: () => current,
  subscribe,
};
