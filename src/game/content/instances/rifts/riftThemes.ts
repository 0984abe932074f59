// What the floors of a rift are made of, and who lives on them.

import type { RiftFog, RiftKit, RiftStyle, RiftThemeId } from './riftFloor';

export interface RiftTheme extends Omit<RiftStyle, 'daisRaised'> {
  id: RiftThemeId;
  name: string;
  nouns: readonly string[];
  daisRaised?: true;
  trash: readonly [string, string];
  boss: string;
}

const torch = (flame: number, emissive: number, light: number) => ({ flame, emissive, light });
const fog = (color: number, near: number, far: number): RiftFog => ({ color, near, far });
const kit = (name: RiftKit) => name;

// biome-ignore format: a table
export const riftThemes: readonly RiftTheme[] = [
  {
    id: 'frost', name: 'Frostbound', nouns: ['Rime', 'Hoarfrost', 'Glacier', 'Frost'], kit: kit('crypt'),
    torch: torch(0x9fd8ff, 0x4aa8ff, 0x8fd0ff), fog: fog(0x0a1420, 16, 88), wallTint: 0x9fc4e6, floorTint: 0xb0cfe6,
    trash: ['rift_frost_revenant', 'rift_rime_elemental'], boss: 'rift_boss_frost',
  },
  {
    id: 'ember', name: 'Emberforge', nouns: ['Ember', 'Cinder', 'Magma', 'Ash'], kit: kit('bastion'),
    torch: torch(0xffb24a, 0xff5a1a, 0xff8a3a), fog: fog(0x1a0a06, 14, 80), wallTint: 0xd98a6a, floorTint: 0xc26a4a,
    daisRaised: true, trash: ['rift_ember_fiend', 'rift_magma_brute'], boss: 'rift_boss_ember',
  },
  {
    id: 'venom', name: 'Venomweald', nouns: ['Venom', 'Thorn', 'Bramble', 'Spider'], kit: kit('temple'),
    torch: torch(0xc9ff8a, 0x6fbf2a, 0xa6e85a), fog: fog(0x0a1608, 14, 78), wallTint: 0x8fae6a, floorTint: 0x7a9a55,
    trash: ['rift_venom_weaver', 'rift_thornback'], boss: 'rift_boss_venom',
  },
  {
    id: 'bone', name: 'Boneyard', nouns: ['Bone', 'Marrow', 'Ossuary', 'Grave'], kit: kit('crypt'),
    torch: torch(0xe8e0c8, 0xbfa870, 0xd8c8a0), fog: fog(0x0d0c0a, 18, 84), wallTint: 0xd8cfb0,
    trash: ['rift_boneclad', 'rift_marrow_troll'], boss: 'rift_boss_necro',
  },
  {
    id: 'brute', name: 'Warcamp', nouns: ['War', 'Skull', 'Iron', 'Blood'], kit: kit('sanctum'),
    torch: torch(0xffc46a, 0xd97a2a, 0xe89a4a), fog: fog(0x120d08, 16, 82), wallTint: 0xc0a878,
    daisRaised: true, trash: ['rift_stone_ogre', 'rift_marrow_troll'], boss: 'rift_boss_brute',
  },
  {
    id: 'void', name: 'Voidscar', nouns: ['Void', 'Shadow', 'Umbral', 'Dusk'], kit: kit('sanctum'),
    torch: torch(0xc98aff, 0x7a2aff, 0xa65aff), fog: fog(0x0a0612, 15, 80), wallTint: 0x9a7ac0, floorTint: 0x8a6ab0,
    trash: ['rift_void_acolyte', 'rift_dread_stalker'], boss: 'rift_boss_arcane',
  },
  {
    id: 'storm', name: 'Stormspire', nouns: ['Storm', 'Tempest', 'Thunder', 'Gale'], kit: kit('bastion'),
    torch: torch(0x8af0ff, 0x2a9aff, 0x5abfff), fog: fog(0x081018, 16, 86), wallTint: 0x7aa8d8, floorTint: 0x6a98c8,
    trash: ['rift_storm_caller', 'rift_stormscale'], boss: 'rift_boss_storm',
  },
  {
    id: 'tide', name: 'Sunken', nouns: ['Sunken', 'Abyssal', 'Drowned', 'Tide'], kit: kit('temple'),
    torch: torch(0x8afff0, 0x2ad9c0, 0x5ae8d0), fog: fog(0x06141a, 12, 76), wallTint: 0x6aae9e, floorTint: 0x5a9e8e,
    trash: ['rift_tide_thrall', 'rift_deep_lurker'], boss: 'rift_boss_tide',
  },
];

export const riftThemeOf = (id: string): RiftTheme | undefined => riftThemes.find((theme) => theme.id === id);
