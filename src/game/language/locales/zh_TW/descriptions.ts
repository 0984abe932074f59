import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    '下一次揮擊用上全身的重量，造成{weaponDamage}外加$d點傷害，並產生更多威脅。',
  'entities.abilities.battle_shout.description': '一聲大吼，使全隊攻擊強度提高{value}%，持續30分鐘。',
  'entities.abilities.battle_stance.description': '站穩腳步，怒氣獲取提高10%。',
  'entities.abilities.overpower.description': '無法閃避的一擊，造成{weaponDamage}外加$d點傷害。',
  'entities.abilities.overpower.specNote_arms': '{duration}秒內，下一次致殘打擊的傷害提高{value%}，可疊加2層。',
  'entities.abilities.charge.description': '衝向一名敵人，使其昏迷{duration}秒，並獲得9點怒氣。',
  'entities.abilities.hamstring.description':
    '往腿上砍一刀，造成{weaponDamage}外加$d點傷害，並使目標減速{mult~}，持續{duration}秒。',
  'entities.abilities.taunt.description': '迫使目標攻擊你。',
  'entities.abilities.slam.description': '重重一揮，造成{weaponDamage}外加$d點傷害。',
  'entities.abilities.measured_fury.description': '技能消耗的怒氣降低10%。',
  'entities.abilities.seasoned_soldier.description': '雙手武器的自動攻擊傷害提高15%，攻擊強度的加成不計在內。',
  'entities.abilities.sudden_death.description': '你的攻擊有10%機率讓早入墳墓在10秒內無消耗，且不受目標生命值限制。',
  'entities.abilities.mortal_strike.description':
    '殘忍一擊，造成{weaponDamage}外加$d點傷害。目標受到的治療降低{value%}，持續{duration}秒。',
  'entities.abilities.enrage_passive.description': '激怒期間，造成的傷害提高7%，攻擊速度提高25%。',
  'entities.abilities.diabolical_twinstrike.description': '雙重打擊有20%機率不消耗充能。',
  'entities.abilities.cleaving_blows.description': '血紅收穫會返還雙重打擊的一次充能。',
  'entities.abilities.berserker_stance.description': '不顧防守的架勢：爆擊機率和爆擊傷害各提高3%。',
  'entities.abilities.bloodthirst.description':
    '飢渴一擊，造成{weaponDamage}外加$d點傷害，恢復你{pct%}的生命，獲得{amount}點怒氣，並有{chance%}機率使你激怒。',
  'entities.abilities.thunder_clap.description':
    '撼動大地，對{radius}碼內的敵人造成$d點傷害，並使其攻擊間隔延長{mult~}，持續{duration}秒。',
  'entities.abilities.sunder_armor.description': '剪去目標$d%的護甲，持續30秒，並產生大量威脅。可疊加{maxStacks}層。',
  'entities.abilities.shield_slam.description': '用盾牌猛砸，造成$d點傷害，並獲得{amount}點怒氣。',
  'entities.abilities.defensive_stance.description':
    '嚴加防備的架勢：產生的威脅提高30%，造成和受到的傷害都降低{value~}。',
  'entities.abilities.bloodrage.description': '付出{pct%}的生命，換取{amount}點怒氣。',
  'entities.abilities.stormthrow.description': '擲出武器，造成$d點傷害。',
  'entities.abilities.raging_gale.description': '連擊兩次，每次造成{weaponDamage}外加$d點傷害，並獲得{amount}點怒氣。',
  'entities.abilities.revenge.description':
    '反擊身前{radius}碼內的敵人，造成$d點傷害。閃避、招架或格擋後，有機會免費施展。',
  'entities.abilities.raised_guard.description': '受到的物理傷害降低{value%}，持續{duration}秒。',
  'entities.abilities.pummel.description': '打斷目標施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.deep_wounds.description': '爆擊會使目標流血，在6秒內額外造成該次傷害的20%。',
  'entities.abilities.whirlwind.description': '攻擊{radius}碼內的所有敵人，造成$d點傷害。',
  'entities.abilities.red_harvest.description':
    '狂猛地連斬三次，每次造成{weaponDamage}外加$d點傷害，隨後你激怒{duration}秒。',
  'entities.abilities.furious_mending.description': '在{duration}秒內恢復{pct%}的生命。',
  'entities.abilities.last_stand.description': '生命值提高{value}%，持續{duration}秒。',
  'entities.abilities.berserker_rage.description': '擺脫恐懼和昏迷，並激怒{duration}秒。',
  'entities.abilities.execute.description': '了結一名重傷的敵人，造成$d點傷害。',
  'entities.abilities.execute.specNote_fury': '使你獲得{amount}點怒氣。',
  'entities.abilities.breachmaker.description':
    '破開目標的防守，造成{weaponDamage}外加$d點傷害。{duration}秒內，目標受到你的傷害提高{value%}。',
  'entities.abilities.demoralizing_shout.description': '{radius}碼內的敵人造成的傷害降低{pct%}，持續{duration}秒。',
  'entities.abilities.defiant_bellow.description': '迫使{radius}碼內的所有敵人攻擊你。',
  'entities.abilities.heroic_leap.description': '躍向指定地點，對那裡的敵人造成$d點傷害。',
  'entities.abilities.razor_howl.description': '一聲割人的嚎叫，對{radius}碼內的敵人造成$d點傷害並使其減速。',
  'entities.abilities.cleave.description': '橫斬身前{radius}碼內的敵人，造成$d點傷害。',
  'entities.abilities.iron_resolve.description':
    '消耗20到40點怒氣換取護盾，每點怒氣吸收{mult}點傷害，持續{duration}秒。',
  'entities.abilities.faultline.description': '震裂身前的地面，造成$d點傷害，並使敵人昏迷{stunSec}秒。',
  'entities.abilities.intimidating_shout.description': '{radius}碼內的敵人恐懼逃跑，持續{duration}秒。',
  'entities.abilities.emboldening_roar.description':
    '{duration}秒內，你接下來的{charges}次攻擊必定爆擊；{radius}碼內每名隊友的下一次攻擊也必定爆擊。',
  'entities.abilities.shield_wall.description': '受到的傷害降低{value%}，持續{duration}秒。',
  'entities.abilities.reckless_vow.description': '{duration}秒內，造成的傷害提高{value%}，受到的傷害提高{value:2%}。',
  'entities.abilities.red_banner.description':
    '插下一面旗幟，{radius}碼內的隊友造成的傷害提高{allyBuffPct%}，持續{duration}秒。',
  'entities.abilities.sweeping_strikes.description': '{duration}秒內，你的攻擊會同時命中另一名敵人。',
  'entities.abilities.rallying_cry.description': '全隊生命值提高{pct%}，持續{duration}秒。',
  'entities.abilities.intervene.description': '衝到一名隊友身邊，為其抵擋$d點傷害，持續{duration}秒。',
  'entities.abilities.die_by_sword.description': '{duration}秒內，受到的傷害降低{value%}，閃避機率提高{value:2%}。',
  'entities.abilities.victory_rush.description':
    '擊殺敵人後可用：造成{weaponDamage}外加$d點傷害，並恢復你{pct%}的生命。',
  'entities.abilities.piercing_howl.description': '使{radius}碼內的敵人減速{mult~}，持續{duration}秒。',
  'entities.abilities.storm_bolt.description': '擲出武器，造成$d點傷害，並使目標昏迷{duration}秒。',
  'entities.abilities.recklessness.description': '{duration}秒內，怒氣獲取提高{value%}，爆擊機率提高{value:2%}。',
  'entities.abilities.avatar.description': '掙脫除首領控制外的一切束縛，造成的傷害提高{value%}，持續{duration}秒。',
  'entities.abilities.bladestorm.description': '{duration}秒內，每秒對{radius}碼內的所有敵人造成$d點傷害。',
  'entities.abilities.sanguine_aura.description':
    '你和近戰隊友的攻擊速度與傷害提高{attackSpeedMult~}，持續{duration}秒。',
  'entities.abilities.seal_of_righteousness.description': '已經沒有人教了。',
  'entities.abilities.devotion_aura.description': '已經沒有人教了。',
  'entities.abilities.blessing_of_might.description': '已經沒有人教了。',
  'entities.abilities.crusader_strike.description': '已經沒有人教了。',
  'entities.abilities.exorcism.description': '已經沒有人教了。',
  'entities.abilities.rebuke.description': '已經沒有人教了。',
  'entities.abilities.holy_taunt.description': '已經沒有人教了。',
  'entities.abilities.holy_shock.description': '已經沒有人教了。',
  'entities.abilities.flash_of_light.description': '已經沒有人教了。',
  'entities.abilities.sacred_bulwark.description': '已經沒有人教了。',
  'entities.abilities.holy_light.description': '為一名隊友恢復$d點生命。',
  'entities.abilities.divine_ascension.description':
    '消耗20點虔誠進入昇華，最長45秒。帶有標記的技能各消耗一層昇華，獲得額外效果。',
  'entities.abilities.divine_ascension.specNote_none':
    '在你選擇專精之前，武器的每次命中都會累積虔誠，並消耗昇華層數造成額外的神聖傷害。',
  'entities.abilities.hammer_of_justice.description': '使目標昏迷{duration}秒。',
  'entities.abilities.hammer_of_grace.description':
    '擲出光之錘，造成$d點神聖傷害，恢復{restoreMana}點法力，並以傷害的{selfHealDamageFrac%}治療你。',
  'entities.abilities.devotion_ward.description': '全隊受到的傷害降低{value%}，直到你死亡或換用其他光環。',
  'entities.abilities.solar_step.description': '擺脫減速，移動速度提高{value~}，持續{duration}秒。',
  'entities.abilities.dawn_devotion.description': '全隊攻擊強度提高$b點，持續30分鐘。',
  'entities.abilities.sacred_form.description':
    '治療效果提高{value%}，爆擊機率提高{value2%}，產生的威脅降低{value3%}。再次施放即可解除。',
  'entities.abilities.vowkeeper_strike.description': '信守誓言的一擊，造成{weaponDamage}外加$d點傷害。獲得1點虔誠。',
  'entities.abilities.righteous_fury.description': '產生的威脅提高30%。',
  'entities.abilities.consecration.description':
    '聖化{radius}碼內的地面，持續{duration}秒，每秒對其上的敵人造成$d點神聖傷害。首次命中獲得1點虔誠。',
  'entities.abilities.recall_the_fallen.description': '復活一名倒下的隊友，使其恢復{hpFrac%}的生命和法力。',
  'entities.abilities.divine_protection.description': '獲得相當於你{pct%}生命的護盾，持續{duration}秒。',
  'entities.abilities.sacred_challenge.description': '迫使目標攻擊你。',
  'entities.abilities.retribution_aura.description':
    '近戰攻擊隊伍成員的敵人會受到$b點神聖傷害，隊伍成員的自動攻擊也額外造成同等傷害。持續到你死亡或換用其他光環。',
  'entities.abilities.bastion_rite.description': '{duration}秒內，受到的傷害降低{value%}，護甲提高{value%}。',
  'entities.abilities.grace_devotion.description': '全隊每5秒恢復$b點法力，法術消耗降低{value2%}，持續30分鐘。',
  'entities.abilities.lay_on_hands.description': '為一名隊友恢復相當於你生命上限$d%的生命。',
  'entities.abilities.mercy_lance.description':
    '為一名隊友恢復$d點生命，或刺穿一名敵人，造成{secondAmount}點神聖傷害。',
  'entities.abilities.final_edict.description': '以鋼鐵宣判，造成{weaponDamage}外加$d點傷害。獲得1點虔誠。',
  'entities.abilities.solar_invocation.description':
    '喚下烈陽：為一名隊友恢復$d點生命，或灼燒一名敵人，造成{secondAmount}點神聖傷害。',
  'entities.abilities.faithforged_guard.description':
    '{duration}秒內，抵銷你所受下一擊的至多$b點傷害，並以神聖傷害如數奉還。',
  'entities.abilities.radiant_devotion.description': '全隊法術強度提高$b點，持續30分鐘。',
  'entities.abilities.life_covenant.description':
    '{duration}秒內，該隊友受到下一次致死攻擊時不會死亡，而是保留{value%}的生命。',
  'entities.abilities.sunward_disc.description':
    '擲出盾牌，造成$d點神聖傷害，並彈向另外{jumps}名敵人，各造成{secondAmount}點傷害。',
  'entities.abilities.hushbrand.description': '打斷目標施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.bastion_sweep.description': '揮盾橫掃身前{radius}碼內的敵人，造成$d點神聖傷害。',
  'entities.abilities.guardian_covenant.description': '你和一名隊友受到的傷害降低{value%}，持續{duration}秒。',
  'entities.abilities.dawnfall.description': '聖光灑向{radius}碼內的敵人，造成$d點傷害。獲得1點虔誠。',
  'entities.abilities.dawns_embrace.description': '一段虔敬的長禱，為一名隊友恢復$d點生命。',
  'entities.abilities.holy_shield.description':
    '{duration}秒內，格擋機率提高{value%}，並獲得相當於你$d%生命的護盾。附近的敵人會轉而攻擊你。',
  'entities.abilities.valkyrs_calling.description':
    '飛向一名敵人，途中不受任何傷害，落地時對{radius}碼內的敵人造成$d點神聖傷害。',
  'entities.abilities.avenging_wrath.description':
    '獲得{amount}點虔誠，造成的傷害和治療提高{value%}，持續{duration}秒。',
  'entities.abilities.radiant_chorus.description': '為{radius}碼內的隊伍成員恢復$d點生命。',
  'entities.abilities.oath_chain.description': '將一名敵人拖到你身邊，並使其減速{slowMult~}，持續{slowDuration}秒。',
  'entities.abilities.hammer_of_wrath.description':
    '向重傷的敵人擲出戰錘，造成$d點神聖傷害。神聖昇華或懲罰之怒期間，可對任何敵人施展。',
  'entities.abilities.beacon_of_light.description': '標記一名隊友。你對他人的治療，有一部分也會惠及該隊友。',
  'entities.abilities.sun_gods_verdict.description':
    '標記一名敵人，持續{duration}秒。第三次命中它的最終敕令或黎明降臨會做出裁決：最終敕令造成{singleTargetMin}到{singleTargetMax}點傷害；黎明降臨對{areaRadius}碼內造成{areaMin}到{areaMax}點傷害，並使敵人昏迷{stunDuration}秒。',
  'entities.abilities.aegis_first_dawn.description':
    '撐起{radius}碼的光之穹頂，持續{duration}秒。其中的隊友受到的傷害降低{damageReduction%}，每秒恢復{tickMin}到{tickMax}點生命。撐到最後，會再恢復$d點生命，並使他們加速{speedMult~}，持續{speedDuration}秒。',
  'entities.abilities.veilbound_march.description':
    '化為靈體{duration}秒：移動速度提高{speedMult~}，護甲提高{armorPct}%，什麼都困不住你。被你穿過的敵人會被標記並灼燒，行軍結束時再受到一次爆發傷害。',
  'entities.abilities.aura_mastery.description': '{duration}秒內，你的虔誠光環效果加倍。',
  'entities.abilities.mend_pet.description': '已經沒有人教了。',
  'entities.abilities.wyvern_sting.description': '已經沒有人教了。',
  'entities.abilities.raptor_strike.description': '迅速一刀，造成{weaponDamage}外加$d點傷害，命中後恢復15點專注。',
  'entities.abilities.raptor_strike.specNote_survival': '同時累積狩獵衝勁。',
  'entities.abilities.trueshot_aura.description': '全隊攻擊強度提高$b點，持續30分鐘。',
  'entities.abilities.aspect_of_the_hawk.description': '借來獵鷹的敏銳，攻擊強度提高$b點。同時只能使用一種偽裝。',
  'entities.abilities.serpent_sting.description': '射出帶毒的倒刺，在{duration}秒內造成$o點傷害。',
  'entities.abilities.trailbreak.description': '向後躍出{distance}碼。',
  'entities.abilities.arcane_shot.description': '射出一箭，造成$d點奧術傷害。',
  'entities.abilities.aspect_of_the_monkey.description': '借來貂的靈巧，閃避機率提高{value%}。同時只能使用一種偽裝。',
  'entities.abilities.aspect_of_the_cheetah.description':
    '借來駿馬的步伐，移動速度提高{value~}。同時只能使用一種偽裝。',
  'entities.abilities.pack_command.description':
    '你的野獸攻擊目標，造成$d點傷害。命中後恢復{focus}點專注，並累積獸群凶性，每層使野獸傷害提高10%；3層時，此技能變為放出野獸。',
  'entities.abilities.measured_shot.description': '沉穩一射，造成$d點傷害，獲得{amount}點專注。',
  'entities.abilities.hunting_momentum.description':
    '剖腹打擊會累積衝勁，持續8秒，最多3層。3層時，你的下一次武器攻擊更強。',
  'entities.abilities.fieldcraft_reentry.description': '施展開路突破後，12秒內的下一次攻擊會消耗衝勁，造成更多傷害。',
  'entities.abilities.bloodhook.description': '鉤住一名敵人並衝上前去，使其在{bleedDuration}秒內流血，共受到$d點傷害。',
  'entities.abilities.wildheart.description': '在{duration}秒內恢復{pct%}的生命。',
  'entities.abilities.concussive_shot.description': '使目標減速{mult~}，持續{duration}秒。',
  'entities.abilities.shellskin.description': '受到的傷害降低{value%}，持續{duration}秒。期間無法攻擊。',
  'entities.abilities.counter_shot.description': '打斷目標施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.tame_beast.description':
    '贏得一隻野獸的信任；牠的等級不能比你高，也不能是精英。同時只能有一隻夥伴。',
  'entities.abilities.dismiss_pet.description': '讓你的夥伴回歸野外。',
  'entities.abilities.revive_pet.description':
    '在{duration}秒內為你的夥伴恢復$o點生命；若牠已死亡，則使其以35%的生命復活。',
  'entities.abilities.wing_clip.description':
    '砍出一刀，造成{weaponDamage}外加$d點傷害，並使目標減速{mult~}，持續{duration}秒。',
  'entities.abilities.bestial_wrath.description':
    '{duration}秒內，你的野獸傷害提高{value%}，你的傷害提高{value:2%}。期間施展的放出野獸傷害提高50%。',
  'entities.abilities.cold_focus.description': '獲得{amount}點專注。接下來3次射擊消耗減半，傷害提高20%。',
  'entities.abilities.mongoose_bite.description': '撕開傷口，造成{weaponDamage}外加$d點傷害。',
  'entities.abilities.volley.description':
    '箭雨落向指定地點，持續{duration}秒，每秒兩次對{radius}碼內的敵人造成$d點傷害。',
  'entities.abilities.frostjaw_trap.description':
    '在目標腳下或你自己腳下設置陷阱。第一個踩中的敵人被定身{rootDuration}秒，{radius}碼內的所有敵人減速{slowMult~}，持續{slowDuration}秒。',
  'entities.abilities.aimed_shot.description': '拉滿弓弦的致命一箭，造成$d點傷害。',
  'entities.abilities.shrapnel_charge.description':
    '在目標身上爆炸，造成$d點傷害。{radius}碼內的敵人受到{splashMin}到{splashMax}點傷害，並在{spreadDuration}秒內流血，共受到{spreadTotal}點傷害。',
  'entities.abilities.rapid_fire.description': '在{duration}秒內射出{ticks}支箭，每支造成$d點傷害。射擊時可以移動。',
  'entities.abilities.stampede.description':
    '{beasts}隻野獸加入狩獵，持續{duration}秒，各自每{attackInterval}秒造成$d點傷害。牠們離開後，每次獸群號令都有機會讓牠們提早歸來。',
  'entities.abilities.bloodtrail_assault.description':
    '{duration}秒內，你的鉤子會蔓延到周圍的敵人，野獸也會跟著每次撕咬一同出擊。',
  'entities.abilities.unleash_beast.description':
    '消耗獸群凶性：你的野獸造成$d點傷害，並猛擊{radius}碼內的敵人，造成{secondAmount}點傷害（目標以外的敵人再提高{secondaryClapMult~}）。隨後牠狂亂{frenzyDuration}秒：傷害提高25%，攻擊速度提高35%，你的凶煞射擊也會命中目標身旁的2名敵人。',
  'entities.abilities.startle_shot.description': '使目標停在原地，持續{duration}秒。受到傷害即解除。',
  'entities.abilities.deterrence.description': '閃避機率提高{value%}，持續{duration}秒。',
  'entities.abilities.multi_shot.description': '射出一片箭矢，對指定地點{radius}碼內的敵人造成$d點傷害。',
  'entities.abilities.frost_trap.description': '在腳下設置陷阱，凍結第一個碰到它的敵人，持續{duration}秒。',
  'entities.abilities.aspect_of_the_wild.description':
    '{radius}碼內的隊友攻擊強度提高{amount}點，攻擊速度提高{mult~}，持續5分鐘。',
  'entities.abilities.pack_rally.description':
    '換上駿足偽裝，並鼓舞{radius}碼內的隊友：{duration:2}秒內移動速度提高{value~}，攻擊和施法速度提高10%。',
  'entities.abilities.sinister_strike.description': '飛快一刀，造成{weaponDamage}外加$d點傷害。獲得1個連擊點。',
  'entities.abilities.sinister_strike.specNote_combat': '極限期間變為大擺拳。',
  'entities.abilities.sinister_strike.specNote_assassination': '增加一層毒之儀式。',
  'entities.abilities.eviscerate.description': '終結一擊，造成$d點傷害。',
  'entities.abilities.eviscerate.specNote_combat': '連擊點達到4點或以上時，進入極限，持續8秒，期間變為熄燈。',
  'entities.abilities.eviscerate.specNote_assassination': '毒之儀式達到6層時變為毒裂。',
  'entities.abilities.garrote.description':
    '用鋼絲勒住喉嚨，造成$d點傷害，並在{duration}秒內再造成$o點傷害。獲得1個連擊點。',
  'entities.abilities.garrote.specNote_subtlety': '潛行中使用時累積幽暮。',
  'entities.abilities.stealth.description':
    '融入暗影進入潛行，移動速度降低{value~}。攻擊或受到傷害會現身。再次施放即可解除。',
  'entities.abilities.stealth.specNote_subtlety': '從潛行中發起的攻擊會累積幽暮；達到3層時，下一次免費，且無需潛行。',
  'entities.abilities.backstab.description': '從背後捅刀，造成{weaponDamage}外加$d點傷害。獲得1個連擊點。',
  'entities.abilities.backstab.specNote_assassination': '增加一層毒之儀式。',
  'entities.abilities.ambush.description': '從背後撲向目標，造成{weaponDamage}外加$d點傷害。獲得1個連擊點。',
  'entities.abilities.ambush.specNote_subtlety': '潛行中使用時累積幽暮。擁有3層幽暮時，從任何方向都能使用。',
  'entities.abilities.gouge.description':
    '一記戳擊，造成$d點傷害，使目標痛得睜不開眼，持續{duration}秒，並獲得1個連擊點。受到傷害即解除。',
  'entities.abilities.kick.description': '打斷目標施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.evasion.description': '閃避機率提高{value%}，持續{duration}秒。',
  'entities.abilities.kidney_shot.description': '終結技：使目標昏迷{base}秒，每個連擊點再延長{perCombo}秒。',
  'entities.abilities.cheap_shot.description': '潛行中可用：使目標昏迷{duration}秒，並獲得2個連擊點。',
  'entities.abilities.cheap_shot.specNote_subtlety': '潛行中使用時累積幽暮。',
  'entities.abilities.slice_and_dice.description':
    '終結技：攻擊速度提高{mult~}，持續{basedur}秒，每個連擊點再延長{perCombo}秒。',
  'entities.abilities.sprint.description': '移動速度提高{value~}，持續{duration}秒。',
  'entities.abilities.sap.description': '敲昏一名毫無防備的敵人，持續{duration}秒。受到傷害就會醒來。',
  'entities.abilities.crippling_poison.description': '為武器塗毒，持續30分鐘：命中時有機率使目標減速40%，持續8秒。',
  'entities.abilities.venom_dart.description': '擲出毒鏢，造成$d點傷害，獲得1個連擊點。',
  'entities.abilities.venom_dart.specNote_assassination': '增加一層毒之儀式。',
  'entities.abilities.expose_armor.description': '終結技：每個連擊點削去目標2%的護甲，至多$d%，持續30秒。',
  'entities.abilities.rupture.description':
    '終結技：使目標流血{baseDuration}秒，每個連擊點再延長{perComboDuration}秒；五個連擊點時共造成$o點傷害。',
  'entities.abilities.instant_poison.description': '為武器塗毒，持續30分鐘，每次命中額外造成$d點傷害。',
  'entities.abilities.deadly_poison.description': '為武器塗上更惡毒的藥劑，持續30分鐘，每次命中額外造成$d點傷害。',
  'entities.abilities.vanish.description': '遁入潛行，最長{duration}秒，戰鬥中也能施展。',
  'entities.abilities.adrenaline_rush.description': '能量恢復速度加倍，持續{duration}秒。',
  'entities.abilities.blind.description': '使目標失明{duration}秒。受到傷害即解除。',
  'entities.abilities.cold_blood.description': '{duration}秒內，你的下一次攻擊必定爆擊。',
  'entities.abilities.blade_flurry.description': '{duration}秒內，攻擊速度提高{value~}，並同時命中另一名敵人。',
  'entities.abilities.hemorrhage.description':
    '劃開血管，造成{weaponDamage}外加$d點傷害，獲得1個連擊點。目標受到的流血傷害提高{value%}，持續{duration}秒。',
  'entities.abilities.smoke_screen.description': '{duration}秒內，閃避機率提高{value%}，附近的敵人減速{mult~}。',
  'entities.abilities.flurry_of_knives.description': '飛刀射向{radius}碼內的敵人，造成$d點傷害。',
  'entities.abilities.veilstrike.description':
    '造成{weaponDamage}外加$d點傷害，獲得1個連擊點。你造成的傷害提高{value%}，持續{duration}秒。',
  'entities.abilities.ghostly_strike.description':
    '造成{weaponDamage}外加$d點傷害，獲得1個連擊點。你的閃避機率提高{value%}，持續{duration}秒。',
  'entities.abilities.cloak_of_shadows.description': '擺脫有害魔法，受到的傷害降低{value%}，持續{duration}秒。',
  'entities.abilities.shadowstep.description': '穿過暗影，來到敵人背後。',
  'entities.abilities.body_blow.description': '沉重的勾拳，造成{weaponDamage}外加$d點傷害。獲得2個連擊點，並累積極限。',
  'entities.abilities.knockout_blow.description':
    '以終結一擊收束極限，造成$d點傷害，每層極限使其提高25%，並恢復{amount}點能量。',
  'entities.abilities.thieves_chorus.description':
    '{radius}碼內的隊伍成員攻擊和施法速度提高{mult~}，持續{duration}秒。之後他們得喘一陣子，暫時無法再次獲得這類加速。',
  'entities.abilities.preparation.description': '飛毛腿、鬼步和煙遁立即就緒。',
  'entities.abilities.venomrend.description':
    '消耗毒之儀式，打出終結一擊，造成$d點傷害。目標身上的流血立即爆發，新的傷口在{duration}秒內造成$o點傷害，你恢復{amount}點能量。',
  'entities.abilities.smite.description': '灼熱的詩句，造成$d點神聖傷害。',
  'entities.abilities.lesser_heal.description': '為一名隊友恢復$d點生命。',
  'entities.abilities.power_word_fortitude.description': '全隊耐力提高{value}%，持續30分鐘。',
  'entities.abilities.holy_nova.description':
    '為{radius}碼內的隊伍成員恢復$d點生命，並對其中的敵人造成{secondAmount}點神聖傷害。',
  'entities.abilities.shadow_word_pain.description': '一曲使人衰朽的輓歌，在{duration}秒內造成$o點暗影傷害。',
  'entities.abilities.veilstep.description': '穿過帷幕，向前移動{distance}碼。',
  'entities.abilities.mind_blast.description': '擊碎心智，造成$d點暗影傷害。',
  'entities.abilities.power_word_shield.description': '為一名隊友抵擋$d點傷害，持續{duration}秒。',
  'entities.abilities.renew.description': '在{duration}秒內為一名隊友恢復$o點生命。',
  'entities.abilities.psychic_scream.description': '{radius}碼內的敵人恐懼逃跑，持續{duration}秒。受到傷害時可能解除。',
  'entities.abilities.scouring_mercy.description':
    '對一名敵人造成$d點神聖傷害，或為一名隊友恢復{secondAmount}點生命。與你以教義相連的隊友會以傷害的30%受到治療。',
  'entities.abilities.prayer_of_healing.description': '為{radius}碼內的隊伍成員恢復$d點生命。',
  'entities.abilities.seraphic_vigil.description':
    '守望一名隊友，持續{duration}秒。其生命被打到35%以下時，恢復$b點生命。',
  'entities.abilities.summon_tithefiend.description':
    '消耗全部幽暗什一稅，召喚什一魔，持續6到15秒。牠每2秒造成20到24點外加你15%法術強度的暗影傷害，層數越多越強。',
  'entities.abilities.shadowform.description': '造成的暗影傷害提高{value%}，受到的傷害降低{value2%}。施放治療會解除。',
  'entities.abilities.power_infusion.description': '一名隊友的施法速度提高{value~}，持續{duration}秒。',
  'entities.abilities.heal.description': '為一名隊友恢復$d點生命。',
  'entities.abilities.mind_flay.description': '消磨目標的心智，每秒造成$d點暗影傷害，持續{duration}秒。',
  'entities.abilities.martyrs_aegis.description': '一名隊友受到的傷害降低{value%}，持續{duration}秒。',
  'entities.abilities.choir_of_deliverance.description':
    '歌唱{duration}秒，每2秒為{radius}碼內的隊伍成員恢復$d點生命。',
  'entities.abilities.flash_heal.description': '迅速為一名隊友恢復$d點生命。',
  'entities.abilities.silence.description': '使目標沉默{duration}秒。',
  'entities.abilities.mind_sear.description':
    '灼燒指定地點{radius}碼內敵人的心智，每秒造成$d點暗影傷害，持續{duration}秒。',
  'entities.abilities.inner_focus.description': '{duration}秒內，你的下一個法術無消耗，且無法被打斷。',
  'entities.abilities.desperate_prayer.description': '立即恢復你{pct%}的生命。',
  'entities.abilities.frostbrand_weapon.description': '已經沒有人教了。',
  'entities.abilities.lightning_bolt.description': '擲出一道弧形閃電，造成$d點自然傷害。',
  'entities.abilities.lightning_bolt.specNote_elemental': '命中時儲存1層雷霆。',
  'entities.abilities.healing_wave.description': '為一名隊友恢復$d點生命。',
  'entities.abilities.rockbiter_weapon.description': '將岩石之力附在武器上，持續30分鐘，每次命中額外造成$d點傷害。',
  'entities.abilities.lightning_shield.description':
    '{charges}顆電花環繞著你，持續10分鐘。每顆會擊中一次攻擊者，造成$b點自然傷害。',
  'entities.abilities.earth_shock.description': '衝擊目標，造成$d點傷害，打斷其施法並封鎖{lockout}秒。',
  'entities.abilities.thunder_reservoir.description':
    '電弧箭和天枝閃電會儲存雷霆，至多5點，由大地衝擊和斷層甦醒釋放。電弧箭有25%機率使天枝閃電在10秒內就緒：瞬發，消耗減半，並儲存3點雷霆。',
  'entities.abilities.flametongue_weapon.description':
    '武器燃起火焰，持續30分鐘：每次命中造成$d點火焰傷害，法術強度提高$b點。',
  'entities.abilities.elemental_mastery.description': '12秒內，你的下一次電弧箭或天枝閃電為瞬發，下一次雷霆爆發更強。',
  'entities.abilities.galeheart_weapon.description':
    '將狂風附在武器上，持續30分鐘：你的攻擊會推動戰靈韻律，風會重複你的攻擊。',
  'entities.abilities.warspirit_cadence.description':
    '武器每命中三次，獲得風暴施法：下一次閃電或治療為瞬發，消耗減半。',
  'entities.abilities.stormstrike.description': '雷霆般的一擊，造成{weaponDamage}外加$d點傷害。',
  'entities.abilities.lifespring_weapon.description':
    '將泉水附在武器上，持續30分鐘：你的部分治療會在隊友身上匯成療癒水流。',
  'entities.abilities.tidecall.description': '一道浪潮，立即為一名隊友恢復$d點生命。',
  'entities.abilities.flame_shock.description': '灼燒目標，造成$d點傷害，並在{duration}秒內再造成$o點傷害。',
  'entities.abilities.ghost_wolf.description': '化為幽靈狼，移動速度提高{value~}。攻擊會解除。',
  'entities.abilities.frost_shock.description': '凍傷目標，造成$d點傷害，並使其減速{mult~}，持續{duration}秒。',
  'entities.abilities.chain_heal.description':
    '為一名隊友恢復$d點生命，再依次跳向另外{jumps}名隊友，每跳的治療量為上一跳的{falloff%}。',
  'entities.abilities.unleash_weapon.description':
    '釋放你的武器之靈。炎痕灼燒敵人並儲存2點雷霆；風心打擊敵人並使你加速；石縛打擊並嘲諷敵人，同時守護你；生泉引爆一名隊友身上的療癒水流。',
  'entities.abilities.chain_lightning.description': '閃電擊中目標和另外{jumps}名敵人，各造成$d點自然傷害。',
  'entities.abilities.stormsurge.description': '消耗風暴施法時，有25%機率使先祖打擊立即就緒。',
  'entities.abilities.earthquake.description':
    '指定地點{radius}碼內的大地翻騰{duration}秒，每{interval}秒造成$d點自然傷害。雷霆達到5點時會全部消耗，使傷害加倍。',
  'entities.abilities.bloodlust.description':
    '{radius}碼內的隊伍成員攻擊和施法速度提高{mult~}，持續{duration}秒。之後10分鐘內無法再次獲得此效果。',
  'entities.abilities.elemental_trance.description':
    '{duration}秒內，受到的傷害降低{value%}，造成傷害的20%轉化為法力。',
  'entities.abilities.ancestor_return.description': '復活40碼內所有倒下的隊友，使其恢復{hpFrac%}的生命和法力。',
  'entities.abilities.stoneward.description':
    '守護一名隊友60秒。接下來受到的6次攻擊，每次都會為其恢復5%的生命，每3秒至多一次。',
  'entities.abilities.earthbind.description': '使指定地點{radius}碼內的敵人定身{duration}秒，隨後減速40%，持續6秒。',
  'entities.abilities.healing_stream.description': '一股泉水，在{duration}秒內為一名隊友恢復$o點生命。',
  'entities.abilities.primal_exaltation.description': '12秒內，眾靈有求必應：雷霆、韻律和療癒水流都累積得更快。',
  'entities.abilities.fireball.description': '擲出一團燼火，造成$d點火焰傷害，並在{duration}秒內再造成$o點傷害。',
  'entities.abilities.frost_armor.description': '以白霜裹身，護甲提高$b點，持續30分鐘。',
  'entities.abilities.arcane_intellect.description': '全隊智力提高{value}%，持續30分鐘。',
  'entities.abilities.frostbolt.description': '一支寒霜長槍，造成$d點冰霜傷害，並使目標減速{mult~}，持續{duration}秒。',
  'entities.abilities.conjure_water.description': '憑空縛出2瓶水。等級越高，水越好。',
  'entities.abilities.conjure_food.description': '憑空縛出2個麵包。等級越高，麵包越好。',
  'entities.abilities.frost_nova.description':
    '寒冰從你身上迸發：{radius}碼內的敵人受到$d點冰霜傷害，並被定身{duration}秒。受到傷害時可能掙脫。',
  'entities.abilities.arcane_missiles.description':
    '{duration}秒內每秒射出一枚飛鏢，每枚造成$d點奧術傷害。消耗你的奧術充能來提高傷害。',
  'entities.abilities.temporal_barrier.description': '為一名隊友抵擋$d點傷害，持續{duration}秒。',
  'entities.abilities.arcane_surge.description':
    '造成$d點奧術傷害，並留下一層奧術充能，最多4層。每層都使下一次乙太湧動更強、更快，消耗也貴得多。',
  'entities.abilities.temporal_mend.description': '讓傷口倒流，為一名隊友恢復$d點生命。',
  'entities.abilities.fire_blast.description': '燼火立即落在目標身上，造成$d點火焰傷害。施法時也能施展。',
  'entities.abilities.pyroblast.description':
    '一柄巨大的火焰之槍，造成$d點火焰傷害，並在{duration}秒內再造成$o點傷害。',
  'entities.abilities.hot_streak.description': '火焰法術連續爆擊兩次後，下一次炎槍或烈焰打擊為瞬發且無消耗。',
  'entities.abilities.blazing_barrier.description': '吸收$d點傷害，持續{duration}秒，並對攻擊者造成$b點灼燒傷害。',
  'entities.abilities.ice_lance.description': '一枚冰片，造成$d點傷害。對凍結的目標造成三倍傷害。',
  'entities.abilities.fingers_of_frost.description': '寒霜長槍有15%機率使你的下一次冰槍視目標為凍結。最多保留2次。',
  'entities.abilities.brain_freeze.description': '寒霜長槍有20%機率使你的下一次冬鞭為瞬發且無消耗。',
  'entities.abilities.ice_barrier.description': '一層霜幕，吸收$d點傷害，持續{duration}秒。',
  'entities.abilities.blink.description': '向前閃現{distance}碼，並擺脫定身。',
  'entities.abilities.polymorph.description':
    '將一隻野獸或一名人形生物變成綿羊，持續{duration}秒。綿羊恢復得很快，受到傷害即解除。',
  'entities.abilities.arcane_explosion.description': '乙太迸發，對{radius}碼內的敵人造成$d點傷害。',
  'entities.abilities.temporal_echo.description':
    '為一名隊友恢復$d點生命。{duration}秒內，你的奧術傷害有一部分也會治療該隊友。',
  'entities.abilities.collective_reversal.description':
    '逆轉40碼內所有倒下隊友的死亡，使其以{hpFrac%}的生命和法力站起來。',
  'entities.abilities.flurry.description': '揮出三記冰鞭，每記造成$d點冰霜傷害。接下來2個法術視目標為凍結。',
  'entities.abilities.counterspell.description': '打斷目標施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.presence_of_mind.description': '{duration}秒內，你的下一個法術為瞬發。',
  'entities.abilities.summon_water_elemental.description': '一個水元素與你並肩作戰。',
  'entities.abilities.perfect_moment.description': '立即獲得4層奧術充能。10秒內，乙太飛鏢不會消耗充能。',
  'entities.abilities.scorch.description':
    '燙傷目標，造成$d點火焰傷害，並使你的移動速度提高{value~}，持續{duration}秒。可移動施法。',
  'entities.abilities.combustion.description': '火焰法術的爆擊機率提高{value%}，持續{duration}秒。',
  'entities.abilities.ignition.description': '火焰爆擊會在6秒內額外灼燒該次傷害的30%。',
  'entities.abilities.cauterize.description':
    '受到致死攻擊時不會死亡，而是保留30%生命值，並灼燒自己6秒。5分鐘後才能再次救你一命。',
  'entities.abilities.blizzard.description':
    '冰雹落在指定地點{radius}碼內，持續{duration}秒，每秒造成$d點冰霜傷害並減速{slowMult~}。每次命中都會讓寒冰寶珠更快就緒。',
  'entities.abilities.shatter.description': '對凍結的目標，法術爆擊機率提高30%。',
  'entities.abilities.fireball_form.description':
    '化為飄盪的餘燼，移動速度提高{value~}，但無法攻擊或施法。再次施放即可恢復原形。',
  'entities.abilities.evocation.description': '引導{duration}秒，每秒恢復{amount}點法力。',
  'entities.abilities.temporal_cascade.description':
    '為一名隊友及其{radius}碼內最近的隊友恢復$d點生命，共{maxTargets}人。{duration}秒內，你的奧術傷害有一部分也會治療他們。',
  'entities.abilities.flamestrike.description': '一道火柱轟擊指定地點{radius}碼內的敵人，造成$d點火焰傷害。',
  'entities.abilities.icy_veins.description': '施法速度提高{value~}，持續{duration}秒。',
  'entities.abilities.cone_of_cold.description':
    '凍傷身前的敵人，造成$d點冰霜傷害，並使其減速{slowMult~}，持續{slowDuration}秒。',
  'entities.abilities.arcane_power.description': '造成的傷害和治療提高{value%}，持續{duration}秒。',
  'entities.abilities.temporal_rewind.description':
    '{radius}碼內的隊友恢復過去{windowSec}秒內所受傷害的{fraction%}，至多為其生命的{maxHpFraction%}。',
  'entities.abilities.temporal_hourglass.description':
    '放下一只沙漏，等待$g秒。踏上它的敵人會靜滯$e秒（玩家為$p秒），受傷即解除。你或一名隊友則在靜滯中休息$t秒，恢復$h%的生命，冷卻速度加快$s%（隊友為$a%）。',
  'entities.abilities.dragons_breath.description':
    '按住以吸氣，放開則噴出錐形烈焰：從$d點火焰傷害和{incapacitateDuration}秒暈眩起，最高可達{secondAmount}點和{incapacitateDuration:4}秒。吸滿氣必定爆擊。',
  'entities.abilities.deep_freeze.description': '將目標完全凍結，持續{duration}秒。',
  'entities.abilities.ice_block.description': '寒冰使你免受一切傷害，持續{duration}秒。期間無法行動。',
  'entities.abilities.frozen_orb.description':
    '一顆冰珠向前飄行{duration}秒，每秒對{radius}碼內的敵人造成$d點冰霜傷害並減速30%，同時為你帶來冰柱。',
  'entities.abilities.temporal_reversal.description':
    '逆轉一名隊友的死亡，戰鬥中也能施展。該隊友以{hpFrac%}的生命和法力站起來。',
  'entities.abilities.meteor.description':
    '一顆星辰墜向指定地點，對{radius}碼內造成$d點火焰傷害，隨後地面燃燒{duration}秒，每秒造成{secondAmount}點傷害。',
  'entities.abilities.glacial_spike.description':
    '消耗5根冰柱，射出巨大的尖刺，造成$d點冰霜傷害，並使目標定身{duration}秒。',
  'entities.abilities.glacial_front.description':
    '按住以聚集寒冰前鋒，放開則釋放：造成$d點至{secondAmount}點冰霜傷害，並減速{slowMult~}，持續{slowDuration}秒。蓄滿時還會定身。',
  'entities.abilities.temporal_acceleration.description':
    '{radius}碼內的隊伍成員攻擊和施法速度提高{mult~}，持續{duration}秒。之後10分鐘內無法再次獲得此效果。',
  'entities.abilities.ice_floes.description': '{duration}秒內，你可以移動施法。',
  'entities.abilities.spellsteal.description': '奪走敵人的一個增益，據為己有。',
  'entities.abilities.mass_barrier.description': '為{radius}碼內的隊伍成員抵擋{amount}點傷害，持續{duration}秒。',
  'entities.abilities.greater_invisibility.description': '從視線中消失，持續{duration}秒。',
  'entities.abilities.rings_of_frost.description':
    '布下一圈寒冰，存在{duration:2}秒，越過它的敵人會被定身{duration}秒。',
  'entities.abilities.cold_snap.description': '你的冰霜防禦技能立即就緒。',
  'entities.abilities.overload.description': '你的下一個法術增強{value%}，法術強度的加成不計在內。',
  'entities.abilities.power_echo.description': '你的下一個法術會再次命中，效果為{value%}。',
  'entities.abilities.rune_of_power.description':
    '刻下一枚符文，持續{duration}秒：站在上面的隊友造成的傷害提高{allyBuffPct%}。',
  'entities.abilities.voidfeast.description': '已經沒有人教了。',
  'entities.abilities.death_coil.description': '已經沒有人教了。',
  'entities.abilities.summon_succubus.description': '已經沒有人教了。',
  'entities.abilities.summon_felhunter.description': '已經沒有人教了。',
  'entities.abilities.summon_felguard.description': '已經沒有人教了。',
  'entities.abilities.summon_doomguard.description': '已經沒有人教了。',
  'entities.abilities.shadow_bolt.description': '射出一支暗影之箭，造成$d點暗影傷害。',
  'entities.abilities.demon_skin.description': '使皮膚變硬，護甲提高$b點，持續30分鐘。',
  'entities.abilities.summon_imp.description': '召喚一隻向敵人投擲火焰的燼火小鬼。',
  'entities.abilities.immolate.description': '灼燒目標，造成$d點火焰傷害，並在{duration}秒內再造成$o點傷害。',
  'entities.abilities.corruption.description': '使目標腐敗，在{duration}秒內造成$o點暗影傷害。',
  'entities.abilities.life_tap.description': '用$d點生命換取{mana}點法力。',
  'entities.abilities.evil_eye.description': '讓你的邪眼盯住目標。它的所作所為會累積你的定罪。',
  'entities.abilities.needle_of_fate.description':
    '刺穿目標，造成$d點暗影傷害，獲得{condemnation}點定罪和一條命運之線。',
  'entities.abilities.soul_harvest.description': '收割目標，造成$d點暗影傷害，獲得一塊靈魂碎片。',
  'entities.abilities.raise_graveguard.description': '喚起一名會嘲諷敵人的守墓者。',
  'entities.abilities.chaos_bolt.description': '一支毀滅之箭，造成$d點火焰傷害。',
  'entities.abilities.conflagrate.description': '立即引出獻祭之火的一次傷害。獲得1點毀滅。',
  'entities.abilities.summon_voidwalker.description': '召喚一隻能牽制敵人的幽影。',
  'entities.abilities.fear.description': '使目標恐懼{duration}秒。受到傷害時可能解除。',
  'entities.abilities.soul_lance.description': '消耗2塊靈魂碎片，刺穿目標，造成$d點暗影傷害。',
  'entities.abilities.curse_of_agony.description': '折磨目標，在{duration}秒內造成$o點暗影傷害。',
  'entities.abilities.sentence.description':
    '消耗全部定罪進行審判：最低20點時造成$d點暗影傷害，100點時造成{secondAmount}點。每條命運之線使其提高10%。50點起，以傷害的20%治療你；80點起，8碼內的敵人受到該傷害的30%。',
  'entities.abilities.raise_skeletal_warrior.description': '喚起一名骷髏戰士，持續{duration}秒。',
  'entities.abilities.drain_life.description': '每秒汲取$d點暗影傷害，持續{duration}秒，並以其中的{healFrac%}治療你。',
  'entities.abilities.bone_armor.description': '為你抵擋$d點傷害，持續{duration}秒。',
  'entities.abilities.rain_of_fire.description':
    '火雨落在指定地點{radius}碼內，持續{duration}秒，每秒造成$d點火焰傷害。',
  'entities.abilities.spell_lock.description': '打斷敵人施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.cursed_accomplice.description': '將一名隊友或你自己綁為共犯：攻擊被標記的敵人會累積定罪。',
  'entities.abilities.corpse_explosion.description': '引爆你的一名僕從，對指定地點周圍造成$d點暗影傷害。',
  'entities.abilities.searing_pain.description': '燙傷目標，造成$d點火焰傷害，並把它的怒火引到你身上。',
  'entities.abilities.siphon_life.description': '在{duration}秒內奪取$o點生命，歸你所有。',
  'entities.abilities.raise_bone_mage.description': '喚起一名骸骨法師，持續{duration}秒。',
  'entities.abilities.shadowburn.description': '灼燒瀕死的敵人，造成$d點傷害。獲得2點毀滅。',
  'entities.abilities.hex_of_violence.description':
    '目標接下來的{charges}次攻擊，每次都會使其自身受到{damage:1}點傷害，並為你帶來{condemnation}點定罪。',
  'entities.abilities.ossuary_mark.description':
    '{duration}秒內，儲存你和僕從對目標所造成傷害的四分之一，至多{value2}點，隨後爆裂。再次就緒後，可再次施放以提前引爆。',
  'entities.abilities.cinderhide.description':
    '火焰裹身{duration}秒：受到的傷害降低{value%}，近戰攻擊者受到{value:2}點火焰傷害。',
  'entities.abilities.umbral_anchor.description': '留下一個錨，持續2分鐘。在{maxDistance}碼內再次施放即可返回。',
  'entities.abilities.cruel_pact.description': '付出{hpPct%}的生命，換取{condemnation}點定罪。',
  'entities.abilities.reaping_command.description': '你的所有僕從同時攻擊目標。',
  'entities.abilities.desolation.description': '每施展兩次爆燃，你的下一次毀滅箭或火雨就會加快。可疊加2層。',
  'entities.abilities.coven.description': '以小邪眼標記目標周圍至多3名敵人，持續{duration}秒。',
  'entities.abilities.sacrifice_undead.description': '獻出你喚起的最弱僕從，恢復{healPct%}的生命。',
  'entities.abilities.ruinous_brand.description':
    '為一名敵人打上烙印，持續{duration}秒。你接下來3個直接傷害法術，它也會承受一部分。',
  'entities.abilities.soulwell.description': '升起一口井，為隊伍提供靈魂石，持續3分鐘。',
  'entities.abilities.vicarious_suffering.description':
    '{duration}秒內，替一名隊友承受五分之一的傷害，並將其化為定罪。',
  'entities.abilities.funeral_harvest.description': '死於你攻擊之下的敵人會留下一塊靈魂碎片，每3秒至多一塊。',
  'entities.abilities.litany_of_guilt.description':
    '{duration}秒內，定罪每次上升，都會對邪眼附近的4名敵人造成$d點傷害。',
  'entities.abilities.raise_gravewing.description': '消耗3塊靈魂碎片，喚起一隻墓翼，持續{duration}秒。',
  'entities.abilities.duskfire_claim.description':
    '索取目標{duration}秒。若它在此期間死亡，你獲得3點毀滅。它會被灼燒，共受到$o點傷害。',
  'entities.abilities.possess_evil_eye.description':
    '{duration}秒內，你的邪眼注視速度加倍，判決傷害提高20%，並以30%的傷害再次打擊。',
  'entities.abilities.unholy_command.description': '{duration}秒內，你的僕從傷害提高{damage%}，行動速度提高{haste%}。',
  'entities.abilities.summon_infernal.description': '一尊火葬巨像從天而降，戰鬥{duration}秒。',
  'entities.abilities.hour_of_judgment.description': '獲得{gain}點定罪和3條命運之線。下一次判決返還30點定罪。',
  'entities.abilities.army_of_the_dead.description': '你麾下的每種僕從各多喚起一名，持續{duration}秒。',
  'entities.abilities.metamorphosis.description':
    '化身巫妖{duration}秒：造成的暗影傷害提高{value%}，靈魂之槍可以穿透敵人，你的大軍也會得到強化。',
  'entities.abilities.sacrilegious_march.description':
    '移動速度提高{value~}，但每秒失去{healthDrainPctMax%}的生命。生命低於{disableBelowHpPct%}或再次施放時結束。',
  'entities.abilities.curse_of_exhaustion.description': '使目標減速{mult~}，持續{duration}秒。',
  'entities.abilities.howl_of_terror.description': '{radius}碼內的敵人恐懼逃跑，持續{duration}秒。受到傷害時可能解除。',
  'entities.abilities.dark_pact.description':
    '付出目前生命的{pct%}，換取相當於生命上限{pct:2%}的護盾，持續{duration}秒。',
  'entities.abilities.abyssal_rift.description':
    '撕開地面：{radius}碼內的敵人被拖入其中，受到$d點暗影傷害，並昏迷{stunSec}秒。首領只受到傷害。',
  'entities.abilities.wrath.description': '擲出一股野性之力，造成$d點自然傷害。',
  'entities.abilities.healing_touch.description': '為一名隊友恢復$d點生命。',
  'entities.abilities.mark_of_the_wild.description': '全隊所有屬性提高{value}%，持續30分鐘。',
  'entities.abilities.rejuvenation.description': '在{duration}秒內為一名隊友恢復$o點生命。',
  'entities.abilities.moonfire.description': '灼燒目標，造成$d點奧術傷害，並在{duration}秒內再造成$o點傷害。',
  'entities.abilities.bear_form.description': '變成熊：護甲和生命大幅提高，以怒氣代替法力。',
  'entities.abilities.maul.description': '沉重的碾擊，造成{weaponDamage}外加$d點傷害。',
  'entities.abilities.growl.description': '迫使目標攻擊你。',
  'entities.abilities.moonkin_form.description':
    '化為月翼：法術傷害提高{value%}，護甲提高{value2}%。想治療，得先變回原形。',
  'entities.abilities.feral_charge.description': '衝向一名敵人。熊使其定身{rootDuration}秒，貓使其減速{slowMult~}。',
  'entities.abilities.swiftmend.description': '消耗隊友身上的回春或野性綻放，立即恢復$d點生命。',
  'entities.abilities.thorns.description': '10分鐘內，攻擊該隊友的敵人會被荊棘刺傷，受到$b點傷害。',
  'entities.abilities.enrage.description': '獲得{amount}點怒氣，並在{duration}秒內持續累積怒氣。重掌變為碎髓。',
  'entities.abilities.entangling_roots.description': '使目標定身{duration}秒。',
  'entities.abilities.demoralizing_roar.description': '{radius}碼內的敵人造成的傷害降低{pct%}，持續{duration}秒。',
  'entities.abilities.starfire.description': '喚下星光，造成$d點奧術傷害。',
  'entities.abilities.cat_form.description': '變成貓：攻擊更快，以能量代替法力。',
  'entities.abilities.claw.description': '揮爪一擊，造成{weaponDamage}外加$d點傷害，獲得1個連擊點。',
  'entities.abilities.ferocious_bite.description': '終結撕咬，造成$d點傷害。',
  'entities.abilities.swipe.description': '橫掃身前{radius}碼內的敵人，造成$d點傷害。',
  'entities.abilities.moonseed.description': '種下一顆月光之種，造成$d點傷害，獲得3點月潮。',
  'entities.abilities.regrowth.description': '為一名隊友恢復$d點生命，並在{duration}秒內再恢復$o點生命。',
  'entities.abilities.bash.description': '使目標昏迷{duration}秒。',
  'entities.abilities.rake.description':
    '抓傷目標，造成$d點傷害，並使其在{duration}秒內流血，共受到$o點傷害。獲得1個連擊點。',
  'entities.abilities.barkskin.description': '受到的傷害降低{value%}，持續{duration}秒。',
  'entities.abilities.travel_form.description': '變成敏捷的雄鹿，移動速度提高{value~}。期間無法戰鬥。',
  'entities.abilities.prowl.description': '悄然隱去身形，移動速度降低{value~}。',
  'entities.abilities.bear_charge.description': '衝撞一名敵人，將其擊倒{duration}秒。',
  'entities.abilities.frenzied_regeneration.description': '在{duration}秒內恢復{pctOfMax%}的生命。',
  'entities.abilities.faerie_fire.description': '使目標護甲降低10%，並使其無法隱藏，持續{duration}秒。',
  'entities.abilities.overbloom.description': '引爆你所有的持續治療，立即生效剩餘量的{burst%}，並重新種下回春。',
  'entities.abilities.insect_swarm.description': '蟲群螫刺目標，在{duration}秒內造成$o點自然傷害。',
  'entities.abilities.rip.description':
    '終結技：使目標流血{baseDuration}秒，每個連擊點再延長{perComboDuration}秒；五個連擊點時共造成$o點傷害。',
  'entities.abilities.dash.description': '移動速度提高{value~}，持續{duration}秒。',
  'entities.abilities.tigers_fury.description':
    '獲得{amount}點能量，傷害提高{value:2%}，持續{duration}秒。耙爪變為赤紅收割。',
  'entities.abilities.primal_reflexes.description': '閃避機率提高{value%}，持續{duration}秒。',
  'entities.abilities.skull_bash.description': '打斷目標施法，並封鎖該系法術{lockout}秒。',
  'entities.abilities.pounce.description': '從暗影中撲出，使目標昏迷{duration}秒，獲得1個連擊點。',
  'entities.abilities.hibernate.description': '使一隻野獸或龍類沉睡{duration}秒。',
  'entities.abilities.challenging_roar.description': '迫使{radius}碼內的所有敵人攻擊你。',
  'entities.abilities.hurricane.description': '狂風在指定地點{radius}碼內肆虐{duration}秒，每秒造成$d點自然傷害。',
  'entities.abilities.marrowbreak.description':
    '擊碎骨頭，造成{weaponDamage}外加$d點傷害，並使你堅韌{duration}秒。累積古血。',
  'entities.abilities.moonlash.description': '消耗1點月潮，造成$d點奧術傷害。',
  'entities.abilities.sunlance.description': '消耗1點月潮，立即造成$d點自然傷害。',
  'entities.abilities.typhoon.description':
    '將{radius}碼內的敵人吹退{distance}碼，並使其減速{dazeMult~}，持續{dazeDuration}秒。',
  'entities.abilities.berserk.description': '{duration}秒內，熊和貓的攻擊消耗減半，傷害提高{value%}。',
  'entities.abilities.innervate.description': '{duration}秒內，分批恢復$b點資源，任何形態皆可。',
  'entities.abilities.tranquility.description': '歌唱{duration}秒，每秒為{radius}碼內的隊伍成員恢復$d點生命。',
  'entities.abilities.redharvest.description':
    '撕裂兩次，每次造成{weaponDamage}外加$d點傷害，獲得2個連擊點。累積古血。',
  'entities.abilities.sport_shoot.description': '按住蓄力，放開射門。力量過大，球會飛過橫梁。',
  'entities.abilities.sport_pass.description': '朝你選定的隊友送出一記有力的地滾球，傳到他跑動的前方。',
  'entities.abilities.sport_dive.description': '朝瞄準處飛撲。途中碰到的球會留在你手上。',
  'entities.abilities.sport_second_wind.description': '雙腿輕快起來：移動速度提高50%，持續4秒。',
  'entities.specs.warrior.arms.description': '有耐心的重武器大師，先破護甲，再了結殘敵。',
  'entities.specs.warrior.arms.mastery': '雙手武器的傷害最多提高{masteryTwoHandDmgPct%}。',
  'entities.specs.warrior.fury.description': '雙手各執一刃的風暴，越狂越強。',
  'entities.specs.warrior.fury.mastery': '你的攻擊速度最多提高{meleeHastePct%}。',
  'entities.specs.warrior.prot.description': '眾人的盾牌：殺不死，也忽視不得。',
  'entities.specs.warrior.prot.mastery': '護甲最多提高{armorPct%}，生命最多提高{maxHpPct%}，威脅最多提高{threatPct%}。',
  'entities.talents.war_row_pursuit.description': '每擊殺一名敵人，移動速度提高{onKillSpeedPct%}，持續6秒。',
  'entities.talents.war_row_crushing_charge.description':
    '衝陣還會使目標定身{duration}秒，並減速{mult~}，持續{duration:2}秒。',
  'entities.talents.war_row_second_wind.description': '生命低於35%時，每秒恢復{secondWindPctPerSec%}的生命。',
  'entities.talents.war_row_lingering_dread.description':
    '被震懾怒吼嚇跑的敵人，要受到相當於自身生命{fearBreakPct%}的傷害，恐懼才會解除。',
  'entities.talents.war_row_anger_management.description':
    '自動攻擊產生的怒氣提高{autoRagePct%}，技能產生的怒氣提高{abilityRagePct%}。',
  'entities.talents.war_row_blood_offering.description':
    '你的姿態獲得額外效果。戰鬥姿態：技能爆擊傷害提高15%。狂戰姿態：自動攻擊加快5%。守備姿態：單次會奪走你至少20%生命上限的攻擊，傷害降低15%。',
  'entities.talents.war_row_battle_rhythm.description': '每施展到第三個技能，該技能產生的怒氣提高20%。',
  'entities.talents.war_row_bloodbath.description':
    '每擊殺一名敵人，爆擊機率提高{bloodbathPct%}，造成的傷害提高{bloodbathPct%}，持續8秒，最多疊加至25%。',
  'entities.talents.war_row_colossal_might.description':
    '每消耗1點怒氣，主要進攻技能的冷卻縮短{cdrPerRage}秒，每30秒至多縮短10秒。',
  'entities.specs.paladin.holy.description': '希望越渺茫，這位治療者的光照得越遠。',
  'entities.specs.paladin.holy.mastery': '治療效果最多提高{healPct%}，爆擊治療最多額外恢復{critDmgHealPct%}。',
  'entities.specs.paladin.protection.description': '立於聖地之上的守護者，把每一擊都引向自己的盾牌。',
  'entities.specs.paladin.protection.mastery':
    '護甲最多提高{armorPct%}，生命最多提高{maxHpPct%}，威脅最多提高{threatPct%}。',
  'entities.specs.paladin.retribution.description': '身披鎧甲的審判者，積攢虔誠，化作一次熾烈的裁決。',
  'entities.specs.paladin.retribution.mastery': '最終敕令、黎明降臨和怒火之錘的爆擊機率最多提高{critPct%}。',
  'entities.talents.pal_r5_steadfast_step.description': '施展烈陽步後{duration}秒內，無法被減速。',
  'entities.talents.pal_r5_divine_steed.description':
    '烈陽步會喚來光之駿馬，載你{paladinDivineSteed}秒，前2秒還會再快{paladinDivineSteedBurstPct%}。',
  'entities.talents.pal_r5_radiant_stride.description': '烈陽步也會使{paladinRadiantStride}碼內的隊友加速。',
  'entities.talents.pal_r8_enduring_protection.description': '信仰守護的冷卻縮短{cooldownPct%}。',
  'entities.talents.pal_r8_steady_hands.description':
    '受到傷害不再拖慢癒傷之光，它還會在6秒內繼續治療{paladinSteadyHandsHotPct%}。',
  'entities.talents.pal_r8_recurring_grace.description':
    '恩典之錘為你恢復多少生命，就給你多少護盾，至多為你生命的10%。',
  'entities.talents.pal_r11_double_sentence.description': '碎裂法槌的充能次數增加{bonusCharges}次。',
  'entities.talents.pal_r11_radiant_shackles.description': '恩典之錘使目標減速{mult~}，持續{duration}秒。',
  'entities.talents.pal_r11_hallowed_snare.description': '烈陽步使{radius}碼內的敵人定身{duration}秒。',
  'entities.talents.pal_r14_zeal.description': '技能為你帶來虔誠時，額外獲得1點，每6秒至多一次。',
  'entities.talents.pal_r14_sacred_reserve.description': '昇華結束時，保留5點虔誠。',
  'entities.talents.pal_r14_divine_purpose.description':
    '被昇華強化的技能有{paladinDivinePurposeChance%}機率不消耗充能。',
  'entities.talents.pal_r17_radiant_wrath.description':
    '懲罰之怒的效果提高{buffPct%}，但持續時間縮短{durationFlat}秒。',
  'entities.talents.pal_r17_sanctified_fervor.description': '懲罰之怒還會使你的攻擊和施法速度提高{value~}。',
  'entities.talents.pal_r17_swift_verdicts.description': '懲罰之怒連同它帶來的虔誠，提早{cooldownFlat}秒就緒。',
  'entities.talents.pal_r20_dawn_echo.description':
    '每6秒，一個帶來虔誠的技能會以{paladinDawnEcho%}的效果再次打擊或治療，並額外給予{paladinDawnEchoDevotion}點虔誠。',
  'entities.talents.pal_r20_perpetual_sun.description':
    '你的最後一層昇華會爆發：對10碼內的敵人造成150點神聖傷害，並為20碼內的隊伍成員恢復150點生命。',
  'entities.talents.pal_r20_third_benediction.description': '神聖昇華額外給予{ascensionChargeBonus}層。',
  'entities.specs.hunter.beast_mastery.description': '群獸之首，與夥伴各為一半，並肩作戰。',
  'entities.specs.hunter.beast_mastery.mastery':
    '夥伴的傷害最多提高{petDmgPct%}，並替你承受最多{petDmgSharePct%}的傷害。',
  'entities.specs.hunter.marksmanship.description': '沉著的弓手，把呼吸和專注都留給關鍵的一箭。',
  'entities.specs.hunter.marksmanship.mastery': '你的爆擊最多額外造成{critDmgPhysPct%}的傷害。',
  'entities.specs.hunter.survival.description': '設陷阱的獵手，鉤住獵物，衝上前去，絕不讓傷口癒合。',
  'entities.specs.hunter.survival.mastery': '近戰攻擊速度最多提高{meleeHastePct%}。',
  'entities.talents.hun_r5_enduring_courser.description': '換上駿足偽裝時會先衝刺一段：加速60%，持續3秒，每20秒一次。',
  'entities.talents.hun_r5_predators_pace.description':
    '毒液倒刺使你的移動速度提高{value~}，持續{duration}秒，每{icd}秒一次。',
  'entities.talents.hun_r5_fieldhardy.description': '開路突破的充能次數增加{bonusCharges}次。',
  'entities.talents.hun_r8_receding_shell.description': '再次施放硬殼皮膚可提前結束，剩餘時間的一半會從冷卻中扣除。',
  'entities.talents.hun_r8_shared_recovery.description':
    '野性之心還會為夥伴恢復30%的生命，並使你們受到的傷害降低20%，持續4秒。',
  'entities.talents.hun_r11_crippling_pursuit.description': '震顫射擊和羈足斬會使目標定身2秒，對每名敵人每12秒一次。',
  'entities.talents.hun_r11_wide_jaws.description': '霜顎陷阱會使範圍內的所有敵人定身，減速也更久。',
  'entities.talents.hun_r14_efficient_rhythm.description': '射擊每消耗75點專注，你的下一個恢復專注的技能就多給20點。',
  'entities.talents.hun_r14_guise_mastery.description':
    '剛換上的偽裝會強化6秒，每20秒一次。獵鷹：恢復的專注提高50%。貂：受到的所有傷害降低25%。駿足：移動速度提高50%。',
  'entities.talents.hun_r14_trapcraft.description': '定身陷阱觸發時，獲得20點專注，開路突破的冷卻縮短5秒。',
  'entities.talents.hun_r17_shell_and_fang.description': '你可以在硬殼皮膚中戰鬥，但受到的傷害只降低40%。',
  'entities.talents.hun_r17_pack_rally.description':
    '戰鬥中，駿足偽裝變為獸群集結：全隊移動速度提高30%，攻擊和施法速度提高10%，持續10秒。',
  'entities.talents.hun_r20_overdraw.description':
    '每第三次射擊會把弓拉過頭：傷害提高35%，並以一半傷害命中目標身旁的2名敵人。',
  'entities.talents.hun_r20_fang_chorus.description': '你射中誰，夥伴就咬誰；每第三口會波及周圍所有敵人。',
  'entities.talents.hun_r20_chain_reaction.description':
    '定身陷阱會標記敵人8秒：你接下來3次射擊命中其中一個時，其餘敵人也受到40%的傷害。',
  'entities.specs.rogue.assassination.description': '數著刀口的用毒者，剩下的交給鮮血。',
  'entities.specs.rogue.assassination.mastery': '流血和毒藥的傷害最多提高{dotDmgPct%}。',
  'entities.specs.rogue.combat.description': '先動手，後收手，出手還最多：靠這個取勝的打手。',
  'entities.specs.rogue.combat.mastery': '自動攻擊有最多{extraAttackPct%}的機率立即再打一次。',
  'entities.specs.rogue.subtlety.description': '積攢幽暮的影子，每場架怎麼開打，由他說了算。',
  'entities.specs.rogue.subtlety.mastery': '埋伏者打擊和卑劣突刺的爆擊機率最多提高{critPct%}，傷害最多提高{dmgPct%}。',
  'entities.talents.rog_r5_killers_pace.description':
    '每擊殺一名敵人，移動速度提高{onKillSpeedPct%}，持續{onKillSpeedDuration}秒。',
  'entities.talents.rog_r5_quickstep.description': '暮影面紗不再降低你的移動速度。',
  'entities.talents.rog_r5_blindside_opening.description': '絞喉線不再需要暮影面紗，但消耗提高{costPct%}。',
  'entities.talents.rog_r8_borrowed_breath.description':
    '受到致死攻擊時不會死亡，而是保留10%的生命，每{cheatDeathIcd}秒一次。',
  'entities.talents.rog_r11_cheap_trick.description': '使敵人昏迷或失明後，你受到的傷害降低{foulPlayGuard%}，持續5秒。',
  'entities.talents.rog_r14_dusk_economy.description':
    '消耗幽暮後，6秒內技能消耗減半；沒有幽暮時，潛行中的起手技會返還{amount}點能量。',
  'entities.talents.rog_r14_kill_chain.description': '每擊殺一名敵人，為下一個目標留下{onKillCombo}個連擊點。',
  'entities.talents.rog_r14_knifes_dividend.description':
    '邪惡揮砍、卑劣突刺、大擺拳或切開血管每施展三次，返還{amount}點能量。',
  'entities.talents.rog_r17_second_exit.description': '每擊殺一名敵人，煙遁立即就緒。',
  'entities.talents.rog_r20_second_shadow.description':
    '你的影子會重複你的終結技，造成其{secondShadowPct%}的暗影傷害。',
  'entities.specs.priest.discipline.description': '嚴厲的治療者，對敵人的怒火便是信徒的良藥。',
  'entities.specs.priest.discipline.mastery': '治療和護盾最多增強{healPct%}，護盾在此之上最多再多吸收{absorbPct%}。',
  'entities.specs.priest.holy.description': '眾人的守護者，治癒整個詩班，也守望其中一人。',
  'entities.specs.priest.holy.mastery': '治療效果最多提高{healPct%}，持續治療在此之上最多再提高{hotHealPct%}。',
  'entities.specs.priest.shadow.description': '吟唱輓歌的人，束縛受苦者，討回他們所欠的債。',
  'entities.specs.priest.shadow.mastery': '持續傷害最多提高{dotDmgPct%}。',
  'entities.talents.pri_r5_sheltering_step.description': '守護詩篇還會使受其保護者移動速度提高40%，持續3秒。',
  'entities.talents.pri_r5_veil_unbound.description': '帷幕步會解除定身和減速，並使你的移動速度提高50%，持續3秒。',
  'entities.talents.pri_r5_processional_grace.description': '施展帷幕步後4秒內，你可以移動施法。',
  'entities.talents.pri_r8_resolve_unbroken.description':
    '單次失去{hpFrac%}的生命時，獲得相當於{amountPctMaxHp%}生命的護盾，每{icd}秒一次。',
  'entities.talents.pri_r8_warding_refrain.description': '守護詩篇耗盡時，你的下一次禱言或滌罪聖歌為瞬發。',
  'entities.talents.pri_r11_binding_psalm.description': '打破守護詩篇的敵人會被定身2秒，每12秒一次。',
  'entities.talents.pri_r11_endless_dirge.description':
    '恐懼頌歌提早{cooldownFlat}秒就緒，並使你的移動速度提高{value~}，持續{duration}秒。',
  'entities.talents.pri_r14_measured_faith.description': '每施放{n}個法術，下一個法術無消耗。',
  'entities.talents.pri_r14_gloam_siphon.description': '心智碎裂無消耗，並為你恢復{amount}點法力。',
  'entities.talents.pri_r17_living_covenant.description':
    '教義的治療會修補隊友的詩篇；詩班療癒的過量治療化為護盾；人偶的回音會延長你的輓歌。',
  'entities.talents.pri_r17_twin_covenant.description':
    '教義連結兩名隊友，治療從30%提高到70%；或者，你可以維持兩道守夜，或束縛兩個人偶。',
  'entities.talents.pri_r17_second_verse.description':
    '滌罪慈悲、詩班療癒、光環迸發和人偶的回音會在2秒後以40%的效果重複。',
  'entities.talents.pri_r20_incarnate_spirit.description':
    '耗盡的詩篇會為受其保護者治療40%，守夜還會治療附近3名隊友，積滿的什一魔再強一半。',
  'entities.talents.pri_r20_mercy_deferred.description':
    '每第三次禱言會留下一道祝福，持續{window}秒：受祝福者生命低於{belowFrac%}時，恢復{healPctMaxHp%}的生命。',
  'entities.specs.shaman.elemental.description': '喚來風暴的人，積蓄雷霆，一擊釋盡。',
  'entities.specs.shaman.elemental.mastery':
    '法術傷害最多提高{spellDmgPct%}，法術爆擊最多額外造成{critDmgSpellPct%}的傷害。',
  'entities.specs.shaman.enhancement.description': '每打三下，武器便以法術相應的戰士。',
  'entities.specs.shaman.enhancement.mastery': '攻擊速度最多提高{meleeHastePct%}，電弧箭的消耗最多降低{costPct%}。',
  'entities.specs.shaman.restoration.description': '讓治療如水般積聚的治療者，危急時便開閘放水。',
  'entities.specs.shaman.restoration.mastery': '治療效果最多提高{healPct%}，法力恢復速度最多提高{manaRegenPct%}。',
  'entities.talents.sha_r5_wolfstep.description': '閃電護盾和幽靈狼會解除你的定身和減速。',
  'entities.talents.sha_r5_gathering_winds.description': '閃電護盾和幽靈狼會帶起一陣風：加速60%，持續3秒，每20秒一次。',
  'entities.talents.sha_r5_wayfarer_grace.description': '施展衝擊法術後，{duration}秒內可移動施法，每{icd}秒一次。',
  'entities.talents.sha_r8_warded_elements.description': '閃電護盾每迸出一顆電花，就為你恢復{amountPctMaxHp%}的生命。',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    '單次失去{hpFrac%}的生命後，受到的傷害降低{value%}，持續{duration}秒，每{icd}秒一次。',
  'entities.talents.sha_r11_rime_lock.description': '寒霜衝擊還會使目標定身{duration}秒。',
  'entities.talents.sha_r11_fault_rebuke.description': '大地衝擊還會使目標沉默{duration}秒。',
  'entities.talents.sha_r14_flow_state.description': '每消耗120點法力，下一個法術無消耗。',
  'entities.talents.sha_r14_imbue_mastery.description':
    '你的武器之靈成長了：炎痕累積雷霆，風心回音更響，石縛守護更牢，生泉儲存更多。',
  'entities.talents.sha_r14_ward_cycle.description':
    '先祖打擊每6秒為閃電護盾補回一顆電花，並給予10點法力；其他專精則隨每顆電花獲得{amount}點法力。',
  'entities.talents.sha_r17_storm_recall.description': '電弧箭、先祖打擊或療癒之水每施展四次，釋放武器立即就緒。',
  'entities.talents.sha_r20_deep_reservoir.description': '釋放時會留下一些：2點雷霆、1步韻律，或四分之一的療癒水流。',
  'entities.talents.sha_r20_echoing_elements.description':
    '雷霆爆發、療癒水流的爆發，或風暴施法之後的法術，會以40%的效果重複。',
  'entities.talents.sha_r20_living_weapon.description':
    '你的武器之靈會自行行動：炎痕備好一發電弧箭，風心多打擊2名敵人，石縛為你加上護盾，生泉治療另一名隊友。',
  'entities.specs.mage.fire.description': '火焰大師，以連續爆擊引發毀滅性的爆炸。迅猛好鬥，能點燃成群的敵人。',
  'entities.specs.mage.fire.mastery':
    '爆擊機率最多提高{crit%}，火焰法術爆擊會灼燒目標，最多額外造成{ignitionPct%}的傷害。',
  'entities.specs.mage.frost.description': '以寒冰、減速和凍結掌控戰場的施法者。積蓄冰川之力，以精準的攻擊消滅敵人。',
  'entities.specs.mage.frost.mastery':
    '法術傷害最多提高{spellDmgPct%}，對定身和凍結的敵人爆擊機率最多提高{critVsRooted%}。',
  'entities.specs.mage.arcane.description':
    '操縱時間與乙太來保護隊友的法師。能預見傷勢，重複治療，趁還來得及時逆轉傷害。',
  'entities.specs.mage.arcane.mastery': '法力最多提高{manaPct%}，法力恢復速度最多提高{manaRegenPct%}。',
  'entities.talents.mag_r5_twin_flicker.description': '閃爍步的充能次數增加{bonusCharges}次。',
  'entities.talents.mag_r5_dartstride.description': '施法途中也能施展閃爍步，施法不會中斷。',
  'entities.talents.mag_r8_warded.description': '你的屏障存在期間，受到的傷害降低{barrierDrPct%}。',
  'entities.talents.mag_r8_temporal_rift.description': '你的屏障還會解除定身。',
  'entities.talents.mag_r8_glassward_reflex.description':
    '單次失去{hpFrac%}的生命時，冰縛立即就緒，移動速度提高{value~}，持續{duration}秒，每{icd}秒一次。',
  'entities.talents.mag_r11_witchs_opening.description': '迷惑變形變為瞬發，但有{cooldownFlat}秒冷卻。',
  'entities.talents.mag_r11_rime_ambush.description': '冰縛的充能次數增加{bonusCharges}次。',
  'entities.talents.mag_r14_overflowing_power.description':
    '每消耗十分之一的法力，防禦技能的冷卻縮短{manaDefCdrPer10}秒，每30秒至多縮短10秒。',
  'entities.talents.mag_r14_elemental_convergence.description':
    '火焰之後用冰霜，或冰霜之後用火焰，會使你造成的傷害提高15%，持續8秒，每30秒一次。',
  'entities.specs.warlock.affliction.description': '審判注定滅亡者的法官，以他們的行徑為食，並宣讀判決。',
  'entities.specs.warlock.affliction.mastery': '持續傷害最多提高{dotDmgPct%}。',
  'entities.specs.warlock.demonology.description': '亡者的主人，軍隊用靈魂來付帳。',
  'entities.specs.warlock.demonology.mastery':
    '僕從的傷害最多提高{petDmgPct%}，並替你承受最多{petDmgSharePct%}的傷害。',
  'entities.specs.warlock.destruction.description': '焚燒世界的人，積攢毀滅，射出終結戰鬥的一箭。',
  'entities.specs.warlock.destruction.mastery': '法術爆擊最多額外造成{critDmgSpellPct%}的傷害。',
  'entities.talents.wlk_r5_bane.description': '每施放兩次詛咒或獻祭之火，你的下一次幽暮箭為瞬發。',
  'entities.talents.wlk_r5_improved_corruption.description':
    '以血償價使你的移動速度提高{warlockBlacktideSpeedPct%}，持續4秒，每12秒一次。',
  'entities.talents.wlk_r8_voidfeast.description': '深淵封口提早{cooldownFlat}秒就緒，並使目標沉默{duration}秒。',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    '蔓延腐敗、折磨咒和獻祭之火各使目標減速10%，最多30%；再下一個會使其定身2秒。',
  'entities.talents.wlk_r11_improved_life_tap.description':
    '以血償價多給{dmgPct%}的法力，靈魂之井為每名隊友提供相當於{warlockSoulwellWardPct%}生命的護盾。',
  'entities.talents.wlk_r11_demon_armor.description':
    '惡魔皮膚還會使你受到的魔法傷害降低{warlockFiendhideMagicDrPct%}。',
  'entities.talents.wlk_r14_amplify_curse.description': '以血償價使你的施法速度提高{value~}，持續{duration}秒。',
  'entities.talents.wlk_r14_ruin.description': '站定1秒後，法術傷害提高{warlockAshenFocus%}，受到傷害也不再拖慢施法。',
  'entities.talents.wlk_r14_shadow_mastery.description':
    '敵人若在你的詛咒結束前死去，就會償還詛咒：接下來的一兩個詛咒無消耗。',
  'entities.talents.wlk_r17_death_coil.description': '汲取生命多吸{dmgPct%}，汲取時還能走動。',
  'entities.talents.wlk_r17_improved_fear.description': '6秒內再次施放同一種箭，它會以50%的效果再次命中，每20秒一次。',
  'entities.talents.wlk_r17_demonic_resilience.description': '被打斷時施法不會中止，每20秒一次。',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    '每第三次施放詛咒或獻祭之火會掀起風暴：施法速度提高{value~}，持續{duration}秒。',
  'entities.talents.wlk_r20_curse_mastery.description': '你的箭類法術對受你詛咒的敵人傷害提高{dmgPctVsDotted%}。',
  'entities.specs.druid.balance.description': '月亮的孩子，播下月潮，收穫光芒。',
  'entities.specs.druid.balance.mastery': '施法速度最多提高{spellHastePct%}，法術傷害最多提高{spellDmgPct%}。',
  'entities.specs.druid.feral.description': '獸中之獸：化熊為牆，化貓為刀。',
  'entities.specs.druid.feral.mastery': '生命最多提高{maxHpPct%}，爪擊傷害最多提高{meleeDmgPct%}。',
  'entities.specs.druid.restoration.description': '照料生者的園丁，早早種下治療，需要時收穫。',
  'entities.specs.druid.restoration.mastery': '持續治療最多提高{hotHealPct%}。',
  'entities.talents.dru_r5_wildshift.description': '變形會解除你的定身和減速。',
  'entities.talents.dru_r5_loping_stride.description': '變形使你的移動速度提高40%，持續3秒，每15秒一次。',
  'entities.talents.dru_r5_skylark.description': '你可以移動施放荊棘箭，但消耗提高{costPct%}。',
  'entities.talents.dru_r8_oakhide_reflex.description':
    '單次失去{hpFrac%}的生命時，你的下一次翠綠療癒、野性綻放或攫握之根為瞬發，每{icd}秒一次。',
  'entities.talents.dru_r8_bear_blood_mending.description': '變成熊會為你恢復{amountPctMaxHp%}的生命，每{icd}秒一次。',
  'entities.talents.dru_r11_gripping_ambush.description': '攫握之根變為瞬發，但有{cooldownFlat}秒冷卻。',
  'entities.talents.dru_r11_concussive_economy.description': '重毆無消耗，並提早{cooldownFlat}秒就緒。',
  'entities.talents.dru_r11_briar_ambush.description': '對定身的敵人，爆擊機率提高{critVsRooted%}。',
  'entities.talents.dru_r14_highmoon_tithe.description':
    '月鞭和日槍返還你6%的法力；沒有月潮時，荊棘箭或月光灼燒每施展三次返還{amount}點。',
  'entities.talents.dru_r14_blooddrunk.description': '以熊或貓的形態每攻擊四次，恢復{amountPctMaxHp%}的生命。',
  'entities.talents.dru_r14_seedspread.description':
    '自然結束的回春會在最後再恢復{amountPctMaxHp%}的生命，繁花過盛會為它治療的每個人種下回春。',
  'entities.talents.dru_r20_natures_fury.description':
    '月翼形態使全隊法術爆擊機率提高{moonwingPartyCritPct%}；野獸形態更快累積古血；繁花過盛會累積蒼翠。',
  'entities.talents.dru_r20_wild_apex.description': '變為熊、貓或月翼時，造成的傷害提高{value%}，持續{duration}秒。',
  'entities.talents.dru_r20_quickening.description': '荊棘箭、星落之槍、翠綠療癒或野性綻放每施展三次，下一次為瞬發。',
};
