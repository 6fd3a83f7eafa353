/** In bytes, for all files of a message together. */
const MAX_TOTAL_SIZE = 50_000_000;

/** Whether one message can have all these files. Files of unknown size are not counted. */
export const isCanAddAttachments = (attachments: readonly { size?: number }[] = []) =>
  attachments.reduce((total, { size }) => total + (size || 0), 0) <= MAX_TOTAL_SIZE;
