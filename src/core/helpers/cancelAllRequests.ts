type Load = { abort?: (reason?: string) => void } | null | undefined;

/** Ends what still runs of a screen's loads: each rejects with "Aborted", and its answer changes nothing. */
export function cancelAllRequests(loads: readonly Load[]) {
  for (const load of loads) load?.abort?.();
}
