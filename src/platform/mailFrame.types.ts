export type MailFrameProps = {
  /** A complete HTML document with its own content security policy. */
  page: string;
  /** The name of the frame for screen readers. */
  title?: string;
  color: string;
  height: number;
  /** Called whenever the height of the content changes. */
  onHeight: (height: number) => void;
  /** Called with a pressed link's address, unchecked: complete on iOS, elsewhere as written in the mail. */
  onLink: (address: string) => void;
  /** Called when the mail and its pictures have loaded or failed. */
  onEnd: () => void;
};
