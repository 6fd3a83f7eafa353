import { type ReactNode, useRef, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { HIGHLIGHT_DELAY } from '@/design/theme/constants';
import { ROW } from '../../logic/getRowHeight';
import { InboxSwipeableController } from '../../state/InboxSwipeableController';
import { getIsConversationSelected } from '../../state/selection';
import { SwipeRow } from './SwipeRow';
import { useLook } from './useLook';

type Props = {
  id: string;
  children: ReactNode;
  /** Drawn over the row, not inside it: the row is a button, and a button must not contain another one. */
  control: ReactNode;
  onPress: () => void;
  onLongPress?: () => void;
};

/** In the browser a style sheet highlights the pressed row, so that nothing has to render. */
const isLitByItself = Platform.OS === 'web';

/** The pressable frame of a conversation's row, with the divider below it. */
export function Swipeable({ id, children, control, onPress, onLongPress }: Props) {
  const look = useLook();
  const isSelected = useAppSelector((state) => getIsConversationSelected(state, id));
  const [isPressed, setIsPressed] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const press = () => {
    InboxSwipeableController.clear();
    if (!isLitByItself) timer.current = setTimeout(() => setIsPressed(true), HIGHLIGHT_DELAY);
  };
  const release = () => {
    clearTimeout(timer.current);
    setIsPressed(false);
  };
  const tap = () => {
    // Most taps end before the highlight is due. Show it now, because the conversation takes a moment to open.
    if (!isLitByItself) {
      setIsPressed(true);
      timer.current = setTimeout(release, HIGHLIGHT_DELAY);
    }
    onPress();
  };
  return (
    <SwipeRow id={id}>
      <View {...row} style={$frame}>
        <View style={look.divider} />
        <View {...light} style={[look.highlight, (isSelected || isPressed) && $lit, isSelected && $apart]} />
        <Press
          testID="CONVERSATION_CELL"
          onPress={tap}
          onLongPress={onLongPress}
          onPressIn={press}
          onPressOut={release}
          selected={isSelected || undefined}
          style={$row}
        >
          {children}
        </Press>
        {control}
      </View>
    </SwipeRow>
  );
}

/** Marks for the browser's style sheet, `browserStyles.web.ts`. */
const row = { dataSet: { row: '' } };
const light = { dataSet: { light: '' } };

const $frame: ViewStyle = { marginHorizontal: 8 };
const $row: ViewStyle = {
  flexDirection: 'row',
  gap: 10,
  paddingHorizontal: 8,
  paddingVertical: ROW.padding,
};
const $lit: ViewStyle = { opacity: 1 };
/** Leaves a gap between the highlights of two selected rows, one below the other. */
const $apart: ViewStyle = { top: 3 };
