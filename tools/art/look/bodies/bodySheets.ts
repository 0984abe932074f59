// Contact sheets of all bodies. Ask of each: is the outline its own, does anything float or poke through?
import { classDefs } from '../../../../src/game/content/classes/classDefs';
import { mechChromas } from '../../../../src/game/content/items/skins';
import { weaponKindOf, weaponSkinList } from '../../../../src/game/content/items/weaponSkins';
import {
  armorSetList,
  BODY_SLOTS,
  beardList,
  hairList,
  outfitList,
} from '../../../../src/game/content/models/bodyParts';
import { classDressOf, defaultArmorSet } from '../../../../src/game/content/models/classDress';
import { itemWeaponModels, weaponModelList } from '../../../../src/game/content/models/weaponModels';
import { normalizeArmorSet } from '../../../../src/game/content/models/worn';
import { PLAYER_CLASSES, type PlayerClass } from '../../../../src/game/content/shared/constants';
import { mountBodies } from '../../../../src/render/characters/bodies/mounts';
import { visualDefinitions } from '../../../../src/render/characters/definitionTable';
import { combatActs } from '../../models/people/combatActs';
import { emoteActs } from '../../models/people/emoteActs';
import { lifeActs } from '../../models/people/lifeActs';
import type { Desk } from '../sheets';
import { photograph } from '../studio';
import type { Sheet, Shot } from './shots';

const startGear = (cls: PlayerClass) => [classDefs[cls].startWeapon, classDefs[cls].startOffhand ?? null];
const heroes = PLAYER_CLASSES.map((cls): Shot => ({ key: `player_${cls}`, held: startGear(cls), label: cls }));

/** One key for each file: those that only borrow a body come later in the table. */
const withOwnFile = Object.entries(visualDefinitions)
  .filter(([, { url }], i, all) => url.includes('/creatures/') && all.findIndex(([, def]) => def.url === url) === i)
  .map(([key]): Shot => ({ key, label: key }));
const creatures = withOwnFile.filter(({ key }) => !key.startsWith('npc_'));
const townsfolk = withOwnFile.filter(({ key }) => key.startsWith('npc_'));

const inAction = (shot: Shot): Shot[] => [
  { ...shot, yaw: 35 },
  { ...shot, label: '', clip: 'Run', yaw: 70 },
  { ...shot, label: '', clip: 'Attack', time: 0.45, yaw: 70 },
  { ...shot, label: '', clip: 'Death', time: 1, yaw: 60 },
  { ...shot, label: '', yaw: 60, outline: true },
];
const dressed = (cls: PlayerClass, more: Partial<Shot>): Shot => ({
  key: `player_${cls}_modular`,
  held: startGear(cls),
  ...more,
});
const wearer = (set: string) => PLAYER_CLASSES.find((cls) => defaultArmorSet(cls) === set) ?? 'warrior';
const moments = (clips: string[], shares: number[]) =>
  clips.flatMap((clip) =>
    shares.map(
      (time, i): Shot => ({
        key: 'player_warrior',
        held: ['worn_sword'],
        clip,
        time,
        yaw: 60,
        tall: 2.6,
        label: i ? '' : clip,
      }),
    ),
  );
const itemOf = (model: string) => Object.keys(itemWeaponModels).find((id) => itemWeaponModels[id] === model) ?? null;

export const bodySheets: Record<string, Sheet> = {
  classes: {
    columns: 9,
    cell: [200, 400],
    shots: [30, 165].flatMap((yaw) => heroes.map((hero) => ({ ...hero, yaw }))),
  },
  'classes-moving': {
    columns: 10,
    cell: [180, 190],
    shots: heroes.flatMap(inAction).map((shot) => ({ ...shot, tall: 2.5 })),
  },
  suit: {
    columns: 5,
    cell: [260, 340],
    shots: [
      ...inAction({ key: 'player_mech', label: 'suit', held: ['worn_sword'] }),
      ...mechChromas.map(({ id }, skin): Shot => ({ key: 'player_mech', label: id, skin, yaw: skin % 2 ? 30 : 150 })),
    ],
  },
  creatures: { columns: 5, cell: [360, 330], shots: creatures.map((shot) => ({ ...shot, yaw: 40 })) },
  'creatures-moving': { columns: 10, cell: [190, 160], shots: creatures.flatMap(inAction) },
  mounts: {
    columns: 8,
    cell: [230, 200],
    shots: Object.keys(mountBodies).flatMap((key): Shot[] =>
      [{ label: key, yaw: 40 }, { clip: 'Run', yaw: 80 }, { clip: 'Jump', time: 0.25, yaw: 80 }, { yaw: 160 }].map(
        (shot) => ({ key, tall: 3.2, ...shot }),
      ),
    ),
  },
  townsfolk: { columns: 8, cell: [230, 370], shots: townsfolk.map((shot) => ({ ...shot, yaw: 22, tall: 2.4 })) },
  outlines: { columns: 12, cell: [160, 190], shots: creatures.map((shot) => ({ ...shot, yaw: 35, outline: true })) },
  trades: {
    columns: 12,
    cell: [160, 230],
    shots: townsfolk
      .filter(({ key }) => visualDefinitions[key].clips.work)
      .flatMap((shot) => [
        { ...shot, clip: 'Work', time: 0.17 },
        { ...shot, label: '', clip: 'Work', time: 0.72 },
        { ...shot, label: '', clip: 'Greet', time: 0.45 },
      ]),
  },
  armour: {
    columns: 9,
    cell: [200, 360],
    shots: [
      ...PLAYER_CLASSES.map((cls, i) =>
        dressed(cls, {
          app: { gender: i % 2 ? 'female' : 'male', hair: hairList[i] },
          worn: classDressOf(cls),
        }),
      ),
      ...[25, 160].flatMap((yaw) => [
        ...armorSetList.map((set) =>
          dressed(wearer(set), { worn: normalizeArmorSet(set), yaw, stowed: yaw > 90, label: set }),
        ),
        ...[1, -1].map((weight) =>
          dressed('warrior', {
            yaw,
            app: { gender: weight > 0 ? 'male' : 'female', hair: 'tied', body: { weight, muscle: weight } },
          }),
        ),
      ]),
    ],
  },
  // Class by class: can both be told from ten steps away?
  ranks: {
    columns: 8,
    cell: [150, 250],
    shots: PLAYER_CLASSES.flatMap((cls) =>
      (['common', 'uncommon', 'rare', 'epic'] as const).flatMap((rank) => {
        const ranks = Object.fromEntries(BODY_SLOTS.map((slot) => [slot, rank]));
        const worn = { ...normalizeArmorSet(defaultArmorSet(cls)), ranks };
        return [25, 160].map((yaw) => dressed(cls, { worn, yaw, label: yaw > 90 ? '' : `${cls}, ${rank}` }));
      }),
    ),
  },
  faces: {
    columns: 9,
    cell: [200, 220],
    shots: [
      ...[25, 125].flatMap((yaw) =>
        hairList.slice(0, 9).map((hair, i) => ({
          yaw,
          label: hair,
          app: { hair, beard: beardList[i % 5], ears: i === 2 ? 'long' : 'round' },
        })),
      ),
      ...[25, 125].flatMap((yaw) =>
        hairList.slice(3).map((hair, i) => ({
          yaw,
          label: hair,
          app: {
            gender: 'female',
            hair,
            hairLight: 0.2 + i * 0.06,
            skinLight: 0.8 - i * 0.06,
            eyeShape: ['round', 'almond', 'narrow'][i % 3],
            mouth: i % 2 ? 'smile' : 'neutral',
            ...(i % 4 === 1 && { lipstick: 'rose', blush: 'coral', eyeshadow: 'plum', earrings: 'hoop' }),
            face:
              i > 6
                ? Object.fromEntries(
                    ['jaw', 'chin', 'cheek', 'nose_width', 'nose_length', 'brow', 'eye_size', 'mouth_width'].map(
                      (id) => [id, i % 2 ? 1 : -1],
                    ),
                  )
                : {},
          },
        })),
      ),
    ].map((shot) => dressed('mage', { ...shot, face: true, held: [], worn: { chest: 'knight' } })),
  },
  outfits: {
    columns: 16,
    cell: [110, 220],
    shots: (['knight', 'mage', 'druid', 'priest'] as const).flatMap((set) =>
      outfitList.map((outfit) =>
        dressed('warrior', { held: [], app: { outfit }, worn: normalizeArmorSet(set), label: outfit }),
      ),
    ),
  },
  weapons: {
    columns: 8,
    cell: [230, 250],
    shots: weaponModelList
      .filter(itemOf)
      .map((model) => ({ key: 'player_warrior', held: [itemOf(model)], yaw: 80, label: model })),
  },
  weaponSkins: {
    columns: 7,
    cell: [300, 330],
    shots: weaponSkinList.map(({ id, weaponType, collection }): Shot => {
      const cls = /bow/.test(weaponType) ? 'hunter' : 'warrior';
      const held = [Object.keys(itemWeaponModels).find((itemId) => weaponKindOf(itemId) === weaponType) ?? null];
      return {
        key: `player_${cls}`,
        held,
        weaponSkin: id,
        yaw: 80,
        tall: 2.2,
        night: collection !== 'guildmark',
        label: id,
      };
    }),
  },
  fighting: {
    columns: 12,
    cell: [150, 170],
    shots: moments(
      ['1H_Melee_Attack_Chop', ...Object.keys(combatActs), 'Death', 'Run', 'Ready'],
      [0.25, 0.42, 0.55, 0.8],
    ),
  },
  // From behind, as their player sees them, and from the front.
  emotes: {
    columns: 12,
    cell: [150, 230],
    shots: [180, 30].flatMap((yaw) => moments(Object.keys(emoteActs), [0.42]).map((shot) => ({ ...shot, yaw }))),
  },
  living: {
    columns: 12,
    cell: [150, 170],
    shots: moments(['Walk', 'Walk_Back', 'Jump', 'Fall', 'Hit_A', ...Object.keys(lifeActs)], [0.2, 0.5, 0.8]),
  },
};

export const bodyStage = {
  stage: new URL('stage.ts', import.meta.url),
  files: /^\/models\/(characters|animations|creatures|mounts|weapons)\//,
};

export const draw = (desk: Desk) => photograph(desk, bodySheets, bodyStage);
