/** Positions and lengths are in milliseconds. */
export type SoundStatus =
  | { isLoaded: false; error?: string }
  | { isLoaded: true; didJustFinish: boolean; isPlaying: boolean; position: number; duration: number };

export type SoundOptions = {
  rate: number;
  /** Between two reports of a sound that plays. */
  interval: number;
  onStatus: (status: SoundStatus) => void;
};

/** One loaded sound. Other rates than 1 keep the pitch of the voice. */
export type Sound = {
  play: () => void;
  pause: () => void;
  seek: (position: number) => void;
  setRate: (rate: number) => void;
  unload: () => void;
};

export type AudioMode = {
  shouldRouteThroughEarpiece: boolean;
  /** Matters on iOS only: while it is on, sound comes out quietly. */
  allowsRecording: boolean;
  /** What happens to the sound of other apps. */
  interruptionMode: 'doNotMix' | 'duckOthers';
  playsInSilentMode: boolean;
  shouldPlayInBackground: boolean;
};
