import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Motion } from '@/design/motion/Motion';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';

/** In ms: how long the highlight stays, and how long it then fades. */
const REST = 1000;
const FADE = 1000;

type Props = { id: string; isTarget: boolean; isVisible: boolean };

/** Highlights the message that the list was opened to show. The highlight fades after it was visible for a moment. */
export function Highlight({ id, isTarget, isVisible }: Props) {
  const { accent: backgroundColor } = useColours();
  const navigation = useNavigation();
  // The list reuses rows for other messages, so remember for which one the highlight is.
  const [markedId, setMarkedId] = useState<string>();
  const [isFading, setIsFading] = useState(false);
  if (isTarget && markedId !== id) setMarkedId(id);

  const forget = useEffectEvent(() =>
    navigation.setParams({ messageId: undefined, attachmentId: undefined } as object),
  );
  useEffect(() => {
    if (!isTarget || !isVisible || !id) return;
    const fade = setTimeout(() => setIsFading(true), REST);
    const end = setTimeout(() => forget(), REST + FADE);
    return () => {
      clearTimeout(fade);
      clearTimeout(end);
      setIsFading(false);
    };
  }, [id, isTarget, isVisible]);

  if (markedId !== id) return null;
  const opacity = isTarget && !isFading ? 0.3 : 0;
  return <Motion testID="HIGHLIGHT" pointerEvents="none" style={[$tint, { backgroundColor, opacity }]} />;
}

const $tint = {
  ...StyleSheet.absoluteFill,
  borderRadius: borders.base,
  transitionProperty: 'opacity' as const,
  transitionDuration: FADE,
};
