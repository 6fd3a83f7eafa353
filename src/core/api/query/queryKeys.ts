import type { QueryKey } from '@tanstack/react-query';

/** For queries whose results come from no request line. */
export const CUSTOM_QUERY_KEY_LATEST_APP_VERSION_INFORMATION = 'LATEST_APP_VERSION_INFORMATION';
export const CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION = 'CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION';

/** The key of every entry of an endpoint for one workspace, or for the person when there is none. */
export const createScopeKey = (name: string, workspaceId?: string) => [name, workspaceId ?? null] as const;

export const createKey = (name: string, workspaceId?: string, params?: object) =>
  [...createScopeKey(name, workspaceId), params ?? {}] as const;

export const getKeyWorkspace = (key: QueryKey) => (key[1] ?? null) as string | null;
export const getKeyParams = <Params>(key: QueryKey) => key[2] as Params;
