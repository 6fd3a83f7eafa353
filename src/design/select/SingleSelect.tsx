/*
 * Holds one chosen id, or undefined for none, as local state and draws the options as rows of a
 * `PickerFrame`. A press only changes this state. Saving closes the picker first and then reports
 * the choice, which may be undefined. The save button is there only while the choice differs from
 * the one the picker opened with.
 */
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { useLocalization } from '@/i18n/useLocalization';
import { useCloseOnce } from '../shared/useCloseOnce';
import { StackSheet } from '../stackSheet/StackSheet';
import { PickerFrame } from './PickerFrame';
import { SingleSelectOption } from './SingleSelectOption';
import { variants } from './variants';

/** Lets the user choose one option. Pressing the chosen one again clears the choice. */
export default function SingleSelect() {
  const { t } = useLocalization();
  const texts = t.singleSelectPicker;
  const close = useCloseOnce();
  const { data = [], selectedId, onSelect, title } = useOpeningParams<'SingleSelect'>();
  // An empty id counts as no choice. Clearing sets undefined, so without this a choice made and
  // cleared again would still differ from the initial one and leave the save button visible.
  const initial = selectedId || undefined;
  const [chosen, setChosen] = useState(initial);

  const choose = (id: string) => {
    haptic.medium();
    // With "hours" chosen, a press on "days" gives "days", and a second press on "days" gives
    // undefined.
    setChosen(id === chosen ? undefined : id);
  };
  const save = () => {
    // `close` tells whether this press closed the picker. If not, the choice has been handled
    // already and must not be reported a second time.
    if (!close()) return;
    haptic.medium();
    onSelect?.(chosen);
  };
  return (
    <PickerFrame
      title={title || texts.title()}
      searchTitle={texts.search()}
      emptyTexts={texts.empty}
      items={data}
      searchKeys={['name']}
      getKey={(option) => option.id}
      rowHeight={50}
      extraData={chosen}
      renderRow={({ id, name }) => (
        <SingleSelectOption
          title={name}
          onPress={() => choose(id)}
          style={{ paddingHorizontal: 16 }}
          {...(id === chosen ? variants.selected : variants.default)}
        />
      )}
      hasSave
      saveButton={
        chosen !== initial && <StackSheet.FloatingSave variant="gradient" title={texts.save()} onPress={save} />
      }
    />
  );
}
