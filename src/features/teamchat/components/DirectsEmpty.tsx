/*
 * Registers the `Directs` variant on the shared `EmptyState` object as a side effect of being
 * imported, so the import has to run before that variant is rendered. Its button opens the sheet
 * for a new message.
 */
import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { EmptyWithAction } from '@/design/emptyState/EmptyWithAction';
import { useLocalization } from '@/i18n/useLocalization';
import { DirectsIllustration } from './DirectsIllustration';

/**
 * Merges the new key into the interface, without which the assignment below would not type-check.
 */
declare module '@/design/emptyState/EmptyState' {
  interface EmptyStates {
    Directs: ComponentType;
  }
}

/**
 * Created once for the module, so the handler stays the same between renders.
 */
const writeMessage = withHaptic(() => openBottomSheet('NewMessage'));

/** Shown while there are no direct chats, with a button that starts one. */
EmptyState.Directs = function DirectsEmpty() {
  const { title, description, action } = useLocalization().t.teamchat.directs.empty;
  return (
    <EmptyWithAction
      Icon={DirectsIllustration}
      title={title()}
      description={description()}
      action={action()}
      onPress={writeMessage}
      contentStyle={$texts}
    />
  );
};

const $texts: ViewStyle = { marginTop: 20, paddingBottom: 32 };
