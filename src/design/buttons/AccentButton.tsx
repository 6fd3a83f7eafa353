/*
 * Gives `CorvalineButton` the accent colours and label style, and swaps both colours for muted
 * ones while it is disabled.
 */
import type { TextStyle } from 'react-native';
import { $presets } from '../text/presets';
import { weights } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { CorvalineButton, type CorvalineButtonProps } from './CorvalineButton';

/**
 * The two custom styles are left out because the values set here, after the spread props, would
 * replace them.
 */
type Props = Omit<CorvalineButtonProps, 'customContainerStyle' | 'customTextStyle' | 'styled'>;

/** The main button of a form: it saves or sends. */
export function AccentButton(props: Props) {
  const { accent, line, faintest } = useColours();
  return (
    <CorvalineButton
      {...props}
      customContainerStyle={{ backgroundColor: props.disabled ? line : accent }}
      customTextStyle={[$label, props.disabled && { color: faintest }]}
    />
  );
}

const $label: TextStyle = { ...$presets.Body, fontWeight: weights.semiBold };
