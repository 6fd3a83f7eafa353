/*
 * Shows the default quick reactions as round buttons, followed by one that leads to the full
 * picker. Both paths pass on the same `target`, which says which message is meant. A quick
 * reaction first closes the sheet and then calls the function that `reactionHandlers` holds for
 * the variant; the last button replaces the sheet with the picker modal. The handler must be
 * registered before a reaction is pressed, or the press only closes the sheet.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { replaceToBottomSheet } from '@/core/navigation/navigationService';
import { useLocalization } from '@/i18n/useLocalization';
import { Modal } from '@/model/modal';
import { DEFAULT_V2_QUICK_REACTIONS } from '@/model/reactions';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { useSheet } from '../sheet/sheetContext';
import { normalize } from '../text/screen';
import { Text } from '../text/Text';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { ACTIVE_SCALE } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useTheme } from '../theme/useTheme';
import { reactionHandlers } from './reactionHandlers';
import type { ReactionTarget } from './types';

/** The row of quick reactions above a message's actions. The last button opens all emoji. */
export const QuickSelect = deepMemo(function QuickSelect({
  conversationId,
  messageId,
  variant = 'notes',
}: ReactionTarget) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const sheet = useSheet();
  const navigation = useNavigation();
  // Holds the variant after its default is applied: if none was given, handler and picker both get
  // 'notes'.
  const target = { conversationId, messageId, variant };

  const react = (emoji: string) => {
    // The result of `close()` is the guard: without a truthy one, the reaction is not applied.
    if (sheet.close()) reactionHandlers[variant]?.(emoji, target);
  };
  const openPicker = () => {
    // Must come before the vibration and the navigation. Otherwise a press while the sheet is
    // closing, or after another screen has taken the focus, would still open the picker.
    if (sheet.isClosing() || !navigation.isFocused()) return;
    haptic.medium();
    replaceToBottomSheet('Modal', { modalType: Modal.ReactionPicker, ...target });
  };

  return (
    <View style={$row}>
      {DEFAULT_V2_QUICK_REACTIONS.map((emoji) => (
        <RoundReaction key={emoji} label={emoji} onPress={() => react(emoji)}>
          <Text text={emoji} style={$emoji} />
        </RoundReaction>
      ))}
      <RoundReaction label={t.common.more()} onPress={openPicker}>
        <icons.smilePlus
          width={28}
          height={28}
          color={adaptable(key, colors.text.primary, colors.lightmode.text.grey)}
        />
      </RoundReaction>
    </View>
  );
});

type RoundProps = { label: string; onPress: () => void; children: ReactNode };

function RoundReaction({ label, onPress, children }: RoundProps) {
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark230, colors.greyscale.grey950);
  return (
    <Press
      feedback="shrink"
      activeScale={ACTIVE_SCALE}
      label={label}
      onPress={onPress}
      style={[$round, { backgroundColor }]}
    >
      {children}
    </Press>
  );
}

/** Limited to 60, because on tablets the sheet is narrower than the screen and larger buttons would not fit. */
const SIZE = Math.min(normalize(50), 60);
const $row: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  paddingHorizontal: 16,
  marginVertical: 16,
};
/**
 * The radius of 52 exceeds half of the largest size, 60 / 2 = 30, so the buttons are circles at
 * any `SIZE`.
 */
const $round: ViewStyle = {
  width: SIZE,
  height: SIZE,
  borderRadius: 52,
  alignItems: 'center',
  justifyContent: 'center',
};
const $emoji: TextStyle = { fontSize: 20, lineHeight: 26 };
