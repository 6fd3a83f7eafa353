import { Fragment, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { LinkHandler } from '@/features/timeline/components/links/LinkHandler';
import { getParagraphs, type ProsemirrorNode } from '@/model/richText';
import { getFieldTitle, getTemplateFormVariableKey } from '../logic/templateForm';

type Props = {
  document?: ProsemirrorNode | null;
  weight?: 'regular' | 'semiBold';
  renderField: (key: string, title: string) => ReactNode;
};

/** The text of a template, with a text field for each variable. */
export function TemplateDocument({ document, weight = 'regular', renderField }: Props) {
  return (
    <View style={$document}>
      {getParagraphs(document).map((nodes, paragraphIndex) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a template's text never changes
        <View key={paragraphIndex} style={$paragraph}>
          {nodes.map((node, nodeIndex) => {
            const key = getTemplateFormVariableKey(node, nodeIndex, paragraphIndex);
            // biome-ignore lint/suspicious/noArrayIndexKey: a template's text never changes
            if (!key) return <Words key={nodeIndex} text={node.text ?? ''} weight={weight} />;
            return <Fragment key={key}>{renderField(key, getFieldTitle(node))}</Fragment>;
          })}
        </View>
      ))}
    </View>
  );
}

/** Renders each word on its own: a line can then break between words, with text fields between them. */
function Words({ text, weight }: { text: string; weight: 'regular' | 'semiBold' }) {
  const color = useColours().ink;
  return (text.match(/\s+|\S+\s*/g) ?? []).map((word, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a template's text never changes
    <LinkHandler key={index} variant="teamchat">
      <Text
        preset="Body mb"
        weight={weight}
        text={word.trimEnd()}
        color={color}
        style={{ maxWidth: '100%', marginRight: /\s$/.test(word) ? SPACE : 0 }}
      />
    </LinkHandler>
  ));
}

const SPACE = 4;
const $document: ViewStyle = { gap: 4 };
const $paragraph: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  rowGap: 2,
  minHeight: 12,
};
