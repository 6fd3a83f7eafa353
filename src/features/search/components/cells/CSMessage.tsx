import { useNavigation } from '@react-navigation/native';
import { RestApi } from '@/core/api/RestApi';
import { deepMemo } from '@/design/theme/deepMemo';
import type { SearchResults } from '@/model/search';
import { openRecentConversation, type RecentConversationVariant } from '../../actions/openRecentConversation';
import { useOpenEntry } from '../../hooks/useOpenEntry';
import { SearchCellParts as Parts } from './SearchCellParts';
import { SearchRow } from './SearchRow';

type Props = { message: SearchResults['CS_MESSAGE']; variant?: RecentConversationVariant };

/** The row of a found message. Without an `id` it is the row of a conversation with its last message. */
export const CSMessage = deepMemo(function CSMessage({ message, variant = 'default' }: Props) {
  const { id = '', payload, conversation, sentAt } = message;
  const navigation = useNavigation();
  const { open, isLoading } = useOpenEntry({ id, conversationId: conversation.id }, RestApi.getMessagePageIndex);
  const press = () => {
    if (id) return open();
    // A second press would close the conversation again.
    if (navigation.isFocused()) return openRecentConversation(conversation.id, variant);
  };
  return (
    <SearchRow
      testID={id ? undefined : 'CONVERSATION_ROW'}
      Avatar={<Parts.CSAvatar variant="CS_MESSAGE" type={conversation.type} />}
      Name={<Parts.Name name={conversation.name} withHighlight={false} />}
      isLoading={isLoading}
      onPress={press}
    >
      <Parts.Message message={payload} withHighlight={Boolean(id)} />
      <Parts.Timestamp date={sentAt} />
    </SearchRow>
  );
});
