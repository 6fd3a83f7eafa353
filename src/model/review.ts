export const ReviewTypes = {
  google: 'GOOGLE',
  internal: 'INTERNAL',
  scrapedGoogle: 'SCRAPED_GOOGLE',
  jameda: 'JAMEDA',
  provenExpert: 'PROVENEXPERT',
} as const;
export type ReviewType = (typeof ReviewTypes)[keyof typeof ReviewTypes];

export type ReviewReply = { comment: string; updatedAt: string };

export type CustomerReview = {
  id: string;
  type: ReviewType;
  author: string;
  comment: string;
  /** Up to 5 stars; a school grade for "JAMEDA". */
  rating: number;
  createdAt: string;
  /** Absent: unanswered. */
  reply?: ReviewReply | null;
};

/** A way to ask a customer for a review: a request template or a link. */
export type ReviewConfigEntry = {
  id: string;
  name: string;
  internalName: string;
  logoUrl: string;
  requestTemplateId?: string | null;
  staticReviewLink?: string | null;
};
