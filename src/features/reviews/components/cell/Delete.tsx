/*
 * Shows a red-flag style action, an icon with a label, that starts the deletion of a review. A
 * press only hands the id to `confirmReviewDeletion`; nothing is removed from the store here.
 */
import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useLocalization } from '@/i18n/useLocalization';
import { confirmReviewDeletion } from '../../actions/deletions';

export function Delete({ id }: { id: string }) {
  const { t } = useLocalization();
  const color = colors.lunar.alert;
  return (
    <Press feedback="dim" hitSlop={MEDIUM_HIT_SLOP} onPress={() => confirmReviewDeletion(id)} style={$delete}>
      <Icon name="trash2" size={18} color={color} />
      <Text text={t.common.delete()} weight="medium" color={color} style={text.reviewComment} />
    </Press>
  );
}

/**
 * `alignSelf` keeps the pressable area as wide as its content, so a tap on the empty space beside
 * it does not start a deletion.
 */
const $delete: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 6,
  marginTop: 12,
};
