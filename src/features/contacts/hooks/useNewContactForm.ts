import { useState } from 'react';
import { InputFieldVariants } from '@/design/inputs/InputFieldVariants';
import { useCountryCodePreference } from '@/design/inputs/useCountryCodePreference';
import { isValidContactDetails, toCommunication } from '../logic/communication';
import type { NewContactFormValues } from '../state/types';

/**
 * The form for a new contact. Errors show after the first attempt to save; from then on each change is checked. `earlier`:
 * values that could not be saved.
 */
export function useNewContactForm(earlier?: NewContactFormValues) {
  const [preferred] = useCountryCodePreference();
  const [values, setValues] = useState<NewContactFormValues>(
    earlier ?? {
      communication: { type: InputFieldVariants.DEFAULT, value: '', code: preferred.code },
      firstName: '',
      lastName: '',
    },
  );
  const [isTried, setIsTried] = useState(false);
  const validity = isValidContactDetails(values.communication);

  const change = (changes: Partial<NewContactFormValues>) => setValues((current) => ({ ...current, ...changes }));
  const { communication } = values;
  return {
    values,
    error: isTried && validity !== true ? validity : undefined,
    typeCommunication: (text: string) => change({ communication: toCommunication(text, communication.code) }),
    changeCode: (code: string) => change({ communication: { ...communication, code } }),
    change,
    /** Returns the values, or `undefined` if they have errors. */
    submit: () => {
      setIsTried(true);
      return validity === true ? values : undefined;
    },
  };
}
