export type Loading = {
  isLoading: boolean;
  isError: boolean;
  /** Whether an answer has ever come: only then an empty list means that there is nothing. */
  isLoaded?: boolean;
  /** The request that began last: only its end ends the loading. */
  lastLoad?: string;
};

export const IDLE: Loading = { isLoading: false, isError: false };

export const begin = (entry: Loading, requestId: string) =>
  Object.assign(entry, { isLoading: true, isError: false, lastLoad: requestId });

/** Whoever cuts a load off leaves the screen: that is no failure. */
export function end(entry: Loading, meta: { requestId: string; requestStatus: string; aborted?: boolean }) {
  if (meta.requestStatus === 'fulfilled') entry.isLoaded = true;
  if (entry.lastLoad !== meta.requestId) return;
  entry.isLoading = false;
  entry.isError = meta.requestStatus === 'rejected' && !meta.aborted;
}

export const getHelpers = ({ isLoading, isError, isLoaded = false }: Loading = IDLE) => ({
  isLoading,
  isError,
  isLoaded,
});
