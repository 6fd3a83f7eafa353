/*
 * Builds the menu from which files are added to a message, from the device or through sheets that
 * replace the current one. Whatever the source, the result reaches the caller through `onSelect`
 * as a complete list, not as the new files alone. The entries add to the `attachments` given to
 * this call, so build the menu again when that list changes, or a later press starts from the old
 * one.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { replaceToStackSheet } from '@/core/navigation/navigationService';
import { icons } from '@/design/icons/icons';
import { closeForWindow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getTranslator } from '@/i18n/getTranslator';
import type { LocalAttachment } from '@/model/files';
import { addLibraryFiles } from '../logic/fileLibrary';
import { selectFile } from './selectFile';
import { openCamera } from './selectImages';

type Files = LocalAttachment[];
type Options = {
  /** The list to which the new files are added. */
  attachments?: Files;
  /** The chosen files. The file library shows those of its own as ticked. */
  selected?: Files;
  /** Called with the whole new list. */
  onSelect?: (attachments: Files) => void;
  variant?: 'inbox' | 'teamchat';
};

/** The menu of the sources of files other than photos. */
export function getVerticalQuickActionsForSelectAttachments({
  attachments = [],
  selected = [],
  onSelect,
  variant,
}: Options): QuickActionItem[] {
  const t = getTranslator().selectAttachments.options;
  // The pickers receive `attachments` and return it with the new files added, so their result is
  // passed on as it is.
  const fromDevice = (pick: () => Promise<Files | undefined>) =>
    closeForWindow(async () => {
      const list = await pick();
      // `undefined` means that nothing was taken, and the caller keeps its list. A cancelled
      // document picker returns the old list instead, so `onSelect` is still called then.
      if (list) onSelect?.(list);
    });

  // The sheet hands back a single GIF, so the whole list is put together here.
  const gif: QuickActionItem = {
    title: t.giphy(),
    Icon: icons.sticker,
    onPress: withHaptic(() =>
      replaceToStackSheet('SelectGif', { onSelect: (chosen) => onSelect?.([...attachments, chosen]) }),
    ),
  };
  return [
    { title: t.video(), Icon: icons.video, onPress: fromDevice(() => openCamera('video', attachments)) },
    { title: t.document(), Icon: icons.file, onPress: fromDevice(() => selectFile(attachments)) },
    ...(variant === 'teamchat' ? [] : [gif]),
    {
      title: t.corvaline(),
      Icon: icons.folderOpen,
      onPress: withHaptic(() =>
        replaceToStackSheet('SelectCorvalineAttachments', {
          selected: selected.map(({ id }) => id),
          variant: 'multiple',
          // Ticks can also be removed in the sheet, so the unticked files are passed along with
          // the chosen ones.
          onSelect: (files, unticked) => onSelect?.(addLibraryFiles(attachments, files, unticked)),
        }),
      ),
    },
  ];
}
