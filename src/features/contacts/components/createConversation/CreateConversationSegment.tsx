import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import type { ConversationTypeValue } from '@/model/conversation';
import type { DialogRow } from '../../logic/dialogRows';
import { CreateConversationRow } from './CreateConversationRow';
import { CreateInboxConversationRow } from './CreateInboxConversationRow';

type Props = { title: string; elements: DialogRow[]; showInbox?: boolean } & (
  | { segmentType: 'inbox'; onConversationPress: (id: string) => void }
  | {
      segmentType: 'existing' | 'new';
      onConversationPress: (type: ConversationTypeValue | undefined, id: string) => void;
    }
);

/** The rows of one page of the dialog, under their title. */
export const CreateConversationSegment = deepMemo(function CreateConversationSegment(props: Props) {
  const { title, elements, showInbox } = props;
  const color = adaptable(useTheme().key, colors.text.secondary, colors.lightmode.text.grey);
  return (
    <View style={$segment}>
      <Text preset="Text sm" color={color} text={title} style={$title} />
      {elements.map((element) =>
        props.segmentType === 'inbox' ? (
          <CreateInboxConversationRow
            key={element.id}
            name={element.inboxName}
            onPress={() => props.onConversationPress(element.id)}
          />
        ) : (
          <CreateConversationRow
            key={element.id}
            {...element}
            rowType={props.segmentType}
            showInbox={showInbox}
            onPress={() => props.onConversationPress(element.conversationType, element.id)}
          />
        ),
      )}
    </View>
  );
});

const $segment: ViewStyle = { paddingHorizontal: 16 };
const $title = { marginTop: 16, marginBottom: 4 };
