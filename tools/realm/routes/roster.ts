// A stored character as the start screens and strangers see him, without loading him into a world.
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { normalizeTalentAllocation } from '../../../src/game/content/classes/allocation';
import { classDefs } from '../../../src/game/content/classes/classDefs';
import { talentDefs } from '../../../src/game/content/classes/talentDefs';
import { selectWeaponSkin } from '../../../src/game/content/items/weaponSkins';
import { zoneAtOrNear } from '../../../src/game/content/zones/zoneDef';
import type { Character, PublicSheet } from '../../../src/game/session/api/records';
import { loadFields, TIMELESS } from '../../../src/game/sim/saving/keepers';
import { equipment } from '../../../src/game/sim/saving/keptGoods';
import { keptUnit } from '../../../src/game/sim/saving/keptUnit';
import { firstEquipment } from '../../../src/game/sim/world/players';
import { lookOf } from '../store/characterStore';
import type { CharacterRow } from '../store/characters';
import { recordIn } from '../store/storedJson';
import type { Services } from './services';

function zoneOf(saved: Record<string, unknown> | null) {
  const { x, z } = loadFields(keptUnit, saved ?? {}, TIMELESS).pos ?? builtinWorld.playerStart;
  return zoneAtOrNear(builtinWorld.zones, x, z);
}

export function rosterEntry({ store, live }: Services, character: CharacterRow): Character {
  const { id, name, cls, level, realm, lastPlayedAt, playtimeSeconds } = character;
  const saved = recordIn(character.saved);
  const equipped: Character['equipped'] = equipment.load(saved?.equipment, TIMELESS) ?? firstEquipment(cls);
  const skinCatalog = saved?.skinCatalog === 'mech' ? 'mech' : 'class';
  const { weaponSkinLoadout } = store.accounts.cosmeticsOf(character.accountId);
  return {
    id,
    name,
    class: cls,
    level,
    realm,
    ...lookOf(character),
    skinCatalog,
    equipped,
    weaponSkinId: selectWeaponSkin(cls, equipped.mainhand, weaponSkinLoadout, skinCatalog),
    zoneId: zoneOf(saved).id,
    online: live.isInWorld(id),
    ...(character.mustRename === 1 && { mustRename: true }),
    lastPlayedAt,
    playtimeSeconds,
  };
}

/** Undefined also for a character of an account that is banned or deactivated. */
export function publicSheetOf({ store }: Services, typed: string): PublicSheet | undefined {
  const character = typed.includes('\0') ? undefined : store.characters.named(typed);
  if (!character?.inGoodStanding) return undefined;
  const { name, cls, level, realm } = character;
  const saved = recordIn(character.saved);
  const { spec } = normalizeTalentAllocation(cls, saved?.talents, level);
  return {
    name,
    class: cls,
    classLabel: classDefs[cls].name,
    spec: talentDefs[cls].specs.find(({ id }) => id === spec)?.name ?? '',
    level,
    guild: store.guilds.of(character.id)?.name ?? null,
    zone: zoneOf(saved).name,
    skin: lookOf(character).skin,
    realm,
  };
}
