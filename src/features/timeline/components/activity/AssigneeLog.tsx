import { useAppSelector } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { LabelOperations } from '@/model/labels';
import { EmphasisedSentence } from './EmphasisedSentence';
import { LogCell } from './LogCell';
import { SheetPress } from './SheetPress';
import type { LogProps } from './types';

const operationIcons = {
  [LabelOperations.added]: icons.userPlus,
  [LabelOperations.removed]: icons.userMinus,
  [LabelOperations.clear]: icons.userMinus,
};
const nobody = { id: '', globalId: '', firstName: '', lastName: '' };

export const AssigneeLog = deepMemo(function AssigneeLog({
  assignedToUsers,
  assignedByUser,
  operation,
  timestamp,
}: LogProps<'USER_ASSIGNMENT'>) {
  const { t } = useLocalization();
  const assignees = assignedToUsers ?? [];
  // As a selector, because the sentence depends on who is signed in, and their profile may load later than this entry.
  const sentence = useAppSelector(() =>
    t.activityLog.assignees.title({
      // An empty list would count as several people.
      assignedToUsers: assignees.length ? assignees : [nobody],
      assignedByUser: assignedByUser ?? nobody,
      operation: operation ?? '',
    }),
  );
  return (
    <SheetPress sheet="AssignMembers" isEnabled={assignees.length > 1}>
      <LogCell Icon={operation && operationIcons[operation]} timestamp={timestamp}>
        <EmphasisedSentence text={sentence} />
      </LogCell>
    </SheetPress>
  );
});
