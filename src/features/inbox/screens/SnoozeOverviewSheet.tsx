import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { store, useAppSelector } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { QuickAction } from '@/design/quickActions/QuickAction';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { Loading } from '@/design/sheet/Loading';
import type { SheetHandle } from '@/design/sheet/sheetContext';
import { Divider } from '@/design/stackSheet/Divider';
import { text } from '@/design/text/textStyles';
import { useConversationDetails } from '@/features/timeline/hooks/useConversationDetails';
import { useLocalization } from '@/i18n/useLocalization';
import { SelectionRow } from '../components/snooze/SelectionRow';
import { useSnoozeOptions } from '../hooks/useSnoozeOptions';
import { toSnoozeRows } from '../logic/snoozeOptions';
import { useSnoozePresetList } from '../queries/snoozePresets';
import { getInboxConversationById } from '../state/selectors';
import { snoozeConversation } from '../state/snoozeActions';

/** Chooses until when a conversation is snoozed. */
export default function SnoozeOverviewSheet() {
  const { conversationId } = useRoute<RouteProp<RouteParams, 'SnoozeOverview'>>().params;
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const options = useSnoozeOptions();
  const { data: presets } = useSnoozePresetList(useWorkspaceApiClient());
  const isKnown = useAppSelector((state) => Boolean(getInboxConversationById(state, conversationId)?.status));
  const { isLoading } = useConversationDetails(conversationId);

  const snooze = (date: Date) => {
    if (!sheet.current?.close()) return;
    haptic.medium();
    store.dispatch(snoozeConversation({ conversationId, date: date.toISOString() }));
  };
  const openCustom = () => {
    haptic.medium();
    openBottomSheet('CustomSnooze', { onSnooze: snooze });
  };
  return (
    <BottomSheet ref={sheet} enableOverDrag label={t.inbox.snooze.title()}>
      <BottomSheet.Container style={$container}>
        <BottomSheet.Header title={t.inbox.snooze.title()} />
        <View style={$options}>
          {toSnoozeRows(options, presets).map(({ id, title, selection, getDate }) => (
            <SelectionRow key={id} title={title} selection={selection} onPress={() => snooze(getDate())} />
          ))}
        </View>
        <Divider style={$divider} />
        <View style={[$custom, { paddingBottom: Math.max(bottom, 16) }]}>
          <QuickAction
            title={t.snooze.create.custom()}
            Icon={icons.calendarClock}
            variant="submenu"
            titleStyle={text.chevronTitle}
            onPress={openCustom}
          />
        </View>
        {isLoading && !isKnown && <Loading />}
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
const $options: ViewStyle = { paddingVertical: 8 };
const $divider: ViewStyle = { marginHorizontal: 16 };
const $custom: ViewStyle = { paddingHorizontal: 4 };
