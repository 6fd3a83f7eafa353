/*
 * Draws one team chat result as a `SearchRow` and decides what a press on it does. `TeamchatCell`
 * picks the row by the result's type, and each row gets `open` and `isLoading` from a hook built
 * on `useOpenResult`. That hook keeps the id being opened in the store, ignores repeated presses
 * and turns a thrown error into an alert. The rows therefore let failures pass through, and ask
 * `isWanted` again after waiting, before they show a screen.
 */
import { navigate } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { startChat } from '@/features/teamchat/actions/startChat';
import { joinGroup } from '@/features/teamchat/state/chatActions';
import { getGroup } from '@/features/teamchat/state/selectGroups';
import { useLocalization } from '@/i18n/useLocalization';
import { getDisplayName, getFirstAndLastNameFromDisplayName } from '@/model/names';
import type { SearchResults } from '@/model/search';
import { useOpenResult } from '../../hooks/useOpenResult';
import { useOpenTeamchatEntry } from '../../hooks/useOpenTeamchatEntry';
import { SearchCellParts as Parts } from './SearchCellParts';
import { SearchRow } from './SearchRow';

type Result = SearchResults['TC_MESSAGE' | 'TC_ATTACHMENT' | 'TC_GROUP' | 'TC_MEMBER'];

function TCMessage({ message }: { message: SearchResults['TC_MESSAGE'] }) {
  const { id, chatId, threadId, content, createdBy } = message;
  // The message is its own target here, so its id serves both as the place to scroll to and as the
  // key of the loading state.
  const { open, isLoading } = useOpenTeamchatEntry({ chatId, threadId, messageId: id });
  // Names can contain runs of spaces: "Anna Maria  Lind" with two spaces before the last word
  // becomes "Anna Maria Lind". A missing name becomes an empty text, so the split below still gets
  // a string.
  const name = createdBy.displayName?.replace(/\s+/g, ' ').trim() ?? '';
  const { firstName, lastName } = getFirstAndLastNameFromDisplayName(name);
  return (
    <SearchRow
      Avatar={<Parts.User firstName={firstName} lastName={lastName} profileImageUrl={createdBy.profileImageUrl} />}
      Name={<Parts.Name name={name} withHighlight={false} />}
      isLoading={isLoading}
      onPress={open}
    >
      <Parts.Message message={content.trim()} />
    </SearchRow>
  );
}

function TCAttachment({ attachment }: { attachment: SearchResults['TC_ATTACHMENT'] }) {
  const { id, chatId, threadId, messageId, fileName, contentType } = attachment;
  const { t } = useLocalization();
  // A file has two ids: `messageId` finds the page of the chat, while `attachmentId` is what the
  // chat scrolls to and what marks this row as loading.
  const { open, isLoading } = useOpenTeamchatEntry({ chatId, threadId, messageId, attachmentId: id });
  return (
    <SearchRow
      Avatar={<Parts.TCAvatar variant="TC_ATTACHMENT" contentType={contentType} />}
      Name={<Parts.Name name={fileName} />}
      isLoading={isLoading}
      onPress={open}
    >
      <Parts.Type title={t.teamChat.search.getAttachmentType(contentType)} />
    </SearchRow>
  );
}

function TCGroup({ group }: { group: SearchResults['TC_GROUP'] }) {
  const { id, name, accessType, users } = group;
  const { t } = useLocalization();
  const own = useAppSelector(getSignedInUserIds);
  const isJoined = useAppSelector((state) => getGroup(state, id) !== null);
  // The group in the store counts as well as the list in the result, which was fetched earlier and
  // can lack a recent join. The list is compared with both ids of the user, since either may
  // appear in it.
  const isMember = isJoined || users.some((user) => user === own.id || user === own.globalId);
  // `unwrap` turns a refused join into an exception. That skips the navigation and lets
  // `useOpenResult` offer a retry.
  const { open, isLoading } = useOpenResult(id, async (isWanted) => {
    // Only members may read a group.
    if (!isMember) await store.dispatch(joinGroup({ id, member: own })).unwrap();
    // Joining takes time, so the user may have gone elsewhere by now. The group stays joined then,
    // but no screen opens.
    if (isWanted()) navigate('TeamchatChat', { id, type: 'group', isNestedChat: true });
  });
  return (
    <SearchRow
      Avatar={<Parts.TCAvatar variant="TC_GROUP" groupType={accessType} />}
      Name={<Parts.Name name={name} />}
      End={!isMember && <Parts.Join />}
      isLoading={isLoading}
      onPress={open}
    >
      <Parts.Type title={t.searchTabs.group()} />
    </SearchRow>
  );
}

function TCContact({ contact }: { contact: SearchResults['TC_MEMBER'] }) {
  const { id, firstName, lastName, profileImageUrl } = contact;
  const { t } = useLocalization();
  const { open, isLoading } = useOpenResult(id, async (isWanted) => {
    // The chat may have to be created first.
    await startChat({ id }, false);
    // Runs after the first call has succeeded, and not if the user has left the search or pressed
    // another result meanwhile.
    if (isWanted()) await startChat({ id });
  });
  return (
    <SearchRow
      Avatar={<Parts.User firstName={firstName} lastName={lastName} profileImageUrl={profileImageUrl} />}
      Name={<Parts.Name name={getDisplayName(firstName, lastName)} />}
      isLoading={isLoading}
      onPress={open}
    >
      <Parts.Type title={t.searchTabs.contact()} />
    </SearchRow>
  );
}

/** The row of a result from the team chat, by its type. */
export function TeamchatCell({ result }: { result: Result }) {
  // The switch narrows `result`, so each row receives exactly the fields of its own type.
  switch (result.type) {
    case 'TC_MESSAGE':
      return <TCMessage message={result} />;
    case 'TC_ATTACHMENT':
      return <TCAttachment attachment={result} />;
    case 'TC_GROUP':
      return <TCGroup group={result} />;
    case 'TC_MEMBER':
      return <TCContact contact={result} />;
  }
}
