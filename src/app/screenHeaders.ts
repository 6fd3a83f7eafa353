/*
 * Registers two headers for `ScreenHeader`, giving `pieceOfScreen` a function that imports each,
 * and adds their prop types to the interface `ScreenHeaders`.
 */
import type { ComponentType } from 'react';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import type { ReviewsHeaderProps } from '@/features/reviews/components/ReviewsHeader';

/**
 * This merge only adds types. The components themselves arrive when `fillSources` assigns
 * `screenHeaders`.
 */
declare module '@/design/headers/ScreenHeader' {
  interface ScreenHeaders {
    MultiSelection: ComponentType;
    Reviews: ComponentType<ReviewsHeaderProps>;
  }
}

/** Screen headers that features provide for `ScreenHeader`. */
export const screenHeaders = {
  MultiSelection: pieceOfScreen(
    async () => (await import('@/features/inbox/components/header/SelectionHeader')).SelectionHeader,
  ),
  Reviews: pieceOfScreen(async () => (await import('@/features/reviews/components/ReviewsHeader')).ReviewsHeader),
};
