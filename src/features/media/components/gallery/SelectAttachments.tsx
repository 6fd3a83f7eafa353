/*
 * Joins the photo strip, the system pickers and the menu around one selection. Ticking a photo
 * goes through `toggle`, while the library and the camera both go through `add`, which appends
 * what the picker returns. The save button appears once the selection has changed or a picker is
 * busy, and hands the selection to `onSelect`. If access to the photos is refused, a banner that
 * leads to the system settings takes the place of the strip, and the library button is disabled.
 */
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { WarningBanner } from '@/design/banner/WarningBanner';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { ActionRows } from '@/design/quickActions/ActionRows';
import { useSheet } from '@/design/sheet/sheetContext';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useHideToastOnBlur } from '@/design/toasts/useHideToastOnBlur';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import { openSystemSettings } from '@/platform/links';
import { getVerticalQuickActionsForSelectAttachments } from '../../actions/getVerticalQuickActionsForSelectAttachments';
import { openCamera, selectImages } from '../../actions/selectImages';
import { useAttachmentSelection } from '../../hooks/useAttachmentSelection';
import { usePicking } from '../../hooks/usePicking';
import { useUserGallery } from '../../hooks/useUserGallery';
import { GalleryHeader } from './GalleryHeader';
import { PhotoStrip } from './PhotoStrip';

type Files = LocalAttachment[];
type Props = {
  selected?: Files;
  onSelect?: (attachments: Files) => void;
  /** Called when the camera opens and closes. */
  onCamera?: (isOpen: boolean) => void;
};

/** The newest photos to choose from, and below them the menu of other sources. */
export function SelectAttachments({ selected, onSelect, onCamera }: Props) {
  const { t } = useLocalization();
  const texts = t.selectAttachments;
  const sheet = useSheet();
  const { photos, isPermissionGranted, reload } = useUserGallery();
  // `selection` is the working copy on which the strip, the menu and the save button are based;
  // `selected` is what the parent passed in.
  const { selection, setSelection, isChanged, toggle } = useAttachmentSelection(selected, onSelect);
  const { isPicking, waitFor } = usePicking();
  useHideToastOnBlur();

  // The picker gets the current selection, and its result is read as that selection followed by
  // the new files. With 2 files selected and 5 returned, the last 3 are appended. If one of the 2
  // was unticked meanwhile, the outcome is 1 + 3 = 4 files, which is why the update starts from
  // `current` and not from `selection`. Without a result nothing changes.
  const add = async (pick: (attachments: Files) => Promise<Files | undefined>) => {
    haptic.medium();
    const list = await waitFor(pick(selection));
    if (!list) return;
    // A photo can be unticked while the picker is open.
    setSelection((current) => [...current, ...list.slice(selection.length)]);
    // Not awaited, since the new files are already in the selection; the strip follows when the
    // photos have been read again.
    void reload();
  };
  // `finally` reports the closing also when the camera fails or gives no photo, so the parent does
  // not go on believing that it is open.
  const takePhoto = (list: Files) => {
    onCamera?.(true);
    return openCamera('photo', list).finally(() => onCamera?.(false));
  };
  const save = () => {
    haptic.medium();
    // The selection is handed over only if the sheet agrees to close.
    if (sheet.close()) onSelect?.(selection);
  };
  // Compared with `false` on purpose: as long as the answer is not known, the strip is shown and
  // not the warning.
  const isRefused = isPermissionGranted === false;
  // The button also shows while a picker is busy, even if nothing has changed yet, because it
  // carries the loading sign.
  const hasSaveButton = isChanged || isPicking;
  return (
    <View style={hasSaveButton && $roomToSave}>
      <GalleryHeader canOpenLibrary={!isRefused} onLibraryPress={() => add(selectImages)} />
      {isRefused ? (
        <Press feedback="shrink" activeScale={0.99} onPress={withHaptic(openSystemSettings)}>
          <WarningBanner
            title={texts.permissions.title()}
            description={texts.permissions.description()}
            Icon={icons.images}
            containerStyle={$banner}
          />
        </Press>
      ) : (
        <PhotoStrip
          photos={photos}
          selection={selection}
          onPhotoPress={(photo) => {
            haptic.medium();
            toggle(photo);
          }}
          onCameraPress={() => add(takePhoto)}
        />
      )}
      <Divider style={$divider} />
      <ActionRows
        disabled={isPicking}
        entries={getVerticalQuickActionsForSelectAttachments({ attachments: selection, selected, onSelect })}
      />
      {hasSaveButton && (
        <StackSheet.FloatingSave
          title={texts.save(selection.length)}
          isLoading={isPicking}
          onPress={save}
          style={$save}
        />
      )}
    </View>
  );
}

/** Room for the save button, which would cover the last row of the menu. */
const $roomToSave: ViewStyle = { paddingBottom: 60 };
const $save: ViewStyle = { bottom: 0 };
const $banner: ViewStyle = { margin: 16 };
const $divider: ViewStyle = { marginBottom: 8 };
