import type { TextStyle, ViewStyle } from 'react-native';
import type { ChipProps } from '@/design/chip/Chip';
import { Icon } from '@/design/icons/Icon';
import { icons } from '@/design/icons/icons';
import type { MenuProps } from '@/design/quickActions/Menu';
import { SingleSelectOption } from '@/design/select/SingleSelectOption';
import { Divider } from '@/design/stackSheet/Divider';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';

/** Follows the name of an inbox that the user may not look into. */
export function getNoAccessChip(): ChipProps {
  const { key } = useThemeStore.getState();
  const color = adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey);
  return {
    title: getTranslator().inbox.moveToInbox.noAccess(),
    Icon: <Icon name="lock" size={12} color={color} />,
    style: { backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey950), paddingLeft: 6 },
    textStyle: { color },
  };
}

type Props = Omit<MenuProps, 'Icon' | 'style' | 'titleStyle'> & {
  /** A line above sets it off from the rows before. */
  isSeparated?: boolean;
};

/** The row of an inbox. */
export function Inbox({ isSeparated, ...row }: Props) {
  return (
    <>
      {isSeparated && <Divider style={$divider} />}
      <SingleSelectOption {...row} Icon={icons.inbox} style={$row} titleStyle={row.chip && $shortTitle} />
    </>
  );
}

const $row: ViewStyle = { paddingHorizontal: 16 };
const $divider: ViewStyle = { height: 1, marginTop: 8, marginHorizontal: 16 };
/** The chip stands right behind the name. */
const $shortTitle: TextStyle = { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' };
