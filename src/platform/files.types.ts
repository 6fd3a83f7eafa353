export type DownloadOptions = {
  /** Where the file is saved. */
  path: string;
  /** The file's name when the browser saves it. */
  name: string;
  /** Save the file for the user, in the system's downloads. Otherwise only the app uses it. */
  isKept?: boolean;
};

export type DownloadedFile = { path: string; contentType?: string };

/** A running download. `done` rejects when it is cancelled or the server refuses it. */
export type DownloadRequest = {
  done: Promise<DownloadedFile>;
  onProgress: (listener: (received: number, expected: number) => void) => void;
  cancel: () => void;
  isCancelled: () => boolean;
};

export type Folders = { cache: string; documents: string; downloads: string; photos: string };
