/*
 * Draws the face of one assigned user and, partly behind it, a circle that counts the others.
 * `Users` sorts the people and `Stack` chooses whom to show, so the same people give the same face
 * in whatever order they arrive.
 */
import { View, type ViewStyle } from 'react-native';
import { getSignedInUser } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { useIsOnline } from '@/core/store/team/useIsOnline';
import { Avatar } from '@/design/people/Avatar';
import { Initials } from '@/design/people/Initials';
import { $presets } from '@/design/text/presets';
import { colors } from '@/design/theme/colors';
import { compareTexts } from '@/model/byName';
import { getInitials } from '@/model/names';
import type { Person } from '@/model/people';
import { ROW } from '../../logic/getRowHeight';

/**
 * The order matters: a later field counts only when all earlier ones are equal. The ids at the end
 * separate people who share a name and a picture.
 */
const FIELDS = ['firstName', 'lastName', 'profilePicture', 'id', 'globalId'] as const;

/**
 * Takes the first difference: results of 0 for the first name and -1 for the last name give -1.
 */
const compare = (a: Person, b: Person) =>
  FIELDS.map((field) => compareTexts(a[field], b[field])).find((order) => order !== 0) ?? 0;

/** "+2" when two more people are assigned than the one shown. */
const getStackNumber = (users: Person[]) => `+${users.length - 1}`;

/** Shows one of the assigned users: the signed-in one if assigned, else the first by name. */
export function Users({ users = [] }: { users?: Person[] }) {
  // `toSorted` makes a copy, so the array from the props keeps its order.
  return users.length > 0 ? <Stack users={users.toSorted(compare)} /> : null;
}

/**
 * A component of its own, so that its hooks run only when somebody is assigned.
 */
function Stack({ users }: { users: Person[] }) {
  const user = useAppSelector(getSignedInUser);
  // One matching id is enough. Missing ids are ruled out first, because two undefined ones would
  // count as equal.
  const isSelf = ({ id, globalId }: Person) =>
    Boolean((id && id === user?.id) || (globalId && globalId === user?.globalId));
  const shown = users.find(isSelf) ?? users[0];
  const isOnline = useIsOnline({ userID: shown?.id });
  return (
    <View style={$row}>
      <View style={$front}>
        <Avatar
          size={ROW.face}
          url={shown?.profilePicture}
          initials={getInitials(shown?.firstName, shown?.lastName)}
          withOnlineIndicator
          indicatorSize={10}
          isOnline={isOnline}
          style={$face}
          textStyle={$presets['Text micro']}
        />
      </View>
      {users.length > 1 && (
        <Initials size={ROW.face} initials={getStackNumber(users)} style={[$face, $behind]} textStyle={$count} />
      )}
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row' };
const $front: ViewStyle = { zIndex: 1 };
const $face: ViewStyle = { backgroundColor: colors.lunar.dark150 };
/**
 * Pulls the circle five pixels under the avatar.
 */
const $behind: ViewStyle = { marginLeft: -5 };
/** The avatar covers the left edge of the circle: this centres the number in the visible rest. */
const $count = { ...$presets['Text micro'], left: 2 };
