import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Opře celou tvou váhu do příštího úderu: {weaponDamage} plus $d a vyšší hrozba.',
  'entities.abilities.battle_shout.description': 'Řev, který dá tvé družině na 30 min o {value} % víc síly útoku.',
  'entities.abilities.battle_stance.description': 'Vyvážený postoj, ve kterém získáváš o 10 % víc zuřivosti.',
  'entities.abilities.overpower.description': 'Rána, které se nelze vyhnout, za {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Příští Mrzačící úder do {duration} s je o {value%} silnější. Vrství se dvakrát.',
  'entities.abilities.charge.description': 'Vyraz na nepřítele, omrač ho na {duration} s a získej 9 zuřivosti.',
  'entities.abilities.hamstring.description':
    'Nízký sek za {weaponDamage} plus $d, který cíl na {duration} s zpomalí o {mult~}.',
  'entities.abilities.taunt.description': 'Donutí cíl útočit na tebe.',
  'entities.abilities.slam.description': 'Těžký rozmach za {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Tvé schopnosti stojí o 10 % méně zuřivosti.',
  'entities.abilities.seasoned_soldier.description':
    'Tvé automatické útoky obouručními zbraněmi jsou o 15 % silnější; co přidá síla útoku, se nepočítá.',
  'entities.abilities.sudden_death.description':
    'Tvé zásahy mají šanci 10 %, že Předčasný hrob bude na 10 s zdarma a na cíl s jakýmkoli zdravím.',
  'entities.abilities.mortal_strike.description':
    'Krutá rána za {weaponDamage} plus $d. Cíl dostává {duration} s o {value%} méně léčení.',
  'entities.abilities.enrage_passive.description':
    'Při běsnění způsobuješ o 7 % víc poškození a útočíš o 25 % rychleji.',
  'entities.abilities.diabolical_twinstrike.description': 'Dvojúder má šanci 20 %, že nespotřebuje nabití.',
  'entities.abilities.cleaving_blows.description': 'Rudá žeň vrátí jedno nabití schopnosti Dvojúder.',
  'entities.abilities.berserker_stance.description':
    'Bezhlavý postoj: tvé kritické zásahy jsou o 3 % častější a o 3 % silnější.',
  'entities.abilities.bloodthirst.description':
    'Hladová rána za {weaponDamage} plus $d. Vyléčí ti {pct%} zdraví, dá {amount} zuřivosti a se šancí {chance%} vyvolá běsnění.',
  'entities.abilities.thunder_clap.description':
    'Otřese zemí: $d poškození nepřátelům do {radius} m a jejich údery trvají {duration} s o {mult~} déle.',
  'entities.abilities.sunder_armor.description':
    'Strhne cíli na 30 s $d % zbroje a vyvolá velkou hrozbu. Vrství se, nejvýš {maxStacks}×.',
  'entities.abilities.shield_slam.description': 'Udeří štítem za $d poškození a dá {amount} zuřivosti.',
  'entities.abilities.defensive_stance.description':
    'Obezřetný postoj: budíš o 30 % větší hrozbu a způsobuješ i dostáváš o {value~} méně poškození.',
  'entities.abilities.bloodrage.description': 'Zaplať {pct%} zdraví a získej {amount} zuřivosti.',
  'entities.abilities.stormthrow.description': 'Vrhne zbraň za $d poškození.',
  'entities.abilities.raging_gale.description':
    'Udeří dvakrát, pokaždé za {weaponDamage} plus $d, a dá {amount} zuřivosti.',
  'entities.abilities.revenge.description':
    'Oplatí to nepřátelům před tebou do {radius} m za $d. Úhyb, vykrytí nebo blok ji může dát zdarma.',
  'entities.abilities.raised_guard.description': 'Na {duration} s utrpíš o {value%} méně fyzického poškození.',
  'entities.abilities.pummel.description': 'Přeruší cíl a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.deep_wounds.description': 'Kritické zásahy způsobí krvácení za 20 % svého poškození během 6 s.',
  'entities.abilities.whirlwind.description': 'Zasáhne všechny nepřátele do {radius} m za $d.',
  'entities.abilities.red_harvest.description':
    'Tři divoké rány, každá za {weaponDamage} plus $d, po kterých {duration} s běsníš.',
  'entities.abilities.furious_mending.description': 'Během {duration} s si obnovíš {pct%} zdraví.',
  'entities.abilities.last_stand.description': 'Na {duration} s máš o {value} % víc zdraví.',
  'entities.abilities.berserker_rage.description': 'Setřes strach i omráčení a na {duration} s propadni běsnění.',
  'entities.abilities.execute.description': 'Dorazí zraněného nepřítele za $d poškození.',
  'entities.abilities.execute.specNote_fury': 'Dá ti {amount} zuřivosti.',
  'entities.abilities.breachmaker.description':
    'Prorazí cíli kryt za {weaponDamage} plus $d. Na {duration} s od tebe utrpí o {value%} víc poškození.',
  'entities.abilities.demoralizing_shout.description':
    'Nepřátelé do {radius} m způsobují {duration} s o {pct%} méně poškození.',
  'entities.abilities.defiant_bellow.description': 'Všichni nepřátelé do {radius} m útočí na tebe.',
  'entities.abilities.heroic_leap.description': 'Skoč na zvolené místo a zasáhni tam nepřátele za $d.',
  'entities.abilities.razor_howl.description': 'Vytí, které pořeže nepřátele do {radius} m za $d a zpomalí je.',
  'entities.abilities.cleave.description': 'Sekne nepřátele před tebou do {radius} m za $d.',
  'entities.abilities.iron_resolve.description':
    'Spotřebuje 20 až 40 zuřivosti na štít. Za každý bod pohltí {mult} poškození, vydrží {duration} s.',
  'entities.abilities.faultline.description': 'Rozlomí zem před tebou: $d poškození a omráčení na {stunSec} s.',
  'entities.abilities.intimidating_shout.description': 'Nepřátelé do {radius} m na {duration} s prchají.',
  'entities.abilities.emboldening_roar.description':
    'Počet tvých příštích útoků, které budou do {duration} s kritické: {charges}. Kritický bude i příští útok každého spojence do {radius} m.',
  'entities.abilities.shield_wall.description': 'Na {duration} s utrpíš o {value%} méně poškození.',
  'entities.abilities.reckless_vow.description':
    'Na {duration} s způsobuješ o {value%} a dostáváš o {value:2%} víc poškození.',
  'entities.abilities.red_banner.description':
    'Zaraz prapor do země: spojenci do {radius} m způsobují {duration} s o {allyBuffPct%} víc poškození.',
  'entities.abilities.sweeping_strikes.description': 'Na {duration} s zasahují tvé údery i druhého nepřítele.',
  'entities.abilities.rallying_cry.description': 'Tvá družina má na {duration} s o {pct%} víc zdraví.',
  'entities.abilities.intervene.description':
    'Přispěchej ke spojenci a dej mu na {duration} s štít, který pohltí $d poškození.',
  'entities.abilities.die_by_sword.description':
    'Na {duration} s utrpíš o {value%} méně poškození a uhýbáš o {value:2%} častěji.',
  'entities.abilities.victory_rush.description':
    'Po zabití: rána za {weaponDamage} plus $d, která ti vyléčí {pct%} zdraví.',
  'entities.abilities.piercing_howl.description': 'Na {duration} s zpomalí nepřátele do {radius} m o {mult~}.',
  'entities.abilities.storm_bolt.description': 'Mrští tvou zbraní: $d poškození a omráčení na {duration} s.',
  'entities.abilities.recklessness.description':
    'Na {duration} s získáváš o {value%} víc zuřivosti a máš o {value:2%} vyšší kritickou šanci.',
  'entities.abilities.avatar.description':
    'Vyprosti se ze všeho kromě sevření bosse a na {duration} s způsobuj o {value%} víc poškození.',
  'entities.abilities.bladestorm.description':
    'Po {duration} s každou sekundu zasáhne všechny nepřátele do {radius} m za $d.',
  'entities.abilities.sanguine_aura.description':
    'Ty i spojenci bojující zblízka získáte na {duration} s {attackSpeedMult~} rychlosti útoku a poškození.',
  'entities.abilities.seal_of_righteousness.description': 'Už se nevyučuje.',
  'entities.abilities.devotion_aura.description': 'Už se nevyučuje.',
  'entities.abilities.blessing_of_might.description': 'Už se nevyučuje.',
  'entities.abilities.crusader_strike.description': 'Už se nevyučuje.',
  'entities.abilities.exorcism.description': 'Už se nevyučuje.',
  'entities.abilities.rebuke.description': 'Už se nevyučuje.',
  'entities.abilities.holy_taunt.description': 'Už se nevyučuje.',
  'entities.abilities.holy_shock.description': 'Už se nevyučuje.',
  'entities.abilities.flash_of_light.description': 'Už se nevyučuje.',
  'entities.abilities.sacred_bulwark.description': 'Už se nevyučuje.',
  'entities.abilities.holy_light.description': 'Vyléčí spojenci $d zdraví.',
  'entities.abilities.divine_ascension.description':
    'Spotřebuje 20 oddanosti a povznese tě až na 45 s. Každá označená schopnost pak za jedno nabití Povznesení získá účinek navíc.',
  'entities.abilities.divine_ascension.specNote_none':
    'Dokud si nezvolíš specializaci, sbírají oddanost rány tvé zbraně a nabití mění v svaté poškození navíc.',
  'entities.abilities.hammer_of_justice.description': 'Omráčí cíl na {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Vrhne kladivo světla za $d svatého poškození. Obnoví {restoreMana} many a {selfHealDamageFrac%} poškození ti vrátí jako zdraví.',
  'entities.abilities.devotion_ward.description':
    'Tvá družina utrpí o {value%} méně poškození, dokud žiješ nebo nezvolíš jinou auru.',
  'entities.abilities.solar_step.description': 'Setřes zpomalení a {duration} s běhej o {value~} rychleji.',
  'entities.abilities.dawn_devotion.description': 'Tvá družina získá na 30 min $b síly útoku.',
  'entities.abilities.sacred_form.description':
    'Léčíš o {value%} víc, kritická šance stoupne o {value2%} a hrozba klesne o {value3%}. Dalším sesláním skončí.',
  'entities.abilities.vowkeeper_strike.description': 'Přísežná rána za {weaponDamage} plus $d. Dá 1 oddanost.',
  'entities.abilities.righteous_fury.description': 'Budíš o 30 % větší hrozbu.',
  'entities.abilities.consecration.description':
    'Na {duration} s posvětí zem do {radius} m. Nepřátele na ní pálí každou sekundu za $d svatého poškození. První zásah dá 1 oddanost.',
  'entities.abilities.recall_the_fallen.description': 'Vrátí padlému členu družiny život a {hpFrac%} zdraví a many.',
  'entities.abilities.divine_protection.description': 'Na {duration} s tě kryje štít za {pct%} tvého zdraví.',
  'entities.abilities.sacred_challenge.description': 'Donutí cíl útočit na tebe.',
  'entities.abilities.retribution_aura.description':
    'Kdo zblízka udeří člena tvé družiny, utrpí $b svatého poškození. O tolik víc způsobují i její údery. Trvá do tvé smrti nebo volby jiné aury.',
  'entities.abilities.bastion_rite.description':
    'Na {duration} s utrpíš o {value%} méně poškození a získáš {value%} zbroje.',
  'entities.abilities.grace_devotion.description':
    'Tvá družina po 30 min získává $b many každých 5 s a platí za kouzla o {value2%} méně.',
  'entities.abilities.lay_on_hands.description': 'Vyléčí spojence za $d % tvého maximálního zdraví.',
  'entities.abilities.mercy_lance.description':
    'Vyléčí spojenci $d zdraví, nebo probodne nepřítele za {secondAmount} svatého poškození.',
  'entities.abilities.final_edict.description': 'Rozsudek vepsaný ocelí: {weaponDamage} plus $d. Dá 1 oddanost.',
  'entities.abilities.solar_invocation.description':
    'Přivolá slunce: vyléčí spojenci $d zdraví, nebo spálí nepřítele za {secondAmount} svatého poškození.',
  'entities.abilities.faithforged_guard.description':
    'Do {duration} s zadrží z příští rány proti tobě až $b poškození a vrátí je útočníkovi jako svaté.',
  'entities.abilities.radiant_devotion.description': 'Tvá družina získá na 30 min $b síly kouzel.',
  'entities.abilities.life_covenant.description': 'Příští smrtící rána do {duration} s nechá spojenci {value%} zdraví.',
  'entities.abilities.sunward_disc.description':
    'Mrští tvým štítem za $d svatého poškození. Odrazí se na další nepřátele ({jumps}), na každého za {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Přeruší cíl a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.bastion_sweep.description':
    'Smete štítem nepřátele před tebou do {radius} m za $d svatého poškození.',
  'entities.abilities.guardian_covenant.description': 'Ty i spojenec utrpíte {duration} s o {value%} méně poškození.',
  'entities.abilities.dawnfall.description': 'Na nepřátele do {radius} m dopadne světlo za $d. Dá 1 oddanost.',
  'entities.abilities.dawns_embrace.description': 'Velká modlitba, která spojenci vyléčí $d zdraví.',
  'entities.abilities.holy_shield.description':
    'Na {duration} s blokuješ o {value%} častěji a kryje tě štít za $d % tvého zdraví. Nepřátelé kolem se obrátí proti tobě.',
  'entities.abilities.valkyrs_calling.description':
    'Vzlétni k nepříteli, mimo dosah všeho zlého, a dopadni na nepřátele do {radius} m za $d svatého poškození.',
  'entities.abilities.avenging_wrath.description':
    'Získej {amount} oddanosti a {duration} s způsobuj i léč o {value%} víc.',
  'entities.abilities.radiant_chorus.description': 'Vyléčí tvé družině do {radius} m $d zdraví.',
  'entities.abilities.oath_chain.description':
    'Přitáhne k tobě nepřítele a na {slowDuration} s ho zpomalí o {slowMult~}.',
  'entities.abilities.hammer_of_wrath.description':
    'Mrští kladivo po zraněném nepříteli za $d svatého poškození. Dokud trvá Božské povznesení nebo Mstivý hněv, poslouží kterýkoli nepřítel.',
  'entities.abilities.beacon_of_light.description': 'Označí spojence. Část tvého léčení ostatních dostane i on.',
  'entities.abilities.sun_gods_verdict.description':
    'Na {duration} s označí nepřítele. Třetí zásah, ať je to Poslední výnos, nebo Pád úsvitu, vykoná rozsudek: Poslední výnos za {singleTargetMin} až {singleTargetMax} poškození, Pád úsvitu za {areaMin} až {areaMax} do {areaRadius} m a s omráčením na {stunDuration} s.',
  'entities.abilities.aegis_first_dawn.description':
    'Drží {duration} s kopuli o poloměru {radius} m. Spojenci uvnitř utrpí o {damageReduction%} méně poškození a každou sekundu se vyléčí o {tickMin} až {tickMax}. Vydrží-li do konce, vyléčí dalších $d a na {speedDuration} s je zrychlí o {speedMult~}.',
  'entities.abilities.veilbound_march.description':
    'Na {duration} s jsi bez těla: o {speedMult~} rychleji, s {armorPct} % zbroje navíc a nic tě nezadrží. Nepřátelé, kterými projdeš, nesou znamení, hoří a na konci pochodu je zasáhne výbuch.',
  'entities.abilities.aura_mastery.description': 'Na {duration} s působí tvé aury oddanosti dvojnásob.',
  'entities.abilities.mend_pet.description': 'Už se nevyučuje.',
  'entities.abilities.wyvern_sting.description': 'Už se nevyučuje.',
  'entities.abilities.raptor_strike.description':
    'Rychlý sek za {weaponDamage} plus $d. Při zásahu obnoví 15 soustředění.',
  'entities.abilities.raptor_strike.specNote_survival': 'Přidá také Lovecký spád.',
  'entities.abilities.trueshot_aura.description': 'Tvá družina získá na 30 min $b síly útoku.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Přijmi bystrost motáka: o $b víc síly útoku. Vždy jen jedna podoba.',
  'entities.abilities.serpent_sting.description': 'Osten, jehož jed způsobí $o poškození během {duration} s.',
  'entities.abilities.trailbreak.description': 'Odskoč {distance} m dozadu.',
  'entities.abilities.arcane_shot.description': 'Střela za $d tajemného poškození.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Přijmi mrštnost kuny: uhýbáš o {value%} častěji. Vždy jen jedna podoba.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Přijmi krok běžce: běháš o {value~} rychleji. Vždy jen jedna podoba.',
  'entities.abilities.pack_command.description':
    'Tvá šelma udeří cíl za $d poškození. Zásah obnoví {focus} soustředění a přidá Dravost smečky; každá vrstva šelmu posílí o 10 %. Při 3 se povel změní na Vypustit bestii.',
  'entities.abilities.measured_shot.description': 'Klidná střela za $d, která dá {amount} soustředění.',
  'entities.abilities.hunting_momentum.description':
    'Párací úder přidá na 8 s Spád, nejvýš 3. Při 3 je tvá příští rána zbraní silnější.',
  'entities.abilities.fieldcraft_reentry.description':
    'Po odskoku Proražená stezka spotřebuje tvůj příští úder do 12 s Spád a způsobí víc poškození.',
  'entities.abilities.bloodhook.description':
    'Zahákni nepřítele a vrhni se k němu. Krvácí za $d během {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Během {duration} s si obnovíš {pct%} zdraví.',
  'entities.abilities.concussive_shot.description': 'Na {duration} s zpomalí cíl o {mult~}.',
  'entities.abilities.shellskin.description': 'Na {duration} s utrpíš o {value%} méně poškození. Nemůžeš útočit.',
  'entities.abilities.counter_shot.description': 'Přeruší cíl a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.tame_beast.description':
    'Získej důvěru šelmy nejvýš tvé úrovně, která není elitní. Vždy jen jeden společník.',
  'entities.abilities.dismiss_pet.description': 'Pošle tvého společníka zpět do divočiny.',
  'entities.abilities.revive_pet.description':
    'Během {duration} s vyléčí tvému společníkovi $o zdraví, nebo ho vrátí s 35 % zdraví.',
  'entities.abilities.wing_clip.description':
    'Sek za {weaponDamage} plus $d, který cíl na {duration} s zpomalí o {mult~}.',
  'entities.abilities.bestial_wrath.description':
    'Na {duration} s způsobuje tvá šelma o {value%} víc poškození, ty o {value:2%}. Vypustit bestii je v té době o 50 % silnější.',
  'entities.abilities.cold_focus.description':
    'Získej {amount} soustředění. Tvé příští 3 střely stojí polovinu a jsou o 20 % silnější.',
  'entities.abilities.mongoose_bite.description': 'Rozerve ránu za {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Na zvolené místo {duration} s prší šípy. Dvakrát za sekundu způsobí nepřátelům do {radius} m $d poškození.',
  'entities.abilities.frostjaw_trap.description':
    'Nastraží past pod cíl, nebo k tvým nohám. Prvního nepřítele na {rootDuration} s znehybní a všechny do {radius} m na {slowDuration} s zpomalí o {slowMult~}.',
  'entities.abilities.aimed_shot.description': 'Dlouhý, smrtící nátah za $d poškození.',
  'entities.abilities.shrapnel_charge.description':
    'Vybuchne na cíli za $d poškození. Nepřátelé do {radius} m utrpí {splashMin} až {splashMax} a krvácejí za {spreadTotal} během {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Během {duration} s vypustí šípy ({ticks}), každý za $d poškození. Při střelbě se můžeš hýbat.',
  'entities.abilities.stampede.description':
    'K lovu se na {duration} s přidají divoké šelmy ({beasts}), každá udeří za $d jednou za {attackInterval} s. Až zmizí, každý Povel smečce je může přivolat dřív.',
  'entities.abilities.bloodtrail_assault.description':
    'Na {duration} s se tvé háky šíří a tvá šelma se přidá ke každému kousnutí.',
  'entities.abilities.unleash_beast.description':
    'Spotřebuje Dravost smečky: tvá šelma udeří za $d, nepřátele do {radius} m zasáhne za {secondAmount} (kromě cíle všechny o {secondaryClapMult~} víc) a na {frenzyDuration} s se rozběsní: je o 25 % silnější a o 35 % rychlejší a Krutá střela zasáhne i 2 nepřátele vedle cíle.',
  'entities.abilities.startle_shot.description': 'Na {duration} s přimrazí cíl na místě. Zranění to ukončí.',
  'entities.abilities.deterrence.description': 'Na {duration} s uhýbáš o {value%} častěji.',
  'entities.abilities.multi_shot.description':
    'Vějíř šípů zasáhne nepřátele do {radius} m od zvoleného místa za $d poškození.',
  'entities.abilities.frost_trap.description':
    'Nastraží k tvým nohám past. Prvního nepřítele, který se jí dotkne, zmrazí na {duration} s.',
  'entities.abilities.aspect_of_the_wild.description':
    'Spojenci do {radius} m získají na 5 min {amount} síly útoku a útočí o {mult~} rychleji.',
  'entities.abilities.pack_rally.description':
    'Zapne se Podoba běžce a spojenci do {radius} m {duration:2} s běhají o {value~} rychleji a útočí i sesílají o 10 % rychleji.',
  'entities.abilities.sinister_strike.description': 'Rychlý sek za {weaponDamage} plus $d. Dá 1 bod komba.',
  'entities.abilities.sinister_strike.specNote_combat': 'Za Bodu varu se změní na Pořádnou facku.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Přidá vrstvu Jedového rituálu.',
  'entities.abilities.eviscerate.description': 'Dokončovací rána za $d.',
  'entities.abilities.eviscerate.specNote_combat':
    'Se 4 a více body komba spustí na 8 s Bod varu a po tu dobu se změní na Zhasnout světla.',
  'entities.abilities.eviscerate.specNote_assassination': 'Při 6 vrstvách Jedového rituálu se změní na Jedodráp.',
  'entities.abilities.garrote.description':
    'Přetáhne drát přes hrdlo: $d poškození a dalších $o během {duration} s. Dá 1 bod komba.',
  'entities.abilities.garrote.specNote_subtlety': 'Z plížení přidá Šero.',
  'entities.abilities.stealth.description':
    'Splyň se stíny, o {value~} pomaleji. Útok nebo zranění tě prozradí. Dalším sesláním vystoupíš.',
  'entities.abilities.stealth.specNote_subtlety':
    'Útoky z plížení přidávají Šero; při 3 je další zdarma a plížení nepotřebuje.',
  'entities.abilities.backstab.description': 'Bodne zezadu za {weaponDamage} plus $d. Dá 1 bod komba.',
  'entities.abilities.backstab.specNote_assassination': 'Přidá vrstvu Jedového rituálu.',
  'entities.abilities.ambush.description': 'Vrhne se na cíl zezadu za {weaponDamage} plus $d. Dá 1 bod komba.',
  'entities.abilities.ambush.specNote_subtlety': 'Z plížení přidá Šero. Při 3 Šera funguje z kterékoli strany.',
  'entities.abilities.gouge.description':
    'Píchnutí za $d poškození, které na {duration} s oslepí bolestí a dá 1 bod komba. Zranění to ukončí.',
  'entities.abilities.kick.description': 'Přeruší cíl a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.evasion.description': 'Na {duration} s uhýbáš o {value%} častěji.',
  'entities.abilities.kidney_shot.description':
    'Dokončovací rána, která omráčí na {base} s a za každý bod komba o {perCombo} s déle.',
  'entities.abilities.cheap_shot.description': 'Z plížení: omráčí na {duration} s a dá 2 body komba.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Z plížení přidá Šero.',
  'entities.abilities.slice_and_dice.description':
    'Dokončovací tah: {basedur} s útočíš o {mult~} rychleji, za každý bod komba o {perCombo} s déle.',
  'entities.abilities.sprint.description': 'Na {duration} s běháš o {value~} rychleji.',
  'entities.abilities.sap.description': 'Na {duration} s pošle nic netušícího nepřítele do mdlob. Zranění ho probudí.',
  'entities.abilities.crippling_poison.description': 'Potře tvé zbraně na 30 min: zásahy mohou na 8 s zpomalit o 40 %.',
  'entities.abilities.venom_dart.description': 'Otrávená šipka za $d a 1 bod komba.',
  'entities.abilities.venom_dart.specNote_assassination': 'Přidá vrstvu Jedového rituálu.',
  'entities.abilities.expose_armor.description':
    'Dokončovací tah, který na 30 s strhne cíli 2 % zbroje za každý bod komba, nejvýš $d %.',
  'entities.abilities.rupture.description':
    'Dokončovací rána, která krvácí {baseDuration} s a za každý bod komba o {perComboDuration} s déle: s pěti $o poškození.',
  'entities.abilities.instant_poison.description': 'Potře tvé zbraně na 30 min, každý zásah přidá $d poškození.',
  'entities.abilities.deadly_poison.description':
    'Potře tvé zbraně na 30 min ještě horším svinstvem, každý zásah přidá $d poškození.',
  'entities.abilities.vanish.description': 'Zmiz až na {duration} s do plížení, i uprostřed boje.',
  'entities.abilities.adrenaline_rush.description': 'Na {duration} s se energie vrací dvakrát rychleji.',
  'entities.abilities.blind.description': 'Oslepí cíl na {duration} s. Zranění to ukončí.',
  'entities.abilities.cold_blood.description': 'Tvůj příští útok do {duration} s je kritický.',
  'entities.abilities.blade_flurry.description':
    'Na {duration} s útočíš o {value~} rychleji a zasahuješ i druhého nepřítele.',
  'entities.abilities.hemorrhage.description':
    'Sek za {weaponDamage} plus $d a 1 bod komba. Cíl {duration} s krvácí o {value%} víc.',
  'entities.abilities.smoke_screen.description':
    'Na {duration} s uhýbáš o {value%} častěji; nepřátelé kolem jsou o {mult~} pomalejší.',
  'entities.abilities.flurry_of_knives.description': 'Nože zasáhnou nepřátele do {radius} m za $d.',
  'entities.abilities.veilstrike.description':
    'Úder za {weaponDamage} plus $d a 1 bod komba. Na {duration} s způsobuješ o {value%} víc poškození.',
  'entities.abilities.ghostly_strike.description':
    'Úder za {weaponDamage} plus $d a 1 bod komba. Na {duration} s uhýbáš o {value%} častěji.',
  'entities.abilities.cloak_of_shadows.description':
    'Setřes škodlivou magii a {duration} s trp o {value%} méně poškození.',
  'entities.abilities.shadowstep.description': 'Projdi stínem nepříteli za záda.',
  'entities.abilities.body_blow.description':
    'Pořádný hák za {weaponDamage} plus $d. Dá 2 body komba a přidá Bod varu.',
  'entities.abilities.knockout_blow.description':
    'Ukončí Bod varu dokončovací ranou za $d, o 25 % silnější za každý nasbíraný, a obnoví {amount} energie.',
  'entities.abilities.thieves_chorus.description':
    'Tvá družina do {radius} m {duration} s útočí a sesílá o {mult~} rychleji. Na další takové zrychlení pak chvíli nemá dech.',
  'entities.abilities.preparation.description': 'Ihned připraví Rychlé paty, Nohy přízraku a Krok do kouře.',
  'entities.abilities.venomrend.description':
    'Spotřebuje Jedový rituál na dokončovací ránu za $d. Tvá krvácení na cíli naráz propuknou, nová rána způsobí $o během {duration} s a vrátí se ti {amount} energie.',
  'entities.abilities.smite.description': 'Palčivý verš, který způsobí $d svatého poškození.',
  'entities.abilities.lesser_heal.description': 'Vyléčí spojenci $d zdraví.',
  'entities.abilities.power_word_fortitude.description': 'Tvá družina získá na 30 min {value} % výdrže.',
  'entities.abilities.holy_nova.description':
    'Vyléčí tvé družině do {radius} m $d zdraví a nepřátele tam spálí za {secondAmount} svatého poškození.',
  'entities.abilities.shadow_word_pain.description':
    'Žalozpěv, pod kterým cíl hnije za $o stínového poškození během {duration} s.',
  'entities.abilities.veilstep.description': 'Projdi závojem, {distance} m vpřed.',
  'entities.abilities.mind_blast.description': 'Zlomí mysl za $d stínového poškození.',
  'entities.abilities.power_word_shield.description': 'Dá spojenci na {duration} s štít, který pohltí $d poškození.',
  'entities.abilities.renew.description': 'Během {duration} s vyléčí spojenci $o zdraví.',
  'entities.abilities.psychic_scream.description':
    'Nepřátelé do {radius} m na {duration} s prchají. Zranění to může ukončit.',
  'entities.abilities.scouring_mercy.description':
    'Očistí nepřítele za $d svatého poškození, nebo vyléčí spojenci {secondAmount} zdraví. Spojence, které pojí Věrouka, vyléčí 30 % poškození.',
  'entities.abilities.prayer_of_healing.description': 'Vyléčí tvé družině do {radius} m $d zdraví.',
  'entities.abilities.seraphic_vigil.description':
    'Bdí {duration} s nad spojencem. Když mu rána nechá méně než 35 % zdraví, vyléčí mu $b.',
  'entities.abilities.summon_tithefiend.description':
    'Spotřebuje všechen Temný desátek a na 6 až 15 s vyvolá desátkového běsa. Každé 2 s udeří za 20 až 24 stínového poškození a 15 % tvé síly kouzel, s každou další vrstvou silněji.',
  'entities.abilities.shadowform.description':
    'Způsobuješ o {value%} víc stínového poškození a utrpíš o {value2%} méně. Léčení to ukončí.',
  'entities.abilities.power_infusion.description': 'Spojenec {duration} s sesílá o {value~} rychleji.',
  'entities.abilities.heal.description': 'Vyléčí spojenci $d zdraví.',
  'entities.abilities.mind_flay.description':
    'Po {duration} s obrušuje mysl cíle za $d stínového poškození každou sekundu.',
  'entities.abilities.martyrs_aegis.description': 'Spojenec {duration} s utrpí o {value%} méně poškození.',
  'entities.abilities.choir_of_deliverance.description':
    'Zpívej {duration} s a každé 2 s vyléč družině do {radius} m $d zdraví.',
  'entities.abilities.flash_heal.description': 'Rychle vyléčí spojenci $d zdraví.',
  'entities.abilities.silence.description': 'Umlčí cíl na {duration} s.',
  'entities.abilities.mind_sear.description':
    'Po {duration} s pálí mysl nepřátel do {radius} m od zvoleného místa za $d stínového poškození každou sekundu.',
  'entities.abilities.inner_focus.description': 'Tvé příští kouzlo do {duration} s nic nestojí a nelze ho přerušit.',
  'entities.abilities.desperate_prayer.description': 'Ihned ti vyléčí {pct%} zdraví.',
  'entities.abilities.frostbrand_weapon.description': 'Už se nevyučuje.',
  'entities.abilities.lightning_bolt.description': 'Mrští oblouk blesku za $d přírodního poškození.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Zásah uloží 1 Hrom.',
  'entities.abilities.healing_wave.description': 'Vyléčí spojenci $d zdraví.',
  'entities.abilities.rockbiter_weapon.description':
    'Připoutá na 30 min k tvé zbrani kámen, každý zásah přidá $d poškození.',
  'entities.abilities.lightning_shield.description':
    'Na 10 min kolem tebe krouží jiskry ({charges}). Každá zasáhne útočníka za $b přírodního poškození.',
  'entities.abilities.earth_shock.description': 'Otřese cílem za $d a na {lockout} s ho přeruší.',
  'entities.abilities.thunder_reservoir.description':
    'Obloukový blesk a Větvený blesk střádají Hrom, nejvýš 5. Uvolní ho Zemní ráz a Probuzený zlom. Obloukový blesk má šanci 25 %, že na 10 s připraví Větvený blesk: okamžitý, za polovic a za 3 Hromy.',
  'entities.abilities.flametongue_weapon.description':
    'Tvá zbraň 30 min hoří: $d ohnivého poškození za zásah a $b síly kouzel.',
  'entities.abilities.elemental_mastery.description':
    'Příští Obloukový blesk nebo Větvený blesk do 12 s je okamžitý a příští výboj Hromu silnější.',
  'entities.abilities.galeheart_weapon.description':
    'Připoutá na 30 min k tvé zbrani vichr: zásahy drží Rytmus válečného ducha a vítr je opakuje.',
  'entities.abilities.warspirit_cadence.description':
    'Každý třetí zásah zbraní dá Slovo bouře: příští blesk nebo léčení je okamžité a za polovic.',
  'entities.abilities.stormstrike.description': 'Hromová rána za {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Připoutá na 30 min k tvé zbrani pramen: část tvého léčení se u spojence sbírá jako Hojivý proud.',
  'entities.abilities.tidecall.description': 'Vlna ihned vyléčí spojenci $d zdraví.',
  'entities.abilities.flame_shock.description': 'Spálí cíl za $d a dalších $o během {duration} s.',
  'entities.abilities.ghost_wolf.description': 'Běhej jako přízračný vlk o {value~} rychleji. Útok to ukončí.',
  'entities.abilities.frost_shock.description': 'Zmrazí cíl za $d a na {duration} s ho zpomalí o {mult~}.',
  'entities.abilities.chain_heal.description':
    'Vyléčí spojenci $d zdraví a přeskočí na další ({jumps}); každý skok vyléčí {falloff%} předchozího.',
  'entities.abilities.unleash_weapon.description':
    'Vypustí ducha tvé zbraně. Zbraň žáru pálí a uloží 2 Hromy, Zbraň vichřice udeří a zrychlí tě, Zbraň kamene udeří, vyprovokuje cíl a kryje tě, Zbraň živého pramene uvolní spojencův Hojivý proud.',
  'entities.abilities.chain_lightning.description':
    'Blesk zasáhne cíl a další nepřátele ({jumps}), každého za $d přírodního poškození.',
  'entities.abilities.stormsurge.description':
    'Když spotřebuješ Slovo bouře, je šance 25 %, že se připraví Úder předků.',
  'entities.abilities.earthquake.description':
    'Zem do {radius} m od zvoleného místa se {duration} s vzdouvá a každé {interval} s způsobí $d přírodního poškození. Při 5 Hromech je spotřebuje a udeří dvakrát silněji.',
  'entities.abilities.bloodlust.description':
    'Tvá družina do {radius} m {duration} s útočí a sesílá o {mult~} rychleji. Znovu ji takhle vyburcovat lze až za 10 min.',
  'entities.abilities.elemental_trance.description':
    'Na {duration} s utrpíš o {value%} méně poškození a 20 % toho, které způsobíš, se ti vrátí jako mana.',
  'entities.abilities.ancestor_return.description':
    'Vrátí všem padlým členům družiny do 40 m život a {hpFrac%} zdraví a many.',
  'entities.abilities.stoneward.description':
    'Na 60 s chrání spojence. Každá z příštích 6 ran mu vyléčí 5 % zdraví, nejvýš jednou za 3 s.',
  'entities.abilities.earthbind.description':
    'Na {duration} s znehybní nepřátele do {radius} m od zvoleného místa, pak je na 6 s zpomalí o 40 %.',
  'entities.abilities.healing_stream.description': 'Pramen během {duration} s vyléčí spojenci $o zdraví.',
  'entities.abilities.primal_exaltation.description':
    'Na 12 s tě duchové slyší mnohem ochotněji: Hrom, Rytmus i Hojivý proud přibývají rychleji.',
  'entities.abilities.fireball.description':
    'Mrští kouli žhavých uhlíků za $d ohnivého poškození a dalších $o během {duration} s.',
  'entities.abilities.frost_armor.description': 'Zahalí tě do jíní a na 30 min přidá $b zbroje.',
  'entities.abilities.arcane_intellect.description': 'Tvá družina získá na 30 min {value} % intelektu.',
  'entities.abilities.frostbolt.description':
    'Kopí z jinovatky způsobí $d mrazivého poškození a na {duration} s zpomalí cíl o {mult~}.',
  'entities.abilities.conjure_water.description': 'Vykouzlí ze vzduchu 2 láhve vody. Vyšší stupně dělají lepší vodu.',
  'entities.abilities.conjure_food.description':
    'Vykouzlí ze vzduchu 2 bochníky chleba. Vyšší stupně pečou lepší chléb.',
  'entities.abilities.frost_nova.description':
    'Vytryskne z tebe led: nepřátelé do {radius} m utrpí $d mrazivého poškození a {duration} s se nehnou z místa. Zranění je může uvolnit.',
  'entities.abilities.arcane_missiles.description':
    'Po {duration} s vypustí každou sekundu šipku za $d tajemného poškození. Spotřebuje tvé Tajemné náboje a zasáhne silněji.',
  'entities.abilities.temporal_barrier.description': 'Dá spojenci na {duration} s štít, který pohltí $d poškození.',
  'entities.abilities.arcane_surge.description':
    'Způsobí $d tajemného poškození a zanechá Tajemný náboj, nejvýš 4. S každým je příští Éterický výboj silnější, rychlejší a mnohem dražší.',
  'entities.abilities.temporal_mend.description': 'Vrátí rány v čase: vyléčí spojenci $d zdraví.',
  'entities.abilities.fire_blast.description':
    'Na cíl se ihned snesou žhavé uhlíky za $d ohnivého poškození. Lze použít i při sesílání.',
  'entities.abilities.pyroblast.description':
    'Velké kopí plamene způsobí $d ohnivého poškození a dalších $o během {duration} s.',
  'entities.abilities.hot_streak.description':
    'Po dvou kritických zásazích ohněm za sebou je příští Kopí plamene nebo Plamenný úder okamžitý a zdarma.',
  'entities.abilities.blazing_barrier.description': 'Na {duration} s pohltí $d poškození a útočníky spálí za $b.',
  'entities.abilities.ice_lance.description': 'Střep ledu za $d. Zmrazeným cílům způsobí trojnásobek.',
  'entities.abilities.fingers_of_frost.description':
    'Jinovatkové kopí má šanci 15 %, že příští Ledová kopije zasáhne, jako by byl cíl zmrazen. Drží 2.',
  'entities.abilities.brain_freeze.description':
    'Jinovatkové kopí má šanci 20 %, že příští Zimní šleh bude okamžitý a zdarma.',
  'entities.abilities.ice_barrier.description': 'Závoj mrazu na {duration} s pohltí $d poškození.',
  'entities.abilities.blink.description': 'Přesuň se {distance} m vpřed a vyprosti se ze znehybnění.',
  'entities.abilities.polymorph.description':
    'Na {duration} s promění šelmu nebo humanoida v ovci. Rychle se léčí a zranění kouzlo zlomí.',
  'entities.abilities.arcane_explosion.description': 'Výbuch zasáhne nepřátele do {radius} m za $d.',
  'entities.abilities.temporal_echo.description':
    'Vyléčí spojenci $d zdraví. Po {duration} s ho léčí i část tvého tajemného poškození.',
  'entities.abilities.collective_reversal.description':
    'Odvolá smrt všech padlých členů družiny do 40 m. Vstanou s {hpFrac%} zdraví a many.',
  'entities.abilities.flurry.description':
    'Tři šlehy ledu, každý za $d mrazivého poškození. Příští 2 kouzla berou cíl jako zmrazený.',
  'entities.abilities.counterspell.description': 'Přeruší cíl a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.presence_of_mind.description': 'Tvé příští kouzlo do {duration} s je okamžité.',
  'entities.abilities.summon_water_elemental.description': 'Po tvém boku bojuje vodní elementál.',
  'entities.abilities.perfect_moment.description':
    'Získej naráz 4 Tajemné náboje. Na 10 s je Éterické šipky nespotřebují.',
  'entities.abilities.scorch.description':
    'Opaří cíl za $d ohnivého poškození a {duration} s běháš o {value~} rychleji. Lze sesílat v pohybu.',
  'entities.abilities.combustion.description':
    'Na {duration} s mají tvá ohnivá kouzla o {value%} vyšší kritickou šanci.',
  'entities.abilities.ignition.description': 'Tvé kritické zásahy ohněm pálí za 30 % svého poškození během 6 s.',
  'entities.abilities.cauterize.description':
    'Rána, která by tě zabila, ti místo toho nechá 30 % zdraví a 6 s tě pálí. Znovu tě mohou zachránit po 5 min.',
  'entities.abilities.blizzard.description':
    'Do {radius} m od zvoleného místa {duration} s padá led: každou sekundu $d mrazivého poškození a zpomalení o {slowMult~}. S každým zásahem je Zmrzlá koule dřív připravena.',
  'entities.abilities.shatter.description': 'Proti zmrazeným cílům mají tvá kouzla o 30 % vyšší kritickou šanci.',
  'entities.abilities.fireball_form.description':
    'Staň se poletujícím uhlíkem, o {value~} rychlejším, který neútočí ani nesesílá. Dalším sesláním se vrátíš.',
  'entities.abilities.evocation.description': 'Udržuj {duration} s a každou sekundu získej {amount} many.',
  'entities.abilities.temporal_cascade.description':
    'Vyléčí $d zdraví spojenci a nejbližším do {radius} m, celkem nejvýš {maxTargets}. Po {duration} s je léčí i část tvého tajemného poškození.',
  'entities.abilities.flamestrike.description':
    'Sloup ohně zasáhne nepřátele do {radius} m od zvoleného místa za $d ohnivého poškození.',
  'entities.abilities.icy_veins.description': 'Na {duration} s sesíláš o {value~} rychleji.',
  'entities.abilities.cone_of_cold.description':
    'Zasáhne nepřátele před tebou za $d mrazivého poškození a na {slowDuration} s je zpomalí o {slowMult~}.',
  'entities.abilities.arcane_power.description': 'Na {duration} s způsobuješ i léčíš o {value%} víc.',
  'entities.abilities.temporal_rewind.description':
    'Spojenci do {radius} m získají zpět {fraction%} poškození, které utrpěli za posledních {windowSec} s, nejvýš {maxHpFraction%} svého zdraví.',
  'entities.abilities.temporal_hourglass.description':
    'Postaví přesýpací hodiny, které čekají $g s. Nepřítel na nich ustrne na $e s (hráč na $p s) nebo do zranění. Ty či spojenec v nich $t s odpočíváte mimo čas: vyléčí $h % zdraví a obnova běží o $s % rychleji (spojenci o $a %).',
  'entities.abilities.dragons_breath.description':
    'Drž a nabírej dech, pak vypusť kužel ohně: od $d ohnivého poškození a omámení na {incapacitateDuration} s až po {secondAmount} a {incapacitateDuration:4} s. Plný dech je vždy kritický.',
  'entities.abilities.deep_freeze.description': 'Zmrazí cíl na kost na {duration} s.',
  'entities.abilities.ice_block.description': 'Led tě {duration} s chrání před vším zlým. Nemůžeš nic dělat.',
  'entities.abilities.frozen_orb.description':
    'Koule ledu pluje {duration} s vpřed. Každou sekundu způsobí do {radius} m $d mrazivého poškození, zpomalí o 30 % a dá ti Rampouchy.',
  'entities.abilities.temporal_reversal.description':
    'Odvolá smrt spojence, i uprostřed boje. Vstane s {hpFrac%} zdraví a many.',
  'entities.abilities.meteor.description':
    'Na zvolené místo spadne hvězda: $d ohnivého poškození do {radius} m. Zem pak {duration} s hoří za {secondAmount} každou sekundu.',
  'entities.abilities.glacial_spike.description':
    'Spotřebuje 5 Rampouchů na velký hrot: $d mrazivého poškození a cíl se {duration} s nehne z místa.',
  'entities.abilities.glacial_front.description':
    'Drž a sbírej frontu ledu, pak ji vypusť: od $d mrazivého poškození až po {secondAmount} a zpomalení o {slowMult~} na {slowDuration} s. Plná fronta i znehybní.',
  'entities.abilities.temporal_acceleration.description':
    'Tvá družina do {radius} m {duration} s útočí a sesílá o {mult~} rychleji. Znovu ji takhle zrychlit lze až za 10 min.',
  'entities.abilities.ice_floes.description': 'Na {duration} s můžeš sesílat v pohybu.',
  'entities.abilities.spellsteal.description': 'Vezme nepříteli požehnání a dá je tobě.',
  'entities.abilities.mass_barrier.description':
    'Dá tvé družině do {radius} m na {duration} s štíty, které pohltí {amount} poškození.',
  'entities.abilities.greater_invisibility.description': 'Na {duration} s zmiz z očí.',
  'entities.abilities.rings_of_frost.description':
    'Kruh ledu vydrží {duration:2} s. Nepřátele, kteří ho překročí, znehybní na {duration} s.',
  'entities.abilities.cold_snap.description': 'Připraví tvou mrazivou obranu.',
  'entities.abilities.overload.description':
    'Tvé příští kouzlo je o {value%} silnější; co přidá síla kouzel, se nepočítá.',
  'entities.abilities.power_echo.description': 'Tvé příští kouzlo udeří ještě jednou za {value%}.',
  'entities.abilities.rune_of_power.description':
    'Runa na {duration} s: spojenci na ní způsobují o {allyBuffPct%} víc poškození.',
  'entities.abilities.voidfeast.description': 'Už se nevyučuje.',
  'entities.abilities.death_coil.description': 'Už se nevyučuje.',
  'entities.abilities.summon_succubus.description': 'Už se nevyučuje.',
  'entities.abilities.summon_felhunter.description': 'Už se nevyučuje.',
  'entities.abilities.summon_felguard.description': 'Už se nevyučuje.',
  'entities.abilities.summon_doomguard.description': 'Už se nevyučuje.',
  'entities.abilities.shadow_bolt.description': 'Mrští blesk stínu, který způsobí $d stínového poškození.',
  'entities.abilities.demon_skin.description': 'Zatvrdí ti kůži a na 30 min přidá $b zbroje.',
  'entities.abilities.summon_imp.description': 'Vyvolá žhavíka, který po nepřátelích metá oheň.',
  'entities.abilities.immolate.description': 'Spálí cíl za $d ohnivého poškození a dalších $o během {duration} s.',
  'entities.abilities.corruption.description': 'Cíl hnije za $o stínového poškození během {duration} s.',
  'entities.abilities.life_tap.description': 'Vymění $d zdraví za {mana} many.',
  'entities.abilities.evil_eye.description': 'Upře na cíl tvé oko. Jeho činy živí tvé Odsouzení.',
  'entities.abilities.needle_of_fate.description':
    'Probodne cíl za $d stínového poškození, dá {condemnation} Odsouzení a Nitku osudu.',
  'entities.abilities.soul_harvest.description': 'Sklidí z cíle $d stínového poškození a Úlomek duše.',
  'entities.abilities.raise_graveguard.description': 'Povolá hrobostráž, která provokuje tvé nepřátele.',
  'entities.abilities.chaos_bolt.description': 'Blesk zkázy způsobí $d ohnivého poškození.',
  'entities.abilities.conflagrate.description': 'Naráz uvolní jeden tep kouzla Vzplanutí. Dá 1 Zkázu.',
  'entities.abilities.summon_voidwalker.description': 'Vyvolá chmurostína, který zdrží tvé nepřátele.',
  'entities.abilities.fear.description': 'Na {duration} s vyděsí cíl. Zranění to může ukončit.',
  'entities.abilities.soul_lance.description': 'Za 2 Úlomky duší probodne cíl za $d stínového poškození.',
  'entities.abilities.curse_of_agony.description': 'Trýzní cíl za $o stínového poškození během {duration} s.',
  'entities.abilities.sentence.description':
    'Spotřebuje všechno Odsouzení na rozsudek: při nejnižších 20 za $d stínového poškození, při 100 za {secondAmount}. Každá Nitka osudu přidá 10 %. Od 50 tě vyléčí za 20 % poškození, od 80 utrpí 30 % i nepřátelé do 8 m.',
  'entities.abilities.raise_skeletal_warrior.description': 'Povolá na {duration} s kostlivého válečníka.',
  'entities.abilities.drain_life.description':
    'Po {duration} s vysává $d stínového poškození každou sekundu a {healFrac%} z něj ti vrátí jako zdraví.',
  'entities.abilities.bone_armor.description': 'Na {duration} s tě kryje štít, který pohltí $d poškození.',
  'entities.abilities.rain_of_fire.description':
    'Do {radius} m od zvoleného místa {duration} s prší oheň, každou sekundu za $d ohnivého poškození.',
  'entities.abilities.spell_lock.description': 'Přeruší nepřítele a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.cursed_accomplice.description':
    'Připoutá k tvým zločinům spojence, nebo tebe: zásahy označených nepřátel živí Odsouzení.',
  'entities.abilities.corpse_explosion.description':
    'Odpálí jednoho z tvých sluhů: $d stínového poškození kolem zvoleného místa.',
  'entities.abilities.searing_pain.description': 'Opaří cíl za $d ohnivého poškození a přitáhne jeho hněv.',
  'entities.abilities.siphon_life.description': 'Během {duration} s vezme cíli $o zdraví a dá je tobě.',
  'entities.abilities.raise_bone_mage.description': 'Povolá na {duration} s kostěného mága.',
  'entities.abilities.shadowburn.description': 'Sežehne umírajícího nepřítele za $d poškození. Dá 2 Zkázy.',
  'entities.abilities.hex_of_violence.description':
    'Příští útoky cíle ({charges}) ho samotného zraní, každý za {damage:1}, a dají {condemnation} Odsouzení.',
  'entities.abilities.ossuary_mark.description':
    'Na {duration} s ukládá čtvrtinu poškození, které cíli způsobíš ty a tvoji sluhové, nejvýš {value2}, a pak vybuchne. Až bude připraveno, dalším sesláním vybuchne dřív.',
  'entities.abilities.cinderhide.description':
    'Na {duration} s tě halí oheň: utrpíš o {value%} méně poškození a útočníci zblízka {value:2} ohnivého.',
  'entities.abilities.umbral_anchor.description':
    'Zanechá na 2 min kotvu. Dalším sesláním do {maxDistance} m se k ní vrátíš.',
  'entities.abilities.cruel_pact.description': 'Zaplať {hpPct%} zdraví za {condemnation} Odsouzení.',
  'entities.abilities.reaping_command.description': 'Všichni tvoji sluhové naráz udeří na cíl.',
  'entities.abilities.desolation.description':
    'Každé druhé Sežehnout zrychlí příští Blesk zkázy nebo Ohnivý déšť. Vrství se dvakrát.',
  'entities.abilities.coven.description': 'Na {duration} s označí menšíma očima až 3 nepřátele kolem cíle.',
  'entities.abilities.sacrifice_undead.description':
    'Obětuje tvého nejslabšího povolaného sluhu a vyléčí ti {healPct%} zdraví.',
  'entities.abilities.ruinous_brand.description':
    'Na {duration} s označí nepřítele cejchem. Dostane i část tvých příštích 3 přímých kouzel.',
  'entities.abilities.soulwell.description': 'Postaví studnu, ze které si tvá družina 3 min bere kameny duší.',
  'entities.abilities.vicarious_suffering.description':
    'Na {duration} s na tebe přejde pětina spojencových ran a změní se v Odsouzení.',
  'entities.abilities.funeral_harvest.description':
    'Nepřátelé, kteří zemřou pod tvými útoky, ti nechají Úlomek duše, nejvýš jeden za 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Na {duration} s zasáhne každý vzestup Odsouzení 4 nepřátele poblíž tvého oka za $d.',
  'entities.abilities.raise_gravewing.description': 'Za 3 Úlomky duší povolá na {duration} s hrobokřídlece.',
  'entities.abilities.duskfire_claim.description':
    'Na {duration} s si nárokuje cíl. Zemře-li, získáš 3 Zkázy. Pálí ho za $o.',
  'entities.abilities.possess_evil_eye.description':
    'Na {duration} s hledí tvé oko dvakrát rychleji a Ortel je o 20 % silnější a udeří ještě jednou za 30 % poškození.',
  'entities.abilities.unholy_command.description':
    'Tvoji sluhové {duration} s způsobují o {damage%} víc poškození a jednají o {haste%} rychleji.',
  'entities.abilities.summon_infernal.description': 'Z nebe spadne ohnivý kolos a {duration} s bojuje.',
  'entities.abilities.hour_of_judgment.description': 'Dá {gain} Odsouzení a 3 Nitky osudu. Příští Ortel ti vrátí 30.',
  'entities.abilities.army_of_the_dead.description':
    'Povolá na {duration} s po jednom dalším od každého druhu sluhů, kterým velíš.',
  'entities.abilities.metamorphosis.description':
    'Staň se na {duration} s ličem: způsobuješ o {value%} víc stínového poškození, Kopí duše prochází skrz a tvá armáda sílí.',
  'entities.abilities.sacrilegious_march.description':
    'Běhej o {value~} rychleji a každou sekundu ztrácej {healthDrainPctMax%} zdraví. Skončí pod {disableBelowHpPct%} zdraví nebo dalším sesláním.',
  'entities.abilities.curse_of_exhaustion.description': 'Na {duration} s zpomalí cíl o {mult~}.',
  'entities.abilities.howl_of_terror.description':
    'Nepřátelé do {radius} m na {duration} s prchají. Zranění to může ukončit.',
  'entities.abilities.dark_pact.description':
    'Zaplať {pct%} současného zdraví za štít na {duration} s ve výši {pct:2%} maximálního zdraví.',
  'entities.abilities.abyssal_rift.description':
    'Rozerve zem: nepřátele do {radius} m vtáhne, způsobí jim $d stínového poškození a omráčí je na {stunSec} s. Bossové utrpí jen poškození.',
  'entities.abilities.wrath.description': 'Mrští blesk divoké síly za $d přírodního poškození.',
  'entities.abilities.healing_touch.description': 'Vyléčí spojenci $d zdraví.',
  'entities.abilities.mark_of_the_wild.description': 'Tvá družina získá na 30 min {value} % ke všem vlastnostem.',
  'entities.abilities.rejuvenation.description': 'Během {duration} s vyléčí spojenci $o zdraví.',
  'entities.abilities.moonfire.description': 'Spálí cíl za $d tajemného poškození a dalších $o během {duration} s.',
  'entities.abilities.bear_form.description': 'Staň se medvědem: mnohem víc zbroje a zdraví, zuřivost místo many.',
  'entities.abilities.maul.description': 'Drtivá rána za {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Donutí cíl útočit na tebe.',
  'entities.abilities.moonkin_form.description':
    'Přijmi podobu měsíčního křídla: o {value%} víc poškození kouzly a o {value2} % víc zbroje. Léčit lze jen ve vlastní podobě.',
  'entities.abilities.feral_charge.description':
    'Vyraz na nepřítele. Medvěd ho na {rootDuration} s znehybní, kočka zpomalí o {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Spotřebuje na spojenci Omlazení nebo Divoký květ a ihned mu vyléčí $d zdraví.',
  'entities.abilities.thorns.description': 'Trní po 10 min zraní každého, kdo spojence udeří, za $b.',
  'entities.abilities.enrage.description':
    'Získej {amount} zuřivosti a {duration} s běsni. Těžká tlapa se změní na Drtič morku.',
  'entities.abilities.entangling_roots.description': 'Na {duration} s znehybní cíl.',
  'entities.abilities.demoralizing_roar.description':
    'Nepřátelé do {radius} m způsobují {duration} s o {pct%} méně poškození.',
  'entities.abilities.starfire.description': 'Přivolá svit hvězd za $d tajemného poškození.',
  'entities.abilities.cat_form.description': 'Staň se kočkou: rychlejší údery, energie místo many.',
  'entities.abilities.claw.description': 'Švihnutí drápů za {weaponDamage} plus $d a 1 bod komba.',
  'entities.abilities.ferocious_bite.description': 'Dokončovací kousnutí za $d.',
  'entities.abilities.swipe.description': 'Zasáhne nepřátele před tebou do {radius} m za $d.',
  'entities.abilities.moonseed.description': 'Zaseje semínko měsíčního svitu: $d poškození a 3 Měsíční přílivy.',
  'entities.abilities.regrowth.description': 'Vyléčí spojenci $d zdraví a dalších $o během {duration} s.',
  'entities.abilities.bash.description': 'Omráčí cíl na {duration} s.',
  'entities.abilities.rake.description':
    'Podrápe cíl za $d poškození a ten krvácí za $o během {duration} s. Dá 1 bod komba.',
  'entities.abilities.barkskin.description': 'Na {duration} s utrpíš o {value%} méně poškození.',
  'entities.abilities.travel_form.description': 'Staň se hbitým jelenem, o {value~} rychlejším. Nemůžeš bojovat.',
  'entities.abilities.prowl.description': 'Zmiz z dohledu, o {value~} pomaleji.',
  'entities.abilities.bear_charge.description': 'Vyraz na nepřítele a na {duration} s ho sraz k zemi.',
  'entities.abilities.frenzied_regeneration.description': 'Během {duration} s si obnovíš {pctOfMax%} zdraví.',
  'entities.abilities.faerie_fire.description': 'Na {duration} s vezme cíli 10 % zbroje a nedovolí mu se skrýt.',
  'entities.abilities.overbloom.description':
    'Rozvine všechno tvé průběžné léčení: {burst%} zbytku vyléčí ihned a znovu zasadí Omlazení.',
  'entities.abilities.insect_swarm.description': 'Hmyz bodá za $o přírodního poškození během {duration} s.',
  'entities.abilities.rip.description':
    'Dokončovací rána, která krvácí {baseDuration} s a za každý bod komba o {perComboDuration} s déle: s pěti $o poškození.',
  'entities.abilities.dash.description': 'Na {duration} s běháš o {value~} rychleji.',
  'entities.abilities.tigers_fury.description':
    'Získej {amount} energie a na {duration} s {value:2%} poškození. Škrábavá tlapa se změní na Rudosklizeň.',
  'entities.abilities.primal_reflexes.description': 'Na {duration} s uhýbáš o {value%} častěji.',
  'entities.abilities.skull_bash.description': 'Přeruší cíl a na {lockout} s mu uzamkne danou školu magie.',
  'entities.abilities.pounce.description': 'Skoč ze stínů: omráčení na {duration} s, 1 bod komba.',
  'entities.abilities.hibernate.description': 'Na {duration} s uspí šelmu nebo drakovitého.',
  'entities.abilities.challenging_roar.description': 'Všichni nepřátelé do {radius} m útočí na tebe.',
  'entities.abilities.hurricane.description':
    'Do {radius} m od zvoleného místa {duration} s řádí vichřice, každou sekundu za $d přírodního poškození.',
  'entities.abilities.marrowbreak.description':
    'Láme kosti za {weaponDamage} plus $d a na {duration} s tě zocelí. Přidá Starou krev.',
  'entities.abilities.moonlash.description': 'Spotřebuje 1 Měsíční příliv za $d tajemného poškození.',
  'entities.abilities.sunlance.description': 'Spotřebuje 1 Měsíční příliv a ihned způsobí $d přírodního poškození.',
  'entities.abilities.typhoon.description':
    'Odfoukne nepřátele do {radius} m o {distance} m zpět a na {dazeDuration} s je zpomalí o {dazeMult~}.',
  'entities.abilities.berserk.description':
    'Na {duration} s stojí tvé medvědí a kočičí údery polovinu a jsou o {value%} silnější.',
  'entities.abilities.innervate.description': 'Po {duration} s se ti ve vlnách vrací $b zdroje, v jakékoli podobě.',
  'entities.abilities.tranquility.description':
    'Zpívej {duration} s a každou sekundu vyléč družině do {radius} m $d zdraví.',
  'entities.abilities.redharvest.description':
    'Dvě trhavé rány, každá za {weaponDamage} plus $d, a 2 body komba. Přidá Starou krev.',
  'entities.abilities.sport_shoot.description':
    'Podržením nabíráš sílu, puštěním vystřelíš na branku. Příliš silná střela jde nad.',
  'entities.abilities.sport_pass.description': 'Pošle pevnou přihrávku po zemi vybranému spoluhráči, přímo do běhu.',
  'entities.abilities.sport_dive.description': 'Vrhneš se k zaměřenému místu. Míč, který ti zkříží cestu, se tě chytí.',
  'entities.abilities.sport_second_wind.description': 'Nohy ti ožijí: na 4 s běháš o 50 % rychleji.',
  'entities.specs.warrior.arms.description': 'Trpělivý mistr těžkých zbraní, který láme zbroje a dorazí slabé.',
  'entities.specs.warrior.arms.mastery': 'Obouruční zbraně jsou až o {masteryTwoHandDmgPct%} silnější.',
  'entities.specs.warrior.fury.description': 'Bouře se zbraní v každé ruce. Čím déle zuří, tím je silnější.',
  'entities.specs.warrior.fury.mastery': 'Tvé zbraně se ohánějí až o {meleeHastePct%} rychleji.',
  'entities.specs.warrior.prot.description': 'Štít pro ostatní: těžko ho zabít a těžko přehlížet.',
  'entities.specs.warrior.prot.mastery': 'Získáš až {armorPct%} zbroje, {maxHpPct%} zdraví a {threatPct%} hrozby.',
  'entities.talents.war_row_pursuit.description':
    'Za každého zabitého nepřítele se 6 s pohybuješ o {onKillSpeedPct%} rychleji.',
  'entities.talents.war_row_crushing_charge.description':
    'Tvůj Výpad cíl také na {duration} s znehybní a na {duration:2} s zpomalí o {mult~}.',
  'entities.talents.war_row_second_wind.description':
    'Pod 35 % zdraví se ti každou sekundu obnoví {secondWindPctPerSec%} zdraví.',
  'entities.talents.war_row_lingering_dread.description':
    'Nepřátelé, které vyděsil Zastrašující křik, snesou zranění za {fearBreakPct%} zdraví, než se vzpamatují.',
  'entities.talents.war_row_anger_management.description':
    'Tvé automatické útoky dávají o {autoRagePct%} a schopnosti o {abilityRagePct%} víc zuřivosti.',
  'entities.talents.war_row_blood_offering.description':
    'Tvé postoje umějí víc. Bojový postoj: kritické zásahy schopnostmi způsobí o 15 % víc poškození. Berserkův postoj: automatické útoky jsou o 5 % rychlejší. Krytý postoj: zásah za aspoň 20 % maximálního zdraví způsobí o 15 % méně poškození.',
  'entities.talents.war_row_battle_rhythm.description': 'Každá třetí použitá schopnost dá o 20 % víc zuřivosti.',
  'entities.talents.war_row_bloodbath.description':
    'Za každého zabitého nepřítele získáš na 8 s {bloodbathPct%} kritické šance a {bloodbathPct%} poškození. Vrství se až do 25 %.',
  'entities.talents.war_row_colossal_might.description':
    'Každý utracený bod zuřivosti zkrátí obnovu tvých hlavních útočných schopností o {cdrPerRage} s, nejvýš o 10 s za 30 s.',
  'entities.specs.paladin.holy.description': 'Léčitel, jehož světlo sahá nejdál tam, kde je naděje nejméně.',
  'entities.specs.paladin.holy.mastery':
    'Léčíš až o {healPct%} víc a kritické léčení přidá až {critDmgHealPct%} navrch.',
  'entities.specs.paladin.protection.description':
    'Strážce, který stojí na svaté půdě a každou ránu stáhne na svůj štít.',
  'entities.specs.paladin.protection.mastery':
    'Získáš až {armorPct%} zbroje, {maxHpPct%} zdraví a {threatPct%} hrozby.',
  'entities.specs.paladin.retribution.description':
    'Soudce ve zbroji, který sbírá oddanost a utratí ji v jediném planoucím rozsudku.',
  'entities.specs.paladin.retribution.mastery':
    'Poslední výnos, Pád úsvitu a Kladivo hněvu získají až {critPct%} kritické šance.',
  'entities.talents.pal_r5_steadfast_step.description': 'Po schopnosti Sluneční krok tě {duration} s nic nezpomalí.',
  'entities.talents.pal_r5_divine_steed.description':
    'Sluneční krok přivolá oře ze světla, který tě nese {paladinDivineSteed} s, první 2 s ještě o {paladinDivineSteedBurstPct%} rychleji.',
  'entities.talents.pal_r5_radiant_stride.description': 'Sluneční krok zrychlí i spojence do {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Štít víry se obnoví o {cooldownPct%} dřív.',
  'entities.talents.pal_r8_steady_hands.description':
    'Léčivá zář se při zranění nezdržuje a během 6 s vyléčí dalších {paladinSteadyHandsHotPct%}.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Co ti Kladivo milosti vyléčí, to tě i zaštítí, nejvýš za 10 % tvého zdraví.',
  'entities.talents.pal_r11_double_sentence.description': 'Drtivá palička má víc nabití: +{bonusCharges}.',
  'entities.talents.pal_r11_radiant_shackles.description': 'Kladivo milosti na {duration} s zpomalí cíl o {mult~}.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Sluneční krok na {duration} s znehybní nepřátele do {radius} m.',
  'entities.talents.pal_r14_zeal.description': 'Když ti schopnost dá oddanost, získáš ještě 1, nejvýš jednou za 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Když tvé Povznesení skončí, zůstane ti 5 oddanosti.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Schopnost, kterou posílí Povznesení, má šanci {paladinDivinePurposeChance%}, že nespotřebuje nabití.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Mstivý hněv je o {buffPct%} silnější, ale o {durationFlat} s kratší.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Mstivý hněv ti také dovolí útočit a sesílat o {value~} rychleji.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Mstivý hněv i oddanost, kterou dává, se obnoví o {cooldownFlat} s dřív.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Každých 6 s schopnost, která dává oddanost, znovu udeří nebo vyléčí za {paladinDawnEcho%} a dá o {paladinDawnEchoDevotion} víc.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Tvé poslední nabití Povznesení vybuchne: 150 svatého poškození nepřátelům do 10 m a 150 zdraví tvé družině do 20 m.',
  'entities.talents.pal_r20_third_benediction.description': 'Božské povznesení dá víc nabití: +{ascensionChargeBonus}.',
  'entities.specs.hunter.beast_mastery.description': 'Vůdce šelem, který bojuje jako polovina dvojice.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Tvůj společník je až o {petDmgPct%} silnější a převezme až {petDmgSharePct%} tvých ran.',
  'entities.specs.hunter.marksmanship.description':
    'Klidný lučištník, který šetří dech i soustředění na tu jedinou střelu, která rozhodne.',
  'entities.specs.hunter.marksmanship.mastery': 'Tvé kritické zásahy přidají až {critDmgPhysPct%} rány.',
  'entities.specs.hunter.survival.description':
    'Lovec s pastmi, který kořist zahákne, vrhne se k ní a nenechá ránu zavřít.',
  'entities.specs.hunter.survival.mastery': 'Tvé zbraně se ohánějí až o {meleeHastePct%} rychleji.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Podoba běžce začne tryskem: 3 s o 60 % rychleji, jednou za 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Díky střele Jedový osten běháš {duration} s o {value~} rychleji, jednou za {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Proražená stezka má víc nabití: +{bonusCharges}.',
  'entities.talents.hun_r8_receding_shell.description':
    'Sešli Krunýř znovu a skončí dřív: o polovinu zbylého času se zkrátí jeho obnova.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Divoké srdce vyléčí i společníka za 30 % a na 4 s vám oběma ubere 20 % utrpěného poškození.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Otřesná střela a Poutající sek cíl na 2 s znehybní, u každého nepřítele jednou za 12 s.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Mrazivá čelist znehybní každého nepřítele v dosahu a zpomalí je na delší dobu.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Za každých 75 soustředění utracených za střely dá příští schopnost, která je obnovuje, o 20 víc.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Nová podoba je 6 s silnější, jednou za 20 s: moták obnoví o 50 % víc soustředění, kuna ubere 25 % veškerého poškození, běžec běhá o 50 % rychleji.',
  'entities.talents.hun_r14_trapcraft.description':
    'Znehybňující past, která sklapne, dá 20 soustředění a Proražená stezka se obnoví o 5 s dřív.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Pod schopností Krunýř můžeš bojovat, ale ubere jen 40 % poškození.',
  'entities.talents.hun_r17_pack_rally.description':
    'V boji se Podoba běžce mění na Sraz smečky: tvá družina 10 s běhá o 30 % rychleji a útočí i sesílá o 10 % rychleji.',
  'entities.talents.hun_r20_overdraw.description':
    'Každá třetí střela je z přepnutého luku: je o 35 % silnější a polovina rány zasáhne i 2 nepřátele vedle cíle.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Tvůj společník kousne vše, co tvé střely zasáhnou, a každé třetí kousnutí schytají všichni kolem.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Znehybňující past označí nepřátele na 8 s: tvé příští 3 střely na jednoho z nich zasáhnou i ostatní za 40 %.',
  'entities.specs.rogue.assassination.description': 'Travič, který počítá říznutí a zbytek nechá na krvi.',
  'entities.specs.rogue.assassination.mastery': 'Tvá krvácení a jedy způsobují až o {dotDmgPct%} víc poškození.',
  'entities.specs.rogue.combat.description': 'Rváč, který vyhrává, protože udeří první, poslední a nejčastěji.',
  'entities.specs.rogue.combat.mastery': 'Tvé automatické útoky mají šanci až {extraAttackPct%}, že ihned udeří znovu.',
  'entities.specs.rogue.subtlety.description': 'Stín, který sbírá Šero a každý boj začíná po svém.',
  'entities.specs.rogue.subtlety.mastery':
    'Úder z úkrytu a Zbabělé bodnutí získají až {critPct%} kritické šance a {dmgPct%} poškození.',
  'entities.talents.rog_r5_killers_pace.description':
    'Za každého zabitého nepřítele běháš {onKillSpeedDuration} s o {onKillSpeedPct%} rychleji.',
  'entities.talents.rog_r5_quickstep.description': 'Závoj soumraku tě už nezpomaluje.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Drát na krk už nevyžaduje Závoj soumraku, ale stojí o {costPct%} víc.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Smrtící rána ti nechá 10 % zdraví, jednou za {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Když omráčíš nebo oslepíš nepřítele, utrpíš 5 s o {foulPlayGuard%} méně poškození.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Utracené Šero na 6 s sníží tvé náklady na polovinu; bez Šera vrátí zahájení z plížení {amount} energie.',
  'entities.talents.rog_r14_kill_chain.description':
    'Každý zabitý nepřítel ti nechá body komba na dalšího: {onKillCombo}.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Každý třetí úder vrátí {amount} energie. Počítá se Zlotřilý sek, Zbabělé bodnutí, Pořádná facka i Otevřená žíla.',
  'entities.talents.rog_r17_second_exit.description': 'Za každého zabitého nepřítele se připraví Krok do kouře.',
  'entities.talents.rog_r20_second_shadow.description':
    'Tvůj stín zopakuje tvé dokončovací rány za {secondShadowPct%} jako stínové poškození.',
  'entities.specs.priest.discipline.description': 'Přísný léčitel, jehož hněv na nepřítele hojí věrné.',
  'entities.specs.priest.discipline.mastery':
    'Tvé léčení a štíty jsou až o {healPct%} silnější a štíty navíc vydrží až o {absorbPct%} víc.',
  'entities.specs.priest.holy.description': 'Pastýř mnohých, který léčí celý sbor a nad jedním bdí.',
  'entities.specs.priest.holy.mastery':
    'Léčíš až o {healPct%} víc a průběžné léčení je navíc až o {hotHealPct%} silnější.',
  'entities.specs.priest.shadow.description': 'Zpěvák žalozpěvů, který spoutá postižené a vybere, co dluží.',
  'entities.specs.priest.shadow.mastery': 'Tvé průběžné poškození je až o {dotDmgPct%} silnější.',
  'entities.talents.pri_r5_sheltering_step.description':
    'S kouzlem Ochranný žalm také jeho nositel 3 s běhá o 40 % rychleji.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Krok závojem tě zbaví znehybnění i zpomalení a 3 s běháš o 50 % rychleji.',
  'entities.talents.pri_r5_processional_grace.description': 'Krok závojem ti na 4 s dovolí sesílat v pohybu.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Zásah za {hpFrac%} tvého zdraví zvedne štít za {amountPctMaxHp%}, jednou za {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Když se tvůj Ochranný žalm vyčerpá, příští modlitba nebo Očistný hymnus je okamžitý.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Kdo prolomí tvůj Ochranný žalm, 2 s se nehne z místa, jednou za 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Chvalozpěv hrůzy se obnoví o {cooldownFlat} s dřív a {duration} s po něm běháš o {value~} rychleji.',
  'entities.talents.pri_r14_measured_faith.description': 'Po každých {n} kouzlech je další zdarma.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Zlom mysli nic nestojí a dá ti {amount} many.',
  'entities.talents.pri_r17_living_covenant.description':
    'Věrouka svým léčením hojí spojencův žalm; co Hojivý chór vyléčí navíc, je štít; ozvěny Figury prodlužují tvé žalozpěvy.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Věrouka pojí dva spojence a léčí 70 % místo 30 %; nebo držíš dvě bdění, nebo spoutáš dvě Figury.',
  'entities.talents.pri_r17_second_verse.description':
    'Očistné milosrdenství, Hojivý chór, Výtrysk svatozáře a ozvěny Figury se po 2 s zopakují za 40 %.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Vyčerpaný žalm vyléčí nositele za 40 %, bdění vyléčí i 3 spojence poblíž a plný desátkový běs je o polovinu silnější.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Každá třetí modlitba nechá na {window} s požehnání: pod {belowFrac%} zdraví vyléčí nositeli {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description': 'Vyvolávač bouří, který střádá Hrom a nechá ho udeřit jedinou ranou.',
  'entities.specs.shaman.elemental.mastery':
    'Tvá kouzla jsou až o {spellDmgPct%} silnější a kritická přidají až {critDmgSpellPct%} svého poškození.',
  'entities.specs.shaman.enhancement.description': 'Bojovník, jehož zbraň odpoví na každou třetí ránu kouzlem.',
  'entities.specs.shaman.enhancement.mastery':
    'Tvé zbraně se ohánějí až o {meleeHastePct%} rychleji a Obloukový blesk stojí až o {costPct%} méně.',
  'entities.specs.shaman.restoration.description':
    'Léčitel, u kterého se hojení sbírá jako voda. V nouzi protrhne hráz.',
  'entities.specs.shaman.restoration.mastery':
    'Léčíš až o {healPct%} víc a mana se ti vrací až o {manaRegenPct%} rychleji.',
  'entities.talents.sha_r5_wolfstep.description': 'Bleskový štít a Přízračný vlk tě zbaví znehybnění i zpomalení.',
  'entities.talents.sha_r5_gathering_winds.description':
    'S kouzly Bleskový štít a Přízračný vlk přijde poryv: 3 s o 60 % rychleji, jednou za 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Po rázu můžeš {duration} s sesílat v pohybu, jednou za {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Každá jiskra, kterou vydá Bleskový štít, ti vyléčí {amountPctMaxHp%} zdraví.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Po zásahu za {hpFrac%} tvého zdraví utrpíš {duration} s o {value%} méně poškození, jednou za {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Jinovatkový ráz cíl také na {duration} s znehybní.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Zemní ráz cíl také na {duration} s umlčí.',
  'entities.talents.sha_r14_flow_state.description': 'Za každých 120 many, které utratíš, je tvé příští kouzlo zdarma.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Duch tvé zbraně sílí: Zbraň žáru živí Hrom, Zbraň vichřice má hlasitější ozvěnu, Zbraň kamene lépe kryje, Zbraň živého pramene víc nastřádá.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Úder předků obnoví Bleskovému štítu jiskru a dá 10 many, jednou za 6 s; ostatní získají s každou jiskrou {amount} many.',
  'entities.talents.sha_r17_storm_recall.description':
    'Každé čtvrté kouzlo Obloukový blesk, Úder předků nebo Hojivé vody připraví Vypustit zbraň.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Uvolnění si něco nechá: 2 Hromy, 1 krok Rytmu, nebo čtvrtinu Hojivého proudu.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Výboj Hromu, výtrysk Hojivého proudu nebo kouzlo, které umožní Slovo bouře, se zopakuje za 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'Duch tvé zbraně jedná sám: Zbraň žáru připraví Obloukový blesk, Zbraň vichřice zasáhne další 2 nepřátele, Zbraň kamene ti dá štít, Zbraň živého pramene vyléčí dalšího spojence.',
  'entities.specs.mage.fire.description':
    'Pán plamenů, který řetězí kritické zásahy v ničivé výbuchy. Rychlý, útočný a schopný zapálit spoustu nepřátel naráz.',
  'entities.specs.mage.fire.mastery':
    'Získáš až {crit%} kritické šance a tvá kritická ohnivá kouzla pálí cíl až za {ignitionPct%} poškození navíc.',
  'entities.specs.mage.frost.description':
    'Mág, který ovládá bojiště ledem, zpomalením a zmrazením. Střádá sílu ledovců a nepřátele ničí přesnými údery.',
  'entities.specs.mage.frost.mastery':
    'Získáš až {spellDmgPct%} poškození kouzly a proti znehybněným a zmrazeným nepřátelům až {critVsRooted%} kritické šance.',
  'entities.specs.mage.arcane.description':
    'Mág, který ohýbá čas a éter, aby ochránil spojence. Předvídá rány, opakuje léčení a vrací poškození, než je pozdě.',
  'entities.specs.mage.arcane.mastery': 'Máš až o {manaPct%} víc many a vrací se ti až o {manaRegenPct%} rychleji.',
  'entities.talents.mag_r5_twin_flicker.description': 'Mihotavý krok má víc nabití: +{bonusCharges}.',
  'entities.talents.mag_r5_dartstride.description':
    'Mihotavý krok můžeš použít uprostřed sesílání a sesílání pokračuje.',
  'entities.talents.mag_r8_warded.description':
    'Dokud drží některá tvá bariéra, utrpíš o {barrierDrPct%} méně poškození.',
  'entities.talents.mag_r8_temporal_rift.description': 'Tvé bariéry tě také zbaví znehybnění.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Zásah za {hpFrac%} tvého zdraví připraví Ledová pouta a {duration} s běháš o {value~} rychleji, jednou za {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description': 'Učarovat je okamžité, ale obnova trvá {cooldownFlat} s.',
  'entities.talents.mag_r11_rime_ambush.description': 'Ledová pouta mají víc nabití: +{bonusCharges}.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Každá utracená desetina many zkrátí obnovu tvé obrany o {manaDefCdrPer10} s, nejvýš o 10 s za 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Mráz po ohni nebo oheň po mrazu: 8 s způsobuješ o 15 % víc poškození, jednou za 30 s.',
  'entities.specs.warlock.affliction.description': 'Soudce odsouzených, který žije z jejich činů a vynáší Ortel.',
  'entities.specs.warlock.affliction.mastery': 'Tvé průběžné poškození je až o {dotDmgPct%} silnější.',
  'entities.specs.warlock.demonology.description': 'Pán mrtvých, který za armádu platí dušemi.',
  'entities.specs.warlock.demonology.mastery':
    'Tvoji sluhové jsou až o {petDmgPct%} silnější a převezmou až {petDmgSharePct%} tvých ran.',
  'entities.specs.warlock.destruction.description': 'Žhář světů, který sbírá Zkázu na blesky, po kterých je po boji.',
  'entities.specs.warlock.destruction.mastery': 'Tvá kritická kouzla přidají až {critDmgSpellPct%} svého poškození.',
  'entities.talents.wlk_r5_bane.description':
    'Po každé druhé kletbě nebo kouzlu Vzplanutí je příští Blesk šera okamžitý.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Cena krve ti dovolí 4 s běhat o {warlockBlacktideSpeedPct%} rychleji, jednou za 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Roubík propasti se obnoví o {cooldownFlat} s dřív a umlčí na {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Plíživá hniloba, Kletba muk a Vzplanutí zpomalí cíl každé o 10 %, nejvýš o 30 %; další ho na 2 s znehybní.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Cena krve dá o {dmgPct%} víc many a Studna duší dá každému spojenci štít za {warlockSoulwellWardPct%} zdraví.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Démoní kůže také ubere {warlockFiendhideMagicDrPct%} magického poškození.',
  'entities.talents.wlk_r14_amplify_curse.description': 'Cena krve ti dovolí {duration} s sesílat o {value~} rychleji.',
  'entities.talents.wlk_r14_ruin.description':
    'Po 1 s bez pohybu jsou tvá kouzla o {warlockAshenFocus%} silnější a zranění je nezdržuje.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Nepřítel, který pod tvými kletbami zemře předčasně, je splatí: příští jedna nebo dvě jsou zdarma.',
  'entities.talents.wlk_r17_death_coil.description': 'Vysát život vezme o {dmgPct%} víc a můžeš při něm chodit.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Sešli do 6 s stejný blesk znovu a udeří podruhé za 50 %, jednou za 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description': 'Přerušení nezastaví tvé sesílání, jednou za 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Každá třetí kletba nebo Vzplanutí zvedne bouři: {duration} s sesíláš o {value~} rychleji.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Tvé blesky jsou proti nepřátelům pod tvými kletbami o {dmgPctVsDotted%} silnější.',
  'entities.specs.druid.balance.description': 'Dítě měsíce, které seje Měsíční příliv a sklízí ho ve světle.',
  'entities.specs.druid.balance.mastery':
    'Sesíláš až o {spellHastePct%} rychleji a tvá kouzla jsou až o {spellDmgPct%} silnější.',
  'entities.specs.druid.feral.description': 'Šelma mezi šelmami: jako medvěd zeď, jako kočka nůž.',
  'entities.specs.druid.feral.mastery': 'Získáš až {maxHpPct%} zdraví a tvé drápy jsou až o {meleeDmgPct%} silnější.',
  'entities.specs.druid.restoration.description': 'Zahradník živých, který léčení zaseje včas a sklidí v nouzi.',
  'entities.specs.druid.restoration.mastery': 'Tvé průběžné léčení je až o {hotHealPct%} silnější.',
  'entities.talents.dru_r5_wildshift.description': 'Změna podoby tě zbaví znehybnění i zpomalení.',
  'entities.talents.dru_r5_loping_stride.description': 'Po změně podoby 3 s běháš o 40 % rychleji, jednou za 15 s.',
  'entities.talents.dru_r5_skylark.description': 'Trnový blesk můžeš sesílat v pohybu, ale stojí o {costPct%} víc.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Po zásahu za {hpFrac%} tvého zdraví je okamžité příští Zelené hojení, Divoký květ nebo Chňapavé kořeny, jednou za {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Proměna v medvěda ti vyléčí {amountPctMaxHp%} zdraví, jednou za {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Chňapavé kořeny jsou okamžité, ale obnova trvá {cooldownFlat} s.',
  'entities.talents.dru_r11_concussive_economy.description': 'Praštit je zdarma a obnoví se o {cooldownFlat} s dřív.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Proti znehybněným nepřátelům získáš {critVsRooted%} kritické šance.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Měsíční bič a Sluneční kopí vrátí 6 % tvé many; bez Měsíčního přílivu dá {amount} každý třetí Trnový blesk nebo Měsíční žeh.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Každý čtvrtý úder v podobě medvěda nebo kočky ti vyléčí {amountPctMaxHp%} zdraví.',
  'entities.talents.dru_r14_seedspread.description':
    'Omlazení, které doběhne, na konci vyléčí dalších {amountPctMaxHp%} a Překypující květ je zasadí každému, koho vyléčí.',
  'entities.talents.dru_r20_natures_fury.description':
    'V podobě měsíčního křídla dáš družině {moonwingPartyCritPct%} kritické šance kouzel; jako šelmě ti rychleji přibývá Stará krev; Překypující květ přidává Bujení.',
  'entities.talents.dru_r20_wild_apex.description':
    'V podobě medvěda, kočky nebo měsíčního křídla způsobuješ {duration} s po proměně o {value%} víc poškození.',
  'entities.talents.dru_r20_quickening.description':
    'Trnový blesk, Kopí hvězdopádu, Zelené hojení a Divoký květ: po každém třetím z nich je další okamžité.',
};
