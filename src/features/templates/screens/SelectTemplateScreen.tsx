import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useOpenFolders } from '@/design/select/useOpenFolders';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useConversationDetails } from '@/features/timeline/hooks/useConversationDetails';
import { useLocalization } from '@/i18n/useLocalization';
import { TemplateTypes } from '@/model/template';
import { selectTemplate } from '../actions/selectTemplate';
import { TemplateListRow } from '../components/TemplateListRow';
import { useTemplates } from '../hooks/useTemplates';
import type { TemplateRow } from '../logic/templateTree';
import { getQueriedV2Templates, getV2TemplatesHelpers } from '../state/selectors';

/** Chooses a template for a conversation. */
export default function SelectTemplateScreen() {
  const { conversationId, variant = 'default' } = useRoute<RouteProp<RouteParams, 'SelectTemplate'>>().params;
  const { t } = useLocalization();
  // Undefined if the inbox lacks the conversation or its channel; that is what starts the load of
  // the details below.
  const channelId = useAppSelector(
    (state) => getInboxConversationById(state, conversationId)?.messageChannelConfiguration?.id,
  );
  // The conversation's own screen may not have loaded the channel yet, and loads nothing while this one covers it.
  const details = useConversationDetails(channelId ? '' : conversationId);
  const texts = t.conversation.selectTemplate;
  const [search, setSearch] = useState('');
  // Trimmed after the delay, so a search of spaces only counts as none and the folders keep their
  // open or closed state.
  const query = useDelayed(search).trim();
  const { openFolders, toggleFolder } = useOpenFolders();
  const rows = useAppSelector((state) => getQueriedV2Templates(state, query, variant, openFolders));
  const { isError } = useAppSelector(getV2TemplatesHelpers);
  const { isLoading, refresh, retry } = useTemplates(channelId);

  // A folder opens or closes in place; only a template leads on to the conversation.
  const press = (row: TemplateRow) => {
    if (row.type !== TemplateTypes.GROUP) {
      haptic.medium();
      return selectTemplate(row, conversationId);
    }
    // During a search all folders count as open, so a change made here becomes visible only once
    // the search is cleared.
    toggleFolder(row.id);
  };
  // A failure of the details matters only while the channel is unknown. If the inbox supplies it
  // after all, the list goes on as usual.
  const hasDetailsFailed = !channelId && details.hasFailed;
  // An unknown channel counts as waiting unless its load has failed; otherwise the list would look
  // empty before any templates were requested. An error left by an earlier load of templates is
  // hidden during that time, and the retry repeats whichever of the two loads failed.
  const isWaiting = isLoading || (!channelId && !details.hasFailed);
  return (
    <PickerFrame
      title={variant === 'whats_app_closed' ? texts.whatsApp() : texts.title()}
      searchTitle={texts.search()}
      EmptyView={
        <ListStandIn
          isError={hasDetailsFailed || (isError && !isWaiting)}
          isLoading={isWaiting}
          emptyTexts={texts.empty}
          onRetry={hasDetailsFailed ? details.retry : retry}
        />
      }
      // Until the channel is known, the store has the templates of the one that was opened before.
      items={channelId ? rows : []}
      onSearch={setSearch}
      onRefresh={refresh}
      getKey={(row) => `template_${row.id}`}
      rowHeight={44}
      extraData={openFolders}
      renderRow={(row) => (
        <TemplateListRow row={row} isOpen={!query && openFolders.has(row.id)} onPress={() => press(row)} />
      )}
    />
  );
}
