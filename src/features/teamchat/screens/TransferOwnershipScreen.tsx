import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { Member } from '@/design/people/Member';
import { PickerFrame } from '@/design/select/PickerFrame';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { leaveFromV2Group } from '../actions/groupActions';
import { SaveMembers, Saving, useIdleColor } from '../components/group/HeaderActions';
import { useGroupMembers } from '../hooks/useGroupMembers';
import { useSaveGroup } from '../hooks/useSaveGroup';
import { filterMembers } from '../logic/filterMembers';
import { updateGroupOwner } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

/** An owner who wants to leave chooses who takes the group over. */
export default function TransferOwnershipScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'TransferOwnership'>>().params;
  const { t } = useLocalization();
  const { hint } = useColours();
  const { save, isSaving } = useSaveGroup();
  const [query, setQuery] = useState('');
  const [choice, setChoice] = useState<string>();
  const { members, refresh } = useGroupMembers(id);
  const ownId = useAppSelector(getSignedInUserIds).id;
  const others = members.filter((member) => member.id !== ownId);
  const owner = others.find((member) => member.id === choice);
  const idleColor = useIdleColor();
  const { inviteMembers: texts, transferOwnership } = t.teamchat;

  const press = (memberId: string) => {
    haptic.light();
    setChoice(memberId === choice ? undefined : memberId);
  };
  const submit = async () => {
    const fallback = getGroup(store.getState(), id);
    if (!owner || !fallback) return;
    // Whoever left before the platform has made somebody else the owner would leave a group that nobody can manage.
    const isHandedOver = await save(() => store.dispatch(updateGroupOwner({ id, owner, fallback })));
    if (isHandedOver) leaveFromV2Group(getGroup(store.getState(), id));
  };
  return (
    <PickerFrame
      title={transferOwnership.title()}
      header={{
        BackIcon: StackSheet.Exit,
        ExitIcon: isSaving ? Saving : SaveMembers,
        exitLabel: texts.save(),
        exitStyle: owner ? undefined : { color: idleColor },
        onExitPress: submit,
      }}
      intro={<Text preset="Text sm" weight="regular" text={transferOwnership.info()} color={hint} style={$info} />}
      searchTitle={texts.search.placeholder()}
      emptyTexts={texts.empty}
      items={filterMembers(others, query)}
      onSearch={setQuery}
      onRefresh={refresh}
      getKey={(member) => member.id}
      renderRow={(member) => (
        <Member
          user={member}
          variant="select"
          checkbox={{ variant: 'circle', checked: member.id === choice, size: 18, style: $circle }}
          onPress={() => press(member.id)}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      rowHeight={48}
      extraData={choice}
    />
  );
}

const $info: TextStyle = { marginTop: 24, marginHorizontal: 16 };
const $circle: ViewStyle = { borderRadius: 9 };
