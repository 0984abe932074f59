import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Lægger din vægt i det næste slag: {weaponDamage} plus $d og mere trussel.',
  'entities.abilities.battle_shout.description': 'Et brøl, der giver din gruppe {value} % mere angrebskraft i 30 min.',
  'entities.abilities.battle_stance.description': 'En afbalanceret stilling, hvor du får 10 % mere raseri.',
  'entities.abilities.overpower.description': 'Et slag, ingen kan undvige, for {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Dit næste Lemlæstende slag inden for {duration} s rammer {value%} hårdere. Kan stables to gange.',
  'entities.abilities.charge.description': 'Storm mod en fjende, lam den i {duration} s, og få 9 raseri.',
  'entities.abilities.hamstring.description':
    'Et lavt hug for {weaponDamage} plus $d, der gør målet {mult~} langsommere i {duration} s.',
  'entities.abilities.taunt.description': 'Tvinger målet til at angribe dig.',
  'entities.abilities.slam.description': 'Et tungt sving for {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Dine evner koster 10 % mindre raseri.',
  'entities.abilities.seasoned_soldier.description':
    'Dine autoangreb med tohåndsvåben rammer 15 % hårdere, før din angrebskraft lægges til.',
  'entities.abilities.sudden_death.description':
    'Dine slag har 10 % chance for at gøre Tidlig grav gratis i 10 s, uanset målets helbred.',
  'entities.abilities.mortal_strike.description':
    'Et grusomt slag for {weaponDamage} plus $d. Målet får {value%} mindre heling i {duration} s.',
  'entities.abilities.enrage_passive.description':
    'Når du er rasende, giver du 7 % mere skade og angriber 25 % hurtigere.',
  'entities.abilities.diabolical_twinstrike.description': 'Tvillingeslag har 20 % chance for at beholde sin ladning.',
  'entities.abilities.cleaving_blows.description': 'Rød høst giver en ladning af Tvillingeslag tilbage.',
  'entities.abilities.berserker_stance.description':
    'En hensynsløs stilling: dine kritiske træf kommer 3 % oftere og rammer 3 % hårdere.',
  'entities.abilities.bloodthirst.description':
    'Et sultent slag for {weaponDamage} plus $d. Det heler {pct%} af dit helbred, giver {amount} raseri og har {chance%} chance for at gøre dig rasende.',
  'entities.abilities.thunder_clap.description':
    'Ryster jorden: $d skade på fjender inden for {radius} m, og deres slag tager {mult~} længere i {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Skræller $d % af målets rustning af i 30 s og vækker stor trussel. Kan stables {maxStacks} gange.',
  'entities.abilities.shield_slam.description': 'Hamrer dit skjold ind for $d skade og giver {amount} raseri.',
  'entities.abilities.defensive_stance.description':
    'En vagtsom stilling: du vækker 30 % mere trussel og både giver og tager {value~} mindre skade.',
  'entities.abilities.bloodrage.description': 'Betal {pct%} af dit helbred for {amount} raseri.',
  'entities.abilities.stormthrow.description': 'Kaster et våben for $d skade.',
  'entities.abilities.raging_gale.description':
    'Slår to gange, hver gang for {weaponDamage} plus $d, og giver {amount} raseri.',
  'entities.abilities.revenge.description':
    'Langer ud efter fjender foran dig inden for {radius} m for $d. Når du undviger, parerer eller blokerer, kan den blive gratis.',
  'entities.abilities.raised_guard.description': 'Tag {value%} mindre fysisk skade i {duration} s.',
  'entities.abilities.pummel.description': 'Afbryder målet og låser den magiskole i {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Kritiske træf bløder for 20 % af deres skade over 6 s.',
  'entities.abilities.whirlwind.description': 'Rammer alle fjender inden for {radius} m for $d.',
  'entities.abilities.red_harvest.description':
    'Tre vilde slag, hvert for {weaponDamage} plus $d, der gør dig rasende i {duration} s.',
  'entities.abilities.furious_mending.description': 'Få {pct%} af dit helbred tilbage over {duration} s.',
  'entities.abilities.last_stand.description': 'Dit helbred stiger med {value} % i {duration} s.',
  'entities.abilities.berserker_rage.description': 'Ryst frygt og lammelse af dig, og bliv rasende i {duration} s.',
  'entities.abilities.execute.description': 'Gør det af med en såret fjende for $d skade.',
  'entities.abilities.execute.specNote_fury': 'Giver dig {amount} raseri.',
  'entities.abilities.breachmaker.description':
    'Bryder målets parader for {weaponDamage} plus $d. Det tager {value%} mere skade fra dig i {duration} s.',
  'entities.abilities.demoralizing_shout.description':
    'Fjender inden for {radius} m giver {pct%} mindre skade i {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Alle fjender inden for {radius} m angriber dig.',
  'entities.abilities.heroic_leap.description': 'Spring hen til et sted, og ram fjenderne der for $d.',
  'entities.abilities.razor_howl.description': 'Et hyl, der skærer fjender inden for {radius} m for $d og sinker dem.',
  'entities.abilities.cleave.description': 'Hugger fjender foran dig inden for {radius} m for $d.',
  'entities.abilities.iron_resolve.description':
    'Bruger 20 til 40 raseri på et skjold, der absorberer {mult} skade for hvert point, i {duration} s.',
  'entities.abilities.faultline.description': 'Flækker jorden foran dig: $d skade og {stunSec} s lammelse.',
  'entities.abilities.intimidating_shout.description': 'Fjender inden for {radius} m flygter i {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Dine næste {charges} angreb inden for {duration} s er kritiske, og det samme er det næste fra hver allieret inden for {radius} m.',
  'entities.abilities.shield_wall.description': 'Tag {value%} mindre skade i {duration} s.',
  'entities.abilities.reckless_vow.description': 'Giv {value%} mere skade, og tag {value:2%} mere, i {duration} s.',
  'entities.abilities.red_banner.description':
    'Plant et banner: allierede inden for {radius} m giver {allyBuffPct%} mere skade i {duration} s.',
  'entities.abilities.sweeping_strikes.description': 'I {duration} s rammer dine slag også en anden fjende.',
  'entities.abilities.rallying_cry.description': 'Din gruppes helbred stiger med {pct%} i {duration} s.',
  'entities.abilities.intervene.description': 'Løb til en allieret, og skærm den mod $d skade i {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Tag {value%} mindre skade, og undvig {value:2%} oftere, i {duration} s.',
  'entities.abilities.victory_rush.description':
    'Efter et drab: et slag for {weaponDamage} plus $d, der heler {pct%} af dit helbred.',
  'entities.abilities.piercing_howl.description':
    'Gør fjender inden for {radius} m {mult~} langsommere i {duration} s.',
  'entities.abilities.storm_bolt.description': 'Slynger dit våben: $d skade og {duration} s lammelse.',
  'entities.abilities.recklessness.description': 'Få {value%} mere raseri og {value:2%} kritisk chance i {duration} s.',
  'entities.abilities.avatar.description':
    'Riv dig løs af alt andet end en boss’ greb, og giv {value%} mere skade i {duration} s.',
  'entities.abilities.bladestorm.description':
    'Rammer alle fjender inden for {radius} m for $d hvert sekund i {duration} s.',
  'entities.abilities.sanguine_aura.description':
    'Du og allierede i nærkamp får {attackSpeedMult~} angrebsfart og skade i {duration} s.',
  'entities.abilities.seal_of_righteousness.description': 'Læres ikke længere.',
  'entities.abilities.devotion_aura.description': 'Læres ikke længere.',
  'entities.abilities.blessing_of_might.description': 'Læres ikke længere.',
  'entities.abilities.crusader_strike.description': 'Læres ikke længere.',
  'entities.abilities.exorcism.description': 'Læres ikke længere.',
  'entities.abilities.rebuke.description': 'Læres ikke længere.',
  'entities.abilities.holy_taunt.description': 'Læres ikke længere.',
  'entities.abilities.holy_shock.description': 'Læres ikke længere.',
  'entities.abilities.flash_of_light.description': 'Læres ikke længere.',
  'entities.abilities.sacred_bulwark.description': 'Læres ikke længere.',
  'entities.abilities.holy_light.description': 'Heler en allieret for $d.',
  'entities.abilities.divine_ascension.description':
    'Bruger 20 Hengivenhed på en opstigning i op til 45 s. Dine mærkede evner bruger hver en opstigningsladning og får en ekstra virkning.',
  'entities.abilities.divine_ascension.specNote_none':
    'Indtil du vælger en specialisering, samler dine våbenslag Hengivenhed og bruger ladningerne på ekstra hellig skade.',
  'entities.abilities.hammer_of_justice.description': 'Lammer målet i {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Slynger en hammer af lys for $d hellig skade. Den gendanner {restoreMana} mana og heler dig for {selfHealDamageFrac%} af skaden.',
  'entities.abilities.devotion_ward.description':
    'Din gruppe tager {value%} mindre skade, til du dør eller vælger en anden aura.',
  'entities.abilities.solar_step.description': 'Ryst alt af, der sinker dig, og løb {value~} hurtigere i {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Din gruppe får $b angrebskraft i 30 min.',
  'entities.abilities.sacred_form.description':
    'Hel {value%} mere, få {value2%} mere kritisk chance, og væk {value3%} mindre trussel. Kast igen for at stoppe.',
  'entities.abilities.vowkeeper_strike.description':
    'Et edsvorent slag for {weaponDamage} plus $d. Giver 1 Hengivenhed.',
  'entities.abilities.righteous_fury.description': 'Du vækker 30 % mere trussel.',
  'entities.abilities.consecration.description':
    'Vier jorden inden for {radius} m i {duration} s og brænder fjender på den for $d hellig skade hvert sekund. Første træf giver 1 Hengivenhed.',
  'entities.abilities.recall_the_fallen.description':
    'Kalder et faldent medlem af din gruppe tilbage til livet med {hpFrac%} helbred og mana.',
  'entities.abilities.divine_protection.description': 'Skærmer dig for {pct%} af dit helbred i {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Tvinger målet til at angribe dig.',
  'entities.abilities.retribution_aura.description':
    'Den, der rammer et medlem af din gruppe i nærkamp, tager $b hellig skade, og gruppens egne slag giver lige så meget ekstra. Varer, til du dør eller vælger en anden aura.',
  'entities.abilities.bastion_rite.description': 'Tag {value%} mindre skade, og få {value%} rustning, i {duration} s.',
  'entities.abilities.grace_devotion.description':
    'Din gruppe får $b mana hvert 5. sekund og betaler {value2%} mindre for besværgelser i 30 min.',
  'entities.abilities.lay_on_hands.description': 'Heler en allieret for $d % af dit maksimale helbred.',
  'entities.abilities.mercy_lance.description':
    'Heler en allieret for $d eller gennemborer en fjende for {secondAmount} hellig skade.',
  'entities.abilities.final_edict.description': 'En dom i stål: {weaponDamage} plus $d. Giver 1 Hengivenhed.',
  'entities.abilities.solar_invocation.description':
    'Kalder solen ned: heler en allieret for $d eller brænder en fjende for {secondAmount} hellig skade.',
  'entities.abilities.faithforged_guard.description':
    'I {duration} s afvises op til $b skade fra det næste slag mod dig og betales tilbage som hellig skade.',
  'entities.abilities.radiant_devotion.description': 'Din gruppe får $b magikraft i 30 min.',
  'entities.abilities.life_covenant.description':
    'I {duration} s efterlader det næste dødelige slag den allierede med {value%} helbred.',
  'entities.abilities.sunward_disc.description':
    'Slynger dit skjold for $d hellig skade. Det springer videre til {jumps} fjender mere for {secondAmount} hver.',
  'entities.abilities.hushbrand.description': 'Afbryder målet og låser den magiskole i {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Fejer dit skjold gennem fjender foran dig inden for {radius} m for $d hellig skade.',
  'entities.abilities.guardian_covenant.description': 'Du og en allieret tager {value%} mindre skade i {duration} s.',
  'entities.abilities.dawnfall.description':
    'Lys falder over fjender inden for {radius} m for $d. Giver 1 Hengivenhed.',
  'entities.abilities.dawns_embrace.description': 'En stor bøn, der heler en allieret for $d.',
  'entities.abilities.holy_shield.description':
    'I {duration} s blokerer du {value%} oftere bag et skjold på $d % af dit helbred. Fjender i nærheden vender sig mod dig.',
  'entities.abilities.valkyrs_calling.description':
    'Flyv mod en fjende, usårlig undervejs, og land for $d hellig skade på fjender inden for {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Få {amount} Hengivenhed, og giv skade og hel {value%} mere i {duration} s.',
  'entities.abilities.radiant_chorus.description': 'Heler din gruppe inden for {radius} m for $d.',
  'entities.abilities.oath_chain.description':
    'Slæber en fjende hen til dig og gør den {slowMult~} langsommere i {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Slynger en hammer mod en såret fjende for $d hellig skade. Under Guddommelig opstigning eller Hævnende vrede duer enhver fjende.',
  'entities.abilities.beacon_of_light.description':
    'Mærker en allieret. En del af din heling på andre når også frem til den.',
  'entities.abilities.sun_gods_verdict.description':
    'Mærker en fjende i {duration} s. Når Endeligt edikt eller Daggryets fald rammer den for tredje gang, falder dommen: Endeligt edikt for {singleTargetMin} til {singleTargetMax} skade, Daggryets fald for {areaMin} til {areaMax} inden for {areaRadius} m og {stunDuration} s lammelse.',
  'entities.abilities.aegis_first_dawn.description':
    'Holder en kuppel på {radius} m i {duration} s. Allierede i den tager {damageReduction%} mindre skade og heles {tickMin} til {tickMax} hvert sekund. Holdes den til ende, heler den $d mere og gør dem {speedMult~} hurtigere i {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'I {duration} s er du æterisk: {speedMult~} hurtigere, med {armorPct} % mere rustning, og intet kan holde dig. Fjender, du går igennem, mærkes, brænder og rammes af et brag, når marchen slutter.',
  'entities.abilities.aura_mastery.description': 'I {duration} s virker dine hengivenhedsauraer dobbelt.',
  'entities.abilities.mend_pet.description': 'Læres ikke længere.',
  'entities.abilities.wyvern_sting.description': 'Læres ikke længere.',
  'entities.abilities.raptor_strike.description':
    'Et hurtigt hug for {weaponDamage} plus $d, der gendanner 15 fokus, når det rammer.',
  'entities.abilities.raptor_strike.specNote_survival': 'Øger også Jagtens fart.',
  'entities.abilities.trueshot_aura.description': 'Din gruppe får $b angrebskraft i 30 min.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Tag kærhøgens skarphed på dig: $b mere angrebskraft. Kun én ham ad gangen.',
  'entities.abilities.serpent_sting.description': 'En brod, der forgifter for $o over {duration} s.',
  'entities.abilities.trailbreak.description': 'Spring {distance} m baglæns.',
  'entities.abilities.arcane_shot.description': 'Et skud, der giver $d arkan skade.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Tag mårens kvikhed på dig: du undviger {value%} oftere. Kun én ham ad gangen.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Tag gangerens skridt på dig: du løber {value~} hurtigere. Kun én ham ad gangen.',
  'entities.abilities.pack_command.description':
    'Dit bæst rammer målet for $d skade. Et træf gendanner {focus} fokus og giver Flokkens vildskab; hver stak får bæstet til at ramme 10 % hårdere. Ved 3 bliver evnen til Slip bæstet løs.',
  'entities.abilities.measured_shot.description': 'Et roligt skud for $d, der giver {amount} fokus.',
  'entities.abilities.hunting_momentum.description':
    'Opsprættende slag giver Fart i 8 s, op til 3. Ved 3 rammer dit næste våbenslag hårdere.',
  'entities.abilities.fieldcraft_reentry.description':
    'Efter Sporbrud bruger dit næste slag inden for 12 s Fart på at give mere skade.',
  'entities.abilities.bloodhook.description':
    'Sæt krogen i en fjende, og storm ind. Den bløder for $d over {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Få {pct%} af dit helbred tilbage over {duration} s.',
  'entities.abilities.concussive_shot.description': 'Gør målet {mult~} langsommere i {duration} s.',
  'entities.abilities.shellskin.description': 'Tag {value%} mindre skade i {duration} s. Du kan ikke angribe.',
  'entities.abilities.counter_shot.description': 'Afbryder målet og låser den magiskole i {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Vind tilliden hos et dyr på højst dit niveau, der ikke er elite. Kun én følgesvend ad gangen.',
  'entities.abilities.dismiss_pet.description': 'Sender din følgesvend tilbage til vildmarken.',
  'entities.abilities.revive_pet.description':
    'Heler din følgesvend for $o over {duration} s eller henter den tilbage med 35 % helbred.',
  'entities.abilities.wing_clip.description':
    'Et hug for {weaponDamage} plus $d, der gør målet {mult~} langsommere i {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Dit bæst giver {value%} mere skade i {duration} s, du selv {value:2%}. Slip bæstet løs rammer 50 % hårdere imens.',
  'entities.abilities.cold_focus.description':
    'Få {amount} fokus. Dine næste 3 skud koster det halve og rammer 20 % hårdere.',
  'entities.abilities.mongoose_bite.description': 'Flår såret op for {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Pile regner over et sted i {duration} s og giver fjender inden for {radius} m $d skade to gange i sekundet.',
  'entities.abilities.frostjaw_trap.description':
    'Sætter en fælde under dit mål eller for dine fødder. Den fastholder den første fjende i {rootDuration} s og gør alle inden for {radius} m {slowMult~} langsommere i {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Et langt, dødeligt træk i strengen for $d skade.',
  'entities.abilities.shrapnel_charge.description':
    'Eksploderer på målet for $d skade. Fjender inden for {radius} m tager {splashMin} til {splashMax} og bløder for {spreadTotal} over {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Sender {ticks} pile af sted på {duration} s, hver for $d skade. Du kan bevæge dig, mens du skyder.',
  'entities.abilities.stampede.description':
    '{beasts} vilde dyr slutter sig til jagten i {duration} s og rammer hver for $d pr. {attackInterval} s. Når de er væk, kan hver Flokkommando kalde dem tidligere tilbage.',
  'entities.abilities.bloodtrail_assault.description':
    'I {duration} s breder dine kroge sig, og dit bæst er med i hvert bid.',
  'entities.abilities.unleash_beast.description':
    'Bruger Flokkens vildskab: dit bæst rammer for $d, slår fjender inden for {radius} m for {secondAmount} ({secondaryClapMult~} mere for alle andre end dets mål) og går amok i {frenzyDuration} s: det rammer 25 % hårdere og 35 % hurtigere, og Grumt skud rammer også 2 fjender ved siden af målet.',
  'entities.abilities.startle_shot.description': 'Standser målet på stedet i {duration} s. Skade bryder det.',
  'entities.abilities.deterrence.description': 'Undvig {value%} oftere i {duration} s.',
  'entities.abilities.multi_shot.description':
    'En vifte af pile rammer fjender inden for {radius} m af et sted for $d skade.',
  'entities.abilities.frost_trap.description':
    'Sætter en fælde for dine fødder, der fryser den første fjende, som rører den, i {duration} s.',
  'entities.abilities.aspect_of_the_wild.description':
    'Allierede inden for {radius} m får {amount} angrebskraft og angriber {mult~} hurtigere i 5 min.',
  'entities.abilities.pack_rally.description':
    'Tag Gangerens ham på, og saml allierede inden for {radius} m: i {duration:2} s løber de {value~} hurtigere og angriber og kaster 10 % hurtigere.',
  'entities.abilities.sinister_strike.description': 'Et hurtigt snit for {weaponDamage} plus $d. Giver 1 kombopoint.',
  'entities.abilities.sinister_strike.specNote_combat': 'Under Kogepunkt bliver den til Svinger.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Lægger et lag Giftritual til.',
  'entities.abilities.eviscerate.description': 'Et afsluttende slag for $d.',
  'entities.abilities.eviscerate.specNote_combat':
    'Med 4 eller flere kombopoint starter den Kogepunkt i 8 s og bliver så længe til Godnat.',
  'entities.abilities.eviscerate.specNote_assassination': 'Ved 6 lag Giftritual bliver den til Giftflænger.',
  'entities.abilities.garrote.description':
    'Trækker en tråd om struben: $d skade og $o mere over {duration} s. Giver 1 kombopoint.',
  'entities.abilities.garrote.specNote_subtlety': 'Fra snigen samler den Mulm.',
  'entities.abilities.stealth.description':
    'Glid ind i skyggerne, {value~} langsommere. Angreb eller skade afslører dig. Kast igen for at træde frem.',
  'entities.abilities.stealth.specNote_subtlety':
    'Angreb fra snigen samler Mulm; ved 3 er det næste gratis og kræver ikke snigen.',
  'entities.abilities.backstab.description': 'Stikker bagfra for {weaponDamage} plus $d. Giver 1 kombopoint.',
  'entities.abilities.backstab.specNote_assassination': 'Lægger et lag Giftritual til.',
  'entities.abilities.ambush.description':
    'Kaster sig over målet bagfra for {weaponDamage} plus $d. Giver 1 kombopoint.',
  'entities.abilities.ambush.specNote_subtlety': 'Fra snigen samler den Mulm. Ved 3 Mulm virker den fra alle sider.',
  'entities.abilities.gouge.description':
    'Et prik for $d skade, der blænder af smerte i {duration} s og giver 1 kombopoint. Skade bryder det.',
  'entities.abilities.kick.description': 'Afbryder målet og låser den magiskole i {lockout} s.',
  'entities.abilities.evasion.description': 'Undvig {value%} oftere i {duration} s.',
  'entities.abilities.kidney_shot.description':
    'Et afsluttende slag, der lammer i {base} s og {perCombo} s mere for hvert kombopoint.',
  'entities.abilities.cheap_shot.description': 'Fra snigen: lammer i {duration} s og giver 2 kombopoint.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Fra snigen samler den Mulm.',
  'entities.abilities.slice_and_dice.description':
    'En afslutning: du angriber {mult~} hurtigere i {basedur} s og {perCombo} s mere for hvert kombopoint.',
  'entities.abilities.sprint.description': 'Løb {value~} hurtigere i {duration} s.',
  'entities.abilities.sap.description': 'Slår en intetanende fjende bevidstløs i {duration} s. Skade vækker den.',
  'entities.abilities.crippling_poison.description':
    'Smører dine våben i 30 min: træf kan gøre målet 40 % langsommere i 8 s.',
  'entities.abilities.venom_dart.description': 'En forgiftet pil for $d og 1 kombopoint.',
  'entities.abilities.venom_dart.specNote_assassination': 'Lægger et lag Giftritual til.',
  'entities.abilities.expose_armor.description':
    'En afslutning, der fjerner 2 % af målets rustning for hvert kombopoint, op til $d %, i 30 s.',
  'entities.abilities.rupture.description':
    'Et afsluttende sår, der bløder i {baseDuration} s og {perComboDuration} s mere for hvert kombopoint: $o skade med fem.',
  'entities.abilities.instant_poison.description': 'Smører dine våben i 30 min og lægger $d skade til hvert træf.',
  'entities.abilities.deadly_poison.description':
    'Smører dine våben med et værre bryg i 30 min og lægger $d skade til hvert træf.',
  'entities.abilities.vanish.description': 'Forsvind i snigen i op til {duration} s, selv midt i en kamp.',
  'entities.abilities.adrenaline_rush.description': 'Energi vender tilbage dobbelt så hurtigt i {duration} s.',
  'entities.abilities.blind.description': 'Blænder målet i {duration} s. Skade bryder det.',
  'entities.abilities.cold_blood.description': 'Dit næste angreb inden for {duration} s er kritisk.',
  'entities.abilities.blade_flurry.description':
    'Angrib {value~} hurtigere, og ram en anden fjende med, i {duration} s.',
  'entities.abilities.hemorrhage.description':
    'Et snit for {weaponDamage} plus $d og 1 kombopoint. Målet bløder {value%} mere i {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Undvig {value%} oftere i {duration} s; fjender tæt på bliver {mult~} langsommere.',
  'entities.abilities.flurry_of_knives.description': 'Knive rammer fjender inden for {radius} m for $d.',
  'entities.abilities.veilstrike.description':
    'Et slag for {weaponDamage} plus $d og 1 kombopoint. Du giver {value%} mere skade i {duration} s.',
  'entities.abilities.ghostly_strike.description':
    'Et slag for {weaponDamage} plus $d og 1 kombopoint. Du undviger {value%} oftere i {duration} s.',
  'entities.abilities.cloak_of_shadows.description':
    'Ryst skadelig magi af dig, og tag {value%} mindre skade i {duration} s.',
  'entities.abilities.shadowstep.description': 'Træd gennem skyggen om bag en fjende.',
  'entities.abilities.body_blow.description':
    'Et tungt hook for {weaponDamage} plus $d. Giver 2 kombopoint og øger Kogepunkt.',
  'entities.abilities.knockout_blow.description':
    'Afslutter Kogepunkt med et slag for $d, 25 % hårdere for hvert trin af Kogepunkt, og gendanner {amount} energi.',
  'entities.abilities.thieves_chorus.description':
    'Din gruppe inden for {radius} m angriber og kaster {mult~} hurtigere i {duration} s. Bagefter er den for forpustet til endnu en omgang i et stykke tid.',
  'entities.abilities.preparation.description': 'Gør Raske hæle, Spøgelsesfod og Røgtrin klar på én gang.',
  'entities.abilities.venomrend.description':
    'Bruger Giftritual på et afsluttende slag for $d. Dine blødninger på målet brister på én gang, et nyt sår giver $o over {duration} s, og du får {amount} energi tilbage.',
  'entities.abilities.smite.description': 'Et brændende vers, der giver $d hellig skade.',
  'entities.abilities.lesser_heal.description': 'Heler en allieret for $d.',
  'entities.abilities.power_word_fortitude.description': 'Din gruppe får {value} % Udholdenhed i 30 min.',
  'entities.abilities.holy_nova.description':
    'Heler din gruppe inden for {radius} m for $d og brænder fjender der for {secondAmount} hellig skade.',
  'entities.abilities.shadow_word_pain.description':
    'En klagesang, der rådner målet for $o skyggeskade over {duration} s.',
  'entities.abilities.veilstep.description': 'Træd gennem sløret, {distance} m frem.',
  'entities.abilities.mind_blast.description': 'Bryder sindet for $d skyggeskade.',
  'entities.abilities.power_word_shield.description': 'Skærmer en allieret mod $d skade i {duration} s.',
  'entities.abilities.renew.description': 'Heler en allieret for $o over {duration} s.',
  'entities.abilities.psychic_scream.description':
    'Fjender inden for {radius} m flygter i {duration} s. Skade kan bryde det.',
  'entities.abilities.scouring_mercy.description':
    'Skurer en fjende for $d hellig skade eller heler en allieret for {secondAmount}. Allierede, der er bundet af Doktrin, heles for 30 % af skaden.',
  'entities.abilities.prayer_of_healing.description': 'Heler din gruppe inden for {radius} m for $d.',
  'entities.abilities.seraphic_vigil.description':
    'Våger over en allieret i {duration} s. Når et slag bringer den under 35 % helbred, heles den for $b.',
  'entities.abilities.summon_tithefiend.description':
    'Bruger al Mulmtiende på at kalde en tiendedjævel i 6 til 15 s. Den slår hvert 2. sekund for 20 til 24 skyggeskade plus 15 % af din magikraft, og hårdere for hver stak derudover.',
  'entities.abilities.shadowform.description':
    'Giv {value%} mere skyggeskade, og tag {value2%} mindre skade. Heling bryder det.',
  'entities.abilities.power_infusion.description': 'En allieret kaster {value~} hurtigere i {duration} s.',
  'entities.abilities.heal.description': 'Heler en allieret for $d.',
  'entities.abilities.mind_flay.description': 'Slider på målets sind for $d skyggeskade hvert sekund i {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'En allieret tager {value%} mindre skade i {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Syng i {duration} s, og hel din gruppe inden for {radius} m for $d hvert 2. sekund.',
  'entities.abilities.flash_heal.description': 'Heler hurtigt en allieret for $d.',
  'entities.abilities.silence.description': 'Gør målet tavst i {duration} s.',
  'entities.abilities.mind_sear.description':
    'Brænder sindet på fjender inden for {radius} m af et sted for $d skyggeskade hvert sekund i {duration} s.',
  'entities.abilities.inner_focus.description':
    'Din næste besværgelse inden for {duration} s er gratis og kan ikke afbrydes.',
  'entities.abilities.desperate_prayer.description': 'Heler dig straks for {pct%} af dit helbred.',
  'entities.abilities.frostbrand_weapon.description': 'Læres ikke længere.',
  'entities.abilities.lightning_bolt.description': 'Slynger en lysbue for $d naturskade.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Et træf gemmer 1 Torden.',
  'entities.abilities.healing_wave.description': 'Heler en allieret for $d.',
  'entities.abilities.rockbiter_weapon.description':
    'Binder sten til dit våben i 30 min og lægger $d skade til hvert træf.',
  'entities.abilities.lightning_shield.description':
    '{charges} gnister kredser om dig i 10 min. Hver rammer en angriber for $b naturskade.',
  'entities.abilities.earth_shock.description': 'Giver målet et stød for $d og afbryder det i {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Lysbuebolt og Himmelgren samler Torden, op til 5. Jordstød og Brudskælv slipper den løs. Lysbuebolt har 25 % chance for at gøre Himmelgren klar i 10 s: øjeblikkelig, til halv pris og 3 Torden værd.',
  'entities.abilities.flametongue_weapon.description':
    'Dit våben brænder i 30 min: $d ildskade pr. træf og $b magikraft.',
  'entities.abilities.elemental_mastery.description':
    'Din næste Lysbuebolt eller Himmelgren inden for 12 s er øjeblikkelig, og dit næste tordenbrag er stærkere.',
  'entities.abilities.galeheart_weapon.description':
    'Binder stormen til dit våben i 30 min: dine træf holder Krigsåndens takt, og vinden giver dem ekko.',
  'entities.abilities.warspirit_cadence.description':
    'Hvert tredje våbentræf giver Stormord: den næste bolt eller heling er øjeblikkelig og til halv pris.',
  'entities.abilities.stormstrike.description': 'Et buldrende slag for {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Binder en kilde til dit våben i 30 min: en del af din heling samler sig hos den allierede som Lægende strøm.',
  'entities.abilities.tidecall.description': 'En bølge heler straks en allieret for $d.',
  'entities.abilities.flame_shock.description': 'Brænder målet for $d og $o mere over {duration} s.',
  'entities.abilities.ghost_wolf.description': 'Løb {value~} hurtigere som en spøgelsesulv. Angreb bryder det.',
  'entities.abilities.frost_shock.description': 'Køler målet ned for $d og gør det {mult~} langsommere i {duration} s.',
  'entities.abilities.chain_heal.description':
    'Heler en allieret for $d og springer så til {jumps} mere; hvert spring heler {falloff%} af det forrige.',
  'entities.abilities.unleash_weapon.description':
    'Slipper dit våbens ånd løs. Bålbrandsvåben brænder og samler 2 Torden, Stormhjertevåben slår og gør dig hurtigere, Stenbundet våben slår, tirrer og værner dig, Livskildevåben udløser en allierets Lægende strøm.',
  'entities.abilities.chain_lightning.description':
    'Lynet rammer målet og {jumps} fjender mere for $d naturskade hver.',
  'entities.abilities.stormsurge.description':
    'Når du bruger Stormord, er der 25 % chance for, at Forfædrenes slag bliver klar.',
  'entities.abilities.earthquake.description':
    'Jorden inden for {radius} m af et sted bølger i {duration} s og giver $d naturskade pr. {interval} s. Ved 5 Torden bruges de på at ramme dobbelt så hårdt.',
  'entities.abilities.bloodlust.description':
    'Din gruppe inden for {radius} m angriber og kaster {mult~} hurtigere i {duration} s. Den kan først ophidses sådan igen efter 10 min.',
  'entities.abilities.elemental_trance.description':
    'I {duration} s tager du {value%} mindre skade, og 20 % af den skade, du giver, bliver til mana.',
  'entities.abilities.ancestor_return.description':
    'Kalder alle faldne i din gruppe inden for 40 m tilbage til livet med {hpFrac%} helbred og mana.',
  'entities.abilities.stoneward.description':
    'Vogter en allieret i 60 s. De næste 6 slag heler den hver for 5 % af dens helbred, højst hvert 3. sekund.',
  'entities.abilities.earthbind.description':
    'Fastholder fjender inden for {radius} m af et sted i {duration} s og gør dem så 40 % langsommere i 6 s.',
  'entities.abilities.healing_stream.description': 'En kilde heler en allieret for $o over {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'I 12 s svarer dine ånder langt villigere: Torden, Takt og Lægende strøm vokser alle hurtigere.',
  'entities.abilities.fireball.description':
    'Slynger en kugle af gnister for $d ildskade og $o mere over {duration} s.',
  'entities.abilities.frost_armor.description': 'Hyller dig i rimfrost og giver $b rustning i 30 min.',
  'entities.abilities.arcane_intellect.description': 'Din gruppe får {value} % Intellekt i 30 min.',
  'entities.abilities.frostbolt.description':
    'En lanse af rim giver $d frostskade og gør målet {mult~} langsommere i {duration} s.',
  'entities.abilities.conjure_water.description':
    'Tryller 2 flasker vand frem af den blå luft. Højere rang giver bedre vand.',
  'entities.abilities.conjure_food.description': 'Tryller 2 brød frem af den blå luft. Højere rang giver bedre brød.',
  'entities.abilities.frost_nova.description':
    'Is bryder ud fra dig: fjender inden for {radius} m tager $d frostskade og fastholdes i {duration} s. Skade kan befri dem.',
  'entities.abilities.arcane_missiles.description':
    'Sender en pil af sted hvert sekund i {duration} s, hver for $d arkan skade. Bruger dine arkane ladninger på at ramme hårdere.',
  'entities.abilities.temporal_barrier.description': 'Skærmer en allieret mod $d skade i {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Giver $d arkan skade og efterlader en arkan ladning, op til 4. Hver gør den næste Æterbølge stærkere, hurtigere og meget dyrere.',
  'entities.abilities.temporal_mend.description': 'Skruer sårene tilbage: heler en allieret for $d.',
  'entities.abilities.fire_blast.description':
    'Gnister falder straks over målet for $d ildskade. Kan bruges, mens du kaster.',
  'entities.abilities.pyroblast.description':
    'En stor lanse af flammer giver $d ildskade og $o mere over {duration} s.',
  'entities.abilities.hot_streak.description':
    'To kritiske ildtræf i træk gør din næste Bållanse eller dit næste Flammeslag øjeblikkeligt og gratis.',
  'entities.abilities.blazing_barrier.description': 'Absorberer $d skade i {duration} s og brænder angribere for $b.',
  'entities.abilities.ice_lance.description': 'En splint for $d. Tredobbelt skade på frosne mål.',
  'entities.abilities.fingers_of_frost.description':
    'Rimlanse har 15 % chance for, at din næste Islanse rammer, som var målet frosset. Gemmer 2.',
  'entities.abilities.brain_freeze.description':
    'Rimlanse har 20 % chance for at gøre din næste Vinterpisk øjeblikkelig og gratis.',
  'entities.abilities.ice_barrier.description': 'En hinde af frost absorberer $d skade i {duration} s.',
  'entities.abilities.blink.description': 'Træd {distance} m frem, og kom fri af det, der fastholder dig.',
  'entities.abilities.polymorph.description':
    'Gør et dyr eller en humanoid til et får i {duration} s. Det heler hurtigt, og skade bryder fortryllelsen.',
  'entities.abilities.arcane_explosion.description': 'Et brag rammer fjender inden for {radius} m for $d.',
  'entities.abilities.temporal_echo.description':
    'Heler en allieret for $d. I {duration} s heler en del af din arkane skade den også.',
  'entities.abilities.collective_reversal.description':
    'Skruer døden tilbage for alle faldne i din gruppe inden for 40 m. De rejser sig med {hpFrac%} helbred og mana.',
  'entities.abilities.flurry.description':
    'Tre piskeslag af is, hvert for $d frostskade. De næste 2 besværgelser regner målet for frosset.',
  'entities.abilities.counterspell.description': 'Afbryder målet og låser den magiskole i {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Din næste besværgelse inden for {duration} s er øjeblikkelig.',
  'entities.abilities.summon_water_elemental.description': 'En vandelementar kæmper ved din side.',
  'entities.abilities.perfect_moment.description': 'Få 4 arkane ladninger på én gang. I 10 s bruger Æterpile dem ikke.',
  'entities.abilities.scorch.description':
    'Skolder målet for $d ildskade og lader dig løbe {value~} hurtigere i {duration} s. Kan kastes i bevægelse.',
  'entities.abilities.combustion.description': 'Dine ildbesværgelser får {value%} mere kritisk chance i {duration} s.',
  'entities.abilities.ignition.description': 'Dine kritiske ildtræf brænder for 30 % af deres skade over 6 s.',
  'entities.abilities.cauterize.description':
    'Et slag, der ville have dræbt dig, efterlader dig i stedet med 30 % liv og brænder dig i 6 s. Det kan redde dig igen efter 5 min.',
  'entities.abilities.blizzard.description':
    'Is falder inden for {radius} m af et sted i {duration} s, giver $d frostskade hvert sekund og gør fjender {slowMult~} langsommere. Hvert træf bringer Frossen kugle hurtigere tilbage.',
  'entities.abilities.shatter.description': 'Dine besværgelser har 30 % mere kritisk chance mod frosne mål.',
  'entities.abilities.fireball_form.description':
    'Bliv en svævende glød, {value~} hurtigere, der hverken kan angribe eller kaste. Kast igen for at vende tilbage.',
  'entities.abilities.evocation.description': 'Kanalisér i {duration} s, og få {amount} mana hvert sekund.',
  'entities.abilities.temporal_cascade.description':
    'Heler en allieret og de nærmeste inden for {radius} m, {maxTargets} i alt, for $d. I {duration} s heler en del af din arkane skade dem også.',
  'entities.abilities.flamestrike.description':
    'En søjle af ild rammer fjender inden for {radius} m af et sted for $d ildskade.',
  'entities.abilities.icy_veins.description': 'Kast {value~} hurtigere i {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Køler fjender foran dig ned for $d frostskade og gør dem {slowMult~} langsommere i {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Giv skade og hel {value%} mere i {duration} s.',
  'entities.abilities.temporal_rewind.description':
    'Allierede inden for {radius} m får {fraction%} tilbage af den skade, de tog de sidste {windowSec} s, op til {maxHpFraction%} af deres helbred.',
  'entities.abilities.temporal_hourglass.description':
    'Stiller et timeglas, der venter i $g s. En fjende på det hænger fast i tiden i $e s ($p s for spillere), eller til den skades. Du eller en allieret hviler i stilstand i $t s, heler $h % og køler $s % hurtigere ned ($a % for en allieret).',
  'entities.abilities.dragons_breath.description':
    'Hold for at trække vejret, og slip så en kegle af ild: fra $d ildskade og {incapacitateDuration} s omtågethed til {secondAmount} og {incapacitateDuration:4} s. Et fuldt åndedrag er altid kritisk.',
  'entities.abilities.deep_freeze.description': 'Fryser målet til is i {duration} s.',
  'entities.abilities.ice_block.description': 'Is skærmer dig mod al skade i {duration} s. Du kan ikke handle.',
  'entities.abilities.frozen_orb.description':
    'En kugle af is driver frem i {duration} s, giver $d frostskade hvert sekund inden for {radius} m, gør fjender 30 % langsommere og giver dig istapper.',
  'entities.abilities.temporal_reversal.description':
    'Skruer en allierets død tilbage, selv midt i en kamp. Den rejser sig med {hpFrac%} helbred og mana.',
  'entities.abilities.meteor.description':
    'En stjerne falder ned over et sted: $d ildskade inden for {radius} m, og så brænder jorden for {secondAmount} hvert sekund i {duration} s.',
  'entities.abilities.glacial_spike.description':
    'Bruger 5 istapper på et stort spyd: $d frostskade, og målet fastholdes i {duration} s.',
  'entities.abilities.glacial_front.description':
    'Hold for at samle en front af is, og slip den så: fra $d frostskade op til {secondAmount}, og fjender bliver {slowMult~} langsommere i {slowDuration} s. En fuld front fastholder også.',
  'entities.abilities.temporal_acceleration.description':
    'Din gruppe inden for {radius} m angriber og kaster {mult~} hurtigere i {duration} s. Den kan først få sådan en fart igen efter 10 min.',
  'entities.abilities.ice_floes.description': 'I {duration} s kan du kaste i bevægelse.',
  'entities.abilities.spellsteal.description': 'Tager en velsignelse fra en fjende og giver dig den.',
  'entities.abilities.mass_barrier.description':
    'Skærmer din gruppe inden for {radius} m mod {amount} skade i {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Forsvind af syne i {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'En ring af is i {duration:2} s fastholder fjender, der krydser den, i {duration} s.',
  'entities.abilities.cold_snap.description': 'Gør dine frostforsvar klar.',
  'entities.abilities.overload.description':
    'Din næste besværgelse er {value%} stærkere, før din magikraft lægges til.',
  'entities.abilities.power_echo.description': 'Din næste besværgelse slår igen for {value%}.',
  'entities.abilities.rune_of_power.description':
    'En rune i {duration} s: allierede på den giver {allyBuffPct%} mere skade.',
  'entities.abilities.voidfeast.description': 'Læres ikke længere.',
  'entities.abilities.death_coil.description': 'Læres ikke længere.',
  'entities.abilities.summon_succubus.description': 'Læres ikke længere.',
  'entities.abilities.summon_felhunter.description': 'Læres ikke længere.',
  'entities.abilities.summon_felguard.description': 'Læres ikke længere.',
  'entities.abilities.summon_doomguard.description': 'Læres ikke længere.',
  'entities.abilities.shadow_bolt.description': 'Slynger en bolt af mulm, der giver $d skyggeskade.',
  'entities.abilities.demon_skin.description': 'Hærder din hud og giver $b rustning i 30 min.',
  'entities.abilities.summon_imp.description': 'Kalder en glødunge, der kaster ild efter dine fjender.',
  'entities.abilities.immolate.description': 'Brænder målet for $d ildskade og $o mere over {duration} s.',
  'entities.abilities.corruption.description': 'Rådner målet for $o skyggeskade over {duration} s.',
  'entities.abilities.life_tap.description': 'Bytter $d helbred til {mana} mana.',
  'entities.abilities.evil_eye.description': 'Retter dit øje mod målet. Dets gerninger nærer din Fordømmelse.',
  'entities.abilities.needle_of_fate.description':
    'Gennemborer målet for $d skyggeskade og giver {condemnation} Fordømmelse og en skæbnetråd.',
  'entities.abilities.soul_harvest.description': 'Høster målet for $d skyggeskade og et sjælefragment.',
  'entities.abilities.raise_graveguard.description': 'Rejser en gravvagt, der tirrer dine fjender.',
  'entities.abilities.chaos_bolt.description': 'En bolt af fordærv giver $d ildskade.',
  'entities.abilities.conflagrate.description': 'Udløser straks ét pulsslag af dit Brandoffer. Giver 1 Fordærv.',
  'entities.abilities.summon_voidwalker.description': 'Kalder en mulmskygge, der holder dine fjender beskæftiget.',
  'entities.abilities.fear.description': 'Skræmmer målet i {duration} s. Skade kan bryde det.',
  'entities.abilities.soul_lance.description': 'Bruger 2 sjælefragmenter på at gennembore målet for $d skyggeskade.',
  'entities.abilities.curse_of_agony.description': 'Piner målet for $o skyggeskade over {duration} s.',
  'entities.abilities.sentence.description':
    'Bruger al Fordømmelse på en dom: mindst 20, som giver $d skyggeskade, og ved 100 {secondAmount}. Hver skæbnetråd lægger 10 % til. Fra 50 heler den dig for 20 % af skaden; fra 80 tager fjender inden for 8 m 30 % af den.',
  'entities.abilities.raise_skeletal_warrior.description': 'Rejser en skeletkriger i {duration} s.',
  'entities.abilities.drain_life.description':
    'Dræner $d skyggeskade hvert sekund i {duration} s og heler dig for {healFrac%} af den.',
  'entities.abilities.bone_armor.description': 'Skærmer dig mod $d skade i {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Ild regner inden for {radius} m af et sted i {duration} s og giver $d ildskade hvert sekund.',
  'entities.abilities.spell_lock.description': 'Afbryder fjenden og låser den magiskole i {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Binder en allieret, eller dig selv, til dine forbrydelser: slag mod mærkede fjender nærer Fordømmelse.',
  'entities.abilities.corpse_explosion.description':
    'Sprænger en af dine håndlangere: $d skyggeskade omkring det valgte sted.',
  'entities.abilities.searing_pain.description': 'Skolder målet for $d ildskade og drager dets vrede.',
  'entities.abilities.siphon_life.description': 'Tager $o helbred over {duration} s og giver dig det.',
  'entities.abilities.raise_bone_mage.description': 'Rejser en knoglemagiker i {duration} s.',
  'entities.abilities.shadowburn.description': 'Svider en døende fjende for $d skade. Giver 2 Fordærv.',
  'entities.abilities.hex_of_violence.description':
    'Målets næste {charges} angreb skader hver det selv for {damage:1} og giver {condemnation} Fordømmelse.',
  'entities.abilities.ossuary_mark.description':
    'Gemmer en fjerdedel af den skade, du og dine håndlangere giver målet i {duration} s, op til {value2}, og brister så. Kast igen, når den er klar, for at lade den briste før tid.',
  'entities.abilities.cinderhide.description':
    'Ild hyller dig i {duration} s: {value%} mindre skade taget, {value:2} ildskade til angribere i nærkamp.',
  'entities.abilities.umbral_anchor.description':
    'Efterlader et anker i 2 min. Kast igen inden for {maxDistance} m for at vende tilbage til det.',
  'entities.abilities.cruel_pact.description': 'Betal {hpPct%} af dit helbred for {condemnation} Fordømmelse.',
  'entities.abilities.reaping_command.description': 'Alle dine håndlangere slår målet på én gang.',
  'entities.abilities.desolation.description':
    'Hvert andet Flammehav gør din næste Fordærvsbolt eller Ildregn hurtigere. Kan stables to gange.',
  'entities.abilities.coven.description': 'Mærker op til 3 fjender omkring målet med mindre øjne i {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Ofrer din svageste rejste håndlanger og heler {healPct%} af dit helbred.',
  'entities.abilities.ruinous_brand.description':
    'Brændemærker en fjende i {duration} s. Den rammes også af en del af dine næste 3 direkte besværgelser.',
  'entities.abilities.soulwell.description': 'Rejser en brønd, der giver din gruppe sjælesten i 3 min.',
  'entities.abilities.vicarious_suffering.description':
    'Tager en femtedel af en allierets sår på dig i {duration} s og gør dem til Fordømmelse.',
  'entities.abilities.funeral_harvest.description':
    'Fjender, der dør under dine angreb, efterlader et sjælefragment, højst ét hvert 3. sekund.',
  'entities.abilities.litany_of_guilt.description':
    'I {duration} s giver hver stigning i Fordømmelse $d skade til 4 fjender nær dit øje.',
  'entities.abilities.raise_gravewing.description': 'Bruger 3 sjælefragmenter på at rejse en gravvinge i {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Gør krav på målet i {duration} s. Dør det, får du 3 Fordærv. Det brænder for $o.',
  'entities.abilities.possess_evil_eye.description':
    'I {duration} s stirrer dit øje dobbelt så hurtigt, og din Dom rammer 20 % hårdere og så én gang til for 30 % af skaden.',
  'entities.abilities.unholy_command.description':
    'Dine håndlangere giver {damage%} mere skade og handler {haste%} hurtigere i {duration} s.',
  'entities.abilities.summon_infernal.description': 'En bålkolos falder ned fra himlen og kæmper i {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Giver {gain} Fordømmelse og 3 skæbnetråde. Din næste Dom giver 30 tilbage.',
  'entities.abilities.army_of_the_dead.description': 'Rejser én mere af hver slags håndlanger, du har, i {duration} s.',
  'entities.abilities.metamorphosis.description':
    'Bliv en lich i {duration} s: du giver {value%} mere skyggeskade, Sjælelanse går lige igennem, og din hær styrkes.',
  'entities.abilities.sacrilegious_march.description':
    'Løb {value~} hurtigere, og mist {healthDrainPctMax%} af dit helbred hvert sekund. Slutter under {disableBelowHpPct%} helbred, eller når du kaster igen.',
  'entities.abilities.curse_of_exhaustion.description': 'Gør målet {mult~} langsommere i {duration} s.',
  'entities.abilities.howl_of_terror.description':
    'Fjender inden for {radius} m flygter i {duration} s. Skade kan bryde det.',
  'entities.abilities.dark_pact.description':
    'Betal {pct%} af dit nuværende helbred for et skjold på {pct:2%} af dit maksimale helbred i {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'River jorden op: fjender inden for {radius} m trækkes ind, tager $d skyggeskade og lammes i {stunSec} s. Bosser tager kun skaden.',
  'entities.abilities.wrath.description': 'Slynger en bolt af vild kraft for $d naturskade.',
  'entities.abilities.healing_touch.description': 'Heler en allieret for $d.',
  'entities.abilities.mark_of_the_wild.description': 'Din gruppe får {value} % til alle egenskaber i 30 min.',
  'entities.abilities.rejuvenation.description': 'Heler en allieret for $o over {duration} s.',
  'entities.abilities.moonfire.description': 'Brænder målet for $d arkan skade og $o mere over {duration} s.',
  'entities.abilities.bear_form.description':
    'Bliv en bjørn: langt mere rustning og helbred, raseri i stedet for mana.',
  'entities.abilities.maul.description': 'Et knusende slag for {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Tvinger målet til at angribe dig.',
  'entities.abilities.moonkin_form.description':
    'Bliv til månevinge: {value%} mere magiskade og {value2} % mere rustning. Heling kræver din egen skikkelse.',
  'entities.abilities.feral_charge.description':
    'Storm mod en fjende. En bjørn fastholder den i {rootDuration} s, en kat gør den {slowMult~} langsommere.',
  'entities.abilities.swiftmend.description':
    'Bruger din Foryngelse eller Vildblomst på en allieret til straks at hele $d.',
  'entities.abilities.thorns.description': 'Tjørn skader enhver, der slår den allierede, for $b i 10 min.',
  'entities.abilities.enrage.description':
    'Få {amount} raseri, og ras videre i {duration} s. Tung pote bliver til Marvbrud.',
  'entities.abilities.entangling_roots.description': 'Fastholder målet i {duration} s.',
  'entities.abilities.demoralizing_roar.description':
    'Fjender inden for {radius} m giver {pct%} mindre skade i {duration} s.',
  'entities.abilities.starfire.description': 'Kalder stjernelys ned for $d arkan skade.',
  'entities.abilities.cat_form.description': 'Bliv en kat: hurtigere slag, energi i stedet for mana.',
  'entities.abilities.claw.description': 'Et rap med kløerne for {weaponDamage} plus $d og 1 kombopoint.',
  'entities.abilities.ferocious_bite.description': 'Et afsluttende bid for $d.',
  'entities.abilities.swipe.description': 'Rammer fjender foran dig inden for {radius} m for $d.',
  'entities.abilities.moonseed.description': 'Planter et frø af månelys: $d skade og 3 Måneflod.',
  'entities.abilities.regrowth.description': 'Heler en allieret for $d og $o mere over {duration} s.',
  'entities.abilities.bash.description': 'Lammer målet i {duration} s.',
  'entities.abilities.rake.description':
    'Flår målet for $d skade, og det bløder for $o over {duration} s. Giver 1 kombopoint.',
  'entities.abilities.barkskin.description': 'Tag {value%} mindre skade i {duration} s.',
  'entities.abilities.travel_form.description': 'Bliv en rap hjort, {value~} hurtigere. Du kan ikke kæmpe.',
  'entities.abilities.prowl.description': 'List dig af syne, {value~} langsommere.',
  'entities.abilities.bear_charge.description': 'Storm mod en fjende, og slå den omkuld i {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Få {pctOfMax%} af dit helbred tilbage over {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Fjerner 10 % af målets rustning og lader det ikke skjule sig i {duration} s.',
  'entities.abilities.overbloom.description':
    'Lader al din heling over tid springe ud: {burst%} af resten heles straks, og Foryngelse plantes igen.',
  'entities.abilities.insect_swarm.description': 'Insekter stikker for $o naturskade over {duration} s.',
  'entities.abilities.rip.description':
    'Et afsluttende sår, der bløder i {baseDuration} s og {perComboDuration} s mere for hvert kombopoint: $o skade med fem.',
  'entities.abilities.dash.description': 'Løb {value~} hurtigere i {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Få {amount} energi og {value:2%} skade i {duration} s. Rivende pote bliver til Rødhøst.',
  'entities.abilities.primal_reflexes.description': 'Undvig {value%} oftere i {duration} s.',
  'entities.abilities.skull_bash.description': 'Afbryder målet og låser den magiskole i {lockout} s.',
  'entities.abilities.pounce.description': 'Spring frem fra skyggerne: {duration} s lammelse, 1 kombopoint.',
  'entities.abilities.hibernate.description': 'Får et dyr eller en drage til at sove i {duration} s.',
  'entities.abilities.challenging_roar.description': 'Alle fjender inden for {radius} m angriber dig.',
  'entities.abilities.hurricane.description':
    'En storm raser inden for {radius} m af et sted i {duration} s og giver $d naturskade hvert sekund.',
  'entities.abilities.marrowbreak.description':
    'Knækker knogler for {weaponDamage} plus $d og hærder dig i {duration} s. Øger Gammelt blod.',
  'entities.abilities.moonlash.description': 'Bruger 1 Måneflod på $d arkan skade.',
  'entities.abilities.sunlance.description': 'Bruger 1 Måneflod på $d naturskade med det samme.',
  'entities.abilities.typhoon.description':
    'Blæser fjender inden for {radius} m {distance} m tilbage og gør dem {dazeMult~} langsommere i {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'I {duration} s koster dine slag som bjørn og kat det halve og rammer {value%} hårdere.',
  'entities.abilities.innervate.description':
    'Få $b af din ressource tilbage i bølger over {duration} s, i enhver skikkelse.',
  'entities.abilities.tranquility.description':
    'Syng i {duration} s, og hel din gruppe inden for {radius} m for $d hvert sekund.',
  'entities.abilities.redharvest.description':
    'To flænsende slag, hvert for {weaponDamage} plus $d, og 2 kombopoint. Øger Gammelt blod.',
  'entities.abilities.sport_shoot.description':
    'Hold inde for at samle kraft, og slip for at skyde på mål. For meget kraft, og bolden går over.',
  'entities.abilities.sport_pass.description': 'Triller en fast aflevering til den valgte medspiller, lige i løbet.',
  'entities.abilities.sport_dive.description':
    'Kast dig mod sigtepunktet. En bold, der krydser din vej, bliver hængende hos dig.',
  'entities.abilities.sport_second_wind.description': 'Få liv i benene: Løb 50 % hurtigere i 4 s.',
  'entities.specs.warrior.arms.description':
    'En tålmodig mester i tunge våben, der bryder rustninger og gør det af med de svage.',
  'entities.specs.warrior.arms.mastery': 'Tohåndsvåben rammer op til {masteryTwoHandDmgPct%} hårdere.',
  'entities.specs.warrior.fury.description': 'En storm med et våben i hver hånd, stærkere jo længere den raser.',
  'entities.specs.warrior.fury.mastery': 'Dine våben svinger op til {meleeHastePct%} hurtigere.',
  'entities.specs.warrior.prot.description': 'Et skjold for andre: svær at slå ihjel og svær at overse.',
  'entities.specs.warrior.prot.mastery':
    'Du får op til {armorPct%} rustning, {maxHpPct%} helbred og {threatPct%} trussel.',
  'entities.talents.war_row_pursuit.description':
    'Hver fjende, du dræber, giver {onKillSpeedPct%} bevægelsesfart i 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Dit Stormløb fastholder også målet i {duration} s og gør det {mult~} langsommere i {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Under 35 % helbred gendanner du {secondWindPctPerSec%} af dit helbred hvert sekund.',
  'entities.talents.war_row_lingering_dread.description':
    'Fjender, dit Skræmmeråb har skræmt, kan tage {fearBreakPct%} af deres helbred i skade, før frygten slipper.',
  'entities.talents.war_row_anger_management.description':
    'Dine autoangreb giver {autoRagePct%} mere raseri og dine evner {abilityRagePct%} mere.',
  'entities.talents.war_row_blood_offering.description':
    'Dine stillinger kan mere. Kampstilling: kritiske træf med evner giver 15 % mere skade. Bersærkerstilling: dine autoangreb er 5 % hurtigere. Vagtstilling: et træf på mindst 20 % af dit maksimale helbred giver 15 % mindre skade.',
  'entities.talents.war_row_battle_rhythm.description': 'Hver tredje evne, du bruger, giver 20 % mere raseri.',
  'entities.talents.war_row_bloodbath.description':
    'Hver fjende, du dræber, giver {bloodbathPct%} kritisk chance og {bloodbathPct%} skade i 8 s, op til 25 % i alt.',
  'entities.talents.war_row_colossal_might.description':
    'Hvert point raseri, du bruger, skærer {cdrPerRage} s af nedkølingen på dine store angrebsevner, højst 10 s pr. 30 s.',
  'entities.specs.paladin.holy.description': 'En helbreder, hvis lys når længst, hvor håbet er tyndest.',
  'entities.specs.paladin.holy.mastery':
    'Du heler op til {healPct%} mere, og kritisk heling lægger op til {critDmgHealPct%} oveni.',
  'entities.specs.paladin.protection.description':
    'En vogter, der står på hellig grund og drager hvert slag til sit skjold.',
  'entities.specs.paladin.protection.mastery':
    'Du får op til {armorPct%} rustning, {maxHpPct%} helbred og {threatPct%} trussel.',
  'entities.specs.paladin.retribution.description':
    'En dommer i rustning, der samler Hengivenhed og bruger den på én flammende dom.',
  'entities.specs.paladin.retribution.mastery':
    'Endeligt edikt, Daggryets fald og Vredens hammer får op til {critPct%} kritisk chance.',
  'entities.talents.pal_r5_steadfast_step.description': 'I {duration} s efter Soltrin kan intet sinke dig.',
  'entities.talents.pal_r5_divine_steed.description':
    'Soltrin kalder en ganger af lys, der bærer dig i {paladinDivineSteed} s, de første 2 s endnu {paladinDivineSteedBurstPct%} hurtigere.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Soltrin gør også allierede inden for {paladinRadiantStride} m hurtigere.',
  'entities.talents.pal_r8_enduring_protection.description': 'Troens værn er klar {cooldownPct%} før.',
  'entities.talents.pal_r8_steady_hands.description':
    'Skade forsinker ikke længere Lægende lys, og det heler videre for {paladinSteadyHandsHotPct%} over 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Det, Nådens hammer heler, skærmer dig også, op til 10 % af dit helbred.',
  'entities.talents.pal_r11_double_sentence.description': 'Knusende dommerhammer har {bonusCharges} ladning mere.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Nådens hammer gør målet {mult~} langsommere i {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Soltrin fastholder fjender inden for {radius} m i {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'Når en evne giver dig Hengivenhed, får du 1 mere, højst hvert 6. sekund.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Når din opstigning slutter, beholder du 5 Hengivenhed.',
  'entities.talents.pal_r14_divine_purpose.description':
    'En evne, der styrkes af opstigningen, har {paladinDivinePurposeChance%} chance for at beholde ladningen.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Hævnende vrede er {buffPct%} stærkere, men {durationFlat} s kortere.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Hævnende vrede lader dig også angribe og kaste {value~} hurtigere.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Hævnende vrede, og den Hengivenhed den giver, er klar {cooldownFlat} s før.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Hvert 6. sekund slår eller heler en evne, der giver Hengivenhed, igen for {paladinDawnEcho%} og giver {paladinDawnEchoDevotion} mere.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Din sidste opstigningsladning brister: 150 hellig skade til fjender inden for 10 m og 150 helbred til din gruppe inden for 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Guddommelig opstigning giver {ascensionChargeBonus} ladninger mere.',
  'entities.specs.hunter.beast_mastery.description': 'En leder af dyr, der kæmper som den ene halvdel af et par.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Din følgesvend rammer op til {petDmgPct%} hårdere og tager op til {petDmgSharePct%} af dine sår.',
  'entities.specs.hunter.marksmanship.description':
    'En rolig bueskytte, der sparer på ånde og fokus til det ene skud, der tæller.',
  'entities.specs.hunter.marksmanship.mastery': 'Dine kritiske træf lægger op til {critDmgPhysPct%} til slaget.',
  'entities.specs.hunter.survival.description':
    'En fældesætter, der sætter krogen i byttet, stormer ind og aldrig lader såret lukke sig.',
  'entities.specs.hunter.survival.mastery': 'Dine våben svinger op til {meleeHastePct%} hurtigere.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Gangerens ham begynder med en spurt: 60 % hurtigere i 3 s, højst hvert 20. sekund.',
  'entities.talents.hun_r5_predators_pace.description':
    'Giftbrod lader dig løbe {value~} hurtigere i {duration} s, højst én gang pr. {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Sporbrud har {bonusCharges} ladning mere.',
  'entities.talents.hun_r8_receding_shell.description':
    'Kast Skjoldskal igen for at slutte før tid: halvdelen af den resterende tid går fra nedkølingen.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Vildhjerte heler også din følgesvend for 30 % og tager 20 % af den skade, I begge får, i 4 s.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Rystende skud og Lænkende hug fastholder målet i 2 s, højst hvert 12. sekund pr. fjende.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Frostkæbefælde fastholder alle fjender inden for rækkevidde og sinker dem længere.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'For hver 75 fokus brugt på skud giver din næste evne, der gendanner fokus, 20 mere.',
  'entities.talents.hun_r14_guise_mastery.description':
    'En frisk ham er stærk i 6 s, højst hvert 20. sekund: kærhøgen gendanner 50 % mere fokus, måren tager 25 % af al skade, gangeren løber 50 % hurtigere.',
  'entities.talents.hun_r14_trapcraft.description':
    'En fastholdende fælde, der klapper i, giver 20 fokus og tager 5 s af nedkølingen på Sporbrud.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Du kan kæmpe under Skjoldskal, men den tager kun 40 % af skaden.',
  'entities.talents.hun_r17_pack_rally.description':
    'I kamp bliver Gangerens ham til Flokkens samling: din gruppe løber 30 % hurtigere og angriber og kaster 10 % hurtigere i 10 s.',
  'entities.talents.hun_r20_overdraw.description':
    'Hvert tredje skud er overspændt: det rammer 35 % hårdere, og halvdelen af slaget rammer 2 fjender ved siden af målet.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Din følgesvend bider alt, hvad dine skud rammer, og hvert tredje bid går ud over alle omkring.',
  'entities.talents.hun_r20_chain_reaction.description':
    'En fastholdende fælde mærker fjender i 8 s: dine næste 3 skud på en af dem rammer også de andre for 40 %.',
  'entities.specs.rogue.assassination.description': 'En giftblander, der tæller snittene og lader blodet klare resten.',
  'entities.specs.rogue.assassination.mastery': 'Dine blødninger og gifte giver op til {dotDmgPct%} mere skade.',
  'entities.specs.rogue.combat.description': 'En slagsbror, der vinder ved at slå først, sidst og oftest.',
  'entities.specs.rogue.combat.mastery': 'Dine autoangreb har op til {extraAttackPct%} chance for straks at slå igen.',
  'entities.specs.rogue.subtlety.description': 'En skygge, der samler Mulm og åbner hver kamp på egne vilkår.',
  'entities.specs.rogue.subtlety.mastery':
    'Lurerens slag og Kujonstød får op til {critPct%} kritisk chance og {dmgPct%} skade.',
  'entities.talents.rog_r5_killers_pace.description':
    'Hver fjende, du dræber, lader dig løbe {onKillSpeedPct%} hurtigere i {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Tusmørkeslør sinker dig ikke længere.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Strubetråd kræver ikke længere Tusmørkeslør, men koster {costPct%} mere.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Et dødeligt slag efterlader dig med 10 % helbred, højst én gang pr. {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Når du lammer eller blænder en fjende, tager du {foulPlayGuard%} mindre skade i 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Når du bruger Mulm, koster alt det halve i 6 s; uden Mulm giver en åbning fra snigen {amount} energi tilbage.',
  'entities.talents.rog_r14_kill_chain.description':
    'Hver fjende, du dræber, efterlader {onKillCombo} kombopoint til den næste.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Hvert tredje Ondt hug, Kujonstød, Svinger eller Åben åre giver {amount} energi tilbage.',
  'entities.talents.rog_r17_second_exit.description': 'Hver fjende, du dræber, gør Røgtrin klar.',
  'entities.talents.rog_r20_second_shadow.description':
    'Din skygge gentager dine afsluttende slag for {secondShadowPct%} som skyggeskade.',
  'entities.specs.priest.discipline.description': 'En streng helbreder, hvis vrede mod fjenden læger de troende.',
  'entities.specs.priest.discipline.mastery':
    'Din heling og dine skjolde er op til {healPct%} stærkere, og skjolde holder til op til {absorbPct%} mere oveni.',
  'entities.specs.priest.holy.description': 'En hyrde for mange, der heler hele koret og våger over én.',
  'entities.specs.priest.holy.mastery':
    'Du heler op til {healPct%} mere, og din heling over tid er op til {hotHealPct%} stærkere oveni.',
  'entities.specs.priest.shadow.description':
    'En sanger af klagesange, der binder de plagede og inddriver, hvad de skylder.',
  'entities.specs.priest.shadow.mastery': 'Din skade over tid er op til {dotDmgPct%} stærkere.',
  'entities.talents.pri_r5_sheltering_step.description': 'Værnesalme lader også sin bærer løbe 40 % hurtigere i 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Slørtrin frigør dig fra alt, der fastholder eller sinker, og lader dig løbe 50 % hurtigere i 3 s.',
  'entities.talents.pri_r5_processional_grace.description': 'I 4 s efter Slørtrin kan du kaste i bevægelse.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Et træf på {hpFrac%} af dit helbred rejser et skjold på {amountPctMaxHp%}, højst én gang pr. {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Når din Værnesalme er brugt op, er din næste bøn eller Skurende hymne øjeblikkelig.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Den, der bryder din Værnesalme, fastholdes i 2 s, højst hvert 12. sekund.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Rædselssang er klar {cooldownFlat} s før og lader dig løbe {value~} hurtigere i {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Efter {n} besværgelser er den næste gratis.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Sindsbrud koster intet og giver dig {amount} mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Heling fra Doktrin læger den allieredes salme; overskuddet fra Korlægedom bliver til et skjold; ekko fra din Voksdukke forlænger dine klagesange.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Doktrin binder to allierede og heler 70 % i stedet for 30 %; eller du holder to vagter eller binder to Voksdukker.',
  'entities.talents.pri_r17_second_verse.description':
    'Skurende nåde, Korlægedom, Glorieglimt og ekko fra din Voksdukke gentager 40 % efter 2 s.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'En opbrugt salme heler sin bærer for 40 %, en vagt heler også 3 allierede i nærheden, og en fuld tiendedjævel er halvanden gang så stærk.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Hver tredje bøn efterlader en velsignelse i {window} s: under {belowFrac%} helbred heler den sin bærer for {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description': 'En stormkalder, der samler Torden og lader den bryde løs i ét slag.',
  'entities.specs.shaman.elemental.mastery':
    'Dine besværgelser rammer op til {spellDmgPct%} hårdere, og kritiske lægger op til {critDmgSpellPct%} til deres skade.',
  'entities.specs.shaman.enhancement.description':
    'En kriger, hvis våben besvarer hvert tredje slag med en besværgelse.',
  'entities.specs.shaman.enhancement.mastery':
    'Dine våben svinger op til {meleeHastePct%} hurtigere, og Lysbuebolt koster op til {costPct%} mindre.',
  'entities.specs.shaman.restoration.description':
    'En helbreder, der lader lægedom samle sig som vand og bryder dæmningen i nødens stund.',
  'entities.specs.shaman.restoration.mastery':
    'Du heler op til {healPct%} mere og gendanner mana op til {manaRegenPct%} hurtigere.',
  'entities.talents.sha_r5_wolfstep.description':
    'Lynskjold og Spøgelsesulv frigør dig fra alt, der fastholder eller sinker.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Lynskjold og Spøgelsesulv kommer med et vindstød: 60 % hurtigere i 3 s, højst hvert 20. sekund.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Efter et stød kan du kaste i bevægelse i {duration} s, højst én gang pr. {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Hver gnist fra dit Lynskjold heler dig for {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Efter et træf på {hpFrac%} af dit helbred tager du {value%} mindre skade i {duration} s, højst én gang pr. {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Rimstød fastholder også målet i {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Jordstød gør også målet tavst i {duration} s.',
  'entities.talents.sha_r14_flow_state.description': 'For hver 120 mana, du bruger, er din næste besværgelse gratis.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Dit våbens ånd vokser: Bålbrandsvåben nærer Torden, Stormhjertevåben giver højere ekko, Stenbundet våben værner bedre, Livskildevåben gemmer mere.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Forfædrenes slag fornyer en gnist i Lynskjold og giver 10 mana, højst hvert 6. sekund; andre får {amount} mana med hver gnist.',
  'entities.talents.sha_r17_storm_recall.description':
    'Hver fjerde Lysbuebolt, Forfædrenes slag eller Lægende vande gør Udløs våben klar.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'En udløsning holder lidt tilbage: 2 Torden, 1 trin Takt eller en fjerdedel af den Lægende strøm.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Et tordenbrag, en udløst Lægende strøm eller besværgelsen efter Stormord gentages for 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'Dit våbens ånd handler på egen hånd: Bålbrandsvåben gør en Lysbuebolt klar, Stormhjertevåben rammer 2 fjender mere, Stenbundet våben skærmer dig, Livskildevåben heler endnu en allieret.',
  'entities.specs.mage.fire.description':
    'En mester i flammer, der kæder kritiske træf sammen til ødelæggende brag. Hurtig, aggressiv og god til at sætte ild til mange fjender.',
  'entities.specs.mage.fire.mastery':
    'Du får op til {crit%} kritisk chance, og dine kritiske ildbesværgelser brænder målet for op til {ignitionPct%} mere af skaden.',
  'entities.specs.mage.frost.description':
    'En magiker, der styrer slagmarken med is, kulde og frost. Samler gletsjerens kraft og knuser fjender med præcise angreb.',
  'entities.specs.mage.frost.mastery':
    'Du får op til {spellDmgPct%} magiskade og op til {critVsRooted%} kritisk chance mod fastholdte og frosne fjender.',
  'entities.specs.mage.arcane.description':
    'En magiker, der bøjer tid og æter for at beskytte allierede. Forudser sår, gentager heling og skruer skaden tilbage, før det er for sent.',
  'entities.specs.mage.arcane.mastery':
    'Du har op til {manaPct%} mere mana og gendanner den op til {manaRegenPct%} hurtigere.',
  'entities.talents.mag_r5_twin_flicker.description': 'Flakketrin har {bonusCharges} ladning mere.',
  'entities.talents.mag_r5_dartstride.description': 'Du kan bruge Flakketrin midt i et kast, og kastet fortsætter.',
  'entities.talents.mag_r8_warded.description':
    'Så længe en af dine barrierer holder, tager du {barrierDrPct%} mindre skade.',
  'entities.talents.mag_r8_temporal_rift.description': 'Dine barrierer frigør dig også, når du er fastholdt.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Et træf på {hpFrac%} af dit helbred gør Isbånd klar og lader dig løbe {value~} hurtigere i {duration} s, højst én gang pr. {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description': 'Forheks er øjeblikkelig, men har {cooldownFlat} s nedkøling.',
  'entities.talents.mag_r11_rime_ambush.description': 'Isbånd har {bonusCharges} ladning mere.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Hver tiendedel af din mana, du bruger, tager {manaDefCdrPer10} s af dine forsvars nedkøling, højst 10 s pr. 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Frost efter ild, eller ild efter frost, lader dig give 15 % mere skade i 8 s, højst hvert 30. sekund.',
  'entities.specs.warlock.affliction.description':
    'En dommer over de fortabte, der lever af deres gerninger og afsiger Dom.',
  'entities.specs.warlock.affliction.mastery': 'Din skade over tid er op til {dotDmgPct%} stærkere.',
  'entities.specs.warlock.demonology.description': 'En mester over de døde, der betaler for en hær med sjæle.',
  'entities.specs.warlock.demonology.mastery':
    'Dine håndlangere rammer op til {petDmgPct%} hårdere og tager op til {petDmgSharePct%} af dine sår.',
  'entities.specs.warlock.destruction.description': 'En verdensbrænder, der samler Fordærv til bolte, som afgør kampe.',
  'entities.specs.warlock.destruction.mastery':
    'Dine kritiske besværgelser lægger op til {critDmgSpellPct%} til deres skade.',
  'entities.talents.wlk_r5_bane.description':
    'Hver anden forbandelse eller hvert andet Brandoffer gør din næste Mulmbolt øjeblikkelig.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Blodpris lader dig løbe {warlockBlacktideSpeedPct%} hurtigere i 4 s, højst hvert 12. sekund.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Afgrundsknebel er klar {cooldownFlat} s før og gør tavs i {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Snigende råd, Pinslens forbandelse og Brandoffer gør hver målet 10 % langsommere, op til 30 %; den næste fastholder det i 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Blodpris giver {dmgPct%} mere mana, og din Sjælebrønd giver hver allieret et skjold på {warlockSoulwellWardPct%} helbred.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Dæmonhud tager også {warlockFiendhideMagicDrPct%} af magisk skade.',
  'entities.talents.wlk_r14_amplify_curse.description': 'Blodpris lader dig kaste {value~} hurtigere i {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'Når du har stået stille i 1 s, rammer dine besværgelser {warlockAshenFocus%} hårdere, og skade forsinker dem ikke længere.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'En fjende, der dør før tid under dine forbandelser, betaler dem tilbage: den næste eller de næste to er gratis.',
  'entities.talents.wlk_r17_death_coil.description': 'Dræn liv tager {dmgPct%} mere, og du kan gå, mens du dræner.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Kast den samme bolt igen inden for 6 s, og den slår en gang til for 50 %, højst hvert 20. sekund.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'En afbrydelse stopper ikke længere dit kast, højst hvert 20. sekund.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Hver tredje forbandelse eller hvert tredje Brandoffer rejser en storm: du kaster {value~} hurtigere i {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Dine bolte rammer fjender under dine forbandelser {dmgPctVsDotted%} hårdere.',
  'entities.specs.druid.balance.description': 'Et månens barn, der sår Måneflod og høster den i lys.',
  'entities.specs.druid.balance.mastery':
    'Du kaster op til {spellHastePct%} hurtigere, og dine besværgelser rammer op til {spellDmgPct%} hårdere.',
  'entities.specs.druid.feral.description': 'Et bæst blandt bæster: en mur som bjørn, en kniv som kat.',
  'entities.specs.druid.feral.mastery':
    'Du får op til {maxHpPct%} helbred, og dine kløer rammer op til {meleeDmgPct%} hårdere.',
  'entities.specs.druid.restoration.description':
    'En gartner for de levende, der planter heling i tide og høster den i nød.',
  'entities.specs.druid.restoration.mastery': 'Din heling over tid er op til {hotHealPct%} stærkere.',
  'entities.talents.dru_r5_wildshift.description':
    'At skifte skikkelse frigør dig fra alt, der fastholder eller sinker.',
  'entities.talents.dru_r5_loping_stride.description':
    'At skifte skikkelse lader dig løbe 40 % hurtigere i 3 s, højst hvert 15. sekund.',
  'entities.talents.dru_r5_skylark.description': 'Du kan kaste Tjørnebolt i bevægelse, men den koster {costPct%} mere.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Et træf på {hpFrac%} af dit helbred gør din næste Grøn heling, Vildblomst eller Gribende rødder øjeblikkelig, højst én gang pr. {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'At blive bjørn heler dig for {amountPctMaxHp%}, højst én gang pr. {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Gribende rødder er øjeblikkelig, men har {cooldownFlat} s nedkøling.',
  'entities.talents.dru_r11_concussive_economy.description': 'Kæberasler er gratis og klar {cooldownFlat} s før.',
  'entities.talents.dru_r11_briar_ambush.description': 'Du får {critVsRooted%} kritisk chance mod fastholdte fjender.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Månepisk og Sollanse giver 6 % af din mana tilbage; uden Måneflod giver hver tredje Tjørnebolt eller Månesvie {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Hvert fjerde slag som bjørn eller kat heler dig for {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'En Foryngelse, der løber tiden ud, heler {amountPctMaxHp%} mere til sidst, og Overblomstring planter den på alle, den heler.',
  'entities.talents.dru_r20_natures_fury.description':
    'Som månevinge giver du din gruppe {moonwingPartyCritPct%} kritisk magichance; som bæst vokser Gammelt blod hurtigere; Overblomstring øger Grøde.',
  'entities.talents.dru_r20_wild_apex.description':
    'Når du bliver bjørn, kat eller månevinge, giver du {value%} mere skade i {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'Hver tredje Tjørnebolt, Stjernefaldslanse, Grøn heling eller Vildblomst gør den næste øjeblikkelig.',
};
