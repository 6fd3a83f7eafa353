import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { Modal } from '@/model/modal';
import type { SearchResults } from '@/model/search';
import { dismissKeyboard } from '@/platform/keyboard';
import { getMatchTitle } from '../../logic/getMatchTitle';
import { SearchCellParts as Parts } from './SearchCellParts';
import { SearchRow } from './SearchRow';

export const CSContact = deepMemo(function CSContact({ contact }: { contact: SearchResults['CS_CONTACT'] }) {
  const { id, conversationName, firstName, lastName, match } = contact;
  const { t } = useLocalization();
  const open = () => {
    haptic.medium();
    dismissKeyboard();
    openBottomSheet('Modal', { modalType: Modal.CreateConversation, contactId: id });
  };
  return (
    <SearchRow
      Avatar={<Parts.User firstName={firstName} lastName={lastName} />}
      Name={<Parts.Name name={conversationName} />}
      onPress={open}
    >
      {match ? <Parts.Message message={getMatchTitle(match, t)} /> : <Parts.Type title={t.searchTabs.contact()} />}
    </SearchRow>
  );
});
