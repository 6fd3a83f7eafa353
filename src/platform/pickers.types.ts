/** A file from the photo library or the camera. */
export interface PickedAsset {
  filename?: string;
  localIdentifier?: string;
  path: string;
  size?: number;
  mime?: string;
}

/** A photo in the phone's library, for lists. */
export interface LibraryPhoto {
  uri: string;
  filename: string;
  extension?: string;
  /** In bytes, if the library reports it. */
  fileSize?: number;
}

/** A file from the document picker. */
export interface PickedDocument {
  name: string;
  /** The address of a copy in the app's own folder. */
  uri: string;
  /** The MIME type, if the system knows it. */
  type?: string;
  size?: number;
}

export type MediaKind = 'any' | 'photo' | 'video';
