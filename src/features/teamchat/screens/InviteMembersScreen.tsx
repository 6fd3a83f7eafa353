/*
 * Keeps the choice of members apart from the group until it is saved. The rows of the picker and
 * the list of chosen members share one press handler, which toggles a person in that choice.
 * Saving applies the choice to the members that the store holds at that moment, and then leaves
 * for the team chat if the user is no longer among them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { ASSIGN_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { ChosenMembers } from '@/features/inbox/components/pickers/ChosenMembers';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { MemberPicker } from '../components/group/MemberPicker';
import { useGroupMembers } from '../hooks/useGroupMembers';
import { useMemberChoice } from '../hooks/useMemberChoice';
import { useSaveGroup } from '../hooks/useSaveGroup';
import { useTeamchatPermissions } from '../hooks/useTeamchatPermissions';
import { updateGroupMembers } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

/** Chooses the members of a group from the whole team. */
export default function InviteMembersScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'InviteMembers'>>().params;
  const { t } = useLocalization();
  const { save, isSaving } = useSaveGroup();
  const { group, teamLoads, refresh } = useGroupMembers(id);
  const { isOwner, isAddingTeamMembersAvailable } = useTeamchatPermissions(group);
  const ownId = useAppSelector(getSignedInUserIds).id;
  const { colleagues, chosen, isChanged, toggle, apply } = useMemberChoice(group?.members);
  const chosenIds = chosen.map((one) => one.id);

  // The same press adds and removes, depending on whether the person is chosen. The haptic comes
  // first, so even a press that is then ignored can be felt.
  const press = (memberId: string) => {
    haptic.light();
    // Owners cannot remove themselves: the group needs another owner first.
    if (isOwner && memberId === ownId && chosenIds.includes(memberId)) return;
    // Has to precede `toggle`, because it prepares the animation for the layout change that the
    // toggle causes.
    prepareLayoutAnimation(ASSIGN_LAYOUT_ANIMATION_CONFIG);
    toggle(memberId);
  };
  // Does nothing without a change, without the group in the store or while a save is running,
  // since each save sends a whole list of members.
  const submit = () => {
    const fallback = getGroup(store.getState(), id);
    if (!isChanged || !fallback || isSaving) return;
    // Starts from the stored members instead of the rendered ones, which may be older.
    const members = apply(fallback.members);
    // If the user is 'a' and the new members are 'b' and 'c', this is true.
    const isUserRemoved = !members.some((one) => one.id === ownId);
    // Not awaited, so the navigation below happens while the request is still running.
    void save(() => store.dispatch(updateGroupMembers({ id, members, fallback, isUserRemoved })));
    // The user has left the group, so do not go back to its screen.
    if (isUserRemoved) navigate('Team Chat');
  };
  return (
    <MemberPicker
      title={t.teamchat.inviteMembers.title()}
      members={colleagues}
      teamLoads={teamLoads}
      chosenIds={chosenIds}
      onPress={press}
      onRefresh={refresh}
      onSave={isAddingTeamMembersAvailable ? submit : undefined}
      isChanged={isChanged}
      isSaving={isSaving}
    >
      <ChosenMembers members={chosen} onRemove={press} />
    </MemberPicker>
  );
}
