/*
 * Draws a full-height page: a scrolling part with the greeting, the invitations and the joined
 * workspaces, and a log-out button below it that stays in view. The lists and callbacks come in as
 * props, while the unread count of each joined workspace is read from the store beside its card.
 * Presses go back out through the callbacks, with the id of the invitation or workspace already
 * filled in. The page keeps no state of its own, so an answered invitation stays until the parent
 * passes a list without it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/store';
import { getWorkspaceUnreadCount } from '@/core/unread/selectors';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { $presets } from '@/design/text/presets';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useLocalization } from '@/i18n/useLocalization';
import type { UserWorkspace, WorkspaceInvite } from '@/model/people';
import type { IdentityUser } from '@/platform/identityTokens';
import { Greeting } from './Greeting';
import { WorkspaceCard } from './WorkspaceCard';
import { WorkspaceInvitationCard } from './WorkspaceInvitationCard';

type Props = {
  /**
   * Null is allowed: `Greeting` then draws its texts without a name or an address.
   */
  user: IdentityUser | null;
  workspaces: UserWorkspace[];
  workspaceInvites: WorkspaceInvite[];
  /** The invitations could not be loaded. Shown only to users without a workspace: they need one to go on. */
  hasFailed: boolean;
  /**
   * Gets the id of the invitation, not that of the workspace it is for. The same goes for the
   * rejection.
   */
  onAcceptInvitationClick: (id: string) => void;
  onRejectInvitationClick: (id: string) => void;
  onEnterWorkspaceClick: (workspaceId: string) => void;
  /**
   * Serves both the pull on the list and the retry button of the error.
   */
  onRefresh: () => void;
  onLogoutClick: () => void;
};

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={$section}>
      <Text role="heading" preset="Body mb" weight="semiBold" text={title} color={colors.lightmode.text.black} />
      {children}
    </View>
  );
}

/**
 * The count is left out because `JoinedWorkspace` finds it itself. The id is added because the
 * card does not take one.
 */
type CardProps = Omit<ComponentProps<typeof WorkspaceCard>, 'unreadEntitiesCount'> & { workspaceId: string };

function JoinedWorkspace({ workspaceId, ...props }: CardProps) {
  // This has to be a component of its own: a hook cannot be called in the `map` of
  // `ManageWorkspaces`, where the number of calls would change with the number of workspaces.
  const count = useAppSelector((state) => getWorkspaceUnreadCount(state, workspaceId));
  return <WorkspaceCard {...props} unreadEntitiesCount={count} />;
}

/** Lists the user's workspaces and invitations. Always in light colours, like the login screen before it. */
export function ManageWorkspaces({
  user,
  workspaces,
  workspaceInvites,
  hasFailed,
  onRefresh,
  onLogoutClick,
  ...rest
}: Props) {
  const { t } = useLocalization();
  // Below the button there is at least 20 of space: an inset of 0 becomes 20, an inset of 34 stays
  // 34.
  const { top, bottom } = useSafeAreaInsets();
  // A section without entries is left out together with its heading. With both lists empty and no
  // failure, just the greeting and the log-out button remain.
  return (
    <View style={[$screen, { paddingTop: top, paddingBottom: Math.max(bottom, 20) }]}>
      <ScrollView
        style={$scroll}
        contentContainerStyle={$sections}
        showsVerticalScrollIndicator={false}
        refreshControl={<ThemedRefreshControl onRefresh={onRefresh} isAlwaysLight />}
      >
        {/* Scrolls too: above the list it would leave no room for the workspaces in a phone's browser held sideways. */}
        <Greeting user={user} />
        {hasFailed && workspaces.length === 0 && <LoadFailed onRetry={onRefresh} isAlwaysLight />}
        {workspaceInvites.length > 0 && (
          <Section title={t.manageWorkspaces.workspaceInvites()}>
            {workspaceInvites.map(({ id, logoUrl, workspace }) => (
              <WorkspaceInvitationCard
                key={id}
                workspaceName={workspace.name}
                membersCount={workspace.membersCount}
                logoUrl={logoUrl}
                onAcceptClick={() => rest.onAcceptInvitationClick(id)}
                onRejectClick={() => rest.onRejectInvitationClick(id)}
              />
            ))}
          </Section>
        )}
        {workspaces.length > 0 && (
          <Section title={t.manageWorkspaces.joinedWorkspaces()}>
            {workspaces.map(({ workspaceId, name, membersCount, logoUrl }) => (
              <JoinedWorkspace
                key={workspaceId}
                workspaceId={workspaceId}
                workspaceName={name}
                membersCount={membersCount}
                logoUrl={logoUrl}
                onEnterWorkspaceClick={() => rest.onEnterWorkspaceClick(workspaceId)}
              />
            ))}
          </Section>
        )}
      </ScrollView>
      <CorvalineButton
        label={t.manageWorkspaces.logout()}
        onPressed={onLogoutClick}
        customContainerStyle={$logout}
        customTextStyle={$logoutLabel}
      />
    </View>
  );
}

const $screen: ViewStyle = { flex: 1, paddingHorizontal: 24, backgroundColor: colors.greyscale.white };
/**
 * Takes the height that the log-out button leaves, which keeps the button at the bottom even when
 * the lists are short.
 */
const $scroll: ViewStyle = { flex: 1 };
const $sections: ViewStyle = { gap: 24, paddingBottom: 8 };
const $section: ViewStyle = { gap: 8 };
const $logout: ViewStyle = { backgroundColor: 'transparent' };
/**
 * The preset comes first, so that the weight and colour below it win.
 */
const $logoutLabel: TextStyle = {
  ...$presets.Body,
  fontWeight: weights.semiBold,
  color: colors.primary.primary560,
};
