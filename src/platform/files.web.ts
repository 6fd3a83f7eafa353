import type { DownloadOptions, DownloadRequest, Folders } from './files.types';

export const folders: Folders = {
  cache: '/cache',
  documents: '/documents',
  downloads: '/downloads',
  photos: '/photos',
};

/** Files that only the app uses. They are kept in memory, since a page has no folders. */
const files = new Map<string, File>();

/** Saves the file with the user's other downloads. */
function keep(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // Wait, because the browser reads the address only after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

async function readAll({ body }: Response, tell: (received: number) => void) {
  const parts: Uint8Array<ArrayBuffer>[] = [];
  const reader = body?.getReader();
  let received = 0;
  for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
    parts.push(next.value);
    received += next.value.length;
    tell(received);
  }
  return parts;
}

/** Downloads the address into a file. */
export function startDownload({ path, name, isKept }: DownloadOptions, address: string): DownloadRequest {
  const stop = new AbortController();
  let listener: (received: number, expected: number) => void = () => {};

  const load = async () => {
    const response = await fetch(address, { signal: stop.signal });
    if (!response.ok) throw new Error(`The server answers ${response.status}`);
    const expected = Number(response.headers.get('content-length'));
    const parts = await readAll(response, (received) => listener(received, expected));
    const contentType = response.headers.get('content-type') ?? undefined;
    const file = new File(parts, name, { type: contentType });
    if (isKept) keep(file);
    else files.set(path, file);
    return { path, contentType };
  };

  return {
    done: load(),
    onProgress: (next) => {
      listener = next;
    },
    cancel: () => stop.abort(),
    isCancelled: () => stop.signal.aborted,
  };
}

export const fileExists = async (path: string): Promise<boolean> => files.has(path);

export async function removeFile(path: string): Promise<void> {
  files.delete(path);
}

/** A page cannot open files in other programs. The browser itself offers to open its downloads. */
export async function openFile(_path: string, _contentType?: string): Promise<void> {}

/** Some browsers only share links and texts. */
export const canShareFiles = (): boolean =>
  navigator.canShare?.({ files: [new File([''], 'a.png', { type: 'image/png' })] }) ?? false;

/** Browsers let a page share files only for a few seconds after a press. */
export const mayShareNow = (): boolean => navigator.userActivation?.isActive ?? true;

/** Opens the share sheet. Browsers refuse some types, such as archives: those files are saved as downloads instead. */
export async function shareFile(path: string, _contentType?: string): Promise<void> {
  const file = files.get(path);
  if (!file) throw new Error('There is no such file');
  await navigator.share({ files: [file] }).catch((error) => {
    if (error.name !== 'NotAllowedError') throw error;
    keep(file);
  });
}
