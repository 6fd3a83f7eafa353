import { isEmailAddress } from '../../src/model/isEmailAddress';
import { type Address, findByAddress } from '../data/changes/contactChanges';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';
import type { Fields } from '../server/reader';

/** Returns "+" and digits. Removes spaces and other separators, and refuses local numbers such as "0170 1234567". */
export function toPhone(text: string): string {
  const digits = text.replace(/[\s()/.-]/g, '').replace(/^(\+|00)/, '');
  if (!/^[1-9]\d{5,14}$/.test(digits)) throw new Refusal(409, `"${text}" is no phone number with a calling code`);
  return `+${digits}`;
}

export function toMail(text: string): string {
  if (!isEmailAddress(text)) throw new Refusal(409, `"${text}" is no e-mail address`);
  return text;
}

/** Reads the phone number and the mail address. Both are optional, and "" counts as missing. */
export function readAddresses(fields: Fields): Address[] {
  const phone = fields.textOrNull('phoneNumber');
  const email = fields.textOrNull('email');
  return [
    ...(phone ? [{ type: 'PHONE' as const, phone: toPhone(phone) }] : []),
    ...(email ? [{ type: 'MAIL' as const, email: toMail(email) }] : []),
  ];
}

/** Throws if another contact already has the address. `contactId`: the contact that may have it. */
export function refuseKnown({ workspace }: Call, address: Address, contactId?: string): void {
  const owner = findByAddress(workspace, address);
  if (owner && owner.id !== contactId)
    throw new Refusal(409, 'Another contact already has this address', 'ContactHandleExistsAlreadyException');
}
