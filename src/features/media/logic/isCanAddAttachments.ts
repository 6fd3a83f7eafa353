/** Of all files of a message together, in bytes. */
const MAX_TOTAL_SIZE = 50_000_000;

/** A file of unknown size counts nothing. */
export const isCanAddAttachments = (attachments: readonly { size?: number }[] = []) =>
  attachments.reduce((total, { size }) => total + (size || 0), 0) <= MAX_TOTAL_SIZE;
