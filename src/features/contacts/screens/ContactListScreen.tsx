/*
 * Lets the user tick contact lists and hands the ticked ids to the screen that opened the picker;
 * it sends nothing to the platform itself. `ids` are the ticks, `known` the lists on which they
 * were last based, and `saved` the lists the store has now. When `saved` moves away from `known`,
 * the difference is applied to both, so the user's own unsaved ticks survive.
 */
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import { useDelayed } from '@/core/helpers/useDelayed';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { PickerFrame } from '@/design/select/PickerFrame';
import { SingleSelectOption } from '@/design/select/SingleSelectOption';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { MESSAGES_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useContactLists } from '../hooks/contactLoaders';
import { getContactListOperations } from '../logic/getContactListOperations';
import { getQueriedContactList } from '../state/getQueriedContactList';
import { getContactById } from '../state/selectors';

/** Chooses the lists of the workspace to which a contact belongs. */
export default function ContactListScreen() {
  const { t } = useLocalization();
  const texts = t.contactProfile.contactList.updateContact;
  const close = useCloseOnce();
  const { selectedLists = [], contactId, onSelect } = useOpeningParams<'ContactList'>();
  const [ids, setIds] = useState(selectedLists);
  // Undefined as long as the store has no lists for the contact; `known` then stands in and the
  // ticks stay as they are. The ids are mapped outside the selector, because a new array from the
  // selector would cause needless renders.
  const saved = useAppSelector((state) => getContactById(state, contactId)?.lists)?.map(({ id }) => id);
  const [known, setKnown] = useState(selectedLists);
  // An earlier choice can be refused while the picker is open, or a colleague changes the lists. The ticks follow.
  const { add, remove } = getContactListOperations({ current: saved ?? known, previous: known });
  // Sets state during rendering, so React renders again at once with the new ticks. This ends
  // because `known` then matches `saved`; without `setKnown` it would repeat endlessly.
  if (add.length + remove.length > 0) {
    // With `known` [a, b], `saved` [b, c] and ticks [a, b, d], c is added and a removed, which
    // gives [b, d, c]. The added ids are filtered out first, so a list the user had already ticked
    // does not appear twice.
    const follow = (list: string[]) => [...list.filter((id) => ![...add, ...remove].includes(id)), ...add];
    setKnown(follow);
    setIds(follow);
  }
  const [search, setSearch] = useState('');
  const query = useDelayed(search);
  const lists = useAppSelector((state) => getQueriedContactList(state, query));
  const { isLoading, hasFailed, refresh, retry } = useContactLists();

  const press = (id: string) => {
    haptic.light();
    // Has to come before the state changes, as it applies to the next change of the layout.
    prepareLayoutAnimation(MESSAGES_LAYOUT_ANIMATION_CONFIG);
    setIds((current) => toggle(current, id));
  };
  // Hands over all ticked ids, not the changes. The opener compares them with the lists of the
  // contact.
  const save = () => close(withHaptic(() => onSelect?.({ ids })));
  // The button to save is there only while the ticks differ from `known`. `extraData` is needed
  // because a tick changes `ids` but not `items`. The row height of 48 is stated twice and must be
  // the same in both places.
  return (
    <PickerFrame
      title={texts.title()}
      searchTitle={texts.search()}
      EmptyView={<ListStandIn isError={hasFailed} isLoading={isLoading} emptyTexts={texts.empty} onRetry={retry} />}
      items={lists}
      onSearch={setSearch}
      onRefresh={refresh}
      getKey={({ id }) => id}
      rowHeight={48}
      extraData={ids}
      renderRow={({ id, name }) => (
        <SingleSelectOption
          title={name}
          variant={ListMenuVariants.SELECT}
          checkbox={{ checked: ids.includes(id) }}
          onPress={() => press(id)}
          style={{ height: 48, marginTop: 0, paddingHorizontal: 16 }}
        />
      )}
      hasSave
      saveButton={
        !isEqual(ids, known) && <StackSheet.FloatingSave variant="gradient" title={texts.save()} onPress={save} />
      }
    />
  );
}
