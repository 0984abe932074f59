// What players type when they look for what the guide explains: "craft" for forging, "lag" for a slow game. Nobody reads
// this, but the search looks here first. The order is of no matter, and little of an ending. A word stands only where its
// answer does: who asks how to sell is better told nothing than where to buy. Other languages have what is typed there,
// which needn't be a translation.

/** By page, section (`gear.codex`), class and kind of land. */
export const searchWordTexts = {
  /** These stand in any question, and say nothing of what is asked for. What is cut from a word's end has a hyphen before it. */
  'guide.words.idle':
    'a an the i im my me we our us you your it its is are am was be been do does did doing can could will would should may might must to of in on at for from with by as and or if so not no dont cant wont don won didn doesn isn how what whats which where wheres when why who whose there this that these those some any all get gets getting got need want have has had go going use using make making find give know tell show please thing things something really just still about into out up than then them they he she his her game ostravel',
  /** These say less than the thing that it is done to. Each is found only in the form in which a place has it. */
  'guide.words.verbs':
    'buy buying purchase obtain acquire earn unlock open change switch pick choose take put add see look start begin learn create',

  'guide.words.home.facts': 'many much count number size big content maximum max cap highest',
  'guide.words.home.journey': 'story plot campaign long length beginning start end ending finish',
  'guide.words.home.systems': 'classic kal7 two games mode modes versions difference one same',
  'guide.words.home.pages': 'overview index contents topics wiki',

  'guide.words.how-to-play':
    'play playing tutorial guide beginner newbie noob new player start starting started basics tips help first steps learn controls',
  'guide.words.how-to-play.modes':
    'offline online mode modes singleplayer single player solo alone multiplayer mmo server realm browser install download gone lost disappeared saved',
  'guide.words.how-to-play.choosing':
    'start begin new character create creation pick select choose choice class classes job best good better beginner newbie noob easy easiest recommended kal7 classic server realm list',
  'guide.words.how-to-play.moving':
    'controls movement move walk run wasd camera view zoom look turn rotate mouse combat fight attack hit shoot cast spell skill ability target aim enemy hotbar action bar cooldown mana ultimate ult talk npc interact loot pick pickup drops items',
  'guide.words.how-to-play.keys':
    'controls key keyboard keybinds keybindings binds hotkeys shortcuts buttons rebind remap change wasd jump run autorun inventory bag bags backpack open map chat spellbook mount press',
  'guide.words.how-to-play.devices':
    'mobile phone smartphone cellphone tablet ipad iphone android ios touch touchscreen controller gamepad joystick pad controls',
  'guide.words.how-to-play.quest':
    'next lost first start begin where objective marker tracker track map quest giver npc tutorial noob',
  'guide.words.how-to-play.auto':
    'afk idle bot fight own automatic automatically auto autoplay autopilot autobattle autoattack autofight autoquest autopath autofarm farm farming grind grinding away itself alone hunting monsters mobs',
  'guide.words.how-to-play.dying':
    'die died dead death killed respawn revive revival resurrect resurrection rez ghost corpse body graveyard cemetery penalty punishment lose xp items weak weakness sickness debuff keeper',

  'guide.words.classes': 'class job role roles hero character list',
  'guide.words.classes.all':
    'class job roles compare comparison difference differences pick choose choice range melee ranged weapon weapons',
  'guide.words.classes.skillUnlocks':
    'skill skills spell spells ability abilities train training learn unlock upgrade improve book books tome tomes manual study ultimate ult special',
  'guide.words.class.warrior': 'tank knight fighter barbarian paladin swordsman sword greatsword melee frontline',
  'guide.words.class.elementalist':
    'mage wizard sorcerer witch magic caster spells fire ice frost lightning aoe staff ranged',
  'guide.words.class.taoist': 'healer heal healing priest cleric monk shaman support staff magic',
  'guide.words.class.arbalist':
    'archer ranger hunter marksman sniper bow crossbow arrow rogue assassin stealth invisible poison ranged distance',
  'guide.words.class.lancer': 'spear spearman lance pike polearm dragoon knight melee',

  'guide.words.gear': 'equipment items item armor armour weapon weapons gear stronger better',
  'guide.words.gear.inventory':
    'armor armour weapon weapons equipment items helmet boots gloves ring necklace accessories buy buying shop store vendor merchant trader purchase drop drops loot elite farm better new first starter',
  'guide.words.gear.progression':
    'craft crafting forge smith blacksmith anvil workshop armor armour weapon sword upgrade improve strengthen stronger enchant enchantment enhance enhancement reinforce refine plus scroll solar break broke broken destroy destroyed explode lose fail failed failure risk safe protect protection chance success rate ward',
  'guide.words.gear.ranks':
    'color colors colour colours rarity quality tier grade rank common uncommon rare epic legendary mythic white green blue purple orange red cost price materials requirement required wear best strongest',
  'guide.words.gear.metalConversion':
    'convert conversion exchange swap combine refine smelt melt transmute upgrade metal ingots bars old leftover extra useless copper',
  'guide.words.gear.miningSources':
    'mine miner mining ore ores vein veins node nodes rock pickaxe dig gather gathering collect resources resource materials material farm farming metal iron darksteel more',
  'guide.words.gear.miningBands':
    'ore ores metal location locations spot spots where region farm farming mine map iron steel',
  'guide.words.gear.codex':
    'codex achievement achievements collection collector collect collectibles album compendium encyclopedia catalog register permanent bonus reward rewards completion unlock',

  'guide.words.companions': 'pet pets companion familiar animal animals buddy sidekick partner minion collection album',
  'guide.words.companions.spirits': 'pet pets familiar fairy ghost spirit follow follower bonus buff proc stats helper',
  'guide.words.companions.mounts':
    'mount mounts horse horses pony ride riding rider dragon dragons speed faster run animal',
  'guide.words.companions.summon':
    'mount mounts horse horses pony dragon dragons spirit spirits pet pets buy buying obtain acquire earn gacha pull pulls roll rolls reroll draw lottery lootbox summon summoning ticket tickets rate rates drop probability chance odds percent luck fuse fusion merge merging combine duplicate duplicates copies extra unlock legendary epic rare grade album collection',

  'guide.words.world':
    'map maps world region regions zone zones area areas land lands location locations place places town towns city npc monsters',
  'guide.words.land.vale': 'river valley meadow grass green village starting area',
  'guide.words.land.marsh': 'swamp marsh reeds wetland',
  'guide.words.land.gale': 'highland hills ruins wind',
  'guide.words.land.dusk': 'forest woods wood trees',
  'guide.words.land.cave': 'cave caves cavern underground crypt',
  'guide.words.land.haunt': 'haunted undead ghosts graveyard skeletons spooky',
  'guide.words.land.peaks': 'mountain mountains fortress castle fog',
  'guide.words.land.fen': 'swamp marsh bog fen',
  'guide.words.land.jungle': 'jungle rainforest mangrove tropical',
  'guide.words.land.desert': 'desert sand dunes pyramid tombs',
  'guide.words.land.volcano': 'volcano lava fire',
  'guide.words.land.ember': 'lava fire burnt forge',
  'guide.words.land.frost': 'snow ice icy winter cold tundra',
  'guide.words.land.night': 'night dark darkness',

  'guide.words.quests': 'quest mission missions task tasks questline list',
  'guide.words.quests.catalog': 'many number total count',
  'guide.words.quests.campaign':
    'level leveling levelling levels lvl xp exp experience fast faster quick quickly progress story main campaign next region zone area unlock open gate door locked blocked daily dailies quests noticeboard board repeatable repeat side optional order',
  'guide.words.quests.objectives':
    'objective objectives types kinds escort protect defend collect kill deliver delivery follow track tracks repair lesson tutorial stuck complete finish steal stolen',
  'guide.words.quests.main': 'main story quests list chapters',
  'guide.words.quests.side': 'side quests optional extra errands list',
  'guide.words.quests.repeatable':
    'daily dailies quests repeatable orders noticeboard board bounty bounties contracts list',

  'guide.words.dungeons': 'dungeon dungeons instance instances trial trials',
  'guide.words.dungeons.open': 'dungeon instance classic',
  'guide.words.dungeons.ticketed':
    'dungeon trial enter entrance entry entries ticket tickets attempts tries runs limit daily reset resets refill refresh time timezone solo alone party combat power cp score gearscore rating strong weak hard difficulty recommended level requirement required',

  'guide.words.faq': 'faq help question questions problem trouble answers',
  'guide.words.faq.q1': 'classic kal7 mode modes difference compare comparison better versus vs max maximum cap level',
  'guide.words.faq.q2': 'account login log sign signin signup register registration username',
  'guide.words.faq.q3':
    'save saves saved saving progress character lost lose gone disappeared vanished missing reset reload refresh close continue load cloud sync device computer transfer',
  'guide.words.faq.q4':
    'friend friends party group team invite join together coop op multiplayer host hosting server lan private social',
  'guide.words.faq.q5':
    'lag lags lagging laggy slow fps frames framerate performance stutter stuttering freeze freezes freezing frozen choppy graphics quality low old pc computer laptop gpu optimize',
  'guide.words.faq.q6': 'map editor create build design own custom level world creator',
  'guide.words.faq.q7':
    'sound sounds audio music song volume silent silence mute muted hear hearing quiet voice voices speakers headphones',
  'guide.words.faq.q8': 'stuck unstuck trapped wedged hole fell fallen escape free rescue rock wall cannot move',
} as const;
