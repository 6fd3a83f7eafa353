import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { SelectAttachments } from '../components/gallery/SelectAttachments';

/** Adds photos and other files to a message. The route's `onSelect` gets the whole new list. */
export default function SelectAttachmentsSheet() {
  const { selected, onSelect, onCamera } = useOpeningParams<'SelectAttachments'>();
  const { t } = useLocalization();
  return (
    <ActionSheet label={t.selectAttachments.title()}>
      <SelectAttachments selected={selected} onSelect={onSelect} onCamera={onCamera} />
    </ActionSheet>
  );
}
