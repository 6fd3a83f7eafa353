import { type ReactNode, useState } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { hasNothingToShow } from '@/core/api/query/hasNothingToShow';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useOpenFolders } from '@/design/select/useOpenFolders';
import { useRefreshQueryOnScreenFocus } from '@/design/shared/useRefreshQueryOnScreenFocus';
import type { StackSheetHeaderProps } from '@/design/stackSheet/StackSheetHeader';
import { MESSAGES_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { getQueriedLabelsForAssignScreen, type LabelTreeRow } from '../../logic/labelTree';
import { useConversationLabelNodeList } from '../../queries/conversationLabelNodes';
import { LabelTreeItem } from './LabelTreeItem';

type Props = {
  /** Ids of the ticked labels. */
  selectedIds: string[];
  onToggle: (label: LabelTreeRow) => void;
  header?: StackSheetHeaderProps;
  saveButton?: ReactNode;
};

/** The labels of the workspace, in their folders, with a checkbox each. */
export function LabelPicker({ selectedIds, onToggle, header, saveButton }: Props) {
  const { t } = useLocalization();
  const texts = t.inbox.assignLabels;
  const { openFolders, toggleFolder } = useOpenFolders();
  const [typed, setTyped] = useState('');
  // Rows are filtered by this delayed text, not by each keystroke. Trimming turns " tax " into
  // "tax", and text of spaces only into no search at all.
  const search = useDelayed(typed).trim();

  const query = useConversationLabelNodeList(useWorkspaceApiClient());
  const { data, isPending, refetch } = query;
  // With `cancelRefetch: false` a request that is already running is kept; the default would
  // cancel it and start again.
  useRefreshQueryOnScreenFocus(() => refetch({ cancelRefetch: false }));

  // A label goes to the caller and a folder opens or closes here. The layout animation is prepared
  // before `onToggle`, because it has to be in place when the change is rendered.
  const press = (row: LabelTreeRow) => {
    haptic.light();
    if (row.type === 'LABEL') {
      prepareLayoutAnimation(MESSAGES_LAYOUT_ANIMATION_CONFIG);
      return onToggle(row);
    }
    toggleFolder(row.id);
  };

  // Until data arrives the list gets no rows, so `EmptyView` has the say. `extraData` names what
  // rows depend on besides their own item; without it a new tick might not be drawn.
  return (
    <PickerFrame
      title={texts.title()}
      header={header}
      searchTitle={t.common.search()}
      items={getQueriedLabelsForAssignScreen(data ?? [], search, openFolders)}
      onSearch={setTyped}
      onRefresh={refetch}
      getKey={({ id }) => `label_${id}`}
      renderRow={(row) => (
        <LabelTreeItem
          row={row}
          // During a search a folder shows only what matches, so it does not count as open.
          isOpen={openFolders.has(row.id) && !search}
          isTicked={selectedIds.includes(row.id)}
          onPress={() => press(row)}
        />
      )}
      rowHeight={40}
      extraData={[openFolders, search, selectedIds]}
      EmptyView={
        <ListStandIn
          isError={hasNothingToShow(query)}
          isLoading={isPending}
          emptyTexts={search ? texts.empty.search : texts.empty}
          onRetry={refetch}
        />
      }
      hasSave
      saveButton={saveButton}
    />
  );
}
