import type { ComponentType } from 'react';
import type { ContactAttributeType } from '@/model/contact';
import { MailField, PhoneField } from './AddressField';
import { GenderField, MultipleChoiceField, SingleChoiceField } from './ChoiceFields';
import type { FieldProps } from './FieldProps';
import { DateField, DateTimeField, NumberField, TextField } from './TypedFields';

const byType: Partial<Record<ContactAttributeType, ComponentType<FieldProps>>> = {
  SINGLE_SELECT: SingleChoiceField,
  MULTI_SELECT: MultipleChoiceField,
  NUMBER: NumberField,
  DATEONLY: DateField,
  DATETIME: DateTimeField,
};

type Props = Omit<FieldProps, 'origin' | 'errorContainerStyle'> & { isFirst: boolean; onDelete: () => void };

/** One field of the contact form, by the type of its attribute. */
export function AttributeField({ isFirst, onDelete, ...rest }: Props) {
  const { id, type, origin } = rest.field.row;
  const props = { ...rest, origin: origin?.type, errorContainerStyle: rest.error ? undefined : $hidden };
  if (id === 'builtin-phone') return <PhoneField {...props} isFirst={isFirst} onDelete={onDelete} />;
  // The first e-mail address has no bin. It is deleted when its field is saved empty.
  if (id === 'builtin-mail')
    return <MailField {...props} isFirst={isFirst} onDelete={isFirst ? undefined : onDelete} />;
  if (id === 'builtin-gender') return <GenderField {...props} />;
  const Field = (type && byType[type]) ?? TextField;
  return <Field {...props} />;
}

/** Hides the space for an error while there is none, since the form is long. */
const $hidden = { display: 'none' } as const;
