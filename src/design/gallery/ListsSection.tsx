/*
 * Shows the parts that lists are built from: drawer rows, a folder, labels, countries, a list with
 * headers, pieces of a modal sheet and a loading placeholder. The data is made up at module level,
 * so the list gets the same array on each render. Two small states make the folder and the refresh
 * respond; the other samples have fixed props.
 */
import type { LegendListRenderItemProps } from '@legendapp/list/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { icons } from '../icons/icons';
import { Category } from '../inputs/Category';
import { Drawer } from '../lists/Drawer';
import { ExpandableFolder } from '../lists/ExpandableFolder';
import { Label } from '../lists/Label';
import { ModalSheet } from '../lists/ModalSheet';
import { SectionedList } from '../lists/SectionedList';
import { ListMenuVariants } from '../quickActions/ListMenuVariants';
import { Menu } from '../quickActions/Menu';
import { Country } from '../select/Country';
import { SkeletonContainer } from '../shared/SkeletonContainer';
import { SkeletonRepeater } from '../shared/SkeletonRepeater';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { Sample } from './Sample';

/**
 * A row of the sectioned list. The cast in renderItem relies on it, so it has to match the objects
 * built in the rows below.
 */
type Person = { id: string; name: string };

/**
 * The position in the array sets the number of rows: 0 * 8 = 0 for Channels, 8 for Groups and 16
 * for People, so an empty section is shown too. Ids count from 0 and names from 1, as in "Groups0"
 * with the name "Groups 1". The title in front keeps ids apart between sections, which the list's
 * keys need.
 */
const sections = ['Channels', 'Groups', 'People'].map((title, place) => ({
  title,
  rows: Array.from({ length: place * 8 }, (_, index) => ({ id: `${title}${index}`, name: `${title} ${index + 1}` })),
}));

/**
 * Headers and rows pass through the same keyExtractor: rows have an id, headers have none and use
 * their title. Adding an id to the sections would change which branch they take. The list stands
 * in a View 320 high, because the gallery's scroll view gives its content no height limit of its
 * own.
 */
export function ListsSection() {
  // The drawer rows are laid on the card colour of the current theme instead of the gallery's
  // ground.
  const { card } = useColours();
  // Belongs to the "Templates" folder alone. The folder is told whether it is expanded and asks
  // for a change through onPress.
  const [isOpen, setIsOpen] = useState(false);
  // Counted in the sample's title, so that a refresh is visible although the data stays the same.
  // The handler is async, so it returns a promise, which is resolved as soon as the new count is
  // set.
  const [refreshes, setRefreshes] = useState(0);
  return (
    <>
      <Sample title="drawer rows" style={{ backgroundColor: card, paddingVertical: 8, borderRadius: 8 }}>
        <Drawer title="All conversations" Icon={icons.inbox} count={128} isSelected />
        <Drawer title="Unread" Icon={icons.mail} count={4} />
        <Drawer
          title="Support"
          Icon={icons.folder}
          variant="expandable"
          options={[{ title: 'Unread', count: 2 }, { title: 'Trash' }]}
        />
        <ExpandableFolder title="Templates" expanded={isOpen} onPress={() => setIsOpen(!isOpen)} />
      </Sample>
      <Sample title="labels and countries">
        <Label title="Newsletter" iconProps={{ color: colors.labels.green200 }} />
        <Label title="VIP" iconProps={{ color: colors.labels.orange200 }} variant={ListMenuVariants.SELECT} />
        <Country countryCode="gb" title="English" variant="select" checkbox={{ checked: true }} />
        <Country countryCode="at" title="Austria" type="phone" />
      </Sample>
      <Sample title={`sections, refreshed ${refreshes} times`}>
        <View style={{ height: 320 }}>
          <SectionedList
            data={sections}
            childrenKey="rows"
            keyExtractor={(item) => ('id' in item ? item.id : item.title)}
            renderHeader={({ item }) => <Category title={item.title} style={{ marginTop: 16 }} />}
            renderItem={({ item }: LegendListRenderItemProps<Person>) => <Menu title={item.name} />}
            onRefresh={async () => setRefreshes(refreshes + 1)}
          />
        </View>
      </Sample>
      <Sample title="parts of a modal sheet">
        <ModalSheet.Container style={{ height: 'auto' }}>
          <ModalSheet.Header title="Choose a label" />
          <ModalSheet.SearchBar />
        </ModalSheet.Container>
      </Sample>
      <Sample title="while a list loads">
        <SkeletonContainer style={{ padding: 16 }}>
          <SkeletonRepeater amount={2}>
            <View style={{ flexDirection: 'row', gap: 12, marginBottom: 16 }}>
              <View style={{ width: 32, height: 32, borderRadius: 16 }} />
              <View style={{ flex: 1, gap: 8 }}>
                <View style={{ width: '65%', height: 14, borderRadius: 4 }} />
                <View style={{ width: '30%', height: 14, borderRadius: 4 }} />
              </View>
            </View>
          </SkeletonRepeater>
        </SkeletonContainer>
      </Sample>
    </>
  );
}
