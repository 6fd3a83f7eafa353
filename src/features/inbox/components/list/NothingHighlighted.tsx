import { EmptyState } from '@/design/emptyState/EmptyState';
import { EmptyIllustration } from '@/design/images/EmptyIllustration';
import { useOwnTexts } from '@/i18n/ownTexts';

const titles = {
  de: 'Keine hervorgehobenen Unterhaltungen',
  en: 'No highlighted conversations',
  fr: 'Aucune conversation mise en avant',
  es: 'No hay conversaciones destacadas',
  it: 'Nessuna conversazione evidenziata',
  pt: 'Não há conversas em destaque',
};

/** Shown when no conversation is highlighted. The usual "all done" would be wrong: there may be many others. */
export function NothingHighlighted({ refresh }: { refresh: () => unknown }) {
  const title = useOwnTexts(titles);
  return <EmptyState.Inbox title={title} description="" Icon={EmptyIllustration} refresh={refresh} />;
}
