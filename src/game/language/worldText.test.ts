import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { delveDefs } from '../content/instances/delves/delveDefs';
import { delveModules } from '../content/instances/delves/delveModules';
import { dungeonDefs } from '../content/instances/dungeonDefs';
import { localizeTalentName } from './contentNames';
import { loadLocale, setLanguage } from './translate';
import { addSentences, localizeSimLabel, localizeSpeech, localizeSystemText, simMessage } from './worldText';

vi.mock('../sim/world/messages', () => ({
  messages: {
    casting: { dead: 'You are dead.', learnt: 'You have learnt {name} (rank {rank}).' },
    rifts: { descend: 'You descend deeper into {floor}.' },
    delves: { tier: 'You must be level {level} to enter {name} on {label}.', room: '{room}: Clear the room.' },
    movement: { drowning: 'Drowning' },
    pvp: { queued: 'Stand by for an opponent…' },
    chat: { dead: 'You are dead.', joins: '{player} joins the party.', muted: 'You are muted for another {time}.' },
    social: { who: '{player}, level {level} {className}, {zone} ({status})' },
    emotes: { wave: { toward: 'waves at {to}.' } },
    items: {
      bought: 'Bought {item} for {money}.',
      boughtBack: 'Bought back {item} for {money}.',
      worn: 'Equipped: {items}.',
      quests: 'Quest log ({count}): {entries}.',
      empty: '(empty)',
    },
  },
}));
vi.mock('./locales/de_DE/game', () => ({
  de_DE: {
    'sim.chat.dead': 'Du bist tot.',
    'entities.dungeons.hollow_crypt.leaveText': 'Du steigst hinaus.',
    'entities.delves.drowned_litany.leaveText': 'Du tauchst auf.',
    'entities.delves.drowned_litany.name': 'Ertrunkene Litanei',
    'delveUi.moduleName.reliquary_finale': 'Chor des Diakons',
    'delveUi.board.tier.heroic': 'Heroisch',
    'sim.delves.tier': '{name} ({label}) erst ab Stufe {level}.',
    'sim.delves.room': '{room}: Räumt den Raum.',
    'sim.emotes.wave.toward': 'winkt {to} zu.',
    'said.its_mine': 'Meins!',
    'sim.chat.joins': '{player} tritt bei.',
    'sim.chat.muted': 'Noch {time} stumm.',
    'time.days': '{count} Tage',
    'sim.social.who': '{player}, {className} der Stufe {level}, {zone} ({status})',
    'entities.classes.warrior.name': 'Krieger',
    'who.statusCombat': 'im Kampf',
    'sim.casting.learnt': 'Rang {rank} von {name} gelernt.',
    'sim.items.bought': '{item} für {money} gekauft.',
    'sim.items.worn': 'Angelegt: {items}.',
    'sim.items.quests': 'Questlog ({count}): {entries}.',
    'entities.quests.q_greyjaw.title': 'Der alte Wolf',
    'entities.items.greyjaw_fang.name': 'Graukiefers Zahn',
    'itemUi.slots.chest': 'Brust',
    'sim.items.empty': '(leer)',
    'entities.abilities.dark_pact.name': 'Blutbund',
    'entities.talentNames.Hexstorm': 'Fluchsturm',
    'entities.effectNames.Brood Venom': 'Brutgift',
    'hudChrome.warlock.doom': 'Verdammnis',
    'sim.movement.drowning': 'Ertrinken',
    'sim.pvp.queued': 'Gleich geht es los …',
    'sim.kal7.wayShut': 'Noch zu.',
    'entities.abilities.sap.name': 'Knüppeln',
    'entities.talentNames.Pursuit': 'Verfolgung',
    'itemUi.money.copperShort': 'K',
    'sim.rifts.descend': 'Du steigst hinab: {floor}.',
    'hudChrome.riftMap.reaches': '{theme}, Tiefe {depth}',
    'hudChrome.riftMap.theme.frost': 'Frostfeste',
    'hudChrome.riftMap.name': '{noun}{place}',
    'entities.rifts.Glacier': 'Gletscher',
    'entities.rifts.Maw': 'schlund',
  },
}));

beforeAll(async () => {
  await loadLocale('de_DE');
  setLanguage('de_DE');
});
afterAll(() => setLanguage('en'));

it.each([
  ['You are dead.', 'Du bist tot.'],
  ['You have learnt Sap (rank 2).', 'Rang 2 von Knüppeln gelernt.'],
  ['Sap joins the party.', 'Sap tritt bei.'],
  ['You descend deeper into Frostbound Reaches: Depth 2.', 'Du steigst hinab: Frostfeste, Tiefe 2.'],
  ['You descend deeper into The Glacier Maw: Frostbound Depth 2.', 'Du steigst hinab: Frostfeste, Tiefe 2.'],
  ['Bought Glacier for 5c.', 'Glacier für 5K gekauft.'],
  ['You descend deeper into The Glacier Maw.', 'Du steigst hinab: Gletscherschlund.'],
  ['You must be level 12 to enter The Drowned Litany on Heroic.', 'Ertrunkene Litanei (Heroisch) erst ab Stufe 12.'],
  [`${delveModules.reliquary_finale.name}: Clear the room.`, 'Chor des Diakons: Räumt den Raum.'],
  ['You are muted for another 3 days.', 'Noch 3 Tage stumm.'],
  ['Sap, level 5 Warrior, Mirefen Marsh (combat)', 'Sap, Krieger der Stufe 5, Mirefen Marsh (im Kampf)'],
  ['Bought Sap x5 for 2s 5c.', 'Knüppeln x5 für 2s 5K gekauft.'],
  ['Equipped: Chest: (empty), Tail: Odd Thing.', 'Angelegt: Brust: (leer), Tail: Odd Thing.'],
  ['Bought back Sap for 5c.', 'Bought back Sap for 5c.'],
  ['Stand by for an opponent...', 'Gleich geht es los …'],
  [
    "Quest log (2): The Old Wolf — Old Greyjaw's Fang 0/1 | Sap (ready).",
    'Questlog (2): Der alte Wolf — Graukiefers Zahn 0/1 | Knüppeln (Complete).',
  ],
  ['You are dead', 'You are dead'],
])('"%s" reads "%s"', (english, german) => {
  expect(localizeSystemText(english)).toBe(german);
});

it('translates emotes and what creatures say, and nothing that a player writes', () => {
  const said = [
    { channel: 'emote', cls: 'mage', words: 'waves at Sap.' },
    { channel: 'emote', cls: 'mage', words: 'Sap joins the party.' },
    { channel: 'yell', words: "It's mine!" },
    { channel: 'yell', cls: 'mage', words: "It's mine!" },
    { channel: 'say', words: 'Hm.' },
  ] as const;
  expect(said.map(localizeSpeech)).toEqual(['winkt Sap zu.', 'Sap joins the party.', 'Meins!', "It's mine!", 'Hm.']);
});

it('knows what is said of leaving a dungeon or a delve', () => {
  expect([dungeonDefs.hollow_crypt, delveDefs.drowned_litany].map((def) => localizeSystemText(def.leaveText))).toEqual([
    'Du steigst hinaus.',
    'Du tauchst auf.',
  ]);
});

it('falls back to English, then to the key', () => {
  expect(['chat.dead', 'casting.dead', 'nothing'].map((key) => simMessage(key))).toEqual([
    'Du bist tot.',
    'You are dead.',
    'nothing',
  ]);
  expect(['Sap', 'Pursuit', 'Zeal'].map(localizeTalentName)).toEqual(['Knüppeln', 'Verfolgung', 'Zeal']);
});

it('names auras and blows, wherever their word comes from', () => {
  const labels = ['Sanguine Covenant', 'Hexstorm', 'Drowning', 'Condemnation', 'Brood Venom', 'Odd Thing'];
  expect(labels.map(localizeSimLabel)).toEqual([
    'Blutbund',
    'Fluchsturm',
    'Ertrinken',
    'Verdammnis',
    'Brutgift',
    'Odd Thing',
  ]);
});

it('learns what another game says', () => {
  expect(localizeSystemText('Not open yet.')).toBe('Not open yet.');
  addSentences({ kal7: { wayShut: 'Not open yet.' } });
  expect(localizeSystemText('Not open yet.')).toBe('Noch zu.');
});
