import { waitFor } from '@testing-library/react-native';
import { getVerticalQuickActionsForSelectAttachments } from '@/features/media/actions/getVerticalQuickActionsForSelectAttachments';
import { selectImage } from '@/features/media/actions/selectImages';
import { getAvatarVerticalQuickActions } from '@/features/settings/actions/getAvatarVerticalQuickActions';
import { getMediaTemplateQuickActions } from '@/features/templates/actions/headerFiles';
import { openCamera } from '@/platform/camera';
import { requestPhotos } from '@/platform/newestPhotos';
import { answers } from './phone';

const getHeaderRow = (type: 'IMAGE' | 'VIDEO', onSelect = jest.fn()) =>
  getMediaTemplateQuickActions({ type, onSelect, waitFor: (picker) => picker })[0];

const pause = () => new Promise((resolve) => setTimeout(resolve, 20));

test.each([
  ['a file', 'getDocumentAsync', () => getVerticalQuickActionsForSelectAttachments({})[1]],
  ['a video', 'launchCameraAsync', () => getVerticalQuickActionsForSelectAttachments({})[0]],
  ['the header of a template', 'launchImageLibraryAsync', () => getHeaderRow('IMAGE')],
  [
    'a profile picture',
    'launchImageLibraryAsync',
    () => getAvatarVerticalQuickActions({ select: () => void selectImage() })[0],
  ],
])(
  'the system’s picker for %s opens after the menu has closed: iOS would remove both together',
  async (_, name, getRow) => {
    const open = jest.fn(async () => ({ canceled: true }));
    Object.assign(answers, { [name]: open });
    let endClosing = () => {};
    const closing = new Promise<void>((resolve) => {
      endClosing = resolve;
    });
    getRow()?.onPress?.(() => closing);
    await pause();
    expect(open).not.toHaveBeenCalled();
    endClosing();
    await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
  },
);

test('a video from the photo library can be the header of a template, though iPhones store videos as MOV', async () => {
  const launchImageLibraryAsync = async ({ videoExportPreset = 0 }) => ({
    canceled: false,
    assets: [{ uri: 'file:///clip', mimeType: videoExportPreset > 0 ? 'video/mp4' : 'video/quicktime' }],
  });
  Object.assign(answers, { launchImageLibraryAsync });
  const select = jest.fn();
  getHeaderRow('VIDEO', select)?.onPress?.(async () => {});
  await waitFor(() => expect(select).toHaveBeenCalledWith(expect.objectContaining({ type: 'video/mp4' })));
});

test('who has allowed some photos is not asked for them again', async () => {
  const requestPermissionsAsync = jest.fn();
  Object.assign(answers, {
    getPermissionsAsync: async () => ({ granted: true, accessPrivileges: 'limited' }),
    requestPermissionsAsync,
  });
  expect(await requestPhotos()).toBe(true);
  expect(requestPermissionsAsync).not.toHaveBeenCalled();
});

test('who refuses the permission to store a photo, which old phones need, is led to the settings', async () => {
  const refusal = Object.assign(new Error('User rejected permissions'), { code: 'ERR_USER_REJECTED_PERMISSIONS' });
  Object.assign(answers, { launchCameraAsync: () => Promise.reject(refusal) });
  await expect(openCamera('photo')).rejects.toMatchObject({ code: 'E_NO_CAMERA_PERMISSION' });
});
