/*
 * Builds the menu from which the user picks the file for a template's header. Sources on the
 * device hand their picker to `waitFor`, then check the file's type and either pass the file to
 * `onSelect` or show an error. The library's entry is given the header type as a filter instead
 * and passes its choice on without that check.
 */
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { withHaptic } from '@/core/helpers/withHaptic';
import { replaceToStackSheet } from '@/core/navigation/navigationService';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { closeForWindow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { selectFile } from '@/features/media/actions/selectFile';
import { openCamera, selectImage, selectVideo } from '@/features/media/actions/selectImages';
import { getTranslator } from '@/i18n/getTranslator';
import type { LocalAttachment } from '@/model/files';
import type { TemplateHeaderTypeValue } from '@/model/template';
import { platformName } from '@/platform/deviceInfo';
import { headerFileTypes, isValidAttachment } from '../logic/isValidAttachment';

type Files = LocalAttachment[] | undefined;
type Options = {
  type: TemplateHeaderTypeValue;
  current?: LocalAttachment;
  onSelect: (file: LocalAttachment) => void;
  /** Gets the opened picker, for which sending has to wait. */
  waitFor: (picker: Promise<Files>) => Promise<Files>;
};

/** The menu of the sources for the header's file. */
export function getMediaTemplateQuickActions({ type, current, onSelect, waitFor }: Options): QuickActionItem[] {
  const texts = getTranslator().conversation.composeTemplate.compose.selectMedia;
  const source = (title: string, Icon: IconComponent, pick: () => Promise<Files>) => ({
    title,
    Icon,
    onPress: closeForWindow(async () => {
      // Only the first file counts, since a header holds one. A picker that yields `undefined` or
      // an empty list ends here without an error.
      const [file] = (await waitFor(pick())) ?? [];
      if (!file) return;
      if (isValidAttachment(type, file.type)) return onSelect(file);
      const t = getTranslator();
      // Keeps what follows the last slash, in capitals, for the message: `image/png` becomes
      // `PNG`.
      const kinds = headerFileTypes[type].map((kind) => kind.replace(/.*\//, '').toUpperCase());
      const { errors } = t.conversation.composeTemplate.compose;
      ErrorMsg.show({ t, props: { title: errors.notSelectedMediaFile(), message: kinds.join(', ') } });
    }),
  });
  const library: QuickActionItem = {
    title: texts.corvaline(),
    Icon: icons.folderOpen,
    onPress: withHaptic(() =>
      replaceToStackSheet('SelectCorvalineAttachments', {
        variant: 'single',
        filter: type,
        selected: current ? [current.id] : [],
        // An empty selection has no first file, so `onSelect` is not called and the caller learns
        // nothing of it.
        onSelect: ([file]) => file && onSelect(file),
      }),
    ),
  };
  if (type === 'IMAGE')
    return [
      source(texts.images(), icons.images, () => selectImage()),
      source(texts.camera('image'), icons.camera, () => openCamera('photo')),
      library,
    ];
  if (type === 'VIDEO')
    return [
      source(texts.videos(), icons.images, () => selectVideo()),
      // iPhones record MOV files, which WhatsApp refuses here. Only for the photo library the system converts them.
      ...(platformName === 'ios' ? [] : [source(texts.camera('video'), icons.video, () => openCamera('video'))]),
      library,
    ];
  // Reached for each type other than image and video. The picker is limited to the kinds for
  // documents.
  return [source(texts.files(), icons.file, () => selectFile([], headerFileTypes.DOCUMENT)), library];
}
