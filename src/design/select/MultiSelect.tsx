/*
 * Keeps the ticked ids as local state and draws them as checkbox rows in a `PickerFrame`. The ids
 * from the opening parameters are only the starting point and the baseline for comparison. A press
 * changes the local list, and the caller hears of it when the user saves. The save button exists
 * only while the two lists differ.
 */
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { ListMenuVariants } from '../quickActions/ListMenuVariants';
import { useCloseOnce } from '../shared/useCloseOnce';
import { StackSheet } from '../stackSheet/StackSheet';
import { PickerFrame } from './PickerFrame';
import { SingleSelectOption } from './SingleSelectOption';

/** Lets the user choose any number of options. They are returned in the order in which they were chosen. */
export default function MultiSelect() {
  const { t } = useLocalization();
  const close = useCloseOnce();
  const { data = [], selectedIds = [], onSelect, title } = useOpeningParams<'MultiSelect'>();
  // Read once, on the first render. Later presses change `ticked` alone, so `selectedIds` can
  // still tell whether there is something to save.
  const [ticked, setTicked] = useState(selectedIds);

  const press = (id: string) => {
    haptic.light();
    prepareLayoutAnimation();
    // The updater form works on the latest ids, so two quick presses both count even if no render
    // happens in between.
    setTicked((ids) => toggle(ids, id));
  };
  // The report is handed to `close` and not made here, so a press that `close` turns down does not
  // report the choice again.
  const save = () => close(withHaptic(() => onSelect?.(ticked)));
  return (
    <PickerFrame
      title={title || t.inbox.assignLabels.title()}
      searchTitle={t.common.search()}
      emptyTexts={t.multiSelectPicker.empty}
      items={data}
      searchKeys={['name']}
      getKey={(option) => option.id}
      rowHeight={70}
      extraData={ticked}
      renderRow={({ id, name }) => (
        <SingleSelectOption
          title={name}
          variant={ListMenuVariants.SELECT}
          checkbox={{ checked: ticked.includes(id) }}
          onPress={() => press(id)}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      hasSave
      saveButton={
        !isEqual(ticked, selectedIds) && (
          <StackSheet.FloatingSave variant="gradient" title={t.common.save()} onPress={save} />
        )
      }
    />
  );
}
