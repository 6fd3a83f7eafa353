/** How loud a recording is over time. Only the relation between the samples matters. */
export type Waveform = {
  samples: ArrayLike<number>;
  /** In milliseconds. */
  duration: number;
};
