import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { itemDefs } from '../../game/content/items/itemDefs';
import { resourceNodes } from '../../game/content/professions/nodes';
import { PLAYER_CLASSES } from '../../game/content/shared/constants';
import { loadAllTexts, setLanguage, speakAlso } from '../../game/language/translate';
import { applyAura } from '../../game/sim/auras/applyAura';
import { makeAura } from '../../game/sim/auras/makeAura';
import { grantGearKit } from '../../game/sim/items/gearKits';
import { goodsScene, stack } from '../../game/sim/items/testGoods';
import { characterSheetHtml, formatPlaytime, STAT_PANELS } from '../windows/character/sheetMarkup';
import { gatherDeniedText, gatherNodeTooltip } from './gatherNode';
import { itemTooltip } from './item';
import { itemStatLinesHtml, questItemStoryHtml } from './itemBlocks';
import { statTooltipMarkup } from './stat';
import { statContributions } from './statContributions';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
const words = (html: string) =>
  html
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

describe('item tooltips', () => {
  it.each([
    ['boneglass_shiv', '6% chance on hit: Boneglass Cut deals 12 physical damage over 6 s.'],
    ['deathless_heartwood', '15% chance on healing: Lifebloom restores 40 health over 8 s.'],
    [
      'kingsbane_last_oath',
      'Chain Arc deals 42 nature damage and leaps to 3 more enemies. Slows attacks by 20% for 6 s.',
    ],
  ])('say what %s may do', (id, line) => {
    expect(words(itemTooltip(goodsScene().world, itemDefs[id]))).toContain(line);
  });

  it('name the quest that collects an item now, not the one that once did', () => {
    const entry = { questId: 'q_stalker_cloaks', counts: [3], state: 'active' } as const;
    const story = questItemStoryHtml(
      itemDefs.ridge_stalker_pelt,
      new Map([[entry.questId, { ...entry, counts: [3] }]]),
    );
    expect(words(story)).toMatch(/Cloaks for the Watch.* 3\/10/);
  });

  it('word every item without a hole', () => {
    const { world } = goodsScene();
    const holed = Object.values(itemDefs).filter((item) =>
      /undefined|NaN|[{}]|itemUi\.|hudChrome\./.test(words(itemTooltip(world, item))),
    );
    expect(holed.map(({ id }) => id)).toEqual([]);
  });

  it('compare with what would come off, and not with the item itself', () => {
    const { world } = goodsScene([stack('shadow_jerkin')]);
    world.equipItem('shadow_jerkin');
    const vest = words(itemTooltip(world, itemDefs.eastbrook_chain_vest, { rolled: { stats: { str: 2 } } }));
    expect(vest).toContain('Currently equipped Shadowstitch Jerkin');
    expect(vest).toContain('(1/3)');
    expect(vest).toMatch(/If you equip it \+5 Armor \+2 Strength −3 Agility$/);
    expect(itemTooltip(world, itemDefs.shadow_jerkin)).not.toContain('Currently equipped');
  });

  it('tell whom a two-hander suits better than its figures', () => {
    const { world } = goodsScene([], [], { level: 8 });
    const told = () => ['redbrook_blade', 'eastbrook_greatsword'].map((id) => words(itemTooltip(world, itemDefs[id])));
    for (const [spec, isTold] of [
      ['arms', true],
      ['fury', false],
    ] as const) {
      world.applyTalents({ spec, rows: {} });
      expect(told().map((text) => text.includes('Two-handed weapons hit up to 80% harder.'))).toEqual([isTold, isTold]);
    }
  });

  it('show an enchantment apart from the roll, and a maker’s name as text', () => {
    const instance = { enchant: 'enchant_mainhand_str_1', rolled: { stats: { str: 12, agi: -3 } } };
    expect(words(itemStatLinesHtml(instance))).toBe('+4 Strength (enchanted) +8 Strength −3 Agility Edge of the Bear');
    expect(words(itemStatLinesHtml({ enchant: 'keen' }))).toBe('Enchanted');
    expect(itemTooltip(goodsScene().world, itemDefs.keen_dirk, { signer: '<img>' })).toContain('&lt;img&gt;');
  });

  it('name blows in the player’s language, and bend the quality after the kind where that does', async () => {
    onTestFinished(() => setLanguage('en'));
    await Promise.all([speakAlso('names'), loadAllTexts('de_DE')]);
    setLanguage('de_DE');
    for (const [id, german] of [
      ['militia_vest', 'Ungewöhnliche Rüstung'],
      ['baked_bread', 'Gewöhnliche Nahrung'],
      ['minor_healing_potion', 'Gewöhnlicher Trank'],
      ['boneglass_shiv', 'Beinglasschnitt'],
      ['kingsbane_last_oath', 'Kettenbogen'],
    ])
      expect(words(itemTooltip(goodsScene().world, itemDefs[id]))).toContain(german);
  });
});

describe('stat tooltips', () => {
  const STATS = STAT_PANELS.flatMap(({ stats }) => stats);

  it.each(PLAYER_CLASSES)('add up to a %s’s numbers, with no line for talents he has not taken', (playerClass) => {
    const { world, me } = goodsScene([], [], { playerClass, level: 20 });
    const { ctx, player } = world;
    grantGearKit(ctx, me.entityId);
    applyAura(ctx, player, makeAura(player, 'all', 'Crown', 'buff_allstats_pct', 60, 10));
    applyAura(ctx, player, makeAura(player, 'wail', 'Wail', 'debuff_ap', 60, 5));
    for (const stat of STATS) {
      const model = statContributions(stat, playerClass, player);
      const sum = model.sources.reduce((total, { value }) => total + value, 0);
      if (model.sources.length > 0) expect(sum, stat).toBeCloseTo(model.statValue);
      expect(
        model.sources.map(({ kind }) => kind),
        stat,
      ).not.toContain('talents');
      expect(words(statTooltipMarkup(model))).not.toMatch(/undefined|NaN|[{}]|hudChrome/);
    }
    expect(words(statTooltipMarkup(statContributions('sta', playerClass, player)))).toMatch(
      /\d+ base .*\+\d+ from Crown/,
    );
  });

  it('put what nothing else explains down to talents', () => {
    const { player } = goodsScene().world;
    player.stats.str += 3;
    expect(statContributions('str', 'warrior', player).sources.at(-1)).toEqual({ kind: 'talents', value: 3 });
  });

  it('give time played in its two largest units', () => {
    expect([59, 60, 3660, 86_460, 180_000].map(formatPlaytime)).toEqual([
      'Less than a minute',
      '1 minute',
      '1 hour, 1 minute',
      '1 day',
      '2 days, 2 hours',
    ]);
  });
});

it('the character sheet tells what one is as a craftsman and a gatherer', () => {
  const { world, me } = goodsScene();
  const sheet = () => words(characterSheetHtml(world, '', false));
  expect(sheet()).toMatch(/Fishing 0 ?\/ ?200/);
  expect(sheet()).toMatch(/Relics 0 ?\/ ?[1-9]/);
  expect(sheet()).not.toContain('Hobby:');
  Object.assign(me.archetype, {
    activeArchetype: 'weaponcrafting',
    pairedMajor: 'armorcrafting',
    hobbyCraft: 'tailoring',
  });
  expect(sheet()).toMatch(/Calling: \S.* Hobby: Tailoring/);
});

describe('a node', () => {
  it('says what it lacks before the world has to', () => {
    const { world, me } = goodsScene();
    const [vein] = resourceNodes;
    expect(gatherNodeTooltip(world, vein)).toContain('"tt-red">Needs a mining pick');
    me.inventory.push(stack('iron_mining_pick'));
    expect(words(gatherNodeTooltip(world, vein))).toBe('Ore Vein Your pick needs Mining 25 Ready');
    me.gatheringProficiency.set('mining', 25);
    me.nodeHarvestReadyAt.set(vein.id, 100);
    expect(words(gatherNodeTooltip(world, vein))).toMatch(/fine grade here. Spent, ready again in 2 min$/);
    expect(gatherDeniedText({ surface: 'node', professionId: 'logging', requiredTier: 3 })).toBe(
      'You need a tier 3 axe for that.',
    );
  });
});
