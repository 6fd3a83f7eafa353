/**
 * Finds web addresses that begin with "http://", "https://" or "www.". A match never ends with a full stop, a comma or "[".
 * Only marks links while the user types; sent messages use `findLinks`.
 */
export const LINK_REGEX =
  /(?:https?:\/\/|www\.)[a-z\d@:%._+~#=-]{1,256}\.(?:xn--)?[a-z\d-]{2,20}\b(?:[a-z\d@:%_+[\],.~#?&/=-]*[a-z\d@:%_+\]~#?&/=-])?/gi;
