import ArrowUp from 'lucide-react-native/icons/arrow-up';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock';
import CloudOff from 'lucide-react-native/icons/cloud-off';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Settings from 'lucide-react-native/icons/settings';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import SquarePen from 'lucide-react-native/icons/square-pen';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import X from 'lucide-react-native/icons/x';
import { outline } from './outline';

/** The icons of the first screen and of the messages that can appear over it. They are part of the first download. */
export const firstIcons = {
  arrowUp: outline(() => ArrowUp),
  check: outline(() => Check),
  chevronDown: outline(() => ChevronDown),
  chevronLeft: outline(() => ChevronLeft),
  chevronRight: outline(() => ChevronRight),
  circleAlert: outline(() => CircleAlert),
  circleCheck: outline(() => CircleCheck),
  clock: outline(() => Clock),
  cloudOff: outline(() => CloudOff),
  refreshCw: outline(() => RefreshCw),
  search: outline(() => Search),
  send: outline(() => Send),
  settings: outline(() => Settings),
  slidersHorizontal: outline(() => SlidersHorizontal),
  squarePen: outline(() => SquarePen),
  triangleAlert: outline(() => TriangleAlert),
  wifiOff: outline(() => WifiOff),
  x: outline(() => X),
};
