import { Press } from '@/design/buttons/Press';
import { Category } from '@/design/inputs/Category';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

type Props = {
  title: string;
  /** Opens all rows. Without it there is no link, since there are no more. */
  onPress?: () => void;
};

/** The title of a group that shows only its first rows, with a link to all of them. */
export function CategoryMore({ title, onPress }: Props) {
  const { t } = useLocalization();
  const color = useColours().accent;
  if (!onPress) return <Category title={title} />;
  return (
    <Press onPress={onPress} hitSlop={MEDIUM_HIT_SLOP}>
      <Category
        title={title}
        helper={t.common.more()}
        helperStyle={{ color, textAlign: 'right', textDecorationLine: 'underline' }}
      />
    </Press>
  );
}
