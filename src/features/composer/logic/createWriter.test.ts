/*
 * Drives a writer through pauses, a slow job and failures on a faked clock, and compares the order
 * of the texts written.
 */
import { sleep } from '@/core/helpers/sleep';
import { createWriter } from './createWriter';

test('only the newest waiting draft is written, even if the previous write is slow or fails', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const written: string[] = [];
  const { add } = createWriter();
  const write = (name: string) => async () => void written.push(name);

  // Throws before there is a promise. The writer must survive this too, or no later job would run.
  add(() => {
    throw new Error('Not even begun');
  });
  add(write('replaced during the pause'), 1000);
  await jest.advanceTimersByTimeAsync(900);
  add(async () => {
    written.push('slow');
    await sleep(4000);
    throw new Error('Refused');
  }, 1000);
  // 1800 ms after the first draft, but only 900 after the second, which began the pause anew.
  await jest.advanceTimersByTimeAsync(900);
  expect(written).toEqual([]);
  await jest.advanceTimersByTimeAsync(1000);
  add(write('replaced during the slow write'));
  add(write('last'));
  expect(written).toEqual(['slow']);
  await jest.advanceTimersByTimeAsync(4000);
  expect(written).toEqual(['slow', 'last']);

  add(() => new Promise((resolve) => setTimeout(resolve, 500)));
  add(write('typed during a write'), 1000);
  // The running job ends after 500 ms, but the waiting one still gets its full pause of 1000.
  await jest.advanceTimersByTimeAsync(900);
  expect(written).toEqual(['slow', 'last']);
  await jest.advanceTimersByTimeAsync(100);
  expect(written.at(-1)).toBe('typed during a write');
});
