/*
 * Lets the user tick members for the conversations whose ids come with the route, and stores the
 * outcome as a batch of operations. The members who may be assigned come from the store, narrowed
 * by the search text, while useAssignment keeps the draft: who is chosen, what differs and which
 * operations express the difference. A tap on a row and a removal from the chosen members both go
 * through press. Nothing is dispatched until save, which also clears the selection and may leave a
 * route that the user has lost access to.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { haptic } from '@/core/helpers/haptic';
import { isSameList } from '@/core/helpers/isSameList';
import { leaveRoute } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { getSignedInUserIds, isUserLimited } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { getSortedMembersWithInboxPermissions } from '@/core/store/team/selectors';
import { sortMembers } from '@/core/store/team/sortMembers';
import { useMembers } from '@/core/store/team/useMembers';
import { Member } from '@/design/people/Member';
import { NoMembers } from '@/design/people/NoMembers';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { MESSAGES_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { useLocalization } from '@/i18n/useLocalization';
import { BatchedOperation } from '@/model/batchedOperation';
import type { Person } from '@/model/people';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { ChosenMembers } from '../components/pickers/ChosenMembers';
import { useClearHeader } from '../components/pickers/useClearHeader';
import { useAssignment } from '../hooks/useAssignment';
import { updateAssignedMembers } from '../state/batchActions';
import { clearSelection } from '../state/selection';
import { getAssignedMembersToConversations } from '../state/selectors';

/**
 * Defined outside the component, so useAssignment gets the same function at every render.
 */
const sort = (members: Person[]) => sortMembers(members, { withSelfFirst: true });

/** Assigns members to one or several conversations. */
export default function AssignMembersScreen() {
  const { ids = [], leaving } = useRoute<RouteProp<RouteParams, 'AssignMembers'>>().params ?? {};
  const { t } = useLocalization();
  const close = useCloseOnce();
  const loads = useMembers();
  const [search, setSearch] = useState('');
  // A newly selected list that isSameList finds unchanged causes no render.
  const members = useAppSelector((state) => getSortedMembersWithInboxPermissions(state, ids), isSameList);
  // Matches are sorted again after the search, so they appear in the usual order with oneself
  // first and not by how well they match. An empty search skips both steps.
  const shown = search
    ? sortMembers(fuzzySearch(members, search, ['firstName', 'lastName']), { withSelfFirst: true })
    : members;
  // The assigned members are read with getState and not through a subscription, so this reader
  // alone does not render the screen again when the store changes.
  const { chosen, chosenIds, isChanged, operations, toggle, clear } = useAssignment(
    () => getAssignedMembersToConversations(store.getState(), ids),
    sort,
  );
  const header = useClearHeader(chosen.length === 0, clear);

  // The animation has to be prepared before toggle changes the state, because it applies to the
  // layout change that follows.
  const press = (person: Person) => {
    haptic.light();
    prepareLayoutAnimation(MESSAGES_LAYOUT_ANIMATION_CONFIG);
    toggle(person);
  };
  // The chosen members report only an id, but toggle takes the whole person. An id that is no
  // longer chosen is ignored.
  const remove = (id: string) => {
    const person = chosen.find((one) => one.id === id);
    if (person) press(person);
  };
  // The result of close is kept because leaving the route below depends on it: a press that closes
  // nothing must not navigate either.
  const save = () => {
    const isClosing = close(() => {
      haptic.medium();
      store.dispatch(updateAssignedMembers({ ids, members: operations }));
      store.dispatch(clearSelection());
    });
    const state = store.getState();
    const own = getSignedInUserIds(state);
    // With the own id "7", an operation that removes "7" counts. Adding "7" or removing "8" does
    // not.
    const isSelfRemoved = operations.some(
      ({ id, operation }) => id === own.id && operation === BatchedOperation.remove,
    );
    // Limited users lose the access with that. Left open, the conversation would tell them to ask an administrator.
    if (isClosing && leaving && isSelfRemoved && isUserLimited(state)) leaveRoute(leaving);
  };
  // A tick changes chosenIds but not the items, so the ids are passed as extraData to have the
  // rows drawn again.
  return (
    <PickerFrame
      title={t.inbox.assignMembers.title()}
      header={header}
      searchTitle={t.common.search()}
      EmptyView={<NoMembers loads={loads} />}
      items={shown}
      onSearch={setSearch}
      onRefresh={loads.refresh}
      getKey={({ id }) => id}
      renderRow={({ id, globalId = '', firstName = '', lastName = '', profilePicture }) => (
        <Member
          user={{ id, firstName, lastName, profilePicture }}
          variant="select"
          withSelfHighlight
          checkbox={{ checked: chosenIds.includes(id) }}
          onPress={() => press({ id, globalId, firstName, lastName, profilePicture })}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      rowHeight={48}
      extraData={chosenIds}
      hasSave
      saveButton={
        isChanged && <StackSheet.FloatingSave variant="gradient" title={t.inbox.assignMembers.title()} onPress={save} />
      }
    >
      <ChosenMembers members={chosen} onRemove={remove} />
    </PickerFrame>
  );
}
