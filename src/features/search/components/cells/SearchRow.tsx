import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { RowPress } from '@/design/buttons/RowPress';
import { Loading } from '@/design/sheet/Loading';

type Props = {
  Avatar: ReactNode;
  Name: ReactNode;
  /** The second line. */
  children: ReactNode;
  /** Shown at the right end of the row. */
  End?: ReactNode;
  /** True after a press, until the result can be opened. */
  isLoading?: boolean;
  onPress: () => void;
  testID?: string;
};

/** The layout of a result's row: a picture and two lines. */
export const SearchRow = ({ Avatar, Name, children, End, isLoading, onPress, testID = 'SEARCH_RESULT' }: Props) => (
  <RowPress testID={testID} onPress={onPress} style={$row}>
    {Avatar}
    <View style={$texts}>
      {Name}
      <View style={$line}>{children}</View>
    </View>
    {End}
    {isLoading && <Loading size="small" color="transparent" />}
  </RowPress>
);

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 56, gap: 12, paddingHorizontal: 8 };
const $texts: ViewStyle = { flex: 1, minWidth: 0, gap: 2 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 };
