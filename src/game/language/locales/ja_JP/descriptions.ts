import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description': '次の一振りで{weaponDamage}+$dを与え、敵視を多く稼ぎます。',
  'entities.abilities.battle_shout.description': '30分間、グループの攻撃力が{value}%上がる雄叫び。',
  'entities.abilities.battle_stance.description': '安定した構え。怒りの獲得量が10%増えます。',
  'entities.abilities.overpower.description': '回避されない一撃で{weaponDamage}+$dを与えます。',
  'entities.abilities.overpower.specNote_arms': '{duration}秒以内の次の「深手の一撃」の威力+{value%}。2回まで累積。',
  'entities.abilities.charge.description': '敵に突進して{duration}秒間スタンさせ、怒りを9得ます。',
  'entities.abilities.hamstring.description':
    '足元を斬って{weaponDamage}+$dを与え、{duration}秒間、移動速度を{mult~}下げます。',
  'entities.abilities.taunt.description': '対象に自分を攻撃させます。',
  'entities.abilities.slam.description': '重い一振りで{weaponDamage}+$dを与えます。',
  'entities.abilities.measured_fury.description': 'アビリティの怒り消費が10%減ります。',
  'entities.abilities.seasoned_soldier.description':
    '両手武器の自動攻撃の威力が15%上がります。攻撃力による上乗せ分は含みません。',
  'entities.abilities.sudden_death.description':
    '攻撃時10%の確率で、10秒間「早すぎる墓」がコストなし、対象の体力制限なしになります。',
  'entities.abilities.mortal_strike.description':
    'むごい一撃で{weaponDamage}+$dを与えます。{duration}秒間、対象の受ける回復-{value%}。',
  'entities.abilities.enrage_passive.description': '激怒中、与えるダメージ+7%、攻撃速度+25%。',
  'entities.abilities.diabolical_twinstrike.description': '「双撃」が20%の確率でチャージを消費しません。',
  'entities.abilities.cleaving_blows.description': '「赤き収穫」で「双撃」のチャージが1回復します。',
  'entities.abilities.berserker_stance.description': '捨て身の構え。クリティカル率+3%、クリティカルの威力+3%。',
  'entities.abilities.bloodthirst.description':
    '飢えた一撃で{weaponDamage}+$dを与えます。体力を{pct%}回復し、怒りを{amount}得て、{chance%}の確率で激怒します。',
  'entities.abilities.thunder_clap.description':
    '大地を揺らし、{radius}ヤード以内の敵に$dダメージ。{duration}秒間、攻撃間隔が{mult~}延びます。',
  'entities.abilities.sunder_armor.description':
    '30秒間、対象の防御力を$d%削り、敵視を大きく稼ぎます。{maxStacks}回まで累積。',
  'entities.abilities.shield_slam.description': '盾を叩きつけて$dダメージ。怒りを{amount}得ます。',
  'entities.abilities.defensive_stance.description': '慎重な構え。敵視+30%、与えるダメージと受けるダメージ-{value~}。',
  'entities.abilities.bloodrage.description': '体力の{pct%}を払って、怒りを{amount}得ます。',
  'entities.abilities.stormthrow.description': '武器を投げて$dダメージ。',
  'entities.abilities.raging_gale.description':
    '2回斬りつけ、それぞれ{weaponDamage}+$dを与えます。怒りを{amount}得ます。',
  'entities.abilities.revenge.description':
    '前方{radius}ヤード以内の敵に$dダメージ。回避、受け流し、ブロックの後はコストなしになることがあります。',
  'entities.abilities.raised_guard.description': '{duration}秒間、受ける物理ダメージ-{value%}。',
  'entities.abilities.pummel.description': '対象の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.deep_wounds.description': 'クリティカル時、与えたダメージの20%を6秒かけて出血で与えます。',
  'entities.abilities.whirlwind.description': '{radius}ヤード以内のすべての敵に$dダメージ。',
  'entities.abilities.red_harvest.description':
    '荒々しい3連撃で、それぞれ{weaponDamage}+$dを与えます。{duration}秒間、激怒します。',
  'entities.abilities.furious_mending.description': '{duration}秒かけて体力を{pct%}回復します。',
  'entities.abilities.last_stand.description': '{duration}秒間、体力+{value}%。',
  'entities.abilities.berserker_rage.description': '恐怖とスタンを振り払い、{duration}秒間、激怒します。',
  'entities.abilities.execute.description': '傷ついた敵にとどめの$dダメージ。',
  'entities.abilities.execute.specNote_fury': '怒りを{amount}得ます。',
  'entities.abilities.breachmaker.description':
    '守りをこじ開けて{weaponDamage}+$dを与えます。{duration}秒間、対象が自分から受けるダメージ+{value%}。',
  'entities.abilities.demoralizing_shout.description':
    '{duration}秒間、{radius}ヤード以内の敵が与えるダメージ-{pct%}。',
  'entities.abilities.defiant_bellow.description': '{radius}ヤード以内のすべての敵に自分を攻撃させます。',
  'entities.abilities.heroic_leap.description': '指定地点に跳び、そこにいる敵に$dダメージ。',
  'entities.abilities.razor_howl.description':
    '刃のような咆哮で{radius}ヤード以内の敵に$dダメージ。移動速度も下げます。',
  'entities.abilities.cleave.description': '前方{radius}ヤード以内の敵を斬り、$dダメージ。',
  'entities.abilities.iron_resolve.description':
    '怒りを20～40消費し、1につき{mult}ダメージを吸収する盾を{duration}秒間張ります。',
  'entities.abilities.faultline.description': '前方の地面を割り、$dダメージと{stunSec}秒のスタン。',
  'entities.abilities.intimidating_shout.description': '{radius}ヤード以内の敵が{duration}秒間逃げ惑います。',
  'entities.abilities.emboldening_roar.description':
    '{duration}秒以内の次の攻撃{charges}回がクリティカルに。{radius}ヤード以内の味方も次の1回がクリティカルになります。',
  'entities.abilities.shield_wall.description': '{duration}秒間、受けるダメージ-{value%}。',
  'entities.abilities.reckless_vow.description': '{duration}秒間、与えるダメージ+{value%}、受けるダメージ+{value:2%}。',
  'entities.abilities.red_banner.description':
    '軍旗を立て、{duration}秒間、{radius}ヤード以内の味方の与えるダメージ+{allyBuffPct%}。',
  'entities.abilities.sweeping_strikes.description': '{duration}秒間、攻撃がもう1体の敵にも当たります。',
  'entities.abilities.rallying_cry.description': '{duration}秒間、グループの体力+{pct%}。',
  'entities.abilities.intervene.description':
    '味方のもとへ駆けつけ、{duration}秒間、$dダメージを吸収する盾を与えます。',
  'entities.abilities.die_by_sword.description': '{duration}秒間、受けるダメージ-{value%}、回避率+{value:2%}。',
  'entities.abilities.victory_rush.description':
    '敵を倒した後に使えます。{weaponDamage}+$dを与え、体力を{pct%}回復します。',
  'entities.abilities.piercing_howl.description': '{duration}秒間、{radius}ヤード以内の敵の移動速度-{mult~}。',
  'entities.abilities.storm_bolt.description': '武器を投げつけ、$dダメージと{duration}秒のスタン。',
  'entities.abilities.recklessness.description': '{duration}秒間、怒りの獲得量+{value%}、クリティカル率+{value:2%}。',
  'entities.abilities.avatar.description':
    'ボスによるものを除くすべての束縛を振りほどき、{duration}秒間、与えるダメージ+{value%}。',
  'entities.abilities.bladestorm.description': '{duration}秒間、{radius}ヤード以内のすべての敵に毎秒$dダメージ。',
  'entities.abilities.sanguine_aura.description':
    '{duration}秒間、自分と近接の味方の攻撃速度とダメージ+{attackSpeedMult~}。',
  'entities.abilities.seal_of_righteousness.description': '現在は習得できません。',
  'entities.abilities.devotion_aura.description': '現在は習得できません。',
  'entities.abilities.blessing_of_might.description': '現在は習得できません。',
  'entities.abilities.crusader_strike.description': '現在は習得できません。',
  'entities.abilities.exorcism.description': '現在は習得できません。',
  'entities.abilities.rebuke.description': '現在は習得できません。',
  'entities.abilities.holy_taunt.description': '現在は習得できません。',
  'entities.abilities.holy_shock.description': '現在は習得できません。',
  'entities.abilities.flash_of_light.description': '現在は習得できません。',
  'entities.abilities.sacred_bulwark.description': '現在は習得できません。',
  'entities.abilities.holy_light.description': '味方の体力を$d回復します。',
  'entities.abilities.divine_ascension.description':
    '献身を20消費し、最長45秒間、昇華します。印のついたアビリティは昇華チャージを使い、追加効果を発揮します。',
  'entities.abilities.divine_ascension.specNote_none':
    '専門化を選ぶまでは、武器の一撃が献身をため、チャージを使って神聖ダメージを加えます。',
  'entities.abilities.hammer_of_justice.description': '対象を{duration}秒間スタンさせます。',
  'entities.abilities.hammer_of_grace.description':
    '光の戦鎚を投げ、$dの神聖ダメージ。マナを{restoreMana}、体力をダメージの{selfHealDamageFrac%}回復します。',
  'entities.abilities.devotion_ward.description':
    'グループの受けるダメージ-{value%}。倒れるか、別のオーラを選ぶまで続きます。',
  'entities.abilities.solar_step.description': '鈍足を振り払い、{duration}秒間、移動速度+{value~}。',
  'entities.abilities.dawn_devotion.description': '30分間、グループの攻撃力+$b。',
  'entities.abilities.sacred_form.description':
    '回復量+{value%}、クリティカル率+{value2%}、敵視-{value3%}。もう一度使うと解除します。',
  'entities.abilities.vowkeeper_strike.description': '誓いの一撃で{weaponDamage}+$dを与えます。献身を1得ます。',
  'entities.abilities.righteous_fury.description': '敵視が30%増えます。',
  'entities.abilities.consecration.description':
    '{duration}秒間、{radius}ヤード以内の地面を清め、上にいる敵に毎秒$dの神聖ダメージ。最初の命中で献身を1得ます。',
  'entities.abilities.recall_the_fallen.description': '倒れたグループの仲間を、体力とマナ{hpFrac%}で蘇生します。',
  'entities.abilities.divine_protection.description': '{duration}秒間、体力の{pct%}分の盾を張ります。',
  'entities.abilities.sacred_challenge.description': '対象に自分を攻撃させます。',
  'entities.abilities.retribution_aura.description':
    'グループに近接攻撃した敵は$bの神聖ダメージを受け、グループの攻撃にも同じだけ上乗せされます。倒れるか、別のオーラを選ぶまで続きます。',
  'entities.abilities.bastion_rite.description': '{duration}秒間、受けるダメージ-{value%}、防御力+{value%}。',
  'entities.abilities.grace_devotion.description':
    '30分間、グループは5秒ごとにマナを$b回復し、呪文のコストが{value2%}減ります。',
  'entities.abilities.lay_on_hands.description': '味方の体力を、自分の最大体力の$d%分回復します。',
  'entities.abilities.mercy_lance.description': '味方の体力を$d回復するか、敵を貫いて{secondAmount}の神聖ダメージ。',
  'entities.abilities.final_edict.description': '鋼の判決で{weaponDamage}+$dを与えます。献身を1得ます。',
  'entities.abilities.solar_invocation.description':
    '太陽を呼び、味方の体力を$d回復するか、敵に{secondAmount}の神聖ダメージ。',
  'entities.abilities.faithforged_guard.description':
    '{duration}秒間、次に受ける一撃を$bまで打ち消し、神聖ダメージとして返します。',
  'entities.abilities.radiant_devotion.description': '30分間、グループの魔力+$b。',
  'entities.abilities.life_covenant.description':
    '{duration}秒間、味方が次に致命傷を受けると、体力{value%}で踏みとどまります。',
  'entities.abilities.sunward_disc.description':
    '盾を投げて$dの神聖ダメージ。さらに{jumps}体の敵に跳ね、それぞれ{secondAmount}ダメージ。',
  'entities.abilities.hushbrand.description': '対象の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.bastion_sweep.description': '盾で前方{radius}ヤード以内の敵を薙ぎ払い、$dの神聖ダメージ。',
  'entities.abilities.guardian_covenant.description': '{duration}秒間、自分と味方1人の受けるダメージ-{value%}。',
  'entities.abilities.dawnfall.description': '{radius}ヤード以内の敵に光が降り、$dダメージ。献身を1得ます。',
  'entities.abilities.dawns_embrace.description': '大いなる祈りで、味方の体力を$d回復します。',
  'entities.abilities.holy_shield.description':
    '{duration}秒間、ブロック率+{value%}、体力の$d%分の盾を張ります。近くの敵が自分に向かってきます。',
  'entities.abilities.valkyrs_calling.description':
    '無敵のまま敵のもとへ飛び、着地で{radius}ヤード以内の敵に$dの神聖ダメージ。',
  'entities.abilities.avenging_wrath.description':
    '献身を{amount}得ます。{duration}秒間、与えるダメージと回復量+{value%}。',
  'entities.abilities.radiant_chorus.description': '{radius}ヤード以内のグループの体力を$d回復します。',
  'entities.abilities.oath_chain.description': '敵を引き寄せ、{slowDuration}秒間、移動速度を{slowMult~}下げます。',
  'entities.abilities.hammer_of_wrath.description':
    '傷ついた敵に戦鎚を投げ、$dの神聖ダメージ。「神への昇華」か「復讐の怒り」の間は、どの敵にも使えます。',
  'entities.abilities.beacon_of_light.description':
    '味方に印をつけます。ほかの味方への回復の一部が、その味方にも届きます。',
  'entities.abilities.sun_gods_verdict.description':
    '{duration}秒間、敵に印をつけます。3回目の「最終勅令」か「暁の降臨」で判決が下ります。最終勅令は{singleTargetMin}～{singleTargetMax}ダメージ、暁の降臨は{areaRadius}ヤード以内に{areaMin}～{areaMax}ダメージと{stunDuration}秒のスタン。',
  'entities.abilities.aegis_first_dawn.description':
    '{duration}秒間、{radius}ヤードの光の天蓋を保ちます。中の味方は受けるダメージ-{damageReduction%}、毎秒{tickMin}～{tickMax}回復。最後まで保つとさらに$d回復し、{speedDuration}秒間、移動速度+{speedMult~}。',
  'entities.abilities.veilbound_march.description':
    '{duration}秒間、霊体になります。移動速度+{speedMult~}、防御力+{armorPct}%、何にも足止めされません。通り抜けた敵は印がついて燃え、行進が終わると爆発を受けます。',
  'entities.abilities.aura_mastery.description': '{duration}秒間、献身のオーラの効果が2倍になります。',
  'entities.abilities.mend_pet.description': '現在は習得できません。',
  'entities.abilities.wyvern_sting.description': '現在は習得できません。',
  'entities.abilities.raptor_strike.description':
    '素早く斬って{weaponDamage}+$dを与えます。命中すると集中を15回復します。',
  'entities.abilities.raptor_strike.specNote_survival': '「狩りの勢い」もたまります。',
  'entities.abilities.trueshot_aura.description': '30分間、グループの攻撃力+$b。',
  'entities.abilities.aspect_of_the_hawk.description': '鷹の鋭さをまとい、攻撃力+$b。装いは1つだけ。',
  'entities.abilities.serpent_sting.description': '毒の棘を刺し、{duration}秒かけて$oダメージ。',
  'entities.abilities.trailbreak.description': '後方に{distance}ヤード跳びます。',
  'entities.abilities.arcane_shot.description': '矢を放ち、$dの秘術ダメージ。',
  'entities.abilities.aspect_of_the_monkey.description': 'テンの素早さをまとい、回避率+{value%}。装いは1つだけ。',
  'entities.abilities.aspect_of_the_cheetah.description': '駿馬の脚をまとい、移動速度+{value~}。装いは1つだけ。',
  'entities.abilities.pack_command.description':
    '獣が対象に$dダメージ。命中すると集中を{focus}回復し、「群れの獰猛」がたまります。1つごとに獣の威力+10%、3つで「野獣解放」に変化します。',
  'entities.abilities.measured_shot.description': '落ち着いた一矢で$dダメージ。集中を{amount}得ます。',
  'entities.abilities.hunting_momentum.description':
    '「はらわた裂き」で8秒間「勢い」が3までたまります。3で次の武器攻撃が強くなります。',
  'entities.abilities.fieldcraft_reentry.description':
    '「獣道抜け」の後、12秒以内の次の攻撃が「勢い」を消費し、ダメージが増えます。',
  'entities.abilities.bloodhook.description': '敵に鉤をかけて飛び込みます。{bleedDuration}秒かけて$dの出血ダメージ。',
  'entities.abilities.wildheart.description': '{duration}秒かけて体力を{pct%}回復します。',
  'entities.abilities.concussive_shot.description': '{duration}秒間、対象の移動速度-{mult~}。',
  'entities.abilities.shellskin.description': '{duration}秒間、受けるダメージ-{value%}。その間は攻撃できません。',
  'entities.abilities.counter_shot.description': '対象の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.tame_beast.description': '自分のレベル以下の獣を手なずけます。エリートは不可。相棒は1体だけ。',
  'entities.abilities.dismiss_pet.description': '相棒を野に帰します。',
  'entities.abilities.revive_pet.description': '{duration}秒かけて相棒の体力を$o回復するか、体力35%で呼び戻します。',
  'entities.abilities.wing_clip.description':
    '斬って{weaponDamage}+$dを与え、{duration}秒間、移動速度を{mult~}下げます。',
  'entities.abilities.bestial_wrath.description':
    '{duration}秒間、与えるダメージが獣は+{value%}、自分は+{value:2%}。その間の「野獣解放」の威力+50%。',
  'entities.abilities.cold_focus.description': '集中を{amount}得ます。次の射撃3回は消費が半分、威力+20%。',
  'entities.abilities.mongoose_bite.description': '傷口をえぐり、{weaponDamage}+$dを与えます。',
  'entities.abilities.volley.description':
    '{duration}秒間、指定地点に矢が降り、{radius}ヤード以内の敵に毎秒2回$dダメージ。',
  'entities.abilities.frostjaw_trap.description':
    '対象の下か足元に罠を仕掛けます。最初の敵を{rootDuration}秒間移動不能にし、{radius}ヤード以内の敵の移動速度を{slowDuration}秒間{slowMult~}下げます。',
  'entities.abilities.aimed_shot.description': 'じっくり引き絞った必殺の一矢で$dダメージ。',
  'entities.abilities.shrapnel_charge.description':
    '対象で爆発し、$dダメージ。{radius}ヤード以内の敵に{splashMin}～{splashMax}ダメージと、{spreadDuration}秒で{spreadTotal}の出血。',
  'entities.abilities.rapid_fire.description':
    '{duration}秒間に{ticks}本の矢を放ち、それぞれ$dダメージ。動きながら射てます。',
  'entities.abilities.stampede.description':
    '{beasts}頭の野獣が{duration}秒間狩りに加わり、それぞれ{attackInterval}秒ごとに$dダメージ。去った後は「群れの号令」のたび、早く呼び戻せることがあります。',
  'entities.abilities.bloodtrail_assault.description':
    '{duration}秒間、鉤が周囲の敵にもかかり、噛みつくたびに獣も加わります。',
  'entities.abilities.unleash_beast.description':
    '「群れの獰猛」を消費し、獣が$dダメージ。{radius}ヤード以内の敵にも{secondAmount}ダメージ（対象以外は+{secondaryClapMult~}）。獣は{frenzyDuration}秒間狂乱し、威力+25%、攻撃速度+35%。「禍つ矢」も対象の隣の敵2体に当たります。',
  'entities.abilities.startle_shot.description': '対象を{duration}秒間立ちすくませます。ダメージで解けます。',
  'entities.abilities.deterrence.description': '{duration}秒間、回避率+{value%}。',
  'entities.abilities.multi_shot.description': '矢を広げて放ち、指定地点から{radius}ヤード以内の敵に$dダメージ。',
  'entities.abilities.frost_trap.description': '足元に罠を仕掛け、最初に触れた敵を{duration}秒間凍らせます。',
  'entities.abilities.aspect_of_the_wild.description':
    '5分間、{radius}ヤード以内の味方の攻撃力+{amount}、攻撃速度+{mult~}。',
  'entities.abilities.pack_rally.description':
    '「駿馬の装い」をまとい、{radius}ヤード以内の味方を鼓舞します。{duration:2}秒間、移動速度+{value~}、攻撃と詠唱の速度+10%。',
  'entities.abilities.sinister_strike.description': '素早く斬って{weaponDamage}+$dを与えます。コンボポイント+1。',
  'entities.abilities.sinister_strike.specNote_combat': '「限界」の間、「大振りの拳」に変化します。',
  'entities.abilities.sinister_strike.specNote_assassination': '「毒の儀式」が1つたまります。',
  'entities.abilities.eviscerate.description': 'とどめの一撃で$dダメージ。',
  'entities.abilities.eviscerate.specNote_combat':
    'コンボポイント4以上で使うと、8秒間「限界」に入ります。その間は「消灯」に変化します。',
  'entities.abilities.eviscerate.specNote_assassination': '「毒の儀式」が6つたまると、「毒裂き」に変化します。',
  'entities.abilities.garrote.description':
    '針金で喉を絞め、$dダメージ、さらに{duration}秒かけて$oダメージ。コンボポイント+1。',
  'entities.abilities.garrote.specNote_subtlety': 'ステルス中に使うと、「宵闇」がたまります。',
  'entities.abilities.stealth.description':
    '影に溶け込みます。移動速度-{value~}。攻撃するかダメージを受けると見つかります。もう一度使うと解除します。',
  'entities.abilities.stealth.specNote_subtlety':
    'ステルスからの攻撃で「宵闇」がたまります。3つたまると、次の1回は消費なしで、ステルスでなくても使えます。',
  'entities.abilities.backstab.description': '背後から刺して{weaponDamage}+$dを与えます。コンボポイント+1。',
  'entities.abilities.backstab.specNote_assassination': '「毒の儀式」が1つたまります。',
  'entities.abilities.ambush.description': '背後から襲って{weaponDamage}+$dを与えます。コンボポイント+1。',
  'entities.abilities.ambush.specNote_subtlety':
    'ステルス中に使うと、「宵闇」がたまります。「宵闇」が3つあれば、どの方向からでも使えます。',
  'entities.abilities.gouge.description':
    '目を突いて$dダメージ。痛みで{duration}秒間行動不能にします。コンボポイント+1。ダメージで解けます。',
  'entities.abilities.kick.description': '対象の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.evasion.description': '{duration}秒間、回避率+{value%}。',
  'entities.abilities.kidney_shot.description':
    'とどめ技。{base}秒、さらにコンボポイントごとに{perCombo}秒スタンさせます。',
  'entities.abilities.cheap_shot.description': 'ステルス中に使用。{duration}秒間スタンさせます。コンボポイント+2。',
  'entities.abilities.cheap_shot.specNote_subtlety': 'ステルス中に使うと、「宵闇」がたまります。',
  'entities.abilities.slice_and_dice.description':
    'とどめ技。{basedur}秒、さらにコンボポイントごとに{perCombo}秒、攻撃速度+{mult~}。',
  'entities.abilities.sprint.description': '{duration}秒間、移動速度+{value~}。',
  'entities.abilities.sap.description': '油断した敵を{duration}秒間昏倒させます。ダメージで目を覚まします。',
  'entities.abilities.crippling_poison.description':
    '30分間、武器に毒を塗ります。命中時、8秒間移動速度を40%下げることがあります。',
  'entities.abilities.venom_dart.description': '毒のダーツで$dダメージ。コンボポイント+1。',
  'entities.abilities.venom_dart.specNote_assassination': '「毒の儀式」が1つたまります。',
  'entities.abilities.expose_armor.description':
    'とどめ技。30秒間、コンボポイントごとに対象の防御力を2%、最大$d%削ります。',
  'entities.abilities.rupture.description':
    'とどめの傷。{baseDuration}秒、さらにコンボポイントごとに{perComboDuration}秒出血します。5ポイントで$oダメージ。',
  'entities.abilities.instant_poison.description': '30分間、武器に毒を塗り、命中ごとに$dダメージを追加します。',
  'entities.abilities.deadly_poison.description':
    '30分間、武器にもっとひどい毒を塗り、命中ごとに$dダメージを追加します。',
  'entities.abilities.vanish.description': '最長{duration}秒間、姿を消してステルスに入ります。戦闘中でも使えます。',
  'entities.abilities.adrenaline_rush.description': '{duration}秒間、エネルギーの回復が2倍になります。',
  'entities.abilities.blind.description': '対象を{duration}秒間盲目にします。ダメージで解けます。',
  'entities.abilities.cold_blood.description': '{duration}秒以内の次の攻撃がクリティカルになります。',
  'entities.abilities.blade_flurry.description': '{duration}秒間、攻撃速度+{value~}、攻撃がもう1体の敵にも当たります。',
  'entities.abilities.hemorrhage.description':
    '斬って{weaponDamage}+$dを与えます。コンボポイント+1。{duration}秒間、対象の出血ダメージ+{value%}。',
  'entities.abilities.smoke_screen.description': '{duration}秒間、回避率+{value%}。近くの敵の移動速度-{mult~}。',
  'entities.abilities.flurry_of_knives.description': 'ナイフを放ち、{radius}ヤード以内の敵に$dダメージ。',
  'entities.abilities.veilstrike.description':
    '{weaponDamage}+$dを与えます。コンボポイント+1。{duration}秒間、与えるダメージ+{value%}。',
  'entities.abilities.ghostly_strike.description':
    '{weaponDamage}+$dを与えます。コンボポイント+1。{duration}秒間、回避率+{value%}。',
  'entities.abilities.cloak_of_shadows.description': '有害な魔法を振り払い、{duration}秒間、受けるダメージ-{value%}。',
  'entities.abilities.shadowstep.description': '影を渡り、敵の背後に回ります。',
  'entities.abilities.body_blow.description':
    '重い拳で{weaponDamage}+$dを与えます。コンボポイント+2、「限界」がたまります。',
  'entities.abilities.knockout_blow.description':
    '「限界」を使い切るとどめの一撃で$dダメージ。たまった「限界」1つごとに威力+25%。エネルギーを{amount}回復します。',
  'entities.abilities.thieves_chorus.description':
    '{duration}秒間、{radius}ヤード以内のグループの攻撃と詠唱の速度+{mult~}。息が切れるので、しばらく同種の効果は受けられません。',
  'entities.abilities.preparation.description': '「韋駄天」「幽霊の足運び」「煙隠れ」がすぐ使えるようになります。',
  'entities.abilities.venomrend.description':
    '「毒の儀式」を消費するとどめの一撃で$dダメージ。対象の出血が一気に噴き出し、新たな傷が{duration}秒かけて$oダメージ。エネルギーを{amount}回復します。',
  'entities.abilities.smite.description': '灼けつく聖句で$dの神聖ダメージ。',
  'entities.abilities.lesser_heal.description': '味方の体力を$d回復します。',
  'entities.abilities.power_word_fortitude.description': '30分間、グループの耐久+{value}%。',
  'entities.abilities.holy_nova.description':
    '{radius}ヤード以内のグループの体力を$d回復し、敵に{secondAmount}の神聖ダメージ。',
  'entities.abilities.shadow_word_pain.description': '対象を朽ちさせる挽歌。{duration}秒かけて$oの闇ダメージ。',
  'entities.abilities.veilstep.description': '帳を抜け、前方に{distance}ヤード移動します。',
  'entities.abilities.mind_blast.description': '精神を砕き、$dの闇ダメージ。',
  'entities.abilities.power_word_shield.description': '{duration}秒間、味方に$dダメージを吸収する盾を張ります。',
  'entities.abilities.renew.description': '{duration}秒かけて味方の体力を$o回復します。',
  'entities.abilities.psychic_scream.description':
    '{radius}ヤード以内の敵が{duration}秒間逃げ惑います。ダメージで解けることがあります。',
  'entities.abilities.scouring_mercy.description':
    '敵に$dの神聖ダメージを与えるか、味方の体力を{secondAmount}回復します。「教義」で結ばれた味方は、ダメージの30%回復します。',
  'entities.abilities.prayer_of_healing.description': '{radius}ヤード以内のグループの体力を$d回復します。',
  'entities.abilities.seraphic_vigil.description':
    '{duration}秒間、味方を見守ります。攻撃で体力が35%を下回ると$b回復します。',
  'entities.abilities.summon_tithefiend.description':
    '「闇の取り立て」をすべて消費し、6～15秒間、取り立て魔を呼びます。2秒ごとに20～24+魔力の15%の闇ダメージ。多く消費するほど強くなります。',
  'entities.abilities.shadowform.description':
    '与える闇ダメージ+{value%}、受けるダメージ-{value2%}。回復を使うと解けます。',
  'entities.abilities.power_infusion.description': '{duration}秒間、味方の詠唱速度+{value~}。',
  'entities.abilities.heal.description': '味方の体力を$d回復します。',
  'entities.abilities.mind_flay.description': '{duration}秒間、対象の精神をむしばみ、毎秒$dの闇ダメージ。',
  'entities.abilities.martyrs_aegis.description': '{duration}秒間、味方の受けるダメージ-{value%}。',
  'entities.abilities.choir_of_deliverance.description':
    '{duration}秒間歌い、{radius}ヤード以内のグループの体力を2秒ごとに$d回復します。',
  'entities.abilities.flash_heal.description': '味方の体力を素早く$d回復します。',
  'entities.abilities.silence.description': '対象を{duration}秒間沈黙させます。',
  'entities.abilities.mind_sear.description':
    '{duration}秒間、指定地点から{radius}ヤード以内の敵の精神を焼き、毎秒$dの闇ダメージ。',
  'entities.abilities.inner_focus.description': '{duration}秒以内の次の呪文がコストなしになり、妨害されません。',
  'entities.abilities.desperate_prayer.description': '体力の{pct%}を即座に回復します。',
  'entities.abilities.frostbrand_weapon.description': '現在は習得できません。',
  'entities.abilities.lightning_bolt.description': '弧を描く稲妻を放ち、$dの自然ダメージ。',
  'entities.abilities.lightning_bolt.specNote_elemental': '命中すると「雷」が1つたまります。',
  'entities.abilities.healing_wave.description': '味方の体力を$d回復します。',
  'entities.abilities.rockbiter_weapon.description': '30分間、武器に石を宿し、命中ごとに$dダメージを追加します。',
  'entities.abilities.lightning_shield.description':
    '10分間、{charges}個の火花が周りを巡ります。攻撃してきた敵に1個ずつ当たり、$bの自然ダメージ。',
  'entities.abilities.earth_shock.description': '対象に衝撃を与えて$dダメージ。詠唱を止め、{lockout}秒間封じます。',
  'entities.abilities.thunder_reservoir.description':
    '「雷弧」と「天の枝」で「雷」が5までたまり、「大地の衝撃」と「目覚める断層」で解き放ちます。「雷弧」は25%の確率で10秒間「天の枝」を呼び覚まします。即時発動、コスト半分になり、「雷」が3たまります。',
  'entities.abilities.flametongue_weapon.description': '30分間、武器が燃えます。命中ごとに$dの炎ダメージ、魔力+$b。',
  'entities.abilities.elemental_mastery.description':
    '12秒以内の次の「雷弧」か「天の枝」が即時発動になり、次の「雷」の解放が強くなります。',
  'entities.abilities.galeheart_weapon.description':
    '30分間、武器に疾風を宿します。命中が「戦霊の律動」を刻み、風が攻撃を繰り返します。',
  'entities.abilities.warspirit_cadence.description':
    '武器の命中3回ごとに「嵐の詠唱」を得ます。次の雷か癒しが即時発動、コスト半分になります。',
  'entities.abilities.stormstrike.description': '雷鳴の一撃で{weaponDamage}+$dを与えます。',
  'entities.abilities.lifespring_weapon.description':
    '30分間、武器に泉を宿します。回復の一部が「癒しの流れ」として味方にたまります。',
  'entities.abilities.tidecall.description': '波が味方の体力を即座に$d回復します。',
  'entities.abilities.flame_shock.description': '対象を焼いて$dダメージ、さらに{duration}秒かけて$oダメージ。',
  'entities.abilities.ghost_wolf.description': '幽霊の狼になり、移動速度+{value~}。攻撃すると解けます。',
  'entities.abilities.frost_shock.description': '対象を凍えさせて$dダメージ。{duration}秒間、移動速度-{mult~}。',
  'entities.abilities.chain_heal.description':
    '味方の体力を$d回復し、さらに{jumps}人に跳びます。跳ぶたびに回復量は{falloff%}になります。',
  'entities.abilities.unleash_weapon.description':
    '武器の精霊を解き放ちます。火刻は敵を焼いて「雷」を2ため、風刻は攻撃して自分を加速し、石刻は攻撃と挑発をして自分を守り、命泉は味方の「癒しの流れ」を一気に放ちます。',
  'entities.abilities.chain_lightning.description': '稲妻が対象とさらに{jumps}体の敵を打ち、それぞれ$dの自然ダメージ。',
  'entities.abilities.stormsurge.description':
    '「嵐の詠唱」を使うと、25%の確率で「祖霊の一撃」がすぐ使えるようになります。',
  'entities.abilities.earthquake.description':
    '{duration}秒間、指定地点から{radius}ヤード以内の地面が波打ち、{interval}秒ごとに$dの自然ダメージ。「雷」が5あれば消費し、威力が2倍になります。',
  'entities.abilities.bloodlust.description':
    '{duration}秒間、{radius}ヤード以内のグループの攻撃と詠唱の速度+{mult~}。その後10分間、同種の効果は受けられません。',
  'entities.abilities.elemental_trance.description':
    '{duration}秒間、受けるダメージ-{value%}。与えたダメージの20%がマナとして戻ります。',
  'entities.abilities.ancestor_return.description':
    '40ヤード以内の倒れたグループの仲間全員を、体力とマナ{hpFrac%}で蘇生します。',
  'entities.abilities.stoneward.description':
    '60秒間、味方を守ります。次に受ける攻撃6回ごとに体力が5%回復します。3秒に1回まで。',
  'entities.abilities.earthbind.description':
    '指定地点から{radius}ヤード以内の敵を{duration}秒間移動不能にし、その後6秒間、移動速度を40%下げます。',
  'entities.abilities.healing_stream.description': '湧き水が{duration}秒かけて味方の体力を$o回復します。',
  'entities.abilities.primal_exaltation.description':
    '12秒間、精霊がはるかによく応えます。「雷」「律動」「癒しの流れ」が早くたまります。',
  'entities.abilities.fireball.description': '火の粉の塊を投げて$dの炎ダメージ、さらに{duration}秒かけて$oダメージ。',
  'entities.abilities.frost_armor.description': '30分間、霜をまとい、防御力+$b。',
  'entities.abilities.arcane_intellect.description': '30分間、グループの知力+{value}%。',
  'entities.abilities.frostbolt.description': '霜の槍で$dの霜ダメージ。{duration}秒間、移動速度-{mult~}。',
  'entities.abilities.conjure_water.description':
    '何もない所から水を2本取り出します。ランクが上がると良い水になります。',
  'entities.abilities.conjure_food.description':
    '何もない所からパンを2個取り出します。ランクが上がると良いパンになります。',
  'entities.abilities.frost_nova.description':
    '氷がはじけ、{radius}ヤード以内の敵に$dの霜ダメージ。{duration}秒間、移動不能にします。ダメージで解けることがあります。',
  'entities.abilities.arcane_missiles.description':
    '{duration}秒間、毎秒矢を放ち、それぞれ$dの秘術ダメージ。秘術チャージを消費して威力を上げます。',
  'entities.abilities.temporal_barrier.description': '{duration}秒間、味方に$dダメージを吸収する盾を張ります。',
  'entities.abilities.arcane_surge.description':
    '$dの秘術ダメージ。秘術チャージが4までたまります。1つごとに次の「エーテルの奔流」が強く、速く、ずっと高くつきます。',
  'entities.abilities.temporal_mend.description': '傷の時を巻き戻し、味方の体力を$d回復します。',
  'entities.abilities.fire_blast.description': '対象に火の粉が即座に降り、$dの炎ダメージ。詠唱中でも使えます。',
  'entities.abilities.pyroblast.description': '巨大な炎の槍で$dの炎ダメージ、さらに{duration}秒かけて$oダメージ。',
  'entities.abilities.hot_streak.description':
    '炎のクリティカルが2回続くと、次の「業火の槍」か「炎の柱」が即時発動、コストなしになります。',
  'entities.abilities.blazing_barrier.description': '{duration}秒間、$dダメージを吸収し、攻撃してきた敵に$bダメージ。',
  'entities.abilities.ice_lance.description': '氷の破片で$dダメージ。凍結した対象には3倍。',
  'entities.abilities.fingers_of_frost.description':
    '「霜の槍」が15%の確率で、次の「氷の槍」の対象を凍結扱いにします。2回分までためられます。',
  'entities.abilities.brain_freeze.description':
    '「霜の槍」が20%の確率で、次の「冬の鞭」を即時発動、コストなしにします。',
  'entities.abilities.ice_barrier.description': '{duration}秒間、霜の帳が$dダメージを吸収します。',
  'entities.abilities.blink.description': '前方に{distance}ヤード瞬間移動し、移動不能を解きます。',
  'entities.abilities.polymorph.description':
    '獣か人型を{duration}秒間羊に変えます。体力はすぐ回復し、ダメージで解けます。',
  'entities.abilities.arcane_explosion.description': '{radius}ヤード以内の敵に$dダメージ。',
  'entities.abilities.temporal_echo.description':
    '味方の体力を$d回復します。{duration}秒間、与えた秘術ダメージの一部でも回復します。',
  'entities.abilities.collective_reversal.description':
    '40ヤード以内の倒れたグループの仲間全員の死を巻き戻し、体力とマナ{hpFrac%}で蘇生します。',
  'entities.abilities.flurry.description':
    '氷の鞭を3回振るい、それぞれ$dの霜ダメージ。次の呪文2回は対象を凍結扱いにします。',
  'entities.abilities.counterspell.description': '対象の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.presence_of_mind.description': '{duration}秒以内の次の呪文が即時発動になります。',
  'entities.abilities.summon_water_elemental.description': '水精霊がそばで戦います。',
  'entities.abilities.perfect_moment.description':
    '秘術チャージを即座に4得ます。10秒間、「エーテルの矢」で消費しません。',
  'entities.abilities.scorch.description':
    '対象を焼いて$dの炎ダメージ。{duration}秒間、移動速度+{value~}。動きながら唱えられます。',
  'entities.abilities.combustion.description': '{duration}秒間、炎の呪文のクリティカル率+{value%}。',
  'entities.abilities.ignition.description': '炎のクリティカル時、与えたダメージの30%を6秒かけて燃焼で与えます。',
  'entities.abilities.cauterize.description':
    '致命的な一撃を受けても死なず、体力30%で踏みとどまり、6秒間炎に焼かれます。5分後に再び命を救えるようになります。',
  'entities.abilities.blizzard.description':
    '{duration}秒間、指定地点から{radius}ヤード以内に氷が降り、毎秒$dの霜ダメージ、移動速度-{slowMult~}。命中ごとに「凍てつく宝珠」のクールダウンが縮みます。',
  'entities.abilities.shatter.description': '凍結した対象への呪文のクリティカル率+30%。',
  'entities.abilities.fireball_form.description':
    '漂う熾火になり、移動速度+{value~}。攻撃も詠唱もできません。もう一度使うと元に戻ります。',
  'entities.abilities.evocation.description': '{duration}秒間集中し、毎秒マナを{amount}回復します。',
  'entities.abilities.temporal_cascade.description':
    '味方と{radius}ヤード以内の近い仲間、合わせて{maxTargets}人の体力を$d回復します。{duration}秒間、与えた秘術ダメージの一部でも回復します。',
  'entities.abilities.flamestrike.description': '火柱が指定地点から{radius}ヤード以内の敵を襲い、$dの炎ダメージ。',
  'entities.abilities.icy_veins.description': '{duration}秒間、詠唱速度+{value~}。',
  'entities.abilities.cone_of_cold.description':
    '前方の敵を凍えさせて$dの霜ダメージ。{slowDuration}秒間、移動速度-{slowMult~}。',
  'entities.abilities.arcane_power.description': '{duration}秒間、与えるダメージと回復量+{value%}。',
  'entities.abilities.temporal_rewind.description':
    '{radius}ヤード以内の味方が、直近{windowSec}秒に受けたダメージの{fraction%}を回復します。体力の{maxHpFraction%}まで。',
  'entities.abilities.temporal_hourglass.description':
    '$g秒間残る砂時計を置きます。触れた敵は$e秒間（プレイヤーは$p秒間）、または傷つくまで停止します。自分か味方なら$t秒間時が止まり、体力を$h%回復し、クールダウンが$s%（味方は$a%）速く進みます。',
  'entities.abilities.dragons_breath.description':
    '押し続けて息を吸い、炎を吐きます。$dの炎ダメージと{incapacitateDuration}秒の行動不能から、最大{secondAmount}と{incapacitateDuration:4}秒まで。吸い切ると必ずクリティカル。',
  'entities.abilities.deep_freeze.description': '対象を{duration}秒間、完全に凍らせます。',
  'entities.abilities.ice_block.description': '{duration}秒間、氷がすべての害を防ぎます。その間は行動できません。',
  'entities.abilities.frozen_orb.description':
    '氷の宝珠が{duration}秒間前方へ漂い、{radius}ヤード以内に毎秒$dの霜ダメージ、移動速度-30%。「つらら」がたまります。',
  'entities.abilities.temporal_reversal.description':
    '味方の死を巻き戻し、体力とマナ{hpFrac%}で蘇生します。戦闘中でも使えます。',
  'entities.abilities.meteor.description':
    '指定地点に星が落ち、{radius}ヤード以内に$dの炎ダメージ。その後{duration}秒間、地面が燃えて毎秒{secondAmount}ダメージ。',
  'entities.abilities.glacial_spike.description':
    '「つらら」を5消費し、巨大な杭で$dの霜ダメージ。対象を{duration}秒間移動不能にします。',
  'entities.abilities.glacial_front.description':
    '押し続けて氷の前線を集め、放ちます。$dから最大{secondAmount}の霜ダメージ、{slowDuration}秒間、移動速度-{slowMult~}。最大まで集めると移動不能にもします。',
  'entities.abilities.temporal_acceleration.description':
    '{duration}秒間、{radius}ヤード以内のグループの攻撃と詠唱の速度+{mult~}。その後10分間、同種の効果は受けられません。',
  'entities.abilities.ice_floes.description': '{duration}秒間、動きながら唱えられます。',
  'entities.abilities.spellsteal.description': '敵の強化効果を1つ奪い、自分のものにします。',
  'entities.abilities.mass_barrier.description':
    '{duration}秒間、{radius}ヤード以内のグループに{amount}ダメージを吸収する盾を張ります。',
  'entities.abilities.greater_invisibility.description': '{duration}秒間、姿を消します。',
  'entities.abilities.rings_of_frost.description':
    '{duration:2}秒間、氷の輪を張ります。越えた敵を{duration}秒間移動不能にします。',
  'entities.abilities.cold_snap.description': '霜の防御アビリティがすぐ使えるようになります。',
  'entities.abilities.overload.description': '次の呪文の威力+{value%}。魔力による上乗せ分は含みません。',
  'entities.abilities.power_echo.description': '次の呪文が{value%}の威力でもう一度当たります。',
  'entities.abilities.rune_of_power.description':
    '{duration}秒間、ルーンを置きます。上にいる味方の与えるダメージ+{allyBuffPct%}。',
  'entities.abilities.voidfeast.description': '現在は習得できません。',
  'entities.abilities.death_coil.description': '現在は習得できません。',
  'entities.abilities.summon_succubus.description': '現在は習得できません。',
  'entities.abilities.summon_felhunter.description': '現在は習得できません。',
  'entities.abilities.summon_felguard.description': '現在は習得できません。',
  'entities.abilities.summon_doomguard.description': '現在は習得できません。',
  'entities.abilities.shadow_bolt.description': '闇の矢を放ち、$dの闇ダメージ。',
  'entities.abilities.demon_skin.description': '30分間、皮膚が硬くなり、防御力+$b。',
  'entities.abilities.summon_imp.description': '敵に火を投げる熾火小鬼を呼びます。',
  'entities.abilities.immolate.description': '対象を焼いて$dの炎ダメージ、さらに{duration}秒かけて$oダメージ。',
  'entities.abilities.corruption.description': '対象を腐らせ、{duration}秒かけて$oの闇ダメージ。',
  'entities.abilities.life_tap.description': '体力$dをマナ{mana}に換えます。',
  'entities.abilities.evil_eye.description': '対象に邪眼を向けます。その行動が「断罪」をためます。',
  'entities.abilities.needle_of_fate.description':
    '対象を貫いて$dの闇ダメージ。「断罪」を{condemnation}と「運命の糸」を1本得ます。',
  'entities.abilities.soul_harvest.description': '対象を刈り取り、$dの闇ダメージ。「魂の欠片」を1つ得ます。',
  'entities.abilities.raise_graveguard.description': '敵を挑発する墓衛兵を使役します。',
  'entities.abilities.chaos_bolt.description': '破滅の矢で$dの炎ダメージ。',
  'entities.abilities.conflagrate.description': '「焼却」のダメージ1回分を即座に引き出します。破滅を1得ます。',
  'entities.abilities.summon_voidwalker.description': '敵を引きつける影法師を呼びます。',
  'entities.abilities.fear.description': '対象を{duration}秒間怯えさせます。ダメージで解けることがあります。',
  'entities.abilities.soul_lance.description': '「魂の欠片」を2つ消費し、対象を貫いて$dの闇ダメージ。',
  'entities.abilities.curse_of_agony.description': '対象を苦しめ、{duration}秒かけて$oの闇ダメージ。',
  'entities.abilities.sentence.description':
    '「断罪」をすべて消費して裁きます。最低の20で$d、100で{secondAmount}の闇ダメージ。「運命の糸」1本ごとに+10%。50以上でダメージの20%を回復、80以上で8ヤード以内の敵にも30%を与えます。',
  'entities.abilities.raise_skeletal_warrior.description': '骸骨戦士を{duration}秒間使役します。',
  'entities.abilities.drain_life.description':
    '{duration}秒間、毎秒$dの闇ダメージを与え、その{healFrac%}を回復します。',
  'entities.abilities.bone_armor.description': '{duration}秒間、$dダメージを吸収する盾を張ります。',
  'entities.abilities.rain_of_fire.description':
    '{duration}秒間、指定地点から{radius}ヤード以内に火が降り、毎秒$dの炎ダメージ。',
  'entities.abilities.spell_lock.description': '敵の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.cursed_accomplice.description':
    '味方か自分を共犯にします。印のついた敵への攻撃で「断罪」がたまります。',
  'entities.abilities.corpse_explosion.description': 'しもべを1体爆破し、指定地点の周囲に$dの闇ダメージ。',
  'entities.abilities.searing_pain.description': '対象を焼いて$dの炎ダメージ。その怒りを買います。',
  'entities.abilities.siphon_life.description': '{duration}秒かけて体力を$o奪い、自分のものにします。',
  'entities.abilities.raise_bone_mage.description': '骨の術士を{duration}秒間使役します。',
  'entities.abilities.shadowburn.description': '死にかけの敵を焦がし、$dダメージ。破滅を2得ます。',
  'entities.abilities.hex_of_violence.description':
    '対象の次の攻撃{charges}回は、そのたびに自身が{damage:1}ダメージを受け、「断罪」を{condemnation}ためます。',
  'entities.abilities.ossuary_mark.description':
    '{duration}秒間、自分としもべが対象に与えたダメージの4分の1を{value2}までため、爆発させます。準備ができたら、もう一度使うと早めに爆発します。',
  'entities.abilities.cinderhide.description':
    '{duration}秒間、火をまといます。受けるダメージ-{value%}、近接攻撃してきた敵に{value:2}の炎ダメージ。',
  'entities.abilities.umbral_anchor.description':
    '錨を2分間残します。{maxDistance}ヤード以内でもう一度使うと、そこへ戻ります。',
  'entities.abilities.cruel_pact.description': '体力の{hpPct%}を払って、「断罪」を{condemnation}得ます。',
  'entities.abilities.reaping_command.description': 'しもべ全員が対象を一斉に攻撃します。',
  'entities.abilities.desolation.description':
    '「大火」2回ごとに、次の「破滅の矢」か「火の雨」が速くなります。2回まで累積。',
  'entities.abilities.coven.description': '{duration}秒間、対象の周りの敵3体までに小さな邪眼の印をつけます。',
  'entities.abilities.sacrifice_undead.description': '使役中の最も弱いしもべを捧げ、体力を{healPct%}回復します。',
  'entities.abilities.ruinous_brand.description':
    '{duration}秒間、敵に烙印を押します。次の直接呪文3回のダメージの一部が、その敵にも及びます。',
  'entities.abilities.soulwell.description': '3分間、グループに魂の石を配る井戸を出します。',
  'entities.abilities.vicarious_suffering.description':
    '{duration}秒間、味方の傷の5分の1を引き受け、「断罪」に変えます。',
  'entities.abilities.funeral_harvest.description': '自分の攻撃で敵が死ぬと「魂の欠片」を得ます。3秒に1つまで。',
  'entities.abilities.litany_of_guilt.description':
    '{duration}秒間、「断罪」が増えるたびに、邪眼の近くの敵4体に$dダメージ。',
  'entities.abilities.raise_gravewing.description': '「魂の欠片」を3つ消費し、墓翼を{duration}秒間使役します。',
  'entities.abilities.duskfire_claim.description':
    '{duration}秒間、対象の命を請求します。その間に死ぬと破滅を3得ます。$oの燃焼ダメージ。',
  'entities.abilities.possess_evil_eye.description':
    '{duration}秒間、邪眼のまなざしが2倍速くなります。「宣告」の威力+20%、さらにダメージの30%でもう一度当たります。',
  'entities.abilities.unholy_command.description':
    '{duration}秒間、しもべの与えるダメージ+{damage%}、行動速度+{haste%}。',
  'entities.abilities.summon_infernal.description': '業火の巨像が空から降り、{duration}秒間戦います。',
  'entities.abilities.hour_of_judgment.description':
    '「断罪」を{gain}と「運命の糸」を3本得ます。次の「宣告」で30戻ります。',
  'entities.abilities.army_of_the_dead.description': '{duration}秒間、従えているしもべを種類ごとに1体ずつ増やします。',
  'entities.abilities.metamorphosis.description':
    '{duration}秒間リッチになります。与える闇ダメージ+{value%}、「魂の槍」が貫通し、軍勢が強くなります。',
  'entities.abilities.sacrilegious_march.description':
    '移動速度+{value~}。毎秒、体力の{healthDrainPctMax%}を失います。体力が{disableBelowHpPct%}を下回るか、もう一度使うと終わります。',
  'entities.abilities.curse_of_exhaustion.description': '{duration}秒間、対象の移動速度-{mult~}。',
  'entities.abilities.howl_of_terror.description':
    '{radius}ヤード以内の敵が{duration}秒間逃げ惑います。ダメージで解けることがあります。',
  'entities.abilities.dark_pact.description':
    '現在の体力の{pct%}を払い、{duration}秒間、最大体力の{pct:2%}分の盾を張ります。',
  'entities.abilities.abyssal_rift.description':
    '地面を裂き、{radius}ヤード以内の敵を引き込みます。$dの闇ダメージと{stunSec}秒のスタン。ボスにはダメージのみ。',
  'entities.abilities.wrath.description': '野生の力を放ち、$dの自然ダメージ。',
  'entities.abilities.healing_touch.description': '味方の体力を$d回復します。',
  'entities.abilities.mark_of_the_wild.description': '30分間、グループの全能力値+{value}%。',
  'entities.abilities.rejuvenation.description': '{duration}秒かけて味方の体力を$o回復します。',
  'entities.abilities.moonfire.description': '対象を焼いて$dの秘術ダメージ、さらに{duration}秒かけて$oダメージ。',
  'entities.abilities.bear_form.description': '熊になります。防御力と体力が大きく増え、マナの代わりに怒りを使います。',
  'entities.abilities.maul.description': '押し潰す一撃で{weaponDamage}+$dを与えます。',
  'entities.abilities.growl.description': '対象に自分を攻撃させます。',
  'entities.abilities.moonkin_form.description':
    '月翼になります。呪文ダメージ+{value%}、防御力+{value2}%。回復は元の姿でのみ使えます。',
  'entities.abilities.feral_charge.description':
    '敵に突進します。熊なら{rootDuration}秒間移動不能にし、猫なら移動速度を{slowMult~}下げます。',
  'entities.abilities.swiftmend.description': '味方の「若返り」か「野の開花」を使い切り、体力を即座に$d回復します。',
  'entities.abilities.thorns.description': '10分間、味方を攻撃した敵に茨が$bダメージ。',
  'entities.abilities.enrage.description':
    '怒りを{amount}得て、さらに{duration}秒間得続けます。「重い前足」が「骨髄砕き」に変化します。',
  'entities.abilities.entangling_roots.description': '対象を{duration}秒間移動不能にします。',
  'entities.abilities.demoralizing_roar.description': '{duration}秒間、{radius}ヤード以内の敵が与えるダメージ-{pct%}。',
  'entities.abilities.starfire.description': '星の光を呼び、$dの秘術ダメージ。',
  'entities.abilities.cat_form.description': '猫になります。攻撃が速くなり、マナの代わりにエネルギーを使います。',
  'entities.abilities.claw.description': '爪で引っかいて{weaponDamage}+$dを与えます。コンボポイント+1。',
  'entities.abilities.ferocious_bite.description': 'とどめの噛みつきで$dダメージ。',
  'entities.abilities.swipe.description': '前方{radius}ヤード以内の敵に$dダメージ。',
  'entities.abilities.moonseed.description': '月光の種を植え、$dダメージ。「月潮」を3得ます。',
  'entities.abilities.regrowth.description': '味方の体力を$d、さらに{duration}秒かけて$o回復します。',
  'entities.abilities.bash.description': '対象を{duration}秒間スタンさせます。',
  'entities.abilities.rake.description':
    '対象を引き裂いて$dダメージ、さらに{duration}秒かけて$oの出血ダメージ。コンボポイント+1。',
  'entities.abilities.barkskin.description': '{duration}秒間、受けるダメージ-{value%}。',
  'entities.abilities.travel_form.description': '俊足の雄鹿になり、移動速度+{value~}。戦えません。',
  'entities.abilities.prowl.description': '姿を隠します。移動速度-{value~}。',
  'entities.abilities.bear_charge.description': '敵に突進し、{duration}秒間転倒させます。',
  'entities.abilities.frenzied_regeneration.description': '{duration}秒かけて体力を{pctOfMax%}回復します。',
  'entities.abilities.faerie_fire.description': '{duration}秒間、対象の防御力を10%下げ、隠れられなくします。',
  'entities.abilities.overbloom.description':
    '自分の継続回復をすべて、残りの{burst%}で一気に発動し、「若返り」を植え直します。',
  'entities.abilities.insect_swarm.description': '虫が刺し、{duration}秒かけて$oの自然ダメージ。',
  'entities.abilities.rip.description':
    'とどめの傷。{baseDuration}秒、さらにコンボポイントごとに{perComboDuration}秒出血します。5ポイントで$oダメージ。',
  'entities.abilities.dash.description': '{duration}秒間、移動速度+{value~}。',
  'entities.abilities.tigers_fury.description':
    'エネルギーを{amount}得ます。{duration}秒間、ダメージ+{value:2%}。「引っかき」が「紅の収穫」に変化します。',
  'entities.abilities.primal_reflexes.description': '{duration}秒間、回避率+{value%}。',
  'entities.abilities.skull_bash.description': '対象の詠唱を止め、その系統を{lockout}秒間封じます。',
  'entities.abilities.pounce.description': '影から飛びかかり、{duration}秒間スタンさせます。コンボポイント+1。',
  'entities.abilities.hibernate.description': '獣か竜族を{duration}秒間眠らせます。',
  'entities.abilities.challenging_roar.description': '{radius}ヤード以内のすべての敵に自分を攻撃させます。',
  'entities.abilities.hurricane.description':
    '{duration}秒間、指定地点から{radius}ヤード以内に疾風が吹き荒れ、毎秒$dの自然ダメージ。',
  'entities.abilities.marrowbreak.description':
    '骨を砕いて{weaponDamage}+$dを与え、{duration}秒間、守りを固めます。「古き血」がたまります。',
  'entities.abilities.moonlash.description': '「月潮」を1消費し、$dの秘術ダメージ。',
  'entities.abilities.sunlance.description': '「月潮」を1消費し、即座に$dの自然ダメージ。',
  'entities.abilities.typhoon.description':
    '{radius}ヤード以内の敵を{distance}ヤード吹き飛ばし、{dazeDuration}秒間、移動速度を{dazeMult~}下げます。',
  'entities.abilities.berserk.description': '{duration}秒間、熊と猫の攻撃のコストが半分、威力+{value%}。',
  'entities.abilities.innervate.description': '{duration}秒間、どの姿でもリソースを段階的に$b回復します。',
  'entities.abilities.tranquility.description':
    '{duration}秒間歌い、{radius}ヤード以内のグループの体力を毎秒$d回復します。',
  'entities.abilities.redharvest.description':
    '2回引き裂き、それぞれ{weaponDamage}+$dを与えます。コンボポイント+2、「古き血」がたまります。',
  'entities.abilities.sport_shoot.description':
    '長押しで力をため、離すとゴールへシュート。強すぎるとボールは上を越えます。',
  'entities.abilities.sport_pass.description': 'ターゲットした味方の走る先へ、速いゴロのパスを出します。',
  'entities.abilities.sport_dive.description': '狙った場所へ飛び込みます。途中でボールに触れると、手元に収まります。',
  'entities.abilities.sport_second_wind.description': '足が軽くなり、4秒間、移動速度+50%。',
  'entities.specs.warrior.arms.description': '重い武器を辛抱強く操り、鎧を砕いて弱った敵を仕留めます。',
  'entities.specs.warrior.arms.mastery': '両手武器の威力が最大{masteryTwoHandDmgPct%}上がります。',
  'entities.specs.warrior.fury.description': '両手に武器を持つ嵐。荒れるほど強くなります。',
  'entities.specs.warrior.fury.mastery': '武器の攻撃速度が最大{meleeHastePct%}上がります。',
  'entities.specs.warrior.prot.description': '仲間の盾。倒しにくく、無視もできません。',
  'entities.specs.warrior.prot.mastery': '防御力が最大{armorPct%}、体力が{maxHpPct%}、敵視が{threatPct%}上がります。',
  'entities.talents.war_row_pursuit.description': '敵を倒すたび、6秒間、移動速度+{onKillSpeedPct%}。',
  'entities.talents.war_row_crushing_charge.description':
    '「突進」が対象を{duration}秒間移動不能にし、{duration:2}秒間、移動速度を{mult~}下げます。',
  'entities.talents.war_row_second_wind.description': '体力が35%を下回ると、毎秒{secondWindPctPerSec%}回復します。',
  'entities.talents.war_row_lingering_dread.description':
    '「威嚇の叫び」で怯えた敵は、体力の{fearBreakPct%}のダメージを受けるまで恐怖が解けません。',
  'entities.talents.war_row_anger_management.description':
    '怒りの獲得量が自動攻撃で{autoRagePct%}、アビリティで{abilityRagePct%}増えます。',
  'entities.talents.war_row_blood_offering.description':
    '構えに効果が加わります。「戦闘の構え」はアビリティのクリティカルダメージ+15%。「狂戦士の構え」は自動攻撃速度+5%。「守りの構え」は最大体力の20%以上を奪う攻撃のダメージ-15%。',
  'entities.talents.war_row_battle_rhythm.description': 'アビリティ3回ごとに、怒りの獲得量が20%増えます。',
  'entities.talents.war_row_bloodbath.description':
    '敵を倒すたび、8秒間、クリティカル率+{bloodbathPct%}、与えるダメージ+{bloodbathPct%}。25%まで累積。',
  'entities.talents.war_row_colossal_might.description':
    '怒りを1消費するごとに、主要な攻撃アビリティのクールダウンが{cdrPerRage}秒縮みます。30秒ごとに10秒まで。',
  'entities.specs.paladin.holy.description': '希望の薄い所ほど遠くまで光を届かせるヒーラー。',
  'entities.specs.paladin.holy.mastery':
    '回復量が最大{healPct%}上がり、回復のクリティカルには最大{critDmgHealPct%}上乗せされます。',
  'entities.specs.paladin.protection.description': '聖なる地に立ち、すべての攻撃を盾で受ける守護者。',
  'entities.specs.paladin.protection.mastery':
    '防御力が最大{armorPct%}、体力が{maxHpPct%}、敵視が{threatPct%}上がります。',
  'entities.specs.paladin.retribution.description': '献身をため、燃え盛る一つの判決に注ぎ込む、鎧の裁き手。',
  'entities.specs.paladin.retribution.mastery':
    '「最終勅令」「暁の降臨」「怒りの戦鎚」のクリティカル率が最大{critPct%}上がります。',
  'entities.talents.pal_r5_steadfast_step.description': '「陽光の歩み」の後{duration}秒間、鈍足になりません。',
  'entities.talents.pal_r5_divine_steed.description':
    '「陽光の歩み」で光の馬を呼び、{paladinDivineSteed}秒間騎乗します。最初の2秒はさらに{paladinDivineSteedBurstPct%}速く走ります。',
  'entities.talents.pal_r5_radiant_stride.description':
    '「陽光の歩み」が{paladinRadiantStride}ヤード以内の味方も加速します。',
  'entities.talents.pal_r8_enduring_protection.description': '「信仰の守り」のクールダウン-{cooldownPct%}。',
  'entities.talents.pal_r8_steady_hands.description':
    '「癒しの光」の詠唱がダメージで遅れなくなり、さらに6秒かけて{paladinSteadyHandsHotPct%}回復します。',
  'entities.talents.pal_r8_recurring_grace.description': '「恩寵の戦鎚」の回復量が盾にもなります。体力の10%まで。',
  'entities.talents.pal_r11_double_sentence.description': '「断罪の槌」のチャージ+{bonusCharges}。',
  'entities.talents.pal_r11_radiant_shackles.description':
    '「恩寵の戦鎚」が{duration}秒間、対象の移動速度を{mult~}下げます。',
  'entities.talents.pal_r11_hallowed_snare.description':
    '「陽光の歩み」が{radius}ヤード以内の敵を{duration}秒間移動不能にします。',
  'entities.talents.pal_r14_zeal.description': 'アビリティで献身を得るとき、さらに1得ます。6秒に1回まで。',
  'entities.talents.pal_r14_sacred_reserve.description': '昇華が終わっても、献身が5残ります。',
  'entities.talents.pal_r14_divine_purpose.description':
    '昇華で強化したアビリティが、{paladinDivinePurposeChance%}の確率でチャージを消費しません。',
  'entities.talents.pal_r17_radiant_wrath.description': '「復讐の怒り」の効果+{buffPct%}、持続時間-{durationFlat}秒。',
  'entities.talents.pal_r17_sanctified_fervor.description':
    '「復讐の怒り」の間、攻撃と詠唱の速度も{value~}上がります。',
  'entities.talents.pal_r17_swift_verdicts.description':
    '「復讐の怒り」のクールダウン-{cooldownFlat}秒。献身も早く得られます。',
  'entities.talents.pal_r20_dawn_echo.description':
    '6秒ごとに、献身を得るアビリティが{paladinDawnEcho%}の威力でもう一度発動し、献身をさらに{paladinDawnEchoDevotion}得ます。',
  'entities.talents.pal_r20_perpetual_sun.description':
    '最後の昇華チャージが炸裂します。10ヤード以内の敵に150の神聖ダメージ、20ヤード以内のグループの体力を150回復。',
  'entities.talents.pal_r20_third_benediction.description': '「神への昇華」で得るチャージ+{ascensionChargeBonus}。',
  'entities.specs.hunter.beast_mastery.description': '獣を率い、二人で一組として戦います。',
  'entities.specs.hunter.beast_mastery.mastery':
    '相棒の威力が最大{petDmgPct%}上がり、自分の傷を最大{petDmgSharePct%}引き受けます。',
  'entities.specs.hunter.marksmanship.description': '息と集中を温存し、ここぞの一矢に懸ける冷静な射手。',
  'entities.specs.hunter.marksmanship.mastery': 'クリティカルに最大{critDmgPhysPct%}上乗せされます。',
  'entities.specs.hunter.survival.description': '獲物に鉤をかけて飛び込み、傷口を閉じさせない罠師。',
  'entities.specs.hunter.survival.mastery': '武器の攻撃速度が最大{meleeHastePct%}上がります。',
  'entities.talents.hun_r5_enduring_courser.description': '「駿馬の装い」をまとうと、3秒間、移動速度+60%。20秒に1回。',
  'entities.talents.hun_r5_predators_pace.description':
    '「毒の棘」を使うと、{duration}秒間、移動速度+{value~}。{icd}秒に1回。',
  'entities.talents.hun_r5_fieldhardy.description': '「獣道抜け」のチャージ+{bonusCharges}。',
  'entities.talents.hun_r8_receding_shell.description':
    '「甲羅の肌」をもう一度使うと早めに解除でき、残り時間の半分だけクールダウンが縮みます。',
  'entities.talents.hun_r8_shared_recovery.description':
    '「野生の心」で相棒も30%回復し、4秒間、互いの受けるダメージ-20%。',
  'entities.talents.hun_r11_crippling_pursuit.description':
    '「揺さぶり射ち」と「足枷の斬撃」が対象を2秒間移動不能にします。敵ごとに12秒に1回。',
  'entities.talents.hun_r11_wide_jaws.description':
    '「霜顎の罠」が範囲内のすべての敵を移動不能にし、鈍足も長く続きます。',
  'entities.talents.hun_r14_efficient_rhythm.description':
    '射撃で集中を75使うごとに、次に集中を回復するアビリティでさらに20得ます。',
  'entities.talents.hun_r14_guise_mastery.description':
    '装いを替えると6秒間強くなります。20秒に1回。鷹は集中の回復+50%、テンは受けるダメージ-25%、駿馬は移動速度+50%。',
  'entities.talents.hun_r14_trapcraft.description':
    '足止めの罠が閉じると集中を20得て、「獣道抜け」のクールダウンが5秒縮みます。',
  'entities.talents.hun_r17_shell_and_fang.description':
    '「甲羅の肌」の中でも戦えますが、ダメージの軽減は40%になります。',
  'entities.talents.hun_r17_pack_rally.description':
    '戦闘中、「駿馬の装い」が「群れの結集」に変化します。10秒間、グループの移動速度+30%、攻撃と詠唱の速度+10%。',
  'entities.talents.hun_r20_overdraw.description':
    '射撃3回ごとに限界まで引き絞ります。威力+35%、その半分が対象の隣の敵2体にも当たります。',
  'entities.talents.hun_r20_fang_chorus.description':
    '射撃が当たった敵に相棒が噛みつき、3回ごとに周囲の敵すべてを巻き込みます。',
  'entities.talents.hun_r20_chain_reaction.description':
    '足止めの罠が8秒間、敵に印をつけます。そのうち1体に当てた次の射撃3回が、ほかの敵にも40%の威力で当たります。',
  'entities.specs.rogue.assassination.description': '傷の数を数え、あとは血に任せる毒使い。',
  'entities.specs.rogue.assassination.mastery': '出血と毒のダメージが最大{dotDmgPct%}上がります。',
  'entities.specs.rogue.combat.description': '最初に、最後に、そして誰より多く殴って勝つ喧嘩屋。',
  'entities.specs.rogue.combat.mastery': '自動攻撃が最大{extraAttackPct%}の確率で、即座にもう一度当たります。',
  'entities.specs.rogue.subtlety.description': '宵闇をため、どの戦いも自分の間合いで始める影。',
  'entities.specs.rogue.subtlety.mastery':
    '「潜む者の一撃」と「卑怯な一突き」のクリティカル率が最大{critPct%}、ダメージが{dmgPct%}上がります。',
  'entities.talents.rog_r5_killers_pace.description':
    '敵を倒すたび、{onKillSpeedDuration}秒間、移動速度+{onKillSpeedPct%}。',
  'entities.talents.rog_r5_quickstep.description': '「宵の帳」で移動速度が下がらなくなります。',
  'entities.talents.rog_r5_blindside_opening.description':
    '「首絞めの針金」が「宵の帳」なしで使えます。ただしコスト+{costPct%}。',
  'entities.talents.rog_r8_borrowed_breath.description':
    '致命傷を受けても体力10%で踏みとどまります。{cheatDeathIcd}秒に1回。',
  'entities.talents.rog_r11_cheap_trick.description':
    '敵をスタンか盲目にすると、5秒間、受けるダメージ-{foulPlayGuard%}。',
  'entities.talents.rog_r14_dusk_economy.description':
    '宵闇を消費すると6秒間コストが半分になります。宵闇がなければ、ステルスからの初撃でエネルギーを{amount}回復します。',
  'entities.talents.rog_r14_kill_chain.description':
    '敵を倒すたび、次の敵にコンボポイントを{onKillCombo}持ち越します。',
  'entities.talents.rog_r14_knifes_dividend.description':
    '「悪辣斬り」「卑怯な一突き」「大振りの拳」「開いた血管」3回ごとに、エネルギーを{amount}回復します。',
  'entities.talents.rog_r17_second_exit.description': '敵を倒すたび、「煙隠れ」がすぐ使えるようになります。',
  'entities.talents.rog_r20_second_shadow.description':
    '影がとどめの一撃を{secondShadowPct%}の威力で繰り返し、闇ダメージを与えます。',
  'entities.specs.priest.discipline.description': '敵への怒りで信徒を癒す、厳格なヒーラー。',
  'entities.specs.priest.discipline.mastery':
    '回復と盾の効果が最大{healPct%}上がり、盾はさらに最大{absorbPct%}多く吸収します。',
  'entities.specs.priest.holy.description': '聖歌隊をまるごと癒し、一人を見守る、皆の守り手。',
  'entities.specs.priest.holy.mastery': '回復量が最大{healPct%}上がり、継続回復はさらに最大{hotHealPct%}上がります。',
  'entities.specs.priest.shadow.description': '苦しむ者を縛り、貸しを取り立てる挽歌の歌い手。',
  'entities.specs.priest.shadow.mastery': '継続ダメージが最大{dotDmgPct%}上がります。',
  'entities.talents.pri_r5_sheltering_step.description':
    '「守りの詩篇」を受けた味方は、3秒間、移動速度も40%上がります。',
  'entities.talents.pri_r5_veil_unbound.description': '「帳渡り」が移動不能と鈍足を解き、3秒間、移動速度+50%。',
  'entities.talents.pri_r5_processional_grace.description': '「帳渡り」の後4秒間、動きながら唱えられます。',
  'entities.talents.pri_r8_resolve_unbroken.description':
    '体力の{hpFrac%}を奪う攻撃を受けると、{amountPctMaxHp%}分の盾を張ります。{icd}秒に1回。',
  'entities.talents.pri_r8_warding_refrain.description':
    '「守りの詩篇」が尽きると、次の祈りか「清めの聖歌」が即時発動になります。',
  'entities.talents.pri_r11_binding_psalm.description': '「守りの詩篇」を破った敵を2秒間移動不能にします。12秒に1回。',
  'entities.talents.pri_r11_endless_dirge.description':
    '「恐怖の頌歌」のクールダウン-{cooldownFlat}秒。使うと{duration}秒間、移動速度+{value~}。',
  'entities.talents.pri_r14_measured_faith.description': '呪文を{n}回唱えるごとに、次の1回がコストなしになります。',
  'entities.talents.pri_r14_gloam_siphon.description': '「精神亀裂」がコストなしになり、マナを{amount}得ます。',
  'entities.talents.pri_r17_living_covenant.description':
    '「教義」の回復が味方の詩篇を修復し、「聖歌隊の癒し」の余りが盾になり、「形代」のこだまが挽歌を延ばします。',
  'entities.talents.pri_r17_twin_covenant.description':
    '「教義」が味方2人を結び、回復が30%から70%になります。または、見守りか「形代」を2つ保てます。',
  'entities.talents.pri_r17_second_verse.description':
    '「清めの慈悲」「聖歌隊の癒し」「光輪の爆発」と「形代」のこだまが、2秒後に40%の威力で繰り返します。',
  'entities.talents.pri_r20_incarnate_spirit.description':
    '尽きた詩篇は守っていた味方を40%回復し、見守りは近くの味方3人も癒し、最大まで取り立てた取り立て魔は5割増しで強くなります。',
  'entities.talents.pri_r20_mercy_deferred.description':
    '祈り3回ごとに{window}秒間の祝福を残します。体力が{belowFrac%}を下回ると{healPctMaxHp%}回復します。',
  'entities.specs.shaman.elemental.description': '「雷」をため、一撃に込めて落とす嵐の呼び手。',
  'entities.specs.shaman.elemental.mastery':
    '呪文の威力が最大{spellDmgPct%}上がり、クリティカルには最大{critDmgSpellPct%}上乗せされます。',
  'entities.specs.shaman.enhancement.description': '3度目の攻撃ごとに、武器が呪文で応える戦士。',
  'entities.specs.shaman.enhancement.mastery':
    '武器の攻撃速度が最大{meleeHastePct%}上がり、「雷弧」のコストが最大{costPct%}下がります。',
  'entities.specs.shaman.restoration.description': '癒しを水のようにため、いざというとき堰を切るヒーラー。',
  'entities.specs.shaman.restoration.mastery':
    '回復量が最大{healPct%}、マナの回復速度が最大{manaRegenPct%}上がります。',
  'entities.talents.sha_r5_wolfstep.description': '「稲妻の盾」と「幽霊狼」が移動不能と鈍足を解きます。',
  'entities.talents.sha_r5_gathering_winds.description':
    '「稲妻の盾」と「幽霊狼」が風を呼び、3秒間、移動速度+60%。20秒に1回。',
  'entities.talents.sha_r5_wayfarer_grace.description':
    '「衝撃」の後{duration}秒間、動きながら唱えられます。{icd}秒に1回。',
  'entities.talents.sha_r8_warded_elements.description':
    '「稲妻の盾」の火花1個ごとに、体力が{amountPctMaxHp%}回復します。',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    '体力の{hpFrac%}を奪う攻撃を受けると、{duration}秒間、受けるダメージ-{value%}。{icd}秒に1回。',
  'entities.talents.sha_r11_rime_lock.description': '「霜の衝撃」が対象を{duration}秒間移動不能にもします。',
  'entities.talents.sha_r11_fault_rebuke.description': '「大地の衝撃」が対象を{duration}秒間沈黙させもします。',
  'entities.talents.sha_r14_flow_state.description': 'マナを120使うごとに、次の呪文がコストなしになります。',
  'entities.talents.sha_r14_imbue_mastery.description':
    '武器の精霊が育ちます。火刻は「雷」をため、風刻は強くこだまし、石刻は守りを固め、命泉は多くためます。',
  'entities.talents.sha_r14_ward_cycle.description':
    '「祖霊の一撃」が「稲妻の盾」の火花を1個戻し、マナを10得ます。6秒に1回。ほかの専門化では、火花1個ごとにマナを{amount}得ます。',
  'entities.talents.sha_r17_storm_recall.description':
    '「雷弧」「祖霊の一撃」「癒しの水」4回ごとに、「武器解放」がすぐ使えるようになります。',
  'entities.talents.sha_r20_deep_reservoir.description':
    '力を解き放っても少し残ります。「雷」は2、「律動」は1段階、「癒しの流れ」は4分の1。',
  'entities.talents.sha_r20_echoing_elements.description':
    '「雷」や「癒しの流れ」の解放、または「嵐の詠唱」後の呪文が、40%の威力で繰り返します。',
  'entities.talents.sha_r20_living_weapon.description':
    '武器の精霊がひとりでに動きます。火刻は「雷弧」を用意し、風刻はさらに敵2体を打ち、石刻は盾を張り、命泉はもう1人の味方を癒します。',
  'entities.specs.mage.fire.description':
    'クリティカルを連ねて大爆発を起こす炎の達人。素早く攻撃的で、多くの敵を一度に燃やせます。',
  'entities.specs.mage.fire.mastery':
    'クリティカル率が最大{crit%}上がり、炎のクリティカルの燃焼がダメージの最大{ignitionPct%}分増えます。',
  'entities.specs.mage.frost.description':
    '氷と鈍足と凍結で戦場を支配する術者。氷河の力をため、狙いすました攻撃で敵を砕きます。',
  'entities.specs.mage.frost.mastery':
    '呪文ダメージが最大{spellDmgPct%}上がり、移動不能か凍結中の敵へのクリティカル率が最大{critVsRooted%}上がります。',
  'entities.specs.mage.arcane.description':
    '時とエーテルを操り、味方を守るメイジ。傷を見越し、癒しを繰り返し、手遅れになる前にダメージを巻き戻します。',
  'entities.specs.mage.arcane.mastery': 'マナが最大{manaPct%}増え、その回復速度が最大{manaRegenPct%}上がります。',
  'entities.talents.mag_r5_twin_flicker.description': '「瞬き歩き」のチャージ+{bonusCharges}。',
  'entities.talents.mag_r5_dartstride.description': '詠唱の途中でも「瞬き歩き」を使え、詠唱は続きます。',
  'entities.talents.mag_r8_warded.description': '自分の障壁が残っている間、受けるダメージ-{barrierDrPct%}。',
  'entities.talents.mag_r8_temporal_rift.description': '自分の障壁が移動不能も解きます。',
  'entities.talents.mag_r8_glassward_reflex.description':
    '体力の{hpFrac%}を奪う攻撃を受けると、「氷縛り」がすぐ使え、{duration}秒間、移動速度+{value~}。{icd}秒に1回。',
  'entities.talents.mag_r11_witchs_opening.description':
    '「惑わし」が即時発動になりますが、クールダウンが{cooldownFlat}秒になります。',
  'entities.talents.mag_r11_rime_ambush.description': '「氷縛り」のチャージ+{bonusCharges}。',
  'entities.talents.mag_r14_overflowing_power.description':
    'マナの1割を使うごとに、防御アビリティのクールダウンが{manaDefCdrPer10}秒縮みます。30秒ごとに10秒まで。',
  'entities.talents.mag_r14_elemental_convergence.description':
    '炎の後に霜、または霜の後に炎を使うと、8秒間、与えるダメージ+15%。30秒に1回。',
  'entities.specs.warlock.affliction.description': '破滅する者の行いを糧とし、宣告を下す裁き手。',
  'entities.specs.warlock.affliction.mastery': '継続ダメージが最大{dotDmgPct%}上がります。',
  'entities.specs.warlock.demonology.description': '魂で軍勢を雇う、死者の主。',
  'entities.specs.warlock.demonology.mastery':
    'しもべの威力が最大{petDmgPct%}上がり、自分の傷を最大{petDmgSharePct%}引き受けます。',
  'entities.specs.warlock.destruction.description': '破滅をため、戦いを終わらせる矢を放つ、世界を焼く者。',
  'entities.specs.warlock.destruction.mastery': '呪文のクリティカルに最大{critDmgSpellPct%}上乗せされます。',
  'entities.talents.wlk_r5_bane.description': '呪いか「焼却」2回ごとに、次の「宵闇の矢」が即時発動になります。',
  'entities.talents.wlk_r5_improved_corruption.description':
    '「血の代償」を使うと、4秒間、移動速度+{warlockBlacktideSpeedPct%}。12秒に1回。',
  'entities.talents.wlk_r8_voidfeast.description':
    '「深淵の猿ぐつわ」のクールダウン-{cooldownFlat}秒。{duration}秒間沈黙させます。',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    '「忍び寄る腐敗」「苦悶の呪い」「焼却」がそれぞれ対象の移動速度を10%、最大30%下げます。その次で2秒間移動不能にします。',
  'entities.talents.wlk_r11_improved_life_tap.description':
    '「血の代償」で得るマナ+{dmgPct%}。「魂の井戸」が味方それぞれに体力の{warlockSoulwellWardPct%}分の盾を与えます。',
  'entities.talents.wlk_r11_demon_armor.description':
    '「悪魔の皮膚」が魔法ダメージも{warlockFiendhideMagicDrPct%}減らします。',
  'entities.talents.wlk_r14_amplify_curse.description': '「血の代償」を使うと、{duration}秒間、詠唱速度+{value~}。',
  'entities.talents.wlk_r14_ruin.description':
    '1秒立ち止まると呪文の威力+{warlockAshenFocus%}。詠唱がダメージで遅れなくなります。',
  'entities.talents.wlk_r14_shadow_mastery.description':
    '呪いをかけた敵が早く死ぬと元が取れ、次の呪い1～2回がコストなしになります。',
  'entities.talents.wlk_r17_death_coil.description': '「生命吸収」の吸収量+{dmgPct%}。吸収しながら歩けます。',
  'entities.talents.wlk_r17_improved_fear.description':
    '6秒以内に同じ矢を唱えると、50%の威力でもう一度当たります。20秒に1回。',
  'entities.talents.wlk_r17_demonic_resilience.description': '妨害されても詠唱が止まりません。20秒に1回。',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    '呪いか「焼却」3回ごとに嵐が起こり、{duration}秒間、詠唱速度+{value~}。',
  'entities.talents.wlk_r20_curse_mastery.description': '呪いをかけた敵への矢の威力+{dmgPctVsDotted%}。',
  'entities.specs.druid.balance.description': '「月潮」をまき、光として刈り取る月の子。',
  'entities.specs.druid.balance.mastery': '詠唱速度が最大{spellHastePct%}、呪文の威力が最大{spellDmgPct%}上がります。',
  'entities.specs.druid.feral.description': '獣の中の獣。熊なら壁、猫なら刃。',
  'entities.specs.druid.feral.mastery': '体力が最大{maxHpPct%}、爪の威力が最大{meleeDmgPct%}上がります。',
  'entities.specs.druid.restoration.description': '癒しを早めに植え、いざというとき刈り取る、命の庭師。',
  'entities.specs.druid.restoration.mastery': '継続回復が最大{hotHealPct%}上がります。',
  'entities.talents.dru_r5_wildshift.description': '姿を変えると、移動不能と鈍足が解けます。',
  'entities.talents.dru_r5_loping_stride.description': '姿を変えると、3秒間、移動速度+40%。15秒に1回。',
  'entities.talents.dru_r5_skylark.description': '「茨の矢」を動きながら唱えられます。ただしコスト+{costPct%}。',
  'entities.talents.dru_r8_oakhide_reflex.description':
    '体力の{hpFrac%}を奪う攻撃を受けると、次の「緑の癒し」「野の開花」「掴みかかる根」が即時発動になります。{icd}秒に1回。',
  'entities.talents.dru_r8_bear_blood_mending.description':
    '熊になると体力が{amountPctMaxHp%}回復します。{icd}秒に1回。',
  'entities.talents.dru_r11_gripping_ambush.description':
    '「掴みかかる根」が即時発動になりますが、クールダウンが{cooldownFlat}秒になります。',
  'entities.talents.dru_r11_concussive_economy.description':
    '「殴打」がコストなしになり、クールダウン-{cooldownFlat}秒。',
  'entities.talents.dru_r11_briar_ambush.description': '移動不能の敵へのクリティカル率+{critVsRooted%}。',
  'entities.talents.dru_r14_highmoon_tithe.description':
    '「月の鞭」と「太陽の槍」でマナが6%戻ります。「月潮」がなければ、「茨の矢」か「月灼き」3回ごとに{amount}得ます。',
  'entities.talents.dru_r14_blooddrunk.description': '熊か猫の攻撃4回ごとに、体力が{amountPctMaxHp%}回復します。',
  'entities.talents.dru_r14_seedspread.description':
    '「若返り」が最後まで続くと、終わりにさらに{amountPctMaxHp%}回復します。「満開」で癒した全員にも「若返り」を植えます。',
  'entities.talents.dru_r20_natures_fury.description':
    '月翼ではグループの呪文クリティカル率+{moonwingPartyCritPct%}。獣では「古き血」が早くたまります。「満開」で「新緑」がたまります。',
  'entities.talents.dru_r20_wild_apex.description':
    '熊、猫、月翼のいずれかになると、{duration}秒間、与えるダメージ+{value%}。',
  'entities.talents.dru_r20_quickening.description':
    '「茨の矢」「星落としの槍」「緑の癒し」「野の開花」3回ごとに、次の1回が即時発動になります。',
};
