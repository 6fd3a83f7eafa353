/*
 * Shows 2,000 fixed rows of equal height in a recycling list, without state or requests. Each text
 * has the test id "ROW", by which the measurements find it.
 */
import { LegendList } from '@legendapp/list/react-native';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

/**
 * The number makes each text unique, so `keyExtractor` can use it as key.
 */
const rows = Array.from({ length: 2000 }, (_, index) => `Row ${index + 1}`);

/** The simplest possible list. The app is measured in comparison with it. */
function BareList() {
  return (
    <View style={{ flex: 1 }}>
      <LegendList
        recycleItems
        estimatedItemSize={72}
        data={rows}
        keyExtractor={(row) => row}
        style={{ flex: 1 }}
        renderItem={({ item }) => (
          <View style={{ height: 72, justifyContent: 'center', paddingHorizontal: 16 }}>
            <Text testID="ROW">{item}</Text>
          </View>
        )}
      />
    </View>
  );
}

registerRootComponent(BareList);
