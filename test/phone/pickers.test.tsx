import { waitFor } from '@testing-library/react-native';
import { getVerticalQuickActionsForSelectAttachments } from '@/features/media/actions/getVerticalQuickActionsForSelectAttachments';
import { selectImage } from '@/features/media/actions/selectImages';
import { getAvatarVerticalQuickActions } from '@/features/settings/actions/getAvatarVerticalQuickActions';
import { getMediaTemplateQuickActions } from '@/features/templates/actions/headerFiles';
import { answers } from './phone';

const pause = () => new Promise((resolve) => setTimeout(resolve, 20));

test.each([
  ['a file', 'getDocumentAsync', () => getVerticalQuickActionsForSelectAttachments({})[1]],
  ['a video', 'launchCameraAsync', () => getVerticalQuickActionsForSelectAttachments({})[0]],
  ['the header of a template', 'launchImageLibraryAsync', () => getMediaTemplateQuickActions('IMAGE', () => {})[0]],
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
  getMediaTemplateQuickActions('VIDEO', select)[0]?.onPress?.(async () => {});
  await waitFor(() => expect(select).toHaveBeenCalledWith(expect.objectContaining({ type: 'video/mp4' })));
});
