import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { Member } from '@/design/people/Member';
import { PickerFrame } from '@/design/select/PickerFrame';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { ASSIGN_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { ChosenMembers } from '@/features/inbox/components/pickers/ChosenMembers';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { SaveMembers, Saving, useIdleColor } from '../components/group/HeaderActions';
import { useGroupMembers } from '../hooks/useGroupMembers';
import { useMemberChoice } from '../hooks/useMemberChoice';
import { useSaveGroup } from '../hooks/useSaveGroup';
import { useTeamchatPermissions } from '../hooks/useTeamchatPermissions';
import { filterMembers } from '../logic/filterMembers';
import { updateGroupMembers } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

/** Who belongs to a group, out of the whole team. */
export default function InviteMembersScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'InviteMembers'>>().params;
  const { t } = useLocalization();
  const { save, isSaving } = useSaveGroup();
  const [query, setQuery] = useState('');
  const { group, refresh } = useGroupMembers(id);
  const { isOwner, isAddingTeamMembersAvailable } = useTeamchatPermissions(group);
  const ownId = useAppSelector(getSignedInUserIds).id;
  const { colleagues, chosen, isChanged, toggle, apply } = useMemberChoice(group?.members);
  const chosenIds = chosen.map((one) => one.id);
  const idleColor = useIdleColor();
  const texts = t.teamchat.inviteMembers;

  const press = (memberId: string) => {
    haptic.light();
    // The owner cannot leave before the group has another one.
    if (isOwner && memberId === ownId && chosenIds.includes(memberId)) return;
    prepareLayoutAnimation(ASSIGN_LAYOUT_ANIMATION_CONFIG);
    toggle(memberId);
  };
  const submit = () => {
    const fallback = getGroup(store.getState(), id);
    if (!isChanged || !fallback) return;
    const members = apply(fallback.members);
    const isUserRemoved = !members.some((one) => one.id === ownId);
    void save(() => store.dispatch(updateGroupMembers({ id, members, fallback, isUserRemoved })));
    // The group has left the lists: there is nothing to come back to.
    if (isUserRemoved) navigate('Team Chat');
  };
  const SaveIcon = isAddingTeamMembersAvailable ? SaveMembers : undefined;
  return (
    <PickerFrame
      title={texts.title()}
      header={{
        BackIcon: StackSheet.Exit,
        ExitIcon: isSaving ? Saving : SaveIcon,
        exitLabel: texts.save(),
        exitStyle: isChanged ? undefined : { color: idleColor },
        onExitPress: submit,
      }}
      searchTitle={texts.search.placeholder()}
      emptyTexts={texts.empty}
      items={filterMembers(colleagues, query)}
      onSearch={setQuery}
      onRefresh={refresh}
      getKey={(member) => member.id}
      renderRow={(member) => (
        <Member
          user={member}
          variant="select"
          checkbox={{ checked: chosenIds.includes(member.id) }}
          onPress={() => press(member.id)}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      rowHeight={48}
      extraData={chosenIds}
    >
      <ChosenMembers members={chosen} onRemove={press} />
    </PickerFrame>
  );
}
