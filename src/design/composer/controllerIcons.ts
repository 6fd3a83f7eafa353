import { icons } from '../icons/icons';

/** The icons of all composers: conversations, team chats and threads. */
export const CONTROLLER_ICONS = {
  more: icons.plus,
  camera: icons.camera,
  image: icons.image,
  microphone: icons.mic,
  template: icons.layoutTemplate,
  review: icons.star,
  note: icons.stickyNote,
  attachment: icons.paperclip,
  chat: icons.messageCircle,
  mention: icons.atSign,
};
