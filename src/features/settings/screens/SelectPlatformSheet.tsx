/*
 * Lets the user tick several notification channels and returns them together through the route's
 * onSelect callback. The outer component draws the sheet; Choice, rendered inside it, holds the
 * draft. Presses change just this draft, so closing the sheet in another way than by the button
 * discards it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import { withHaptic } from '@/core/helpers/withHaptic';
import type { RouteParams } from '@/core/navigation/types';
import { AccentButton } from '@/design/buttons/AccentButton';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { QuickAction } from '@/design/quickActions/QuickAction';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { useSheet } from '@/design/sheet/sheetContext';
import { useLocalization } from '@/i18n/useLocalization';
import type { NotificationChannel } from '@/model/notification';
import { platforms } from '../logic/bugReportChoices';

/** Chooses the kinds of notifications that fail: on computers, on phones or by e-mail. */
export default function SelectPlatformSheet() {
  const { t } = useLocalization();
  const title = t.memberSelector.select();
  return (
    <ActionSheet label={title}>
      <BottomSheet.Header title={title} />
      <Choice />
    </ActionSheet>
  );
}

/**
 * A component of its own, so that useSheet is called beneath ActionSheet instead of beside it.
 */
function Choice() {
  const { selected = [], onSelect } = useRoute<RouteProp<RouteParams, 'SelectPlatform'>>().params ?? {};
  const { t } = useLocalization();
  const sheet = useSheet();
  // The params give the starting value. Later changes of them do not reach the draft.
  const [ids, setIds] = useState<NotificationChannel[]>(selected);

  // Compares the contents, since toggled ids are not the array from the params, and a missing
  // selection becomes a new [] at each render. The button is disabled while nothing differs.
  const isSame = isEqual(ids, selected);
  // Closing comes first because its result decides: if the sheet does not accept it, for example
  // on a repeated press, neither the haptic nor onSelect follows.
  const save = () => {
    if (!sheet.close()) return;
    haptic.medium();
    onSelect?.(ids);
  };
  return (
    <View style={$rows}>
      {platforms.map(({ id, ...row }) => (
        <QuickAction
          key={id}
          {...row}
          variant={ListMenuVariants.SELECT}
          checkbox={{ checked: ids.includes(id) }}
          onPress={withHaptic(() => setIds((current) => toggle(current, id)), 'light')}
        />
      ))}
      <View testID="BUG_REPORT_CATEGORY_SAVE" style={$save}>
        <AccentButton label={t.common.save()} onPressed={save} disabled={isSame} />
      </View>
    </View>
  );
}

const $rows: ViewStyle = { paddingHorizontal: 4 };
const $save: ViewStyle = { marginTop: 16, paddingHorizontal: 12 };
