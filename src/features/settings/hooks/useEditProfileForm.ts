import { useState } from 'react';
import { getSignedInUser } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { DE_COUNTRY_CODE } from '@/design/inputs/countries';
import { useCountryCodePreference } from '@/design/inputs/useCountryCodePreference';
import { changeCallingCode, isPossiblePhone, splitPhone, typePhone } from '@/features/contacts/logic/phoneField';
import { useLocalization } from '@/i18n/useLocalization';
import type { ProfileDraft } from '../types';

const NO_PROBLEMS: Partial<Record<'firstName' | 'lastName' | 'email' | 'phone', string>> = {};

/**
 * The form of the user's profile. Errors show after the first attempt to save; from then on each change is checked.
 * `earlier`: values that could not be saved.
 */
export function useEditProfileForm(earlier: Partial<ProfileDraft> = {}) {
  const { t } = useLocalization();
  const user = useAppSelector(getSignedInUser);
  const [preferred] = useCountryCodePreference();
  const preferredCode = preferred.code || DE_COUNTRY_CODE;
  const [isTried, setIsTried] = useState(false);
  /** Only what was changed here: the profile may still be loading when the form opens. */
  const [typed, setTyped] = useState(earlier);
  const { mobilePrefix, mobile } = user?.mobileNumber ?? {};
  const values: ProfileDraft = {
    firstName: user?.firstName ?? '',
    lastName: user?.lastName ?? '',
    phone: mobile ? `+${mobilePrefix || preferredCode}${mobile}` : '',
    ...typed,
  };
  const email = user?.email ?? '';
  const phone = splitPhone(values.phone, preferredCode);

  const texts = t.editProfile.new.form.errors;
  const needText = (value: string) => (value.trim() ? undefined : texts.empty());
  const problems = {
    firstName: needText(values.firstName),
    lastName: needText(values.lastName),
    email: needText(email),
    phone: !phone.text.trim() || isPossiblePhone(values.phone) ? undefined : texts.invalidNumber(),
  };

  const change = (changes: Partial<ProfileDraft>) => setTyped((current) => ({ ...current, ...changes }));
  return {
    values,
    email,
    phone,
    errors: isTried ? problems : NO_PROBLEMS,
    change,
    typePhone: (text: string) => change({ phone: typePhone(text, values.phone, preferredCode) }),
    changeCallingCode: (code: string) => change({ phone: changeCallingCode(values.phone, code) }),
    /** Checks the form. Returns the first field with an error. */
    submit: () => {
      setIsTried(true);
      return (['firstName', 'lastName', 'email', 'phone'] as const).find((name) => problems[name]);
    },
    /** The address of the picture to show. */
    picture: values.picture === undefined ? user?.profilePicture : values.picture?.uri,
  };
}
