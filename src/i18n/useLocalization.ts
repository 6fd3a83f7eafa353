import { useContext } from 'react';
import { LocalizationContext } from './LocalizationContext';

/** `const { t } = useLocalization()`, then `t.inbox.drawer.trash()`: draws again when the language changes. */
export const useLocalization = () => useContext(LocalizationContext);
