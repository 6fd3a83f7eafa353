/** Web addresses that begin with a scheme or "www.". The comma or full stop after one is no part of it. */
export const LINK_REGEX =
  /(?:https?:\/\/|www\.)[a-z\d@:%._+~#=-]{1,256}\.(?:xn--)?[a-z\d-]{2,20}\b(?:[a-z\d@:%_+[\],.~#?&/=-]*[a-z\d@:%_+\]~#?&/=-])?/gi;
