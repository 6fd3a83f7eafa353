/*
 * Attaches a `Drafts` component to the shared `EmptyState` object when this module is loaded. It
 * exports nothing, so whoever renders `EmptyState.Drafts` must import the module for that effect
 * first.
 */
import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { EmptyWithAction } from '@/design/emptyState/EmptyWithAction';
import { useLocalization } from '@/i18n/useLocalization';
import { Calendar, Paper, Plane } from './illustrations';

/**
 * Only tells the compiler about the new member; the assignment below creates it at run time, and
 * both must stay.
 */
declare module '@/design/emptyState/EmptyState' {
  interface EmptyStates {
    Drafts: ComponentType<DraftsEmptyProps>;
  }
}

type DraftsEmptyProps = {
  type: 'DRAFTS' | 'PLANNED' | 'SENT';
};

/**
 * The tab's type and the key of its texts differ: 'PLANNED' reads the texts under `scheduled`. `as
 * const` keeps those keys literal, so that they can index the translations.
 */
const views = {
  DRAFTS: { texts: 'drafts', Icon: Paper },
  PLANNED: { texts: 'scheduled', Icon: Calendar },
  SENT: { texts: 'sent', Icon: Plane },
} as const;

/** The empty state of a tab of the drafts, with a button for a new message. */
EmptyState.Drafts = function DraftsEmpty({ type }) {
  const { t } = useLocalization();
  const { texts, Icon } = views[type];
  const { title, description, cta } = t.drafts.emptyStates[texts];
  return (
    <EmptyWithAction
      Icon={Icon}
      title={title()}
      description={description()}
      action={cta()}
      onPress={() => openBottomSheet('CreateConversation')}
      contentStyle={$texts}
    />
  );
};

const $texts: ViewStyle = { marginTop: 0, paddingVertical: 12 };
