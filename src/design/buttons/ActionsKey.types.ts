export type ActionsKeyProps = {
  /** What the actions belong to, for screen readers. */
  about?: string;
  onPress?: () => void;
};
