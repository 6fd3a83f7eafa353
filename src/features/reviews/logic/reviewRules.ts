import { Images } from '@/design/images/Images';
import type { Translator } from '@/i18n/Translator';
import { type ReviewType, ReviewTypes } from '@/model/review';

/** Only these reviews can be answered or deleted in the app, so only their cards open a screen. */
const EXTRA_ACTION_TYPES: readonly string[] = [ReviewTypes.google, ReviewTypes.internal];
/** This portal uses school grades instead of stars: 1 is the best. */
export const SPECIAL_STARS_REVIEW_TYPE = ReviewTypes.jameda;
export const MAX_NUMBER_OF_STARS = 5;
export const MAX_COMMENT_NUM_OF_LINES = 2;

const logos: Partial<Record<ReviewType, number>> = {
  [ReviewTypes.google]: Images.googleReviews,
  [ReviewTypes.scrapedGoogle]: Images.googleReviews,
  [ReviewTypes.jameda]: Images.jamedaReviews,
  [ReviewTypes.provenExpert]: Images.provenexpertReviews,
  [ReviewTypes.internal]: Images.internalReview,
};

export const getName = (t: Pick<Translator, 'common'>, author?: string | null) => author || t.common.anonymous();
export const isReviewReplyAvailable = (type: ReviewType) => EXTRA_ACTION_TYPES.includes(type);
export const getReviewIcon = (type: ReviewType) => logos[type];
/** The colour of a school grade: green for good ones. */
export const getColor = (grade: number) => (grade > 2 ? '#98A6B4' : '#9ACF49');
/** Grades always have a decimal, such as "1.0". */
export const withDecimals = (value: number) => (Number.isInteger(value) ? value.toFixed(1) : `${value}`);
