/*
 * Lists the bug report categories as rows and hands the id of the pressed one to the onSelect
 * callback in the route's params. A single press both chooses and closes, so there is no save
 * button and no local state.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { ActionRows } from '@/design/quickActions/ActionRows';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { getBugReportCategories } from '../logic/bugReportChoices';

/** Chooses the category of a bug report. */
export default function SelectBugReportCategorySheet() {
  // Without params onSelect is undefined, and a press just closes the sheet.
  const { onSelect } = useRoute<RouteProp<RouteParams, 'SelectBugReportCategory'>>().params ?? {};
  const { t } = useLocalization();
  const title = t.bugReport.categorySelect.title();
  return (
    <ActionSheet label={title}>
      <BottomSheet.Header title={title} />
      <ActionRows
        entries={getBugReportCategories(t).map(({ id, ...row }) => ({
          ...row,
          // The id was taken out of the row's props above and lives on in this closure.
          onPress: (close) => {
            haptic.light();
            onSelect?.(id);
            close();
          },
        }))}
      />
    </ActionSheet>
  );
}
