import { pieceOfScreen } from '@/design/shared/onFirstUse';
import { isHtml } from '@/model/isHtml';
import { MailText } from './MailText';

const Html = pieceOfScreen(async () => (await import('./Html')).Html);

type Props = {
  /** The subject. */
  title?: string;
  /** The address of the HTML body. */
  html?: string;
  message?: string;
};

/** The body of a mail, as HTML if it has some, else as plain text. */
export function EmailContent({ title, html = '', message = '' }: Props) {
  return html || isHtml(message) ? <Html title={title} html={html} message={message} /> : <MailText text={message} />;
}
