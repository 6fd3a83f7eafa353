import type { ViewStyle } from 'react-native';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Send } from '@/design/composer/Send';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';

type Props = {
  onMore?: () => void;
  onAttach?: () => void;
  /** Missing while a message is being answered: a template cannot be a reply. */
  onTemplate?: () => void;
  onRecord?: () => void;
  onSend?: () => void;
  /** Disables all buttons while the composer loads. */
  isInert?: boolean;
  /** False on channels without voice messages: they have no button for them. */
  canRecord?: boolean;
};

/** The buttons below a message to the customer. */
export function MessageActions({
  onMore,
  onAttach,
  onTemplate,
  onRecord,
  onSend,
  isInert = false,
  canRecord = true,
}: Props) {
  const { t } = useLocalization();
  const labels = useControlLabels();
  return (
    <>
      <ControllerAction Icon={CONTROLLER_ICONS.more} label={labels.more} disabled={isInert} onPress={onMore} />
      <ControllerAction
        Icon={CONTROLLER_ICONS.attachment}
        label={t.conversation.sendAttachment()}
        disabled={isInert}
        onPress={onAttach}
      />
      <ControllerAction
        Icon={CONTROLLER_ICONS.template}
        label={t.conversation.selectTemplate.title()}
        disabled={isInert || !onTemplate}
        onPress={onTemplate}
      />
      {canRecord && (
        <ControllerAction
          Icon={CONTROLLER_ICONS.microphone}
          label={labels.record}
          disabled={isInert}
          onPress={onRecord}
          onLongPress={onRecord}
        />
      )}
      <Send disabled={!onSend} onPress={onSend} style={$send} />
    </>
  );
}

const $send: ViewStyle = { marginLeft: 'auto' };
