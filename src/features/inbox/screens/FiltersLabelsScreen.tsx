/*
 * Lets the user pick the labels to filter by. The picker reports toggled labels, the screen keeps
 * them as a draft, and save hands the draft to onSelect while closing.
 */
import { useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { LabelPicker } from '../components/pickers/LabelPicker';

export default function FiltersLabelsScreen() {
  const { t } = useLocalization();
  const close = useCloseOnce();
  const { selectedLabels = [], onSelect } = useOpeningParams<'FiltersLabels'>();
  const [labels, setLabels] = useState(selectedLabels);

  const save = () => close(withHaptic(() => onSelect?.(labels)));
  // Labels are matched by id, since the picker's objects need not be the ones in the draft. A new
  // label goes to the end: with A and B chosen, unticking A and ticking it again gives B, A.
  return (
    <LabelPicker
      selectedIds={labels.map(({ id }) => id)}
      onToggle={({ id, name }) =>
        setLabels((current) =>
          current.some((label) => label.id === id)
            ? current.filter((label) => label.id !== id)
            : [...current, { id, name }],
        )
      }
      saveButton={
        !isEqual(labels, selectedLabels) && (
          <StackSheet.FloatingSave variant="gradient" title={t.common.save()} onPress={save} />
        )
      }
    />
  );
}
