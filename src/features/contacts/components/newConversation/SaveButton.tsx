import type { TextStyle, ViewStyle } from 'react-native';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

type Props = {
  title: string;
  onPress: () => void;
  isLoading?: boolean;
  /** Something has to be chosen first. */
  isIdle?: boolean;
  variant?: 'default' | 'gradient';
};

/** Leads on to the next step. */
export function SaveButton({ isIdle = false, ...rest }: Props) {
  const { key } = useTheme();
  const $idle: ViewStyle = { backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey910) };
  const $idleTitle: TextStyle = { color: adaptable(key, colors.lunar.dark500, colors.lightmode.text.lightGrey) };
  return <StackSheet.FloatingSave {...rest} buttonStyle={isIdle && $idle} titleStyle={isIdle && $idleTitle} />;
}
