import { RestApi } from '@/core/api/RestApi';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import type { SearchResults } from '@/model/search';
import { useOpenEntry } from '../../hooks/useOpenEntry';
import { SearchCellParts as Parts } from './SearchCellParts';
import { SearchRow } from './SearchRow';

export const CSNote = deepMemo(function CSNote({ note }: { note: SearchResults['CS_NOTE'] }) {
  const { payload, timestamp } = note;
  const { t } = useLocalization();
  const { open, isLoading } = useOpenEntry(note, RestApi.getNotePageIndex);
  return (
    <SearchRow
      Avatar={<Parts.CSAvatar variant="CS_NOTE" />}
      Name={<Parts.Name name={payload} />}
      isLoading={isLoading}
      onPress={open}
    >
      <Parts.Type title={t.conversation.note()} />
      <Parts.Timestamp date={timestamp} />
    </SearchRow>
  );
});
