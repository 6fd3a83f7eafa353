/*
 * Lists the people in a group inside a sheet. `useGroupMembers` supplies the rows, the group and
 * the callbacks for loading; the group then goes to the permission hook, which decides whether the
 * header offers to add members. That action opens the invitation sheet for the same group id.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import type { TeamMember } from '@/core/store/team/team';
import { NotLoaded } from '@/design/emptyState/NotLoaded';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { Member } from '@/design/people/Member';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { AddMembers } from '../components/group/HeaderActions';
import { useGroupMembers } from '../hooks/useGroupMembers';
import { useTeamchatPermissions } from '../hooks/useTeamchatPermissions';

/** The members of a group. */
export default function MembersScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'Members'>>().params;
  const { t } = useLocalization();
  const leave = useLeaveRoute();
  // `refresh` belongs to the filled list and `retry` to the notice that replaces it while it is
  // empty.
  const { group, members, hasFailed, refresh, retry } = useGroupMembers(id);
  // Without this permission the header gets no icon for adding members.
  const { isAddingTeamMembersAvailable } = useTeamchatPermissions(group);
  // The title includes the number only once there are members: with 5 it is `title(5)`, and with
  // none a label without a number, so that no count of zero appears during loading.
  const texts = t.teamchat.members;
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={members.length > 0 ? texts.title(members.length) : t.teamchat.about.actions.general.members()}
        BackIcon={StackSheet.Exit}
        onBackPress={leave}
        ExitIcon={isAddingTeamMembersAvailable ? AddMembers : undefined}
        exitLabel={texts.actions.add.title()}
        onExitPress={() => openBottomSheet('InviteMembers', { id })}
      />
      <RecyclingList
        data={members}
        keyExtractor={getKey}
        renderItem={renderMember}
        estimatedItemSize={48}
        renderScrollComponent={renderSheetScroll}
        contentContainerStyle={$list}
        onRefresh={refresh}
        // The user is a member too, so an empty list means that it has not loaded.
        ListEmptyComponent={<NotLoaded hasFailed={hasFailed} onRetry={retry} />}
      />
    </StackSheet.Container>
  );
}

/**
 * This function and the next are defined outside the component, so the list receives the same ones
 * on every render.
 */
const getKey = ({ id }: TeamMember) => id;
const renderMember = ({ item }: { item: TeamMember }) => <Member user={item} withSelfHighlight style={$row} />;

/**
 * The bottom padding leaves room to scroll the last member up from the edge of the sheet.
 */
const $list: ViewStyle = { paddingTop: 8, paddingBottom: 100 };
const $row: ViewStyle = { paddingHorizontal: 16 };
