import type { LegendListProps, LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type Ref, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { MESSAGES_LAYOUT_ANIMATION_CONFIG } from '../theme/layoutAnimations';
import type { ChatListHandle } from './chatListHandle';
import { RecyclingList, type RecyclingListProps } from './RecyclingList';

type Passed =
  | 'renderItem'
  | 'keyExtractor'
  | 'getItemType'
  | 'estimatedItemSize'
  | 'extraData'
  | 'keyboardDismissMode'
  | 'onViewableItemsChanged'
  | 'onRefresh'
  | 'canRefresh'
  | 'renderScrollComponent';

type ChatListProps<Row> = Pick<RecyclingListProps<Row>, Passed> &
  Pick<LegendListProps<Row>, 'onReady'> & {
    ref?: Ref<ChatListHandle>;
    /** Called when the user scrolls or adds an entry: from then on a list that was opened at a row must not return there. */
    onLeavePlace?: () => void;
    /** The rows, oldest first. */
    rows: readonly Row[];
    /** The index of the row that is in the middle at first. By default the list starts at its newest end. */
    openAt?: number;
    /** Show the rows at the top if they do not fill the list. */
    isTopAligned?: boolean;
    /** Shown above the oldest row. */
    OldestEnd?: ReactElement;
    /** Shown below the newest row. */
    NewestEnd?: ReactElement;
    onOldestReached?: () => void;
    /** `distance`: the distance from the newest end. */
    onDistance?: (distance: number) => void;
  };

/** In ms. The list has to draw a new entry before it can scroll to it. */
const BEFORE_SCROLL = 150;

/**
 * The list of a chat. It starts at the newest row and stays there when rows are added. If the user has scrolled up, the
 * visible rows keep their position when rows are added above or below. For another chat, give it another `key`.
 */
export function ChatList<Row>({
  ref,
  rows,
  openAt,
  isTopAligned = false,
  OldestEnd,
  NewestEnd,
  onOldestReached,
  onDistance,
  onReady,
  onLeavePlace,
  ...rest
}: ChatListProps<Row>) {
  const list = useRef<LegendListRef>(null);
  const isAtRest = useRef(openAt === undefined);
  const leavePlace = useEffectEvent(() => onLeavePlace?.());

  useImperativeHandle(ref, () => {
    const scrollToEnd = async ({ animated = true } = {}) => {
      const { contentLength, scrollLength, distanceFromEnd = 0 } = list.current?.getState() ?? {};
      // From far away, jump close to the end first and animate only the rest. Rows that were never shown have only
      // estimated heights, so the list would otherwise stop too early.
      if (animated && contentLength && scrollLength && distanceFromEnd > scrollLength)
        await list.current?.scrollToOffset({ offset: contentLength - scrollLength * 1.5, animated: false });
      await list.current?.scrollToEnd({ animated });
    };
    const prepareForLayoutAnimationRender = () => prepareLayoutAnimation(MESSAGES_LAYOUT_ANIMATION_CONFIG);
    return {
      scrollToIndex: ({ animated = true, ...target }) => {
        isAtRest.current = false;
        void list.current?.scrollToIndex({ animated, ...target });
      },
      scrollToOffset: ({ offset, animated = true }) => {
        if (offset <= 0) return void scrollToEnd({ animated });
        const state = list.current?.getState();
        if (!state) return;
        isAtRest.current = false;
        const fromStart = Math.max(0, state.contentLength - state.scrollLength - offset);
        void list.current?.scrollToOffset({ offset: fromStart, animated });
      },
      prepareForLayoutAnimationRender,
      showNewEntry: () => {
        leavePlace();
        prepareForLayoutAnimationRender();
        setTimeout(scrollToEnd, BEFORE_SCROLL);
      },
    };
  }, []);

  // Ask the list, not the scroll event: while rows are measured anew, as after turning the phone, the browser's content is
  // higher for a moment, and no event tells that this is over.
  const tellDistance = () => {
    const distance = list.current?.getState().distanceFromEnd;
    if (distance !== undefined) onDistance?.(distance);
  };

  /**
   * The list leaves its newest end if the view around it and the view below its rows grow at the same time, as happens
   * soon after opening a chat. So scroll back to the end until the user has moved or pressed the list.
   */
  const holdEnd = () => {
    const { distanceFromEnd = 0 } = list.current?.getState() ?? {};
    if (isAtRest.current && distanceFromEnd > 1) void list.current?.scrollToEnd({ animated: false });
  };
  const stopHolding = () => {
    isAtRest.current = false;
  };

  return (
    <RecyclingList
      estimatedItemSize={100}
      {...rest}
      ref={list}
      onReady={() => {
        onReady?.();
        tellDistance();
      }}
      data={rows}
      alignItemsAtEnd={!isTopAligned}
      initialScrollAtEnd={openAt === undefined}
      initialScrollIndex={openAt === undefined ? undefined : { index: openAt, viewPosition: 0.5 }}
      maintainScrollAtEnd
      maintainVisibleContentPosition={keepPlace}
      // Wrapped in views, because the list measures these elements without their margins.
      ListHeaderComponent={OldestEnd && <View>{OldestEnd}</View>}
      ListFooterComponent={NewestEnd && <View>{NewestEnd}</View>}
      onStartReached={onOldestReached}
      onUserScroll={() => {
        isAtRest.current = false;
        onLeavePlace?.();
      }}
      // The browser scrolls to what gets the focus. Keyboard users would otherwise never see the older messages.
      onFocus={stopHolding}
      // After a press the browser's keys scroll the list even if nothing in it has the focus, and so does selecting text.
      // `onUserScroll` reports neither.
      onPointerDown={stopHolding}
      onScroll={() => {
        holdEnd();
        tellDistance();
      }}
    />
  );
}

const keepPlace = { data: true, size: true };
