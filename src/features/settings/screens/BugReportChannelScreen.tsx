import { type RouteProp, useRoute } from '@react-navigation/native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Loading } from '@/design/sheet/Loading';
import { getMessageChannels } from '@/features/contacts/state/messageChannels';
import { Channel } from '@/features/inbox/components/pickers/Channel';
import { toChannelListTypeArray } from '@/features/inbox/logic/channelListItems';
import { useLocalization } from '@/i18n/useLocalization';
import { MESSAGE_CHANNEL_LIST } from '@/model/MESSAGE_CHANNEL_LIST';
import { useMessageChannels } from '../hooks/useMessageChannels';

/** Chooses the channel with the problem: one of the workspace, or the type of a channel that cannot be set up. */
export default function BugReportChannelScreen() {
  const { variant = 'all', onSelect } = useRoute<RouteProp<RouteParams, 'BugReportChannel'>>().params ?? {};
  const { t } = useLocalization();
  const close = useCloseOnce();
  const { isLoading, hasFailed, refresh, retry } = useMessageChannels();
  const added = useAppSelector(getMessageChannels);
  const MissingView = hasFailed && added.length === 0 ? <LoadFailed onRetry={retry} /> : undefined;
  return (
    <PickerFrame
      title={t.bugReport.sendingMessages.modalTitle()}
      emptyTexts={t.singleSelectPicker.empty}
      EmptyView={isLoading ? <Loading /> : MissingView}
      items={toChannelListTypeArray(variant === 'added' ? added : MESSAGE_CHANNEL_LIST)}
      searchKeys={['title']}
      onRefresh={refresh}
      getKey={({ channel, title }) => `${channel} ${title}`}
      rowHeight={48}
      renderRow={(item) => (
        <Channel
          {...item}
          style={{ paddingHorizontal: 16 }}
          onPress={() =>
            close(() => {
              haptic.medium();
              onSelect?.(item);
            })
          }
        />
      )}
    />
  );
}
