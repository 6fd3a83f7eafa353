import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RouteParams } from '@/core/navigation/types';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { SelectAttachments } from '../components/gallery/SelectAttachments';

/** Adds photos and other files to a message. The route's `onSelect` gets the whole new list. */
export default function SelectAttachmentsSheet() {
  const { params } = useRoute<RouteProp<RouteParams, 'SelectAttachments'>>();
  const [{ selected, onSelect }] = useState(() => params ?? {});
  const { t } = useLocalization();
  return (
    <ActionSheet label={t.selectAttachments.title()}>
      <SelectAttachments selected={selected} onSelect={onSelect} />
    </ActionSheet>
  );
}
