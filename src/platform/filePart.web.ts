type PickedFile = { id: string; uri: string; name: string; type: string };

const read = async (uri: string) => (await fetch(uri)).blob();

/** Browsers refuse to read a file that was changed or deleted since it was picked. Then reads its copy. */
async function findBytes(id: string, uri: string): Promise<Blob> {
  try {
    return await read(uri);
  } catch (failure) {
    const { fileCopies } = await import('./fileCopies.web');
    const copy = await fileCopies.find(id);
    if (!copy) throw failure;
    return read(copy);
  }
}

/** Browsers cannot send a file by its address, so read it first. */
export async function toFilePart({ id, uri, name, type }: PickedFile): Promise<Blob> {
  return new File([await findBytes(id, uri)], name, { type });
}
