import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    '下一次挥击用上全身力气，造成{weaponDamage}外加$d点伤害，并产生更多威胁。',
  'entities.abilities.battle_shout.description': '一声大吼，使全队攻击强度提高{value}%，持续30分钟。',
  'entities.abilities.battle_stance.description': '站稳脚跟，怒气获取提高10%。',
  'entities.abilities.overpower.description': '无法闪避的一击，造成{weaponDamage}外加$d点伤害。',
  'entities.abilities.overpower.specNote_arms': '{duration}秒内，下一次残肢打击的伤害提高{value%}，可叠加2层。',
  'entities.abilities.charge.description': '冲向一名敌人，使其昏迷{duration}秒，并获得9点怒气。',
  'entities.abilities.hamstring.description':
    '低砍一刀，造成{weaponDamage}外加$d点伤害，并使目标减速{mult~}，持续{duration}秒。',
  'entities.abilities.taunt.description': '迫使目标攻击你。',
  'entities.abilities.slam.description': '重重一挥，造成{weaponDamage}外加$d点伤害。',
  'entities.abilities.measured_fury.description': '技能消耗的怒气降低10%。',
  'entities.abilities.seasoned_soldier.description': '双手武器的自动攻击伤害提高15%，攻击强度的加成不计在内。',
  'entities.abilities.sudden_death.description': '你的攻击有10%几率让早入坟墓在10秒内无消耗，且不受目标生命值限制。',
  'entities.abilities.mortal_strike.description':
    '残忍一击，造成{weaponDamage}外加$d点伤害。目标受到的治疗降低{value%}，持续{duration}秒。',
  'entities.abilities.enrage_passive.description': '激怒期间，造成的伤害提高7%，攻击速度提高25%。',
  'entities.abilities.diabolical_twinstrike.description': '双重打击有20%几率不消耗充能。',
  'entities.abilities.cleaving_blows.description': '猩红收割会返还双重打击的一次充能。',
  'entities.abilities.berserker_stance.description': '不顾防守的架势：暴击几率和暴击伤害各提高3%。',
  'entities.abilities.bloodthirst.description':
    '饥渴一击，造成{weaponDamage}外加$d点伤害，恢复你{pct%}的生命，获得{amount}点怒气，并有{chance%}几率使你激怒。',
  'entities.abilities.thunder_clap.description':
    '震撼大地，对{radius}码内的敌人造成$d点伤害，并使其攻击间隔延长{mult~}，持续{duration}秒。',
  'entities.abilities.sunder_armor.description': '削去目标$d%的护甲，持续30秒，并产生大量威胁。可叠加{maxStacks}层。',
  'entities.abilities.shield_slam.description': '用盾牌猛砸，造成$d点伤害，并获得{amount}点怒气。',
  'entities.abilities.defensive_stance.description':
    '谨慎防守的架势：产生的威胁提高30%，造成和受到的伤害都降低{value~}。',
  'entities.abilities.bloodrage.description': '付出{pct%}的生命，换取{amount}点怒气。',
  'entities.abilities.stormthrow.description': '掷出武器，造成$d点伤害。',
  'entities.abilities.raging_gale.description': '连击两次，每次造成{weaponDamage}外加$d点伤害，并获得{amount}点怒气。',
  'entities.abilities.revenge.description':
    '反击身前{radius}码内的敌人，造成$d点伤害。闪避、招架或格挡后，有机会免费使用。',
  'entities.abilities.raised_guard.description': '受到的物理伤害降低{value%}，持续{duration}秒。',
  'entities.abilities.pummel.description': '打断目标施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.deep_wounds.description': '暴击会使目标流血，在6秒内额外造成该次伤害的20%。',
  'entities.abilities.whirlwind.description': '攻击{radius}码内的所有敌人，造成$d点伤害。',
  'entities.abilities.red_harvest.description':
    '狂猛地连斩三次，每次造成{weaponDamage}外加$d点伤害，随后你激怒{duration}秒。',
  'entities.abilities.furious_mending.description': '在{duration}秒内恢复{pct%}的生命。',
  'entities.abilities.last_stand.description': '生命值提高{value}%，持续{duration}秒。',
  'entities.abilities.berserker_rage.description': '摆脱恐惧和昏迷，并激怒{duration}秒。',
  'entities.abilities.execute.description': '了结一名重伤的敌人，造成$d点伤害。',
  'entities.abilities.execute.specNote_fury': '使你获得{amount}点怒气。',
  'entities.abilities.breachmaker.description':
    '破开目标的防守，造成{weaponDamage}外加$d点伤害。{duration}秒内，目标受到你的伤害提高{value%}。',
  'entities.abilities.demoralizing_shout.description': '{radius}码内的敌人造成的伤害降低{pct%}，持续{duration}秒。',
  'entities.abilities.defiant_bellow.description': '迫使{radius}码内的所有敌人攻击你。',
  'entities.abilities.heroic_leap.description': '跃向指定地点，对那里的敌人造成$d点伤害。',
  'entities.abilities.razor_howl.description': '一声割人的嚎叫，对{radius}码内的敌人造成$d点伤害并使其减速。',
  'entities.abilities.cleave.description': '横斩身前{radius}码内的敌人，造成$d点伤害。',
  'entities.abilities.iron_resolve.description':
    '消耗20到40点怒气换取护盾，每点怒气吸收{mult}点伤害，持续{duration}秒。',
  'entities.abilities.faultline.description': '震裂身前的地面，造成$d点伤害，并使敌人昏迷{stunSec}秒。',
  'entities.abilities.intimidating_shout.description': '{radius}码内的敌人恐惧逃跑，持续{duration}秒。',
  'entities.abilities.emboldening_roar.description':
    '{duration}秒内，你接下来的{charges}次攻击必定暴击；{radius}码内每名队友的下一次攻击也必定暴击。',
  'entities.abilities.shield_wall.description': '受到的伤害降低{value%}，持续{duration}秒。',
  'entities.abilities.reckless_vow.description': '{duration}秒内，造成的伤害提高{value%}，受到的伤害提高{value:2%}。',
  'entities.abilities.red_banner.description':
    '插下一面战旗，{radius}码内的队友造成的伤害提高{allyBuffPct%}，持续{duration}秒。',
  'entities.abilities.sweeping_strikes.description': '{duration}秒内，你的攻击会同时命中另一名敌人。',
  'entities.abilities.rallying_cry.description': '全队生命值提高{pct%}，持续{duration}秒。',
  'entities.abilities.intervene.description': '冲到一名队友身边，为其抵挡$d点伤害，持续{duration}秒。',
  'entities.abilities.die_by_sword.description': '{duration}秒内，受到的伤害降低{value%}，闪避几率提高{value:2%}。',
  'entities.abilities.victory_rush.description':
    '击杀敌人后可用：造成{weaponDamage}外加$d点伤害，并恢复你{pct%}的生命。',
  'entities.abilities.piercing_howl.description': '使{radius}码内的敌人减速{mult~}，持续{duration}秒。',
  'entities.abilities.storm_bolt.description': '掷出武器，造成$d点伤害，并使目标昏迷{duration}秒。',
  'entities.abilities.recklessness.description': '{duration}秒内，怒气获取提高{value%}，暴击几率提高{value:2%}。',
  'entities.abilities.avatar.description': '挣脱除首领控制外的一切束缚，造成的伤害提高{value%}，持续{duration}秒。',
  'entities.abilities.bladestorm.description': '{duration}秒内，每秒对{radius}码内的所有敌人造成$d点伤害。',
  'entities.abilities.sanguine_aura.description':
    '你和近战队友的攻击速度与伤害提高{attackSpeedMult~}，持续{duration}秒。',
  'entities.abilities.seal_of_righteousness.description': '已经没人教了。',
  'entities.abilities.devotion_aura.description': '已经没人教了。',
  'entities.abilities.blessing_of_might.description': '已经没人教了。',
  'entities.abilities.crusader_strike.description': '已经没人教了。',
  'entities.abilities.exorcism.description': '已经没人教了。',
  'entities.abilities.rebuke.description': '已经没人教了。',
  'entities.abilities.holy_taunt.description': '已经没人教了。',
  'entities.abilities.holy_shock.description': '已经没人教了。',
  'entities.abilities.flash_of_light.description': '已经没人教了。',
  'entities.abilities.sacred_bulwark.description': '已经没人教了。',
  'entities.abilities.holy_light.description': '为一名队友恢复$d点生命。',
  'entities.abilities.divine_ascension.description':
    '消耗20点虔诚进入升华，最长45秒。带有标记的技能各消耗一层升华，获得额外效果。',
  'entities.abilities.divine_ascension.specNote_none':
    '在你选择专精之前，武器的每次命中都会积攒虔诚，并消耗升华层数造成额外的神圣伤害。',
  'entities.abilities.hammer_of_justice.description': '使目标昏迷{duration}秒。',
  'entities.abilities.hammer_of_grace.description':
    '掷出光之锤，造成$d点神圣伤害，恢复{restoreMana}点法力，并按伤害的{selfHealDamageFrac%}治疗你。',
  'entities.abilities.devotion_ward.description': '全队受到的伤害降低{value%}，直到你死亡或换用其他光环。',
  'entities.abilities.solar_step.description': '摆脱减速，移动速度提高{value~}，持续{duration}秒。',
  'entities.abilities.dawn_devotion.description': '全队攻击强度提高$b点，持续30分钟。',
  'entities.abilities.sacred_form.description':
    '治疗效果提高{value%}，暴击几率提高{value2%}，产生的威胁降低{value3%}。再次施放可解除。',
  'entities.abilities.vowkeeper_strike.description': '履行誓言的一击，造成{weaponDamage}外加$d点伤害。获得1点虔诚。',
  'entities.abilities.righteous_fury.description': '产生的威胁提高30%。',
  'entities.abilities.consecration.description':
    '圣化{radius}码内的地面，持续{duration}秒，每秒对其上的敌人造成$d点神圣伤害。首次命中获得1点虔诚。',
  'entities.abilities.recall_the_fallen.description': '复活一名倒下的队友，使其恢复{hpFrac%}的生命和法力。',
  'entities.abilities.divine_protection.description': '获得相当于你{pct%}生命的护盾，持续{duration}秒。',
  'entities.abilities.sacred_challenge.description': '迫使目标攻击你。',
  'entities.abilities.retribution_aura.description':
    '近战攻击队伍成员的敌人会受到$b点神圣伤害，队伍成员的自动攻击也额外造成同等伤害。持续到你死亡或换用其他光环。',
  'entities.abilities.bastion_rite.description': '{duration}秒内，受到的伤害降低{value%}，护甲提高{value%}。',
  'entities.abilities.grace_devotion.description': '全队每5秒恢复$b点法力，法术消耗降低{value2%}，持续30分钟。',
  'entities.abilities.lay_on_hands.description': '为一名队友恢复相当于你生命上限$d%的生命。',
  'entities.abilities.mercy_lance.description':
    '为一名队友恢复$d点生命，或刺穿一名敌人，造成{secondAmount}点神圣伤害。',
  'entities.abilities.final_edict.description': '以钢铁宣判，造成{weaponDamage}外加$d点伤害。获得1点虔诚。',
  'entities.abilities.solar_invocation.description':
    '唤下烈日：为一名队友恢复$d点生命，或灼烧一名敌人，造成{secondAmount}点神圣伤害。',
  'entities.abilities.faithforged_guard.description':
    '{duration}秒内，抵消你所受下一击的至多$b点伤害，并以神圣伤害如数奉还。',
  'entities.abilities.radiant_devotion.description': '全队法术强度提高$b点，持续30分钟。',
  'entities.abilities.life_covenant.description':
    '{duration}秒内，该队友受到下一次致命一击时不会死亡，而是保留{value%}的生命。',
  'entities.abilities.sunward_disc.description':
    '掷出盾牌，造成$d点神圣伤害，并弹向另外{jumps}名敌人，各造成{secondAmount}点伤害。',
  'entities.abilities.hushbrand.description': '打断目标施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.bastion_sweep.description': '挥盾横扫身前{radius}码内的敌人，造成$d点神圣伤害。',
  'entities.abilities.guardian_covenant.description': '你和一名队友受到的伤害降低{value%}，持续{duration}秒。',
  'entities.abilities.dawnfall.description': '圣光洒向{radius}码内的敌人，造成$d点伤害。获得1点虔诚。',
  'entities.abilities.dawns_embrace.description': '一段虔敬的长祷，为一名队友恢复$d点生命。',
  'entities.abilities.holy_shield.description':
    '{duration}秒内，格挡几率提高{value%}，并获得相当于你$d%生命的护盾。附近的敌人会转而攻击你。',
  'entities.abilities.valkyrs_calling.description':
    '飞向一名敌人，途中不受任何伤害，落地时对{radius}码内的敌人造成$d点神圣伤害。',
  'entities.abilities.avenging_wrath.description':
    '获得{amount}点虔诚，造成的伤害和治疗提高{value%}，持续{duration}秒。',
  'entities.abilities.radiant_chorus.description': '为{radius}码内的队伍成员恢复$d点生命。',
  'entities.abilities.oath_chain.description': '将一名敌人拖到你身边，并使其减速{slowMult~}，持续{slowDuration}秒。',
  'entities.abilities.hammer_of_wrath.description':
    '向重伤的敌人掷出战锤，造成$d点神圣伤害。神圣升华或复仇天罚期间，可对任意敌人使用。',
  'entities.abilities.beacon_of_light.description': '标记一名队友。你对他人的治疗有一部分也会惠及该队友。',
  'entities.abilities.sun_gods_verdict.description':
    '标记一名敌人，持续{duration}秒。第三次命中它的最终敕令或曙光降临会作出裁决：最终敕令造成{singleTargetMin}到{singleTargetMax}点伤害；曙光降临对{areaRadius}码内造成{areaMin}到{areaMax}点伤害，并使敌人昏迷{stunDuration}秒。',
  'entities.abilities.aegis_first_dawn.description':
    '撑起{radius}码的光之穹顶，持续{duration}秒。其中的队友受到的伤害降低{damageReduction%}，每秒恢复{tickMin}到{tickMax}点生命。撑到最后，会再恢复$d点生命，并使他们加速{speedMult~}，持续{speedDuration}秒。',
  'entities.abilities.veilbound_march.description':
    '化为灵体{duration}秒：移动速度提高{speedMult~}，护甲提高{armorPct}%，没有什么能困住你。被你穿过的敌人会被标记并灼烧，行军结束时再受到一次爆发伤害。',
  'entities.abilities.aura_mastery.description': '{duration}秒内，你的虔诚光环效果加倍。',
  'entities.abilities.mend_pet.description': '已经没人教了。',
  'entities.abilities.wyvern_sting.description': '已经没人教了。',
  'entities.abilities.raptor_strike.description': '迅速一刀，造成{weaponDamage}外加$d点伤害，命中后恢复15点专注。',
  'entities.abilities.raptor_strike.specNote_survival': '同时积累狩猎势头。',
  'entities.abilities.trueshot_aura.description': '全队攻击强度提高$b点，持续30分钟。',
  'entities.abilities.aspect_of_the_hawk.description': '借来鹞鹰的锐利，攻击强度提高$b点。同时只能使用一种伪装。',
  'entities.abilities.serpent_sting.description': '射出带毒的倒刺，在{duration}秒内造成$o点伤害。',
  'entities.abilities.trailbreak.description': '向后跃出{distance}码。',
  'entities.abilities.arcane_shot.description': '射出一箭，造成$d点奥术伤害。',
  'entities.abilities.aspect_of_the_monkey.description': '借来松貂的敏捷，闪避几率提高{value%}。同时只能使用一种伪装。',
  'entities.abilities.aspect_of_the_cheetah.description':
    '借来骏马的步伐，移动速度提高{value~}。同时只能使用一种伪装。',
  'entities.abilities.pack_command.description':
    '你的野兽攻击目标，造成$d点伤害。命中后恢复{focus}点专注，并积累兽群凶猛，每层使野兽伤害提高10%；3层时，此技能变为放出猛兽。',
  'entities.abilities.measured_shot.description': '沉着一射，造成$d点伤害，获得{amount}点专注。',
  'entities.abilities.hunting_momentum.description':
    '开膛打击会积累势头，持续8秒，最多3层。3层时，你的下一次武器攻击更强。',
  'entities.abilities.fieldcraft_reentry.description': '使用辟径后，12秒内的下一次攻击会消耗势头，造成更多伤害。',
  'entities.abilities.bloodhook.description': '钩住一名敌人并冲上前去，使其在{bleedDuration}秒内流血，共受到$d点伤害。',
  'entities.abilities.wildheart.description': '在{duration}秒内恢复{pct%}的生命。',
  'entities.abilities.concussive_shot.description': '使目标减速{mult~}，持续{duration}秒。',
  'entities.abilities.shellskin.description': '受到的伤害降低{value%}，持续{duration}秒。期间无法攻击。',
  'entities.abilities.counter_shot.description': '打断目标施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.tame_beast.description':
    '赢得一头野兽的信任；它的等级不能比你高，也不能是精英。同时只能有一个伙伴。',
  'entities.abilities.dismiss_pet.description': '让你的伙伴回归野外。',
  'entities.abilities.revive_pet.description':
    '在{duration}秒内为你的伙伴恢复$o点生命；若它已死亡，则使其以35%的生命复活。',
  'entities.abilities.wing_clip.description':
    '砍出一刀，造成{weaponDamage}外加$d点伤害，并使目标减速{mult~}，持续{duration}秒。',
  'entities.abilities.bestial_wrath.description':
    '{duration}秒内，你的野兽伤害提高{value%}，你的伤害提高{value:2%}。期间使用的放出猛兽伤害提高50%。',
  'entities.abilities.cold_focus.description': '获得{amount}点专注。接下来3次射击消耗减半，伤害提高20%。',
  'entities.abilities.mongoose_bite.description': '撕开伤口，造成{weaponDamage}外加$d点伤害。',
  'entities.abilities.volley.description':
    '箭雨落向指定地点，持续{duration}秒，每秒两次对{radius}码内的敌人造成$d点伤害。',
  'entities.abilities.frostjaw_trap.description':
    '在目标脚下或你自己脚下布置陷阱。首个踩中的敌人被定身{rootDuration}秒，{radius}码内的所有敌人减速{slowMult~}，持续{slowDuration}秒。',
  'entities.abilities.aimed_shot.description': '拉满弓弦的致命一箭，造成$d点伤害。',
  'entities.abilities.shrapnel_charge.description':
    '在目标身上爆炸，造成$d点伤害。{radius}码内的敌人受到{splashMin}到{splashMax}点伤害，并在{spreadDuration}秒内流血，共受到{spreadTotal}点伤害。',
  'entities.abilities.rapid_fire.description': '在{duration}秒内射出{ticks}支箭，每支造成$d点伤害。射击时可以移动。',
  'entities.abilities.stampede.description':
    '{beasts}头野兽加入狩猎，持续{duration}秒，各自每{attackInterval}秒造成$d点伤害。它们离开后，每次兽群号令都有机会让它们提前归来。',
  'entities.abilities.bloodtrail_assault.description':
    '{duration}秒内，你的钩子会蔓延到周围敌人，野兽也会跟着每次撕咬一同出击。',
  'entities.abilities.unleash_beast.description':
    '消耗兽群凶猛：你的野兽造成$d点伤害，并猛击{radius}码内的敌人，造成{secondAmount}点伤害（目标以外的敌人再提高{secondaryClapMult~}）。随后它狂乱{frenzyDuration}秒：伤害提高25%，攻击速度提高35%，你的凶煞射击也会命中目标身旁的2名敌人。',
  'entities.abilities.startle_shot.description': '使目标停在原地，持续{duration}秒。受到伤害会解除。',
  'entities.abilities.deterrence.description': '闪避几率提高{value%}，持续{duration}秒。',
  'entities.abilities.multi_shot.description': '射出一片箭矢，对指定地点{radius}码内的敌人造成$d点伤害。',
  'entities.abilities.frost_trap.description': '在脚下布置陷阱，冻结首个触碰它的敌人，持续{duration}秒。',
  'entities.abilities.aspect_of_the_wild.description':
    '{radius}码内的队友攻击强度提高{amount}点，攻击速度提高{mult~}，持续5分钟。',
  'entities.abilities.pack_rally.description':
    '换上骏足伪装，并鼓舞{radius}码内的队友：{duration:2}秒内移动速度提高{value~}，攻击和施法速度提高10%。',
  'entities.abilities.sinister_strike.description': '飞快一刀，造成{weaponDamage}外加$d点伤害。获得1个连击点。',
  'entities.abilities.sinister_strike.specNote_combat': '极限期间变为抡拳重击。',
  'entities.abilities.sinister_strike.specNote_assassination': '增加一层毒之仪式。',
  'entities.abilities.eviscerate.description': '终结一击，造成$d点伤害。',
  'entities.abilities.eviscerate.specNote_combat': '连击点达到4点或以上时，进入极限，持续8秒，期间变为熄灯一拳。',
  'entities.abilities.eviscerate.specNote_assassination': '毒之仪式达到6层时变为毒裂。',
  'entities.abilities.garrote.description':
    '用钢丝勒住喉咙，造成$d点伤害，并在{duration}秒内再造成$o点伤害。获得1个连击点。',
  'entities.abilities.garrote.specNote_subtlety': '潜行中使用时积累暮影。',
  'entities.abilities.stealth.description':
    '融入阴影进入潜行，移动速度降低{value~}。攻击或受到伤害会现身。再次施放可解除。',
  'entities.abilities.stealth.specNote_subtlety': '从潜行中发起的攻击会积累暮影；达到3层时，下一次免费，且无需潜行。',
  'entities.abilities.backstab.description': '从背后捅刀，造成{weaponDamage}外加$d点伤害。获得1个连击点。',
  'entities.abilities.backstab.specNote_assassination': '增加一层毒之仪式。',
  'entities.abilities.ambush.description': '从背后扑向目标，造成{weaponDamage}外加$d点伤害。获得1个连击点。',
  'entities.abilities.ambush.specNote_subtlety': '潜行中使用时积累暮影。拥有3层暮影时，从任何方向都能使用。',
  'entities.abilities.gouge.description':
    '一记戳击，造成$d点伤害，使目标痛得睁不开眼，持续{duration}秒，并获得1个连击点。受到伤害会解除。',
  'entities.abilities.kick.description': '打断目标施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.evasion.description': '闪避几率提高{value%}，持续{duration}秒。',
  'entities.abilities.kidney_shot.description': '终结技：使目标昏迷{base}秒，每个连击点再延长{perCombo}秒。',
  'entities.abilities.cheap_shot.description': '潜行中可用：使目标昏迷{duration}秒，并获得2个连击点。',
  'entities.abilities.cheap_shot.specNote_subtlety': '潜行中使用时积累暮影。',
  'entities.abilities.slice_and_dice.description':
    '终结技：攻击速度提高{mult~}，持续{basedur}秒，每个连击点再延长{perCombo}秒。',
  'entities.abilities.sprint.description': '移动速度提高{value~}，持续{duration}秒。',
  'entities.abilities.sap.description': '敲晕一名毫无防备的敌人，持续{duration}秒。受到伤害会醒来。',
  'entities.abilities.crippling_poison.description': '为武器涂毒，持续30分钟：命中时有几率使目标减速40%，持续8秒。',
  'entities.abilities.venom_dart.description': '掷出毒镖，造成$d点伤害，获得1个连击点。',
  'entities.abilities.venom_dart.specNote_assassination': '增加一层毒之仪式。',
  'entities.abilities.expose_armor.description': '终结技：每个连击点削去目标2%的护甲，至多$d%，持续30秒。',
  'entities.abilities.rupture.description':
    '终结技：使目标流血{baseDuration}秒，每个连击点再延长{perComboDuration}秒；五个连击点时共造成$o点伤害。',
  'entities.abilities.instant_poison.description': '为武器涂毒，持续30分钟，每次命中额外造成$d点伤害。',
  'entities.abilities.deadly_poison.description': '为武器涂上更恶毒的药剂，持续30分钟，每次命中额外造成$d点伤害。',
  'entities.abilities.vanish.description': '遁入潜行，最长{duration}秒，战斗中也能使用。',
  'entities.abilities.adrenaline_rush.description': '能量恢复速度加倍，持续{duration}秒。',
  'entities.abilities.blind.description': '使目标失明{duration}秒。受到伤害会解除。',
  'entities.abilities.cold_blood.description': '{duration}秒内，你的下一次攻击必定暴击。',
  'entities.abilities.blade_flurry.description': '{duration}秒内，攻击速度提高{value~}，并同时命中另一名敌人。',
  'entities.abilities.hemorrhage.description':
    '划开血管，造成{weaponDamage}外加$d点伤害，获得1个连击点。目标受到的流血伤害提高{value%}，持续{duration}秒。',
  'entities.abilities.smoke_screen.description': '{duration}秒内，闪避几率提高{value%}，附近的敌人减速{mult~}。',
  'entities.abilities.flurry_of_knives.description': '飞刀射向{radius}码内的敌人，造成$d点伤害。',
  'entities.abilities.veilstrike.description':
    '造成{weaponDamage}外加$d点伤害，获得1个连击点。你造成的伤害提高{value%}，持续{duration}秒。',
  'entities.abilities.ghostly_strike.description':
    '造成{weaponDamage}外加$d点伤害，获得1个连击点。你的闪避几率提高{value%}，持续{duration}秒。',
  'entities.abilities.cloak_of_shadows.description': '摆脱有害魔法，受到的伤害降低{value%}，持续{duration}秒。',
  'entities.abilities.shadowstep.description': '穿过阴影，来到敌人背后。',
  'entities.abilities.body_blow.description': '沉重的勾拳，造成{weaponDamage}外加$d点伤害。获得2个连击点，并积累极限。',
  'entities.abilities.knockout_blow.description':
    '以终结一击收束极限，造成$d点伤害，每层极限使其提高25%，并恢复{amount}点能量。',
  'entities.abilities.thieves_chorus.description':
    '{radius}码内的队伍成员攻击和施法速度提高{mult~}，持续{duration}秒。之后他们会气喘一阵，暂时无法再次获得这类加速。',
  'entities.abilities.preparation.description': '快腿、鬼影步和烟遁步立即就绪。',
  'entities.abilities.venomrend.description':
    '消耗毒之仪式，打出终结一击，造成$d点伤害。目标身上的流血立即爆发，新的伤口在{duration}秒内造成$o点伤害，你恢复{amount}点能量。',
  'entities.abilities.smite.description': '灼热的诗句，造成$d点神圣伤害。',
  'entities.abilities.lesser_heal.description': '为一名队友恢复$d点生命。',
  'entities.abilities.power_word_fortitude.description': '全队耐力提高{value}%，持续30分钟。',
  'entities.abilities.holy_nova.description':
    '为{radius}码内的队伍成员恢复$d点生命，并对其中的敌人造成{secondAmount}点神圣伤害。',
  'entities.abilities.shadow_word_pain.description': '一曲使人腐朽的挽歌，在{duration}秒内造成$o点暗影伤害。',
  'entities.abilities.veilstep.description': '穿过帷幕，向前移动{distance}码。',
  'entities.abilities.mind_blast.description': '击碎心智，造成$d点暗影伤害。',
  'entities.abilities.power_word_shield.description': '为一名队友抵挡$d点伤害，持续{duration}秒。',
  'entities.abilities.renew.description': '在{duration}秒内为一名队友恢复$o点生命。',
  'entities.abilities.psychic_scream.description': '{radius}码内的敌人恐惧逃跑，持续{duration}秒。受到伤害时可能解除。',
  'entities.abilities.scouring_mercy.description':
    '对一名敌人造成$d点神圣伤害，或为一名队友恢复{secondAmount}点生命。与你以教义相连的队友会按伤害的30%受到治疗。',
  'entities.abilities.prayer_of_healing.description': '为{radius}码内的队伍成员恢复$d点生命。',
  'entities.abilities.seraphic_vigil.description':
    '守望一名队友，持续{duration}秒。其生命被打到35%以下时，恢复$b点生命。',
  'entities.abilities.summon_tithefiend.description':
    '消耗全部幽暗什一税，召唤什一魔，持续6到15秒。它每2秒造成20到24点外加你15%法术强度的暗影伤害，层数越多越强。',
  'entities.abilities.shadowform.description': '造成的暗影伤害提高{value%}，受到的伤害降低{value2%}。施放治疗会解除。',
  'entities.abilities.power_infusion.description': '一名队友的施法速度提高{value~}，持续{duration}秒。',
  'entities.abilities.heal.description': '为一名队友恢复$d点生命。',
  'entities.abilities.mind_flay.description': '消磨目标的心智，每秒造成$d点暗影伤害，持续{duration}秒。',
  'entities.abilities.martyrs_aegis.description': '一名队友受到的伤害降低{value%}，持续{duration}秒。',
  'entities.abilities.choir_of_deliverance.description':
    '歌唱{duration}秒，每2秒为{radius}码内的队伍成员恢复$d点生命。',
  'entities.abilities.flash_heal.description': '迅速为一名队友恢复$d点生命。',
  'entities.abilities.silence.description': '使目标沉默{duration}秒。',
  'entities.abilities.mind_sear.description':
    '灼烧指定地点{radius}码内敌人的心智，每秒造成$d点暗影伤害，持续{duration}秒。',
  'entities.abilities.inner_focus.description': '{duration}秒内，你的下一个法术无消耗，且无法被打断。',
  'entities.abilities.desperate_prayer.description': '立即恢复你{pct%}的生命。',
  'entities.abilities.frostbrand_weapon.description': '已经没人教了。',
  'entities.abilities.lightning_bolt.description': '掷出一道弧形闪电，造成$d点自然伤害。',
  'entities.abilities.lightning_bolt.specNote_elemental': '命中时储存1层雷霆。',
  'entities.abilities.healing_wave.description': '为一名队友恢复$d点生命。',
  'entities.abilities.rockbiter_weapon.description': '将岩石之力附于武器，持续30分钟，每次命中额外造成$d点伤害。',
  'entities.abilities.lightning_shield.description':
    '{charges}颗电火花环绕着你，持续10分钟。每颗会击中一次攻击者，造成$b点自然伤害。',
  'entities.abilities.earth_shock.description': '冲击目标，造成$d点伤害，打断其施法并封锁{lockout}秒。',
  'entities.abilities.thunder_reservoir.description':
    '弧光箭和天枝闪电会储存雷霆，至多5点，由大地冲击和断层苏醒释放。弧光箭有25%几率使天枝闪电在10秒内就绪：瞬发，消耗减半，并储存3点雷霆。',
  'entities.abilities.flametongue_weapon.description':
    '武器燃起火焰，持续30分钟：每次命中造成$d点火焰伤害，法术强度提高$b点。',
  'entities.abilities.elemental_mastery.description': '12秒内，你的下一次弧光箭或天枝闪电为瞬发，下一次雷霆爆发更强。',
  'entities.abilities.galeheart_weapon.description':
    '将狂风附于武器，持续30分钟：你的攻击会推动战灵律动，风会重复你的攻击。',
  'entities.abilities.warspirit_cadence.description':
    '武器每命中三次，获得风暴施法：下一次闪电或治疗为瞬发，消耗减半。',
  'entities.abilities.stormstrike.description': '雷霆般的一击，造成{weaponDamage}外加$d点伤害。',
  'entities.abilities.lifespring_weapon.description':
    '将泉水附于武器，持续30分钟：你的部分治疗会在队友身上汇成愈合之流。',
  'entities.abilities.tidecall.description': '一道浪潮，立即为一名队友恢复$d点生命。',
  'entities.abilities.flame_shock.description': '灼烧目标，造成$d点伤害，并在{duration}秒内再造成$o点伤害。',
  'entities.abilities.ghost_wolf.description': '化为幽灵狼，移动速度提高{value~}。攻击会解除。',
  'entities.abilities.frost_shock.description': '冻伤目标，造成$d点伤害，并使其减速{mult~}，持续{duration}秒。',
  'entities.abilities.chain_heal.description':
    '为一名队友恢复$d点生命，再依次跳向另外{jumps}名队友，每跳的治疗量为上一跳的{falloff%}。',
  'entities.abilities.unleash_weapon.description':
    '释放你的武器之灵。炽焰灼烧敌人并储存2点雷霆；风心打击敌人并使你加速；磐石打击并嘲讽敌人，同时守护你；生命泉引爆一名队友身上的愈合之流。',
  'entities.abilities.chain_lightning.description': '闪电击中目标和另外{jumps}名敌人，各造成$d点自然伤害。',
  'entities.abilities.stormsurge.description': '消耗风暴施法时，有25%几率使先祖打击立即就绪。',
  'entities.abilities.earthquake.description':
    '指定地点{radius}码内的大地隆动{duration}秒，每{interval}秒造成$d点自然伤害。雷霆达到5点时会全部消耗，使伤害加倍。',
  'entities.abilities.bloodlust.description':
    '{radius}码内的队伍成员攻击和施法速度提高{mult~}，持续{duration}秒。之后10分钟内无法再次获得此效果。',
  'entities.abilities.elemental_trance.description':
    '{duration}秒内，受到的伤害降低{value%}，造成伤害的20%转化为法力。',
  'entities.abilities.ancestor_return.description': '复活40码内所有倒下的队友，使其恢复{hpFrac%}的生命和法力。',
  'entities.abilities.stoneward.description':
    '守护一名队友60秒。接下来受到的6次攻击，每次都会为其恢复5%的生命，每3秒至多一次。',
  'entities.abilities.earthbind.description': '使指定地点{radius}码内的敌人定身{duration}秒，随后减速40%，持续6秒。',
  'entities.abilities.healing_stream.description': '一股泉水，在{duration}秒内为一名队友恢复$o点生命。',
  'entities.abilities.primal_exaltation.description': '12秒内，众灵有求必应：雷霆、律动和愈合之流都积累得更快。',
  'entities.abilities.fireball.description': '掷出一团余烬，造成$d点火焰伤害，并在{duration}秒内再造成$o点伤害。',
  'entities.abilities.frost_armor.description': '以白霜裹身，护甲提高$b点，持续30分钟。',
  'entities.abilities.arcane_intellect.description': '全队智力提高{value}%，持续30分钟。',
  'entities.abilities.frostbolt.description': '一支霜凇长矛，造成$d点冰霜伤害，并使目标减速{mult~}，持续{duration}秒。',
  'entities.abilities.conjure_water.description': '凭空凝出2瓶水。等级越高，水越好。',
  'entities.abilities.conjure_food.description': '凭空凝出2个面包。等级越高，面包越好。',
  'entities.abilities.frost_nova.description':
    '寒冰从你身上迸发：{radius}码内的敌人受到$d点冰霜伤害，并被定身{duration}秒。受到伤害时可能挣脱。',
  'entities.abilities.arcane_missiles.description':
    '{duration}秒内每秒射出一枚飞镖，每枚造成$d点奥术伤害。消耗你的奥术充能来提高伤害。',
  'entities.abilities.temporal_barrier.description': '为一名队友抵挡$d点伤害，持续{duration}秒。',
  'entities.abilities.arcane_surge.description':
    '造成$d点奥术伤害，并留下一层奥术充能，最多4层。每层都使下一次以太激涌更强、更快，消耗也贵得多。',
  'entities.abilities.temporal_mend.description': '让伤口倒流，为一名队友恢复$d点生命。',
  'entities.abilities.fire_blast.description': '余烬立即落在目标身上，造成$d点火焰伤害。施法时也能使用。',
  'entities.abilities.pyroblast.description':
    '一杆巨大的火焰之枪，造成$d点火焰伤害，并在{duration}秒内再造成$o点伤害。',
  'entities.abilities.hot_streak.description': '火焰法术连续暴击两次后，下一次炎枪或烈焰轰击为瞬发且无消耗。',
  'entities.abilities.blazing_barrier.description': '吸收$d点伤害，持续{duration}秒，并对攻击者造成$b点灼烧伤害。',
  'entities.abilities.ice_lance.description': '一枚冰片，造成$d点伤害。对冻结的目标造成三倍伤害。',
  'entities.abilities.fingers_of_frost.description': '霜凇长矛有15%几率使你的下一次冰枪视目标为冻结。最多保留2次。',
  'entities.abilities.brain_freeze.description': '霜凇长矛有20%几率使你的下一次寒冬连鞭为瞬发且无消耗。',
  'entities.abilities.ice_barrier.description': '一层寒霜面纱，吸收$d点伤害，持续{duration}秒。',
  'entities.abilities.blink.description': '向前闪现{distance}码，并摆脱定身。',
  'entities.abilities.polymorph.description':
    '将一头野兽或一名人形生物变成绵羊，持续{duration}秒。绵羊恢复得很快，受到伤害会解除。',
  'entities.abilities.arcane_explosion.description': '以太迸发，对{radius}码内的敌人造成$d点伤害。',
  'entities.abilities.temporal_echo.description':
    '为一名队友恢复$d点生命。{duration}秒内，你的奥术伤害有一部分也会治疗该队友。',
  'entities.abilities.collective_reversal.description':
    '逆转40码内所有倒下队友的死亡，使其以{hpFrac%}的生命和法力站起来。',
  'entities.abilities.flurry.description': '挥出三记冰鞭，每记造成$d点冰霜伤害。接下来2个法术视目标为冻结。',
  'entities.abilities.counterspell.description': '打断目标施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.presence_of_mind.description': '{duration}秒内，你的下一个法术为瞬发。',
  'entities.abilities.summon_water_elemental.description': '一个水元素与你并肩作战。',
  'entities.abilities.perfect_moment.description': '立即获得4层奥术充能。10秒内，以太飞镖不会消耗充能。',
  'entities.abilities.scorch.description':
    '烫伤目标，造成$d点火焰伤害，并使你的移动速度提高{value~}，持续{duration}秒。可移动施法。',
  'entities.abilities.combustion.description': '火焰法术的暴击几率提高{value%}，持续{duration}秒。',
  'entities.abilities.ignition.description': '火焰暴击会在6秒内额外灼烧该次伤害的30%。',
  'entities.abilities.cauterize.description':
    '受到致命一击时不会死亡，而是保留30%生命值，并灼烧自己6秒。5分钟后才能再次救你一命。',
  'entities.abilities.blizzard.description':
    '冰雹落在指定地点{radius}码内，持续{duration}秒，每秒造成$d点冰霜伤害并减速{slowMult~}。每次命中都会让寒冰宝珠更快就绪。',
  'entities.abilities.shatter.description': '对冻结的目标，法术暴击几率提高30%。',
  'entities.abilities.fireball_form.description':
    '化为飘荡的余火，移动速度提高{value~}，但无法攻击或施法。再次施放可恢复原形。',
  'entities.abilities.evocation.description': '引导{duration}秒，每秒恢复{amount}点法力。',
  'entities.abilities.temporal_cascade.description':
    '为一名队友及其{radius}码内最近的队友恢复$d点生命，共{maxTargets}人。{duration}秒内，你的奥术伤害有一部分也会治疗他们。',
  'entities.abilities.flamestrike.description': '一道火柱轰击指定地点{radius}码内的敌人，造成$d点火焰伤害。',
  'entities.abilities.icy_veins.description': '施法速度提高{value~}，持续{duration}秒。',
  'entities.abilities.cone_of_cold.description':
    '冻伤身前的敌人，造成$d点冰霜伤害，并使其减速{slowMult~}，持续{slowDuration}秒。',
  'entities.abilities.arcane_power.description': '造成的伤害和治疗提高{value%}，持续{duration}秒。',
  'entities.abilities.temporal_rewind.description':
    '{radius}码内的队友恢复过去{windowSec}秒内所受伤害的{fraction%}，至多为其生命的{maxHpFraction%}。',
  'entities.abilities.temporal_hourglass.description':
    '放下一只沙漏，等待$g秒。踏上它的敌人会凝滞$e秒（玩家为$p秒），受伤即解除。你或一名队友则在凝滞中休息$t秒，恢复$h%的生命，冷却速度加快$s%（队友为$a%）。',
  'entities.abilities.dragons_breath.description':
    '按住以吸气，松开则喷出锥形烈焰：从$d点火焰伤害和{incapacitateDuration}秒眩晕起，最高可达{secondAmount}点和{incapacitateDuration:4}秒。吸满气必定暴击。',
  'entities.abilities.deep_freeze.description': '将目标完全冻结，持续{duration}秒。',
  'entities.abilities.ice_block.description': '寒冰使你免受一切伤害，持续{duration}秒。期间无法行动。',
  'entities.abilities.frozen_orb.description':
    '一颗冰珠向前飘行{duration}秒，每秒对{radius}码内的敌人造成$d点冰霜伤害并减速30%，同时为你带来冰柱。',
  'entities.abilities.temporal_reversal.description':
    '逆转一名队友的死亡，战斗中也能使用。该队友以{hpFrac%}的生命和法力站起来。',
  'entities.abilities.meteor.description':
    '一颗星辰坠向指定地点，对{radius}码内造成$d点火焰伤害，随后地面燃烧{duration}秒，每秒造成{secondAmount}点伤害。',
  'entities.abilities.glacial_spike.description':
    '消耗5根冰柱，射出巨大的尖刺，造成$d点冰霜伤害，并使目标定身{duration}秒。',
  'entities.abilities.glacial_front.description':
    '按住以聚集寒冰锋面，松开则释放：造成$d点至{secondAmount}点冰霜伤害，并减速{slowMult~}，持续{slowDuration}秒。蓄满时还会定身。',
  'entities.abilities.temporal_acceleration.description':
    '{radius}码内的队伍成员攻击和施法速度提高{mult~}，持续{duration}秒。之后10分钟内无法再次获得此效果。',
  'entities.abilities.ice_floes.description': '{duration}秒内，你可以移动施法。',
  'entities.abilities.spellsteal.description': '夺走敌人的一个增益，据为己有。',
  'entities.abilities.mass_barrier.description': '为{radius}码内的队伍成员抵挡{amount}点伤害，持续{duration}秒。',
  'entities.abilities.greater_invisibility.description': '从视线中消失，持续{duration}秒。',
  'entities.abilities.rings_of_frost.description':
    '布下一圈寒冰，存在{duration:2}秒，越过它的敌人会被定身{duration}秒。',
  'entities.abilities.cold_snap.description': '你的冰霜防御技能立即就绪。',
  'entities.abilities.overload.description': '你的下一个法术增强{value%}，法术强度的加成不计在内。',
  'entities.abilities.power_echo.description': '你的下一个法术会再次命中，效果为{value%}。',
  'entities.abilities.rune_of_power.description':
    '刻下一枚符文，持续{duration}秒：站在上面的队友造成的伤害提高{allyBuffPct%}。',
  'entities.abilities.voidfeast.description': '已经没人教了。',
  'entities.abilities.death_coil.description': '已经没人教了。',
  'entities.abilities.summon_succubus.description': '已经没人教了。',
  'entities.abilities.summon_felhunter.description': '已经没人教了。',
  'entities.abilities.summon_felguard.description': '已经没人教了。',
  'entities.abilities.summon_doomguard.description': '已经没人教了。',
  'entities.abilities.shadow_bolt.description': '射出一支暗影之箭，造成$d点暗影伤害。',
  'entities.abilities.demon_skin.description': '使皮肤变硬，护甲提高$b点，持续30分钟。',
  'entities.abilities.summon_imp.description': '召唤一只向敌人投掷火焰的烬灵。',
  'entities.abilities.immolate.description': '灼烧目标，造成$d点火焰伤害，并在{duration}秒内再造成$o点伤害。',
  'entities.abilities.corruption.description': '使目标腐朽，在{duration}秒内造成$o点暗影伤害。',
  'entities.abilities.life_tap.description': '用$d点生命换取{mana}点法力。',
  'entities.abilities.evil_eye.description': '让你的邪眼盯住目标。它的所作所为会积累你的定罪。',
  'entities.abilities.needle_of_fate.description':
    '刺穿目标，造成$d点暗影伤害，获得{condemnation}点定罪和一根命运丝线。',
  'entities.abilities.soul_harvest.description': '收割目标，造成$d点暗影伤害，获得一块灵魂残片。',
  'entities.abilities.raise_graveguard.description': '唤起一名会嘲讽敌人的墓穴守卫。',
  'entities.abilities.chaos_bolt.description': '一支毁灭之箭，造成$d点火焰伤害。',
  'entities.abilities.conflagrate.description': '立即引出献祭之火的一次伤害。获得1点毁灭。',
  'entities.abilities.summon_voidwalker.description': '召唤一只能牵制敌人的暮影魔。',
  'entities.abilities.fear.description': '使目标恐惧{duration}秒。受到伤害时可能解除。',
  'entities.abilities.soul_lance.description': '消耗2块灵魂残片，刺穿目标，造成$d点暗影伤害。',
  'entities.abilities.curse_of_agony.description': '折磨目标，在{duration}秒内造成$o点暗影伤害。',
  'entities.abilities.sentence.description':
    '消耗全部定罪进行审判：最低20点时造成$d点暗影伤害，100点时造成{secondAmount}点。每根命运丝线使其提高10%。50点起，按伤害的20%治疗你；80点起，8码内的敌人受到该伤害的30%。',
  'entities.abilities.raise_skeletal_warrior.description': '唤起一名骷髅战士，持续{duration}秒。',
  'entities.abilities.drain_life.description': '每秒吸取$d点暗影伤害，持续{duration}秒，并按其中的{healFrac%}治疗你。',
  'entities.abilities.bone_armor.description': '为你抵挡$d点伤害，持续{duration}秒。',
  'entities.abilities.rain_of_fire.description':
    '火雨落在指定地点{radius}码内，持续{duration}秒，每秒造成$d点火焰伤害。',
  'entities.abilities.spell_lock.description': '打断敌人施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.cursed_accomplice.description': '将一名队友或你自己绑为共犯：攻击被标记的敌人会积累定罪。',
  'entities.abilities.corpse_explosion.description': '引爆你的一名仆从，对指定地点周围造成$d点暗影伤害。',
  'entities.abilities.searing_pain.description': '烫伤目标，造成$d点火焰伤害，并把它的怒火引到你身上。',
  'entities.abilities.siphon_life.description': '在{duration}秒内夺取$o点生命，归你所有。',
  'entities.abilities.raise_bone_mage.description': '唤起一名骸骨法师，持续{duration}秒。',
  'entities.abilities.shadowburn.description': '灼烧濒死的敌人，造成$d点伤害。获得2点毁灭。',
  'entities.abilities.hex_of_violence.description':
    '目标接下来的{charges}次攻击，每次都会使其自身受到{damage:1}点伤害，并为你带来{condemnation}点定罪。',
  'entities.abilities.ossuary_mark.description':
    '{duration}秒内，储存你和仆从对目标所造成伤害的四分之一，至多{value2}点，随后爆发。再次就绪后，可再次施放以提前引爆。',
  'entities.abilities.cinderhide.description':
    '火焰裹身{duration}秒：受到的伤害降低{value%}，近战攻击者受到{value:2}点火焰伤害。',
  'entities.abilities.umbral_anchor.description': '留下一个锚，持续2分钟。在{maxDistance}码内再次施放即可返回。',
  'entities.abilities.cruel_pact.description': '付出{hpPct%}的生命，换取{condemnation}点定罪。',
  'entities.abilities.reaping_command.description': '你的所有仆从同时攻击目标。',
  'entities.abilities.desolation.description': '每使用两次引爆烈焰，你的下一次毁灭箭或火雨就会加快。可叠加2层。',
  'entities.abilities.coven.description': '以小邪眼标记目标周围至多3名敌人，持续{duration}秒。',
  'entities.abilities.sacrifice_undead.description': '献出你唤起的最弱仆从，恢复{healPct%}的生命。',
  'entities.abilities.ruinous_brand.description':
    '为一名敌人打上烙印，持续{duration}秒。你接下来3个直接伤害法术，它也会承受一部分。',
  'entities.abilities.soulwell.description': '升起一口井，为队伍提供灵魂石，持续3分钟。',
  'entities.abilities.vicarious_suffering.description':
    '{duration}秒内，替一名队友承受五分之一的伤害，并将其化为定罪。',
  'entities.abilities.funeral_harvest.description': '死于你攻击之下的敌人会留下一块灵魂残片，每3秒至多一块。',
  'entities.abilities.litany_of_guilt.description':
    '{duration}秒内，定罪每次提升，都会对邪眼附近的4名敌人造成$d点伤害。',
  'entities.abilities.raise_gravewing.description': '消耗3块灵魂残片，唤起一只墓翼，持续{duration}秒。',
  'entities.abilities.duskfire_claim.description':
    '索取目标{duration}秒。若它在此期间死亡，你获得3点毁灭。它会被灼烧，共受到$o点伤害。',
  'entities.abilities.possess_evil_eye.description':
    '{duration}秒内，你的邪眼凝视速度加倍，判决伤害提高20%，并以30%的伤害再次打击。',
  'entities.abilities.unholy_command.description': '{duration}秒内，你的仆从伤害提高{damage%}，行动速度提高{haste%}。',
  'entities.abilities.summon_infernal.description': '一尊炎魔巨像从天而降，战斗{duration}秒。',
  'entities.abilities.hour_of_judgment.description': '获得{gain}点定罪和3根命运丝线。下一次判决返还30点定罪。',
  'entities.abilities.army_of_the_dead.description': '你麾下的每种仆从各多唤起一名，持续{duration}秒。',
  'entities.abilities.metamorphosis.description':
    '化身巫妖{duration}秒：造成的暗影伤害提高{value%}，灵魂长枪可以穿透敌人，你的大军也会得到强化。',
  'entities.abilities.sacrilegious_march.description':
    '移动速度提高{value~}，但每秒失去{healthDrainPctMax%}的生命。生命低于{disableBelowHpPct%}或再次施放时结束。',
  'entities.abilities.curse_of_exhaustion.description': '使目标减速{mult~}，持续{duration}秒。',
  'entities.abilities.howl_of_terror.description': '{radius}码内的敌人恐惧逃跑，持续{duration}秒。受到伤害时可能解除。',
  'entities.abilities.dark_pact.description':
    '付出当前生命的{pct%}，换取相当于生命上限{pct:2%}的护盾，持续{duration}秒。',
  'entities.abilities.abyssal_rift.description':
    '撕开地面：{radius}码内的敌人被拖入其中，受到$d点暗影伤害，并昏迷{stunSec}秒。首领只受到伤害。',
  'entities.abilities.wrath.description': '掷出一股野性之力，造成$d点自然伤害。',
  'entities.abilities.healing_touch.description': '为一名队友恢复$d点生命。',
  'entities.abilities.mark_of_the_wild.description': '全队所有属性提高{value}%，持续30分钟。',
  'entities.abilities.rejuvenation.description': '在{duration}秒内为一名队友恢复$o点生命。',
  'entities.abilities.moonfire.description': '灼烧目标，造成$d点奥术伤害，并在{duration}秒内再造成$o点伤害。',
  'entities.abilities.bear_form.description': '变成熊：护甲和生命大幅提高，以怒气代替法力。',
  'entities.abilities.maul.description': '沉重的碾击，造成{weaponDamage}外加$d点伤害。',
  'entities.abilities.growl.description': '迫使目标攻击你。',
  'entities.abilities.moonkin_form.description':
    '化为月翼：法术伤害提高{value%}，护甲提高{value2}%。想治疗，得先变回原形。',
  'entities.abilities.feral_charge.description': '冲向一名敌人。熊使其定身{rootDuration}秒，猫使其减速{slowMult~}。',
  'entities.abilities.swiftmend.description': '消耗队友身上的回春或野性绽放，立即恢复$d点生命。',
  'entities.abilities.thorns.description': '10分钟内，攻击该队友的敌人会被荆棘刺伤，受到$b点伤害。',
  'entities.abilities.enrage.description': '获得{amount}点怒气，并在{duration}秒内持续积累怒气。重掌变为碎髓。',
  'entities.abilities.entangling_roots.description': '使目标定身{duration}秒。',
  'entities.abilities.demoralizing_roar.description': '{radius}码内的敌人造成的伤害降低{pct%}，持续{duration}秒。',
  'entities.abilities.starfire.description': '唤下星光，造成$d点奥术伤害。',
  'entities.abilities.cat_form.description': '变成猫：攻击更快，以能量代替法力。',
  'entities.abilities.claw.description': '挥爪一击，造成{weaponDamage}外加$d点伤害，获得1个连击点。',
  'entities.abilities.ferocious_bite.description': '终结撕咬，造成$d点伤害。',
  'entities.abilities.swipe.description': '横扫身前{radius}码内的敌人，造成$d点伤害。',
  'entities.abilities.moonseed.description': '种下一颗月光之种，造成$d点伤害，获得3点月潮。',
  'entities.abilities.regrowth.description': '为一名队友恢复$d点生命，并在{duration}秒内再恢复$o点生命。',
  'entities.abilities.bash.description': '使目标昏迷{duration}秒。',
  'entities.abilities.rake.description':
    '抓伤目标，造成$d点伤害，并使其在{duration}秒内流血，共受到$o点伤害。获得1个连击点。',
  'entities.abilities.barkskin.description': '受到的伤害降低{value%}，持续{duration}秒。',
  'entities.abilities.travel_form.description': '变成敏捷的雄鹿，移动速度提高{value~}。期间无法战斗。',
  'entities.abilities.prowl.description': '悄然隐去身形，移动速度降低{value~}。',
  'entities.abilities.bear_charge.description': '冲撞一名敌人，将其击倒{duration}秒。',
  'entities.abilities.frenzied_regeneration.description': '在{duration}秒内恢复{pctOfMax%}的生命。',
  'entities.abilities.faerie_fire.description': '使目标护甲降低10%，并使其无法隐藏，持续{duration}秒。',
  'entities.abilities.overbloom.description': '引爆你所有的持续治疗，立即生效剩余量的{burst%}，并重新种下回春。',
  'entities.abilities.insect_swarm.description': '虫群螫刺目标，在{duration}秒内造成$o点自然伤害。',
  'entities.abilities.rip.description':
    '终结技：使目标流血{baseDuration}秒，每个连击点再延长{perComboDuration}秒；五个连击点时共造成$o点伤害。',
  'entities.abilities.dash.description': '移动速度提高{value~}，持续{duration}秒。',
  'entities.abilities.tigers_fury.description':
    '获得{amount}点能量，伤害提高{value:2%}，持续{duration}秒。利爪掠击变为赤红丰收。',
  'entities.abilities.primal_reflexes.description': '闪避几率提高{value%}，持续{duration}秒。',
  'entities.abilities.skull_bash.description': '打断目标施法，并封锁该系法术{lockout}秒。',
  'entities.abilities.pounce.description': '从阴影中扑出，使目标昏迷{duration}秒，获得1个连击点。',
  'entities.abilities.hibernate.description': '使一头野兽或龙类沉睡{duration}秒。',
  'entities.abilities.challenging_roar.description': '迫使{radius}码内的所有敌人攻击你。',
  'entities.abilities.hurricane.description': '狂风在指定地点{radius}码内肆虐{duration}秒，每秒造成$d点自然伤害。',
  'entities.abilities.marrowbreak.description':
    '击碎骨头，造成{weaponDamage}外加$d点伤害，并使你坚韧{duration}秒。积累古血。',
  'entities.abilities.moonlash.description': '消耗1点月潮，造成$d点奥术伤害。',
  'entities.abilities.sunlance.description': '消耗1点月潮，立即造成$d点自然伤害。',
  'entities.abilities.typhoon.description':
    '将{radius}码内的敌人吹退{distance}码，并使其减速{dazeMult~}，持续{dazeDuration}秒。',
  'entities.abilities.berserk.description': '{duration}秒内，熊和猫的攻击消耗减半，伤害提高{value%}。',
  'entities.abilities.innervate.description': '{duration}秒内，分批恢复$b点资源，任何形态均可。',
  'entities.abilities.tranquility.description': '歌唱{duration}秒，每秒为{radius}码内的队伍成员恢复$d点生命。',
  'entities.abilities.redharvest.description':
    '撕裂两次，每次造成{weaponDamage}外加$d点伤害，获得2个连击点。积累古血。',
  'entities.abilities.sport_shoot.description': '按住蓄力，松开射门。力量过大，球会高出横梁。',
  'entities.abilities.sport_pass.description': '向你选中的队友送出一脚有力的地滚球，传到他跑动的前方。',
  'entities.abilities.sport_dive.description': '向瞄准处飞扑。途中碰到的球会留在你手里。',
  'entities.abilities.sport_second_wind.description': '双腿轻快起来：移动速度提高50%，持续4秒。',
  'entities.specs.warrior.arms.description': '耐心的重武器大师，先破护甲，再了结残敌。',
  'entities.specs.warrior.arms.mastery': '双手武器的伤害最多提高{masteryTwoHandDmgPct%}。',
  'entities.specs.warrior.fury.description': '双手各执一刃的风暴，越狂越强。',
  'entities.specs.warrior.fury.mastery': '你的攻击速度最多提高{meleeHastePct%}。',
  'entities.specs.warrior.prot.description': '众人的盾牌：杀不死，也无视不得。',
  'entities.specs.warrior.prot.mastery': '护甲最多提高{armorPct%}，生命最多提高{maxHpPct%}，威胁最多提高{threatPct%}。',
  'entities.talents.war_row_pursuit.description': '每击杀一名敌人，移动速度提高{onKillSpeedPct%}，持续6秒。',
  'entities.talents.war_row_crushing_charge.description':
    '猛进还会使目标定身{duration}秒，并减速{mult~}，持续{duration:2}秒。',
  'entities.talents.war_row_second_wind.description': '生命低于35%时，每秒恢复{secondWindPctPerSec%}的生命。',
  'entities.talents.war_row_lingering_dread.description':
    '被慑敌怒吼吓跑的敌人，要受到相当于自身生命{fearBreakPct%}的伤害，恐惧才会解除。',
  'entities.talents.war_row_anger_management.description':
    '自动攻击产生的怒气提高{autoRagePct%}，技能产生的怒气提高{abilityRagePct%}。',
  'entities.talents.war_row_blood_offering.description':
    '你的姿态获得额外效果。战斗姿态：技能暴击伤害提高15%。狂战姿态：自动攻击加快5%。守备姿态：单次会夺走你至少20%生命上限的攻击，伤害降低15%。',
  'entities.talents.war_row_battle_rhythm.description': '每使用到第三个技能，该技能产生的怒气提高20%。',
  'entities.talents.war_row_bloodbath.description':
    '每击杀一名敌人，暴击几率提高{bloodbathPct%}，造成的伤害提高{bloodbathPct%}，持续8秒，最多叠加至25%。',
  'entities.talents.war_row_colossal_might.description':
    '每消耗1点怒气，主要进攻技能的冷却缩短{cdrPerRage}秒，每30秒至多缩短10秒。',
  'entities.specs.paladin.holy.description': '希望越渺茫，这位治疗者的光照得越远。',
  'entities.specs.paladin.holy.mastery': '治疗效果最多提高{healPct%}，暴击治疗最多额外恢复{critDmgHealPct%}。',
  'entities.specs.paladin.protection.description': '立于圣地之上的守护者，把每一击都引向自己的盾牌。',
  'entities.specs.paladin.protection.mastery':
    '护甲最多提高{armorPct%}，生命最多提高{maxHpPct%}，威胁最多提高{threatPct%}。',
  'entities.specs.paladin.retribution.description': '身披铠甲的审判者，积攒虔诚，化作一次炽烈的裁决。',
  'entities.specs.paladin.retribution.mastery': '最终敕令、曙光降临和天罚之锤的暴击几率最多提高{critPct%}。',
  'entities.talents.pal_r5_steadfast_step.description': '使用日光步后{duration}秒内，无法被减速。',
  'entities.talents.pal_r5_divine_steed.description':
    '日光步会唤来光之战马，载你{paladinDivineSteed}秒，前2秒还会再快{paladinDivineSteedBurstPct%}。',
  'entities.talents.pal_r5_radiant_stride.description': '日光步也会使{paladinRadiantStride}码内的队友加速。',
  'entities.talents.pal_r8_enduring_protection.description': '信仰守护的冷却缩短{cooldownPct%}。',
  'entities.talents.pal_r8_steady_hands.description':
    '受到伤害不再拖慢疗愈之光，它还会在6秒内继续治疗{paladinSteadyHandsHotPct%}。',
  'entities.talents.pal_r8_recurring_grace.description':
    '恩典之锤为你恢复多少生命，就给你多少护盾，至多为你生命的10%。',
  'entities.talents.pal_r11_double_sentence.description': '碎罪法槌的充能次数增加{bonusCharges}次。',
  'entities.talents.pal_r11_radiant_shackles.description': '恩典之锤使目标减速{mult~}，持续{duration}秒。',
  'entities.talents.pal_r11_hallowed_snare.description': '日光步使{radius}码内的敌人定身{duration}秒。',
  'entities.talents.pal_r14_zeal.description': '技能为你带来虔诚时，额外获得1点，每6秒至多一次。',
  'entities.talents.pal_r14_sacred_reserve.description': '升华结束时，保留5点虔诚。',
  'entities.talents.pal_r14_divine_purpose.description':
    '被升华强化的技能有{paladinDivinePurposeChance%}几率不消耗充能。',
  'entities.talents.pal_r17_radiant_wrath.description':
    '复仇天罚的效果提高{buffPct%}，但持续时间缩短{durationFlat}秒。',
  'entities.talents.pal_r17_sanctified_fervor.description': '复仇天罚还会使你的攻击和施法速度提高{value~}。',
  'entities.talents.pal_r17_swift_verdicts.description': '复仇天罚连同它带来的虔诚，提前{cooldownFlat}秒就绪。',
  'entities.talents.pal_r20_dawn_echo.description':
    '每6秒，一个带来虔诚的技能会以{paladinDawnEcho%}的效果再次打击或治疗，并额外给予{paladinDawnEchoDevotion}点虔诚。',
  'entities.talents.pal_r20_perpetual_sun.description':
    '你的最后一层升华会爆发：对10码内的敌人造成150点神圣伤害，并为20码内的队伍成员恢复150点生命。',
  'entities.talents.pal_r20_third_benediction.description': '神圣升华额外给予{ascensionChargeBonus}层。',
  'entities.specs.hunter.beast_mastery.description': '群兽之首，与伙伴各为一半，并肩作战。',
  'entities.specs.hunter.beast_mastery.mastery':
    '伙伴的伤害最多提高{petDmgPct%}，并替你承受最多{petDmgSharePct%}的伤害。',
  'entities.specs.hunter.marksmanship.description': '沉着的弓手，把呼吸和专注都留给关键的一箭。',
  'entities.specs.hunter.marksmanship.mastery': '你的暴击最多额外造成{critDmgPhysPct%}的伤害。',
  'entities.specs.hunter.survival.description': '布陷阱的猎手，钩住猎物，冲上前去，绝不让伤口愈合。',
  'entities.specs.hunter.survival.mastery': '近战攻击速度最多提高{meleeHastePct%}。',
  'entities.talents.hun_r5_enduring_courser.description': '换上骏足伪装时会先冲刺一段：加速60%，持续3秒，每20秒一次。',
  'entities.talents.hun_r5_predators_pace.description':
    '剧毒之刺使你的移动速度提高{value~}，持续{duration}秒，每{icd}秒一次。',
  'entities.talents.hun_r5_fieldhardy.description': '辟径的充能次数增加{bonusCharges}次。',
  'entities.talents.hun_r8_receding_shell.description': '再次施放硬壳护身可提前结束，剩余时间的一半会从冷却中扣除。',
  'entities.talents.hun_r8_shared_recovery.description':
    '野性之心还会为伙伴恢复30%的生命，并使你们受到的伤害降低20%，持续4秒。',
  'entities.talents.hun_r11_crippling_pursuit.description': '震荡箭和束足斩会使目标定身2秒，对每名敌人每12秒一次。',
  'entities.talents.hun_r11_wide_jaws.description': '霜颚陷阱会使范围内的所有敌人定身，减速也更久。',
  'entities.talents.hun_r14_efficient_rhythm.description': '射击每消耗75点专注，你的下一个恢复专注的技能就多给20点。',
  'entities.talents.hun_r14_guise_mastery.description':
    '刚换上的伪装会强化6秒，每20秒一次。鹞鹰：恢复的专注提高50%。松貂：受到的所有伤害降低25%。骏足：移动速度提高50%。',
  'entities.talents.hun_r14_trapcraft.description': '定身陷阱触发时，获得20点专注，辟径的冷却缩短5秒。',
  'entities.talents.hun_r17_shell_and_fang.description': '你可以在硬壳护身中战斗，但受到的伤害只降低40%。',
  'entities.talents.hun_r17_pack_rally.description':
    '战斗中，骏足伪装变为兽群集结：全队移动速度提高30%，攻击和施法速度提高10%，持续10秒。',
  'entities.talents.hun_r20_overdraw.description':
    '每第三次射击会拉过满弓：伤害提高35%，并以一半伤害命中目标身旁的2名敌人。',
  'entities.talents.hun_r20_fang_chorus.description': '你射中谁，伙伴就咬谁；每第三口会波及周围所有敌人。',
  'entities.talents.hun_r20_chain_reaction.description':
    '定身陷阱会标记敌人8秒：你接下来3次射击命中其中一个时，其余敌人也受到40%的伤害。',
  'entities.specs.rogue.assassination.description': '数着刀口的用毒者，剩下的交给鲜血。',
  'entities.specs.rogue.assassination.mastery': '流血和毒药的伤害最多提高{dotDmgPct%}。',
  'entities.specs.rogue.combat.description': '先动手，后收手，出手还最多：靠这个取胜的打手。',
  'entities.specs.rogue.combat.mastery': '自动攻击有最多{extraAttackPct%}的几率立即再打一次。',
  'entities.specs.rogue.subtlety.description': '积攒暮影的影子，每场架怎么开打，由他说了算。',
  'entities.specs.rogue.subtlety.mastery': '潜伏者打击和懦夫之刺的暴击几率最多提高{critPct%}，伤害最多提高{dmgPct%}。',
  'entities.talents.rog_r5_killers_pace.description':
    '每击杀一名敌人，移动速度提高{onKillSpeedPct%}，持续{onKillSpeedDuration}秒。',
  'entities.talents.rog_r5_quickstep.description': '暮色面纱不再降低你的移动速度。',
  'entities.talents.rog_r5_blindside_opening.description': '封喉钢丝不再需要暮色面纱，但消耗提高{costPct%}。',
  'entities.talents.rog_r8_borrowed_breath.description':
    '受到致命一击时不会死亡，而是保留10%的生命，每{cheatDeathIcd}秒一次。',
  'entities.talents.rog_r11_cheap_trick.description': '使敌人昏迷或失明后，你受到的伤害降低{foulPlayGuard%}，持续5秒。',
  'entities.talents.rog_r14_dusk_economy.description':
    '消耗暮影后，6秒内技能消耗减半；没有暮影时，潜行中的起手技会返还{amount}点能量。',
  'entities.talents.rog_r14_kill_chain.description': '每击杀一名敌人，为下一个目标留下{onKillCombo}个连击点。',
  'entities.talents.rog_r14_knifes_dividend.description':
    '恶毒挥砍、懦夫之刺、抡拳重击或切开血脉每使用三次，返还{amount}点能量。',
  'entities.talents.rog_r17_second_exit.description': '每击杀一名敌人，烟遁步立即就绪。',
  'entities.talents.rog_r20_second_shadow.description':
    '你的影子会重复你的终结技，造成其{secondShadowPct%}的暗影伤害。',
  'entities.specs.priest.discipline.description': '严厉的治疗者，对敌人的怒火便是信徒的良药。',
  'entities.specs.priest.discipline.mastery': '治疗和护盾最多增强{healPct%}，护盾在此之上最多再多吸收{absorbPct%}。',
  'entities.specs.priest.holy.description': '众人的守护者，治愈整个唱诗班，也守望其中一人。',
  'entities.specs.priest.holy.mastery': '治疗效果最多提高{healPct%}，持续治疗在此之上最多再提高{hotHealPct%}。',
  'entities.specs.priest.shadow.description': '吟唱挽歌的人，束缚受苦者，讨回他们所欠的债。',
  'entities.specs.priest.shadow.mastery': '持续伤害最多提高{dotDmgPct%}。',
  'entities.talents.pri_r5_sheltering_step.description': '守护诗篇还会使受其保护者移动速度提高40%，持续3秒。',
  'entities.talents.pri_r5_veil_unbound.description': '穿幕步会解除定身和减速，并使你的移动速度提高50%，持续3秒。',
  'entities.talents.pri_r5_processional_grace.description': '使用穿幕步后4秒内，你可以移动施法。',
  'entities.talents.pri_r8_resolve_unbroken.description':
    '单次失去{hpFrac%}的生命时，获得相当于{amountPctMaxHp%}生命的护盾，每{icd}秒一次。',
  'entities.talents.pri_r8_warding_refrain.description': '守护诗篇耗尽时，你的下一次祷言或涤罪圣歌为瞬发。',
  'entities.talents.pri_r11_binding_psalm.description': '打破守护诗篇的敌人会被定身2秒，每12秒一次。',
  'entities.talents.pri_r11_endless_dirge.description':
    '恐怖颂歌提前{cooldownFlat}秒就绪，并使你的移动速度提高{value~}，持续{duration}秒。',
  'entities.talents.pri_r14_measured_faith.description': '每施放{n}个法术，下一个法术无消耗。',
  'entities.talents.pri_r14_gloam_siphon.description': '心智碎裂无消耗，并为你恢复{amount}点法力。',
  'entities.talents.pri_r17_living_covenant.description':
    '教义的治疗会修补队友的诗篇；唱诗疗愈的过量治疗化为护盾；人偶的回响会延长你的挽歌。',
  'entities.talents.pri_r17_twin_covenant.description':
    '教义连接两名队友，治疗从30%提高到70%；或者，你可以维持两道守望，或束缚两个人偶。',
  'entities.talents.pri_r17_second_verse.description':
    '涤罪慈悲、唱诗疗愈、光环迸发和人偶的回响会在2秒后以40%的效果重复。',
  'entities.talents.pri_r20_incarnate_spirit.description':
    '耗尽的诗篇会为受其保护者治疗40%，守望还会治疗附近3名队友，积满的什一魔再强一半。',
  'entities.talents.pri_r20_mercy_deferred.description':
    '每第三次祷言会留下一道祝福，持续{window}秒：受祝福者生命低于{belowFrac%}时，恢复{healPctMaxHp%}的生命。',
  'entities.specs.shaman.elemental.description': '唤来风暴的人，积蓄雷霆，一击释尽。',
  'entities.specs.shaman.elemental.mastery':
    '法术伤害最多提高{spellDmgPct%}，法术暴击最多额外造成{critDmgSpellPct%}的伤害。',
  'entities.specs.shaman.enhancement.description': '每打三下，武器便以法术相应的战士。',
  'entities.specs.shaman.enhancement.mastery': '攻击速度最多提高{meleeHastePct%}，弧光箭的消耗最多降低{costPct%}。',
  'entities.specs.shaman.restoration.description': '让治疗如水般积聚的治疗者，危急时便开闸放水。',
  'entities.specs.shaman.restoration.mastery': '治疗效果最多提高{healPct%}，法力恢复速度最多提高{manaRegenPct%}。',
  'entities.talents.sha_r5_wolfstep.description': '闪电护盾和幽灵狼会解除你的定身和减速。',
  'entities.talents.sha_r5_gathering_winds.description': '闪电护盾和幽灵狼会带起一阵风：加速60%，持续3秒，每20秒一次。',
  'entities.talents.sha_r5_wayfarer_grace.description': '使用冲击法术后，{duration}秒内可移动施法，每{icd}秒一次。',
  'entities.talents.sha_r8_warded_elements.description':
    '闪电护盾每迸出一颗电火花，就为你恢复{amountPctMaxHp%}的生命。',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    '单次失去{hpFrac%}的生命后，受到的伤害降低{value%}，持续{duration}秒，每{icd}秒一次。',
  'entities.talents.sha_r11_rime_lock.description': '霜凇冲击还会使目标定身{duration}秒。',
  'entities.talents.sha_r11_fault_rebuke.description': '大地冲击还会使目标沉默{duration}秒。',
  'entities.talents.sha_r14_flow_state.description': '每消耗120点法力，下一个法术无消耗。',
  'entities.talents.sha_r14_imbue_mastery.description':
    '你的武器之灵成长了：炽焰积累雷霆，风心回响更响，磐石守护更牢，生命泉储存更多。',
  'entities.talents.sha_r14_ward_cycle.description':
    '先祖打击每6秒为闪电护盾补回一颗电火花，并给予10点法力；其他专精则随每颗电火花获得{amount}点法力。',
  'entities.talents.sha_r17_storm_recall.description': '弧光箭、先祖打击或疗愈之水每使用四次，武器释能立即就绪。',
  'entities.talents.sha_r20_deep_reservoir.description': '释放时会留下一些：2点雷霆、1步律动，或四分之一的愈合之流。',
  'entities.talents.sha_r20_echoing_elements.description':
    '雷霆爆发、愈合之流的爆发，或风暴施法之后的法术，会以40%的效果重复。',
  'entities.talents.sha_r20_living_weapon.description':
    '你的武器之灵会自行行动：炽焰备好一发弧光箭，风心多打击2名敌人，磐石为你加上护盾，生命泉治疗另一名队友。',
  'entities.specs.mage.fire.description': '火焰大师，以连续暴击引发毁灭性的爆炸。迅猛好斗，能点燃成群的敌人。',
  'entities.specs.mage.fire.mastery':
    '暴击几率最多提高{crit%}，火焰法术暴击会灼烧目标，最多额外造成{ignitionPct%}的伤害。',
  'entities.specs.mage.frost.description': '以寒冰、减速和冻结掌控战场的施法者。积蓄冰川之力，以精准的攻击消灭敌人。',
  'entities.specs.mage.frost.mastery':
    '法术伤害最多提高{spellDmgPct%}，对定身和冻结的敌人暴击几率最多提高{critVsRooted%}。',
  'entities.specs.mage.arcane.description':
    '操纵时间与以太来保护队友的法师。能预见伤势，重复治疗，趁还来得及时逆转伤害。',
  'entities.specs.mage.arcane.mastery': '法力最多提高{manaPct%}，法力恢复速度最多提高{manaRegenPct%}。',
  'entities.talents.mag_r5_twin_flicker.description': '闪烁步的充能次数增加{bonusCharges}次。',
  'entities.talents.mag_r5_dartstride.description': '施法途中也能使用闪烁步，施法不会中断。',
  'entities.talents.mag_r8_warded.description': '你的屏障存在期间，受到的伤害降低{barrierDrPct%}。',
  'entities.talents.mag_r8_temporal_rift.description': '你的屏障还会解除定身。',
  'entities.talents.mag_r8_glassward_reflex.description':
    '单次失去{hpFrac%}的生命时，冰缚立即就绪，移动速度提高{value~}，持续{duration}秒，每{icd}秒一次。',
  'entities.talents.mag_r11_witchs_opening.description': '魔咒变形变为瞬发，但有{cooldownFlat}秒冷却。',
  'entities.talents.mag_r11_rime_ambush.description': '冰缚的充能次数增加{bonusCharges}次。',
  'entities.talents.mag_r14_overflowing_power.description':
    '每消耗十分之一的法力，防御技能的冷却缩短{manaDefCdrPer10}秒，每30秒至多缩短10秒。',
  'entities.talents.mag_r14_elemental_convergence.description':
    '火焰之后用冰霜，或冰霜之后用火焰，会使你造成的伤害提高15%，持续8秒，每30秒一次。',
  'entities.specs.warlock.affliction.description': '审判注定灭亡者的法官，以他们的行径为食，并宣读判决。',
  'entities.specs.warlock.affliction.mastery': '持续伤害最多提高{dotDmgPct%}。',
  'entities.specs.warlock.demonology.description': '亡者的主人，军队用灵魂来付账。',
  'entities.specs.warlock.demonology.mastery':
    '仆从的伤害最多提高{petDmgPct%}，并替你承受最多{petDmgSharePct%}的伤害。',
  'entities.specs.warlock.destruction.description': '焚烧世界的人，积攒毁灭，射出终结战斗的一箭。',
  'entities.specs.warlock.destruction.mastery': '法术暴击最多额外造成{critDmgSpellPct%}的伤害。',
  'entities.talents.wlk_r5_bane.description': '每施放两次诅咒或献祭之火，你的下一次暮影箭为瞬发。',
  'entities.talents.wlk_r5_improved_corruption.description':
    '血价使你的移动速度提高{warlockBlacktideSpeedPct%}，持续4秒，每12秒一次。',
  'entities.talents.wlk_r8_voidfeast.description': '深渊塞口提前{cooldownFlat}秒就绪，并使目标沉默{duration}秒。',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    '蔓延腐朽、折磨妖咒和献祭之火各使目标减速10%，最多30%；再下一个会使其定身2秒。',
  'entities.talents.wlk_r11_improved_life_tap.description':
    '血价多给{dmgPct%}的法力，灵魂之井为每名队友提供相当于{warlockSoulwellWardPct%}生命的护盾。',
  'entities.talents.wlk_r11_demon_armor.description':
    '恶魔皮肤还会使你受到的魔法伤害降低{warlockFiendhideMagicDrPct%}。',
  'entities.talents.wlk_r14_amplify_curse.description': '血价使你的施法速度提高{value~}，持续{duration}秒。',
  'entities.talents.wlk_r14_ruin.description': '站定1秒后，法术伤害提高{warlockAshenFocus%}，受到伤害也不再拖慢施法。',
  'entities.talents.wlk_r14_shadow_mastery.description':
    '敌人若在你的诅咒结束前死去，就会偿还诅咒：接下来的一两个诅咒无消耗。',
  'entities.talents.wlk_r17_death_coil.description': '吸取生命多吸{dmgPct%}，吸取时还能走动。',
  'entities.talents.wlk_r17_improved_fear.description': '6秒内再次施放同一种箭，它会以50%的效果再次命中，每20秒一次。',
  'entities.talents.wlk_r17_demonic_resilience.description': '被打断时施法不会中止，每20秒一次。',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    '每第三次施放诅咒或献祭之火会掀起风暴：施法速度提高{value~}，持续{duration}秒。',
  'entities.talents.wlk_r20_curse_mastery.description': '你的箭类法术对受你诅咒的敌人伤害提高{dmgPctVsDotted%}。',
  'entities.specs.druid.balance.description': '月亮的孩子，播下月潮，收获光芒。',
  'entities.specs.druid.balance.mastery': '施法速度最多提高{spellHastePct%}，法术伤害最多提高{spellDmgPct%}。',
  'entities.specs.druid.feral.description': '兽中之兽：化熊为墙，化猫为刀。',
  'entities.specs.druid.feral.mastery': '生命最多提高{maxHpPct%}，爪击伤害最多提高{meleeDmgPct%}。',
  'entities.specs.druid.restoration.description': '照料生者的园丁，早早种下治疗，需要时收获。',
  'entities.specs.druid.restoration.mastery': '持续治疗最多提高{hotHealPct%}。',
  'entities.talents.dru_r5_wildshift.description': '变形会解除你的定身和减速。',
  'entities.talents.dru_r5_loping_stride.description': '变形使你的移动速度提高40%，持续3秒，每15秒一次。',
  'entities.talents.dru_r5_skylark.description': '你可以移动施放荆棘箭，但消耗提高{costPct%}。',
  'entities.talents.dru_r8_oakhide_reflex.description':
    '单次失去{hpFrac%}的生命时，你的下一次翠绿愈合、野性绽放或攫取之根为瞬发，每{icd}秒一次。',
  'entities.talents.dru_r8_bear_blood_mending.description': '变成熊会为你恢复{amountPctMaxHp%}的生命，每{icd}秒一次。',
  'entities.talents.dru_r11_gripping_ambush.description': '攫取之根变为瞬发，但有{cooldownFlat}秒冷却。',
  'entities.talents.dru_r11_concussive_economy.description': '重击无消耗，并提前{cooldownFlat}秒就绪。',
  'entities.talents.dru_r11_briar_ambush.description': '对定身的敌人，暴击几率提高{critVsRooted%}。',
  'entities.talents.dru_r14_highmoon_tithe.description':
    '月鞭和日枪返还你6%的法力；没有月潮时，荆棘箭或月灼每使用三次返还{amount}点。',
  'entities.talents.dru_r14_blooddrunk.description': '以熊或猫的形态每攻击四次，恢复{amountPctMaxHp%}的生命。',
  'entities.talents.dru_r14_seedspread.description':
    '自然结束的回春会在最后再恢复{amountPctMaxHp%}的生命，盛放会为它治疗的每个人种下回春。',
  'entities.talents.dru_r20_natures_fury.description':
    '月翼形态使全队法术暴击几率提高{moonwingPartyCritPct%}；野兽形态更快积累古血；盛放会积累葱茏。',
  'entities.talents.dru_r20_wild_apex.description': '变为熊、猫或月翼时，造成的伤害提高{value%}，持续{duration}秒。',
  'entities.talents.dru_r20_quickening.description': '荆棘箭、星陨长枪、翠绿愈合或野性绽放每使用三次，下一次为瞬发。',
};
