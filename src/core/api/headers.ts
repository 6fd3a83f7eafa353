import { appVersion, platformName } from '@/platform/deviceInfo';

const platform = platformName.toUpperCase();

export const VERSION_HEADERS = {
  'X-Mobile-App': platform,
  'X-Mobile-Version': appVersion,
  'X-Corvaline-Platform': platform,
  'X-Corvaline-Version': appVersion,
} as const;

export const WORKSPACE_HEADER = 'X-Corvaline-Workspace-Id';
export const SEARCH_TOKEN_HEADER = 'x-typesense-api-key';

export const bearer = (token: string) => `Bearer ${token}`;

/** For requests that are sent without an HTTP client, and so without its interceptors. */
export const getHeaders = (token: string): Record<string, string> => ({
  Authorization: bearer(token),
  ...VERSION_HEADERS,
});
