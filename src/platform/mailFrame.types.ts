export type MailFrameProps = {
  /** A whole document that brings its own content policy. */
  page: string;
  title?: string;
  /** Colour behind the page. */
  color: string;
  height: number;
  /** Told again whenever the content grows or shrinks. */
  onHeight: (height: number) => void;
  /** The address as the mail wrote it: unchecked. */
  onLink: (address: string) => void;
  /** Loaded with its pictures, or given up. */
  onEnd: () => void;
};
