export type PdfProps = {
  url: string;
  /** The file name under which phones keep the document in their cache folder. */
  cacheName: string;
  onError?: (error: unknown) => void;
};

export type PdfDocumentProps = PdfProps & {
  onLoad?: () => void;
  /** A single tap on a page. */
  onPress?: () => void;
  onZoomChange?: (isZoomed: boolean) => void;
};
