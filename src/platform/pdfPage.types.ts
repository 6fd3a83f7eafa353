export type PdfProps = {
  url: string;
  /** Under this name the document stays in the cache directory of a phone. */
  cacheName: string;
  onLoad?: () => void;
  onError?: (error: unknown) => void;
};

export type PdfDocumentProps = PdfProps & { onPress?: () => void };
