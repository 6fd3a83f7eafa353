/*
 * Lists the options in a sheet that is as high as its content, with the current one marked. There
 * is no save button and no local choice: a press closes the sheet through its ref and then reports
 * the result. The mark therefore stays on the option from the opening parameters while the sheet
 * closes.
 */
import { useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { useOpeningParams } from '@/core/navigation/useOpeningParams';
import { BottomSheet } from '../sheet/BottomSheet';
import type { SheetHandle } from '../sheet/sheetContext';
import { LUNAR_MODAL_BORDERS } from '../theme/constants';
import { SingleSelectOption } from './SingleSelectOption';
import { variants } from './variants';

/**
 * Lets the user choose one option from a short list in a sheet. A press chooses an
 * option, or clears the choice, and closes the sheet.
 */
export default function SingleSelectBottomSheet() {
  const { data = [], selectedId, onSelect, title } = useOpeningParams<'SingleSelectBottomSheet'>();
  const sheet = useRef<SheetHandle>(null);
  // The space below the options is at least 34 points: an inset of 0 gives 24 + 10, and one of 34
  // gives 44.
  const { bottom } = useSafeAreaInsets();

  const choose = (id: string) => {
    // Goes on only if the sheet accepts the request to close. A further press during closing, or
    // one without a mounted sheet, ends here without a vibration or a report.
    if (!sheet.current?.close()) return;
    haptic.medium();
    // Compares with the id from the opening parameters, so pressing the marked option reports
    // undefined.
    onSelect?.(id === selectedId ? undefined : id);
  };
  return (
    <BottomSheet ref={sheet} enableOverDrag label={title}>
      <BottomSheet.Container style={{ ...LUNAR_MODAL_BORDERS, height: 'auto' }}>
        <View role="radiogroup" style={[$options, { paddingBottom: Math.max(bottom, 24) + 10 }]}>
          {data.map(({ id, name }) => (
            <SingleSelectOption
              key={id}
              title={name}
              onPress={() => choose(id)}
              {...(id === selectedId ? variants.selected : variants.default)}
            />
          ))}
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

/**
 * The bottom padding is missing here because it depends on the safe area and is added during
 * rendering.
 */
const $options: ViewStyle = { paddingTop: 8, paddingHorizontal: 4 };
