/*
 * Passes its props on to the floating save button of the sheet and, while idle, adds muted
 * colours. Being idle changes only the look: onPress is still handed over, so the caller must
 * handle a press without a choice.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useColours } from '@/design/theme/useColours';

type Props = {
  title: string;
  onPress: () => void;
  isLoading?: boolean;
  /** True until something is chosen. */
  isIdle?: boolean;
  variant?: 'default' | 'gradient';
};

/** The button to the next step. */
export function SaveButton({ isIdle = false, ...rest }: Props) {
  const { faintest, line } = useColours();
  const $idle: ViewStyle = { backgroundColor: line };
  const $idleTitle: TextStyle = { color: faintest };
  return <StackSheet.FloatingSave {...rest} buttonStyle={isIdle && $idle} titleStyle={isIdle && $idleTitle} />;
}
