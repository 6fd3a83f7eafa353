export const hasAndroidPermission = async (): Promise<boolean> => true;
export const hasIOSPermissions = async (): Promise<boolean> => true;

/** A page reaches no photo library: the downloaded picture stays where the browser has put it. */
export async function saveToPhotoLibrary(_path: string, _contentType: string): Promise<void> {}
