export type PdfProps = {
  url: string;
  /** Under this name a phone keeps the document in its cache directory. */
  cacheName: string;
  onError?: (error: unknown) => void;
};

export type PdfDocumentProps = PdfProps & {
  onLoad?: () => void;
  /** A single tap on a page. */
  onPress?: () => void;
  onZoomChange?: (isZoomed: boolean) => void;
};
