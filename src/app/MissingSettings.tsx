import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { hideSplash } from '@/platform/splash';

/** Lists required settings without a value. Only developers see it. */
export function MissingSettings({ names }: { names: string[] }) {
  useEffect(() => void hideSplash(), []);
  return (
    <ScrollView
      style={{ backgroundColor: colors.greyscale.white }}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 12, padding: 24 }}
    >
      <Text role="heading" preset="Display xxs" text="This build cannot reach its platform" />
      <Text text="It needs these settings, from the environment or the file “.env”:" />
      <Text weight="semiBold" text={names.join('\n')} />
    </ScrollView>
  );
}
