import type { CSSProperties, KeyboardEvent, MouseEvent } from 'react';
import { useControlLabels } from '@/i18n/controlLabels';
import type { ActionsKeyProps } from './ActionsKey.types';

/**
 * An invisible button for what otherwise needs a press on its parent, which keyboard users cannot reach. It covers the
 * parent, so that the focus ring surrounds it. Mouse and touch events pass through it.
 */
export function ActionsKey({ about, label, onPress }: ActionsKeyProps) {
  const labels = useControlLabels();
  if (!onPress) return null;
  const name = label ?? labels.more;
  const press = (event: MouseEvent) => {
    event.stopPropagation();
    onPress();
  };
  return (
    <button
      type="button"
      aria-label={about ? `${name}: ${about}` : name}
      onClick={press}
      onKeyDown={keepPress}
      style={cover}
    />
  );
}

/** The parent also reacts to these keys, so do not let them reach it. */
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
