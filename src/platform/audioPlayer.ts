import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { AudioMode, Sound, SoundOptions } from './audioPlayer.types';
import { platformName } from './deviceInfo';

export const setAudioMode = (mode: AudioMode): Promise<void> => setAudioModeAsync(mode);

/** Throws if the address cannot be played at all. */
export function createSound(address: string, { rate, interval, onStatus }: SoundOptions): Sound {
  const player = createAudioPlayer(address, { updateInterval: interval });
  let isWanted = false;

  const tell = (status: AudioStatus) => {
    if (!status.isLoaded) return onStatus({ isLoaded: false, error: status.error ?? undefined });
    if (status.didJustFinish) isWanted = false;
    onStatus({
      isLoaded: true,
      didJustFinish: status.didJustFinish,
      // A sound that waits for more data counts as playing, because it continues by itself.
      isPlaying: status.playing || (isWanted && status.isBuffering),
      position: status.currentTime * 1000,
      duration: status.duration * 1000,
    });
  };
  const listener = player.addListener('playbackStatusUpdate', tell);

  const setRate = (next: number) => {
    player.shouldCorrectPitch = next !== 1;
    player.setPlaybackRate(next, 'high');
  };
  setRate(rate);

  return {
    play: () => {
      isWanted = true;
      player.play();
      // During a call Android does not start the sound, and reports nothing because nothing has changed.
      if (platformName === 'android' && player.isLoaded && !player.playing) tell(player.currentStatus);
    },
    pause: () => {
      isWanted = false;
      player.pause();
    },
    seek: (position) => {
      // Fails only if the sound was unloaded in the meantime.
      player.seekTo(position / 1000).catch(() => {});
    },
    setRate,
    unload: () => {
      listener.remove();
      player.remove();
    },
  };
}
