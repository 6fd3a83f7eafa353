/*
 * Shows the members as a horizontal strip of avatars with short names below them. It keeps no
 * state: a press on an avatar hands the id to `onRemove`, and the member disappears once the
 * caller passes a shorter list. The callback is also part of `extraData`, so the list notices a
 * new one even when `members` stays the same.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { Avatar } from '@/design/people/Avatar';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { getDisplayName, getInitials, shorten } from '@/model/names';

type Member = { id: string; firstName?: string | null; lastName?: string | null; profilePicture?: string | null };
type Props = { members: Member[]; onRemove: (id: string) => void };

const MAX_LENGTH = 9;

/** The chosen members side by side; a press removes one. */
export function ChosenMembers({ members, onRemove }: Props) {
  const { ink, avatar } = useColours();
  // An empty strip would still take up its fixed height of 88.
  if (members.length === 0) return null;
  return (
    <View style={$strip}>
      <RecyclingList
        horizontal
        data={members}
        keyExtractor={getKey}
        renderItem={({ item: { id, firstName, lastName, profilePicture } }) => (
          <View style={$member}>
            <Avatar
              size={48}
              variant="delete"
              name={getDisplayName(firstName, lastName)}
              url={profilePicture}
              initials={getInitials(firstName, lastName)}
              style={{ backgroundColor: avatar }}
              onPress={() => onRemove(id)}
            />
            <Text
              preset="Text xs"
              weight="regular"
              numberOfLines={1}
              text={shorten((firstName || lastName || '').trim(), MAX_LENGTH)}
              color={ink}
              style={$name}
            />
          </View>
        )}
        extraData={onRemove}
        estimatedItemSize={WIDTH + GAP}
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={renderSheetScroll}
        contentContainerStyle={$ends}
      />
    </View>
  );
}

/**
 * The id identifies a cell, so it has to be unique within `members`.
 */
const getKey = ({ id }: Member) => id;

/**
 * Together with `GAP` this gives the estimated item size, 64 + 12 = 76, so the estimate follows
 * when either changes.
 */
const WIDTH = 64;
const GAP = 12;
const $strip: ViewStyle = { height: 88 };
/**
 * The last member has a right margin too. The padding of 16 - 12 = 4 adds up with it to 16, the
 * same as on the left.
 */
const $ends: ViewStyle = { paddingLeft: 16, paddingRight: 16 - GAP };
const $member: ViewStyle = { width: WIDTH, marginRight: GAP, paddingTop: 5, alignItems: 'center', gap: 6 };
const $name: TextStyle = { textAlign: 'center' };
