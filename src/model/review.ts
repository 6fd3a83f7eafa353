/** A way to ask a customer for a review: a request template or a link. */
export type ReviewConfigEntry = {
  id: string;
  name: string;
  internalName: string;
  logoUrl: string;
  requestTemplateId?: string | null;
  staticReviewLink?: string | null;
};
