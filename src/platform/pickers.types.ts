/** What the photo library or the camera hands over. */
export interface PickedAsset {
  filename?: string;
  localIdentifier?: string;
  sourceURL?: string;
  path: string;
  size?: number;
  mime?: string;
}

/** What the document picker hands over. */
export interface PickedDocument {
  name?: string;
  /** The address as picked. */
  uri: string;
  /** The address of the copy among the app's own files. */
  fileCopyUri?: string;
  type?: string;
  size?: number;
}

export type MediaKind = 'any' | 'photo' | 'video';
