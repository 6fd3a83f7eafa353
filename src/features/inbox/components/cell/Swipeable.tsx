import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { getIsConversationSelected } from '../../state/selection';

type Props = { id?: string; children?: ReactNode; onPress?: () => void; onLongPress?: () => void };

const isBrowser = Platform.OS === 'web';

/** The frame of a conversation's row: takes the press, shows it, and closes with a line. */
export function Swipeable({ id = '', children, onPress, onLongPress }: Props) {
  const { key } = useTheme();
  const isSelected = useAppSelector((state) => getIsConversationSelected(state, id));
  const [isPressed, setIsPressed] = useState(false);
  const $line = { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930) };
  const $light = {
    backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey950),
    ...((isSelected || isPressed) && { opacity: 1 }),
  };
  return (
    <Press
      {...row}
      testID="CONVERSATION_CELL"
      onPress={onPress}
      onLongPress={onLongPress}
      // The browser lights the row by itself, without waiting for the app.
      onPressIn={isBrowser ? undefined : () => setIsPressed(true)}
      onPressOut={isBrowser ? undefined : () => setIsPressed(false)}
      selected={isSelected || undefined}
      style={$row}
    >
      <View style={[$divider, $line]} />
      <View {...light} style={[$highlight, $light]} />
      {children}
    </Press>
  );
}

const row: object = { dataSet: { row: '' } };
const light: object = { dataSet: { light: '' } };

const $row: ViewStyle = { marginHorizontal: 8, paddingVertical: 14, paddingHorizontal: 8 };
const $divider: ViewStyle = { position: 'absolute', left: 8, right: 8, bottom: 0, height: 1 };
/** Covers the line. */
const $highlight: ViewStyle = { ...StyleSheet.absoluteFill, borderRadius: borders.md, opacity: 0 };
