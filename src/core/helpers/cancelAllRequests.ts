/** Aborts the loads that still run. Each of them ends as an aborted one, and its answer does not change the store. */
export function cancelAllRequests(loads: readonly { abort(): void }[]) {
  for (const load of loads) load.abort();
}
