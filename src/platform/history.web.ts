/**
 * Makes "back" lead to the address first, when the page was opened with one that wants it. Whoever follows a link into
 * the middle of the app finds the app behind it, as on a phone. Once for each visit: a reload finds the entry in place.
 */
export function putAddressBelow(address: string, isWanted: (opened: string) => boolean): void {
  const opened = window.location.href;
  if (window.history.state || !isWanted(opened)) return;
  window.history.replaceState({}, '', address);
  window.history.pushState({}, '', opened);
}

/** The next start of the navigators begins at the first screen, not where the page is. */
export function forgetAddress(): void {
  window.history.replaceState({}, '', '/');
}
