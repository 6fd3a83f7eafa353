import type { LegendListProps, LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { MESSAGES_LAYOUT_ANIMATION_CONFIG } from '../theme/layoutAnimations';
import type { ChatListHandle } from './chatListHandle';
import { RecyclingList, type RecyclingListProps } from './RecyclingList';

type Passed =
  | 'renderItem'
  | 'keyExtractor'
  | 'getItemType'
  | 'extraData'
  | 'onViewableItemsChanged'
  | 'refreshControl'
  | 'renderScrollComponent';

export type ChatListProps<Row> = Pick<RecyclingListProps<Row>, Passed> &
  Pick<LegendListProps<Row>, 'onReady' | 'onUserScroll'> & {
    ref?: Ref<ChatListHandle>;
    /** Oldest first. */
    rows: readonly Row[];
    /** The row to open at, in the middle. Without one the list opens at its newest end. */
    openAt?: number;
    /** Rows that do not fill the list stand at its top. */
    isTopAligned?: boolean;
    /** Above the oldest row. */
    OldestEnd?: ReactElement;
    /** Below the newest row. */
    NewestEnd?: ReactElement;
    onOldestReached?: () => void;
    /** `distance`: from the newest end. */
    onDistance?: (distance: number) => void;
  };

const getDistance = ({ contentSize, layoutMeasurement, contentOffset }: NativeScrollEvent) =>
  Math.max(0, contentSize.height - layoutMeasurement.height - contentOffset.y);

/**
 * The list of a chat: it opens at the newest row and follows it, and whatever comes in above or below leaves the row
 * that is being read where it is. Give it another `key` for another chat.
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
  onUserScroll,
  ...rest
}: ChatListProps<Row>) {
  const list = useRef<LegendListRef>(null);
  const isAtRest = useRef(openAt === undefined);

  useImperativeHandle(ref, () => {
    const scrollToEnd = async ({ animated = true } = {}) => {
      const { contentLength, scrollLength, distanceFromEnd = 0 } = list.current?.getState() ?? {};
      // From afar only the last bit is a glide. Rows that were not measured yet would pass by, and with their real
      // heights the list would come to rest too early.
      if (animated && contentLength && scrollLength && distanceFromEnd > scrollLength)
        await list.current?.scrollToOffset({ offset: contentLength - scrollLength * 1.5, animated: false });
      await list.current?.scrollToEnd({ animated });
    };
    return {
      scrollToEnd,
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
      prepareForLayoutAnimationRender: () => prepareLayoutAnimation(MESSAGES_LAYOUT_ANIMATION_CONFIG),
    };
  }, []);

  const tellPlace = () => {
    onReady?.();
    const distance = list.current?.getState().distanceFromEnd;
    if (distance !== undefined) onDistance?.(distance);
  };

  /**
   * The list loses its newest end when the view around it and what stands below the rows grow at the same moment, as they
   * do soon after a chat has opened. Until somebody moves it, it has no business elsewhere.
   */
  const holdEnd = () => {
    const { distanceFromEnd = 0 } = list.current?.getState() ?? {};
    if (isAtRest.current && distanceFromEnd > 1) void list.current?.scrollToEnd({ animated: false });
  };

  return (
    <RecyclingList
      {...rest}
      ref={list}
      onReady={tellPlace}
      data={rows}
      estimatedItemSize={100}
      alignItemsAtEnd={!isTopAligned}
      initialScrollAtEnd={openAt === undefined}
      initialScrollIndex={openAt === undefined ? undefined : { index: openAt, viewPosition: 0.5 }}
      maintainScrollAtEnd
      maintainVisibleContentPosition={keepPlace}
      // In views of their own: the list would measure them without their margins.
      ListHeaderComponent={OldestEnd && <View>{OldestEnd}</View>}
      ListFooterComponent={NewestEnd && <View>{NewestEnd}</View>}
      onStartReached={onOldestReached}
      onUserScroll={() => {
        isAtRest.current = false;
        onUserScroll?.();
      }}
      onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        holdEnd();
        onDistance?.(getDistance(nativeEvent));
      }}
    />
  );
}

const keepPlace = { data: true, size: true };
