/** Positions and lengths are in milliseconds. */
export type SoundStatus =
  | { isLoaded: false; error?: string }
  | { isLoaded: true; didJustFinish: boolean; isPlaying: boolean; position: number; duration: number };

export type SoundOptions = {
  rate: number;
  /** Milliseconds between two status reports while the sound plays. */
  interval: number;
  onStatus: (status: SoundStatus) => void;
};

/** One loaded sound. Playing it faster or slower does not change the pitch. */
export type Sound = {
  play: () => void;
  pause: () => void;
  seek: (position: number) => void;
  setRate: (rate: number) => void;
  unload: () => void;
};

export type AudioMode = {
  shouldRouteThroughEarpiece: boolean;
  /** Only for iOS. While it is on, sound is played quietly. */
  allowsRecording: boolean;
  /** Whether the sound of other apps is stopped or made quieter. */
  interruptionMode: 'doNotMix' | 'duckOthers';
  playsInSilentMode: boolean;
  shouldPlayInBackground: boolean;
  /** Without it a recording pauses when the phone locks itself, which it does while somebody speaks for long. */
  allowsBackgroundRecording: boolean;
};
