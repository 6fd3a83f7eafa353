/*
 * Renders a heading and one row for each element, and picks the row component by the type of the
 * segment. An inbox row gets just the inbox name, while the other rows get the whole element
 * spread as props. A press on either kind goes up through the same callback with the id of the
 * element.
 */
import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import type { DialogRow } from '../../logic/dialogRows';
import { CreateConversationRow } from './CreateConversationRow';
import { CreateInboxConversationRow } from './CreateInboxConversationRow';

type Props = {
  /**
   * 'inbox' selects the other row component. The remaining two values are handed on as rowType, so
   * they must stay the ones that CreateConversationRow accepts.
   */
  segmentType: 'existing' | 'inbox' | 'new';
  title: string;
  elements: DialogRow[];
  /**
   * Has an effect only in an 'existing' segment: inbox rows don't receive it, and getHint reads it
   * for no other row type.
   */
  showInbox?: boolean;
  /** Called with the id of the pressed row. */
  onConversationPress: (id: string) => void;
};

/** The rows of one page of the dialog, under their title. */
export const CreateConversationSegment = deepMemo(function CreateConversationSegment({
  segmentType,
  title,
  elements,
  showInbox,
  onConversationPress,
}: Props) {
  const color = adaptable(useTheme().key, colors.text.secondary, colors.lightmode.text.grey);
  return (
    <View style={$segment}>
      <Text preset="Text sm" color={color} text={title} style={$title} />
      {elements.map((element) =>
        segmentType === 'inbox' ? (
          <CreateInboxConversationRow
            key={element.id}
            name={element.inboxName}
            onPress={() => onConversationPress(element.id)}
          />
        ) : (
          <CreateConversationRow
            key={element.id}
            {...element}
            rowType={segmentType}
            showInbox={showInbox}
            onPress={() => onConversationPress(element.id)}
          />
        ),
      )}
    </View>
  );
});

const $segment: ViewStyle = { paddingHorizontal: 16 };
const $title = { marginTop: 16, marginBottom: 4 };
