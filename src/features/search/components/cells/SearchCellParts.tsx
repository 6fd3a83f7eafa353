import { useContext } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { useAppSelector } from '@/core/store/store';
import { Avatar } from '@/design/people/Avatar';
import { Channel } from '@/design/shared/Channel';
import { Marked } from '@/design/text/Marked';
import { Text } from '@/design/text/Text';
import { text as styles } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { Media } from '@/features/media/components/Media';
import { TeamchatOverview } from '@/features/teamchat/components/overview/TeamchatOverview';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials } from '@/model/names';
import { AdvancedSearchDataTypes, type SearchResultElement } from '@/model/search';
import { getSearchQuery } from '../../state/search';
import { SearchKeyContext } from '../SearchKeyContext';

const useFaint = () => useColours().hint;

/** Shown instead of an empty text, which would have no height. */
const BLANK = ' ';

/** `withHighlight` marks the searched words. */
type MarkedProps = { withHighlight?: boolean };

function useWanted(withHighlight: boolean) {
  const key = useContext(SearchKeyContext);
  const query = useAppSelector((state) => getSearchQuery(state, key));
  return withHighlight ? [query] : [];
}

function Name({ name, withHighlight = true }: MarkedProps & { name?: string }) {
  const color = useColours().ink;
  const wanted = useWanted(withHighlight);
  return <Marked preset="Body mb" weight="medium" text={name || BLANK} wanted={wanted} color={color} />;
}

function Message({ message, withHighlight = true }: MarkedProps & { message?: string }) {
  const wanted = useWanted(withHighlight);
  return (
    <Marked text={message || BLANK} wanted={wanted} color={useFaint()} style={[styles.searchCellMessage, $fill]} />
  );
}

function Type({ title }: { title?: string }) {
  return <Text numberOfLines={1} text={title || BLANK} color={useFaint()} style={[styles.searchCellType, $fill]} />;
}

/** The time if it was today, else the date. */
function Timestamp({ date }: { date?: string }) {
  const color = useFaint();
  const text = useTimeText(() => (date ? new CorvalineDate(date).formatForSearch() : ''));
  return date ? <Text numberOfLines={1} text={text} color={color} style={styles.searchTimestamp} /> : null;
}

type Variant = SearchResultElement['type'];
type CSAvatarProps = { variant: Variant; type?: string; contentType?: string };

/** The icon of an inbox result: that of the channel, of the file type or of a note. */
function CSAvatar({ variant, type, contentType }: CSAvatarProps) {
  if (variant === AdvancedSearchDataTypes.CSMessage) return <Channel type={type} size={SIZE} />;
  const isNote = variant === AdvancedSearchDataTypes.CSNote;
  return <Media contentType={isNote ? 'note' : contentType} size={SIZE} style={$round} />;
}

type TCAvatarProps = { variant: Variant; groupType?: string; contentType?: string };

/** The icon of a team-chat result: that of the group or of the file type. */
function TCAvatar({ variant, groupType, contentType }: TCAvatarProps) {
  const { key } = useTheme();
  const { surface: backgroundColor } = useColours();
  if (variant !== AdvancedSearchDataTypes.TCGroup)
    return <Media contentType={contentType} size={SIZE} style={$round} />;
  return (
    <View style={[$tile, { backgroundColor }]}>
      <TeamchatOverview type={groupType} color={adaptable(key, colors.lunar.dark500, colors.greyscale.grey530)} />
    </View>
  );
}

/** Marks a public group that the user has not joined. */
function Join() {
  const { t } = useLocalization();
  const color = useColours().accent;
  return <Text numberOfLines={1} weight="semiBold" text={t.teamChat.newChatModal.join()} color={color} />;
}

type UserProps = { profileImageUrl?: string; firstName?: string; lastName?: string };

function User({ profileImageUrl, firstName, lastName }: UserProps) {
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark230, colors.lightmode.text.lightGrey);
  return (
    <Avatar
      size={SIZE}
      url={profileImageUrl}
      initials={getInitials(firstName, lastName)}
      style={{ backgroundColor }}
      textStyle={$initials}
    />
  );
}

/** The parts of a result's row. */
export const SearchCellParts = { Name, Message, Type, Timestamp, CSAvatar, TCAvatar, User, Join };

const SIZE = 32;
const $fill: TextStyle = { flex: 1 };
const $round: ViewStyle = { borderRadius: SIZE / 2 };
const $tile: ViewStyle = {
  width: SIZE,
  height: SIZE,
  borderRadius: borders.base,
  alignItems: 'center',
  justifyContent: 'center',
};
const $initials: TextStyle = { fontSize: 14 };
