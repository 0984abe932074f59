import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description': 'Lägger din tyngd i nästa slag: {weaponDamage} plus $d och mer hot.',
  'entities.abilities.battle_shout.description': 'Ett vrål som ger din grupp {value} % mer anfallskraft i 30 min.',
  'entities.abilities.battle_stance.description': 'En balanserad ställning där du får 10 % mer raseri.',
  'entities.abilities.overpower.description': 'Ett hugg som ingen kan undvika, för {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Ditt nästa Lemlästande hugg inom {duration} s träffar {value%} hårdare. Kan staplas två gånger.',
  'entities.abilities.charge.description': 'Rusa mot en fiende, bedöva den i {duration} s och få 9 raseri.',
  'entities.abilities.hamstring.description':
    'Ett lågt hugg för {weaponDamage} plus $d som gör målet {mult~} långsammare i {duration} s.',
  'entities.abilities.taunt.description': 'Tvingar målet att anfalla dig.',
  'entities.abilities.slam.description': 'En tung sving för {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Dina förmågor kostar 10 % mindre raseri.',
  'entities.abilities.seasoned_soldier.description':
    'Dina autoanfall med tvåhandsvapen träffar 15 % hårdare, innan din anfallskraft läggs till.',
  'entities.abilities.sudden_death.description':
    'Dina slag har 10 % chans att göra Tidig grav gratis i 10 s, oavsett målets hälsa.',
  'entities.abilities.mortal_strike.description':
    'Ett grymt hugg för {weaponDamage} plus $d. Målet får {value%} mindre läkning i {duration} s.',
  'entities.abilities.enrage_passive.description': 'När du är rasande gör du 7 % mer skada och anfaller 25 % snabbare.',
  'entities.abilities.diabolical_twinstrike.description': 'Tvillinghugg har 20 % chans att behålla sin laddning.',
  'entities.abilities.cleaving_blows.description': 'Röd skörd ger tillbaka en laddning av Tvillinghugg.',
  'entities.abilities.berserker_stance.description':
    'En hänsynslös ställning: dina kritiska träffar kommer 3 % oftare och slår 3 % hårdare.',
  'entities.abilities.bloodthirst.description':
    'Ett hungrigt hugg för {weaponDamage} plus $d. Det läker {pct%} av din hälsa, ger {amount} raseri och har {chance%} chans att göra dig rasande.',
  'entities.abilities.thunder_clap.description':
    'Skakar marken: $d skada på fiender inom {radius} m, och deras slag tar {mult~} längre tid i {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Skalar av $d % av målets rustning i 30 s och drar till sig stort hot. Kan staplas {maxStacks} gånger.',
  'entities.abilities.shield_slam.description': 'Dundrar in din sköld för $d skada och ger {amount} raseri.',
  'entities.abilities.defensive_stance.description':
    'En vaksam ställning: du väcker 30 % mer hot och både gör och tar {value~} mindre skada.',
  'entities.abilities.bloodrage.description': 'Betala {pct%} av din hälsa för {amount} raseri.',
  'entities.abilities.stormthrow.description': 'Kastar ett vapen för $d skada.',
  'entities.abilities.raging_gale.description':
    'Slår två gånger, varje gång för {weaponDamage} plus $d, och ger {amount} raseri.',
  'entities.abilities.revenge.description':
    'Slår tillbaka mot fiender framför dig inom {radius} m för $d. När du undviker, parerar eller blockerar kan den bli gratis.',
  'entities.abilities.raised_guard.description': 'Ta {value%} mindre fysisk skada i {duration} s.',
  'entities.abilities.pummel.description': 'Avbryter målet och låser den magiskolan i {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Kritiska träffar blöder för 20 % av sin skada under 6 s.',
  'entities.abilities.whirlwind.description': 'Träffar alla fiender inom {radius} m för $d.',
  'entities.abilities.red_harvest.description':
    'Tre vilda hugg, vart och ett för {weaponDamage} plus $d, som gör dig rasande i {duration} s.',
  'entities.abilities.furious_mending.description': 'Få tillbaka {pct%} av din hälsa under {duration} s.',
  'entities.abilities.last_stand.description': 'Din hälsa ökar med {value} % i {duration} s.',
  'entities.abilities.berserker_rage.description': 'Skaka av dig skräck och bedövning och bli rasande i {duration} s.',
  'entities.abilities.execute.description': 'Gör slut på en sårad fiende för $d skada.',
  'entities.abilities.execute.specNote_fury': 'Ger dig {amount} raseri.',
  'entities.abilities.breachmaker.description':
    'Bryter upp målets gard för {weaponDamage} plus $d. Det tar {value%} mer skada av dig i {duration} s.',
  'entities.abilities.demoralizing_shout.description':
    'Fiender inom {radius} m gör {pct%} mindre skada i {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Alla fiender inom {radius} m anfaller dig.',
  'entities.abilities.heroic_leap.description': 'Hoppa till en plats och träffa fienderna där för $d.',
  'entities.abilities.razor_howl.description':
    'Ett tjut som skär fiender inom {radius} m för $d och gör dem långsammare.',
  'entities.abilities.cleave.description': 'Hugger fiender framför dig inom {radius} m för $d.',
  'entities.abilities.iron_resolve.description':
    'Lägger 20 till 40 raseri på en sköld som absorberar {mult} skada per poäng i {duration} s.',
  'entities.abilities.faultline.description': 'Spräcker marken framför dig: $d skada och {stunSec} s bedövning.',
  'entities.abilities.intimidating_shout.description': 'Fiender inom {radius} m flyr i {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Dina nästa {charges} anfall inom {duration} s är kritiska, och likaså nästa anfall från varje allierad inom {radius} m.',
  'entities.abilities.shield_wall.description': 'Ta {value%} mindre skada i {duration} s.',
  'entities.abilities.reckless_vow.description': 'Gör {value%} mer skada, och ta {value:2%} mer, i {duration} s.',
  'entities.abilities.red_banner.description':
    'Plantera ett baner: allierade inom {radius} m gör {allyBuffPct%} mer skada i {duration} s.',
  'entities.abilities.sweeping_strikes.description': 'I {duration} s träffar dina slag även en andra fiende.',
  'entities.abilities.rallying_cry.description': 'Din grupps hälsa ökar med {pct%} i {duration} s.',
  'entities.abilities.intervene.description': 'Rusa till en allierad och skydda den mot $d skada i {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Ta {value%} mindre skada och undvik {value:2%} oftare i {duration} s.',
  'entities.abilities.victory_rush.description':
    'Efter ett dråp: ett hugg för {weaponDamage} plus $d som läker {pct%} av din hälsa.',
  'entities.abilities.piercing_howl.description': 'Gör fiender inom {radius} m {mult~} långsammare i {duration} s.',
  'entities.abilities.storm_bolt.description': 'Slungar ditt vapen: $d skada och {duration} s bedövning.',
  'entities.abilities.recklessness.description': 'Få {value%} mer raseri och {value:2%} kritisk chans i {duration} s.',
  'entities.abilities.avatar.description':
    'Slit dig loss från allt utom en boss grepp och gör {value%} mer skada i {duration} s.',
  'entities.abilities.bladestorm.description':
    'Träffar alla fiender inom {radius} m för $d varje sekund i {duration} s.',
  'entities.abilities.sanguine_aura.description':
    'Du och allierade i närstrid får {attackSpeedMult~} anfallsfart och skada i {duration} s.',
  'entities.abilities.seal_of_righteousness.description': 'Lärs inte längre ut.',
  'entities.abilities.devotion_aura.description': 'Lärs inte längre ut.',
  'entities.abilities.blessing_of_might.description': 'Lärs inte längre ut.',
  'entities.abilities.crusader_strike.description': 'Lärs inte längre ut.',
  'entities.abilities.exorcism.description': 'Lärs inte längre ut.',
  'entities.abilities.rebuke.description': 'Lärs inte längre ut.',
  'entities.abilities.holy_taunt.description': 'Lärs inte längre ut.',
  'entities.abilities.holy_shock.description': 'Lärs inte längre ut.',
  'entities.abilities.flash_of_light.description': 'Lärs inte längre ut.',
  'entities.abilities.sacred_bulwark.description': 'Lärs inte längre ut.',
  'entities.abilities.holy_light.description': 'Läker en allierad för $d.',
  'entities.abilities.divine_ascension.description':
    'Förbrukar 20 Hängivenhet på en uppstigning i upp till 45 s. Dina märkta förmågor förbrukar var sin uppstigningsladdning och får en extra verkan.',
  'entities.abilities.divine_ascension.specNote_none':
    'Tills du väljer en specialisering samlar dina vapenhugg Hängivenhet och förbrukar laddningarna på extra helig skada.',
  'entities.abilities.hammer_of_justice.description': 'Bedövar målet i {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Slungar en hammare av ljus för $d helig skada. Den återställer {restoreMana} mana och läker dig för {selfHealDamageFrac%} av skadan.',
  'entities.abilities.devotion_ward.description':
    'Din grupp tar {value%} mindre skada tills du dör eller väljer en annan aura.',
  'entities.abilities.solar_step.description':
    'Skaka av dig allt som saktar ned dig och spring {value~} snabbare i {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Din grupp får $b anfallskraft i 30 min.',
  'entities.abilities.sacred_form.description':
    'Läk {value%} mer, få {value2%} högre kritisk chans och väck {value3%} mindre hot. Kasta igen för att avsluta.',
  'entities.abilities.vowkeeper_strike.description': 'Ett edsvuret hugg för {weaponDamage} plus $d. Ger 1 Hängivenhet.',
  'entities.abilities.righteous_fury.description': 'Du väcker 30 % mer hot.',
  'entities.abilities.consecration.description':
    'Helgar marken inom {radius} m i {duration} s och bränner fiender på den för $d helig skada varje sekund. Första träffen ger 1 Hängivenhet.',
  'entities.abilities.recall_the_fallen.description':
    'Kallar en fallen i din grupp tillbaka till livet med {hpFrac%} hälsa och mana.',
  'entities.abilities.divine_protection.description': 'Skyddar dig för {pct%} av din hälsa i {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Tvingar målet att anfalla dig.',
  'entities.abilities.retribution_aura.description':
    'Den som slår någon i din grupp i närstrid tar $b helig skada, och gruppens egna slag gör lika mycket extra. Varar tills du dör eller väljer en annan aura.',
  'entities.abilities.bastion_rite.description': 'Ta {value%} mindre skada och få {value%} rustning i {duration} s.',
  'entities.abilities.grace_devotion.description':
    'Din grupp får $b mana var 5:e sekund och betalar {value2%} mindre för besvärjelser i 30 min.',
  'entities.abilities.lay_on_hands.description': 'Läker en allierad för $d % av din maximala hälsa.',
  'entities.abilities.mercy_lance.description':
    'Läker en allierad för $d eller genomborrar en fiende för {secondAmount} helig skada.',
  'entities.abilities.final_edict.description': 'En dom i stål: {weaponDamage} plus $d. Ger 1 Hängivenhet.',
  'entities.abilities.solar_invocation.description':
    'Kallar ned solen: läker en allierad för $d eller bränner en fiende för {secondAmount} helig skada.',
  'entities.abilities.faithforged_guard.description':
    'I {duration} s nekas upp till $b skada från nästa slag mot dig och betalas tillbaka som helig skada.',
  'entities.abilities.radiant_devotion.description': 'Din grupp får $b magikraft i 30 min.',
  'entities.abilities.life_covenant.description':
    'I {duration} s lämnar nästa dödliga slag den allierade med {value%} hälsa.',
  'entities.abilities.sunward_disc.description':
    'Slungar din sköld för $d helig skada. Den studsar vidare till {jumps} fiender till för {secondAmount} var.',
  'entities.abilities.hushbrand.description': 'Avbryter målet och låser den magiskolan i {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Sveper skölden genom fiender framför dig inom {radius} m för $d helig skada.',
  'entities.abilities.guardian_covenant.description': 'Du och en allierad tar {value%} mindre skada i {duration} s.',
  'entities.abilities.dawnfall.description': 'Ljus faller över fiender inom {radius} m för $d. Ger 1 Hängivenhet.',
  'entities.abilities.dawns_embrace.description': 'En stor bön som läker en allierad för $d.',
  'entities.abilities.holy_shield.description':
    'I {duration} s blockerar du {value%} oftare bakom en sköld på $d % av din hälsa. Fiender i närheten vänder sig mot dig.',
  'entities.abilities.valkyrs_calling.description':
    'Flyg mot en fiende, osårbar på vägen, och landa för $d helig skada på fiender inom {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Få {amount} Hängivenhet och gör skada och läk {value%} mer i {duration} s.',
  'entities.abilities.radiant_chorus.description': 'Läker din grupp inom {radius} m för $d.',
  'entities.abilities.oath_chain.description':
    'Släpar en fiende till dig och gör den {slowMult~} långsammare i {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Slungar en hammare mot en sårad fiende för $d helig skada. Under Gudomlig uppstigning eller Hämnande vrede duger vilken fiende som helst.',
  'entities.abilities.beacon_of_light.description': 'Märker en allierad. En del av din läkning på andra når även dit.',
  'entities.abilities.sun_gods_verdict.description':
    'Märker en fiende i {duration} s. När Sista påbudet eller Gryningsfall träffar den för tredje gången faller domen: Sista påbudet för {singleTargetMin} till {singleTargetMax} skada, Gryningsfall för {areaMin} till {areaMax} inom {areaRadius} m och {stunDuration} s bedövning.',
  'entities.abilities.aegis_first_dawn.description':
    'Håller en kupol på {radius} m i {duration} s. Allierade i den tar {damageReduction%} mindre skada och läks {tickMin} till {tickMax} varje sekund. Hålls den till slutet läker den $d till och gör dem {speedMult~} snabbare i {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'I {duration} s är du eterisk: {speedMult~} snabbare, med {armorPct} % mer rustning, och inget kan hålla dig. Fiender du går igenom märks, brinner och drabbas av en smäll när marschen är slut.',
  'entities.abilities.aura_mastery.description': 'I {duration} s verkar dina hängivenhetsauror dubbelt.',
  'entities.abilities.mend_pet.description': 'Lärs inte längre ut.',
  'entities.abilities.wyvern_sting.description': 'Lärs inte längre ut.',
  'entities.abilities.raptor_strike.description':
    'Ett snabbt hugg för {weaponDamage} plus $d som återställer 15 fokus när det träffar.',
  'entities.abilities.raptor_strike.specNote_survival': 'Höjer också Jaktens fart.',
  'entities.abilities.trueshot_aura.description': 'Din grupp får $b anfallskraft i 30 min.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Ta kärrhökens skärpa: $b mer anfallskraft. Bara en gestalt åt gången.',
  'entities.abilities.serpent_sting.description': 'En hulling som förgiftar för $o under {duration} s.',
  'entities.abilities.trailbreak.description': 'Hoppa {distance} m bakåt.',
  'entities.abilities.arcane_shot.description': 'Ett skott som gör $d arkan skada.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Ta mårdens kvickhet: du undviker {value%} oftare. Bara en gestalt åt gången.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Ta springarens kliv: du springer {value~} snabbare. Bara en gestalt åt gången.',
  'entities.abilities.pack_command.description':
    'Ditt djur träffar målet för $d skada. En träff återställer {focus} fokus och ger Flockens vildhet; varje stapel får djuret att slå 10 % hårdare. Vid 3 blir förmågan Släpp lös besten.',
  'entities.abilities.measured_shot.description': 'Ett lugnt skott för $d som ger {amount} fokus.',
  'entities.abilities.hunting_momentum.description':
    'Buksprättare ger Fart i 8 s, upp till 3. Vid 3 slår ditt nästa vapenhugg hårdare.',
  'entities.abilities.fieldcraft_reentry.description':
    'Efter Spårbryt förbrukar ditt nästa hugg inom 12 s Fart för att göra mer skada.',
  'entities.abilities.bloodhook.description':
    'Sätt kroken i en fiende och rusa in. Den blöder för $d under {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Få tillbaka {pct%} av din hälsa under {duration} s.',
  'entities.abilities.concussive_shot.description': 'Gör målet {mult~} långsammare i {duration} s.',
  'entities.abilities.shellskin.description': 'Ta {value%} mindre skada i {duration} s. Du kan inte anfalla.',
  'entities.abilities.counter_shot.description': 'Avbryter målet och låser den magiskolan i {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Vinn förtroendet hos ett djur på högst din nivå som inte är elit. Bara en följeslagare åt gången.',
  'entities.abilities.dismiss_pet.description': 'Skickar din följeslagare tillbaka till vildmarken.',
  'entities.abilities.revive_pet.description':
    'Läker din följeslagare för $o under {duration} s eller hämtar tillbaka den med 35 % hälsa.',
  'entities.abilities.wing_clip.description':
    'Ett hugg för {weaponDamage} plus $d som gör målet {mult~} långsammare i {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Ditt djur gör {value%} mer skada i {duration} s, du själv {value:2%}. Släpp lös besten slår 50 % hårdare under tiden.',
  'entities.abilities.cold_focus.description':
    'Få {amount} fokus. Dina nästa 3 skott kostar hälften och träffar 20 % hårdare.',
  'entities.abilities.mongoose_bite.description': 'Sliter upp såret för {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Pilar regnar över en plats i {duration} s och gör $d skada två gånger i sekunden på fiender inom {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Lägger en fälla under ditt mål eller vid dina fötter. Den låser fast den första fienden i {rootDuration} s och gör alla inom {radius} m {slowMult~} långsammare i {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Ett långt, dödligt drag i strängen för $d skada.',
  'entities.abilities.shrapnel_charge.description':
    'Exploderar på målet för $d skada. Fiender inom {radius} m tar {splashMin} till {splashMax} och blöder för {spreadTotal} under {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Skickar i väg {ticks} pilar på {duration} s, var och en för $d skada. Du kan röra dig medan du skjuter.',
  'entities.abilities.stampede.description':
    '{beasts} vilda djur ansluter till jakten i {duration} s och träffar var för sig för $d per {attackInterval} s. När de är borta kan varje Flockorder kalla dem tidigare.',
  'entities.abilities.bloodtrail_assault.description':
    'I {duration} s sprider sig dina krokar, och ditt djur är med i varje bett.',
  'entities.abilities.unleash_beast.description':
    'Förbrukar Flockens vildhet: ditt djur träffar för $d, slår fiender inom {radius} m för {secondAmount} ({secondaryClapMult~} mer för alla utom dess mål) och går bärsärk i {frenzyDuration} s: det slår 25 % hårdare och 35 % snabbare, och Grymt skott träffar även 2 fiender bredvid målet.',
  'entities.abilities.startle_shot.description': 'Hejdar målet på stället i {duration} s. Skada bryter det.',
  'entities.abilities.deterrence.description': 'Undvik {value%} oftare i {duration} s.',
  'entities.abilities.multi_shot.description':
    'En solfjäder av pilar träffar fiender inom {radius} m från en plats för $d skada.',
  'entities.abilities.frost_trap.description':
    'Lägger en fälla vid dina fötter som fryser den första fiende som rör den i {duration} s.',
  'entities.abilities.aspect_of_the_wild.description':
    'Allierade inom {radius} m får {amount} anfallskraft och anfaller {mult~} snabbare i 5 min.',
  'entities.abilities.pack_rally.description':
    'Ta Springarens gestalt och samla allierade inom {radius} m: i {duration:2} s springer de {value~} snabbare och anfaller och kastar 10 % snabbare.',
  'entities.abilities.sinister_strike.description': 'Ett snabbt snitt för {weaponDamage} plus $d. Ger 1 kombopoäng.',
  'entities.abilities.sinister_strike.specNote_combat': 'Under Kokpunkt blir den Rallarsving.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Lägger till en stapel Giftritual.',
  'entities.abilities.eviscerate.description': 'Ett avslutande hugg för $d.',
  'entities.abilities.eviscerate.specNote_combat':
    'Med 4 eller fler kombopoäng startar den Kokpunkt i 8 s och blir under tiden Släckt ljus.',
  'entities.abilities.eviscerate.specNote_assassination': 'Vid 6 staplar Giftritual blir den Giftslitare.',
  'entities.abilities.garrote.description':
    'Drar en tråd runt strupen: $d skada och $o till under {duration} s. Ger 1 kombopoäng.',
  'entities.abilities.garrote.specNote_subtlety': 'Från smygande samlar den Dunkel.',
  'entities.abilities.stealth.description':
    'Glid in i skuggorna, {value~} långsammare. Anfall eller skada avslöjar dig. Kasta igen för att kliva fram.',
  'entities.abilities.stealth.specNote_subtlety':
    'Angrepp från smygande samlar Dunkel; vid 3 är nästa gratis och kräver inget smygande.',
  'entities.abilities.backstab.description': 'Hugger bakifrån för {weaponDamage} plus $d. Ger 1 kombopoäng.',
  'entities.abilities.backstab.specNote_assassination': 'Lägger till en stapel Giftritual.',
  'entities.abilities.ambush.description':
    'Kastar sig över målet bakifrån för {weaponDamage} plus $d. Ger 1 kombopoäng.',
  'entities.abilities.ambush.specNote_subtlety':
    'Från smygande samlar den Dunkel. Vid 3 Dunkel fungerar den från alla håll.',
  'entities.abilities.gouge.description':
    'Ett pet för $d skada som bländar av smärta i {duration} s och ger 1 kombopoäng. Skada bryter det.',
  'entities.abilities.kick.description': 'Avbryter målet och låser den magiskolan i {lockout} s.',
  'entities.abilities.evasion.description': 'Undvik {value%} oftare i {duration} s.',
  'entities.abilities.kidney_shot.description':
    'Ett avslutande slag som bedövar i {base} s och {perCombo} s till för varje kombopoäng.',
  'entities.abilities.cheap_shot.description': 'Från smygande: bedövar i {duration} s och ger 2 kombopoäng.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Från smygande samlar den Dunkel.',
  'entities.abilities.slice_and_dice.description':
    'En avslutning: du anfaller {mult~} snabbare i {basedur} s och {perCombo} s till för varje kombopoäng.',
  'entities.abilities.sprint.description': 'Spring {value~} snabbare i {duration} s.',
  'entities.abilities.sap.description': 'Slår en intet ont anande fiende medvetslös i {duration} s. Skada väcker den.',
  'entities.abilities.crippling_poison.description':
    'Stryker gift på dina vapen i 30 min: träffar kan göra målet 40 % långsammare i 8 s.',
  'entities.abilities.venom_dart.description': 'En förgiftad pil för $d och 1 kombopoäng.',
  'entities.abilities.venom_dart.specNote_assassination': 'Lägger till en stapel Giftritual.',
  'entities.abilities.expose_armor.description':
    'En avslutning som river bort 2 % av målets rustning för varje kombopoäng, upp till $d %, i 30 s.',
  'entities.abilities.rupture.description':
    'Ett avslutande sår som blöder i {baseDuration} s och {perComboDuration} s till för varje kombopoäng: $o skada med fem.',
  'entities.abilities.instant_poison.description':
    'Stryker gift på dina vapen i 30 min och lägger $d skada till varje träff.',
  'entities.abilities.deadly_poison.description':
    'Stryker en värre brygd på dina vapen i 30 min och lägger $d skada till varje träff.',
  'entities.abilities.vanish.description': 'Försvinn in i smygande i upp till {duration} s, även mitt i strid.',
  'entities.abilities.adrenaline_rush.description': 'Energi kommer tillbaka dubbelt så fort i {duration} s.',
  'entities.abilities.blind.description': 'Bländar målet i {duration} s. Skada bryter det.',
  'entities.abilities.cold_blood.description': 'Ditt nästa anfall inom {duration} s är kritiskt.',
  'entities.abilities.blade_flurry.description':
    'Anfall {value~} snabbare och träffa även en andra fiende i {duration} s.',
  'entities.abilities.hemorrhage.description':
    'Ett snitt för {weaponDamage} plus $d och 1 kombopoäng. Målet blöder {value%} mer i {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Undvik {value%} oftare i {duration} s; fiender intill blir {mult~} långsammare.',
  'entities.abilities.flurry_of_knives.description': 'Knivar träffar fiender inom {radius} m för $d.',
  'entities.abilities.veilstrike.description':
    'Ett hugg för {weaponDamage} plus $d och 1 kombopoäng. Du gör {value%} mer skada i {duration} s.',
  'entities.abilities.ghostly_strike.description':
    'Ett hugg för {weaponDamage} plus $d och 1 kombopoäng. Du undviker {value%} oftare i {duration} s.',
  'entities.abilities.cloak_of_shadows.description':
    'Skaka av dig skadlig magi och ta {value%} mindre skada i {duration} s.',
  'entities.abilities.shadowstep.description': 'Kliv genom skuggan och upp bakom en fiende.',
  'entities.abilities.body_blow.description':
    'En tung krok för {weaponDamage} plus $d. Ger 2 kombopoäng och höjer Kokpunkt.',
  'entities.abilities.knockout_blow.description':
    'Avslutar Kokpunkt med ett slag för $d, 25 % hårdare för varje steg av Kokpunkt, och återställer {amount} energi.',
  'entities.abilities.thieves_chorus.description':
    'Din grupp inom {radius} m anfaller och kastar {mult~} snabbare i {duration} s. Sedan är den för andfådd för en omgång till på ett tag.',
  'entities.abilities.preparation.description': 'Gör Snabba hälar, Spökfot och Röksteg redo på en gång.',
  'entities.abilities.venomrend.description':
    'Förbrukar Giftritual på ett avslutande hugg för $d. Dina blödningar på målet brister på en gång, ett nytt sår gör $o under {duration} s, och du får tillbaka {amount} energi.',
  'entities.abilities.smite.description': 'En svedande vers som gör $d helig skada.',
  'entities.abilities.lesser_heal.description': 'Läker en allierad för $d.',
  'entities.abilities.power_word_fortitude.description': 'Din grupp får {value} % Uthållighet i 30 min.',
  'entities.abilities.holy_nova.description':
    'Läker din grupp inom {radius} m för $d och bränner fiender där för {secondAmount} helig skada.',
  'entities.abilities.shadow_word_pain.description':
    'En sorgesång som får målet att ruttna för $o skuggskada under {duration} s.',
  'entities.abilities.veilstep.description': 'Kliv genom slöjan, {distance} m framåt.',
  'entities.abilities.mind_blast.description': 'Bryter sinnet för $d skuggskada.',
  'entities.abilities.power_word_shield.description': 'Skyddar en allierad mot $d skada i {duration} s.',
  'entities.abilities.renew.description': 'Läker en allierad för $o under {duration} s.',
  'entities.abilities.psychic_scream.description': 'Fiender inom {radius} m flyr i {duration} s. Skada kan bryta det.',
  'entities.abilities.scouring_mercy.description':
    'Skurar en fiende för $d helig skada eller läker en allierad för {secondAmount}. Allierade som Lära förenar läks för 30 % av skadan.',
  'entities.abilities.prayer_of_healing.description': 'Läker din grupp inom {radius} m för $d.',
  'entities.abilities.seraphic_vigil.description':
    'Vakar över en allierad i {duration} s. När ett slag för den under 35 % hälsa läks den för $b.',
  'entities.abilities.summon_tithefiend.description':
    'Förbrukar all Dystertionde på att kalla en tiondedjävul i 6 till 15 s. Den slår varannan sekund för 20 till 24 skuggskada plus 15 % av din magikraft, och hårdare för varje stapel därutöver.',
  'entities.abilities.shadowform.description':
    'Gör {value%} mer skuggskada och ta {value2%} mindre skada. Läkning bryter det.',
  'entities.abilities.power_infusion.description': 'En allierad kastar {value~} snabbare i {duration} s.',
  'entities.abilities.heal.description': 'Läker en allierad för $d.',
  'entities.abilities.mind_flay.description': 'Tär på målets sinne för $d skuggskada varje sekund i {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'En allierad tar {value%} mindre skada i {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Sjung i {duration} s och läk din grupp inom {radius} m för $d varannan sekund.',
  'entities.abilities.flash_heal.description': 'Läker snabbt en allierad för $d.',
  'entities.abilities.silence.description': 'Tystar målet i {duration} s.',
  'entities.abilities.mind_sear.description':
    'Bränner sinnet på fiender inom {radius} m från en plats för $d skuggskada varje sekund i {duration} s.',
  'entities.abilities.inner_focus.description':
    'Din nästa besvärjelse inom {duration} s är gratis och kan inte avbrytas.',
  'entities.abilities.desperate_prayer.description': 'Läker dig genast för {pct%} av din hälsa.',
  'entities.abilities.frostbrand_weapon.description': 'Lärs inte längre ut.',
  'entities.abilities.lightning_bolt.description': 'Slungar en båge av blixtar för $d naturskada.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'En träff sparar 1 Åska.',
  'entities.abilities.healing_wave.description': 'Läker en allierad för $d.',
  'entities.abilities.rockbiter_weapon.description':
    'Binder sten vid ditt vapen i 30 min och lägger $d skada till varje träff.',
  'entities.abilities.lightning_shield.description':
    '{charges} gnistor kretsar kring dig i 10 min. Var och en träffar en angripare för $b naturskada.',
  'entities.abilities.earth_shock.description': 'Ger målet en stöt för $d och avbryter det i {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Ljusbåge och Himmelsgren samlar Åska, upp till 5. Jordstöt och Jordskalv släpper lös den. Ljusbåge har 25 % chans att göra Himmelsgren redo i 10 s: omedelbar, till halva priset och värd 3 Åska.',
  'entities.abilities.flametongue_weapon.description':
    'Ditt vapen brinner i 30 min: $d eldskada per träff och $b magikraft.',
  'entities.abilities.elemental_mastery.description':
    'Din nästa Ljusbåge eller Himmelsgren inom 12 s är omedelbar, och din nästa åsksmäll är starkare.',
  'entities.abilities.galeheart_weapon.description':
    'Binder stormen vid ditt vapen i 30 min: dina träffar håller Krigsandens takt, och vinden ekar dem.',
  'entities.abilities.warspirit_cadence.description':
    'Var tredje vapenträff ger Stormord: nästa blixt eller läkning är omedelbar och till halva priset.',
  'entities.abilities.stormstrike.description': 'Ett dånande hugg för {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Binder en källa vid ditt vapen i 30 min: en del av din läkning samlas hos den allierade som Läkande ström.',
  'entities.abilities.tidecall.description': 'En våg läker genast en allierad för $d.',
  'entities.abilities.flame_shock.description': 'Bränner målet för $d och $o till under {duration} s.',
  'entities.abilities.ghost_wolf.description': 'Spring {value~} snabbare som en spökvarg. Anfall bryter det.',
  'entities.abilities.frost_shock.description': 'Kyler målet för $d och gör det {mult~} långsammare i {duration} s.',
  'entities.abilities.chain_heal.description':
    'Läker en allierad för $d och hoppar sedan till {jumps} till; varje hopp läker {falloff%} av det förra.',
  'entities.abilities.unleash_weapon.description':
    'Släpper lös vapnets ande. Bålvapen bränner och samlar 2 Åska, Stormhjärtat vapen slår och gör dig snabbare, Stenbundet vapen slår, retar och skyddar dig, Livskällans vapen utlöser en allierads Läkande ström.',
  'entities.abilities.chain_lightning.description':
    'Blixten träffar målet och {jumps} fiender till för $d naturskada var.',
  'entities.abilities.stormsurge.description':
    'När du förbrukar Stormord är det 25 % chans att Förfädernas hugg blir redo.',
  'entities.abilities.earthquake.description':
    'Marken inom {radius} m från en plats häver sig i {duration} s och gör $d naturskada per {interval} s. Vid 5 Åska förbrukas de för att träffa dubbelt så hårt.',
  'entities.abilities.bloodlust.description':
    'Din grupp inom {radius} m anfaller och kastar {mult~} snabbare i {duration} s. Den kan inte eggas så igen på 10 min.',
  'entities.abilities.elemental_trance.description':
    'I {duration} s tar du {value%} mindre skada, och 20 % av skadan du gör kommer tillbaka som mana.',
  'entities.abilities.ancestor_return.description':
    'Kallar alla fallna i din grupp inom 40 m tillbaka till livet med {hpFrac%} hälsa och mana.',
  'entities.abilities.stoneward.description':
    'Vaktar en allierad i 60 s. De nästa 6 slagen läker den för 5 % av dess hälsa vart, högst var 3:e sekund.',
  'entities.abilities.earthbind.description':
    'Låser fast fiender inom {radius} m från en plats i {duration} s och gör dem sedan 40 % långsammare i 6 s.',
  'entities.abilities.healing_stream.description': 'En källa läker en allierad för $o under {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'I 12 s svarar dina andar långt villigare: Åska, Takt och Läkande ström växer alla snabbare.',
  'entities.abilities.fireball.description': 'Slungar en kula av glöd för $d eldskada och $o till under {duration} s.',
  'entities.abilities.frost_armor.description': 'Sveper dig i rimfrost och ger $b rustning i 30 min.',
  'entities.abilities.arcane_intellect.description': 'Din grupp får {value} % Intellekt i 30 min.',
  'entities.abilities.frostbolt.description':
    'En lans av rimfrost gör $d frostskada och gör målet {mult~} långsammare i {duration} s.',
  'entities.abilities.conjure_water.description':
    'Trollar fram 2 flaskor vatten ur tomma luften. Högre rang ger bättre vatten.',
  'entities.abilities.conjure_food.description':
    'Trollar fram 2 limpor bröd ur tomma luften. Högre rang ger bättre bröd.',
  'entities.abilities.frost_nova.description':
    'Is bryter ut från dig: fiender inom {radius} m tar $d frostskada och låses fast i {duration} s. Skada kan befria dem.',
  'entities.abilities.arcane_missiles.description':
    'Skickar en pil varje sekund i {duration} s, var och en för $d arkan skada. Förbrukar dina arkana laddningar för att träffa hårdare.',
  'entities.abilities.temporal_barrier.description': 'Skyddar en allierad mot $d skada i {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Gör $d arkan skada och lämnar en arkan laddning, upp till 4. Var och en gör nästa Etervåg starkare, snabbare och mycket dyrare.',
  'entities.abilities.temporal_mend.description': 'Vrider tillbaka såren: läker en allierad för $d.',
  'entities.abilities.fire_blast.description':
    'Glöd faller genast över målet för $d eldskada. Kan användas medan du kastar.',
  'entities.abilities.pyroblast.description': 'En stor lans av lågor gör $d eldskada och $o till under {duration} s.',
  'entities.abilities.hot_streak.description':
    'Två kritiska eldträffar i rad gör din nästa Bållans eller ditt nästa Flamslag omedelbart och gratis.',
  'entities.abilities.blazing_barrier.description': 'Absorberar $d skada i {duration} s och bränner angripare för $b.',
  'entities.abilities.ice_lance.description': 'En skärva för $d. Tredubbel skada på frusna mål.',
  'entities.abilities.fingers_of_frost.description':
    'Frostlans har 15 % chans att låta din nästa Islans träffa som om målet var fruset. Sparar 2.',
  'entities.abilities.brain_freeze.description':
    'Frostlans har 20 % chans att göra din nästa Vinterpiska omedelbar och gratis.',
  'entities.abilities.ice_barrier.description': 'En slöja av frost absorberar $d skada i {duration} s.',
  'entities.abilities.blink.description': 'Kliv {distance} m framåt och kom loss om du är fastlåst.',
  'entities.abilities.polymorph.description':
    'Gör ett djur eller en humanoid till ett får i {duration} s. Det läker snabbt, och skada bryter förtrollningen.',
  'entities.abilities.arcane_explosion.description': 'Ett utbrott träffar fiender inom {radius} m för $d.',
  'entities.abilities.temporal_echo.description':
    'Läker en allierad för $d. I {duration} s läker en del av din arkana skada den också.',
  'entities.abilities.collective_reversal.description':
    'Vrider tillbaka döden för alla fallna i din grupp inom 40 m. De reser sig med {hpFrac%} hälsa och mana.',
  'entities.abilities.flurry.description':
    'Tre piskrapp av is, vart och ett för $d frostskada. De nästa 2 besvärjelserna räknar målet som fruset.',
  'entities.abilities.counterspell.description': 'Avbryter målet och låser den magiskolan i {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Din nästa besvärjelse inom {duration} s är omedelbar.',
  'entities.abilities.summon_water_elemental.description': 'En vattenelemental strider vid din sida.',
  'entities.abilities.perfect_moment.description':
    'Få 4 arkana laddningar på en gång. I 10 s förbrukar Eterpilar dem inte.',
  'entities.abilities.scorch.description':
    'Skållar målet för $d eldskada och låter dig springa {value~} snabbare i {duration} s. Kan kastas i rörelse.',
  'entities.abilities.combustion.description': 'Dina eldbesvärjelser får {value%} högre kritisk chans i {duration} s.',
  'entities.abilities.ignition.description': 'Dina kritiska eldträffar bränner för 30 % av sin skada under 6 s.',
  'entities.abilities.cauterize.description':
    'Ett slag som skulle ha dödat dig lämnar dig i stället med 30 % hälsa och bränner dig i 6 s. Det kan rädda dig igen efter 5 min.',
  'entities.abilities.blizzard.description':
    'Is faller inom {radius} m från en plats i {duration} s, gör $d frostskada varje sekund och gör fiender {slowMult~} långsammare. Varje träff gör Frusen sfär redo tidigare.',
  'entities.abilities.shatter.description': 'Dina besvärjelser har 30 % högre kritisk chans mot frusna mål.',
  'entities.abilities.fireball_form.description':
    'Bli en svävande glöd, {value~} snabbare, som varken kan anfalla eller kasta. Kasta igen för att återvända.',
  'entities.abilities.evocation.description': 'Kanalisera i {duration} s och få {amount} mana varje sekund.',
  'entities.abilities.temporal_cascade.description':
    'Läker en allierad och de närmaste inom {radius} m, {maxTargets} totalt, för $d. I {duration} s läker en del av din arkana skada dem också.',
  'entities.abilities.flamestrike.description':
    'En pelare av eld träffar fiender inom {radius} m från en plats för $d eldskada.',
  'entities.abilities.icy_veins.description': 'Kasta {value~} snabbare i {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Kyler fiender framför dig för $d frostskada och gör dem {slowMult~} långsammare i {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Gör skada och läk {value%} mer i {duration} s.',
  'entities.abilities.temporal_rewind.description':
    'Allierade inom {radius} m får tillbaka {fraction%} av skadan de tog de senaste {windowSec} s, upp till {maxHpFraction%} av sin hälsa.',
  'entities.abilities.temporal_hourglass.description':
    'Ställer fram ett timglas som väntar i $g s. En fiende på det fastnar i tiden i $e s ($p s för spelare) eller tills den skadas. Du eller en allierad vilar utanför tiden i $t s, läker $h % och får $s % snabbare nedkylning ($a % för en allierad).',
  'entities.abilities.dragons_breath.description':
    'Håll för att dra andan och släpp sedan en kon av eld: från $d eldskada och {incapacitateDuration} s omtöckning till {secondAmount} och {incapacitateDuration:4} s. Ett fullt andetag är alltid kritiskt.',
  'entities.abilities.deep_freeze.description': 'Fryser målet till is i {duration} s.',
  'entities.abilities.ice_block.description': 'Is skyddar dig från all skada i {duration} s. Du kan inte agera.',
  'entities.abilities.frozen_orb.description':
    'En sfär av is driver framåt i {duration} s, gör $d frostskada varje sekund inom {radius} m, gör fiender 30 % långsammare och ger dig istappar.',
  'entities.abilities.temporal_reversal.description':
    'Vrider tillbaka en allierads död, även mitt i strid. Den reser sig med {hpFrac%} hälsa och mana.',
  'entities.abilities.meteor.description':
    'En stjärna faller över en plats: $d eldskada inom {radius} m, och sedan brinner marken för {secondAmount} varje sekund i {duration} s.',
  'entities.abilities.glacial_spike.description':
    'Förbrukar 5 istappar på ett stort spjut: $d frostskada, och målet låses fast i {duration} s.',
  'entities.abilities.glacial_front.description':
    'Håll för att samla en front av is och släpp den sedan: från $d frostskada upp till {secondAmount}, och fiender blir {slowMult~} långsammare i {slowDuration} s. En full front låser också fast.',
  'entities.abilities.temporal_acceleration.description':
    'Din grupp inom {radius} m anfaller och kastar {mult~} snabbare i {duration} s. Den kan inte få sådan fart igen på 10 min.',
  'entities.abilities.ice_floes.description': 'I {duration} s kan du kasta i rörelse.',
  'entities.abilities.spellsteal.description': 'Tar en välsignelse från en fiende och ger den till dig.',
  'entities.abilities.mass_barrier.description': 'Skyddar din grupp inom {radius} m mot {amount} skada i {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Försvinn ur sikte i {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'En ring av is i {duration:2} s låser fast fiender som korsar den i {duration} s.',
  'entities.abilities.cold_snap.description': 'Gör dina frostförsvar redo.',
  'entities.abilities.overload.description':
    'Din nästa besvärjelse är {value%} starkare, innan din magikraft läggs till.',
  'entities.abilities.power_echo.description': 'Din nästa besvärjelse slår igen för {value%}.',
  'entities.abilities.rune_of_power.description':
    'En runa i {duration} s: allierade på den gör {allyBuffPct%} mer skada.',
  'entities.abilities.voidfeast.description': 'Lärs inte längre ut.',
  'entities.abilities.death_coil.description': 'Lärs inte längre ut.',
  'entities.abilities.summon_succubus.description': 'Lärs inte längre ut.',
  'entities.abilities.summon_felhunter.description': 'Lärs inte längre ut.',
  'entities.abilities.summon_felguard.description': 'Lärs inte längre ut.',
  'entities.abilities.summon_doomguard.description': 'Lärs inte längre ut.',
  'entities.abilities.shadow_bolt.description': 'Slungar en pil av dunkel som gör $d skuggskada.',
  'entities.abilities.demon_skin.description': 'Härdar din hud och ger $b rustning i 30 min.',
  'entities.abilities.summon_imp.description': 'Kallar ett glödyngel som slungar eld mot dina fiender.',
  'entities.abilities.immolate.description': 'Bränner målet för $d eldskada och $o till under {duration} s.',
  'entities.abilities.corruption.description': 'Får målet att ruttna för $o skuggskada under {duration} s.',
  'entities.abilities.life_tap.description': 'Byter $d hälsa mot {mana} mana.',
  'entities.abilities.evil_eye.description': 'Riktar ditt öga mot målet. Dess gärningar ger dig Fördömelse.',
  'entities.abilities.needle_of_fate.description':
    'Genomborrar målet för $d skuggskada och ger {condemnation} Fördömelse och en Ödestråd.',
  'entities.abilities.soul_harvest.description': 'Skördar målet för $d skuggskada och ett Själsfragment.',
  'entities.abilities.raise_graveguard.description': 'Väcker en gravvakt som retar dina fiender.',
  'entities.abilities.chaos_bolt.description': 'En blixt av fördärv gör $d eldskada.',
  'entities.abilities.conflagrate.description': 'Utlöser genast ett pulsslag av ditt Brännoffer. Ger 1 Fördärv.',
  'entities.abilities.summon_voidwalker.description': 'Kallar en dysterskugga som håller dina fiender sysselsatta.',
  'entities.abilities.fear.description': 'Skrämmer målet i {duration} s. Skada kan bryta det.',
  'entities.abilities.soul_lance.description': 'Förbrukar 2 Själsfragment på att genomborra målet för $d skuggskada.',
  'entities.abilities.curse_of_agony.description': 'Plågar målet för $o skuggskada under {duration} s.',
  'entities.abilities.sentence.description':
    'Förbrukar all Fördömelse på en dom: minst 20, som ger $d skuggskada, och vid 100 {secondAmount}. Varje Ödestråd lägger till 10 %. Från 50 läker den dig för 20 % av skadan; från 80 tar fiender inom 8 m 30 % av den.',
  'entities.abilities.raise_skeletal_warrior.description': 'Väcker en skelettkrigare i {duration} s.',
  'entities.abilities.drain_life.description':
    'Dränerar $d skuggskada varje sekund i {duration} s och läker dig för {healFrac%} av den.',
  'entities.abilities.bone_armor.description': 'Skyddar dig mot $d skada i {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Eld regnar inom {radius} m från en plats i {duration} s och gör $d eldskada varje sekund.',
  'entities.abilities.spell_lock.description': 'Avbryter fienden och låser den magiskolan i {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Binder en allierad, eller dig själv, vid dina brott: träffar på märkta fiender ger Fördömelse.',
  'entities.abilities.corpse_explosion.description':
    'Spränger en av dina hantlangare: $d skuggskada runt den valda platsen.',
  'entities.abilities.searing_pain.description': 'Skållar målet för $d eldskada och drar på dig dess vrede.',
  'entities.abilities.siphon_life.description': 'Tar $o hälsa under {duration} s och ger den till dig.',
  'entities.abilities.raise_bone_mage.description': 'Väcker en benmagiker i {duration} s.',
  'entities.abilities.shadowburn.description': 'Sveder en döende fiende för $d skada. Ger 2 Fördärv.',
  'entities.abilities.hex_of_violence.description':
    'Målets nästa {charges} anfall skadar det självt för {damage:1} vart och ger {condemnation} Fördömelse.',
  'entities.abilities.ossuary_mark.description':
    'Lagrar en fjärdedel av skadan du och dina hantlangare gör på målet i {duration} s, upp till {value2}, och brister sedan. Kasta igen när den är redo för att låta den brista i förtid.',
  'entities.abilities.cinderhide.description':
    'Eld sveper in dig i {duration} s: du tar {value%} mindre skada, och angripare i närstrid tar {value:2} eldskada.',
  'entities.abilities.umbral_anchor.description':
    'Lämnar ett ankare i 2 min. Kasta igen inom {maxDistance} m för att återvända till det.',
  'entities.abilities.cruel_pact.description': 'Betala {hpPct%} av din hälsa för {condemnation} Fördömelse.',
  'entities.abilities.reaping_command.description': 'Alla dina hantlangare slår till mot målet på en gång.',
  'entities.abilities.desolation.description':
    'Varannan Storbrand gör din nästa Fördärvsblixt eller ditt nästa Eldregn snabbare. Kan staplas två gånger.',
  'entities.abilities.coven.description': 'Märker upp till 3 fiender runt målet med mindre ögon i {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Offrar din svagaste väckta hantlangare och läker {healPct%} av din hälsa.',
  'entities.abilities.ruinous_brand.description':
    'Brännmärker en fiende i {duration} s. Den drabbas också av en del av dina nästa 3 direkta besvärjelser.',
  'entities.abilities.soulwell.description': 'Reser en brunn som ger din grupp själsstenar i 3 min.',
  'entities.abilities.vicarious_suffering.description':
    'Tar en femtedel av en allierads sår på dig i {duration} s och gör dem till Fördömelse.',
  'entities.abilities.funeral_harvest.description':
    'Fiender som dör under dina anfall lämnar ett Själsfragment, högst ett var 3:e sekund.',
  'entities.abilities.litany_of_guilt.description':
    'I {duration} s gör varje ökning av Fördömelse $d skada på 4 fiender nära ditt öga.',
  'entities.abilities.raise_gravewing.description':
    'Förbrukar 3 Själsfragment på att väcka en gravvinge i {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Gör anspråk på målet i {duration} s. Om det dör får du 3 Fördärv. Det brinner för $o.',
  'entities.abilities.possess_evil_eye.description':
    'I {duration} s ser ditt öga dubbelt så snabbt, och ditt Domslut träffar 20 % hårdare och sedan en gång till för 30 % av skadan.',
  'entities.abilities.unholy_command.description':
    'Dina hantlangare gör {damage%} mer skada och agerar {haste%} snabbare i {duration} s.',
  'entities.abilities.summon_infernal.description': 'En bålkoloss faller från himlen och strider i {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Ger {gain} Fördömelse och 3 Ödestrådar. Ditt nästa Domslut ger tillbaka 30.',
  'entities.abilities.army_of_the_dead.description': 'Väcker en till av varje sorts hantlangare du har i {duration} s.',
  'entities.abilities.metamorphosis.description':
    'Bli en lich i {duration} s: du gör {value%} mer skuggskada, Själslans går rakt igenom och din armé stärks.',
  'entities.abilities.sacrilegious_march.description':
    'Spring {value~} snabbare och förlora {healthDrainPctMax%} av din hälsa varje sekund. Slutar under {disableBelowHpPct%} hälsa eller när du kastar igen.',
  'entities.abilities.curse_of_exhaustion.description': 'Gör målet {mult~} långsammare i {duration} s.',
  'entities.abilities.howl_of_terror.description': 'Fiender inom {radius} m flyr i {duration} s. Skada kan bryta det.',
  'entities.abilities.dark_pact.description':
    'Betala {pct%} av din nuvarande hälsa för en sköld på {pct:2%} av din maximala hälsa i {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'River upp marken: fiender inom {radius} m dras in, tar $d skuggskada och bedövas i {stunSec} s. Bossar tar bara skadan.',
  'entities.abilities.wrath.description': 'Slungar en pil av vild kraft för $d naturskada.',
  'entities.abilities.healing_touch.description': 'Läker en allierad för $d.',
  'entities.abilities.mark_of_the_wild.description': 'Din grupp får {value} % på alla egenskaper i 30 min.',
  'entities.abilities.rejuvenation.description': 'Läker en allierad för $o under {duration} s.',
  'entities.abilities.moonfire.description': 'Bränner målet för $d arkan skada och $o till under {duration} s.',
  'entities.abilities.bear_form.description': 'Bli en björn: långt mer rustning och hälsa, raseri i stället för mana.',
  'entities.abilities.maul.description': 'Ett krossande slag för {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Tvingar målet att anfalla dig.',
  'entities.abilities.moonkin_form.description':
    'Bli månvinge: {value%} mer magiskada och {value2} % mer rustning. För att läka krävs din egen skepnad.',
  'entities.abilities.feral_charge.description':
    'Rusa mot en fiende. En björn låser fast den i {rootDuration} s, en katt gör den {slowMult~} långsammare.',
  'entities.abilities.swiftmend.description':
    'Förbrukar din Föryngring eller Vildblomning på en allierad och läker genast $d.',
  'entities.abilities.thorns.description': 'Törnen skadar den som slår den allierade för $b i 10 min.',
  'entities.abilities.enrage.description':
    'Få {amount} raseri och rasa vidare i {duration} s. Tung tass blir Märgknäckare.',
  'entities.abilities.entangling_roots.description': 'Låser fast målet i {duration} s.',
  'entities.abilities.demoralizing_roar.description': 'Fiender inom {radius} m gör {pct%} mindre skada i {duration} s.',
  'entities.abilities.starfire.description': 'Kallar ned stjärnljus för $d arkan skada.',
  'entities.abilities.cat_form.description': 'Bli en katt: snabbare slag, energi i stället för mana.',
  'entities.abilities.claw.description': 'Ett rapp med klorna för {weaponDamage} plus $d och 1 kombopoäng.',
  'entities.abilities.ferocious_bite.description': 'Ett avslutande bett för $d.',
  'entities.abilities.swipe.description': 'Träffar fiender framför dig inom {radius} m för $d.',
  'entities.abilities.moonseed.description': 'Planterar ett frö av månljus: $d skada och 3 Månflod.',
  'entities.abilities.regrowth.description': 'Läker en allierad för $d och $o till under {duration} s.',
  'entities.abilities.bash.description': 'Bedövar målet i {duration} s.',
  'entities.abilities.rake.description':
    'River målet för $d skada, och det blöder för $o under {duration} s. Ger 1 kombopoäng.',
  'entities.abilities.barkskin.description': 'Ta {value%} mindre skada i {duration} s.',
  'entities.abilities.travel_form.description': 'Bli en snabb hjort, {value~} snabbare. Du kan inte strida.',
  'entities.abilities.prowl.description': 'Smyg dig ur sikte, {value~} långsammare.',
  'entities.abilities.bear_charge.description': 'Rusa mot en fiende och slå omkull den i {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Få tillbaka {pctOfMax%} av din hälsa under {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Tar bort 10 % av målets rustning och hindrar det från att gömma sig i {duration} s.',
  'entities.abilities.overbloom.description':
    'Får all din läkning över tid att slå ut: {burst%} av det som är kvar läks genast, och Föryngring planteras igen.',
  'entities.abilities.insect_swarm.description': 'Insekter sticker för $o naturskada under {duration} s.',
  'entities.abilities.rip.description':
    'Ett avslutande sår som blöder i {baseDuration} s och {perComboDuration} s till för varje kombopoäng: $o skada med fem.',
  'entities.abilities.dash.description': 'Spring {value~} snabbare i {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Få {amount} energi och {value:2%} skada i {duration} s. Rivande tass blir Rödskörd.',
  'entities.abilities.primal_reflexes.description': 'Undvik {value%} oftare i {duration} s.',
  'entities.abilities.skull_bash.description': 'Avbryter målet och låser den magiskolan i {lockout} s.',
  'entities.abilities.pounce.description': 'Hoppa fram ur skuggorna: {duration} s bedövning, 1 kombopoäng.',
  'entities.abilities.hibernate.description': 'Söver ett djur eller en draksläkting i {duration} s.',
  'entities.abilities.challenging_roar.description': 'Alla fiender inom {radius} m anfaller dig.',
  'entities.abilities.hurricane.description':
    'En storm rasar inom {radius} m från en plats i {duration} s och gör $d naturskada varje sekund.',
  'entities.abilities.marrowbreak.description':
    'Knäcker ben för {weaponDamage} plus $d och härdar dig i {duration} s. Ökar Gammalt blod.',
  'entities.abilities.moonlash.description': 'Förbrukar 1 Månflod för $d arkan skada.',
  'entities.abilities.sunlance.description': 'Förbrukar 1 Månflod för $d naturskada på en gång.',
  'entities.abilities.typhoon.description':
    'Blåser fiender inom {radius} m {distance} m bakåt och gör dem {dazeMult~} långsammare i {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'I {duration} s kostar dina slag som björn och katt hälften och träffar {value%} hårdare.',
  'entities.abilities.innervate.description':
    'Få tillbaka $b av din resurs i vågor under {duration} s, i vilken skepnad som helst.',
  'entities.abilities.tranquility.description':
    'Sjung i {duration} s och läk din grupp inom {radius} m för $d varje sekund.',
  'entities.abilities.redharvest.description':
    'Två slitande rapp, vart och ett för {weaponDamage} plus $d, och 2 kombopoäng. Ökar Gammalt blod.',
  'entities.abilities.sport_shoot.description':
    'Håll in för att samla kraft, släpp för att skjuta mot mål. För mycket kraft, och bollen går över.',
  'entities.abilities.sport_pass.description':
    'Rullar en hård passning till den lagkamrat du har som mål, rakt i löpningen.',
  'entities.abilities.sport_dive.description': 'Kasta dig mot siktpunkten. En boll som korsar din väg fastnar hos dig.',
  'entities.abilities.sport_second_wind.description': 'Få fart på benen: spring 50 % snabbare i 4 s.',
  'entities.specs.warrior.arms.description':
    'En tålmodig mästare på tunga vapen som knäcker rustningar och gör slut på de svaga.',
  'entities.specs.warrior.arms.mastery': 'Tvåhandsvapen träffar upp till {masteryTwoHandDmgPct%} hårdare.',
  'entities.specs.warrior.fury.description': 'En storm med ett vapen i var hand, starkare ju längre den rasar.',
  'entities.specs.warrior.fury.mastery': 'Dina vapen svingar upp till {meleeHastePct%} snabbare.',
  'entities.specs.warrior.prot.description': 'En sköld för andra: svår att döda och svår att strunta i.',
  'entities.specs.warrior.prot.mastery':
    'Du får upp till {armorPct%} rustning, {maxHpPct%} hälsa och {threatPct%} hot.',
  'entities.talents.war_row_pursuit.description': 'Varje fiende du dödar ger {onKillSpeedPct%} rörelsefart i 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Din Framrusning låser också fast målet i {duration} s och gör det {mult~} långsammare i {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Under 35 % hälsa får du tillbaka {secondWindPctPerSec%} av din hälsa varje sekund.',
  'entities.talents.war_row_lingering_dread.description':
    'Fiender som ditt Skrämmande rop skrämt tål {fearBreakPct%} av sin hälsa i skada innan skräcken släpper.',
  'entities.talents.war_row_anger_management.description':
    'Dina autoanfall ger {autoRagePct%} mer raseri och dina förmågor {abilityRagePct%} mer.',
  'entities.talents.war_row_blood_offering.description':
    'Dina ställningar kan mer. Stridsställning: kritiska träffar med förmågor gör 15 % mer skada. Bärsärkaställning: dina autoanfall är 5 % snabbare. Försvarsställning: en träff på minst 20 % av din maximala hälsa gör 15 % mindre skada.',
  'entities.talents.war_row_battle_rhythm.description': 'Var tredje förmåga du använder ger 20 % mer raseri.',
  'entities.talents.war_row_bloodbath.description':
    'Varje fiende du dödar ger {bloodbathPct%} kritisk chans och {bloodbathPct%} skada i 8 s, upp till 25 % totalt.',
  'entities.talents.war_row_colossal_might.description':
    'Varje poäng raseri du förbrukar kapar {cdrPerRage} s av nedkylningen på dina stora anfallsförmågor, högst 10 s per 30 s.',
  'entities.specs.paladin.holy.description': 'En helare vars ljus når längst där hoppet är tunnast.',
  'entities.specs.paladin.holy.mastery':
    'Du läker upp till {healPct%} mer, och kritisk läkning lägger till upp till {critDmgHealPct%}.',
  'entities.specs.paladin.protection.description':
    'En väktare som står på helig mark och drar varje slag till sin sköld.',
  'entities.specs.paladin.protection.mastery':
    'Du får upp till {armorPct%} rustning, {maxHpPct%} hälsa och {threatPct%} hot.',
  'entities.specs.paladin.retribution.description':
    'En domare i rustning som samlar Hängivenhet och lägger allt på en flammande dom.',
  'entities.specs.paladin.retribution.mastery':
    'Sista påbudet, Gryningsfall och Vredens hammare får upp till {critPct%} kritisk chans.',
  'entities.talents.pal_r5_steadfast_step.description': 'I {duration} s efter Solsteg kan inget sakta ned dig.',
  'entities.talents.pal_r5_divine_steed.description':
    'Solsteg kallar en springare av ljus som bär dig i {paladinDivineSteed} s, de första 2 s ytterligare {paladinDivineSteedBurstPct%} snabbare.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Solsteg gör även allierade inom {paladinRadiantStride} m snabbare.',
  'entities.talents.pal_r8_enduring_protection.description': 'Trons skydd är redo {cooldownPct%} tidigare.',
  'entities.talents.pal_r8_steady_hands.description':
    'Skada fördröjer inte längre Läkande ljus, och det läker vidare för {paladinSteadyHandsHotPct%} under 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Det Nådens hammare läker skyddar dig också, upp till 10 % av din hälsa.',
  'entities.talents.pal_r11_double_sentence.description': 'Krossande domarklubba har {bonusCharges} laddning till.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Nådens hammare gör målet {mult~} långsammare i {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description': 'Solsteg låser fast fiender inom {radius} m i {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'När en förmåga ger dig Hängivenhet får du 1 till, högst var 6:e sekund.',
  'entities.talents.pal_r14_sacred_reserve.description': 'När din uppstigning tar slut behåller du 5 Hängivenhet.',
  'entities.talents.pal_r14_divine_purpose.description':
    'En förmåga som stärks av uppstigningen har {paladinDivinePurposeChance%} chans att behålla laddningen.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Hämnande vrede är {buffPct%} starkare men {durationFlat} s kortare.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Hämnande vrede låter dig också anfalla och kasta {value~} snabbare.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Hämnande vrede, och den Hängivenhet den ger, är redo {cooldownFlat} s tidigare.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Var 6:e sekund slår eller läker en förmåga som ger Hängivenhet igen för {paladinDawnEcho%} och ger {paladinDawnEchoDevotion} till.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Din sista uppstigningsladdning brister: 150 helig skada på fiender inom 10 m och 150 hälsa till din grupp inom 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Gudomlig uppstigning ger {ascensionChargeBonus} laddningar till.',
  'entities.specs.hunter.beast_mastery.description': 'En ledare för djur som strider som ena halvan av ett par.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Din följeslagare slår upp till {petDmgPct%} hårdare och tar upp till {petDmgSharePct%} av dina sår.',
  'entities.specs.hunter.marksmanship.description':
    'En lugn bågskytt som sparar andan och fokus till det enda skott som räknas.',
  'entities.specs.hunter.marksmanship.mastery':
    'Dina kritiska träffar lägger till upp till {critDmgPhysPct%} av slaget.',
  'entities.specs.hunter.survival.description':
    'En fällmakare som sätter kroken i bytet, rusar in och aldrig låter såret sluta sig.',
  'entities.specs.hunter.survival.mastery': 'Dina vapen svingar upp till {meleeHastePct%} snabbare.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Springarens gestalt börjar med en spurt: 60 % snabbare i 3 s, högst var 20:e sekund.',
  'entities.talents.hun_r5_predators_pace.description':
    'Gifthulling låter dig springa {value~} snabbare i {duration} s, högst en gång per {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Spårbryt har {bonusCharges} laddning till.',
  'entities.talents.hun_r8_receding_shell.description':
    'Kasta Skalhud igen för att avsluta i förtid: halva den återstående tiden dras från nedkylningen.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Vildhjärta läker också din följeslagare för 30 % och tar bort 20 % av skadan ni båda får i 4 s.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Skakande skott och Fjättrande hugg låser fast målet i 2 s, högst var 12:e sekund per fiende.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Frostkäftsfälla låser fast alla fiender inom räckhåll och saktar ned dem längre.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'För varje 75 fokus du lägger på skott ger din nästa förmåga som återställer fokus 20 till.',
  'entities.talents.hun_r14_guise_mastery.description':
    'En ny gestalt är stark i 6 s, högst var 20:e sekund: kärrhöken återställer 50 % mer fokus, mården tar bort 25 % av all skada, springaren springer 50 % snabbare.',
  'entities.talents.hun_r14_trapcraft.description':
    'En fälla som slår igen och låser fast ger 20 fokus och tar 5 s från nedkylningen på Spårbryt.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Du kan strida under Skalhud, men den tar bara bort 40 % av skadan.',
  'entities.talents.hun_r17_pack_rally.description':
    'I strid blir Springarens gestalt Flocksamling: din grupp springer 30 % snabbare och anfaller och kastar 10 % snabbare i 10 s.',
  'entities.talents.hun_r20_overdraw.description':
    'Vart tredje skott är översträckt: det träffar 35 % hårdare, och halva slaget träffar 2 fiender bredvid målet.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Din följeslagare biter allt som dina skott träffar, och vart tredje bett drabbar alla runtom.',
  'entities.talents.hun_r20_chain_reaction.description':
    'En fälla som låser fast märker fiender i 8 s: dina nästa 3 skott på en av dem träffar även de andra för 40 %.',
  'entities.specs.rogue.assassination.description': 'En giftblandare som räknar snitten och låter blodet sköta resten.',
  'entities.specs.rogue.assassination.mastery': 'Dina blödningar och gifter gör upp till {dotDmgPct%} mer skada.',
  'entities.specs.rogue.combat.description': 'En slagskämpe som vinner genom att slå först, sist och oftast.',
  'entities.specs.rogue.combat.mastery': 'Dina autoanfall har upp till {extraAttackPct%} chans att genast slå igen.',
  'entities.specs.rogue.subtlety.description': 'En skugga som samlar Dunkel och inleder varje strid på egna villkor.',
  'entities.specs.rogue.subtlety.mastery':
    'Lurpassarens hugg och Fegt stick får upp till {critPct%} kritisk chans och {dmgPct%} skada.',
  'entities.talents.rog_r5_killers_pace.description':
    'Varje fiende du dödar låter dig springa {onKillSpeedPct%} snabbare i {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Skymningsslöja saktar inte längre ned dig.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Strypsnara kräver inte längre Skymningsslöja, men kostar {costPct%} mer.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Ett dödligt slag lämnar dig med 10 % hälsa, högst en gång per {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'När du bedövar eller bländar en fiende tar du {foulPlayGuard%} mindre skada i 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'När du förbrukar Dunkel kostar allt hälften i 6 s; utan Dunkel ger en öppning från smygande tillbaka {amount} energi.',
  'entities.talents.rog_r14_kill_chain.description':
    'Varje fiende du dödar lämnar {onKillCombo} kombopoäng till nästa.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Vart tredje Elakt hugg, Fegt stick, Rallarsving eller Öppen ådra ger tillbaka {amount} energi.',
  'entities.talents.rog_r17_second_exit.description': 'Varje fiende du dödar gör Röksteg redo.',
  'entities.talents.rog_r20_second_shadow.description':
    'Din skugga upprepar dina avslutande slag för {secondShadowPct%} som skuggskada.',
  'entities.specs.priest.discipline.description': 'En sträng helare vars vrede mot fienden läker de trogna.',
  'entities.specs.priest.discipline.mastery':
    'Din läkning och dina sköldar är upp till {healPct%} starkare, och sköldar håller för upp till {absorbPct%} mer därtill.',
  'entities.specs.priest.holy.description': 'En herde för många som läker hela kören och vakar över en.',
  'entities.specs.priest.holy.mastery':
    'Du läker upp till {healPct%} mer, och din läkning över tid är upp till {hotHealPct%} starkare därtill.',
  'entities.specs.priest.shadow.description':
    'En sångare av sorgesånger som binder de hemsökta och driver in vad de är skyldiga.',
  'entities.specs.priest.shadow.mastery': 'Din skada över tid är upp till {dotDmgPct%} starkare.',
  'entities.talents.pri_r5_sheltering_step.description': 'Skyddspsalm låter också bäraren springa 40 % snabbare i 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Slöjsteg befriar dig från allt som låser fast eller saktar ned och låter dig springa 50 % snabbare i 3 s.',
  'entities.talents.pri_r5_processional_grace.description': 'I 4 s efter Slöjsteg kan du kasta i rörelse.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'En träff på {hpFrac%} av din hälsa reser en sköld på {amountPctMaxHp%}, högst en gång per {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'När din Skyddspsalm är förbrukad är din nästa bön eller Skurande hymn omedelbar.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Den som bryter din Skyddspsalm låses fast i 2 s, högst var 12:e sekund.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Skräckens lovsång är redo {cooldownFlat} s tidigare och låter dig springa {value~} snabbare i {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Efter {n} besvärjelser är nästa gratis.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Sinnesbrott kostar inget och ger dig {amount} mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Läkning från Lära lagar den allierades psalm; överskottet från Körläkning blir en sköld; ekon från din Vaxdocka förlänger dina sorgesånger.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Lära förenar två allierade och läker 70 % i stället för 30 %; eller så håller du två vakor eller binder två Vaxdockor.',
  'entities.talents.pri_r17_second_verse.description':
    'Skurande barmhärtighet, Körläkning, Gloriautbrott och ekon från din Vaxdocka upprepar 40 % efter 2 s.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'En förbrukad psalm läker bäraren för 40 %, en vaka läker också 3 allierade intill, och en full tiondedjävul är en och en halv gång så stark.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Var tredje bön lämnar en välsignelse i {window} s: under {belowFrac%} hälsa läker den bäraren för {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'En stormkallare som samlar Åska och låter den bryta lös i ett enda slag.',
  'entities.specs.shaman.elemental.mastery':
    'Dina besvärjelser träffar upp till {spellDmgPct%} hårdare, och kritiska lägger till upp till {critDmgSpellPct%} av sin skada.',
  'entities.specs.shaman.enhancement.description': 'En kämpe vars vapen besvarar vart tredje slag med en besvärjelse.',
  'entities.specs.shaman.enhancement.mastery':
    'Dina vapen svingar upp till {meleeHastePct%} snabbare, och Ljusbåge kostar upp till {costPct%} mindre.',
  'entities.specs.shaman.restoration.description':
    'En helare som låter läkedom samlas som vatten och bryter dammen i nödens stund.',
  'entities.specs.shaman.restoration.mastery':
    'Du läker upp till {healPct%} mer och får tillbaka mana upp till {manaRegenPct%} snabbare.',
  'entities.talents.sha_r5_wolfstep.description':
    'Blixtsköld och Spökvarg befriar dig från allt som låser fast eller saktar ned.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Blixtsköld och Spökvarg kommer med en vindby: 60 % snabbare i 3 s, högst var 20:e sekund.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Efter en stöt kan du kasta i rörelse i {duration} s, högst en gång per {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Varje gnista från din Blixtsköld läker dig för {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Efter en träff på {hpFrac%} av din hälsa tar du {value%} mindre skada i {duration} s, högst en gång per {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Frostsmäll låser också fast målet i {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Jordstöt tystar också målet i {duration} s.',
  'entities.talents.sha_r14_flow_state.description': 'För varje 120 mana du förbrukar är din nästa besvärjelse gratis.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Vapnets ande växer: Bålvapen ger mer Åska, Stormhjärtat vapen ekar högre, Stenbundet vapen skyddar bättre, Livskällans vapen lagrar mer.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Förfädernas hugg förnyar en gnista i Blixtsköld och ger 10 mana, högst var 6:e sekund; andra får {amount} mana med varje gnista.',
  'entities.talents.sha_r17_storm_recall.description':
    'Var fjärde Ljusbåge, Förfädernas hugg eller Läkande vatten gör Släpp lös vapnet redo.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Det du släpper lös lämnar något kvar: 2 Åska, 1 steg Takt eller en fjärdedel av din Läkande ström.',
  'entities.talents.sha_r20_echoing_elements.description':
    'En åsksmäll, en utlöst Läkande ström eller besvärjelsen efter Stormord upprepas för 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'Vapnets ande agerar på egen hand: Bålvapen gör en Ljusbåge redo, Stormhjärtat vapen träffar 2 fiender till, Stenbundet vapen skyddar dig, Livskällans vapen läker en allierad till.',
  'entities.specs.mage.fire.description':
    'En mästare på lågor som kedjar kritiska träffar till förödande utbrott. Snabb, aggressiv och bra på att sätta eld på många fiender.',
  'entities.specs.mage.fire.mastery':
    'Du får upp till {crit%} kritisk chans, och dina kritiska eldbesvärjelser bränner målet för upp till {ignitionPct%} mer av skadan.',
  'entities.specs.mage.frost.description':
    'En magiker som styr slagfältet med is, kyla och frost. Samlar isens kraft och krossar fiender med precisa anfall.',
  'entities.specs.mage.frost.mastery':
    'Du får upp till {spellDmgPct%} magiskada och upp till {critVsRooted%} kritisk chans mot fastlåsta och frusna fiender.',
  'entities.specs.mage.arcane.description':
    'En magiker som böjer tid och eter för att skydda allierade. Förutser sår, upprepar läkning och vrider tillbaka skada innan det är för sent.',
  'entities.specs.mage.arcane.mastery':
    'Du har upp till {manaPct%} mer mana och får tillbaka den upp till {manaRegenPct%} snabbare.',
  'entities.talents.mag_r5_twin_flicker.description': 'Flimmersteg har {bonusCharges} laddning till.',
  'entities.talents.mag_r5_dartstride.description':
    'Du kan använda Flimmersteg mitt i ett kast, och kastet fortsätter.',
  'entities.talents.mag_r8_warded.description':
    'Så länge en av dina barriärer håller tar du {barrierDrPct%} mindre skada.',
  'entities.talents.mag_r8_temporal_rift.description': 'Dina barriärer befriar dig också när du är fastlåst.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'En träff på {hpFrac%} av din hälsa gör Isbojor redo och låter dig springa {value~} snabbare i {duration} s, högst en gång per {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description': 'Förhäxa är omedelbar men har {cooldownFlat} s nedkylning.',
  'entities.talents.mag_r11_rime_ambush.description': 'Isbojor har {bonusCharges} laddning till.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Varje tiondel av din mana som du förbrukar tar {manaDefCdrPer10} s från dina försvars nedkylning, högst 10 s per 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Frost efter eld, eller eld efter frost, låter dig göra 15 % mer skada i 8 s, högst var 30:e sekund.',
  'entities.specs.warlock.affliction.description':
    'En domare över de fördömda som lever på deras gärningar och avkunnar Domslut.',
  'entities.specs.warlock.affliction.mastery': 'Din skada över tid är upp till {dotDmgPct%} starkare.',
  'entities.specs.warlock.demonology.description': 'En mästare över de döda som betalar för en armé med själar.',
  'entities.specs.warlock.demonology.mastery':
    'Dina hantlangare slår upp till {petDmgPct%} hårdare och tar upp till {petDmgSharePct%} av dina sår.',
  'entities.specs.warlock.destruction.description':
    'En världsbrännare som samlar Fördärv till blixtar som avgör strider.',
  'entities.specs.warlock.destruction.mastery':
    'Dina kritiska besvärjelser lägger till upp till {critDmgSpellPct%} av sin skada.',
  'entities.talents.wlk_r5_bane.description':
    'Varannan förbannelse eller vartannat Brännoffer gör din nästa Dunkelpil omedelbar.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Blodspris låter dig springa {warlockBlacktideSpeedPct%} snabbare i 4 s, högst var 12:e sekund.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Avgrundens munkavle är redo {cooldownFlat} s tidigare och tystar i {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Krypande röta, Plågans förbannelse och Brännoffer gör målet 10 % långsammare var, upp till 30 %; nästa låser fast det i 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Blodspris ger {dmgPct%} mer mana, och din Själsbrunn ger varje allierad en sköld på {warlockSoulwellWardPct%} hälsa.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Demonhud tar också bort {warlockFiendhideMagicDrPct%} av magisk skada.',
  'entities.talents.wlk_r14_amplify_curse.description': 'Blodspris låter dig kasta {value~} snabbare i {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'När du stått stilla i 1 s träffar dina besvärjelser {warlockAshenFocus%} hårdare, och skada fördröjer dem inte längre.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'En fiende som dör i förtid under dina förbannelser betalar tillbaka dem: nästa en eller två är gratis.',
  'entities.talents.wlk_r17_death_coil.description': 'Dränera liv tar {dmgPct%} mer, och du kan gå medan du dränerar.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Kasta samma blixt eller pil igen inom 6 s, så slår den en gång till för 50 %, högst var 20:e sekund.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Ett avbrott stoppar inte längre ditt kast, högst var 20:e sekund.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Var tredje förbannelse eller vart tredje Brännoffer väcker en storm: du kastar {value~} snabbare i {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Dina blixtar och pilar träffar fiender under dina förbannelser {dmgPctVsDotted%} hårdare.',
  'entities.specs.druid.balance.description': 'Ett månens barn som sår Månflod och skördar den i ljus.',
  'entities.specs.druid.balance.mastery':
    'Du kastar upp till {spellHastePct%} snabbare, och dina besvärjelser träffar upp till {spellDmgPct%} hårdare.',
  'entities.specs.druid.feral.description': 'Ett djur bland djur: en mur som björn, en kniv som katt.',
  'entities.specs.druid.feral.mastery':
    'Du får upp till {maxHpPct%} hälsa, och dina klor river upp till {meleeDmgPct%} hårdare.',
  'entities.specs.druid.restoration.description':
    'En trädgårdsmästare för de levande som planterar läkning i tid och skördar den i nöd.',
  'entities.specs.druid.restoration.mastery': 'Din läkning över tid är upp till {hotHealPct%} starkare.',
  'entities.talents.dru_r5_wildshift.description':
    'Att byta skepnad befriar dig från allt som låser fast eller saktar ned.',
  'entities.talents.dru_r5_loping_stride.description':
    'Att byta skepnad låter dig springa 40 % snabbare i 3 s, högst var 15:e sekund.',
  'entities.talents.dru_r5_skylark.description': 'Du kan kasta Törnpil i rörelse, men den kostar {costPct%} mer.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'En träff på {hpFrac%} av din hälsa gör din nästa Grön läkedom, Vildblomning eller Gripande rötter omedelbar, högst en gång per {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Att bli björn läker dig för {amountPctMaxHp%}, högst en gång per {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Gripande rötter är omedelbar men har {cooldownFlat} s nedkylning.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Drämma till är gratis och redo {cooldownFlat} s tidigare.',
  'entities.talents.dru_r11_briar_ambush.description': 'Du får {critVsRooted%} kritisk chans mot fastlåsta fiender.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Månpiska och Sollans ger tillbaka 6 % av din mana; utan Månflod ger var tredje Törnpil eller Månbränna {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Vart fjärde slag som björn eller katt läker dig för {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'En Föryngring som löper ut läker {amountPctMaxHp%} till på slutet, och Överblomning planterar den på alla den läker.',
  'entities.talents.dru_r20_natures_fury.description':
    'Som månvinge ger du din grupp {moonwingPartyCritPct%} kritisk magichans; som djur växer Gammalt blod snabbare; Överblomning ökar Grönska.',
  'entities.talents.dru_r20_wild_apex.description':
    'När du blir björn, katt eller månvinge gör du {value%} mer skada i {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'Var tredje Törnpil, Stjärnfallslans, Grön läkedom eller Vildblomning gör nästa omedelbar.',
};
