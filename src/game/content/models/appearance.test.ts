import { expect, test } from 'vitest';
import { classDefs } from '../classes/classDefs';
import { kal7MobVisualKey, kal7NpcVisualKey, nameSlug } from '../kal7/visualKeys';
import { PLAYER_CLASSES, type PlayerClass } from '../shared/constants';
import {
  appearanceLookKey,
  defaultAppearance,
  fullLookKey,
  lookNodeList,
  morphInfluences,
  randomAppearance,
  sanitizeAppearance,
} from './appearance';
import { rankedDye } from './armorRanks';
import { type ArmorRank, armorSetList, bodyKits, outfitList } from './bodyParts';
import { defaultArmorSet } from './classDress';
import { applyRecolorRules, hslToColor, outfitRecolorRules } from './outfits';
import { npcLook, wornArmorOf } from './worn';

test('an appearance is made valid whatever comes in', () => {
  for (const nonsense of [undefined, null, 7, 'female', []])
    expect(sanitizeAppearance(nonsense)).toEqual(defaultAppearance);
  const app = sanitizeAppearance({
    gender: 'female',
    hair: 'ponytail',
    beard: 'constructor',
    skinLight: 2,
    hairLight: '0.5',
    eyeLight: 0,
    skinHue: Number.NaN,
    lashes: 'no',
    face: { jaw: 5, horns: 1 },
    admin: true,
  });
  expect(app).toEqual({
    ...defaultAppearance,
    gender: 'female',
    hair: 'tied',
    lashes: true,
    skinLight: 0.95,
    eyeLight: 0.03,
    face: { ...defaultAppearance.face, jaw: 1 },
  });
});

test('a random look stays in bounds at both ends of its source and keeps the outfit', () => {
  expect(randomAppearance({ gender: 'male', outfit: 'royal' }, () => 0)).toMatchObject({
    hairHue: 0,
    beard: 'none',
    lashLight: 0.05,
    earringMaterial: 'default',
    skinHue: 18,
    outfit: 'royal',
    face: { jaw: -0.7 },
    body: { muscle: -0.35 },
  });
  expect(randomAppearance({ gender: 'male' }, () => 1)).toMatchObject({
    hair: 'bald',
    beard: 'moustache',
    earringMaterial: 'copper',
  });
  expect(randomAppearance({ gender: 'female' }, () => 1).beard).toBe('none');
});

test('a helmet hides as much as it covers, and armour replaces the clothes under it', () => {
  const app = sanitizeAppearance({ hair: 'long', beard: 'full', earrings: 'hoop' });
  const onHead = (head: 'knight' | 'rogue' | 'mage') =>
    lookNodeList(app, { head }).filter((node) => /hair|ear|beard/.test(node));
  expect(onHead('mage')).toEqual(['m_ear_round', 'm_hair_long', 'm_beard_full', 'earring_hoop']);
  expect(onHead('rogue')).toEqual(['m_ear_round', 'm_hair_crop', 'm_beard_full', 'earring_hoop']);
  expect(onHead('knight')).toEqual([]);
  const elf = { ...app, ears: 'long' } as const;
  const ears = (['rogue', 'barbarian'] as const).map((head) =>
    lookNodeList(elf, { head }).find((node) => /ear_/.test(node)),
  );
  expect(ears).toEqual(['m_ear_round', 'm_ear_long']);
  expect(lookNodeList(app, { legs: 'druid' }).filter((node) => node.endsWith('legs'))).toEqual(['m_armor_druid_legs']);
});

test('sliders move a live model, all else asks for a new one', () => {
  const slid = sanitizeAppearance({ face: { chin: -0.4 }, body: { weight: 0.5 } });
  expect(appearanceLookKey(slid)).toBe(appearanceLookKey(defaultAppearance));
  expect(fullLookKey(slid)).not.toBe(fullLookKey(defaultAppearance));
  expect(Object.fromEntries(morphInfluences(slid))).toEqual({ chin_dn: 0.4, body_weight_up: 0.5 });
  for (const change of [{ blush: 'rose' }, { outfit: 'wild' }, { eyeHue: 20 }, { earringMaterial: 'gold' }]) {
    expect(appearanceLookKey(sanitizeAppearance(change))).not.toBe(appearanceLookKey(defaultAppearance));
  }
});

test('a colour outfit dyes the cloth and leaves steel and leather alone', () => {
  const rules = outfitRecolorRules('kit_knight', 'blue')?.rules ?? [];
  expect(applyRecolorRules(rules, 355, 0.7, 0.6)[0]).toBeCloseTo(221);
  expect(applyRecolorRules(rules, 350, 0.05, 0.7)).toEqual([350, 0.05, 0.7]);
  expect(applyRecolorRules(rules, 22, 0.55, 0.5)).toEqual([22, 0.55, 0.5]);
  expect([outfitRecolorRules('kit_knight', 'classic'), outfitRecolorRules('mod_skin', 'blue')]).toEqual([null, null]);
  expect(hslToColor(120, 1, 0.5)).toBe(0x00ff00);
});

const RANKS: readonly ArmorRank[] = ['common', 'uncommon', 'rare', 'epic'];

test('the dearer a suit, the brighter its cloth and its steel, in the hue that its wearer chose; it asks for a new model', () => {
  type Hsv = [number, number, number];
  const dyed = (kit: string, outfit: string, rank: ArmorRank | undefined, color: Hsv) =>
    applyRecolorRules(rankedDye(`kit_${kit}`, outfit, rank)?.rules ?? [], ...color);
  for (const kit of armorSetList) {
    const [cloth, steel]: Hsv[] = [
      [bodyKits[kit].ref, 0.6, 0.6],
      [30, 0.05, 0.6],
    ];
    for (const outfit of outfitList) {
      const brightness = [cloth, steel].map((color) => RANKS.map((rank) => dyed(kit, outfit, rank, color)[2]));
      expect.soft(brightness, `${kit}, ${outfit}`).toEqual(brightness.map((ofRanks) => ofRanks.toSorted()));
    }
  }
  const [epic, plain] = (['epic', undefined] as const).map((rank) => dyed('mage', 'green', rank, [215, 0.7, 0.7])[0]);
  expect(epic).toBeCloseTo(plain);
  const key = (rank: ArmorRank) => appearanceLookKey(defaultAppearance, { chest: 'mage', ranks: { chest: rank } });
  expect(key('epic')).not.toBe(key('rare'));
});

test('gold tells a rare piece from plainer ones, whatever its wearer has chosen', () => {
  const edge = (kit: string, outfit: string, rank: ArmorRank) =>
    applyRecolorRules(rankedDye(`kit_${kit}`, outfit, rank)?.rules ?? [], 38, 0.6, 0.9)[2];
  const looks = armorSetList.flatMap((kit) => outfitList.map((outfit) => [kit, outfit] as const));
  const brightest = (rank: ArmorRank) => Math.max(...looks.map((look) => edge(...look, rank)));
  expect(brightest('common')).toBeLessThan(0.5);
  expect(brightest('uncommon')).toBeLessThan(0.5);
  expect(Math.min(...looks.map((look) => edge(...look, 'rare')))).toBeGreaterThan(0.9);
});

test('beginners dress plainly, each class in its own way, and whatever is put on is seen', () => {
  const beginner = (cls: PlayerClass) => wornArmorOf(cls, { chest: classDefs[cls].startChest });
  expect(beginner('warrior')).toEqual({});
  const others = PLAYER_CLASSES.filter((cls) => cls !== 'warrior');
  expect(others.filter((cls) => Object.keys(beginner(cls)).length === 0)).toEqual([]);
  expect(new Set(PLAYER_CLASSES.map((cls) => JSON.stringify(beginner(cls)))).size).toBe(PLAYER_CLASSES.length);

  const gear = {
    chest: 'militia_vest',
    shoulder: 'cryptbone_pauldrons',
    legs: 'trail_leggings',
    gloves: 'coppermail_gauntlets',
    feet: 'hobnail_boots',
    helmet: 'cryptbone_helm',
  };
  const pieces = Object.entries(gear).map(([slot, item]) => wornArmorOf('warrior', { [slot]: item }));
  expect(pieces).toEqual([
    { chest: 'knight', back: 'knight', ranks: { chest: 'uncommon', back: 'uncommon' } },
    { arms: 'knight', ranks: { arms: 'uncommon' } },
    { legs: 'rogue', ranks: { legs: 'uncommon' } },
    { hands: 'knight', ranks: { hands: 'common' } },
    { feet: 'knight', ranks: { feet: 'common' } },
    { head: 'knight', ranks: { head: 'uncommon' } },
  ]);
  const ranks = Object.assign({}, ...pieces.map((piece) => piece.ranks));
  expect(wornArmorOf('warrior', gear, true)).toEqual({ ...Object.assign({}, ...pieces), ranks, head: null });
});

test('a look of six pieces keeps within the rules that a shader takes, however each is dyed', () => {
  const RULES_A_PIECE = 4;
  const dyes = armorSetList.flatMap((kit) =>
    outfitList.flatMap((outfit) => [undefined, ...RANKS].map((rank) => rankedDye(`kit_${kit}`, outfit, rank))),
  );
  expect(dyes.filter((dye) => dye && dye.rules.length > RULES_A_PIECE)).toEqual([]);
});

test('each class has a cut of its own, and keeps it in what lighter armour goes with it; townsfolk never change their clothes', () => {
  expect(new Set(PLAYER_CLASSES.map(defaultArmorSet)).size).toBe(PLAYER_CLASSES.length);
  const cut = (cls: PlayerClass, chest: string) => wornArmorOf(cls, { chest }).chest;
  expect([cut('druid', 'woven_robe'), cut('hunter', 'woven_robe')]).toEqual(['druid', 'mage']);
  expect([cut('shaman', 'shadow_jerkin'), cut('paladin', 'shadow_jerkin')]).toEqual(['barbarian', 'rogue']);
  const folk = ['innkeeper', 'weaver', 'farmer', 'miller'].map((id) => npcLook(id).worn.chest);
  expect(folk).toEqual(['mage', 'barbarian', 'priest', 'druid']);
});

test('creatures of KAL7 get a body by their map, else by their name', () => {
  expect(nameSlug('Ruínas --a')).toBe('ruinas_a');
  expect(kal7MobVisualKey('kal7_m01-vila-do-vau_dire_wolf', 'Aranha')).toBe('greyjaw');
  expect(kal7MobVisualKey('kal7_m09_x', 'Aranha Tecelã')).toBe('mob_spider');
  expect(kal7MobVisualKey('kal7_m04-ruinas-da-encosta_x', 'Mestre das Chaves')).toBe('mob_dark_caster');
  expect([kal7MobVisualKey('forest_wolf'), kal7NpcVisualKey('smith')]).toEqual([null, null]);
});
