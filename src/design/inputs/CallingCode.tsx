import { useEffect, useState } from 'react';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { DE_COUNTRY_CODE, findCountryByCallingCode, toCallingCode } from './countries';
import { Phone, type PhoneProps } from './Phone';
import { useCountryCodePreference } from './useCountryCodePreference';

type Props = { code?: string; onChange?: (code: string) => void; chipProps?: Partial<PhoneProps> };

/** The calling code in a phone field. A press opens the list of countries. */
export function CallingCode({ code, onChange, chipProps }: Props) {
  const [preferred] = useCountryCodePreference();
  const [known, setKnown] = useState<{ cca2?: string; code?: string }>(preferred);
  const shownCode = code || preferred.code || DE_COUNTRY_CODE;
  // Several countries can share a calling code, so keep the flag while the code stays the same.
  const country = known.code === shownCode ? known.cca2 : undefined;

  useEffect(() => {
    if (country) return;
    let isWanted = true;
    findCountryByCallingCode(shownCode).then(
      (cca2) => isWanted && setKnown({ cca2, code: shownCode }),
      () => {}, // The field keeps the German flag. The code beside it is correct.
    );
    return () => {
      isWanted = false;
    };
  }, [country, shownCode]);

  const choose = () =>
    openBottomSheet('SelectCountryCode', {
      onSelect: ({ cca2, callingCode: [listed = ''] }) => {
        const chosen = toCallingCode(listed);
        setKnown({ cca2, code: chosen });
        if (chosen) onChange?.(chosen);
      },
    });
  return <Phone cca2={country?.toLowerCase()} code={`+${shownCode}`} onPress={choose} {...chipProps} />;
}
