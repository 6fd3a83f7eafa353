import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, useSyncExternalStore } from 'react';
import { openUrl } from '@/core/helpers/openUrl';
import { PlayerStatus, type VoiceAttachment, voicePlayer } from '../actions/voicePlayer';

/** Connects a row to `voicePlayer`, which all rows share. */
export function usePlayer(attachment: VoiceAttachment) {
  const { id, absoluteFileUrl } = attachment;
  // The row may have scrolled away while its sound was playing.
  const [rate, setRate] = useState(() => voicePlayer.getRate(id));
  const getState = () => voicePlayer.getState(id);
  const meta = useSyncExternalStore(voicePlayer.subscribe, getState);

  // `useFocusEffect` runs the clean-up for every new function, which would pause the sound at each render.
  const onFocus = useCallback(
    () => () => {
      const { status } = voicePlayer.getState(id);
      if (status === PlayerStatus.PLAYING) voicePlayer.pause();
      // Reset an error, so that the message can be played again later.
      if (status === PlayerStatus.ERROR) voicePlayer.stop();
    },
    [id],
  );
  useFocusEffect(onFocus);

  return {
    meta,
    rate,
    play: () => {
      if (meta.status === PlayerStatus.ERROR) void openUrl(absoluteFileUrl);
      else if (meta.status === PlayerStatus.PLAYING) voicePlayer.pause();
      else voicePlayer.play(attachment, rate);
    },
    speed: (next: number) => {
      setRate(next);
      if (meta.status !== PlayerStatus.STOPPED) voicePlayer.setRate(next);
    },
    seek: voicePlayer.seek,
  };
}
