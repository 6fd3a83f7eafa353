/*
 * Renders the entry about labels added to or removed from a conversation. The sorted names and the
 * performer go into one translated sentence, whose marked part is underlined. With several labels
 * the whole entry can be pressed to open the label sheet.
 */
import { icons } from '@/design/icons/icons';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { byName } from '@/model/byName';
import { LabelOperations } from '@/model/labels';
import { EmphasisedSentence } from './EmphasisedSentence';
import { LogCell } from './LogCell';
import { SheetPress } from './SheetPress';
import type { LogProps } from './types';
import { usePerformer } from './usePerformer';

/**
 * Clearing the labels shares the icon of a removal.
 */
const operationIcons = {
  [LabelOperations.added]: icons.tagPlus,
  [LabelOperations.removed]: icons.tagX,
  [LabelOperations.clear]: icons.tagX,
};

export const LabelsLog = deepMemo(function LabelsLog({
  labels,
  assignedByUser,
  operation = LabelOperations.added,
  timestamp,
}: LogProps<'CONVERSATION_LABEL'>) {
  const { t } = useLocalization();
  const performer = usePerformer(assignedByUser);
  // Sorting a copy leaves the array from the props untouched.
  const names = (labels ?? []).toSorted(byName).map(({ name }) => name);
  // Without a name the sentence would contain "{0}".
  const text = t.activityLog.labels.title(performer, names.length ? names : [''], operation);
  // A single label is already named in the sentence, so pressing starts at two.
  return (
    <SheetPress sheet="AssignLabels" isEnabled={names.length > 1}>
      <LogCell Icon={operationIcons[operation]} timestamp={timestamp}>
        <EmphasisedSentence text={text} />
      </LogCell>
    </SheetPress>
  );
});
