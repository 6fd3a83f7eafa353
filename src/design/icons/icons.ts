/*
 * Collects the full set of icons under camel-case names: those of the first screen, spread in from
 * `firstIcons`, and the rest, each wrapped by `outline`. `Icon` starts with the small set and
 * loads this module on demand, after which it finds the other names here. A static import of
 * `icons`, as some headers have, brings the whole set along with the importing code. Several
 * imports, such as `File`, `Image` and `History`, hide browser globals of the same name within
 * this module.
 */
import AlarmClock from 'lucide-react-native/icons/alarm-clock';
import AlarmClockCheck from 'lucide-react-native/icons/alarm-clock-check';
import Archive from 'lucide-react-native/icons/archive';
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowDownToLine from 'lucide-react-native/icons/arrow-down-to-line';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import AtSign from 'lucide-react-native/icons/at-sign';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Ban from 'lucide-react-native/icons/ban';
import Bell from 'lucide-react-native/icons/bell';
import BellOff from 'lucide-react-native/icons/bell-off';
import Bold from 'lucide-react-native/icons/bold';
import BookUser from 'lucide-react-native/icons/book-user';
import Bookmark from 'lucide-react-native/icons/bookmark';
import BookmarkCheck from 'lucide-react-native/icons/bookmark-check';
import Bot from 'lucide-react-native/icons/bot';
import Briefcase from 'lucide-react-native/icons/briefcase';
import Bug from 'lucide-react-native/icons/bug';
import Building2 from 'lucide-react-native/icons/building-2';
import Calendar from 'lucide-react-native/icons/calendar';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Camera from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import CheckCheck from 'lucide-react-native/icons/check-check';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleUser from 'lucide-react-native/icons/circle-user';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clipboard from 'lucide-react-native/icons/clipboard';
import CodeXml from 'lucide-react-native/icons/code-xml';
import Contact from 'lucide-react-native/icons/contact';
import Copy from 'lucide-react-native/icons/copy';
import CornerDownRight from 'lucide-react-native/icons/corner-down-right';
import CornerUpLeft from 'lucide-react-native/icons/corner-up-left';
import CornerUpRight from 'lucide-react-native/icons/corner-up-right';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Download from 'lucide-react-native/icons/download';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import File from 'lucide-react-native/icons/file';
import FileArchive from 'lucide-react-native/icons/file-archive';
import FileAudio from 'lucide-react-native/icons/file-audio';
import FileImage from 'lucide-react-native/icons/file-image';
import FileOutput from 'lucide-react-native/icons/file-output';
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import FileText from 'lucide-react-native/icons/file-text';
import FileVideo from 'lucide-react-native/icons/file-video';
import Flag from 'lucide-react-native/icons/flag';
import Folder from 'lucide-react-native/icons/folder';
import FolderInput from 'lucide-react-native/icons/folder-input';
import FolderOpen from 'lucide-react-native/icons/folder-open';
import Forward from 'lucide-react-native/icons/forward';
import Funnel from 'lucide-react-native/icons/funnel';
import Gauge from 'lucide-react-native/icons/gauge';
import Globe from 'lucide-react-native/icons/globe';
import Hash from 'lucide-react-native/icons/hash';
import Heart from 'lucide-react-native/icons/heart';
import History from 'lucide-react-native/icons/history';
import Hourglass from 'lucide-react-native/icons/hourglass';
import House from 'lucide-react-native/icons/house';
import Image from 'lucide-react-native/icons/image';
import Images from 'lucide-react-native/icons/images';
import Inbox from 'lucide-react-native/icons/inbox';
import Info from 'lucide-react-native/icons/info';
import Italic from 'lucide-react-native/icons/italic';
import Keyboard from 'lucide-react-native/icons/keyboard';
import Languages from 'lucide-react-native/icons/languages';
import Layers from 'lucide-react-native/icons/layers';
import LayoutTemplate from 'lucide-react-native/icons/layout-template';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Link from 'lucide-react-native/icons/link';
import List from 'lucide-react-native/icons/list';
import ListChecks from 'lucide-react-native/icons/list-checks';
import ListFilter from 'lucide-react-native/icons/list-filter';
import ListOrdered from 'lucide-react-native/icons/list-ordered';
import Lock from 'lucide-react-native/icons/lock';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import MailOpen from 'lucide-react-native/icons/mail-open';
import MapPin from 'lucide-react-native/icons/map-pin';
import Maximize2 from 'lucide-react-native/icons/maximize-2';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Menu from 'lucide-react-native/icons/menu';
import Merge from 'lucide-react-native/icons/merge';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageCirclePlus from 'lucide-react-native/icons/message-circle-plus';
import MessageSquare from 'lucide-react-native/icons/message-square';
import MessageSquareQuote from 'lucide-react-native/icons/message-square-quote';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Mic from 'lucide-react-native/icons/mic';
import Minus from 'lucide-react-native/icons/minus';
import Monitor from 'lucide-react-native/icons/monitor';
import Moon from 'lucide-react-native/icons/moon';
import Music from 'lucide-react-native/icons/music';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import OctagonAlert from 'lucide-react-native/icons/octagon-alert';
import Palette from 'lucide-react-native/icons/palette';
import Paperclip from 'lucide-react-native/icons/paperclip';
import Pause from 'lucide-react-native/icons/pause';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import Pin from 'lucide-react-native/icons/pin';
import PinOff from 'lucide-react-native/icons/pin-off';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import Power from 'lucide-react-native/icons/power';
import Quote from 'lucide-react-native/icons/quote';
import Reply from 'lucide-react-native/icons/reply';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import Save from 'lucide-react-native/icons/save';
import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import Share from 'lucide-react-native/icons/share';
import Share2 from 'lucide-react-native/icons/share-2';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Smile from 'lucide-react-native/icons/smile';
import SmilePlus from 'lucide-react-native/icons/smile-plus';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Square from 'lucide-react-native/icons/square';
import Star from 'lucide-react-native/icons/star';
import StarOff from 'lucide-react-native/icons/star-off';
import Sticker from 'lucide-react-native/icons/sticker';
import StickyNote from 'lucide-react-native/icons/sticky-note';
import Sun from 'lucide-react-native/icons/sun';
import Tag from 'lucide-react-native/icons/tag';
import TagPlus from 'lucide-react-native/icons/tag-plus';
import TagX from 'lucide-react-native/icons/tag-x';
import Tags from 'lucide-react-native/icons/tags';
import TextCursorInput from 'lucide-react-native/icons/text-cursor-input';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash2 from 'lucide-react-native/icons/trash-2';
import Type from 'lucide-react-native/icons/type';
import Underline from 'lucide-react-native/icons/underline';
import Undo2 from 'lucide-react-native/icons/undo-2';
import Unlink from 'lucide-react-native/icons/unlink';
import Upload from 'lucide-react-native/icons/upload';
import User from 'lucide-react-native/icons/user';
import UserCheck from 'lucide-react-native/icons/user-check';
import UserMinus from 'lucide-react-native/icons/user-minus';
import UserPlus from 'lucide-react-native/icons/user-plus';
import UserX from 'lucide-react-native/icons/user-x';
import Users from 'lucide-react-native/icons/users';
import Video from 'lucide-react-native/icons/video';
import Volume2 from 'lucide-react-native/icons/volume-2';
import Workflow from 'lucide-react-native/icons/workflow';
import Zap from 'lucide-react-native/icons/zap';
import { firstIcons } from './firstIcons';
import { outline } from './outline';

/**
 * The app's icons, each taken from its own file: the whole set would weigh more than the app. One more is two lines here.
 * An entry is a component of its own, for slots such as `BackIcon`; elsewhere `<Icon name="…" />` reads better.
 */
export const icons = {
  ...firstIcons,
  alarmClock: outline(AlarmClock),
  alarmClockCheck: outline(AlarmClockCheck),
  archive: outline(Archive),
  arrowDown: outline(ArrowDown),
  arrowDownToLine: outline(ArrowDownToLine),
  arrowLeft: outline(ArrowLeft),
  arrowRight: outline(ArrowRight),
  arrowRightLeft: outline(ArrowRightLeft),
  arrowUpRight: outline(ArrowUpRight),
  atSign: outline(AtSign),
  badgeCheck: outline(BadgeCheck),
  ban: outline(Ban),
  bell: outline(Bell),
  bellOff: outline(BellOff),
  bold: outline(Bold),
  bookUser: outline(BookUser),
  bookmark: outline(Bookmark),
  bookmarkCheck: outline(BookmarkCheck),
  bot: outline(Bot),
  briefcase: outline(Briefcase),
  bug: outline(Bug),
  building2: outline(Building2),
  calendar: outline(Calendar),
  calendarClock: outline(CalendarClock),
  camera: outline(Camera),
  check: outline(Check),
  checkCheck: outline(CheckCheck),
  chevronUp: outline(ChevronUp),
  circle: outline(Circle),
  circleDot: outline(CircleDot),
  circleMinus: outline(CircleMinus),
  circlePlay: outline(CirclePlay),
  circlePlus: outline(CirclePlus),
  circleQuestionMark: outline(CircleQuestionMark),
  circleUser: outline(CircleUser),
  circleX: outline(CircleX),
  clipboard: outline(Clipboard),
  codeXml: outline(CodeXml),
  contact: outline(Contact),
  copy: outline(Copy),
  cornerDownRight: outline(CornerDownRight),
  cornerUpLeft: outline(CornerUpLeft),
  cornerUpRight: outline(CornerUpRight),
  creditCard: outline(CreditCard),
  download: outline(Download),
  ellipsis: outline(Ellipsis),
  ellipsisVertical: outline(EllipsisVertical),
  externalLink: outline(ExternalLink),
  eye: outline(Eye),
  eyeOff: outline(EyeOff),
  file: outline(File),
  fileArchive: outline(FileArchive),
  fileAudio: outline(FileAudio),
  fileImage: outline(FileImage),
  fileOutput: outline(FileOutput),
  fileSpreadsheet: outline(FileSpreadsheet),
  fileText: outline(FileText),
  fileVideo: outline(FileVideo),
  flag: outline(Flag),
  folder: outline(Folder),
  folderInput: outline(FolderInput),
  folderOpen: outline(FolderOpen),
  forward: outline(Forward),
  funnel: outline(Funnel),
  gauge: outline(Gauge),
  globe: outline(Globe),
  hash: outline(Hash),
  heart: outline(Heart),
  history: outline(History),
  hourglass: outline(Hourglass),
  house: outline(House),
  image: outline(Image),
  images: outline(Images),
  inbox: outline(Inbox),
  info: outline(Info),
  italic: outline(Italic),
  keyboard: outline(Keyboard),
  languages: outline(Languages),
  layers: outline(Layers),
  layoutTemplate: outline(LayoutTemplate),
  lifeBuoy: outline(LifeBuoy),
  lightbulb: outline(Lightbulb),
  link: outline(Link),
  list: outline(List),
  listChecks: outline(ListChecks),
  listFilter: outline(ListFilter),
  listOrdered: outline(ListOrdered),
  lock: outline(Lock),
  logOut: outline(LogOut),
  mail: outline(Mail),
  mailOpen: outline(MailOpen),
  mapPin: outline(MapPin),
  maximize2: outline(Maximize2),
  megaphone: outline(Megaphone),
  menu: outline(Menu),
  merge: outline(Merge),
  messageCircle: outline(MessageCircle),
  messageCirclePlus: outline(MessageCirclePlus),
  messageSquare: outline(MessageSquare),
  messageSquareQuote: outline(MessageSquareQuote),
  messageSquareText: outline(MessageSquareText),
  messagesSquare: outline(MessagesSquare),
  mic: outline(Mic),
  minus: outline(Minus),
  monitor: outline(Monitor),
  moon: outline(Moon),
  music: outline(Music),
  notebookPen: outline(NotebookPen),
  octagonAlert: outline(OctagonAlert),
  palette: outline(Palette),
  paperclip: outline(Paperclip),
  pause: outline(Pause),
  pencil: outline(Pencil),
  phone: outline(Phone),
  pin: outline(Pin),
  pinOff: outline(PinOff),
  play: outline(Play),
  plus: outline(Plus),
  power: outline(Power),
  quote: outline(Quote),
  reply: outline(Reply),
  rotateCw: outline(RotateCw),
  save: outline(Save),
  sendHorizontal: outline(SendHorizontal),
  share: outline(Share),
  share2: outline(Share2),
  shieldCheck: outline(ShieldCheck),
  smartphone: outline(Smartphone),
  smile: outline(Smile),
  smilePlus: outline(SmilePlus),
  sparkles: outline(Sparkles),
  square: outline(Square),
  star: outline(Star),
  starOff: outline(StarOff),
  sticker: outline(Sticker),
  stickyNote: outline(StickyNote),
  sun: outline(Sun),
  tag: outline(Tag),
  tagPlus: outline(TagPlus),
  tagX: outline(TagX),
  tags: outline(Tags),
  textCursorInput: outline(TextCursorInput),
  thumbsUp: outline(ThumbsUp),
  trash2: outline(Trash2),
  type: outline(Type),
  underline: outline(Underline),
  undo2: outline(Undo2),
  unlink: outline(Unlink),
  upload: outline(Upload),
  user: outline(User),
  userCheck: outline(UserCheck),
  userMinus: outline(UserMinus),
  userPlus: outline(UserPlus),
  userX: outline(UserX),
  users: outline(Users),
  video: outline(Video),
  volume2: outline(Volume2),
  workflow: outline(Workflow),
  zap: outline(Zap),
};

/**
 * Derived from the object, so a new entry is accepted as a `name` at once, and the removal of one
 * turns its remaining uses into type errors. It covers the full set, not just the icons that are
 * there from the start: `Icon` can therefore get a valid name that it cannot draw yet, and shows
 * an empty space until this module has loaded. `Icon` imports this as a type, which vanishes at
 * build time and does not pull the full set into the first download.
 */
export type IconName = keyof typeof icons;
