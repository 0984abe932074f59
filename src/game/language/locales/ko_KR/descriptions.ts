import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    '다음 공격에 체중을 실어 {weaponDamage}에 더해 $d의 피해를 주고 위협을 더 끕니다.',
  'entities.abilities.battle_shout.description': '우렁찬 고함으로 30분 동안 파티의 공격력을 {value}% 높입니다.',
  'entities.abilities.battle_stance.description': '균형 잡힌 자세로 분노가 10% 더 쌓입니다.',
  'entities.abilities.overpower.description': '회피할 수 없는 일격으로 {weaponDamage}에 더해 $d의 피해를 줍니다.',
  'entities.abilities.overpower.specNote_arms':
    '{duration}초 안에 쓰는 다음 불구의 일격이 {value%} 강해집니다. 2번 중첩됩니다.',
  'entities.abilities.charge.description': '적에게 돌진해 {duration}초 동안 기절시키고 분노 9를 얻습니다.',
  'entities.abilities.hamstring.description':
    '다리를 베어 {weaponDamage}에 더해 $d의 피해를 주고 {duration}초 동안 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.taunt.description': '대상이 나를 공격하게 합니다.',
  'entities.abilities.slam.description': '묵직하게 휘둘러 {weaponDamage}에 더해 $d의 피해를 줍니다.',
  'entities.abilities.measured_fury.description': '기술의 분노 소모량이 10% 줄어듭니다.',
  'entities.abilities.seasoned_soldier.description':
    '양손 무기의 자동 공격이 15% 강해집니다. 공격력이 더하는 몫은 빼고 셈합니다.',
  'entities.abilities.sudden_death.description':
    '공격할 때 10% 확률로 10초 동안 때 이른 무덤을 소모 없이, 대상의 생명력과 상관없이 쓸 수 있습니다.',
  'entities.abilities.mortal_strike.description':
    '잔혹한 일격으로 {weaponDamage}에 더해 $d의 피해를 줍니다. 대상이 {duration}초 동안 받는 치유가 {value%} 줄어듭니다.',
  'entities.abilities.enrage_passive.description': '격노한 동안 주는 피해가 7%, 공격 속도가 25% 증가합니다.',
  'entities.abilities.diabolical_twinstrike.description': '쌍둥이 타격이 20% 확률로 충전을 소모하지 않습니다.',
  'entities.abilities.cleaving_blows.description': '붉은 추수를 쓰면 쌍둥이 타격의 충전이 1회 돌아옵니다.',
  'entities.abilities.berserker_stance.description':
    '앞뒤 가리지 않는 자세로 치명타 확률과 치명타 피해가 3%씩 증가합니다.',
  'entities.abilities.bloodthirst.description':
    '굶주린 일격으로 {weaponDamage}에 더해 $d의 피해를 줍니다. 생명력 {pct%}를 회복하고 분노를 {amount} 얻으며 {chance%} 확률로 격노합니다.',
  'entities.abilities.thunder_clap.description':
    '땅을 뒤흔들어 {radius}m 안의 적에게 $d의 피해를 주고 {duration}초 동안 공격 간격을 {mult~} 늘립니다.',
  'entities.abilities.sunder_armor.description':
    '30초 동안 대상의 방어도를 $d% 깎고 위협을 크게 끕니다. {maxStacks}번 중첩됩니다.',
  'entities.abilities.shield_slam.description': '방패로 후려쳐 $d의 피해를 주고 분노를 {amount} 얻습니다.',
  'entities.abilities.defensive_stance.description':
    '방비를 굳힌 자세로 위협을 30% 더 끌고, 주고받는 피해가 {value~} 줄어듭니다.',
  'entities.abilities.bloodrage.description': '생명력 {pct%}를 치르고 분노를 {amount} 얻습니다.',
  'entities.abilities.stormthrow.description': '무기를 던져 $d의 피해를 줍니다.',
  'entities.abilities.raging_gale.description':
    '두 번 공격해 매번 {weaponDamage}에 더해 $d의 피해를 주고 분노를 {amount} 얻습니다.',
  'entities.abilities.revenge.description':
    '전방 {radius}m 안의 적들을 후려쳐 $d의 피해를 줍니다. 회피하거나 무기나 방패로 막으면 소모 없이 쓸 기회가 생기기도 합니다.',
  'entities.abilities.raised_guard.description': '{duration}초 동안 받는 물리 피해가 {value%} 줄어듭니다.',
  'entities.abilities.pummel.description': '대상의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.deep_wounds.description': '치명타가 출혈을 일으켜 6초에 걸쳐 그 피해의 20%를 더 줍니다.',
  'entities.abilities.whirlwind.description': '{radius}m 안의 모든 적에게 $d의 피해를 줍니다.',
  'entities.abilities.red_harvest.description':
    '사납게 세 번 공격해 매번 {weaponDamage}에 더해 $d의 피해를 주고 {duration}초 동안 격노합니다.',
  'entities.abilities.furious_mending.description': '{duration}초에 걸쳐 생명력 {pct%}를 회복합니다.',
  'entities.abilities.last_stand.description': '{duration}초 동안 생명력이 {value}% 늘어납니다.',
  'entities.abilities.berserker_rage.description': '공포와 기절을 떨쳐 내고 {duration}초 동안 격노합니다.',
  'entities.abilities.execute.description': '빈사의 적을 끝장내 $d의 피해를 줍니다.',
  'entities.abilities.execute.specNote_fury': '분노를 {amount} 얻습니다.',
  'entities.abilities.breachmaker.description':
    '대상의 방비를 깨뜨려 {weaponDamage}에 더해 $d의 피해를 줍니다. {duration}초 동안 대상이 나에게 받는 피해가 {value%} 증가합니다.',
  'entities.abilities.demoralizing_shout.description':
    '{radius}m 안의 적들이 {duration}초 동안 주는 피해가 {pct%} 줄어듭니다.',
  'entities.abilities.defiant_bellow.description': '{radius}m 안의 모든 적이 나를 공격하게 합니다.',
  'entities.abilities.heroic_leap.description': '지정한 곳으로 뛰어올라 그곳의 적들에게 $d의 피해를 줍니다.',
  'entities.abilities.razor_howl.description':
    '살을 에는 울음으로 {radius}m 안의 적들에게 $d의 피해를 주고 이동 속도를 늦춥니다.',
  'entities.abilities.cleave.description': '전방 {radius}m 안의 적들을 베어 $d의 피해를 줍니다.',
  'entities.abilities.iron_resolve.description':
    '분노를 20~40 소모해 {duration}초 동안 분노 1당 {mult}의 피해를 흡수하는 보호막을 두릅니다.',
  'entities.abilities.faultline.description': '앞쪽 땅을 갈라 $d의 피해를 주고 {stunSec}초 동안 기절시킵니다.',
  'entities.abilities.intimidating_shout.description': '{radius}m 안의 적들이 {duration}초 동안 겁에 질려 달아납니다.',
  'entities.abilities.emboldening_roar.description':
    '{duration}초 안에 하는 다음 공격 {charges}번이 치명타가 됩니다. {radius}m 안의 아군도 다음 공격 한 번이 치명타가 됩니다.',
  'entities.abilities.shield_wall.description': '{duration}초 동안 받는 피해가 {value%} 줄어듭니다.',
  'entities.abilities.reckless_vow.description':
    '{duration}초 동안 주는 피해가 {value%}, 받는 피해가 {value:2%} 증가합니다.',
  'entities.abilities.red_banner.description':
    '깃발을 꽂아 {duration}초 동안 {radius}m 안의 아군이 주는 피해를 {allyBuffPct%} 높입니다.',
  'entities.abilities.sweeping_strikes.description': '{duration}초 동안 공격이 적 하나를 더 맞힙니다.',
  'entities.abilities.rallying_cry.description': '{duration}초 동안 파티의 생명력이 {pct%} 늘어납니다.',
  'entities.abilities.intervene.description': '아군에게 달려가 {duration}초 동안 $d의 피해를 막는 보호막을 씌웁니다.',
  'entities.abilities.die_by_sword.description':
    '{duration}초 동안 받는 피해가 {value%} 줄고 회피 확률이 {value:2%} 증가합니다.',
  'entities.abilities.victory_rush.description':
    '적을 처치한 뒤에 쓸 수 있습니다. {weaponDamage}에 더해 $d의 피해를 주고 생명력 {pct%}를 회복합니다.',
  'entities.abilities.piercing_howl.description':
    '{duration}초 동안 {radius}m 안의 적들의 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.storm_bolt.description': '무기를 내던져 $d의 피해를 주고 {duration}초 동안 기절시킵니다.',
  'entities.abilities.recklessness.description':
    '{duration}초 동안 얻는 분노가 {value%}, 치명타 확률이 {value:2%} 증가합니다.',
  'entities.abilities.avatar.description':
    '우두머리의 제어를 제외한 모든 속박을 떨쳐 내고 {duration}초 동안 주는 피해가 {value%} 증가합니다.',
  'entities.abilities.bladestorm.description': '{duration}초 동안 {radius}m 안의 모든 적에게 매초 $d의 피해를 줍니다.',
  'entities.abilities.sanguine_aura.description':
    '{duration}초 동안 나와 근접 아군의 공격 속도와 피해가 {attackSpeedMult~} 증가합니다.',
  'entities.abilities.seal_of_righteousness.description': '더는 가르치지 않습니다.',
  'entities.abilities.devotion_aura.description': '더는 가르치지 않습니다.',
  'entities.abilities.blessing_of_might.description': '더는 가르치지 않습니다.',
  'entities.abilities.crusader_strike.description': '더는 가르치지 않습니다.',
  'entities.abilities.exorcism.description': '더는 가르치지 않습니다.',
  'entities.abilities.rebuke.description': '더는 가르치지 않습니다.',
  'entities.abilities.holy_taunt.description': '더는 가르치지 않습니다.',
  'entities.abilities.holy_shock.description': '더는 가르치지 않습니다.',
  'entities.abilities.flash_of_light.description': '더는 가르치지 않습니다.',
  'entities.abilities.sacred_bulwark.description': '더는 가르치지 않습니다.',
  'entities.abilities.holy_light.description': '아군을 $d만큼 치유합니다.',
  'entities.abilities.divine_ascension.description':
    '헌신 20을 소모해 최대 45초 동안 승천합니다. 표시된 기술은 승천 충전을 하나씩 소모해 추가 효과를 냅니다.',
  'entities.abilities.divine_ascension.specNote_none':
    '전문화를 고르기 전에는 무기 공격이 헌신을 모으고, 충전을 소모해 신성 피해를 더합니다.',
  'entities.abilities.hammer_of_justice.description': '대상을 {duration}초 동안 기절시킵니다.',
  'entities.abilities.hammer_of_grace.description':
    '빛의 망치를 던져 $d의 신성 피해를 줍니다. 마나를 {restoreMana} 회복하고, 준 피해의 {selfHealDamageFrac%}만큼 나를 치유합니다.',
  'entities.abilities.devotion_ward.description':
    '파티가 받는 피해가 {value%} 줄어듭니다. 죽거나 다른 오라를 고를 때까지 이어집니다.',
  'entities.abilities.solar_step.description': '감속에서 벗어나 {duration}초 동안 {value~} 빠르게 달립니다.',
  'entities.abilities.dawn_devotion.description': '30분 동안 파티의 공격력이 $b 증가합니다.',
  'entities.abilities.sacred_form.description':
    '치유량이 {value%}, 치명타 확률이 {value2%} 증가하고 끄는 위협이 {value3%} 줄어듭니다. 다시 쓰면 끝납니다.',
  'entities.abilities.vowkeeper_strike.description':
    '맹세를 담은 일격으로 {weaponDamage}에 더해 $d의 피해를 줍니다. 헌신 1을 얻습니다.',
  'entities.abilities.righteous_fury.description': '위협을 30% 더 끕니다.',
  'entities.abilities.consecration.description':
    '{duration}초 동안 {radius}m 안의 땅을 축성해 그 위의 적들에게 매초 $d의 신성 피해를 줍니다. 처음 맞힐 때 헌신 1을 얻습니다.',
  'entities.abilities.recall_the_fallen.description':
    '쓰러진 파티원 한 명을 생명력과 마나가 {hpFrac%}인 상태로 되살립니다.',
  'entities.abilities.divine_protection.description': '{duration}초 동안 생명력의 {pct%}에 해당하는 보호막을 두릅니다.',
  'entities.abilities.sacred_challenge.description': '대상이 나를 공격하게 합니다.',
  'entities.abilities.retribution_aura.description':
    '파티원을 근접 공격한 적은 $b의 신성 피해를 입고, 파티원의 자동 공격도 그만큼 피해를 더 줍니다. 죽거나 다른 오라를 고를 때까지 이어집니다.',
  'entities.abilities.bastion_rite.description':
    '{duration}초 동안 받는 피해가 {value%} 줄고 방어도가 {value%} 증가합니다.',
  'entities.abilities.grace_devotion.description':
    '30분 동안 파티가 5초마다 마나를 $b 회복하고 주문 소모량이 {value2%} 줄어듭니다.',
  'entities.abilities.lay_on_hands.description': '내 최대 생명력의 $d%만큼 아군을 치유합니다.',
  'entities.abilities.mercy_lance.description':
    '아군을 $d만큼 치유하거나, 적을 꿰뚫어 {secondAmount}의 신성 피해를 줍니다.',
  'entities.abilities.final_edict.description':
    '강철로 내리는 판결로 {weaponDamage}에 더해 $d의 피해를 줍니다. 헌신 1을 얻습니다.',
  'entities.abilities.solar_invocation.description':
    '태양을 불러 내려 아군을 $d만큼 치유하거나, 적을 태워 {secondAmount}의 신성 피해를 줍니다.',
  'entities.abilities.faithforged_guard.description':
    '{duration}초 동안 다음 공격의 피해를 최대 $b까지 막아 내고 그만큼 신성 피해로 되갚습니다.',
  'entities.abilities.radiant_devotion.description': '30분 동안 파티의 주문력이 $b 증가합니다.',
  'entities.abilities.life_covenant.description':
    '{duration}초 동안 아군이 다음 치명상을 입어도 죽지 않고 생명력 {value%}로 살아남습니다.',
  'entities.abilities.sunward_disc.description':
    '방패를 던져 $d의 신성 피해를 줍니다. 적 {jumps}명에게 더 튕겨 각각 {secondAmount}의 피해를 줍니다.',
  'entities.abilities.hushbrand.description': '대상의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.bastion_sweep.description': '방패를 휘둘러 전방 {radius}m 안의 적들에게 $d의 신성 피해를 줍니다.',
  'entities.abilities.guardian_covenant.description':
    '{duration}초 동안 나와 아군 한 명이 받는 피해가 {value%} 줄어듭니다.',
  'entities.abilities.dawnfall.description':
    '{radius}m 안의 적들에게 빛이 쏟아져 $d의 피해를 줍니다. 헌신 1을 얻습니다.',
  'entities.abilities.dawns_embrace.description': '크나큰 기도로 아군을 $d만큼 치유합니다.',
  'entities.abilities.holy_shield.description':
    '{duration}초 동안 생명력의 $d%에 해당하는 보호막을 두르고 막기 확률이 {value%} 증가합니다. 근처의 적들이 나에게 덤벼듭니다.',
  'entities.abilities.valkyrs_calling.description':
    '무적 상태로 적에게 날아가 내려앉으며 {radius}m 안의 적들에게 $d의 신성 피해를 줍니다.',
  'entities.abilities.avenging_wrath.description':
    '헌신을 {amount} 얻고 {duration}초 동안 주는 피해와 치유량이 {value%} 증가합니다.',
  'entities.abilities.radiant_chorus.description': '{radius}m 안의 파티를 $d만큼 치유합니다.',
  'entities.abilities.oath_chain.description':
    '적을 끌어당기고 {slowDuration}초 동안 이동 속도를 {slowMult~} 늦춥니다.',
  'entities.abilities.hammer_of_wrath.description':
    '빈사의 적에게 망치를 던져 $d의 신성 피해를 줍니다. 신성한 승천이나 복수의 진노 중에는 어떤 적에게나 쓸 수 있습니다.',
  'entities.abilities.beacon_of_light.description':
    '아군 한 명을 표시합니다. 다른 이에게 한 치유의 일부가 그 아군에게도 닿습니다.',
  'entities.abilities.sun_gods_verdict.description':
    '{duration}초 동안 적을 표시합니다. 그 적을 세 번째로 맞힌 최후의 칙령이나 여명 강림이 선고를 내립니다. 최후의 칙령은 {singleTargetMin}~{singleTargetMax}의 피해를, 여명 강림은 {areaRadius}m 안에 {areaMin}~{areaMax}의 피해를 주고 {stunDuration}초 동안 기절시킵니다.',
  'entities.abilities.aegis_first_dawn.description':
    '{duration}초 동안 {radius}m의 빛의 돔을 유지합니다. 안에 있는 아군은 받는 피해가 {damageReduction%} 줄고 매초 {tickMin}~{tickMax} 회복합니다. 끝까지 유지하면 $d만큼 더 치유하고 {speedDuration}초 동안 {speedMult~} 빨라지게 합니다.',
  'entities.abilities.veilbound_march.description':
    '{duration}초 동안 영체가 되어 {speedMult~} 빨라지고 방어도가 {armorPct}% 증가하며 무엇에도 붙들리지 않습니다. 지나쳐 간 적은 표시되어 불타고, 행진이 끝나면 폭발 피해를 입습니다.',
  'entities.abilities.aura_mastery.description': '{duration}초 동안 헌신 오라의 효과가 두 배가 됩니다.',
  'entities.abilities.mend_pet.description': '더는 가르치지 않습니다.',
  'entities.abilities.wyvern_sting.description': '더는 가르치지 않습니다.',
  'entities.abilities.raptor_strike.description':
    '재빨리 베어 {weaponDamage}에 더해 $d의 피해를 줍니다. 맞히면 집중을 15 회복합니다.',
  'entities.abilities.raptor_strike.specNote_survival': '사냥의 탄력도 쌓입니다.',
  'entities.abilities.trueshot_aura.description': '30분 동안 파티의 공격력이 $b 증가합니다.',
  'entities.abilities.aspect_of_the_hawk.description':
    '매의 예리함을 빌려 공격력이 $b 증가합니다. 가장은 한 번에 하나만 쓸 수 있습니다.',
  'entities.abilities.serpent_sting.description': '독가시를 박아 {duration}초에 걸쳐 $o의 피해를 줍니다.',
  'entities.abilities.trailbreak.description': '뒤로 {distance}m 뛰어 물러납니다.',
  'entities.abilities.arcane_shot.description': '$d의 비전 피해를 주는 화살을 쏩니다.',
  'entities.abilities.aspect_of_the_monkey.description':
    '담비의 날렵함을 빌려 회피 확률이 {value%} 증가합니다. 가장은 한 번에 하나만 쓸 수 있습니다.',
  'entities.abilities.aspect_of_the_cheetah.description':
    '준마의 걸음을 빌려 {value~} 빠르게 달립니다. 가장은 한 번에 하나만 쓸 수 있습니다.',
  'entities.abilities.pack_command.description':
    '야수가 대상을 공격해 $d의 피해를 줍니다. 맞히면 집중을 {focus} 회복하고 무리의 흉포함이 쌓여, 중첩마다 야수의 공격이 10% 강해집니다. 3중첩이 되면 이 기술이 야수 풀기로 바뀝니다.',
  'entities.abilities.measured_shot.description': '차분하게 쏘아 $d의 피해를 주고 집중을 {amount} 얻습니다.',
  'entities.abilities.hunting_momentum.description':
    '내장 가르기를 쓰면 8초 동안 탄력이 쌓입니다. 최대 3이며, 3이 되면 다음 무기 공격이 강해집니다.',
  'entities.abilities.fieldcraft_reentry.description':
    '길 트기를 쓴 뒤 12초 안에 하는 다음 공격이 탄력을 소모해 피해를 더 줍니다.',
  'entities.abilities.bloodhook.description':
    '적에게 갈고리를 걸고 달려듭니다. 대상은 {bleedDuration}초에 걸쳐 $d의 출혈 피해를 입습니다.',
  'entities.abilities.wildheart.description': '{duration}초에 걸쳐 생명력 {pct%}를 회복합니다.',
  'entities.abilities.concussive_shot.description': '{duration}초 동안 대상의 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.shellskin.description':
    '{duration}초 동안 받는 피해가 {value%} 줄어듭니다. 그동안 공격할 수 없습니다.',
  'entities.abilities.counter_shot.description': '대상의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.tame_beast.description':
    '레벨이 나보다 높지 않고 정예가 아닌 야수의 신뢰를 얻습니다. 동료는 한 번에 하나만 둘 수 있습니다.',
  'entities.abilities.dismiss_pet.description': '동료를 야생으로 돌려보냅니다.',
  'entities.abilities.revive_pet.description':
    '동료를 {duration}초에 걸쳐 $o만큼 치유하거나, 죽었으면 생명력 35%로 되살립니다.',
  'entities.abilities.wing_clip.description':
    '대상을 베어 {weaponDamage}에 더해 $d의 피해를 주고 {duration}초 동안 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.bestial_wrath.description':
    '{duration}초 동안 야수가 주는 피해가 {value%}, 내가 주는 피해가 {value:2%} 증가합니다. 그동안 쓰는 야수 풀기는 50% 강해집니다.',
  'entities.abilities.cold_focus.description':
    '집중을 {amount} 얻습니다. 다음 사격 3번은 소모량이 절반이고 20% 강해집니다.',
  'entities.abilities.mongoose_bite.description': '상처를 찢어 {weaponDamage}에 더해 $d의 피해를 줍니다.',
  'entities.abilities.volley.description':
    '{duration}초 동안 지정한 곳에 화살비를 내려 {radius}m 안의 적들에게 1초에 두 번씩 $d의 피해를 줍니다.',
  'entities.abilities.frostjaw_trap.description':
    '대상의 발밑이나 내 발밑에 덫을 놓습니다. 처음 밟은 적은 {rootDuration}초 동안 이동 불가가 되고, {radius}m 안의 모든 적은 {slowDuration}초 동안 이동 속도가 {slowMult~} 느려집니다.',
  'entities.abilities.aimed_shot.description': '시위를 끝까지 당겨 $d의 피해를 줍니다.',
  'entities.abilities.shrapnel_charge.description':
    '대상에게서 폭발해 $d의 피해를 줍니다. {radius}m 안의 적들은 {splashMin}~{splashMax}의 피해를 입고 {spreadDuration}초에 걸쳐 {spreadTotal}의 출혈 피해를 입습니다.',
  'entities.abilities.rapid_fire.description':
    '{duration}초 동안 화살 {ticks}대를 쏘아 한 대에 $d의 피해를 줍니다. 쏘면서 움직일 수 있습니다.',
  'entities.abilities.stampede.description':
    '{duration}초 동안 야수 {beasts}마리가 사냥에 끼어들어 각자 {attackInterval}초마다 $d의 피해를 줍니다. 떠난 뒤에는 무리 지휘를 쓸 때마다 일찍 돌아올 수도 있습니다.',
  'entities.abilities.bloodtrail_assault.description':
    '{duration}초 동안 갈고리가 주위로 번지고 물어뜯을 때마다 야수가 거듭니다.',
  'entities.abilities.unleash_beast.description':
    '무리의 흉포함을 소모합니다. 야수가 $d의 피해를 주고 {radius}m 안의 적들을 후려쳐 {secondAmount}의 피해를 줍니다(대상 외에는 {secondaryClapMult~} 추가). 그 뒤 {frenzyDuration}초 동안 광란에 빠져 피해가 25%, 공격 속도가 35% 증가하고, 흉악한 사격도 대상 곁의 적 2명을 함께 맞힙니다.',
  'entities.abilities.startle_shot.description':
    '대상을 {duration}초 동안 그 자리에 멈춰 세웁니다. 피해를 입으면 풀립니다.',
  'entities.abilities.deterrence.description': '{duration}초 동안 회피 확률이 {value%} 증가합니다.',
  'entities.abilities.multi_shot.description': '화살을 흩뿌려 지정한 곳 {radius}m 안의 적들에게 $d의 피해를 줍니다.',
  'entities.abilities.frost_trap.description': '발밑에 덫을 놓아 처음 건드린 적을 {duration}초 동안 얼립니다.',
  'entities.abilities.aspect_of_the_wild.description':
    '5분 동안 {radius}m 안의 아군의 공격력이 {amount}, 공격 속도가 {mult~} 증가합니다.',
  'entities.abilities.pack_rally.description':
    '준마의 가장을 두르고 {radius}m 안의 아군을 북돋웁니다. {duration:2}초 동안 {value~} 빠르게 달리고 공격과 시전이 10% 빨라집니다.',
  'entities.abilities.sinister_strike.description':
    '재빨리 베어 {weaponDamage}에 더해 $d의 피해를 줍니다. 연계 점수 1점을 얻습니다.',
  'entities.abilities.sinister_strike.specNote_combat': '극한 동안 큰주먹으로 바뀝니다.',
  'entities.abilities.sinister_strike.specNote_assassination': '맹독 의식이 1만큼 쌓입니다.',
  'entities.abilities.eviscerate.description': '마무리 일격으로 $d의 피해를 줍니다.',
  'entities.abilities.eviscerate.specNote_combat':
    '연계 점수가 4점 이상이면 8초 동안 극한이 시작되고, 그동안 소등으로 바뀝니다.',
  'entities.abilities.eviscerate.specNote_assassination': '맹독 의식이 6만큼 쌓이면 독니 찢기로 바뀝니다.',
  'entities.abilities.garrote.description':
    '철사로 목을 졸라 $d의 피해를 주고 {duration}초에 걸쳐 $o의 피해를 더 줍니다. 연계 점수 1점을 얻습니다.',
  'entities.abilities.garrote.specNote_subtlety': '은신 중에 쓰면 어스름이 쌓입니다.',
  'entities.abilities.stealth.description':
    '그림자에 녹아들어 은신합니다. 이동 속도가 {value~} 느려집니다. 공격하거나 피해를 입으면 드러납니다. 다시 쓰면 은신을 풉니다.',
  'entities.abilities.stealth.specNote_subtlety':
    '은신 중에 하는 공격은 어스름을 쌓습니다. 3이 되면 다음 공격은 소모 없이, 은신하지 않고도 쓸 수 있습니다.',
  'entities.abilities.backstab.description':
    '등 뒤에서 찔러 {weaponDamage}에 더해 $d의 피해를 줍니다. 연계 점수 1점을 얻습니다.',
  'entities.abilities.backstab.specNote_assassination': '맹독 의식이 1만큼 쌓입니다.',
  'entities.abilities.ambush.description':
    '등 뒤에서 덮쳐 {weaponDamage}에 더해 $d의 피해를 줍니다. 연계 점수 1점을 얻습니다.',
  'entities.abilities.ambush.specNote_subtlety':
    '은신 중에 쓰면 어스름이 쌓입니다. 어스름이 3이면 어느 방향에서든 쓸 수 있습니다.',
  'entities.abilities.gouge.description':
    '눈을 찔러 $d의 피해를 주고 {duration}초 동안 앞을 못 보게 하며 연계 점수 1점을 얻습니다. 피해를 입으면 풀립니다.',
  'entities.abilities.kick.description': '대상의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.evasion.description': '{duration}초 동안 회피 확률이 {value%} 증가합니다.',
  'entities.abilities.kidney_shot.description':
    '마무리 기술. {base}초에 연계 점수 1점당 {perCombo}초를 더해 기절시킵니다.',
  'entities.abilities.cheap_shot.description':
    '은신 중에 쓸 수 있습니다. {duration}초 동안 기절시키고 연계 점수 2점을 얻습니다.',
  'entities.abilities.cheap_shot.specNote_subtlety': '은신 중에 쓰면 어스름이 쌓입니다.',
  'entities.abilities.slice_and_dice.description':
    '마무리 기술. {basedur}초에 연계 점수 1점당 {perCombo}초를 더해 공격 속도가 {mult~} 증가합니다.',
  'entities.abilities.sprint.description': '{duration}초 동안 {value~} 빠르게 달립니다.',
  'entities.abilities.sap.description': '방심한 적을 {duration}초 동안 기절시킵니다. 피해를 입으면 깨어납니다.',
  'entities.abilities.crippling_poison.description':
    '30분 동안 무기에 독을 바릅니다. 맞은 적은 때때로 8초 동안 이동 속도가 40% 느려집니다.',
  'entities.abilities.venom_dart.description': '독침을 던져 $d의 피해를 주고 연계 점수 1점을 얻습니다.',
  'entities.abilities.venom_dart.specNote_assassination': '맹독 의식이 1만큼 쌓입니다.',
  'entities.abilities.expose_armor.description':
    '마무리 기술. 30초 동안 연계 점수 1점당 대상의 방어도를 2%씩, 최대 $d%까지 깎습니다.',
  'entities.abilities.rupture.description':
    '깊은 상처로 마무리해 {baseDuration}초에 연계 점수 1점당 {perComboDuration}초를 더해 출혈을 일으킵니다. 5점이면 모두 $o의 피해를 줍니다.',
  'entities.abilities.instant_poison.description': '30분 동안 무기에 독을 발라 맞힐 때마다 $d의 피해를 더 줍니다.',
  'entities.abilities.deadly_poison.description':
    '30분 동안 무기에 더 고약한 독을 발라 맞힐 때마다 $d의 피해를 더 줍니다.',
  'entities.abilities.vanish.description': '싸우는 중에도 사라져 최대 {duration}초 동안 은신합니다.',
  'entities.abilities.adrenaline_rush.description': '{duration}초 동안 기력이 두 배 빨리 회복됩니다.',
  'entities.abilities.blind.description': '{duration}초 동안 대상의 눈을 멀게 합니다. 피해를 입으면 풀립니다.',
  'entities.abilities.cold_blood.description': '{duration}초 안에 하는 다음 공격이 치명타가 됩니다.',
  'entities.abilities.blade_flurry.description':
    '{duration}초 동안 공격 속도가 {value~} 증가하고 적 하나를 더 맞힙니다.',
  'entities.abilities.hemorrhage.description':
    '핏줄을 그어 {weaponDamage}에 더해 $d의 피해를 주고 연계 점수 1점을 얻습니다. {duration}초 동안 대상이 입는 출혈 피해가 {value%} 증가합니다.',
  'entities.abilities.smoke_screen.description':
    '{duration}초 동안 회피 확률이 {value%} 증가하고 근처 적들의 이동 속도가 {mult~} 느려집니다.',
  'entities.abilities.flurry_of_knives.description': '칼을 흩뿌려 {radius}m 안의 적들에게 $d의 피해를 줍니다.',
  'entities.abilities.veilstrike.description':
    '{weaponDamage}에 더해 $d의 피해를 주고 연계 점수 1점을 얻습니다. {duration}초 동안 주는 피해가 {value%} 증가합니다.',
  'entities.abilities.ghostly_strike.description':
    '{weaponDamage}에 더해 $d의 피해를 주고 연계 점수 1점을 얻습니다. {duration}초 동안 회피 확률이 {value%} 증가합니다.',
  'entities.abilities.cloak_of_shadows.description':
    '해로운 마법을 털어 내고 {duration}초 동안 받는 피해가 {value%} 줄어듭니다.',
  'entities.abilities.shadowstep.description': '그림자를 지나 적의 등 뒤로 갑니다.',
  'entities.abilities.body_blow.description':
    '묵직한 훅으로 {weaponDamage}에 더해 $d의 피해를 줍니다. 연계 점수 2점을 얻고 극한이 쌓입니다.',
  'entities.abilities.knockout_blow.description':
    '극한을 끝내는 마무리 일격으로 $d의 피해를 줍니다. 쌓인 극한마다 25% 강해지며 기력을 {amount} 회복합니다.',
  'entities.abilities.thieves_chorus.description':
    '{duration}초 동안 {radius}m 안의 파티의 공격과 시전이 {mult~} 빨라집니다. 그 뒤 한동안은 지쳐서 다시 가속할 수 없습니다.',
  'entities.abilities.preparation.description': '날랜 뒤꿈치, 귀신 발놀림, 연기 걸음을 바로 다시 쓸 수 있습니다.',
  'entities.abilities.venomrend.description':
    '맹독 의식을 소모하는 마무리 일격으로 $d의 피해를 줍니다. 대상의 출혈이 한꺼번에 터지고, 새 상처가 {duration}초에 걸쳐 $o의 피해를 주며, 기력을 {amount} 회복합니다.',
  'entities.abilities.smite.description': '타오르는 구절로 $d의 신성 피해를 줍니다.',
  'entities.abilities.lesser_heal.description': '아군을 $d만큼 치유합니다.',
  'entities.abilities.power_word_fortitude.description': '30분 동안 파티의 체력이 {value}% 증가합니다.',
  'entities.abilities.holy_nova.description':
    '{radius}m 안의 파티를 $d만큼 치유하고 그 안의 적들에게 {secondAmount}의 신성 피해를 줍니다.',
  'entities.abilities.shadow_word_pain.description':
    '대상을 썩게 하는 만가로 {duration}초에 걸쳐 $o의 암흑 피해를 줍니다.',
  'entities.abilities.veilstep.description': '장막을 지나 {distance}m 앞으로 나아갑니다.',
  'entities.abilities.mind_blast.description': '정신을 부수어 $d의 암흑 피해를 줍니다.',
  'entities.abilities.power_word_shield.description': '{duration}초 동안 아군에게 $d의 피해를 막는 보호막을 씌웁니다.',
  'entities.abilities.renew.description': '{duration}초에 걸쳐 아군을 $o만큼 치유합니다.',
  'entities.abilities.psychic_scream.description':
    '{radius}m 안의 적들이 {duration}초 동안 겁에 질려 달아납니다. 피해를 입으면 풀리기도 합니다.',
  'entities.abilities.scouring_mercy.description':
    '적에게 $d의 신성 피해를 주거나 아군을 {secondAmount}만큼 치유합니다. 교리로 이어진 아군은 준 피해의 30%만큼 치유됩니다.',
  'entities.abilities.prayer_of_healing.description': '{radius}m 안의 파티를 $d만큼 치유합니다.',
  'entities.abilities.seraphic_vigil.description':
    '{duration}초 동안 아군 한 명을 지켜봅니다. 공격을 받아 생명력이 35% 아래로 떨어지면 $b만큼 치유합니다.',
  'entities.abilities.summon_tithefiend.description':
    '어둠의 십일조를 모두 소모해 십일조마를 6~15초 동안 부릅니다. 2초마다 20~24에 주문력의 15%를 더한 암흑 피해를 주며, 중첩이 많을수록 강해집니다.',
  'entities.abilities.shadowform.description':
    '주는 암흑 피해가 {value%} 증가하고 받는 피해가 {value2%} 줄어듭니다. 치유하면 끝납니다.',
  'entities.abilities.power_infusion.description': '{duration}초 동안 아군 한 명의 시전이 {value~} 빨라집니다.',
  'entities.abilities.heal.description': '아군을 $d만큼 치유합니다.',
  'entities.abilities.mind_flay.description': '{duration}초 동안 대상의 정신을 갉아 매초 $d의 암흑 피해를 줍니다.',
  'entities.abilities.martyrs_aegis.description': '{duration}초 동안 아군 한 명이 받는 피해가 {value%} 줄어듭니다.',
  'entities.abilities.choir_of_deliverance.description':
    '{duration}초 동안 노래해 {radius}m 안의 파티를 2초마다 $d만큼 치유합니다.',
  'entities.abilities.flash_heal.description': '아군을 빠르게 $d만큼 치유합니다.',
  'entities.abilities.silence.description': '대상을 {duration}초 동안 침묵시킵니다.',
  'entities.abilities.mind_sear.description':
    '{duration}초 동안 지정한 곳 {radius}m 안의 적들의 정신을 태워 매초 $d의 암흑 피해를 줍니다.',
  'entities.abilities.inner_focus.description': '{duration}초 안에 쓰는 다음 주문은 소모가 없고 방해받지 않습니다.',
  'entities.abilities.desperate_prayer.description': '즉시 생명력 {pct%}를 회복합니다.',
  'entities.abilities.frostbrand_weapon.description': '더는 가르치지 않습니다.',
  'entities.abilities.lightning_bolt.description': '번개를 휘어 날려 $d의 자연 피해를 줍니다.',
  'entities.abilities.lightning_bolt.specNote_elemental': '적중하면 천둥이 1만큼 쌓입니다.',
  'entities.abilities.healing_wave.description': '아군을 $d만큼 치유합니다.',
  'entities.abilities.rockbiter_weapon.description': '30분 동안 무기에 돌을 깃들여 맞힐 때마다 $d의 피해를 더 줍니다.',
  'entities.abilities.lightning_shield.description':
    '10분 동안 불꽃 {charges}개가 몸을 맴돕니다. 공격자에게 하나씩 튀어 $b의 자연 피해를 줍니다.',
  'entities.abilities.earth_shock.description':
    '대상에게 충격을 주어 $d의 피해를 주고 시전을 끊어 {lockout}초 동안 봉인합니다.',
  'entities.abilities.thunder_reservoir.description':
    '호광 번개와 하늘 가지가 천둥을 최대 5까지 모읍니다. 대지의 충격과 단층 깨우기가 그것을 터뜨립니다. 호광 번개는 25% 확률로 10초 동안 하늘 가지를 준비시킵니다. 즉시 시전되고 소모량이 절반이 되며 천둥을 3 모읍니다.',
  'entities.abilities.flametongue_weapon.description':
    '30분 동안 무기가 불타 맞힐 때마다 $d의 화염 피해를 주고 주문력이 $b 증가합니다.',
  'entities.abilities.elemental_mastery.description':
    '12초 안에 쓰는 다음 호광 번개나 하늘 가지가 즉시 시전되고, 다음 천둥 폭발이 강해집니다.',
  'entities.abilities.galeheart_weapon.description':
    '30분 동안 무기에 돌풍을 깃들입니다. 공격이 전쟁령의 장단을 이어 가고 바람이 그 공격을 되풀이합니다.',
  'entities.abilities.warspirit_cadence.description':
    '무기로 세 번 맞힐 때마다 폭풍 시전을 얻습니다. 다음 번개나 치유가 즉시 시전되고 소모량이 절반이 됩니다.',
  'entities.abilities.stormstrike.description': '천둥 같은 일격으로 {weaponDamage}에 더해 $d의 피해를 줍니다.',
  'entities.abilities.lifespring_weapon.description':
    '30분 동안 무기에 샘을 깃들입니다. 치유의 일부가 치유의 물살이 되어 아군에게 고입니다.',
  'entities.abilities.tidecall.description': '물결이 아군을 즉시 $d만큼 치유합니다.',
  'entities.abilities.flame_shock.description':
    '대상을 태워 $d의 피해를 주고 {duration}초에 걸쳐 $o의 피해를 더 줍니다.',
  'entities.abilities.ghost_wolf.description': '유령 늑대가 되어 {value~} 빠르게 달립니다. 공격하면 풀립니다.',
  'entities.abilities.frost_shock.description':
    '대상을 얼려 $d의 피해를 주고 {duration}초 동안 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.chain_heal.description':
    '아군을 $d만큼 치유하고 {jumps}명에게 더 옮겨 갑니다. 옮길 때마다 치유량이 직전의 {falloff%}가 됩니다.',
  'entities.abilities.unleash_weapon.description':
    '무기의 정령을 풀어놓습니다. 불꽃 낙인은 적을 태우고 천둥 2를 모으며, 돌풍심장은 적을 치고 나를 빠르게 하고, 돌결속은 적을 치고 도발하며 나를 지키고, 생명샘은 아군에게 고인 치유의 물살을 터뜨립니다.',
  'entities.abilities.chain_lightning.description': '번개가 대상과 다른 적 {jumps}명에게 각각 $d의 자연 피해를 줍니다.',
  'entities.abilities.stormsurge.description':
    '폭풍 시전을 소모하면 25% 확률로 선조의 일격을 바로 다시 쓸 수 있습니다.',
  'entities.abilities.earthquake.description':
    '{duration}초 동안 지정한 곳 {radius}m 안의 땅이 들썩여 {interval}초마다 $d의 자연 피해를 줍니다. 천둥이 5면 모두 소모해 두 배로 강해집니다.',
  'entities.abilities.bloodlust.description':
    '{duration}초 동안 {radius}m 안의 파티의 공격과 시전이 {mult~} 빨라집니다. 그 뒤 10분 동안은 다시 효과를 받을 수 없습니다.',
  'entities.abilities.elemental_trance.description':
    '{duration}초 동안 받는 피해가 {value%} 줄고 준 피해의 20%가 마나로 돌아옵니다.',
  'entities.abilities.ancestor_return.description':
    '40m 안에 쓰러진 모든 파티원을 생명력과 마나가 {hpFrac%}인 상태로 되살립니다.',
  'entities.abilities.stoneward.description':
    '60초 동안 아군 한 명을 지킵니다. 다음에 받는 공격 6번마다 생명력 5%를 회복시킵니다. 3초에 한 번만 발동합니다.',
  'entities.abilities.earthbind.description':
    '지정한 곳 {radius}m 안의 적들을 {duration}초 동안 이동 불가로 만들고, 그 뒤 6초 동안 이동 속도를 40% 늦춥니다.',
  'entities.abilities.healing_stream.description': '샘이 솟아 {duration}초에 걸쳐 아군을 $o만큼 치유합니다.',
  'entities.abilities.primal_exaltation.description':
    '12초 동안 정령들이 훨씬 기꺼이 응답합니다. 천둥, 장단, 치유의 물살이 모두 더 빨리 쌓입니다.',
  'entities.abilities.fireball.description':
    '잿불 덩이를 던져 $d의 화염 피해를 주고 {duration}초에 걸쳐 $o의 피해를 더 줍니다.',
  'entities.abilities.frost_armor.description': '흰서리를 둘러 30분 동안 방어도가 $b 증가합니다.',
  'entities.abilities.arcane_intellect.description': '30분 동안 파티의 지능이 {value}% 증가합니다.',
  'entities.abilities.frostbolt.description':
    '서릿발로 된 창이 $d의 냉기 피해를 주고 {duration}초 동안 대상의 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.conjure_water.description': '허공에서 물 2병을 엮어 냅니다. 등급이 높을수록 좋은 물이 나옵니다.',
  'entities.abilities.conjure_food.description': '허공에서 빵 2덩이를 엮어 냅니다. 등급이 높을수록 좋은 빵이 나옵니다.',
  'entities.abilities.frost_nova.description':
    '얼음이 터져 나와 {radius}m 안의 적들에게 $d의 냉기 피해를 주고 {duration}초 동안 이동 불가로 만듭니다. 피해를 입으면 풀리기도 합니다.',
  'entities.abilities.arcane_missiles.description':
    '{duration}초 동안 매초 침을 쏘아 하나에 $d의 비전 피해를 줍니다. 비전 충전을 소모해 더 강해집니다.',
  'entities.abilities.temporal_barrier.description': '{duration}초 동안 아군에게 $d의 피해를 막는 보호막을 씌웁니다.',
  'entities.abilities.arcane_surge.description':
    '$d의 비전 피해를 주고 비전 충전을 남깁니다. 최대 4까지 쌓이며, 쌓일수록 다음 에테르 쇄도가 강하고 빨라지지만 소모량도 훨씬 커집니다.',
  'entities.abilities.temporal_mend.description': '상처를 되돌려 아군을 $d만큼 치유합니다.',
  'entities.abilities.fire_blast.description':
    '대상에게 즉시 잿불을 떨어뜨려 $d의 화염 피해를 줍니다. 시전 중에도 쓸 수 있습니다.',
  'entities.abilities.pyroblast.description':
    '거대한 불꽃의 창이 $d의 화염 피해를 주고 {duration}초에 걸쳐 $o의 피해를 더 줍니다.',
  'entities.abilities.hot_streak.description':
    '화염 치명타가 두 번 이어지면 다음 불꽃 창이나 불기둥을 소모 없이 즉시 시전합니다.',
  'entities.abilities.blazing_barrier.description':
    '{duration}초 동안 $d의 피해를 흡수하고 공격자에게 $b의 화상을 입힙니다.',
  'entities.abilities.ice_lance.description':
    '얼음 조각으로 $d의 피해를 줍니다. 얼어붙은 대상에게는 세 배의 피해를 줍니다.',
  'entities.abilities.fingers_of_frost.description':
    '서릿발 창이 15% 확률로 다음 얼음 창을 강화해 대상이 얼어붙은 것처럼 맞힙니다. 2번까지 쌓입니다.',
  'entities.abilities.brain_freeze.description':
    '서릿발 창이 20% 확률로 다음 겨울 채찍을 소모 없는 즉시 시전으로 바꿉니다.',
  'entities.abilities.ice_barrier.description': '{duration}초 동안 서리 장막이 $d의 피해를 흡수합니다.',
  'entities.abilities.blink.description': '{distance}m 앞으로 순간이동하고 이동 불가에서 벗어납니다.',
  'entities.abilities.polymorph.description':
    '야수나 인간형을 {duration}초 동안 양으로 바꿉니다. 양은 빠르게 회복하며, 피해를 입으면 풀립니다.',
  'entities.abilities.arcane_explosion.description': '{radius}m 안의 적들에게 $d의 피해를 터뜨립니다.',
  'entities.abilities.temporal_echo.description':
    '아군을 $d만큼 치유합니다. {duration}초 동안 내 비전 피해의 일부도 그 아군을 치유합니다.',
  'entities.abilities.collective_reversal.description':
    '40m 안에 쓰러진 모든 파티원의 죽음을 되돌립니다. 생명력과 마나가 {hpFrac%}인 상태로 일어납니다.',
  'entities.abilities.flurry.description':
    '얼음 채찍을 세 번 휘둘러 매번 $d의 냉기 피해를 줍니다. 다음 주문 2번은 대상이 얼어붙은 것으로 칩니다.',
  'entities.abilities.counterspell.description': '대상의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.presence_of_mind.description': '{duration}초 안에 쓰는 다음 주문이 즉시 시전됩니다.',
  'entities.abilities.summon_water_elemental.description': '물의 정령이 곁에서 함께 싸웁니다.',
  'entities.abilities.perfect_moment.description':
    '비전 충전 4를 한꺼번에 얻습니다. 10초 동안 에테르 침이 충전을 소모하지 않습니다.',
  'entities.abilities.scorch.description':
    '대상을 데워 $d의 화염 피해를 주고 {duration}초 동안 {value~} 빠르게 달립니다. 움직이면서 시전할 수 있습니다.',
  'entities.abilities.combustion.description': '{duration}초 동안 화염 주문의 치명타 확률이 {value%} 증가합니다.',
  'entities.abilities.ignition.description': '화염 치명타가 6초에 걸쳐 그 피해의 30%를 더 태웁니다.',
  'entities.abilities.cauterize.description':
    '목숨을 앗아 갈 일격을 받으면 죽는 대신 생명력이 30%가 되고 6초 동안 불탑니다. 5분 뒤에 다시 살려 줄 수 있습니다.',
  'entities.abilities.blizzard.description':
    '{duration}초 동안 지정한 곳 {radius}m 안에 얼음이 쏟아져 매초 $d의 냉기 피해를 주고 이동 속도를 {slowMult~} 늦춥니다. 맞힐 때마다 얼어붙은 구슬이 더 빨리 돌아옵니다.',
  'entities.abilities.shatter.description': '얼어붙은 대상에게 쓰는 주문의 치명타 확률이 30% 증가합니다.',
  'entities.abilities.fireball_form.description':
    '떠다니는 불씨가 되어 {value~} 빨라지지만 공격도 시전도 할 수 없습니다. 다시 쓰면 돌아옵니다.',
  'entities.abilities.evocation.description': '{duration}초 동안 집중해 매초 마나를 {amount} 회복합니다.',
  'entities.abilities.temporal_cascade.description':
    '아군과 그 주위 {radius}m 안의 가장 가까운 아군을 합쳐 {maxTargets}명까지 $d만큼 치유합니다. {duration}초 동안 내 비전 피해의 일부도 그들을 치유합니다.',
  'entities.abilities.flamestrike.description': '불기둥이 지정한 곳 {radius}m 안의 적들에게 $d의 화염 피해를 줍니다.',
  'entities.abilities.icy_veins.description': '{duration}초 동안 시전이 {value~} 빨라집니다.',
  'entities.abilities.cone_of_cold.description':
    '전방의 적들을 얼려 $d의 냉기 피해를 주고 {slowDuration}초 동안 이동 속도를 {slowMult~} 늦춥니다.',
  'entities.abilities.arcane_power.description': '{duration}초 동안 주는 피해와 치유량이 {value%} 증가합니다.',
  'entities.abilities.temporal_rewind.description':
    '{radius}m 안의 아군이 지난 {windowSec}초 동안 받은 피해의 {fraction%}를 회복합니다. 최대 생명력의 {maxHpFraction%}까지입니다.',
  'entities.abilities.temporal_hourglass.description':
    '$g초 동안 기다리는 모래시계를 놓습니다. 그 위의 적은 $e초 동안(플레이어는 $p초) 또는 피해를 입을 때까지 멈춥니다. 나나 아군은 $t초 동안 정지 상태로 쉬며 생명력 $h%를 회복하고, 재사용 대기시간이 $s%(아군은 $a%) 빨리 흐릅니다.',
  'entities.abilities.dragons_breath.description':
    '누르고 있으면 숨을 들이켰다가 부채꼴로 불을 뿜습니다. $d의 화염 피해와 {incapacitateDuration}초 멍해짐에서 시작해 최대 {secondAmount}의 피해와 {incapacitateDuration:4}초까지 강해집니다. 숨을 가득 채우면 반드시 치명타가 됩니다.',
  'entities.abilities.deep_freeze.description': '대상을 {duration}초 동안 꽁꽁 얼립니다.',
  'entities.abilities.ice_block.description':
    '{duration}초 동안 얼음이 모든 피해를 막아 줍니다. 그동안 행동할 수 없습니다.',
  'entities.abilities.frozen_orb.description':
    '얼음 구슬이 {duration}초 동안 앞으로 떠가며 {radius}m 안의 적들에게 매초 $d의 냉기 피해를 주고 이동 속도를 30% 늦춥니다. 고드름도 얻습니다.',
  'entities.abilities.temporal_reversal.description':
    '싸우는 중에도 아군 한 명의 죽음을 되돌립니다. 생명력과 마나가 {hpFrac%}인 상태로 일어납니다.',
  'entities.abilities.meteor.description':
    '지정한 곳에 별이 떨어져 {radius}m 안에 $d의 화염 피해를 주고, {duration}초 동안 땅이 타올라 매초 {secondAmount}의 피해를 줍니다.',
  'entities.abilities.glacial_spike.description':
    '고드름 5개를 소모해 거대한 가시를 날립니다. $d의 냉기 피해를 주고 대상을 {duration}초 동안 이동 불가로 만듭니다.',
  'entities.abilities.glacial_front.description':
    '누르고 있으면 얼음 전선을 모았다가 풀어놓습니다. $d에서 최대 {secondAmount}의 냉기 피해를 주고 {slowDuration}초 동안 이동 속도를 {slowMult~} 늦춥니다. 가득 모으면 이동 불가로도 만듭니다.',
  'entities.abilities.temporal_acceleration.description':
    '{duration}초 동안 {radius}m 안의 파티의 공격과 시전이 {mult~} 빨라집니다. 그 뒤 10분 동안은 다시 효과를 받을 수 없습니다.',
  'entities.abilities.ice_floes.description': '{duration}초 동안 움직이면서 시전할 수 있습니다.',
  'entities.abilities.spellsteal.description': '적의 이로운 효과 하나를 빼앗아 내 것으로 합니다.',
  'entities.abilities.mass_barrier.description':
    '{duration}초 동안 {radius}m 안의 파티에게 {amount}의 피해를 막는 보호막을 씌웁니다.',
  'entities.abilities.greater_invisibility.description': '{duration}초 동안 모습을 감춥니다.',
  'entities.abilities.rings_of_frost.description':
    '{duration:2}초 동안 얼음 고리를 둡니다. 고리를 넘는 적은 {duration}초 동안 이동 불가가 됩니다.',
  'entities.abilities.cold_snap.description': '냉기 방어 기술을 바로 다시 쓸 수 있습니다.',
  'entities.abilities.overload.description': '다음 주문이 {value%} 강해집니다. 주문력이 더하는 몫은 빼고 셈합니다.',
  'entities.abilities.power_echo.description': '다음 주문이 {value%}의 위력으로 한 번 더 적중합니다.',
  'entities.abilities.rune_of_power.description':
    '{duration}초 동안 룬을 새깁니다. 그 위의 아군은 주는 피해가 {allyBuffPct%} 증가합니다.',
  'entities.abilities.voidfeast.description': '더는 가르치지 않습니다.',
  'entities.abilities.death_coil.description': '더는 가르치지 않습니다.',
  'entities.abilities.summon_succubus.description': '더는 가르치지 않습니다.',
  'entities.abilities.summon_felhunter.description': '더는 가르치지 않습니다.',
  'entities.abilities.summon_felguard.description': '더는 가르치지 않습니다.',
  'entities.abilities.summon_doomguard.description': '더는 가르치지 않습니다.',
  'entities.abilities.shadow_bolt.description': '그림자 화살을 날려 $d의 암흑 피해를 줍니다.',
  'entities.abilities.demon_skin.description': '살갗을 단단하게 해 30분 동안 방어도가 $b 증가합니다.',
  'entities.abilities.summon_imp.description': '적에게 불을 던지는 불씨족을 소환합니다.',
  'entities.abilities.immolate.description':
    '대상을 태워 $d의 화염 피해를 주고 {duration}초에 걸쳐 $o의 피해를 더 줍니다.',
  'entities.abilities.corruption.description': '대상을 썩게 해 {duration}초에 걸쳐 $o의 암흑 피해를 줍니다.',
  'entities.abilities.life_tap.description': '생명력을 $d 치르고 마나를 {mana} 얻습니다.',
  'entities.abilities.evil_eye.description': '대상에게 눈을 둡니다. 대상이 저지르는 일이 단죄를 채웁니다.',
  'entities.abilities.needle_of_fate.description':
    '대상을 꿰뚫어 $d의 암흑 피해를 주고 단죄 {condemnation}, 운명의 실 1개를 얻습니다.',
  'entities.abilities.soul_harvest.description': '대상을 거두어 $d의 암흑 피해를 주고 영혼 조각 하나를 얻습니다.',
  'entities.abilities.raise_graveguard.description': '적을 도발하는 무덤파수꾼을 일으킵니다.',
  'entities.abilities.chaos_bolt.description': '파멸의 화살로 $d의 화염 피해를 줍니다.',
  'entities.abilities.conflagrate.description': '제물 불꽃의 피해 한 번분을 즉시 끌어냅니다. 파멸 1을 얻습니다.',
  'entities.abilities.summon_voidwalker.description': '적을 붙잡아 두는 어둠그늘을 소환합니다.',
  'entities.abilities.fear.description': '대상을 {duration}초 동안 공포에 빠뜨립니다. 피해를 입으면 풀리기도 합니다.',
  'entities.abilities.soul_lance.description': '영혼 조각 2개를 소모해 대상을 꿰뚫고 $d의 암흑 피해를 줍니다.',
  'entities.abilities.curse_of_agony.description': '대상을 괴롭혀 {duration}초에 걸쳐 $o의 암흑 피해를 줍니다.',
  'entities.abilities.sentence.description':
    '단죄를 모두 소모해 심판합니다. 최소인 20이면 $d, 100이면 {secondAmount}의 암흑 피해를 줍니다. 운명의 실 하나마다 10% 강해집니다. 50부터는 피해의 20%만큼 나를 치유하고, 80부터는 8m 안의 적들도 피해의 30%를 입습니다.',
  'entities.abilities.raise_skeletal_warrior.description': '{duration}초 동안 해골 전사를 일으킵니다.',
  'entities.abilities.drain_life.description':
    '{duration}초 동안 매초 $d의 암흑 피해를 주고 그 {healFrac%}만큼 나를 치유합니다.',
  'entities.abilities.bone_armor.description': '{duration}초 동안 $d의 피해를 막는 보호막을 두릅니다.',
  'entities.abilities.rain_of_fire.description':
    '{duration}초 동안 지정한 곳 {radius}m 안에 불비를 내려 매초 $d의 화염 피해를 줍니다.',
  'entities.abilities.spell_lock.description': '적의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.cursed_accomplice.description':
    '아군이나 나 자신을 공범으로 묶습니다. 표시된 적을 공격하면 단죄가 쌓입니다.',
  'entities.abilities.corpse_explosion.description': '하수인 하나를 터뜨려 지정한 곳 주위에 $d의 암흑 피해를 줍니다.',
  'entities.abilities.searing_pain.description': '대상을 데워 $d의 화염 피해를 주고 그 화를 나에게 돌립니다.',
  'entities.abilities.siphon_life.description': '{duration}초에 걸쳐 생명력을 $o만큼 빼앗아 내 것으로 합니다.',
  'entities.abilities.raise_bone_mage.description': '{duration}초 동안 뼈 마법사를 일으킵니다.',
  'entities.abilities.shadowburn.description': '죽어 가는 적을 그을려 $d의 피해를 줍니다. 파멸 2를 얻습니다.',
  'entities.abilities.hex_of_violence.description':
    '대상이 다음에 공격하는 {charges}번마다 스스로 {damage:1}의 피해를 입고 단죄를 {condemnation} 줍니다.',
  'entities.abilities.ossuary_mark.description':
    '{duration}초 동안 나와 하수인이 대상에게 준 피해의 4분의 1을 최대 {value2}까지 모았다가 터뜨립니다. 다시 쓸 수 있게 되면 한 번 더 써서 일찍 터뜨립니다.',
  'entities.abilities.cinderhide.description':
    '{duration}초 동안 불을 두릅니다. 받는 피해가 {value%} 줄고, 근접 공격자에게 {value:2}의 화염 피해를 줍니다.',
  'entities.abilities.umbral_anchor.description':
    '2분 동안 닻을 남깁니다. {maxDistance}m 안에서 다시 쓰면 닻으로 돌아갑니다.',
  'entities.abilities.cruel_pact.description': '생명력 {hpPct%}를 치르고 단죄를 {condemnation} 얻습니다.',
  'entities.abilities.reaping_command.description': '모든 하수인이 한꺼번에 대상을 공격합니다.',
  'entities.abilities.desolation.description':
    '대화재를 두 번 쓸 때마다 다음 파멸 화살이나 불의 비가 빨라집니다. 2번 중첩됩니다.',
  'entities.abilities.coven.description': '{duration}초 동안 대상 주위의 적을 3명까지 작은 눈으로 표시합니다.',
  'entities.abilities.sacrifice_undead.description':
    '일으킨 하수인 중 가장 약한 하나를 바쳐 생명력 {healPct%}를 회복합니다.',
  'entities.abilities.ruinous_brand.description':
    '{duration}초 동안 적에게 낙인을 찍습니다. 다음 직접 주문 3번의 피해 일부를 그 적도 입습니다.',
  'entities.abilities.soulwell.description': '3분 동안 파티에게 영혼석을 나눠 주는 샘을 세웁니다.',
  'entities.abilities.vicarious_suffering.description':
    '{duration}초 동안 아군이 입는 상처의 5분의 1을 대신 받아 단죄로 바꿉니다.',
  'entities.abilities.funeral_harvest.description': '내 공격에 죽은 적이 영혼 조각을 남깁니다. 3초에 하나까지입니다.',
  'entities.abilities.litany_of_guilt.description':
    '{duration}초 동안 단죄가 오를 때마다 눈 근처의 적 4명에게 $d의 피해를 줍니다.',
  'entities.abilities.raise_gravewing.description': '영혼 조각 3개를 소모해 {duration}초 동안 무덤날개를 일으킵니다.',
  'entities.abilities.duskfire_claim.description':
    '{duration}초 동안 대상을 점찍습니다. 그동안 죽으면 파멸 3을 얻습니다. 대상은 불타며 $o의 피해를 입습니다.',
  'entities.abilities.possess_evil_eye.description':
    '{duration}초 동안 눈의 응시가 두 배 빨라지고, 선고가 20% 강해지며 피해의 30%로 한 번 더 적중합니다.',
  'entities.abilities.unholy_command.description':
    '{duration}초 동안 하수인이 주는 피해가 {damage%}, 행동 속도가 {haste%} 증가합니다.',
  'entities.abilities.summon_infernal.description': '화염 거상이 하늘에서 떨어져 {duration}초 동안 싸웁니다.',
  'entities.abilities.hour_of_judgment.description':
    '단죄 {gain}, 운명의 실 3개를 얻습니다. 다음 선고가 단죄 30을 돌려줍니다.',
  'entities.abilities.army_of_the_dead.description': '{duration}초 동안 거느린 하수인을 종류마다 하나씩 더 일으킵니다.',
  'entities.abilities.metamorphosis.description':
    '{duration}초 동안 리치가 됩니다. 주는 암흑 피해가 {value%} 증가하고, 영혼의 창이 적을 관통하며, 군대가 강해집니다.',
  'entities.abilities.sacrilegious_march.description':
    '{value~} 빠르게 달리는 대신 매초 생명력을 {healthDrainPctMax%} 잃습니다. 생명력이 {disableBelowHpPct%} 아래로 떨어지거나 다시 쓰면 끝납니다.',
  'entities.abilities.curse_of_exhaustion.description': '{duration}초 동안 대상의 이동 속도를 {mult~} 늦춥니다.',
  'entities.abilities.howl_of_terror.description':
    '{radius}m 안의 적들이 {duration}초 동안 겁에 질려 달아납니다. 피해를 입으면 풀리기도 합니다.',
  'entities.abilities.dark_pact.description':
    '현재 생명력의 {pct%}를 치르고 {duration}초 동안 최대 생명력의 {pct:2%}에 해당하는 보호막을 두릅니다.',
  'entities.abilities.abyssal_rift.description':
    '땅을 찢어 엽니다. {radius}m 안의 적들이 끌려와 $d의 암흑 피해를 입고 {stunSec}초 동안 기절합니다. 우두머리는 피해만 입습니다.',
  'entities.abilities.wrath.description': '야생의 힘을 날려 $d의 자연 피해를 줍니다.',
  'entities.abilities.healing_touch.description': '아군을 $d만큼 치유합니다.',
  'entities.abilities.mark_of_the_wild.description': '30분 동안 파티의 모든 능력치가 {value}% 증가합니다.',
  'entities.abilities.rejuvenation.description': '{duration}초에 걸쳐 아군을 $o만큼 치유합니다.',
  'entities.abilities.moonfire.description':
    '대상을 태워 $d의 비전 피해를 주고 {duration}초에 걸쳐 $o의 피해를 더 줍니다.',
  'entities.abilities.bear_form.description': '곰이 됩니다. 방어도와 생명력이 크게 늘고 마나 대신 분노를 씁니다.',
  'entities.abilities.maul.description': '으스러뜨리는 일격으로 {weaponDamage}에 더해 $d의 피해를 줍니다.',
  'entities.abilities.growl.description': '대상이 나를 공격하게 합니다.',
  'entities.abilities.moonkin_form.description':
    '달날개의 모습이 됩니다. 주문 피해가 {value%}, 방어도가 {value2}% 증가합니다. 치유하려면 본모습으로 돌아와야 합니다.',
  'entities.abilities.feral_charge.description':
    '적에게 돌진합니다. 곰은 {rootDuration}초 동안 이동 불가로 만들고, 표범은 이동 속도를 {slowMult~} 늦춥니다.',
  'entities.abilities.swiftmend.description': '아군에게 걸린 소생이나 들꽃 피우기를 소모해 즉시 $d만큼 치유합니다.',
  'entities.abilities.thorns.description': '10분 동안 아군을 공격한 적이 가시덤불에 찔려 $b의 피해를 입습니다.',
  'entities.abilities.enrage.description':
    '분노를 {amount} 얻고 {duration}초 동안 계속 분노가 쌓입니다. 묵직한 앞발이 골수 부수기로 바뀝니다.',
  'entities.abilities.entangling_roots.description': '대상을 {duration}초 동안 이동 불가로 만듭니다.',
  'entities.abilities.demoralizing_roar.description':
    '{radius}m 안의 적들이 {duration}초 동안 주는 피해가 {pct%} 줄어듭니다.',
  'entities.abilities.starfire.description': '별빛을 불러 내려 $d의 비전 피해를 줍니다.',
  'entities.abilities.cat_form.description': '표범이 됩니다. 공격이 빨라지고 마나 대신 기력을 씁니다.',
  'entities.abilities.claw.description':
    '발톱으로 할퀴어 {weaponDamage}에 더해 $d의 피해를 주고 연계 점수 1점을 얻습니다.',
  'entities.abilities.ferocious_bite.description': '물어뜯어 마무리하고 $d의 피해를 줍니다.',
  'entities.abilities.swipe.description': '전방 {radius}m 안의 적들에게 $d의 피해를 줍니다.',
  'entities.abilities.moonseed.description': '달빛의 씨앗을 심어 $d의 피해를 주고 달물결 3을 얻습니다.',
  'entities.abilities.regrowth.description': '아군을 $d만큼 치유하고 {duration}초에 걸쳐 $o만큼 더 치유합니다.',
  'entities.abilities.bash.description': '대상을 {duration}초 동안 기절시킵니다.',
  'entities.abilities.rake.description':
    '대상을 할퀴어 $d의 피해를 주고 {duration}초에 걸쳐 $o의 출혈 피해를 줍니다. 연계 점수 1점을 얻습니다.',
  'entities.abilities.barkskin.description': '{duration}초 동안 받는 피해가 {value%} 줄어듭니다.',
  'entities.abilities.travel_form.description': '날쌘 수사슴이 되어 {value~} 빨라집니다. 싸울 수 없습니다.',
  'entities.abilities.prowl.description': '모습을 감춥니다. 이동 속도가 {value~} 느려집니다.',
  'entities.abilities.bear_charge.description': '적에게 돌진해 {duration}초 동안 쓰러뜨립니다.',
  'entities.abilities.frenzied_regeneration.description': '{duration}초에 걸쳐 생명력 {pctOfMax%}를 회복합니다.',
  'entities.abilities.faerie_fire.description': '{duration}초 동안 대상의 방어도를 10% 깎고 숨지 못하게 합니다.',
  'entities.abilities.overbloom.description':
    '걸어 둔 지속 치유를 모두 터뜨려 남은 양의 {burst%}만큼 치유하고 소생을 다시 심습니다.',
  'entities.abilities.insect_swarm.description': '벌레 떼가 쏘아 {duration}초에 걸쳐 $o의 자연 피해를 줍니다.',
  'entities.abilities.rip.description':
    '깊은 상처로 마무리해 {baseDuration}초에 연계 점수 1점당 {perComboDuration}초를 더해 출혈을 일으킵니다. 5점이면 모두 $o의 피해를 줍니다.',
  'entities.abilities.dash.description': '{duration}초 동안 {value~} 빠르게 달립니다.',
  'entities.abilities.tigers_fury.description':
    '기력을 {amount} 얻고 {duration}초 동안 피해가 {value:2%} 증가합니다. 할퀴는 앞발이 핏빛 수확으로 바뀝니다.',
  'entities.abilities.primal_reflexes.description': '{duration}초 동안 회피 확률이 {value%} 증가합니다.',
  'entities.abilities.skull_bash.description': '대상의 시전을 끊고 {lockout}초 동안 그 계열을 봉인합니다.',
  'entities.abilities.pounce.description': '그림자 속에서 덮쳐 {duration}초 동안 기절시키고 연계 점수 1점을 얻습니다.',
  'entities.abilities.hibernate.description': '야수나 용족을 {duration}초 동안 재웁니다.',
  'entities.abilities.challenging_roar.description': '{radius}m 안의 모든 적이 나를 공격하게 합니다.',
  'entities.abilities.hurricane.description':
    '{duration}초 동안 지정한 곳 {radius}m 안에 돌풍이 몰아쳐 매초 $d의 자연 피해를 줍니다.',
  'entities.abilities.marrowbreak.description':
    '뼈를 부수어 {weaponDamage}에 더해 $d의 피해를 주고 {duration}초 동안 몸이 단단해집니다. 오랜 피가 쌓입니다.',
  'entities.abilities.moonlash.description': '달물결 1을 소모해 $d의 비전 피해를 줍니다.',
  'entities.abilities.sunlance.description': '달물결 1을 소모해 즉시 $d의 자연 피해를 줍니다.',
  'entities.abilities.typhoon.description':
    '{radius}m 안의 적들을 {distance}m 날려 보내고 {dazeDuration}초 동안 이동 속도를 {dazeMult~} 늦춥니다.',
  'entities.abilities.berserk.description':
    '{duration}초 동안 곰과 표범의 공격이 소모량은 절반이 되고 {value%} 강해집니다.',
  'entities.abilities.innervate.description': '{duration}초 동안 어떤 모습에서든 자원을 $b만큼 조금씩 회복합니다.',
  'entities.abilities.tranquility.description':
    '{duration}초 동안 노래해 {radius}m 안의 파티를 매초 $d만큼 치유합니다.',
  'entities.abilities.redharvest.description':
    '두 번 찢어 매번 {weaponDamage}에 더해 $d의 피해를 주고 연계 점수 2점을 얻습니다. 오랜 피가 쌓입니다.',
  'entities.abilities.sport_shoot.description':
    '누르고 있으면 힘이 모이고, 떼면 골문으로 슛합니다. 너무 세면 공이 골대를 넘어갑니다.',
  'entities.abilities.sport_pass.description': '대상으로 지정한 팀원이 달리는 앞쪽으로 힘 있는 땅볼 패스를 보냅니다.',
  'entities.abilities.sport_dive.description': '조준한 곳으로 몸을 날립니다. 지나가던 공은 품에 들어옵니다.',
  'entities.abilities.sport_second_wind.description': '다리가 가벼워져 4초 동안 50% 빠르게 달립니다.',
  'entities.specs.warrior.arms.description': '갑옷을 부수고 약해진 적을 끝장내는, 참을성 있는 중병기의 달인입니다.',
  'entities.specs.warrior.arms.mastery': '양손 무기의 피해가 최대 {masteryTwoHandDmgPct%} 증가합니다.',
  'entities.specs.warrior.fury.description': '양손에 무기를 든 폭풍입니다. 오래 날뛸수록 강해집니다.',
  'entities.specs.warrior.fury.mastery': '공격 속도가 최대 {meleeHastePct%} 증가합니다.',
  'entities.specs.warrior.prot.description': '남을 지키는 방패입니다. 죽이기도 어렵고 무시하기도 어렵습니다.',
  'entities.specs.warrior.prot.mastery':
    '방어도가 최대 {armorPct%}, 생명력이 {maxHpPct%}, 위협이 {threatPct%} 증가합니다.',
  'entities.talents.war_row_pursuit.description':
    '적을 처치할 때마다 6초 동안 이동 속도가 {onKillSpeedPct%} 증가합니다.',
  'entities.talents.war_row_crushing_charge.description':
    '쇄도가 대상을 {duration}초 동안 이동 불가로 만들고 {duration:2}초 동안 이동 속도를 {mult~} 늦춥니다.',
  'entities.talents.war_row_second_wind.description':
    '생명력이 35% 아래면 매초 생명력의 {secondWindPctPerSec%}를 회복합니다.',
  'entities.talents.war_row_lingering_dread.description':
    '위압의 외침에 겁먹은 적은 생명력의 {fearBreakPct%}에 해당하는 피해를 입어야 공포에서 벗어납니다.',
  'entities.talents.war_row_anger_management.description':
    '자동 공격으로 얻는 분노가 {autoRagePct%}, 기술로 얻는 분노가 {abilityRagePct%} 증가합니다.',
  'entities.talents.war_row_blood_offering.description':
    '태세에 추가 효과가 붙습니다. 전투 태세: 기술의 치명타 피해가 15% 증가합니다. 광전사 태세: 자동 공격이 5% 빨라집니다. 수비 태세: 최대 생명력의 20% 이상을 깎을 공격의 피해가 15% 줄어듭니다.',
  'entities.talents.war_row_battle_rhythm.description': '세 번째로 쓰는 기술마다 분노를 20% 더 얻습니다.',
  'entities.talents.war_row_bloodbath.description':
    '적을 처치할 때마다 8초 동안 치명타 확률이 {bloodbathPct%}, 주는 피해가 {bloodbathPct%} 증가합니다. 25%까지 중첩됩니다.',
  'entities.talents.war_row_colossal_might.description':
    '분노를 1 쓸 때마다 주요 공격 기술의 재사용 대기시간이 {cdrPerRage}초 줄어듭니다. 30초마다 최대 10초까지입니다.',
  'entities.specs.paladin.holy.description': '희망이 가장 옅은 곳에 빛이 가장 멀리 닿는 치유사입니다.',
  'entities.specs.paladin.holy.mastery':
    '치유량이 최대 {healPct%} 증가하고, 치명타 치유가 최대 {critDmgHealPct%}를 더 회복시킵니다.',
  'entities.specs.paladin.protection.description': '거룩한 땅에 버티고 서서 모든 공격을 방패로 받아 내는 수호자입니다.',
  'entities.specs.paladin.protection.mastery':
    '방어도가 최대 {armorPct%}, 생명력이 {maxHpPct%}, 위협이 {threatPct%} 증가합니다.',
  'entities.specs.paladin.retribution.description': '헌신을 모아 눈부신 평결 한 번에 쏟아붓는, 갑옷 입은 심판관입니다.',
  'entities.specs.paladin.retribution.mastery':
    '최후의 칙령, 여명 강림, 진노의 망치의 치명타 확률이 최대 {critPct%} 증가합니다.',
  'entities.talents.pal_r5_steadfast_step.description': '태양 걸음을 쓴 뒤 {duration}초 동안 감속에 걸리지 않습니다.',
  'entities.talents.pal_r5_divine_steed.description':
    '태양 걸음이 빛의 군마를 불러 {paladinDivineSteed}초 동안 타고 달립니다. 처음 2초는 {paladinDivineSteedBurstPct%} 더 빠릅니다.',
  'entities.talents.pal_r5_radiant_stride.description':
    '태양 걸음이 {paladinRadiantStride}m 안의 아군도 빠르게 합니다.',
  'entities.talents.pal_r8_enduring_protection.description':
    '믿음의 수호의 재사용 대기시간이 {cooldownPct%} 줄어듭니다.',
  'entities.talents.pal_r8_steady_hands.description':
    '피해를 입어도 치유의 빛의 시전이 늦춰지지 않으며, 6초에 걸쳐 {paladinSteadyHandsHotPct%}를 더 치유합니다.',
  'entities.talents.pal_r8_recurring_grace.description':
    '은총의 망치로 치유한 만큼 보호막도 두릅니다. 생명력의 10%까지입니다.',
  'entities.talents.pal_r11_double_sentence.description': '파쇄의 의사봉의 충전 횟수가 {bonusCharges}회 늘어납니다.',
  'entities.talents.pal_r11_radiant_shackles.description':
    '은총의 망치가 {duration}초 동안 대상의 이동 속도를 {mult~} 늦춥니다.',
  'entities.talents.pal_r11_hallowed_snare.description':
    '태양 걸음이 {radius}m 안의 적들을 {duration}초 동안 이동 불가로 만듭니다.',
  'entities.talents.pal_r14_zeal.description': '기술로 헌신을 얻을 때 1을 더 얻습니다. 6초에 한 번만 발동합니다.',
  'entities.talents.pal_r14_sacred_reserve.description': '승천이 끝나도 헌신 5가 남습니다.',
  'entities.talents.pal_r14_divine_purpose.description':
    '승천으로 강화된 기술이 {paladinDivinePurposeChance%} 확률로 충전을 소모하지 않습니다.',
  'entities.talents.pal_r17_radiant_wrath.description':
    '복수의 진노가 {buffPct%} 강해지지만 지속 시간이 {durationFlat}초 줄어듭니다.',
  'entities.talents.pal_r17_sanctified_fervor.description': '복수의 진노 중에는 공격과 시전도 {value~} 빨라집니다.',
  'entities.talents.pal_r17_swift_verdicts.description': '복수의 진노와 그 헌신이 {cooldownFlat}초 일찍 돌아옵니다.',
  'entities.talents.pal_r20_dawn_echo.description':
    '6초마다 헌신을 주는 기술이 {paladinDawnEcho%}의 위력으로 한 번 더 공격하거나 치유하고 헌신을 {paladinDawnEchoDevotion} 더 줍니다.',
  'entities.talents.pal_r20_perpetual_sun.description':
    '마지막 승천 충전이 폭발해 10m 안의 적들에게 150의 신성 피해를 주고 20m 안의 파티의 생명력을 150 회복시킵니다.',
  'entities.talents.pal_r20_third_benediction.description': '신성한 승천이 충전을 {ascensionChargeBonus}회 더 줍니다.',
  'entities.specs.hunter.beast_mastery.description': '한 쌍의 반쪽으로 싸우는 야수들의 우두머리입니다.',
  'entities.specs.hunter.beast_mastery.mastery':
    '동료의 공격이 최대 {petDmgPct%} 강해지고, 내가 입는 상처의 최대 {petDmgSharePct%}를 대신 받습니다.',
  'entities.specs.hunter.marksmanship.description': '결정적인 한 발을 위해 숨과 집중을 아끼는 차분한 궁수입니다.',
  'entities.specs.hunter.marksmanship.mastery': '치명타가 최대 {critDmgPhysPct%}의 피해를 더 줍니다.',
  'entities.specs.hunter.survival.description':
    '사냥감에 갈고리를 걸고 달려들어 상처가 아물 틈을 주지 않는 덫꾼입니다.',
  'entities.specs.hunter.survival.mastery': '근접 공격 속도가 최대 {meleeHastePct%} 증가합니다.',
  'entities.talents.hun_r5_enduring_courser.description':
    '준마의 가장을 두르면 처음 3초 동안 60% 빨라집니다. 20초에 한 번 발동합니다.',
  'entities.talents.hun_r5_predators_pace.description':
    '맹독 가시를 쓰면 {duration}초 동안 {value~} 빠르게 달립니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.hun_r5_fieldhardy.description': '길 트기의 충전 횟수가 {bonusCharges}회 늘어납니다.',
  'entities.talents.hun_r8_receding_shell.description':
    '껍데기 피부를 다시 쓰면 일찍 끝납니다. 남은 시간의 절반만큼 재사용 대기시간이 줄어듭니다.',
  'entities.talents.hun_r8_shared_recovery.description':
    '야생의 심장이 동료도 30% 치유하고, 4초 동안 둘이 받는 피해를 20% 줄입니다.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    '얼얼한 사격과 족쇄 베기가 대상을 2초 동안 이동 불가로 만듭니다. 적마다 12초에 한 번 발동합니다.',
  'entities.talents.hun_r11_wide_jaws.description':
    '서리턱 덫이 범위 안의 모든 적을 이동 불가로 만들고 더 오래 느리게 합니다.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    '사격에 집중을 75 쓸 때마다, 집중을 회복하는 다음 기술이 20을 더 줍니다.',
  'entities.talents.hun_r14_guise_mastery.description':
    '새로 두른 가장이 6초 동안 강해집니다. 20초에 한 번 발동합니다. 매: 집중 회복 50% 증가. 담비: 받는 모든 피해 25% 감소. 준마: 50% 빠르게 달림.',
  'entities.talents.hun_r14_trapcraft.description':
    '이동 불가 덫이 닫히면 집중 20을 얻고 길 트기의 재사용 대기시간이 5초 줄어듭니다.',
  'entities.talents.hun_r17_shell_and_fang.description':
    '껍데기 피부를 쓰고도 싸울 수 있지만, 받는 피해는 40%만 줄어듭니다.',
  'entities.talents.hun_r17_pack_rally.description':
    '전투 중에는 준마의 가장이 무리 집결로 바뀝니다. 10초 동안 파티가 30% 빠르게 달리고 공격과 시전이 10% 빨라집니다.',
  'entities.talents.hun_r20_overdraw.description':
    '세 번째 사격마다 시위를 힘껏 당깁니다. 35% 강해지고, 피해의 절반이 대상 곁의 적 2명에게도 들어갑니다.',
  'entities.talents.hun_r20_fang_chorus.description':
    '내 화살이 맞힌 적을 동료가 물고, 세 번째로 물 때마다 주위의 적까지 모두 물어뜯습니다.',
  'entities.talents.hun_r20_chain_reaction.description':
    '이동 불가 덫이 적들을 8초 동안 표시합니다. 그중 하나에 쏘는 다음 사격 3번이 나머지에게도 40%의 피해를 줍니다.',
  'entities.specs.rogue.assassination.description': '칼자국을 세어 두고 나머지는 피에 맡기는 독술사입니다.',
  'entities.specs.rogue.assassination.mastery': '출혈과 독의 피해가 최대 {dotDmgPct%} 증가합니다.',
  'entities.specs.rogue.combat.description': '먼저 치고, 끝까지 치고, 제일 많이 쳐서 이기는 싸움꾼입니다.',
  'entities.specs.rogue.combat.mastery': '자동 공격이 최대 {extraAttackPct%} 확률로 즉시 한 번 더 공격합니다.',
  'entities.specs.rogue.subtlety.description': '어스름을 모아 모든 싸움을 제멋대로 시작하는 그림자입니다.',
  'entities.specs.rogue.subtlety.mastery':
    '잠복자의 일격과 비겁한 찌르기의 치명타 확률이 최대 {critPct%}, 피해가 {dmgPct%} 증가합니다.',
  'entities.talents.rog_r5_killers_pace.description':
    '적을 처치할 때마다 {onKillSpeedDuration}초 동안 {onKillSpeedPct%} 빠르게 달립니다.',
  'entities.talents.rog_r5_quickstep.description': '땅거미 장막을 둘러도 느려지지 않습니다.',
  'entities.talents.rog_r5_blindside_opening.description':
    '목줄 철사를 땅거미 장막 없이도 쓸 수 있지만 소모량이 {costPct%} 늘어납니다.',
  'entities.talents.rog_r8_borrowed_breath.description':
    '치명상을 입어도 죽지 않고 생명력 10%로 살아남습니다. {cheatDeathIcd}초에 한 번 발동합니다.',
  'entities.talents.rog_r11_cheap_trick.description':
    '적을 기절시키거나 눈멀게 하면 5초 동안 받는 피해가 {foulPlayGuard%} 줄어듭니다.',
  'entities.talents.rog_r14_dusk_economy.description':
    '어스름을 쓰면 6초 동안 소모량이 절반이 됩니다. 어스름이 없으면 은신 중에 쓰는 선제 기술이 기력을 {amount} 돌려줍니다.',
  'entities.talents.rog_r14_kill_chain.description':
    '적을 처치할 때마다 다음 적에게 쓸 연계 점수 {onKillCombo}점이 남습니다.',
  'entities.talents.rog_r14_knifes_dividend.description':
    '못된 칼질, 비겁한 찌르기, 큰주먹, 열린 핏줄을 세 번째로 쓸 때마다 기력을 {amount} 돌려받습니다.',
  'entities.talents.rog_r17_second_exit.description': '적을 처치할 때마다 연기 걸음을 바로 다시 쓸 수 있습니다.',
  'entities.talents.rog_r20_second_shadow.description':
    '그림자가 마무리 일격을 되풀이해 {secondShadowPct%}의 암흑 피해를 줍니다.',
  'entities.specs.priest.discipline.description': '적에게 내린 진노로 신자들을 낫게 하는 엄격한 치유사입니다.',
  'entities.specs.priest.discipline.mastery':
    '치유와 보호막이 최대 {healPct%} 강해지고, 보호막은 거기에 최대 {absorbPct%} 더 흡수합니다.',
  'entities.specs.priest.holy.description': '온 합창단을 치유하며 한 사람을 지켜보는, 많은 이의 보호자입니다.',
  'entities.specs.priest.holy.mastery':
    '치유량이 최대 {healPct%} 증가하고, 지속 치유는 거기에 최대 {hotHealPct%} 더 강해집니다.',
  'entities.specs.priest.shadow.description': '고통받는 자를 묶어 빚을 거두는 만가의 가수입니다.',
  'entities.specs.priest.shadow.mastery': '지속 피해가 최대 {dotDmgPct%} 증가합니다.',
  'entities.talents.pri_r5_sheltering_step.description': '수호의 시편을 받은 아군이 3초 동안 40% 빠르게 달립니다.',
  'entities.talents.pri_r5_veil_unbound.description':
    '장막 걸음이 이동 불가와 감속을 풀어 주고 3초 동안 50% 빠르게 달리게 합니다.',
  'entities.talents.pri_r5_processional_grace.description': '장막 걸음을 쓴 뒤 4초 동안 움직이면서 시전할 수 있습니다.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    '한 번에 생명력의 {hpFrac%}를 잃으면 {amountPctMaxHp%}의 보호막이 생깁니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.pri_r8_warding_refrain.description':
    '수호의 시편이 다 닳으면 다음 기도나 정화의 성가가 즉시 시전됩니다.',
  'entities.talents.pri_r11_binding_psalm.description':
    '수호의 시편을 깨뜨린 적은 2초 동안 이동 불가가 됩니다. 12초에 한 번 발동합니다.',
  'entities.talents.pri_r11_endless_dirge.description':
    '공포의 송가가 {cooldownFlat}초 일찍 돌아오고, 쓰면 {duration}초 동안 {value~} 빠르게 달립니다.',
  'entities.talents.pri_r14_measured_faith.description': '주문을 {n}번 쓸 때마다 다음 주문의 소모가 없습니다.',
  'entities.talents.pri_r14_gloam_siphon.description': '정신 균열이 소모 없이 마나를 {amount} 줍니다.',
  'entities.talents.pri_r17_living_covenant.description':
    '교리의 치유가 아군의 시편을 메우고, 합창 치유의 넘친 치유가 보호막이 되며, 인형의 메아리가 만가를 늘립니다.',
  'entities.talents.pri_r17_twin_covenant.description':
    '교리가 아군 둘을 잇고 30% 대신 70%를 치유합니다. 또는 철야를 둘 유지하거나 인형을 둘 묶습니다.',
  'entities.talents.pri_r17_second_verse.description':
    '정화의 자비, 합창 치유, 후광 폭발, 인형의 메아리가 2초 뒤 40%의 위력으로 되풀이됩니다.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    '다 닳은 시편이 받은 이를 40% 치유하고, 철야가 근처 아군 3명도 치유하며, 가득 채운 십일조마가 절반만큼 더 강해집니다.',
  'entities.talents.pri_r20_mercy_deferred.description':
    '세 번째 기도마다 {window}초 동안 축복을 남깁니다. 받은 이의 생명력이 {belowFrac%} 아래로 떨어지면 {healPctMaxHp%}를 치유합니다.',
  'entities.specs.shaman.elemental.description': '천둥을 모았다가 한 번에 터뜨리는, 폭풍을 부르는 자입니다.',
  'entities.specs.shaman.elemental.mastery':
    '주문이 최대 {spellDmgPct%} 강해지고, 치명타는 최대 {critDmgSpellPct%}의 피해를 더 줍니다.',
  'entities.specs.shaman.enhancement.description': '세 번 칠 때마다 무기가 주문으로 화답하는 싸움꾼입니다.',
  'entities.specs.shaman.enhancement.mastery':
    '공격 속도가 최대 {meleeHastePct%} 증가하고 호광 번개의 소모량이 최대 {costPct%} 줄어듭니다.',
  'entities.specs.shaman.restoration.description': '치유를 물처럼 모았다가 필요할 때 둑을 터뜨리는 치유사입니다.',
  'entities.specs.shaman.restoration.mastery':
    '치유량이 최대 {healPct%}, 마나 회복 속도가 최대 {manaRegenPct%} 증가합니다.',
  'entities.talents.sha_r5_wolfstep.description': '번개 방패와 유령 늑대가 이동 불가와 감속을 풀어 줍니다.',
  'entities.talents.sha_r5_gathering_winds.description':
    '번개 방패와 유령 늑대를 쓰면 바람이 일어 3초 동안 60% 빨라집니다. 20초에 한 번 발동합니다.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    '충격 주문을 쓴 뒤 {duration}초 동안 움직이면서 시전할 수 있습니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.sha_r8_warded_elements.description':
    '번개 방패의 불꽃이 튈 때마다 생명력을 {amountPctMaxHp%} 회복합니다.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    '한 번에 생명력의 {hpFrac%}를 잃으면 {duration}초 동안 받는 피해가 {value%} 줄어듭니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.sha_r11_rime_lock.description': '서릿발 충격이 대상을 {duration}초 동안 이동 불가로 만듭니다.',
  'entities.talents.sha_r11_fault_rebuke.description': '대지의 충격이 대상을 {duration}초 동안 침묵시킵니다.',
  'entities.talents.sha_r14_flow_state.description': '마나를 120 쓸 때마다 다음 주문의 소모가 없습니다.',
  'entities.talents.sha_r14_imbue_mastery.description':
    '무기의 정령이 자랍니다. 불꽃 낙인은 천둥을 채우고, 돌풍심장은 더 크게 메아리치고, 돌결속은 더 잘 지키고, 생명샘은 더 많이 모읍니다.',
  'entities.talents.sha_r14_ward_cycle.description':
    '선조의 일격이 6초마다 번개 방패의 불꽃을 하나 되살리고 마나 10을 줍니다. 다른 전문화는 불꽃이 튈 때마다 마나를 {amount} 얻습니다.',
  'entities.talents.sha_r17_storm_recall.description':
    '호광 번개, 선조의 일격, 치유의 물결을 네 번째로 쓸 때마다 무기 해방을 바로 다시 쓸 수 있습니다.',
  'entities.talents.sha_r20_deep_reservoir.description':
    '터뜨려도 조금은 남습니다. 천둥 2, 장단 한 걸음, 또는 치유의 물살의 4분의 1이 남습니다.',
  'entities.talents.sha_r20_echoing_elements.description':
    '천둥 폭발, 치유의 물살 폭발, 폭풍 시전 뒤의 주문이 40%의 위력으로 되풀이됩니다.',
  'entities.talents.sha_r20_living_weapon.description':
    '무기의 정령이 스스로 움직입니다. 불꽃 낙인은 호광 번개를 준비하고, 돌풍심장은 적 2명을 더 치고, 돌결속은 보호막을 씌우고, 생명샘은 다른 아군을 치유합니다.',
  'entities.specs.mage.fire.description':
    '치명타를 이어 파괴적인 폭발을 일으키는 불꽃의 달인입니다. 빠르고 거침없으며 많은 적을 한꺼번에 불태웁니다.',
  'entities.specs.mage.fire.mastery':
    '치명타 확률이 최대 {crit%} 증가하고, 화염 주문의 치명타가 대상을 태워 최대 {ignitionPct%}의 피해를 더 줍니다.',
  'entities.specs.mage.frost.description':
    '얼음과 감속, 빙결로 싸움터를 다스리는 마법사입니다. 냉기의 힘을 쌓아 정확한 일격으로 적을 부숩니다.',
  'entities.specs.mage.frost.mastery':
    '주문 피해가 최대 {spellDmgPct%} 증가하고, 이동 불가이거나 얼어붙은 적에게 치명타 확률이 최대 {critVsRooted%} 증가합니다.',
  'entities.specs.mage.arcane.description':
    '시간과 에테르를 다루어 아군을 지키는 마법사입니다. 상처를 내다보고, 치유를 되풀이하고, 늦기 전에 피해를 되돌립니다.',
  'entities.specs.mage.arcane.mastery': '마나가 최대 {manaPct%}, 마나 회복 속도가 최대 {manaRegenPct%} 증가합니다.',
  'entities.talents.mag_r5_twin_flicker.description': '깜박 걸음의 충전 횟수가 {bonusCharges}회 늘어납니다.',
  'entities.talents.mag_r5_dartstride.description': '시전 중에도 깜박 걸음을 쓸 수 있고, 시전은 끊기지 않습니다.',
  'entities.talents.mag_r8_warded.description': '내 보호막이 남아 있는 동안 받는 피해가 {barrierDrPct%} 줄어듭니다.',
  'entities.talents.mag_r8_temporal_rift.description': '내 보호막이 이동 불가도 풀어 줍니다.',
  'entities.talents.mag_r8_glassward_reflex.description':
    '한 번에 생명력의 {hpFrac%}를 잃으면 얼음 결박을 바로 다시 쓸 수 있고 {duration}초 동안 {value~} 빠르게 달립니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.mag_r11_witchs_opening.description':
    '둔갑이 즉시 시전되지만 재사용 대기시간이 {cooldownFlat}초 생깁니다.',
  'entities.talents.mag_r11_rime_ambush.description': '얼음 결박의 충전 횟수가 {bonusCharges}회 늘어납니다.',
  'entities.talents.mag_r14_overflowing_power.description':
    '마나를 10분의 1 쓸 때마다 방어 기술의 재사용 대기시간이 {manaDefCdrPer10}초 줄어듭니다. 30초마다 최대 10초까지입니다.',
  'entities.talents.mag_r14_elemental_convergence.description':
    '화염 다음에 냉기, 또는 냉기 다음에 화염을 쓰면 8초 동안 주는 피해가 15% 증가합니다. 30초에 한 번 발동합니다.',
  'entities.specs.warlock.affliction.description': '죄인의 행실을 먹고 자라 선고를 내리는, 파멸할 자들의 재판관입니다.',
  'entities.specs.warlock.affliction.mastery': '지속 피해가 최대 {dotDmgPct%} 증가합니다.',
  'entities.specs.warlock.demonology.description': '군대의 값을 영혼으로 치르는 망자들의 주인입니다.',
  'entities.specs.warlock.demonology.mastery':
    '하수인의 공격이 최대 {petDmgPct%} 강해지고, 내가 입는 상처의 최대 {petDmgSharePct%}를 대신 받습니다.',
  'entities.specs.warlock.destruction.description': '파멸을 모아 싸움을 끝내는 화살을 날리는, 세상을 태우는 자입니다.',
  'entities.specs.warlock.destruction.mastery': '주문 치명타가 최대 {critDmgSpellPct%}의 피해를 더 줍니다.',
  'entities.talents.wlk_r5_bane.description': '저주나 제물 불꽃을 두 번 쓸 때마다 다음 어스름 화살이 즉시 시전됩니다.',
  'entities.talents.wlk_r5_improved_corruption.description':
    '피의 값을 쓰면 4초 동안 {warlockBlacktideSpeedPct%} 빠르게 달립니다. 12초에 한 번 발동합니다.',
  'entities.talents.wlk_r8_voidfeast.description':
    '심연의 재갈이 {cooldownFlat}초 일찍 돌아오고 대상을 {duration}초 동안 침묵시킵니다.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    '스미는 부패, 고문의 저주, 제물 불꽃이 대상의 이동 속도를 각각 10%씩, 최대 30%까지 늦춥니다. 그다음 것은 2초 동안 이동 불가로 만듭니다.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    '피의 값이 마나를 {dmgPct%} 더 주고, 영혼샘이 아군마다 생명력의 {warlockSoulwellWardPct%}에 해당하는 보호막을 줍니다.',
  'entities.talents.wlk_r11_demon_armor.description':
    '악마 피부가 받는 마법 피해도 {warlockFiendhideMagicDrPct%} 줄입니다.',
  'entities.talents.wlk_r14_amplify_curse.description': '피의 값을 쓰면 {duration}초 동안 시전이 {value~} 빨라집니다.',
  'entities.talents.wlk_r14_ruin.description':
    '1초 동안 가만히 서 있으면 주문이 {warlockAshenFocus%} 강해지고 피해를 입어도 시전이 늦춰지지 않습니다.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    '저주가 끝나기 전에 죽은 적이 저주값을 돌려줍니다. 다음 저주 한두 번은 소모가 없습니다.',
  'entities.talents.wlk_r17_death_coil.description': '생명 흡수가 {dmgPct%} 더 빼앗고, 흡수하면서 걸을 수 있습니다.',
  'entities.talents.wlk_r17_improved_fear.description':
    '6초 안에 같은 화살 주문을 다시 쓰면 50%의 위력으로 한 번 더 적중합니다. 20초에 한 번 발동합니다.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    '방해를 받아도 시전이 끊기지 않습니다. 20초에 한 번 발동합니다.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    '저주나 제물 불꽃을 세 번째로 쓸 때마다 폭풍이 일어 {duration}초 동안 시전이 {value~} 빨라집니다.',
  'entities.talents.wlk_r20_curse_mastery.description':
    '저주에 걸린 적에게 쓰는 화살 주문이 {dmgPctVsDotted%} 강해집니다.',
  'entities.specs.druid.balance.description': '달물결을 뿌리고 빛으로 거두는 달의 아이입니다.',
  'entities.specs.druid.balance.mastery':
    '시전이 최대 {spellHastePct%} 빨라지고 주문이 최대 {spellDmgPct%} 강해집니다.',
  'entities.specs.druid.feral.description': '야수 중의 야수입니다. 곰일 때는 벽이고 표범일 때는 칼입니다.',
  'entities.specs.druid.feral.mastery':
    '생명력이 최대 {maxHpPct%} 증가하고 발톱 공격이 최대 {meleeDmgPct%} 강해집니다.',
  'entities.specs.druid.restoration.description': '치유를 일찍 심어 두고 필요할 때 거두는, 산 이들의 정원사입니다.',
  'entities.specs.druid.restoration.mastery': '지속 치유가 최대 {hotHealPct%} 강해집니다.',
  'entities.talents.dru_r5_wildshift.description': '변신하면 이동 불가와 감속에서 벗어납니다.',
  'entities.talents.dru_r5_loping_stride.description':
    '변신하면 3초 동안 40% 빠르게 달립니다. 15초에 한 번 발동합니다.',
  'entities.talents.dru_r5_skylark.description':
    '움직이면서 가시덤불 화살을 시전할 수 있지만 소모량이 {costPct%} 늘어납니다.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    '한 번에 생명력의 {hpFrac%}를 잃으면 다음 초록 손길, 들꽃 피우기, 움켜쥐는 뿌리가 즉시 시전됩니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    '곰이 되면 생명력을 {amountPctMaxHp%} 회복합니다. {icd}초에 한 번 발동합니다.',
  'entities.talents.dru_r11_gripping_ambush.description':
    '움켜쥐는 뿌리가 즉시 시전되지만 재사용 대기시간이 {cooldownFlat}초 생깁니다.',
  'entities.talents.dru_r11_concussive_economy.description': '후려치기가 소모 없이 {cooldownFlat}초 일찍 돌아옵니다.',
  'entities.talents.dru_r11_briar_ambush.description': '이동 불가인 적에게 치명타 확률이 {critVsRooted%} 증가합니다.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    '달빛 채찍과 태양 창이 마나를 6% 돌려줍니다. 달물결이 없으면 가시덤불 화살이나 달빛 그을림을 세 번째로 쓸 때마다 {amount} 돌려받습니다.',
  'entities.talents.dru_r14_blooddrunk.description':
    '곰이나 표범으로 네 번째 공격할 때마다 생명력을 {amountPctMaxHp%} 회복합니다.',
  'entities.talents.dru_r14_seedspread.description':
    '끝까지 이어진 소생이 마지막에 {amountPctMaxHp%}를 더 치유하고, 만개가 치유한 모두에게 소생을 심습니다.',
  'entities.talents.dru_r20_natures_fury.description':
    '달날개일 때는 파티의 주문 치명타 확률이 {moonwingPartyCritPct%} 증가하고, 야수일 때는 오랜 피가 더 빨리 쌓이며, 만개를 쓰면 푸르름이 쌓입니다.',
  'entities.talents.dru_r20_wild_apex.description':
    '곰, 표범, 달날개로 변신하면 {duration}초 동안 주는 피해가 {value%} 증가합니다.',
  'entities.talents.dru_r20_quickening.description':
    '가시덤불 화살, 별내림 창, 초록 손길, 들꽃 피우기를 세 번째로 쓸 때마다 다음 한 번이 즉시 시전됩니다.',
};
