/*
 * Describes the sending of a message: a request pairs one payload with one receiver, and `type`
 * tells the variants of both apart. The answer holds timeline objects and the id of a
 * conversation.
 */
import type { TimelineObject } from './timeline';

/** An existing conversation, or the channel and handle with which a new one begins. */
export type MessageReceiver =
  | { type: 'CONVERSATION'; conversationId: string }
  | { type: 'CHANNEL_AND_CONTACT_HANDLE'; channelId: string; contactHandleId: string };

export type TextMessagePayload = {
  type: 'TEXT_MESSAGE';
  payload: string | null;
  subject: string | null;
  fileIds: string[];
  replyTo?: string | null;
};

export type TemplateMessagePayload = {
  type: 'WHATS_APP_TEMPLATE';
  templateId: string;
  variableValues: string[];
  headerFileId?: string;
  dynamicUrlButtonSuffixes?: string[];
};

export type SendMessageRequest = {
  payload: TextMessagePayload | TemplateMessagePayload;
  receiver: MessageReceiver;
};

/**
 * A receiver given by channel and handle has no conversation id, so for those requests the id
 * comes from here.
 */
export type SendMessageResponse = {
  objects: TimelineObject[];
  conversation: { id: string };
};
