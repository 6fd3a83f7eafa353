import { createWriter } from './createWriter';

test('only the newest waiting draft is written, even if the previous write is slow or fails', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const written: string[] = [];
  const { add } = createWriter();
  const write = (name: string) => async () => void written.push(name);

  add(write('replaced during the pause'), 1000);
  add(async () => {
    await new Promise((resolve) => setTimeout(resolve, 4000));
    written.push('slow');
    throw new Error('Refused');
  }, 1000);
  await jest.advanceTimersByTimeAsync(2000);
  add(write('replaced during the slow write'));
  add(write('last'));
  expect(written).toEqual([]);
  await jest.advanceTimersByTimeAsync(3000);
  expect(written).toEqual(['slow', 'last']);
});
