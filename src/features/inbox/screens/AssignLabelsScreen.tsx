/*
 * Shows the label picker for the conversations named in the route and saves what was changed. The
 * labels they have now come from the store as the starting point, `useAssignment` holds the choice
 * while the user edits, and the store hears of it only on saving.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { LabelPicker } from '../components/pickers/LabelPicker';
import { useClearHeader } from '../components/pickers/useClearHeader';
import { useAssignment } from '../hooks/useAssignment';
import { updateAssignedLabels } from '../state/batchActions';
import { clearSelection } from '../state/selection';
import { getAssignedLabelsToConversations } from '../state/selectors';

/** Changes the labels of one or several conversations. */
export default function AssignLabelsScreen() {
  // Opened without parameters, the screen works on an empty list.
  const { ids = [] } = useRoute<RouteProp<RouteParams, 'AssignLabels'>>().params ?? {};
  const { t } = useLocalization();
  const close = useCloseOnce();
  // Reads the store directly instead of subscribing, so a later change in the store does not by
  // itself render the screen again.
  const { chosen, chosenIds, isChanged, operations, toggle, clear } = useAssignment(() =>
    getAssignedLabelsToConversations(store.getState(), ids),
  );
  const header = useClearHeader(chosen.length === 0, clear);

  const save = () =>
    close(() => {
      haptic.medium();
      // Passes on the operations, not the chosen list. The ids come from the route, so clearing
      // the selection next does not affect them.
      store.dispatch(updateAssignedLabels({ ids, labels: operations }));
      store.dispatch(clearSelection());
    });
  return (
    <LabelPicker
      header={header}
      selectedIds={chosenIds}
      onToggle={({ id, name, color }) => toggle({ id, name, color })}
      saveButton={isChanged && <StackSheet.FloatingSave variant="gradient" title={t.common.save()} onPress={save} />}
    />
  );
}
