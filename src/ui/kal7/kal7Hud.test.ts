// @vitest-environment happy-dom
// The whole HUD over a KAL7 world: what its player sees, opens and presses.
import { beforeAll, expect, it, vi } from 'vitest';
import { soundEffects } from '../../game/audio/soundEffects';
import { kal7StageFamily } from '../../game/content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7ArcQuests } from '../../game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../game/content/kal7/arc/campaignWorld';
import { type Kal7EquipmentDef, kal7RankItems } from '../../game/content/kal7/gear/equipment';
import { kal7CooldownNote } from '../../game/content/kal7/skills/skillTexts';
import type { Point } from '../../game/content/shared/geometry';
import '../../game/language/en/kal7/creatures';
import { escapeHtml } from '../../game/language/format';
import { loadAllTexts, setLanguage, speakAlso, translate } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import { castingMessages } from '../../game/sim/casting/messages';
import { mobYell } from '../../game/sim/chat/speech';
import type { Kal7Waiting } from '../../game/sim/kal7/autoplay/waiting';
import { startKal7NarrativeBeat } from '../../game/sim/kal7/campaign/narrative';
import { kal7StageMobNames } from '../../game/sim/kal7/campaign/stages';
import { kal7Rules } from '../../game/sim/kal7/kal7Rules';
import { markKal7StateChanged } from '../../game/sim/kal7/playerFields';
import { kal7Messages } from '../../game/sim/kal7/progress/messages';
import { announce } from '../../game/sim/mobs/cues';
import { mobMessages } from '../../game/sim/mobs/messages';
import { run, testWorld } from '../../game/sim/world/testWorld';
import type { World } from '../../game/sim/world/world';
import type { HudController } from '../hud/hudController';
import { mobTooltipHtml } from '../hud/popups/unitTooltips';
import { anything, wholeHud } from '../hud/testWholeHud';
import { textsOf } from '../kit/testPage';
import { overworldMapModel } from '../map/markers/mapModel';
import { classDisplayName } from '../tooltips/phrases';
import { buildTouchPage } from '../touch/markup';
import { MobileQuestStrip } from '../touch/strips/questStrip';
import { readWatchList, writeWatchList } from '../windows/deeds/watchList';
import { kal7Hud } from './profileHud';
import { kal7QuestTitle } from './quests/questTexts';
import { kal7AbilityTooltip } from './tooltips/skillTooltip';

vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));
vi.mock('../../icons/images', async (real) => ({
  ...Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
  paintIconCanvas: () => ({ toDataURL: () => '' }),
}));

let world: World;
let hud: HudController;
let now = 0;

const frames = (count: number) => {
  for (let frame = 0; frame < count; frame++) {
    now += 300;
    hud.updateHud(now, 0.3);
  }
};
const find = <Found extends HTMLElement>(selector: string) => document.querySelector(selector) as Found;

beforeAll(async () => {
  vi.stubGlobal('createImageBitmap', anything);
  const config = { rules: kal7Rules, gameProfile: 'kal7-gameplay-port', world: profileWorldContent() } as const;
  world = testWorld({ level: 5, config });
  hud = await wholeHud(world, kal7Hud);
  frames(2);
});

it('has his skills on the bar, and the tools beside it', () => {
  const skills = [...document.querySelectorAll<HTMLElement>('#actionbar .action-btn')].map((b) => b.dataset.action);
  expect(skills.filter((id) => id?.startsWith('kal7_skill_')).length).toBeGreaterThanOrEqual(4);
  expect(skills).toContain('kal7_ultimate_1');
  expect(find('.kal7-auto-skill-toggle.active').dataset.abilityId).toBe('kal7_skill_1102');
  expect(hud.profile.act('toggleAutoBattle', hud)).toBe(true);
  frames(1);
  expect(find('#kal7-auto-battle').getAttribute('aria-pressed')).toBe('true');
  expect(find('.kal7-battle-status').textContent).toContain('no enemy is near');
  expect(find('#xpbar .label').textContent).toContain(' / ');
});

it('is greeted by the land once its people speak his language', () => {
  const heard = () => find('#chatlog').textContent?.includes('The water is low');
  // As for thumbs, long before.
  hud.relocalize();
  run(world, 0.1);
  frames(1);
  expect(heard()).toBe(false);
  hud.overlays.zoneHerald.allowGreeting();
  expect(heard()).toBe(true);
});

it('shows which skills strengthen him, and for how long', () => {
  const boost = (effectId: string, kind: 'defense-boost' | 'dodge-boost' | 'blind', remaining: number) =>
    ({ effectId, kind, remaining, duration: 15, magnitude: 0.4, sourceId: world.playerId }) as const;
  const active = [
    boost('kal7_1502_defense-boost', 'defense-boost', 9),
    boost('kal7_1502_dodge-boost', 'dodge-boost', 15),
  ];
  world.player.kal7Effects = { active: [...active, boost('kal7_9_blind', 'blind', 5)], controlImmuneUntil: 0 };
  frames(1);
  const icons = [...document.querySelectorAll('#kal7-running-skills .aura')];
  expect(icons.map((icon) => [icon.getAttribute('aria-label'), icon.querySelector('.aura-time')?.textContent])).toEqual(
    [['Unbreakable Stance', '15 s']],
  );
  world.player.kal7Effects = undefined;
  frames(1);
  expect(find('#kal7-running-skills').childElementCount).toBe(0);
});

it('follows no deeds of a classic character who has his name', () => {
  const classic = { cfg: { ...world.cfg, gameProfile: 'qel-classic' }, player: world.player } as unknown as World;
  writeWatchList(classic, ['first_blood']);
  expect([readWatchList(classic), readWatchList(world)]).toEqual([['first_blood'], []]);
});

it('writes nothing while nothing changes', () => {
  frames(10);
  const before = hud.perfStats().hotDomWrites;
  frames(10);
  expect(hud.perfStats().hotDomWrites).toBe(before);
});

it('opens every window that has a button, and hides those without use', async () => {
  const buttons = [...document.querySelectorAll<HTMLElement>('#side-bar button:not([hidden])')];
  const ids = buttons.map(({ id }) => id);
  expect(ids).toEqual(expect.arrayContaining(['mm-mount-codex', 'mm-spirit', 'mm-codex', 'mm-training']));
  expect(ids.filter((id) => ['mm-talents', 'mm-valecup', 'mm-reliquary'].includes(id))).toEqual([]);
  // A phone's "…" glows while anything behind it calls.
  frames(6);
  expect(document.querySelector('.mm.calling[hidden]')).toBeNull();
  for (const action of ['bags', 'char', 'spellbook', 'questlog', 'deeds', 'crafting', 'kal7Mounts', 'kal7Codex']) {
    hud.toggleWindow(action);
    await vi.waitFor(() => expect(hud.isOpen(action), action).toBe(true));
    frames(1);
    hud.toggleWindow(action);
  }
});

it('calls to the bags while better gear lies there unseen, and marks it', async () => {
  const { record } = world;
  const [weapon, necklace] = kal7RankItems(1, 1);
  const calls = () => find('#mm-bag').classList.contains('calling');
  const gain = (...pieces: readonly Kal7EquipmentDef[]) => {
    const gained = pieces.map(({ itemId }) => [itemId, { itemId, enhancement: 0 }]);
    record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, ...Object.fromEntries(gained) };
    frames(2);
    return calls();
  };
  const marked = () => [...document.querySelectorAll<HTMLElement>('.better')].map(({ dataset }) => dataset.kal7Cell);
  // Above his level.
  expect([calls(), gain(kal7RankItems(1, 2)[0]), gain(weapon)]).toEqual([false, false, true]);
  // Nobody sees the bags behind the loading screen.
  hud.rehearseWindows();
  expect(gain()).toBe(true);
  // Whoever plays by himself reads it where the rest is said, and a press leads there.
  const line = find('.kal7-gear-call');
  const isCalledWhile = (battles: boolean) => {
    world.setKal7AutoBattle(battles);
    frames(2);
    return !line.hidden;
  };
  expect([false, true].map(isCalledWhile)).toEqual([false, true]);
  line.click();
  frames(2);
  expect([calls(), line.hidden, marked()]).toEqual([false, true, [`gear:${weapon.itemId}`]]);
  world.setKal7AutoBattle(false);
  hud.toggleWindow('bags');
  // For an empty slot.
  expect([gain(), gain(necklace)]).toEqual([false, true]);
  hud.toggleWindow('bags');
  find(`[data-kal7-cell="gear:${weapon.itemId}"]`).click();
  expect(marked()).toEqual([`gear:${necklace.itemId}`]);
  hud.toggleWindow('bags');
});

it('makes a moment of better gear: as it is found, and as it is worn', async () => {
  const { record } = world;
  const ring = kal7RankItems(1, 1).find(({ equipSlot }) => equipSlot === 3) ?? expect.unreachable();
  const { itemId, name } = ring;
  record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [itemId]: { itemId, enhancement: 0 } };
  await vi.waitFor(() => {
    frames(1);
    expect(textsOf('#banner .banner-title')).toEqual([localizeSimLabel(name)]);
  });
  expect(find('#banner .banner-subtext').textContent).toMatch(/\+\d/);
  world.equipItem(`${itemId}`);
  frames(2);
  expect(find('#error-line').textContent).toMatch(/^Combat Power: [\d,]+ \(\+[\d,]+\)$/);
});

it('names the key of his ultimate once the gauge is full, and uses it by a press on that', () => {
  const cast = vi.spyOn(world, 'castAbility');
  const keyAt = (gauge: number) => {
    world.player.kal7UltGauge = gauge;
    frames(1);
    find('#kal7-ultimate').click();
    return [find('.kal7-ultimate-key').textContent, cast.mock.calls.length];
  };
  const inSlot = find('#actionbar [data-action="kal7_ultimate_1"] .keybind').textContent;
  expect([keyAt(99), keyAt(100), keyAt(0)]).toEqual([
    ['', 0],
    [inSlot, 1],
    ['', 1],
  ]);
  expect(inSlot).toBeTruthy();
});

it('calls once when his ultimate can be used, which is when it has cooled down too', () => {
  const { player } = world;
  const heard = vi.spyOn(soundEffects, 'playFeedback');
  const callsAt = (gauge: number, isCooling: boolean) => {
    player.kal7UltGauge = gauge;
    if (isCooling) player.cooldowns.set('kal7_ult', 9);
    else player.cooldowns.delete('kal7_ult');
    frames(1);
    return heard.mock.calls.length;
  };
  expect([callsAt(40, false), callsAt(100, true), callsAt(100, false), callsAt(100, false)]).toEqual([0, 0, 1, 1]);
  heard.mockRestore();
  callsAt(0, false);
});

it('shows another player in the gear of this game', async () => {
  const other = world.entities.get(world.addPlayer('mage', 'Sorrel', 'elementalist')) ?? expect.unreachable();
  hud.withWindow('inspect', (window) => window.openFor(other.name, other));
  await vi.waitFor(() => expect(textsOf('.inspect-body [data-kal7-worn] .item-name')).toHaveLength(2));
  expect(find('.inspect-body').textContent).toContain('Talisman');
});

it('leads to the first quest, and takes it at a word', async () => {
  expect(textsOf('#quest-tracker .qt-title')).toEqual([expect.stringContaining('Tracks in the Ford')]);
  const toMaela = expect.stringMatching(/^Travel to the marked objective: Maela/);
  expect(textsOf('#quest-tracker .qt-obj')[0]).toEqual(toMaela);
  find('[data-journey]').click();
  expect(world.kal7AutoQuestActive()).toBe(true);
  world.setKal7AutoQuest(false);
  const giver = [...world.entities.values()].find(({ templateId }) => templateId.endsWith('maela_do_vau'));
  if (!giver) throw new Error('The giver isn’t there');
  Object.assign(world.player.pos, giver.pos);
  hud.windows.questDialog.open(giver.id);
  expect(find('#quest-dialog').textContent).toContain('Tracks in the Ford');
  find('[data-kal7-answer]').click();
  expect(Object.keys(world.kal7PlayerState()?.kal7ArcQuests ?? {})).toHaveLength(1);
  frames(2);
  expect(textsOf('#quest-tracker .qt-obj')[0]).not.toEqual(toMaela);
  hud.handleEvents([{ type: 'questDone', questId: 'M01-Q01' }]);
  expect(textsOf('#chatlog p').at(-1)).toContain('[Tracks in the Ford]');
  await vi.waitFor(() => {
    frames(3);
    expect(textsOf('#chatlog p').at(-1)).toMatch(/You receive .*Sun Stone.* ×2/);
  });
  hud.handleEvents([{ type: 'questAccepted', questId: 'M01-Q04' }]);
  await vi.waitFor(() => expect(textsOf('#chatlog p').at(-1)).toMatch(/You receive 50 silver and Sun Stone/));
  hud.handleEvents([{ type: 'questDone', questId: 'M02-Q03' }]);
  await vi.waitFor(() =>
    expect(textsOf('#chatlog p').at(-1)).toMatch(/Dawn Mount Ticket ×10.* Twilight Mount Ticket ×10/),
  );
  // Its quests have no plain announcement that would be left out.
  hud.handleEvents([
    { type: 'questAccepted', questId: 'M01-Q04' },
    { type: 'log', text: 'Maela waves.', color: '' },
  ]);
  expect(textsOf('#chatlog p').join()).toContain('Maela waves.');
  const found = { nodeType: 'ore', professionId: 'mining', itemId: 'copper_ore', rarity: 'common', rareEvent: null };
  hud.handleEvents([{ type: 'gatherResult', nodeId: 'ore_kal7_m01_1', qty: 1, ...found }]);
  expect(textsOf('#chatlog p').at(-1)).toMatch(/You receive .* and Darksteel ×100/);
  const said = vi.spyOn(world, 'chat');
  hud.chat.openInput('/share');
  find('#chat-input').dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
  expect(said).toHaveBeenCalledExactlyOnceWith('/p [[q:M01-Q01]]');
});

it('tells the story by itself, but doesn’t call after who walks off', () => {
  const giver = [...world.entities.values()].find(({ templateId }) => templateId.endsWith('maela_do_vau'));
  const quest = kal7ArcQuest('M01-Q01');
  if (!giver || !quest) expect.unreachable();
  const { player } = world;
  const isOpenAt = (yards: number) => {
    Object.assign(player.pos, { ...giver.pos, x: giver.pos.x + yards });
    frames(1);
    return hud.windows.questDialog.isOpen;
  };
  isOpenAt(0);
  startKal7NarrativeBeat(world.ctx, player.id, giver, quest, 'accept');
  expect([0, 9, 9, 2].map(isOpenAt)).toEqual([true, false, false, true]);
  world.setKal7AutoQuest(false);
  hud.windows.questDialog.refreshIfChanged();
  expect(hud.windows.questDialog.isOpen).toBe(false);
  expect(isOpenAt(0)).toBe(false);
  const chat = find('#chat-input');
  chat.focus();
  startKal7NarrativeBeat(world.ctx, player.id, giver, quest, 'accept');
  expect([isOpenAt(0), document.activeElement]).toEqual([true, chat]);
  chat.blur();
  // A card from before may take the first.
  while (hud.windows.questDialog.isOpen) hud.closeAll();
  expect([0, 0].map(isOpenAt)).toEqual([false, false]);
});

it('opens no talk over another window on a phone, and tells on once that is closed', async () => {
  const giver = [...world.entities.values()].find(({ templateId }) => templateId.endsWith('maela_do_vau'));
  const quest = kal7ArcQuest('M01-Q01');
  if (!giver || !quest) expect.unreachable();
  const { windows } = hud;
  Object.assign(world.player.pos, giver.pos);
  const seen = async (act?: () => void) => {
    act?.();
    // The windows are watched, and watchers are told a little later.
    await Promise.resolve();
    frames(2);
    return [windows.questDialog.isOpen, windows.bags.isOpen, world.record.kal7NarrativeDialogue !== undefined];
  };
  document.body.classList.add('mobile-touch');
  expect(await seen(() => windows.bags.toggle())).toEqual([false, true, false]);
  startKal7NarrativeBeat(world.ctx, world.playerId, giver, quest, 'accept');
  expect(await seen()).toEqual([false, true, true]);
  expect(await seen(() => windows.bags.close())).toEqual([true, false, true]);
  expect(await seen(() => windows.bags.toggle())).toEqual([false, true, true]);
  expect(await seen(() => windows.bags.close())).toEqual([true, false, true]);
  expect(await seen(() => hud.closeAll())).toEqual([false, false, false]);
  document.body.classList.remove('mobile-touch');
});

it('tells each step that is done, and what the giver makes of it', () => {
  const state = world.kal7PlayerState()?.kal7ArcQuests?.['M01-Q01'] ?? expect.unreachable();
  for (const stageProgress of [1, 2]) {
    Object.assign(state, { stageIndex: 1, stageProgress });
    frames(1);
  }
  expect(find('#error-line').textContent).toBe('Look at the three trampled places along the bank: 2/3');
  expect(find('#kal7-words').textContent).toBe('');
  Object.assign(state, { stageIndex: 2, stageProgress: 0 });
  frames(1);
  expect(find('#error-line').textContent).toContain('3/3');
  expect(find('#kal7-words.shown').textContent).toContain('They ran from a light.');
  frames(70);
  expect(find('#kal7-words.shown')).toBeNull();
});

it('reads out what a notice board says to those who take its orders', () => {
  hud.handleEvents([{ type: 'questAccepted', questId: 'M01-Q08', pid: world.playerId }]);
  expect(find('#kal7-words.shown').textContent).toContain('The village asks for a pair of willing hands.');
});

it('lets him pass a lesson that he had learnt before it came', async () => {
  const { kal7Equipment, kal7EquipmentInstances, kal7ArcQuests = {} } = world.record;
  Object.assign(kal7EquipmentInstances?.[kal7Equipment?.[1] ?? 0] ?? expect.unreachable(), { enhancement: 1 });
  kal7ArcQuests['M01-Q04'] = { questId: 'M01-Q04', state: 'active', stageIndex: 2, stageProgress: 0 };
  markKal7StateChanged(world.record);
  frames(2);
  find('[data-lesson="M01-Q04"]').click();
  const isPassed = () => {
    const { stageIndex, state } = kal7ArcQuests['M01-Q04'];
    return stageIndex > 2 || state === 'ready';
  };
  expect(isPassed()).toBe(true);
  // Thumbs have no tracker.
  kal7ArcQuests['M01-Q04'] = { questId: 'M01-Q04', state: 'active', stageIndex: 2, stageProgress: 0 };
  markKal7StateChanged(world.record);
  hud.withWindow('questlog', (log) => log.openWithQuest('M01-Q04'));
  await vi.waitFor(() => expect(hud.isOpen('questlog')).toBe(true));
  frames(2);
  find('#quest-log-window [data-lesson="M01-Q04"]').click();
  expect(isPassed()).toBe(true);
});

it('opens the workshop for its lesson, and shuts it for Escape and for nothing else', async () => {
  while (hud.closeAll());
  const { kal7ArcQuests } = world.record;
  const lesson = { questId: 'M01-Q04', state: 'active', stageIndex: 1, stageProgress: 0 } as const;
  world.record.kal7ArcQuests = { [lesson.questId]: lesson };
  markKal7StateChanged(world.record);
  frames(2);
  const opener = () => find('#quest-tracker [data-window="crafting"]');
  opener().click();
  await vi.waitFor(() => expect(hud.isOpen('crafting')).toBe(true));
  opener().click();
  expect(hud.isOpen('crafting')).toBe(true);
  const levels = { previousLevel: 0, targetLevel: 1, level: 1, chanceBps: 10000 };
  hud.handleEvents([{ type: 'kal7EnhancementResult', pid: world.playerId, outcome: 'success', itemId: 1, ...levels }]);
  await vi.waitFor(() => expect(find('.kal7-result-card')).toBeTruthy());
  hud.closeAll();
  expect(hud.isOpen('crafting')).toBe(false);
  world.record.kal7ArcQuests = kal7ArcQuests;
  markKal7StateChanged(world.record);
});

it('says why one who plays by himself stands: for a lesson, for his strength, for want of a ticket, or for good', () => {
  const { record, player } = world;
  const { kal7ArcQuests, kal7AutoQuest } = record;
  const lesson = { questId: 'M01-Q04', state: 'active', stageIndex: 2, stageProgress: 0 } as const;
  record.kal7ArcQuests = { [lesson.questId]: lesson };
  const { questId, stageIndex: siteIndex } = lesson;
  const saysAt = (kal7WaitsFor?: Kal7Waiting, wounds = 0) => {
    record.kal7AutoQuest = { questId, phase: 'to-site', siteIndex, suspended: kal7WaitsFor === 'ticket' };
    Object.assign(record, { kal7WaitsFor });
    Object.assign(player, { inCombat: false, hp: player.maxHp - wounds });
    player.pos.x += 1;
    markKal7StateChanged(record);
    return [1, 8].map((count) => {
      frames(count);
      return find('.kal7-battle-status').textContent;
    });
  };
  const ofLesson = 'Auto Journey waits for you: Enhance a worn piece to +1 (Equipment Workshop)';
  expect(saysAt('lesson')).toEqual([ofLesson, ofLesson]);
  // Not on his way, and not between two steps.
  expect(saysAt('strength', 1)).toEqual(['', 'You go on by yourself once you have recovered.']);
  expect(saysAt('strength')).toEqual(['', '']);
  expect(saysAt()).toEqual(['', '']);
  expect(saysAt('ticket')[0]).toContain('No KAL7 dungeon tickets remain');
  record.kal7AutoQuest = undefined;
  hud.handleEvents([{ type: 'error', text: kal7Messages.journeyGivenUp, pid: player.id }]);
  frames(40);
  expect(find('.kal7-battle-status').textContent).toBe(kal7Messages.journeyGivenUp);
  Object.assign(record, { kal7ArcQuests, kal7AutoQuest });
  markKal7StateChanged(record);
});

it('lets the last press of a won fight pass, but says when nobody is chosen', () => {
  const { player } = world;
  const foe = [...world.entities.values()].find(({ kind }) => kind === 'mob') ?? expect.unreachable();
  const toldOf = (targetId: number | null) => {
    // What earlier presses were refused for is told first.
    hud.handleEvents(world.tick());
    player.targetId = targetId;
    find('#error-line').textContent = '';
    world.castAbility('kal7_skill_1102');
    hud.handleEvents(world.tick());
    return find('#error-line').textContent;
  };
  Object.assign(foe, { dead: true, hp: 0, corpseTimer: 9 });
  Object.assign(player, { inCombat: true, combatTimer: 0 });
  expect([toldOf(foe.id), toldOf(null)]).toEqual(['', castingMessages.noTarget]);
  Object.assign(foe, { dead: false, hp: foe.maxHp });
});

it('calls a creature as the quest does that asks for it', () => {
  const { record, player } = world;
  const { questId, stages } = kal7ArcQuest('M01-Q06') ?? expect.unreachable();
  const stageIndex = stages.findIndex(({ kind }) => kind === 'interrupt-ritual');
  record.kal7ArcQuests = {
    ...record.kal7ArcQuests,
    [questId]: { questId, state: 'active', stageIndex, stageProgress: 0 },
  };
  markKal7StateChanged(record);
  const told = (templateId: string) =>
    mobTooltipHtml(
      { ...player, kind: 'mob', templateId, name: 'Acólito do Meio-Dia', mobFamily: 'beast', hostile: true },
      world,
    );
  const [name] = kal7StageMobNames(stages[stageIndex]);
  const tooltip = told(`kal7_quest_${questId.toLowerCase()}_${stageIndex}_0_${name}`);
  expect(tooltip).toContain(escapeHtml(stages[stageIndex].text));
  expect(tooltip).toContain('Noon Acolyte');
  expect(told('kal7_m01-vila-do-vau_thorn_imp')).not.toContain('tt-quest');
});

it('calls a creature in the chat as over its head', async () => {
  const foe = [...world.entities.values()].find(({ name }) => name === 'Salteador') ?? expect.unreachable();
  foe.pos = { ...world.player.pos };
  const heard = () => {
    announce(world.ctx, foe, mobMessages.flees, '');
    mobYell(world.ctx, foe, 'Run!');
    hud.handleEvents(world.tick());
    // Somebody else stands there and hears it too.
    return textsOf('#chatlog p').slice(-3).join(' ');
  };
  expect(heard()).toMatch(/Cutthroat attempts to flee!.*Cutthroat yells: Run!/);
  await speakAlso('messages', 'kal7Stories');
  await loadAllTexts('de_DE');
  setLanguage('de_DE');
  const inGerman = heard();
  setLanguage('en');
  expect(inGerman).toMatch(/Halsabschneider versucht zu fliehen!.*Halsabschneider/);
});

it('holds on the rim of the round map where his quest goes on', () => {
  const { record, player } = world;
  const kept = record.kal7ArcQuests;
  const { questId, stages } = kal7ArcQuest('M01-Q01') ?? expect.unreachable();
  const stageIndex = stages.findIndex(({ kind }) => kal7StageFamily(kind) === 'combat');
  const pinned = (quests: typeof kept, center: Point) => {
    record.kal7ArcQuests = quests;
    markKal7StateChanged(record);
    run(world, 1);
    const { markers } = overworldMapModel(world, { center, scale: 1.5, size: 162 }, 'minimap');
    return markers.flatMap(({ isPinned, label, pos }) => (isPinned ? [{ label, pos }] : []));
  };
  const far = { x: player.pos.x - 120, z: player.pos.z - 120 };
  expect(pinned({}, far)).toMatchObject([{ label: 'availableQuest' }]);
  const active = { [questId]: { questId, state: 'active', stageIndex, stageProgress: 0 } } as const;
  const [next] = pinned(active, far);
  expect(next.label).toBe('questObjective');
  expect(pinned(active, next.pos)).toEqual([]);
  record.kal7ArcQuests = kept;
  markKal7StateChanged(record);
});

it('counts in the log what he has for a delivery', () => {
  const { record } = world;
  const order = { questId: 'M01-Q08', state: 'active', stageIndex: 0, stageProgress: 0 } as const;
  record.kal7ArcQuests = { ...record.kal7ArcQuests, 'M01-Q08': { ...order, selectedStageIndexes: [0, 1, 2] } };
  record.kal7ArcRewards = { ...record.kal7ArcRewards, items: { 'material-reed': 1, 'bound-spirit-replica': 4 } };
  markKal7StateChanged(record);
  hud.withWindow('questlog', (log) => log.openWithQuest('M01-Q08'));
  frames(2);
  expect(find('#quest-log-window .ql-detail').textContent).toContain('Eligible materials: 1/2');
  hud.toggleWindow('questlog');
});

it('lets him choose in the spellbook what fights by itself, and when a potion is drunk', async () => {
  hud.toggleWindow('spellbook');
  await vi.waitFor(() => expect(hud.isOpen('spellbook')).toBe(true));
  find('#spellbook [data-focus-key="auto-kal7_skill_1102"]').click();
  frames(1);
  const onBar = find('#actionbar-stack [data-ability-id="kal7_skill_1102"].kal7-auto-skill-toggle');
  expect(onBar.getAttribute('aria-pressed')).toBe('false');
  document.body.classList.add('mobile-touch');
  frames(1);
  const slider = find<HTMLInputElement>('#spellbook [data-potion-threshold="mana"]');
  slider.value = '65';
  slider.dispatchEvent(new Event('change', { bubbles: true }));
  expect(world.kal7AutoPotionThresholds().mana).toBe(65);
  document.body.classList.remove('mobile-touch');
  hud.toggleWindow('spellbook');
});

it('has both tools within reach of a thumb', () => {
  buildTouchPage();
  hud.layOut();
  find('#mobile-auto-battle').click();
  frames(1);
  const pressed = ['#mobile-auto-battle', '#kal7-auto-battle'].map((id) => find(id).getAttribute('aria-pressed'));
  expect(pressed).toEqual([`${world.kal7AutoBattleActive()}`, `${world.kal7AutoBattleActive()}`]);
  expect(find('#mobile-auto-collect').getAttribute('aria-label')).toBe('Auto Collect');
});

it('reads on in the log about the quest that a thumb has turned to on the strip', () => {
  const side = kal7ArcQuests.find(({ group }) => group === 'side')?.questId ?? expect.unreachable();
  const { kal7ArcQuests: open = {} } = world.record;
  open[side] = { questId: side, state: 'active', stageIndex: 0, stageProgress: 0 };
  markKal7StateChanged(world.record);
  const strip = new MobileQuestStrip(hud);
  document.body.classList.add('mobile-touch');
  strip.everyTenth(0);
  const read = () => {
    hud.toggleWindow('questlog');
    const [title] = textsOf('#quest-log-detail-title');
    hud.toggleWindow('questlog');
    return title;
  };
  const titles = new Set<string>();
  for (const _ of hud.overlays.questTracker.forStrip()) {
    expect(read()).toBe(find('#quest-strip-title').textContent);
    titles.add(read());
    strip.cycle(1);
  }
  document.body.classList.remove('mobile-touch');
  delete open[side];
  expect(titles).toContain(kal7QuestTitle(side));
});

it('calls everything in each language as the lists of names do', async () => {
  const named = () => [kal7QuestTitle('M01-Q01'), classDisplayName('mage'), localizeSimLabel('Chama do Dragão')];
  expect(named()).toEqual(['Tracks in the Ford', 'Elementalist', 'Dragon Flame']);
  expect(kal7QuestTitle('kal7_m01_q01')).not.toContain('kal7');
  await speakAlso('kal7');
  await loadAllTexts('de_DE');
  setLanguage('de_DE');
  const names = named();
  const skill = world.known.find(({ def }) => def.id === 'kal7_skill_1102') ?? expect.unreachable();
  const tooltip = kal7AbilityTooltip(skill, world) ?? '';
  const note = escapeHtml(translate('hudChrome.kal7.skillCooldownDisclosure'));
  setLanguage('en');
  expect(names).toEqual(['Spuren in der Furt', 'Elementarmagier', 'Drachenflamme']);
  expect(tooltip).toContain('Leerenhieb');
  expect(tooltip).toContain('in einem 8 m langen und 3 m breiten Streifen vor dir erleiden 65\u00a0% des Schadens.');
  expect([tooltip.split(note).length, tooltip.includes(escapeHtml(kal7CooldownNote))]).toEqual([2, false]);
});
