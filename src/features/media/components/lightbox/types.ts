import type { MessageAttachment } from '@/model/timeline';

export type PageProps = {
  attachment: MessageAttachment;
  /** A single tap. */
  onPress: () => void;
  /** While the page is enlarged, a finger moves its content instead of the pages. */
  onZoomChange: (isZoomed: boolean) => void;
};
