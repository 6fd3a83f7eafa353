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

export type ToastOptions = {
  type: ToastTypeValue;
  position?: ToastPosition;
  /** Distance from the edge. */
  topOffset?: number;
  bottomOffset?: number;
  /** Milliseconds until it hides itself. */
  visibilityTime?: number;
  autoHide?: boolean;
  /** Whether a swipe towards the edge dismisses it. */
  swipeable?: boolean;
  props?: { title?: string; variant?: 'default' | 'medium' };
};

export type ShownToast = Required<Omit<ToastOptions, 'props'>> &
  Pick<ToastOptions, 'props'> & {
    id: number;
    /** False while it leaves. */
    isVisible: boolean;
  };

const DEFAULTS = {
  position: 'bottom',
  // Clear of a screen's header, whose way back stays in reach.
  topOffset: 40,
  bottomOffset: 120,
  visibilityTime: 5000,
  autoHide: true,
  swipeable: true,
} as const;

/** A hidden toast stays drawn for its way out. */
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

/** The one toast on screen: the last `show` wins, and a `hide` hides it whoever has shown it. */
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

  /** Leaves a toast of another type, which has come since and is still being read. */
  hideType(type: ToastTypeValue) {
    if (current?.type === type) Toast.hide();
  },

  getCurrent: () => current,
  subscribe,
};
