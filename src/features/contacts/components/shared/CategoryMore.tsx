import { Press } from '@/design/buttons/Press';
import { Category, type CategoryProps } from '@/design/inputs/Category';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

type Props = Omit<CategoryProps, 'helper'> & { onPress?: () => void };

/** The title of a group that shows only its first rows, with a link to all of them. `helperStyle` can hide the link. */
export function CategoryMore({ onPress, helperStyle, ...rest }: Props) {
  const { t } = useLocalization();
  const color = useColours().accent;
  return (
    <Press onPress={onPress} hitSlop={MEDIUM_HIT_SLOP}>
      <Category
        {...rest}
        helper={t.common.more()}
        helperStyle={[{ color, textAlign: 'right', textDecorationLine: 'underline' }, helperStyle]}
      />
    </Press>
  );
}
