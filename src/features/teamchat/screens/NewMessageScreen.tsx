/*
 * Offers groups and colleagues in one picker and opens a chat with the one pressed. Both kinds of
 * row lead to `open`, which uses `useBusy` as a lock: `begin` takes it before the request and
 * `end` gives it back afterwards. While it is held, a loading indicator lies over the picker.
 */
import { useNavigation } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { Member } from '@/design/people/Member';
import { useBusy } from '@/design/shared/useBusy';
import { Loading } from '@/design/sheet/Loading';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { startChat } from '../actions/startChat';
import { Group } from '../components/receivers/Group';
import { ReceiverPicker } from '../components/receivers/ReceiverPicker';
import { isGroup, type TeamchatReceiver } from '../logic/receivers';

/** Chooses a group or a colleague, and opens the chat with them. */
export default function NewMessageScreen() {
  const { t } = useLocalization();
  const { ground } = useColours();
  const navigation = useNavigation();
  const { isBusy: isOpening, begin, end } = useBusy();

  // The focus is checked before `begin`, so a press that is refused for lack of focus does not
  // take the lock and leave it held.
  async function open(receiver: TeamchatReceiver) {
    // The list can still be pressed while the chat replaces it.
    if (!navigation.isFocused() || !begin()) return;
    haptic.medium();
    try {
      // A group is passed on whole, a colleague only by id.
      await startChat(isGroup(receiver) ? receiver : { id: receiver.id });
    } catch (failure) {
      // A failure is reported only while this screen has the focus. The retry goes through `open`
      // again, and so through both checks.
      if (navigation.isFocused()) ErrorMsg.showWithRetry(t, failure, () => void open(receiver));
    }
    // Reached after success and failure alike, since the `catch` does not throw again. Without it,
    // later presses would be refused.
    end();
  }
  const renderRow = (receiver: TeamchatReceiver) => {
    const props = { onPress: () => void open(receiver), style: $row };
    return isGroup(receiver) ? (
      <Group v2Group={receiver} {...props} />
    ) : (
      <Member user={receiver} withSelfHighlight {...props} />
    );
  };
  return (
    <View style={$fill}>
      <ReceiverPicker
        title={t.teamChat.newChatModal.title()}
        searchTitle={t.teamchat.newMessage.placeholder()}
        renderRow={renderRow}
      />
      {isOpening && <Loading color={ground} indicatorStyle={$spinner} />}
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
const $row: ViewStyle = { paddingHorizontal: 16 };
const $spinner: ViewStyle = { marginBottom: 40 };
