import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));
const bin = join(root, 'node_modules', '.bin');

export const toolEnvironment = (more = {}) => ({
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // The packages' commands come first. One of them is "node", because the tools need a newer version than many
  // machines have.
  PATH: [bin, process.env.PATH].join(delimiter),
  ...more,
});
