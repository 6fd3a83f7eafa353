/*
 * Turns three flags of the global presentation options into switches with translated texts. A
 * toggle writes back to the same context from which `enabled` is read.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { type PresentationOptions, useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { useLocalization } from '@/i18n/useLocalization';

/** The parts of a conversation's row that the user can switch off. */
export function useInboxSettings() {
  const { inbox, labels, assignees } = useLocalization().t.inbox.settings;
  const { presentationOptions, setPresentationOptions } = useGlobalAppContext();

  // A flag that is not set counts as off, so its first toggle stores `true`. The new value is
  // computed from `current`, not from this render, so two quick presses cancel each other out.
  const toSetting = (texts: typeof inbox, flag: keyof PresentationOptions) => ({
    title: texts.title(),
    description: texts.description(),
    enabled: Boolean(presentationOptions[flag]),
    toggle: withHaptic(() => setPresentationOptions((current) => ({ ...current, [flag]: !current[flag] }))),
  });
  return {
    settings: [
      toSetting(inbox, 'showInboxesInConversationList'),
      toSetting(labels, 'showLabelsInConversationList'),
      toSetting(assignees, 'showAssigneesInConversationList'),
    ],
  };
}
