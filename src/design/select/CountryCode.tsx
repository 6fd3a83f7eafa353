/*
 * Loads the countries, filters them by the search text and shows them in a picker with their
 * calling codes. A load starts on mount and again whenever `retry` raises `tries`; its outcome
 * fills `countries` or sets `hasFailed`, and these two decide what the frame gets. A press on a
 * row goes through `choose`, which stores the preference and informs the opener through the
 * route's `onSelect`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { useLanguage } from '@/i18n/useLanguage';
import { useLocalization } from '@/i18n/useLocalization';
import { LoadFailed } from '../emptyState/LoadFailed';
import { type CountryNaming, findCountries, getCountries } from '../inputs/countries';
import { useCountryCodePreference } from '../inputs/useCountryCodePreference';
import { useCloseOnce } from '../shared/useCloseOnce';
import { Country } from './Country';
import { PickerFrame } from './PickerFrame';
import type { CountryEntry } from './types';

const namings: Record<string, CountryNaming> = { de: 'deu', fr: 'fra', es: 'spa' };
const NONE: CountryEntry[] = [];

/** Lets the user choose a calling code. The choice becomes the default for the next time. */
export default function CountryCode() {
  const { onSelect } = useRoute<RouteProp<RouteParams, 'SelectCountryCode'>>().params ?? {};
  const { t } = useLocalization();
  // State keeps the naming of the first render, so a language change does not reload the list. A
  // language outside the table gives undefined.
  const [naming] = useState(namings[useLanguage()]);
  const [, setPreferred] = useCountryCodePreference();
  const [countries, setCountries] = useState<CountryEntry[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [tries, retry] = useReducer((count: number) => count + 1, 0);
  const [query, setQuery] = useState('');
  const close = useCloseOnce();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a retry is a reason to load again
  useEffect(() => {
    setHasFailed(false);
    getCountries(naming).then(setCountries, () => setHasFailed(true));
  }, [naming, tries]);

  const choose = (country: CountryEntry) =>
    close(() => {
      haptic.medium();
      // Only the first calling code is kept; a country without one is stored with an empty code.
      setPreferred({ cca2: country.cca2, code: country.callingCode[0] ?? '' });
      onSelect?.(country);
    });
  // `items` is undefined until a load succeeds, which differs from an empty search result. After a
  // failure it is the constant `NONE`, so that no rows accompany `LoadFailed`.
  return (
    <PickerFrame
      title={t.countryCodePicker.title()}
      emptyTexts={t.countryCodePicker.empty}
      EmptyView={hasFailed ? <LoadFailed onRetry={retry} /> : undefined}
      items={hasFailed ? NONE : countries && findCountries(countries, query)}
      onSearch={setQuery}
      getKey={(country) => country.cca2}
      rowHeight={50}
      renderRow={(country) => (
        <Country
          type="phone"
          countryCode={country.cca2}
          title={country.name}
          onPress={() => choose(country)}
          style={{ paddingHorizontal: 16 }}
        />
      )}
    />
  );
}
