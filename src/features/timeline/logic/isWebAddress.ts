/**
 * Whether an address is safe to open. Messages come from strangers, so scripts, files and links to other apps are not.
 */
export const isWebAddress = (url?: string | null): url is string => /^https?:\/\/[^\s/]/i.test(url ?? '');
