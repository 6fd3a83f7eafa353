/*
 * Shows the sent entries as cards in an endless list and opens the one that is pressed. The list
 * gets its pages from a query and takes the id and date of each entry from the small functions at
 * the end. Each card holds its own busy state, so one that loads does not block the others.
 */
import { useIsFocused } from '@react-navigation/native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useTimeText } from '@/core/helpers/useTimeText';
import { useBusy } from '@/design/shared/useBusy';
import { useLocalization } from '@/i18n/useLocalization';
import type { SentTimelineItem } from '@/model/draft';
import { getSentId, openSentEntry } from '../../actions/drafts/openSentEntry';
import { formatSentMessageTime } from '../../logic/drafts/listItemTime';
import { getPreviewForSentMessage } from '../../logic/drafts/previews';
import { useInfiniteSentTimelineObjects } from '../../queries/sentTimeline';
import { OverviewCard } from './OverviewCard';
import { OverviewList } from './OverviewList';

/** All that the signed-in user has sent: messages, mails and notes. */
export function SentList() {
  const { t } = useLocalization();
  // Enabled only while the screen has the focus, so a list behind another screen does not fetch.
  const query = useInfiniteSentTimelineObjects(useWorkspaceApiClient(), {}, { enabled: useIsFocused() });
  return (
    <OverviewList
      type="SENT"
      query={query}
      getId={getId}
      getDate={getDate}
      olderTitle={t.drafts.sentMessagesList.dateDividerOlder()}
      renderItem={renderSent}
    />
  );
}

function Sent({ item }: { item: SentTimelineItem }) {
  const { t } = useLocalization();
  const { timelineObject: entry, recipient } = item;
  const { isBusy, begin, end } = useBusy();
  const open = async () => {
    // A second press while the entry is still opening ends here, so it is not opened twice.
    if (!begin()) return;
    // `open` hands itself over as the way to try again. A retry passes through `begin` too, so it
    // works only once `end` has freed the card after the first attempt.
    await openSentEntry(item, open);
    end();
  };
  return (
    <OverviewCard
      recipient={recipient}
      isNote={entry.timelineType === 'NOTE'}
      hasFiles={'attachments' in entry && !!entry.attachments?.length}
      preview={getPreviewForSentMessage(t, entry)}
      time={useTimeText(() => formatSentMessageTime(t, entry.timestamp))}
      isLoading={isBusy}
      onPress={open}
    />
  );
}

const getId = (item: SentTimelineItem) => `sent_${getSentId(item)}`;
const getDate = ({ timelineObject }: SentTimelineItem) => timelineObject.timestamp;
// The list reuses its rows. The key resets whether the card is loading.
const renderSent = ({ item }: { item: SentTimelineItem }) => <Sent key={getId(item)} item={item} />;
