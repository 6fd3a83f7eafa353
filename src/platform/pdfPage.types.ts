export type PdfProps = {
  url: string;
  /** The file name under which phones keep the document in their cache folder. */
  cacheName: string;
  onError?: (error: unknown) => void;
};

export type PdfDocumentProps = PdfProps & {
  onLoad?: () => void;
  onPress?: () => void;
  onZoomChange?: (isZoomed: boolean) => void;
};
