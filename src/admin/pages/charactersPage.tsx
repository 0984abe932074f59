import { useState } from 'preact/hooks';
import { AdminSection, Pager, SearchBox } from '../kit/parts';
import { useAdminData, useSearch, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { type CharacterListing, CharactersTable } from '../panels/CharactersTable';
import { ProfessionInspectModal } from '../panels/ProfessionInspectModal';

interface CharactersAnswer {
  rows: CharacterListing[];
  total: number;
  page: number;
  limit: number;
}

export default function CharactersPage() {
  const [{ sort, dir, page }, setList] = useState({ sort: 'level', dir: 'desc' as 'asc' | 'desc', page: 1 });
  const { typed, search, type } = useSearch(() => setList((before) => ({ ...before, page: 1 })));
  const [inspected, setInspected] = useState<CharacterListing | null>(null);
  const { data, failed } = useAdminData<CharactersAnswer>(
    withQuery('/admin/api/characters', { page, search, sort, dir }),
  );
  const sortBy = (column: string) =>
    setList({ sort: column, dir: column === sort && dir === 'desc' ? 'asc' : 'desc', page: 1 });
  return (
    <AdminSection>
      <div class="toolbar">
        <SearchBox value={typed} placeholder={lookupAdminText('characters.searchPlaceholder')} onType={type} />
        <span class="hint">{lookupAdminText('characters.sortHint')}</span>
        {data && <Pager {...data} onPage={(wanted) => setList({ sort, dir, page: wanted })} />}
      </div>
      {failed ? (
        <p>{lookupAdminText('characters.loadFailed')}</p>
      ) : (
        data && (
          <CharactersTable rows={data.rows} sort={sort} dir={dir} onSort={sortBy} onInspectProfessions={setInspected} />
        )
      )}
      {inspected && (
        <ProfessionInspectModal
          key={inspected.id}
          characterId={inspected.id}
          characterName={inspected.name}
          onClose={() => setInspected(null)}
        />
      )}
    </AdminSection>
  );
}
