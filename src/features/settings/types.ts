import type { LocalAttachment } from '@/model/files';

/** The profile as somebody edits it. */
export type ProfileDraft = {
  firstName: string;
  lastName: string;
  /** "+" and the calling code in front. */
  phone: string;
  /** Nothing while it is left as it is; null removes it. */
  picture?: LocalAttachment | null;
};
