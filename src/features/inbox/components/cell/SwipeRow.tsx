import { useLayoutEffect, useRef } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { isShare } from '@/core/session/shareMode';
import { useAppSelector } from '@/core/store/store';
import { InboxSwipeableController } from '../../state/InboxSwipeableController';
import { isMultiSelection } from '../../state/selection';
import { SwipeableButtons } from './SwipeableButtons';
import type { SwipeRowProps } from './SwipeRow.types';

/** Moves to the left under the finger and shows its buttons, unless conversations are being selected. */
export function SwipeRow({ id, children }: SwipeRowProps) {
  const isSelecting = useAppSelector(isMultiSelection);
  const row = useRef<SwipeableMethods>(null);
  const rowState = useRef(0);

  // The list reuses this row for another conversation, which must not show up already swiped open. The controller has to
  // forget the earlier one: it would take this row for two open ones and close it.
  useLayoutEffect(() => {
    rowState.current = 0;
    row.current?.reset();
    return () => InboxSwipeableController.remove(id);
  }, [id]);

  return (
    <ReanimatedSwipeable
      ref={row}
      testID="CONVERSATION_PREVIEW_SWIPEABLE"
      enabled={!isSelecting && !isShare}
      overshootRight={false}
      renderRightActions={(_progress, _translation, { close }) => <SwipeableButtons id={id} dismiss={close} />}
      onSwipeableWillOpen={() => {
        rowState.current = -1;
        // Do not register earlier: the touch that begins a swipe empties the controller.
        InboxSwipeableController.add({
          [id]: {
            close: () => row.current?.close(),
            get rowState() {
              return rowState.current;
            },
          },
        });
        InboxSwipeableController.onOpen(id);
      }}
      onSwipeableWillClose={() => {
        rowState.current = 0;
        InboxSwipeableController.remove(id);
      }}
    >
      {children}
    </ReanimatedSwipeable>
  );
}
