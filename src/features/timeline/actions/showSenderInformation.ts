import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { SenderIdentity } from '../logic/getSender';

/** Opens the explanation of an automatic sender, such as a campaign. */
export function showSenderInformation({ name, type }: SenderIdentity) {
  haptic.medium();
  openBottomSheet('Sender', { name, type });
}
