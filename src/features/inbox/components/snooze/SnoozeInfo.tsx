import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { navigate, openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { store, useAppSelector } from '@/core/store/store';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { icons } from '@/design/icons/icons';
import type { ModalContentProps } from '@/design/modals/types';
import { QuickAction } from '@/design/quickActions/QuickAction';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { Loading } from '@/design/sheet/Loading';
import { Divider } from '@/design/stackSheet/Divider';
import { text } from '@/design/text/textStyles';
import { colors } from '@/design/theme/colors';
import { useConversationDetails } from '@/features/timeline/hooks/useConversationDetails';
import { useLocalization } from '@/i18n/useLocalization';
import { getInboxConversationById } from '../../state/selectors';
import { removeSnooze, snoozeConversation, updateSnooze } from '../../state/snoozeActions';
import { Details } from './Details';

/** Shows the reminder of a snoozed conversation. It can be moved or cancelled here. */
export default function SnoozeInfo({ dismiss }: ModalContentProps) {
  const { conversationId = '' } = useRoute<RouteProp<RouteParams, 'Modal'>>().params ?? {};
  const { t } = useLocalization();
  const texts = t.inbox.snooze.details;
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const { isLoading, hasFailed, retry } = useConversationDetails(conversationId);
  const reminder = conversation?.snoozeReminder;
  // It was set a moment ago. It can be changed when the platform has answered with its id.
  const isBeingSet = !!reminder?.snoozeReminderAt && !reminder.id;

  /** Returns the reminder if it can be changed: it has not ended, and the platform has told its id. */
  const getReminder = () => {
    const { status, snoozeReminder } = getInboxConversationById(store.getState(), conversationId) ?? {};
    const id = status === 'SNOOZED' && snoozeReminder?.id;
    return id ? { id, conversationId } : undefined;
  };
  const move = (time: Date) => {
    const known = getReminder();
    const date = time.toISOString();
    if (known) store.dispatch(updateSnooze({ ...known, date }));
    // The reminder has ended while the user was choosing the time, or a colleague has set another one.
    else store.dispatch(snoozeConversation({ conversationId, date }));
    void dismiss?.();
  };
  const edit = () => {
    haptic.medium();
    const initialValue = reminder?.snoozeReminderAt ?? new Date().toISOString();
    openBottomSheet('CustomSnooze', { initialValue, onSnooze: move });
  };
  const remove = async () => {
    haptic.medium();
    const known = getReminder();
    // A colleague has just replaced the reminder. Load and show the new one, which the user has not seen yet.
    if (!known && conversation?.status === 'SNOOZED') return retry();
    if (known) store.dispatch(removeSnooze(known));
    await dismiss?.();
    navigate('Home', { screen: 'Inbox', params: { status: 'OPEN' } });
  };
  const red = { color: colors.lunar.alert };
  // When a colleague snoozes the conversation, the app is told only the time. The rest has to be loaded here.
  if (hasFailed && !reminder?.id)
    return (
      <BottomSheet.Container>
        <BottomSheet.Header title={texts.title()} />
        <LoadFailed onRetry={retry} style={$failure} />
      </BottomSheet.Container>
    );
  return (
    <BottomSheet.Container>
      <BottomSheet.Header title={texts.title()} />
      <Details reminder={reminder} />
      <Divider style={$divider} />
      <View style={$rows}>
        <QuickAction title={texts.edit()} Icon={icons.pencil} titleStyle={text.chevronTitle} onPress={edit} />
        <QuickAction
          title={texts.delete()}
          Icon={icons.trash2}
          iconProps={red}
          titleStyle={[text.chevronTitle, red]}
          onPress={remove}
        />
      </View>
      {(isBeingSet || (isLoading && !reminder)) && <Loading />}
    </BottomSheet.Container>
  );
}

const $failure: ViewStyle = { paddingVertical: 16 };
const $divider: ViewStyle = { marginHorizontal: 16 };
const $rows: ViewStyle = { paddingHorizontal: 4 };
