import { useEffect, useEffectEvent, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { CategoryBar } from '@/design/tabs/CategoryBar';
import { Pager } from '@/design/tabs/Pager';
import { useLocalization } from '@/i18n/useLocalization';
import { Senders } from './Senders';

const ALL = 'ALL';

/** One group for each emoji, with the ids of the people who have chosen it. */
type Props = { groups: readonly { emojiUnicode: string; userIds: string[] }[] };

/** The content of the sheet that shows who has reacted. It closes the sheet when the last reaction is removed. */
export function ReactionGroups({ groups }: Props) {
  const { t } = useLocalization();
  const close = useLeaveRoute();
  const [chosen, setChosen] = useState(ALL);
  const everybody = [...new Set(groups.flatMap(({ userIds }) => userIds))];
  const tabs = [
    { key: ALL, title: `${t.filters.statusAll()} (${everybody.length})`, userIds: everybody },
    ...groups.map(({ emojiUnicode: emoji, userIds }) => ({ key: emoji, title: `${emoji} ${userIds.length}`, userIds })),
  ];
  // -1 if the chosen emoji was removed meanwhile: show the first tab then.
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
      <StackSheet.Header title={t.common.reactions()} BackIcon={StackSheet.Exit} onBackPress={close} />
      {!isEmpty && (
        <>
          <View style={$bar}>
            <CategoryBar
              routes={tabs.map(({ title }) => title)}
              index={index}
              onIndexChange={setIndex}
              isCentered={false}
            />
          </View>
          {/* The key keeps the pager from sliding when a removed tab only changes the index of the chosen one. */}
          <Pager key={tabs.length} index={index} onIndexChange={setIndex} canSwipe>
            {tabs.map(({ key, userIds }) => (
              <View key={key} style={$page}>
                <Senders userIds={userIds} />
              </View>
            ))}
          </Pager>
        </>
      )}
    </StackSheet.Container>
  );
}

const $bar: ViewStyle = { marginVertical: 12 };
const $page: ViewStyle = { flex: 1, paddingHorizontal: 15 };
