import type { SignedInUser } from '@/core/store/account/account';
import { getUnderWay } from '@/features/composer/logic/matchArrivals';
import { toChatArrival } from '@/features/composer/logic/toArrival';
import type { Sending } from '@/features/composer/state/composer';
import type { TeamchatTimelineItem, TeamchatUser } from '@/model/teamChat';

type Source = { [Key in keyof TeamchatUser]?: TeamchatUser[Key] | null };

/** Converts a member to the author of a message or a reaction. */
export const toTeamchatUser = (source?: Source | null): TeamchatUser => ({
  id: source?.id ?? '',
  globalId: source?.globalId ?? '',
  firstName: source?.firstName ?? '',
  lastName: source?.lastName ?? '',
  profilePicture: source?.profilePicture ?? '',
  isDeleted: false,
});

/** The item that the timeline shows while a message is being sent. */
const toUnsentItem = ({ id, at, text, files, target }: Sending, user?: SignedInUser): TeamchatTimelineItem => ({
  id,
  type: 'MESSAGE',
  chatId: 'chatId' in target ? target.chatId : '',
  text,
  createdAt: new Date(at).toISOString(),
  createdByUser: toTeamchatUser(user),
  attachments: files.map(({ uri, type, filename, name }, place) => ({
    // With the place, because the same file can be picked twice.
    id: `${uri} ${place}`,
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

/** The messages being sent to a chat or thread, oldest first. Those that are already among its items are left out. */
export const getItemsUnderWay = (
  items: readonly TeamchatTimelineItem[],
  sendings: readonly Sending[],
  user?: SignedInUser,
): TeamchatTimelineItem[] =>
  getUnderWay(sendings, () => items.flatMap((item) => toChatArrival(item, user) ?? [])).map((one) =>
    toUnsentItem(one, user),
  );
