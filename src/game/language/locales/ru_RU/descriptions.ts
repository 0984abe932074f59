import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Следующий удар наносит {weaponDamage} плюс $d и вызывает больше угрозы.',
  'entities.abilities.battle_shout.description': 'Рёв, от которого сила атаки группы растёт на {value} % на 30 мин.',
  'entities.abilities.battle_stance.description': 'Устойчивая стойка: вы накапливаете на 10 % больше ярости.',
  'entities.abilities.overpower.description': 'Удар, от которого не уклониться: наносит {weaponDamage} плюс $d.',
  'entities.abilities.overpower.specNote_arms':
    'Следующий «Увечащий удар» за {duration} с сильнее на {value%}. Складывается дважды.',
  'entities.abilities.charge.description': 'Рывок к врагу: оглушает его на {duration} с и даёт 9 ед. ярости.',
  'entities.abilities.hamstring.description':
    'Порез по ногам наносит {weaponDamage} плюс $d и замедляет цель на {mult~} на {duration} с.',
  'entities.abilities.taunt.description': 'Заставляет цель атаковать вас.',
  'entities.abilities.slam.description': 'Тяжёлый замах наносит {weaponDamage} плюс $d.',
  'entities.abilities.measured_fury.description': 'Ваши способности требуют на 10 % меньше ярости.',
  'entities.abilities.seasoned_soldier.description':
    'Ваши автоатаки двуручным оружием на 15 % сильнее, не считая прибавки от силы атаки.',
  'entities.abilities.sudden_death.description':
    'Ваши удары с шансом 10 % делают «Раннюю могилу» на 10 с бесплатной и доступной при любом здоровье цели.',
  'entities.abilities.mortal_strike.description':
    'Жестокий удар наносит {weaponDamage} плюс $d. Цель получает на {value%} меньше лечения {duration} с.',
  'entities.abilities.enrage_passive.description':
    'В исступлении вы наносите на 7 % больше урона и атакуете на 25 % быстрее.',
  'entities.abilities.diabolical_twinstrike.description': '«Двойной удар» с шансом 20 % не тратит заряд.',
  'entities.abilities.cleaving_blows.description': '«Красная жатва» возвращает заряд «Двойного удара».',
  'entities.abilities.berserker_stance.description': 'Отчаянная стойка: ваши криты на 3 % чаще и на 3 % сильнее.',
  'entities.abilities.bloodthirst.description':
    'Голодный удар наносит {weaponDamage} плюс $d, восполняет {pct%} здоровья, даёт {amount} ед. ярости и с шансом {chance%} вводит вас в исступление.',
  'entities.abilities.thunder_clap.description':
    'Сотрясает землю: $d ед. урона врагам в радиусе {radius} м. Их атаки медленнее на {mult~} на {duration} с.',
  'entities.abilities.sunder_armor.description':
    'Срезает $d % брони цели на 30 с и вызывает большую угрозу. Складывается до {maxStacks} раз.',
  'entities.abilities.shield_slam.description': 'Удар щитом: $d ед. урона. Даёт {amount} ед. ярости.',
  'entities.abilities.defensive_stance.description':
    'Осторожная стойка: вы вызываете на 30 % больше угрозы, а наносите и получаете на {value~} меньше урона.',
  'entities.abilities.bloodrage.description': 'Отдайте {pct%} здоровья за {amount} ед. ярости.',
  'entities.abilities.stormthrow.description': 'Бросок оружия: $d ед. урона.',
  'entities.abilities.raging_gale.description':
    'Два удара, каждый наносит {weaponDamage} плюс $d. Даёт {amount} ед. ярости.',
  'entities.abilities.revenge.description':
    'Наносит $d ед. урона врагам перед вами в радиусе {radius} м. Уклонение, парирование или блок могут сделать удар бесплатным.',
  'entities.abilities.raised_guard.description': 'Вы получаете на {value%} меньше физического урона {duration} с.',
  'entities.abilities.pummel.description': 'Прерывает цель и запирает эту школу магии на {lockout} с.',
  'entities.abilities.deep_wounds.description': 'Криты вызывают кровотечение: 20 % их урона за 6 с.',
  'entities.abilities.whirlwind.description': 'Наносит $d ед. урона всем врагам в радиусе {radius} м.',
  'entities.abilities.red_harvest.description':
    'Три свирепых удара, каждый наносит {weaponDamage} плюс $d. Вы впадаете в исступление на {duration} с.',
  'entities.abilities.furious_mending.description': 'Восполняет {pct%} здоровья за {duration} с.',
  'entities.abilities.last_stand.description': 'Ваше здоровье выше на {value} % на {duration} с.',
  'entities.abilities.berserker_rage.description':
    'Снимает страх и оглушение и вводит вас в исступление на {duration} с.',
  'entities.abilities.execute.description': 'Добивает раненого врага: $d ед. урона.',
  'entities.abilities.execute.specNote_fury': 'Даёт вам {amount} ед. ярости.',
  'entities.abilities.breachmaker.description':
    'Пробивает защиту цели: наносит {weaponDamage} плюс $d. Она получает от вас на {value%} больше урона {duration} с.',
  'entities.abilities.demoralizing_shout.description':
    'Враги в радиусе {radius} м наносят на {pct%} меньше урона {duration} с.',
  'entities.abilities.defiant_bellow.description': 'Все враги в радиусе {radius} м атакуют вас.',
  'entities.abilities.heroic_leap.description': 'Прыжок в выбранное место: $d ед. урона врагам там.',
  'entities.abilities.razor_howl.description': 'Вой ранит врагов в радиусе {radius} м на $d ед. урона и замедляет их.',
  'entities.abilities.cleave.description': 'Наносит $d ед. урона врагам перед вами в радиусе {radius} м.',
  'entities.abilities.iron_resolve.description':
    'Тратит от 20 до 40 ед. ярости на щит: каждая поглощает {mult} ед. урона. Держится {duration} с.',
  'entities.abilities.faultline.description': 'Раскалывает землю перед вами: $d ед. урона и оглушение на {stunSec} с.',
  'entities.abilities.intimidating_shout.description': 'Враги в радиусе {radius} м бегут в страхе {duration} с.',
  'entities.abilities.emboldening_roar.description':
    'Критическими станут до {charges} ваших атак за {duration} с и по одной у союзников в радиусе {radius} м.',
  'entities.abilities.shield_wall.description': 'Вы получаете на {value%} меньше урона {duration} с.',
  'entities.abilities.reckless_vow.description':
    'На {duration} с вы наносите на {value%} больше урона, но и получаете на {value:2%} больше.',
  'entities.abilities.red_banner.description':
    'Ставит знамя: союзники в радиусе {radius} м наносят на {allyBuffPct%} больше урона {duration} с.',
  'entities.abilities.sweeping_strikes.description': 'На {duration} с ваши удары задевают и второго врага.',
  'entities.abilities.rallying_cry.description': 'Здоровье вашей группы выше на {pct%} на {duration} с.',
  'entities.abilities.intervene.description': 'Рывок к союзнику: щит на нём поглощает $d ед. урона {duration} с.',
  'entities.abilities.die_by_sword.description':
    'На {duration} с вы получаете на {value%} меньше урона и уклоняетесь на {value:2%} чаще.',
  'entities.abilities.victory_rush.description':
    'После убийства: удар наносит {weaponDamage} плюс $d и восполняет {pct%} здоровья.',
  'entities.abilities.piercing_howl.description': 'Замедляет врагов в радиусе {radius} м на {mult~} на {duration} с.',
  'entities.abilities.storm_bolt.description': 'Бросок оружия: $d ед. урона и оглушение на {duration} с.',
  'entities.abilities.recklessness.description':
    'На {duration} с вы получаете на {value%} больше ярости, а шанс крита выше на {value:2%}.',
  'entities.abilities.avatar.description':
    'Сбрасывает все путы, кроме наложенных боссом. Вы наносите на {value%} больше урона {duration} с.',
  'entities.abilities.bladestorm.description':
    'Каждую секунду наносит $d ед. урона всем врагам в радиусе {radius} м. Длится {duration} с.',
  'entities.abilities.sanguine_aura.description':
    'Вы и союзники ближнего боя получаете +{attackSpeedMult~} к скорости атаки и урону на {duration} с.',
  'entities.abilities.seal_of_righteousness.description': 'Больше не изучается.',
  'entities.abilities.devotion_aura.description': 'Больше не изучается.',
  'entities.abilities.blessing_of_might.description': 'Больше не изучается.',
  'entities.abilities.crusader_strike.description': 'Больше не изучается.',
  'entities.abilities.exorcism.description': 'Больше не изучается.',
  'entities.abilities.rebuke.description': 'Больше не изучается.',
  'entities.abilities.holy_taunt.description': 'Больше не изучается.',
  'entities.abilities.holy_shock.description': 'Больше не изучается.',
  'entities.abilities.flash_of_light.description': 'Больше не изучается.',
  'entities.abilities.sacred_bulwark.description': 'Больше не изучается.',
  'entities.abilities.holy_light.description': 'Исцеляет союзника на $d ед.',
  'entities.abilities.divine_ascension.description':
    'Тратит 20 ед. преданности и возносит вас на срок до 45 с. Отмеченные способности тратят заряд вознесения и получают новый эффект.',
  'entities.abilities.divine_ascension.specNote_none':
    'Пока вы не выбрали специализацию, преданность копят удары вашего оружия, и они же тратят заряды на дополнительный урон светом.',
  'entities.abilities.hammer_of_justice.description': 'Оглушает цель на {duration} с.',
  'entities.abilities.hammer_of_grace.description':
    'Бросок молота: $d ед. урона светом. Даёт {restoreMana} ед. маны и лечит вас на {selfHealDamageFrac%} этого урона.',
  'entities.abilities.devotion_ward.description':
    'Ваша группа получает на {value%} меньше урона, пока вы живы и не сменили ауру.',
  'entities.abilities.solar_step.description': 'Снимает замедление. Вы бежите на {value~} быстрее {duration} с.',
  'entities.abilities.dawn_devotion.description': 'Сила атаки вашей группы выше на $b на 30 мин.',
  'entities.abilities.sacred_form.description':
    'Вы лечите на {value%} сильнее, криты на {value2%} чаще, угрозы на {value3%} меньше. Повторное применение снимает облик.',
  'entities.abilities.vowkeeper_strike.description':
    'Удар по обету наносит {weaponDamage} плюс $d. Даёт 1 ед. преданности.',
  'entities.abilities.righteous_fury.description': 'Вы вызываете на 30 % больше угрозы.',
  'entities.abilities.consecration.description':
    'Освящает землю в радиусе {radius} м на {duration} с: враги на ней каждую секунду получают $d ед. урона светом. Первый удар даёт 1 ед. преданности.',
  'entities.abilities.recall_the_fallen.description':
    'Возвращает к жизни павшего из вашей группы: {hpFrac%} здоровья и маны.',
  'entities.abilities.divine_protection.description': 'Щит на {pct%} вашего здоровья. Держится {duration} с.',
  'entities.abilities.sacred_challenge.description': 'Заставляет цель атаковать вас.',
  'entities.abilities.retribution_aura.description':
    'Кто бьёт вашу группу вблизи, получает $b ед. урона светом. Её удары сильнее на столько же. Действует, пока вы живы и не сменили ауру.',
  'entities.abilities.bastion_rite.description':
    'На {duration} с вы получаете на {value%} меньше урона, а броня выше на {value%}.',
  'entities.abilities.grace_devotion.description':
    'Группа восполняет $b ед. маны каждые 5 с и тратит на заклинания на {value2%} меньше. Длится 30 мин.',
  'entities.abilities.lay_on_hands.description': 'Исцеляет союзника на $d % вашего максимума здоровья.',
  'entities.abilities.mercy_lance.description':
    'Исцеляет союзника на $d ед. или пронзает врага: {secondAmount} ед. урона светом.',
  'entities.abilities.final_edict.description':
    'Приговор сталью: наносит {weaponDamage} плюс $d. Даёт 1 ед. преданности.',
  'entities.abilities.solar_invocation.description':
    'Призывает солнце: лечит союзника на $d ед. или жжёт врага на {secondAmount} ед. урона светом.',
  'entities.abilities.faithforged_guard.description':
    'Следующий удар по вам за {duration} с теряет до $b ед. урона, и враг получает их обратно светом.',
  'entities.abilities.radiant_devotion.description': 'Сила заклинаний вашей группы выше на $b на 30 мин.',
  'entities.abilities.life_covenant.description':
    'На {duration} с: следующий смертельный удар оставит союзнику {value%} здоровья.',
  'entities.abilities.sunward_disc.description':
    'Бросок щита: $d ед. урона светом. Задевает ещё до {jumps} врагов, по {secondAmount} каждому.',
  'entities.abilities.hushbrand.description': 'Прерывает цель и запирает эту школу магии на {lockout} с.',
  'entities.abilities.bastion_sweep.description':
    'Размах щита: $d ед. урона светом врагам перед вами в радиусе {radius} м.',
  'entities.abilities.guardian_covenant.description': 'Вы и союзник получаете на {value%} меньше урона {duration} с.',
  'entities.abilities.dawnfall.description':
    'Свет падает на врагов в радиусе {radius} м: $d ед. урона. Даёт 1 ед. преданности.',
  'entities.abilities.dawns_embrace.description': 'Великая молитва исцеляет союзника на $d ед.',
  'entities.abilities.holy_shield.description':
    'На {duration} с вы блокируете на {value%} чаще и получаете щит на $d % здоровья. Враги рядом бросаются на вас.',
  'entities.abilities.valkyrs_calling.description':
    'Неуязвимый полёт к врагу. Приземление наносит $d ед. урона светом врагам в радиусе {radius} м.',
  'entities.abilities.avenging_wrath.description':
    'Даёт {amount} ед. преданности. Урон и лечение на {value%} сильнее {duration} с.',
  'entities.abilities.radiant_chorus.description': 'Исцеляет вашу группу в радиусе {radius} м на $d ед.',
  'entities.abilities.oath_chain.description':
    'Притягивает врага к вам и замедляет его на {slowMult~} на {slowDuration} с.',
  'entities.abilities.hammer_of_wrath.description':
    'Бросок молота в раненого врага: $d ед. урона светом. При «Божественном вознесении» или «Гневе мстителя» годится любой враг.',
  'entities.abilities.beacon_of_light.description': 'Отмечает союзника. Часть вашего лечения других достаётся и ему.',
  'entities.abilities.sun_gods_verdict.description':
    'Метит врага на {duration} с. Третий «Последний указ» или «Падение зари» по нему — приговор. Указ: {singleTargetMin}–{singleTargetMax} ед. урона. Заря: {areaMin}–{areaMax} в радиусе {areaRadius} м и оглушение на {stunDuration} с.',
  'entities.abilities.aegis_first_dawn.description':
    'Купол в {radius} м держится {duration} с. Союзники внутри получают на {damageReduction%} меньше урона и каждую секунду лечатся на {tickMin}–{tickMax}. Дотянув до конца, вы исцелите их ещё на $d ед. и ускорите на {speedMult~} на {speedDuration} с.',
  'entities.abilities.veilbound_march.description':
    'На {duration} с вы бесплотны: бежите на {speedMult~} быстрее, броня выше на {armorPct} %, ничто вас не удержит. Враги на вашем пути отмечены, горят и в конце марша получают взрыв.',
  'entities.abilities.aura_mastery.description': 'На {duration} с ваши ауры преданности вдвое сильнее.',
  'entities.abilities.mend_pet.description': 'Больше не изучается.',
  'entities.abilities.wyvern_sting.description': 'Больше не изучается.',
  'entities.abilities.raptor_strike.description':
    'Быстрый порез наносит {weaponDamage} плюс $d. Попадание даёт 15 ед. концентрации.',
  'entities.abilities.raptor_strike.specNote_survival': 'Также копит «Азарт охоты».',
  'entities.abilities.trueshot_aura.description': 'Сила атаки вашей группы выше на $b на 30 мин.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Зоркость луня: сила атаки выше на $b. Только одна личина за раз.',
  'entities.abilities.serpent_sting.description': 'Отравленный шип: $o ед. урона за {duration} с.',
  'entities.abilities.trailbreak.description': 'Прыжок назад на {distance} м.',
  'entities.abilities.arcane_shot.description': 'Выстрел: $d ед. урона тайной магией.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Проворство куницы: вы уклоняетесь на {value%} чаще. Только одна личина за раз.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Бег борзой: вы бежите на {value~} быстрее. Только одна личина за раз.',
  'entities.abilities.pack_command.description':
    'Ваш зверь наносит $d ед. урона. Попадание даёт {focus} ед. концентрации и свирепость стаи: каждая усиливает удары зверя на 10 %. При 3 способность становится «Спустить зверя».',
  'entities.abilities.measured_shot.description': 'Спокойный выстрел: $d ед. урона. Даёт {amount} ед. концентрации.',
  'entities.abilities.hunting_momentum.description':
    '«Потрошащий удар» копит азарт на 8 с, до 3. При 3 следующий удар оружием сильнее.',
  'entities.abilities.fieldcraft_reentry.description':
    'После «Прорыва с тропы» следующий удар за 12 с тратит азарт и наносит больше урона.',
  'entities.abilities.bloodhook.description':
    'Цепляет врага крюком и бросает вас к нему. Кровотечение: $d ед. урона за {bleedDuration} с.',
  'entities.abilities.wildheart.description': 'Восполняет {pct%} здоровья за {duration} с.',
  'entities.abilities.concussive_shot.description': 'Замедляет цель на {mult~} на {duration} с.',
  'entities.abilities.shellskin.description':
    'Вы получаете на {value%} меньше урона {duration} с, но не можете атаковать.',
  'entities.abilities.counter_shot.description': 'Прерывает цель и запирает эту школу магии на {lockout} с.',
  'entities.abilities.tame_beast.description':
    'Приручает зверя не выше вашего уровня, кроме элиты. Только один питомец за раз.',
  'entities.abilities.dismiss_pet.description': 'Отпускает питомца на волю.',
  'entities.abilities.revive_pet.description':
    'Лечит питомца на $o ед. за {duration} с или возвращает его к жизни с 35 % здоровья.',
  'entities.abilities.wing_clip.description':
    'Порез наносит {weaponDamage} плюс $d и замедляет цель на {mult~} на {duration} с.',
  'entities.abilities.bestial_wrath.description':
    'На {duration} с зверь наносит на {value%} больше урона, а вы — на {value:2%}. «Спустить зверя» в это время на 50 % сильнее.',
  'entities.abilities.cold_focus.description':
    'Даёт {amount} ед. концентрации. Следующие 3 выстрела вдвое дешевле и на 20 % сильнее.',
  'entities.abilities.mongoose_bite.description': 'Бередит рану: наносит {weaponDamage} плюс $d.',
  'entities.abilities.volley.description':
    'Стрелы сыплются {duration} с: дважды в секунду $d ед. урона врагам в радиусе {radius} м от выбранного места.',
  'entities.abilities.frostjaw_trap.description':
    'Капкан под целью или у ваших ног. Первый враг обездвижен на {rootDuration} с, все в радиусе {radius} м замедлены на {slowMult~} на {slowDuration} с.',
  'entities.abilities.aimed_shot.description': 'Долгий смертоносный выстрел: $d ед. урона.',
  'entities.abilities.shrapnel_charge.description':
    'Взрыв на цели: $d ед. урона. Враги в радиусе {radius} м получают {splashMin}–{splashMax} и кровотечение: {spreadTotal} за {spreadDuration} с.',
  'entities.abilities.rapid_fire.description':
    'Серия из {ticks} стрел за {duration} с, каждая наносит $d ед. урона. Стрелять можно на ходу.',
  'entities.abilities.stampede.description':
    'Стая из {beasts} диких зверей присоединяется к охоте на {duration} с. Каждый наносит $d ед. урона раз в {attackInterval} с. Потом каждый «Приказ стае» может вернуть их раньше срока.',
  'entities.abilities.bloodtrail_assault.description':
    'На {duration} с крюки цепляют и других врагов, а зверь кусает вместе с вами.',
  'entities.abilities.unleash_beast.description':
    'Тратит свирепость стаи: зверь бьёт на $d и задевает врагов в радиусе {radius} м на {secondAmount} (всех, кроме цели, на {secondaryClapMult~} сильнее). Он в бешенстве {frenzyDuration} с: удары на 25 % сильнее и на 35 % быстрее, а «Лютый выстрел» задевает ещё 2 врагов рядом.',
  'entities.abilities.startle_shot.description': 'Цель замирает на {duration} с. Урон снимает эффект.',
  'entities.abilities.deterrence.description': 'Вы уклоняетесь на {value%} чаще {duration} с.',
  'entities.abilities.multi_shot.description':
    'Веер стрел: $d ед. урона врагам в радиусе {radius} м от выбранного места.',
  'entities.abilities.frost_trap.description': 'Ловушка у ваших ног замораживает первого врага на {duration} с.',
  'entities.abilities.aspect_of_the_wild.description':
    'Союзники в радиусе {radius} м получают {amount} к силе атаки и атакуют на {mult~} быстрее 5 мин.',
  'entities.abilities.pack_rally.description':
    'Вы принимаете «Личину борзой» и зовёте союзников в радиусе {radius} м: {duration:2} с они бегут на {value~} быстрее, атакуют и колдуют на 10 % быстрее.',
  'entities.abilities.sinister_strike.description': 'Быстрый порез наносит {weaponDamage} плюс $d. Даёт 1 приём серии.',
  'entities.abilities.sinister_strike.specNote_combat': 'Во время «Красной черты» становится «Размашистым хуком».',
  'entities.abilities.sinister_strike.specNote_assassination': 'Добавляет заряд «Ритуала яда».',
  'entities.abilities.eviscerate.description': 'Завершающий удар: $d ед. урона.',
  'entities.abilities.eviscerate.specNote_combat':
    'При 4 и более приёмах серии включает «Красную черту» на 8 с и на это время становится приёмом «Свет погас».',
  'entities.abilities.eviscerate.specNote_assassination': 'При 6 зарядах «Ритуала яда» становится «Ядовитым разрывом».',
  'entities.abilities.garrote.description':
    'Проволока на горле: $d ед. урона и ещё $o за {duration} с. Даёт 1 приём серии.',
  'entities.abilities.garrote.specNote_subtlety': 'Из скрытности копит «Мглу».',
  'entities.abilities.stealth.description':
    'Вы скрываетесь в тенях и движетесь на {value~} медленнее. Атака или урон выдают вас. Повторное применение выводит из скрытности.',
  'entities.abilities.stealth.specNote_subtlety':
    'Удары из скрытности копят «Мглу»; при 3 следующий бесплатен и не требует скрытности.',
  'entities.abilities.backstab.description': 'Удар в спину наносит {weaponDamage} плюс $d. Даёт 1 приём серии.',
  'entities.abilities.backstab.specNote_assassination': 'Добавляет заряд «Ритуала яда».',
  'entities.abilities.ambush.description': 'Нападение со спины наносит {weaponDamage} плюс $d. Даёт 1 приём серии.',
  'entities.abilities.ambush.specNote_subtlety': 'Из скрытности копит «Мглу». При 3 «Мглы» действует с любой стороны.',
  'entities.abilities.gouge.description':
    'Тычок: $d ед. урона, цель ослеплена болью на {duration} с. Даёт 1 приём серии. Урон снимает эффект.',
  'entities.abilities.kick.description': 'Прерывает цель и запирает эту школу магии на {lockout} с.',
  'entities.abilities.evasion.description': 'Вы уклоняетесь на {value%} чаще {duration} с.',
  'entities.abilities.kidney_shot.description':
    'Завершающий приём: оглушает на {base} с и ещё на {perCombo} с за каждый приём серии.',
  'entities.abilities.cheap_shot.description': 'Из скрытности: оглушает на {duration} с и даёт 2 приёма серии.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Из скрытности копит «Мглу».',
  'entities.abilities.slice_and_dice.description':
    'Завершающий приём: вы атакуете на {mult~} быстрее {basedur} с и ещё {perCombo} с за каждый приём серии.',
  'entities.abilities.sprint.description': 'Вы бежите на {value~} быстрее {duration} с.',
  'entities.abilities.sap.description': 'Оглушает беспечного врага на {duration} с. Урон приводит его в чувство.',
  'entities.abilities.crippling_poison.description': 'Яд на оружии на 30 мин: удары могут замедлить на 40 % на 8 с.',
  'entities.abilities.venom_dart.description': 'Отравленный дротик: $d ед. урона и 1 приём серии.',
  'entities.abilities.venom_dart.specNote_assassination': 'Добавляет заряд «Ритуала яда».',
  'entities.abilities.expose_armor.description':
    'Завершающий приём: снимает 2 % брони цели за каждый приём серии, до $d %, на 30 с.',
  'entities.abilities.rupture.description':
    'Завершающая рана: кровотечение на {baseDuration} с и ещё {perComboDuration} с за каждый приём серии. При пяти — $o ед. урона.',
  'entities.abilities.instant_poison.description': 'Яд на оружии на 30 мин: каждый удар наносит ещё $d ед. урона.',
  'entities.abilities.deadly_poison.description':
    'Яд погаже на оружии на 30 мин: каждый удар наносит ещё $d ед. урона.',
  'entities.abilities.vanish.description': 'Даёт скрытность на срок до {duration} с, даже посреди боя.',
  'entities.abilities.adrenaline_rush.description': 'Энергия восполняется вдвое быстрее {duration} с.',
  'entities.abilities.blind.description': 'Ослепляет цель на {duration} с. Урон снимает эффект.',
  'entities.abilities.cold_blood.description': 'Ваша следующая атака за {duration} с критическая.',
  'entities.abilities.blade_flurry.description':
    'На {duration} с вы атакуете на {value~} быстрее и задеваете второго врага.',
  'entities.abilities.hemorrhage.description':
    'Порез наносит {weaponDamage} плюс $d и даёт 1 приём серии. Кровотечения цели сильнее на {value%} на {duration} с.',
  'entities.abilities.smoke_screen.description':
    'Вы уклоняетесь на {value%} чаще {duration} с. Враги рядом замедлены на {mult~}.',
  'entities.abilities.flurry_of_knives.description': 'Ножи летят во врагов в радиусе {radius} м: $d ед. урона.',
  'entities.abilities.veilstrike.description':
    'Удар наносит {weaponDamage} плюс $d и даёт 1 приём серии. Вы наносите на {value%} больше урона {duration} с.',
  'entities.abilities.ghostly_strike.description':
    'Удар наносит {weaponDamage} плюс $d и даёт 1 приём серии. Вы уклоняетесь на {value%} чаще {duration} с.',
  'entities.abilities.cloak_of_shadows.description':
    'Снимает вредную магию. Вы получаете на {value%} меньше урона {duration} с.',
  'entities.abilities.shadowstep.description': 'Шаг сквозь тень за спину врага.',
  'entities.abilities.body_blow.description':
    'Тяжёлый хук наносит {weaponDamage} плюс $d. Даёт 2 приёма серии и копит «Красную черту».',
  'entities.abilities.knockout_blow.description':
    'Тратит «Красную черту»: $d ед. урона, на 25 % больше за каждую накопленную. Даёт {amount} ед. энергии.',
  'entities.abilities.thieves_chorus.description':
    'Группа в радиусе {radius} м атакует и колдует на {mult~} быстрее {duration} с. После этого ей нужно отдышаться: второй такой рывок будет нескоро.',
  'entities.abilities.preparation.description': '«Быстрые пятки», «Призрачная поступь» и «Шаг в дым» сразу готовы.',
  'entities.abilities.venomrend.description':
    'Тратит «Ритуал яда»: $d ед. урона. Ваши кровотечения на цели срабатывают сразу, свежая рана наносит $o за {duration} с, а вы получаете {amount} ед. энергии.',
  'entities.abilities.smite.description': 'Жгучий стих: $d ед. урона светом.',
  'entities.abilities.lesser_heal.description': 'Исцеляет союзника на $d ед.',
  'entities.abilities.power_word_fortitude.description': 'Выносливость вашей группы выше на {value} % на 30 мин.',
  'entities.abilities.holy_nova.description':
    'Исцеляет вашу группу в радиусе {radius} м на $d ед. и жжёт врагов там же: {secondAmount} ед. урона светом.',
  'entities.abilities.shadow_word_pain.description': 'От этой панихиды цель гниёт: $o ед. урона тьмой за {duration} с.',
  'entities.abilities.veilstep.description': 'Шаг за завесу: {distance} м вперёд.',
  'entities.abilities.mind_blast.description': 'Ломает разум: $d ед. урона тьмой.',
  'entities.abilities.power_word_shield.description': 'Щит на союзнике поглощает $d ед. урона {duration} с.',
  'entities.abilities.renew.description': 'Исцеляет союзника на $o ед. за {duration} с.',
  'entities.abilities.psychic_scream.description':
    'Враги в радиусе {radius} м бегут в страхе {duration} с. Урон может снять эффект.',
  'entities.abilities.scouring_mercy.description':
    'Жжёт врага на $d ед. урона светом или исцеляет союзника на {secondAmount} ед. Союзники под «Догматом» лечатся на 30 % урона.',
  'entities.abilities.prayer_of_healing.description': 'Исцеляет вашу группу в радиусе {radius} м на $d ед.',
  'entities.abilities.seraphic_vigil.description':
    'Хранит союзника {duration} с. Если удар оставит ему меньше 35 % здоровья, он исцелится на $b ед.',
  'entities.abilities.summon_tithefiend.description':
    'Тратит всю десятину мглы и призывает беса-мытаря на 6–15 с. Каждые 2 с он наносит 20–24 ед. урона тьмой плюс 15 % вашей силы заклинаний. Чем больше десятина, тем сильнее удары.',
  'entities.abilities.shadowform.description':
    'Вы наносите на {value%} больше урона тьмой и получаете на {value2%} меньше урона. Лечение снимает облик.',
  'entities.abilities.power_infusion.description': 'Союзник колдует на {value~} быстрее {duration} с.',
  'entities.abilities.heal.description': 'Исцеляет союзника на $d ед.',
  'entities.abilities.mind_flay.description':
    'Истязает разум цели: $d ед. урона тьмой каждую секунду. Длится {duration} с.',
  'entities.abilities.martyrs_aegis.description': 'Союзник получает на {value%} меньше урона {duration} с.',
  'entities.abilities.choir_of_deliverance.description':
    'Пойте {duration} с: каждые 2 с ваша группа в радиусе {radius} м исцеляется на $d ед.',
  'entities.abilities.flash_heal.description': 'Быстро исцеляет союзника на $d ед.',
  'entities.abilities.silence.description': 'Накладывает на цель немоту на {duration} с.',
  'entities.abilities.mind_sear.description':
    'Жжёт разум врагов в радиусе {radius} м от выбранного места: $d ед. урона тьмой каждую секунду. Длится {duration} с.',
  'entities.abilities.inner_focus.description':
    'Следующее заклинание за {duration} с бесплатно, и его нельзя прервать.',
  'entities.abilities.desperate_prayer.description': 'Сразу восполняет {pct%} вашего здоровья.',
  'entities.abilities.frostbrand_weapon.description': 'Больше не изучается.',
  'entities.abilities.lightning_bolt.description': 'Дуга молнии: $d ед. урона силой природы.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Попадание сохраняет 1 «Гром».',
  'entities.abilities.healing_wave.description': 'Исцеляет союзника на $d ед.',
  'entities.abilities.rockbiter_weapon.description':
    'Камень в вашем оружии на 30 мин: каждый удар наносит ещё $d ед. урона.',
  'entities.abilities.lightning_shield.description':
    'Кольцо из {charges} искр кружит вокруг вас 10 мин. Каждая бьёт напавшего на $b ед. урона силой природы.',
  'entities.abilities.earth_shock.description': 'Встряхивает цель: $d ед. урона. Прерывает её на {lockout} с.',
  'entities.abilities.thunder_reservoir.description':
    '«Дуговой разряд» и «Ветвистая молния» копят гром, до 5. «Толчок земли» и «Пробуждение разлома» его высвобождают. «Дуговой разряд» с шансом 25 % на 10 с готовит «Ветвистую молнию»: она мгновенна, вдвое дешевле и даёт 3 грома.',
  'entities.abilities.flametongue_weapon.description':
    'Оружие горит 30 мин: $d ед. урона огнём за удар и $b к силе заклинаний.',
  'entities.abilities.elemental_mastery.description':
    'Следующий «Дуговой разряд» или «Ветвистая молния» за 12 с — мгновенно, а следующий взрыв грома сильнее.',
  'entities.abilities.galeheart_weapon.description':
    'Шквал в вашем оружии на 30 мин: удары держат «Ритм духа войны», а ветер им вторит.',
  'entities.abilities.warspirit_cadence.description':
    'Каждый третий удар оружием даёт «Чары бури»: следующий разряд или лечение мгновенны и вдвое дешевле.',
  'entities.abilities.stormstrike.description': 'Громовой удар наносит {weaponDamage} плюс $d.',
  'entities.abilities.lifespring_weapon.description':
    'Живой ключ в вашем оружии на 30 мин: часть вашего лечения копится на союзнике как целебное течение.',
  'entities.abilities.tidecall.description': 'Волна сразу исцеляет союзника на $d ед.',
  'entities.abilities.flame_shock.description': 'Обжигает цель: $d ед. урона и ещё $o за {duration} с.',
  'entities.abilities.ghost_wolf.description': 'Призрачным волком вы бежите на {value~} быстрее. Атака снимает облик.',
  'entities.abilities.frost_shock.description': 'Холод: $d ед. урона. Цель замедлена на {mult~} на {duration} с.',
  'entities.abilities.chain_heal.description':
    'Исцеляет союзника на $d ед. и перескакивает ещё на {jumps} других. С каждым скачком остаётся {falloff%} силы.',
  'entities.abilities.unleash_weapon.description':
    'Спускает духа оружия. Пламя жжёт и копит 2 ед. грома, шквал бьёт и ускоряет вас, камень бьёт, провоцирует и защищает вас, живой ключ высвобождает целебное течение союзника.',
  'entities.abilities.chain_lightning.description':
    'Молния бьёт цель и ещё {jumps} врагов рядом: по $d ед. урона силой природы.',
  'entities.abilities.stormsurge.description': 'Трата «Чар бури» с шансом 25 % делает «Удар предков» готовым.',
  'entities.abilities.earthquake.description':
    'Земля дрожит {duration} с в радиусе {radius} м от выбранного места: $d ед. урона силой природы каждые {interval} с. При 5 ед. грома тратит их и бьёт вдвое сильнее.',
  'entities.abilities.bloodlust.description':
    'Группа в радиусе {radius} м атакует и колдует на {mult~} быстрее {duration} с. Снова так её не поднять 10 мин.',
  'entities.abilities.elemental_trance.description':
    'На {duration} с вы получаете на {value%} меньше урона, а 20 % нанесённого урона возвращается маной.',
  'entities.abilities.ancestor_return.description':
    'Возвращает к жизни всех павших из вашей группы в радиусе 40 м: {hpFrac%} здоровья и маны.',
  'entities.abilities.stoneward.description':
    'Хранит союзника 60 с. Каждый из следующих 6 ударов по нему лечит 5 % его здоровья, не чаще раза в 3 с.',
  'entities.abilities.earthbind.description':
    'Обездвиживает врагов в радиусе {radius} м от выбранного места на {duration} с, затем замедляет их на 40 % на 6 с.',
  'entities.abilities.healing_stream.description': 'Родник исцеляет союзника на $o ед. за {duration} с.',
  'entities.abilities.primal_exaltation.description':
    '12 с духи отзываются куда охотнее: гром, ритм и целебное течение копятся быстрее.',
  'entities.abilities.fireball.description': 'Ком углей: $d ед. урона огнём и ещё $o за {duration} с.',
  'entities.abilities.frost_armor.description': 'Кутает вас в иней: $b к броне на 30 мин.',
  'entities.abilities.arcane_intellect.description': 'Интеллект вашей группы выше на {value} % на 30 мин.',
  'entities.abilities.frostbolt.description':
    'Копьё инея: $d ед. урона льдом. Цель замедлена на {mult~} на {duration} с.',
  'entities.abilities.conjure_water.description': 'Достаёт из воздуха 2 бутылки воды. Чем выше ранг, тем лучше вода.',
  'entities.abilities.conjure_food.description': 'Достаёт из воздуха 2 буханки хлеба. Чем выше ранг, тем лучше хлеб.',
  'entities.abilities.frost_nova.description':
    'Взрыв льда: враги в радиусе {radius} м получают $d ед. урона льдом и обездвижены на {duration} с. Урон может их освободить.',
  'entities.abilities.arcane_missiles.description':
    'Каждую секунду выпускает дротик: $d ед. урона тайной магией. Длится {duration} с. Тратит тайные заряды и бьёт сильнее.',
  'entities.abilities.temporal_barrier.description': 'Щит на союзнике поглощает $d ед. урона {duration} с.',
  'entities.abilities.arcane_surge.description':
    'Наносит $d ед. урона тайной магией и даёт тайный заряд, до 4. Каждый делает следующий «Прилив эфира» сильнее, быстрее и намного дороже.',
  'entities.abilities.temporal_mend.description': 'Обращает раны вспять: исцеляет союзника на $d ед.',
  'entities.abilities.fire_blast.description':
    'Угли сразу сыплются на цель: $d ед. урона огнём. Можно применять, пока вы колдуете.',
  'entities.abilities.pyroblast.description': 'Огромное копьё огня: $d ед. урона огнём и ещё $o за {duration} с.',
  'entities.abilities.hot_streak.description':
    'Два крита огнём подряд делают следующее «Огненное копьё» или «Столб пламени» мгновенным и бесплатным.',
  'entities.abilities.blazing_barrier.description': 'Поглощает $d ед. урона {duration} с и жжёт нападающих на $b ед.',
  'entities.abilities.ice_lance.description': 'Осколок льда: $d ед. урона. По замороженным — втрое больше.',
  'entities.abilities.fingers_of_frost.description':
    '«Копьё инея» с шансом 15 % даст следующей «Ледяной стреле» ударить как по замороженной цели. Копится до 2.',
  'entities.abilities.brain_freeze.description':
    '«Копьё инея» с шансом 20 % делает следующую «Зимнюю плеть» мгновенной и бесплатной.',
  'entities.abilities.ice_barrier.description': 'Завеса льда поглощает $d ед. урона {duration} с.',
  'entities.abilities.blink.description': 'Шаг на {distance} м вперёд. Освобождает от обездвиживания.',
  'entities.abilities.polymorph.description':
    'Превращает зверя или гуманоида в овцу на {duration} с. Овца быстро лечится, а урон снимает чары.',
  'entities.abilities.arcane_explosion.description': 'Взрыв: $d ед. урона врагам в радиусе {radius} м.',
  'entities.abilities.temporal_echo.description':
    'Исцеляет союзника на $d ед. {duration} с его лечит и часть вашего урона тайной магией.',
  'entities.abilities.collective_reversal.description':
    'Обращает смерть вспять для всех павших из вашей группы в радиусе 40 м: {hpFrac%} здоровья и маны.',
  'entities.abilities.flurry.description':
    'Три хлёстких удара, по $d ед. урона льдом. Для следующих 2 заклинаний цель считается замороженной.',
  'entities.abilities.counterspell.description': 'Прерывает цель и запирает эту школу магии на {lockout} с.',
  'entities.abilities.presence_of_mind.description': 'Следующее заклинание за {duration} с мгновенно.',
  'entities.abilities.summon_water_elemental.description': 'Элементаль воды сражается рядом с вами.',
  'entities.abilities.perfect_moment.description': 'Сразу даёт 4 тайных заряда. 10 с «Эфирные дротики» их не тратят.',
  'entities.abilities.scorch.description':
    'Обжигает цель: $d ед. урона огнём. Вы бежите на {value~} быстрее {duration} с. Можно применять на ходу.',
  'entities.abilities.combustion.description': 'Ваши заклинания огня дают криты на {value%} чаще {duration} с.',
  'entities.abilities.ignition.description': 'Ваши криты огнём жгут цель: 30 % их урона за 6 с.',
  'entities.abilities.cauterize.description':
    'Удар, который убил бы вас, оставляет вам 30 % здоровья и жжёт вас 6 с. Снова спасти вас оно может через 5 мин.',
  'entities.abilities.blizzard.description':
    'Лёд сыплется {duration} с в радиусе {radius} м от выбранного места: $d ед. урона льдом каждую секунду и замедление на {slowMult~}. Каждое попадание ускоряет восстановление «Застывшего шара».',
  'entities.abilities.shatter.description': 'По замороженным целям ваши заклинания дают криты на 30 % чаще.',
  'entities.abilities.fireball_form.description':
    'Вы становитесь летучей искрой, на {value~} быстрее, но не можете ни атаковать, ни колдовать. Повторное применение возвращает вас.',
  'entities.abilities.evocation.description': 'Сосредоточьтесь на {duration} с: каждую секунду {amount} ед. маны.',
  'entities.abilities.temporal_cascade.description':
    'Исцеляет союзника и ближайших к нему в радиусе {radius} м (всего {maxTargets}) на $d ед. {duration} с их лечит и часть вашего урона тайной магией.',
  'entities.abilities.flamestrike.description':
    'Столб огня: $d ед. урона огнём врагам в радиусе {radius} м от выбранного места.',
  'entities.abilities.icy_veins.description': 'Вы колдуете на {value~} быстрее {duration} с.',
  'entities.abilities.cone_of_cold.description':
    'Стужа: $d ед. урона льдом врагам перед вами. Они замедлены на {slowMult~} на {slowDuration} с.',
  'entities.abilities.arcane_power.description': 'Урон и лечение на {value%} сильнее {duration} с.',
  'entities.abilities.temporal_rewind.description':
    'Союзники в радиусе {radius} м возвращают {fraction%} урона, полученного за последние {windowSec} с, до {maxHpFraction%} здоровья.',
  'entities.abilities.temporal_hourglass.description':
    'Ставит песочные часы на $g с. Враг на них замирает на $e с (игрок — на $p с) или до урона. Вы или союзник отдыхаете вне времени $t с: лечение $h %, способности восстанавливаются на $s % быстрее (у союзника на $a %).',
  'entities.abilities.dragons_breath.description':
    'Держите, чтобы набрать воздуха, и выдохните огонь: от $d ед. урона огнём и ступора на {incapacitateDuration} с до {secondAmount} и {incapacitateDuration:4} с. Полный вдох — всегда крит.',
  'entities.abilities.deep_freeze.description': 'Замораживает цель целиком на {duration} с.',
  'entities.abilities.ice_block.description': 'Лёд хранит вас от любого вреда {duration} с. Действовать вы не можете.',
  'entities.abilities.frozen_orb.description':
    'Шар льда плывёт вперёд {duration} с: $d ед. урона льдом каждую секунду в радиусе {radius} м, замедление на 30 % и сосульки для вас.',
  'entities.abilities.temporal_reversal.description':
    'Обращает смерть союзника вспять, даже посреди боя: {hpFrac%} здоровья и маны.',
  'entities.abilities.meteor.description':
    'На выбранное место падает звезда: $d ед. урона огнём в радиусе {radius} м. Затем земля горит {duration} с: {secondAmount} каждую секунду.',
  'entities.abilities.glacial_spike.description':
    'Тратит 5 сосулек на огромный пик: $d ед. урона льдом. Цель обездвижена на {duration} с.',
  'entities.abilities.glacial_front.description':
    'Держите, чтобы собрать фронт льда, и отпустите: от $d до {secondAmount} ед. урона льдом, замедление на {slowMult~} на {slowDuration} с. Полный фронт ещё и обездвиживает.',
  'entities.abilities.temporal_acceleration.description':
    'Группа в радиусе {radius} м атакует и колдует на {mult~} быстрее {duration} с. Снова так её не ускорить 10 мин.',
  'entities.abilities.ice_floes.description': '{duration} с вы можете колдовать на ходу.',
  'entities.abilities.spellsteal.description': 'Снимает с врага положительный эффект и отдаёт вам.',
  'entities.abilities.mass_barrier.description':
    'Щит на вашей группе в радиусе {radius} м поглощает {amount} ед. урона {duration} с.',
  'entities.abilities.greater_invisibility.description': 'Вас никто не видит {duration} с.',
  'entities.abilities.rings_of_frost.description':
    'Кольцо льда на {duration:2} с. Враги, переступив его, обездвижены на {duration} с.',
  'entities.abilities.cold_snap.description': 'Ваши ледяные средства защиты сразу готовы.',
  'entities.abilities.overload.description':
    'Следующее заклинание на {value%} сильнее, не считая прибавки от силы заклинаний.',
  'entities.abilities.power_echo.description': 'Следующее заклинание бьёт ещё раз на {value%} силы.',
  'entities.abilities.rune_of_power.description':
    'Руна на {duration} с: союзники на ней наносят на {allyBuffPct%} больше урона.',
  'entities.abilities.voidfeast.description': 'Больше не изучается.',
  'entities.abilities.death_coil.description': 'Больше не изучается.',
  'entities.abilities.summon_succubus.description': 'Больше не изучается.',
  'entities.abilities.summon_felhunter.description': 'Больше не изучается.',
  'entities.abilities.summon_felguard.description': 'Больше не изучается.',
  'entities.abilities.summon_doomguard.description': 'Больше не изучается.',
  'entities.abilities.shadow_bolt.description': 'Стрела тьмы: $d ед. урона тьмой.',
  'entities.abilities.demon_skin.description': 'Кожа твердеет: $b к броне на 30 мин.',
  'entities.abilities.summon_imp.description': 'Призывает уголька, который бросает огонь во врагов.',
  'entities.abilities.immolate.description': 'Поджигает цель: $d ед. урона огнём и ещё $o за {duration} с.',
  'entities.abilities.corruption.description': 'Цель гниёт: $o ед. урона тьмой за {duration} с.',
  'entities.abilities.life_tap.description': 'Меняет $d ед. здоровья на {mana} ед. маны.',
  'entities.abilities.evil_eye.description': 'Ваш глаз следит за целью. Её дела копят вам осуждение.',
  'entities.abilities.needle_of_fate.description':
    'Пронзает цель: $d ед. урона тьмой. Даёт {condemnation} ед. осуждения и нить судьбы.',
  'entities.abilities.soul_harvest.description': 'Пожинает цель: $d ед. урона тьмой. Даёт осколок души.',
  'entities.abilities.raise_graveguard.description': 'Поднимает стража могил, который провоцирует врагов.',
  'entities.abilities.chaos_bolt.description': 'Стрела погибели: $d ед. урона огнём.',
  'entities.abilities.conflagrate.description': '«Поджог» сразу срабатывает один раз. Даёт 1 ед. погибели.',
  'entities.abilities.summon_voidwalker.description': 'Призывает мглотень, которая удерживает врагов.',
  'entities.abilities.fear.description': 'Цель бежит в страхе {duration} с. Урон может снять эффект.',
  'entities.abilities.soul_lance.description': 'Тратит 2 осколка душ и пронзает цель: $d ед. урона тьмой.',
  'entities.abilities.curse_of_agony.description': 'Мучает цель: $o ед. урона тьмой за {duration} с.',
  'entities.abilities.sentence.description':
    'Тратит всё осуждение на приговор: $d ед. урона тьмой при минимуме, 20, и {secondAmount} при 100. Каждая нить судьбы добавляет 10 %. От 50 лечит вас на 20 % урона, от 80 враги в радиусе 8 м получают 30 %.',
  'entities.abilities.raise_skeletal_warrior.description': 'Поднимает скелета-воина на {duration} с.',
  'entities.abilities.drain_life.description':
    'Каждую секунду вытягивает $d ед. урона тьмой и лечит вас на {healFrac%} от него. Длится {duration} с.',
  'entities.abilities.bone_armor.description': 'Щит поглощает $d ед. урона {duration} с.',
  'entities.abilities.rain_of_fire.description':
    'Огонь льётся {duration} с в радиусе {radius} м от выбранного места: $d ед. урона огнём каждую секунду.',
  'entities.abilities.spell_lock.description': 'Прерывает врага и запирает эту школу магии на {lockout} с.',
  'entities.abilities.cursed_accomplice.description':
    'Делает союзника или вас сообщником: удары по отмеченным врагам копят осуждение.',
  'entities.abilities.corpse_explosion.description':
    'Взрывает одного из ваших прислужников: $d ед. урона тьмой вокруг выбранного места.',
  'entities.abilities.searing_pain.description': 'Ошпаривает цель: $d ед. урона огнём. Вызывает её гнев.',
  'entities.abilities.siphon_life.description': 'Забирает $o ед. здоровья за {duration} с и отдаёт вам.',
  'entities.abilities.raise_bone_mage.description': 'Поднимает костяного мага на {duration} с.',
  'entities.abilities.shadowburn.description': 'Опаляет умирающего врага: $d ед. урона. Даёт 2 ед. погибели.',
  'entities.abilities.hex_of_violence.description':
    'Каждая из {charges} следующих атак цели ранит её саму на {damage:1} ед. и даёт {condemnation} ед. осуждения.',
  'entities.abilities.ossuary_mark.description':
    'Копит четверть урона, который вы и прислужники наносите цели за {duration} с, до {value2}, затем взрывается. Когда способность готова, примените снова, чтобы взорвать раньше.',
  'entities.abilities.cinderhide.description':
    'Огонь окутывает вас на {duration} с: вы получаете на {value%} меньше урона, а бьющие вблизи — {value:2} ед. урона огнём.',
  'entities.abilities.umbral_anchor.description':
    'Оставляет якорь на 2 мин. Примените снова не дальше {maxDistance} м, чтобы вернуться к нему.',
  'entities.abilities.cruel_pact.description': 'Отдайте {hpPct%} здоровья за {condemnation} ед. осуждения.',
  'entities.abilities.reaping_command.description': 'Все ваши прислужники сразу бьют цель.',
  'entities.abilities.desolation.description':
    'Каждое второе «Пожарище» ускоряет следующую «Стрелу погибели» или «Огненный дождь». Складывается дважды.',
  'entities.abilities.coven.description': 'Метит до 3 врагов рядом с целью малыми глазами на {duration} с.',
  'entities.abilities.sacrifice_undead.description':
    'Отдаёт слабейшего из поднятых прислужников и восполняет {healPct%} здоровья.',
  'entities.abilities.ruinous_brand.description':
    'Клеймит врага на {duration} с. Он получает и часть урона от 3 следующих прямых заклинаний.',
  'entities.abilities.soulwell.description': 'Создаёт колодец, который раздаёт группе камни душ. Стоит 3 мин.',
  'entities.abilities.vicarious_suffering.description':
    '{duration} с вы берёте на себя пятую часть ран союзника и обращаете их в осуждение.',
  'entities.abilities.funeral_harvest.description':
    'Враги, погибшие от ваших атак, оставляют осколок души, не чаще раза в 3 с.',
  'entities.abilities.litany_of_guilt.description':
    '{duration} с каждый прирост осуждения наносит $d ед. урона 4 врагам рядом с вашим глазом.',
  'entities.abilities.raise_gravewing.description': 'Тратит 3 осколка душ и поднимает могилокрыла на {duration} с.',
  'entities.abilities.duskfire_claim.description':
    'Притязает на цель {duration} с. Если она погибнет, вы получите 3 ед. погибели. Жжёт её на $o ед. урона.',
  'entities.abilities.possess_evil_eye.description':
    '{duration} с глаз смотрит вдвое чаще, а «Приговор» бьёт на 20 % сильнее и повторяется на 30 % урона.',
  'entities.abilities.unholy_command.description':
    'Ваши прислужники наносят на {damage%} больше урона и действуют на {haste%} быстрее {duration} с.',
  'entities.abilities.summon_infernal.description': 'С неба падает костровый колосс и сражается {duration} с.',
  'entities.abilities.hour_of_judgment.description':
    'Даёт {gain} ед. осуждения и 3 нити судьбы. Следующий «Приговор» вернёт 30 ед.',
  'entities.abilities.army_of_the_dead.description':
    'Поднимает ещё по одному прислужнику каждого вида, что у вас есть, на {duration} с.',
  'entities.abilities.metamorphosis.description':
    'Вы становитесь личом на {duration} с: урон тьмой на {value%} выше, «Копьё души» бьёт насквозь, а армия усилена.',
  'entities.abilities.sacrilegious_march.description':
    'Вы бежите на {value~} быстрее и теряете {healthDrainPctMax%} здоровья каждую секунду. Кончается, если здоровья меньше {disableBelowHpPct%} или вы примените снова.',
  'entities.abilities.curse_of_exhaustion.description': 'Замедляет цель на {mult~} на {duration} с.',
  'entities.abilities.howl_of_terror.description':
    'Враги в радиусе {radius} м бегут в страхе {duration} с. Урон может снять эффект.',
  'entities.abilities.dark_pact.description':
    'Отдайте {pct%} текущего здоровья за щит на {pct:2%} максимума здоровья. Держится {duration} с.',
  'entities.abilities.abyssal_rift.description':
    'Разрывает землю: врагов в радиусе {radius} м затягивает внутрь, они получают $d ед. урона тьмой и оглушены на {stunSec} с. Боссы получают только урон.',
  'entities.abilities.wrath.description': 'Сгусток дикой силы: $d ед. урона силой природы.',
  'entities.abilities.healing_touch.description': 'Исцеляет союзника на $d ед.',
  'entities.abilities.mark_of_the_wild.description': 'Все характеристики вашей группы выше на {value} % на 30 мин.',
  'entities.abilities.rejuvenation.description': 'Исцеляет союзника на $o ед. за {duration} с.',
  'entities.abilities.moonfire.description': 'Обжигает цель: $d ед. урона тайной магией и ещё $o за {duration} с.',
  'entities.abilities.bear_form.description':
    'Вы становитесь медведем: намного больше брони и здоровья, ярость вместо маны.',
  'entities.abilities.maul.description': 'Сокрушительный удар наносит {weaponDamage} плюс $d.',
  'entities.abilities.growl.description': 'Заставляет цель атаковать вас.',
  'entities.abilities.moonkin_form.description':
    'Вы становитесь лунокрылом: урон заклинаний выше на {value%}, броня — на {value2} %. Лечить можно только в своём облике.',
  'entities.abilities.feral_charge.description':
    'Рывок к врагу. Медведь обездвиживает его на {rootDuration} с, кошка замедляет на {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Расходует «Омоложение» или «Дикий цвет» на союзнике и сразу исцеляет его на $d ед.',
  'entities.abilities.thorns.description': 'Терновник колет каждого, кто бьёт союзника: $b ед. урона. Длится 10 мин.',
  'entities.abilities.enrage.description':
    'Даёт {amount} ед. ярости сразу и ещё копит её {duration} с. «Тяжёлая лапа» становится «Дробителем костей».',
  'entities.abilities.entangling_roots.description': 'Обездвиживает цель на {duration} с.',
  'entities.abilities.demoralizing_roar.description':
    'Враги в радиусе {radius} м наносят на {pct%} меньше урона {duration} с.',
  'entities.abilities.starfire.description': 'Призывает свет звёзд: $d ед. урона тайной магией.',
  'entities.abilities.cat_form.description': 'Вы становитесь кошкой: удары быстрее, энергия вместо маны.',
  'entities.abilities.claw.description': 'Взмах когтей наносит {weaponDamage} плюс $d и даёт 1 приём серии.',
  'entities.abilities.ferocious_bite.description': 'Завершающий укус: $d ед. урона.',
  'entities.abilities.swipe.description': 'Наносит $d ед. урона врагам перед вами в радиусе {radius} м.',
  'entities.abilities.moonseed.description': 'Сажает семя лунного света: $d ед. урона и 3 ед. лунного прилива.',
  'entities.abilities.regrowth.description': 'Исцеляет союзника на $d ед. и ещё на $o за {duration} с.',
  'entities.abilities.bash.description': 'Оглушает цель на {duration} с.',
  'entities.abilities.rake.description':
    'Рвёт цель: $d ед. урона и кровотечение на $o за {duration} с. Даёт 1 приём серии.',
  'entities.abilities.barkskin.description': 'Вы получаете на {value%} меньше урона {duration} с.',
  'entities.abilities.travel_form.description':
    'Вы становитесь быстрым оленем, скорость выше на {value~}. Сражаться нельзя.',
  'entities.abilities.prowl.description': 'Вы скрываетесь из виду и движетесь на {value~} медленнее.',
  'entities.abilities.bear_charge.description': 'Сбивает врага с ног на {duration} с.',
  'entities.abilities.frenzied_regeneration.description': 'Восполняет {pctOfMax%} здоровья за {duration} с.',
  'entities.abilities.faerie_fire.description': 'Снимает 10 % брони цели и не даёт ей скрыться {duration} с.',
  'entities.abilities.overbloom.description':
    'Всё ваше периодическое лечение срабатывает разом на {burst%} остатка, и «Омоложение» появляется снова.',
  'entities.abilities.insect_swarm.description': 'Насекомые жалят цель: $o ед. урона силой природы за {duration} с.',
  'entities.abilities.rip.description':
    'Завершающая рана: кровотечение на {baseDuration} с и ещё {perComboDuration} с за каждый приём серии. При пяти — $o ед. урона.',
  'entities.abilities.dash.description': 'Вы бежите на {value~} быстрее {duration} с.',
  'entities.abilities.tigers_fury.description':
    'Даёт {amount} ед. энергии и {value:2%} урона на {duration} с. «Удар когтями» становится «Кровавой жатвой».',
  'entities.abilities.primal_reflexes.description': 'Вы уклоняетесь на {value%} чаще {duration} с.',
  'entities.abilities.skull_bash.description': 'Прерывает цель и запирает эту школу магии на {lockout} с.',
  'entities.abilities.pounce.description': 'Прыжок из теней: оглушение на {duration} с, 1 приём серии.',
  'entities.abilities.hibernate.description': 'Усыпляет зверя или дракона на {duration} с.',
  'entities.abilities.challenging_roar.description': 'Все враги в радиусе {radius} м атакуют вас.',
  'entities.abilities.hurricane.description':
    'Шквал бушует {duration} с в радиусе {radius} м от выбранного места: $d ед. урона силой природы каждую секунду.',
  'entities.abilities.marrowbreak.description':
    'Ломает кости: наносит {weaponDamage} плюс $d и закаляет вас на {duration} с. Копит древнюю кровь.',
  'entities.abilities.moonlash.description': 'Тратит 1 ед. лунного прилива: $d ед. урона тайной магией.',
  'entities.abilities.sunlance.description': 'Тратит 1 ед. лунного прилива: сразу $d ед. урона силой природы.',
  'entities.abilities.typhoon.description':
    'Сдувает врагов в радиусе {radius} м на {distance} м назад и замедляет их на {dazeMult~} на {dazeDuration} с.',
  'entities.abilities.berserk.description': '{duration} с удары медведя и кошки вдвое дешевле и на {value%} сильнее.',
  'entities.abilities.innervate.description': 'Волнами восполняет $b ед. вашего ресурса {duration} с, в любом облике.',
  'entities.abilities.tranquility.description':
    'Пойте {duration} с: каждую секунду ваша группа в радиусе {radius} м исцеляется на $d ед.',
  'entities.abilities.redharvest.description':
    'Два рвущих удара, каждый наносит {weaponDamage} плюс $d. Даёт 2 приёма серии и копит древнюю кровь.',
  'entities.abilities.sport_shoot.description':
    'Удерживайте, чтобы набрать силу, отпустите, чтобы ударить по воротам. Слишком сильный удар уйдёт выше.',
  'entities.abilities.sport_pass.description': 'Сильный пас низом выбранному товарищу по команде, ему на ход.',
  'entities.abilities.sport_dive.description':
    'Вы бросаетесь к указанной точке. Мяч, попавшийся на пути, останется у вас.',
  'entities.abilities.sport_second_wind.description': 'Второе дыхание: вы бежите на 50 % быстрее 4 с.',
  'entities.specs.warrior.arms.description': 'Терпеливый мастер тяжёлого оружия: ломает броню и добивает слабых.',
  'entities.specs.warrior.arms.mastery': 'Двуручное оружие бьёт сильнее (до {masteryTwoHandDmgPct%}).',
  'entities.specs.warrior.fury.description': 'Буря с оружием в каждой руке: чем дольше бушует, тем страшнее.',
  'entities.specs.warrior.fury.mastery': 'Ваше оружие бьёт быстрее (до {meleeHastePct%}).',
  'entities.specs.warrior.prot.description': 'Щит для других: трудно убить, трудно не заметить.',
  'entities.specs.warrior.prot.mastery': 'До {armorPct%} брони, {maxHpPct%} здоровья и {threatPct%} угрозы сверху.',
  'entities.talents.war_row_pursuit.description': 'Каждый убитый враг даёт {onKillSpeedPct%} скорости бега на 6 с.',
  'entities.talents.war_row_crushing_charge.description':
    '«Натиск» ещё и обездвиживает цель на {duration} с и замедляет её на {mult~} на {duration:2} с.',
  'entities.talents.war_row_second_wind.description':
    'Когда здоровья меньше 35 %, каждую секунду восполняется {secondWindPctPerSec%}.',
  'entities.talents.war_row_lingering_dread.description':
    'Враги под «Устрашающим криком» терпят урон до {fearBreakPct%} здоровья, прежде чем страх пройдёт.',
  'entities.talents.war_row_anger_management.description':
    'Автоатаки дают на {autoRagePct%} больше ярости, способности — на {abilityRagePct%}.',
  'entities.talents.war_row_blood_offering.description':
    'Стойки получают новые эффекты. «Боевая стойка»: криты способностей на 15 % сильнее. «Стойка берсерка»: автоатаки на 5 % быстрее. «Стойка защитника»: удар, отнимающий от 20 % здоровья, на 15 % слабее.',
  'entities.talents.war_row_battle_rhythm.description': 'Каждая третья способность даёт на 20 % больше ярости.',
  'entities.talents.war_row_bloodbath.description':
    'Каждый убитый враг даёт {bloodbathPct%} к шансу крита и {bloodbathPct%} к урону на 8 с. Складывается до 25 %.',
  'entities.talents.war_row_colossal_might.description':
    'Каждая потраченная единица ярости сокращает восстановление главных атакующих способностей на {cdrPerRage} с, до 10 с за каждые 30 с.',
  'entities.specs.paladin.holy.description': 'Лекарь, чей свет дотягивается дальше всего там, где почти нет надежды.',
  'entities.specs.paladin.holy.mastery':
    'Вы лечите сильнее (до {healPct%}), а критическое лечение добавляет до {critDmgHealPct%} от себя.',
  'entities.specs.paladin.protection.description':
    'Страж, который стоит на святой земле и принимает каждый удар на щит.',
  'entities.specs.paladin.protection.mastery':
    'До {armorPct%} брони, {maxHpPct%} здоровья и {threatPct%} угрозы сверху.',
  'entities.specs.paladin.retribution.description':
    'Судья в латах: копит преданность и тратит её на один пылающий приговор.',
  'entities.specs.paladin.retribution.mastery':
    '«Последний указ», «Падение зари» и «Молот гнева» получают до {critPct%} к шансу крита.',
  'entities.talents.pal_r5_steadfast_step.description': '{duration} с после «Солнечного шага» вас нельзя замедлить.',
  'entities.talents.pal_r5_divine_steed.description':
    '«Солнечный шаг» призывает скакуна из света: он несёт вас {paladinDivineSteed} с, первые 2 с ещё на {paladinDivineSteedBurstPct%} быстрее.',
  'entities.talents.pal_r5_radiant_stride.description':
    '«Солнечный шаг» ускоряет и союзников в радиусе {paladinRadiantStride} м.',
  'entities.talents.pal_r8_enduring_protection.description':
    '«Оберег веры» восстанавливается на {cooldownPct%} быстрее.',
  'entities.talents.pal_r8_steady_hands.description':
    'Урон больше не задерживает «Целящий свет», и тот лечит ещё на {paladinSteadyHandsHotPct%} за 6 с.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Лечение от «Молота милости» даёт вам и щит, до 10 % здоровья.',
  'entities.talents.pal_r11_double_sentence.description':
    'Дополнительные заряды «Сокрушающего молотка»: {bonusCharges}.',
  'entities.talents.pal_r11_radiant_shackles.description': '«Молот милости» замедляет цель на {mult~} на {duration} с.',
  'entities.talents.pal_r11_hallowed_snare.description':
    '«Солнечный шаг» обездвиживает врагов в радиусе {radius} м на {duration} с.',
  'entities.talents.pal_r14_zeal.description':
    'Когда способность даёт преданность, вы получаете ещё 1 ед., не чаще раза в 6 с.',
  'entities.talents.pal_r14_sacred_reserve.description':
    'Когда вознесение кончается, у вас остаётся 5 ед. преданности.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Способность, усиленная вознесением, с шансом {paladinDivinePurposeChance%} не тратит заряд.',
  'entities.talents.pal_r17_radiant_wrath.description':
    '«Гнев мстителя» на {buffPct%} сильнее, но на {durationFlat} с короче.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'С «Гневом мстителя» вы ещё и атакуете и колдуете на {value~} быстрее.',
  'entities.talents.pal_r17_swift_verdicts.description':
    '«Гнев мстителя», а с ним и его преданность, восстанавливается на {cooldownFlat} с быстрее.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Раз в 6 с способность, дающая преданность, бьёт или лечит ещё раз на {paladinDawnEcho%} и даёт ещё {paladinDawnEchoDevotion} ед.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Последний заряд вознесения взрывается: 150 ед. урона светом врагам в радиусе 10 м и 150 ед. здоровья группе в радиусе 20 м.',
  'entities.talents.pal_r20_third_benediction.description':
    'Дополнительные заряды «Божественного вознесения»: {ascensionChargeBonus}.',
  'entities.specs.hunter.beast_mastery.description': 'Вожак зверей, который в бою — половина пары.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Питомец бьёт сильнее (до {petDmgPct%}) и берёт на себя до {petDmgSharePct%} ваших ран.',
  'entities.specs.hunter.marksmanship.description':
    'Спокойный лучник: бережёт дыхание и концентрацию для единственного нужного выстрела.',
  'entities.specs.hunter.marksmanship.mastery': 'Ваши криты добавляют до {critDmgPhysPct%} силы удара.',
  'entities.specs.hunter.survival.description':
    'Ловчий: цепляет добычу крюком, бросается к ней и не даёт ране закрыться.',
  'entities.specs.hunter.survival.mastery': 'Ваше оружие бьёт быстрее (до {meleeHastePct%}).',
  'entities.talents.hun_r5_enduring_courser.description':
    '«Личина борзой» начинается с рывка: на 60 % быстрее 3 с, раз в 20 с.',
  'entities.talents.hun_r5_predators_pace.description':
    'После «Ядовитого шипа» вы бежите на {value~} быстрее {duration} с, раз в {icd} с.',
  'entities.talents.hun_r5_fieldhardy.description': 'Дополнительные заряды «Прорыва с тропы»: {bonusCharges}.',
  'entities.talents.hun_r8_receding_shell.description':
    'Примените «Панцирь» снова, чтобы снять его раньше: половина остатка вычтется из восстановления.',
  'entities.talents.hun_r8_shared_recovery.description':
    '«Дикое сердце» лечит и питомца на 30 %, и вы оба получаете на 20 % меньше урона 4 с.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    '«Оглушительный выстрел» и «Стреноживающий порез» обездвиживают цель на 2 с, раз в 12 с для каждого врага.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Капкан «Ледяная пасть» обездвиживает всех врагов вокруг и замедляет их дольше.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'За каждые 75 ед. концентрации, потраченных на выстрелы, следующая способность, что её восполняет, даёт ещё 20.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Новая личина сильна первые 6 с, раз в 20 с: лунь даёт на 50 % больше концентрации, куница снимает 25 % урона, борзая бежит на 50 % быстрее.',
  'entities.talents.hun_r14_trapcraft.description':
    'Сработавший капкан даёт 20 ед. концентрации и ускоряет восстановление «Прорыва с тропы» на 5 с.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'В «Панцире» можно сражаться, но он снимает только 40 % урона.',
  'entities.talents.hun_r17_pack_rally.description':
    'В бою «Личина борзой» становится «Сбором стаи»: группа бежит на 30 % быстрее, атакует и колдует на 10 % быстрее 10 с.',
  'entities.talents.hun_r20_overdraw.description':
    'Каждый третий выстрел — с перетягом: бьёт на 35 % сильнее, и половина урона достаётся 2 врагам рядом с целью.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Питомец кусает всех, в кого вы попали, а каждый третий укус задевает всех вокруг.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Капкан метит врагов на 8 с: 3 следующих выстрела в одного из них бьют и остальных на 40 %.',
  'entities.specs.rogue.assassination.description': 'Отравитель, который считает порезы, а остальное оставляет крови.',
  'entities.specs.rogue.assassination.mastery': 'Ваши кровотечения и яды наносят больше урона (до {dotDmgPct%}).',
  'entities.specs.rogue.combat.description': 'Драчун, который бьёт первым, последним и чаще всех.',
  'entities.specs.rogue.combat.mastery': 'Автоатаки с шансом до {extraAttackPct%} сразу бьют ещё раз.',
  'entities.specs.rogue.subtlety.description': 'Тень, что копит мглу и начинает каждый бой на своих условиях.',
  'entities.specs.rogue.subtlety.mastery':
    '«Удар из засады» и «Трусливый тычок» получают до {critPct%} к шансу крита и {dmgPct%} к урону.',
  'entities.talents.rog_r5_killers_pace.description':
    'После каждого убитого врага вы бежите на {onKillSpeedPct%} быстрее {onKillSpeedDuration} с.',
  'entities.talents.rog_r5_quickstep.description': '«Покров сумерек» вас больше не замедляет.',
  'entities.talents.rog_r5_blindside_opening.description':
    '«Удавке» больше не нужен «Покров сумерек», но она на {costPct%} дороже.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Смертельный удар оставит вам 10 % здоровья, раз в {cheatDeathIcd} с.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Оглушив или ослепив врага, вы получаете на {foulPlayGuard%} меньше урона 5 с.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Трата мглы вдвое удешевляет ваши способности на 6 с. Без мглы начальный приём из скрытности возвращает {amount} ед. энергии.',
  'entities.talents.rog_r14_kill_chain.description':
    'Каждый убитый враг оставляет вам приёмы серии для следующего: {onKillCombo}.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Каждый третий «Подлый порез», «Трусливый тычок», «Размашистый хук» или «Вскрытая вена» возвращает {amount} ед. энергии.',
  'entities.talents.rog_r17_second_exit.description': 'Каждый убитый враг делает «Шаг в дым» готовым.',
  'entities.talents.rog_r20_second_shadow.description':
    'Ваша тень повторяет завершающие удары на {secondShadowPct%} урона тьмой.',
  'entities.specs.priest.discipline.description': 'Суровый лекарь: его гнев на врага исцеляет верных.',
  'entities.specs.priest.discipline.mastery':
    'Ваши лечение и щиты сильнее (до {healPct%}), а щиты держат ещё до {absorbPct%} сверху.',
  'entities.specs.priest.holy.description': 'Пастырь многих: лечит весь хор и хранит одного.',
  'entities.specs.priest.holy.mastery':
    'Вы лечите сильнее (до {healPct%}), а периодическое лечение — ещё до {hotHealPct%} сверху.',
  'entities.specs.priest.shadow.description': 'Певец панихид: связывает обречённых и взыскивает с них долги.',
  'entities.specs.priest.shadow.mastery': 'Ваш периодический урон выше (до {dotDmgPct%}).',
  'entities.talents.pri_r5_sheltering_step.description':
    'С «Охранным псалмом» его носитель ещё и бежит на 40 % быстрее 3 с.',
  'entities.talents.pri_r5_veil_unbound.description':
    '«Шаг за завесу» снимает обездвиживание и замедление, и вы бежите на 50 % быстрее 3 с.',
  'entities.talents.pri_r5_processional_grace.description': '4 с после «Шага за завесу» вы можете колдовать на ходу.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Удар на {hpFrac%} здоровья создаёт щит на {amountPctMaxHp%}, раз в {icd} с.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Когда «Охранный псалом» исчерпан, следующая молитва или «Очищающий гимн» мгновенны.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Кто разобьёт ваш «Охранный псалом», обездвижен на 2 с, раз в 12 с.',
  'entities.talents.pri_r11_endless_dirge.description':
    '«Песнь ужаса» восстанавливается на {cooldownFlat} с быстрее, и с ней вы бежите на {value~} быстрее {duration} с.',
  'entities.talents.pri_r14_measured_faith.description': 'Каждый раз после {n} заклинаний следующее бесплатно.',
  'entities.talents.pri_r14_gloam_siphon.description': '«Трещина в разуме» бесплатна и даёт вам {amount} ед. маны.',
  'entities.talents.pri_r17_living_covenant.description':
    'Лечение «Догмата» чинит псалом союзника, излишек «Исцеляющего хора» становится щитом, отзвуки куклы продлевают ваши панихиды.',
  'entities.talents.pri_r17_twin_covenant.description':
    '«Догмат» связывает двух союзников и лечит на 70 % вместо 30 %. Или вы держите два бдения, или две куклы.',
  'entities.talents.pri_r17_second_verse.description':
    '«Жгучее милосердие», «Исцеляющий хор», «Вспышка нимба» и отзвуки куклы повторяются на 40 % через 2 с.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Исчерпанный псалом лечит носителя на 40 %, бдение лечит и 3 союзников рядом, а бес-мытарь за полную десятину в полтора раза сильнее.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Каждая третья молитва оставляет благословение на {window} с: если здоровья меньше {belowFrac%}, оно лечит носителя на {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description': 'Заклинатель бурь: копит гром и обрушивает его одним ударом.',
  'entities.specs.shaman.elemental.mastery':
    'Ваши заклинания бьют сильнее (до {spellDmgPct%}), а криты добавляют до {critDmgSpellPct%} их урона.',
  'entities.specs.shaman.enhancement.description': 'Боец, чьё оружие на каждый третий удар отвечает заклинанием.',
  'entities.specs.shaman.enhancement.mastery':
    'Ваше оружие бьёт быстрее (до {meleeHastePct%}), а «Дуговой разряд» дешевле (до {costPct%}).',
  'entities.specs.shaman.restoration.description': 'Лекарь: копит исцеление, как воду, и в нужный час ломает плотину.',
  'entities.specs.shaman.restoration.mastery':
    'Вы лечите сильнее (до {healPct%}) и восполняете ману быстрее (до {manaRegenPct%}).',
  'entities.talents.sha_r5_wolfstep.description':
    '«Щит молний» и «Призрачный волк» снимают обездвиживание и замедление.',
  'entities.talents.sha_r5_gathering_winds.description':
    '«Щит молний» и «Призрачный волк» приходят с порывом ветра: на 60 % быстрее 3 с, раз в 20 с.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'После «Толчка» вы можете колдовать на ходу {duration} с, раз в {icd} с.',
  'entities.talents.sha_r8_warded_elements.description':
    'Каждая искра «Щита молний» восполняет вам {amountPctMaxHp%} здоровья.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'После удара на {hpFrac%} здоровья вы получаете на {value%} меньше урона {duration} с, раз в {icd} с.',
  'entities.talents.sha_r11_rime_lock.description': '«Толчок инея» ещё и обездвиживает цель на {duration} с.',
  'entities.talents.sha_r11_fault_rebuke.description':
    '«Толчок земли» ещё и накладывает на цель немоту на {duration} с.',
  'entities.talents.sha_r14_flow_state.description':
    'Потратив 120 ед. маны, вы получаете следующее заклинание бесплатно.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Дух оружия крепнет: пламя питает гром, шквал вторит громче, камень лучше защищает, живой ключ копит больше.',
  'entities.talents.sha_r14_ward_cycle.description':
    '«Удар предков» возвращает искру «Щита молний» и даёт 10 ед. маны, раз в 6 с. Остальным каждая искра даёт {amount} ед. маны.',
  'entities.talents.sha_r17_storm_recall.description':
    'Каждый четвёртый «Дуговой разряд», «Удар предков» или «Целебные воды» делает «Высвободить оружие» готовым.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Высвобождая силу, вы кое-что оставляете: 2 ед. грома, 1 шаг ритма или четверть целебного течения.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Взрыв грома, всплеск целебного течения или заклинание после «Чар бури» повторяется на 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'Дух оружия действует сам: пламя готовит «Дуговой разряд», шквал бьёт ещё 2 врагов, камень даёт вам щит, живой ключ лечит ещё одного союзника.',
  'entities.specs.mage.fire.description':
    'Повелитель огня: сплетает криты в опустошительные взрывы. Быстр, напорист и способен поджечь целую толпу.',
  'entities.specs.mage.fire.mastery':
    'До {crit%} к шансу крита, а криты огнём жгут цель ещё сильнее (до {ignitionPct%} урона).',
  'entities.specs.mage.frost.description':
    'Маг, который правит боем льдом, замедлением и заморозкой. Копит силу ледника и уничтожает врагов точными ударами.',
  'entities.specs.mage.frost.mastery':
    'До {spellDmgPct%} к урону заклинаний и до {critVsRooted%} к шансу крита по обездвиженным и замороженным.',
  'entities.specs.mage.arcane.description':
    'Маг, что управляет временем и эфиром, защищая союзников. Предвидит раны, повторяет лечение и отменяет урон, пока не поздно.',
  'entities.specs.mage.arcane.mastery':
    'У вас больше маны (до {manaPct%}), и она восполняется быстрее (до {manaRegenPct%}).',
  'entities.talents.mag_r5_twin_flicker.description': 'Дополнительные заряды «Мерцающего шага»: {bonusCharges}.',
  'entities.talents.mag_r5_dartstride.description':
    '«Мерцающий шаг» можно применить посреди заклинания, не прервав его.',
  'entities.talents.mag_r8_warded.description':
    'Пока держится ваш барьер, вы получаете на {barrierDrPct%} меньше урона.',
  'entities.talents.mag_r8_temporal_rift.description': 'Ваши барьеры ещё и снимают обездвиживание.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Удар на {hpFrac%} здоровья делает «Ледяные путы» готовыми, и вы бежите на {value~} быстрее {duration} с, раз в {icd} с.',
  'entities.talents.mag_r11_witchs_opening.description':
    '«Околдовать» срабатывает мгновенно, но восстанавливается {cooldownFlat} с.',
  'entities.talents.mag_r11_rime_ambush.description': 'Дополнительные заряды «Ледяных пут»: {bonusCharges}.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Каждая потраченная десятая часть маны ускоряет восстановление защиты на {manaDefCdrPer10} с, до 10 с за каждые 30 с.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Лёд после огня или огонь после льда: вы наносите на 15 % больше урона 8 с, раз в 30 с.',
  'entities.specs.warlock.affliction.description': 'Судья обречённых: кормится их делами и оглашает приговор.',
  'entities.specs.warlock.affliction.mastery': 'Ваш периодический урон выше (до {dotDmgPct%}).',
  'entities.specs.warlock.demonology.description': 'Повелитель мёртвых, который платит за армию душами.',
  'entities.specs.warlock.demonology.mastery':
    'Ваши прислужники бьют сильнее (до {petDmgPct%}) и берут на себя до {petDmgSharePct%} ваших ран.',
  'entities.specs.warlock.destruction.description':
    'Поджигатель миров: копит погибель для стрел, которыми кончаются бои.',
  'entities.specs.warlock.destruction.mastery': 'Критические заклинания добавляют до {critDmgSpellPct%} своего урона.',
  'entities.talents.wlk_r5_bane.description':
    'Каждая вторая порча или «Поджог» делает следующую «Стрелу мглы» мгновенной.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'С «Ценой крови» вы бежите на {warlockBlacktideSpeedPct%} быстрее 4 с, раз в 12 с.',
  'entities.talents.wlk_r8_voidfeast.description':
    '«Кляп бездны» восстанавливается на {cooldownFlat} с быстрее и накладывает немоту на {duration} с.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    '«Ползучая гниль», «Порча мучений» и «Поджог» замедляют цель на 10 % каждая, до 30 %. Следующая обездвиживает её на 2 с.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    '«Цена крови» даёт на {dmgPct%} больше маны, а «Колодец душ» — щит на {warlockSoulwellWardPct%} здоровья каждому союзнику.',
  'entities.talents.wlk_r11_demon_armor.description':
    '«Кожа демона» снимает и {warlockFiendhideMagicDrPct%} урона магией.',
  'entities.talents.wlk_r14_amplify_curse.description': 'С «Ценой крови» вы колдуете на {value~} быстрее {duration} с.',
  'entities.talents.wlk_r14_ruin.description':
    'Простояв 1 с на месте, вы бьёте заклинаниями на {warlockAshenFocus%} сильнее, и урон их больше не задерживает.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Враг, умерший под вашей порчей раньше срока, возвращает долг: следующие одна или две бесплатны.',
  'entities.talents.wlk_r17_death_coil.description':
    '«Похищение жизни» забирает на {dmgPct%} больше, и с ним можно ходить.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Повторите ту же стрелу за 6 с, и она ударит ещё раз на 50 %, раз в 20 с.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Прерывание больше не сбивает ваше заклинание, раз в 20 с.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Каждая третья порча или «Поджог» поднимает бурю: вы колдуете на {value~} быстрее {duration} с.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Ваши стрелы бьют врагов под вашей порчей на {dmgPctVsDotted%} сильнее.',
  'entities.specs.druid.balance.description': 'Дитя луны: сеет лунный прилив и жнёт его светом.',
  'entities.specs.druid.balance.mastery':
    'Вы колдуете быстрее (до {spellHastePct%}), а заклинания бьют сильнее (до {spellDmgPct%}).',
  'entities.specs.druid.feral.description': 'Зверь среди зверей: стена медведем, нож кошкой.',
  'entities.specs.druid.feral.mastery': 'До {maxHpPct%} к здоровью, а когти бьют сильнее (до {meleeDmgPct%}).',
  'entities.specs.druid.restoration.description': 'Садовник живых: сажает лечение заранее и жнёт в нужный час.',
  'entities.specs.druid.restoration.mastery': 'Ваше периодическое лечение сильнее (до {hotHealPct%}).',
  'entities.talents.dru_r5_wildshift.description': 'Смена облика снимает обездвиживание и замедление.',
  'entities.talents.dru_r5_loping_stride.description': 'После смены облика вы бежите на 40 % быстрее 3 с, раз в 15 с.',
  'entities.talents.dru_r5_skylark.description':
    '«Стрелу терновника» можно применять на ходу, но она на {costPct%} дороже.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'После удара на {hpFrac%} здоровья следующее «Зелёное исцеление», «Дикий цвет» или «Хваткие корни» мгновенны, раз в {icd} с.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Облик медведя восполняет {amountPctMaxHp%} здоровья, раз в {icd} с.',
  'entities.talents.dru_r11_gripping_ambush.description':
    '«Хваткие корни» мгновенны, но восстанавливаются {cooldownFlat} с.',
  'entities.talents.dru_r11_concussive_economy.description':
    '«Тумак» бесплатен и восстанавливается на {cooldownFlat} с быстрее.',
  'entities.talents.dru_r11_briar_ambush.description': 'Шанс крита по обездвиженным врагам выше на {critVsRooted%}.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    '«Лунная плеть» и «Солнечное копьё» возвращают 6 % маны. Без лунного прилива каждая третья «Стрела терновника» или «Лунный ожог» даёт {amount} ед.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Каждый четвёртый удар медведем или кошкой восполняет {amountPctMaxHp%} здоровья.',
  'entities.talents.dru_r14_seedspread.description':
    'Отработав до конца, «Омоложение» лечит ещё на {amountPctMaxHp%}, а «Буйный цвет» сажает его на всех, кого лечит.',
  'entities.talents.dru_r20_natures_fury.description':
    'Лунокрылом вы даёте группе {moonwingPartyCritPct%} к шансу крита заклинаний. Зверем быстрее копите древнюю кровь. «Буйный цвет» копит зелень.',
  'entities.talents.dru_r20_wild_apex.description':
    'Приняв облик медведя, кошки или лунокрыла, вы наносите на {value%} больше урона {duration} с.',
  'entities.talents.dru_r20_quickening.description':
    'Каждая третья «Стрела терновника», «Копьё звездопада», «Зелёное исцеление» или «Дикий цвет» делает следующее из них мгновенным.',
};
