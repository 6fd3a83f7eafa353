/*
 * Changes a contact record in place according to one entry of a form. The type of the change leads
 * to the name and gender, a handle or an attribute, and each path checks the new value before it
 * assigns it, so a refused change leaves the record as it was. Earlier changes from the same list
 * are not undone here; a caller that wants all or none must see to that.
 */
import type { ContactAttributeValue } from '../../src/model/contact';
import type { ContactRecord } from '../data/world';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';
import type { Fields } from '../server/reader';
import { refuseKnown, toMail, toPhone } from './addresses';

/**
 * For the gender, null and "" clear the field, so they are sorted out before the three allowed
 * words are checked.
 */
function applyDefault(contact: ContactRecord, id: string, data: Fields) {
  if (id === 'FIRST_NAME') contact.firstName = data.textOrNull('value');
  else if (id === 'LAST_NAME') contact.lastName = data.textOrNull('value');
  else if (id === 'GENDER')
    contact.gender = data.raw('value') ? data.oneOf('value', ['MALE', 'FEMALE', 'DIVERSE']) : null;
  else throw new Refusal(400, `"id": there is no contact field "${id}"`);
}

function applyHandle(call: Call, contact: ContactRecord, id: string, data: Fields) {
  // Searches only this contact's handles, so the id of somebody else's handle is answered with
  // 404.
  const handle = contact.handles.find((one) => one.id === id);
  if (!handle) throw new Refusal(404, `This contact has no handle "${id}"`);
  if (handle.type !== data.oneOf('type', ['PHONE', 'MAIL']))
    throw new Refusal(400, `Handle "${id}" is of type ${handle.type}`);
  if (handle.type === 'PHONE') {
    // Compares and stores the normal form: "0049 170 1234567" becomes "+491701234567".
    const phone = toPhone(data.text('phone'));
    // Passing the contact's own id lets a form send an unchanged number without a conflict.
    refuseKnown(call, { type: 'PHONE', phone }, contact.id);
    handle.phone = phone;
  } else {
    const email = toMail(data.text('email'));
    refuseKnown(call, { type: 'MAIL', email }, contact.id);
    handle.email = email;
  }
}

function readValue(
  id: string,
  type: ContactAttributeValue['type'],
  optionIds: string[],
  data: Fields,
): ContactAttributeValue['value'] {
  if (type === 'DATEONLY' || type === 'DATETIME') return data.time('value');
  const value = data.raw('value');
  const isOption = (one: unknown) => typeof one === 'string' && optionIds.includes(one);
  // Number(" ") is 0, hence the separate test for blank text. "12.5" fits and is returned as the
  // number 12.5. An empty list fits MULTI_SELECT.
  const fits = {
    BUILTIN: false,
    TEXT: typeof value === 'string',
    NUMBER: String(value).trim() !== '' && Number.isFinite(Number(value)),
    SINGLE_SELECT: isOption(value),
    MULTI_SELECT: Array.isArray(value) && value.every(isOption),
  }[type];
  if (!fits) throw new Refusal(400, `Attribute "${id}" (${type}) cannot be ${JSON.stringify(value)}`);
  return type === 'NUMBER' ? Number(value) : (value as string | string[]);
}

/** Null and "" remove the attribute's value. */
function applyAttribute({ workspace }: Call, contact: ContactRecord, id: string, data: Fields) {
  const attribute = workspace.contactAttributes.get(id);
  if (!attribute || attribute.type === 'BUILTIN')
    throw new Refusal(404, `There is no attribute "${id}" that can be changed`);
  const value = data.raw('value');
  // Taking the old value out first keeps at most one value per attribute; a new one goes to the
  // end.
  const others = contact.attributes.filter((one) => one.attributeId !== id);
  if (value === null || value === undefined || value === '') contact.attributes = others;
  else {
    const optionIds = (attribute.options ?? []).map((option) => option.id);
    contact.attributes = [
      ...others,
      { attributeId: id, type: attribute.type, value: readValue(id, attribute.type, optionIds, data) },
    ];
  }
}

/** Applies one change of a contact. Ignores `placeholder` and `initial`, which the app's form also sends. */
export function applyContactChange(call: Call, contact: ContactRecord, change: Fields): void {
  const type = change.oneOf('type', ['DEFAULT', 'HANDLE', 'ATTRIBUTE']);
  const id = change.text('id');
  const data = change.fields('data');
  if (type === 'DEFAULT') applyDefault(contact, id, data);
  else if (type === 'HANDLE') applyHandle(call, contact, id, data);
  else applyAttribute(call, contact, id, data);
}
