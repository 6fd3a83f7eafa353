/*
 * Provides a row for choosing an inbox and, apart from it, the chip for inboxes without access.
 * The caller joins the two by passing the chip as the row's `chip`, which also switches the title
 * to a narrower layout.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { icons } from '@/design/icons/icons';
import type { MenuProps } from '@/design/quickActions/Menu';
import { SingleSelectOption } from '@/design/select/SingleSelectOption';
import type { ChipProps } from '@/design/shared/Chip';
import { Divider } from '@/design/stackSheet/Divider';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';

/** The chip that marks an inbox to which the user has no access. */
export function getNoAccessChip(): ChipProps {
  // Reads the theme without a hook, so this also works outside a component. It does not subscribe
  // either: after a change of theme or language the chip has to be built again.
  const { key } = useThemeStore.getState();
  const color = adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey);
  return {
    title: getTranslator().inbox.moveToInbox.noAccess(),
    Icon: <Icon name="lock" size={12} color={color} />,
    style: { backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey950), paddingLeft: 6 },
    textStyle: { color },
  };
}

/**
 * The omitted props are set by `Inbox` itself, after the spread, so a caller cannot override them.
 */
type Props = Omit<MenuProps, 'Icon' | 'style' | 'titleStyle'> & {
  /** Draws a line above the row. */
  isSeparated?: boolean;
};

export function Inbox({ isSeparated, ...row }: Props) {
  return (
    <>
      {isSeparated && <Divider style={$divider} />}
      <SingleSelectOption {...row} Icon={icons.inbox} style={$row} titleStyle={row.chip && $shortTitle} />
    </>
  );
}

const $row: ViewStyle = { paddingHorizontal: 16 };
/**
 * The row has no top margin, so these 8 points appear only together with the line.
 */
const $divider: ViewStyle = { height: 1, marginTop: 8, marginHorizontal: 16 };
/** Keeps the chip directly behind the name. */
const $shortTitle: TextStyle = { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' };
