/*
 * Builds the inputs for a phone number and an e-mail address on one shared layout: a label, a text
 * input and an optional bin. MailField and PhoneField turn the form's value into text and wire the
 * input's changes to onChange. AddressField then takes onChange out of the props, so that only
 * onChangeText reaches the text input.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { FieldLabel } from '@/design/inputs/FieldParts';
import { InputFieldVariants } from '@/design/inputs/InputFieldVariants';
import { TextInputField, type TextInputFieldProps } from '@/design/inputs/TextInputField';
import { useCountryCodePreference } from '@/design/inputs/useCountryCodePreference';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { changeCallingCode, splitPhone, typePhone } from '../../logic/phoneField';
import type { FieldProps } from './FieldProps';

type Props = FieldProps & {
  /** Only the first phone number, or e-mail address, shows the label. */
  isFirst: boolean;
  /**
   * Without it the row shows no bin, and the input takes the whole width.
   */
  onDelete?: () => void;
};

/** The field of a phone number or an e-mail address. One that has a conversation can be deleted, but not changed. */
function AddressField({
  field,
  origin,
  isFirst,
  onDelete,
  onChange: _,
  register,
  ...rest
}: Props & Omit<TextInputFieldProps, keyof Props>) {
  const { faintest, hint } = useColours();
  const labels = useControlLabels();
  // Locks the input and mutes its text. The bin doesn't depend on it, but only on onDelete.
  const isFixed = !!field.row.hasConversation;
  const muted = { color: faintest };
  return (
    <View>
      {isFirst && <FieldLabel title={field.label} origin={origin} />}
      <View style={$line}>
        <View style={$field}>
          <TextInputField
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            {...rest}
            ref={register}
            aria-label={field.label}
            editable={!isFixed}
            containerStyle={!isFirst && $close}
            style={isFixed && muted}
          />
        </View>
        {onDelete && (
          <View style={[$bin, isFirst && $below]}>
            <Press
              onPress={onDelete}
              hitSlop={MEDIUM_HIT_SLOP}
              label={[labels.remove, rest.value || field.label].join(' ')}
            >
              <Icon name="trash2" size={20} color={hint} />
            </Press>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * A value that isn't a string, such as one not set yet, is shown as an empty field.
 */
export function MailField(props: Props) {
  const { value } = props.field;
  return (
    <AddressField
      {...props}
      value={typeof value === 'string' ? value : ''}
      onChangeText={props.onChange}
      keyboardType="email-address"
    />
  );
}

/**
 * The form holds the phone as one string, but the field shows it in two parts, the calling code in
 * a chip and the rest in the input. Both callbacks start from the whole stored phone, because
 * neither the typed text nor the chosen code is the full value on its own.
 */
export function PhoneField(props: Props) {
  const [preferred] = useCountryCodePreference();
  const { field, onChange } = props;
  const phone = typeof field.value === 'string' ? field.value : '';
  // The preferred code is passed here and to typePhone alike, so that showing and typing go by the
  // same default.
  const { code, text } = splitPhone(phone, preferred.code);
  return (
    <AddressField
      {...props}
      variant={InputFieldVariants.PHONE}
      value={text}
      onChangeText={(typed) => onChange(typePhone(typed, phone, preferred.code))}
      callingCode={code}
      onCallingCodeChange={(chosen) => onChange(changeCallingCode(phone, chosen))}
      phoneChipProps={field.row.hasConversation ? FIXED_CHIP : undefined}
      keyboardType="phone-pad"
    />
  );
}

/**
 * The chip has to be locked as well as the input, or the number of a field with a conversation
 * could still be changed through its calling code.
 */
const FIXED_CHIP = { disabled: true, style: { opacity: 0.5 } };
const $line: ViewStyle = { flexDirection: 'row', gap: 12 };
const $field: ViewStyle = { flex: 1 };
const $close: ViewStyle = { marginTop: 0 };
const $bin: ViewStyle = { height: 44, justifyContent: 'center' };
/**
 * Only later fields have their top margin set to 0 by $close, so the bin of the first one is moved
 * down a little.
 */
const $below: ViewStyle = { marginTop: 6 };
