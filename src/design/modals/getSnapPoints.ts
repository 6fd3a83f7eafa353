import { Modal, type ModalType } from '@/model/modal';

type Size = { width: number; height: number };
type Insets = { top: number; bottom: number };

/** The possible heights of a sheet, in points or as a share of the screen. It opens at the first one. */
export function getSnapPoints(kind: ModalType | undefined, { top, bottom }: Insets, screen: Size): (number | string)[] {
  const below = bottom || 20;
  const highest = screen.height - top;
  switch (kind) {
    case Modal.TemplateSections:
      return ['70%'];
    case Modal.ReviewConfig:
      return ['55%', '85%'];
    case Modal.NotificationsPermissions:
      return [Math.min(240 + below, highest)];
    case Modal.ContactsUpload:
      return [Math.min(200 + below, highest)];
    case Modal.NoAccess:
      return [Math.min(350, highest)];
    case Modal.SnoozeDetails:
      return [310];
    case Modal.CreateConversation:
    case Modal.ReactionPicker:
      return ['85%'];
    case Modal.Note:
      return [Math.max(bottom, 20) + 245];
    default:
      return [screen.width / screen.height < 0.5 ? '80%' : '60%'];
  }
}
