import { run } from './run.mjs';

/** Builds the app for the browser as it would be published. */
export const exportWeb = (folder) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    CI: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  });
