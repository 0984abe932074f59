// Deeds of the reliquary: he owns all but the last of what a page, a shelf or a rank asks for.
import type { GrantedDeedId } from '../../../src/game/content/deeds/deed';
import {
  collectionCompletion,
  countedPages,
  curatorRankFor,
  ownsRelic,
  type Relic,
  type RelicCollection,
  relicPagesById,
  TOP_CURATOR_RANK,
} from '../../../src/game/content/deeds/relics';
import { noteRelic, ownershipOf } from '../../../src/game/sim/deeds/reliquary';
import { addItem } from '../../../src/game/sim/items/bags';
import { grantDeed, markVisited } from '../../../src/game/sim/quests/deeds';
import { addMob, run } from '../../../src/game/sim/world/testWorld';
import { type Attempt, corpse, type Hero, hero, strikeDown } from './attempt';

const REINS = 'reins_';

/** Through the same doors as in play; what the bags can't hold is thrown away again, but for his mounts. */
export function receive({ world: { ctx }, pid, record }: Hero, { kind, id }: Relic): void {
  if (kind === 'mark') markVisited(ctx, pid, id);
  else if (kind === 'title') grantDeed(ctx, record, id);
  else if (kind === 'weapon_skin') {
    record.accountCosmetics.weaponSkinIds.push(id);
    noteRelic(ctx, pid, kind, id);
  } else {
    addItem(ctx, pid, kind === 'mount' ? REINS + id : id);
    record.inventory = record.inventory.filter(({ itemId }) => itemId.startsWith(REINS));
  }
}

function lastFind(relics: readonly Relic[], isNext: (hero: Hero) => boolean = () => false): Attempt {
  const me = hero();
  const { world, pid, record } = me;
  const last = relics.findLast(({ kind, id }) => kind === 'item' || id.startsWith('slain:'));
  if (!last) throw new Error('nothing that a fight could bring');
  // What his level alone has earned him comes first.
  run(world, 0.1);
  for (const relic of relics) {
    if (relic === last || ownsRelic(ownershipOf(record), relic)) continue;
    if (relic.kind === last.kind && relic.id === last.id) continue;
    if (isNext(me)) break;
    receive(me, relic);
  }
  run(world, 0.1);
  if (last.kind === 'mark') {
    const rare = addMob(world, last.id.slice('slain:'.length), { x: 0, z: 2 });
    return { world, pid, earn: () => strikeDown(world, pid, rare) };
  }
  const { id } = corpse(world, pid, [last.id]);
  return { world, pid, earn: () => world.lootCorpse(id) };
}

const relicsOf = (pages: readonly RelicCollection[]): Relic[] => pages.flatMap(({ relics }) => relics);

/** The next relic of any kind makes him one. */
function isAlmostCurator({ record }: Hero): boolean {
  const { owned, total } = collectionCompletion(ownershipOf(record));
  return curatorRankFor({ owned: owned + 1, total }) >= TOP_CURATOR_RANK;
}

type CollectionDeed = Extract<GrantedDeedId, `col_${string}`>;
export const collectionDeeds: Record<CollectionDeed, () => Attempt> = {
  col_page_crypt: () => lastFind(relicPagesById.hollow_crypt_heroic.relics),
  col_page_raid: () => lastFind(relicPagesById.nythraxis_boss_arena.relics),
  col_page_rares: () => lastFind(relicPagesById.rare_kills.relics),
  col_curator: () => lastFind(relicsOf(countedPages), isAlmostCurator),
  col_reliquary_conquerors: () => lastFind(relicsOf(countedPages.filter(({ shelf }) => shelf === 'conquerors'))),
  col_reliquary_complete: () => lastFind(relicsOf(countedPages)),
};
