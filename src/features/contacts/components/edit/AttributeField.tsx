import type { ComponentType } from 'react';
import type { ContactAttributeType } from '@/model/contact';
import { MailField, PhoneField } from './AddressField';
import { GenderField, MultipleChoiceField, SingleChoiceField } from './ChoiceFields';
import type { FieldProps } from './FieldProps';
import { DateField, DateTimeField, NumberField, TextField } from './TypedFields';

const builtIn = new Map<string, ComponentType<FieldProps>>([['builtin-gender', GenderField]]);
const byType: Partial<Record<ContactAttributeType, ComponentType<FieldProps>>> = {
  SINGLE_SELECT: SingleChoiceField,
  MULTI_SELECT: MultipleChoiceField,
  NUMBER: NumberField,
  DATEONLY: DateField,
  DATETIME: DateTimeField,
};

type Props = Omit<FieldProps, 'origin' | 'errorContainerStyle'> & { isFirst: boolean; onDelete: () => void };

/** The field for one line of the contact form. */
export function AttributeField({ isFirst, onDelete, ...rest }: Props) {
  const { id, type, origin } = rest.field.row;
  const props = { ...rest, origin: origin?.type, errorContainerStyle: rest.error ? undefined : $hidden };
  if (id === 'builtin-phone') return <PhoneField {...props} isFirst={isFirst} onDelete={onDelete} />;
  // The first address is the contact's main one.
  if (id === 'builtin-mail')
    return <MailField {...props} isFirst={isFirst} onDelete={isFirst ? undefined : onDelete} />;
  const Field = builtIn.get(id) ?? (type && byType[type]) ?? TextField;
  return <Field {...props} />;
}

/** The form is long: only a message takes room below a field. */
const $hidden = { display: 'none' } as const;
