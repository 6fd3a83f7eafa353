/*
 * Shows attributes with a fixed set of choices as fields that open a bottom sheet instead of
 * taking typed text. Each field builds its list of options, finds the names for the selected ids
 * and hands the sheet the same options and selection. What the sheet returns goes straight to
 * onChange, so the form holds ids while the field shows names.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { SelectInputField } from '@/design/inputs/SelectInputField';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { getSingleSelectDataFromAttributeOptions } from '../../logic/attributeValues';
import { getGenderAttributeOptions } from '../../logic/builtInAttributes';
import type { FieldProps } from './FieldProps';

/**
 * Runs before a sheet opens, so that a keyboard left over from a text field doesn't stay up with
 * it.
 */
const begin = withHaptic(dismissKeyboard, 'light');

export function GenderField({ field, onChange, ...rest }: FieldProps) {
  const { value, label: title } = field;
  const options = getGenderAttributeOptions(useLocalization().t);
  const selectedId = typeof value === 'string' ? value : undefined;
  const open = () => {
    begin();
    openBottomSheet('SingleSelect', { title, data: options, selectedId, onSelect: onChange });
  };
  // A gender that is not among the options is shown as its raw value, so it doesn't look like an
  // empty field.
  const chosen = options.find(({ id }) => id === selectedId)?.name ?? selectedId;
  return <SelectInputField {...rest} title={title} value={chosen} onPress={open} />;
}

export function SingleChoiceField({ field, onChange, ...rest }: FieldProps) {
  const { t } = useLocalization();
  const { row, value, label: title } = field;
  const data = getSingleSelectDataFromAttributeOptions(row.options);
  const selectedId = typeof value === 'string' ? value : undefined;
  const open = () => {
    begin();
    openBottomSheet('SingleSelect', { title, data, selectedId, onSelect: onChange });
  };
  // An id with no matching option gives undefined here, and the field then has no value to show
  // beside its placeholder.
  const chosen = data.find(({ id }) => id === selectedId)?.name;
  return <SelectInputField {...rest} title={title} value={chosen} placeholder={t.common.choose()} onPress={open} />;
}

export function MultipleChoiceField({ field, onChange, ...rest }: FieldProps) {
  const { t } = useLocalization();
  const { row, value, label: title } = field;
  const data = getSingleSelectDataFromAttributeOptions(row.options);
  // A value that isn't a list counts as nothing selected.
  const selectedIds = Array.isArray(value) ? value : [];
  const open = () => {
    begin();
    openBottomSheet('MultiSelect', { title, data, selectedIds, onSelect: onChange });
  };
  // The names follow the order of the options, not the order of choosing: with options A, B, C and
  // the selection [C, A] the field shows "A, C". Ids without an option are left out.
  const chosen = data.filter(({ id }) => selectedIds.includes(id)).map(({ name }) => name);
  return (
    <SelectInputField
      {...rest}
      title={title}
      value={chosen.join(', ')}
      placeholder={t.common.choose()}
      onPress={open}
    />
  );
}
