/*
 * Puts the name of a channel into an option row, with the channel's type translated to a
 * conversation type for the row. Variant, checkbox and press handler are passed through unchanged.
 */
import type { ViewStyle } from 'react-native';
import type { CheckboxProps } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { getConversationType } from '../../logic/newConversation';
import { OptionRow } from './OptionRow';

type Props = {
  title: string;
  /** The platform's name for the type of the channel. */
  type: string;
  variant: 'default' | 'existing';
  checkbox?: CheckboxProps;
  onPress: () => void;
  /**
   * Without access the row is disabled and also faint, so the user sees why a press does nothing.
   */
  hasAccess: boolean;
};

/** The row of a channel for the new conversation. */
export function Entrypoint({ title, type, hasAccess, ...row }: Props) {
  const color = useColours().ink;
  return (
    <OptionRow {...row} type={getConversationType(type)} disabled={!hasAccess} style={[$row, !hasAccess && $faint]}>
      <Text numberOfLines={1} color={color} text={title} />
    </OptionRow>
  );
}

/**
 * Sets the channels further in than the inbox name above them, which has a padding of 16.
 */
const $row: ViewStyle = { marginHorizontal: 25 };
const $faint: ViewStyle = { opacity: 0.56 };
