/*
 * Plays the entrance and rotation animations on demand. One flag drives the three samples, and the
 * button at the top flips it.
 */
import { useState } from 'react';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { Icon } from '../icons/Icon';
import { Animations } from '../motion/Animations';
import { ZoomEntrance } from '../motion/ZoomEntrance';
import { Chip } from '../shared/Chip';
import { Sample } from './Sample';

/**
 * Hiding removes the chips from the tree, so showing them mounts the animations afresh. The fixed
 * height of 24 keeps the samples below in place meanwhile.
 */
export function MotionSection() {
  // Starts as true, so the chips are there at first and the rotation, which gets the opposite
  // value, starts inactive.
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <CorvalineButton label={isShown ? 'Hide' : 'Show'} onPressed={() => setIsShown(!isShown)} />
      <Sample title="slide" row style={{ height: 24 }}>
        {isShown && (
          <Animations.SlideVertical>
            <Chip title="Slide" />
          </Animations.SlideVertical>
        )}
      </Sample>
      <Sample title="zoom" row style={{ height: 24 }}>
        {isShown && (
          <ZoomEntrance>
            <Chip title="Zoom" />
          </ZoomEntrance>
        )}
      </Sample>
      <Sample title="rotation" row>
        <Animations.Rotation isActive={!isShown}>
          <Icon name="chevronDown" />
        </Animations.Rotation>
      </Sample>
    </>
  );
}
