import { Logger } from '@/core/helpers/Logger';
import { openUrl } from '@/core/helpers/openUrl';
import { forgetAfter } from '@/core/store/endings';
import { createSound } from '@/platform/audioPlayer';
import type { Sound, SoundStatus } from '@/platform/audioPlayer.types';
import { createListeners } from '@/platform/createListeners';
import { prepareToPlay } from './audioMode';

export enum PlayerStatus {
  PLAYING = 'playing',
  PAUSED = 'paused',
  STOPPED = 'stopped',
  ERROR = 'error',
}

/** Times in seconds. The duration is 0 until it is known. */
type PlayerState = { position: number; duration: number; status: PlayerStatus };

export type VoiceAttachment = { id: string; absoluteFileUrl: string };

const IDLE: PlayerState = { position: 0, duration: 0, status: PlayerStatus.STOPPED };
const FAILED: PlayerState = { ...IDLE, status: PlayerStatus.ERROR };

/** In ms. */
const UPDATE_INTERVAL = 100;

/** The id of the message played last. Its state is kept here, since its row can scroll away and come back. */
let current = '';
let state = IDLE;
/** The loaded sound. The app has only one at a time. */
let sound: Sound | undefined;
let soundRate = 1;

const { subscribe, notify } = createListeners();
function publish(next: PlayerState, id = current) {
  current = id;
  state = next;
  notify();
}

function unload() {
  sound?.unload();
  sound = undefined;
}

function follow(status: SoundStatus) {
  if (!status.isLoaded) {
    if (status.error) publish(FAILED);
  } else if (status.didJustFinish) {
    voicePlayer.seek(0);
    voicePlayer.pause();
  } else {
    const { isPlaying, position, duration } = status;
    publish({
      position: position / 1000,
      duration: duration / 1000,
      status: isPlaying ? PlayerStatus.PLAYING : PlayerStatus.PAUSED,
    });
  }
}

/** Plays voice messages, one at a time. */
export const voicePlayer = {
  subscribe,

  /** The state of a message. All but the one played last are idle. */
  getState: (id: string): PlayerState => (id === current ? state : IDLE),

  getRate: (id: string): number => (sound && id === current ? soundRate : 1),

  /** Starts the message, or continues it after a pause. */
  play({ id, absoluteFileUrl: address }: VoiceAttachment, rate: number) {
    if (!id || !address) return;
    if (id !== current) {
      unload();
      publish(IDLE, id);
    }
    // Two rows can show the message, each with a speed of its own.
    voicePlayer.setRate(rate);
    if (sound) return voicePlayer.resume();
    prepareToPlay();
    try {
      sound = createSound(address, { rate, interval: UPDATE_INTERVAL, onStatus: follow });
      sound.play();
      // Show the pause button at once, though the sound may take a moment to load.
      publish({ ...state, status: PlayerStatus.PLAYING });
    } catch (error) {
      Logger.warn('voicePlayer', 'The sound was not created', error);
      unload();
      publish(IDLE);
      // The browser may be able to play it.
      void openUrl(address);
    }
  },

  resume() {
    if (!sound) return;
    prepareToPlay();
    publish({ ...state, status: PlayerStatus.PLAYING });
    // After that, because a sound that the phone does not start reports so at once.
    sound.play();
  },

  pause() {
    // A sound that could not be loaded keeps its error.
    if (!sound || state.status === PlayerStatus.ERROR) return;
    sound.pause();
    publish({ ...state, status: PlayerStatus.PAUSED });
  },

  /** `position` is in milliseconds. */
  seek(position: number) {
    if (!sound) return;
    sound.seek(position);
    publish({ ...state, position: position / 1000 });
  },

  setRate(rate: number) {
    soundRate = rate;
    sound?.setRate(rate);
  },

  stop() {
    if (!sound) return;
    unload();
    publish(IDLE, '');
  },
};

// Stop after a sign-out or a change of the workspace.
forgetAfter('workspace', () => {
  unload();
  publish(IDLE, '');
});
