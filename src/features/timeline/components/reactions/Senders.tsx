import type { ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { getMemberByIdWithFallbackToContact } from '@/core/store/team/selectors';
import { Member } from '@/design/people/Member';
import { deepMemo } from '@/design/theme/deepMemo';

/** The people who have reacted, the signed-in user first. */
export const Senders = deepMemo(function Senders({ userIds }: { userIds: string[] }) {
  const own = useAppSelector(getSignedInUserIds);
  const isOwn = (id: string) => id === own.id || id === own.globalId;
  const sorted = [...userIds.filter(isOwn), ...userIds.filter((id) => !isOwn(id))];
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={$list}>
      {sorted.map((id) => (
        <Sender key={id} id={id} />
      ))}
    </ScrollView>
  );
});

function Sender({ id }: { id: string }) {
  const { member, variant } = useAppSelector((state) => getMemberByIdWithFallbackToContact(state, id));
  if (!member) return null;
  return <Member user={member} withOnlineIndicator={variant !== 'contact'} withSelfHighlight />;
}

const $list: ViewStyle = { paddingBottom: 40 };
