import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useBackStep } from '@/core/helpers/useBackStep';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { IconProps } from '@/design/icons/types';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Pager } from '@/design/tabs/Pager';
import { useColours } from '@/design/theme/useColours';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { useLocalization } from '@/i18n/useLocalization';
import { confirmSendCampaign, getCampaignsVerticalQuickActions } from '../actions/campaignActions';
import { ActionBar } from '../components/ActionBar';
import { Edit } from '../components/Edit';
import { SelectCampaign } from '../components/SelectCampaign';
import { useIsCampaignsV3 } from '../hooks/useCampaigns';
import { getCampaign } from '../state/campaigns';

/** The same size as the other icons in the header. */
const Actions = (props: IconProps) => <icons.ellipsis {...props} size={20} />;

/** The list of planned campaigns. The open campaign slides in from the side. */
export default function CampaignsScreen() {
  const { t } = useLocalization();
  const { accent } = useColours();
  const isCampaignsV3 = useIsCampaignsV3();
  // `id` is kept while the campaign slides out, so that its content does not vanish at once.
  const [id, setId] = useState('');
  const [isChosen, setIsChosen] = useState(false);
  // The list returns if the open campaign turns out to have been sent or deleted on another device.
  const isOpen = useAppSelector((state) => isChosen && getCampaign(state, id) !== null);
  const leave = useLeaveRoute();

  const showList = () => setIsChosen(false);
  const options = { isCampaignsV3, onDone: showList };
  useBackStep(() => {
    if (isOpen) showList();
    return isOpen;
  });

  const openActions = () =>
    openBottomSheet('QuickActions', { vertical: getCampaignsVerticalQuickActions(id, options) });
  const changeTime = () => {
    haptic.medium();
    openBottomSheet('ChangeCampaignDate', {
      id,
      onSaved: () => {
        // The text of this toast is "Saved".
        Toast.show({ type: ToastType.attachmentSaved, swipeable: false });
        showList();
      },
    });
  };
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={t.campaigns.title()}
        BackIcon={isOpen ? StackSheet.Back : StackSheet.Exit}
        onBackPress={isOpen ? showList : leave}
        ExitIcon={isOpen ? Actions : undefined}
        exitLabel={t.common.more()}
        onExitPress={openActions}
      />
      <Pager index={isOpen ? 1 : 0}>
        <SelectCampaign
          onSelect={(chosen) => {
            setId(chosen);
            setIsChosen(true);
          }}
        />
        {/* The key makes another campaign begin at its top. */}
        <Edit key={id} id={id} isOpen={isOpen} />
      </Pager>
      {isOpen && (
        <FocusReturn>
          <ActionBar onChangeTime={changeTime} onSend={() => confirmSendCampaign(id, accent, options)} />
        </FocusReturn>
      )}
    </StackSheet.Container>
  );
}
