export const ReviewTypes = {
  google: 'GOOGLE',
  internal: 'INTERNAL',
  scrapedGoogle: 'SCRAPED_GOOGLE',
  jameda: 'JAMEDA',
  provenExpert: 'PROVENEXPERT',
} as const;
export type ReviewType = (typeof ReviewTypes)[keyof typeof ReviewTypes];

export type ReviewReply = { comment: string; updatedAt?: string };

export type CustomerReview = {
  id: string;
  type: ReviewType;
  author?: string | null;
  comment?: string | null;
  /** The number of stars, up to 5, or for "JAMEDA" a German school grade: 1 is the best. A missing one counts as 0. */
  rating?: number | null;
  createdAt: string;
  /** Missing if the review was not answered. */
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
