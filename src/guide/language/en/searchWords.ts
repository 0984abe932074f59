// What players type when they look for what the guide explains: "craft" for forging, "lag" for a slow game. Nobody reads
// this, but the search looks here first. The order is of no matter, and little of an ending. Other languages have what is
// typed there, which needn't be a translation.

/** By page, section (`gear.codex`), class and kind of land. */
export const searchWordTexts = {
  /** These stand in any question, and say nothing of what is asked for. */
  'guide.words.idle':
    'a an the i im my me we our us you your it its is are am was be been do does did doing can could will would should may might must to of in on at for from with by as and or if so not no dont cant wont how what whats which where wheres when why who whose there this that these those some any all get gets getting got need want have has had go going use using make making find give know tell show please thing things something really just still about into out up than then them they he she his her game ostravel',

  'guide.words.home.facts': 'how many much number size big content maximum max cap highest',
  'guide.words.home.journey':
    'story plot lore campaign long length hours beginning start end ending finish about setting',
  'guide.words.home.systems': 'classic kal7 two games versions difference which one same',
  'guide.words.home.pages': 'overview index contents topics wiki',

  'guide.words.how-to-play':
    'tutorial guide beginner newbie noob new player start starting started basics tips help first steps learn controls',
  'guide.words.how-to-play.modes':
    'offline online singleplayer single player solo alone multiplayer mmo server realm internet connection wifi browser install download character gone lost deleted disappeared saved',
  'guide.words.how-to-play.choosing':
    'start begin new character create creation pick select choose beginner newbie easy easiest recommended switch change name server realm list',
  'guide.words.how-to-play.moving':
    'controls movement move walk run wasd camera view zoom look turn rotate mouse combat fight attack hit shoot cast spell skill ability target lock aim enemy hotbar action bar cooldown mana ultimate ult talk npc interact loot pick pickup drops',
  'guide.words.how-to-play.keys':
    'controls key keyboard keybinds keybindings binds hotkeys shortcuts buttons rebind remap change wasd jump run autorun inventory bag bags backpack open map chat spellbook menu settings options press',
  'guide.words.how-to-play.devices':
    'mobile phone smartphone cellphone tablet ipad iphone android ios touch touchscreen controller gamepad joystick pad xbox playstation ps4 ps5 switch steam deck console controls',
  'guide.words.how-to-play.quest':
    'next quest lost stuck now first start begin where go next objective marker arrow tracker track minimap map quest giver npc potion potions drink tutorial noob',
  'guide.words.how-to-play.auto':
    'afk idle bot botting automatic automatically auto autoplay autopilot autobattle autoattack autofight autoquest autopath autofarm farm farming grind grinding sleep away itself alone macro hunting monsters mobs',
  'guide.words.how-to-play.dying':
    'die died dead death killed respawn revive revival resurrect resurrection rez ghost corpse body graveyard cemetery penalty punishment lose xp items weak weakness sickness debuff keeper',

  'guide.words.classes': 'class job profession role roles hero character build tier list',
  'guide.words.classes.all':
    'class job roles compare comparison difference best strongest overpowered op good easy beginner solo pvp pve pick choose choice dps damage range weapon weapons',
  'guide.words.classes.skillUnlocks':
    'skill skills spell spells ability abilities talent talents passive moves attacks train training trainer learn unlock upgrade improve points tree book books tome tomes manual study ultimate ult special',
  'guide.words.class.warrior':
    'tank knight fighter barbarian paladin swordsman sword greatsword melee frontline strong beginner',
  'guide.words.class.elementalist':
    'mage wizard sorcerer witch magic caster spells fire ice frost lightning aoe staff ranged',
  'guide.words.class.taoist': 'healer heal healing priest cleric monk shaman support buff staff magic',
  'guide.words.class.arbalist':
    'archer ranger hunter marksman sniper bow crossbow arrow rogue assassin stealth invisible trap poison ranged distance',
  'guide.words.class.lancer': 'spear spearman lance pike polearm dragoon knight melee fast mobile',

  'guide.words.gear': 'equipment items item armor armour weapon weapons gear outfit stats stronger better best',
  'guide.words.gear.inventory':
    'armor armour weapon weapons equipment items helmet boots ring accessories slots buy buying shop store vendor merchant trader sell purchase gold drop drops loot elite farm better new first starter equip wear',
  'guide.words.gear.progression':
    'craft crafting forge smith blacksmith anvil workshop recipe armor armour weapon sword upgrade improve strengthen stronger damage enchant enchantment enhance enhancement reinforce refine plus scroll solar break broke broken destroy destroyed explode lose fail failed failure risk safe protect protection chance success rate odds ward',
  'guide.words.gear.ranks':
    'color colors colour colours rarity quality tier grade rank common uncommon rare epic legendary mythic white green blue purple orange yellow red gold cost price materials requirement required wear best strongest set',
  'guide.words.gear.metalConversion':
    'convert conversion exchange swap combine refine smelt melt transmute upgrade metal ingots bars old leftover extra useless copper',
  'guide.words.gear.miningSources':
    'mine miner mining ore ores vein veins node nodes rock pick pickaxe dig gather gathering collect resources resource materials material farm farming metal iron darksteel more',
  'guide.words.gear.miningBands':
    'ore ores metal location locations spot spots where region farm farming mine map iron steel',
  'guide.words.gear.codex':
    'achievement achievements collection collector collect collectibles album compendium encyclopedia catalog trophies trophy register permanent bonus stats reward rewards completion unlock',

  'guide.words.companions': 'pet pets companion familiar animal animals buddy sidekick partner minion collection album',
  'guide.words.companions.spirits':
    'pet pets familiar fairy ghost spirit summon follow follower bonus buff proc stats helper best',
  'guide.words.companions.mounts':
    'mount horse horses pony ride riding rider dragon vehicle speed faster run travel fly flying saddle animal best',
  'guide.words.companions.summon':
    'gacha pull pulls roll rolls reroll draw lottery lootbox summon summoning ticket tickets rate rates drop probability chance odds percent luck lucky pity fuse fusion merge merging combine duplicate duplicates copies extra unlock obtain legendary epic rare grade album collection',

  'guide.words.world':
    'map maps world region regions zone zones area areas land lands location locations place places town towns city travel atlas npc monsters',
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

  'guide.words.quests': 'quest mission missions task tasks questline walkthrough list',
  'guide.words.quests.catalog': 'how many number total count',
  'guide.words.quests.campaign':
    'level leveling levelling levels lvl xp exp experience fast faster quick quickly progress story main campaign next region zone area unlock open gate door locked blocked daily dailies quests noticeboard board repeatable repeat side optional skip order',
  'guide.words.quests.objectives':
    'objective objectives types kinds escort protect defend gather collect kill deliver delivery follow track tracks repair puzzle lesson tutorial stuck complete finish bugged steal stolen',
  'guide.words.quests.main': 'main story quests list chapters',
  'guide.words.quests.side': 'side quests optional extra errands list',
  'guide.words.quests.repeatable':
    'daily dailies quests repeatable orders noticeboard board bounty bounties contracts list',

  'guide.words.dungeons': 'dungeon dungeons instance instances raid raids boss bosses trial trials',
  'guide.words.dungeons.open': 'dungeon instance raid classic enter entrance',
  'guide.words.dungeons.ticketed':
    'dungeon boss trial enter entrance entry entries ticket tickets attempts tries runs limit daily reset resets refill refresh time timezone solo alone party combat power cp score gearscore rating strong weak hard difficulty recommended level requirement required',

  'guide.words.faq': 'faq help support question questions problem trouble answers',
  'guide.words.faq.q1': 'classic kal7 difference compare comparison better versus vs max maximum cap switch',
  'guide.words.faq.q2':
    'account login log sign signin signup register registration password forgot forgotten email username free cost price pay paid money buy subscription download install client',
  'guide.words.faq.q3':
    'save saves saved saving progress character lost lose gone deleted disappeared vanished missing reset wiped reload refresh close continue load cloud sync device computer transfer',
  'guide.words.faq.q4':
    'friend friends party group team invite join together coop op multiplayer guild host hosting server lan private social add chat',
  'guide.words.faq.q5':
    'lag lags lagging laggy slow fps frames framerate performance stutter stuttering freeze freezes freezing frozen crash crashes crashing choppy ping graphics settings quality low old pc computer laptop gpu hot loading black screen optimize minimum requirements specs',
  'guide.words.faq.q6': 'map editor create build design own custom mod mods modding level world workshop creator ugc',
} as const;
