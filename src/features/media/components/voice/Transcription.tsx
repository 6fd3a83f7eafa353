/*
 * Shows a translated heading with the transcription below it, both in the ink colour of the theme.
 */
import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The text of a voice message. */
export function Transcription({ transcription }: { transcription?: string | null }) {
  const { ink: color } = useColours();
  const { t } = useLocalization();
  // Null, undefined and an empty text all leave out the heading too. The hooks must stay above
  // this return, so that they run at every render.
  if (!transcription) return null;
  return (
    <View style={$block}>
      <Text
        preset="Text xs"
        weight="semiBold"
        text={t.conversation.timeline.voiceMessage.transcription()}
        color={color}
      />
      <Text preset="Text xs" weight="regular" text={transcription} color={color} />
    </View>
  );
}

const $block: ViewStyle = { alignSelf: 'stretch', alignItems: 'flex-start', gap: 2 };
