/** The samples rise and fall with the sound; only their relation to each other matters. */
export type Waveform = {
  samples: ArrayLike<number>;
  /** In milliseconds. */
  duration: number;
};
