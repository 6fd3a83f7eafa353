export const hasAndroidPermission = async (): Promise<boolean> => true;
export const hasIOSPermissions = async (): Promise<boolean> => true;

/** A page cannot write to the photo library. The picture stays with the browser's downloads. */
export async function saveToPhotoLibrary(_path: string, _mimeType: string): Promise<void> {}
