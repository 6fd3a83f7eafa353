export type RecordingStatus = {
  /** In milliseconds. */
  duration: number;
  /** The current volume in decibels, at most 0. Some phones do not report it. */
  level?: number;
};

export type RecordedFile = { uri: string; type: string };

/** One recording from the microphone. */
export type AudioRecording = {
  start: () => Promise<void>;
  /** Ends the recording and releases the microphone. Resolves to undefined if nothing was recorded. */
  stop: () => Promise<RecordedFile | undefined>;
};

export type RecordingListener = {
  /** Milliseconds between two status reports. */
  interval: number;
  onStatus: (status: RecordingStatus) => void;
};
