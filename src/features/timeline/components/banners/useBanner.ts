import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { openUrl } from '@/core/helpers/openUrl';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { store, useAppSelector } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { useTheme } from '@/design/theme/useTheme';
import { getChannelDisplayName } from '@/features/inbox/logic/channelListItems';
import { getConversationDetails } from '@/features/inbox/state/actions';
import {
  getConversationContactAndHelpers,
  getInboxConversationById,
  getInboxConversationContactAndType,
} from '@/features/inbox/state/selectors';
import { pendingSelectors } from '@/features/workflows/state/pending';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageChannel } from '@/model/conversation';
import { platformName } from '@/platform/deviceInfo';
import { useCanSendMessage } from '../../hooks/useCanSendMessage';
import { type BannerLook, getInformationLook, getProblemLook } from './bannerLooks';
import { toCorvalineWebAppLink } from './toCorvalineWebAppLink';

export type ConversationBanner = BannerLook & {
  title: string;
  description: string;
  Icon: IconComponent;
  onPress?: () => void;
};

function openWebApp(path: string) {
  // Android would open these addresses in this app, which has no such pages, unless it is told to use a browser.
  const open = platformName === 'android' ? openInAppBrowser : openUrl;
  void open(toCorvalineWebAppLink(path));
}

function getChannelSettingsPath({ id, inboxId }: Partial<MessageChannel>) {
  const path = '/settings/messaging';
  if (!inboxId) return path;
  return id ? `${path}/${inboxId}?type=EDIT_CHANNEL&channelId=${id}` : `${path}/${inboxId}`;
}

/**
 * The banner of a conversation: the reason why no message can be sent, or the notice that a workflow is running. Null
 * if there is nothing to tell.
 */
export function useBanner(conversationId: string): ConversationBanner | null {
  const { key } = useTheme();
  const { t } = useLocalization();
  const canSend = useCanSendMessage(conversationId);
  const isMigrationEnforced = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.EnforceNylasMigration);
  const { contact, type } = useAppSelector((state) => getInboxConversationContactAndType(state, conversationId));
  const { config, isNylasV2, contactHandleId } = useAppSelector((state) =>
    getConversationContactAndHelpers(state, conversationId),
  );
  const contactId = contact?.id ?? '';
  const running = useAppSelector((state) => pendingSelectors.getPendingWorkflowRunsSize(state, contactId));
  const isMissing = useAppSelector((state) => {
    const conversation = getInboxConversationById(state, conversationId);
    return conversation?.isError === true && conversation.type === undefined;
  });
  const texts = t.conversation.banners;

  // Without its details, the conversation has no name and cannot be answered.
  if (isMissing)
    return {
      ...getProblemLook(key),
      title: t.errors.generic(),
      description: t.common.retry(),
      Icon: icons.cloudOff,
      onPress: withHaptic(() => void store.dispatch(getConversationDetails(conversationId))),
    };
  if (canSend) {
    if (running === 0) return null;
    return {
      ...getInformationLook(key),
      title: texts.workflowRunning.title(),
      description: texts.workflowRunning.description(),
      Icon: icons.bot,
      onPress: withHaptic(() => openBottomSheet('Workflows', { id: contactId, variant: 'preview' })),
    };
  }

  const problem = { Icon: icons.unlink, ...getProblemLook(key) };
  if (type === 'MAIL' && isNylasV2)
    return {
      ...problem,
      title: texts.nylasV2.title(),
      description: texts.nylasV2.description(),
      onPress:
        contactHandleId && config?.id
          ? () => openWebApp(`/inbox/initiate?initialHandleId=${contactHandleId}&initialChannelId=${config.id}`)
          : undefined,
    };
  if (type === 'MAIL' && isMigrationEnforced && config?.channelConfigurationType === 'NYLAS_MAIL')
    return {
      ...problem,
      title: texts.enforceNylasMigration.title(),
      description: texts.enforceNylasMigration.description(),
      onPress: () => openWebApp(getChannelSettingsPath(config)),
    };
  // No banner: the composer of WhatsApp explains itself that only templates can be sent.
  if (type === 'WHATS_APP') return null;
  // Kinds of channels without a name in this app, such as "OTHER", are called as the company has named its channel.
  const channel = getChannelDisplayName(type) || config?.name || '';
  return { ...problem, title: texts.noConnection.title(channel), description: texts.noConnection.description(channel) };
}
