import { useState } from 'preact/hooks';
import { AdminSection, Pager, SearchBox } from '../kit/parts';
import { useListing } from '../kit/useListing';
import { lookupAdminText } from '../language/adminText';
import { type CharacterListing, CharactersTable } from '../panels/CharactersTable';
import { ProfessionInspectModal } from '../panels/ProfessionInspectModal';

export default function CharactersPage() {
  const { data, failed, sort, dir, sortBy, turnTo, typed, type } = useListing<CharacterListing>(
    '/admin/api/characters',
    'level',
  );
  const [inspected, setInspected] = useState<CharacterListing | null>(null);
  return (
    <AdminSection>
      <div class="toolbar">
        <SearchBox value={typed} placeholder={lookupAdminText('characters.searchPlaceholder')} onType={type} />
        <span class="hint">{lookupAdminText('characters.sortHint')}</span>
        {data && <Pager {...data} onPage={turnTo} />}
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
