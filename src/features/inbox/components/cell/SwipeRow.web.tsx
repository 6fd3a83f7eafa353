import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';
import { isShare } from '@/core/session/shareMode';
import { store } from '@/core/store/store';
import { InboxSwipeableController, type SwipeableRow } from '../../state/InboxSwipeableController';
import { isMultiSelection } from '../../state/selection';
import { getConversationStatus } from '../../state/selectors';
import { listenToSwipe } from './listenToSwipe';
import { getButtonsWidth, SwipeableButtons } from './SwipeableButtons';
import type { SwipeRowProps } from './SwipeRow.types';

/**
 * Moves to the left under finger or mouse and shows its buttons. It uses plain browser events: the gesture library
 * would make the first download larger and each row slower to draw while scrolling.
 */
export function SwipeRow({ id, children }: SwipeRowProps) {
  const row = useRef<HostInstance>(null);
  /**
   * The buttons exist only while they are visible; otherwise the keyboard and screen readers would reach hidden ones.
   */
  const [swipedId, setSwipedId] = useState<string>();
  const swipe = useRef<ReturnType<typeof listenToSwipe>>(null);

  const canSwipe = useEffectEvent(() => !isShare && !isMultiSelection(store.getState()));
  const getWidth = useEffectEvent(() => getButtonsWidth(getConversationStatus(store.getState(), id)));
  const begin = useEffectEvent(() => setSwipedId(id));
  const willOpen = useEffectEvent((handle: SwipeableRow) => {
    // Do not register earlier: the touch that begins a swipe empties the controller.
    InboxSwipeableController.add({ [id]: handle });
    InboxSwipeableController.onOpen(id);
  });
  const willClose = useEffectEvent(() => InboxSwipeableController.remove(id));
  const clear = useEffectEvent(() => setSwipedId(undefined));
  useLayoutEffect(() => {
    // In the browser the reference is the HTML element, which its type does not say.
    const listener = listenToSwipe(row.current as unknown as HTMLElement, {
      canSwipe: () => canSwipe(),
      getWidth: () => getWidth(),
      onBegin: () => begin(),
      onWillOpen: (handle) => willOpen(handle),
      onWillClose: () => willClose(),
      onClosed: () => clear(),
    });
    swipe.current = listener;
    return () => listener.stop();
  }, []);
  // The list reuses this row for another conversation, which must not show up already swiped open. The controller has to
  // forget the earlier one: it would take this row for two open ones and close it.
  useLayoutEffect(() => {
    swipe.current?.reset();
    return () => InboxSwipeableController.remove(id);
  }, [id]);

  return (
    <View {...panning} ref={row} testID="CONVERSATION_PREVIEW_SWIPEABLE">
      {children}
      {swipedId === id && (
        <View style={$buttons}>
          <SwipeableButtons id={id} dismiss={() => swipe.current?.close()} />
        </View>
      )}
    </View>
  );
}

/** The browser then scrolls only up and down, and leaves moves to the side to the row. */
const panning = { dataSet: { pan: 'y' } };

const $buttons: ViewStyle = { position: 'absolute', left: '100%', top: 0, bottom: 0 };
