import type { ComponentProps } from 'react';
import type { Banner } from '@/design/banner/Banner';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import { withAlpha } from '@/design/theme/withAlpha';

// Made from the props of `Banner`: it gets a look by a spread, in which the compiler would not notice a wrong name.
export type BannerLook = Required<
  Pick<ComponentProps<typeof Banner>, 'containerStyle' | 'titleStyle' | 'descriptionStyle' | 'iconStyle' | 'iconProps'>
>;

type Shades = { ground: string; border: string; title: string; text: string; icon: string; disc: string };

const toLook = ({ ground, border, title, text, icon, disc }: Shades): BannerLook => ({
  containerStyle: { backgroundColor: ground, borderColor: border },
  titleStyle: { color: title },
  descriptionStyle: { color: text },
  iconStyle: { backgroundColor: disc },
  iconProps: { width: 17, height: 17, color: icon },
});

const { orangeLight, orangeDark } = colors.darkmode;
const { orange100, orange200, red100, red200 } = colors.labels;
const { alert } = colors.lunar;

const amberAtNight = toLook({
  ground: orangeDark,
  border: withAlpha(orangeLight, 0.35),
  title: orangeLight,
  text: withAlpha(orangeLight, 0.85),
  icon: orangeLight,
  disc: withAlpha(orangeLight, 0.2),
});
const amberByDay = toLook({
  ground: orange100,
  border: withAlpha(orange200, 0.25),
  title: orange200,
  text: orange200,
  icon: orange200,
  disc: withAlpha(orange200, 0.15),
});
const redAtNight = toLook({
  ground: '#2E1417',
  border: withAlpha(alert, 0.4),
  title: alert,
  text: withAlpha(colors.text.primary, 0.8),
  icon: alert,
  disc: withAlpha(alert, 0.2),
});
const redByDay = toLook({
  ground: red100,
  border: withAlpha(alert, 0.3),
  title: red200,
  text: red200,
  icon: red200,
  disc: withAlpha(alert, 0.15),
});

/** The colours of a notice. */
export const getInformationLook = (key: ThemeKey) => adaptable(key, amberAtNight, amberByDay);
/** The colours of a problem, for example when no message can be sent. */
export const getProblemLook = (key: ThemeKey) => adaptable(key, redAtNight, redByDay);
