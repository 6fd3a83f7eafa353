import { withHaptic } from '@/core/helpers/withHaptic';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { ControllerVerticalDivider } from '@/design/composer/ControllerVerticalDivider';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Changes between writing to the customer and writing to the colleagues. It names where it leads. */
export function ModeSwitch({ isNote, onPress }: { isNote: boolean; onPress?: () => void }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const texts = t.conversation.controller;
  const plain = adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey);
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
