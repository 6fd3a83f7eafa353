/*
 * Registers the inbox's empty state on the shared `EmptyState`, in type and value; the assignment
 * runs when this module is imported.
 */
import type { ComponentType } from 'react';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { onFirstUse } from '@/design/shared/onFirstUse';
import type { InboxEmptyProps } from './InboxEmpty';

declare module '@/design/emptyState/EmptyState' {
  interface EmptyStates {
    Inbox: ComponentType<InboxEmptyProps>;
  }
}

EmptyState.Inbox = onFirstUse(async () => (await import('./InboxEmpty')).InboxEmpty);
