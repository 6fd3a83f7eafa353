/*
 * Shows the users behind a reaction as rows of a recycling list inside a sheet. The ids are put in
 * order before they reach the list, which uses an id as the key and hands it to a row. The row
 * then looks up its own person in the store.
 */
import type { ViewStyle } from 'react-native';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { getMemberByIdWithFallbackToContact } from '@/core/store/team/selectors';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { Member } from '@/design/people/Member';
import { deepMemo } from '@/design/theme/deepMemo';

/** The people who have reacted, the signed-in user first. */
export const Senders = deepMemo(function Senders({ userIds }: { userIds: string[] }) {
  const own = useAppSelector(getSignedInUserIds);
  const isOwn = (id: string) => id === own.id || id === own.globalId;
  // Both filters keep the given order: if `b` is the user's own id, a, b, c becomes b, a, c.
  const sorted = [...userIds.filter(isOwn), ...userIds.filter((id) => !isOwn(id))];
  return (
    <RecyclingList
      data={sorted}
      keyExtractor={getKey}
      renderItem={renderSender}
      estimatedItemSize={48}
      renderScrollComponent={renderSheetScroll}
      contentContainerStyle={$list}
    />
  );
});

function Sender({ id }: { id: string }) {
  const { member, variant } = useAppSelector((state) => getMemberByIdWithFallbackToContact(state, id));
  // An id without a member draws nothing, but it still counts as an item of the list.
  if (!member) return null;
  return <Member user={member} withOnlineIndicator={variant !== 'contact'} withSelfHighlight />;
}

const getKey = (id: string) => id;
const renderSender = ({ item }: { item: string }) => <Sender id={item} />;

const $list: ViewStyle = { paddingBottom: 40 };
