import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';

/**
 * Calls `read` until its value has not changed for `time` ms, and returns it. For what scrolls, loads or must not happen
 * a second time.
 */
export async function atRest<Value>(read: () => Value | Promise<Value>, time = 500) {
  let value = await read();
  for (let since = Date.now(); Date.now() - since < time; ) {
    await wait(50);
    const next = await read();
    if (!isDeepStrictEqual(next, value)) since = Date.now();
    value = next;
  }
  return value;
}
