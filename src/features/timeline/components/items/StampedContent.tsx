import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { getStampPlace } from './bubble';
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
        <View style={getStampPlace(content.footer || content.title || '')}>
          <DeliveryStamp {...stamp} />
        </View>
      )}
    </>
  );
}
