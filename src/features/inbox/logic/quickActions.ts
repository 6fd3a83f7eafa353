import type { ApiClient } from '@/core/api/query/ApiClient';
import type { QuickActionEntry, QuickActionItem } from '@/design/quickActions/types';

// What can be done with a conversation. Nothing yet: while both are empty, their menus are not offered.

export const getHorizontalQuickActions = (_conversationId: string): QuickActionItem[] => [];
export const getVerticalQuickActions = (_conversationId: string, _apiClient: ApiClient): QuickActionEntry[] => [];
