import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { useColours } from '@/design/theme/useColours';
import { openLinkActions } from '../../actions/openLinkActions';
import { findLinks } from '../../logic/findLinks';
import { LinkText } from './LinkText';

type Props = {
  /** An element with the prop `text`, whose links become pressable. */
  children: ReactElement<{ text?: ReactNode }>;
  /** "teamchat" shows links in the accent colour, "default" in that of the text. All are underlined. */
  variant?: 'default' | 'teamchat';
};

/** Each link is an element of its own. Without a limit a mail that consists of links would freeze the app. */
const MOST_LINKS = 1000;

/** Makes the web and e-mail addresses in a text pressable. */
export function LinkHandler({ children, variant }: Props) {
  const { accent: color } = useColours();
  const { text } = children.props;
  if (typeof text !== 'string') return children;

  const links = findLinks(text).slice(0, MOST_LINKS);
  if (links.length === 0) return children;

  const $link = [$underlined, variant === 'teamchat' && { color }];
  const parts = links.flatMap(({ url, index, lastIndex }, place) => [
    text.slice(links[place - 1]?.lastIndex ?? 0, index),
    <LinkText
      key={index}
      text={text.slice(index, lastIndex)}
      style={$link}
      onPress={() => void openInAppBrowser(url)}
      onLongPress={() => openLinkActions(url)}
    />,
  ]);
  return cloneElement(children, { text: [...parts, text.slice(links.at(-1)?.lastIndex)] });
}

const $underlined: TextStyle = { textDecorationLine: 'underline' };
