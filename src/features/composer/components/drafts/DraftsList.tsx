/*
 * Connects the drafts query to the generic `OverviewList`. The list does the paging, grouping and
 * empty states, and asks this code for an id, a date and a row per draft; `DraftRow` turns a draft
 * into the plain values of an `OverviewCard`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useTimeText } from '@/core/helpers/useTimeText';
import { useLocalization } from '@/i18n/useLocalization';
import type { Draft } from '@/model/draft';
import { openDraft, openDraftActions } from '../../actions/drafts/draftActions';
import { formatDraftsListItemTime } from '../../logic/drafts/listItemTime';
import { getPreviewForDraftsListItem } from '../../logic/drafts/previews';
import { useInfiniteDrafts } from '../../queries/drafts';
import { OverviewCard } from './OverviewCard';
import { OverviewList } from './OverviewList';

/** All drafts of the signed-in user. */
export function DraftsList() {
  const { t } = useLocalization();
  // Turned off while the screen is out of focus, so the query does not fetch by itself in the
  // background. Pages already loaded stay available.
  const query = useInfiniteDrafts(useWorkspaceApiClient(), {}, { enabled: useIsFocused() });
  return (
    <OverviewList
      type="DRAFTS"
      query={query}
      getId={getId}
      getDate={getDate}
      olderTitle={t.common.dateOlder()}
      renderItem={renderDraft}
    />
  );
}

/**
 * A component rather than a plain render function, because it calls hooks for each draft. `'files'
 * in draft` comes first since not each type of draft declares that field.
 */
function DraftRow({ draft }: { draft: Draft }) {
  const { t } = useLocalization();
  const apiClient = useWorkspaceApiClient();
  return (
    <OverviewCard
      recipient={draft.recipient}
      isNote={draft.type === 'NOTE'}
      hasFiles={'files' in draft && !!draft.files?.length}
      preview={getPreviewForDraftsListItem(t, draft)}
      time={useTimeText(() => formatDraftsListItemTime(t, draft.lastModifiedAt))}
      onPress={() => openDraft(draft)}
      onLongPress={() => openDraftActions(apiClient, draft)}
    />
  );
}

/**
 * The result becomes part of the row's key: id 7 gives "draft_7", and the list makes
 * "drafts_tab_draft_7" of it.
 */
const getId = ({ id }: Draft) => `draft_${id}`;
const getDate = ({ lastModifiedAt }: Draft) => lastModifiedAt;
const renderDraft = ({ item }: { item: Draft }) => <DraftRow draft={item} />;
