/*
 * Draws the settings icon of the inbox header, which opens the `InboxSettings` bottom sheet. The
 * look depends on the theme, the spoken label on the language, and the place in the header on the
 * `style` of the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useLocalization } from '@/i18n/useLocalization';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { useTheme } from '../theme/useTheme';

/**
 * Built once for the module, as it needs nothing from the component, so `Press` gets the same
 * function on each render.
 */
const open = withHaptic(() => openBottomSheet('InboxSettings'));

export function InboxSettingsButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useLocalization();
  // The theme's key decides between the two colours; the last one comes from the light mode
  // palette.
  const color = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.darkGrey);
  return (
    <Press
      feedback="shrink"
      onPress={open}
      hitSlop={BIG_HIT_SLOP}
      label={t.inbox.settings.title()}
      testID="INBOX_HEADER_SETTINGS"
      style={style}
    >
      <Icon name="settings" size={26} color={color} />
    </Press>
  );
}
