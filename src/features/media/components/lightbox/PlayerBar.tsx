import type { VideoPlayer } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { normalize } from '@/design/text/screen';
import { Text } from '@/design/text/Text';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { toClock } from '../../logic/toClock';
import { Scrubber } from './Scrubber';

const PLAYER_BAR_HEIGHT = 48;
const SCRUBBER_WIDTH = Math.min(normalize(240), 480);
/** In ms. A video that plays at once after a jump would first show the picture from before it. */
const RESUME_AFTER = 150;

type Props = {
  player?: VideoPlayer;
  paused: boolean;
  onPausedChange: (paused: boolean) => void;
  /** Called while the user drags along the track, to keep the controls visible. */
  onScrubStart: () => void;
  onScrubEnd: () => void;
};

/** The controls of the video on screen. */
export function PlayerBar({ player, paused, onPausedChange, onScrubStart, onScrubEnd }: Props) {
  const { ink: color } = useColours();
  const labels = useControlLabels();
  // On narrow screens it leaves room for the button and the time.
  const width = Math.min(SCRUBBER_WIDTH, useWindowDimensions().width - 136);
  const [time, setTime] = useState({ position: 0, duration: 0 });
  const part = useSharedValue(0);
  /** Set while the user drags along the track, which pauses the video. Tells whether it has to play again afterwards. */
  const scrub = useRef<{ pausedFromScroll: boolean }>(undefined);
  const resuming = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!player) return;
    const follow = () => {
      const duration = Number.isFinite(player.duration) ? player.duration : 0;
      const position = Math.min(player.currentTime, duration);
      if (!scrub.current) part.set(withSpring(duration && position / duration, { mass: 0.15 }));
      const next = { position: Math.floor(position), duration: Math.floor(duration) };
      setTime((last) => (last.position === next.position && last.duration === next.duration ? last : next));
    };
    follow();
    const listeners = [player.addListener('timeUpdate', follow), player.addListener('statusChange', follow)];
    return () => {
      for (const listener of listeners) listener.remove();
      // After a jump in this video the next one must not start.
      clearTimeout(resuming.current);
      scrub.current = undefined;
    };
  }, [player, part]);

  const startScrub = () => {
    // The user can press again before the video plays after the last jump.
    clearTimeout(resuming.current);
    scrub.current = { pausedFromScroll: !paused || Boolean(scrub.current?.pausedFromScroll) };
    onPausedChange(true);
    onScrubStart();
  };
  const seek = (to: number) => {
    if (player && Number.isFinite(player.duration)) player.currentTime = player.duration * to;
    resuming.current = setTimeout(() => {
      if (scrub.current?.pausedFromScroll) onPausedChange(false);
      scrub.current = undefined;
      onScrubEnd();
    }, RESUME_AFTER);
  };

  return (
    <View style={$bar}>
      <Press
        feedback="dim"
        label={paused ? labels.play : labels.pause}
        hitSlop={BIG_HIT_SLOP}
        onPress={() => onPausedChange(!paused)}
        style={$button}
      >
        <Icon name={paused ? 'play' : 'pause'} size={24} color={color} />
      </Press>
      <Scrubber {...time} part={part} width={width} onStart={startScrub} onEnd={seek} />
      <Text
        text={`${toClock(time.position)} / ${toClock(time.duration)}`}
        preset="Text xxs"
        weight="medium"
        color={color}
        style={$time}
      />
    </View>
  );
}

const $bar: ViewStyle = {
  height: PLAYER_BAR_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 16,
};
const $button: ViewStyle = { width: 24, height: 24 };
const $time = { flexShrink: 0, fontVariant: ['tabular-nums' as const] };
