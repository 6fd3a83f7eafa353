import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { QuickActionItem } from '@/design/quickActions/types';
import { colors } from '@/design/theme/colors';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import { deleteCampaign, updateCampaign } from '../state/actions';
import { getCampaign } from '../state/campaigns';

type Options = { isCampaignsV3?: boolean; onDone: () => void };

/** The menu of the open campaign. */
export function getCampaignsVerticalQuickActions(id: string, { isCampaignsV3, onDone }: Options): QuickActionItem[] {
  const color = colors.lunar.alert;
  return [
    {
      title: getTranslator().campaigns.actions.delete(),
      Icon: icons.trash2,
      iconProps: { width: 20, height: 20, color },
      titleStyle: { color },
      onPress: async (close) => {
        const campaign = getCampaign(store.getState(), id);
        if (campaign) void store.dispatch(deleteCampaign({ id, name: campaign.name, isCampaignsV3 }));
        await close();
        onDone();
      },
    },
  ];
}

async function send(id: string, { isCampaignsV3, onDone }: Options) {
  const campaign = getCampaign(store.getState(), id);
  onDone();
  // It was sent or deleted on another device while the question was open.
  if (!campaign) return;
  const scheduledAt = new Date().toISOString();
  const change = { id, name: campaign.name, returnToDraft: false, scheduledAt, isSentNow: true, isCampaignsV3 };
  const outcome = await store.dispatch(updateCampaign(change));
  // The text of this toast is "Sent".
  if (updateCampaign.fulfilled.match(outcome)) Toast.show({ type: ToastType.chatExported, swipeable: false });
}

/** Sends a campaign now, after a confirmation: it can go to hundreds of people and cannot be taken back. */
export function confirmSendCampaign(id: string, color: string, options: Options) {
  haptic.medium();
  const texts = getTranslator().campaigns.confirmSend;
  openBottomSheet('Confirm', {
    titleProps: { text: texts.title() },
    descriptionProps: { text: texts.description() },
    buttonProps: { label: texts.send(), customContainerStyle: { backgroundColor: color } },
    onConfirmed: () => void send(id, options),
  });
}
