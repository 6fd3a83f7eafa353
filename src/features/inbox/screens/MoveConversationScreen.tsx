import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import { withHaptic } from '@/core/helpers/withHaptic';
import { leaveRoute, openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { store, useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { PickerFrame } from '@/design/select/PickerFrame';
import { variants } from '@/design/select/variants';
import { useBusy } from '@/design/shared/useBusy';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { InboxReference, WorkspaceInbox } from '@/model/conversation';
import { getNoAccessChip, Inbox } from '../components/pickers/Inbox';
import { useInboxes } from '../hooks/useInboxes';
import { moveConversations } from '../state/batchActions';
import { getSectionedInboxes } from '../state/getSectionedInboxes';
import { clearSelection } from '../state/selection';
import { getConversationsInboxes } from '../state/selectors';

/** In ms. The search starts when nothing was typed for this time. */
const WAIT = 500;

/** Moves one or several conversations to another inbox. */
export default function MoveConversationScreen() {
  const { ids, leaving } = useRoute<RouteProp<RouteParams, 'MoveConversation'>>().params;
  const { t } = useLocalization();
  const { accent } = useColours();
  const texts = t.inbox.moveToInbox;
  const close = useCloseOnce();
  const { isLoading, hasFailed, refresh, retry } = useInboxes();
  const [start] = useState(() => getConversationsInboxes(store.getState(), ids));
  const [chosen, setChosen] = useState<InboxReference & Partial<WorkspaceInbox>>(start);
  const [search, setSearch] = useState('');
  const query = useDelayed(search, WAIT);
  const sections = useAppSelector((state) => getSectionedInboxes(state, query, start));
  const { begin } = useBusy();
  const isChanged = chosen.id !== start.id;

  const move = async (hasAccess: boolean, confirmationClosed?: Promise<void>) => {
    if (!begin()) return;
    const { id, name } = chosen;
    store.dispatch(moveConversations({ ids, inbox: { id, name, hasAccess } }));
    store.dispatch(clearSelection());
    await confirmationClosed;
    close();
    // Left open, the conversation would tell the user to ask an administrator for access.
    if (!hasAccess && leaving) leaveRoute(leaving);
  };
  const press = () => {
    if (!isChanged) return;
    haptic.medium();
    if (chosen.accessAllowed) return move(true);
    openBottomSheet('Confirm', {
      titleProps: { text: texts.moveToPrivate.title(chosen.name) },
      descriptionProps: { text: texts.moveToPrivate.description() },
      buttonProps: {
        label: texts.move(),
        customContainerStyle: { backgroundColor: accent },
      },
      onConfirmed: (closed) => move(false, closed),
    });
  };

  return (
    <PickerFrame
      title={texts.title()}
      searchTitle={t.common.search()}
      EmptyView={<ListStandIn isError={hasFailed} isLoading={isLoading} emptyTexts={texts.empty} onRetry={retry} />}
      items={sections.flatMap(({ type, data }) =>
        data.map((inbox, index) => ({ inbox, isSeparated: type === 'DIVIDER' && index === 0 })),
      )}
      onSearch={setSearch}
      onRefresh={refresh}
      getKey={({ inbox }) => inbox.id}
      renderRow={({ inbox, isSeparated }) => (
        <Inbox
          title={inbox.name}
          isSeparated={isSeparated}
          chip={inbox.accessAllowed ? undefined : getNoAccessChip()}
          {...(inbox.id === chosen.id ? variants.selected : variants.default)}
          onPress={withHaptic(() => setChosen(inbox))}
        />
      )}
      rowHeight={52}
      extraData={chosen.id}
      hasSave
      saveButton={
        <StackSheet.FloatingSave variant="gradient" title={texts.move()} isIdle={!isChanged} onPress={press} />
      }
    />
  );
}
