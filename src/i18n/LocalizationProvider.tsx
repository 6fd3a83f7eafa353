/*
 * Keeps the current translator and the device's locale in state and hands them down through the
 * context.
 */
import { Children, type ReactElement, useEffect, useState } from 'react';
import { getTranslator } from './getTranslator';
import { i18n } from './i18n';
import { initializeLocalizationService, isLocalizationInitialized } from './initializeLocalizationService';
import { createLocalization, LocalizationContext } from './LocalizationContext';

/** Draws its child once the texts have loaded, and again whenever the language changes. */
export function LocalizationProvider({ children }: { children?: ReactElement }) {
  const [localization, setLocalization] = useState(createLocalization);
  // Already true when mounted again after the texts have loaded, so the child appears in the first
  // render.
  const [started, setStarted] = useState(isLocalizationInitialized);

  useEffect(() => {
    // Subscribes before the loading starts, so a change of language during it is noticed. The new
    // object makes the readers of the context render again.
    const stop = i18n.onChange(() => setLocalization((before) => ({ ...before, t: getTranslator() })));
    void initializeLocalizationService().then(() => setStarted(true));
    return stop;
  }, []);

  if (!children || !started) return null;
  return <LocalizationContext value={localization}>{Children.only(children)}</LocalizationContext>;
}
