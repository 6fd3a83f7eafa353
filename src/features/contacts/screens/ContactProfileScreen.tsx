/*
 * Brings together what is known about a contact: name, lists, pinned attributes, running
 * workflows, conversations and menus. The loading hooks report their state here, while the contact
 * itself is read from the store, so changes made elsewhere show up too. Each time the screen gets
 * the focus, the details are loaded again after a delay. A failed load replaces the middle part
 * with a retry and leaves the header and the menus in place.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { store, useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { Category } from '@/design/inputs/Category';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { Menu, type MenuProps } from '@/design/quickActions/Menu';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { ActiveWorkflows } from '@/features/workflows/components/ActiveWorkflows';
import { useWorkflowRuns } from '@/features/workflows/hooks/useWorkflowRuns';
import { useLocalization } from '@/i18n/useLocalization';
import { byName } from '@/model/byName';
import { updateContactLists } from '../actions/updateContactLists';
import { ContactProfile } from '../components/profile/ContactProfile';
import { PinnedAttributes } from '../components/profile/PinnedAttributes';
import { ContactConversations } from '../components/recent/ContactConversations';
import { InputField } from '../components/shared/InputField';
import { useAttributeDetails, useContactAttributes, useContactDetails, useContactLists } from '../hooks/contactLoaders';
import { useContactProfileActions, useContactProfileOptions } from '../hooks/contactProfileMenus';
import { getContactProfileHeaderHelpers } from '../logic/getContactProfileHeaderHelpers';
import { getContactById } from '../state/selectors';

/**
 * In ms. Waits for the end of the screen's animation, and until the platform has stored a change made on another
 * screen.
 */
const RELOAD_DELAY = 1500;

/** The profile of a contact, opened from a conversation. */
export default function ContactProfileScreen() {
  const { contactId, conversationId } = useRoute<RouteProp<RouteParams, 'ContactProfile'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile;
  const leave = useLeaveRoute();
  const stored = useAppSelector((state) => getContactById(state, contactId));
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  // The contact of the conversation gives the header a name before the full contact has loaded.
  // Lists and recent conversations are read from `stored` alone.
  const contact = stored ?? conversation?.contact;

  // Called just to load the lists of the workspace, which the picker reads from the store.
  useContactLists();
  const values = useAttributeDetails(contactId);
  const attributes = useContactAttributes();
  const details = useContactDetails(contactId);
  const runs = useWorkflowRuns(contactId);
  // Sees the `details` of the latest render although the callback below never changes. A plain
  // function captured there would keep the loading state of the first render.
  const reload = useEffectEvent(() => {
    // A refresh would cancel a slow first load, and the profile would fill even later.
    if (!details.isLoading) void details.refreshSilently();
  });
  // Getting the focus back counts too, for example after a screen opened from here has closed.
  useFocusEffect(
    // `useFocusEffect` runs again for every new function, so it must stay the same.
    useCallback(() => {
      // Not cleared when the screen is left, because the conversation shows the contact too.
      setTimeout(() => reload(), RELOAD_DELAY);
    }, []),
  );
  // Starts the four loads side by side and waits for none, so a slow one does not hold up the
  // others.
  const refresh = () => {
    void values.refresh();
    void attributes.refreshSilently();
    void details.refreshSilently();
    runs.refresh();
  };
  // One button stands for several loads, so it calls `retry` on all four without asking which one
  // failed.
  const retry = () => {
    for (const loads of [details, values, attributes, runs]) void loads.retry();
  };

  const { options, pendingWorkflows } = useContactProfileOptions();
  const actions = useContactProfileActions();
  const { name, initials } = getContactProfileHeaderHelpers(t, contact, conversation);
  // `toSorted` sorts a copy. Sorting in place would change the array in the store.
  const lists = stored?.lists?.toSorted(byName) ?? [];
  // `getIds` reads the store at the time of the call, not the lists of the last render. It runs
  // once for the first ticks and again when the choice arrives. Say the picker opened with [a], a
  // was then refused, and the user ticked b: [b] is compared with [], so b is added. Compared with
  // the old [a], it would also ask to remove a.
  const chooseLists = () => {
    const getIds = () => getContactById(store.getState(), contactId)?.lists?.map(({ id }) => id) ?? [];
    openBottomSheet('ContactList', {
      selectedLists: getIds(),
      contactId,
      // Compare with the present lists: an earlier choice may have been refused while the picker was open.
      onSelect: ({ ids }) => updateContactLists({ current: ids, previous: getIds(), id: contactId }),
    });
  };

  // Initials are passed only if the contact has a first or last name. The runs have their own
  // retry, shown only if none were ever loaded: when a later refresh fails, the workflows already
  // on screen stay.
  return (
    <StackSheet.Container>
      <StackSheet.Header title={texts.profile.title()} BackIcon={StackSheet.Exit} onBackPress={leave} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={$content}
        refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
      >
        <ContactProfile name={name} initials={contact?.firstName || contact?.lastName ? initials : ''} />
        <Divider />
        {details.hasFailed || values.hasFailed || attributes.hasFailed ? (
          <LoadFailed onRetry={retry} />
        ) : (
          <>
            {/* Until the contact has loaded, the picker would show that it is in none of the lists. */}
            <Press onPress={chooseLists} disabled={details.isLoading}>
              <InputField title={texts.contactList.title()} placeholder={t.common.choose()} lists={lists} />
            </Press>
            <PinnedAttributes id={contactId} conversationId={conversationId} />
            {runs.isError && !runs.isLoaded ? (
              <LoadFailed onRetry={runs.retry} />
            ) : (
              <ActiveWorkflows workflows={pendingWorkflows} />
            )}
            <ContactConversations conversations={stored?.recentConversations} />
          </>
        )}
        <Divider />
        <MenuSection title={texts.profile.options()} rows={options} />
        <MenuSection title={texts.profile.actions()} rows={actions} />
      </ScrollView>
    </StackSheet.Container>
  );
}

/**
 * The title is the key of a row, so titles within one section must differ.
 */
const MenuSection = ({ title, rows }: { title: string; rows: MenuProps[] }) => (
  <View>
    <Category title={title} />
    {rows.map((row) => (
      <Menu key={row.title} {...row} />
    ))}
  </View>
);

const $content: ViewStyle = { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 60, gap: 20 };
