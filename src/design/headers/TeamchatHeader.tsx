/*
 * Draws the header of a team chat: back button, picture and name of the chat, and a menu button. A
 * placeholder stands in for picture and name until the chat has loaded, while the buttons already
 * work. The title and the menu button share one handler, so both lead to whatever the caller opens
 * in `onHeaderPress`. The way back depends on how the chat was opened.
 */
import { Platform, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import { useControlLabels } from '@/i18n/controlLabels';
import { dismissKeyboard } from '@/platform/keyboard';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { MEDIUM_HIT_SLOP, SUPER_BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { HeaderLoader } from './HeaderLoader';
import { TEAMCHAT_CHAT_V2_HEADER_HEIGHT } from './headerHeights';
import { TeamchatHeaderParts, type TeamchatPartner } from './TeamchatHeaderParts';

type TeamchatHeaderProps = {
  /** Undefined until the chat has loaded. */
  name?: string;
  /**
   * `TeamchatHeaderParts.Icon` compares it with the type for groups, which get no picture. Any
   * other value, undefined included, is treated as a direct chat.
   */
  type?: string;
  /**
   * The other person in a direct chat. It may be missing; the picture then has neither a URL nor
   * names for initials.
   */
  member?: TeamchatPartner;
  /** The chat was opened from a search result, to which "back" returns. */
  isNestedChat?: boolean;
  /**
   * Called for a press on the title and on the menu button, also while the chat is still loading.
   */
  onHeaderPress?: () => void;
};

export const TeamchatHeader = deepMemo(function TeamchatHeader({
  name,
  type,
  member,
  isNestedChat = false,
  onHeaderPress,
}: TeamchatHeaderProps) {
  const { ground, ink: color, surface } = useColours();
  const { top } = useSafeAreaInsets();
  const labels = useControlLabels();
  const leave = useLeaveRoute();
  // The padding lies inside the fixed height of `$bar`. On iOS with an inset of 47, for example,
  // 110 - 47 - 1 for the border leaves 62 for the row.
  const $look = { paddingTop: top, backgroundColor: ground, borderColor: surface };
  // A nested chat goes back to the route below it, the search. Any other chat goes to the overview
  // by name, so it gets there whatever lies below it in the stack. `leave` also covers a quick
  // second press, which must not take the search away too.
  const back = () =>
    isNestedChat ? leave() : navigate('Main', { screen: 'Team Chat', params: { screen: 'Overview' } });
  // Closes the keyboard first, so that it does not stay open over what the caller shows. Without
  // `onHeaderPress` a press still does this and gives the haptic.
  const press = () => {
    dismissKeyboard();
    haptic.light();
    onHeaderPress?.();
  };
  // The placeholder depends on `name === undefined` and not on a falsy name: a loaded chat with an
  // empty name shows its picture and an empty title. The title's touch area does not reach out to
  // the left, where the back button has a large one of its own.
  return (
    <View style={[$bar, $look]}>
      <View style={$row}>
        <Press onPress={back} hitSlop={SUPER_BIG_HIT_SLOP} label={labels.back}>
          <icons.chevronLeft width={20} height={20} color={color} />
        </Press>
        <Press onPress={press} hitSlop={{ ...MEDIUM_HIT_SLOP, left: 0 }} style={$title}>
          {name === undefined ? (
            <HeaderLoader />
          ) : (
            <>
              <TeamchatHeaderParts.Icon type={type} member={member} />
              <Text text={name} numberOfLines={1} style={[text.teamchatHeaderTitle, $name, { color }]} />
            </>
          )}
        </Press>
        <TeamchatHeaderParts.ActionButton onPress={press} />
      </View>
    </View>
  );
});

/**
 * The height is the shared constant, so that other code can reckon with it. It includes the safe
 * area and the border.
 */
const $bar: ViewStyle = { height: TEAMCHAT_CHAT_V2_HEADER_HEIGHT, borderBottomWidth: 1 };
const $row: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 };
/**
 * Takes the width between the two buttons, so that the whole stretch reacts to a press and not
 * just the letters.
 */
const $title: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 };
/**
 * Fills what the picture leaves, so a long name is cut off before the menu button. The weight is
 * semi-bold on iOS and bold on other platforms, and it replaces that of the shared text style.
 */
const $name: TextStyle = {
  flex: 1,
  fontWeight: Platform.OS === 'ios' ? typography.weights.semiBold : typography.weights.bold,
};
