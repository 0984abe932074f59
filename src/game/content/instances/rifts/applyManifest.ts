/*
 * Dresses a finished floor in what the manifest says of it, matched by floor index. Common
 * creatures take the manifest's ids in turn, the boss takes its template and name, and a breather
 * floor then loses some of the common ones. The result is a new object, and the floor passed in is
 * never written to, so callers may keep and share it.
 */
import type { RiftFloor, RiftSpawn } from './riftFloor';
import type { RiftManifest } from './riftManifest';
import { riftTrashIds } from './riftMobs';
import { riftRandom } from './riftPlan';
import { rollRiftStyle } from './riftStyle';
import { riftThemeOf } from './riftThemes';

const STYLE_SALT = 41216;
/** On a floor to breathe on, each fourth of its creatures stays away. */
const BREATHER = 4;

/** The same walls and works, with other colours, creatures and names. */
export function applyManifestToFloor(floor: RiftFloor, manifest: RiftManifest): RiftFloor {
  const { floorIndex, isBoss, authored, seed } = floor;
  const row = manifest.floors.find((each) => each.floorIndex === floorIndex);
  if (!row || authored) return isBoss ? { ...floor, name: manifest.title } : floor;
  const theme = riftThemeOf(row.themeId);
  if (!theme) return floor;
  const isCommon = ({ boss, miniboss }: RiftSpawn) => !boss && !miniboss;
  const trash = row.monsterIds.filter((id) => riftTrashIds.includes(id));
  let next = 0;
  let spawns = floor.spawns.map((spawn): RiftSpawn => {
    if (spawn.boss) return { ...spawn, templateId: manifest.boss.templateId, name: manifest.boss.name };
    // The index moves on only for common creatures, so minibosses don't disturb the turn: two ids
    // simply alternate.
    return isCommon(spawn) && trash.length > 0 ? { ...spawn, templateId: trash[next++ % trash.length] } : spawn;
  });
  if (row.pacing === 'breather' && !isBoss) {
    let common = 0;
    // The count skips bosses and minibosses, which always stay. Of nine common creatures the
    // fourth and eighth go.
    spawns = spawns.filter((spawn) => !isCommon(spawn) || ++common % BREATHER !== 0);
  }
  const style = rollRiftStyle(riftRandom(seed, STYLE_SALT + 97 * floorIndex), theme);
  return {
    ...floor,
    name: isBoss ? manifest.title : `${manifest.title}: ${theme.name} Depth ${floorIndex + 1}`,
    themeName: theme.name,
    themeId: theme.id,
    spawns,
    style,
    layout: floor.layout.rooms ? floor.layout : { ...floor.layout, daisRaised: style.daisRaised },
  };
}
