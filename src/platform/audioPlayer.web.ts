import type { AudioMode, Sound, SoundOptions } from './audioPlayer.types';

/** The browser has no such settings. */
export async function setAudioMode(_mode: AudioMode): Promise<void> {}

const toMilliseconds = (seconds: number) => (Number.isFinite(seconds) ? seconds * 1000 : 0);

/** Browsers do not change the pitch with the rate. */
export function createSound(address: string, { rate, interval, onStatus }: SoundOptions): Sound {
  const audio = new Audio(address);
  const listening = new AbortController();
  const { signal } = listening;

  const tell = (didJustFinish = false) => {
    if (audio.readyState === HTMLMediaElement.HAVE_NOTHING) return;
    const { paused, ended, currentTime, duration } = audio;
    onStatus({
      isLoaded: true,
      didJustFinish,
      isPlaying: !paused && !ended,
      position: toMilliseconds(currentTime),
      duration: toMilliseconds(duration),
    });
  };
  const fail = () => onStatus({ isLoaded: false, error: audio.error?.message || 'The sound was not loaded' });
  const timer = setInterval(() => !audio.paused && tell(), interval);
  for (const event of ['durationchange', 'play', 'pause', 'seeked'])
    audio.addEventListener(event, () => tell(), { signal });
  audio.addEventListener('ended', () => tell(true), { signal });
  audio.addEventListener('error', fail, { signal });

  const setRate = (next: number) => {
    // Set the default as well, because loading the file resets the rate to it.
    audio.defaultPlaybackRate = next;
    audio.playbackRate = next;
  };
  setRate(rate);

  return {
    play: () => {
      // Rejects when the sound is paused before any data has arrived. A broken file is reported by the "error" event.
      audio.play().catch(() => tell());
    },
    pause: () => audio.pause(),
    seek: (position) => {
      audio.currentTime = position / 1000;
    },
    setRate,
    unload: () => {
      listening.abort();
      clearInterval(timer);
      audio.pause();
      audio.removeAttribute('src');
      audio.load();
    },
  };
}
