import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';
import { BUBBLE_PADDING } from './bubble';
import { DeliveryStamp, type DeliveryStampProps, getStampSpace } from './DeliveryStamp';
import { MessageContent } from './MessageContent';

type Props = Omit<ComponentProps<typeof MessageContent>, 'endSpace'> & { stamp: DeliveryStampProps };

/** The text of a bubble, with the time and the delivery status at the end of its last line. */
export function StampedContent({ stamp, ...content }: Props) {
  const hasStamp = Boolean(stamp.timestamp);
  return (
    <>
      <MessageContent {...content} endSpace={hasStamp ? getStampSpace(stamp.status) : 0} />
      {hasStamp && (
        <View style={$stamp}>
          <DeliveryStamp {...stamp} />
        </View>
      )}
    </>
  );
}

const $stamp: ViewStyle = { position: 'absolute', right: BUBBLE_PADDING, bottom: 6 };
