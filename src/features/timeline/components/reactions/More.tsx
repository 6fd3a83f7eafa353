/*
 * Draws the button for further emoji in the same frame as the reactions. A press gives haptic
 * feedback and opens the modal sheet with the reaction picker, which receives the ids of the
 * message and the conversation and the variant, and so knows what the choice is for.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { Modal } from '@/model/modal';
import { Chip } from './Chip';
import type { ReactionPlace } from './types';

/**
 * Also accepts `teamchat`, which makes the chip stand apart: smaller, and with a margin in place
 * of its border.
 */
type Props = Omit<ReactionPlace, 'variant'> & { variant: ReactionPlace['variant'] | 'teamchat' };

/** The button that opens the list of all emoji. */
export const More = deepMemo(function More({ variant, conversationId, messageId }: Props) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const openPicker = withHaptic(() =>
    openBottomSheet('Modal', { modalType: Modal.ReactionPicker, messageId, conversationId, variant }),
  );
  return (
    <Chip label={`${t.common.reactions()}: ${t.common.more()}`} isApart={variant === 'teamchat'} onPress={openPicker}>
      <icons.smilePlus size={16} color={adaptable(key, colors.text.primary, colors.lightmode.text.darkGrey)} />
    </Chip>
  );
});
