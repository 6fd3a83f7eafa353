import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { SnoozePreset } from '@/model/snooze';

/** The ways to snooze that the workspace has set up. */
export const {
  useQuery: useSnoozePresetList,
  setQueriesData: setSnoozePresetListQueriesData,
  invalidateQueries: invalidateSnoozePresetList,
} = smartQueryHookGenerator<SnoozePreset[]>({ endpoint: 'GET /v1/snooze-presets' });
