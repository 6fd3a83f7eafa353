/*
 * Lays out the buttons for a new message: more, image, camera, microphone and send. What image and
 * camera do is left to the caller, which gets the controller through a `PickFiles` callback, so a
 * chat can open a sheet where a thread calls the controller itself. The more button is handled
 * here and opens the quick actions with the files attached so far.
 */
import type { ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Send } from '@/design/composer/Send';
import { getVerticalQuickActionsForSelectAttachments } from '@/features/media/actions/getVerticalQuickActionsForSelectAttachments';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import type { useController } from '../../hooks/useController';

/**
 * Taken from the hook, so the type follows it when its result changes.
 */
type Controller = ReturnType<typeof useController>;
export type PickFiles = (controller: Controller) => void;

type Props = {
  controller: Controller;
  onImage: PickFiles;
  onCamera: PickFiles;
  onRecord: () => void;
  /** Without it the send button is disabled. */
  onSend?: () => void;
};

/** The buttons of a composer for a new message. */
export function WriteActions({ controller, onImage, onCamera, onRecord, onSend }: Props) {
  const { t } = useLocalization();
  const labels = useControlLabels();
  const openMore = withHaptic(() => {
    dismissKeyboard();
    // The files are those of the render in which the button was pressed; a later choice comes back
    // through `onSelect`.
    const { attachments, replaceAttachments: onSelect } = controller;
    openBottomSheet('QuickActions', {
      vertical: getVerticalQuickActionsForSelectAttachments({
        attachments,
        selected: attachments,
        variant: 'teamchat',
        onSelect,
      }),
    });
  });
  return (
    <>
      <ControllerAction Icon={CONTROLLER_ICONS.more} label={labels.more} onPress={openMore} />
      <ControllerAction
        Icon={CONTROLLER_ICONS.image}
        label={t.conversation.sendAttachment()}
        onPress={withHaptic(() => onImage(controller))}
      />
      <ControllerAction
        Icon={CONTROLLER_ICONS.camera}
        label={t.bottomSheet.selectAttachmentsProvider.camera()}
        onPress={withHaptic(() => onCamera(controller))}
      />
      <ControllerAction
        Icon={CONTROLLER_ICONS.microphone}
        label={labels.record}
        onPress={onRecord}
        onLongPress={onRecord}
      />
      <Send disabled={!onSend} onPress={onSend} style={$send} />
    </>
  );
}

/**
 * Takes up the free space, so the send button sits at the far end of the row.
 */
const $send: ViewStyle = { marginLeft: 'auto' };
