import { Logger } from '@/core/helpers/Logger';
import { fileExists, openFile, removeFile, startDownload } from '@/platform/files';
import { hasAndroidPermission, saveToPhotoLibrary } from '@/platform/photoLibrary';
import { showNoPermissionsAlert } from '../actions/showNoPermissionsAlert';

/** Answers whether the file is among the user's photos now. */
async function saveInGallery(path: string, isRethrown = false, contentType = ''): Promise<boolean> {
  if (!(await hasAndroidPermission())) {
    showNoPermissionsAlert();
    return false;
  }
  try {
    await saveToPhotoLibrary(path, contentType);
    return true;
  } catch (error) {
    if (isRethrown) throw error;
    Logger.warn('saveInGallery', 'The photo library has not taken the file', error);
    return false;
  }
}

const utils = {
  saveToCache: startDownload,
  isInCache: fileExists,
  removeFromCache: removeFile,
  openInSystem: openFile,
  saveInGallery,
};

/** What can be done with a file on this device. */
export const useBloblUtils = () => utils;
