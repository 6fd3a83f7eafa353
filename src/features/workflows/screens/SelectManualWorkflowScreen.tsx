/*
 * Lists the workflows that can be started by hand in one conversation, lets the user search them
 * and hands the tapped row to the `onSelect` callback of the route. The rows come from the store,
 * where the selector joins them with the running workflows of the contact to set `pending`. The
 * two hooks supply the load state and the reloads, and a pull to refresh waits for both lists.
 * Nothing here starts the workflow: that is left to the callback.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { withHaptic } from '@/core/helpers/withHaptic';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { getRealId, isNewPlace } from '@/features/composer/state/composer';
import { useLocalization } from '@/i18n/useLocalization';
import { Entrypoint } from '../components/Entrypoint';
import { useManualWorkflows } from '../hooks/useManualWorkflows';
import { usePendingWorkflowRuns } from '../hooks/usePendingWorkflowRuns';
import { type ManualWorkflowRow, manualSelectors } from '../state/manual';

/** Chooses a workflow to start in a conversation. */
export default function SelectManualWorkflowScreen() {
  // The route may be opened without params, and the empty object keeps the reads below from
  // throwing.
  const params = useRoute<RouteProp<RouteParams, 'SelectManualWorkflow'>>().params ?? {};
  const { contactId, onSelect } = params;
  // The platform knows a new conversation only after its first message, which can be answered while this list is open.
  // The answer also changes the store, so this selector runs again.
  const realId = useAppSelector(() => getRealId(params.conversationId ?? ''));
  // A conversation that is still new becomes an empty id. The selector then finds no entry, and
  // `isLoading` below stays false, because there is nothing to wait for yet.
  const conversationId = isNewPlace(realId) ? '' : realId;
  const { t } = useLocalization();
  const texts = t.conversation.manualWorkflows;
  const [query, setQuery] = useState('');
  const rows = useAppSelector((state) =>
    manualSelectors.getQueriedManualWorkflows(state, conversationId, contactId, query),
  );
  const running = usePendingWorkflowRuns(contactId);
  const { isError, isLoaded, refresh, retry } = useManualWorkflows(conversationId);
  const close = useCloseOnce();

  const select = (row: ManualWorkflowRow) => close(withHaptic(() => onSelect?.(row)));
  return (
    <PickerFrame
      title={texts.title()}
      items={rows}
      onSearch={setQuery}
      onRefresh={() => Promise.all([refresh(), running.refresh()])}
      getKey={({ id }) => id}
      renderRow={(row) => <Entrypoint title={row.name} pending={row.pending} onPress={() => select(row)} />}
      rowHeight={44}
      EmptyView={
        <ListStandIn
          isError={isError && !isLoaded}
          isLoading={Boolean(conversationId && !isLoaded)}
          emptyTexts={texts.empty}
          onRetry={retry}
        />
      }
    />
  );
}
