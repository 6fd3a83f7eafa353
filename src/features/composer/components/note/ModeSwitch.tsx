/*
 * Draws the labelled button and the divider behind it. The mode is not kept here: `isNote` comes
 * from the parent, which has to change it in `onPress`. Without `onPress` the button is disabled.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { ControllerVerticalDivider } from '@/design/composer/ControllerVerticalDivider';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The button that switches between a message to the customer and a note. It shows the mode to which it switches. */
export function ModeSwitch({ isNote, onPress }: { isNote: boolean; onPress?: () => void }) {
  const { hint: plain } = useColours();
  const { t } = useLocalization();
  const texts = t.conversation.controller;
  // The colour belongs to the present mode, while icon and text belong to the other. In a note the
  // button thus shows the chat icon and text in the note's dark colour.
  const color = isNote ? colors.note.darkest : plain;
  return (
    <>
      <ControllerAction
        variant="icon-text"
        keepsFocus
        disabled={!onPress}
        Icon={isNote ? CONTROLLER_ICONS.chat : CONTROLLER_ICONS.note}
        size={22}
        iconColor={color}
        textProps={{ text: isNote ? texts.chat() : texts.note(), color }}
        onPress={withHaptic(onPress)}
      />
      <ControllerVerticalDivider preset={isNote ? 'note' : 'chat'} />
    </>
  );
}
