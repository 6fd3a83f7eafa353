import type { CorvalineButtonProps } from '../buttons/CorvalineButton';
import type { TextProps } from '../text/Text';

export type ConfirmParams = {
  titleProps?: Partial<TextProps>;
  descriptionProps?: Partial<TextProps>;
  buttonProps?: Partial<CorvalineButtonProps>;
  onConfirmed?: () => unknown;
};
