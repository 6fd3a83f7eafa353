import type { SignedInUser } from '@/core/store/account/account';
import type { TimelineNote } from '@/model/timeline';

type LocalNote = Pick<TimelineNote, 'conversationId' | 'content' | 'timestamp'> & {
  id: string;
  contactId?: string;
  user?: SignedInUser;
};

/** A note that is being sent, as the platform will return it. */
export const toTimelineNote = ({ id, contactId = '', user, ...note }: LocalNote): TimelineNote => ({
  ...note,
  contactId,
  timelineType: 'NOTE',
  noteId: id,
  reactions: [],
  writtenBy: {
    id: user?.id ?? '',
    globalId: user?.globalId ?? '',
    firstName: user?.firstName ?? '',
    lastName: user?.lastName ?? '',
    profilePictureUrl: user?.profilePicture,
  },
});
