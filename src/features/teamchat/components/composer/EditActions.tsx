import type { ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { RoundButton } from '@/design/composer/RoundButton';
import { icons } from '@/design/icons/icons';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useLocalization } from '@/i18n/useLocalization';

/** The buttons of a composer while a message is edited. Without `onSave` the save button is disabled. */
export function EditActions({ onCancel, onSave }: { onCancel: () => void; onSave?: () => void }) {
  const { t } = useLocalization();
  const { cancel, save } = t.teamChat.groupInfo;
  return (
    <>
      <RoundButton
        label={cancel()}
        keepsFocus
        hitSlop={MEDIUM_HIT_SLOP}
        onPress={withHaptic(onCancel, 'light')}
        style={$first}
      >
        <icons.x size={18} color={colors.greyscale.white} />
      </RoundButton>
      <RoundButton
        label={save()}
        keepsFocus
        disabled={!onSave}
        // The default area reaches over the edge of the cancel button.
        hitSlop={MEDIUM_HIT_SLOP}
        onPress={onSave}
        style={[$save, !onSave && $inert]}
      >
        <icons.check size={18} color={colors.greyscale.white} />
      </RoundButton>
    </>
  );
}

const $first: ViewStyle = { marginLeft: 'auto' };
const $save: ViewStyle = { backgroundColor: colors.common.primary };
const $inert: ViewStyle = { opacity: 0.5 };
