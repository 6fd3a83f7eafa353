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

/** Makes the navigators start with the first screen instead of the one in the address. */
export function forgetAddress(): void {
  window.history.replaceState({}, '', '/');
}

/**
 * Loads the page again whenever the user goes back or forward, until the returned function is called. While the app
 * starts there are no screens yet that could follow the new address: the old one would open, and the next "back" could
 * leave the app. Call it before the navigators listen, which would report an error.
 */
export function reloadOnMoves(): () => void {
  const reload = (event: PopStateEvent) => {
    event.stopImmediatePropagation();
    window.location.reload();
  };
  window.addEventListener('popstate', reload);
  return () => window.removeEventListener('popstate', reload);
}
