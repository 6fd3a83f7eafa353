/*
 * Holds two small parts of a review card: a badge for private reviews and a button that starts a
 * deletion. They share no state. Both take their texts from the localization, while the badge also
 * follows the theme and the button has a fixed alert colour.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { confirmReviewDeletion } from '../../actions/confirmDeletion';

/** Marks a review that only the workspace can see. */
export function Private() {
  const { key } = useTheme();
  const { softInk: color } = useColours();
  const { t } = useLocalization();
  const backgroundColor = adaptable(key, colors.lunar.dark150, colors.greyscale.grey950);
  return (
    <View style={[$badge, { backgroundColor }]}>
      <Icon name="eyeOff" size={16} color={color} />
      <Text
        text={t.reviews.private()}
        numberOfLines={1}
        adjustsFontSizeToFit
        color={color}
        style={[text.label, $fit]}
      />
    </View>
  );
}

/** The delete button. `isOpen`: the review has its own screen, which has to close then. */
export function Delete({ id, isOpen }: { id: string; isOpen: boolean }) {
  const { t } = useLocalization();
  const color = colors.lunar.alert;
  return (
    <Press feedback="dim" hitSlop={MEDIUM_HIT_SLOP} onPress={() => confirmReviewDeletion(id, isOpen)} style={$delete}>
      <Icon name="trash2" size={18} color={color} />
      <Text text={t.common.delete()} weight="medium" color={color} style={text.reviewComment} />
    </Press>
  );
}

/**
 * The badge is as wide as its content, but at most as wide as its parent.
 */
const $badge: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  maxWidth: '100%',
  gap: 6,
  marginTop: 8,
  paddingVertical: 4,
  paddingHorizontal: 8,
  borderRadius: borders.base,
};
/**
 * Without shrinking, the text would keep its full width and overflow the badge.
 */
const $fit: TextStyle = { flexShrink: 1 };
const $delete: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 6,
  marginTop: 12,
};
