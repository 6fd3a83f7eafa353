import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { toListRows } from '../../logic/toListRows';
import { getChatMessagesWithDateDividers } from '../../state/selectors';
import { renderMessages } from './renderMessages';

/** Shows the known messages of a new conversation, or of one that is still loading. Then `ChatList` replaces it. */
export function FirstMessages({ conversationId }: { conversationId: string }) {
  const display = useAppSelector((state) => getChatMessagesWithDateDividers(state, conversationId));
  const context = { conversationId, visible: [] };
  return (
    <View style={$place}>
      {toListRows(display).map((row) => (
        // A view, not a fragment: the highlight of a row fills the view around it.
        <View key={row.key}>{renderMessages({ item: row, extraData: context })}</View>
      ))}
    </View>
  );
}

const $place: ViewStyle = { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', paddingBottom: 24 };
