import { useState } from 'react';
import { View } from 'react-native';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { Icon } from '../icons/Icon';
import { Animations } from '../motion/Animations';
import { Chip } from '../shared/Chip';
import { Sample } from './Sample';

const { Rotation, ...wrappers } = Animations;

export function MotionSection() {
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <CorvalineButton label={isShown ? 'Take away' : 'Bring back'} onPressed={() => setIsShown(!isShown)} />
      <View style={{ height: 24 }} />
      {Object.entries(wrappers).map(([name, Wrapper]) => (
        <Sample key={name} title={name} row style={{ height: 24 }}>
          {isShown &&
            [0, 1, 2].map((index) => (
              <Wrapper key={index} index={index}>
                <Chip title={name} />
              </Wrapper>
            ))}
        </Sample>
      ))}
      <Sample title="Rotation" row>
        <Rotation isActive={!isShown} angle={-90}>
          <Icon name="chevronDown" />
        </Rotation>
      </Sample>
    </>
  );
}
