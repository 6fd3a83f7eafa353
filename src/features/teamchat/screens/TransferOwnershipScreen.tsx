/*
 * Lets the user pick one other member and, on save, hands the group over before leaving it. The
 * choice is kept as an id and looked up among the current members at each render, so the checkbox,
 * the save button and the submission all follow the same `owner`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { leaveFromV2Group } from '../actions/groupActions';
import { MemberPicker } from '../components/group/MemberPicker';
import { useGroupMembers } from '../hooks/useGroupMembers';
import { useSaveGroup } from '../hooks/useSaveGroup';
import { updateGroupOwner } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

/** An owner who wants to leave a group chooses the new owner here. */
export default function TransferOwnershipScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'TransferOwnership'>>().params;
  const { t } = useLocalization();
  const { hint } = useColours();
  const { save, isSaving } = useSaveGroup();
  const [choice, setChoice] = useState<string>();
  const { members, teamLoads, refresh } = useGroupMembers(id);
  const ownId = useAppSelector(getSignedInUserIds).id;
  const others = members.filter((member) => member.id !== ownId);
  // Undefined while nobody is chosen, and also if the chosen member is gone from the list after a
  // refresh. Then no box is ticked and submit returns early.
  const owner = others.find((member) => member.id === choice);
  const texts = t.teamchat.transferOwnership;

  const press = (memberId: string) => {
    haptic.light();
    // A second press on the chosen member clears the choice; a press on another one replaces it.
    setChoice(memberId === choice ? undefined : memberId);
  };
  const submit = async () => {
    // Read at the moment of saving, because the thunk needs the group as it was just before the
    // change.
    const fallback = getGroup(store.getState(), id);
    if (!owner || !fallback) return;
    // Leave only after the platform has saved the new owner; otherwise nobody could manage the group.
    const isHandedOver = await save(() => store.dispatch(updateGroupOwner({ id, owner, fallback })));
    // Reads the group again, since the fallback still has the former owner. Without a successful
    // handover the user stays in the group.
    if (isHandedOver) leaveFromV2Group(getGroup(store.getState(), id));
  };
  return (
    <MemberPicker
      title={texts.title()}
      intro={<Text preset="Text sm" weight="regular" text={texts.info()} color={hint} style={$info} />}
      members={others}
      teamLoads={teamLoads}
      chosenIds={owner ? [owner.id] : []}
      checkbox={{ variant: 'circle', size: 18, style: $circle }}
      onPress={press}
      onRefresh={refresh}
      onSave={submit}
      isChanged={Boolean(owner)}
      isSaving={isSaving}
    />
  );
}

const $info: TextStyle = { marginTop: 24, marginHorizontal: 16 };
/**
 * Half of the checkbox size of 18, which makes it round.
 */
const $circle: ViewStyle = { borderRadius: 9 };
