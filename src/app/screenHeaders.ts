import type { ComponentType } from 'react';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import type { ReviewsHeaderProps } from '@/features/reviews/components/ReviewsHeader';
import type { ThreadParentProps } from '@/features/teamchat/components/thread/ThreadParent';

declare module '@/design/headers/ScreenHeader' {
  interface ScreenHeaders {
    MultiSelection: ComponentType;
    Conversation: ComponentType;
    Reviews: ComponentType<ReviewsHeaderProps>;
    V2Teamchat: ComponentType;
    Thread: ComponentType<ThreadParentProps>;
  }
}

/** Screen headers that features provide for `ScreenHeader`. */
export const screenHeaders = {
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
