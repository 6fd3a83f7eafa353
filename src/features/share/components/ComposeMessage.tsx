import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, type TextStyle, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Logger } from '@/core/helpers/Logger';
import type { RouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import type { useBusy } from '@/design/shared/useBusy';
import { BottomSheetDynamicInput } from '@/design/sheet/BottomSheetDynamicInput';
import { Loading } from '@/design/sheet/Loading';
import { useSheet } from '@/design/sheet/sheetContext';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useColours } from '@/design/theme/useColours';
import { getSendFailureTexts } from '@/features/composer/actions/showSendFailure';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { Attachment } from '@/features/media/components/Attachment';
import { useLocalization } from '@/i18n/useLocalization';
import { getContentType } from '@/model/fileKinds';
import { dismissKeyboard } from '@/platform/keyboard';
import { toFileAddress } from '@/platform/toFileAddress';
import { sendShared } from '../actions/sendShared';
import { useSharedData } from '../hooks/useSharedData';

/** Shows the shared text and files before they are sent. The text can be changed. */
export function ComposeMessage({ sending }: { sending: ReturnType<typeof useBusy> }) {
  const { conversationId } = useRoute<RouteProp<RouteParams, 'Share'>>().params;
  const { card } = useColours();
  const { t } = useLocalization();
  const sheet = useSheet();
  const { isLoading, hasFailed, message, setMessage, attachments } = useSharedData();
  const [failure, setFailure] = useState<string>();
  const texts = t.inbox.shareToTeamchat;

  async function send() {
    // The spinner covers the button, but keyboards and screen readers can still press it.
    if (isLoading || !sending.begin()) return;
    const conversation = getInboxConversationById(store.getState(), conversationId);
    if (!conversation) return void sheet.close();
    dismissKeyboard();
    setFailure(undefined);
    try {
      await sendShared(conversation, message, attachments);
      sheet.close();
    } catch (error) {
      // Keep the text and files, so that the user can try again.
      Logger.warn('Share Extension', 'The message was not sent', error);
      haptic.error();
      // Show the error inside the sheet: alerts and toasts do not work in the share extension of iOS.
      const { title, message: reason } = getSendFailureTexts(error);
      setFailure([title, reason].filter(Boolean).join(' '));
      // Only now: while the sheet closes after a success, another press would send the message again.
      sending.end();
    }
  }

  return (
    <View>
      <View style={$text}>
        <BottomSheetDynamicInput
          multiline
          value={message}
          onChangeText={setMessage}
          placeholder={texts.preview.message.placeholder()}
          withClear={false}
          error={failure ?? (hasFailed ? t.errors.generic() : undefined)}
          style={$input}
        />
      </View>
      {attachments.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={$files}>
          {attachments.map(({ value }) => (
            <Attachment
              key={value}
              // Waveforms are stored under this id, also for the next start.
              id={value}
              variant="icon"
              title={value.slice(value.lastIndexOf('/') + 1)}
              contentType={getContentType(value)}
              // Phones deliver a path.
              url={value.startsWith('/') ? toFileAddress(value) : value}
              disabled
              style={$file}
            />
          ))}
        </ScrollView>
      )}
      <StackSheet.FloatingSave title={texts.share()} onPress={send} style={$save} />
      {(isLoading || sending.isBusy) && <Loading color={card} />}
    </View>
  );
}

const $text: ViewStyle = { paddingTop: 16, paddingHorizontal: 16 };
const $input: TextStyle = { minHeight: 80, maxHeight: 200, textAlignVertical: 'top' };
const $files: ViewStyle = { gap: 8, paddingHorizontal: 8 };
const $file: ViewStyle = { width: 220 };
/** The button usually covers the end of the content; here it stands below it. */
const $save: ViewStyle = { position: 'relative', bottom: 0, marginTop: 12 };
