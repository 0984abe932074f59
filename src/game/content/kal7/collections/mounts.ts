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
  /** Name of its model's file. */
  readonly model: string;
  readonly dye?: number;
  readonly classicMountKey: string;
  readonly classicMountItemId: string;
}

/** How far the colours of a model give way to its dye. */
export const KAL7_DYE_STRENGTH = 0.9;

/** How many of the list belong to each grade, from the first on. */
const GRADE_SIZES = [20, 20, 20, 10, 10, 5];

/** Id, the model it is seen in, the dye that tells it from others in that model, the classic mount it is ridden as. */
const ROWS = `
meadow-courser stable_horse - valorsteed
moss-boar wild_boar 8fbf5a grag_bear
brook-stag stag - valorsteed
gray-wolf wolf - grag_bear
dun-packhorse stable_horse d8b070 valorsteed
birch-doe veiled_doe - valorsteed
red-maned-pony stable_horse ff7a50 valorsteed
lowland-elk stag a07850 valorsteed
field-lynx ridge_stalker - grag_bear
tawny-mastiff wolf e0a050 grag_bear
dune-jackal wolf ffe0a0 grag_bear
reed-puma cat_form c8b070 grag_bear
clay-ox bull c07850 grag_bear
valley-buffalo bull 7a6a60 grag_bear
shaggy-yak moonfleece_grazer b08050 grag_bear
creek-lizard mire_prowler 80c0d0 drakemaw_raptor
shellback-tortoise shoal_scuttler - stalkglider_snail
plains-ostrich thunderstrut_gobbler e8d8b0 thunderstrut_gobbler
dusk-emu thunderstrut_gobbler 7a80c8 thunderstrut_gobbler
copper-ant-carrier spider e08040 stalkglider_snail
mist-moose veiled_stag - valorsteed
leaf-panther cat_form 80c860 grag_bear
turf-rhino thicket_boar - grag_bear
valley-monitor mire_prowler d8b878 drakemaw_raptor
granite-ibex moor_ram 9098a8 valorsteed
silver-dapple-mare valorsteed - valorsteed
marsh-stag stag 8aa860 valorsteed
snow-mane-lion ridge_stalker b8d8ff grag_bear
ember-fox fox ff7a40 grag_bear
striped-hyena greyjaw c8a070 grag_bear
iron-tusk-boar wild_boar 8890b0 grag_bear
cedar-bear bear_form - grag_bear
swamp-hippo bogtoad - shadowjump_toad
thorn-iguana mire_prowler - drakemaw_raptor
dryland-crocodile spearjaw e0c070 drakemaw_raptor
horned-cassowary thunderstrut_gobbler 4090ff thunderstrut_gobbler
bronze-raptor drakemaw_raptor e0a050 drakemaw_raptor
amber-scarab kal7_scarab ffb040 stalkglider_snail
dune-scorpion kal7_scorpion - stalkglider_snail
root-golem treant - terrorspark_groundshaker
amber-bear bear_form ffb040 grag_bear
sunset-tiger cat_form - grag_bear
root-drake dragonkin_whelp a0c060 drakemaw_raptor
hill-griffin stormfeather_griffin d8b080 stormfeather_griffin
obsidian-zebra stable_horse 50506a valorsteed
stormhorn-ram moor_ram - valorsteed
dusk-elk veiled_stag 8070c0 valorsteed
frost-warg snowdrift_wolf - grag_bear
basalt-rhino thicket_boar 606878 grag_bear
tundra-mammoth moonfleece_grazer 607090 grag_bear
crystal-ankylosaur dragonkin_broodguard 80d8ff terrorspark_groundshaker
ember-salamander dragonkin_whelp - shadowjump_toad
thunder-komodo mire_prowler 6078e0 drakemaw_raptor
moon-crocodile spearjaw 90a0ff drakemaw_raptor
razorbeak-strider velociraptor - thunderstrut_gobbler
plume-raptor drakemaw_raptor - drakemaw_raptor
glass-mantis spider 90ffe0 stalkglider_snail
thunder-beetle kal7_scarab 7090ff stalkglider_snail
iron-sentinel ancient_guardian - terrorspark_groundshaker
mossstone-colossus idol_guardian - terrorspark_groundshaker
eclipse-lion cat_form 7050a8 grag_bear
crimson-wyvern emberwing ff6060 stormfeather_griffin
astral-stag gleamstag - valorsteed
jade-basilisk palecoil 60e098 drakemaw_raptor
solar-wolf wolf ffc040 grag_bear
forest-chimera kal7_owlbear 90c860 grag_bear
tempest-courser valorsteed 80b0ff valorsteed
thorn-elephant topiary_bull - grag_bear
void-spider canopy_weaver 9050ff stalkglider_snail
rune-golem waking_warden - terrorspark_groundshaker
dawn-phoenix stormfeather_griffin ffb050 stormfeather_griffin
imperial-griffin stormfeather_griffin - stormfeather_griffin
stone-leviathan old_marrowshell - terrorspark_groundshaker
void-unicorn gleamstag 8050e0 valorsteed
golden-manticore dragonkin_matriarch ffd060 stormfeather_griffin
imperial-tiger ridge_stalker ffa850 grag_bear
dawn-mammoth moonfleece_grazer ffc080 grag_bear
magma-drake fire_drake - drakemaw_raptor
crown-scorpion kal7_scorpion c070ff stalkglider_snail
sunforged-colossus pyre_colossus - terrorspark_groundshaker
ground-dragon dragonkin_broodlord b0a070 drakemaw_raptor
eternal-phoenix stormfeather_griffin ff6048 stormfeather_griffin
celestial-kirin aurelhorn - valorsteed
firmament-behemoth topiary_bull 70a0ff terrorspark_groundshaker
time-hydra stormscale - drakemaw_raptor
`;

const grades = GRADE_SIZES.flatMap((size, index) => Array<number>(size).fill(index + 1));

const titled = (id: string): string =>
  id.replace(/(^|-)(\w)/g, (_, dash, letter) => (dash && ' ') + letter.toUpperCase());

export const kal7Mounts: readonly Kal7MountDef[] = ROWS.trim()
  .split('\n')
  .map((line, index) => {
    const [id, model, dye, classicMountKey] = line.split(' ');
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
      visualKey: `kal7_mount_${id}`,
      model,
      dye: dye === '-' ? undefined : Number.parseInt(dye, 16),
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
