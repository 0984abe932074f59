import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Mengerahkan seluruh bobotmu ke ayunan berikutnya: {weaponDamage} plus $d dan ancaman lebih.',
  'entities.abilities.battle_shout.description': 'Raungan yang memberi regumu {value}% daya serang selama 30 mnt.',
  'entities.abilities.battle_stance.description': 'Pijakan seimbang yang menghasilkan 10% lebih banyak amarah.',
  'entities.abilities.overpower.description': 'Pukulan yang tak bisa dielakkan: {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Hantaman Cacat berikutnya dalam {duration} dtk {value%} lebih keras. Menumpuk dua kali.',
  'entities.abilities.charge.description': 'Menerjang musuh, membuatnya pingsan {duration} dtk dan memberimu 9 amarah.',
  'entities.abilities.hamstring.description':
    'Sayatan rendah: {weaponDamage} plus $d, dan target melambat {mult~} selama {duration} dtk.',
  'entities.abilities.taunt.description': 'Memaksa target menyerangmu.',
  'entities.abilities.slam.description': 'Ayunan berat: {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Kemampuanmu memakai 10% lebih sedikit amarah.',
  'entities.abilities.seasoned_soldier.description':
    'Serangan otomatismu dengan senjata dua tangan 15% lebih keras, di luar tambahan dari daya serang.',
  'entities.abilities.sudden_death.description':
    'Seranganmu berpeluang 10% membuat Kubur Dini gratis dan bebas batas nyawa selama 10 dtk.',
  'entities.abilities.mortal_strike.description':
    'Pukulan kejam: {weaponDamage} plus $d. Penyembuhan yang diterima target turun {value%} selama {duration} dtk.',
  'entities.abilities.enrage_passive.description':
    'Saat mengamuk, kerusakanmu naik 7% dan kamu menyerang 25% lebih cepat.',
  'entities.abilities.diabolical_twinstrike.description': 'Hantaman Kembar berpeluang 20% tak memakai muatannya.',
  'entities.abilities.cleaving_blows.description': 'Panen Merah mengembalikan satu muatan Hantaman Kembar.',
  'entities.abilities.berserker_stance.description':
    'Pijakan nekat: serangan kritismu 3% lebih sering dan 3% lebih keras.',
  'entities.abilities.bloodthirst.description':
    'Serangan lapar: {weaponDamage} plus $d. Memulihkan {pct%} nyawamu, memberi {amount} amarah dan berpeluang {chance%} membuatmu mengamuk.',
  'entities.abilities.thunder_clap.description':
    'Mengguncang tanah: $d kerusakan pada musuh dalam {radius} m, dan ayunan mereka {mult~} lebih lama selama {duration} dtk.',
  'entities.abilities.sunder_armor.description':
    'Menggunting $d% zirah target selama 30 dtk dan menarik banyak ancaman. Menumpuk {maxStacks} kali.',
  'entities.abilities.shield_slam.description': 'Menghantamkan perisaimu: $d kerusakan dan {amount} amarah.',
  'entities.abilities.defensive_stance.description':
    'Pijakan siaga: ancamanmu naik 30%, kerusakan yang kamu beri dan terima turun {value~}.',
  'entities.abilities.bloodrage.description': 'Bayar {pct%} nyawamu untuk {amount} amarah.',
  'entities.abilities.stormthrow.description': 'Melempar senjata: $d kerusakan.',
  'entities.abilities.raging_gale.description':
    'Menghantam dua kali, masing-masing {weaponDamage} plus $d, dan memberi {amount} amarah.',
  'entities.abilities.revenge.description':
    'Membalas musuh di depanmu dalam {radius} m: $d kerusakan. Elakan, tangkisan, atau blok bisa membuatnya gratis.',
  'entities.abilities.raised_guard.description':
    'Kerusakan fisik yang kamu terima turun {value%} selama {duration} dtk.',
  'entities.abilities.pummel.description': 'Menyela target dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.deep_wounds.description':
    'Serangan kritis menimbulkan pendarahan sebesar 20% kerusakannya selama 6 dtk.',
  'entities.abilities.whirlwind.description': 'Menebas semua musuh dalam {radius} m: $d kerusakan.',
  'entities.abilities.red_harvest.description':
    'Tiga hantaman buas, masing-masing {weaponDamage} plus $d, lalu kamu mengamuk {duration} dtk.',
  'entities.abilities.furious_mending.description': 'Memulihkan {pct%} nyawamu selama {duration} dtk.',
  'entities.abilities.last_stand.description': 'Nyawamu naik {value}% selama {duration} dtk.',
  'entities.abilities.berserker_rage.description': 'Tepis rasa takut dan pingsan, lalu mengamuk {duration} dtk.',
  'entities.abilities.execute.description': 'Menghabisi musuh yang terluka: $d kerusakan.',
  'entities.abilities.execute.specNote_fury': 'Memberimu {amount} amarah.',
  'entities.abilities.breachmaker.description':
    'Membuka pertahanan target: {weaponDamage} plus $d. Kerusakan darimu padanya naik {value%} selama {duration} dtk.',
  'entities.abilities.demoralizing_shout.description':
    'Kerusakan dari musuh dalam {radius} m turun {pct%} selama {duration} dtk.',
  'entities.abilities.defiant_bellow.description': 'Semua musuh dalam {radius} m menyerangmu.',
  'entities.abilities.heroic_leap.description': 'Melompat ke satu titik dan menghantam musuh di sana: $d kerusakan.',
  'entities.abilities.razor_howl.description':
    'Lolongan yang menyayat musuh dalam {radius} m, $d kerusakan, dan memperlambat mereka.',
  'entities.abilities.cleave.description': 'Menebas musuh di depanmu dalam {radius} m: $d kerusakan.',
  'entities.abilities.iron_resolve.description':
    'Memakai 20 hingga 40 amarah untuk perisai selama {duration} dtk; tiap poin menyerap {mult} kerusakan.',
  'entities.abilities.faultline.description': 'Meretakkan tanah di depanmu: $d kerusakan dan pingsan {stunSec} dtk.',
  'entities.abilities.intimidating_shout.description': 'Musuh dalam {radius} m lari ketakutan {duration} dtk.',
  'entities.abilities.emboldening_roar.description':
    '{charges} seranganmu berikutnya dalam {duration} dtk pasti kritis, begitu juga satu serangan tiap kawan dalam {radius} m.',
  'entities.abilities.shield_wall.description': 'Kerusakan yang kamu terima turun {value%} selama {duration} dtk.',
  'entities.abilities.reckless_vow.description':
    'Selama {duration} dtk, kerusakan yang kamu beri naik {value%} dan yang kamu terima naik {value:2%}.',
  'entities.abilities.red_banner.description':
    'Menancapkan panji: kerusakan kawan dalam {radius} m naik {allyBuffPct%} selama {duration} dtk.',
  'entities.abilities.sweeping_strikes.description': 'Selama {duration} dtk, seranganmu juga mengenai musuh kedua.',
  'entities.abilities.rallying_cry.description': 'Nyawa regumu naik {pct%} selama {duration} dtk.',
  'entities.abilities.intervene.description':
    'Berlari ke seorang kawan dan menamenginya dari $d kerusakan selama {duration} dtk.',
  'entities.abilities.die_by_sword.description':
    'Selama {duration} dtk, kerusakan yang kamu terima turun {value%} dan kamu mengelak {value:2%} lebih sering.',
  'entities.abilities.victory_rush.description':
    'Setelah membunuh: satu hantaman {weaponDamage} plus $d yang memulihkan {pct%} nyawamu.',
  'entities.abilities.piercing_howl.description':
    'Memperlambat musuh dalam {radius} m sebesar {mult~} selama {duration} dtk.',
  'entities.abilities.storm_bolt.description': 'Melontarkan senjatamu: $d kerusakan dan pingsan {duration} dtk.',
  'entities.abilities.recklessness.description':
    'Selama {duration} dtk, dapatkan {value%} lebih banyak amarah dan {value:2%} peluang kritis.',
  'entities.abilities.avatar.description':
    'Bebaskan diri dari segalanya kecuali cengkeraman bos; kerusakanmu naik {value%} selama {duration} dtk.',
  'entities.abilities.bladestorm.description':
    'Menebas semua musuh dalam {radius} m, $d kerusakan per dtk selama {duration} dtk.',
  'entities.abilities.sanguine_aura.description':
    'Kecepatan serang dan kerusakanmu serta kawan jarak dekat naik {attackSpeedMult~} selama {duration} dtk.',
  'entities.abilities.seal_of_righteousness.description': 'Tak lagi diajarkan.',
  'entities.abilities.devotion_aura.description': 'Tak lagi diajarkan.',
  'entities.abilities.blessing_of_might.description': 'Tak lagi diajarkan.',
  'entities.abilities.crusader_strike.description': 'Tak lagi diajarkan.',
  'entities.abilities.exorcism.description': 'Tak lagi diajarkan.',
  'entities.abilities.rebuke.description': 'Tak lagi diajarkan.',
  'entities.abilities.holy_taunt.description': 'Tak lagi diajarkan.',
  'entities.abilities.holy_shock.description': 'Tak lagi diajarkan.',
  'entities.abilities.flash_of_light.description': 'Tak lagi diajarkan.',
  'entities.abilities.sacred_bulwark.description': 'Tak lagi diajarkan.',
  'entities.abilities.holy_light.description': 'Memulihkan $d nyawa kawan.',
  'entities.abilities.divine_ascension.description':
    'Memakai 20 Bakti untuk naik ke cahaya hingga 45 dtk. Tiap kemampuanmu yang bertanda memakai satu muatan Kenaikan untuk efek tambahan.',
  'entities.abilities.divine_ascension.specNote_none':
    'Sebelum kamu memilih spesialisasi, pukulan senjatamu mengumpulkan Bakti dan memakai muatan itu untuk kerusakan Suci tambahan.',
  'entities.abilities.hammer_of_justice.description': 'Membuat target pingsan {duration} dtk.',
  'entities.abilities.hammer_of_grace.description':
    'Melempar palu cahaya: $d kerusakan Suci. Memulihkan {restoreMana} mana dan nyawamu sebesar {selfHealDamageFrac%} kerusakannya.',
  'entities.abilities.devotion_ward.description':
    'Kerusakan yang diterima regumu turun {value%}, sampai kamu mati atau memilih aura lain.',
  'entities.abilities.solar_step.description': 'Tepis perlambatan dan lari {value~} lebih cepat selama {duration} dtk.',
  'entities.abilities.dawn_devotion.description': 'Regumu mendapat $b daya serang selama 30 mnt.',
  'entities.abilities.sacred_form.description':
    'Penyembuhanmu naik {value%}, kritis {value2%} lebih sering, ancaman turun {value3%}. Pakai lagi untuk mengakhiri.',
  'entities.abilities.vowkeeper_strike.description': 'Pukulan bersumpah: {weaponDamage} plus $d. Memberi 1 Bakti.',
  'entities.abilities.righteous_fury.description': 'Ancamanmu naik 30%.',
  'entities.abilities.consecration.description':
    'Menyucikan tanah dalam {radius} m selama {duration} dtk; musuh di atasnya terbakar $d kerusakan Suci per dtk. Kena pertamanya memberi 1 Bakti.',
  'entities.abilities.recall_the_fallen.description':
    'Memanggil anggota regu yang gugur untuk hidup lagi dengan {hpFrac%} nyawa dan mana.',
  'entities.abilities.divine_protection.description': 'Memberimu perisai sebesar {pct%} nyawamu selama {duration} dtk.',
  'entities.abilities.sacred_challenge.description': 'Memaksa target menyerangmu.',
  'entities.abilities.retribution_aura.description':
    'Siapa pun yang memukul regumu dari dekat terkena $b kerusakan Suci, dan ayunan regumu menambah sebanyak itu pula. Bertahan sampai kamu mati atau memilih aura lain.',
  'entities.abilities.bastion_rite.description':
    'Selama {duration} dtk, kerusakan yang kamu terima turun {value%} dan zirahmu naik {value%}.',
  'entities.abilities.grace_devotion.description':
    'Regumu memulihkan $b mana tiap 5 dtk dan membayar mantra {value2%} lebih murah, selama 30 mnt.',
  'entities.abilities.lay_on_hands.description': 'Memulihkan nyawa kawan sebesar $d% nyawa maksimummu.',
  'entities.abilities.mercy_lance.description':
    'Memulihkan $d nyawa kawan, atau menusuk musuh: {secondAmount} kerusakan Suci.',
  'entities.abilities.final_edict.description': 'Vonis berwujud baja: {weaponDamage} plus $d. Memberi 1 Bakti.',
  'entities.abilities.solar_invocation.description':
    'Memanggil turun sang surya: memulihkan $d nyawa kawan, atau membakar musuh: {secondAmount} kerusakan Suci.',
  'entities.abilities.faithforged_guard.description':
    'Selama {duration} dtk, hingga $b kerusakan dari pukulan berikutnya padamu ditolak dan dibayar balik sebagai kerusakan Suci.',
  'entities.abilities.radiant_devotion.description': 'Regumu mendapat $b daya mantra selama 30 mnt.',
  'entities.abilities.life_covenant.description':
    'Selama {duration} dtk, pukulan maut berikutnya hanya menyisakan {value%} nyawa kawan, bukan membunuhnya.',
  'entities.abilities.sunward_disc.description':
    'Melempar perisaimu: $d kerusakan Suci. Lalu memantul ke {jumps} musuh lagi, masing-masing {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Menyela target dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.bastion_sweep.description':
    'Menyapukan perisai ke musuh di depanmu dalam {radius} m: $d kerusakan Suci.',
  'entities.abilities.guardian_covenant.description':
    'Kerusakan yang diterima kamu dan seorang kawan turun {value%} selama {duration} dtk.',
  'entities.abilities.dawnfall.description':
    'Cahaya jatuh menimpa musuh dalam {radius} m: $d kerusakan. Memberi 1 Bakti.',
  'entities.abilities.dawns_embrace.description': 'Doa agung yang memulihkan $d nyawa kawan.',
  'entities.abilities.holy_shield.description':
    'Selama {duration} dtk kamu memblok {value%} lebih sering, di balik perisai sebesar $d% nyawamu. Musuh terdekat berpaling padamu.',
  'entities.abilities.valkyrs_calling.description':
    'Terbang ke arah musuh, tak tersentuh apa pun, lalu mendarat: $d kerusakan Suci pada musuh dalam {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Dapatkan {amount} Bakti; kerusakan dan penyembuhanmu naik {value%} selama {duration} dtk.',
  'entities.abilities.radiant_chorus.description': 'Memulihkan $d nyawa regumu dalam {radius} m.',
  'entities.abilities.oath_chain.description':
    'Menyeret musuh ke arahmu dan memperlambatnya {slowMult~} selama {slowDuration} dtk.',
  'entities.abilities.hammer_of_wrath.description':
    'Melempar palu ke musuh yang terluka: $d kerusakan Suci. Selama Kenaikan Ilahi atau Murka Penuntut, musuh mana pun bisa.',
  'entities.abilities.beacon_of_light.description':
    'Menandai seorang kawan. Sebagian penyembuhanmu pada yang lain juga sampai padanya.',
  'entities.abilities.sun_gods_verdict.description':
    'Menandai musuh {duration} dtk. Titah Terakhir atau Fajar Runtuh ketiga yang mengenainya menjatuhkan vonis: Titah Terakhir {singleTargetMin} hingga {singleTargetMax} kerusakan, Fajar Runtuh {areaMin} hingga {areaMax} dalam {areaRadius} m dan pingsan {stunDuration} dtk.',
  'entities.abilities.aegis_first_dawn.description':
    'Menahan kubah {radius} m selama {duration} dtk. Kerusakan pada kawan di dalamnya turun {damageReduction%} dan mereka pulih {tickMin} hingga {tickMax} per dtk. Jika ditahan sampai usai, pulih $d lagi dan {speedMult~} lebih cepat selama {speedDuration} dtk.',
  'entities.abilities.veilbound_march.description':
    'Selama {duration} dtk kamu menjadi gaib: {speedMult~} lebih cepat, zirah naik {armorPct}%, dan tak ada yang bisa menahanmu. Musuh yang kamu tembus ditandai, terbakar, dan terkena ledakan saat barisan usai.',
  'entities.abilities.aura_mastery.description': 'Selama {duration} dtk, aura Baktimu berlipat dua.',
  'entities.abilities.mend_pet.description': 'Tak lagi diajarkan.',
  'entities.abilities.wyvern_sting.description': 'Tak lagi diajarkan.',
  'entities.abilities.raptor_strike.description':
    'Sabetan kilat: {weaponDamage} plus $d. Memulihkan 15 fokus jika kena.',
  'entities.abilities.raptor_strike.specNote_survival': 'Juga menumpuk Laju Berburu.',
  'entities.abilities.trueshot_aura.description': 'Regumu mendapat $b daya serang selama 30 mnt.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Kenakan ketajaman elang: $b daya serang. Hanya satu Samaran sekaligus.',
  'entities.abilities.serpent_sting.description': 'Duri yang meracuni: $o kerusakan selama {duration} dtk.',
  'entities.abilities.trailbreak.description': 'Lompat mundur {distance} m.',
  'entities.abilities.arcane_shot.description': 'Tembakan yang memberi $d kerusakan Arkana.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Kenakan kegesitan musang: kamu mengelak {value%} lebih sering. Hanya satu Samaran sekaligus.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Kenakan langkah cheetah: kamu lari {value~} lebih cepat. Hanya satu Samaran sekaligus.',
  'entities.abilities.pack_command.description':
    'Hewanmu menyerang target: $d kerusakan. Jika kena, memulihkan {focus} fokus dan menumpuk Keganasan Kawanan, yang tiap tumpuknya membuat hewanmu 10% lebih keras; pada 3, ini menjadi Lepaskan Buas.',
  'entities.abilities.measured_shot.description': 'Tembakan tenang: $d kerusakan dan {amount} fokus.',
  'entities.abilities.hunting_momentum.description':
    'Tebasan Perut menumpuk Laju selama 8 dtk, hingga 3. Pada 3, pukulan senjatamu berikutnya lebih keras.',
  'entities.abilities.fieldcraft_reentry.description':
    'Setelah Rintis Jalan, seranganmu berikutnya dalam 12 dtk memakai Laju untuk kerusakan lebih.',
  'entities.abilities.bloodhook.description':
    'Kait musuh lalu serbu. Ia berdarah $d kerusakan selama {bleedDuration} dtk.',
  'entities.abilities.wildheart.description': 'Memulihkan {pct%} nyawamu selama {duration} dtk.',
  'entities.abilities.concussive_shot.description': 'Memperlambat target {mult~} selama {duration} dtk.',
  'entities.abilities.shellskin.description':
    'Kerusakan yang kamu terima turun {value%} selama {duration} dtk. Kamu tak bisa menyerang.',
  'entities.abilities.counter_shot.description': 'Menyela target dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.tame_beast.description':
    'Rebut kepercayaan hewan bukan elite yang levelnya tak melebihi levelmu. Hanya satu peliharaan sekaligus.',
  'entities.abilities.dismiss_pet.description': 'Melepas peliharaanmu kembali ke alam liar.',
  'entities.abilities.revive_pet.description':
    'Memulihkan $o nyawa peliharaanmu selama {duration} dtk, atau membangkitkannya dengan 35% nyawa.',
  'entities.abilities.wing_clip.description':
    'Sabetan: {weaponDamage} plus $d, dan target melambat {mult~} selama {duration} dtk.',
  'entities.abilities.bestial_wrath.description':
    'Selama {duration} dtk, kerusakan hewanmu naik {value%} dan kerusakanmu {value:2%}. Lepaskan Buas di masa itu 50% lebih keras.',
  'entities.abilities.cold_focus.description':
    'Dapatkan {amount} fokus. 3 tembakan berikutnya separuh harga dan 20% lebih keras.',
  'entities.abilities.mongoose_bite.description': 'Mengoyak luka: {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Panah menghujani satu titik selama {duration} dtk: $d kerusakan dua kali per dtk pada musuh dalam {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Memasang perangkap di bawah target, atau di kakimu. Musuh pertama terpaku {rootDuration} dtk, dan semua dalam {radius} m melambat {slowMult~} selama {slowDuration} dtk.',
  'entities.abilities.aimed_shot.description': 'Tarikan panjang yang mematikan: $d kerusakan.',
  'entities.abilities.shrapnel_charge.description':
    'Meledak pada target: $d kerusakan. Musuh dalam {radius} m terkena {splashMin} hingga {splashMax} dan berdarah {spreadTotal} selama {spreadDuration} dtk.',
  'entities.abilities.rapid_fire.description':
    'Melepas {ticks} panah dalam {duration} dtk, masing-masing $d kerusakan. Kamu bisa bergerak sambil menembak.',
  'entities.abilities.stampede.description':
    '{beasts} hewan liar ikut berburu selama {duration} dtk, masing-masing menyerang $d tiap {attackInterval} dtk. Setelah mereka pergi, tiap Komando Kawanan bisa memanggil mereka lebih awal.',
  'entities.abilities.bloodtrail_assault.description':
    'Selama {duration} dtk, kaitmu menyebar dan hewanmu ikut dalam tiap gigitan.',
  'entities.abilities.unleash_beast.description':
    'Memakai Keganasan Kawanan: hewanmu menyerang $d, menampar musuh dalam {radius} m {secondAmount} ({secondaryClapMult~} lebih keras bagi selain targetnya) lalu kalap {frenzyDuration} dtk: 25% lebih keras dan 35% lebih cepat, dan Tembakan Maut juga mengenai 2 musuh di samping targetnya.',
  'entities.abilities.startle_shot.description': 'Membuat target terhenti {duration} dtk. Kerusakan mengakhirinya.',
  'entities.abilities.deterrence.description': 'Mengelak {value%} lebih sering selama {duration} dtk.',
  'entities.abilities.multi_shot.description':
    'Panah menyebar mengenai musuh dalam {radius} m dari satu titik: $d kerusakan.',
  'entities.abilities.frost_trap.description':
    'Memasang jerat di kakimu yang membekukan musuh pertama yang menyentuhnya {duration} dtk.',
  'entities.abilities.aspect_of_the_wild.description':
    'Kawan dalam {radius} m mendapat {amount} daya serang dan menyerang {mult~} lebih cepat selama 5 mnt.',
  'entities.abilities.pack_rally.description':
    'Kenakan Samaran Cheetah dan kobarkan kawan dalam {radius} m: selama {duration:2} dtk mereka lari {value~} lebih cepat, serta menyerang dan merapal 10% lebih cepat.',
  'entities.abilities.sinister_strike.description': 'Sabetan kilat: {weaponDamage} plus $d. Memberi 1 poin kombo.',
  'entities.abilities.sinister_strike.specNote_combat': 'Selama Garis Merah, ini menjadi Tinju Godam.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Menambah satu tumpukan Ritual Bisa.',
  'entities.abilities.eviscerate.description': 'Pukulan penuntas: $d kerusakan.',
  'entities.abilities.eviscerate.specNote_combat':
    'Dengan 4 poin kombo atau lebih, memulai Garis Merah selama 8 dtk; selama itu, ini menjadi Padam Lampu.',
  'entities.abilities.eviscerate.specNote_assassination': 'Pada 6 tumpukan Ritual Bisa, ini menjadi Koyak Bisa.',
  'entities.abilities.garrote.description':
    'Menjerat leher dengan kawat: $d kerusakan, ditambah $o selama {duration} dtk. Memberi 1 poin kombo.',
  'entities.abilities.garrote.specNote_subtlety': 'Saat mengendap, menumpuk Remang.',
  'entities.abilities.stealth.description':
    'Lebur ke dalam bayangan, bergerak {value~} lebih lambat. Menyerang atau terluka membuatmu terlihat. Pakai lagi untuk keluar.',
  'entities.abilities.stealth.specNote_subtlety':
    'Serangan saat mengendap menumpuk Remang; pada 3, serangan berikutnya gratis dan tak perlu mengendap.',
  'entities.abilities.backstab.description': 'Menikam dari belakang: {weaponDamage} plus $d. Memberi 1 poin kombo.',
  'entities.abilities.backstab.specNote_assassination': 'Menambah satu tumpukan Ritual Bisa.',
  'entities.abilities.ambush.description':
    'Menyergap target dari belakang: {weaponDamage} plus $d. Memberi 1 poin kombo.',
  'entities.abilities.ambush.specNote_subtlety':
    'Saat mengendap, menumpuk Remang. Pada 3 Remang, ini bekerja dari sisi mana pun.',
  'entities.abilities.gouge.description':
    'Colokan: $d kerusakan, target buta kesakitan {duration} dtk, dan 1 poin kombo. Kerusakan mengakhirinya.',
  'entities.abilities.kick.description': 'Menyela target dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.evasion.description': 'Mengelak {value%} lebih sering selama {duration} dtk.',
  'entities.abilities.kidney_shot.description':
    'Jurus penuntas yang membuat pingsan {base} dtk, plus {perCombo} dtk per poin kombo.',
  'entities.abilities.cheap_shot.description':
    'Saat mengendap: membuat pingsan {duration} dtk dan memberi 2 poin kombo.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Saat mengendap, menumpuk Remang.',
  'entities.abilities.slice_and_dice.description':
    'Jurus penuntas: kamu menyerang {mult~} lebih cepat selama {basedur} dtk, plus {perCombo} dtk per poin kombo.',
  'entities.abilities.sprint.description': 'Lari {value~} lebih cepat selama {duration} dtk.',
  'entities.abilities.sap.description':
    'Mementung musuh yang lengah sampai tak sadar {duration} dtk. Kerusakan membangunkannya.',
  'entities.abilities.crippling_poison.description':
    'Melumuri senjatamu selama 30 mnt: pukulan yang kena bisa memperlambat 40% selama 8 dtk.',
  'entities.abilities.venom_dart.description': 'Panah beracun: $d kerusakan dan 1 poin kombo.',
  'entities.abilities.venom_dart.specNote_assassination': 'Menambah satu tumpukan Ritual Bisa.',
  'entities.abilities.expose_armor.description':
    'Jurus penuntas yang melucuti 2% zirah target per poin kombo, hingga $d%, selama 30 dtk.',
  'entities.abilities.rupture.description':
    'Luka penuntas yang berdarah {baseDuration} dtk, plus {perComboDuration} dtk per poin kombo: $o kerusakan dengan lima poin.',
  'entities.abilities.instant_poison.description':
    'Melumuri senjatamu selama 30 mnt, menambah $d kerusakan pada tiap pukulan.',
  'entities.abilities.deadly_poison.description':
    'Melumuri senjatamu dengan ramuan yang lebih busuk selama 30 mnt, menambah $d kerusakan pada tiap pukulan.',
  'entities.abilities.vanish.description':
    'Menghilang untuk mengendap hingga {duration} dtk, bahkan di tengah pertarungan.',
  'entities.abilities.adrenaline_rush.description': 'Energi pulih dua kali lebih cepat selama {duration} dtk.',
  'entities.abilities.blind.description': 'Membutakan target {duration} dtk. Kerusakan mengakhirinya.',
  'entities.abilities.cold_blood.description': 'Seranganmu berikutnya dalam {duration} dtk pasti kritis.',
  'entities.abilities.blade_flurry.description':
    'Selama {duration} dtk, serang {value~} lebih cepat dan kenai musuh kedua.',
  'entities.abilities.hemorrhage.description':
    'Sayatan: {weaponDamage} plus $d dan 1 poin kombo. Pendarahan target {value%} lebih parah selama {duration} dtk.',
  'entities.abilities.smoke_screen.description':
    'Mengelak {value%} lebih sering selama {duration} dtk; musuh di dekatmu melambat {mult~}.',
  'entities.abilities.flurry_of_knives.description': 'Pisau menghujani musuh dalam {radius} m: $d kerusakan.',
  'entities.abilities.veilstrike.description':
    'Hantaman: {weaponDamage} plus $d dan 1 poin kombo. Kerusakanmu naik {value%} selama {duration} dtk.',
  'entities.abilities.ghostly_strike.description':
    'Hantaman: {weaponDamage} plus $d dan 1 poin kombo. Kamu mengelak {value%} lebih sering selama {duration} dtk.',
  'entities.abilities.cloak_of_shadows.description':
    'Tepis sihir jahat; kerusakan yang kamu terima turun {value%} selama {duration} dtk.',
  'entities.abilities.shadowstep.description': 'Menyelinap lewat bayangan ke punggung musuh.',
  'entities.abilities.body_blow.description':
    'Pukulan kait yang berat: {weaponDamage} plus $d. Memberi 2 poin kombo dan menumpuk Garis Merah.',
  'entities.abilities.knockout_blow.description':
    'Mengakhiri Garis Merah dengan pukulan penuntas: $d kerusakan, 25% lebih keras per Garis Merah, dan memulihkan {amount} energi.',
  'entities.abilities.thieves_chorus.description':
    'Regumu dalam {radius} m menyerang dan merapal {mult~} lebih cepat selama {duration} dtk. Setelahnya mereka terlalu ngos-ngosan untuk mengulanginya sementara waktu.',
  'entities.abilities.preparation.description': 'Tumit Kilat, Kaki Hantu, dan Langkah Asap langsung siap lagi.',
  'entities.abilities.venomrend.description':
    'Memakai Ritual Bisa untuk pukulan penuntas: $d kerusakan. Semua pendarahanmu pada target meledak seketika, luka baru memberi $o selama {duration} dtk, dan {amount} energimu pulih.',
  'entities.abilities.smite.description': 'Bait yang menyengat: $d kerusakan Suci.',
  'entities.abilities.lesser_heal.description': 'Memulihkan $d nyawa kawan.',
  'entities.abilities.power_word_fortitude.description': 'Regumu mendapat {value}% Stamina selama 30 mnt.',
  'entities.abilities.holy_nova.description':
    'Memulihkan $d nyawa regumu dalam {radius} m dan membakar musuh di sana: {secondAmount} kerusakan Suci.',
  'entities.abilities.shadow_word_pain.description':
    'Ratapan yang membusukkan target: $o kerusakan Bayangan selama {duration} dtk.',
  'entities.abilities.veilstep.description': 'Melangkah menembus selubung, {distance} m ke depan.',
  'entities.abilities.mind_blast.description': 'Meretakkan batin: $d kerusakan Bayangan.',
  'entities.abilities.power_word_shield.description': 'Menamengi kawan dari $d kerusakan selama {duration} dtk.',
  'entities.abilities.renew.description': 'Memulihkan $o nyawa kawan selama {duration} dtk.',
  'entities.abilities.psychic_scream.description':
    'Musuh dalam {radius} m lari ketakutan {duration} dtk. Kerusakan bisa mengakhirinya.',
  'entities.abilities.scouring_mercy.description':
    'Menggerus musuh: $d kerusakan Suci, atau memulihkan {secondAmount} nyawa kawan. Kawan yang terikat Doktrin pulih sebesar 30% kerusakannya.',
  'entities.abilities.prayer_of_healing.description': 'Memulihkan $d nyawa regumu dalam {radius} m.',
  'entities.abilities.seraphic_vigil.description':
    'Menjaga seorang kawan {duration} dtk. Saat pukulan membuat nyawanya di bawah 35%, ia pulih $b.',
  'entities.abilities.summon_tithefiend.description':
    'Memakai semua Upeti Muram untuk memanggil Iblis Upeti selama 6 hingga 15 dtk. Tiap 2 dtk ia memberi 20 hingga 24 kerusakan Bayangan plus 15% daya mantramu, makin keras per tumpuk tambahan.',
  'entities.abilities.shadowform.description':
    'Kerusakan Bayanganmu naik {value%} dan kerusakan yang kamu terima turun {value2%}. Menyembuhkan mengakhirinya.',
  'entities.abilities.power_infusion.description': 'Seorang kawan merapal {value~} lebih cepat selama {duration} dtk.',
  'entities.abilities.heal.description': 'Memulihkan $d nyawa kawan.',
  'entities.abilities.mind_flay.description':
    'Mengikis batin target: $d kerusakan Bayangan per dtk selama {duration} dtk.',
  'entities.abilities.martyrs_aegis.description':
    'Kerusakan yang diterima seorang kawan turun {value%} selama {duration} dtk.',
  'entities.abilities.choir_of_deliverance.description':
    'Bernyanyi selama {duration} dtk, memulihkan $d nyawa regumu dalam {radius} m tiap 2 dtk.',
  'entities.abilities.flash_heal.description': 'Memulihkan $d nyawa kawan dengan cepat.',
  'entities.abilities.silence.description': 'Membungkam target {duration} dtk.',
  'entities.abilities.mind_sear.description':
    'Membakar pikiran musuh dalam {radius} m dari satu titik: $d kerusakan Bayangan per dtk selama {duration} dtk.',
  'entities.abilities.inner_focus.description': 'Mantramu berikutnya dalam {duration} dtk gratis dan tak bisa disela.',
  'entities.abilities.desperate_prayer.description': 'Langsung memulihkan {pct%} nyawamu.',
  'entities.abilities.frostbrand_weapon.description': 'Tak lagi diajarkan.',
  'entities.abilities.lightning_bolt.description': 'Melontarkan lengkung petir: $d kerusakan Alam.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Tiap serangan yang kena menyimpan 1 Guntur.',
  'entities.abilities.healing_wave.description': 'Memulihkan $d nyawa kawan.',
  'entities.abilities.rockbiter_weapon.description':
    'Mengikat batu pada senjatamu selama 30 mnt, menambah $d kerusakan pada tiap pukulan.',
  'entities.abilities.lightning_shield.description':
    '{charges} percik mengitarimu selama 10 mnt. Masing-masing menyambar satu penyerang: $b kerusakan Alam.',
  'entities.abilities.earth_shock.description': 'Menyentak target: $d kerusakan, dan menyelanya {lockout} dtk.',
  'entities.abilities.thunder_reservoir.description':
    'Petir Lengkung dan Cabang Langit menyimpan Guntur, hingga 5. Sentakan Bumi dan Bangkit Patahan melepasnya. Petir Lengkung berpeluang 25% menyiapkan Cabang Langit selama 10 dtk: seketika, separuh harga, dan menyimpan 3 Guntur.',
  'entities.abilities.flametongue_weapon.description':
    'Senjatamu menyala selama 30 mnt: $d kerusakan Api per pukulan, dan $b daya mantra.',
  'entities.abilities.elemental_mastery.description':
    'Petir Lengkung atau Cabang Langit berikutnya dalam 12 dtk seketika, dan ledakan Guntur berikutnya lebih kuat.',
  'entities.abilities.galeheart_weapon.description':
    'Mengikat bayu pada senjatamu selama 30 mnt: pukulanmu menjaga Irama Roh Perang, dan angin menggemakannya.',
  'entities.abilities.warspirit_cadence.description':
    'Tiap pukulan senjata ketiga memberi Mantra Badai: petir atau penyembuhan berikutnya seketika dan separuh harga.',
  'entities.abilities.stormstrike.description': 'Pukulan menggelegar: {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Mengikat mata air pada senjatamu selama 30 mnt: sebagian penyembuhanmu terkumpul pada kawan sebagai Arus Penyembuh.',
  'entities.abilities.tidecall.description': 'Ombak langsung memulihkan $d nyawa kawan.',
  'entities.abilities.flame_shock.description': 'Membakar target: $d kerusakan, ditambah $o selama {duration} dtk.',
  'entities.abilities.ghost_wolf.description':
    'Lari {value~} lebih cepat sebagai serigala hantu. Menyerang mengakhirinya.',
  'entities.abilities.frost_shock.description':
    'Membekukan target: $d kerusakan, dan melambat {mult~} selama {duration} dtk.',
  'entities.abilities.chain_heal.description':
    'Memulihkan $d nyawa kawan, lalu melompat ke {jumps} kawan lagi, tiap lompatan memulihkan {falloff%} dari sebelumnya.',
  'entities.abilities.unleash_weapon.description':
    'Melepas roh senjatamu. Api Unggun membakar dan menyimpan 2 Guntur, Hati Bayu menghantam dan mempercepatmu, Batu menghantam, memancing dan melindungimu, Mata Air meledakkan Arus Penyembuh seorang kawan.',
  'entities.abilities.chain_lightning.description':
    'Petir menyambar target dan {jumps} musuh lagi, masing-masing $d kerusakan Alam.',
  'entities.abilities.stormsurge.description': 'Memakai Mantra Badai berpeluang 25% menyiapkan Hantaman Leluhur.',
  'entities.abilities.earthquake.description':
    'Tanah dalam {radius} m dari satu titik bergolak {duration} dtk: $d kerusakan Alam tiap {interval} dtk. Pada 5 Guntur, semuanya dipakai agar dua kali lebih keras.',
  'entities.abilities.bloodlust.description':
    'Regumu dalam {radius} m menyerang dan merapal {mult~} lebih cepat selama {duration} dtk. Mereka tak bisa dikobarkan lagi seperti ini selama 10 mnt.',
  'entities.abilities.elemental_trance.description':
    'Selama {duration} dtk, kerusakan yang kamu terima turun {value%}, dan 20% kerusakan yang kamu beri kembali sebagai mana.',
  'entities.abilities.ancestor_return.description':
    'Memanggil semua anggota regu yang gugur dalam 40 m untuk hidup lagi dengan {hpFrac%} nyawa dan mana.',
  'entities.abilities.stoneward.description':
    'Melindungi kawan selama 60 dtk. 6 pukulan berikutnya masing-masing memulihkan 5% nyawanya, paling sering tiap 3 dtk.',
  'entities.abilities.earthbind.description':
    'Memaku musuh dalam {radius} m dari satu titik {duration} dtk, lalu memperlambat mereka 40% selama 6 dtk.',
  'entities.abilities.healing_stream.description': 'Mata air memulihkan $o nyawa kawan selama {duration} dtk.',
  'entities.abilities.primal_exaltation.description':
    'Selama 12 dtk, roh-rohmu jauh lebih sigap menjawab: Guntur, Irama, dan Arus Penyembuh terkumpul lebih cepat.',
  'entities.abilities.fireball.description':
    'Melontarkan bola bara: $d kerusakan Api, ditambah $o selama {duration} dtk.',
  'entities.abilities.frost_armor.description': 'Membalutmu dengan bunga es: $b zirah selama 30 mnt.',
  'entities.abilities.arcane_intellect.description': 'Regumu mendapat {value}% Kecerdasan selama 30 mnt.',
  'entities.abilities.frostbolt.description':
    'Tombak embun beku: $d kerusakan Es, dan target melambat {mult~} selama {duration} dtk.',
  'entities.abilities.conjure_water.description':
    'Menyihir 2 botol air dari udara kosong. Makin tinggi peringkatnya, makin baik airnya.',
  'entities.abilities.conjure_food.description':
    'Menyihir 2 potong roti dari udara kosong. Makin tinggi peringkatnya, makin baik rotinya.',
  'entities.abilities.frost_nova.description':
    'Es meledak darimu: musuh dalam {radius} m terkena $d kerusakan Es dan terpaku {duration} dtk. Kerusakan bisa membebaskan mereka.',
  'entities.abilities.arcane_missiles.description':
    'Menembakkan satu jarum per dtk selama {duration} dtk, masing-masing $d kerusakan Arkana. Memakai Muatan Arkana agar lebih keras.',
  'entities.abilities.temporal_barrier.description': 'Menamengi kawan dari $d kerusakan selama {duration} dtk.',
  'entities.abilities.arcane_surge.description':
    'Memberi $d kerusakan Arkana dan meninggalkan satu Muatan Arkana, hingga 4. Tiap muatan membuat Gelombang Eter berikutnya lebih kuat, lebih cepat, dan jauh lebih mahal.',
  'entities.abilities.temporal_mend.description': 'Memutar balik luka: memulihkan $d nyawa kawan.',
  'entities.abilities.fire_blast.description':
    'Bara langsung jatuh menimpa target: $d kerusakan Api. Bisa dipakai sambil merapal.',
  'entities.abilities.pyroblast.description': 'Tombak api besar: $d kerusakan Api, ditambah $o selama {duration} dtk.',
  'entities.abilities.hot_streak.description':
    'Dua mantra api kritis berturut-turut membuat Tombak Api Unggun atau Hantaman Api berikutnya seketika dan gratis.',
  'entities.abilities.blazing_barrier.description':
    'Menyerap $d kerusakan selama {duration} dtk dan membakar penyerang: $b.',
  'entities.abilities.ice_lance.description': 'Serpihan es: $d kerusakan. Tiga kali lipat pada target beku.',
  'entities.abilities.fingers_of_frost.description':
    'Tombak Embun Beku berpeluang 15% membuat Tombak Es berikutnya menganggap target beku. Menyimpan 2.',
  'entities.abilities.brain_freeze.description':
    'Tombak Embun Beku berpeluang 20% membuat Cambuk Musim Dingin berikutnya seketika dan gratis.',
  'entities.abilities.ice_barrier.description': 'Tirai es menyerap $d kerusakan selama {duration} dtk.',
  'entities.abilities.blink.description': 'Melangkah {distance} m ke depan dan lepas dari yang memakumu.',
  'entities.abilities.polymorph.description':
    'Mengubah hewan atau humanoid menjadi domba {duration} dtk. Ia cepat pulih, dan kerusakan memecah mantranya.',
  'entities.abilities.arcane_explosion.description': 'Meledak di tengah musuh dalam {radius} m: $d kerusakan.',
  'entities.abilities.temporal_echo.description':
    'Memulihkan $d nyawa kawan. Selama {duration} dtk, sebagian kerusakan Arkanamu juga memulihkannya.',
  'entities.abilities.collective_reversal.description':
    'Membalikkan kematian semua anggota regu yang gugur dalam 40 m. Mereka bangkit dengan {hpFrac%} nyawa dan mana.',
  'entities.abilities.flurry.description':
    'Tiga cambukan es, masing-masing $d kerusakan Es. 2 mantra berikutnya menganggap target beku.',
  'entities.abilities.counterspell.description': 'Menyela target dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.presence_of_mind.description': 'Mantramu berikutnya dalam {duration} dtk seketika.',
  'entities.abilities.summon_water_elemental.description': 'Satu Elemental Air bertarung di sisimu.',
  'entities.abilities.perfect_moment.description':
    'Langsung dapatkan 4 Muatan Arkana. Selama 10 dtk, Jarum Eter tak memakainya.',
  'entities.abilities.scorch.description':
    'Melepuhkan target: $d kerusakan Api, dan kamu lari {value~} lebih cepat selama {duration} dtk. Bisa dirapal sambil bergerak.',
  'entities.abilities.combustion.description': 'Mantra apimu kritis {value%} lebih sering selama {duration} dtk.',
  'entities.abilities.ignition.description': 'Mantra apimu yang kritis membakar sebesar 30% kerusakannya selama 6 dtk.',
  'entities.abilities.cauterize.description':
    'Pukulan yang akan membunuhmu menyisakan 30% nyawamu dan membakarmu selama 6 dtk. Bisa menyelamatkanmu lagi setelah 5 mnt.',
  'entities.abilities.blizzard.description':
    'Es jatuh dalam {radius} m dari satu titik selama {duration} dtk: $d kerusakan Es per dtk, dan melambat {slowMult~}. Tiap kena membuat Bola Beku lebih cepat siap.',
  'entities.abilities.shatter.description': 'Mantramu kritis 30% lebih sering pada target beku.',
  'entities.abilities.fireball_form.description':
    'Menjadi bara melayang, {value~} lebih cepat, tetapi tak bisa menyerang atau merapal. Pakai lagi untuk kembali.',
  'entities.abilities.evocation.description': 'Salurkan selama {duration} dtk untuk memulihkan {amount} mana per dtk.',
  'entities.abilities.temporal_cascade.description':
    'Memulihkan $d nyawa kawan dan yang terdekat dalam {radius} m, total {maxTargets} orang. Selama {duration} dtk, sebagian kerusakan Arkanamu juga memulihkan mereka.',
  'entities.abilities.flamestrike.description':
    'Tiang api menghantam satu titik: $d kerusakan Api pada musuh dalam {radius} m.',
  'entities.abilities.icy_veins.description': 'Merapal {value~} lebih cepat selama {duration} dtk.',
  'entities.abilities.cone_of_cold.description':
    'Menyapu musuh di depanmu dengan hawa dingin: $d kerusakan Es, dan melambat {slowMult~} selama {slowDuration} dtk.',
  'entities.abilities.arcane_power.description': 'Kerusakan dan penyembuhanmu naik {value%} selama {duration} dtk.',
  'entities.abilities.temporal_rewind.description':
    'Kawan dalam {radius} m mendapat kembali {fraction%} kerusakan yang mereka terima dalam {windowSec} dtk terakhir, hingga {maxHpFraction%} nyawa mereka.',
  'entities.abilities.temporal_hourglass.description':
    'Menaruh jam pasir yang menunggu $g dtk. Musuh di atasnya tertangguhkan $e dtk ($p dtk bagi pemain) atau sampai terluka. Kamu atau kawan beristirahat di luar waktu $t dtk, memulihkan $h% nyawa, dan jeda berjalan $s% lebih cepat ($a% bagi kawan).',
  'entities.abilities.dragons_breath.description':
    'Tahan untuk menarik napas, lalu lepaskan kerucut api: dari $d kerusakan Api dan linglung {incapacitateDuration} dtk, hingga {secondAmount} dan {incapacitateDuration:4} dtk. Napas penuh selalu kritis.',
  'entities.abilities.deep_freeze.description': 'Membekukan target sampai kaku {duration} dtk.',
  'entities.abilities.ice_block.description':
    'Es melindungimu dari segala bahaya {duration} dtk. Kamu tak bisa bertindak.',
  'entities.abilities.frozen_orb.description':
    'Bola es melayang ke depan {duration} dtk: $d kerusakan Es per dtk dalam {radius} m, memperlambat 30% dan memberimu Taring Es.',
  'entities.abilities.temporal_reversal.description':
    'Membalikkan kematian seorang kawan, bahkan di tengah pertarungan. Ia bangkit dengan {hpFrac%} nyawa dan mana.',
  'entities.abilities.meteor.description':
    'Bintang jatuh di satu titik: $d kerusakan Api dalam {radius} m, lalu tanah terbakar {secondAmount} per dtk selama {duration} dtk.',
  'entities.abilities.glacial_spike.description':
    'Memakai 5 Taring Es untuk satu paku raksasa: $d kerusakan Es, dan target terpaku {duration} dtk.',
  'entities.abilities.glacial_front.description':
    'Tahan untuk menghimpun barisan es, lalu lepaskan: dari $d kerusakan Es hingga {secondAmount}, memperlambat {slowMult~} selama {slowDuration} dtk. Barisan penuh juga memaku.',
  'entities.abilities.temporal_acceleration.description':
    'Regumu dalam {radius} m menyerang dan merapal {mult~} lebih cepat selama {duration} dtk. Mereka tak bisa dipercepat lagi seperti ini selama 10 mnt.',
  'entities.abilities.ice_floes.description': 'Selama {duration} dtk, kamu bisa merapal sambil bergerak.',
  'entities.abilities.spellsteal.description': 'Mengambil satu berkah musuh dan memberikannya padamu.',
  'entities.abilities.mass_barrier.description':
    'Menamengi regumu dalam {radius} m dari {amount} kerusakan selama {duration} dtk.',
  'entities.abilities.greater_invisibility.description': 'Lenyap dari pandangan {duration} dtk.',
  'entities.abilities.rings_of_frost.description':
    'Cincin es selama {duration:2} dtk yang memaku musuh yang melintasinya {duration} dtk.',
  'entities.abilities.cold_snap.description': 'Pertahanan esmu langsung siap lagi.',
  'entities.abilities.overload.description':
    'Mantramu berikutnya {value%} lebih kuat, di luar tambahan dari daya mantra.',
  'entities.abilities.power_echo.description': 'Mantramu berikutnya menghantam sekali lagi sebesar {value%}.',
  'entities.abilities.rune_of_power.description':
    'Rune selama {duration} dtk: kerusakan kawan di atasnya naik {allyBuffPct%}.',
  'entities.abilities.voidfeast.description': 'Tak lagi diajarkan.',
  'entities.abilities.death_coil.description': 'Tak lagi diajarkan.',
  'entities.abilities.summon_succubus.description': 'Tak lagi diajarkan.',
  'entities.abilities.summon_felhunter.description': 'Tak lagi diajarkan.',
  'entities.abilities.summon_felguard.description': 'Tak lagi diajarkan.',
  'entities.abilities.summon_doomguard.description': 'Tak lagi diajarkan.',
  'entities.abilities.shadow_bolt.description': 'Melontarkan peluru bayangan: $d kerusakan Bayangan.',
  'entities.abilities.demon_skin.description': 'Mengeraskan kulitmu: $b zirah selama 30 mnt.',
  'entities.abilities.summon_imp.description': 'Memanggil Anak Bara yang melempar api ke musuhmu.',
  'entities.abilities.immolate.description': 'Membakar target: $d kerusakan Api, ditambah $o selama {duration} dtk.',
  'entities.abilities.corruption.description': 'Membusukkan target: $o kerusakan Bayangan selama {duration} dtk.',
  'entities.abilities.life_tap.description': 'Menukar $d nyawa dengan {mana} mana.',
  'entities.abilities.evil_eye.description': 'Mengarahkan matamu pada target. Ulahnya menambah Dakwaanmu.',
  'entities.abilities.needle_of_fate.description':
    'Menusuk target: $d kerusakan Bayangan, {condemnation} Dakwaan dan satu Benang Takdir.',
  'entities.abilities.soul_harvest.description': 'Menuai target: $d kerusakan Bayangan dan satu Serpihan Jiwa.',
  'entities.abilities.raise_graveguard.description': 'Membangkitkan Penjaga Kubur yang memancing musuhmu.',
  'entities.abilities.chaos_bolt.description': 'Peluru kehancuran: $d kerusakan Api.',
  'entities.abilities.conflagrate.description': 'Langsung menarik keluar satu denyut Sulut. Memberi 1 Kehancuran.',
  'entities.abilities.summon_voidwalker.description': 'Memanggil Bayang Muram yang menahan musuhmu.',
  'entities.abilities.fear.description': 'Menakuti target {duration} dtk. Kerusakan bisa mengakhirinya.',
  'entities.abilities.soul_lance.description': 'Memakai 2 Serpihan Jiwa untuk menusuk target: $d kerusakan Bayangan.',
  'entities.abilities.curse_of_agony.description': 'Menyiksa target: $o kerusakan Bayangan selama {duration} dtk.',
  'entities.abilities.sentence.description':
    'Memakai semua Dakwaan untuk satu putusan: $d kerusakan Bayangan pada batas terendah, 20, dan {secondAmount} pada 100. Tiap Benang Takdir menambah 10%. Mulai 50, nyawamu pulih 20% dari kerusakannya; mulai 80, musuh dalam 8 m terkena 30%-nya.',
  'entities.abilities.raise_skeletal_warrior.description': 'Membangkitkan Prajurit Tengkorak selama {duration} dtk.',
  'entities.abilities.drain_life.description':
    'Menguras $d kerusakan Bayangan per dtk selama {duration} dtk dan memulihkan nyawamu sebesar {healFrac%} darinya.',
  'entities.abilities.bone_armor.description': 'Menamengimu dari $d kerusakan selama {duration} dtk.',
  'entities.abilities.rain_of_fire.description':
    'Api menghujani {radius} m di sekitar satu titik selama {duration} dtk: $d kerusakan Api per dtk.',
  'entities.abilities.spell_lock.description': 'Menyela musuh dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.cursed_accomplice.description':
    'Mengikat kawan, atau dirimu, pada kejahatanmu: serangan pada musuh bertanda menambah Dakwaan.',
  'entities.abilities.corpse_explosion.description':
    'Meledakkan satu antekmu: $d kerusakan Bayangan di sekitar titik pilihan.',
  'entities.abilities.searing_pain.description': 'Melepuhkan target: $d kerusakan Api, dan memancing amarahnya.',
  'entities.abilities.siphon_life.description': 'Mengisap $o nyawa selama {duration} dtk dan memberikannya padamu.',
  'entities.abilities.raise_bone_mage.description': 'Membangkitkan Penyihir Tulang selama {duration} dtk.',
  'entities.abilities.shadowburn.description': 'Menghanguskan musuh yang sekarat: $d kerusakan. Memberi 2 Kehancuran.',
  'entities.abilities.hex_of_violence.description':
    '{charges} serangan target berikutnya masing-masing melukainya {damage:1} dan memberi {condemnation} Dakwaan.',
  'entities.abilities.ossuary_mark.description':
    'Menyimpan seperempat kerusakan darimu dan antekmu pada target selama {duration} dtk, hingga {value2}, lalu meledak. Pakai lagi saat siap untuk meledakkannya lebih awal.',
  'entities.abilities.cinderhide.description':
    'Api membalutmu {duration} dtk: kerusakan diterima turun {value%}, penyerang jarak dekat terkena {value:2} kerusakan Api.',
  'entities.abilities.umbral_anchor.description':
    'Meninggalkan jangkar selama 2 mnt. Pakai lagi dalam {maxDistance} m untuk kembali ke sana.',
  'entities.abilities.cruel_pact.description': 'Bayar {hpPct%} nyawamu untuk {condemnation} Dakwaan.',
  'entities.abilities.reaping_command.description': 'Semua antekmu menyerang target serentak.',
  'entities.abilities.desolation.description':
    'Tiap Kobarkan kedua mempercepat Peluru Kehancuran atau Hujan Api berikutnya. Menumpuk dua kali.',
  'entities.abilities.coven.description':
    'Menandai hingga 3 musuh di sekitar target dengan mata kecil selama {duration} dtk.',
  'entities.abilities.sacrifice_undead.description':
    'Mengorbankan antek bangkitanmu yang terlemah untuk memulihkan {healPct%} nyawamu.',
  'entities.abilities.ruinous_brand.description':
    'Mengecap musuh {duration} dtk. Ia juga terkena sebagian dari 3 mantra langsungmu berikutnya.',
  'entities.abilities.soulwell.description': 'Membangun sumur yang memberi regumu Batu Jiwa selama 3 mnt.',
  'entities.abilities.vicarious_suffering.description':
    'Menanggung seperlima luka kawan selama {duration} dtk dan mengubahnya menjadi Dakwaan.',
  'entities.abilities.funeral_harvest.description':
    'Musuh yang mati oleh seranganmu meninggalkan Serpihan Jiwa, paling banyak satu tiap 3 dtk.',
  'entities.abilities.litany_of_guilt.description':
    'Selama {duration} dtk, tiap kenaikan Dakwaan memberi $d kerusakan pada 4 musuh di dekat matamu.',
  'entities.abilities.raise_gravewing.description':
    'Memakai 3 Serpihan Jiwa untuk membangkitkan Sayap Kubur selama {duration} dtk.',
  'entities.abilities.duskfire_claim.description':
    'Mengklaim target {duration} dtk. Jika ia mati, kamu mendapat 3 Kehancuran. Ia terbakar $o kerusakan.',
  'entities.abilities.possess_evil_eye.description':
    'Selama {duration} dtk, matamu menatap dua kali lebih cepat dan Vonis 20% lebih keras, lalu menghantam lagi sebesar 30% kerusakannya.',
  'entities.abilities.unholy_command.description':
    'Kerusakan antekmu naik {damage%} dan mereka bertindak {haste%} lebih cepat selama {duration} dtk.',
  'entities.abilities.summon_infernal.description': 'Kolosus Api jatuh dari langit dan bertarung {duration} dtk.',
  'entities.abilities.hour_of_judgment.description':
    'Memberi {gain} Dakwaan dan 3 Benang Takdir. Vonis berikutnya mengembalikan 30 Dakwaan.',
  'entities.abilities.army_of_the_dead.description':
    'Membangkitkan satu lagi dari tiap jenis antek yang kamu pimpin selama {duration} dtk.',
  'entities.abilities.metamorphosis.description':
    'Menjadi lich {duration} dtk: kerusakan Bayanganmu naik {value%}, Tombak Jiwa menembus dan pasukanmu diperkuat.',
  'entities.abilities.sacrilegious_march.description':
    'Lari {value~} lebih cepat dan kehilangan {healthDrainPctMax%} nyawamu per dtk. Berakhir di bawah {disableBelowHpPct%} nyawa, atau saat kamu memakainya lagi.',
  'entities.abilities.curse_of_exhaustion.description': 'Memperlambat target {mult~} selama {duration} dtk.',
  'entities.abilities.howl_of_terror.description':
    'Musuh dalam {radius} m lari ketakutan {duration} dtk. Kerusakan bisa mengakhirinya.',
  'entities.abilities.dark_pact.description':
    'Bayar {pct%} nyawamu saat ini untuk perisai sebesar {pct:2%} nyawa maksimummu, selama {duration} dtk.',
  'entities.abilities.abyssal_rift.description':
    'Merobek tanah: musuh dalam {radius} m terisap masuk, terkena $d kerusakan Bayangan dan pingsan {stunSec} dtk. Bos hanya terkena kerusakannya.',
  'entities.abilities.wrath.description': 'Melontarkan tenaga liar: $d kerusakan Alam.',
  'entities.abilities.healing_touch.description': 'Memulihkan $d nyawa kawan.',
  'entities.abilities.mark_of_the_wild.description': 'Semua atribut regumu naik {value}% selama 30 mnt.',
  'entities.abilities.rejuvenation.description': 'Memulihkan $o nyawa kawan selama {duration} dtk.',
  'entities.abilities.moonfire.description': 'Membakar target: $d kerusakan Arkana, ditambah $o selama {duration} dtk.',
  'entities.abilities.bear_form.description':
    'Menjadi beruang: zirah dan nyawa jauh lebih besar, amarah alih-alih mana.',
  'entities.abilities.maul.description': 'Pukulan meremukkan: {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Memaksa target menyerangmu.',
  'entities.abilities.moonkin_form.description':
    'Ambil wujud sayap bulan: kerusakan mantra naik {value%} dan zirah {value2}%. Menyembuhkan perlu wujud aslimu.',
  'entities.abilities.feral_charge.description':
    'Serbu musuh. Beruang memakunya {rootDuration} dtk, kucing memperlambatnya {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Memakai habis Peremajaan atau Mekar Liar milikmu pada kawan untuk langsung memulihkan $d nyawa.',
  'entities.abilities.thorns.description':
    'Duri melukai siapa pun yang memukul kawan itu: $b kerusakan, selama 10 mnt.',
  'entities.abilities.enrage.description':
    'Dapatkan {amount} amarah dan terus murka {duration} dtk. Cakar Berat menjadi Patah Sumsum.',
  'entities.abilities.entangling_roots.description': 'Memaku target {duration} dtk.',
  'entities.abilities.demoralizing_roar.description':
    'Kerusakan dari musuh dalam {radius} m turun {pct%} selama {duration} dtk.',
  'entities.abilities.starfire.description': 'Memanggil turun cahaya bintang: $d kerusakan Arkana.',
  'entities.abilities.cat_form.description': 'Menjadi kucing: serangan lebih cepat, energi alih-alih mana.',
  'entities.abilities.claw.description': 'Garukan cakar: {weaponDamage} plus $d dan 1 poin kombo.',
  'entities.abilities.ferocious_bite.description': 'Gigitan penuntas: $d kerusakan.',
  'entities.abilities.swipe.description': 'Menyapu musuh di depanmu dalam {radius} m: $d kerusakan.',
  'entities.abilities.moonseed.description': 'Menanam benih cahaya bulan: $d kerusakan dan 3 Pasang Bulan.',
  'entities.abilities.regrowth.description': 'Memulihkan $d nyawa kawan, ditambah $o selama {duration} dtk.',
  'entities.abilities.bash.description': 'Membuat target pingsan {duration} dtk.',
  'entities.abilities.rake.description':
    'Mencakar target: $d kerusakan, lalu berdarah $o selama {duration} dtk. Memberi 1 poin kombo.',
  'entities.abilities.barkskin.description': 'Kerusakan yang kamu terima turun {value%} selama {duration} dtk.',
  'entities.abilities.travel_form.description': 'Menjadi rusa gesit, {value~} lebih cepat. Kamu tak bisa bertarung.',
  'entities.abilities.prowl.description': 'Menyelinap dari pandangan, bergerak {value~} lebih lambat.',
  'entities.abilities.bear_charge.description': 'Terjang musuh dan robohkan ia {duration} dtk.',
  'entities.abilities.frenzied_regeneration.description': 'Memulihkan {pctOfMax%} nyawamu selama {duration} dtk.',
  'entities.abilities.faerie_fire.description':
    'Mengurangi 10% zirah target dan membuatnya tak bisa sembunyi selama {duration} dtk.',
  'entities.abilities.overbloom.description':
    'Meledakkan semua penyembuhan berkalamu sebesar {burst%} dari sisanya, lalu menanam Peremajaan lagi.',
  'entities.abilities.insect_swarm.description': 'Serangga menyengat: $o kerusakan Alam selama {duration} dtk.',
  'entities.abilities.rip.description':
    'Luka penuntas yang berdarah {baseDuration} dtk, plus {perComboDuration} dtk per poin kombo: $o kerusakan dengan lima poin.',
  'entities.abilities.dash.description': 'Lari {value~} lebih cepat selama {duration} dtk.',
  'entities.abilities.tigers_fury.description':
    'Dapatkan {amount} energi; kerusakanmu naik {value:2%} selama {duration} dtk. Garukan Cakar menjadi Tuaian Merah.',
  'entities.abilities.primal_reflexes.description': 'Mengelak {value%} lebih sering selama {duration} dtk.',
  'entities.abilities.skull_bash.description': 'Menyela target dan mengunci aliran sihir itu {lockout} dtk.',
  'entities.abilities.pounce.description': 'Terkam dari balik bayangan: pingsan {duration} dtk, 1 poin kombo.',
  'entities.abilities.hibernate.description': 'Menidurkan hewan atau bangsa naga {duration} dtk.',
  'entities.abilities.challenging_roar.description': 'Semua musuh dalam {radius} m menyerangmu.',
  'entities.abilities.hurricane.description':
    'Badai mengamuk dalam {radius} m dari satu titik selama {duration} dtk: $d kerusakan Alam per dtk.',
  'entities.abilities.marrowbreak.description':
    'Mematahkan tulang: {weaponDamage} plus $d, dan membuatmu tangguh {duration} dtk. Menumpuk Darah Purba.',
  'entities.abilities.moonlash.description': 'Memakai 1 Pasang Bulan: $d kerusakan Arkana.',
  'entities.abilities.sunlance.description': 'Memakai 1 Pasang Bulan: langsung $d kerusakan Alam.',
  'entities.abilities.typhoon.description':
    'Meniup musuh dalam {radius} m mundur {distance} m dan memperlambat mereka {dazeMult~} selama {dazeDuration} dtk.',
  'entities.abilities.berserk.description':
    'Selama {duration} dtk, serangan beruang dan kucingmu separuh harga dan {value%} lebih keras.',
  'entities.abilities.innervate.description':
    'Memulihkan $b sumber dayamu bertahap selama {duration} dtk, dalam wujud apa pun.',
  'entities.abilities.tranquility.description':
    'Bernyanyi selama {duration} dtk, memulihkan $d nyawa regumu dalam {radius} m per dtk.',
  'entities.abilities.redharvest.description':
    'Dua hantaman mengoyak, masing-masing {weaponDamage} plus $d, dan 2 poin kombo. Menumpuk Darah Purba.',
  'entities.abilities.sport_shoot.description':
    'Tahan untuk mengumpulkan tenaga, lepas untuk menembak ke gawang. Terlalu kuat, bola melambung lewat.',
  'entities.abilities.sport_pass.description':
    'Gulirkan operan kencang ke rekan yang kamu targetkan, tepat di depan larinya.',
  'entities.abilities.sport_dive.description': 'Terjang ke titik bidik. Bola yang melintas akan menempel padamu.',
  'entities.abilities.sport_second_wind.description': 'Kakimu segar lagi: lari 50% lebih cepat selama 4 dtk.',
  'entities.specs.warrior.arms.description':
    'Ahli senjata berat yang sabar: memecah zirah, lalu menghabisi yang lemah.',
  'entities.specs.warrior.arms.mastery': 'Senjata dua tanganmu hingga {masteryTwoHandDmgPct%} lebih keras.',
  'entities.specs.warrior.fury.description': 'Badai dengan senjata di kedua tangan, makin kuat makin lama mengamuk.',
  'entities.specs.warrior.fury.mastery': 'Senjatamu berayun hingga {meleeHastePct%} lebih cepat.',
  'entities.specs.warrior.prot.description': 'Perisai bagi yang lain: sulit dibunuh dan sulit diabaikan.',
  'entities.specs.warrior.prot.mastery':
    'Zirahmu naik hingga {armorPct%}, nyawa {maxHpPct%}, dan ancaman {threatPct%}.',
  'entities.talents.war_row_pursuit.description':
    'Tiap musuh yang kamu bunuh memberi {onKillSpeedPct%} kecepatan gerak selama 6 dtk.',
  'entities.talents.war_row_crushing_charge.description':
    'Terjang juga memaku target {duration} dtk dan memperlambatnya {mult~} selama {duration:2} dtk.',
  'entities.talents.war_row_second_wind.description':
    'Di bawah 35% nyawa, kamu memulihkan {secondWindPctPerSec%} nyawa per dtk.',
  'entities.talents.war_row_lingering_dread.description':
    'Musuh yang takut oleh Teriakan Gentar baru sadar setelah terkena kerusakan sebesar {fearBreakPct%} nyawanya.',
  'entities.talents.war_row_anger_management.description':
    'Serangan otomatismu menghasilkan {autoRagePct%} lebih banyak amarah, dan kemampuanmu {abilityRagePct%}.',
  'entities.talents.war_row_blood_offering.description':
    'Kuda-kudamu mendapat efek tambahan. Kuda-kuda Tempur: kemampuanmu yang kritis 15% lebih keras. Kuda-kuda Pengamuk: serangan otomatismu 5% lebih cepat. Kuda-kuda Siaga: pukulan yang akan memakan sedikitnya 20% nyawa maksimummu 15% lebih ringan.',
  'entities.talents.war_row_battle_rhythm.description':
    'Tiap kemampuan ketiga yang kamu pakai menghasilkan 20% lebih banyak amarah.',
  'entities.talents.war_row_bloodbath.description':
    'Tiap musuh yang kamu bunuh memberi {bloodbathPct%} peluang kritis dan {bloodbathPct%} kerusakan selama 8 dtk, menumpuk hingga 25%.',
  'entities.talents.war_row_colossal_might.description':
    'Tiap poin amarah yang kamu pakai memangkas {cdrPerRage} dtk jeda kemampuan serang utamamu, hingga 10 dtk tiap 30 dtk.',
  'entities.specs.paladin.holy.description':
    'Penyembuh yang cahayanya menjangkau paling jauh saat harapan paling tipis.',
  'entities.specs.paladin.holy.mastery':
    'Penyembuhanmu naik hingga {healPct%}, dan yang kritis menambah hingga {critDmgHealPct%} lagi.',
  'entities.specs.paladin.protection.description':
    'Pelindung yang berdiri di tanah suci dan menarik tiap pukulan ke perisainya.',
  'entities.specs.paladin.protection.mastery':
    'Zirahmu naik hingga {armorPct%}, nyawa {maxHpPct%}, dan ancaman {threatPct%}.',
  'entities.specs.paladin.retribution.description':
    'Hakim berzirah yang menghimpun Bakti dan menghabiskannya dalam satu vonis menyala.',
  'entities.specs.paladin.retribution.mastery':
    'Titah Terakhir, Fajar Runtuh, dan Palu Murka mendapat hingga {critPct%} peluang kritis.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Selama {duration} dtk setelah Langkah Surya, tak ada yang bisa memperlambatmu.',
  'entities.talents.pal_r5_divine_steed.description':
    'Langkah Surya memanggil kuda cahaya yang membawamu {paladinDivineSteed} dtk, 2 dtk pertama {paladinDivineSteedBurstPct%} lebih cepat lagi.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Langkah Surya juga mempercepat kawan dalam {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Lindungan Iman {cooldownPct%} lebih cepat siap lagi.',
  'entities.talents.pal_r8_steady_hands.description':
    'Kerusakan tak lagi menunda Cahaya Penyembuh, yang juga terus memulihkan {paladinSteadyHandsHotPct%} selama 6 dtk.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Nyawa yang dipulihkan Palu Rahmat juga menjadi perisaimu, hingga 10% nyawamu.',
  'entities.talents.pal_r11_double_sentence.description': 'Palu Hakim menyimpan {bonusCharges} muatan lagi.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Palu Rahmat memperlambat targetnya {mult~} selama {duration} dtk.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Langkah Surya memaku musuh dalam {radius} m selama {duration} dtk.',
  'entities.talents.pal_r14_zeal.description':
    'Saat kemampuan memberimu Bakti, kamu mendapat 1 lagi, paling sering tiap 6 dtk.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Saat Kenaikanmu berakhir, 5 Bakti tetap padamu.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Kemampuan yang diperkuat Kenaikan berpeluang {paladinDivinePurposeChance%} tak memakai muatannya.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Murka Penuntut {buffPct%} lebih kuat, tetapi {durationFlat} dtk lebih singkat.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Murka Penuntut juga membuatmu menyerang dan merapal {value~} lebih cepat.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Murka Penuntut, beserta Bakti yang diberikannya, siap {cooldownFlat} dtk lebih awal.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Tiap 6 dtk, kemampuan yang memberi Bakti menghantam atau menyembuhkan lagi sebesar {paladinDawnEcho%} dan memberi {paladinDawnEchoDevotion} Bakti lagi.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Muatan Kenaikan terakhirmu meledak: 150 kerusakan Suci pada musuh dalam 10 m dan 150 nyawa bagi regumu dalam 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Kenaikan Ilahi memberi {ascensionChargeBonus} muatan lagi.',
  'entities.specs.hunter.beast_mastery.description': 'Pemimpin hewan yang bertarung sebagai separuh dari sepasang.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Peliharaanmu hingga {petDmgPct%} lebih keras dan menanggung hingga {petDmgSharePct%} lukamu.',
  'entities.specs.hunter.marksmanship.description':
    'Pemanah tenang yang menghemat napas dan fokus untuk satu tembakan penentu.',
  'entities.specs.hunter.marksmanship.mastery': 'Serangan kritismu menambah hingga {critDmgPhysPct%} dari pukulannya.',
  'entities.specs.hunter.survival.description':
    'Pemasang perangkap yang mengait mangsa, menyerbu, dan tak membiarkan lukanya menutup.',
  'entities.specs.hunter.survival.mastery': 'Senjatamu berayun hingga {meleeHastePct%} lebih cepat.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Samaran Cheetah dimulai dengan lonjakan: 60% lebih cepat selama 3 dtk, tiap 20 dtk.',
  'entities.talents.hun_r5_predators_pace.description':
    'Duri Berbisa membuatmu lari {value~} lebih cepat selama {duration} dtk, tiap {icd} dtk.',
  'entities.talents.hun_r5_fieldhardy.description': 'Rintis Jalan menyimpan {bonusCharges} muatan lagi.',
  'entities.talents.hun_r8_receding_shell.description':
    'Pakai Kulit Cangkang lagi untuk mengakhirinya: separuh sisa waktunya memangkas jedanya.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Hati Liar juga memulihkan 30% nyawa peliharaanmu dan mengurangi 20% kerusakan pada kalian berdua selama 4 dtk.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Tembakan Guncang dan Sabetan Belenggu memaku target 2 dtk, tiap 12 dtk per musuh.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Perangkap Rahang Es memaku semua musuh dalam jangkauannya dan memperlambat mereka lebih lama.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Tiap 75 fokus yang dipakai menembak, kemampuan pemulih fokus berikutnya memberi 20 lagi.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Samaran yang baru dikenakan kuat selama 6 dtk, tiap 20 dtk: Elang memulihkan 50% lebih banyak fokus, Musang mengurangi 25% semua kerusakan, Cheetah lari 50% lebih cepat.',
  'entities.talents.hun_r14_trapcraft.description':
    'Perangkap pemaku yang mengatup memberi 20 fokus dan memangkas 5 dtk jeda Rintis Jalan.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Kamu bisa bertarung di dalam Kulit Cangkang, tetapi ia hanya mengurangi 40% kerusakan.',
  'entities.talents.hun_r17_pack_rally.description':
    'Dalam pertarungan, Samaran Cheetah menjadi Seruan Kawanan: regumu lari 30% lebih cepat serta menyerang dan merapal 10% lebih cepat selama 10 dtk.',
  'entities.talents.hun_r20_overdraw.description':
    'Tiap tembakan ketiga ditarik berlebih: 35% lebih keras, dan separuh pukulannya mengenai 2 musuh di samping target.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Peliharaanmu menggigit apa pun yang kena tembakanmu, dan tiap gigitan ketiga mengenai semua di sekitarnya.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Perangkap pemaku menandai musuh 8 dtk: 3 tembakanmu berikutnya pada salah satunya juga mengenai yang lain sebesar 40%.',
  'entities.specs.rogue.assassination.description':
    'Peracun yang menghitung sayatan dan membiarkan darah menyelesaikan sisanya.',
  'entities.specs.rogue.assassination.mastery': 'Kerusakan pendarahan dan racunmu naik hingga {dotDmgPct%}.',
  'entities.specs.rogue.combat.description':
    'Tukang berkelahi yang menang dengan memukul pertama, terakhir, dan paling sering.',
  'entities.specs.rogue.combat.mastery':
    'Serangan otomatismu berpeluang hingga {extraAttackPct%} langsung menghantam lagi.',
  'entities.specs.rogue.subtlety.description':
    'Bayangan yang menghimpun Remang dan membuka tiap pertarungan sesuka hatinya.',
  'entities.specs.rogue.subtlety.mastery':
    'Hantaman Pengendap dan Tikaman Pengecut mendapat hingga {critPct%} peluang kritis dan {dmgPct%} kerusakan.',
  'entities.talents.rog_r5_killers_pace.description':
    'Tiap musuh yang kamu bunuh membuatmu lari {onKillSpeedPct%} lebih cepat selama {onKillSpeedDuration} dtk.',
  'entities.talents.rog_r5_quickstep.description': 'Selubung Senja tak lagi memperlambatmu.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Kawat Leher tak lagi perlu Selubung Senja, tetapi {costPct%} lebih mahal.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Pukulan maut hanya menyisakan 10% nyawamu, bukan membunuhmu, sekali tiap {cheatDeathIcd} dtk.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Saat kamu membuat musuh pingsan atau buta, kerusakan yang kamu terima turun {foulPlayGuard%} selama 5 dtk.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Memakai Remang memangkas separuh biayamu selama 6 dtk; tanpa Remang, pembuka saat mengendap mengembalikan {amount} energi.',
  'entities.talents.rog_r14_kill_chain.description':
    'Tiap musuh yang kamu bunuh menyisakan {onKillCombo} poin kombo untuk yang berikutnya.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Tiap Sabetan Keji, Tikaman Pengecut, Tinju Godam, atau Nadi Terbuka ketiga mengembalikan {amount} energi.',
  'entities.talents.rog_r17_second_exit.description': 'Tiap musuh yang kamu bunuh membuat Langkah Asap siap lagi.',
  'entities.talents.rog_r20_second_shadow.description':
    'Bayanganmu mengulang pukulan penuntasmu sebesar {secondShadowPct%} sebagai kerusakan Bayangan.',
  'entities.specs.priest.discipline.description':
    'Penyembuh tegas yang murkanya pada musuh memulihkan umat yang setia.',
  'entities.specs.priest.discipline.mastery':
    'Penyembuhan dan perisaimu hingga {healPct%} lebih kuat, dan perisai menahan hingga {absorbPct%} lebih banyak lagi.',
  'entities.specs.priest.holy.description':
    'Gembala orang banyak yang menyembuhkan seluruh koor dan menjaga satu orang.',
  'entities.specs.priest.holy.mastery':
    'Penyembuhanmu naik hingga {healPct%}, dan penyembuhan berkalamu hingga {hotHealPct%} lebih kuat lagi.',
  'entities.specs.priest.shadow.description': 'Pelantun ratapan yang mengikat kaum menderita dan menagih utang mereka.',
  'entities.specs.priest.shadow.mastery': 'Kerusakan berkalamu hingga {dotDmgPct%} lebih kuat.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Mazmur Pelindung juga membuat pemakainya lari 40% lebih cepat selama 3 dtk.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Langkah Selubung membebaskanmu dari belenggu dan perlambatan, dan kamu lari 50% lebih cepat selama 3 dtk.',
  'entities.talents.pri_r5_processional_grace.description':
    'Selama 4 dtk setelah Langkah Selubung, kamu bisa merapal sambil bergerak.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Pukulan sebesar {hpFrac%} nyawamu memunculkan perisai {amountPctMaxHp%}, tiap {icd} dtk.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Saat Mazmur Pelindungmu habis, doa atau Himne Penggerus berikutnya seketika.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Siapa pun yang memecah Mazmur Pelindungmu terpaku 2 dtk, tiap 12 dtk.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Kidung Teror siap {cooldownFlat} dtk lebih awal dan membuatmu lari {value~} lebih cepat selama {duration} dtk.',
  'entities.talents.pri_r14_measured_faith.description': 'Setiap {n} mantra, mantra berikutnya gratis.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Retak Batin gratis dan memberimu {amount} mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Penyembuhan Doktrin menambal Mazmur kawan; kelebihan Koor Penyembuh menjadi perisai; gema Boneka memperpanjang Ratapanmu.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Doktrin mengikat dua kawan dan memulihkan 70%, bukan 30%; atau kamu menjalankan dua Jaga, atau mengikat dua Boneka.',
  'entities.talents.pri_r17_second_verse.description':
    'Belas Kasih Penggerus, Koor Penyembuh, Ledakan Halo, dan gema Boneka berulang sebesar 40% setelah 2 dtk.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Mazmur yang habis memulihkan pemakainya 40%, Jaga juga menyembuhkan 3 kawan di dekatnya, dan Iblis Upeti penuh satu setengah kali lebih kuat.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Tiap doa ketiga meninggalkan berkah selama {window} dtk: di bawah {belowFrac%} nyawa, pemakainya pulih {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'Pemanggil badai yang menyimpan Guntur dan melepasnya dalam satu pukulan.',
  'entities.specs.shaman.elemental.mastery':
    'Mantramu hingga {spellDmgPct%} lebih keras, dan yang kritis menambah hingga {critDmgSpellPct%} kerusakannya.',
  'entities.specs.shaman.enhancement.description':
    'Petarung yang senjatanya menjawab tiap pukulan ketiga dengan mantra.',
  'entities.specs.shaman.enhancement.mastery':
    'Senjatamu berayun hingga {meleeHastePct%} lebih cepat, dan Petir Lengkung hingga {costPct%} lebih murah.',
  'entities.specs.shaman.restoration.description':
    'Penyembuh yang menghimpun pemulihan bagai air dan menjebol bendungannya saat dibutuhkan.',
  'entities.specs.shaman.restoration.mastery':
    'Penyembuhanmu naik hingga {healPct%}, dan manamu pulih hingga {manaRegenPct%} lebih cepat.',
  'entities.talents.sha_r5_wolfstep.description':
    'Perisai Petir dan Serigala Hantu membebaskanmu dari belenggu dan perlambatan.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Perisai Petir dan Serigala Hantu datang bersama embusan angin: 60% lebih cepat selama 3 dtk, tiap 20 dtk.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Setelah Sentakan, kamu bisa merapal sambil bergerak selama {duration} dtk, tiap {icd} dtk.',
  'entities.talents.sha_r8_warded_elements.description':
    'Tiap percik Perisai Petir memulihkan {amountPctMaxHp%} nyawamu.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Setelah pukulan sebesar {hpFrac%} nyawamu, kerusakan yang kamu terima turun {value%} selama {duration} dtk, tiap {icd} dtk.',
  'entities.talents.sha_r11_rime_lock.description': 'Sentakan Embun Beku juga memaku targetnya {duration} dtk.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Sentakan Bumi juga membungkam targetnya {duration} dtk.',
  'entities.talents.sha_r14_flow_state.description': 'Tiap 120 mana yang kamu pakai, mantra berikutnya gratis.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Roh senjatamu tumbuh: Api Unggun menambah Guntur, Hati Bayu bergema lebih keras, Batu melindungi lebih baik, Mata Air menyimpan lebih banyak.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Hantaman Leluhur memperbarui satu percik Perisai Petir dan memberi 10 mana, tiap 6 dtk; yang lain mendapat {amount} mana per percik.',
  'entities.talents.sha_r17_storm_recall.description':
    'Tiap Petir Lengkung, Hantaman Leluhur, atau Air Penyembuh keempat membuat Lepaskan Senjata siap lagi.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Tiap pelepasan menyisakan sesuatu: 2 Guntur, 1 langkah Irama, atau seperempat Arus Penyembuh.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Ledakan Guntur, ledakan Arus Penyembuh, atau mantra setelah Mantra Badai berulang sebesar 40%.',
  'entities.talents.sha_r20_living_weapon.description':
    'Roh senjatamu bertindak sendiri: Api Unggun menyiapkan Petir Lengkung, Hati Bayu menghantam 2 musuh lagi, Batu menamengimu, Mata Air menyembuhkan satu kawan lagi.',
  'entities.specs.mage.fire.description':
    'Ahli api yang merangkai serangan kritis menjadi ledakan dahsyat. Cepat, agresif, dan sanggup menyulut banyak musuh.',
  'entities.specs.mage.fire.mastery':
    'Kamu mendapat hingga {crit%} peluang kritis, dan mantra apimu yang kritis membakar target hingga {ignitionPct%} kerusakannya lagi.',
  'entities.specs.mage.frost.description':
    'Perapal yang menguasai medan dengan es, perlambatan, dan pembekuan. Ia menghimpun daya gletser untuk melumat musuh dengan serangan jitu.',
  'entities.specs.mage.frost.mastery':
    'Kerusakan mantramu naik hingga {spellDmgPct%}, dan peluang kritismu hingga {critVsRooted%} pada musuh terpaku dan beku.',
  'entities.specs.mage.arcane.description':
    'Penyihir yang memainkan waktu dan eter untuk melindungi kawan. Ia menduga luka, mengulang penyembuhan, dan membalikkan kerusakan sebelum terlambat.',
  'entities.specs.mage.arcane.mastery':
    'Manamu hingga {manaPct%} lebih banyak dan pulih hingga {manaRegenPct%} lebih cepat.',
  'entities.talents.mag_r5_twin_flicker.description': 'Langkah Kedip menyimpan {bonusCharges} muatan lagi.',
  'entities.talents.mag_r5_dartstride.description':
    'Kamu bisa memakai Langkah Kedip di tengah rapalan, dan rapalannya berlanjut.',
  'entities.talents.mag_r8_warded.description':
    'Selama salah satu perisaimu bertahan, kerusakan yang kamu terima turun {barrierDrPct%}.',
  'entities.talents.mag_r8_temporal_rift.description': 'Perisaimu juga membebaskanmu dari belenggu.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Pukulan sebesar {hpFrac%} nyawamu membuat Ikatan Es siap lagi dan kamu lari {value~} lebih cepat selama {duration} dtk, tiap {icd} dtk.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Kutuk Domba seketika, tetapi jedanya menjadi {cooldownFlat} dtk.',
  'entities.talents.mag_r11_rime_ambush.description': 'Ikatan Es menyimpan {bonusCharges} muatan lagi.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Tiap sepersepuluh mana yang kamu pakai memangkas {manaDefCdrPer10} dtk jeda pertahananmu, hingga 10 dtk tiap 30 dtk.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Es setelah api, atau api setelah es, menaikkan kerusakanmu 15% selama 8 dtk, tiap 30 dtk.',
  'entities.specs.warlock.affliction.description':
    'Hakim kaum celaka yang hidup dari ulah mereka dan menjatuhkan Vonis.',
  'entities.specs.warlock.affliction.mastery': 'Kerusakan berkalamu hingga {dotDmgPct%} lebih kuat.',
  'entities.specs.warlock.demonology.description': 'Tuan orang mati yang membayar pasukannya dengan jiwa.',
  'entities.specs.warlock.demonology.mastery':
    'Antekmu hingga {petDmgPct%} lebih keras dan menanggung hingga {petDmgSharePct%} lukamu.',
  'entities.specs.warlock.destruction.description':
    'Pembakar dunia yang menghimpun Kehancuran untuk peluru penutup pertarungan.',
  'entities.specs.warlock.destruction.mastery': 'Mantramu yang kritis menambah hingga {critDmgSpellPct%} kerusakannya.',
  'entities.talents.wlk_r5_bane.description': 'Tiap tenung atau Sulut kedua membuat Peluru Remang berikutnya seketika.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Harga Darah membuatmu lari {warlockBlacktideSpeedPct%} lebih cepat selama 4 dtk, tiap 12 dtk.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Sumpal Palung siap {cooldownFlat} dtk lebih awal dan membungkam {duration} dtk.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Busuk Merayap, Tenung Siksa, dan Sulut masing-masing memperlambat target 10%, hingga 30%; yang berikutnya memakunya 2 dtk.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Harga Darah memberi {dmgPct%} lebih banyak mana, dan Sumur Jiwa memberi tiap kawan perisai sebesar {warlockSoulwellWardPct%} nyawa.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Kulit Iblis juga mengurangi {warlockFiendhideMagicDrPct%} kerusakan sihir.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Harga Darah membuatmu merapal {value~} lebih cepat selama {duration} dtk.',
  'entities.talents.wlk_r14_ruin.description':
    'Setelah 1 dtk berdiri diam, mantramu {warlockAshenFocus%} lebih keras dan kerusakan tak lagi menundanya.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Musuh yang mati lebih awal di bawah tenungmu membayar balik: satu atau dua tenung berikutnya gratis.',
  'entities.talents.wlk_r17_death_coil.description':
    'Kuras Hidup menguras {dmgPct%} lebih banyak, dan kamu bisa berjalan sambil menguras.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Rapal peluru yang sama lagi dalam 6 dtk dan ia menghantam kedua kalinya sebesar 50%, tiap 20 dtk.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Selaan tak lagi menghentikan rapalanmu, sekali tiap 20 dtk.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Tiap tenung atau Sulut ketiga memunculkan badai: kamu merapal {value~} lebih cepat selama {duration} dtk.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Pelurumu {dmgPctVsDotted%} lebih keras pada musuh yang kena tenungmu.',
  'entities.specs.druid.balance.description': 'Anak rembulan yang menabur Pasang Bulan dan menuainya dalam cahaya.',
  'entities.specs.druid.balance.mastery':
    'Kamu merapal hingga {spellHastePct%} lebih cepat, dan mantramu hingga {spellDmgPct%} lebih keras.',
  'entities.specs.druid.feral.description': 'Binatang di antara binatang: tembok saat beruang, pisau saat kucing.',
  'entities.specs.druid.feral.mastery':
    'Nyawamu naik hingga {maxHpPct%}, dan cakarmu hingga {meleeDmgPct%} lebih keras.',
  'entities.specs.druid.restoration.description':
    'Tukang kebun kehidupan yang menanam penyembuhan sejak dini dan memanennya saat perlu.',
  'entities.specs.druid.restoration.mastery': 'Penyembuhan berkalamu hingga {hotHealPct%} lebih kuat.',
  'entities.talents.dru_r5_wildshift.description': 'Ganti wujud membebaskanmu dari belenggu dan perlambatan.',
  'entities.talents.dru_r5_loping_stride.description':
    'Ganti wujud membuatmu lari 40% lebih cepat selama 3 dtk, tiap 15 dtk.',
  'entities.talents.dru_r5_skylark.description':
    'Kamu bisa merapal Peluru Duri sambil bergerak, tetapi {costPct%} lebih mahal.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Pukulan sebesar {hpFrac%} nyawamu membuat Sembuh Hijau, Mekar Liar, atau Akar Penjerat berikutnya seketika, tiap {icd} dtk.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Menjadi beruang memulihkan {amountPctMaxHp%} nyawamu, tiap {icd} dtk.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Akar Penjerat seketika, tetapi jedanya menjadi {cooldownFlat} dtk.',
  'entities.talents.dru_r11_concussive_economy.description': 'Hajar gratis dan siap {cooldownFlat} dtk lebih awal.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Kamu mendapat {critVsRooted%} peluang kritis pada musuh yang terpaku.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Cambuk Bulan dan Tombak Surya mengembalikan 6% manamu; tanpa Pasang Bulan, tiap Peluru Duri atau Bakar Bulan ketiga memberi {amount} mana.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Tiap serangan keempat sebagai beruang atau kucing memulihkan {amountPctMaxHp%} nyawamu.',
  'entities.talents.dru_r14_seedspread.description':
    'Peremajaan yang tuntas memulihkan {amountPctMaxHp%} lagi di akhirnya, dan Mekar Berlimpah menanamnya pada semua yang disembuhkannya.',
  'entities.talents.dru_r20_natures_fury.description':
    'Sebagai sayap bulan kamu memberi regumu {moonwingPartyCritPct%} peluang kritis mantra; sebagai binatang Darah Purba menumpuk lebih cepat; Mekar Berlimpah menumpuk Rimbun.',
  'entities.talents.dru_r20_wild_apex.description':
    'Mengambil wujud beruang, kucing, atau sayap bulan menaikkan kerusakanmu {value%} selama {duration} dtk.',
  'entities.talents.dru_r20_quickening.description':
    'Tiap Peluru Duri, Tombak Bintang Jatuh, Sembuh Hijau, atau Mekar Liar ketiga membuat yang berikutnya seketika.',
};
