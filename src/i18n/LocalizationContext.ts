import { createContext } from 'react';
import { type DeviceLocale, getDeviceLocales } from '@/platform/deviceLocales';
import { getTranslator } from './getTranslator';
import type { Translator } from './Translator';

type Localization = {
  t: Translator;
  /** The device's preferred language. The texts may be in another one. */
  locale: DeviceLocale | undefined;
};

export const createLocalization = (): Localization => ({ t: getTranslator(), locale: getDeviceLocales()[0] });

export const LocalizationContext = createContext(createLocalization());
