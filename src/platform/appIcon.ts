import { requireOptionalNativeModule } from 'expo';

interface NativeAppIcon {
  getName(): Promise<string>;
  setName(name: string): Promise<void>;
}

/** Implemented in `modules/app-icon`. Only iOS lets an app change its icon. */
const native = requireOptionalNativeModule<NativeAppIcon>('CorvalineAppIcon');

/** The name of the current icon, "default" for the original one. */
export async function getIcon(): Promise<string | undefined> {
  return native?.getName();
}

export async function changeIcon(name: string): Promise<void> {
  await native?.setName(name);
}
