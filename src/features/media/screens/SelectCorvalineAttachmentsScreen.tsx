/*
 * Lets the user tick files of the workspace's library and hands the choice to the route's
 * `onSelect`. The search text and the open folders decide which nodes become rows, and the route's
 * filter then takes out unsuitable files. Ticks are kept as ids apart from the rows, so they
 * outlast a search or a closed folder. They stay local until the save button is pressed, which
 * shows only while they differ from the opening choice.
 */
import { useState } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { hasNothingToShow } from '@/core/api/query/hasNothingToShow';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import { useDelayed } from '@/core/helpers/useDelayed';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useOpenFolders } from '@/design/select/useOpenFolders';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { useRefreshQueryOnScreenFocus } from '@/design/shared/useRefreshQueryOnScreenFocus';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { isValidAttachment } from '@/features/templates/logic/isValidAttachment';
import { useLocalization } from '@/i18n/useLocalization';
import { LibraryRow } from '../components/library/LibraryRow';
import {
  getAllRows,
  getQueriedCorvalineAttachments,
  isFolder,
  type LibraryNode,
  toSaveAttachment,
} from '../logic/fileLibrary';
import { useFileSystemNodeList } from '../queries/fileSystemNodes';

/**
 * Stands outside the component so that the default is the same array on each render.
 */
const NONE: string[] = [];

/** Chooses files from the workspace's file library. */
export default function SelectCorvalineAttachmentsScreen() {
  const { variant = 'multiple', selected = NONE, filter, onSelect } = useOpeningParams<'SelectCorvalineAttachments'>();
  const { t } = useLocalization();
  const texts = t.conversation.corvalineAttachments;
  const close = useCloseOnce();
  const [search, setSearch] = useState('');
  // Follows the typing with a delay. Spaces alone count as no search.
  const query = useDelayed(search).trim();
  const [ticked, setTicked] = useState(selected);
  const { openFolders, toggleFolder } = useOpenFolders();
  const library = useFileSystemNodeList(useWorkspaceApiClient(), { types: ['FILE', 'DIRECTORY'] });
  const { data, isPending, refetch } = library;
  // Joins a request that is already under way instead of cancelling it and beginning again.
  const refresh = () => refetch({ cancelRefetch: false });
  useRefreshQueryOnScreenFocus(refresh);

  // Folders pass whatever the filter is, since suitable files may lie inside them.
  const isListed = (node: LibraryNode) =>
    !filter || isFolder(node) || isValidAttachment(filter, node.contentType ?? undefined);
  const rows = getQueriedCorvalineAttachments(data, query, openFolders).filter(isListed);

  const tick = (id: string) => {
    haptic.medium();
    // Replaces the earlier choice. Pressing the ticked file again leaves it ticked, so a single
    // choice can be changed but not cleared.
    if (variant === 'single') return setTicked([id]);
    setTicked((ids) => toggle(ids, id));
  };
  const press = (node: LibraryNode) => {
    // Only files can be ticked; a press on a folder opens or closes it.
    if (!isFolder(node)) return tick(node.id);
    // A search shows the contents of all folders.
    if (!query) toggleFolder(node.id);
  };
  const save = () =>
    close(() => {
      haptic.medium();
      // Include ticked files that are not visible now, because of the search or a closed folder.
      const files = getAllRows(data).filter(({ id }) => ticked.includes(id));
      // Files come in the order of the library, not of ticking. The second list holds the ids that
      // were chosen at the opening and no longer are: with `selected` [a, b] and ticks [b, c], it
      // is [a], and the files are b and c if the library has them.
      onSelect?.(
        toSaveAttachment(files),
        selected.filter((id) => !ticked.includes(id)),
      );
    });

  return (
    <PickerFrame
      title={texts.title()}
      searchTitle={texts.search()}
      EmptyView={
        <ListStandIn
          isError={hasNothingToShow(library)}
          isLoading={isPending}
          emptyTexts={texts.empty}
          onRetry={refresh}
        />
      }
      items={rows}
      onSearch={setSearch}
      onRefresh={refresh}
      getKey={({ id }) => `file_system_node_${id}`}
      rowHeight={56}
      extraData={[ticked, openFolders, query]}
      renderRow={(node) => (
        <LibraryRow
          node={node}
          isOpen={!query && openFolders.has(node.id)}
          isTicked={ticked.includes(node.id)}
          isSingle={variant === 'single'}
          onPress={() => press(node)}
        />
      )}
      hasSave
      saveButton={
        !isEqual(ticked, selected) && (
          <StackSheet.FloatingSave variant="gradient" title={texts.select()} onPress={save} />
        )
      }
    />
  );
}
