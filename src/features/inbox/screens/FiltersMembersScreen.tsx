/*
 * Lets the user tick the members whose conversations the inbox should show, and returns their ids
 * and names through onSelect. The draft holds ids only; the people shown as chosen are looked up
 * from it among the loaded members. Rows and chosen members toggle through the same press
 * function, and save reports the draft while the screen closes.
 */
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { useAppSelector } from '@/core/store/store';
import { getSortedMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { Member } from '@/design/people/Member';
import { NoMembers } from '@/design/people/NoMembers';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { MESSAGES_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { ChosenMembers } from '../components/pickers/ChosenMembers';

export default function FiltersMembersScreen() {
  const { t } = useLocalization();
  const close = useCloseOnce();
  const loads = useMembers();
  const members = useAppSelector(getSortedMembers);
  const { selectedMembers = [], onSelect } = useOpeningParams<'FiltersMembers'>();
  const [ids, setIds] = useState(selectedMembers);
  // A colleague who was deleted is not in the list below: this is the only place to untick them. Until the members have
  // loaded, nobody is known to be deleted.
  const unknown = { firstName: t.common.unknownName(), lastName: undefined };
  // An empty array makes flatMap drop the id. With the ids a and x, and only a among the members,
  // the result is a and an unknown x. With no members yet it is empty, though both ids stay in the
  // draft.
  const chosen = ids.flatMap(
    (id) => members.find((member) => member.id === id) ?? (members.length > 0 ? { id, ...unknown } : []),
  );

  // Used for adding and for removing: an id in the draft is taken out, another one is put in. The
  // animation is prepared first, so that it covers the layout change caused by the new ids.
  const press = (id: string) => {
    haptic.light();
    prepareLayoutAnimation(MESSAGES_LAYOUT_ANIMATION_CONFIG);
    setIds((current) => toggle(current, id));
  };
  // Once the members have loaded, chosen has one entry for each id in the same order, so ids and
  // names match by position. A deleted colleague is reported with the unknown name.
  const save = () =>
    close(() => {
      haptic.medium();
      onSelect?.({ ids, names: chosen.map(({ firstName, lastName }) => getNameString(t, firstName, lastName)) });
    });
  // Given searchKeys, the frame can search the items by itself, so no search text is kept here.
  // The ids are passed as extraData because a tick leaves the items unchanged.
  return (
    <PickerFrame
      title={t.inbox.filters.byAssignStatus.title()}
      header={{ BackIcon: StackSheet.Back }}
      searchTitle={t.common.search()}
      EmptyView={<NoMembers loads={loads} />}
      items={members}
      searchKeys={['firstName', 'lastName']}
      onRefresh={loads.refresh}
      getKey={({ id }) => id}
      renderRow={(member) => (
        <Member
          user={member}
          variant="select"
          checkbox={{ checked: ids.includes(member.id) }}
          onPress={() => press(member.id)}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      rowHeight={48}
      extraData={ids}
      hasSave
      saveButton={
        !isEqual(ids, selectedMembers) && (
          <StackSheet.FloatingSave variant="gradient" title={t.common.choose()} onPress={save} />
        )
      }
    >
      <ChosenMembers members={chosen} onRemove={press} />
    </PickerFrame>
  );
}
