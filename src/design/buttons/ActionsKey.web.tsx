import type { CSSProperties, KeyboardEvent, MouseEvent } from 'react';
import { useControlLabels } from '@/i18n/controlLabels';
import type { ActionsKeyProps } from './ActionsKey.types';

/**
 * Leads the keyboard to what else opens by a long press only. It covers its parent, so the ring of the focus goes round
 * that, and lets mouse and fingers through.
 */
export function ActionsKey({ about, onPress }: ActionsKeyProps) {
  const labels = useControlLabels();
  if (!onPress) return null;
  const press = (event: MouseEvent) => {
    event.stopPropagation();
    onPress();
  };
  return (
    <button
      type="button"
      aria-label={about ? `${labels.more}: ${about}` : labels.more}
      onClick={press}
      onKeyDown={keepPress}
      style={cover}
    />
  );
}

/** The parent takes presses too, and would hear this one as its own. */
const keepPress = (event: KeyboardEvent) => {
  if (event.key === 'Enter' || event.key === ' ') event.stopPropagation();
};

const cover: CSSProperties = {
  position: 'absolute',
  inset: 0,
  padding: 0,
  border: 'none',
  borderRadius: 20,
  background: 'none',
  pointerEvents: 'none',
};
