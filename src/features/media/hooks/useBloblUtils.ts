import { fileExists, openFile, removeFile, startDownload } from '@/platform/files';
import { hasAndroidPermission, saveToPhotoLibrary } from '@/platform/photoLibrary';
import { showNoPermissionsAlert } from '../actions/showNoPermissionsAlert';

/** Whether the app may save files on the device. If not, it tells the user. */
async function mayKeepFiles(): Promise<boolean> {
  const isAllowed = await hasAndroidPermission();
  if (!isAllowed) showNoPermissionsAlert();
  return isAllowed;
}

const utils = {
  // Saves the file at the path in the options, which can also be outside the cache.
  saveToCache: startDownload,
  isInCache: fileExists,
  removeFromCache: removeFile,
  openInSystem: openFile,
  mayKeepFiles,
  saveInGallery: saveToPhotoLibrary,
};

/**
 * Functions to download, save, find and remove files on this device, the same ones at every render. "Blobl" is no typing
 * error: the name is meant to be spelled so.
 */
export const useBloblUtils = () => utils;
