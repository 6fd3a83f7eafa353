import { type TextStyle, View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { $actions, ComposerBox } from '@/design/composer/ComposerBox';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Send } from '@/design/composer/Send';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useTheme } from '@/design/theme/useTheme';
import { openTemplates } from '@/features/templates/actions/openTemplates';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { useNoteMode } from '../hooks/useNoteMode';
import { ModeSwitch } from './note/ModeSwitch';
import { NoteActions } from './note/NoteActions';
import { NoteField } from './note/NoteField';

/**
 * The customer has not written for a while: WhatsApp takes no free text then. What was typed before can still be read,
 * and colleagues can be told something at any time.
 */
export function WhatsAppActionSheet({ conversationId }: { conversationId: string }) {
  const { key } = useTheme();
  const { placeholderWhatsApp, template } = useLocalization().t.conversation.controller;
  const accent = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  const hint = adaptable(key, colors.lunar.dark500, colors.lightmode.text.grey);
  const ink = adaptable(key, colors.text.primary, colors.lightmode.text.black);
  const chooseTemplate = withHaptic(() => openTemplates(conversationId, 'whats_app_closed'));
  const message = useAppSelector((state) => selectDraftMessage(state, conversationId));
  const mode = useNoteMode(conversationId);
  const { isNote, canSwitch, switchTo } = mode;
  return (
    <ComposerBox isNote={isNote}>
      {!isNote && (
        <Press onPress={chooseTemplate} style={$message}>
          <Text
            preset="Body mb"
            weight="regular"
            text={message || placeholderWhatsApp()}
            numberOfLines={6}
            color={message ? ink : hint}
            style={$text}
          />
        </Press>
      )}
      <NoteField mode={mode} />
      <View style={$actions}>
        {canSwitch && <ModeSwitch isNote={isNote} onPress={() => switchTo(!isNote)} />}
        {isNote ? (
          <NoteActions mode={mode} />
        ) : (
          <>
            <ControllerAction
              variant="icon-text"
              Icon={CONTROLLER_ICONS.template}
              size={22}
              iconColor={accent}
              textProps={{ text: template(), color: accent }}
              onPress={chooseTemplate}
            />
            <Send disabled style={$send} />
          </>
        )}
      </View>
    </ComposerBox>
  );
}

/** Where the text field of a conversation that is open has its text. */
const $message: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
const $text: TextStyle = { paddingVertical: 6 };
const $send: ViewStyle = { marginLeft: 'auto' };
