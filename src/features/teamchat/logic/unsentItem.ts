import type { SignedInUser } from '@/core/store/account/account';
import { getUnderWay } from '@/features/composer/logic/matchArrivals';
import { toChatArrival } from '@/features/composer/logic/toArrival';
import type { Sending } from '@/features/composer/state/composers';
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

/** What shows until the platform has answered. */
const toUnsentItem = ({ id, at, text, files, target }: Sending, user?: SignedInUser): TeamchatTimelineItem => ({
  id,
  type: 'MESSAGE',
  chatId: 'chatId' in target ? target.chatId : '',
  text,
  createdAt: new Date(at).toISOString(),
  createdByUser: toTeamchatUser(user),
  attachments: files.map(({ uri, type, filename, name }) => ({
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

/** What somebody is sending into a chat or thread, oldest first, without what is among its items already. */
export const getItemsUnderWay = (
  items: readonly TeamchatTimelineItem[],
  sendings: readonly Sending[],
  user?: SignedInUser,
): TeamchatTimelineItem[] =>
  getUnderWay(sendings, () => items.flatMap((item) => toChatArrival(item, user) ?? [])).map((one) =>
    toUnsentItem(one, user),
  );
