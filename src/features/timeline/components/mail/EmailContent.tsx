import { onFirstUse } from '@/design/shared/onFirstUse';
import { isHtml } from '@/model/isHtml';
import { MailText } from './MailText';

const Html = onFirstUse(async () => (await import('./Html')).Html);

type Props = {
  /** Address of the HTML body. */
  html?: string;
  message?: string;
};

/** A mail's body: as a page when it has one or brings markup, else as text. */
export function EmailContent({ html = '', message = '' }: Props) {
  return html || isHtml(message) ? <Html html={html} message={message} /> : <MailText text={message} />;
}
