export type ActionsKeyProps = {
  /** What the actions are for, in words. */
  about?: string;
  onPress?: () => void;
};
