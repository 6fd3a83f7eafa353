import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { InboxRoute } from '../../logic/getInboxRoutes';
import { Conversations } from './Conversations';

/** The lists of the status tabs. One is made when it is first shown; then it stays, and keeps its place. */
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
/** Not `display: none`: a list without a height loses its place. In the browser it takes no focus either. */
const $hidden = { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle;
