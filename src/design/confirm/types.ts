import type { CorvalineButtonProps } from '../buttons/CorvalineButton';
import type { TextProps } from '../text/Text';

export type ConfirmParams = {
  titleProps?: Partial<TextProps>;
  descriptionProps?: Partial<TextProps>;
  buttonProps?: Partial<CorvalineButtonProps>;
  /** `closed` resolves when the sheet has closed. */
  onConfirmed?: (closed: Promise<void>) => unknown;
};

/** The sheet stays open until the promise of `onConfirmed` has resolved. */
export type AsyncConfirmParams = Omit<ConfirmParams, 'onConfirmed'> & { onConfirmed?: () => unknown };
