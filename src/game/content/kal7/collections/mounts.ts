// The mounts of KAL7. Each is ridden in the shape of a classic one, and seen in its sanctuary as the creature it is
// named after.
import { albumOf } from './album';
import { KAL7_GRADE_KEYS, type Kal7GradeKey } from './grades';

export interface Kal7MountDef {
  readonly id: string;
  readonly grade: number;
  readonly gradeKey: Kal7GradeKey;
  readonly name: string;
  readonly stats: {
    readonly moveSpeedBps: number;
    readonly basicAttackSpeedBps: number;
    readonly physicalDefense: number;
    readonly magicDefense: number;
  };
  readonly visualKey: string;
  readonly classicMountKey: string;
  readonly classicMountItemId: string;
}

/** How many of the list belong to each grade, from the first on. */
const GRADE_SIZES = [20, 20, 20, 10, 10, 5];

/** Id, the body it is shown with, the classic mount it is ridden as. */
const ROWS = `
meadow-courser mob_stable_horse valorsteed
moss-boar mob_boar grag_bear
brook-stag mob_stag valorsteed
gray-wolf mob_wolf grag_bear
dun-packhorse mob_stable_horse valorsteed
birch-doe mob_veiled_doe valorsteed
red-maned-pony mob_stable_horse valorsteed
lowland-elk mob_stag valorsteed
field-lynx mob_fox grag_bear
tawny-mastiff mob_wolf grag_bear
dune-jackal mob_fox grag_bear
reed-puma mob_wolf grag_bear
clay-ox mob_bull grag_bear
valley-buffalo mob_bull grag_bear
shaggy-yak mob_alpaca grag_bear
creek-lizard mob_raptor drakemaw_raptor
shellback-tortoise mob_crab stalkglider_snail
plains-ostrich mob_raptor thunderstrut_gobbler
dusk-emu mob_raptor thunderstrut_gobbler
copper-ant-carrier mob_spider stalkglider_snail
mist-moose mob_veiled_stag valorsteed
leaf-panther mob_wolf grag_bear
turf-rhino mob_boar grag_bear
valley-monitor mob_spearjaw drakemaw_raptor
granite-ibex mob_alpaca valorsteed
silver-dapple-mare mob_stable_horse valorsteed
marsh-stag mob_stag valorsteed
snow-mane-lion mob_yeti grag_bear
ember-fox mob_fox grag_bear
striped-hyena mob_wolf grag_bear
iron-tusk-boar mob_boar grag_bear
cedar-bear mob_bear grag_bear
swamp-hippo mob_murloc shadowjump_toad
thorn-iguana mob_spearjaw drakemaw_raptor
dryland-crocodile mob_spearjaw drakemaw_raptor
horned-cassowary mob_raptor thunderstrut_gobbler
bronze-raptor mob_raptor drakemaw_raptor
amber-scarab mob_crab stalkglider_snail
dune-scorpion mob_crab stalkglider_snail
root-golem mob_treant terrorspark_groundshaker
amber-bear mob_bear grag_bear
sunset-tiger mob_wolf grag_bear
root-drake mob_dragonkin_whelp drakemaw_raptor
hill-griffin mob_gravewing stormfeather_griffin
obsidian-zebra mob_stable_horse valorsteed
stormhorn-ram mob_alpaca valorsteed
dusk-elk mob_veiled_stag valorsteed
frost-warg mob_wolf grag_bear
basalt-rhino mob_boar grag_bear
tundra-mammoth mob_bull grag_bear
crystal-ankylosaur mob_crab terrorspark_groundshaker
ember-salamander mob_emberkin shadowjump_toad
thunder-komodo mob_spearjaw drakemaw_raptor
moon-crocodile mob_spearjaw drakemaw_raptor
razorbeak-strider mob_raptor thunderstrut_gobbler
plume-raptor mob_raptor drakemaw_raptor
glass-mantis mob_spider stalkglider_snail
thunder-beetle mob_crab stalkglider_snail
iron-sentinel skel_golem terrorspark_groundshaker
mossstone-colossus mob_treant terrorspark_groundshaker
eclipse-lion mob_yeti grag_bear
crimson-wyvern mob_dragonkin_broodguard stormfeather_griffin
astral-stag mob_gleamstag valorsteed
jade-basilisk mob_spearjaw drakemaw_raptor
solar-wolf mob_wolf grag_bear
forest-chimera mob_treant grag_bear
tempest-courser mob_stable_horse valorsteed
thorn-elephant mob_bull grag_bear
void-spider mob_spider stalkglider_snail
rune-golem skel_golem terrorspark_groundshaker
dawn-phoenix mob_emberkin stormfeather_griffin
imperial-griffin mob_gravewing stormfeather_griffin
stone-leviathan mob_crab terrorspark_groundshaker
void-unicorn mob_gleamstag valorsteed
golden-manticore mob_dragonkin_broodguard stormfeather_griffin
imperial-tiger mob_wolf grag_bear
dawn-mammoth mob_bull grag_bear
magma-drake mob_dragonkin_matriarch drakemaw_raptor
crown-scorpion mob_crab stalkglider_snail
sunforged-colossus mob_pyre_colossus terrorspark_groundshaker
ground-dragon mob_dragonkin_matriarch drakemaw_raptor
eternal-phoenix mob_pyre_colossus stormfeather_griffin
celestial-kirin mob_aurelhorn valorsteed
firmament-behemoth mob_bull terrorspark_groundshaker
time-hydra mob_dragonkin_broodlord drakemaw_raptor
`;

const grades = GRADE_SIZES.flatMap((size, index) => Array<number>(size).fill(index + 1));

const titled = (id: string): string =>
  id.replace(/(^|-)(\w)/g, (_, dash, letter) => (dash && ' ') + letter.toUpperCase());

export const kal7Mounts: readonly Kal7MountDef[] = ROWS.trim()
  .split('\n')
  .map((line, index) => {
    const [id, visualKey, classicMountKey] = line.split(' ');
    const grade = grades[index];
    return Object.freeze({
      id,
      grade,
      gradeKey: KAL7_GRADE_KEYS[grade - 1],
      name: titled(id),
      stats: {
        moveSpeedBps: 4000 + 500 * grade,
        basicAttackSpeedBps: 100 * grade,
        physicalDefense: 4 * grade ** 2,
        magicDefense: 4 * grade ** 2,
      },
      visualKey,
      classicMountKey,
      classicMountItemId: `reins_${classicMountKey}`,
    });
  });

const byId: ReadonlyMap<string, Kal7MountDef> = new Map(kal7Mounts.map((row) => [row.id, row]));

export function kal7MountDef(id: string): Kal7MountDef | undefined {
  return byId.get(id);
}

export const kal7MountAlbum = albumOf(kal7Mounts, [
  'maxHp',
  'physicalDefense',
  'magicDefense',
  'dodge',
  'avoidCritical',
]);
