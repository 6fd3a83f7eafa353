import { useState } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { hasNothingToShow } from '@/core/api/query/hasNothingToShow';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { Loading } from '@/design/sheet/Loading';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { themes } from '@/design/theme/themes';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { isHtml } from '@/model/isHtml';
import { MailFrame } from '@/platform/mailFrame';
import { GREATEST_HEIGHT } from '@/platform/mailHeight';
import { openMailLink } from '../../actions/openMailLink';
import { MailText } from './MailText';
import { toMailPage } from './toMailPage';
import { getPageHeight, useMailPage } from './useMailPage';

const LEAST_HEIGHT = 40;

type Props = {
  /** The subject. */
  title?: string;
  /** The address of the HTML body. */
  html?: string;
  /** The text of the mail. Shown instead of that page if it contains HTML itself, or if the page cannot be loaded. */
  message?: string;
};

/** The HTML body of a mail in a frame. It has the layout of the sender, our colours and the height of its content. */
export const Html = deepMemo(function Html({ title, html = '', message = '' }: Props) {
  const { key } = useTheme();
  const { accent, card, ink } = useColours();
  const isInline = isHtml(message);
  const page = useMailPage(html, !isInline);
  const source = isInline ? message : page.data;

  const { recall, remember } = getPageHeight(html, useWindowDimensions().width);
  const [known] = useState(recall);
  const [measured, setMeasured] = useState(0);
  const [isLoading, setIsLoading] = useState(true);
  // While the pictures load use the height of the last time: otherwise the timeline would jump.
  const height = Math.min(GREATEST_HEIGHT, Math.max(LEAST_HEIGHT, measured, isLoading ? known : 0));

  if (hasNothingToShow(page)) return message ? <MailText text={message} /> : <LoadFailed onRetry={page.refetch} />;

  const palette = {
    card,
    text: ink,
    link: accent,
    line: key === themes.dark ? colors.lunar.dark420 : undefined,
  };
  const follow = (next: number) => {
    setMeasured(next);
    remember(next);
  };

  return (
    <View style={[$body, { height }]}>
      {source !== undefined && (
        <MailFrame
          page={toMailPage(source, palette)}
          title={title}
          color={card}
          height={height}
          onHeight={follow}
          onLink={openMailLink}
          onEnd={() => setIsLoading(false)}
        />
      )}
      {isLoading && measured === 0 && <Loading size="small" color={colors.common.transparent} />}
    </View>
  );
});

const $body: ViewStyle = { width: '100%', overflow: 'hidden' };
