import type { MessageAttachment } from '@/model/timeline';

export type PageProps = {
  attachment: MessageAttachment;
  /** A single tap. */
  onPress: () => void;
  /** While the page is zoomed in, a swipe moves its content instead of changing the page. */
  onZoomChange: (isZoomed: boolean) => void;
};
