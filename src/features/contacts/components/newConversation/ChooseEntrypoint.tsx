/*
 * Lists the inboxes with their channels and lets the user pick one, then confirm it with the
 * floating button. The selection belongs to the parent: a press calls onSelect, and the new
 * entrypoint comes back as a prop that decides the checked row and whether the button is idle. The
 * loaded channels arrive from the parent too, and a failed load replaces the whole list with a way
 * to retry.
 */
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { useEntrypoints } from '../../hooks/useEntrypoints';
import {
  isEqualEntrypoints,
  isUserHasExistingConversation,
  type SelectedContactHandle,
  type SelectedEntrypoint,
} from '../../logic/newConversation';
import { Entrypoints } from './Entrypoints';
import { ExistingConversationBanner } from './ExistingConversationBanner';

type Props = {
  handle?: SelectedContactHandle;
  /**
   * Also given to the list as extraData, since the rows must render again when the choice changes
   * while the list of inboxes stays the same.
   */
  entrypoint?: SelectedEntrypoint;
  /** The channels that can reach the contact's address. */
  loads: ReturnType<typeof useEntrypoints>;
  /**
   * Called without an argument to clear the choice.
   */
  onSelect: (entrypoint?: SelectedEntrypoint) => void;
  onSave: () => void;
};

/** The step that chooses the channel, from the inboxes that can reach the contact. */
export function ChooseEntrypoint({ handle, entrypoint, loads, onSelect, onSave }: Props) {
  const { t } = useLocalization();
  const { hint } = useColours();
  // A fifth of the window is added below the rows, so that the last ones can scroll clear of the
  // floating button: 160 on a window 800 high.
  const { height } = useWindowDimensions();
  const { entrypoints, isLoading, hasFailed, refresh, retry } = loads;
  const texts = t.startConversation.createConversation;

  // Works as a toggle: pressing the chosen channel again clears it, and pressing another one
  // replaces it. The candidate carries its inbox as parent, which the next step needs for the
  // inbox id and name.
  const choose = (candidate: SelectedEntrypoint) => {
    haptic.light();
    onSelect(isEqualEntrypoints(candidate, entrypoint) ? undefined : candidate);
  };
  const save = () => {
    haptic.medium();
    // The step can't be left without a channel, even if the press gets through while the button is
    // idle.
    if (entrypoint) onSave();
  };
  // The text for an empty list depends on whether the chosen handle has an id. It is held back
  // while loading, when an empty list doesn't yet mean that there is nothing.
  const nothing = handle?.id ? t.createConversationDialog.noConversations() : texts.handles.empty();
  return (
    <View style={$page}>
      {hasFailed ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <RecyclingList
          data={entrypoints}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <Entrypoints
              title={item.name}
              channels={item.channels}
              hasAccess={item.userHasAccess}
              variant={index > 0 ? 'with-divider' : 'default'}
              onPress={(channel) => choose({ ...channel, parent: item })}
              getCheckbox={(channel) => (isEqualEntrypoints(channel, entrypoint) ? CHECKED : undefined)}
            />
          )}
          extraData={entrypoint}
          estimatedItemSize={111}
          ListHeaderComponent={
            isUserHasExistingConversation(entrypoints) ? <ExistingConversationBanner containerStyle={$banner} /> : null
          }
          ListEmptyComponent={
            isLoading ? null : <Text role="status" align="center" color={hint} text={nothing} style={$nothing} />
          }
          contentContainerStyle={{ paddingTop: 16, paddingBottom: height / 5 }}
          renderScrollComponent={renderSheetScroll}
          onRefresh={refresh}
        />
      )}
      <StackSheet.FloatingSave
        variant="gradient"
        title={texts.entryPoints.select()}
        isIdle={!entrypoint}
        isLoading={isLoading}
        onPress={save}
      />
    </View>
  );
}

/**
 * One shared object, so a checked row gets the same reference at each render.
 */
const CHECKED = { checked: true };
const $page: ViewStyle = { flex: 1 };
const $banner: ViewStyle = { marginHorizontal: 16, marginBottom: 16 };
const $nothing = { marginTop: 40, marginHorizontal: 32 };
