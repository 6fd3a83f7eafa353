/*
 * Shows a Menu row with the text for a new handle and an icon in the accent colour, and leaves the
 * action to the caller. The given style comes last in the list, so it can override the height,
 * background and side padding set here.
 */
import { icons } from '@/design/icons/icons';
import { Menu, type MenuProps } from '@/design/quickActions/Menu';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The row that adds a new contact to write to. */
export function StartNewConversation({ onPress, style }: Pick<MenuProps, 'onPress' | 'style'>) {
  const { accent: color } = useColours();
  const { t } = useLocalization();
  return (
    <Menu
      title={t.startConversation.createConversation.handles.new()}
      Icon={icons.messageCirclePlus}
      iconProps={{ width: 22, height: 22, color }}
      onPress={onPress}
      style={[{ height: 40, backgroundColor: colors.common.transparent, paddingHorizontal: 16 }, style]}
    />
  );
}
