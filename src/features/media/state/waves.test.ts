/*
 * Adds three times as many waveforms as are kept and checks the stored size.
 */
import { addWaves, waves } from './waves';

test('waveforms never fill the record in which unsent texts are stored, and the newest ones are kept', () => {
  // Fractions such as 1/3 have many digits, which makes the stored text long.
  const bars = Array.from({ length: 45 }, (_, place) => 1 / (place + 3));
  let state = waves.reducer(undefined, { type: 'start' });
  for (let count = 1; count <= 1500; count++)
    state = waves.reducer(state, addWaves({ attachmentID: `sound-${count}`, waves: bars, duration: '0:09' }));
  // Android reads at most 2 MB.
  expect(JSON.stringify(state).length).toBeLessThan(1_000_000);
  expect(state['sound-1500']).toEqual({ id: 'sound-1500', waves: bars, duration: '0:09' });
});
