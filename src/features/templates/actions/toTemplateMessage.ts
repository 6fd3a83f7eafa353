/*
 * Builds a timeline message from a template and its filled-in form. A shared converter first makes
 * a plain WhatsApp message out of the body text, then the template's own header, footer and
 * buttons are laid over it. The signed-in user is read from the store at the moment of the call,
 * so the result depends on more than the two arguments.
 */
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { toMessageAttachment, toTimelineMessage } from '@/features/timeline/logic/toTimelineMessage';
import type { MessageTemplate } from '@/model/template';
import type { TimelineMessage } from '@/model/timeline';
import { getHeaderFromTemplate, getStringFromTemplate, hasMediaHeader, type TemplateForm } from '../logic/templateForm';

/** The message that the timeline shows while the template is being sent. */
export function toTemplateMessage(template: MessageTemplate, form: TemplateForm): TimelineMessage {
  const { header, footer, buttons } = template;
  const text = getStringFromTemplate(template, form);
  // Only WhatsApp has such templates, so the result is always a `TimelineMessage`.
  const message = toTimelineMessage({
    id: '',
    text,
    type: 'WHATS_APP',
    timestamp: new Date().toISOString(),
    user: getSignedInUser(store.getState()),
  }) as TimelineMessage;
  // The spread comes first so that the fields below replace those of the converter. A header
  // yields an attachment or a text, not both. For a dynamic button, the url `/track/` and the
  // suffix `42` become `/track/42`; a missing part counts as ''.
  return {
    ...message,
    headerAttachment: hasMediaHeader(template) && form.media ? toMessageAttachment(form.media) : null,
    headerFormatType: header?.type,
    headerPayload: header?.type === 'TEXT' ? getHeaderFromTemplate(template, form) : null,
    footer,
    buttons: buttons?.map((button) =>
      button.type === 'DYNAMIC_URL'
        ? { ...button, url: `${button.url ?? ''}${form.suffixes[button.id] ?? ''}` }
        : button,
    ),
  };
}
