/*
 * Stands in for the text field and its buttons when only a template can be sent.
 * `WhatsAppActionSheet` takes the place of the field and `WhatsAppActions` that of the buttons;
 * they share no state, but both build their press handler with `chooseTemplate`, so a press on the
 * text and one on the button open the same templates. The typed text is read from the store and
 * never changed here.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Send } from '@/design/composer/Send';
import { Text } from '@/design/text/Text';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { openTemplates } from '@/features/templates/actions/openTemplates';
import { useLocalization } from '@/i18n/useLocalization';
import { getContent } from '../state/selectors';

type Props = { conversationId: string };

/**
 * Returns a handler instead of opening anything, so it is called while rendering and its result is
 * passed to `onPress`.
 */
const chooseTemplate = (conversationId: string) => withHaptic(() => openTemplates(conversationId, 'whats_app_closed'));

/**
 * Replaces the text field while WhatsApp accepts only templates from us. It still shows what was typed before.
 */
export function WhatsAppActionSheet({ conversationId }: Props) {
  const { faint, ink } = useColours();
  const { placeholderWhatsApp } = useLocalization().t.conversation.controller;
  // An empty text falls back to the placeholder below, in the faint colour; any other text appears
  // in the normal ink, cut after six lines.
  const message = useAppSelector((state) => getContent(state, conversationId).text);
  return (
    <Press onPress={chooseTemplate(conversationId)} style={$message}>
      <Text
        preset="Body mb"
        weight="regular"
        text={message || placeholderWhatsApp()}
        numberOfLines={6}
        color={message ? ink : faint}
        style={$text}
      />
    </Press>
  );
}

/** The buttons below `WhatsAppActionSheet`. */
export function WhatsAppActions({ conversationId }: Props) {
  // `Send` stays in the row but is always disabled, since free text cannot go out in this state.
  const { accent } = useColours();
  const { template } = useLocalization().t.conversation.controller;
  return (
    <>
      <ControllerAction
        variant="icon-text"
        Icon={CONTROLLER_ICONS.template}
        size={22}
        iconColor={accent}
        textProps={{ text: template(), color: accent }}
        onPress={chooseTemplate(conversationId)}
      />
      <Send disabled style={$send} />
    </>
  );
}

/** The same padding as in the text field, so that the text does not move. */
const $message: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
/**
 * Adds to the padding of `$message` around it: change the two together, or the text shifts when
 * the field is replaced.
 */
const $text: TextStyle = { paddingVertical: 6 };
/**
 * The automatic margin takes the free width of the row and so pushes the button to its end.
 */
const $send: ViewStyle = { marginLeft: 'auto' };
