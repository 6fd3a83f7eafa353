/*
 * Shows how many conversations are selected, between two controls that both end the selection: an
 * arrow on the left and the word for "cancel" on the right. The selection itself belongs to the
 * caller, which passes the count in and clears the selection in `onCancel`.
 */
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { Text } from '../text/Text';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { MultipleSelectionConfig } from '../theme/layoutAnimations';
import { useColours } from '../theme/useColours';

type Props = {
  /**
   * Goes through the translation, which receives the number and returns the whole phrase.
   */
  count: number;
  /**
   * Has to end the selection in the caller's state; the header adds the haptic and the animation
   * before it calls this.
   */
  onCancel: () => void;
};

/** Replaces the inbox header while conversations are selected. */
export function MultiSelectionHeader({ count, onCancel }: Props) {
  const { t } = useLocalization();
  const { accent, ink } = useColours();
  // Shared by the arrow and the text button, so that both feel the same and end the selection in
  // the same way.
  const cancel = () => {
    haptic.medium();
    // Comes before `onCancel`: a layout animation has to be set up before the change that it
    // animates. After it, the header and the rows could jump to their new places.
    prepareLayoutAnimation(MultipleSelectionConfig);
    onCancel();
  };
  return (
    <View testID="MULTI_SELECTION_HEADER" style={$row}>
      <Press feedback="dim" onPress={cancel} hitSlop={MEDIUM_HIT_SLOP} isHidden>
        <icons.arrowLeft width={20} height={20} color={ink} />
      </Press>
      <Text
        role="status"
        text={t.inbox.multipleSelectionCount(count)}
        preset="Body"
        weight="semiBold"
        numberOfLines={1}
        color={ink}
        style={$count}
      />
      <Press feedback="dim" onPress={cancel} hitSlop={MEDIUM_HIT_SLOP} testID="MULTI_SELECTION_HEADER_CANCEL">
        <Text text={t.common.cancel()} preset="Body" weight="medium" numberOfLines={1} color={accent} />
      </Press>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', width: '100%', paddingHorizontal: 16 };
/**
 * Fills the space between the two controls, which keeps them at the edges whatever the length of
 * the count.
 */
const $count = { flex: 1, marginHorizontal: 16 };
