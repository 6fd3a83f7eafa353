/*
 * Shows a sheet with the workspaces sorted by name, the active one marked, and the open
 * invitations in the footer of the same list. The active id and the `onSelect` callback come from
 * the route, the workspaces and invitations from hooks. A press on a row goes through the shared
 * `close`, which gets the selection as its callback. Answers to invitations go to
 * `useInvitations`, which also handles their failures, and leave the sheet open.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import type { RouteParams } from '@/core/navigation/types';
import { useWorkspaces } from '@/core/session/useWorkspaces';
import { useAppSelector } from '@/core/store/store';
import { getWorkspaceUnreadCount } from '@/core/unread/selectors';
import { Badge } from '@/design/badge/Badge';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Loading } from '@/design/sheet/Loading';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { UserWorkspace } from '@/model/people';
import { useInvitations } from './useInvitations';
import { Workspace } from './Workspace';
import { ThemedWorkspaceInvitationCard } from './WorkspaceInvitationCard';

type RowProps = { workspace: UserWorkspace; isActive: boolean; onPress: () => void };

/**
 * Derives the colour of the name and the checkbox from the same `isActive`, as `Workspace` needs
 * them to agree.
 */
function Row({ workspace: { workspaceId, name, logoUrl }, isActive, onPress }: RowProps) {
  // Selects whether there is anything unread, not how much: a change from 3 to 4 leaves the value
  // `true`, so it gives the row no reason to render again.
  const isUnread = useAppSelector((state) => getWorkspaceUnreadCount(state, workspaceId) > 0);
  return (
    <Workspace
      title={name}
      logoUrl={logoUrl}
      variant={isActive ? 'active' : 'default'}
      withNotificationBadge={isUnread}
      checkbox={{ checked: isActive }}
      onPress={onPress}
    />
  );
}

/** Lets the user open another workspace and answer invitations. */
export default function WorkspaceSwitcherScreen() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const { activeWorkspaceId, onSelect } = useRoute<RouteProp<RouteParams, 'WorkspaceSwitcher'>>().params;
  // Shared by the header and all rows, so that a second quick press has no effect, whichever of
  // them it hits.
  const close = useCloseOnce();
  const { workspaces, refetch } = useWorkspaces();
  const invitations = useInvitations(useWorkspaceApiClient());

  // Loading is shown while `workspaces` is undefined. An empty list is drawn as a list, so its
  // footer can still offer invitations. `toSorted` makes a copy: sorting in place would reorder
  // the array that belongs to `useWorkspaces`. The active id is also given as `extraData`, because
  // the items do not contain it and the list could not tell that the marks have changed. A refresh
  // lasts until both requests have finished.
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.workspaceSwitcher.title()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      {!workspaces ? (
        <View style={$fill}>
          <Loading />
        </View>
      ) : (
        <RecyclingList
          data={workspaces.toSorted((a, b) => a.name.localeCompare(b.name))}
          keyExtractor={({ workspaceId }) => workspaceId}
          estimatedItemSize={50}
          extraData={activeWorkspaceId}
          contentContainerStyle={{ paddingTop: 16, paddingBottom: Math.max(bottom, 20) }}
          renderScrollComponent={renderSheetScroll}
          onRefresh={() => Promise.all([refetch(), invitations.refetch()])}
          ListFooterComponent={<Invitations {...invitations} />}
          renderItem={({ item }) => (
            <Row
              workspace={item}
              isActive={item.workspaceId === activeWorkspaceId}
              onPress={() => close(() => onSelect?.(item.workspaceId))}
            />
          )}
        />
      )}
    </StackSheet.Container>
  );
}

/**
 * Takes the whole result of `useInvitations`. Without invitations it draws nothing, not even the
 * divider.
 */
function Invitations({ invitations, accept, reject }: ReturnType<typeof useInvitations>) {
  const { t } = useLocalization();
  const { ink } = useColours();
  // Has to stay below the hooks, which must run in every render, also when the last invitation
  // disappears.
  if (!invitations.length) return null;
  // The badge appears from two invitations on. For a single one the card says enough.
  return (
    <View style={$invitations}>
      <Divider style={$divider} />
      <View style={$heading}>
        <Text
          role="heading"
          preset="Body mb"
          weight="semiBold"
          text={t.manageWorkspaces.workspaceInvites()}
          color={ink}
        />
        {invitations.length > 1 && <Badge count={invitations.length} />}
      </View>
      {invitations.map(({ id, logoUrl, workspace }) => (
        <ThemedWorkspaceInvitationCard
          key={id}
          workspaceName={workspace.name}
          membersCount={workspace.membersCount}
          logoUrl={logoUrl}
          onAcceptClick={() => accept(id)}
          onRejectClick={() => reject(id)}
        />
      ))}
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
const $invitations: ViewStyle = { gap: 12, paddingHorizontal: 16 };
/**
 * The margins add to the gap of `$invitations`: 16 + 12 puts the heading 28 below the line.
 */
const $divider: ViewStyle = { height: 1, marginVertical: 16 };
const $heading: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
