/** What the photo library or the camera hands over. */
export interface PickedAsset {
  filename?: string;
  localIdentifier?: string;
  sourceURL?: string;
  path: string;
  size?: number;
  mime?: string;
}

/** A photo of the phone's library, as a list shows it. */
export interface LibraryPhoto {
  uri: string;
  filename: string;
  extension?: string;
  /** In bytes, where the library tells it. */
  fileSize?: number;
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
