import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { AccentButton } from '@/design/buttons/AccentButton';
import { DateInputField } from '@/design/inputs/DateInputField';
import { useBusy } from '@/design/shared/useBusy';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import type { SheetHandle } from '@/design/sheet/sheetContext';
import { useLocalization } from '@/i18n/useLocalization';
import { useIsCampaignsV3 } from '../hooks/useCampaigns';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';
import { withDay, withTime } from '../logic/sendingTime';
import { updateCampaign } from '../state/actions';
import { getCampaign, getCampaignToEdit } from '../state/campaigns';

/** Changes the day and time of a planned campaign. */
export default function ChangeCampaignDateSheet() {
  const { id, onSaved } = useRoute<RouteProp<RouteParams, 'ChangeCampaignDate'>>().params;
  const { campaignsTimePicker: texts, customSnooze } = useLocalization().t;
  const { bottom } = useSafeAreaInsets();
  const isCampaignsV3 = useIsCampaignsV3();
  const sheet = useRef<SheetHandle>(null);
  const [date, setDate] = useState(() => getCampaignsTimestamp(getCampaign(store.getState(), id)));
  const { isBusy: isSaving, begin, end } = useBusy();
  const [isPast, setIsPast] = useState(false);

  const change = (value: string) => {
    setDate(value);
    setIsPast(false);
  };
  const finish = () => {
    if (sheet.current?.close()) onSaved?.(new Date(date));
  };
  async function save() {
    haptic.medium();
    const find = () => getCampaignToEdit(store.getState(), id);
    const campaign = find();
    // It was sent or deleted on another device, so its time can no longer change.
    if (!campaign) return void sheet.current?.close();
    if (getCampaignsTimestamp(campaign) === date) return finish();
    // With a time in the past the platform would send the campaign immediately.
    if (Date.parse(date) <= Date.now()) return setIsPast(true);
    if (!begin()) return;
    const outcome = await store.dispatch(
      updateCampaign({ id, returnToDraft: false, scheduledAt: date, name: campaign.name, isCampaignsV3 }),
    );
    end();
    if (updateCampaign.fulfilled.match(outcome)) return finish();
    // Stay open, so that the user can try again, unless the campaign no longer exists.
    if (!find()) sheet.current?.close();
  }
  return (
    <BottomSheet ref={sheet} isFixed={isSaving} label={texts.title()}>
      <BottomSheet.Container style={$container}>
        <BottomSheet.Header title={texts.title()} />
        <View style={[$content, { paddingBottom: Math.max(bottom, 10) + 24 }, isSaving && $inert]}>
          <DateInputField
            variant="DATE"
            title={texts.date()}
            value={date}
            minimumDate={() => new Date()}
            onDateChange={(day) => change(withDay(date, day))}
            errorContainerStyle={$hidden}
          />
          <DateInputField
            variant="TIME"
            title={texts.time()}
            value={date}
            // No minimum: the picker would silently change an earlier time to the present one.
            onDateChange={(time) => change(withTime(date, time))}
            error={isPast ? customSnooze.options.dateTime.form.errors.future() : ''}
            errorContainerStyle={!isPast && $hidden}
          />
          <AccentButton label={texts.save()} isLoading={isSaving} onPressed={save} />
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
const $content: ViewStyle = { gap: 24, paddingTop: 24, paddingHorizontal: 16 };
/** While it is being saved: a change made then would be lost. */
const $inert: ViewStyle = { pointerEvents: 'none' };
const $hidden: ViewStyle = { display: 'none' };
