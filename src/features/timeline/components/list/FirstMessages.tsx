import { Fragment } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { toListRows } from '../../logic/toListRows';
import { getChatMessagesWithDateDividers } from '../../state/selectors';
import { renderMessages } from './renderMessages';

/** What is known of a conversation that has only begun or is not loaded yet. The list takes over in its place. */
export function FirstMessages({ conversationId }: { conversationId: string }) {
  const display = useAppSelector((state) => getChatMessagesWithDateDividers(state, conversationId));
  const context = { conversationId, visible: [] };
  return (
    <View style={$place}>
      {toListRows(display).map((row) => (
        <Fragment key={row.key}>{renderMessages({ item: row, extraData: context })}</Fragment>
      ))}
    </View>
  );
}

const $place: ViewStyle = { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', paddingBottom: 24 };
