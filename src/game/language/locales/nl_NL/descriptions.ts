import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Legt je hele gewicht in je volgende slag: {weaponDamage} plus $d, en meer dreiging.',
  'entities.abilities.battle_shout.description': 'Een brul die je groep 30 min {value}% meer aanvalskracht geeft.',
  'entities.abilities.battle_stance.description': 'Een evenwichtige houding waarin je 10% meer woede opbouwt.',
  'entities.abilities.overpower.description': 'Een klap die niet te ontwijken valt: {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Je volgende Verminkende Slag binnen {duration} s treft {value%} harder. Stapelt twee keer.',
  'entities.abilities.charge.description': 'Stormt op een vijand af, verdooft hem {duration} s en geeft je 9 woede.',
  'entities.abilities.hamstring.description':
    'Een lage houw: {weaponDamage} plus $d. Vertraagt het doelwit {duration} s met {mult~}.',
  'entities.abilities.taunt.description': 'Dwingt het doelwit om jou aan te vallen.',
  'entities.abilities.slam.description': 'Een zware zwaai: {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Je vaardigheden kosten 10% minder woede.',
  'entities.abilities.seasoned_soldier.description':
    'Je automatische aanvallen met tweehandige wapens treffen 15% harder, nog zonder wat je aanvalskracht toevoegt.',
  'entities.abilities.sudden_death.description':
    'Je slagen hebben 10% kans om Vroeg Graf 10 s lang gratis te maken, hoe gezond het doelwit ook is.',
  'entities.abilities.mortal_strike.description':
    'Een wrede klap: {weaponDamage} plus $d. Het doelwit krijgt {duration} s lang {value%} minder genezing.',
  'entities.abilities.enrage_passive.description':
    'Zolang je razend bent, doe je 7% meer schade en val je 25% sneller aan.',
  'entities.abilities.diabolical_twinstrike.description': 'Dubbelslag heeft 20% kans om zijn lading te houden.',
  'entities.abilities.cleaving_blows.description': 'Rode Oogst geeft een lading Dubbelslag terug.',
  'entities.abilities.berserker_stance.description':
    'Een roekeloze houding: je treft 3% vaker kritiek, en dan 3% harder.',
  'entities.abilities.bloodthirst.description':
    'Een hongerige slag: {weaponDamage} plus $d. Herstelt {pct%} van je gezondheid, geeft {amount} woede en heeft {chance%} kans om je razend te maken.',
  'entities.abilities.thunder_clap.description':
    'Laat de grond beven: $d schade aan vijanden binnen {radius} m, en hun slagen duren {duration} s lang {mult~} langer.',
  'entities.abilities.sunder_armor.description':
    'Schilt 30 s lang $d% van het pantser van het doelwit af en trekt veel dreiging. Stapelt {maxStacks} keer.',
  'entities.abilities.shield_slam.description': 'Een beuk met je schild: $d schade en {amount} woede.',
  'entities.abilities.defensive_stance.description':
    'Een behoedzame houding: je trekt 30% meer dreiging, en doet en krijgt {value~} minder schade.',
  'entities.abilities.bloodrage.description': 'Betaal {pct%} van je gezondheid voor {amount} woede.',
  'entities.abilities.stormthrow.description': 'Werpt een wapen: $d schade.',
  'entities.abilities.raging_gale.description':
    'Slaat twee keer toe, telkens met {weaponDamage} plus $d, en geeft {amount} woede.',
  'entities.abilities.revenge.description':
    'Haalt uit naar vijanden voor je binnen {radius} m: $d schade. Ontwijken, pareren of blokken kan dit gratis maken.',
  'entities.abilities.raised_guard.description': 'Je krijgt {duration} s lang {value%} minder fysieke schade.',
  'entities.abilities.pummel.description': 'Onderbreekt het doelwit en blokkeert die magieschool {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Kritieke treffers laten in 6 s nog 20% van hun schade nabloeden.',
  'entities.abilities.whirlwind.description': 'Raakt alle vijanden binnen {radius} m: $d schade.',
  'entities.abilities.red_harvest.description':
    'Drie woeste slagen, elk met {weaponDamage} plus $d. Daarna ben je {duration} s razend.',
  'entities.abilities.furious_mending.description': 'Herstelt {pct%} van je gezondheid in {duration} s.',
  'entities.abilities.last_stand.description': 'Je gezondheid stijgt {duration} s lang met {value}%.',
  'entities.abilities.berserker_rage.description': 'Je schudt angst en verdoving af en bent {duration} s razend.',
  'entities.abilities.execute.description': 'Maakt een gewonde vijand af: $d schade.',
  'entities.abilities.execute.specNote_fury': 'Geeft je {amount} woede.',
  'entities.abilities.breachmaker.description':
    'Breekt de dekking van het doelwit open: {weaponDamage} plus $d. Het krijgt {duration} s lang {value%} meer schade van jou.',
  'entities.abilities.demoralizing_shout.description':
    'Vijanden binnen {radius} m doen {duration} s lang {pct%} minder schade.',
  'entities.abilities.defiant_bellow.description': 'Alle vijanden binnen {radius} m vallen jou aan.',
  'entities.abilities.heroic_leap.description': 'Spring naar een plek en raak de vijanden daar: $d schade.',
  'entities.abilities.razor_howl.description':
    'Een snijdende huil: $d schade aan vijanden binnen {radius} m, die ook vertragen.',
  'entities.abilities.cleave.description': 'Maait door vijanden voor je binnen {radius} m: $d schade.',
  'entities.abilities.iron_resolve.description':
    'Verbruikt 20 tot 40 woede voor een schild van {duration} s dat {mult} schade per punt absorbeert.',
  'entities.abilities.faultline.description': 'Splijt de grond voor je: $d schade en {stunSec} s verdoving.',
  'entities.abilities.intimidating_shout.description': 'Vijanden binnen {radius} m vluchten {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Je volgende {charges} aanvallen binnen {duration} s treffen kritiek, net als de eerstvolgende van elke bondgenoot binnen {radius} m.',
  'entities.abilities.shield_wall.description': 'Je krijgt {duration} s lang {value%} minder schade.',
  'entities.abilities.reckless_vow.description':
    'Je doet {duration} s lang {value%} meer schade, en krijgt er {value:2%} meer.',
  'entities.abilities.red_banner.description':
    'Plant een banier: bondgenoten binnen {radius} m doen {duration} s lang {allyBuffPct%} meer schade.',
  'entities.abilities.sweeping_strikes.description': 'Je slagen raken {duration} s lang ook een tweede vijand.',
  'entities.abilities.rallying_cry.description': 'De gezondheid van je groep stijgt {duration} s lang met {pct%}.',
  'entities.abilities.intervene.description':
    'Ren naar een bondgenoot en geef hem {duration} s lang een schild dat $d schade absorbeert.',
  'entities.abilities.die_by_sword.description':
    'Je krijgt {duration} s lang {value%} minder schade en ontwijkt {value:2%} vaker.',
  'entities.abilities.victory_rush.description':
    'Na een dodelijke slag: een klap met {weaponDamage} plus $d die {pct%} van je gezondheid herstelt.',
  'entities.abilities.piercing_howl.description': 'Vertraagt vijanden binnen {radius} m {duration} s met {mult~}.',
  'entities.abilities.storm_bolt.description': 'Slingert je wapen: $d schade en {duration} s verdoving.',
  'entities.abilities.recklessness.description':
    'Je krijgt {duration} s lang {value%} meer woede en {value:2%} kritieke kans.',
  'entities.abilities.avatar.description':
    'Breek los uit alles behalve de greep van een baas en doe {duration} s lang {value%} meer schade.',
  'entities.abilities.bladestorm.description':
    'Raakt {duration} s lang alle vijanden binnen {radius} m: $d schade per seconde.',
  'entities.abilities.sanguine_aura.description':
    'Jij en bondgenoten in het handgemeen krijgen {duration} s lang {attackSpeedMult~} aanvalssnelheid en schade.',
  'entities.abilities.seal_of_righteousness.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.devotion_aura.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.blessing_of_might.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.crusader_strike.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.exorcism.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.rebuke.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.holy_taunt.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.holy_shock.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.flash_of_light.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.sacred_bulwark.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.holy_light.description': 'Geneest een bondgenoot voor $d.',
  'entities.abilities.divine_ascension.description':
    'Verbruikt 20 Toewijding en verheft je tot 45 s lang. Gemarkeerde vaardigheden verbruiken elk een lading Verheffing voor een extra effect.',
  'entities.abilities.divine_ascension.specNote_none':
    'Tot je een specialisatie kiest, verzamelen je wapenslagen Toewijding en verbruiken ze de ladingen voor extra heilige schade.',
  'entities.abilities.hammer_of_justice.description': 'Verdooft het doelwit {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Slingert een hamer van licht: $d heilige schade. Geeft je {restoreMana} mana terug en geneest je voor {selfHealDamageFrac%} van de schade.',
  'entities.abilities.devotion_ward.description':
    'Je groep krijgt {value%} minder schade, tot je sterft of een andere aura kiest.',
  'entities.abilities.solar_step.description': 'Je schudt vertragingen af en rent {duration} s lang {value~} sneller.',
  'entities.abilities.dawn_devotion.description': 'Je groep krijgt 30 min $b aanvalskracht.',
  'entities.abilities.sacred_form.description':
    'Je geneest {value%} meer, treft {value2%} vaker kritiek en trekt {value3%} minder dreiging. Gebruik opnieuw om te stoppen.',
  'entities.abilities.vowkeeper_strike.description': 'Een gezworen slag: {weaponDamage} plus $d. Geeft 1 Toewijding.',
  'entities.abilities.righteous_fury.description': 'Je trekt 30% meer dreiging.',
  'entities.abilities.consecration.description':
    'Wijdt {duration} s lang de grond binnen {radius} m en verbrandt vijanden die erop staan: $d heilige schade per seconde. De eerste treffer geeft 1 Toewijding.',
  'entities.abilities.recall_the_fallen.description':
    'Roept een gevallen groepslid terug tot leven met {hpFrac%} gezondheid en mana.',
  'entities.abilities.divine_protection.description':
    'Geeft je {duration} s lang een schild van {pct%} van je gezondheid.',
  'entities.abilities.sacred_challenge.description': 'Dwingt het doelwit om jou aan te vallen.',
  'entities.abilities.retribution_aura.description':
    'Wie een groepslid in het handgemeen slaat, krijgt $b heilige schade, en de slagen van je groep doen evenveel extra. Werkt tot je sterft of een andere aura kiest.',
  'entities.abilities.bastion_rite.description':
    'Je krijgt {duration} s lang {value%} minder schade en {value%} meer pantser.',
  'entities.abilities.grace_devotion.description':
    'Je groep herstelt 30 min lang $b mana per 5 s en betaalt {value2%} minder voor spreuken.',
  'entities.abilities.lay_on_hands.description': 'Geneest een bondgenoot voor $d% van je maximale gezondheid.',
  'entities.abilities.mercy_lance.description':
    'Geneest een bondgenoot voor $d, of doorboort een vijand: {secondAmount} heilige schade.',
  'entities.abilities.final_edict.description': 'Een vonnis van staal: {weaponDamage} plus $d. Geeft 1 Toewijding.',
  'entities.abilities.solar_invocation.description':
    'Roept de zon aan: geneest een bondgenoot voor $d, of verbrandt een vijand: {secondAmount} heilige schade.',
  'entities.abilities.faithforged_guard.description':
    'De volgende klap tegen jou binnen {duration} s verliest tot $b schade, en de dader krijgt die terug als heilige schade.',
  'entities.abilities.radiant_devotion.description': 'Je groep krijgt 30 min $b spreukkracht.',
  'entities.abilities.life_covenant.description':
    'De volgende dodelijke klap binnen {duration} s laat de bondgenoot leven met {value%} gezondheid.',
  'entities.abilities.sunward_disc.description':
    'Slingert je schild: $d heilige schade. Het ketst door naar nog {jumps} vijanden, voor elk {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Onderbreekt het doelwit en blokkeert die magieschool {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Zwaait je schild door vijanden voor je binnen {radius} m: $d heilige schade.',
  'entities.abilities.guardian_covenant.description':
    'Jij en een bondgenoot krijgen {duration} s lang {value%} minder schade.',
  'entities.abilities.dawnfall.description': 'Licht valt op vijanden binnen {radius} m: $d schade. Geeft 1 Toewijding.',
  'entities.abilities.dawns_embrace.description': 'Een groot gebed dat een bondgenoot geneest voor $d.',
  'entities.abilities.holy_shield.description':
    'Je blokt {duration} s lang {value%} vaker, achter een schild van $d% van je gezondheid. Vijanden in de buurt keren zich tegen jou.',
  'entities.abilities.valkyrs_calling.description':
    'Vlieg onkwetsbaar op een vijand af en land met $d heilige schade aan vijanden binnen {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Je krijgt {amount} Toewijding en doet {duration} s lang {value%} meer schade en genezing.',
  'entities.abilities.radiant_chorus.description': 'Geneest je groep binnen {radius} m voor $d.',
  'entities.abilities.oath_chain.description':
    'Sleurt een vijand naar je toe en vertraagt hem {slowDuration} s met {slowMult~}.',
  'entities.abilities.hammer_of_wrath.description':
    'Slingert een hamer naar een gewonde vijand: $d heilige schade. Tijdens Goddelijke Verheffing of Wrekende Toorn is elke vijand goed.',
  'entities.abilities.beacon_of_light.description':
    'Merkt een bondgenoot. Een deel van je genezing op anderen bereikt ook hem.',
  'entities.abilities.sun_gods_verdict.description':
    'Merkt een vijand {duration} s. De derde Laatste Edict of Morgenval die hem raakt, velt het vonnis: Laatste Edict doet {singleTargetMin} tot {singleTargetMax} schade, Morgenval {areaMin} tot {areaMax} binnen {areaRadius} m, plus {stunDuration} s verdoving.',
  'entities.abilities.aegis_first_dawn.description':
    'Houdt {duration} s lang een koepel van {radius} m in stand. Bondgenoten erin krijgen {damageReduction%} minder schade en genezen {tickMin} tot {tickMax} per seconde. Houd je vol tot het eind, dan geneest hij nog $d en maakt hij hen {speedDuration} s lang {speedMult~} sneller.',
  'entities.abilities.veilbound_march.description':
    'Je bent {duration} s lang etherisch: {speedMult~} sneller, met {armorPct}% meer pantser, en niets houdt je tegen. Vijanden waar je doorheen loopt, worden gemerkt, branden en krijgen een uitbarsting als de mars eindigt.',
  'entities.abilities.aura_mastery.description': 'Je aura’s van Toewijding werken {duration} s lang dubbel.',
  'entities.abilities.mend_pet.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.wyvern_sting.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.raptor_strike.description':
    'Een snelle snee: {weaponDamage} plus $d. Geeft 15 focus als hij raakt.',
  'entities.abilities.raptor_strike.specNote_survival': 'Bouwt ook Jachtvaart op.',
  'entities.abilities.trueshot_aura.description': 'Je groep krijgt 30 min $b aanvalskracht.',
  'entities.abilities.aspect_of_the_hawk.description':
    'De scherpe blik van de kiekendief: $b meer aanvalskracht. Eén gestalte tegelijk.',
  'entities.abilities.serpent_sting.description': 'Een weerhaak vol gif: $o schade in {duration} s.',
  'entities.abilities.trailbreak.description': 'Spring {distance} m achteruit.',
  'entities.abilities.arcane_shot.description': 'Een schot dat $d arcane schade doet.',
  'entities.abilities.aspect_of_the_monkey.description':
    'De vlugheid van de marter: je ontwijkt {value%} vaker. Eén gestalte tegelijk.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'De tred van de renner: je rent {value~} sneller. Eén gestalte tegelijk.',
  'entities.abilities.pack_command.description':
    'Je beest slaat het doelwit: $d schade. Een treffer geeft {focus} focus en bouwt Roedeldrift op; elke stapel laat je beest 10% harder treffen, en bij 3 wordt dit Beest Loslaten.',
  'entities.abilities.measured_shot.description': 'Een kalm schot: $d schade en {amount} focus.',
  'entities.abilities.hunting_momentum.description':
    'Fileerslag bouwt 8 s lang Vaart op, tot 3. Bij 3 treft je volgende wapenslag harder.',
  'entities.abilities.fieldcraft_reentry.description':
    'Na Spoorbreuk verbruikt je volgende slag binnen 12 s je Vaart voor meer schade.',
  'entities.abilities.bloodhook.description':
    'Haak een vijand vast en storm eropaf. Hij bloedt: $d schade in {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Herstelt {pct%} van je gezondheid in {duration} s.',
  'entities.abilities.concussive_shot.description': 'Vertraagt het doelwit {duration} s met {mult~}.',
  'entities.abilities.shellskin.description':
    'Je krijgt {duration} s lang {value%} minder schade. Je kunt niet aanvallen.',
  'entities.abilities.counter_shot.description': 'Onderbreekt het doelwit en blokkeert die magieschool {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Win het vertrouwen van een beest van hoogstens je eigen niveau dat niet elite is. Eén metgezel tegelijk.',
  'entities.abilities.dismiss_pet.description': 'Stuurt je metgezel terug naar de wildernis.',
  'entities.abilities.revive_pet.description':
    'Geneest je metgezel voor $o in {duration} s, of brengt hem terug met 35% gezondheid.',
  'entities.abilities.wing_clip.description':
    'Een snee met {weaponDamage} plus $d die het doelwit {duration} s met {mult~} vertraagt.',
  'entities.abilities.bestial_wrath.description':
    'Je beest doet {duration} s lang {value%} meer schade, jijzelf {value:2%}. Beest Loslaten treft in die tijd 50% harder.',
  'entities.abilities.cold_focus.description':
    'Je krijgt {amount} focus. Je volgende 3 schoten kosten de helft en treffen 20% harder.',
  'entities.abilities.mongoose_bite.description': 'Scheurt de wond open: {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Het regent {duration} s lang pijlen op een plek: twee keer per seconde $d schade aan vijanden binnen {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Zet een val onder je doelwit, of voor je voeten. Die zet de eerste vijand {rootDuration} s vast en vertraagt alles binnen {radius} m {slowDuration} s met {slowMult~}.',
  'entities.abilities.aimed_shot.description': 'Een lang gespannen, dodelijk schot: $d schade.',
  'entities.abilities.shrapnel_charge.description':
    'Ontploft op het doelwit: $d schade. Vijanden binnen {radius} m krijgen {splashMin} tot {splashMax} schade en bloeden voor {spreadTotal} in {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Schiet {ticks} pijlen in {duration} s, elk voor $d schade. Je kunt lopen terwijl je schiet.',
  'entities.abilities.stampede.description':
    '{beasts} wilde beesten jagen {duration} s met je mee en doen elk $d schade per {attackInterval} s. Zijn ze weg, dan kan elk Roedelbevel ze eerder terugroepen.',
  'entities.abilities.bloodtrail_assault.description':
    'Je haken verspreiden zich {duration} s lang en je beest bijt telkens mee.',
  'entities.abilities.unleash_beast.description':
    'Verbruikt Roedeldrift: je beest doet $d schade en geeft vijanden binnen {radius} m een klap voor {secondAmount} ({secondaryClapMult~} meer voor wie niet zijn doelwit is). Daarna is het {frenzyDuration} s dol: het treft 25% harder en 35% sneller, en Grimmig Schot raakt ook 2 vijanden naast zijn doelwit.',
  'entities.abilities.startle_shot.description':
    'Laat het doelwit {duration} s lang verstijven. Schade maakt er een eind aan.',
  'entities.abilities.deterrence.description': 'Je ontwijkt {duration} s lang {value%} vaker.',
  'entities.abilities.multi_shot.description':
    'Een waaier van pijlen raakt vijanden binnen {radius} m van een plek: $d schade.',
  'entities.abilities.frost_trap.description':
    'Zet een val voor je voeten die de eerste vijand die erin trapt {duration} s bevriest.',
  'entities.abilities.aspect_of_the_wild.description':
    'Bondgenoten binnen {radius} m krijgen 5 min {amount} aanvalskracht en vallen {mult~} sneller aan.',
  'entities.abilities.pack_rally.description':
    'Neem Rennergestalte aan en spoor bondgenoten binnen {radius} m aan: {duration:2} s lang rennen ze {value~} sneller en gaan aanvallen en spreuken 10% sneller.',
  'entities.abilities.sinister_strike.description': 'Een snelle houw: {weaponDamage} plus $d. Geeft 1 combopunt.',
  'entities.abilities.sinister_strike.specNote_combat': 'Tijdens Rode Zone wordt het Opdoffer.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Voegt een stapel Gifritueel toe.',
  'entities.abilities.eviscerate.description': 'Een genadeslag: $d schade.',
  'entities.abilities.eviscerate.specNote_combat':
    'Met 4 of meer combopunten begint voor 8 s Rode Zone; zolang die duurt, wordt het Licht Uit.',
  'entities.abilities.eviscerate.specNote_assassination': 'Bij 6 stapels Gifritueel wordt het Gifscheur.',
  'entities.abilities.garrote.description':
    'Trekt een draad om de keel: $d schade, en nog $o in {duration} s. Geeft 1 combopunt.',
  'entities.abilities.garrote.specNote_subtlety': 'Vanuit sluipen bouwt het Schemer op.',
  'entities.abilities.stealth.description':
    'Je gaat op in de schaduw, maar beweegt {value~} trager. Aanvallen of schade verraadt je. Gebruik opnieuw om eruit te stappen.',
  'entities.abilities.stealth.specNote_subtlety':
    'Aanvallen vanuit sluipen bouwen Schemer op; bij 3 is de volgende gratis en hoef je niet te sluipen.',
  'entities.abilities.backstab.description': 'Steekt van achteren: {weaponDamage} plus $d. Geeft 1 combopunt.',
  'entities.abilities.backstab.specNote_assassination': 'Voegt een stapel Gifritueel toe.',
  'entities.abilities.ambush.description':
    'Overvalt het doelwit van achteren: {weaponDamage} plus $d. Geeft 1 combopunt.',
  'entities.abilities.ambush.specNote_subtlety':
    'Vanuit sluipen bouwt het Schemer op. Bij 3 Schemer werkt het van elke kant.',
  'entities.abilities.gouge.description':
    'Een por van $d schade die {duration} s verblindt van pijn en 1 combopunt geeft. Schade maakt er een eind aan.',
  'entities.abilities.kick.description': 'Onderbreekt het doelwit en blokkeert die magieschool {lockout} s.',
  'entities.abilities.evasion.description': 'Je ontwijkt {duration} s lang {value%} vaker.',
  'entities.abilities.kidney_shot.description': 'Een afmaker die {base} s verdooft, plus {perCombo} s per combopunt.',
  'entities.abilities.cheap_shot.description': 'Vanuit sluipen: verdooft {duration} s en geeft 2 combopunten.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Vanuit sluipen bouwt het Schemer op.',
  'entities.abilities.slice_and_dice.description':
    'Een afmaker: je valt {basedur} s lang {mult~} sneller aan, plus {perCombo} s per combopunt.',
  'entities.abilities.sprint.description': 'Je rent {duration} s lang {value~} sneller.',
  'entities.abilities.sap.description':
    'Slaat een nietsvermoedende vijand {duration} s buiten westen. Schade maakt hem wakker.',
  'entities.abilities.crippling_poison.description':
    'Smeert je wapens 30 min in: treffers kunnen 8 s lang 40% vertragen.',
  'entities.abilities.venom_dart.description': 'Een giftig pijltje: $d schade en 1 combopunt.',
  'entities.abilities.venom_dart.specNote_assassination': 'Voegt een stapel Gifritueel toe.',
  'entities.abilities.expose_armor.description':
    'Een afmaker die 30 s lang 2% van het pantser van het doelwit wegneemt per combopunt, tot $d%.',
  'entities.abilities.rupture.description':
    'Een laatste wond die {baseDuration} s bloedt, plus {perComboDuration} s per combopunt: $o schade met vijf.',
  'entities.abilities.instant_poison.description': 'Smeert je wapens 30 min in: elke treffer doet $d extra schade.',
  'entities.abilities.deadly_poison.description':
    'Smeert je wapens 30 min in met viezer spul: elke treffer doet $d extra schade.',
  'entities.abilities.vanish.description': 'Verdwijn en ga tot {duration} s lang sluipen, zelfs midden in een gevecht.',
  'entities.abilities.adrenaline_rush.description': 'Energie keert {duration} s lang twee keer zo snel terug.',
  'entities.abilities.blind.description': 'Verblindt het doelwit {duration} s. Schade maakt er een eind aan.',
  'entities.abilities.cold_blood.description': 'Je volgende aanval binnen {duration} s treft kritiek.',
  'entities.abilities.blade_flurry.description':
    'Je valt {duration} s lang {value~} sneller aan en raakt een tweede vijand.',
  'entities.abilities.hemorrhage.description':
    'Een snee met {weaponDamage} plus $d en 1 combopunt. Het doelwit bloedt {duration} s lang {value%} harder.',
  'entities.abilities.smoke_screen.description':
    'Je ontwijkt {duration} s lang {value%} vaker; vijanden dichtbij vertragen met {mult~}.',
  'entities.abilities.flurry_of_knives.description': 'Messen raken vijanden binnen {radius} m: $d schade.',
  'entities.abilities.veilstrike.description':
    'Een slag met {weaponDamage} plus $d en 1 combopunt. Je doet {duration} s lang {value%} meer schade.',
  'entities.abilities.ghostly_strike.description':
    'Een slag met {weaponDamage} plus $d en 1 combopunt. Je ontwijkt {duration} s lang {value%} vaker.',
  'entities.abilities.cloak_of_shadows.description':
    'Je schudt schadelijke magie af en krijgt {duration} s lang {value%} minder schade.',
  'entities.abilities.shadowstep.description': 'Stap door de schaduw tot achter een vijand.',
  'entities.abilities.body_blow.description':
    'Een zware hoek: {weaponDamage} plus $d. Geeft 2 combopunten en bouwt Rode Zone op.',
  'entities.abilities.knockout_blow.description':
    'Beëindigt Rode Zone met een genadeslag: $d schade, 25% meer per opgebouwde stapel, en {amount} energie terug.',
  'entities.abilities.thieves_chorus.description':
    'Aanvallen en spreuken van je groep binnen {radius} m gaan {duration} s lang {mult~} sneller. Daarna is iedereen een poosje te buiten adem voor nog een keer.',
  'entities.abilities.preparation.description': 'Maakt Vlugge Hielen, Spookvoet en Rookstap meteen gereed.',
  'entities.abilities.venomrend.description':
    'Verbruikt Gifritueel voor een genadeslag: $d schade. Je bloedende wonden op het doelwit barsten meteen open, een verse doet $o schade in {duration} s, en je krijgt {amount} energie terug.',
  'entities.abilities.smite.description': 'Een schroeiend vers: $d heilige schade.',
  'entities.abilities.lesser_heal.description': 'Geneest een bondgenoot voor $d.',
  'entities.abilities.power_word_fortitude.description': 'Je groep krijgt 30 min {value}% Uithouding.',
  'entities.abilities.holy_nova.description':
    'Geneest je groep binnen {radius} m voor $d en verbrandt vijanden daar: {secondAmount} heilige schade.',
  'entities.abilities.shadow_word_pain.description':
    'Een klaagzang die het doelwit laat wegrotten: $o schaduwschade in {duration} s.',
  'entities.abilities.veilstep.description': 'Stap door de sluier, {distance} m vooruit.',
  'entities.abilities.mind_blast.description': 'Breekt de geest: $d schaduwschade.',
  'entities.abilities.power_word_shield.description':
    'Geeft een bondgenoot {duration} s lang een schild dat $d schade absorbeert.',
  'entities.abilities.renew.description': 'Geneest een bondgenoot voor $o in {duration} s.',
  'entities.abilities.psychic_scream.description':
    'Vijanden binnen {radius} m vluchten {duration} s. Schade kan er een eind aan maken.',
  'entities.abilities.scouring_mercy.description':
    'Loutert een vijand: $d heilige schade, of geneest een bondgenoot voor {secondAmount}. Bondgenoten die door Leerstelling verbonden zijn, genezen voor 30% van de schade.',
  'entities.abilities.prayer_of_healing.description': 'Geneest je groep binnen {radius} m voor $d.',
  'entities.abilities.seraphic_vigil.description':
    'Waakt {duration} s over een bondgenoot. Brengt een klap hem onder 35% gezondheid, dan geneest hij voor $b.',
  'entities.abilities.summon_tithefiend.description':
    'Verbruikt alle Schemertol en roept voor 6 tot 15 s een Tolduivel op. Die doet elke 2 s 20 tot 24 schaduwschade plus 15% van je spreukkracht, en meer voor elke verdere stapel.',
  'entities.abilities.shadowform.description':
    'Je doet {value%} meer schaduwschade en krijgt {value2%} minder schade. Genezen maakt er een eind aan.',
  'entities.abilities.power_infusion.description':
    'De spreuken van een bondgenoot gaan {duration} s lang {value~} sneller.',
  'entities.abilities.heal.description': 'Geneest een bondgenoot voor $d.',
  'entities.abilities.mind_flay.description':
    'Slijt de geest van het doelwit uit: {duration} s lang $d schaduwschade per seconde.',
  'entities.abilities.martyrs_aegis.description': 'Een bondgenoot krijgt {duration} s lang {value%} minder schade.',
  'entities.abilities.choir_of_deliverance.description':
    'Zing {duration} s lang en genees je groep binnen {radius} m elke 2 s voor $d.',
  'entities.abilities.flash_heal.description': 'Geneest een bondgenoot snel voor $d.',
  'entities.abilities.silence.description': 'Verstomt het doelwit {duration} s.',
  'entities.abilities.mind_sear.description':
    'Schroeit de geest van vijanden binnen {radius} m van een plek: {duration} s lang $d schaduwschade per seconde.',
  'entities.abilities.inner_focus.description':
    'Je volgende spreuk binnen {duration} s is gratis en kan niet onderbroken worden.',
  'entities.abilities.desperate_prayer.description': 'Herstelt meteen {pct%} van je gezondheid.',
  'entities.abilities.frostbrand_weapon.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.lightning_bolt.description': 'Slingert een bliksemboog: $d natuurschade.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Een treffer bewaart 1 Donder.',
  'entities.abilities.healing_wave.description': 'Geneest een bondgenoot voor $d.',
  'entities.abilities.rockbiter_weapon.description':
    'Bindt 30 min steen aan je wapen: elke treffer doet $d extra schade.',
  'entities.abilities.lightning_shield.description':
    '{charges} vonken cirkelen 10 min om je heen. Elke vonk geeft een aanvaller $b natuurschade.',
  'entities.abilities.earth_shock.description':
    'Geeft het doelwit een schok van $d schade en onderbreekt het {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Vonkschicht en Hemeltak slaan Donder op, tot 5. Aardschok en Breukgolf laten die los. Vonkschicht heeft 25% kans om Hemeltak 10 s lang gereed te maken: direct, voor de helft en goed voor 3 Donder.',
  'entities.abilities.flametongue_weapon.description':
    'Je wapen staat 30 min in brand: $d vuurschade per treffer, en $b spreukkracht.',
  'entities.abilities.elemental_mastery.description':
    'Je volgende Vonkschicht of Hemeltak binnen 12 s is direct, en je volgende uitbarsting van Donder is sterker.',
  'entities.abilities.galeheart_weapon.description':
    'Bindt 30 min de storm aan je wapen: je treffers houden Krijgsgeestcadans gaande, en de wind herhaalt ze.',
  'entities.abilities.warspirit_cadence.description':
    'Elke derde wapentreffer geeft Stormspreuk: je volgende schicht of genezing is direct en kost de helft.',
  'entities.abilities.stormstrike.description': 'Een donderende klap: {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Bindt 30 min een bron aan je wapen: een deel van je genezing verzamelt zich op de bondgenoot als Helende Stroming.',
  'entities.abilities.tidecall.description': 'Een golf geneest een bondgenoot meteen voor $d.',
  'entities.abilities.flame_shock.description': 'Verbrandt het doelwit: $d schade, en nog $o in {duration} s.',
  'entities.abilities.ghost_wolf.description':
    'Je rent {value~} sneller als spookachtige wolf. Aanvallen maakt er een eind aan.',
  'entities.abilities.frost_shock.description':
    'Verkilt het doelwit: $d schade, en vertraagt het {duration} s met {mult~}.',
  'entities.abilities.chain_heal.description':
    'Geneest een bondgenoot voor $d en springt dan naar nog {jumps}; elke sprong geneest {falloff%} van de vorige.',
  'entities.abilities.unleash_weapon.description':
    'Laat je wapengeest los. Vuurmerkwapen brandt en slaat 2 Donder op, Stormhartwapen slaat toe en versnelt je, Steenbandwapen slaat toe, daagt uit en beschermt je, Levensbronwapen laat de Helende Stroming van een bondgenoot losbarsten.',
  'entities.abilities.chain_lightning.description':
    'Bliksem treft het doelwit en nog {jumps} vijanden: elk $d natuurschade.',
  'entities.abilities.stormsurge.description':
    'Stormspreuk verbruiken heeft 25% kans om Voorouderslag gereed te maken.',
  'entities.abilities.earthquake.description':
    'De grond binnen {radius} m van een plek schokt {duration} s lang: $d natuurschade per {interval} s. Bij 5 Donder verbruikt hij die en treft hij dubbel zo hard.',
  'entities.abilities.bloodlust.description':
    'Aanvallen en spreuken van je groep binnen {radius} m gaan {duration} s lang {mult~} sneller. Daarna kan dat 10 min lang niet nog eens.',
  'entities.abilities.elemental_trance.description':
    'Je krijgt {duration} s lang {value%} minder schade, en 20% van de schade die je doet, keert terug als mana.',
  'entities.abilities.ancestor_return.description':
    'Roept alle gevallen groepsleden binnen 40 m terug tot leven met {hpFrac%} gezondheid en mana.',
  'entities.abilities.stoneward.description':
    'Behoedt een bondgenoot 60 s. De volgende 6 klappen genezen hem elk voor 5% van zijn gezondheid, hoogstens elke 3 s.',
  'entities.abilities.earthbind.description':
    'Zet vijanden binnen {radius} m van een plek {duration} s vast en vertraagt ze daarna 6 s met 40%.',
  'entities.abilities.healing_stream.description': 'Een bron geneest een bondgenoot voor $o in {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'Je geesten luisteren 12 s lang veel beter: Donder, Cadans en Helende Stroming groeien allemaal sneller.',
  'entities.abilities.fireball.description': 'Slingert een bal van sintels: $d vuurschade, en nog $o in {duration} s.',
  'entities.abilities.frost_armor.description': 'Hult je in rijp: 30 min $b extra pantser.',
  'entities.abilities.arcane_intellect.description': 'Je groep krijgt 30 min {value}% Intellect.',
  'entities.abilities.frostbolt.description':
    'Een lans van rijp doet $d vorstschade en vertraagt het doelwit {duration} s met {mult~}.',
  'entities.abilities.conjure_water.description':
    'Tovert 2 flessen water uit het niets. Hoe hoger de rang, hoe beter het water.',
  'entities.abilities.conjure_food.description':
    'Tovert 2 broden uit het niets. Hoe hoger de rang, hoe beter het brood.',
  'entities.abilities.frost_nova.description':
    'IJs barst uit je los: vijanden binnen {radius} m krijgen $d vorstschade en staan {duration} s vast. Schade kan ze bevrijden.',
  'entities.abilities.arcane_missiles.description':
    'Schiet {duration} s lang elke seconde een pijl, elk voor $d arcane schade. Verbruikt je Arcane ladingen om harder te treffen.',
  'entities.abilities.temporal_barrier.description':
    'Geeft een bondgenoot {duration} s lang een schild dat $d schade absorbeert.',
  'entities.abilities.arcane_surge.description':
    'Doet $d arcane schade en laat een Arcane lading achter, tot 4. Elke lading maakt de volgende Ethergolf sterker, sneller en een stuk duurder.',
  'entities.abilities.temporal_mend.description': 'Draait wonden terug: geneest een bondgenoot voor $d.',
  'entities.abilities.fire_blast.description':
    'Sintels vallen meteen op het doelwit: $d vuurschade. Kan ook tijdens een andere spreuk.',
  'entities.abilities.pyroblast.description':
    'Een grote lans van vlammen doet $d vuurschade, en nog $o in {duration} s.',
  'entities.abilities.hot_streak.description':
    'Twee kritieke vuurtreffers op rij maken je volgende Vuurlans of Vlammenslag direct en gratis.',
  'entities.abilities.blazing_barrier.description':
    'Absorbeert {duration} s lang $d schade en verbrandt aanvallers voor $b.',
  'entities.abilities.ice_lance.description': 'Een ijssplinter: $d schade. Drie keer zoveel bij bevroren doelwitten.',
  'entities.abilities.fingers_of_frost.description':
    'Rijplans heeft 15% kans dat je volgende IJslans treft alsof het doelwit bevroren is. Bewaart er 2.',
  'entities.abilities.brain_freeze.description':
    'Rijplans heeft 20% kans om je volgende Winterzweep direct en gratis te maken.',
  'entities.abilities.ice_barrier.description': 'Een sluier van vorst absorbeert {duration} s lang $d schade.',
  'entities.abilities.blink.description': 'Stap {distance} m vooruit en bevrijd jezelf als je vastzit.',
  'entities.abilities.polymorph.description':
    'Verandert een beest of mensachtige {duration} s in een schaap. Het geneest snel, en schade verbreekt de spreuk.',
  'entities.abilities.arcane_explosion.description': 'Een klap op alle vijanden binnen {radius} m: $d schade.',
  'entities.abilities.temporal_echo.description':
    'Geneest een bondgenoot voor $d. Een deel van je arcane schade geneest hem {duration} s lang ook.',
  'entities.abilities.collective_reversal.description':
    'Draait de dood terug van alle gevallen groepsleden binnen 40 m. Ze staan op met {hpFrac%} gezondheid en mana.',
  'entities.abilities.flurry.description':
    'Drie zweepslagen van ijs, elk voor $d vorstschade. Voor de volgende 2 spreuken geldt het doelwit als bevroren.',
  'entities.abilities.counterspell.description': 'Onderbreekt het doelwit en blokkeert die magieschool {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Je volgende spreuk binnen {duration} s is direct.',
  'entities.abilities.summon_water_elemental.description': 'Een waterelementaal vecht aan je zijde.',
  'entities.abilities.perfect_moment.description':
    'Je krijgt meteen 4 Arcane ladingen. Etherpijlen verbruikt ze 10 s lang niet.',
  'entities.abilities.scorch.description':
    'Schroeit het doelwit: $d vuurschade, en je rent {duration} s lang {value~} sneller. Kan terwijl je loopt.',
  'entities.abilities.combustion.description': 'Je vuurspreuken treffen {duration} s lang {value%} vaker kritiek.',
  'entities.abilities.ignition.description': 'Je kritieke vuurtreffers branden in 6 s na voor 30% van hun schade.',
  'entities.abilities.cauterize.description':
    'Een klap die je zou doden, laat je in plaats daarvan met 30% gezondheid achter en brandt je 6 s. Na 5 min kan het je weer redden.',
  'entities.abilities.blizzard.description':
    'Het hagelt {duration} s lang binnen {radius} m van een plek: $d vorstschade per seconde en {slowMult~} vertraging. Elke treffer brengt Bevroren Bol eerder terug.',
  'entities.abilities.shatter.description': 'Je spreuken treffen bevroren doelwitten 30% vaker kritiek.',
  'entities.abilities.fireball_form.description':
    'Word een zwevende vonk, {value~} sneller, die niet kan aanvallen of toveren. Gebruik opnieuw om terug te keren.',
  'entities.abilities.evocation.description': 'Kanaliseer {duration} s lang en krijg {amount} mana per seconde terug.',
  'entities.abilities.temporal_cascade.description':
    'Geneest een bondgenoot en wie het dichtst bij hem staat binnen {radius} m, {maxTargets} in totaal, voor $d. Een deel van je arcane schade geneest hen {duration} s lang ook.',
  'entities.abilities.flamestrike.description':
    'Een zuil van vuur treft vijanden binnen {radius} m van een plek: $d vuurschade.',
  'entities.abilities.icy_veins.description': 'Je spreuken gaan {duration} s lang {value~} sneller.',
  'entities.abilities.cone_of_cold.description':
    'Verkilt vijanden voor je: $d vorstschade, en vertraagt ze {slowDuration} s met {slowMult~}.',
  'entities.abilities.arcane_power.description': 'Je doet {duration} s lang {value%} meer schade en genezing.',
  'entities.abilities.temporal_rewind.description':
    'Bondgenoten binnen {radius} m krijgen {fraction%} terug van de schade van de laatste {windowSec} s, tot {maxHpFraction%} van hun gezondheid.',
  'entities.abilities.temporal_hourglass.description':
    'Zet een zandloper neer die $g s wacht. Een vijand erop hangt $e s stil ($p s bij spelers), of tot hij schade krijgt. Jij of een bondgenoot rust er $t s in stilstand: geneest $h%, en afkoeltijden lopen $s% sneller ($a% bij een bondgenoot).',
  'entities.abilities.dragons_breath.description':
    'Houd ingedrukt om adem te halen en blaas dan een kegel van vuur: van $d vuurschade en {incapacitateDuration} s versuffing tot {secondAmount} en {incapacitateDuration:4} s. Een volle adem treft altijd kritiek.',
  'entities.abilities.deep_freeze.description': 'Bevriest het doelwit {duration} s tot op het bot.',
  'entities.abilities.ice_block.description': 'IJs beschermt je {duration} s tegen alles. Je kunt niets doen.',
  'entities.abilities.frozen_orb.description':
    'Een bol van ijs zweeft {duration} s vooruit: $d vorstschade per seconde binnen {radius} m en 30% vertraging. Geeft je IJspegels.',
  'entities.abilities.temporal_reversal.description':
    'Draait de dood van een bondgenoot terug, zelfs midden in een gevecht. Hij staat op met {hpFrac%} gezondheid en mana.',
  'entities.abilities.meteor.description':
    'Een ster valt op een plek: $d vuurschade binnen {radius} m. Daarna brandt de grond {duration} s na voor {secondAmount} per seconde.',
  'entities.abilities.glacial_spike.description':
    'Verbruikt 5 IJspegels voor één grote spies: $d vorstschade, en het doelwit staat {duration} s vast.',
  'entities.abilities.glacial_front.description':
    'Houd ingedrukt om een ijsfront te verzamelen en laat dan los: van $d vorstschade tot {secondAmount}, en {slowDuration} s lang {slowMult~} vertraging. Een vol front zet ook vast.',
  'entities.abilities.temporal_acceleration.description':
    'Aanvallen en spreuken van je groep binnen {radius} m gaan {duration} s lang {mult~} sneller. Daarna kan dat 10 min lang niet nog eens.',
  'entities.abilities.ice_floes.description': 'Je kunt {duration} s lang toveren terwijl je loopt.',
  'entities.abilities.spellsteal.description': 'Pakt een zegening van een vijand af en geeft die aan jou.',
  'entities.abilities.mass_barrier.description':
    'Geeft je groep binnen {radius} m {duration} s lang een schild dat {amount} schade absorbeert.',
  'entities.abilities.greater_invisibility.description': 'Verdwijn {duration} s uit het zicht.',
  'entities.abilities.rings_of_frost.description':
    'Een ring van ijs ligt er {duration:2} s en zet vijanden die eroverheen lopen {duration} s vast.',
  'entities.abilities.cold_snap.description': 'Maakt je vorstverdediging weer gereed.',
  'entities.abilities.overload.description':
    'Je volgende spreuk is {value%} sterker, nog zonder wat je spreukkracht toevoegt.',
  'entities.abilities.power_echo.description': 'Je volgende spreuk treft nog een keer, voor {value%}.',
  'entities.abilities.rune_of_power.description':
    'Een rune van {duration} s: bondgenoten erop doen {allyBuffPct%} meer schade.',
  'entities.abilities.voidfeast.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.death_coil.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.summon_succubus.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.summon_felhunter.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.summon_felguard.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.summon_doomguard.description': 'Wordt niet meer onderwezen.',
  'entities.abilities.shadow_bolt.description': 'Slingert een schicht van schaduw: $d schaduwschade.',
  'entities.abilities.demon_skin.description': 'Verhardt je huid: 30 min $b extra pantser.',
  'entities.abilities.summon_imp.description': 'Roept een Gloedling op die vuur naar je vijanden slingert.',
  'entities.abilities.immolate.description': 'Verbrandt het doelwit: $d vuurschade, en nog $o in {duration} s.',
  'entities.abilities.corruption.description': 'Laat het doelwit wegrotten: $o schaduwschade in {duration} s.',
  'entities.abilities.life_tap.description': 'Ruilt $d gezondheid voor {mana} mana.',
  'entities.abilities.evil_eye.description': 'Vestigt je oog op het doelwit. Wat het doet, voedt je Verdoemenis.',
  'entities.abilities.needle_of_fate.description':
    'Doorboort het doelwit: $d schaduwschade, {condemnation} Verdoemenis en een Noodlotsdraad.',
  'entities.abilities.soul_harvest.description': 'Oogst het doelwit: $d schaduwschade en een Zielfragment.',
  'entities.abilities.raise_graveguard.description': 'Wekt een Grafwachter die je vijanden uitdaagt.',
  'entities.abilities.chaos_bolt.description': 'Een schicht van verderf: $d vuurschade.',
  'entities.abilities.conflagrate.description': 'Haalt één puls van je Brandoffer meteen naar voren. Geeft 1 Verderf.',
  'entities.abilities.summon_voidwalker.description': 'Roept een Somberschim op die je vijanden bezighoudt.',
  'entities.abilities.fear.description': 'Jaagt het doelwit {duration} s angst aan. Schade kan er een eind aan maken.',
  'entities.abilities.soul_lance.description':
    'Verbruikt 2 Zielfragmenten om het doelwit te doorboren: $d schaduwschade.',
  'entities.abilities.curse_of_agony.description': 'Kwelt het doelwit: $o schaduwschade in {duration} s.',
  'entities.abilities.sentence.description':
    'Verbruikt alle Verdoemenis voor een oordeel: $d schaduwschade bij het minimum van 20, en {secondAmount} bij 100. Elke Noodlotsdraad voegt 10% toe. Vanaf 50 geneest het je voor 20% van de schade; vanaf 80 krijgen vijanden binnen 8 m er 30% van.',
  'entities.abilities.raise_skeletal_warrior.description': 'Wekt {duration} s een Skeletkrijger.',
  'entities.abilities.drain_life.description':
    'Zuigt {duration} s lang $d schaduwschade per seconde weg en geneest je voor {healFrac%} daarvan.',
  'entities.abilities.bone_armor.description': 'Geeft je {duration} s lang een schild dat $d schade absorbeert.',
  'entities.abilities.rain_of_fire.description':
    'Het regent {duration} s lang vuur binnen {radius} m van een plek: $d vuurschade per seconde.',
  'entities.abilities.spell_lock.description': 'Onderbreekt de vijand en blokkeert die magieschool {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Maakt een bondgenoot, of jezelf, medeplichtig: slagen op gemerkte vijanden voeden Verdoemenis.',
  'entities.abilities.corpse_explosion.description':
    'Laat een van je dienaren ontploffen: $d schaduwschade rond de gekozen plek.',
  'entities.abilities.searing_pain.description': 'Schroeit het doelwit: $d vuurschade, en wekt zijn woede.',
  'entities.abilities.siphon_life.description': 'Neemt $o gezondheid in {duration} s en geeft die aan jou.',
  'entities.abilities.raise_bone_mage.description': 'Wekt {duration} s een Bottenmagiër.',
  'entities.abilities.shadowburn.description': 'Schroeit een stervende vijand: $d schade. Geeft 2 Verderf.',
  'entities.abilities.hex_of_violence.description':
    'De volgende {charges} aanvallen van het doelwit doen het telkens zelf {damage:1} schade en geven {condemnation} Verdoemenis.',
  'entities.abilities.ossuary_mark.description':
    'Spaart {duration} s lang een kwart op van de schade die jij en je dienaren het doelwit doen, tot {value2}, en barst dan los. Gebruik opnieuw, zodra het kan, om dat te vervroegen.',
  'entities.abilities.cinderhide.description':
    'Vuur omhult je {duration} s lang: je krijgt {value%} minder schade, en wie je in het handgemeen raakt, krijgt {value:2} vuurschade.',
  'entities.abilities.umbral_anchor.description':
    'Laat 2 min een anker achter. Gebruik opnieuw binnen {maxDistance} m om ernaar terug te keren.',
  'entities.abilities.cruel_pact.description': 'Betaal {hpPct%} van je gezondheid voor {condemnation} Verdoemenis.',
  'entities.abilities.reaping_command.description': 'Al je dienaren slaan tegelijk toe op het doelwit.',
  'entities.abilities.desolation.description':
    'Elke tweede Vuurzee versnelt je volgende Verderfschicht of Vuurregen. Stapelt twee keer.',
  'entities.abilities.coven.description': 'Merkt {duration} s lang tot 3 vijanden rond het doelwit met kleinere ogen.',
  'entities.abilities.sacrifice_undead.description':
    'Offert je zwakste gewekte dienaar op om {healPct%} van je gezondheid te herstellen.',
  'entities.abilities.ruinous_brand.description':
    'Brandmerkt een vijand {duration} s. Hij voelt ook een deel van je volgende 3 directe spreuken.',
  'entities.abilities.soulwell.description': 'Laat een bron verrijzen die je groep 3 min lang Zielstenen geeft.',
  'entities.abilities.vicarious_suffering.description':
    'Je neemt {duration} s lang een vijfde van de wonden van een bondgenoot over en maakt er Verdoemenis van.',
  'entities.abilities.funeral_harvest.description':
    'Vijanden die onder je aanvallen sterven, laten je een Zielfragment na, hoogstens één per 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Telkens als Verdoemenis stijgt, krijgen 4 vijanden bij je oog $d schade, {duration} s lang.',
  'entities.abilities.raise_gravewing.description':
    'Verbruikt 3 Zielfragmenten om {duration} s een Grafvleugel te wekken.',
  'entities.abilities.duskfire_claim.description':
    'Eist het doelwit {duration} s lang op. Sterft het, dan krijg je 3 Verderf. Het brandt: $o schade.',
  'entities.abilities.possess_evil_eye.description':
    'Je oog kijkt {duration} s lang twee keer zo snel. Je Vonnis treft 20% harder, en daarna nog eens voor 30% van de schade.',
  'entities.abilities.unholy_command.description':
    'Je dienaren doen {duration} s lang {damage%} meer schade en zijn {haste%} sneller.',
  'entities.abilities.summon_infernal.description': 'Een Vuurkolos valt uit de lucht en vecht {duration} s mee.',
  'entities.abilities.hour_of_judgment.description':
    'Geeft {gain} Verdoemenis en 3 Noodlotsdraden. Het volgende Vonnis geeft 30 terug.',
  'entities.abilities.army_of_the_dead.description':
    'Wekt {duration} s lang één dienaar extra van elke soort die je aanvoert.',
  'entities.abilities.metamorphosis.description':
    'Word {duration} s een lich: je doet {value%} meer schaduwschade, Ziellans gaat dwars door vijanden heen en je leger is versterkt.',
  'entities.abilities.sacrilegious_march.description':
    'Je rent {value~} sneller en verliest {healthDrainPctMax%} van je gezondheid per seconde. Stopt onder {disableBelowHpPct%} gezondheid, of als je het opnieuw gebruikt.',
  'entities.abilities.curse_of_exhaustion.description': 'Vertraagt het doelwit {duration} s met {mult~}.',
  'entities.abilities.howl_of_terror.description':
    'Vijanden binnen {radius} m vluchten {duration} s. Schade kan er een eind aan maken.',
  'entities.abilities.dark_pact.description':
    'Betaal {pct%} van je huidige gezondheid voor een schild van {pct:2%} van je maximale gezondheid, {duration} s lang.',
  'entities.abilities.abyssal_rift.description':
    'Scheurt de grond open: vijanden binnen {radius} m worden naar binnen gezogen, krijgen $d schaduwschade en zijn {stunSec} s verdoofd. Bazen krijgen alleen de schade.',
  'entities.abilities.wrath.description': 'Slingert een schicht van wilde kracht: $d natuurschade.',
  'entities.abilities.healing_touch.description': 'Geneest een bondgenoot voor $d.',
  'entities.abilities.mark_of_the_wild.description': 'Je groep krijgt 30 min {value}% op alle eigenschappen.',
  'entities.abilities.rejuvenation.description': 'Geneest een bondgenoot voor $o in {duration} s.',
  'entities.abilities.moonfire.description': 'Verbrandt het doelwit: $d arcane schade, en nog $o in {duration} s.',
  'entities.abilities.bear_form.description':
    'Word een beer: veel meer pantser en gezondheid, woede in plaats van mana.',
  'entities.abilities.maul.description': 'Een verpletterende klap: {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Dwingt het doelwit om jou aan te vallen.',
  'entities.abilities.moonkin_form.description':
    'Neem de gedaante van een maanvleugel aan: {value%} meer spreukschade en {value2}% meer pantser. Genezen kan alleen in je eigen gedaante.',
  'entities.abilities.feral_charge.description':
    'Storm op een vijand af. Als beer zet je hem {rootDuration} s vast, als kat vertraag je hem met {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Verbruikt je Verjonging of Wilde Bloei op een bondgenoot om hem meteen te genezen voor $d.',
  'entities.abilities.thorns.description': 'Doorns geven wie de bondgenoot slaat $b schade, 10 min lang.',
  'entities.abilities.enrage.description':
    'Je krijgt {amount} woede en blijft {duration} s doorrazen. Zware Poot wordt Mergbreuk.',
  'entities.abilities.entangling_roots.description': 'Zet het doelwit {duration} s vast.',
  'entities.abilities.demoralizing_roar.description':
    'Vijanden binnen {radius} m doen {duration} s lang {pct%} minder schade.',
  'entities.abilities.starfire.description': 'Roept sterrenlicht neer: $d arcane schade.',
  'entities.abilities.cat_form.description': 'Word een kat: snellere slagen, energie in plaats van mana.',
  'entities.abilities.claw.description': 'Een haal met je klauwen: {weaponDamage} plus $d, en 1 combopunt.',
  'entities.abilities.ferocious_bite.description': 'Een laatste beet: $d schade.',
  'entities.abilities.swipe.description': 'Raakt vijanden voor je binnen {radius} m: $d schade.',
  'entities.abilities.moonseed.description': 'Plant een zaadje van maanlicht: $d schade en 3 Maangetij.',
  'entities.abilities.regrowth.description': 'Geneest een bondgenoot voor $d, en nog $o in {duration} s.',
  'entities.abilities.bash.description': 'Verdooft het doelwit {duration} s.',
  'entities.abilities.rake.description':
    'Haalt het doelwit open: $d schade, en het bloedt voor nog $o in {duration} s. Geeft 1 combopunt.',
  'entities.abilities.barkskin.description': 'Je krijgt {duration} s lang {value%} minder schade.',
  'entities.abilities.travel_form.description': 'Word een rap hert, {value~} sneller. Je kunt niet vechten.',
  'entities.abilities.prowl.description': 'Glip uit het zicht, maar beweeg {value~} trager.',
  'entities.abilities.bear_charge.description': 'Storm op een vijand af en loop hem {duration} s omver.',
  'entities.abilities.frenzied_regeneration.description': 'Herstelt {pctOfMax%} van je gezondheid in {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Neemt 10% van het pantser van het doelwit weg en houdt het {duration} s zichtbaar.',
  'entities.abilities.overbloom.description':
    'Laat al je doorlopende genezing losbarsten voor {burst%} van wat ervan over is, en plant opnieuw Verjonging.',
  'entities.abilities.insect_swarm.description': 'Insecten steken: $o natuurschade in {duration} s.',
  'entities.abilities.rip.description':
    'Een laatste wond die {baseDuration} s bloedt, plus {perComboDuration} s per combopunt: $o schade met vijf.',
  'entities.abilities.dash.description': 'Je rent {duration} s lang {value~} sneller.',
  'entities.abilities.tigers_fury.description':
    'Je krijgt {amount} energie en doet {duration} s lang {value:2%} meer schade. Krabbende Poot wordt Bloedoogst.',
  'entities.abilities.primal_reflexes.description': 'Je ontwijkt {duration} s lang {value%} vaker.',
  'entities.abilities.skull_bash.description': 'Onderbreekt het doelwit en blokkeert die magieschool {lockout} s.',
  'entities.abilities.pounce.description': 'Spring uit de schaduw: {duration} s verdoving en 1 combopunt.',
  'entities.abilities.hibernate.description': 'Laat een beest of draakachtige {duration} s slapen.',
  'entities.abilities.challenging_roar.description': 'Alle vijanden binnen {radius} m vallen jou aan.',
  'entities.abilities.hurricane.description':
    'Een storm raast {duration} s lang binnen {radius} m van een plek: $d natuurschade per seconde.',
  'entities.abilities.marrowbreak.description':
    'Breekt botten: {weaponDamage} plus $d, en hardt je {duration} s. Bouwt Oud Bloed op.',
  'entities.abilities.moonlash.description': 'Verbruikt 1 Maangetij: $d arcane schade.',
  'entities.abilities.sunlance.description': 'Verbruikt 1 Maangetij: meteen $d natuurschade.',
  'entities.abilities.typhoon.description':
    'Blaast vijanden binnen {radius} m {distance} m achteruit en vertraagt ze {dazeDuration} s met {dazeMult~}.',
  'entities.abilities.berserk.description':
    'Je slagen als beer en kat kosten {duration} s lang de helft en treffen {value%} harder.',
  'entities.abilities.innervate.description':
    'Herstelt {duration} s lang in golven $b van je krachtbron, in elke gedaante.',
  'entities.abilities.tranquility.description':
    'Zing {duration} s lang en genees je groep binnen {radius} m elke seconde voor $d.',
  'entities.abilities.redharvest.description':
    'Twee scheurende slagen, elk met {weaponDamage} plus $d, en 2 combopunten. Bouwt Oud Bloed op.',
  'entities.abilities.sport_shoot.description':
    'Houd vast om kracht op te bouwen, laat los om op doel te schieten. Te hard, en de bal gaat over.',
  'entities.abilities.sport_pass.description':
    'Speelt je gekozen teamgenoot een strakke pass over de grond aan, in de loop.',
  'entities.abilities.sport_dive.description': 'Werp je naar het richtpunt. Een bal die je pad kruist, blijft bij je.',
  'entities.abilities.sport_second_wind.description': 'Je benen komen los: je rent 4 s lang 50% sneller.',
  'entities.specs.warrior.arms.description':
    'Een geduldige meester van zware wapens, die pantser breekt en de zwakken afmaakt.',
  'entities.specs.warrior.arms.mastery': 'Tweehandige wapens treffen tot {masteryTwoHandDmgPct%} harder.',
  'entities.specs.warrior.fury.description': 'Een storm met een wapen in elke hand, sterker naarmate hij langer raast.',
  'entities.specs.warrior.fury.mastery': 'Je wapens slaan tot {meleeHastePct%} sneller.',
  'entities.specs.warrior.prot.description': 'Een schild voor anderen: moeilijk te doden en moeilijk te negeren.',
  'entities.specs.warrior.prot.mastery':
    'Je krijgt tot {armorPct%} pantser, {maxHpPct%} gezondheid en {threatPct%} dreiging.',
  'entities.talents.war_row_pursuit.description': 'Elke vijand die je doodt, geeft 6 s {onKillSpeedPct%} loopsnelheid.',
  'entities.talents.war_row_crushing_charge.description':
    'Stormloop zet het doelwit ook {duration} s vast en vertraagt het {duration:2} s met {mult~}.',
  'entities.talents.war_row_second_wind.description':
    'Onder 35% gezondheid herstel je {secondWindPctPerSec%} van je gezondheid per seconde.',
  'entities.talents.war_row_lingering_dread.description':
    'Vijanden die vluchten voor Intimiderende Schreeuw verdragen {fearBreakPct%} van hun gezondheid aan schade voor de angst breekt.',
  'entities.talents.war_row_anger_management.description':
    'Je automatische aanvallen geven {autoRagePct%} meer woede, je vaardigheden {abilityRagePct%} meer.',
  'entities.talents.war_row_blood_offering.description':
    'Je houdingen krijgen extra effecten. Gevechtshouding: kritieke treffers van vaardigheden doen 15% meer schade. Berserkerhouding: je automatische aanvallen zijn 5% sneller. Beschutte Houding: een klap die minstens 20% van je maximale gezondheid zou kosten, doet 15% minder schade.',
  'entities.talents.war_row_battle_rhythm.description': 'Elke derde vaardigheid die je gebruikt, geeft 20% meer woede.',
  'entities.talents.war_row_bloodbath.description':
    'Elke vijand die je doodt, geeft 8 s {bloodbathPct%} kritieke kans en {bloodbathPct%} schade, stapelbaar tot 25%.',
  'entities.talents.war_row_colossal_might.description':
    'Elk punt Woede dat je verbruikt, haalt {cdrPerRage} s van de afkoeltijd van je grote aanvalsvaardigheden af, tot 10 s per 30 s.',
  'entities.specs.paladin.holy.description': 'Een genezer wiens licht het verst reikt waar de hoop het dunst is.',
  'entities.specs.paladin.holy.mastery':
    'Je geneest tot {healPct%} meer, en je kritieke genezingen voegen tot {critDmgHealPct%} van de genezing toe.',
  'entities.specs.paladin.protection.description':
    'Een wachter die op heilige grond staat en elke klap naar zijn schild trekt.',
  'entities.specs.paladin.protection.mastery':
    'Je krijgt tot {armorPct%} pantser, {maxHpPct%} gezondheid en {threatPct%} dreiging.',
  'entities.specs.paladin.retribution.description':
    'Een rechter in harnas die Toewijding verzamelt en haar verbruikt in één laaiend vonnis.',
  'entities.specs.paladin.retribution.mastery':
    'Laatste Edict, Morgenval en Hamer der Toorn krijgen tot {critPct%} kritieke kans.',
  'entities.talents.pal_r5_steadfast_step.description': 'Na Zonnestap kan niets je vertragen, {duration} s lang.',
  'entities.talents.pal_r5_divine_steed.description':
    'Zonnestap roept een ros van licht op dat je {paladinDivineSteed} s draagt, de eerste 2 s nog eens {paladinDivineSteedBurstPct%} sneller.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Zonnestap versnelt ook bondgenoten binnen {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Hoede van het Geloof koelt {cooldownPct%} sneller af.',
  'entities.talents.pal_r8_steady_hands.description':
    'Schade vertraagt Helend Licht niet meer, en het geneest nog {paladinSteadyHandsHotPct%} na in 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Wat Genadehamer je geneest, wordt ook een schild, tot 10% van je gezondheid.',
  'entities.talents.pal_r11_double_sentence.description': 'Rechtershamer krijgt {bonusCharges} lading extra.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Genadehamer vertraagt zijn doelwit {duration} s met {mult~}.',
  'entities.talents.pal_r11_hallowed_snare.description': 'Zonnestap zet vijanden binnen {radius} m {duration} s vast.',
  'entities.talents.pal_r14_zeal.description':
    'Geeft een vaardigheid je Toewijding, dan krijg je er 1 extra, hoogstens elke 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Eindigt je Verheffing, dan houd je 5 Toewijding over.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Een vaardigheid die door Verheffing versterkt is, heeft {paladinDivinePurposeChance%} kans om haar lading te houden.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Wrekende Toorn is {buffPct%} sterker, maar {durationFlat} s korter.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Tijdens Wrekende Toorn gaan je aanvallen en spreuken ook {value~} sneller.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Wrekende Toorn, met de Toewijding die erbij hoort, is {cooldownFlat} s eerder terug.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Elke 6 s slaat of geneest een vaardigheid die Toewijding geeft nog eens voor {paladinDawnEcho%}, en geeft ze er {paladinDawnEchoDevotion} extra.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Je laatste lading Verheffing barst los: 150 heilige schade aan vijanden binnen 10 m en 150 gezondheid voor je groep binnen 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Goddelijke Verheffing geeft {ascensionChargeBonus} ladingen extra.',
  'entities.specs.hunter.beast_mastery.description': 'Een leider van beesten die vecht als de helft van een paar.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Je metgezel treft tot {petDmgPct%} harder en neemt tot {petDmgSharePct%} van je wonden over.',
  'entities.specs.hunter.marksmanship.description':
    'Een kalme schutter die adem en focus spaart voor het ene schot dat telt.',
  'entities.specs.hunter.marksmanship.mastery': 'Je kritieke treffers voegen tot {critDmgPhysPct%} van de klap toe.',
  'entities.specs.hunter.survival.description':
    'Een vallenzetter die de prooi haakt, eropaf stormt en de wond nooit laat dichtgaan.',
  'entities.specs.hunter.survival.mastery': 'Je wapens slaan tot {meleeHastePct%} sneller.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Rennergestalte begint met een sprint: 3 s lang 60% sneller, elke 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Gifdoorn laat je {duration} s lang {value~} sneller rennen, elke {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Spoorbreuk krijgt {bonusCharges} lading extra.',
  'entities.talents.hun_r8_receding_shell.description':
    'Gebruik Schildhuid opnieuw om vroeg te stoppen: de helft van de resterende tijd gaat van de afkoeltijd af.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Wildhart geneest ook je metgezel voor 30% en haalt 4 s lang 20% af van de schade die jullie allebei krijgen.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Dreunschot en Kluisterhouw zetten hun doelwit 2 s vast, elke 12 s per vijand.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Vorstklem zet elke vijand binnen bereik vast en vertraagt ze langer.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Per 75 Focus die je aan schoten verbruikt, geeft je volgende vaardigheid die Focus herstelt er 20 extra.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Een verse gestalte is 6 s lang sterker, elke 20 s: Kiekendief herstelt 50% meer Focus, Marter haalt 25% van alle schade af, Renner rent 50% sneller.',
  'entities.talents.hun_r14_trapcraft.description':
    'Een val die dichtklapt en vastzet, geeft 20 Focus en haalt 5 s van Spoorbreuk af.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Je kunt vechten in Schildhuid, maar die haalt dan nog maar 40% van de schade af.',
  'entities.talents.hun_r17_pack_rally.description':
    'In gevecht wordt Rennergestalte Roedelroep: je groep rent 10 s lang 30% sneller, en aanvallen en spreuken gaan 10% sneller.',
  'entities.talents.hun_r20_overdraw.description':
    'Elk derde schot is overspannen: het treft 35% harder, en de helft van de klap raakt 2 vijanden naast het doelwit.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Je metgezel bijt alles wat je schoten raken, en elke derde beet pakt iedereen eromheen mee.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Een val die vastzet, merkt vijanden 8 s: je volgende 3 schoten op een van hen raken ook de anderen, voor 40%.',
  'entities.specs.rogue.assassination.description': 'Een gifmenger die de sneden telt en het bloed de rest laat doen.',
  'entities.specs.rogue.assassination.mastery': 'Je bloedingen en vergiften doen tot {dotDmgPct%} meer schade.',
  'entities.specs.rogue.combat.description':
    'Een vechtersbaas die wint door als eerste, als laatste en het vaakst te slaan.',
  'entities.specs.rogue.combat.mastery':
    'Je automatische aanvallen hebben tot {extraAttackPct%} kans om meteen nog eens te slaan.',
  'entities.specs.rogue.subtlety.description':
    'Een schaduw die Schemer verzamelt en elk gevecht op eigen voorwaarden opent.',
  'entities.specs.rogue.subtlety.mastery':
    'Loerslag en Laffe Steek krijgen tot {critPct%} kritieke kans en {dmgPct%} schade.',
  'entities.talents.rog_r5_killers_pace.description':
    'Elke vijand die je doodt, laat je {onKillSpeedDuration} s lang {onKillSpeedPct%} sneller rennen.',
  'entities.talents.rog_r5_quickstep.description': 'Avondsluier vertraagt je niet meer.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Worgdraad vereist geen Avondsluier meer, maar kost {costPct%} meer.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Een dodelijke klap laat je leven met 10% gezondheid, eens per {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Verdoof of verblind je een vijand, dan krijg je 5 s lang {foulPlayGuard%} minder schade.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Schemer verbruiken halveert je kosten 6 s lang; zonder Schemer geeft een opening vanuit sluipen {amount} energie terug.',
  'entities.talents.rog_r14_kill_chain.description':
    'Elke vijand die je doodt, laat je {onKillCombo} combopunten na voor de volgende.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Elke derde Valse Houw, Laffe Steek, Opdoffer of Open Ader geeft {amount} energie terug.',
  'entities.talents.rog_r17_second_exit.description': 'Elke vijand die je doodt, maakt Rookstap gereed.',
  'entities.talents.rog_r20_second_shadow.description':
    'Je schaduw herhaalt je afmakers voor {secondShadowPct%}, als schaduwschade.',
  'entities.specs.priest.discipline.description': 'Een strenge genezer wiens toorn op de vijand de gelovigen heelt.',
  'entities.specs.priest.discipline.mastery':
    'Je genezing en schilden zijn tot {healPct%} sterker, en schilden houden daarbovenop tot {absorbPct%} meer tegen.',
  'entities.specs.priest.holy.description': 'Een hoeder van velen, die het hele koor geneest en over één waakt.',
  'entities.specs.priest.holy.mastery':
    'Je geneest tot {healPct%} meer, en je doorlopende genezing is daarbovenop tot {hotHealPct%} sterker.',
  'entities.specs.priest.shadow.description':
    'Een zanger van lijkzangen die de gekwelden bindt en int wat ze schuldig zijn.',
  'entities.specs.priest.shadow.mastery': 'Je doorlopende schade is tot {dotDmgPct%} sterker.',
  'entities.talents.pri_r5_sheltering_step.description': 'Wie Hoedepsalm draagt, rent ook 3 s lang 40% sneller.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Sluierstap bevrijdt je als je vastzit of vertraagd bent, en laat je 3 s lang 50% sneller rennen.',
  'entities.talents.pri_r5_processional_grace.description': 'Na Sluierstap kun je 4 s lang toveren terwijl je loopt.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Een klap van {hpFrac%} van je gezondheid geeft je een schild van {amountPctMaxHp%}, elke {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Raakt je Hoedepsalm op, dan is je volgende gebed of Louterhymne direct.',
  'entities.talents.pri_r11_binding_psalm.description': 'Wie je Hoedepsalm breekt, staat 2 s vast, elke 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Schrikgezang is {cooldownFlat} s eerder terug en laat je {duration} s lang {value~} sneller rennen.',
  'entities.talents.pri_r14_measured_faith.description': 'Na elke {n} spreuken is de volgende gratis.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Geestbreuk kost niets en geeft je {amount} mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'De genezing van Leerstelling herstelt de Psalm van de bondgenoot; wat Koorheling te veel geneest, wordt een schild; echo’s van de Beeltenis verlengen je Lijkzangen.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Leerstelling verbindt twee bondgenoten en geneest 70% in plaats van 30%; of je houdt twee Waken, of bindt twee Beeltenissen.',
  'entities.talents.pri_r17_second_verse.description':
    'Louterende Genade, Koorheling, Aureoolstoot en de echo’s van de Beeltenis herhalen zich na 2 s voor 40%.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Een opgebruikte Psalm geneest zijn drager voor 40%, een Wake geneest ook 3 bondgenoten dichtbij, en een volle Tolduivel is anderhalf keer zo sterk.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Elk derde gebed laat {window} s een zegen achter: onder {belowFrac%} gezondheid geneest die zijn drager voor {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'Een stormroeper die Donder opspaart en hem in één klap laat losbreken.',
  'entities.specs.shaman.elemental.mastery':
    'Je spreuken treffen tot {spellDmgPct%} harder, en kritieke voegen tot {critDmgSpellPct%} van hun schade toe.',
  'entities.specs.shaman.enhancement.description':
    'Een vechter wiens wapen elke derde klap met een spreuk beantwoordt.',
  'entities.specs.shaman.enhancement.mastery':
    'Je wapens slaan tot {meleeHastePct%} sneller, en Vonkschicht kost tot {costPct%} minder.',
  'entities.specs.shaman.restoration.description':
    'Een genezer die heling laat verzamelen als water en in nood de dam breekt.',
  'entities.specs.shaman.restoration.mastery':
    'Je geneest tot {healPct%} meer en herstelt mana tot {manaRegenPct%} sneller.',
  'entities.talents.sha_r5_wolfstep.description':
    'Bliksemschild en Spookwolf bevrijden je als je vastzit of vertraagd bent.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Bliksemschild en Spookwolf komen met een windvlaag: 3 s lang 60% sneller, elke 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Na een schok kun je {duration} s lang toveren terwijl je loopt, elke {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Elke vonk van je Bliksemschild geneest je voor {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Na een klap van {hpFrac%} van je gezondheid krijg je {duration} s lang {value%} minder schade, elke {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Rijpschok zet zijn doelwit ook {duration} s vast.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Aardschok verstomt zijn doelwit ook {duration} s.',
  'entities.talents.sha_r14_flow_state.description': 'Per 120 mana die je verbruikt, is je volgende spreuk gratis.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Je wapengeest groeit: Vuurmerkwapen voedt Donder, Stormhartwapen galmt luider na, Steenbandwapen beschermt beter, Levensbronwapen bewaart meer.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Voorouderslag vernieuwt een vonk van Bliksemschild en geeft 10 mana, elke 6 s; anderen krijgen {amount} mana bij elke vonk.',
  'entities.talents.sha_r17_storm_recall.description':
    'Elke vierde Vonkschicht, Voorouderslag of Helend Water maakt Wapen Ontketenen gereed.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Wie loslaat, houdt iets over: 2 Donder, 1 stap Cadans, of een kwart van de Helende Stroming.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Een uitbarsting van Donder of Helende Stroming, of de spreuk na Stormspreuk, herhaalt zich voor 40%.',
  'entities.talents.sha_r20_living_weapon.description':
    'Je wapengeest handelt uit zichzelf: Vuurmerkwapen maakt een Vonkschicht gereed, Stormhartwapen raakt nog 2 vijanden, Steenbandwapen geeft je een schild, Levensbronwapen heelt nog een bondgenoot.',
  'entities.specs.mage.fire.description':
    'Een meester van het vuur die kritieke treffers aaneenrijgt tot verwoestende explosies. Snel, agressief en goed voor brand bij veel vijanden tegelijk.',
  'entities.specs.mage.fire.mastery':
    'Je krijgt tot {crit%} kritieke kans, en je kritieke vuurspreuken branden na voor tot {ignitionPct%} meer van de schade.',
  'entities.specs.mage.frost.description':
    'Een tovenaar die het slagveld beheerst met ijs, vertraging en bevriezing. Bouwt ijzige kracht op en vernietigt vijanden met precieze aanvallen.',
  'entities.specs.mage.frost.mastery':
    'Je krijgt tot {spellDmgPct%} spreukschade, en tot {critVsRooted%} kritieke kans tegen vijanden die vastzitten of bevroren zijn.',
  'entities.specs.mage.arcane.description':
    'Een magiër die tijd en ether buigt om bondgenoten te beschermen. Voorziet wonden, herhaalt genezing en draait schade terug voor het te laat is.',
  'entities.specs.mage.arcane.mastery': 'Je hebt tot {manaPct%} meer mana en herstelt die tot {manaRegenPct%} sneller.',
  'entities.talents.mag_r5_twin_flicker.description': 'Flitsstap krijgt {bonusCharges} lading extra.',
  'entities.talents.mag_r5_dartstride.description':
    'Je kunt Flitsstap midden in een spreuk gebruiken, en de spreuk gaat gewoon door.',
  'entities.talents.mag_r8_warded.description':
    'Zolang een barrière van je standhoudt, krijg je {barrierDrPct%} minder schade.',
  'entities.talents.mag_r8_temporal_rift.description': 'Je barrières bevrijden je ook als je vastzit.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Een klap van {hpFrac%} van je gezondheid maakt IJsbinding gereed en laat je {duration} s lang {value~} sneller rennen, elke {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Beheksen is direct, maar heeft {cooldownFlat} s nodig om terug te komen.',
  'entities.talents.mag_r11_rime_ambush.description': 'IJsbinding krijgt {bonusCharges} lading extra.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Elk tiende deel van je mana dat je verbruikt, haalt {manaDefCdrPer10} s van je verdedigingen af, tot 10 s per 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Vorst na vuur, of vuur na vorst: je doet 8 s lang 15% meer schade, elke 30 s.',
  'entities.specs.warlock.affliction.description':
    'Een rechter van de verdoemden die zich voedt met hun daden en het Vonnis uitspreekt.',
  'entities.specs.warlock.affliction.mastery': 'Je doorlopende schade is tot {dotDmgPct%} sterker.',
  'entities.specs.warlock.demonology.description': 'Een meester van de doden die zijn leger in zielen betaalt.',
  'entities.specs.warlock.demonology.mastery':
    'Je dienaren treffen tot {petDmgPct%} harder en nemen tot {petDmgSharePct%} van je wonden over.',
  'entities.specs.warlock.destruction.description':
    'Een wereldverbrander die Verderf verzamelt voor schichten die gevechten beëindigen.',
  'entities.specs.warlock.destruction.mastery':
    'Je kritieke spreuken voegen tot {critDmgSpellPct%} van hun schade toe.',
  'entities.talents.wlk_r5_bane.description':
    'Elke tweede vloek of Brandoffer maakt je volgende Schemerschicht direct.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Bloedprijs laat je 4 s lang {warlockBlacktideSpeedPct%} sneller rennen, elke 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Afgrondknevel is {cooldownFlat} s eerder terug en verstomt {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Kruipende Rotting, Kwelvloek en Brandoffer vertragen hun doelwit elk met 10%, tot 30%; de volgende zet het 2 s vast.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Bloedprijs geeft {dmgPct%} meer mana, en je Zielenbron geeft elke bondgenoot een schild van {warlockSoulwellWardPct%} gezondheid.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Demonenhuid haalt ook {warlockFiendhideMagicDrPct%} van magische schade af.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Na Bloedprijs gaan je spreuken {duration} s lang {value~} sneller.',
  'entities.talents.wlk_r14_ruin.description':
    'Sta je 1 s stil, dan treffen je spreuken {warlockAshenFocus%} harder en vertraagt schade ze niet meer.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Een vijand die vroeg sterft onder je vloeken, betaalt ze terug: je volgende een of twee zijn gratis.',
  'entities.talents.wlk_r17_death_coil.description':
    'Leven Zuigen neemt {dmgPct%} meer, en je kunt lopen terwijl je zuigt.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Gebruik dezelfde schicht binnen 6 s opnieuw en ze treft een tweede keer voor 50%, elke 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Een onderbreking stopt je spreuk niet meer, eens per 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Elke derde vloek of Brandoffer wekt een storm: je spreuken gaan {duration} s lang {value~} sneller.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Je schichten treffen vijanden onder je vloeken {dmgPctVsDotted%} harder.',
  'entities.specs.druid.balance.description': 'Een kind van de maan dat Maangetij zaait en het als licht oogst.',
  'entities.specs.druid.balance.mastery':
    'Je spreuken gaan tot {spellHastePct%} sneller en treffen tot {spellDmgPct%} harder.',
  'entities.specs.druid.feral.description': 'Een beest onder de beesten: een muur als beer, een mes als kat.',
  'entities.specs.druid.feral.mastery':
    'Je krijgt tot {maxHpPct%} gezondheid, en je klauwen treffen tot {meleeDmgPct%} harder.',
  'entities.specs.druid.restoration.description':
    'Een tuinier van de levenden die genezing vroeg plant en in nood oogst.',
  'entities.specs.druid.restoration.mastery': 'Je doorlopende genezing is tot {hotHealPct%} sterker.',
  'entities.talents.dru_r5_wildshift.description':
    'Van gedaante wisselen bevrijdt je als je vastzit of vertraagd bent.',
  'entities.talents.dru_r5_loping_stride.description':
    'Van gedaante wisselen laat je 3 s lang 40% sneller rennen, elke 15 s.',
  'entities.talents.dru_r5_skylark.description':
    'Je kunt Doornschicht gebruiken terwijl je loopt, maar dat kost {costPct%} meer.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Een klap van {hpFrac%} van je gezondheid maakt je volgende Groenheling, Wilde Bloei of Grijpende Wortels direct, elke {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Een beer worden geneest je voor {amountPctMaxHp%}, elke {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Grijpende Wortels is direct, maar heeft {cooldownFlat} s nodig om terug te komen.',
  'entities.talents.dru_r11_concussive_economy.description': 'Beuk is gratis en {cooldownFlat} s eerder terug.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Je krijgt {critVsRooted%} kritieke kans tegen vijanden die vastzitten.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Maanzweep en Zonnelans geven 6% van je mana terug; zonder Maangetij geeft elke derde Doornschicht of Maanschroei {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Elke vierde slag als beer of kat geneest je voor {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Een Verjonging die uitloopt, geneest aan het eind nog {amountPctMaxHp%}, en Overbloei plant haar op iedereen die het geneest.',
  'entities.talents.dru_r20_natures_fury.description':
    'Als maanvleugel geef je je groep {moonwingPartyCritPct%} kritieke spreukkans; als beest bouw je sneller Oud Bloed op; Overbloei bouwt Groene Weelde op.',
  'entities.talents.dru_r20_wild_apex.description':
    'Word je beer, kat of maanvleugel, dan doe je {duration} s lang {value%} meer schade.',
  'entities.talents.dru_r20_quickening.description':
    'Elke derde Doornschicht, Sterrenvallans, Groenheling of Wilde Bloei maakt de volgende direct.',
};
