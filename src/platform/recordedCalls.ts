/**
 * A call to an outside service or a phone facility. The browser build records them, and tests read them. Most are not
 * carried out there, but links are opened too.
 */
interface RecordedCall {
  facility: string;
  operation: string;
  args: unknown[];
}

const LIMIT = 500;
const calls: RecordedCall[] = [];

// On the page, so that end-to-end tests can read it.
(globalThis as { corvalineCalls?: RecordedCall[] }).corvalineCalls = calls;

export function record(facility: string, operation: string, ...args: unknown[]): void {
  calls.push({ facility, operation, args });
  if (calls.length > LIMIT) calls.shift();
}

export function getRecordedCalls(facility?: string): RecordedCall[] {
  return facility ? calls.filter((call) => call.facility === facility) : [...calls];
}

export function clearRecordedCalls(): void {
  calls.length = 0;
}
