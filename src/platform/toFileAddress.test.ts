import { fileURLToPath } from 'node:url';
import { toFileAddress } from './toFileAddress';

test('an address leads to its file, whatever the name', () => {
  const path = '/caches/shared/Invoice #12, 50% off?.pdf';
  expect(fileURLToPath(toFileAddress(path))).toBe(path);
});
