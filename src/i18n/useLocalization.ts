import { useContext } from 'react';
import { LocalizationContext } from './LocalizationContext';

/**
 * Gives components their texts: `const { t } = useLocalization()`, then
 * `t.inbox.drawer.trash()`. Renders again when the language changes.
 */
export const useLocalization = () => useContext(LocalizationContext);
