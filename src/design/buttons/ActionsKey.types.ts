export type ActionsKeyProps = {
  /** What the actions belong to, for screen readers. */
  about?: string;
  /** What a press does. By default it opens a menu. */
  label?: string;
  onPress?: () => void;
};
