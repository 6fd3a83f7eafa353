import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { InboxRoute } from '../../logic/getInboxRoutes';
import { Conversations } from './Conversations';

/**
 * The lists of the status tabs. A list mounts when its tab first shows; then it stays mounted to keep its scroll
 * offset.
 */
export function TabScenes({ routes, index }: { routes: InboxRoute[]; index: number }) {
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  return (
    <View style={$fill}>
      {routes.map(
        ({ key }, position) =>
          opened.includes(position) && (
            <View key={key} aria-hidden={position !== index} style={[$scene, position !== index && $hidden]}>
              <Conversations status={key} isInSight={position === index} />
            </View>
          ),
      )}
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
const $scene: ViewStyle = { ...StyleSheet.absoluteFill };
/** Not `display: none`: a list without a height loses its scroll offset. `visibility` keeps the browser's focus out. */
const $hidden = { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle;
