import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Sonraki vuruşuna bütün ağırlığını katar: {weaponDamage} artı $d ve daha çok tehdit.',
  'entities.abilities.battle_shout.description': 'Grubuna 30 dk boyunca %{value} saldırı gücü katan bir böğürtü.',
  'entities.abilities.battle_stance.description': '%10 daha çok öfke üreten dengeli bir duruş.',
  'entities.abilities.overpower.description': 'Kaçınılamayan bir darbe: {weaponDamage} artı $d.',
  'entities.abilities.overpower.specNote_arms':
    '{duration} sn içindeki ilk Sakatlayan Vuruş’un {value%} daha sert vurur. İki kez birikir.',
  'entities.abilities.charge.description': 'Düşmana atılır, onu {duration} sn sersemletir ve sana 9 öfke verir.',
  'entities.abilities.hamstring.description':
    'Alçaktan bir kesik: {weaponDamage} artı $d. Hedefi {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.abilities.taunt.description': 'Hedefi sana saldırmaya zorlar.',
  'entities.abilities.slam.description': 'Ağır bir savuruş: {weaponDamage} artı $d.',
  'entities.abilities.measured_fury.description': 'Yeteneklerin %10 daha az öfke harcar.',
  'entities.abilities.seasoned_soldier.description':
    'Çift elli silahlarla otomatik saldırıların %15 daha sert vurur; saldırı gücünün katkısı bunun dışındadır.',
  'entities.abilities.sudden_death.description':
    'Vuruşların %10 şansla Erken Mezar’ı 10 sn boyunca bedelsiz ve can sınırsız kılar.',
  'entities.abilities.mortal_strike.description':
    'Zalim bir darbe: {weaponDamage} artı $d. Hedef {duration} sn boyunca {value%} daha az iyileşir.',
  'entities.abilities.enrage_passive.description': 'Kudurmuşken %7 daha çok hasar verir, %25 daha hızlı saldırırsın.',
  'entities.abilities.diabolical_twinstrike.description': 'İkiz Vuruş %20 şansla yükünü harcamaz.',
  'entities.abilities.cleaving_blows.description': 'Kızıl Hasat bir İkiz Vuruş yükünü geri verir.',
  'entities.abilities.berserker_stance.description':
    'Gözü kara bir duruş: kritiklerin %3 daha sık gelir ve %3 daha sert vurur.',
  'entities.abilities.bloodthirst.description':
    'Aç bir vuruş: {weaponDamage} artı $d. {pct%} can ve {amount} öfke kazandırır, {chance%} şansla seni kudurtur.',
  'entities.abilities.thunder_clap.description':
    'Yeri sarsar: {radius} m içindeki düşmanlara $d hasar. Vuruşları {duration} sn boyunca {mult~} uzun sürer.',
  'entities.abilities.sunder_armor.description':
    'Hedefin zırhından 30 sn boyunca %$d koparır ve büyük tehdit çeker. {maxStacks} kez birikir.',
  'entities.abilities.shield_slam.description': 'Kalkanınla çarpar: $d hasar, sana {amount} öfke.',
  'entities.abilities.defensive_stance.description':
    'Tetikte bir duruş: %30 daha çok tehdit çeker, {value~} daha az hasar verir ve alırsın.',
  'entities.abilities.bloodrage.description': '{amount} öfke için {pct%} can öde.',
  'entities.abilities.stormthrow.description': 'Bir silah fırlatır: $d hasar.',
  'entities.abilities.raging_gale.description':
    'İki kez vurur, her biri {weaponDamage} artı $d, ve {amount} öfke verir.',
  'entities.abilities.revenge.description':
    'Önünde, {radius} m içindeki düşmanlara $d hasarla karşılık verir. Kaçınma, savuşturma ya da blok onu bedelsiz kılabilir.',
  'entities.abilities.raised_guard.description': '{duration} sn boyunca {value%} daha az fiziksel hasar al.',
  'entities.abilities.pummel.description': 'Hedefin büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.deep_wounds.description': 'Kritik vuruşlar, hasarlarının %20’si kadar 6 sn kanatır.',
  'entities.abilities.whirlwind.description': '{radius} m içindeki tüm düşmanlara $d hasarla vurur.',
  'entities.abilities.red_harvest.description':
    'Üç vahşi vuruş, her biri {weaponDamage} artı $d. Seni {duration} sn kudurtur.',
  'entities.abilities.furious_mending.description': '{duration} sn’de {pct%} can yenile.',
  'entities.abilities.last_stand.description': 'Canın {duration} sn boyunca %{value} artar.',
  'entities.abilities.berserker_rage.description': 'Korkudan ve sersemlikten silkin, {duration} sn kudur.',
  'entities.abilities.execute.description': 'Yaralı düşmanın işini bitirir: $d hasar.',
  'entities.abilities.execute.specNote_fury': 'Sana {amount} öfke verir.',
  'entities.abilities.breachmaker.description':
    'Hedefin savunmasını açar: {weaponDamage} artı $d. {duration} sn boyunca senden {value%} daha çok hasar alır.',
  'entities.abilities.demoralizing_shout.description':
    '{radius} m içindeki düşmanlar {duration} sn boyunca {pct%} daha az hasar verir.',
  'entities.abilities.defiant_bellow.description': '{radius} m içindeki tüm düşmanlar sana saldırır.',
  'entities.abilities.heroic_leap.description': 'Seçtiğin yere sıçra ve oradaki düşmanlara $d hasar ver.',
  'entities.abilities.razor_howl.description':
    '{radius} m içindeki düşmanları $d hasarla biçen ve yavaşlatan bir uluma.',
  'entities.abilities.cleave.description': 'Önünde, {radius} m içindeki düşmanları biçer: $d hasar.',
  'entities.abilities.iron_resolve.description':
    '20–40 öfke harcayıp {duration} sn süren bir kalkan kurar. Her öfke {mult} hasar emer.',
  'entities.abilities.faultline.description': 'Önündeki yeri yarar: $d hasar ve {stunSec} sn sersemlik.',
  'entities.abilities.intimidating_shout.description': '{radius} m içindeki düşmanlar {duration} sn kaçışır.',
  'entities.abilities.emboldening_roar.description':
    '{duration} sn içindeki sonraki {charges} saldırın kritik olur; {radius} m içindeki her dostun da bir sonraki saldırısı.',
  'entities.abilities.shield_wall.description': '{duration} sn boyunca {value%} daha az hasar al.',
  'entities.abilities.reckless_vow.description':
    '{duration} sn boyunca {value%} daha çok hasar ver, {value:2%} daha çok hasar al.',
  'entities.abilities.red_banner.description':
    'Bir sancak diker: {radius} m içindeki dostlar {duration} sn boyunca {allyBuffPct%} daha çok hasar verir.',
  'entities.abilities.sweeping_strikes.description': '{duration} sn boyunca vuruşların ikinci bir düşmana da değer.',
  'entities.abilities.rallying_cry.description': 'Grubunun canı {duration} sn boyunca {pct%} artar.',
  'entities.abilities.intervene.description': 'Bir dosta koşar ve onu {duration} sn boyunca $d hasardan korur.',
  'entities.abilities.die_by_sword.description':
    '{duration} sn boyunca {value%} daha az hasar al, {value:2%} daha sık kaçın.',
  'entities.abilities.victory_rush.description':
    'Bir düşman öldürünce: {weaponDamage} artı $d vurur ve {pct%} can yeniler.',
  'entities.abilities.piercing_howl.description':
    '{radius} m içindeki düşmanları {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.abilities.storm_bolt.description': 'Silahını savurur: $d hasar ve {duration} sn sersemlik.',
  'entities.abilities.recklessness.description':
    '{duration} sn boyunca {value%} daha çok öfke ve {value:2%} kritik şansı kazan.',
  'entities.abilities.avatar.description':
    'Bir bossunki dışında tüm zincirlerini kır ve {duration} sn boyunca {value%} daha çok hasar ver.',
  'entities.abilities.bladestorm.description':
    '{duration} sn boyunca {radius} m içindeki tüm düşmanlara saniyede $d hasar verir.',
  'entities.abilities.sanguine_aura.description':
    'Sen ve yakın dövüşen dostların {duration} sn boyunca {attackSpeedMult~} saldırı hızı ve hasar kazanır.',
  'entities.abilities.seal_of_righteousness.description': 'Artık öğretilmiyor.',
  'entities.abilities.devotion_aura.description': 'Artık öğretilmiyor.',
  'entities.abilities.blessing_of_might.description': 'Artık öğretilmiyor.',
  'entities.abilities.crusader_strike.description': 'Artık öğretilmiyor.',
  'entities.abilities.exorcism.description': 'Artık öğretilmiyor.',
  'entities.abilities.rebuke.description': 'Artık öğretilmiyor.',
  'entities.abilities.holy_taunt.description': 'Artık öğretilmiyor.',
  'entities.abilities.holy_shock.description': 'Artık öğretilmiyor.',
  'entities.abilities.flash_of_light.description': 'Artık öğretilmiyor.',
  'entities.abilities.sacred_bulwark.description': 'Artık öğretilmiyor.',
  'entities.abilities.holy_light.description': 'Bir dosta $d can verir.',
  'entities.abilities.divine_ascension.description':
    '20 Adanmışlık harcar ve seni en çok 45 sn yükseltir. İşaretli yeteneklerin birer Yükseliş yükü harcayıp ek etki kazanır.',
  'entities.abilities.divine_ascension.specNote_none':
    'Bir uzmanlık seçene kadar silah darbelerin Adanmışlık toplar ve yükleri ek Kutsal hasara harcar.',
  'entities.abilities.hammer_of_justice.description': 'Hedefi {duration} sn sersemletir.',
  'entities.abilities.hammer_of_grace.description':
    'Işıktan bir çekiç savurur: $d Kutsal hasarı. {restoreMana} mana ve hasarın {selfHealDamageFrac%} kadarı can kazandırır.',
  'entities.abilities.devotion_ward.description':
    'Ölene ya da başka bir aura seçene dek grubun {value%} daha az hasar alır.',
  'entities.abilities.solar_step.description':
    'Yavaşlatmalardan silkin ve {duration} sn boyunca {value~} daha hızlı koş.',
  'entities.abilities.dawn_devotion.description': 'Grubun 30 dk boyunca $b saldırı gücü kazanır.',
  'entities.abilities.sacred_form.description':
    '{value%} daha çok iyileştir, {value2%} daha sık kritik yap, {value3%} daha az tehdit çek. Bitirmek için yeniden kullan.',
  'entities.abilities.vowkeeper_strike.description': 'Yeminli bir darbe: {weaponDamage} artı $d. 1 Adanmışlık verir.',
  'entities.abilities.righteous_fury.description': '%30 daha çok tehdit çekersin.',
  'entities.abilities.consecration.description':
    '{radius} m içindeki toprağı {duration} sn kutsar; üstündeki düşmanlar saniyede $d Kutsal hasarı alır. İlk isabeti 1 Adanmışlık verir.',
  'entities.abilities.recall_the_fallen.description': 'Grubundan düşen birini {hpFrac%} can ve manayla hayata çağırır.',
  'entities.abilities.divine_protection.description':
    'Seni {duration} sn boyunca canının {pct%} kadarını emen bir kalkanla korur.',
  'entities.abilities.sacred_challenge.description': 'Hedefi sana saldırmaya zorlar.',
  'entities.abilities.retribution_aura.description':
    'Grubundan birine yakından vuran $b Kutsal hasarı alır; grubunun vuruşları da o kadar fazla hasar verir. Ölene ya da başka bir aura seçene dek sürer.',
  'entities.abilities.bastion_rite.description':
    '{duration} sn boyunca {value%} daha az hasar al ve {value%} zırh kazan.',
  'entities.abilities.grace_devotion.description':
    'Grubun 30 dk boyunca 5 sn’de bir $b mana yeniler ve büyülere {value2%} daha az öder.',
  'entities.abilities.lay_on_hands.description': 'Bir dosta azami canının %$d kadarı can verir.',
  'entities.abilities.mercy_lance.description':
    'Bir dosta $d can verir ya da bir düşmanı deler: {secondAmount} Kutsal hasarı.',
  'entities.abilities.final_edict.description': 'Çelikle yazılmış hüküm: {weaponDamage} artı $d. 1 Adanmışlık verir.',
  'entities.abilities.solar_invocation.description':
    'Güneşi indirir: bir dosta $d can verir ya da bir düşmanı yakar: {secondAmount} Kutsal hasarı.',
  'entities.abilities.faithforged_guard.description':
    '{duration} sn içinde sana inen ilk darbenin en çok $b hasarı silinir ve Kutsal hasarı olarak geri ödenir.',
  'entities.abilities.radiant_devotion.description': 'Grubun 30 dk boyunca $b büyü gücü kazanır.',
  'entities.abilities.life_covenant.description':
    '{duration} sn içindeki ilk ölümcül darbe dostunu öldürmez, {value%} canla bırakır.',
  'entities.abilities.sunward_disc.description':
    'Kalkanını fırlatır: $d Kutsal hasarı. {jumps} düşmana daha seker, her birine {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Hedefin büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.bastion_sweep.description':
    'Kalkanını önünde savurur: {radius} m içindeki düşmanlara $d Kutsal hasarı.',
  'entities.abilities.guardian_covenant.description':
    'Sen ve bir dostun {duration} sn boyunca {value%} daha az hasar alırsınız.',
  'entities.abilities.dawnfall.description':
    '{radius} m içindeki düşmanların üstüne ışık iner: $d hasar. 1 Adanmışlık verir.',
  'entities.abilities.dawns_embrace.description': 'Bir dosta $d can veren büyük bir dua.',
  'entities.abilities.holy_shield.description':
    '{duration} sn boyunca {value%} daha sık blok yaparsın; canının %$d kadarı bir kalkan da seni korur. Yakındaki düşmanlar sana döner.',
  'entities.abilities.valkyrs_calling.description':
    'Hiçbir şeyin sana dokunamadığı bir uçuşla düşmana in: {radius} m içindeki düşmanlara $d Kutsal hasarı.',
  'entities.abilities.avenging_wrath.description':
    '{amount} Adanmışlık kazan; {duration} sn boyunca {value%} daha çok hasar ver ve iyileştir.',
  'entities.abilities.radiant_chorus.description': '{radius} m içindeki grubuna $d can verir.',
  'entities.abilities.oath_chain.description':
    'Bir düşmanı yanına çeker ve {slowDuration} sn boyunca {slowMult~} yavaşlatır.',
  'entities.abilities.hammer_of_wrath.description':
    'Yaralı bir düşmana çekiç savurur: $d Kutsal hasarı. İlahi Yükseliş ya da Öç Gazabı sırasında her düşmana olur.',
  'entities.abilities.beacon_of_light.description':
    'Bir dostu işaretler. Başkalarına verdiğin şifanın bir kısmı ona da ulaşır.',
  'entities.abilities.sun_gods_verdict.description':
    'Bir düşmanı {duration} sn işaretler. Ona değen üçüncü Son Ferman ya da Şafak İnişi hükmü verir: Son Ferman {singleTargetMin}–{singleTargetMax} hasar; Şafak İnişi {areaRadius} m içinde {areaMin}–{areaMax} hasar ve {stunDuration} sn sersemlik.',
  'entities.abilities.aegis_first_dawn.description':
    '{duration} sn boyunca {radius} m’lik bir kubbe tutar. İçindeki dostlar {damageReduction%} daha az hasar alır ve saniyede {tickMin}–{tickMax} iyileşir. Sonuna dek tutulursa $d can daha verir ve onları {speedDuration} sn boyunca {speedMult~} hızlandırır.',
  'entities.abilities.veilbound_march.description':
    '{duration} sn boyunca bedensizsin: {speedMult~} daha hızlı, %{armorPct} daha zırhlı; seni hiçbir şey tutamaz. İçinden geçtiğin düşmanlar işaretlenir, yanar ve yürüyüş bitince patlamayı yer.',
  'entities.abilities.aura_mastery.description': '{duration} sn boyunca Adanmışlık auraların iki kat etkilidir.',
  'entities.abilities.mend_pet.description': 'Artık öğretilmiyor.',
  'entities.abilities.wyvern_sting.description': 'Artık öğretilmiyor.',
  'entities.abilities.raptor_strike.description':
    'Çabuk bir kesik: {weaponDamage} artı $d. İsabet ederse 15 odak yeniler.',
  'entities.abilities.raptor_strike.specNote_survival': 'Av Hızı da biriktirir.',
  'entities.abilities.trueshot_aura.description': 'Grubun 30 dk boyunca $b saldırı gücü kazanır.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Doğanın keskinliğine bürün: $b saldırı gücü. Aynı anda tek Kılık.',
  'entities.abilities.serpent_sting.description': '{duration} sn’de $o hasarla zehirleyen bir diken.',
  'entities.abilities.trailbreak.description': '{distance} m geriye sıçra.',
  'entities.abilities.arcane_shot.description': '$d Gizem hasarı veren bir atış.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Sansarın çevikliğine bürün: {value%} daha sık kaçınırsın. Aynı anda tek Kılık.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Küheylanın adımlarına bürün: {value~} daha hızlı koşarsın. Aynı anda tek Kılık.',
  'entities.abilities.pack_command.description':
    'Hayvanın hedefe $d hasar verir. İsabet {focus} odak yeniler ve Sürü Vahşeti biriktirir; her biri hayvanını %10 sertleştirir, 3’te bu yetenek Canavarı Sal olur.',
  'entities.abilities.measured_shot.description': 'Sakin bir atış: $d hasar, sana {amount} odak.',
  'entities.abilities.hunting_momentum.description':
    'Deşen Vuruş 8 sn süren Hız biriktirir, en çok 3. 3’te sonraki silahlı darben daha sert vurur.',
  'entities.abilities.fieldcraft_reentry.description':
    'İz Kıran’dan sonra 12 sn içindeki ilk vuruşun Hızı harcayıp daha çok hasar verir.',
  'entities.abilities.bloodhook.description':
    'Bir düşmana kanca tak ve üstüne atıl. {bleedDuration} sn’de $d hasarla kanar.',
  'entities.abilities.wildheart.description': '{duration} sn’de {pct%} can yenile.',
  'entities.abilities.concussive_shot.description': 'Hedefi {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.abilities.shellskin.description':
    '{duration} sn boyunca {value%} daha az hasar al. Bu sırada saldıramazsın.',
  'entities.abilities.counter_shot.description': 'Hedefin büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.tame_beast.description':
    'Seçkin olmayan, seviyeni aşmayan bir hayvanın güvenini kazan. Aynı anda tek yoldaş.',
  'entities.abilities.dismiss_pet.description': 'Yoldaşını yabana geri yollar.',
  'entities.abilities.revive_pet.description':
    'Yoldaşına {duration} sn’de $o can verir ya da onu %35 canla geri getirir.',
  'entities.abilities.wing_clip.description':
    'Bir kesik: {weaponDamage} artı $d. Hedefi {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.abilities.bestial_wrath.description':
    '{duration} sn boyunca hayvanın {value%}, sen {value:2%} daha çok hasar verirsin. Bu sürede Canavarı Sal %50 daha sert vurur.',
  'entities.abilities.cold_focus.description':
    '{amount} odak kazan. Sonraki 3 atışın yarı bedelle gider ve %20 daha sert vurur.',
  'entities.abilities.mongoose_bite.description': 'Yarayı deşer: {weaponDamage} artı $d.',
  'entities.abilities.volley.description':
    'Bir yere {duration} sn ok yağar: {radius} m içindeki düşmanlara saniyede iki kez $d hasar.',
  'entities.abilities.frostjaw_trap.description':
    'Hedefinin altına ya da ayağının dibine tuzak kurar. İlk düşmanı {rootDuration} sn sabitler, {radius} m içindekileri {slowDuration} sn boyunca {slowMult~} yavaşlatır.',
  'entities.abilities.aimed_shot.description': 'Uzun, ölümcül bir çekiş: $d hasar.',
  'entities.abilities.shrapnel_charge.description':
    'Hedefte patlar: $d hasar. {radius} m içindeki düşmanlar {splashMin}–{splashMax} hasar alır ve {spreadDuration} sn’de {spreadTotal} hasarla kanar.',
  'entities.abilities.rapid_fire.description':
    '{duration} sn’de {ticks} ok salar, her biri $d hasar. Atarken yürüyebilirsin.',
  'entities.abilities.stampede.description':
    '{beasts} yaban hayvanı {duration} sn ava katılır; her biri {attackInterval} sn’de bir $d hasar verir. Gittiklerinde her Sürü Emri onları erken geri çağırabilir.',
  'entities.abilities.bloodtrail_assault.description':
    '{duration} sn boyunca kancaların yayılır, hayvanın da her ısırığa katılır.',
  'entities.abilities.unleash_beast.description':
    'Sürü Vahşeti’ni harcar: hayvanın $d hasar verir, {radius} m içindeki düşmanlara {secondAmount} hasarla çarpar (hedefi dışındakilere {secondaryClapMult~} daha çok) ve {frenzyDuration} sn çıldırır: %25 daha sert, %35 daha hızlı vurur; Meşum Atış da hedefin yanındaki 2 düşmana değer.',
  'entities.abilities.startle_shot.description': 'Hedefi {duration} sn olduğu yere çiviler. Hasar bunu bitirir.',
  'entities.abilities.deterrence.description': '{duration} sn boyunca {value%} daha sık kaçın.',
  'entities.abilities.multi_shot.description':
    'Dağılan oklar, seçtiğin yerin {radius} m içindeki düşmanlara $d hasar verir.',
  'entities.abilities.frost_trap.description': 'Ayağının dibine tuzak kurar; ilk dokunan düşman {duration} sn donar.',
  'entities.abilities.aspect_of_the_wild.description':
    '{radius} m içindeki dostlar 5 dk boyunca {amount} saldırı gücü kazanır ve {mult~} daha hızlı saldırır.',
  'entities.abilities.pack_rally.description':
    'Küheylan Kılığı’na bürün ve {radius} m içindeki dostları topla: {duration:2} sn boyunca {value~} daha hızlı koşar, %10 daha hızlı saldırır ve büyü yaparlar.',
  'entities.abilities.sinister_strike.description': 'Çabuk bir kesik: {weaponDamage} artı $d. 1 kombo puanı verir.',
  'entities.abilities.sinister_strike.specNote_combat': 'Kırmızı Çizgi sırasında Aparkat olur.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Bir yığın Zehir Ayini ekler.',
  'entities.abilities.eviscerate.description': 'Bitirici bir darbe: $d hasar.',
  'entities.abilities.eviscerate.specNote_combat':
    '4 ya da daha çok kombo puanıyla 8 sn’lik Kırmızı Çizgi’yi başlatır ve bu sürede Işıkları Söndür olur.',
  'entities.abilities.eviscerate.specNote_assassination': '6 yığın Zehir Ayini’nde Zehirli Yırtış olur.',
  'entities.abilities.garrote.description':
    'Boğaza tel çeker: $d hasar, {duration} sn’de de $o hasar. 1 kombo puanı verir.',
  'entities.abilities.garrote.specNote_subtlety': 'Gizliyken Alaca biriktirir.',
  'entities.abilities.stealth.description':
    'Gölgelere karış, {value~} daha yavaş yürü. Saldırmak ya da hasar almak seni açığa vurur. Çıkmak için yeniden kullan.',
  'entities.abilities.stealth.specNote_subtlety':
    'Gizliyken yapılan saldırılar Alaca biriktirir; 3 olunca sonraki bedavadır ve gizlilik istemez.',
  'entities.abilities.backstab.description': 'Arkadan saplar: {weaponDamage} artı $d. 1 kombo puanı verir.',
  'entities.abilities.backstab.specNote_assassination': 'Bir yığın Zehir Ayini ekler.',
  'entities.abilities.ambush.description': 'Hedefin arkasından çullanır: {weaponDamage} artı $d. 1 kombo puanı verir.',
  'entities.abilities.ambush.specNote_subtlety': 'Gizliyken Alaca biriktirir. 3 Alaca’da her yönden işler.',
  'entities.abilities.gouge.description':
    'Gözü acıdan {duration} sn kör eden bir dürtüş: $d hasar ve 1 kombo puanı. Hasar bunu bitirir.',
  'entities.abilities.kick.description': 'Hedefin büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.evasion.description': '{duration} sn boyunca {value%} daha sık kaçın.',
  'entities.abilities.kidney_shot.description':
    'Bitirici: {base} sn, kombo puanı başına {perCombo} sn daha sersemletir.',
  'entities.abilities.cheap_shot.description': 'Gizliyken: {duration} sn sersemletir ve 2 kombo puanı verir.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Gizliyken Alaca biriktirir.',
  'entities.abilities.slice_and_dice.description':
    'Bitirici: {basedur} sn, kombo puanı başına {perCombo} sn daha {mult~} hızlı saldırırsın.',
  'entities.abilities.sprint.description': '{duration} sn boyunca {value~} daha hızlı koş.',
  'entities.abilities.sap.description': 'Gafil bir düşmanı {duration} sn bayıltır. Hasar uyandırır.',
  'entities.abilities.crippling_poison.description':
    'Silahlarını 30 dk zehirler: isabetler 8 sn boyunca %40 yavaşlatabilir.',
  'entities.abilities.venom_dart.description': 'Zehirli bir ok: $d hasar ve 1 kombo puanı.',
  'entities.abilities.venom_dart.specNote_assassination': 'Bir yığın Zehir Ayini ekler.',
  'entities.abilities.expose_armor.description':
    'Bitirici: 30 sn boyunca kombo puanı başına hedefin zırhından %2 koparır, en çok %$d.',
  'entities.abilities.rupture.description':
    '{baseDuration} sn, kombo puanı başına {perComboDuration} sn daha kanayan bitirici bir yara: beş puanla $o hasar.',
  'entities.abilities.instant_poison.description': 'Silahlarını 30 dk zehirler: her isabet $d hasar daha verir.',
  'entities.abilities.deadly_poison.description':
    'Silahlarına 30 dk boyunca daha pis bir karışım sürer: her isabet $d hasar daha verir.',
  'entities.abilities.vanish.description': 'Savaşın ortasında bile en çok {duration} sn gizliliğe karış.',
  'entities.abilities.adrenaline_rush.description': 'Enerji {duration} sn boyunca iki kat hızlı dolar.',
  'entities.abilities.blind.description': 'Hedefi {duration} sn kör eder. Hasar bunu bitirir.',
  'entities.abilities.cold_blood.description': '{duration} sn içindeki ilk saldırın kritik vurur.',
  'entities.abilities.blade_flurry.description':
    '{duration} sn boyunca {value~} daha hızlı saldır ve ikinci bir düşmana da vur.',
  'entities.abilities.hemorrhage.description':
    'Bir kesik: {weaponDamage} artı $d ve 1 kombo puanı. Hedef {duration} sn boyunca {value%} daha çok kanar.',
  'entities.abilities.smoke_screen.description':
    '{duration} sn boyunca {value%} daha sık kaçın; yakındaki düşmanlar {mult~} yavaşlar.',
  'entities.abilities.flurry_of_knives.description': 'Bıçaklar {radius} m içindeki düşmanlara $d hasar verir.',
  'entities.abilities.veilstrike.description':
    'Bir vuruş: {weaponDamage} artı $d ve 1 kombo puanı. {duration} sn boyunca {value%} daha çok hasar verirsin.',
  'entities.abilities.ghostly_strike.description':
    'Bir vuruş: {weaponDamage} artı $d ve 1 kombo puanı. {duration} sn boyunca {value%} daha sık kaçınırsın.',
  'entities.abilities.cloak_of_shadows.description':
    'Zararlı büyülerden silkin ve {duration} sn boyunca {value%} daha az hasar al.',
  'entities.abilities.shadowstep.description': 'Gölgeden geçip düşmanın arkasına çık.',
  'entities.abilities.body_blow.description':
    'Ağır bir yumruk: {weaponDamage} artı $d. 2 kombo puanı verir ve Kırmızı Çizgi biriktirir.',
  'entities.abilities.knockout_blow.description':
    'Kırmızı Çizgi’yi bitirici bir darbeyle kapatır: $d hasar, biriken her Kırmızı Çizgi için %25 daha sert. {amount} enerji yeniler.',
  'entities.abilities.thieves_chorus.description':
    '{radius} m içindeki grubun {duration} sn boyunca {mult~} daha hızlı saldırır ve büyü yapar. Sonra bir süre böyle bir atılıma daha nefesleri yetmez.',
  'entities.abilities.preparation.description': 'Tez Topuk, Hayalet Ayak ve Duman Adımı’nı hemen hazırlar.',
  'entities.abilities.venomrend.description':
    'Zehir Ayini’ni bitirici bir darbeye harcar: $d hasar. Hedefteki kanamaların hemen patlar, taze bir yara {duration} sn’de $o hasar verir ve {amount} enerji yenilersin.',
  'entities.abilities.smite.description': '$d Kutsal hasarı veren yakıcı bir dize.',
  'entities.abilities.lesser_heal.description': 'Bir dosta $d can verir.',
  'entities.abilities.power_word_fortitude.description': 'Grubun 30 dk boyunca %{value} Dayanıklılık kazanır.',
  'entities.abilities.holy_nova.description':
    '{radius} m içindeki grubuna $d can verir, oradaki düşmanları {secondAmount} Kutsal hasarıyla yakar.',
  'entities.abilities.shadow_word_pain.description': 'Hedefi {duration} sn’de $o Gölge hasarıyla çürüten bir ağıt.',
  'entities.abilities.veilstep.description': 'Tülün içinden {distance} m ileri adım at.',
  'entities.abilities.mind_blast.description': 'Zihni çatlatır: $d Gölge hasarı.',
  'entities.abilities.power_word_shield.description': 'Bir dostu {duration} sn boyunca $d hasardan korur.',
  'entities.abilities.renew.description': 'Bir dosta {duration} sn’de $o can verir.',
  'entities.abilities.psychic_scream.description':
    '{radius} m içindeki düşmanlar {duration} sn kaçışır. Hasar bunu bitirebilir.',
  'entities.abilities.scouring_mercy.description':
    'Bir düşmanı yakar: $d Kutsal hasarı; ya da bir dosta {secondAmount} can verir. Öğreti’yle bağlı dostlar hasarın %30’u kadar iyileşir.',
  'entities.abilities.prayer_of_healing.description': '{radius} m içindeki grubuna $d can verir.',
  'entities.abilities.seraphic_vigil.description':
    '{duration} sn bir dostun başında bekler. Bir darbe canını %35’in altına düşürünce ona $b can verir.',
  'entities.abilities.summon_tithefiend.description':
    'Tüm Kasvet Ondalığı’nı harcayıp 6–15 sn için bir Ondalık İblisi çağırır. 2 sn’de bir 20–24 Gölge hasarı artı büyü gücünün %15’i kadar vurur; her fazla yük onu sertleştirir.',
  'entities.abilities.shadowform.description':
    '{value%} daha çok Gölge hasarı ver, {value2%} daha az hasar al. İyileştirmek bunu bitirir.',
  'entities.abilities.power_infusion.description': 'Bir dost {duration} sn boyunca {value~} daha hızlı büyü yapar.',
  'entities.abilities.heal.description': 'Bir dosta $d can verir.',
  'entities.abilities.mind_flay.description': 'Hedefin zihnini {duration} sn aşındırır: saniyede $d Gölge hasarı.',
  'entities.abilities.martyrs_aegis.description': 'Bir dost {duration} sn boyunca {value%} daha az hasar alır.',
  'entities.abilities.choir_of_deliverance.description':
    '{duration} sn ilahi söyle: {radius} m içindeki grubun 2 sn’de bir $d can kazanır.',
  'entities.abilities.flash_heal.description': 'Bir dosta çabucak $d can verir.',
  'entities.abilities.silence.description': 'Hedefi {duration} sn susturur.',
  'entities.abilities.mind_sear.description':
    'Seçtiğin yerin {radius} m içindeki düşmanların zihnini yakar: {duration} sn boyunca saniyede $d Gölge hasarı.',
  'entities.abilities.inner_focus.description': '{duration} sn içindeki ilk büyün bedelsizdir ve kesilemez.',
  'entities.abilities.desperate_prayer.description': 'Hemen {pct%} can kazandırır.',
  'entities.abilities.frostbrand_weapon.description': 'Artık öğretilmiyor.',
  'entities.abilities.lightning_bolt.description': 'Bir şimşek yayı savurur: $d Doğa hasarı.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Her isabet 1 Gök Gürültüsü saklar.',
  'entities.abilities.healing_wave.description': 'Bir dosta $d can verir.',
  'entities.abilities.rockbiter_weapon.description': 'Silahına 30 dk taş bağlar: her isabet $d hasar daha verir.',
  'entities.abilities.lightning_shield.description':
    'Çevrende 10 dk boyunca {charges} kıvılcım döner. Her biri bir saldırganı $b Doğa hasarıyla çarpar.',
  'entities.abilities.earth_shock.description': 'Hedefi çarpar: $d hasar. Büyüsünü {lockout} sn keser.',
  'entities.abilities.thunder_reservoir.description':
    'Ark Oku ve Gök Dalı, Gök Gürültüsü biriktirir, en çok 5. Toprak Çarpması ve Fay Uyanışı onu boşaltır. Ark Oku %25 şansla Gök Dalı’nı 10 sn boyunca hazırlar: anında ve yarı bedelle çıkar, 3 Gök Gürültüsü biriktirir.',
  'entities.abilities.flametongue_weapon.description':
    'Silahın 30 dk yanar: isabet başına $d Ateş hasarı ve $b büyü gücü.',
  'entities.abilities.elemental_mastery.description':
    '12 sn içindeki ilk Ark Oku ya da Gök Dalı’n anında çıkar; sonraki Gök Gürültüsü patlaman da güçlenir.',
  'entities.abilities.galeheart_weapon.description':
    'Silahına 30 dk borayı bağlar: isabetlerin Savaş Ruhu Ritmi’ni tutar, rüzgâr da onları yankılar.',
  'entities.abilities.warspirit_cadence.description':
    'Her üçüncü silah isabeti Fırtına Büyüsü verir: sonraki ok ya da şifa anında ve yarı bedelle çıkar.',
  'entities.abilities.stormstrike.description': 'Gök gibi gürleyen bir darbe: {weaponDamage} artı $d.',
  'entities.abilities.lifespring_weapon.description':
    'Silahına 30 dk bir pınar bağlar: şifanın bir kısmı dostunda Şifa Akıntısı olarak birikir.',
  'entities.abilities.tidecall.description': 'Bir dalga, bir dosta hemen $d can verir.',
  'entities.abilities.flame_shock.description': 'Hedefi yakar: $d hasar, {duration} sn’de de $o hasar.',
  'entities.abilities.ghost_wolf.description': 'Hayalet bir kurt olup {value~} daha hızlı koş. Saldırmak bunu bitirir.',
  'entities.abilities.frost_shock.description': 'Hedefi üşütür: $d hasar ve {duration} sn boyunca {mult~} yavaşlama.',
  'entities.abilities.chain_heal.description':
    'Bir dosta $d can verir, sonra {jumps} dosta daha sıçrar; her sıçrayış öncekinin {falloff%} kadarını verir.',
  'entities.abilities.unleash_weapon.description':
    'Silah ruhunu salar. Alev Damgalı yakar ve 2 Gök Gürültüsü biriktirir; Bora Yürekli vurur ve seni hızlandırır; Taş Bağlı vurur, kışkırtır ve seni korur; Can Pınarı bir dosttaki Şifa Akıntısı’nı patlatır.',
  'entities.abilities.chain_lightning.description':
    'Şimşek hedefe ve {jumps} düşmana daha çarpar: her birine $d Doğa hasarı.',
  'entities.abilities.stormsurge.description': 'Fırtına Büyüsü’nü harcamak %25 şansla Ata Vuruşu’nu hazırlar.',
  'entities.abilities.earthquake.description':
    'Seçtiğin yerin {radius} m çevresi {duration} sn sarsılır: {interval} sn’de bir $d Doğa hasarı. 5 Gök Gürültüsü’nde onları harcayıp iki kat sert vurur.',
  'entities.abilities.bloodlust.description':
    '{radius} m içindeki grubun {duration} sn boyunca {mult~} daha hızlı saldırır ve büyü yapar. 10 dk boyunca yeniden böyle coşamazlar.',
  'entities.abilities.elemental_trance.description':
    '{duration} sn boyunca {value%} daha az hasar alırsın; verdiğin hasarın %20’si mana olarak döner.',
  'entities.abilities.ancestor_return.description':
    'Grubundan 40 m içinde düşen herkesi {hpFrac%} can ve manayla hayata çağırır.',
  'entities.abilities.stoneward.description':
    'Bir dostu 60 sn korur. Sonraki 6 darbenin her biri, en sık 3 sn’de bir, ona %5 can verir.',
  'entities.abilities.earthbind.description':
    'Seçtiğin yerin {radius} m içindeki düşmanları {duration} sn sabitler, sonra 6 sn boyunca %40 yavaşlatır.',
  'entities.abilities.healing_stream.description': 'Bir pınar, bir dosta {duration} sn’de $o can verir.',
  'entities.abilities.primal_exaltation.description':
    '12 sn boyunca ruhların çağrına daha çabuk uyar: Gök Gürültüsü, Ritim ve Şifa Akıntısı daha hızlı birikir.',
  'entities.abilities.fireball.description': 'Kordan bir top savurur: $d Ateş hasarı, {duration} sn’de de $o hasar.',
  'entities.abilities.frost_armor.description': 'Seni kırağıya sarar: 30 dk boyunca $b zırh.',
  'entities.abilities.arcane_intellect.description': 'Grubun 30 dk boyunca %{value} Zekâ kazanır.',
  'entities.abilities.frostbolt.description':
    'Kırçtan bir kargı: $d Buz hasarı. Hedefi {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.abilities.conjure_water.description': 'Havadan 2 şişe su yaratır. Üst kademelerde su daha iyidir.',
  'entities.abilities.conjure_food.description': 'Havadan 2 somun ekmek yaratır. Üst kademelerde ekmek daha iyidir.',
  'entities.abilities.frost_nova.description':
    'Senden buz fışkırır: {radius} m içindeki düşmanlar $d Buz hasarı alır ve {duration} sn sabitlenir. Hasar onları kurtarabilir.',
  'entities.abilities.arcane_missiles.description':
    '{duration} sn boyunca saniyede bir ok atar, her biri $d Gizem hasarı. Daha sert vurmak için Gizem Yüklerini harcar.',
  'entities.abilities.temporal_barrier.description': 'Bir dostu {duration} sn boyunca $d hasardan korur.',
  'entities.abilities.arcane_surge.description':
    '$d Gizem hasarı verir ve bir Gizem Yükü bırakır, en çok 4. Her yük sonraki Eter Dalgası’nı güçlendirir, hızlandırır ve epey pahalılaştırır.',
  'entities.abilities.temporal_mend.description': 'Yaraları geri sarar: bir dosta $d can.',
  'entities.abilities.fire_blast.description':
    'Hedefin üstüne hemen kor yağar: $d Ateş hasarı. Büyü yaparken de kullanılabilir.',
  'entities.abilities.pyroblast.description': 'Alevden büyük bir kargı: $d Ateş hasarı, {duration} sn’de de $o hasar.',
  'entities.abilities.hot_streak.description':
    'Art arda iki ateş kritiği, sonraki Alev Kargısı ya da Alev Darbesi’ni anında ve bedelsiz kılar.',
  'entities.abilities.blazing_barrier.description':
    '{duration} sn boyunca $d hasar emer ve saldıranları $b hasarla yakar.',
  'entities.abilities.ice_lance.description': 'Bir buz kıymığı: $d hasar. Donmuş hedeflere üç kat.',
  'entities.abilities.fingers_of_frost.description':
    'Kırç Kargısı %15 şansla sonraki Buz Mızrağı’nı hedef donmuş gibi vurdurur. 2 tane saklanır.',
  'entities.abilities.brain_freeze.description':
    'Kırç Kargısı %20 şansla sonraki Kış Kırbacı’nı anında ve bedelsiz kılar.',
  'entities.abilities.ice_barrier.description': 'Buzdan bir tül {duration} sn boyunca $d hasar emer.',
  'entities.abilities.blink.description': '{distance} m ileri atıl ve seni sabitleyen şeylerden kurtul.',
  'entities.abilities.polymorph.description':
    'Bir hayvanı ya da insansıyı {duration} sn koyuna çevirir. Koyun çabuk iyileşir; hasar büyüyü bozar.',
  'entities.abilities.arcane_explosion.description': '{radius} m içindeki düşmanların ortasında patlar: $d hasar.',
  'entities.abilities.temporal_echo.description':
    'Bir dosta $d can verir. {duration} sn boyunca Gizem hasarının bir kısmı da onu iyileştirir.',
  'entities.abilities.collective_reversal.description':
    'Grubundan 40 m içinde düşen herkesin ölümünü geri sarar. {hpFrac%} can ve manayla kalkarlar.',
  'entities.abilities.flurry.description':
    'Üç buz kırbacı, her biri $d Buz hasarı. Sonraki 2 büyü hedefi donmuş sayar.',
  'entities.abilities.counterspell.description': 'Hedefin büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.presence_of_mind.description': '{duration} sn içindeki ilk büyün anında çıkar.',
  'entities.abilities.summon_water_elemental.description': 'Yanında bir Su Elementali savaşır.',
  'entities.abilities.perfect_moment.description':
    'Bir anda 4 Gizem Yükü kazan. Eter Okları 10 sn boyunca onları harcamaz.',
  'entities.abilities.scorch.description':
    'Hedefi haşlar: $d Ateş hasarı. {duration} sn boyunca {value~} daha hızlı koşarsın. Yürürken yapılabilir.',
  'entities.abilities.combustion.description': 'Ateş büyülerin {duration} sn boyunca {value%} daha sık kritik vurur.',
  'entities.abilities.ignition.description': 'Ateş kritiklerin, hasarlarının %30’u kadar 6 sn yakar.',
  'entities.abilities.cauterize.description':
    'Seni öldürecek bir darbe seni bunun yerine %30 canla bırakır ve 6 sn yakar. Seni 5 dk sonra yeniden kurtarabilir.',
  'entities.abilities.blizzard.description':
    'Seçtiğin yerin {radius} m içine {duration} sn buz yağar: saniyede $d Buz hasarı ve {slowMult~} yavaşlama. Her isabet Donmuş Küre’yi daha erken hazırlar.',
  'entities.abilities.shatter.description': 'Büyülerin donmuş hedeflere %30 daha sık kritik vurur.',
  'entities.abilities.fireball_form.description':
    'Süzülen bir köze dönüş: {value~} daha hızlısın ama saldıramaz, büyü yapamazsın. Dönmek için yeniden kullan.',
  'entities.abilities.evocation.description': '{duration} sn odaklan ve saniyede {amount} mana yenile.',
  'entities.abilities.temporal_cascade.description':
    'Bir dosta ve {radius} m içindeki en yakınlarına, toplam {maxTargets} kişiye, $d can verir. {duration} sn boyunca Gizem hasarının bir kısmı da onları iyileştirir.',
  'entities.abilities.flamestrike.description':
    'Seçtiğin yere bir ateş sütunu iner: {radius} m içindeki düşmanlara $d Ateş hasarı.',
  'entities.abilities.icy_veins.description': '{duration} sn boyunca {value~} daha hızlı büyü yap.',
  'entities.abilities.cone_of_cold.description':
    'Önündeki düşmanları üşütür: $d Buz hasarı ve {slowDuration} sn boyunca {slowMult~} yavaşlama.',
  'entities.abilities.arcane_power.description': '{duration} sn boyunca {value%} daha çok hasar ver ve iyileştir.',
  'entities.abilities.temporal_rewind.description':
    '{radius} m içindeki dostlar son {windowSec} sn’de aldıkları hasarın {fraction%} kadarını geri kazanır, en çok canlarının {maxHpFraction%} kadarını.',
  'entities.abilities.temporal_hourglass.description':
    '$g sn bekleyen bir kum saati kurar. Üstündeki düşman $e sn (oyunculara karşı $p sn) ya da hasar alana dek askıda kalır. Sen ya da bir dost $t sn zamanın dışında dinlenir: %$h can kazanır, beklemeler %$s hızlanır (dostta %$a).',
  'entities.abilities.dragons_breath.description':
    'Nefes çekmek için basılı tut, sonra bir ateş konisi sal: $d Ateş hasarı ve {incapacitateDuration} sn afallamadan {secondAmount} hasar ve {incapacitateDuration:4} sn afallamaya dek. Dolu nefes hep kritik vurur.',
  'entities.abilities.deep_freeze.description': 'Hedefi {duration} sn kaskatı dondurur.',
  'entities.abilities.ice_block.description':
    'Buz seni {duration} sn her zarardan korur. Bu sırada hiçbir şey yapamazsın.',
  'entities.abilities.frozen_orb.description':
    'Buzdan bir küre {duration} sn ileri süzülür: {radius} m içinde saniyede $d Buz hasarı verir, %30 yavaşlatır ve sana Buz Saçağı kazandırır.',
  'entities.abilities.temporal_reversal.description':
    'Savaşta bile bir dostun ölümünü geri sarar. {hpFrac%} can ve manayla kalkar.',
  'entities.abilities.meteor.description':
    'Seçtiğin yere bir yıldız düşer: {radius} m içinde $d Ateş hasarı; sonra yer {duration} sn boyunca saniyede {secondAmount} hasarla yanar.',
  'entities.abilities.glacial_spike.description':
    '5 Buz Saçağı’nı koca bir kazığa harcar: $d Buz hasarı. Hedef {duration} sn sabitlenir.',
  'entities.abilities.glacial_front.description':
    'Basılı tutup bir buz cephesi topla, sonra sal: $d hasardan {secondAmount} hasara dek Buz hasarı ve {slowDuration} sn boyunca {slowMult~} yavaşlama. Dolu cephe sabitler de.',
  'entities.abilities.temporal_acceleration.description':
    '{radius} m içindeki grubun {duration} sn boyunca {mult~} daha hızlı saldırır ve büyü yapar. 10 dk boyunca yeniden böyle hızlanamazlar.',
  'entities.abilities.ice_floes.description': '{duration} sn boyunca yürürken büyü yapabilirsin.',
  'entities.abilities.spellsteal.description': 'Bir düşmanın iyi etkisini alır, sana verir.',
  'entities.abilities.mass_barrier.description':
    '{radius} m içindeki grubunu {duration} sn boyunca {amount} hasardan korur.',
  'entities.abilities.greater_invisibility.description': '{duration} sn gözden kaybol.',
  'entities.abilities.rings_of_frost.description':
    '{duration:2} sn süren bir buz halkası, onu aşan düşmanları {duration} sn sabitler.',
  'entities.abilities.cold_snap.description': 'Buz savunmalarını hazırlar.',
  'entities.abilities.overload.description':
    'Sonraki büyün {value%} daha güçlüdür; büyü gücünün katkısı bunun dışındadır.',
  'entities.abilities.power_echo.description': 'Sonraki büyün {value%} güçle bir daha vurur.',
  'entities.abilities.rune_of_power.description':
    '{duration} sn süren bir rün: üstündeki dostlar {allyBuffPct%} daha çok hasar verir.',
  'entities.abilities.voidfeast.description': 'Artık öğretilmiyor.',
  'entities.abilities.death_coil.description': 'Artık öğretilmiyor.',
  'entities.abilities.summon_succubus.description': 'Artık öğretilmiyor.',
  'entities.abilities.summon_felhunter.description': 'Artık öğretilmiyor.',
  'entities.abilities.summon_felguard.description': 'Artık öğretilmiyor.',
  'entities.abilities.summon_doomguard.description': 'Artık öğretilmiyor.',
  'entities.abilities.shadow_bolt.description': 'Gölgeden bir ok savurur: $d Gölge hasarı.',
  'entities.abilities.demon_skin.description': 'Derini sertleştirir: 30 dk boyunca $b zırh.',
  'entities.abilities.summon_imp.description': 'Düşmanlarına ateş fırlatan bir Köz Cini çağırır.',
  'entities.abilities.immolate.description': 'Hedefi yakar: $d Ateş hasarı, {duration} sn’de de $o hasar.',
  'entities.abilities.corruption.description': 'Hedefi çürütür: {duration} sn’de $o Gölge hasarı.',
  'entities.abilities.life_tap.description': '$d canı {mana} manaya takas eder.',
  'entities.abilities.evil_eye.description': 'Gözünü hedefe diker. Onun yaptıkları Mahkûmiyetini besler.',
  'entities.abilities.needle_of_fate.description':
    'Hedefi deler: $d Gölge hasarı, {condemnation} Mahkûmiyet ve bir Kader İpliği.',
  'entities.abilities.soul_harvest.description': 'Hedefi biçer: $d Gölge hasarı ve bir Ruh Parçası.',
  'entities.abilities.raise_graveguard.description': 'Düşmanlarını kışkırtan bir Mezar Muhafızı diriltir.',
  'entities.abilities.chaos_bolt.description': 'Yıkımdan bir ok: $d Ateş hasarı.',
  'entities.abilities.conflagrate.description': 'Kurban Ateşi’nin bir dalgasını hemen çeker. 1 Yıkım verir.',
  'entities.abilities.summon_voidwalker.description': 'Düşmanlarını oyalayan bir Kasvet Gölgesi çağırır.',
  'entities.abilities.fear.description': 'Hedefi {duration} sn korkutur. Hasar bunu bitirebilir.',
  'entities.abilities.soul_lance.description': '2 Ruh Parçası harcayıp hedefi deler: $d Gölge hasarı.',
  'entities.abilities.curse_of_agony.description': 'Hedefe eziyet eder: {duration} sn’de $o Gölge hasarı.',
  'entities.abilities.sentence.description':
    'Tüm Mahkûmiyeti bir yargıya harcar: en azında, 20’de, $d Gölge hasarı; 100’de {secondAmount}. Her Kader İpliği %10 ekler. 50’den sonra hasarın %20’si kadar can verir; 80’den sonra 8 m içindeki düşmanlar hasarın %30’unu alır.',
  'entities.abilities.raise_skeletal_warrior.description': '{duration} sn için bir İskelet Savaşçı diriltir.',
  'entities.abilities.drain_life.description':
    '{duration} sn boyunca saniyede $d Gölge hasarı emer, bunun {healFrac%} kadarı can kazandırır.',
  'entities.abilities.bone_armor.description': 'Seni {duration} sn boyunca $d hasardan korur.',
  'entities.abilities.rain_of_fire.description':
    'Seçtiğin yerin {radius} m içine {duration} sn ateş yağar: saniyede $d Ateş hasarı.',
  'entities.abilities.spell_lock.description': 'Düşmanın büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.cursed_accomplice.description':
    'Bir dostu ya da kendini suçlarına ortak eder: işaretli düşmanlara vuruşlar Mahkûmiyeti besler.',
  'entities.abilities.corpse_explosion.description':
    'Kölelerinden birini patlatır: seçtiğin yerin çevresine $d Gölge hasarı.',
  'entities.abilities.searing_pain.description': 'Hedefi haşlar: $d Ateş hasarı. Öfkesini de üstüne çeker.',
  'entities.abilities.siphon_life.description': '{duration} sn’de hedeften $o can alır, sana verir.',
  'entities.abilities.raise_bone_mage.description': '{duration} sn için bir Kemik Büyücü diriltir.',
  'entities.abilities.shadowburn.description': 'Ölmek üzere olan bir düşmanı kavurur: $d hasar. 2 Yıkım verir.',
  'entities.abilities.hex_of_violence.description':
    'Hedefin sonraki {charges} saldırısının her biri ona {damage:1} hasar, sana {condemnation} Mahkûmiyet verir.',
  'entities.abilities.ossuary_mark.description':
    '{duration} sn boyunca senin ve kölelerinin hedefe verdiği hasarın çeyreğini biriktirir, en çok {value2}, sonra patlar. Hazır olunca erken patlatmak için yeniden kullan.',
  'entities.abilities.cinderhide.description':
    'Ateş seni {duration} sn sarar: {value%} daha az hasar alırsın, yakından saldıranlar {value:2} Ateş hasarı alır.',
  'entities.abilities.umbral_anchor.description':
    '2 dk kalan bir çapa bırakır. Ona dönmek için {maxDistance} m içinde yeniden kullan.',
  'entities.abilities.cruel_pact.description': '{condemnation} Mahkûmiyet için {hpPct%} can öde.',
  'entities.abilities.reaping_command.description': 'Tüm kölelerin hedefe aynı anda vurur.',
  'entities.abilities.desolation.description':
    'Her ikinci Harla, sonraki Yıkım Oku ya da Ateş Yağmuru’nu hızlandırır. İki kez birikir.',
  'entities.abilities.coven.description':
    'Hedefin çevresindeki en çok 3 düşmanı {duration} sn küçük gözlerle işaretler.',
  'entities.abilities.sacrifice_undead.description':
    'Dirilttiğin en zayıf köleyi feda eder ve {healPct%} can kazandırır.',
  'entities.abilities.ruinous_brand.description':
    'Bir düşmanı {duration} sn damgalar. Sonraki 3 doğrudan büyünden o da payını alır.',
  'entities.abilities.soulwell.description': 'Grubuna 3 dk boyunca Ruh Taşı veren bir kuyu açar.',
  'entities.abilities.vicarious_suffering.description':
    '{duration} sn boyunca bir dostun yaralarının beşte birini üstüne alır ve Mahkûmiyete çevirir.',
  'entities.abilities.funeral_harvest.description':
    'Saldırılarınla ölen düşmanlar sana bir Ruh Parçası bırakır, en sık 3 sn’de bir.',
  'entities.abilities.litany_of_guilt.description':
    '{duration} sn boyunca her Mahkûmiyet artışı, gözünün yakınındaki 4 düşmana $d hasar verir.',
  'entities.abilities.raise_gravewing.description':
    '3 Ruh Parçası harcayıp {duration} sn için bir Mezar Kanadı diriltir.',
  'entities.abilities.duskfire_claim.description':
    'Hedefe {duration} sn el koyar. O sürede ölürse 3 Yıkım kazanırsın. $o hasarla yanar.',
  'entities.abilities.possess_evil_eye.description':
    '{duration} sn boyunca gözün iki kat hızlı bakar; Hüküm’ün %20 daha sert vurur, sonra hasarın %30’uyla bir daha.',
  'entities.abilities.unholy_command.description':
    'Kölelerin {duration} sn boyunca {damage%} daha çok hasar verir ve {haste%} daha hızlı davranır.',
  'entities.abilities.summon_infernal.description': 'Gökten bir Alev Devi düşer ve {duration} sn savaşır.',
  'entities.abilities.hour_of_judgment.description':
    '{gain} Mahkûmiyet ve 3 Kader İpliği verir. Sonraki Hüküm 30 Mahkûmiyet iade eder.',
  'entities.abilities.army_of_the_dead.description':
    'Yönettiğin her köle türünden {duration} sn için bir tane daha diriltir.',
  'entities.abilities.metamorphosis.description':
    '{duration} sn bir liçe dönüş: {value%} daha çok Gölge hasarı verirsin, Ruh Kargısı delip geçer ve ordun güçlenir.',
  'entities.abilities.sacrilegious_march.description':
    '{value~} daha hızlı koş ama saniyede {healthDrainPctMax%} can yitir. Canın {disableBelowHpPct%} altına inince ya da yeniden kullanınca biter.',
  'entities.abilities.curse_of_exhaustion.description': 'Hedefi {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.abilities.howl_of_terror.description':
    '{radius} m içindeki düşmanlar {duration} sn kaçışır. Hasar bunu bitirebilir.',
  'entities.abilities.dark_pact.description':
    'Şimdiki canının {pct%} kadarını öde; {duration} sn boyunca azami canının {pct:2%} kadarı bir kalkan al.',
  'entities.abilities.abyssal_rift.description':
    'Yeri yarar: {radius} m içindeki düşmanlar içeri çekilir, $d Gölge hasarı alır ve {stunSec} sn sersemler. Bosslar yalnızca hasarı alır.',
  'entities.abilities.wrath.description': 'Yaban gücünden bir ok savurur: $d Doğa hasarı.',
  'entities.abilities.healing_touch.description': 'Bir dosta $d can verir.',
  'entities.abilities.mark_of_the_wild.description': 'Grubunun tüm nitelikleri 30 dk boyunca %{value} artar.',
  'entities.abilities.rejuvenation.description': 'Bir dosta {duration} sn’de $o can verir.',
  'entities.abilities.moonfire.description': 'Hedefi yakar: $d Gizem hasarı, {duration} sn’de de $o hasar.',
  'entities.abilities.bear_form.description': 'Ayıya dönüş: çok daha fazla zırh ve can, mana yerine öfke.',
  'entities.abilities.maul.description': 'Ezen bir darbe: {weaponDamage} artı $d.',
  'entities.abilities.growl.description': 'Hedefi sana saldırmaya zorlar.',
  'entities.abilities.moonkin_form.description':
    'Ay kanadı biçimine gir: {value%} daha çok büyü hasarı ve %{value2} daha çok zırh. İyileştirmek için kendi biçimin gerekir.',
  'entities.abilities.feral_charge.description':
    'Düşmana atıl. Ayı onu {rootDuration} sn sabitler, kedi {slowMult~} yavaşlatır.',
  'entities.abilities.swiftmend.description':
    'Bir dosttaki Tazelenme ya da Yaban Çiçeği’ni tüketip hemen $d can verir.',
  'entities.abilities.thorns.description': 'Dikenler, dostuna vuran herkese 10 dk boyunca $b hasar verir.',
  'entities.abilities.enrage.description':
    '{amount} öfke kazan ve {duration} sn öfkelenmeye devam et. Ağır Pati, İlik Kıran olur.',
  'entities.abilities.entangling_roots.description': 'Hedefi {duration} sn sabitler.',
  'entities.abilities.demoralizing_roar.description':
    '{radius} m içindeki düşmanlar {duration} sn boyunca {pct%} daha az hasar verir.',
  'entities.abilities.starfire.description': 'Yıldız ışığı indirir: $d Gizem hasarı.',
  'entities.abilities.cat_form.description': 'Kediye dönüş: daha çabuk vuruşlar, mana yerine enerji.',
  'entities.abilities.claw.description': 'Bir pençe savuruşu: {weaponDamage} artı $d ve 1 kombo puanı.',
  'entities.abilities.ferocious_bite.description': 'Bitirici bir ısırık: $d hasar.',
  'entities.abilities.swipe.description': 'Önünde, {radius} m içindeki düşmanlara $d hasarla vurur.',
  'entities.abilities.moonseed.description': 'Ay ışığından bir tohum eker: $d hasar ve 3 Ay Gelgiti.',
  'entities.abilities.regrowth.description': 'Bir dosta $d can, {duration} sn’de de $o can verir.',
  'entities.abilities.bash.description': 'Hedefi {duration} sn sersemletir.',
  'entities.abilities.rake.description':
    'Hedefi tırmalar: $d hasar, {duration} sn’de de $o kanama hasarı. 1 kombo puanı verir.',
  'entities.abilities.barkskin.description': '{duration} sn boyunca {value%} daha az hasar al.',
  'entities.abilities.travel_form.description': 'Çevik bir geyiğe dönüş: {value~} daha hızlısın ama savaşamazsın.',
  'entities.abilities.prowl.description': 'Gözden kaybol, {value~} daha yavaş yürü.',
  'entities.abilities.bear_charge.description': 'Düşmana yüklen ve onu {duration} sn yere ser.',
  'entities.abilities.frenzied_regeneration.description': '{duration} sn’de {pctOfMax%} can yenile.',
  'entities.abilities.faerie_fire.description':
    'Hedefin zırhını {duration} sn boyunca %10 azaltır ve saklanmasını önler.',
  'entities.abilities.overbloom.description':
    'Süreli iyileştirmelerinin hepsini, kalanının {burst%} kadarıyla patlatır ve yeniden Tazelenme eker.',
  'entities.abilities.insect_swarm.description': 'Böcekler {duration} sn’de $o Doğa hasarıyla sokar.',
  'entities.abilities.rip.description':
    '{baseDuration} sn, kombo puanı başına {perComboDuration} sn daha kanayan bitirici bir yara: beş puanla $o hasar.',
  'entities.abilities.dash.description': '{duration} sn boyunca {value~} daha hızlı koş.',
  'entities.abilities.tigers_fury.description':
    '{amount} enerji kazan, {duration} sn boyunca {value:2%} daha çok hasar ver. Tırmık Pati, Al Hasat olur.',
  'entities.abilities.primal_reflexes.description': '{duration} sn boyunca {value%} daha sık kaçın.',
  'entities.abilities.skull_bash.description': 'Hedefin büyüsünü keser ve o okulu {lockout} sn kilitler.',
  'entities.abilities.pounce.description': 'Gölgelerden sıçra: {duration} sn sersemlik ve 1 kombo puanı.',
  'entities.abilities.hibernate.description': 'Bir hayvanı ya da ejder soyundan birini {duration} sn uyutur.',
  'entities.abilities.challenging_roar.description': '{radius} m içindeki tüm düşmanlar sana saldırır.',
  'entities.abilities.hurricane.description':
    'Seçtiğin yerin {radius} m içinde {duration} sn bora kopar: saniyede $d Doğa hasarı.',
  'entities.abilities.marrowbreak.description':
    'Kemik kırar: {weaponDamage} artı $d. Seni {duration} sn dayanıklı kılar ve Eski Kan biriktirir.',
  'entities.abilities.moonlash.description': '1 Ay Gelgiti harcar: $d Gizem hasarı.',
  'entities.abilities.sunlance.description': '1 Ay Gelgiti harcar: hemen $d Doğa hasarı.',
  'entities.abilities.typhoon.description':
    '{radius} m içindeki düşmanları {distance} m geri savurur ve {dazeDuration} sn boyunca {dazeMult~} yavaşlatır.',
  'entities.abilities.berserk.description':
    '{duration} sn boyunca ayı ve kedi vuruşların yarı bedelle çıkar ve {value%} daha sert vurur.',
  'entities.abilities.innervate.description':
    '{duration} sn boyunca dalgalar hâlinde kaynağından $b yenile, hangi biçimde olursan ol.',
  'entities.abilities.tranquility.description':
    '{duration} sn ezgi söyle: {radius} m içindeki grubun saniyede $d can kazanır.',
  'entities.abilities.redharvest.description':
    'İki yırtan vuruş, her biri {weaponDamage} artı $d, ve 2 kombo puanı. Eski Kan biriktirir.',
  'entities.abilities.sport_shoot.description':
    'Güç toplamak için basılı tut, kaleye şut çekmek için bırak. Fazla güç topu üstten aşırır.',
  'entities.abilities.sport_pass.description': 'Hedefindeki takım arkadaşının koşu yoluna yerden sert bir pas at.',
  'entities.abilities.sport_dive.description': 'Nişan noktasına doğru atıl. Önünden geçen top sende kalır.',
  'entities.abilities.sport_second_wind.description': 'Bacakların açılır: 4 sn boyunca %50 daha hızlı koş.',
  'entities.specs.warrior.arms.description': 'Zırhı kıran, zayıfın işini bitiren sabırlı bir ağır silah ustası.',
  'entities.specs.warrior.arms.mastery': 'Çift elli silahlar en çok {masteryTwoHandDmgPct%} daha sert vurur.',
  'entities.specs.warrior.fury.description': 'İki elinde iki silahla bir fırtına; kudurdukça güçlenir.',
  'entities.specs.warrior.fury.mastery': 'Silahların en çok {meleeHastePct%} daha hızlı savrulur.',
  'entities.specs.warrior.prot.description': 'Başkalarının kalkanı: öldürmesi zor, görmezden gelmesi daha da zor.',
  'entities.specs.warrior.prot.mastery': 'En çok {armorPct%} zırh, {maxHpPct%} can ve {threatPct%} tehdit kazanırsın.',
  'entities.talents.war_row_pursuit.description':
    'Öldürdüğün her düşman 6 sn boyunca {onKillSpeedPct%} hareket hızı verir.',
  'entities.talents.war_row_crushing_charge.description':
    'Hücum artık hedefi {duration} sn sabitler ve {duration:2} sn boyunca {mult~} yavaşlatır.',
  'entities.talents.war_row_second_wind.description':
    'Canın %35’in altındayken saniyede {secondWindPctPerSec%} can yenilersin.',
  'entities.talents.war_row_lingering_dread.description':
    'Gözdağı Narası’yla korkan düşmanlar, canlarının {fearBreakPct%} kadar hasarını yiyene dek korkudan çıkmaz.',
  'entities.talents.war_row_anger_management.description':
    'Otomatik saldırıların {autoRagePct%}, yeteneklerin {abilityRagePct%} daha çok öfke üretir.',
  'entities.talents.war_row_blood_offering.description':
    'Duruşların ek etki kazanır. Savaş Duruşu: yetenek kritiklerin %15 daha çok hasar verir. Cengâver Duruşu: otomatik saldırıların %5 hızlanır. Tetikte Duruş: azami canının en az %20’sini götürecek darbe %15 daha az hasar verir.',
  'entities.talents.war_row_battle_rhythm.description': 'Kullandığın her üçüncü yetenek %20 daha çok öfke üretir.',
  'entities.talents.war_row_bloodbath.description':
    'Öldürdüğün her düşman 8 sn boyunca {bloodbathPct%} kritik şansı ve {bloodbathPct%} hasar verir; %25’e dek birikir.',
  'entities.talents.war_row_colossal_might.description':
    'Harcadığın her öfke, büyük saldırı yeteneklerinin beklemesinden {cdrPerRage} sn düşer; 30 sn’de en çok 10 sn.',
  'entities.specs.paladin.holy.description': 'Işığı, umudun en inceldiği yere en uzağa ulaşan bir şifacı.',
  'entities.specs.paladin.holy.mastery':
    'En çok {healPct%} fazla iyileştirirsin; kritik şifaların şifanın {critDmgHealPct%} kadarını daha ekler.',
  'entities.specs.paladin.protection.description': 'Kutsal toprakta durup her darbeyi kalkanına çeken bir koruyucu.',
  'entities.specs.paladin.protection.mastery':
    'En çok {armorPct%} zırh, {maxHpPct%} can ve {threatPct%} tehdit kazanırsın.',
  'entities.specs.paladin.retribution.description':
    'Adanmışlık toplayıp tek bir alevli hükme harcayan zırhlı bir yargıç.',
  'entities.specs.paladin.retribution.mastery':
    'Son Ferman, Şafak İnişi ve Gazap Çekici en çok {critPct%} kritik şansı kazanır.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Güneş Adımı’ndan sonra {duration} sn boyunca seni hiçbir şey yavaşlatamaz.',
  'entities.talents.pal_r5_divine_steed.description':
    'Güneş Adımı, seni {paladinDivineSteed} sn taşıyan ışıktan bir küheylan çağırır; ilk 2 sn {paladinDivineSteedBurstPct%} daha da hızlıdır.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Güneş Adımı {paladinRadiantStride} m içindeki dostları da hızlandırır.',
  'entities.talents.pal_r8_enduring_protection.description': 'İman Koruması {cooldownPct%} daha erken hazır olur.',
  'entities.talents.pal_r8_steady_hands.description':
    'Hasar artık Onaran Işık’ı geciktirmez; o da 6 sn’de şifanın {paladinSteadyHandsHotPct%} kadarını daha verir.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Lütuf Çekici’nin şifası seni kalkan olarak da korur, canının en çok %10’u kadar.',
  'entities.talents.pal_r11_double_sentence.description': 'Yaran Tokmak {bonusCharges} yük daha tutar.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Lütuf Çekici hedefini {duration} sn boyunca {mult~} yavaşlatır.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Güneş Adımı {radius} m içindeki düşmanları {duration} sn sabitler.',
  'entities.talents.pal_r14_zeal.description':
    'Bir yetenek sana Adanmışlık verince 1 tane daha kazanırsın, en sık 6 sn’de bir.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Yükseliş’in bitince 5 Adanmışlık sende kalır.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Yükseliş’le güçlenen bir yetenek {paladinDivinePurposeChance%} şansla yükünü harcamaz.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Öç Gazabı {buffPct%} daha güçlü ama {durationFlat} sn daha kısadır.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Öç Gazabı sırasında {value~} daha hızlı saldırır ve büyü yaparsın.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Öç Gazabı, verdiği Adanmışlıkla birlikte, {cooldownFlat} sn daha erken hazır olur.',
  'entities.talents.pal_r20_dawn_echo.description':
    '6 sn’de bir, Adanmışlık veren bir yetenek {paladinDawnEcho%} güçle yeniden vurur ya da iyileştirir ve {paladinDawnEchoDevotion} Adanmışlık daha verir.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Son Yükseliş yükün patlar: 10 m içindeki düşmanlara 150 Kutsal hasarı, 20 m içindeki grubuna 150 can.',
  'entities.talents.pal_r20_third_benediction.description': 'İlahi Yükseliş {ascensionChargeBonus} yük daha verir.',
  'entities.specs.hunter.beast_mastery.description': 'Bir çiftin yarısı olarak dövüşen bir hayvan önderi.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Yoldaşın en çok {petDmgPct%} daha sert vurur ve yaralarının {petDmgSharePct%} kadarını üstlenir.',
  'entities.specs.hunter.marksmanship.description':
    'Nefesini de odağını da işi bitirecek tek atışa saklayan sakin bir okçu.',
  'entities.specs.hunter.marksmanship.mastery': 'Kritik vuruşların darbeye en çok {critDmgPhysPct%} ekler.',
  'entities.specs.hunter.survival.description':
    'Avına kanca takan, üstüne atılan ve yarayı hiç kapatmayan bir tuzakçı.',
  'entities.specs.hunter.survival.mastery': 'Silahların en çok {meleeHastePct%} daha hızlı savrulur.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Küheylan Kılığı bir atılımla başlar: 3 sn boyunca %60 daha hızlı, 20 sn’de bir.',
  'entities.talents.hun_r5_predators_pace.description':
    'Zehir Dikeni seni {duration} sn boyunca {value~} daha hızlı koşturur, {icd} sn’de bir.',
  'entities.talents.hun_r5_fieldhardy.description': 'İz Kıran {bonusCharges} yük daha tutar.',
  'entities.talents.hun_r8_receding_shell.description':
    'Erken bitirmek için Kabuk Deri’yi yeniden kullan: kalan sürenin yarısı beklemesinden düşer.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Yaban Yürek yoldaşına da %30 can verir ve ikinizin aldığı hasarı 4 sn boyunca %20 azaltır.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Sersemleten Atış ve Köstek Kesiği hedefi 2 sn sabitler, her düşmanda 12 sn’de bir.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Ayaz Çene Tuzağı menzilindeki her düşmanı sabitler ve daha uzun yavaşlatır.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Atışlara harcadığın her 75 odakta, odak yenileyen ilk yeteneğin 20 odak daha verir.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Taze bir Kılık 6 sn güçlüdür, 20 sn’de bir: Doğan %50 daha çok odak yeniler, Sansar tüm hasarı %25 azaltır, Küheylan %50 daha hızlı koşar.',
  'entities.talents.hun_r14_trapcraft.description':
    'Kapanan bir sabitleme tuzağı 20 odak verir ve İz Kıran’ın beklemesinden 5 sn düşer.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Kabuk Deri içinde dövüşebilirsin ama hasarı yalnızca %40 azaltır.',
  'entities.talents.hun_r17_pack_rally.description':
    'Küheylan Kılığı savaşta Sürüyü Topla olur: grubun 10 sn boyunca %30 daha hızlı koşar, %10 daha hızlı saldırır ve büyü yapar.',
  'entities.talents.hun_r20_overdraw.description':
    'Her üçüncü atışta yayı fazla gerersin: %35 daha sert vurur, darbenin yarısı da hedefin yanındaki 2 düşmana değer.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Yoldaşın, atışlarının değdiğini ısırır; her üçüncü ısırık çevredeki herkesi yakalar.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Bir sabitleme tuzağı düşmanları 8 sn işaretler: birine attığın sonraki 3 atış, ötekilere de %40 hasarla değer.',
  'entities.specs.rogue.assassination.description': 'Kesikleri sayan, gerisini kana bırakan bir zehirci.',
  'entities.specs.rogue.assassination.mastery': 'Kanamaların ve zehirlerin en çok {dotDmgPct%} fazla hasar verir.',
  'entities.specs.rogue.combat.description': 'İlk, son ve en çok vuran olarak kazanan bir kavgacı.',
  'entities.specs.rogue.combat.mastery': 'Otomatik saldırıların en çok {extraAttackPct%} şansla hemen bir daha vurur.',
  'entities.specs.rogue.subtlety.description': 'Alaca toplayan ve her kavgayı kendi şartlarıyla açan bir gölge.',
  'entities.specs.rogue.subtlety.mastery':
    'Pusucu Vuruşu ve Kalleş Saplama en çok {critPct%} kritik şansı ve {dmgPct%} hasar kazanır.',
  'entities.talents.rog_r5_killers_pace.description':
    'Öldürdüğün her düşman seni {onKillSpeedDuration} sn boyunca {onKillSpeedPct%} daha hızlı koşturur.',
  'entities.talents.rog_r5_quickstep.description': 'Akşam Tülü artık seni yavaşlatmaz.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Boğaz Teli artık Akşam Tülü istemez ama {costPct%} daha pahalıdır.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Ölümcül bir darbe seni öldürmez, %10 canla bırakır; {cheatDeathIcd} sn’de bir.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Bir düşmanı sersemletince ya da kör edince 5 sn boyunca {foulPlayGuard%} daha az hasar alırsın.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Alaca harcamak bedellerini 6 sn yarıya indirir; Alaca’n yoksa gizlilikten açılış {amount} enerji geri verir.',
  'entities.talents.rog_r14_kill_chain.description':
    'Öldürdüğün her düşman, sıradaki için sana {onKillCombo} kombo puanı bırakır.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Her üçüncü Fena Kesik, Kalleş Saplama, Aparkat ya da Açık Damar {amount} enerji geri verir.',
  'entities.talents.rog_r17_second_exit.description': 'Öldürdüğün her düşman Duman Adımı’nı hazırlar.',
  'entities.talents.rog_r20_second_shadow.description':
    'Gölgen bitirici darbelerini {secondShadowPct%} Gölge hasarıyla yineler.',
  'entities.specs.priest.discipline.description': 'Düşmana gazabıyla sadıkları onaran sert bir şifacı.',
  'entities.specs.priest.discipline.mastery':
    'Şifan ve kalkanların en çok {healPct%} güçlenir; kalkanlar bunun üstüne en çok {absorbPct%} daha tutar.',
  'entities.specs.priest.holy.description': 'Bütün koroyu iyileştiren, birinin de başında bekleyen bir çoban.',
  'entities.specs.priest.holy.mastery':
    'En çok {healPct%} fazla iyileştirirsin; süreli iyileştirmen bunun üstüne en çok {hotHealPct%} daha güçlenir.',
  'entities.specs.priest.shadow.description': 'Dertlileri birbirine bağlayıp borçlarını toplayan bir ağıtçı.',
  'entities.specs.priest.shadow.mastery': 'Süreli hasarın en çok {dotDmgPct%} güçlenir.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Koruma Mezmuru taşıyanını 3 sn boyunca %40 daha hızlı koşturur.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Tül Adımı seni sabitleyen ve yavaşlatan şeylerden kurtarır, 3 sn boyunca %50 daha hızlı koşturur.',
  'entities.talents.pri_r5_processional_grace.description':
    'Tül Adımı’ndan sonra 4 sn boyunca yürürken büyü yapabilirsin.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Canının {hpFrac%} kadarını götüren bir darbe, canının {amountPctMaxHp%} kadarı bir kalkan kurar; {icd} sn’de bir.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Koruma Mezmurun tükenince sonraki duan ya da Arındıran İlahi’n anında çıkar.',
  'entities.talents.pri_r11_binding_psalm.description': 'Koruma Mezmurunu kıran 2 sn sabitlenir, 12 sn’de bir.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Dehşet İlahisi {cooldownFlat} sn daha erken hazır olur ve seni {duration} sn boyunca {value~} daha hızlı koşturur.',
  'entities.talents.pri_r14_measured_faith.description': 'Her {n} büyüden sonra sıradaki bedelsizdir.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Zihin Çatlatan bedelsizdir ve sana {amount} mana verir.',
  'entities.talents.pri_r17_living_covenant.description':
    'Öğreti’nin şifası dostun Mezmurunu onarır; Koro Şifası’nın fazlası kalkan olur; Suret’in yankıları Ağıtlarını uzatır.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Öğreti iki dostu bağlar ve %30 yerine %70 iyileştirir; ya da iki Nöbet tutar veya iki Suret bağlarsın.',
  'entities.talents.pri_r17_second_verse.description':
    'Yakan Merhamet, Koro Şifası, Hale Patlaması ve Suret’in yankıları 2 sn sonra %40 güçle yinelenir.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Tükenen Mezmur taşıyanını %40 iyileştirir, Nöbet yakındaki 3 dostu da iyileştirir, tam güçlü Ondalık İblisi yarı yarıya daha güçlüdür.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Her üçüncü dua {window} sn süren bir kutsama bırakır: taşıyanın canı {belowFrac%} altına inince {healPctMaxHp%} can verir.',
  'entities.specs.shaman.elemental.description': 'Gök Gürültüsü biriktirip tek darbede boşaltan bir fırtına çağıran.',
  'entities.specs.shaman.elemental.mastery':
    'Büyülerin en çok {spellDmgPct%} daha sert vurur; kritik olanlar hasarlarına en çok {critDmgSpellPct%} ekler.',
  'entities.specs.shaman.enhancement.description': 'Silahı her üçüncü darbeye bir büyüyle karşılık veren bir savaşçı.',
  'entities.specs.shaman.enhancement.mastery':
    'Silahların en çok {meleeHastePct%} daha hızlı savrulur, Ark Oku en çok {costPct%} ucuzlar.',
  'entities.specs.shaman.restoration.description': 'Şifayı su gibi biriktirip gerektiğinde bendi yıkan bir şifacı.',
  'entities.specs.shaman.restoration.mastery':
    'En çok {healPct%} fazla iyileştirir, manayı en çok {manaRegenPct%} daha hızlı yenilersin.',
  'entities.talents.sha_r5_wolfstep.description':
    'Şimşek Kalkanı ve Hayalet Kurt, seni sabitleyen ve yavaşlatan şeylerden kurtarır.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Şimşek Kalkanı ve Hayalet Kurt bir esintiyle gelir: 3 sn boyunca %60 daha hızlı, 20 sn’de bir.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Bir Çarpma’dan sonra {duration} sn boyunca yürürken büyü yapabilirsin, {icd} sn’de bir.',
  'entities.talents.sha_r8_warded_elements.description':
    'Şimşek Kalkanı’nın her kıvılcımı sana {amountPctMaxHp%} can verir.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Canının {hpFrac%} kadarını götüren bir darbeden sonra {duration} sn boyunca {value%} daha az hasar alırsın, {icd} sn’de bir.',
  'entities.talents.sha_r11_rime_lock.description': 'Kırç Çarpması hedefini {duration} sn sabitler de.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Toprak Çarpması hedefini {duration} sn susturur da.',
  'entities.talents.sha_r14_flow_state.description': 'Harcadığın her 120 manadan sonra sıradaki büyün bedelsizdir.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Silah ruhun büyür: Alev Damgalı, Gök Gürültüsü’nü besler; Bora Yürekli daha gür yankılar; Taş Bağlı daha iyi korur; Can Pınarı daha çok biriktirir.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Ata Vuruşu bir Şimşek Kalkanı kıvılcımını yeniler ve 10 mana verir, 6 sn’de bir; ötekiler her kıvılcımda {amount} mana kazanır.',
  'entities.talents.sha_r17_storm_recall.description':
    'Her dördüncü Ark Oku, Ata Vuruşu ya da Onaran Sular, Silahı Serbest Bırak’ı hazırlar.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Her boşalmadan geriye bir şey kalır: 2 Gök Gürültüsü, 1 adım Ritim ya da Şifa Akıntısı’nın çeyreği.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Gök Gürültüsü patlaması, Şifa Akıntısı patlaması ya da Fırtına Büyüsü’nden sonraki büyü %40 güçle yinelenir.',
  'entities.talents.sha_r20_living_weapon.description':
    'Silah ruhun kendi başına davranır: Alev Damgalı bir Ark Oku hazırlar, Bora Yürekli 2 düşmana daha vurur, Taş Bağlı seni kalkanla korur, Can Pınarı bir dostu daha iyileştirir.',
  'entities.specs.mage.fire.description':
    'Kritik vuruşları yıkıcı patlamalara bağlayan bir alev ustası. Hızlı, saldırgan ve bir sürü düşmanı tutuşturmaya yatkın.',
  'entities.specs.mage.fire.mastery':
    'En çok {crit%} kritik şansı kazanırsın; kritik ateş büyülerin hedefi hasarın {ignitionPct%} kadarıyla daha yakar.',
  'entities.specs.mage.frost.description':
    'Savaş alanını buzla, yavaşlatarak ve dondurarak yöneten bir büyücü. Buzul gücü biriktirir, düşmanı isabetli darbelerle yok eder.',
  'entities.specs.mage.frost.mastery':
    'En çok {spellDmgPct%} büyü hasarı, sabitlenmiş ve donmuş düşmanlara karşı en çok {critVsRooted%} kritik şansı kazanırsın.',
  'entities.specs.mage.arcane.description':
    'Dostlarını korumak için zamanı ve eteri eğip büken bir büyücü. Yarayı önceden sezer, şifayı yineler, hasarı geç olmadan geri sarar.',
  'entities.specs.mage.arcane.mastery':
    'En çok {manaPct%} fazla manan olur ve onu en çok {manaRegenPct%} daha hızlı yenilersin.',
  'entities.talents.mag_r5_twin_flicker.description': 'Titrek Adım {bonusCharges} yük daha tutar.',
  'entities.talents.mag_r5_dartstride.description': 'Titrek Adım’ı büyünün ortasında kullanabilirsin; büyü sürer.',
  'entities.talents.mag_r8_warded.description': 'Bir engelin dayandığı sürece {barrierDrPct%} daha az hasar alırsın.',
  'entities.talents.mag_r8_temporal_rift.description': 'Engellerin seni sabitleyen şeylerden de kurtarır.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Canının {hpFrac%} kadarını götüren bir darbe Buz Bağı’nı hazırlar ve seni {duration} sn boyunca {value~} daha hızlı koşturur, {icd} sn’de bir.',
  'entities.talents.mag_r11_witchs_opening.description': 'Büyüleme anında çıkar ama beklemesi {cooldownFlat} sn olur.',
  'entities.talents.mag_r11_rime_ambush.description': 'Buz Bağı {bonusCharges} yük daha tutar.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Harcadığın her onda bir mana, savunmalarının beklemesinden {manaDefCdrPer10} sn düşer; 30 sn’de en çok 10 sn.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Ateşten sonra buz ya da buzdan sonra ateş, 8 sn boyunca %15 daha çok hasar verdirir, 30 sn’de bir.',
  'entities.specs.warlock.affliction.description': 'Mahkûmların yaptıklarıyla beslenen ve Hüküm’ü okuyan bir yargıç.',
  'entities.specs.warlock.affliction.mastery': 'Süreli hasarın en çok {dotDmgPct%} güçlenir.',
  'entities.specs.warlock.demonology.description': 'Ordusunun bedelini ruhla ödeyen bir ölüler efendisi.',
  'entities.specs.warlock.demonology.mastery':
    'Kölelerin en çok {petDmgPct%} daha sert vurur ve yaralarının {petDmgSharePct%} kadarını üstlenir.',
  'entities.specs.warlock.destruction.description': 'Kavgayı bitiren oklar için Yıkım toplayan bir dünya yakan.',
  'entities.specs.warlock.destruction.mastery': 'Kritik büyülerin hasarlarına en çok {critDmgSpellPct%} ekler.',
  'entities.talents.wlk_r5_bane.description': 'Her ikinci lanet ya da Kurban Ateşi, sonraki Alaca Ok’unu anında kılar.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Kan Pahası seni 4 sn boyunca {warlockBlacktideSpeedPct%} daha hızlı koşturur, 12 sn’de bir.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Dipsiz Tıkaç {cooldownFlat} sn daha erken hazır olur ve {duration} sn susturur.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Sinsi Çürük, Eziyet Laneti ve Kurban Ateşi hedefi %10’ar yavaşlatır, en çok %30; bir sonraki onu 2 sn sabitler.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Kan Pahası {dmgPct%} daha çok mana verir; Ruh Kuyun her dosta canının {warlockSoulwellWardPct%} kadarı bir kalkan verir.',
  'entities.talents.wlk_r11_demon_armor.description':
    'İblis Derisi büyü hasarını da {warlockFiendhideMagicDrPct%} azaltır.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Kan Pahası’ndan sonra {duration} sn boyunca {value~} daha hızlı büyü yaparsın.',
  'entities.talents.wlk_r14_ruin.description':
    '1 sn kıpırdamadan durunca büyülerin {warlockAshenFocus%} daha sert vurur ve hasar onları geciktirmez.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Lanetlerin altında erken ölen düşman borcunu öder: sonraki bir ya da iki lanetin bedelsizdir.',
  'entities.talents.wlk_r17_death_coil.description': 'Can Emme {dmgPct%} daha çok emer ve emerken yürüyebilirsin.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Aynı oku 6 sn içinde yeniden at: %50 hasarla ikinci kez vurur, 20 sn’de bir.',
  'entities.talents.wlk_r17_demonic_resilience.description': 'Büyünü kesme girişimi artık onu durdurmaz, 20 sn’de bir.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Her üçüncü lanet ya da Kurban Ateşi fırtına koparır: {duration} sn boyunca {value~} daha hızlı büyü yaparsın.',
  'entities.talents.wlk_r20_curse_mastery.description': 'Okların lanetli düşmanlara {dmgPctVsDotted%} daha sert vurur.',
  'entities.specs.druid.balance.description': 'Ay Gelgiti ekip ışık biçen bir ay çocuğu.',
  'entities.specs.druid.balance.mastery':
    'En çok {spellHastePct%} daha hızlı büyü yaparsın, büyülerin en çok {spellDmgPct%} daha sert vurur.',
  'entities.specs.druid.feral.description': 'Hayvanlar içinde bir hayvan: ayıyken duvar, kediyken bıçak.',
  'entities.specs.druid.feral.mastery':
    'En çok {maxHpPct%} can kazanırsın, pençelerin en çok {meleeDmgPct%} daha sert vurur.',
  'entities.specs.druid.restoration.description': 'Şifayı erken ekip gerektiğinde biçen, canlıların bahçıvanı.',
  'entities.specs.druid.restoration.mastery': 'Süreli iyileştirmen en çok {hotHealPct%} güçlenir.',
  'entities.talents.dru_r5_wildshift.description':
    'Biçim değiştirmek seni sabitleyen ve yavaşlatan şeylerden kurtarır.',
  'entities.talents.dru_r5_loping_stride.description':
    'Biçim değiştirmek seni 3 sn boyunca %40 daha hızlı koşturur, 15 sn’de bir.',
  'entities.talents.dru_r5_skylark.description': 'Diken Oku’nu yürürken atabilirsin ama {costPct%} daha pahalıdır.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Canının {hpFrac%} kadarını götüren bir darbe, sonraki Yeşil Şifa, Yaban Çiçeği ya da Kavrayan Kökler’i anında kılar, {icd} sn’de bir.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Ayıya dönüşmek sana {amountPctMaxHp%} can verir, {icd} sn’de bir.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Kavrayan Kökler anında çıkar ama beklemesi {cooldownFlat} sn olur.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Küt Darbe bedelsizdir ve {cooldownFlat} sn daha erken hazır olur.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Sabitlenmiş düşmanlara karşı {critVsRooted%} kritik şansı kazanırsın.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Ay Kırbacı ve Güneş Kargısı mananın %6’sını geri verir; Ay Gelgiti yoksa her üçüncü Diken Oku ya da Ay Yanığı {amount} mana verir.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Ayı ya da kediyken her dördüncü vuruş sana {amountPctMaxHp%} can verir.',
  'entities.talents.dru_r14_seedspread.description':
    'Süresini dolduran Tazelenme sonunda {amountPctMaxHp%} can daha verir; Taşkın Çiçek de iyileştirdiği herkese onu eker.',
  'entities.talents.dru_r20_natures_fury.description':
    'Ay kanadıyken grubuna {moonwingPartyCritPct%} büyü kritik şansı verirsin; hayvanken Eski Kan daha hızlı birikir; Taşkın Çiçek, Yeşeriş biriktirir.',
  'entities.talents.dru_r20_wild_apex.description':
    'Ayı, kedi ya da ay kanadı biçimine girince {duration} sn boyunca {value%} daha çok hasar verirsin.',
  'entities.talents.dru_r20_quickening.description':
    'Her üçüncü Diken Oku, Yıldız Yağmuru Kargısı, Yeşil Şifa ya da Yaban Çiçeği bir sonrakini anında kılar.',
};
