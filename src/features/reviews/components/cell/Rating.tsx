/*
 * Turns a numeric rating into a row of stars, or into a coloured chip for the one review type that
 * uses grades. The scale, the grade colours and the number format come from `reviewRules`.
 */
import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { Chip } from '@/design/shared/Chip';
import { text } from '@/design/text/textStyles';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import type { ReviewType } from '@/model/review';
import { getColor, MAX_NUMBER_OF_STARS, SPECIAL_STARS_REVIEW_TYPE, withDecimals } from '../../logic/reviewRules';

/**
 * Built once, since the number of stars is fixed. The positions start at 0.
 */
const positions = Array.from({ length: MAX_NUMBER_OF_STARS }, (_, position) => position);

type Props = { rating?: number | null; reviewType: ReviewType };

/** Shows the rating as stars, or as a school grade. */
export const Rating = deepMemo(function Rating({ rating, reviewType }: Props) {
  const { faintest: grey } = useColours();
  // A missing rating counts as 0, which leaves all stars empty.
  const value = rating ?? 0;
  if (reviewType === SPECIAL_STARS_REVIEW_TYPE)
    return (
      <View style={$row}>
        <Chip
          title={withDecimals(value)}
          style={[$grade, { backgroundColor: getColor(value) }]}
          textStyle={[text.label, $ink]}
        />
      </View>
    );
  // The stars are one image for a screen reader, read as "4/5" for a rating of 4.
  return (
    <View role="img" aria-label={`${value}/${MAX_NUMBER_OF_STARS}`} style={$row}>
      {positions.map((position) => {
        // A rating of 4 fills positions 0 to 3. A fraction fills its star completely: 4.5 also
        // fills position 4, so five stars are shown.
        const isFilled = position < value;
        const color = isFilled ? colors.common.star : grey;
        return <icons.star key={position} size={18} color={color} fill={isFilled ? color : 'none'} strokeWidth={1.6} />;
      })}
    </View>
  );
});

const $row: ViewStyle = { flexDirection: 'row', gap: 2, marginTop: 4 };
/**
 * The minimum width keeps short grades such as "1.0" in a chip of even size.
 */
const $grade: ViewStyle = { minWidth: 34, borderRadius: borders.massive };
const $ink = { color: colors.greyscale.grey60 };
