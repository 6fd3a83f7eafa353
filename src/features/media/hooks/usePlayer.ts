import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, useSyncExternalStore } from 'react';
import { openUrl } from '@/core/helpers/openUrl';
import { PlayerStatus, voicePlayer } from '../actions/voicePlayer';
import type { VoiceAttachment } from './useWaves';

/** Steers the app's one player for a row. */
export function usePlayer(attachment: VoiceAttachment) {
  const { id, absoluteFileUrl } = attachment;
  const [rate, setRate] = useState(1);
  const getState = () => voicePlayer.getState(id);
  const meta = useSyncExternalStore(voicePlayer.subscribe, getState, getState);

  // By hand, as a function made anew would run at once, and its clean-up would stop the sound.
  const onFocus = useCallback(
    () => () => {
      const { status } = voicePlayer.getState(id);
      if (status === PlayerStatus.PLAYING) voicePlayer.pause();
      // Whoever comes back may try again.
      if (status === PlayerStatus.ERROR) voicePlayer.stop();
    },
    [id],
  );
  useFocusEffect(onFocus);

  return {
    meta,
    play: () => {
      if (meta.status === PlayerStatus.ERROR) openUrl(absoluteFileUrl);
      else if (meta.status === PlayerStatus.PLAYING) voicePlayer.pause();
      else voicePlayer.play(attachment, rate);
    },
    speed: (next = 1) => {
      setRate(next);
      if (meta.status !== PlayerStatus.STOPPED) voicePlayer.setRate(next);
    },
    pause: voicePlayer.pause,
    resume: voicePlayer.resume,
    stop: voicePlayer.stop,
    seek: voicePlayer.seek,
  };
}
