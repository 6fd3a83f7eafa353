/*
 * Shows a line of text in each preset, then the weight, decoration and transform props on their
 * own. The list comes from the presets object, so a new preset appears by itself.
 */
import { $presets, type TextPreset } from '../text/presets';
import { Text } from '../text/Text';
import { useColours } from '../theme/useColours';
import { Sample } from './Sample';

/**
 * Object.keys is typed as plain strings, hence the cast to TextPreset.
 */
export function TextSection() {
  const color = useColours().ink;
  return (
    <>
      {(Object.keys($presets) as TextPreset[]).map((preset) => (
        <Sample key={preset} title={preset}>
          <Text preset={preset} text="Grüße vom Team" color={color} numberOfLines={1} />
        </Sample>
      ))}
      <Sample title="weight, decoration, transform">
        <Text weight="bold" text="Bold" color={color} />
        <Text decoration="link" text="Underlined" color={color} />
        <Text transform="uppercase" text="Upper case" color={color} />
      </Sample>
    </>
  );
}
