import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { EmptyWithAction } from '@/design/emptyState/EmptyWithAction';
import { useLocalization } from '@/i18n/useLocalization';
import { Calendar, Paper, Plane } from './illustrations';

declare module '@/design/emptyState/EmptyState' {
  interface EmptyStates {
    Drafts: ComponentType<DraftsEmptyProps>;
  }
}

export type DraftsEmptyProps = {
  type: 'DRAFTS' | 'PLANNED' | 'SENT';
  /** In place of beginning a conversation. */
  onCtaPress?: () => void;
};

const views = {
  DRAFTS: { texts: 'drafts', Icon: Paper },
  PLANNED: { texts: 'scheduled', Icon: Calendar },
  SENT: { texts: 'sent', Icon: Plane },
} as const;

/** Tells what a tab of the drafts is for and leads to a new message. */
EmptyState.Drafts = function DraftsEmpty({ type, onCtaPress = () => openBottomSheet('CreateConversation') }) {
  const { t } = useLocalization();
  const { texts, Icon } = views[type];
  const { title, description, cta } = t.drafts.emptyStates[texts];
  return (
    <EmptyWithAction
      Icon={Icon}
      title={title()}
      description={description()}
      action={cta()}
      onPress={onCtaPress}
      contentStyle={$texts}
    />
  );
};

const $texts: ViewStyle = { marginTop: 0, paddingVertical: 12 };
