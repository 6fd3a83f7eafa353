/** Rejects if the browser does not allow it. The library that phones use would report success. */
export const copyText = async (text: string): Promise<void> => navigator.clipboard.writeText(text);
