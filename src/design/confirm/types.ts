import type { CorvalineButtonProps } from '../buttons/CorvalineButton';
import type { TextProps } from '../text/Text';

export type ConfirmParams = {
  titleProps?: Partial<TextProps>;
  descriptionProps?: Partial<TextProps>;
  buttonProps?: Partial<CorvalineButtonProps>;
  /** `closed` settles once the sheet is gone. */
  onConfirmed?: (closed: Promise<void>) => unknown;
};

/** Its sheet stays until the confirmation has worked. */
export type AsyncConfirmParams = Omit<ConfirmParams, 'onConfirmed'> & { onConfirmed?: () => unknown };
