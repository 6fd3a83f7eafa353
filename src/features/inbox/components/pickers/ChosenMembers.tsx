import { ScrollView, type TextStyle, View, type ViewStyle } from 'react-native';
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
  if (members.length === 0) return null;
  return (
    <View>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={$row}
      >
        {members.map(({ id, firstName, lastName, profilePicture }) => (
          <View key={id} style={$member}>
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
        ))}
      </ScrollView>
    </View>
  );
}

const $row: ViewStyle = { gap: 12, paddingTop: 5, paddingBottom: 12, paddingHorizontal: 16 };
const $member: ViewStyle = { width: 64, alignItems: 'center', gap: 6 };
const $name: TextStyle = { textAlign: 'center' };
