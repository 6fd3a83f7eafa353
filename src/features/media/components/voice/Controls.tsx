/*
 * Draws the speed chip and the round play button of a voice message. It keeps no state: status and
 * speed come in as props and a press only calls back, so nothing changes here until the parent
 * passes new values. A failed status disables both buttons and puts an alert icon in place of play
 * or pause.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Chip } from '@/design/shared/Chip';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';
import { PlayerStatus } from '../../actions/voicePlayer';

type Props = {
  status: PlayerStatus;
  /**
   * Should be one of `SPEEDS`; from any other value the next press goes to 1.
   */
  speed: number;
  preset?: string;
  onPlayPause: () => void;
  onSpeedChange: (rate: number) => void;
};

/** The speed and the play button of a voice message. */
export const Controls = deepMemo(function Controls({ status, speed, preset, onPlayPause, onSpeedChange }: Props) {
  const { key } = useTheme();
  const { ink: textColor } = useColours();
  const labels = useControlLabels();
  const isPlaying = status === PlayerStatus.PLAYING;
  const hasFailed = status === PlayerStatus.ERROR;

  // For an outbound message the ground and the icon use the same two colours, swapped, so the icon
  // stands out in either theme. Change them as a pair.
  const ground =
    preset === 'outbound'
      ? adaptable(key, colors.greyscale.white, colors.primary.primary560)
      : adaptable(key, colors.lunar.dark420, colors.greyscale.grey360);
  const color =
    preset === 'outbound' ? adaptable(key, colors.primary.primary560, colors.greyscale.white) : colors.greyscale.white;
  return (
    <View style={$controls}>
      {/* Both keep the focus, so that one can listen to a message while answering it. */}
      <Press keepsFocus disabled={hasFailed} hitSlop={MEDIUM_HIT_SLOP} onPress={() => onSpeedChange(getSpeed(speed))}>
        <Chip title={`${speed}x`} style={$speed} textStyle={[$speedText, { color: textColor }]} />
      </Press>
      <Press
        label={isPlaying ? labels.pause : labels.play}
        keepsFocus
        disabled={hasFailed}
        hitSlop={MEDIUM_HIT_SLOP}
        onPress={onPlayPause}
        style={[$play, !hasFailed && { backgroundColor: ground }]}
      >
        {hasFailed ? (
          <Icon name="circleAlert" size={22} color={colors.lunar.alert} />
        ) : (
          <Icon name={isPlaying ? 'pause' : 'play'} size={18} strokeWidth={0.5} color={color} fill={color} />
        )}
      </Press>
    </View>
  );
});

/**
 * The order is the order of the presses. From 1.5 (index 1) the next is 2; from 2 the lookup runs
 * past the end and falls back to 1.
 */
const SPEEDS = [1, 1.5, 2];

/** The next speed; after the last one the first again. */
const getSpeed = (rate: number) => SPEEDS[SPEEDS.indexOf(rate) + 1] ?? 1;

const $controls: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 };
/**
 * The fixed width keeps the row from shifting when "1x" becomes "1.5x".
 */
const $speed: ViewStyle = { width: 35, height: 20, justifyContent: 'center', backgroundColor: '#0D0E113D' };
const $speedText: TextStyle = { ...$presets['Text xxs'], paddingVertical: 0, paddingHorizontal: 0 };
/**
 * The radius is half the side, which makes a circle.
 */
const $play: ViewStyle = { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' };
