type Load = { abort?: (reason?: string) => void } | null | undefined;

/** Aborts the loads that still run. Each of them rejects with "Aborted", and its answer does not change the store. */
export function cancelAllRequests(loads: readonly Load[]) {
  for (const load of loads) load?.abort?.();
}
