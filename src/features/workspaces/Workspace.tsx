/*
 * Draws one pressable row: a logo with an optional dot at its corner, the name, and a round
 * checkbox at the end. It keeps no selection state: `variant` sets the colour of the name, and
 * `checkbox` sets both the mark and the state announced for the radio role. The caller therefore
 * has to keep these two in step.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Badge } from '@/design/badge/Badge';
import { Press } from '@/design/buttons/Press';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { WorkspaceLogo } from './WorkspaceLogo';

type Props = {
  title: string;
  logoUrl?: string;
  variant?: 'active' | 'default';
  withNotificationBadge?: boolean;
  /**
   * Spread last onto the checkbox, so its values override the variant, size and style set here.
   */
  checkbox?: CheckboxProps;
  onPress?: () => void;
};

/** A row of the workspace switcher. */
export const Workspace = deepMemo(function Workspace({
  title,
  logoUrl,
  variant = 'default',
  withNotificationBadge = false,
  checkbox,
  onPress,
}: Props) {
  const { key } = useTheme();
  const { ground, ink } = useColours();
  // `adaptable` takes the dark value first and the light one second.
  const color = variant === 'active' ? ink : adaptable(key, colors.text.secondary, colors.lightmode.text.darkGrey);
  // The border has the colour of the ground, which sets the dot apart from the logo beneath it. It
  // depends on the theme, so it cannot be part of `$dot`.
  const ring = { borderColor: ground };
  return (
    <Press role="radio" checked={checkbox?.checked} onPress={onPress} style={$row}>
      <View>
        <WorkspaceLogo name={title} logoUrl={logoUrl} />
        {withNotificationBadge && (
          <View style={$corner}>
            <Badge count=" " style={[$dot, ring]} />
          </View>
        )}
      </View>
      <Text preset="Body mb" weight="medium" numberOfLines={1} text={title} color={color} style={$title} />
      <Checkbox variant="circle" size={16} style={$round} {...checkbox} />
    </Press>
  );
});

const $row: ViewStyle = { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 };
const $corner: ViewStyle = { position: 'absolute', right: -2, bottom: -2 };
/**
 * The border lies inside the 13, so 9 remain for the coloured dot.
 */
const $dot: ViewStyle = { width: 13, height: 13, borderRadius: borders.massive, borderWidth: 2 };
const $title: TextStyle = { flex: 1 };
const $round: ViewStyle = { borderRadius: borders.massive };
