import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';

/** Calls `read` until it returns the expected value. Fails after ten seconds. */
export async function expectSoon<Value>(read: () => Value | Promise<Value>, expected: Value) {
  const end = Date.now() + 10_000;
  let value = await read();
  while (!isDeepStrictEqual(value, expected) && Date.now() < end) {
    await wait(50);
    value = await read();
  }
  expect(value).toEqual(expected);
}
