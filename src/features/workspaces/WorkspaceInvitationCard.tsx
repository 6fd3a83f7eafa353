/*
 * Draws an invitation to a workspace with a button to reject and one to accept it. One inner
 * component does the whole layout and gets its colours as a palette; the two exported components
 * differ only in how they choose that palette. Presses are passed straight to the callbacks and
 * nothing is remembered here, so the card stays until the parent stops drawing it.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { $presets } from '@/design/text/presets';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { WorkspaceLogo } from './WorkspaceLogo';

type Props = {
  workspaceName: string;
  membersCount: number;
  logoUrl?: string;
  onAcceptClick: () => void;
  onRejectClick: () => void;
};

/**
 * Colours by role, and some have two uses. `edge` is the border of the card and of the reject
 * button, `title` also colours the label of that button, and `accent` is both the fill and the
 * border of the accept button.
 */
type Paint = { fill: string; edge: string; title: string; detail: string; accent: string };

const light: Paint = {
  fill: colors.greyscale.white,
  edge: colors.greyscale.grey930,
  title: colors.lightmode.text.black,
  detail: colors.lightmode.text.grey,
  accent: colors.primary.primary560,
};
const dark: Paint = {
  fill: colors.lunar.dark130,
  edge: colors.lunar.dark230,
  title: colors.text.primary,
  detail: colors.lunar.dark740,
  accent: colors.primary.blue480,
};

/**
 * Takes the palette as a prop and does not ask for the theme itself. Otherwise the card for
 * `ManageWorkspaces` would turn dark with the rest of the app.
 */
function InvitationCard({ paint, ...props }: Props & { paint: Paint }) {
  const { t } = useLocalization();
  const { workspaceName, membersCount, logoUrl, onAcceptClick, onRejectClick } = props;
  const { fill, edge, title, detail, accent } = paint;
  return (
    <View style={[$card, { backgroundColor: fill, borderColor: edge }]}>
      <WorkspaceLogo name={workspaceName} logoUrl={logoUrl} />
      <View style={$content}>
        <Text preset="Body mb" weight="semiBold" numberOfLines={1} text={workspaceName} color={title} />
        <Text
          preset="Text xs"
          weight="regular"
          numberOfLines={1}
          text={t.workspaceCard.members(membersCount)}
          color={detail}
        />
        <View style={$buttons}>
          <CorvalineButton
            style={$button}
            customContainerStyle={[$shape, { backgroundColor: 'transparent', borderColor: edge }]}
            customTextStyle={[$label, { color: title }]}
            label={t.manageWorkspaces.rejectWorkspaceInvite()}
            onPressed={onRejectClick}
          />
          <CorvalineButton
            style={$button}
            customContainerStyle={[$shape, { backgroundColor: accent, borderColor: accent }]}
            customTextStyle={$label}
            label={t.manageWorkspaces.acceptWorkspaceInvite()}
            onPressed={onAcceptClick}
          />
        </View>
      </View>
    </View>
  );
}

/** For `ManageWorkspaces`, which always has light colours. */
export const WorkspaceInvitationCard = (props: Props) => <InvitationCard {...props} paint={light} />;

/**
 * Follows the theme. It picks one of two constant palettes as a whole, so light and dark colours
 * cannot mix in one card.
 */
export function ThemedWorkspaceInvitationCard(props: Props) {
  return <InvitationCard {...props} paint={adaptable(useTheme().key, dark, light)} />;
}

/**
 * Has no fixed height, unlike the card of a joined workspace, because the buttons need room below
 * the texts.
 */
const $card: ViewStyle = { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1, borderRadius: borders.lg };
const $content: ViewStyle = { flex: 1, gap: 2 };
/**
 * The margin adds to the gap of `$content`: 2 + 12 puts the buttons 14 below the number of
 * members.
 */
const $buttons: ViewStyle = { flexDirection: 'row', gap: 11, marginTop: 12 };
/**
 * Both buttons share the row equally whatever their labels: in a width of 251 each gets (251 - 11)
 * / 2 = 120.
 */
const $button: ViewStyle = { flex: 1 };
/** Both buttons have a border. Otherwise the outlined one would be wider. */
const $shape: ViewStyle = { height: 40, borderWidth: 1 };
/**
 * The reject button adds a colour after this style, the accept button does not.
 */
const $label: TextStyle = { ...$presets['Text sm'], fontWeight: weights.semiBold };
