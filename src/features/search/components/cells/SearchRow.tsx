import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Loading } from '@/design/sheet/Loading';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

type Props = {
  Avatar: ReactNode;
  Name: ReactNode;
  /** The second line. */
  children: ReactNode;
  /** The way to what the row leads to is being looked up. */
  isLoading?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** The frame of a result: a picture and two lines. */
export function SearchRow({ Avatar, Name, children, isLoading, onPress, testID = 'SEARCH_RESULT' }: Props) {
  const { key } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const backgroundColor = adaptable(key, colors.lunar.dark130, '#F1F2F3');
  return (
    <Press
      {...row}
      testID={testID}
      onPress={onPress}
      // The browser lights the row by itself.
      onPressIn={Platform.OS === 'web' ? undefined : () => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={$row}
    >
      <View {...light} style={[$light, { backgroundColor }, isPressed && $lit]} />
      {Avatar}
      <View style={$texts}>
        {Name}
        <View style={$line}>{children}</View>
      </View>
      {isLoading && <Loading size="small" color="transparent" />}
    </Press>
  );
}

const row: object = { dataSet: { row: '' } };
const light: object = { dataSet: { light: '' } };

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 56, gap: 12, paddingHorizontal: 8 };
const $light: ViewStyle = { ...StyleSheet.absoluteFill, borderRadius: borders.base, opacity: 0 };
const $lit: ViewStyle = { opacity: 1 };
const $texts: ViewStyle = { flex: 1, minWidth: 0, gap: 2 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 };
