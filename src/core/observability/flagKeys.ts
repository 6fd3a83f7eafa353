/** Features that can be switched on and off remotely: `useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.PersistDraft)`. */
export const LAUNCH_DARKLY_FLAG_KEYS = {
  CampaignsV3: 'wa-new-campaigns',
  EnforceNylasMigration: 'wa-enforce-nylas-migration',
  ShowDraftsTab: 'ma-drafts-tab',
  PersistDraft: 'ma-persist-draft',
  DraftController: 'ma-draft-controller',
} as const;
