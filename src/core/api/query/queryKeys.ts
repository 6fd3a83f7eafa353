import type { QueryKey } from '@tanstack/react-query';

/** Keys of queries that call no platform endpoint. */
export const CUSTOM_QUERY_KEY_LATEST_APP_VERSION_INFORMATION = 'LATEST_APP_VERSION_INFORMATION';
export const CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION = 'CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION';

/** The common beginning of the keys of all results of an endpoint in one workspace, or without a workspace. */
export const createScopeKey = (name: string, workspaceId?: string) => [name, workspaceId ?? null] as const;

export const createKey = (name: string, workspaceId?: string, params?: object) =>
  [...createScopeKey(name, workspaceId), params ?? {}] as const;

export const getKeyWorkspace = (key: QueryKey) => (key[1] ?? null) as string | null;
export const getKeyParams = <Params>(key: QueryKey) => key[2] as Params;
