/** Browsers cannot send a file by its address, so read it first. */
export async function toFilePart({ uri, name, type }: { uri: string; name: string; type: string }): Promise<Blob> {
  const answer = await fetch(uri);
  return new File([await answer.blob()], name, { type });
}
