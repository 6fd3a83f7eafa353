import { RestApi } from '@/core/api/RestApi';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import type { SearchResults } from '@/model/search';
import { useOpenEntry } from '../../hooks/useOpenEntry';
import { SearchCellParts as Parts } from './SearchCellParts';
import { SearchRow } from './SearchRow';

export const CSAttachment = deepMemo(function CSAttachment({
  attachment,
}: {
  attachment: SearchResults['CS_ATTACHMENT'];
}) {
  const { fileName, contentType, sentAt } = attachment;
  const { t } = useLocalization();
  const { open, isLoading } = useOpenEntry(attachment, RestApi.getMessagePageIndex);
  return (
    <SearchRow
      Avatar={<Parts.CSAvatar variant="CS_ATTACHMENT" contentType={contentType} />}
      Name={<Parts.Name name={fileName} />}
      isLoading={isLoading}
      onPress={open}
    >
      <Parts.Type title={t.conversation.attachment()} />
      <Parts.Timestamp date={sentAt} />
    </SearchRow>
  );
});
