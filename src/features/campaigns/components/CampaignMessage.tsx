/*
 * Builds a preview of a campaign's message from the components that also draw templates and chat
 * bubbles. The header, the body and the footer share one box, and the buttons follow below it. The
 * header is either a file or a text, and it is left out if the template has none.
 */
import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { Media } from '@/features/templates/components/Media';
import { TemplateDocument } from '@/features/templates/components/TemplateDocument';
import { useBubbleWidth } from '@/features/timeline/components/items/useBubbleWidth';
import { Container } from '@/features/timeline/components/template/Container';
import { TemplateButtons } from '@/features/timeline/components/template/TemplateButtons';
import type { MessageTemplate, TemplateButton } from '@/model/template';
import { populatedWithCampaignVariableValues } from '../logic/populatedWithCampaignVariableValues';

/**
 * Chosen by the kind of header and not read from the file, so a PNG image is passed on as
 * 'image/jpeg' too.
 */
const contentTypes = { IMAGE: 'image/jpeg', VIDEO: 'video/mp4', DOCUMENT: 'application/pdf' };

type Props = {
  template: MessageTemplate;
  /** The file in the header. Without it the template's example file is shown. */
  fileUrl?: string;
  /**
   * Fill the variables of the body only. A text header shows its fields as their titles, such as
   * "<name>".
   */
  values: string[];
  buttons: TemplateButton[];
};

/** Shows the message as the recipients will get it. */
export const CampaignMessage = deepMemo(function CampaignMessage({ template, fileUrl, values, buttons }: Props) {
  const { hint } = useColours();
  // As wide as in the recipients' chats.
  const width = useBubbleWidth();
  const { header, footer } = template;
  // `||` makes an empty `fileUrl` fall back to the example as well. If there is neither, `Media`
  // gets no file. The address also serves as the file's id, so another file has another id.
  const uri = fileUrl || header?.exampleFile?.fileUrl;
  return (
    <View style={[$column, { width }]}>
      <Container style={$box}>
        {header && header.type !== 'TEXT' && (
          <Media
            type={header.type}
            file={
              uri ? { id: uri, name: 'template_header_attachment', type: contentTypes[header.type], uri } : undefined
            }
            isMissing={false}
          />
        )}
        {header?.type === 'TEXT' && (
          <TemplateDocument
            document={header.headerDocument}
            weight="semiBold"
            renderField={(_, title) => <Text preset="Body mb" weight="semiBold" text={`<${title}>`} />}
          />
        )}
        <TemplateDocument
          document={{ type: 'doc', content: populatedWithCampaignVariableValues(template, values) }}
          renderField={() => null}
        />
        {!!footer && <Text preset="Text xs" weight="medium" text={footer} color={hint} />}
      </Container>
      <TemplateButtons buttons={buttons} />
    </View>
  );
});

/**
 * Keeps the bubble inside its parent where that is narrower than the width used in chats.
 */
const $column: ViewStyle = { maxWidth: '100%', gap: 8 };
const $box: ViewStyle = { padding: 12, gap: 12 };
