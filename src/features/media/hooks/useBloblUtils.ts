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
  saveToCache: startDownload,
  isInCache: fileExists,
  removeFromCache: removeFile,
  openInSystem: openFile,
  mayKeepFiles,
  saveInGallery: saveToPhotoLibrary,
};

/** Functions to download, save, find and remove files on this device. */
export const useBloblUtils = () => utils;
