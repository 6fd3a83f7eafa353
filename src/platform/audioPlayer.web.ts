import type { AudioMode, Sound, SoundOptions } from './audioPlayer.types';

/** A browser decides by itself how its pages sound together. */
export async function setAudioMode(_mode: AudioMode): Promise<void> {}

const toMilliseconds = (seconds: number) => (Number.isFinite(seconds) ? seconds * 1000 : 0);

/** Browsers keep the pitch of a changed rate by themselves. */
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
    // Loading sets the rate back to the default one.
    audio.defaultPlaybackRate = next;
    audio.playbackRate = next;
  };
  setRate(rate);

  return {
    play: () => {
      // Refused when a pause comes before the first data; a broken file tells by its error event.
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
