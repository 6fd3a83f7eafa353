import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { getStampPlace } from './bubble';
import { DeliveryStamp, type DeliveryStampProps, getStampSpace } from './DeliveryStamp';
import { MessageContent } from './MessageContent';

type Props = Omit<ComponentProps<typeof MessageContent>, 'endSpace'> & { stamp?: DeliveryStampProps };

/** The text of a bubble, with the time and the delivery status at the end of its last line. */
export function StampedContent({ stamp, ...content }: Props) {
  return (
    <>
      <MessageContent {...content} endSpace={stamp ? getStampSpace(stamp.status) : 0} />
      {stamp && (
        <View style={getStampPlace(content.footer || content.title || '')}>
          <DeliveryStamp {...stamp} />
        </View>
      )}
    </>
  );
}
