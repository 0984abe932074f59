/**
 * Every family of art and the module that lists its rows. Families are bundled and cached one by one,
 * so repainting the ground doesn't sculpt the wolves anew.
 */
export const artFamilies: Record<string, string> = {
  fonts: 'pictures/fonts.ts',
  icons: 'pictures/interface/icons.ts',
  weaponIcons: 'pictures/interface/weaponIcons.ts',
  brand: 'pictures/interface/brand.ts',
  cursors: 'pictures/interface/cursors.ts',
  scenes: 'pictures/scenes/scenes.ts',
  maps: 'pictures/maps.ts',
  ground: 'pictures/nature/ground.ts',
  sky: 'pictures/nature/sky.ts',
  water: 'pictures/nature/water.ts',
  surfaceDetail: 'pictures/nature/surfaceDetail.ts',
  foliage: 'models/foliage/foliage.ts',
  town: 'models/town/town.ts',
  props: 'models/props/props.ts',
  townAtlas: 'pictures/townAtlas.ts',
  particles: 'pictures/particles.ts',
  humanClips: 'models/people/clips.ts',
  classBodies: 'models/people/classBodies.ts',
  modularBody: 'models/people/modularBody.ts',
  animals: 'models/creatures/animals.ts',
  monsters: 'models/creatures/monsters.ts',
  townsfolk: 'models/people/townsfolk.ts',
  weapons: 'models/weapons/weapons.ts',
};
