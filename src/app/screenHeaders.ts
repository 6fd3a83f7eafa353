import type { ComponentType } from 'react';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import type { InboxTitleProps } from '@/features/inbox/components/header/InboxTitle';
import type { ReviewsHeaderProps } from '@/features/reviews/components/ReviewsHeader';
import type { ThreadParentProps } from '@/features/teamchat/components/thread/ThreadParent';

declare module '@/design/headers/ScreenHeader' {
  interface ScreenHeaders {
    Inbox: ComponentType<InboxTitleProps>;
    MultiSelection: ComponentType;
    Conversation: ComponentType;
    Reviews: ComponentType<ReviewsHeaderProps>;
    V2Teamchat: ComponentType;
    Thread: ComponentType<ThreadParentProps>;
  }
}

/** Screen headers that features provide for `ScreenHeader`. */
export const screenHeaders = {
  Inbox: pieceOfScreen(async () => (await import('@/features/inbox/components/header/InboxTitle')).InboxTitle),
  MultiSelection: pieceOfScreen(
    async () => (await import('@/features/inbox/components/header/SelectionHeader')).SelectionHeader,
  ),
  Conversation: pieceOfScreen(
    async () => (await import('@/features/timeline/components/header/ConversationHeader')).ConversationHeader,
  ),
  Reviews: pieceOfScreen(async () => (await import('@/features/reviews/components/ReviewsHeader')).ReviewsHeader),
  V2Teamchat: pieceOfScreen(async () => (await import('@/features/teamchat/components/chat/ChatHeader')).ChatHeader),
  Thread: pieceOfScreen(async () => (await import('@/features/teamchat/components/thread/ThreadParent')).ThreadParent),
};
