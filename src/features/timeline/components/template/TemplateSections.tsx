/*
 * Fills a sheet with titled sections of options, which it reads from the parameters of the Modal
 * route. SectionedSheetList finds the options of a section under `rows` and gets one function for
 * the head and one for an option. The options have no press handler here; they are only for
 * reading.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteParams } from '@/core/navigation/types';
import { Category } from '@/design/inputs/Category';
import { ModalSheet } from '@/design/lists/ModalSheet';
import { SectionedSheetList } from '@/design/lists/SectionedSheetList';
import { Divider } from '@/design/stackSheet/Divider';
import { $presets } from '@/design/text/presets';
import { typography } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ListMessageSection } from '../../logic/getTruncatedButtons';

type Row = ListMessageSection['rows'][number];

/** The sheet with the rows of a list message, or with all buttons of a message that has more than three. */
export default function TemplateSections() {
  // A route without parameters gives an empty list and the translated default title instead of an
  // error. The default of `sections` replaces undefined but not null, so callers have to pass an
  // array or leave it out.
  const { sections = [], title } = useRoute<RouteProp<RouteParams, 'Modal'>>().params ?? {};
  // Added to the padding of the list, so that the last row can scroll clear of the system's bottom
  // area: an inset of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  const { t } = useLocalization();
  return (
    <ModalSheet.Container>
      <ModalSheet.Header
        title={title || t.conversation.whatsAppTemplateOptionsPreview.title()}
        headerStyle={$header}
        titleStyle={$title}
      />
      <SectionedSheetList<ListMessageSection, Row>
        data={sections}
        childrenKey="rows"
        estimatedItemHeight={70}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
        // Several sections can have the same title.
        keyExtractor={(_, index) => `${index}`}
        renderHeader={({ item, index }) => <Head title={item.title} isFirst={index === 0} />}
        renderItem={({ item }) => <Option {...item} />}
      />
    </ModalSheet.Container>
  );
}

/**
 * The divider separates a section from the one before it, so the first has none. A section without
 * a title keeps its divider but takes no space for a heading.
 */
const Head = ({ title, isFirst }: { title?: string; isFirst: boolean }) => (
  <>
    {!isFirst && <Divider style={$divider} />}
    {!!title && <Category title={title} style={$head} titleStyle={$presets['Text xs']} />}
  </>
);

function Option({ title = '', description = '' }: Partial<Row>) {
  const color = useColours().ink;
  return (
    <View style={$row}>
      <Category
        title={title}
        description={description}
        titleStyle={[$presets.Body, $regular, { color }]}
        descriptionStyle={[$presets['Text sm'], $regular]}
        descriptionProps={{ numberOfLines: 3 }}
      />
    </View>
  );
}

/**
 * Comes after the preset in the style arrays, so its weight wins.
 */
const $regular = { fontWeight: typography.weights.regular };
const $header: ViewStyle = { height: 52, marginTop: 0, alignItems: 'center' };
/**
 * The preset is spread first; the weight and margins after it replace its own.
 */
const $title = { ...$presets.Body, fontWeight: typography.weights.semiBold, marginTop: 0, marginBottom: 0 };
const $divider: ViewStyle = { marginTop: 8 };
const $head: ViewStyle = { height: 38, paddingHorizontal: 16 };
const $row: ViewStyle = { paddingHorizontal: 16, paddingVertical: 10 };
