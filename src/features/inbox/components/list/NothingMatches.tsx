/*
 * Renders the empty state of the inbox with a button below it that dispatches a filter payload to
 * the store. The texts come from the translations, while the status and the refresh callback come
 * from the caller. The refresh callback goes to the empty state only; the button has nothing to do
 * with it.
 */
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { store } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { EmptyIllustration } from '@/design/images/EmptyIllustration';
import { Text } from '@/design/text/Text';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ConversationStatusValue } from '@/model/conversation';
import { applyFilters, EMPTY_FILTERS_PAYLOAD } from '../../state/filters';

type Props = { status: ConversationStatusValue; refresh: () => unknown };

/** Shown when no conversation passes the filters. The usual "all done" would be wrong: there may be others. */
export function NothingMatches({ status, refresh }: Props) {
  const { t } = useLocalization();
  const { accent } = useColours();
  // `status` stands after the spread, so it wins over whatever the empty payload holds: the reset
  // clears the other filters and the user stays on the same status.
  const reset = withHaptic(() => store.dispatch(applyFilters({ ...EMPTY_FILTERS_PAYLOAD, status })));
  return (
    <View style={$column}>
      <EmptyState.Inbox
        title={t.inbox.newNoSearchResultsTitle()}
        description={t.inbox.newNoSearchResultsDescription()}
        Icon={EmptyIllustration}
        refresh={refresh}
        style={$texts}
      />
      <Press feedback="shrink" onPress={reset} hitSlop={MEDIUM_HIT_SLOP} style={$reset}>
        <Text preset="Body" weight="medium" text={t.inbox.filters.reset()} color={accent} />
      </Press>
    </View>
  );
}

const $column: ViewStyle = { flex: 1, alignItems: 'center' };
/**
 * Without growth and with a basis of its content, this block leaves the button directly below it.
 */
const $texts: ViewStyle = { flexGrow: 0, flexBasis: 'auto' };
const $reset: ViewStyle = { marginTop: 20 };
