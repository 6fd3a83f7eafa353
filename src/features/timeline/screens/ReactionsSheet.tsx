import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { Pager } from '@/design/pager/Pager';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import type { TimelineObject } from '@/model/timeline';
import { ReactionParts } from '../components/reactions/ReactionParts';
import { toNoteReactions } from '../logic/reactions';
import { getChatMessage } from '../state/selectors';

const ALL = 'ALL';

/** One group for each emoji, with the ids of those who chose it. */
function getGroups(entry: TimelineObject | undefined, contactId?: string) {
  if (!entry) return [];
  if (entry.timelineType === 'NOTE') return (entry.reactions ?? []).filter(({ userIds }) => userIds?.length > 0);
  return 'reactions' in entry ? toNoteReactions(entry.reactions ?? [], contactId) : [];
}

/** Who reacted to a message or a note, and with what. It closes with the last reaction. */
export default function ReactionsSheet() {
  const { id, messageId, contactId } = useRoute<RouteProp<RouteParams, 'Reactions'>>().params;
  const { t } = useLocalization();
  const close = useCloseOnce();
  const [chosen, setChosen] = useState(ALL);
  const groups = getGroups(
    useAppSelector((state) => getChatMessage(state, id, messageId)),
    contactId,
  );
  const everybody = [...new Set(groups.flatMap(({ userIds }) => userIds))];
  const tabs = [
    { key: ALL, title: `${t.filters.statusAll()} (${everybody.length})`, userIds: everybody },
    ...groups.map(({ emojiUnicode: emoji, userIds }) => ({ key: emoji, title: `${emoji} ${userIds.length}`, userIds })),
  ];
  // The chosen emoji can be taken back meanwhile.
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === chosen),
  );
  const setIndex = (next: number) => setChosen(tabs[next]?.key ?? ALL);

  const isEmpty = groups.length === 0;
  const leave = useEffectEvent(() => close());
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);

  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.common.reactions()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      {!isEmpty && (
        <>
          <ReactionParts.Tabs
            routes={tabs.map(({ key, title }) => ({ key, title }))}
            index={index}
            setIndex={setIndex}
          />
          <Pager key={tabs.length} index={index} onIndexChange={setIndex} canSwipe>
            {tabs.map(({ key, userIds }) => (
              <View key={key} style={$page}>
                <ReactionParts.Senders userIds={userIds} />
              </View>
            ))}
          </Pager>
        </>
      )}
    </StackSheet.Container>
  );
}

const $page: ViewStyle = { flex: 1, paddingHorizontal: 15 };
