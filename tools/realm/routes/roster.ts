// A stored character as the start screens and strangers see him, without loading him into a world.
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { normalizeTalentAllocation } from '../../../src/game/content/classes/allocation';
import { classDefs } from '../../../src/game/content/classes/classDefs';
import { talentDefs } from '../../../src/game/content/classes/talentDefs';
import { delveDefAt, dungeonAtX } from '../../../src/game/content/instances/space';
import { selectWeaponSkin } from '../../../src/game/content/items/weaponSkins';
import { SECOND_PROFILE, secondClassName } from '../../../src/game/content/shared/profileClasses';
import { zoneAtOrNear } from '../../../src/game/content/zones/zoneDef';
import type { Character, PublicSheet } from '../../../src/game/session/api/records';
import { loadFields, TIMELESS } from '../../../src/game/sim/saving/keepers';
import { equipment } from '../../../src/game/sim/saving/keptGoods';
import { keptUnit } from '../../../src/game/sim/saving/keptUnit';
import { firstEquipment } from '../../../src/game/sim/world/population/players';
import { secondGameLandAt } from '../secondGame';
import { lookOf } from '../store/characterStore';
import type { CharacterRow } from '../store/characters';
import { recordIn } from '../store/storedJson';
import type { Services } from './services';

function landOf({ realms }: Services, { realm }: CharacterRow, saved: Record<string, unknown> | null) {
  const { pos, wayOut } = loadFields(keptUnit, saved ?? {}, TIMELESS);
  if (realms.named(realm)?.profile === SECOND_PROFILE) return secondGameLandAt(wayOut ?? pos);
  const door = pos && (delveDefAt(pos.x) ?? dungeonAtX(pos.x))?.doorPos;
  const { x, z } = door ?? pos ?? builtinWorld.playerStart;
  return zoneAtOrNear(builtinWorld.zones, x, z);
}

export async function rosterEntry(services: Services, character: CharacterRow): Promise<Character> {
  const { store, realms } = services;
  const { id, name, cls, level, realm, lastPlayedAt, playtimeSeconds } = character;
  const saved = recordIn(character.saved);
  const equipped: Character['equipped'] = equipment.load(saved?.equipment, TIMELESS) ?? firstEquipment(cls);
  const land = await landOf(services, character, saved);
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
    zoneId: land.id,
    ...(realms.named(realm)?.profile === SECOND_PROFILE && { zoneName: land.name }),
    online: realms.isInWorld(id),
    ...(character.mustRename === 1 && { mustRename: true }),
    lastPlayedAt,
    playtimeSeconds,
  };
}

/** Undefined also for a character of an account that is banned or deactivated. */
export async function publicSheetOf(services: Services, typed: string): Promise<PublicSheet | undefined> {
  const { store, realms } = services;
  const character = typed.includes('\0') ? undefined : store.characters.named(typed);
  if (!character?.inGoodStanding) return undefined;
  const { name, cls, level, realm } = character;
  const saved = recordIn(character.saved);
  const { spec } = normalizeTalentAllocation(cls, saved?.talents, level);
  const isSecond = realms.named(realm)?.profile === SECOND_PROFILE;
  return {
    name,
    class: cls,
    classLabel: isSecond ? secondClassName(cls) : classDefs[cls].name,
    spec: (!isSecond && talentDefs[cls].specs.find(({ id }) => id === spec)?.name) || '',
    level,
    guild: store.guilds.of(character.id)?.name ?? null,
    zone: (await landOf(services, character, saved)).name,
    skin: lookOf(character).skin,
    realm,
  };
}
