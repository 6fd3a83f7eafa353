import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** Stands where other headers have an icon. */
export function SaveText() {
  const { t } = useLocalization();
  const color = useColours().accent;
  return <Text text={t.common.save()} numberOfLines={1} style={[text.stackSheetHeaderSave, { color }]} />;
}
