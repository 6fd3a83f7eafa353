/** Addresses in messages come from anywhere: scripts, files and other apps' schemes are never opened. */
export const isWebAddress = (url?: string | null): url is string => /^https?:\/\/[^\s/]/i.test(url ?? '');
