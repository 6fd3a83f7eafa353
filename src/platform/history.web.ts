import { removeMarks } from './addressMarks';

/**
 * If the page was opened with an address that `isWanted` accepts, inserts `address` before it in the browser's history.
 * After following a link to a conversation, for example, "back" then leads to the inbox and does not leave the app. A
 * reload changes nothing, since the entry is already there.
 */
export function putAddressBelow(address: string, isWanted: (opened: string) => boolean): void {
  const opened = window.location.href;
  if (window.history.state || !isWanted(opened)) return;
  window.history.replaceState({}, '', address);
  window.history.pushState({}, '', opened);
}

/**
 * Leaves the entries of screens that a reload has closed. A sheet, for example, has the address of the screen below, with
 * an "&" at its end: the first "back" would lead from that screen to itself. Browsers that do not tell their entries keep
 * them.
 */
export function leaveClosedScreens(): void {
  const { currentEntry } = window.navigation ?? {};
  // After a crash the app starts again while `forgetAddress` is still moving back. Both moves together could leave the app.
  if (!currentEntry || afterOwnMove) return;
  const below = window.navigation.entries().slice(0, currentEntry.index);
  const getScreen = ({ url }: NavigationHistoryEntry) => removeMarks(url ?? '');
  const screen = getScreen(currentEntry);
  const steps = below.length - 1 - below.findLastIndex((entry) => getScreen(entry) !== screen || !entry.sameDocument);
  if (steps > 0) moveBack(steps);
}

/** What follows a move of the app itself in the browser's history, while that move is under way. */
let afterOwnMove: (() => void) | undefined;

// Such a move is not the user's: no other listener may follow it, so this one is added before all others.
window.addEventListener(
  'popstate',
  (event) => {
    if (!afterOwnMove) return;
    event.stopImmediatePropagation();
    afterOwnMove();
    afterOwnMove = undefined;
  },
  { capture: true },
);

function moveBack(steps: number, then = () => {}) {
  afterOwnMove = then;
  window.history.go(-steps);
}

/**
 * Makes the navigators start with the first screen instead of the one in the address. Also drops the entries of all other
 * screens, to which "back" and "forward" would lead the next user.
 */
export function forgetAddress(): void {
  window.history.replaceState({}, '', '/');
  const { currentEntry } = window.navigation ?? {};
  if (!currentEntry) return;
  const below = window.navigation.entries().slice(0, currentEntry.index);
  const steps = below.filter(({ sameDocument }) => sameDocument).length;
  // The lowest entry is that of a tab. A new one above it removes all others.
  const addEntry = () => window.history.pushState({}, '', '/');
  if (steps > 0) moveBack(steps, addEntry);
  else addEntry();
}

// One function for all calls, so that the browser adds it only once. Otherwise the listener of a start that has crashed
// would stay after the next one.
const reload = (event: PopStateEvent) => {
  event.stopImmediatePropagation();
  window.location.reload();
};

/**
 * Loads the page again whenever the user goes back or forward, until the returned function is called. Without screens,
 * during the start or after a failed one, nothing could follow the new address: the old one would open, and the next
 * "back" could leave the app.
 */
export function reloadOnMoves(): () => void {
  // Before the navigators, which would report an error without screens.
  const options = { capture: true };
  window.addEventListener('popstate', reload, options);
  return () => window.removeEventListener('popstate', reload, options);
}
