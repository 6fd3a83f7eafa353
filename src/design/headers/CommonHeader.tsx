/*
 * Draws an opaque header in the normal flow of the screen, with the status bar's inset as padding
 * on top. Its height follows from the title's line and the row's padding, unlike the blurred
 * header, which has a computed one.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { HeaderTitle } from './HeaderTitle';

/**
 * A null or missing title is drawn as empty text, so the arrow stays usable while a title is still
 * unknown.
 */
export type CommonHeaderProps = { title?: string | null };

/** A title and an arrow that leads back one screen. */
export function CommonHeader({ title }: CommonHeaderProps) {
  const leave = useLeaveRoute();
  const { top } = useSafeAreaInsets();
  const { key } = useTheme();
  const { ground: backgroundColor, ink: color } = useColours();
  const labels = useControlLabels();
  // This line's colour is not taken from useColours but picked from two fixed ones by the theme's
  // key.
  const borderBottomColor = adaptable(key, colors.border.email, colors.greyscale.grey930);
  return (
    <View style={[$bar, { paddingTop: top, backgroundColor, borderBottomColor }]}>
      <View style={$row}>
        <Press onPress={leave} hitSlop={BIG_HIT_SLOP} label={labels.back} style={$back}>
          <Icon name="chevronLeft" size={20} color={color} />
        </Press>
        <HeaderTitle text={title ?? ''} numberOfLines={1} style={[text.commonHeaderTitle, $title, { color }]} />
      </View>
    </View>
  );
}

const $bar: ViewStyle = { borderBottomWidth: 1 };
/**
 * The centring applies to the absolute button as well, which sets no top of its own and adds
 * nothing to the row's height.
 */
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 };
/** The button lies over the title's row, so that the title is centred on the screen. */
const $back: ViewStyle = { position: 'absolute', left: 12, zIndex: 1 };
/**
 * The arrow covers 12 to 32 from the left, so a padding of 40 leaves 8 free before a long title.
 * The same padding on the right keeps the centre in the middle.
 */
const $title: TextStyle = { flex: 1, textAlign: 'center', paddingHorizontal: 40 };
