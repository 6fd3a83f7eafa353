import { type ComponentProps, useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import { isNoMembers } from '@/core/store/team/selectors';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { PickerFrame } from '@/design/select/PickerFrame';
import { Loading } from '@/design/sheet/Loading';
import { useLocalization } from '@/i18n/useLocalization';
import { useSearchGroups } from '../../hooks/useSearchGroups';
import type { TeamchatReceiver } from '../../logic/receivers';
import { getQueriedSearch } from '../../state/selectSearch';

type Frame = ComponentProps<typeof PickerFrame<TeamchatReceiver>>;
type Props = Pick<Frame, 'title' | 'header' | 'intro' | 'searchTitle' | 'renderRow' | 'extraData' | 'hasSave'>;

const NONE: TeamchatReceiver[] = [];

/** The list of all groups and colleagues, with a search. */
export function ReceiverPicker(props: Props) {
  const { t } = useLocalization();
  const [query, setQuery] = useState('');
  const receivers = useAppSelector((state) => getQueriedSearch(state, query));
  // The team always contains the user: without members it has not loaded yet.
  const isMissing = useAppSelector(isNoMembers);
  const { isError, isLoaded, hasFailed, refresh } = useSearchGroups();
  // Groups stand between the colleagues. If either came later, the rows would move, and a press would hit the wrong one.
  const isWaiting = (!isLoaded && !isError) || (isMissing && !hasFailed);
  const items = isWaiting ? NONE : receivers;
  const failure = hasFailed ? <LoadFailed onRetry={refresh} /> : undefined;
  return (
    <PickerFrame
      {...props}
      items={items}
      onSearch={setQuery}
      onRefresh={refresh}
      getKey={({ id }) => id}
      rowHeight={48}
      emptyTexts={t.teamChat.newChatModal.empty}
      EmptyView={failure ?? (isWaiting ? <Loading /> : undefined)}
      // If only the groups or only the colleagues have loaded, the others must not seem to be missing.
      footer={items.length > 0 ? failure : undefined}
    />
  );
}
