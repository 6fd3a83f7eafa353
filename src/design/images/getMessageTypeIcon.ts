/*
 * Maps a conversation's type to an image of the app through a constant table, with the mail image
 * as the fallback.
 */
import { ConversationType } from '@/model/conversation';
import type { CustomerChannel } from '@/model/MESSAGE_CHANNEL_LIST';
import { Images } from './Images';

/**
 * The string keys allow a lookup with any text, while `satisfies` stops the build when a
 * CustomerChannel has no icon here.
 */
const icons: Readonly<Record<string, number>> = {
  [ConversationType.FacebookMessenger]: Images.facebookIcon,
  [ConversationType.GoogleBusiness]: Images.googleIcon,
  [ConversationType.Mail]: Images.mailIcon,
  [ConversationType.Sms]: Images.smsIcon,
  [ConversationType.WhatsApp]: Images.whatsappIcon,
  [ConversationType.Telegram]: Images.telegramIcon,
  [ConversationType.Instagram]: Images.instagram,
  [ConversationType.LiveChat]: Images.livechatIcon,
} satisfies Record<CustomerChannel, number>;

/** The icon of a channel, or that of mail for unknown types. */
export const getMessageTypeIcon = (type?: string | null) => icons[type ?? ''] ?? Images.mailIcon;
