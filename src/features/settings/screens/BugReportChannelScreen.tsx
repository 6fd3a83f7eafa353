/*
 * Shows a searchable list of channels and hands the pressed one back to the screen that opened it.
 * The route decides the source: the variant 'added' reads the channels in the store, and
 * everything else takes the fixed list of the model. Both go through the same conversion, so the
 * rows and the search need to know one shape only. The answer travels through the onSelect
 * callback of the route, not through the store.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { withHaptic } from '@/core/helpers/withHaptic';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { getMessageChannels } from '@/features/contacts/state/messageChannels';
import { Channel } from '@/features/inbox/components/pickers/Channel';
import { toChannelListTypeArray } from '@/features/inbox/logic/channelListItems';
import { useLocalization } from '@/i18n/useLocalization';
import { MESSAGE_CHANNEL_LIST } from '@/model/MESSAGE_CHANNEL_LIST';
import { useMessageChannels } from '../hooks/useMessageChannels';

/** Chooses the channel with the problem: one of the workspace, or the type of a channel that cannot be set up. */
export default function BugReportChannelScreen() {
  // Without params the screen still works: it lists the fixed channels, and a press closes it
  // without telling anybody.
  const { variant = 'all', onSelect } = useRoute<RouteProp<RouteParams, 'BugReportChannel'>>().params ?? {};
  const { t } = useLocalization();
  const close = useCloseOnce();
  const added = useAppSelector((state) => getMessageChannels(state));
  // With no variant given, 'all' is not 'added', so the fixed list is taken.
  const items = toChannelListTypeArray(variant === 'added' ? added : MESSAGE_CHANNEL_LIST);
  // The hook is told whether there are rows already, so the items must be worked out first.
  const { isLoading, hasFailed, refresh, retry } = useMessageChannels(items.length > 0);
  return (
    <PickerFrame
      title={t.bugReport.sendingMessages.modalTitle()}
      EmptyView={
        <ListStandIn
          isError={hasFailed}
          isLoading={isLoading}
          emptyTexts={t.singleSelectPicker.empty}
          onRetry={retry}
        />
      }
      items={items}
      searchKeys={['title']}
      onRefresh={refresh}
      // Several channels can have the same name.
      getKey={({ channel, title }, index) => `${channel} ${title} ${index}`}
      rowHeight={48}
      renderRow={(item) => (
        <Channel
          {...item}
          style={{ paddingHorizontal: 16 }}
          onPress={() => close(withHaptic(() => onSelect?.(item)))}
        />
      )}
    />
  );
}
