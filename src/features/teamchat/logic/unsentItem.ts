import type { LocalAttachment } from '@/model/files';
import type { TeamchatTimelineItem, TeamchatUser } from '@/model/teamChat';

type Source = { [Key in keyof TeamchatUser]?: TeamchatUser[Key] | null };

/** A person as a message or a reaction keeps them. */
export const toTeamchatUser = (source?: Source | null): TeamchatUser => ({
  id: source?.id ?? '',
  globalId: source?.globalId ?? '',
  firstName: source?.firstName ?? '',
  lastName: source?.lastName ?? '',
  profilePicture: source?.profilePicture ?? '',
  isDeleted: false,
});

type Unsent = { message: { id: string; text?: string }; attachments?: LocalAttachment[]; sender?: Source };

/** What shows until the platform has answered. `chatId`: the timeline in which it shows, of a reply its thread. */
export const toUnsentItem = (chatId: string, { message, attachments = [], sender }: Unsent): TeamchatTimelineItem => ({
  id: message.id,
  type: 'MESSAGE',
  chatId,
  text: message.text ?? '',
  createdAt: new Date().toISOString(),
  createdByUser: toTeamchatUser(sender),
  attachments: attachments.map(({ uri, type, filename, name }) => ({
    id: uri,
    fileUrl: uri,
    fileName: filename ?? name,
    contentType: type,
    thumbnailUrl: null,
    blurhash: null,
  })),
  editedAt: null,
  isUnread: false,
  reactions: [],
  replies: null,
});
