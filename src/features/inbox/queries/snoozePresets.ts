import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { SnoozePreset } from '@/model/snooze';

/** The snooze options that the workspace has defined. */
export const { useQuery: useSnoozePresetList } = smartQueryHookGenerator<SnoozePreset[]>({
  endpoint: 'GET /v1/snooze-presets',
});
