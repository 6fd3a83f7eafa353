/*
 * Offers a button per toast type, which shows that toast for 2000 milliseconds.
 */
import { CorvalineButton } from '../buttons/CorvalineButton';
import { Toast, ToastType } from '../toasts/Toast';
import { Sample } from './Sample';

/**
 * Looked up by type when a button is pressed. Types without an entry get an undefined title.
 */
const titles: Partial<Record<keyof typeof ToastType, string>> = { error: 'The picture could not be saved' };

export const ToastsSection = () => (
  <Sample title="each hides after two seconds" style={{ gap: 8 }}>
    {Object.values(ToastType).map((type) => (
      <CorvalineButton
        key={type}
        label={type}
        onPressed={() => Toast.show({ type, visibilityTime: 2000, props: { title: titles[type] } })}
      />
    ))}
  </Sample>
);
