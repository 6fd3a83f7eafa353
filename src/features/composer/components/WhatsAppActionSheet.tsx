import { type TextStyle, View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAppSelector } from '@/core/store/store';
import { Banner } from '@/design/banner/Banner';
import { Press } from '@/design/buttons/Press';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useTheme } from '@/design/theme/useTheme';
import { openTemplates } from '@/features/templates/logic/openTemplates';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { useNoteMode } from '../hooks/useNoteMode';
import { $actions, ComposerBox } from './ComposerBox';
import { ModeSwitch } from './note/ModeSwitch';
import { NoteActions } from './note/NoteActions';
import { NoteField } from './note/NoteField';

/**
 * The customer has not written for a while: WhatsApp takes no free text then. What was typed before can still be read,
 * and colleagues can be told something at any time.
 */
export function WhatsAppActionSheet({ conversationId }: { conversationId: string }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const { useTemplate: notice } = t.conversation.banners;
  const color = adaptable(key, colors.lunar.dark740, colors.lightmode.text.darkGrey);
  const accent = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  const chooseTemplate = withHaptic(() => openTemplates(conversationId, 'whats_app_closed'));
  const message = useAppSelector((state) => selectDraftMessage(state, conversationId));
  const mode = useNoteMode(conversationId);
  const { isNote, canSwitch, switchTo } = mode;
  return (
    <ComposerBox isNote={isNote}>
      {!isNote && (
        <Press feedback="dim" onPress={chooseTemplate}>
          <Banner
            title={notice.title()}
            description={notice.description()}
            descriptionStyle={{ color }}
            containerStyle={$notice}
          />
        </Press>
      )}
      {!isNote && !!message && <Text text={message} selectable numberOfLines={6} color={color} style={$message} />}
      <NoteField mode={mode} />
      <View style={$actions}>
        {canSwitch && <ModeSwitch isNote={isNote} onPress={() => switchTo(!isNote)} />}
        {isNote ? (
          <NoteActions mode={mode} />
        ) : (
          <ControllerAction
            variant="icon-text"
            Icon={CONTROLLER_ICONS.template}
            size={22}
            iconColor={accent}
            textProps={{ text: t.conversation.controller.template(), color: accent }}
            onPress={chooseTemplate}
          />
        )}
      </View>
    </ComposerBox>
  );
}

const $notice: ViewStyle = { margin: spacing.sm };
const $message: TextStyle = { marginHorizontal: spacing.md, marginBottom: spacing.sm };
