/*
 * Draws up to three small avatars side by side, each one after the first partly covering the one
 * before. Of five people the first three are shown, in the order given.
 */
import { View, type ViewStyle } from 'react-native';
import { Avatar } from '@/design/people/Avatar';
import { useColours } from '@/design/theme/useColours';
import { getInitials } from '@/model/names';
import type { TeamchatUser } from '@/model/teamChat';

const SHOWN = 3;
const OVERLAP = 8;

/** The overlapping pictures of the first people. */
export function Row({ users = [] }: { users?: readonly TeamchatUser[] }) {
  const { avatar, ground } = useColours();
  // Without people there is no empty row, which would still take up a column gap in its parent.
  if (users.length === 0) return null;
  // The border has the colour of the ground, so that overlapping faces stay apart.
  const $face: ViewStyle = {
    borderWidth: 1,
    borderColor: ground,
    backgroundColor: avatar,
  };
  return (
    <View style={$row}>
      {users.slice(0, SHOWN).map(({ id, profilePicture, firstName, lastName }, place) => (
        <View key={id} style={place > 0 && $over}>
          <Avatar
            size={26}
            url={profilePicture}
            initials={getInitials(firstName, lastName)}
            style={$face}
            textStyle={$initials}
          />
        </View>
      ))}
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row' };
const $over: ViewStyle = { marginLeft: -OVERLAP };
const $initials = { fontSize: 11 };
