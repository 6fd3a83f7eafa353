/*
 * Lets the user tick the channels to filter by and reports them to onSelect. The ticks are a local
 * draft, so leaving with the back button changes nothing for the caller. Only save passes the
 * draft on, while the screen closes.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import type { ConversationTypeValue } from '@/model/conversation';
import { MESSAGE_CHANNEL_LIST } from '@/model/MESSAGE_CHANNEL_LIST';
import { Channel } from '../components/pickers/Channel';
import { getChannelDisplayName, toChannelListTypeArray } from '../logic/channelListItems';

/**
 * Built once when the module loads, as it depends on nothing that changes between renders.
 */
const channels = toChannelListTypeArray(MESSAGE_CHANNEL_LIST, true);

export default function FiltersChannelsScreen() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const close = useCloseOnce();
  const { selectedChannels = [], onSelect } = useOpeningParams<'FiltersChannels'>();
  // Starts with the caller's selection, which itself is kept for comparison.
  const [ids, setIds] = useState<ConversationTypeValue[]>(selectedChannels);

  // Names are derived from the ids in the same order, so the name at position 1 belongs to the id
  // at position 1.
  const save = () => close(withHaptic(() => onSelect?.({ ids, names: ids.map(getChannelDisplayName) })));
  // The button is there only while the draft differs from the selection at opening. Starting with
  // none, ticking one channel shows it and unticking that channel hides it again.
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={t.inbox.filters.byChannelType.title()}
        BackIcon={StackSheet.Back}
        onBackPress={() => close()}
      />
      <ScrollView contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 16, paddingBottom: bottom + 100 }}>
        {channels.map(({ channel, title }) => (
          <Channel
            key={channel}
            channel={channel}
            title={title}
            variant="select"
            checkbox={{ checked: ids.includes(channel) }}
            onPress={withHaptic(() => setIds((current) => toggle(current, channel)))}
          />
        ))}
      </ScrollView>
      {!isEqual(ids, selectedChannels) && (
        <StackSheet.FloatingSave variant="gradient" title={t.common.choose()} onPress={save} />
      )}
    </StackSheet.Container>
  );
}
