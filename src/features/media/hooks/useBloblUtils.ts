import { Logger } from '@/core/helpers/Logger';
import { fileExists, openFile, removeFile, startDownload } from '@/platform/files';
import { hasAndroidPermission, saveToPhotoLibrary } from '@/platform/photoLibrary';
import { showNoPermissionsAlert } from '../actions/showNoPermissionsAlert';

/** Whether the app may save files on the device. If not, it tells the user. */
async function mayKeepFiles(): Promise<boolean> {
  const isAllowed = await hasAndroidPermission();
  if (!isAllowed) showNoPermissionsAlert();
  return isAllowed;
}

async function saveInGallery(path: string, isRethrown = false, contentType = ''): Promise<void> {
  try {
    await saveToPhotoLibrary(path, contentType);
  } catch (error) {
    if (isRethrown) throw error;
    Logger.warn('saveInGallery', 'The file was not saved in the photo library', error);
  }
}

const utils = {
  saveToCache: startDownload,
  isInCache: fileExists,
  removeFromCache: removeFile,
  openInSystem: openFile,
  mayKeepFiles,
  saveInGallery,
};

/** Functions to download, save, find and remove files on this device. */
export const useBloblUtils = () => utils;
