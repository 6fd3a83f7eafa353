/*
 * Searches contacts and lets the user pick one of their addresses, or add a new contact through a
 * bottom sheet. Typing in the search bar sets the query of useContactHandles, whose results fill
 * the list, while the choice itself is kept by the parent and comes back as handle. Placeholders,
 * the failure message and the list replace one another below the bar. Adding a contact goes
 * through the same callbacks as choosing one, but also moves on without a press on the button.
 */
import type { LegendListRef } from '@legendapp/list/react-native';
import { useEffect, useRef } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { useScrollDivider } from '@/design/shared/useScrollDivider';
import { Divider } from '@/design/stackSheet/Divider';
import type { SearchBarHandle } from '@/design/stackSheet/SearchBar';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ContactHandleSearchResult } from '@/model/contact';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useContactHandles } from '../../hooks/useContactHandles';
import { isEqualHandles, type SelectedContactHandle } from '../../logic/newConversation';
import { Handles } from './Handles';
import { Loader } from './Loader';
import { StartNewConversation } from './StartNewConversation';

/** In ms. Shows placeholders only after this time: most answers are faster, and the list would flicker while typing. */
const UNTIL_SLOW = 250;

type Props = {
  handle?: SelectedContactHandle;
  /**
   * Called without an argument to clear the choice.
   */
  onSelect: (handle?: SelectedContactHandle) => void;
  /**
   * The reason is given only when the step ends by adding a contact, not by the button.
   */
  onSave: (reason?: 'new-contact') => void;
  /** Whether the step is visible. Then its search field has the focus. */
  isShown: boolean;
};

/** The step that chooses the contact, with a search and a button to add a new one. */
export function ChooseHandle({ handle, onSelect, onSave, isShown }: Props) {
  const { t } = useLocalization();
  const texts = t.startConversation.createConversation.handles;
  const { height } = useWindowDimensions();
  // Added to the bottom padding of the list, or the last rows would stay behind the keyboard: a
  // window 800 high with a keyboard of 300 gives 160 + 300 = 460.
  const keyboardHeight = useKeyboardHeight();
  const { handleScroll, handleScrollEnd, opacityStyle, dividerStyle } = useScrollDivider();
  const bar = useRef<SearchBarHandle>(null);
  const list = useRef<LegendListRef>(null);
  // The list gets next only while it has rows, so reaching the end of an empty list doesn't ask
  // for another page.
  const { handles, query, setQuery, next, refresh, retry, isLoading, hasFailed } = useContactHandles();
  // The second test removes the placeholders as soon as loading ends, whatever the delayed value
  // still says. An answer after 100 ms shows none, and one after 400 ms shows them for about 150
  // ms.
  const isSlow = useDelayed(isLoading, UNTIL_SLOW) && isLoading;

  // Depends on isShown and not just on mounting, so the field gets the focus again whenever the
  // user comes back to this step.
  useEffect(() => {
    if (isShown) bar.current?.focus();
  }, [isShown]);

  const changeQuery = (text: string) => {
    // Otherwise the list would stay scrolled down, and the best matches above it out of sight.
    void list.current?.scrollToOffset({ offset: 0, animated: false });
    setQuery(text);
  };
  // Writes into the bar itself, so that the user sees the text. Setting the query alone would
  // leave the old text in the field.
  const search = (text: string) => bar.current?.setValue(text);
  // Works as a toggle: pressing the chosen address again clears it.
  const choose = (contact: ContactHandleSearchResult['contact'], found: SelectedContactHandle) => {
    haptic.light();
    // The contact travels with the handle, because Details takes the id and the name to show from
    // it.
    const candidate = { ...found, contact };
    onSelect(isEqualHandles(candidate, handle) ? undefined : candidate);
  };
  // The sheet ends in one of two ways. A new contact is selected at once and the step is finished,
  // while an address that is already taken leads back to the search.
  const addContact = () => {
    haptic.medium();
    openBottomSheet('AddContact', {
      onAdded: ({ handles: [first], username, query: address }) => {
        search(address);
        // Takes the first text that isn't empty: e-mail address, the username from the sheet, the
        // username of the handle, then the phone. With || an empty username is skipped, so a
        // contact with only a phone is shown by its phone. A contact without handles can still get
        // its name from the sheet.
        const displayName = first?.email || username || first?.username || first?.phone || '';
        onSelect({ ...first, displayName });
        // Calls onSave directly, since save tests the handle of an earlier render, which doesn't
        // yet hold the one just selected.
        onSave('new-contact');
      },
      onContactExistsError: (address) => {
        // Clears the earlier choice, so that it can't be confirmed by mistake while the search
        // shows the contact that already has this address.
        onSelect(undefined);
        search(address);
      },
    });
  };
  const save = () => {
    haptic.medium();
    // The step can't be left without a handle, even if the press gets through while the button is
    // idle.
    if (handle) onSave();
  };

  return (
    <View style={$page}>
      <StackSheet.SearchBar ref={bar} title={texts.search.placeholder()} onChange={changeQuery} />
      {isSlow && <Loader />}
      {hasFailed && <LoadFailed onRetry={retry} />}
      {!isSlow && !hasFailed && (
        <>
          <Animated.View style={opacityStyle}>
            <Divider style={dividerStyle} />
          </Animated.View>
          <RecyclingList
            ref={list}
            data={handles}
            keyExtractor={({ contact }) => contact.id}
            renderItem={({ item: { contact, handles: found }, index }) => (
              <Handles
                title={contact.displayName}
                handles={found}
                variant={index > 0 ? 'with-divider' : 'default'}
                query={query}
                onPress={(one) => choose(contact, one)}
                getCheckbox={(one) => (isEqualHandles(one, handle) ? CHECKED : undefined)}
              />
            )}
            extraData={[handle, query]}
            estimatedItemSize={93}
            ListHeaderComponent={
              <Head isEmpty={query !== '' && !isLoading && handles.length === 0} onPress={addContact} />
            }
            onEndReached={handles.length > 0 ? next : undefined}
            onScroll={handleScroll}
            onMomentumScrollEnd={handleScrollEnd}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: height / 5 + keyboardHeight }}
            renderScrollComponent={renderSheetScroll}
            onRefresh={refresh}
          />
        </>
      )}
      <StackSheet.FloatingSave
        variant="gradient"
        title={texts.select()}
        isIdle={!handle}
        isLoading={isSlow}
        onPress={save}
      />
    </View>
  );
}

/**
 * Scrolls with the list and keeps the button for a new contact in reach when nothing is found.
 * isEmpty is true only for a finished search with a query, so the message doesn't appear while
 * results are still on their way.
 */
function Head({ isEmpty, onPress }: { isEmpty: boolean; onPress: () => void }) {
  const { hint: color } = useColours();
  const { t } = useLocalization();
  return (
    <View style={$head}>
      {isEmpty && (
        <Text
          role="status"
          color={color}
          text={t.startConversation.createConversation.handles.search.empty()}
          style={$empty}
        />
      )}
      <StartNewConversation onPress={onPress} style={{ marginTop: isEmpty ? -6 : 6 }} />
    </View>
  );
}

/**
 * One shared object, so a checked row gets the same reference at each render.
 */
const CHECKED = { checked: true };
const $page: ViewStyle = { flex: 1 };
const $head: ViewStyle = { marginBottom: 12 };
/**
 * The button moves up by 6 under this text: of the 12 below the message 6 remain, the same gap
 * that the button has without a message.
 */
const $empty = { paddingHorizontal: 16, paddingVertical: 12 };
