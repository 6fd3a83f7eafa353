import { type RouteProp, useRoute } from '@react-navigation/native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { ActionRows } from '@/design/quickActions/ActionRows';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import type { QuickActionItem } from '@/design/quickActions/types';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import { selectFiles } from '../logic/selectFiles';
import { openCamera, selectImages } from '../logic/selectImages';

type Files = LocalAttachment[];

/** Where files for a message can come from. Whoever opened it gets the whole new list. */
export default function SelectAttachmentsSheet() {
  const { params } = useRoute<RouteProp<RouteParams, 'SelectAttachments'>>();
  const { t } = useLocalization();
  const { gallery, camera, files } = t.bottomSheet.selectAttachmentsProvider;
  const selected = (params?.selected ?? []) as Files;

  const source = (title: string, Icon: IconComponent, pick: (list: Files) => Promise<Files | undefined>) =>
    ({
      title,
      Icon,
      onPress: async (close) => {
        haptic.medium();
        close();
        const list = await pick(selected);
        if (list) params?.onSelect?.(list);
      },
    }) satisfies QuickActionItem;

  return (
    <ActionSheet label={t.selectAttachments.title()}>
      <ActionRows
        entries={[
          source(gallery(), icons.images, selectImages),
          source(camera(), icons.camera, (list) => openCamera('photo', list)),
          source(t.selectAttachments.options.video(), icons.video, (list) => openCamera('video', list)),
          source(files(), icons.file, selectFiles),
        ]}
      />
    </ActionSheet>
  );
}
