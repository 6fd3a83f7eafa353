/*
 * Draws a sheet header with a title above a description, an optional back button before them and a
 * dividing line below. Unlike StackSheetHeader it reserves no width for buttons: without an icon
 * the texts begin at the side margin, and with one they move to the right. There is no button for
 * closing the sheet.
 */
import { View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { HeaderTitle } from '../headers/HeaderTitle';
import type { IconComponent } from '../icons/types';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { Divider } from './Divider';

type Props = {
  title: string;
  description?: string;
  BackIcon?: IconComponent;
  onBackPress?: () => void;
};

export const StackSheetInfoHeader = deepMemo(function StackSheetInfoHeader({
  title,
  description,
  BackIcon,
  onBackPress,
}: Props) {
  const { hint, ink, surface } = useColours();
  const labels = useControlLabels();
  const titleColor = { color: ink };
  const descriptionColor = { color: hint };
  // Replaces only the colour, so the divider keeps its own height, while StackSheetHeader sets it
  // to 1.
  const line = { backgroundColor: surface };
  return (
    <View>
      <View style={$bar}>
        {BackIcon && (
          <Press onPress={onBackPress} hitSlop={BIG_HIT_SLOP} label={labels.back} style={$back}>
            <BackIcon />
          </Press>
        )}
        <View style={$texts}>
          <HeaderTitle text={title} style={[text.stackSheetInfoTitle, titleColor]} align="left" />
          {/* A space keeps the line while the description is not known. */}
          <Text text={description ?? ' '} style={[text.stackSheetInfoDescription, descriptionColor]} align="left" />
        </View>
      </View>
      <Divider style={line} />
    </View>
  );
});

const $bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginVertical: 18, marginHorizontal: 16 };
const $back: ViewStyle = { marginRight: 12 };
/**
 * Takes the width that the button leaves, so that long texts stay within the row.
 */
const $texts: ViewStyle = { flex: 1 };
