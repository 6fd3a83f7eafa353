/*
 * Shows the parts of a composer, with a text field and a send button that work together through
 * one state. Typing enables the button, and sending only empties the field, which disables it
 * again.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { View } from 'react-native';
import { ComposerInput } from '../composer/ComposerInput';
import { ControllerAction } from '../composer/ControllerAction';
import { CONTROLLER_ICONS } from '../composer/controllerIcons';
import { Dismissible } from '../composer/Dismissible';
import { Send } from '../composer/Send';
import { Images } from '../images/Images';
import { Sample } from './Sample';

export function ComposerSection() {
  // The button looks at the trimmed text, so three spaces leave it disabled although the field
  // keeps them. `onChangeText` and `onPress` both write here.
  const [text, setText] = useState('');
  return (
    <>
      <Sample title="text field and send button" style={{ flexDirection: 'row', alignItems: 'flex-end', gap: 12 }}>
        <View style={{ flex: 1 }}>
          <ComposerInput placeholder="Write a message" value={text} onChangeText={setText} />
        </View>
        <Send disabled={!text.trim()} onPress={() => setText('')} style={{ marginBottom: 4 }} />
      </Sample>
      <Sample title="buttons" row>
        {Object.entries(CONTROLLER_ICONS).map(([name, Icon]) => (
          <ControllerAction key={name} Icon={Icon} label={name} />
        ))}
      </Sample>
      <Sample title="chosen file" row>
        <Dismissible>
          <Image source={Images.mailIcon} style={{ width: 56, height: 56 }} />
        </Dismissible>
      </Sample>
    </>
  );
}
