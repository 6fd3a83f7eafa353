import type { ComponentProps } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import type { DeliveryStamp as Stamp } from '@/features/timeline/components/items/DeliveryStamp';
import { PlayerStatus, type VoiceAttachment } from '../../actions/voicePlayer';
import { usePlayer } from '../../hooks/usePlayer';
import { useWaves } from '../../hooks/useWaves';
import { toAudioDuration } from '../../logic/toAudioDuration';
import { toClock } from '../../logic/toClock';
import { Controls } from './Controls';
import { Transcription } from './Transcription';
import { Waveform } from './Waveform';

const DeliveryStamp = pieceOfScreen(
  async () => (await import('@/features/timeline/components/items/DeliveryStamp')).DeliveryStamp,
);

type Props = {
  attachment: VoiceAttachment;
  isVisible?: boolean;
  /** "outbound" for messages sent by the workspace. */
  preset?: string;
  transcription?: string | null;
  /** The time and delivery status of the message. */
  stamp?: ComponentProps<typeof Stamp>;
};

/** A voice message with its player. */
export const VoiceMessage = deepMemo(function VoiceMessage(props: Props) {
  // A list reuses its rows. The key resets speed and errors, which belong to one message.
  return <Player key={props.attachment.id} {...props} />;
});

function Player({ attachment, isVisible = false, preset, transcription, stamp }: Props) {
  const { ink } = useColours();
  const { meta, rate, play, speed, seek } = usePlayer(attachment);
  const { waves, duration } = useWaves(attachment, { visible: isVisible });
  // On Android the player reports no duration for recorded messages and cannot jump in them.
  const total = meta.duration || toSeconds(duration);
  return (
    <View style={$message}>
      <View style={$player}>
        <Controls status={meta.status} speed={rate} preset={preset} onPlayPause={play} onSpeedChange={speed} />
        <Waveform
          waves={waves}
          progress={meta.position}
          total={total}
          seekTo={meta.duration ? seek : undefined}
          isPlaying={meta.status === PlayerStatus.PLAYING}
          preset={preset}
        />
        <Text
          preset="Text xxs"
          numberOfLines={1}
          adjustsFontSizeToFit
          text={total && meta.position ? toRemaining(total - meta.position) : toAudioDuration(duration)}
          color={ink}
          style={$time}
        />
      </View>
      <Transcription transcription={transcription} />
      {stamp && <DeliveryStamp {...stamp} />}
    </View>
  );
}

/** Shows minutes and seconds only; there is no room for hours. */
const toRemaining = (seconds: number) => toClock(Math.max(0, seconds) % 3600);

const toSeconds = (clock: string) => clock.split(':').reduce((sum, part) => sum * 60 + Number(part), 0);

const $message: ViewStyle = { flex: 1, minWidth: 0, alignItems: 'flex-end', gap: 6 };
const $player: ViewStyle = { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8 };
const $time: TextStyle = { width: 31, textAlign: 'right', fontVariant: ['tabular-nums'] };
