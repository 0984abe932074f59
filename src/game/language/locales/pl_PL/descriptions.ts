import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Następny cios z całym twoim ciężarem: {weaponDamage} plus $d i więcej zagrożenia.',
  'entities.abilities.battle_shout.description': 'Ryk, który daje drużynie {value}% więcej siły ataku na 30 min.',
  'entities.abilities.battle_stance.description': 'Wyważona postawa, w której zyskujesz o 10% więcej szału.',
  'entities.abilities.overpower.description': 'Cios nie do uniknięcia: {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Następny Okaleczający cios w ciągu {duration} s bije o {value%} mocniej. Kumuluje się dwa razy.',
  'entities.abilities.charge.description': 'Rzucasz się na wroga, ogłuszasz go na {duration} s i zyskujesz 9 szału.',
  'entities.abilities.hamstring.description':
    'Niskie cięcie: {weaponDamage} plus $d. Spowalnia cel o {mult~} na {duration} s.',
  'entities.abilities.taunt.description': 'Zmusza cel, by atakował ciebie.',
  'entities.abilities.slam.description': 'Ciężki zamach: {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Twoje zdolności kosztują o 10% mniej szału.',
  'entities.abilities.seasoned_soldier.description':
    'Twoje zwykłe ataki bronią dwuręczną biją o 15% mocniej, nie licząc tego, co dodaje siła ataku.',
  'entities.abilities.sudden_death.description':
    'Twoje ciosy mają 10% szansy, że przez 10 s Wczesny grób będzie darmowy i zadziała bez względu na zdrowie celu.',
  'entities.abilities.mortal_strike.description':
    'Okrutny cios: {weaponDamage} plus $d. Cel otrzymuje o {value%} mniej leczenia przez {duration} s.',
  'entities.abilities.enrage_passive.description': 'W furii zadajesz o 7% więcej obrażeń i atakujesz o 25% szybciej.',
  'entities.abilities.diabolical_twinstrike.description': 'Bliźniaczy cios ma 20% szansy, że nie zużyje ładunku.',
  'entities.abilities.cleaving_blows.description': 'Czerwone żniwo zwraca ładunek zdolności Bliźniaczy cios.',
  'entities.abilities.berserker_stance.description':
    'Ryzykowna postawa: twoje ciosy krytyczne padają o 3% częściej i biją o 3% mocniej.',
  'entities.abilities.bloodthirst.description':
    'Głodny cios: {weaponDamage} plus $d. Leczy {pct%} twojego zdrowia, daje {amount} szału i ma {chance%} szansy wprawić cię w furię.',
  'entities.abilities.thunder_clap.description':
    'Wstrząsa ziemią: $d pkt obrażeń wrogom w promieniu {radius} m, a ich ciosy trwają o {mult~} dłużej przez {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Zdziera $d% pancerza celu na 30 s i budzi duże zagrożenie. Kumuluje się {maxStacks} razy.',
  'entities.abilities.shield_slam.description': 'Uderzenie tarczą: $d pkt obrażeń i {amount} szału.',
  'entities.abilities.defensive_stance.description':
    'Ostrożna postawa: budzisz o 30% więcej zagrożenia, a zadajesz i otrzymujesz o {value~} mniej obrażeń.',
  'entities.abilities.bloodrage.description': 'Płacisz {pct%} zdrowia za {amount} szału.',
  'entities.abilities.stormthrow.description': 'Rzut bronią: $d pkt obrażeń.',
  'entities.abilities.raging_gale.description':
    'Uderza dwa razy, za każdym razem {weaponDamage} plus $d, i daje {amount} szału.',
  'entities.abilities.revenge.description':
    'Smaga wrogów przed tobą w zasięgu {radius} m: $d pkt obrażeń. Unik, parowanie lub blok może dać darmowe użycie.',
  'entities.abilities.raised_guard.description': 'Otrzymujesz o {value%} mniej obrażeń fizycznych przez {duration} s.',
  'entities.abilities.pummel.description': 'Przerywa czar celu i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Ciosy krytyczne wywołują krwawienie: 20% ich obrażeń w ciągu 6 s.',
  'entities.abilities.whirlwind.description': 'Trafia wszystkich wrogów w promieniu {radius} m: $d pkt obrażeń.',
  'entities.abilities.red_harvest.description':
    'Trzy dzikie ciosy, każdy to {weaponDamage} plus $d. Wprawiają cię w furię na {duration} s.',
  'entities.abilities.furious_mending.description': 'Odzyskujesz {pct%} zdrowia w ciągu {duration} s.',
  'entities.abilities.last_stand.description': 'Twoje zdrowie rośnie o {value}% na {duration} s.',
  'entities.abilities.berserker_rage.description':
    'Otrząsasz się ze strachu i ogłuszenia i wpadasz w furię na {duration} s.',
  'entities.abilities.execute.description': 'Dobija rannego wroga: $d pkt obrażeń.',
  'entities.abilities.execute.specNote_fury': 'Daje ci {amount} szału.',
  'entities.abilities.breachmaker.description':
    'Otwiera gardę celu: {weaponDamage} plus $d. Przez {duration} s otrzymuje od ciebie o {value%} więcej obrażeń.',
  'entities.abilities.demoralizing_shout.description':
    'Wrogowie w promieniu {radius} m zadają o {pct%} mniej obrażeń przez {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Wszyscy wrogowie w promieniu {radius} m atakują ciebie.',
  'entities.abilities.heroic_leap.description': 'Skaczesz w wybrane miejsce i trafiasz wrogów: $d pkt obrażeń.',
  'entities.abilities.razor_howl.description':
    'Wycie, które tnie wrogów w promieniu {radius} m: $d pkt obrażeń. Przy okazji ich spowalnia.',
  'entities.abilities.cleave.description': 'Tnie wrogów przed tobą w zasięgu {radius} m: $d pkt obrażeń.',
  'entities.abilities.iron_resolve.description':
    'Zużywa od 20 do 40 szału na tarczę, która za każdy punkt pochłania {mult} pkt obrażeń, przez {duration} s.',
  'entities.abilities.faultline.description': 'Rozłupuje ziemię przed tobą: $d pkt obrażeń i {stunSec} s ogłuszenia.',
  'entities.abilities.intimidating_shout.description': 'Wrogowie w promieniu {radius} m uciekają przez {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Twoje następne {charges} ataki w ciągu {duration} s są krytyczne, a do tego po jednym ataku każdego sojusznika w promieniu {radius} m.',
  'entities.abilities.shield_wall.description': 'Otrzymujesz o {value%} mniej obrażeń przez {duration} s.',
  'entities.abilities.reckless_vow.description':
    'Przez {duration} s zadajesz o {value%} więcej obrażeń, ale otrzymujesz ich o {value:2%} więcej.',
  'entities.abilities.red_banner.description':
    'Wbijasz sztandar: sojusznicy w promieniu {radius} m zadają o {allyBuffPct%} więcej obrażeń przez {duration} s.',
  'entities.abilities.sweeping_strikes.description': 'Przez {duration} s twoje ciosy trafiają też drugiego wroga.',
  'entities.abilities.rallying_cry.description': 'Zdrowie drużyny rośnie o {pct%} na {duration} s.',
  'entities.abilities.intervene.description':
    'Dobiegasz do sojusznika i dajesz mu tarczę, która pochłania $d pkt obrażeń przez {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Przez {duration} s otrzymujesz o {value%} mniej obrażeń i masz o {value:2%} większą szansę na unik.',
  'entities.abilities.victory_rush.description':
    'Po zabiciu wroga: cios, który zadaje {weaponDamage} plus $d i leczy {pct%} twojego zdrowia.',
  'entities.abilities.piercing_howl.description': 'Spowalnia wrogów w promieniu {radius} m o {mult~} na {duration} s.',
  'entities.abilities.storm_bolt.description': 'Ciskasz bronią: $d pkt obrażeń i {duration} s ogłuszenia.',
  'entities.abilities.recklessness.description':
    'Przez {duration} s zyskujesz o {value%} więcej szału i {value:2%} szansy na cios krytyczny.',
  'entities.abilities.avatar.description':
    'Wyrywasz się ze wszystkiego prócz uścisku bossa i zadajesz o {value%} więcej obrażeń przez {duration} s.',
  'entities.abilities.bladestorm.description':
    'Trafia wszystkich wrogów w promieniu {radius} m: $d pkt obrażeń co sekundę przez {duration} s.',
  'entities.abilities.sanguine_aura.description':
    'Ty i sojusznicy walczący wręcz zyskujecie {attackSpeedMult~} szybkości ataku i obrażeń na {duration} s.',
  'entities.abilities.seal_of_righteousness.description': 'Już się tego nie uczy.',
  'entities.abilities.devotion_aura.description': 'Już się tego nie uczy.',
  'entities.abilities.blessing_of_might.description': 'Już się tego nie uczy.',
  'entities.abilities.crusader_strike.description': 'Już się tego nie uczy.',
  'entities.abilities.exorcism.description': 'Już się tego nie uczy.',
  'entities.abilities.rebuke.description': 'Już się tego nie uczy.',
  'entities.abilities.holy_taunt.description': 'Już się tego nie uczy.',
  'entities.abilities.holy_shock.description': 'Już się tego nie uczy.',
  'entities.abilities.flash_of_light.description': 'Już się tego nie uczy.',
  'entities.abilities.sacred_bulwark.description': 'Już się tego nie uczy.',
  'entities.abilities.holy_light.description': 'Przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.divine_ascension.description':
    'Zużywa 20 punktów Oddania i wywyższa cię na najwyżej 45 s. Oznaczone zdolności zużywają po ładunku Wywyższenia na dodatkowy efekt.',
  'entities.abilities.divine_ascension.specNote_none':
    'Dopóki nie wybierzesz specjalizacji, Oddanie gromadzą ciosy twojej broni i to one zużywają ładunki na dodatkowe obrażenia święte.',
  'entities.abilities.hammer_of_justice.description': 'Ogłusza cel na {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Ciska młotem światła: $d pkt obrażeń świętych. Zwraca ci {restoreMana} many i leczy cię o {selfHealDamageFrac%} tych obrażeń.',
  'entities.abilities.devotion_ward.description':
    'Drużyna otrzymuje o {value%} mniej obrażeń, aż zginiesz lub wybierzesz inną aurę.',
  'entities.abilities.solar_step.description':
    'Zrzucasz spowolnienia i biegniesz o {value~} szybciej przez {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Drużyna zyskuje $b siły ataku na 30 min.',
  'entities.abilities.sacred_form.description':
    'Leczysz o {value%} mocniej, masz o {value2%} większą szansę na kryt. i budzisz o {value3%} mniej zagrożenia. Użyj ponownie, by zakończyć.',
  'entities.abilities.vowkeeper_strike.description':
    'Zaprzysiężony cios: {weaponDamage} plus $d. Daje 1 punkt Oddania.',
  'entities.abilities.righteous_fury.description': 'Budzisz o 30% więcej zagrożenia.',
  'entities.abilities.consecration.description':
    'Uświęca ziemię w promieniu {radius} m na {duration} s i pali stojących na niej wrogów: $d pkt obrażeń świętych co sekundę. Pierwsze trafienie daje 1 punkt Oddania.',
  'entities.abilities.recall_the_fallen.description':
    'Przywołuje do życia poległego członka drużyny i daje mu {hpFrac%} zdrowia i many.',
  'entities.abilities.divine_protection.description': 'Daje ci tarczę o sile {pct%} twojego zdrowia na {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Zmusza cel, by atakował ciebie.',
  'entities.abilities.retribution_aura.description':
    'Kto uderzy wręcz członka drużyny, otrzymuje $b pkt obrażeń świętych, a ciosy drużyny zadają o tyle samo więcej. Trwa, aż zginiesz lub wybierzesz inną aurę.',
  'entities.abilities.bastion_rite.description':
    'Przez {duration} s otrzymujesz o {value%} mniej obrażeń i masz o {value%} więcej pancerza.',
  'entities.abilities.grace_devotion.description':
    'Przez 30 min drużyna odzyskuje $b many co 5 s i płaci za zaklęcia o {value2%} mniej.',
  'entities.abilities.lay_on_hands.description': 'Leczy sojusznika o $d% twojego maksymalnego zdrowia.',
  'entities.abilities.mercy_lance.description':
    'Przywraca sojusznikowi $d zdrowia albo przeszywa wroga: {secondAmount} pkt obrażeń świętych.',
  'entities.abilities.final_edict.description': 'Wyrok ze stali: {weaponDamage} plus $d. Daje 1 punkt Oddania.',
  'entities.abilities.solar_invocation.description':
    'Wzywa słońce: przywraca sojusznikowi $d zdrowia albo pali wroga, {secondAmount} pkt obrażeń świętych.',
  'entities.abilities.faithforged_guard.description':
    'Następny cios w ciebie w ciągu {duration} s traci do $b pkt obrażeń, a napastnik dostaje je z powrotem jako święte.',
  'entities.abilities.radiant_devotion.description': 'Drużyna zyskuje $b mocy zaklęć na 30 min.',
  'entities.abilities.life_covenant.description':
    'Przez {duration} s następny śmiertelny cios zostawia sojusznikowi {value%} zdrowia.',
  'entities.abilities.sunward_disc.description':
    'Ciskasz tarczą: $d pkt obrażeń świętych. Odbija się i trafia jeszcze {jumps} wrogów, każdego za {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Przerywa czar celu i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Zamach tarczą przez wrogów przed tobą w zasięgu {radius} m: $d pkt obrażeń świętych.',
  'entities.abilities.guardian_covenant.description':
    'Ty i sojusznik otrzymujecie o {value%} mniej obrażeń przez {duration} s.',
  'entities.abilities.dawnfall.description':
    'Światło spada na wrogów w promieniu {radius} m: $d pkt obrażeń. Daje 1 punkt Oddania.',
  'entities.abilities.dawns_embrace.description': 'Wielka modlitwa, która przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.holy_shield.description':
    'Przez {duration} s blokujesz o {value%} częściej, za tarczą o sile $d% twojego zdrowia. Pobliscy wrogowie zwracają się przeciw tobie.',
  'entities.abilities.valkyrs_calling.description':
    'Lecisz na wroga poza zasięgiem wszelkiej krzywdy i lądujesz: $d pkt obrażeń świętych wrogom w promieniu {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Zyskujesz {amount} punktów Oddania, a przez {duration} s zadajesz obrażenia i leczysz o {value%} mocniej.',
  'entities.abilities.radiant_chorus.description': 'Przywraca drużynie w promieniu {radius} m $d zdrowia.',
  'entities.abilities.oath_chain.description':
    'Przyciąga wroga do ciebie i spowalnia go o {slowMult~} na {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Ciska młotem w rannego wroga: $d pkt obrażeń świętych. Gdy działa Boskie wywyższenie lub Mściwy gniew, nada się każdy wróg.',
  'entities.abilities.beacon_of_light.description':
    'Oznacza sojusznika. Część twojego leczenia innych dociera też do niego.',
  'entities.abilities.sun_gods_verdict.description':
    'Oznacza wroga na {duration} s. Wyrok zapada, gdy po raz trzeci trafi go Ostateczny edykt lub Spadający świt. Edykt zadaje wtedy {singleTargetMin}–{singleTargetMax} pkt obrażeń, świt {areaMin}–{areaMax} w promieniu {areaRadius} m i ogłusza na {stunDuration} s.',
  'entities.abilities.aegis_first_dawn.description':
    'Utrzymuje kopułę o promieniu {radius} m przez {duration} s. Sojusznicy w środku otrzymują o {damageReduction%} mniej obrażeń i odzyskują {tickMin}–{tickMax} zdrowia co sekundę. Utrzymana do końca leczy jeszcze $d i przyspiesza ich o {speedMult~} na {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'Przez {duration} s jesteś w eterze: o {speedMult~} szybciej, z pancerzem większym o {armorPct}%, i nic cię nie zatrzyma. Wrogowie, przez których przejdziesz, zostają oznaczeni, płoną, a na koniec marszu trafia ich wybuch.',
  'entities.abilities.aura_mastery.description': 'Przez {duration} s twoje aury Oddania działają podwójnie.',
  'entities.abilities.mend_pet.description': 'Już się tego nie uczy.',
  'entities.abilities.wyvern_sting.description': 'Już się tego nie uczy.',
  'entities.abilities.raptor_strike.description':
    'Szybkie cięcie: {weaponDamage} plus $d. Gdy trafi, przywraca 15 skupienia.',
  'entities.abilities.raptor_strike.specNote_survival': 'Buduje też Rozpęd łowów.',
  'entities.abilities.trueshot_aura.description': 'Drużyna zyskuje $b siły ataku na 30 min.',
  'entities.abilities.aspect_of_the_hawk.description': 'Bystrość błotniaka: $b siły ataku więcej. Jedna maska naraz.',
  'entities.abilities.serpent_sting.description': 'Kolec, który zatruwa: $o pkt obrażeń w ciągu {duration} s.',
  'entities.abilities.trailbreak.description': 'Odskakujesz o {distance} m w tył.',
  'entities.abilities.arcane_shot.description': 'Strzał, który zadaje $d pkt obrażeń tajemnych.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Zwinność kuny: masz o {value%} większą szansę na unik. Jedna maska naraz.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Krok charta: biegniesz o {value~} szybciej. Jedna maska naraz.',
  'entities.abilities.pack_command.description':
    'Twoja bestia uderza cel: $d pkt obrażeń. Trafienie przywraca {focus} skupienia i buduje Dzikość watahy; każdy jej poziom wzmacnia ciosy bestii o 10%, a przy 3 ta zdolność zmienia się w Spuszczenie bestii.',
  'entities.abilities.measured_shot.description': 'Spokojny strzał: $d pkt obrażeń i {amount} skupienia.',
  'entities.abilities.hunting_momentum.description':
    'Patroszący cios buduje na 8 s Rozpęd, najwyżej 3. Przy 3 następny cios bronią bije mocniej.',
  'entities.abilities.fieldcraft_reentry.description':
    'Po zdolności Przetarcie szlaku następny cios w ciągu 12 s zużywa Rozpęd na większe obrażenia.',
  'entities.abilities.bloodhook.description':
    'Zahaczasz wroga i wpadasz na niego. Krwawi: $d pkt obrażeń w ciągu {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Odzyskujesz {pct%} zdrowia w ciągu {duration} s.',
  'entities.abilities.concussive_shot.description': 'Spowalnia cel o {mult~} na {duration} s.',
  'entities.abilities.shellskin.description':
    'Otrzymujesz o {value%} mniej obrażeń przez {duration} s. Nie możesz atakować.',
  'entities.abilities.counter_shot.description': 'Przerywa czar celu i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Zdobywasz zaufanie bestii, która nie jest elitą ani nie przewyższa cię poziomem. Jeden towarzysz naraz.',
  'entities.abilities.dismiss_pet.description': 'Odsyła towarzysza z powrotem na wolność.',
  'entities.abilities.revive_pet.description':
    'Przywraca towarzyszowi $o zdrowia w ciągu {duration} s albo wskrzesza go z 35% zdrowia.',
  'entities.abilities.wing_clip.description':
    'Cięcie, które zadaje {weaponDamage} plus $d i spowalnia cel o {mult~} na {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Przez {duration} s twoja bestia zadaje o {value%} więcej obrażeń, a ty o {value:2%}. Spuszczenie bestii bije w tym czasie o 50% mocniej.',
  'entities.abilities.cold_focus.description':
    'Zyskujesz {amount} skupienia. Twoje następne 3 strzały kosztują połowę i biją o 20% mocniej.',
  'entities.abilities.mongoose_bite.description': 'Rozrywa ranę: {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Przez {duration} s na wybrane miejsce spadają strzały: $d pkt obrażeń dwa razy na sekundę wrogom w promieniu {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Zastawia pułapkę pod celem albo u twoich stóp. Unieruchamia pierwszego wroga na {rootDuration} s i spowalnia wszystkich w promieniu {radius} m o {slowMult~} na {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Długi, zabójczy naciąg: $d pkt obrażeń.',
  'entities.abilities.shrapnel_charge.description':
    'Wybucha na celu: $d pkt obrażeń. Wrogowie w promieniu {radius} m otrzymują {splashMin}–{splashMax} pkt obrażeń i krwawią za {spreadTotal} w ciągu {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Wypuszcza {ticks} strzał w ciągu {duration} s, każda zadaje $d pkt obrażeń. Możesz strzelać w ruchu.',
  'entities.abilities.stampede.description':
    'Do łowów dołączają na {duration} s dzikie bestie ({beasts}), a każda zadaje $d pkt obrażeń co {attackInterval} s. Gdy odejdą, każda Komenda watahy może wezwać je wcześniej.',
  'entities.abilities.bloodtrail_assault.description':
    'Przez {duration} s twoje haki się rozprzestrzeniają, a bestia dołącza do każdego ugryzienia.',
  'entities.abilities.unleash_beast.description':
    'Zużywa Dzikość watahy: bestia zadaje $d pkt obrażeń, a wrogom w promieniu {radius} m {secondAmount} (o {secondaryClapMult~} więcej tym, którzy nie są jej celem). Potem szaleje przez {frenzyDuration} s: bije o 25% mocniej i o 35% szybciej, a Zgubny strzał trafia też 2 wrogów obok celu.',
  'entities.abilities.startle_shot.description': 'Zatrzymuje cel w miejscu na {duration} s. Obrażenia to przerywają.',
  'entities.abilities.deterrence.description': 'Przez {duration} s masz o {value%} większą szansę na unik.',
  'entities.abilities.multi_shot.description':
    'Wachlarz strzał trafia wrogów w promieniu {radius} m od wybranego miejsca: $d pkt obrażeń.',
  'entities.abilities.frost_trap.description':
    'Zastawia u twoich stóp pułapkę, która zamraża na {duration} s pierwszego wroga, który jej dotknie.',
  'entities.abilities.aspect_of_the_wild.description':
    'Sojusznicy w promieniu {radius} m zyskują {amount} siły ataku i atakują o {mult~} szybciej przez 5 min.',
  'entities.abilities.pack_rally.description':
    'Wkładasz maskę charta i podrywasz sojuszników w promieniu {radius} m: przez {duration:2} s biegną o {value~} szybciej, a atakują i rzucają zaklęcia o 10% szybciej.',
  'entities.abilities.sinister_strike.description': 'Szybkie cięcie: {weaponDamage} plus $d. Daje 1 punkt kombinacji.',
  'entities.abilities.sinister_strike.specNote_combat': 'Podczas Czerwonego pola zmienia się w Sierpowy.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Dodaje ładunek Rytuału jadu.',
  'entities.abilities.eviscerate.description': 'Cios kończący: $d pkt obrażeń.',
  'entities.abilities.eviscerate.specNote_combat':
    'Przy co najmniej 4 punktach kombinacji rozpoczyna Czerwone pole na 8 s i na ten czas zmienia się w Zgaszone światło.',
  'entities.abilities.eviscerate.specNote_assassination':
    'Przy 6 ładunkach Rytuału jadu zmienia się w Jadowite rozdarcie.',
  'entities.abilities.garrote.description':
    'Zaciska drut na gardle: $d pkt obrażeń i jeszcze $o w ciągu {duration} s. Daje 1 punkt kombinacji.',
  'entities.abilities.garrote.specNote_subtlety': 'Z ukrycia buduje Półmrok.',
  'entities.abilities.stealth.description':
    'Wtapiasz się w cienie, ale ruszasz się o {value~} wolniej. Atak lub obrażenia cię zdradzą. Użyj ponownie, by wyjść z ukrycia.',
  'entities.abilities.stealth.specNote_subtlety':
    'Ataki z ukrycia budują Półmrok; przy 3 następny jest darmowy i nie wymaga ukrycia.',
  'entities.abilities.backstab.description': 'Pchnięcie w plecy: {weaponDamage} plus $d. Daje 1 punkt kombinacji.',
  'entities.abilities.backstab.specNote_assassination': 'Dodaje ładunek Rytuału jadu.',
  'entities.abilities.ambush.description': 'Spadasz na cel od tyłu: {weaponDamage} plus $d. Daje 1 punkt kombinacji.',
  'entities.abilities.ambush.specNote_subtlety': 'Z ukrycia buduje Półmrok. Przy 3 Półmroku działa z każdej strony.',
  'entities.abilities.gouge.description':
    'Dźgnięcie za $d pkt obrażeń, które oślepia bólem na {duration} s i daje 1 punkt kombinacji. Obrażenia to przerywają.',
  'entities.abilities.kick.description': 'Przerywa czar celu i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.evasion.description': 'Przez {duration} s masz o {value%} większą szansę na unik.',
  'entities.abilities.kidney_shot.description':
    'Cios kończący, który ogłusza na {base} s, plus {perCombo} s za każdy punkt kombinacji.',
  'entities.abilities.cheap_shot.description': 'Z ukrycia: ogłusza na {duration} s i daje 2 punkty kombinacji.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Z ukrycia buduje Półmrok.',
  'entities.abilities.slice_and_dice.description':
    'Ruch kończący: atakujesz o {mult~} szybciej przez {basedur} s, plus {perCombo} s za każdy punkt kombinacji.',
  'entities.abilities.sprint.description': 'Biegniesz o {value~} szybciej przez {duration} s.',
  'entities.abilities.sap.description':
    'Pozbawia niczego niespodziewającego się wroga przytomności na {duration} s. Obrażenia go budzą.',
  'entities.abilities.crippling_poison.description': 'Pokrywa broń na 30 min: trafienia mogą spowolnić o 40% na 8 s.',
  'entities.abilities.venom_dart.description': 'Zatruta strzałka: $d pkt obrażeń i 1 punkt kombinacji.',
  'entities.abilities.venom_dart.specNote_assassination': 'Dodaje ładunek Rytuału jadu.',
  'entities.abilities.expose_armor.description':
    'Ruch kończący, który za każdy punkt kombinacji zdziera 2% pancerza celu, do $d%, na 30 s.',
  'entities.abilities.rupture.description':
    'Kończąca rana, która krwawi przez {baseDuration} s, plus {perComboDuration} s za każdy punkt kombinacji: $o pkt obrażeń przy pięciu.',
  'entities.abilities.instant_poison.description':
    'Pokrywa broń na 30 min: każde trafienie zadaje $d pkt obrażeń więcej.',
  'entities.abilities.deadly_poison.description':
    'Pokrywa broń na 30 min paskudniejszą miksturą: każde trafienie zadaje $d pkt obrażeń więcej.',
  'entities.abilities.vanish.description': 'Znikasz w ukryciu na najwyżej {duration} s, nawet w środku walki.',
  'entities.abilities.adrenaline_rush.description': 'Energia wraca dwa razy szybciej przez {duration} s.',
  'entities.abilities.blind.description': 'Oślepia cel na {duration} s. Obrażenia to przerywają.',
  'entities.abilities.cold_blood.description': 'Twój następny atak w ciągu {duration} s jest krytyczny.',
  'entities.abilities.blade_flurry.description':
    'Przez {duration} s atakujesz o {value~} szybciej i trafiasz drugiego wroga.',
  'entities.abilities.hemorrhage.description':
    'Cięcie, które zadaje {weaponDamage} plus $d i daje 1 punkt kombinacji. Cel krwawi o {value%} mocniej przez {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Przez {duration} s masz o {value%} większą szansę na unik, a pobliscy wrogowie są wolniejsi o {mult~}.',
  'entities.abilities.flurry_of_knives.description': 'Noże trafiają wrogów w promieniu {radius} m: $d pkt obrażeń.',
  'entities.abilities.veilstrike.description':
    'Cios, który zadaje {weaponDamage} plus $d i daje 1 punkt kombinacji. Przez {duration} s zadajesz o {value%} więcej obrażeń.',
  'entities.abilities.ghostly_strike.description':
    'Cios, który zadaje {weaponDamage} plus $d i daje 1 punkt kombinacji. Przez {duration} s masz o {value%} większą szansę na unik.',
  'entities.abilities.cloak_of_shadows.description':
    'Zrzucasz szkodliwą magię i otrzymujesz o {value%} mniej obrażeń przez {duration} s.',
  'entities.abilities.shadowstep.description': 'Przechodzisz przez cień za plecy wroga.',
  'entities.abilities.body_blow.description':
    'Ciężki hak: {weaponDamage} plus $d. Daje 2 punkty kombinacji i buduje Czerwone pole.',
  'entities.abilities.knockout_blow.description':
    'Kończy Czerwone pole ciosem za $d pkt obrażeń, o 25% mocniejszym za każdy jego poziom, i przywraca {amount} energii.',
  'entities.abilities.thieves_chorus.description':
    'Drużyna w promieniu {radius} m atakuje i rzuca zaklęcia o {mult~} szybciej przez {duration} s. Potem wszyscy łapią oddech i przez jakiś czas nie da się tego powtórzyć.',
  'entities.abilities.preparation.description': 'Od razu odnawia Chyże pięty, Widmowe stopy i Krok w dym.',
  'entities.abilities.venomrend.description':
    'Zużywa Rytuał jadu na cios kończący: $d pkt obrażeń. Twoje krwawienia na celu pękają od razu, świeża rana zadaje $o pkt obrażeń w ciągu {duration} s, a ty odzyskujesz {amount} energii.',
  'entities.abilities.smite.description': 'Palący werset, który zadaje $d pkt obrażeń świętych.',
  'entities.abilities.lesser_heal.description': 'Przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.power_word_fortitude.description': 'Drużyna zyskuje {value}% wytrzymałości na 30 min.',
  'entities.abilities.holy_nova.description':
    'Przywraca drużynie w promieniu {radius} m $d zdrowia i pali tam wrogów: {secondAmount} pkt obrażeń świętych.',
  'entities.abilities.shadow_word_pain.description':
    'Tren, od którego cel niszczeje: $o pkt obrażeń cienia w ciągu {duration} s.',
  'entities.abilities.veilstep.description': 'Przechodzisz przez zasłonę, {distance} m w przód.',
  'entities.abilities.mind_blast.description': 'Łamie umysł: $d pkt obrażeń cienia.',
  'entities.abilities.power_word_shield.description':
    'Daje sojusznikowi tarczę, która pochłania $d pkt obrażeń przez {duration} s.',
  'entities.abilities.renew.description': 'Przywraca sojusznikowi $o zdrowia w ciągu {duration} s.',
  'entities.abilities.psychic_scream.description':
    'Wrogowie w promieniu {radius} m uciekają przez {duration} s. Obrażenia mogą to przerwać.',
  'entities.abilities.scouring_mercy.description':
    'Zadaje wrogowi $d pkt obrażeń świętych albo przywraca sojusznikowi {secondAmount} zdrowia. Sojuszników, których łączy Doktryna, leczy o 30% obrażeń.',
  'entities.abilities.prayer_of_healing.description': 'Przywraca drużynie w promieniu {radius} m $d zdrowia.',
  'entities.abilities.seraphic_vigil.description':
    'Czuwa nad sojusznikiem przez {duration} s. Gdy cios zostawi mu mniej niż 35% zdrowia, przywraca mu $b.',
  'entities.abilities.summon_tithefiend.description':
    'Zużywa całą Mroczną dziesięcinę i wzywa dziesięcinnika na 6 do 15 s. Co 2 s zadaje on 20–24 pkt obrażeń cienia plus 15% twojej mocy zaklęć, a za każdy dalszy poziom jeszcze więcej.',
  'entities.abilities.shadowform.description':
    'Zadajesz o {value%} więcej obrażeń cienia i otrzymujesz o {value2%} mniej obrażeń. Leczenie to przerywa.',
  'entities.abilities.power_infusion.description': 'Sojusznik rzuca zaklęcia o {value~} szybciej przez {duration} s.',
  'entities.abilities.heal.description': 'Przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.mind_flay.description':
    'Wyniszcza umysł celu: $d pkt obrażeń cienia co sekundę przez {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'Sojusznik otrzymuje o {value%} mniej obrażeń przez {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Śpiewasz przez {duration} s i co 2 s przywracasz drużynie w promieniu {radius} m $d zdrowia.',
  'entities.abilities.flash_heal.description': 'Szybko przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.silence.description': 'Ucisza cel na {duration} s.',
  'entities.abilities.mind_sear.description':
    'Wypala umysły wrogów w promieniu {radius} m od wybranego miejsca: $d pkt obrażeń cienia co sekundę przez {duration} s.',
  'entities.abilities.inner_focus.description':
    'Twoje następne zaklęcie w ciągu {duration} s nic nie kosztuje i nie da się go przerwać.',
  'entities.abilities.desperate_prayer.description': 'Od razu leczy {pct%} twojego zdrowia.',
  'entities.abilities.frostbrand_weapon.description': 'Już się tego nie uczy.',
  'entities.abilities.lightning_bolt.description': 'Ciska łukiem błyskawicy: $d pkt obrażeń natury.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Trafienie zachowuje 1 Grom.',
  'entities.abilities.healing_wave.description': 'Przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.rockbiter_weapon.description':
    'Wiąże kamień z twoją bronią na 30 min: każde trafienie zadaje $d pkt obrażeń więcej.',
  'entities.abilities.lightning_shield.description':
    '{charges} iskry krążą wokół ciebie przez 10 min. Każda razi napastnika: $b pkt obrażeń natury.',
  'entities.abilities.earth_shock.description': 'Wstrząsa celem: $d pkt obrażeń, i przerywa mu czar na {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Łuk pioruna i Gałąź nieba gromadzą Grom, najwyżej 5. Uwalniają go Ziemny wstrząs i Przebudzenie uskoku. Łuk pioruna ma 25% szansy, by na 10 s przygotować Gałąź nieba: działa natychmiast, za pół ceny i daje 3 Gromy.',
  'entities.abilities.flametongue_weapon.description':
    'Twoja broń płonie przez 30 min: $d pkt obrażeń ognia za trafienie i $b mocy zaklęć.',
  'entities.abilities.elemental_mastery.description':
    'Następny Łuk pioruna lub następna Gałąź nieba w ciągu 12 s działa natychmiast, a następny wybuch Gromu jest silniejszy.',
  'entities.abilities.galeheart_weapon.description':
    'Wiąże wicher z twoją bronią na 30 min: trafienia podtrzymują zdolność Kadencja ducha wojny, a wiatr je powtarza.',
  'entities.abilities.warspirit_cadence.description':
    'Co trzecie trafienie bronią daje Burzowy czar: następny pocisk lub leczenie działa natychmiast i za pół ceny.',
  'entities.abilities.stormstrike.description': 'Gromki cios: {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Wiąże źródło z twoją bronią na 30 min: część twojego leczenia zbiera się na sojuszniku jako Kojący nurt.',
  'entities.abilities.tidecall.description': 'Fala od razu przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.flame_shock.description': 'Pali cel: $d pkt obrażeń i jeszcze $o w ciągu {duration} s.',
  'entities.abilities.ghost_wolf.description': 'Biegniesz o {value~} szybciej jako widmowy wilk. Atak to przerywa.',
  'entities.abilities.frost_shock.description': 'Mrozi cel: $d pkt obrażeń, i spowalnia go o {mult~} na {duration} s.',
  'entities.abilities.chain_heal.description':
    'Przywraca sojusznikowi $d zdrowia, po czym przeskakuje na jeszcze {jumps}; każdy skok leczy {falloff%} poprzedniego.',
  'entities.abilities.unleash_weapon.description':
    'Uwalnia ducha twojej broni. Broń płomieni pali i gromadzi 2 Gromy, Broń wichru uderza i cię przyspiesza, Broń kamienia uderza, prowokuje i cię osłania, Broń źródła życia wyzwala Kojący nurt sojusznika.',
  'entities.abilities.chain_lightning.description':
    'Piorun razi cel i jeszcze {jumps} wrogów: każdego za $d pkt obrażeń natury.',
  'entities.abilities.stormsurge.description': 'Zużycie Burzowego czaru ma 25% szansy, by odnowić Cios przodków.',
  'entities.abilities.earthquake.description':
    'Ziemia w promieniu {radius} m od wybranego miejsca drży przez {duration} s: $d pkt obrażeń natury co {interval} s. Przy 5 Gromach zużywa je i bije dwa razy mocniej.',
  'entities.abilities.bloodlust.description':
    'Drużyna w promieniu {radius} m atakuje i rzuca zaklęcia o {mult~} szybciej przez {duration} s. Przez 10 min nie da się tego powtórzyć.',
  'entities.abilities.elemental_trance.description':
    'Przez {duration} s otrzymujesz o {value%} mniej obrażeń, a 20% tych, które zadajesz, wraca jako mana.',
  'entities.abilities.ancestor_return.description':
    'Przywołuje do życia wszystkich poległych z drużyny w promieniu 40 m i daje im {hpFrac%} zdrowia i many.',
  'entities.abilities.stoneward.description':
    'Strzeże sojusznika przez 60 s. Każdy z następnych 6 ciosów leczy go o 5% zdrowia, najwyżej co 3 s.',
  'entities.abilities.earthbind.description':
    'Unieruchamia wrogów w promieniu {radius} m od wybranego miejsca na {duration} s, po czym spowalnia ich o 40% na 6 s.',
  'entities.abilities.healing_stream.description': 'Źródło przywraca sojusznikowi $o zdrowia w ciągu {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'Przez 12 s duchy odpowiadają ci o wiele chętniej: Grom, Kadencja i Kojący nurt rosną szybciej.',
  'entities.abilities.fireball.description': 'Ciska kulą żaru: $d pkt obrażeń ognia i jeszcze $o w ciągu {duration} s.',
  'entities.abilities.frost_armor.description': 'Okrywa cię szadzią: $b pancerza więcej na 30 min.',
  'entities.abilities.arcane_intellect.description': 'Drużyna zyskuje {value}% intelektu na 30 min.',
  'entities.abilities.frostbolt.description':
    'Lanca szronu zadaje $d pkt obrażeń mrozu i spowalnia cel o {mult~} na {duration} s.',
  'entities.abilities.conjure_water.description':
    'Splata z powietrza 2 butelki wody. Im wyższa ranga, tym lepsza woda.',
  'entities.abilities.conjure_food.description':
    'Splata z powietrza 2 bochenki chleba. Im wyższa ranga, tym lepszy chleb.',
  'entities.abilities.frost_nova.description':
    'Lód wybucha wokół ciebie: wrogowie w promieniu {radius} m otrzymują $d pkt obrażeń mrozu i są unieruchomieni na {duration} s. Obrażenia mogą ich uwolnić.',
  'entities.abilities.arcane_missiles.description':
    'Wystrzeliwuje co sekundę strzałkę przez {duration} s, każda zadaje $d pkt obrażeń tajemnych. Zużywa Tajemne ładunki, by bić mocniej.',
  'entities.abilities.temporal_barrier.description':
    'Daje sojusznikowi tarczę, która pochłania $d pkt obrażeń przez {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Zadaje $d pkt obrażeń tajemnych i zostawia Tajemny ładunek, najwyżej 4. Z każdym następny Przypływ eteru jest silniejszy, szybszy i dużo droższy.',
  'entities.abilities.temporal_mend.description': 'Cofa rany: przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.fire_blast.description':
    'Żar od razu spada na cel: $d pkt obrażeń ognia. Można użyć podczas rzucania zaklęcia.',
  'entities.abilities.pyroblast.description':
    'Wielka lanca płomieni zadaje $d pkt obrażeń ognia i jeszcze $o w ciągu {duration} s.',
  'entities.abilities.hot_streak.description':
    'Dwa krytyczne trafienia ogniem z rzędu sprawiają, że następna Lanca ognia lub następny Słup ognia działa natychmiast i za darmo.',
  'entities.abilities.blazing_barrier.description':
    'Pochłania $d pkt obrażeń przez {duration} s i pali napastników za $b.',
  'entities.abilities.ice_lance.description': 'Odłamek lodu: $d pkt obrażeń. Trzy razy tyle zamarzniętym celom.',
  'entities.abilities.fingers_of_frost.description':
    'Szronowa lanca ma 15% szansy, że następna Lodowa lanca trafi tak, jakby cel był zamarznięty. Trzyma 2.',
  'entities.abilities.brain_freeze.description':
    'Szronowa lanca ma 20% szansy, że następny Bicz zimy zadziała natychmiast i za darmo.',
  'entities.abilities.ice_barrier.description': 'Zasłona mrozu pochłania $d pkt obrażeń przez {duration} s.',
  'entities.abilities.blink.description': 'Przeskakujesz {distance} m w przód i uwalniasz się z unieruchomienia.',
  'entities.abilities.polymorph.description':
    'Zmienia bestię lub humanoida w owcę na {duration} s. Owca szybko zdrowieje, a obrażenia zdejmują urok.',
  'entities.abilities.arcane_explosion.description': 'Wybuch wśród wrogów w promieniu {radius} m: $d pkt obrażeń.',
  'entities.abilities.temporal_echo.description':
    'Przywraca sojusznikowi $d zdrowia. Przez {duration} s leczy go też część twoich obrażeń tajemnych.',
  'entities.abilities.collective_reversal.description':
    'Cofa śmierć wszystkich poległych z drużyny w promieniu 40 m. Wstają z {hpFrac%} zdrowia i many.',
  'entities.abilities.flurry.description':
    'Trzy smagnięcia lodem, każde za $d pkt obrażeń mrozu. Dla następnych 2 zaklęć cel liczy się jako zamarznięty.',
  'entities.abilities.counterspell.description': 'Przerywa czar celu i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Twoje następne zaklęcie w ciągu {duration} s działa natychmiast.',
  'entities.abilities.summon_water_elemental.description': 'U twego boku walczy żywiołak wody.',
  'entities.abilities.perfect_moment.description':
    'Od razu zyskujesz 4 Tajemne ładunki. Przez 10 s Eterowe strzałki ich nie zużywają.',
  'entities.abilities.scorch.description':
    'Oparza cel: $d pkt obrażeń ognia, a ty biegniesz o {value~} szybciej przez {duration} s. Można rzucać w ruchu.',
  'entities.abilities.combustion.description':
    'Przez {duration} s twoje zaklęcia ognia mają o {value%} większą szansę na kryt.',
  'entities.abilities.ignition.description':
    'Krytyczne trafienia ogniem palą jeszcze za 30% swoich obrażeń w ciągu 6 s.',
  'entities.abilities.cauterize.description':
    'Cios, który by cię zabił, zostawia ci 30% zdrowia i pali cię przez 6 s. Może ocalić cię ponownie po 5 min.',
  'entities.abilities.blizzard.description':
    'Przez {duration} s w promieniu {radius} m od wybranego miejsca spada lód: $d pkt obrażeń mrozu co sekundę i spowolnienie o {slowMult~}. Z każdym trafieniem Zamarznięta kula wraca szybciej.',
  'entities.abilities.shatter.description':
    'Twoje zaklęcia mają o 30% większą szansę na kryt. przeciw zamarzniętym celom.',
  'entities.abilities.fireball_form.description':
    'Stajesz się dryfującym żarem, szybszym o {value~}, który nie atakuje ani nie rzuca zaklęć. Użyj ponownie, by wrócić.',
  'entities.abilities.evocation.description':
    'Podtrzymujesz czar przez {duration} s i odzyskujesz {amount} many co sekundę.',
  'entities.abilities.temporal_cascade.description':
    'Przywraca $d zdrowia sojusznikowi i najbliższym mu w promieniu {radius} m, razem {maxTargets} osobom. Przez {duration} s leczy ich też część twoich obrażeń tajemnych.',
  'entities.abilities.flamestrike.description':
    'Słup ognia trafia wrogów w promieniu {radius} m od wybranego miejsca: $d pkt obrażeń ognia.',
  'entities.abilities.icy_veins.description': 'Rzucasz zaklęcia o {value~} szybciej przez {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Mrozi wrogów przed tobą: $d pkt obrażeń mrozu, i spowalnia ich o {slowMult~} na {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Przez {duration} s zadajesz obrażenia i leczysz o {value%} mocniej.',
  'entities.abilities.temporal_rewind.description':
    'Sojusznicy w promieniu {radius} m odzyskują {fraction%} obrażeń z ostatnich {windowSec} s, najwyżej {maxHpFraction%} swojego zdrowia.',
  'entities.abilities.temporal_hourglass.description':
    'Stawia klepsydrę, która czeka $g s. Wróg, który na nią wejdzie, zawisa na $e s ($p s w walce z graczami) albo do zranienia. Ty lub sojusznik odpoczywacie w niej $t s: leczy $h% zdrowia, a odnowienia biegną o $s% szybciej ($a% u sojusznika).',
  'entities.abilities.dragons_breath.description':
    'Przytrzymaj, by nabrać tchu, i wypuść stożek ognia: od $d pkt obrażeń ognia i {incapacitateDuration} s oszołomienia do {secondAmount} i {incapacitateDuration:4} s. Pełny oddech zawsze trafia krytycznie.',
  'entities.abilities.deep_freeze.description': 'Zamraża cel na kość na {duration} s.',
  'entities.abilities.ice_block.description': 'Lód chroni cię przed wszystkim przez {duration} s. Nie możesz działać.',
  'entities.abilities.frozen_orb.description':
    'Kula lodu dryfuje w przód przez {duration} s: $d pkt obrażeń mrozu co sekundę w promieniu {radius} m i spowolnienie o 30%. Daje ci sople.',
  'entities.abilities.temporal_reversal.description':
    'Cofa śmierć sojusznika, nawet w środku walki. Wstaje z {hpFrac%} zdrowia i many.',
  'entities.abilities.meteor.description':
    'Gwiazda spada na wybrane miejsce: $d pkt obrażeń ognia w promieniu {radius} m, po czym ziemia pali za {secondAmount} co sekundę przez {duration} s.',
  'entities.abilities.glacial_spike.description':
    'Zużywa 5 sopli na wielki szpic: $d pkt obrażeń mrozu, a cel jest unieruchomiony na {duration} s.',
  'entities.abilities.glacial_front.description':
    'Przytrzymaj, by zebrać czoło lodu, i puść: od $d pkt obrażeń mrozu do {secondAmount} i spowolnienie o {slowMult~} na {slowDuration} s. Pełne czoło także unieruchamia.',
  'entities.abilities.temporal_acceleration.description':
    'Drużyna w promieniu {radius} m atakuje i rzuca zaklęcia o {mult~} szybciej przez {duration} s. Przez 10 min nie da się tego powtórzyć.',
  'entities.abilities.ice_floes.description': 'Przez {duration} s możesz rzucać zaklęcia w ruchu.',
  'entities.abilities.spellsteal.description': 'Zabiera wrogowi błogosławieństwo i daje je tobie.',
  'entities.abilities.mass_barrier.description':
    'Daje drużynie w promieniu {radius} m tarcze, które pochłaniają {amount} pkt obrażeń przez {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Znikasz z oczu na {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'Krąg lodu leży {duration:2} s i unieruchamia na {duration} s wrogów, którzy go przekroczą.',
  'entities.abilities.cold_snap.description': 'Odnawia twoje mroźne obrony.',
  'entities.abilities.overload.description':
    'Twoje następne zaklęcie jest o {value%} silniejsze, nie licząc tego, co dodaje moc zaklęć.',
  'entities.abilities.power_echo.description': 'Twoje następne zaklęcie uderza jeszcze raz z siłą {value%}.',
  'entities.abilities.rune_of_power.description':
    'Runa na {duration} s: stojący na niej sojusznicy zadają o {allyBuffPct%} więcej obrażeń.',
  'entities.abilities.voidfeast.description': 'Już się tego nie uczy.',
  'entities.abilities.death_coil.description': 'Już się tego nie uczy.',
  'entities.abilities.summon_succubus.description': 'Już się tego nie uczy.',
  'entities.abilities.summon_felhunter.description': 'Już się tego nie uczy.',
  'entities.abilities.summon_felguard.description': 'Już się tego nie uczy.',
  'entities.abilities.summon_doomguard.description': 'Już się tego nie uczy.',
  'entities.abilities.shadow_bolt.description': 'Ciska pociskiem mroku: $d pkt obrażeń cienia.',
  'entities.abilities.demon_skin.description': 'Utwardza ci skórę: $b pancerza więcej na 30 min.',
  'entities.abilities.summon_imp.description': 'Wzywa żarnika, który ciska ogniem w twoich wrogów.',
  'entities.abilities.immolate.description': 'Podpala cel: $d pkt obrażeń ognia i jeszcze $o w ciągu {duration} s.',
  'entities.abilities.corruption.description': 'Cel gnije: $o pkt obrażeń cienia w ciągu {duration} s.',
  'entities.abilities.life_tap.description': 'Wymienia $d zdrowia na {mana} many.',
  'entities.abilities.evil_eye.description': 'Kieruje twoje oko na cel. Jego czyny karmią twoje Potępienie.',
  'entities.abilities.needle_of_fate.description':
    'Przebija cel: $d pkt obrażeń cienia, {condemnation} pkt Potępienia i nić losu.',
  'entities.abilities.soul_harvest.description': 'Żnie cel: $d pkt obrażeń cienia i odłamek duszy.',
  'entities.abilities.raise_graveguard.description': 'Wskrzesza strażnika grobów, który prowokuje twoich wrogów.',
  'entities.abilities.chaos_bolt.description': 'Pocisk ruiny zadaje $d pkt obrażeń ognia.',
  'entities.abilities.conflagrate.description':
    'Od razu wyzwala jeden impuls, który niesie twoje Podpalenie. Daje 1 punkt Ruiny.',
  'entities.abilities.summon_voidwalker.description': 'Wzywa mroczny cień, który trzyma wrogów przy sobie.',
  'entities.abilities.fear.description': 'Przeraża cel na {duration} s. Obrażenia mogą to przerwać.',
  'entities.abilities.soul_lance.description': 'Zużywa 2 odłamki duszy, by przebić cel: $d pkt obrażeń cienia.',
  'entities.abilities.curse_of_agony.description': 'Dręczy cel: $o pkt obrażeń cienia w ciągu {duration} s.',
  'entities.abilities.sentence.description':
    'Zużywa całe Potępienie na osąd: $d pkt obrażeń cienia przy najmniejszym, czyli 20, i {secondAmount} przy 100. Każda nić losu dodaje 10%. Od 50 leczy cię o 20% obrażeń; od 80 wrogowie w promieniu 8 m otrzymują ich 30%.',
  'entities.abilities.raise_skeletal_warrior.description': 'Wskrzesza wojownika-szkieleta na {duration} s.',
  'entities.abilities.drain_life.description':
    'Wysysa $d pkt obrażeń cienia co sekundę przez {duration} s i leczy cię o {healFrac%} z nich.',
  'entities.abilities.bone_armor.description': 'Daje ci tarczę, która pochłania $d pkt obrażeń przez {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Przez {duration} s w promieniu {radius} m od wybranego miejsca pada ogień: $d pkt obrażeń ognia co sekundę.',
  'entities.abilities.spell_lock.description': 'Przerywa czar wroga i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Wiąże sojusznika albo ciebie z twoimi zbrodniami: ciosy w oznaczonych wrogów karmią Potępienie.',
  'entities.abilities.corpse_explosion.description':
    'Rozrywa jednego z twoich sług: $d pkt obrażeń cienia wokół wybranego miejsca.',
  'entities.abilities.searing_pain.description': 'Oparza cel: $d pkt obrażeń ognia, i ściąga na ciebie jego gniew.',
  'entities.abilities.siphon_life.description': 'Odbiera $o zdrowia w ciągu {duration} s i oddaje je tobie.',
  'entities.abilities.raise_bone_mage.description': 'Wskrzesza kościanego maga na {duration} s.',
  'entities.abilities.shadowburn.description': 'Przypala konającego wroga: $d pkt obrażeń. Daje 2 punkty Ruiny.',
  'entities.abilities.hex_of_violence.description':
    'Następne {charges} ataki celu ranią jego samego, każdy za {damage:1}, i dają po {condemnation} pkt Potępienia.',
  'entities.abilities.ossuary_mark.description':
    'Przez {duration} s gromadzi ćwierć obrażeń, które ty i twoi słudzy zadajecie celowi, najwyżej {value2}, po czym wybucha. Gdy się odnowi, użyj ponownie, by wybuchło wcześniej.',
  'entities.abilities.cinderhide.description':
    'Ogień otula cię na {duration} s: otrzymujesz o {value%} mniej obrażeń, a atakujący wręcz dostają {value:2} pkt obrażeń ognia.',
  'entities.abilities.umbral_anchor.description':
    'Zostawia kotwicę na 2 min. Użyj ponownie w zasięgu {maxDistance} m, by do niej wrócić.',
  'entities.abilities.cruel_pact.description': 'Płacisz {hpPct%} zdrowia za {condemnation} pkt Potępienia.',
  'entities.abilities.reaping_command.description': 'Wszyscy twoi słudzy uderzają cel naraz.',
  'entities.abilities.desolation.description':
    'Co druga Pożoga przyspiesza następny Pocisk ruiny lub Deszcz ognia. Kumuluje się dwa razy.',
  'entities.abilities.coven.description': 'Oznacza mniejszymi oczami do 3 wrogów wokół celu na {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Poświęca najsłabszego wskrzeszonego sługę, by uleczyć {healPct%} twojego zdrowia.',
  'entities.abilities.ruinous_brand.description':
    'Piętnuje wroga na {duration} s. Odczuwa on też część twoich następnych 3 bezpośrednich zaklęć.',
  'entities.abilities.soulwell.description': 'Wznosi studnię, która przez 3 min daje drużynie kamienie duszy.',
  'entities.abilities.vicarious_suffering.description':
    'Przez {duration} s bierzesz na siebie piątą część ran sojusznika i zmieniasz je w Potępienie.',
  'entities.abilities.funeral_harvest.description':
    'Wrogowie, którzy giną od twoich ataków, zostawiają ci odłamek duszy, najwyżej jeden co 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Przez {duration} s każdy wzrost Potępienia zadaje $d pkt obrażeń 4 wrogom w pobliżu twojego oka.',
  'entities.abilities.raise_gravewing.description':
    'Zużywa 3 odłamki duszy, by wskrzesić skrzydło grobu na {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Rości sobie prawo do celu na {duration} s. Jeśli zginie, zyskujesz 3 punkty Ruiny. Płonie: $o pkt obrażeń.',
  'entities.abilities.possess_evil_eye.description':
    'Przez {duration} s twoje oko spogląda dwa razy szybciej, a Wyrok bije o 20% mocniej i zaraz jeszcze raz, za 30% obrażeń.',
  'entities.abilities.unholy_command.description':
    'Twoi słudzy zadają o {damage%} więcej obrażeń i działają o {haste%} szybciej przez {duration} s.',
  'entities.abilities.summon_infernal.description': 'Z nieba spada kolos stosu i walczy przez {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Daje {gain} pkt Potępienia i 3 nici losu. Następny Wyrok zwraca 30.',
  'entities.abilities.army_of_the_dead.description':
    'Wskrzesza na {duration} s po jednym dodatkowym słudze każdego rodzaju, którym dowodzisz.',
  'entities.abilities.metamorphosis.description':
    'Stajesz się liczem na {duration} s: zadajesz o {value%} więcej obrażeń cienia, Lanca duszy przebija na wylot, a twoja armia rośnie w siłę.',
  'entities.abilities.sacrilegious_march.description':
    'Biegniesz o {value~} szybciej i tracisz {healthDrainPctMax%} zdrowia co sekundę. Kończy się poniżej {disableBelowHpPct%} zdrowia albo po ponownym użyciu.',
  'entities.abilities.curse_of_exhaustion.description': 'Spowalnia cel o {mult~} na {duration} s.',
  'entities.abilities.howl_of_terror.description':
    'Wrogowie w promieniu {radius} m uciekają przez {duration} s. Obrażenia mogą to przerwać.',
  'entities.abilities.dark_pact.description':
    'Płacisz {pct%} obecnego zdrowia za tarczę o sile {pct:2%} maksymalnego zdrowia, na {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'Rozdziera ziemię: wciąga wrogów w promieniu {radius} m, zadaje im $d pkt obrażeń cienia i ogłusza ich na {stunSec} s. Bossowie otrzymują tylko obrażenia.',
  'entities.abilities.wrath.description': 'Ciska pociskiem dzikiej siły: $d pkt obrażeń natury.',
  'entities.abilities.healing_touch.description': 'Przywraca sojusznikowi $d zdrowia.',
  'entities.abilities.mark_of_the_wild.description': 'Drużyna zyskuje {value}% do wszystkich atrybutów na 30 min.',
  'entities.abilities.rejuvenation.description': 'Przywraca sojusznikowi $o zdrowia w ciągu {duration} s.',
  'entities.abilities.moonfire.description': 'Pali cel: $d pkt obrażeń tajemnych i jeszcze $o w ciągu {duration} s.',
  'entities.abilities.bear_form.description':
    'Stajesz się niedźwiedziem: dużo więcej pancerza i zdrowia, szał zamiast many.',
  'entities.abilities.maul.description': 'Miażdżący cios: {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Zmusza cel, by atakował ciebie.',
  'entities.abilities.moonkin_form.description':
    'Przybierasz postać księżycoskrzydła: o {value%} więcej obrażeń zaklęć i o {value2}% więcej pancerza. Leczyć można tylko we własnej postaci.',
  'entities.abilities.feral_charge.description':
    'Rzucasz się na wroga. Niedźwiedź unieruchamia go na {rootDuration} s, kot spowalnia o {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Zużywa na sojuszniku twoje Odmłodzenie lub Dziki rozkwit, by od razu przywrócić mu $d zdrowia.',
  'entities.abilities.thorns.description':
    'Ciernie ranią każdego, kto uderzy sojusznika: $b pkt obrażeń, przez 10 min.',
  'entities.abilities.enrage.description':
    'Zyskujesz {amount} szału i szalejesz dalej przez {duration} s. Ciężka łapa zmienia się w Łamanie szpiku.',
  'entities.abilities.entangling_roots.description': 'Unieruchamia cel na {duration} s.',
  'entities.abilities.demoralizing_roar.description':
    'Wrogowie w promieniu {radius} m zadają o {pct%} mniej obrażeń przez {duration} s.',
  'entities.abilities.starfire.description': 'Sprowadza światło gwiazd: $d pkt obrażeń tajemnych.',
  'entities.abilities.cat_form.description': 'Stajesz się kotem: szybsze ciosy, energia zamiast many.',
  'entities.abilities.claw.description': 'Cios pazurami: {weaponDamage} plus $d. Daje 1 punkt kombinacji.',
  'entities.abilities.ferocious_bite.description': 'Kończące ugryzienie: $d pkt obrażeń.',
  'entities.abilities.swipe.description': 'Trafia wrogów przed tobą w zasięgu {radius} m: $d pkt obrażeń.',
  'entities.abilities.moonseed.description':
    'Sadzi ziarno księżycowego światła: $d pkt obrażeń i 3 Księżycowe przypływy.',
  'entities.abilities.regrowth.description': 'Przywraca sojusznikowi $d zdrowia i jeszcze $o w ciągu {duration} s.',
  'entities.abilities.bash.description': 'Ogłusza cel na {duration} s.',
  'entities.abilities.rake.description':
    'Rozdziera cel: $d pkt obrażeń, a krwawienie zadaje jeszcze $o w ciągu {duration} s. Daje 1 punkt kombinacji.',
  'entities.abilities.barkskin.description': 'Otrzymujesz o {value%} mniej obrażeń przez {duration} s.',
  'entities.abilities.travel_form.description': 'Stajesz się rączym jeleniem, szybszym o {value~}. Nie możesz walczyć.',
  'entities.abilities.prowl.description': 'Znikasz z oczu, ale ruszasz się o {value~} wolniej.',
  'entities.abilities.bear_charge.description': 'Szarżujesz na wroga i powalasz go na {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Odzyskujesz {pctOfMax%} zdrowia w ciągu {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Zdejmuje 10% pancerza celu i nie daje mu się ukryć przez {duration} s.',
  'entities.abilities.overbloom.description':
    'Wyzwala całe twoje leczenie w czasie za {burst%} tego, co z niego zostało, i znów sadzi Odmłodzenie.',
  'entities.abilities.insect_swarm.description': 'Owady żądlą: $o pkt obrażeń natury w ciągu {duration} s.',
  'entities.abilities.rip.description':
    'Kończąca rana, która krwawi przez {baseDuration} s, plus {perComboDuration} s za każdy punkt kombinacji: $o pkt obrażeń przy pięciu.',
  'entities.abilities.dash.description': 'Biegniesz o {value~} szybciej przez {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Zyskujesz {amount} energii i zadajesz o {value:2%} więcej obrażeń przez {duration} s. Drapiąca łapa zmienia się w Krwawy plon.',
  'entities.abilities.primal_reflexes.description': 'Przez {duration} s masz o {value%} większą szansę na unik.',
  'entities.abilities.skull_bash.description': 'Przerywa czar celu i blokuje tę szkołę magii na {lockout} s.',
  'entities.abilities.pounce.description': 'Skok z cienia: ogłuszenie na {duration} s i 1 punkt kombinacji.',
  'entities.abilities.hibernate.description': 'Usypia bestię lub smokowatego na {duration} s.',
  'entities.abilities.challenging_roar.description': 'Wszyscy wrogowie w promieniu {radius} m atakują ciebie.',
  'entities.abilities.hurricane.description':
    'Przez {duration} s w promieniu {radius} m od wybranego miejsca szaleje wicher: $d pkt obrażeń natury co sekundę.',
  'entities.abilities.marrowbreak.description':
    'Łamie kości: {weaponDamage} plus $d, i hartuje cię na {duration} s. Buduje Starą krew.',
  'entities.abilities.moonlash.description': 'Zużywa 1 Księżycowy przypływ: $d pkt obrażeń tajemnych.',
  'entities.abilities.sunlance.description': 'Zużywa 1 Księżycowy przypływ: od razu $d pkt obrażeń natury.',
  'entities.abilities.typhoon.description':
    'Odrzuca wrogów w promieniu {radius} m o {distance} m i spowalnia ich o {dazeMult~} na {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'Przez {duration} s ciosy niedźwiedzia i kota kosztują połowę i biją o {value%} mocniej.',
  'entities.abilities.innervate.description':
    'Odzyskujesz falami $b swojego zasobu przez {duration} s, w każdej postaci.',
  'entities.abilities.tranquility.description':
    'Śpiewasz przez {duration} s i co sekundę przywracasz drużynie w promieniu {radius} m $d zdrowia.',
  'entities.abilities.redharvest.description':
    'Dwa rozdzierające ciosy, każdy to {weaponDamage} plus $d, i 2 punkty kombinacji. Buduje Starą krew.',
  'entities.abilities.sport_shoot.description':
    'Przytrzymaj, by nabrać siły, puść, by strzelić na bramkę. Zbyt mocny strzał leci górą.',
  'entities.abilities.sport_pass.description':
    'Mocne podanie po ziemi do wybranego kolegi z drużyny, na wolne pole przed nim.',
  'entities.abilities.sport_dive.description':
    'Rzucasz się w stronę wskazanego miejsca. Piłka, która przetnie ci drogę, zostaje przy tobie.',
  'entities.abilities.sport_second_wind.description': 'Nogi odżywają: przez 4 s biegniesz o 50% szybciej.',
  'entities.specs.warrior.arms.description': 'Cierpliwy mistrz ciężkiej broni, który łamie pancerze i dobija słabych.',
  'entities.specs.warrior.arms.mastery': 'Broń dwuręczna bije nawet o {masteryTwoHandDmgPct%} mocniej.',
  'entities.specs.warrior.fury.description': 'Burza z bronią w każdej ręce, tym silniejsza, im dłużej szaleje.',
  'entities.specs.warrior.fury.mastery': 'Twoja broń uderza nawet o {meleeHastePct%} szybciej.',
  'entities.specs.warrior.prot.description': 'Tarcza dla innych: trudno ją zabić i trudno zignorować.',
  'entities.specs.warrior.prot.mastery':
    'Zyskujesz do {armorPct%} pancerza, {maxHpPct%} zdrowia i {threatPct%} zagrożenia.',
  'entities.talents.war_row_pursuit.description': 'Każdy zabity wróg daje {onKillSpeedPct%} szybkości ruchu na 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Natarcie także unieruchamia cel na {duration} s i spowalnia go o {mult~} na {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Poniżej 35% zdrowia odzyskujesz {secondWindPctPerSec%} zdrowia co sekundę.',
  'entities.talents.war_row_lingering_dread.description':
    'Wrogowie, których przegnał Zastraszający krzyk, wytrzymują obrażenia o wartości {fearBreakPct%} swojego zdrowia, zanim strach minie.',
  'entities.talents.war_row_anger_management.description':
    'Zwykłe ataki dają o {autoRagePct%} więcej szału, a zdolności o {abilityRagePct%} więcej.',
  'entities.talents.war_row_blood_offering.description':
    'Twoje postawy zyskują dodatkowe efekty. Postawa bitewna: krytyczne trafienia zdolności zadają o 15% więcej obrażeń. Postawa berserkera: zwykłe ataki są o 5% szybsze. Postawa obronna: cios, który zabrałby co najmniej 20% maksymalnego zdrowia, zadaje o 15% mniej obrażeń.',
  'entities.talents.war_row_battle_rhythm.description': 'Co trzecia użyta zdolność daje o 20% więcej szału.',
  'entities.talents.war_row_bloodbath.description':
    'Każdy zabity wróg daje {bloodbathPct%} szansy na cios krytyczny i {bloodbathPct%} zadawanych obrażeń na 8 s, łącznie do 25%.',
  'entities.talents.war_row_colossal_might.description':
    'Każdy zużyty punkt szału skraca odnowienie twoich głównych zdolności ofensywnych o {cdrPerRage} s, do 10 s co 30 s.',
  'entities.specs.paladin.holy.description':
    'Uzdrowiciel, którego światło sięga najdalej tam, gdzie nadziei jest najmniej.',
  'entities.specs.paladin.holy.mastery':
    'Leczysz nawet o {healPct%} mocniej, a krytyczne leczenie dodaje do {critDmgHealPct%} swojej wartości.',
  'entities.specs.paladin.protection.description':
    'Strażnik, który stoi na świętej ziemi i ściąga każdy cios na tarczę.',
  'entities.specs.paladin.protection.mastery':
    'Zyskujesz do {armorPct%} pancerza, {maxHpPct%} zdrowia i {threatPct%} zagrożenia.',
  'entities.specs.paladin.retribution.description':
    'Sędzia w zbroi, który zbiera Oddanie i wydaje je w jednym płomiennym wyroku.',
  'entities.specs.paladin.retribution.mastery':
    'Ostateczny edykt, Spadający świt i Młot gniewu zyskują do {critPct%} szansy na cios krytyczny.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Słoneczny krok sprawia, że przez {duration} s nic cię nie spowolni.',
  'entities.talents.pal_r5_divine_steed.description':
    'Słoneczny krok wzywa rumaka ze światła, który niesie cię przez {paladinDivineSteed} s, przez pierwsze 2 s jeszcze o {paladinDivineSteedBurstPct%} szybciej.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Słoneczny krok przyspiesza też sojuszników w promieniu {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Osłona wiary odnawia się o {cooldownPct%} szybciej.',
  'entities.talents.pal_r8_steady_hands.description':
    'Obrażenia nie opóźniają już zaklęcia Kojące światło, a leczy ono jeszcze o {paladinSteadyHandsHotPct%} w ciągu 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'To, co uleczy ci Młot łaski, daje ci też tarczę, do 10% twojego zdrowia.',
  'entities.talents.pal_r11_double_sentence.description': 'Druzgoczący młotek ma o {bonusCharges} ładunek więcej.',
  'entities.talents.pal_r11_radiant_shackles.description': 'Młot łaski spowalnia cel o {mult~} na {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Słoneczny krok unieruchamia wrogów w promieniu {radius} m na {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'Gdy zdolność daje ci Oddanie, zyskujesz 1 punkt więcej, najwyżej co 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Gdy Wywyższenie się kończy, zostaje ci 5 punktów Oddania.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Zdolność wzmocniona Wywyższeniem ma {paladinDivinePurposeChance%} szansy, że nie zużyje ładunku.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Mściwy gniew jest o {buffPct%} silniejszy, ale o {durationFlat} s krótszy.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Mściwy gniew pozwala ci też atakować i rzucać zaklęcia o {value~} szybciej.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Mściwy gniew, razem z Oddaniem, które daje, wraca o {cooldownFlat} s wcześniej.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Co 6 s zdolność, która daje Oddanie, uderza lub leczy jeszcze raz z siłą {paladinDawnEcho%} i daje dodatkowe Oddanie: {paladinDawnEchoDevotion}.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Ostatni ładunek Wywyższenia wybucha: 150 obrażeń świętych wrogom w promieniu 10 m i 150 zdrowia drużynie w promieniu 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Boskie wywyższenie daje dodatkowe ładunki: {ascensionChargeBonus}.',
  'entities.specs.hunter.beast_mastery.description': 'Przywódca bestii, który walczy jako połowa pary.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Towarzysz bije nawet o {petDmgPct%} mocniej i przejmuje do {petDmgSharePct%} twoich ran.',
  'entities.specs.hunter.marksmanship.description':
    'Spokojny łucznik, który oszczędza oddech i skupienie na ten jeden strzał, który się liczy.',
  'entities.specs.hunter.marksmanship.mastery': 'Twoje ciosy krytyczne dodają do {critDmgPhysPct%} siły ciosu.',
  'entities.specs.hunter.survival.description':
    'Traper, który zahacza zdobycz, wpada na nią i nigdy nie daje ranie się zamknąć.',
  'entities.specs.hunter.survival.mastery': 'Twoja broń uderza nawet o {meleeHastePct%} szybciej.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Maska charta zaczyna się zrywem: przez 3 s o 60% szybciej, co 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Jadowity kolec pozwala ci biec o {value~} szybciej przez {duration} s, co {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Przetarcie szlaku ma o {bonusCharges} ładunek więcej.',
  'entities.talents.hun_r8_receding_shell.description':
    'Skorupa użyta ponownie kończy się wcześniej: połowa pozostałego czasu skraca jej odnowienie.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Dzikie serce leczy też towarzysza o 30% i na 4 s zdejmuje 20% obrażeń, które oboje otrzymujecie.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Ogłuszający strzał i Pętające cięcie unieruchamiają cel na 2 s, co 12 s na każdym wrogu.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Mroźny potrzask unieruchamia każdego wroga w zasięgu i spowalnia ich na dłużej.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Za każde 75 skupienia zużyte na strzały następna zdolność, która je przywraca, daje o 20 więcej.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Świeża maska jest silna przez 6 s, co 20 s: Błotniak przywraca o 50% więcej skupienia, Kuna zdejmuje 25% wszystkich obrażeń, Chart biegnie o 50% szybciej.',
  'entities.talents.hun_r14_trapcraft.description':
    'Unieruchamiająca pułapka, która się zatrzaśnie, daje 20 skupienia, a Przetarcie szlaku wraca o 5 s wcześniej.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Skorupa pozwala ci walczyć, ale zdejmuje wtedy tylko 40% obrażeń.',
  'entities.talents.hun_r17_pack_rally.description':
    'W walce Maska charta zmienia się w Zew watahy: przez 10 s drużyna biegnie o 30% szybciej, a atakuje i rzuca zaklęcia o 10% szybciej.',
  'entities.talents.hun_r20_overdraw.description':
    'Co trzeci strzał ma mocniejszy naciąg: bije o 35% mocniej, a połowa ciosu trafia 2 wrogów obok celu.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Towarzysz gryzie wszystko, co trafią twoje strzały, a co trzecie ugryzienie dosięga wszystkich dookoła.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Unieruchamiająca pułapka oznacza wrogów na 8 s: twoje następne 3 strzały w jednego z nich trafiają też resztę za 40%.',
  'entities.specs.rogue.assassination.description': 'Truciciel, który liczy cięcia, a resztę zostawia krwi.',
  'entities.specs.rogue.assassination.mastery':
    'Twoje krwawienia i trucizny zadają nawet o {dotDmgPct%} więcej obrażeń.',
  'entities.specs.rogue.combat.description': 'Zabijaka, który wygrywa, bo bije pierwszy, ostatni i najczęściej.',
  'entities.specs.rogue.combat.mastery':
    'Zwykłe ataki mają do {extraAttackPct%} szansy, by od razu uderzyć jeszcze raz.',
  'entities.specs.rogue.subtlety.description':
    'Cień, który zbiera półmrok i każdą walkę zaczyna na własnych warunkach.',
  'entities.specs.rogue.subtlety.mastery':
    'Cios z zasadzki i Tchórzliwe pchnięcie zyskują do {critPct%} szansy na cios krytyczny i {dmgPct%} obrażeń.',
  'entities.talents.rog_r5_killers_pace.description':
    'Każdy zabity wróg pozwala ci biec o {onKillSpeedPct%} szybciej przez {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Zasłona zmierzchu już cię nie spowalnia.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Drut na gardło działa bez zdolności Zasłona zmierzchu, ale kosztuje o {costPct%} więcej.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Śmiertelny cios zostawia ci 10% zdrowia, raz na {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Gdy ogłuszysz lub oślepisz wroga, otrzymujesz o {foulPlayGuard%} mniej obrażeń przez 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Zużycie półmroku obniża twoje koszty o połowę na 6 s; bez półmroku otwarcie z ukrycia zwraca {amount} energii.',
  'entities.talents.rog_r14_kill_chain.description':
    'Każdy zabity wróg zostawia ci punkty kombinacji na następnego: {onKillCombo}.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Co trzecie Nikczemne cięcie, Tchórzliwe pchnięcie, Sierpowy lub Otwarta żyła zwraca {amount} energii.',
  'entities.talents.rog_r17_second_exit.description': 'Każdy zabity wróg odnawia Krok w dym.',
  'entities.talents.rog_r20_second_shadow.description':
    'Twój cień powtarza ciosy kończące z siłą {secondShadowPct%}, jako obrażenia cienia.',
  'entities.specs.priest.discipline.description': 'Surowy uzdrowiciel, którego gniew na wroga goi rany wiernych.',
  'entities.specs.priest.discipline.mastery':
    'Twoje leczenie i tarcze są nawet o {healPct%} silniejsze, a tarcze wytrzymują do tego do {absorbPct%} więcej.',
  'entities.specs.priest.holy.description': 'Opiekun wielu, który leczy cały chór i czuwa nad jednym.',
  'entities.specs.priest.holy.mastery':
    'Leczysz nawet o {healPct%} mocniej, a leczenie w czasie jest do tego nawet o {hotHealPct%} silniejsze.',
  'entities.specs.priest.shadow.description': 'Śpiewak trenów, który wiąże udręczonych i ściąga to, co są winni.',
  'entities.specs.priest.shadow.mastery': 'Twoje obrażenia w czasie są nawet o {dotDmgPct%} silniejsze.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Psalm ochronny pozwala też noszącemu biec o 40% szybciej przez 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Krok za zasłonę uwalnia cię z unieruchomień i spowolnień i pozwala biec o 50% szybciej przez 3 s.',
  'entities.talents.pri_r5_processional_grace.description':
    'Krok za zasłonę sprawia, że przez 4 s możesz rzucać zaklęcia w ruchu.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Cios za {hpFrac%} twojego zdrowia wznosi tarczę o sile {amountPctMaxHp%}, co {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Gdy Psalm ochronny się wyczerpie, następna modlitwa lub Oczyszczający hymn działa natychmiast.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Kto złamie twój Psalm ochronny, jest unieruchomiony na 2 s, co 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Kantyk grozy wraca o {cooldownFlat} s wcześniej i pozwala ci biec o {value~} szybciej przez {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Po każdych {n} zaklęciach następne jest darmowe.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Pęknięcie umysłu nic nie kosztuje i daje ci {amount} many.',
  'entities.talents.pri_r17_living_covenant.description':
    'Leczenie, które niesie Doktryna, naprawia Psalm sojusznika; nadmiar, który daje Gojący chór, staje się tarczą; echa Kukły wydłużają twoje Treny.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Doktryna łączy dwóch sojuszników i leczy 70% zamiast 30%; albo utrzymujesz dwa Czuwania, albo wiążesz dwie Kukły.',
  'entities.talents.pri_r17_second_verse.description':
    'Surowe miłosierdzie, Gojący chór, Rozbłysk aureoli i echa Kukły powtarzają się po 2 s z siłą 40%.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Wyczerpany Psalm leczy noszącego o 40%, Czuwanie leczy też 3 pobliskich sojuszników, a pełny dziesięcinnik jest o połowę silniejszy.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Co trzecia modlitwa zostawia błogosławieństwo na {window} s: poniżej {belowFrac%} zdrowia leczy noszącego o {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description': 'Zaklinacz burz, który gromadzi Grom i uwalnia go w jednym ciosie.',
  'entities.specs.shaman.elemental.mastery':
    'Twoje zaklęcia biją nawet o {spellDmgPct%} mocniej, a krytyczne dodają do {critDmgSpellPct%} swoich obrażeń.',
  'entities.specs.shaman.enhancement.description': 'Wojownik, którego broń na co trzeci cios odpowiada zaklęciem.',
  'entities.specs.shaman.enhancement.mastery':
    'Twoja broń uderza nawet o {meleeHastePct%} szybciej, a Łuk pioruna kosztuje nawet o {costPct%} mniej.',
  'entities.specs.shaman.restoration.description':
    'Uzdrowiciel, który pozwala leczeniu wzbierać jak woda, a w potrzebie zrywa tamę.',
  'entities.specs.shaman.restoration.mastery':
    'Leczysz nawet o {healPct%} mocniej i odzyskujesz manę nawet o {manaRegenPct%} szybciej.',
  'entities.talents.sha_r5_wolfstep.description':
    'Tarcza błyskawic i Widmowy wilk uwalniają cię z unieruchomień i spowolnień.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Tarcza błyskawic i Widmowy wilk przychodzą z podmuchem: przez 3 s o 60% szybciej, co 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Po każdym wstrząsie możesz rzucać zaklęcia w ruchu przez {duration} s, co {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Każda iskra, którą ma Tarcza błyskawic, leczy cię o {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Po ciosie za {hpFrac%} twojego zdrowia otrzymujesz o {value%} mniej obrażeń przez {duration} s, co {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Szronowy wstrząs także unieruchamia cel na {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Ziemny wstrząs także ucisza cel na {duration} s.',
  'entities.talents.sha_r14_flow_state.description':
    'Po każdych 120 zużytych punktach many następne zaklęcie jest darmowe.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Duch twojej broni rośnie: Broń płomieni karmi Grom, Broń wichru głośniej odbija się echem, Broń kamienia lepiej osłania, Broń źródła życia gromadzi więcej.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Cios przodków odnawia iskrę, którą ma Tarcza błyskawic, i daje 10 many, co 6 s; pozostali zyskują {amount} many z każdą iskrą.',
  'entities.talents.sha_r17_storm_recall.description':
    'Co czwarty Łuk pioruna, Cios przodków lub Kojące wody odnawia Uwolnienie broni.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Uwolnienie coś zachowuje: 2 Gromy, 1 krok Kadencji albo ćwierć Kojącego nurtu.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Wybuch Gromu, wybuch Kojącego nurtu lub zaklęcie po Burzowym czarze powtarza się z siłą 40%.',
  'entities.talents.sha_r20_living_weapon.description':
    'Duch twojej broni działa sam: Broń płomieni odnawia Łuk pioruna, Broń wichru trafia jeszcze 2 wrogów, Broń kamienia daje ci tarczę, Broń źródła życia leczy kolejnego sojusznika.',
  'entities.specs.mage.fire.description':
    'Mistrz płomieni, który łączy ciosy krytyczne w niszczycielskie eksplozje. Szybki, agresywny i zdolny podpalić wielu wrogów.',
  'entities.specs.mage.fire.mastery':
    'Zyskujesz do {crit%} szansy na cios krytyczny, a krytyczne zaklęcia ognia palą cel za kolejne do {ignitionPct%} obrażeń.',
  'entities.specs.mage.frost.description':
    'Mag, który panuje nad polem bitwy lodem, spowolnieniem i zamrażaniem. Gromadzi lodową moc, by niszczyć wrogów precyzyjnymi atakami.',
  'entities.specs.mage.frost.mastery':
    'Zyskujesz do {spellDmgPct%} obrażeń zaklęć i do {critVsRooted%} szansy na cios krytyczny przeciw unieruchomionym i zamarzniętym wrogom.',
  'entities.specs.mage.arcane.description':
    'Mag, który nagina czas i eter, by chronić sojuszników. Przewiduje rany, powtarza leczenie i cofa obrażenia, zanim będzie za późno.',
  'entities.specs.mage.arcane.mastery':
    'Masz nawet o {manaPct%} więcej many i odzyskujesz ją nawet o {manaRegenPct%} szybciej.',
  'entities.talents.mag_r5_twin_flicker.description': 'Migotliwy krok ma o {bonusCharges} ładunek więcej.',
  'entities.talents.mag_r5_dartstride.description':
    'Migotliwy krok działa też w trakcie rzucania zaklęcia i go nie przerywa.',
  'entities.talents.mag_r8_warded.description':
    'Dopóki trzyma się twoja bariera, otrzymujesz o {barrierDrPct%} mniej obrażeń.',
  'entities.talents.mag_r8_temporal_rift.description': 'Twoje bariery uwalniają cię też z unieruchomienia.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Cios za {hpFrac%} twojego zdrowia odnawia Okowy lodu i pozwala ci biec o {value~} szybciej przez {duration} s, co {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description': 'Urok działa natychmiast, ale odnawia się {cooldownFlat} s.',
  'entities.talents.mag_r11_rime_ambush.description': 'Okowy lodu mają o {bonusCharges} ładunek więcej.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Każda zużyta dziesiąta część many skraca odnowienie twoich obron o {manaDefCdrPer10} s, do 10 s co 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Mróz po ogniu albo ogień po mrozie: zadajesz o 15% więcej obrażeń przez 8 s, co 30 s.',
  'entities.specs.warlock.affliction.description': 'Sędzia skazanych, który karmi się ich czynami i ogłasza Wyrok.',
  'entities.specs.warlock.affliction.mastery': 'Twoje obrażenia w czasie są nawet o {dotDmgPct%} silniejsze.',
  'entities.specs.warlock.demonology.description': 'Władca umarłych, który płaci za armię duszami.',
  'entities.specs.warlock.demonology.mastery':
    'Twoi słudzy biją nawet o {petDmgPct%} mocniej i przejmują do {petDmgSharePct%} twoich ran.',
  'entities.specs.warlock.destruction.description': 'Podpalacz światów, który zbiera Ruinę na pociski kończące walki.',
  'entities.specs.warlock.destruction.mastery': 'Twoje krytyczne zaklęcia dodają do {critDmgSpellPct%} swoich obrażeń.',
  'entities.talents.wlk_r5_bane.description':
    'Co druga klątwa lub co drugie Podpalenie sprawia, że następny Pocisk półmroku działa natychmiast.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Cena krwi pozwala ci biec o {warlockBlacktideSpeedPct%} szybciej przez 4 s, co 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Knebel otchłani wraca o {cooldownFlat} s wcześniej i ucisza na {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Pełzająca zgnilizna, Klątwa udręki i Podpalenie spowalniają cel o 10% każde, do 30%; następne unieruchamia go na 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Cena krwi daje o {dmgPct%} więcej many, a Studnia dusz daje każdemu sojusznikowi tarczę o sile {warlockSoulwellWardPct%} zdrowia.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Skóra demona zdejmuje też {warlockFiendhideMagicDrPct%} obrażeń magicznych.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Cena krwi pozwala ci rzucać zaklęcia o {value~} szybciej przez {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'Po 1 s bez ruchu twoje zaklęcia biją o {warlockAshenFocus%} mocniej, a obrażenia już ich nie opóźniają.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Wróg, który zginie wcześnie pod twoimi klątwami, spłaca je: następna lub dwie następne są darmowe.',
  'entities.talents.wlk_r17_death_coil.description':
    'Wyssanie życia odbiera o {dmgPct%} więcej i można przy nim chodzić.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Ten sam pocisk rzucony ponownie w ciągu 6 s uderza drugi raz za 50%, co 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Przerwanie nie zatrzymuje już twojego czaru, raz na 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Co trzecia klątwa lub co trzecie Podpalenie budzi burzę: rzucasz zaklęcia o {value~} szybciej przez {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Twoje pociski biją wrogów pod twoimi klątwami o {dmgPctVsDotted%} mocniej.',
  'entities.specs.druid.balance.description':
    'Dziecko księżyca, które sieje Księżycowy przypływ i zbiera plon światła.',
  'entities.specs.druid.balance.mastery':
    'Rzucasz zaklęcia nawet o {spellHastePct%} szybciej, a biją one nawet o {spellDmgPct%} mocniej.',
  'entities.specs.druid.feral.description': 'Bestia wśród bestii: mur jako niedźwiedź, nóż jako kot.',
  'entities.specs.druid.feral.mastery':
    'Zyskujesz do {maxHpPct%} zdrowia, a twoje pazury biją nawet o {meleeDmgPct%} mocniej.',
  'entities.specs.druid.restoration.description':
    'Ogrodnik żywych, który wcześnie sadzi leczenie, a w potrzebie zbiera plon.',
  'entities.specs.druid.restoration.mastery': 'Twoje leczenie w czasie jest nawet o {hotHealPct%} silniejsze.',
  'entities.talents.dru_r5_wildshift.description': 'Zmiana postaci uwalnia cię z unieruchomień i spowolnień.',
  'entities.talents.dru_r5_loping_stride.description':
    'Zmiana postaci pozwala ci biec o 40% szybciej przez 3 s, co 15 s.',
  'entities.talents.dru_r5_skylark.description': 'Pocisk głogu można rzucać w ruchu, ale kosztuje o {costPct%} więcej.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Po ciosie za {hpFrac%} twojego zdrowia następne Zielone gojenie, Dziki rozkwit lub Chwytne korzenie działa natychmiast, co {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Przemiana w niedźwiedzia leczy cię o {amountPctMaxHp%}, co {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Chwytne korzenie działają natychmiast, ale odnawiają się {cooldownFlat} s.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Grzmotnięcie jest darmowe i wraca o {cooldownFlat} s wcześniej.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Zyskujesz {critVsRooted%} szansy na cios krytyczny przeciw unieruchomionym wrogom.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Księżycowy bicz i Słoneczna lanca zwracają 6% many; bez Księżycowego przypływu co trzeci Pocisk głogu lub co trzecia Księżycowa spiekota daje {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Co czwarty cios jako niedźwiedź lub kot leczy cię o {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Odmłodzenie, które dobiegnie końca, leczy na koniec jeszcze {amountPctMaxHp%}, a Bujny rozkwit sadzi je na każdym, kogo leczy.',
  'entities.talents.dru_r20_natures_fury.description':
    'Jako księżycoskrzydło dajesz drużynie {moonwingPartyCritPct%} szansy na kryt. zaklęcie; jako bestia szybciej budujesz Starą krew; Bujny rozkwit buduje Zieleń.',
  'entities.talents.dru_r20_wild_apex.description':
    'Gdy przybierasz postać niedźwiedzia, kota lub księżycoskrzydła, zadajesz o {value%} więcej obrażeń przez {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'Co trzeci Pocisk głogu, Lanca spadających gwiazd, Zielone gojenie lub Dziki rozkwit sprawia, że następne takie zaklęcie działa natychmiast.',
};
