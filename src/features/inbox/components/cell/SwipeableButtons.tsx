/*
 * Draws the buttons beside a swiped row and carries out what they do. The status in the store
 * decides whether the done button is there, and `getButtonsWidth` asks the same question, so that
 * the distance a browser row slides matches what is drawn. Both press handlers close the row
 * through `dismiss`, which the row itself passes in.
 */
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { store, useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import type { ConversationStatusValue } from '@/model/conversation';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { openConversationMenu } from '../../actions/openConversationMenu';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../../logic/listSettings';
import { updateConversationStatus } from '../../state/batchActions';
import { InboxListRefs } from '../../state/InboxListRefs';
import { rowDeparture } from '../../state/rowDeparture';
import { getConversationStatus, getInboxConversationById } from '../../state/selectors';

/**
 * In pixels, for each button: a row with both buttons opens by 176, a row with one by 88.
 */
const WIDTH = 88;
/**
 * Used for the width and for drawing alike. If the two tests differed, a browser row would stop
 * short of a button or uncover an empty strip.
 */
const canBeDone = (status: ConversationStatusValue) => !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status);

/** In the browser a row opens only this far, so every button below must be counted here. */
export const getButtonsWidth = (status: ConversationStatusValue) => (canBeDone(status) ? 2 * WIDTH : WIDTH);

/**
 * Reads the conversation at the moment of the press, and does nothing if the store no longer has
 * it.
 */
function toggleDone(id: string) {
  const conversation = getInboxConversationById(store.getState(), id);
  if (!conversation) return;
  // A conversation without a status counts as open, so the press marks it as done.
  const { status = 'OPEN' } = conversation;
  // Has to come before the dispatch, which changes the list. It is skipped when no list is
  // registered for the current status.
  if (InboxListRefs.get(status)) prepareLayoutAnimation();
  haptic.medium();
  // Only "DONE" leads back to "OPEN"; every other status becomes "DONE".
  const next = status === 'DONE' ? 'OPEN' : 'DONE';
  // Announced before the dispatch, so that the departure is already expected when the store
  // changes.
  rowDeparture.expect(id);
  void store.dispatch(updateConversationStatus({ ids: [id], status: next }));
}

/** The buttons that a swipe on a conversation's row uncovers. */
export function SwipeableButtons({ id, dismiss }: { id: string; dismiss: () => void }) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { accent } = useColours();
  const labels = useControlLabels();
  const status = useAppSelector((state) => getConversationStatus(state, id));
  const isDone = status === 'DONE';
  const { done, open } = t.inbox.quickActions.horizontal;

  const pressDone = () => {
    toggleDone(id);
    dismiss();
  };
  // Closes the row before it asks for the menu, and leaves the status alone.
  const pressMore = () => {
    haptic.medium();
    dismiss();
    void openConversationMenu(id);
  };
  const $done = { backgroundColor: accent };
  const $more = { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey780) };
  return (
    <View style={$row}>
      {canBeDone(status) && (
        <Press label={isDone ? open() : done()} onPress={pressDone} style={[$button, $done]}>
          <Icon name={isDone ? 'undo2' : 'circleCheck'} size={24} color={colors.text.primary} />
        </Press>
      )}
      <Press label={labels.more} onPress={pressMore} style={[$button, $more]}>
        <Icon name="ellipsis" size={24} color={colors.text.primary} />
      </Press>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', height: '100%' };
/**
 * The width has to stay `WIDTH`, because `getButtonsWidth` calculates with it.
 */
const $button: ViewStyle = { width: WIDTH, height: '100%', alignItems: 'center', justifyContent: 'center' };
