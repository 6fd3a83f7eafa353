/** Frees space on the phone by removing the stored pictures. They load again when they are shown. */
export async function makeRoom(): Promise<void> {
  const { Image } = await import('expo-image');
  await Image.clearDiskCache();
}
