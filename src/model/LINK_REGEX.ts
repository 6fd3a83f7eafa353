/** Finds web addresses that begin with "http://", "https://" or "www.", without punctuation at their end. */
export const LINK_REGEX =
  /(?:https?:\/\/|www\.)[a-z\d@:%._+~#=-]{1,256}\.(?:xn--)?[a-z\d-]{2,20}\b(?:[a-z\d@:%_+[\],.~#?&/=-]*[a-z\d@:%_+\]~#?&/=-])?/gi;
