import { requireOptionalNativeModule } from 'expo';

interface NativeAppIcon {
  getName(): Promise<string>;
  setName(name: string): Promise<void>;
}

/** Its other side is in `modules/app-icon`. Only iOS lets an app change its icon. */
const native = requireOptionalNativeModule<NativeAppIcon>('CorvalineAppIcon');

/** "default" while the app wears the icon that it was installed with. */
export async function getIcon(): Promise<string | undefined> {
  return native?.getName();
}

export async function changeIcon(name: string): Promise<void> {
  await native?.setName(name);
}
