import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { PreferenceToggle } from '@/design/shared/PreferenceToggle';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { useInboxSettings } from '../hooks/useInboxSettings';

/** Chooses what the rows of the inbox show. Each switch is saved at once; the button only closes the screen. */
export default function InboxSettingsScreen() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const { settings } = useInboxSettings();
  const close = useCloseOnce();
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.inbox.settings.title()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      <ScrollView contentContainerStyle={{ paddingBottom: (bottom || 20) + 68 }}>
        {settings.map(({ title, description, enabled, toggle }) => (
          <PreferenceToggle key={title} title={title} description={description} value={enabled} onChange={toggle} />
        ))}
      </ScrollView>
      <StackSheet.FloatingSave title={t.inbox.settings.save()} onPress={() => close(haptic.medium)} />
    </StackSheet.Container>
  );
}
