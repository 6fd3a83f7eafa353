/*
 * Shows three buttons for the current file: share, save and more. Sharing runs through `useShare`,
 * whose loading state turns the share button into a cancel button. Saving first checks the
 * permission and then opens a sheet with the progress, and "more" opens a sheet with a menu.
 * Without an attachment, share and save do nothing beyond the haptic feedback of share.
 */
import { useEffect } from 'react';
import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { sleep } from '@/core/helpers/sleep';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import type { IconName } from '@/design/icons/icons';
import { SUPER_BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { isImage, isPDF } from '@/model/fileKinds';
import type { MessageAttachment } from '@/model/timeline';
import { hasIOSPermissions } from '@/platform/photoLibrary';
import {
  getVerticalQuickActionsForLightbox,
  type LightboxVariant,
} from '../../actions/getVerticalQuickActionsForLightbox';
import { showNoPermissionsAlert } from '../../actions/showNoPermissionsAlert';
import { useShare } from '../../hooks/useShare';

type Props = {
  attachment?: MessageAttachment;
  conversationId?: string;
  variant?: LightboxVariant;
};

/** In ms. Lets the button show the press before the sheet covers it. */
const BEFORE_SHEET = 50;

/**
 * The steps depend on each other: a refusal ends in the alert, and the progress sheet is not
 * opened.
 */
async function handleDownloadPress(attachment: MessageAttachment) {
  haptic.medium();
  // A PDF skips the question for permission altogether, because `||` stops at the first true
  // value.
  const isAllowed = isPDF('', attachment.contentType) || (await hasIOSPermissions());
  if (!isAllowed) return showNoPermissionsAlert();
  await sleep(BEFORE_SHEET);
  openBottomSheet('DownloadProgress', { attachment });
}

/** The actions for the file on screen. */
export function Footer({ attachment, conversationId, variant }: Props) {
  const { card, surface } = useColours();
  const { t } = useLocalization();
  const labels = useControlLabels();
  const { bottom } = useSafeAreaInsets();
  // `cancel` is used in two places: by a second press on the share button, and as the cleanup of
  // the effect below. React runs that cleanup when the id changes and when the footer is removed.
  const { isLoading, share, cancel } = useShare();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the share sheet must not open over another file
  useEffect(() => cancel, [attachment?.id]);

  // While a share is being prepared, the press stops it and does not start another.
  const pressShare = () => {
    haptic.medium();
    if (isLoading) cancel();
    else if (attachment) void share(attachment, isImage('', attachment.contentType ?? ''));
  };
  const pressMore = () => {
    haptic.medium();
    // Built at the moment of the press, so the menu belongs to the file on screen at that time.
    const vertical = getVerticalQuickActionsForLightbox(conversationId, attachment, variant);
    openBottomSheet('QuickActions', { horizontal: [], vertical });
  };

  // The inset replaces the minimum and is not added to it: an inset of 34 gives 34, an inset of 0
  // gives 20.
  const $look: ViewStyle = {
    paddingBottom: Math.max(bottom, 20),
    borderColor: surface,
    backgroundColor: card,
  };
  return (
    <View style={[$footer, $look]}>
      <Action
        icon="share"
        label={isLoading ? t.common.cancel() : t.attachmentsGallery.share()}
        isBusy={isLoading}
        onPress={pressShare}
      />
      <Action
        icon="download"
        label={t.attachmentsGallery.save()}
        onPress={() => attachment && void handleDownloadPress(attachment)}
      />
      <Action icon="ellipsis" label={labels.more} onPress={pressMore} />
    </View>
  );
}

type ActionProps = { icon: IconName; label: string; isBusy?: boolean; onPress: () => void };

/**
 * The spinner takes the place of the icon inside a square of fixed size, so the other buttons do
 * not move when sharing starts.
 */
const Action = ({ icon, label, isBusy, onPress }: ActionProps) => (
  <Press feedback="dim" label={label} hitSlop={TOUCH_AREA} onPress={onPress} style={$action}>
    {isBusy ? <ActivityIndicator size="small" /> : <Icon name={icon} size={22} />}
  </Press>
);

/**
 * Shared by the footer's padding and the touch area, so that changing one cannot let the buttons
 * reach beyond the footer's top.
 */
const PADDING_TOP = 12;
/** Ends at the player bar above: a press on the lower edge of its play button must not share the file. */
const TOUCH_AREA = { ...SUPER_BIG_HIT_SLOP, top: PADDING_TOP };

const $footer: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  width: '100%',
  paddingTop: PADDING_TOP,
  paddingHorizontal: 16,
  borderTopWidth: 1,
};
/**
 * Slightly larger than the icon of 22; the rest of the area that reacts to touch comes from
 * `TOUCH_AREA`.
 */
const $action: ViewStyle = { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' };
