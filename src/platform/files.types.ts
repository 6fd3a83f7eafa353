export type DownloadOptions = {
  /** Where the file goes. */
  path: string;
  /** What the browser calls the file. */
  name: string;
  /** For the user, who finds it where the system keeps all downloads. Otherwise the file is one of the app's own. */
  isKept?: boolean;
};

export type DownloadedFile = { path: string; contentType?: string };

/** A running download. `done` fails when it is cancelled or the server refuses the file. */
export type DownloadRequest = {
  done: Promise<DownloadedFile>;
  onProgress: (listener: (received: number, expected: number) => void) => void;
  cancel: () => void;
  isCancelled: () => boolean;
};

export type Folders = { cache: string; documents: string; downloads: string; photos: string };
