import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Dồn cả sức nặng vào cú đánh kế tiếp: gây {weaponDamage} cộng $d và thêm đe dọa.',
  'entities.abilities.battle_shout.description': 'Tiếng thét cho cả nhóm thêm {value}% sức tấn công trong 30 phút.',
  'entities.abilities.battle_stance.description': 'Thế đứng cân bằng, giúp bạn sinh thêm 10% nộ.',
  'entities.abilities.overpower.description': 'Đòn không thể né, gây {weaponDamage} cộng $d.',
  'entities.abilities.overpower.specNote_arms':
    'Phế Trảm kế tiếp trong {duration} giây mạnh hơn {value%}. Cộng dồn hai lần.',
  'entities.abilities.charge.description': 'Lao tới kẻ địch, làm choáng {duration} giây và nhận 9 nộ.',
  'entities.abilities.hamstring.description':
    'Nhát chém thấp gây {weaponDamage} cộng $d, làm chậm mục tiêu {mult~} trong {duration} giây.',
  'entities.abilities.taunt.description': 'Buộc mục tiêu tấn công bạn.',
  'entities.abilities.slam.description': 'Cú bổ nặng tay gây {weaponDamage} cộng $d.',
  'entities.abilities.measured_fury.description': 'Kỹ năng của bạn tốn ít hơn 10% nộ.',
  'entities.abilities.seasoned_soldier.description':
    'Đòn đánh thường bằng vũ khí hai tay mạnh hơn 15%, chưa tính phần sức tấn công cộng vào.',
  'entities.abilities.sudden_death.description':
    'Đòn đánh có 10% cơ hội khiến Chôn Sớm không tiêu hao và bỏ giới hạn máu trong 10 giây.',
  'entities.abilities.mortal_strike.description':
    'Đòn tàn nhẫn gây {weaponDamage} cộng $d. Mục tiêu nhận ít hơn {value%} hồi máu trong {duration} giây.',
  'entities.abilities.enrage_passive.description': 'Khi cuồng nộ, bạn gây thêm 7% sát thương và đánh nhanh hơn 25%.',
  'entities.abilities.diabolical_twinstrike.description': 'Song Kích có 20% cơ hội không mất lượt.',
  'entities.abilities.cleaving_blows.description': 'Mùa Gặt Đỏ trả lại một lượt Song Kích.',
  'entities.abilities.berserker_stance.description':
    'Thế đứng liều lĩnh: đòn chí mạng xuất hiện thêm 3% và mạnh hơn 3%.',
  'entities.abilities.bloodthirst.description':
    'Đòn khát máu gây {weaponDamage} cộng $d. Hồi {pct%} máu, cho {amount} nộ và có {chance%} cơ hội khiến bạn cuồng nộ.',
  'entities.abilities.thunder_clap.description':
    'Rung chuyển mặt đất: gây $d sát thương cho kẻ địch trong {radius} m, đòn đánh của chúng lâu hơn {mult~} trong {duration} giây.',
  'entities.abilities.sunder_armor.description':
    'Xẻ mất $d% giáp của mục tiêu trong 30 giây và gây rất nhiều đe dọa. Cộng dồn {maxStacks} lần.',
  'entities.abilities.shield_slam.description': 'Dộng khiên gây $d sát thương và cho {amount} nộ.',
  'entities.abilities.defensive_stance.description':
    'Thế đứng phòng thủ: gây thêm 30% đe dọa, sát thương gây ra và phải chịu đều giảm {value~}.',
  'entities.abilities.bloodrage.description': 'Trả {pct%} máu để lấy {amount} nộ.',
  'entities.abilities.stormthrow.description': 'Ném vũ khí gây $d sát thương.',
  'entities.abilities.raging_gale.description': 'Đánh hai lần, mỗi lần {weaponDamage} cộng $d, và cho {amount} nộ.',
  'entities.abilities.revenge.description':
    'Đánh trả kẻ địch trước mặt trong {radius} m, gây $d. Né, gạt hoặc chặn có thể khiến đòn này miễn phí.',
  'entities.abilities.raised_guard.description': 'Chịu ít hơn {value%} sát thương vật lý trong {duration} giây.',
  'entities.abilities.pummel.description': 'Ngắt phép của mục tiêu và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.deep_wounds.description': 'Đòn chí mạng gây chảy máu bằng 20% sát thương của nó trong 6 giây.',
  'entities.abilities.whirlwind.description': 'Đánh mọi kẻ địch trong {radius} m, gây $d.',
  'entities.abilities.red_harvest.description':
    'Ba đòn hung bạo, mỗi đòn {weaponDamage} cộng $d, khiến bạn cuồng nộ {duration} giây.',
  'entities.abilities.furious_mending.description': 'Hồi {pct%} máu trong {duration} giây.',
  'entities.abilities.last_stand.description': 'Máu của bạn tăng {value}% trong {duration} giây.',
  'entities.abilities.berserker_rage.description': 'Thoát khỏi hoảng sợ, choáng và cuồng nộ trong {duration} giây.',
  'entities.abilities.execute.description': 'Kết liễu kẻ địch bị thương, gây $d sát thương.',
  'entities.abilities.execute.specNote_fury': 'Cho bạn {amount} nộ.',
  'entities.abilities.breachmaker.description':
    'Phá thế thủ của mục tiêu, gây {weaponDamage} cộng $d. Nó chịu thêm {value%} sát thương từ bạn trong {duration} giây.',
  'entities.abilities.demoralizing_shout.description':
    'Kẻ địch trong {radius} m gây ít hơn {pct%} sát thương trong {duration} giây.',
  'entities.abilities.defiant_bellow.description': 'Mọi kẻ địch trong {radius} m quay sang tấn công bạn.',
  'entities.abilities.heroic_leap.description': 'Nhảy tới một điểm và giáng $d sát thương lên kẻ địch ở đó.',
  'entities.abilities.razor_howl.description':
    'Tiếng hú cứa $d sát thương vào kẻ địch trong {radius} m và làm chậm chúng.',
  'entities.abilities.cleave.description': 'Chém kẻ địch trước mặt trong {radius} m, gây $d.',
  'entities.abilities.iron_resolve.description':
    'Dùng 20 đến 40 nộ dựng khiên trong {duration} giây, mỗi điểm hấp thụ {mult} sát thương.',
  'entities.abilities.faultline.description': 'Xé nứt mặt đất trước mặt: $d sát thương và choáng {stunSec} giây.',
  'entities.abilities.intimidating_shout.description': 'Kẻ địch trong {radius} m bỏ chạy {duration} giây.',
  'entities.abilities.emboldening_roar.description':
    '{charges} đòn kế tiếp của bạn trong {duration} giây đều chí mạng, và đòn kế tiếp của mỗi đồng minh trong {radius} m cũng vậy.',
  'entities.abilities.shield_wall.description': 'Chịu ít hơn {value%} sát thương trong {duration} giây.',
  'entities.abilities.reckless_vow.description':
    'Trong {duration} giây, gây thêm {value%} và chịu thêm {value:2%} sát thương.',
  'entities.abilities.red_banner.description':
    'Cắm cờ: đồng minh trong {radius} m gây thêm {allyBuffPct%} sát thương trong {duration} giây.',
  'entities.abilities.sweeping_strikes.description': 'Trong {duration} giây, đòn của bạn trúng thêm một kẻ địch.',
  'entities.abilities.rallying_cry.description': 'Máu của cả nhóm tăng {pct%} trong {duration} giây.',
  'entities.abilities.intervene.description': 'Lao tới đồng minh và che cho họ $d sát thương trong {duration} giây.',
  'entities.abilities.die_by_sword.description':
    'Trong {duration} giây, chịu ít hơn {value%} sát thương và né thêm {value:2%}.',
  'entities.abilities.victory_rush.description': 'Sau khi hạ địch: một đòn {weaponDamage} cộng $d, hồi {pct%} máu.',
  'entities.abilities.piercing_howl.description': 'Làm chậm kẻ địch trong {radius} m {mult~} trong {duration} giây.',
  'entities.abilities.storm_bolt.description': 'Phóng vũ khí: $d sát thương và choáng {duration} giây.',
  'entities.abilities.recklessness.description':
    'Trong {duration} giây, nhận thêm {value%} nộ và {value:2%} tỉ lệ chí mạng.',
  'entities.abilities.avatar.description':
    'Thoát mọi trói buộc, trừ của trùm, và gây thêm {value%} sát thương trong {duration} giây.',
  'entities.abilities.bladestorm.description':
    'Đánh mọi kẻ địch trong {radius} m, gây $d mỗi giây trong {duration} giây.',
  'entities.abilities.sanguine_aura.description':
    'Bạn và đồng minh cận chiến thêm {attackSpeedMult~} tốc độ đánh và sát thương trong {duration} giây.',
  'entities.abilities.seal_of_righteousness.description': 'Không còn được dạy.',
  'entities.abilities.devotion_aura.description': 'Không còn được dạy.',
  'entities.abilities.blessing_of_might.description': 'Không còn được dạy.',
  'entities.abilities.crusader_strike.description': 'Không còn được dạy.',
  'entities.abilities.exorcism.description': 'Không còn được dạy.',
  'entities.abilities.rebuke.description': 'Không còn được dạy.',
  'entities.abilities.holy_taunt.description': 'Không còn được dạy.',
  'entities.abilities.holy_shock.description': 'Không còn được dạy.',
  'entities.abilities.flash_of_light.description': 'Không còn được dạy.',
  'entities.abilities.sacred_bulwark.description': 'Không còn được dạy.',
  'entities.abilities.holy_light.description': 'Hồi $d máu cho đồng minh.',
  'entities.abilities.divine_ascension.description':
    'Dùng 20 Sùng đạo để thăng thiên tối đa 45 giây. Mỗi kỹ năng được đánh dấu dùng một lượt Thăng Thiên để có thêm hiệu ứng.',
  'entities.abilities.divine_ascension.specNote_none':
    'Cho đến khi bạn chọn chuyên môn, các đòn vũ khí tích Sùng đạo và dùng các lượt ấy để gây thêm sát thương Thánh.',
  'entities.abilities.hammer_of_justice.description': 'Làm choáng mục tiêu {duration} giây.',
  'entities.abilities.hammer_of_grace.description':
    'Ném búa ánh sáng gây $d sát thương Thánh. Hồi {restoreMana} mana và hồi máu cho bạn bằng {selfHealDamageFrac%} sát thương.',
  'entities.abilities.devotion_ward.description':
    'Cả nhóm chịu ít hơn {value%} sát thương, đến khi bạn chết hoặc chọn hào quang khác.',
  'entities.abilities.solar_step.description': 'Thoát mọi làm chậm và chạy nhanh hơn {value~} trong {duration} giây.',
  'entities.abilities.dawn_devotion.description': 'Cả nhóm thêm $b sức tấn công trong 30 phút.',
  'entities.abilities.sacred_form.description':
    'Hồi máu thêm {value%}, chí mạng thêm {value2%}, gây ít hơn {value3%} đe dọa. Dùng lại để kết thúc.',
  'entities.abilities.vowkeeper_strike.description': 'Đòn đã thề, gây {weaponDamage} cộng $d. Cho 1 Sùng đạo.',
  'entities.abilities.righteous_fury.description': 'Bạn gây thêm 30% đe dọa.',
  'entities.abilities.consecration.description':
    'Thánh hóa mặt đất trong {radius} m suốt {duration} giây, thiêu kẻ địch đứng trên đó $d sát thương Thánh mỗi giây. Lần trúng đầu cho 1 Sùng đạo.',
  'entities.abilities.recall_the_fallen.description':
    'Gọi một người ngã xuống trong nhóm sống lại với {hpFrac%} máu và mana.',
  'entities.abilities.divine_protection.description': 'Dựng khiên bằng {pct%} máu của bạn trong {duration} giây.',
  'entities.abilities.sacred_challenge.description': 'Buộc mục tiêu tấn công bạn.',
  'entities.abilities.retribution_aura.description':
    'Ai đánh cận chiến vào người trong nhóm sẽ chịu $b sát thương Thánh, và đòn đánh của cả nhóm cũng gây thêm chừng ấy. Kéo dài đến khi bạn chết hoặc chọn hào quang khác.',
  'entities.abilities.bastion_rite.description':
    'Trong {duration} giây, chịu ít hơn {value%} sát thương và thêm {value%} giáp.',
  'entities.abilities.grace_devotion.description':
    'Cả nhóm hồi $b mana mỗi 5 giây và niệm phép tốn ít hơn {value2%}, trong 30 phút.',
  'entities.abilities.lay_on_hands.description': 'Hồi máu cho đồng minh bằng $d% máu tối đa của bạn.',
  'entities.abilities.mercy_lance.description':
    'Hồi $d máu cho đồng minh, hoặc đâm kẻ địch {secondAmount} sát thương Thánh.',
  'entities.abilities.final_edict.description': 'Bản tuyên án bằng thép: {weaponDamage} cộng $d. Cho 1 Sùng đạo.',
  'entities.abilities.solar_invocation.description':
    'Gọi mặt trời xuống: hồi $d máu cho đồng minh, hoặc thiêu kẻ địch {secondAmount} sát thương Thánh.',
  'entities.abilities.faithforged_guard.description':
    'Trong {duration} giây, đòn kế tiếp nhắm vào bạn bị chặn tối đa $b sát thương và trả lại thành sát thương Thánh.',
  'entities.abilities.radiant_devotion.description': 'Cả nhóm thêm $b sức mạnh phép trong 30 phút.',
  'entities.abilities.life_covenant.description':
    'Trong {duration} giây, đòn chí tử kế tiếp chỉ khiến đồng minh còn {value%} máu.',
  'entities.abilities.sunward_disc.description':
    'Phóng khiên gây $d sát thương Thánh, rồi nảy sang {jumps} kẻ địch nữa, mỗi kẻ {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Ngắt phép của mục tiêu và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.bastion_sweep.description':
    'Quét khiên qua kẻ địch trước mặt trong {radius} m, gây $d sát thương Thánh.',
  'entities.abilities.guardian_covenant.description':
    'Bạn và một đồng minh chịu ít hơn {value%} sát thương trong {duration} giây.',
  'entities.abilities.dawnfall.description': 'Ánh sáng giáng xuống kẻ địch trong {radius} m, gây $d. Cho 1 Sùng đạo.',
  'entities.abilities.dawns_embrace.description': 'Lời cầu nguyện lớn, hồi $d máu cho đồng minh.',
  'entities.abilities.holy_shield.description':
    'Trong {duration} giây, bạn chặn thêm {value%}, có khiên bằng $d% máu che chở. Kẻ địch ở gần quay sang bạn.',
  'entities.abilities.valkyrs_calling.description':
    'Bay tới kẻ địch, không gì chạm được vào bạn, rồi giáng $d sát thương Thánh lên kẻ địch trong {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Nhận {amount} Sùng đạo; sát thương và hồi máu tăng {value%} trong {duration} giây.',
  'entities.abilities.radiant_chorus.description': 'Hồi $d máu cho cả nhóm trong {radius} m.',
  'entities.abilities.oath_chain.description':
    'Lôi kẻ địch về phía bạn và làm chậm nó {slowMult~} trong {slowDuration} giây.',
  'entities.abilities.hammer_of_wrath.description':
    'Ném búa vào kẻ địch bị thương, gây $d sát thương Thánh. Trong lúc Thăng Thiên hoặc Cơn Giận Báo Thù, kẻ địch nào cũng được.',
  'entities.abilities.beacon_of_light.description':
    'Đánh dấu một đồng minh. Một phần hồi máu bạn dành cho người khác cũng đến với họ.',
  'entities.abilities.sun_gods_verdict.description':
    'Đánh dấu kẻ địch {duration} giây. Sắc Lệnh Cuối hoặc Bình Minh Giáng thứ ba trúng nó sẽ tuyên án: Sắc Lệnh Cuối gây {singleTargetMin} đến {singleTargetMax} sát thương; Bình Minh Giáng gây {areaMin} đến {areaMax} trong {areaRadius} m và choáng {stunDuration} giây.',
  'entities.abilities.aegis_first_dawn.description':
    'Giữ một vòm {radius} m trong {duration} giây. Đồng minh bên trong chịu ít hơn {damageReduction%} sát thương và hồi {tickMin} đến {tickMax} máu mỗi giây. Giữ đến cùng, vòm hồi thêm $d và giúp họ nhanh hơn {speedMult~} trong {speedDuration} giây.',
  'entities.abilities.veilbound_march.description':
    'Trong {duration} giây bạn hóa hư ảnh: nhanh hơn {speedMult~}, thêm {armorPct}% giáp, không gì giữ nổi. Kẻ địch bị bạn đi xuyên qua sẽ bị đánh dấu, bốc cháy và chịu một vụ nổ khi cuộc hành quân kết thúc.',
  'entities.abilities.aura_mastery.description': 'Trong {duration} giây, các hào quang Sùng đạo của bạn mạnh gấp đôi.',
  'entities.abilities.mend_pet.description': 'Không còn được dạy.',
  'entities.abilities.wyvern_sting.description': 'Không còn được dạy.',
  'entities.abilities.raptor_strike.description':
    'Nhát chém nhanh gây {weaponDamage} cộng $d, trúng thì hồi 15 tập trung.',
  'entities.abilities.raptor_strike.specNote_survival': 'Đồng thời tích Đà Săn.',
  'entities.abilities.trueshot_aura.description': 'Cả nhóm thêm $b sức tấn công trong 30 phút.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Mượn mắt tinh của diều hâu: thêm $b sức tấn công. Mỗi lúc chỉ một Lốt.',
  'entities.abilities.serpent_sting.description': 'Ngạnh tẩm độc gây $o sát thương trong {duration} giây.',
  'entities.abilities.trailbreak.description': 'Nhảy lùi {distance} m.',
  'entities.abilities.arcane_shot.description': 'Phát bắn gây $d sát thương Bí thuật.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Mượn sự lanh lẹ của chồn: bạn né thêm {value%}. Mỗi lúc chỉ một Lốt.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Mượn sải chân của tuấn mã: bạn chạy nhanh hơn {value~}. Mỗi lúc chỉ một Lốt.',
  'entities.abilities.pack_command.description':
    'Thú của bạn đánh mục tiêu, gây $d sát thương. Trúng thì hồi {focus} tập trung và tích Hung Tính Bầy, mỗi tầng giúp thú đánh mạnh hơn 10%; đủ 3, kỹ năng này thành Thả Thú Dữ.',
  'entities.abilities.measured_shot.description': 'Phát bắn điềm tĩnh gây $d, cho {amount} tập trung.',
  'entities.abilities.hunting_momentum.description':
    'Đòn Moi Ruột tích Đà Săn trong 8 giây, tối đa 3. Đủ 3, đòn vũ khí kế tiếp mạnh hơn.',
  'entities.abilities.fieldcraft_reentry.description':
    'Sau Mở Đường, đòn kế tiếp trong 12 giây tiêu hao Đà Săn để gây thêm sát thương.',
  'entities.abilities.bloodhook.description': 'Móc kẻ địch rồi lao vào. Nó chảy máu $d trong {bleedDuration} giây.',
  'entities.abilities.wildheart.description': 'Hồi {pct%} máu trong {duration} giây.',
  'entities.abilities.concussive_shot.description': 'Làm chậm mục tiêu {mult~} trong {duration} giây.',
  'entities.abilities.shellskin.description':
    'Chịu ít hơn {value%} sát thương trong {duration} giây. Bạn không thể tấn công.',
  'entities.abilities.counter_shot.description': 'Ngắt phép của mục tiêu và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.tame_beast.description':
    'Lấy lòng một con thú không phải tinh anh, cấp bằng hoặc thấp hơn bạn. Mỗi lúc chỉ một bạn đồng hành.',
  'entities.abilities.dismiss_pet.description': 'Thả bạn đồng hành về với tự nhiên.',
  'entities.abilities.revive_pet.description':
    'Hồi $o máu cho bạn đồng hành trong {duration} giây, hoặc gọi nó sống lại với 35% máu.',
  'entities.abilities.wing_clip.description':
    'Nhát chém gây {weaponDamage} cộng $d, làm chậm mục tiêu {mult~} trong {duration} giây.',
  'entities.abilities.bestial_wrath.description':
    'Trong {duration} giây, thú của bạn gây thêm {value%} sát thương, còn bạn thêm {value:2%}. Thả Thú Dữ trong lúc đó mạnh hơn 50%.',
  'entities.abilities.cold_focus.description':
    'Nhận {amount} tập trung. 3 phát bắn kế tiếp chỉ tốn một nửa và mạnh hơn 20%.',
  'entities.abilities.mongoose_bite.description': 'Xé toạc vết thương, gây {weaponDamage} cộng $d.',
  'entities.abilities.volley.description':
    'Mưa tên trút xuống một điểm trong {duration} giây, gây $d sát thương hai lần mỗi giây cho kẻ địch trong {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Đặt bẫy dưới chân mục tiêu, hoặc dưới chân bạn. Bẫy trói chân kẻ địch đầu tiên {rootDuration} giây và làm chậm mọi kẻ địch trong {radius} m {slowMult~} trong {slowDuration} giây.',
  'entities.abilities.aimed_shot.description': 'Giương cung thật lâu, bắn một phát chết người: $d sát thương.',
  'entities.abilities.shrapnel_charge.description':
    'Nổ trên mục tiêu, gây $d sát thương. Kẻ địch trong {radius} m chịu {splashMin} đến {splashMax} và chảy máu {spreadTotal} trong {spreadDuration} giây.',
  'entities.abilities.rapid_fire.description':
    'Bắn {ticks} mũi tên trong {duration} giây, mỗi mũi $d sát thương. Có thể vừa đi vừa bắn.',
  'entities.abilities.stampede.description':
    '{beasts} con thú hoang nhập cuộc săn trong {duration} giây, mỗi con gây $d mỗi {attackInterval} giây. Khi chúng đi rồi, mỗi Lệnh Bầy có thể gọi chúng về sớm.',
  'entities.abilities.bloodtrail_assault.description':
    'Trong {duration} giây, móc của bạn lan sang kẻ khác và thú của bạn góp vào từng cú đớp.',
  'entities.abilities.unleash_beast.description':
    'Dùng hết Hung Tính Bầy: thú của bạn gây $d, quật kẻ địch trong {radius} m {secondAmount} (thêm {secondaryClapMult~} với kẻ không phải mục tiêu) rồi điên cuồng {frenzyDuration} giây: mạnh hơn 25%, nhanh hơn 35%, và Phát Bắn Hiểm trúng thêm 2 kẻ địch cạnh mục tiêu.',
  'entities.abilities.startle_shot.description':
    'Khiến mục tiêu đứng khựng {duration} giây. Sát thương sẽ kết thúc hiệu ứng.',
  'entities.abilities.deterrence.description': 'Né thêm {value%} trong {duration} giây.',
  'entities.abilities.multi_shot.description':
    'Chùm tên tỏa ra, gây $d sát thương cho kẻ địch trong {radius} m quanh một điểm.',
  'entities.abilities.frost_trap.description':
    'Đặt bẫy dưới chân, đóng băng kẻ địch đầu tiên chạm vào {duration} giây.',
  'entities.abilities.aspect_of_the_wild.description':
    'Đồng minh trong {radius} m thêm {amount} sức tấn công và đánh nhanh hơn {mult~} trong 5 phút.',
  'entities.abilities.pack_rally.description':
    'Khoác Lốt Tuấn Mã và hiệu triệu đồng minh trong {radius} m: trong {duration:2} giây, họ chạy nhanh hơn {value~}, đánh và niệm nhanh hơn 10%.',
  'entities.abilities.sinister_strike.description': 'Nhát chém nhanh gây {weaponDamage} cộng $d. Cho 1 điểm liên hoàn.',
  'entities.abilities.sinister_strike.specNote_combat': 'Trong lúc Lằn Đỏ, chiêu này thành Cú Đấm Trời Giáng.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Thêm một tầng Nghi Lễ Độc.',
  'entities.abilities.eviscerate.description': 'Đòn kết liễu gây $d.',
  'entities.abilities.eviscerate.specNote_combat':
    'Với từ 4 điểm liên hoàn, mở Lằn Đỏ trong 8 giây; suốt lúc đó chiêu này thành Tắt Đèn.',
  'entities.abilities.eviscerate.specNote_assassination': 'Khi đủ 6 tầng Nghi Lễ Độc, chiêu này thành Độc Xé.',
  'entities.abilities.garrote.description':
    'Siết dây quanh cổ: $d sát thương, thêm $o trong {duration} giây. Cho 1 điểm liên hoàn.',
  'entities.abilities.garrote.specNote_subtlety': 'Khi ẩn thân, tích Chạng Vạng.',
  'entities.abilities.stealth.description':
    'Tan vào bóng tối, đi chậm hơn {value~}. Tấn công hoặc chịu sát thương sẽ lộ diện. Dùng lại để bước ra.',
  'entities.abilities.stealth.specNote_subtlety':
    'Đòn đánh khi ẩn thân tích Chạng Vạng; đủ 3, đòn kế tiếp miễn phí và không cần ẩn thân.',
  'entities.abilities.backstab.description': 'Đâm từ sau lưng, gây {weaponDamage} cộng $d. Cho 1 điểm liên hoàn.',
  'entities.abilities.backstab.specNote_assassination': 'Thêm một tầng Nghi Lễ Độc.',
  'entities.abilities.ambush.description':
    'Chồm lên mục tiêu từ sau lưng, gây {weaponDamage} cộng $d. Cho 1 điểm liên hoàn.',
  'entities.abilities.ambush.specNote_subtlety':
    'Khi ẩn thân, tích Chạng Vạng. Đủ 3 Chạng Vạng thì đánh được từ mọi phía.',
  'entities.abilities.gouge.description':
    'Cú chọc gây $d sát thương, khiến mục tiêu đau mù mắt {duration} giây và cho 1 điểm liên hoàn. Sát thương sẽ kết thúc hiệu ứng.',
  'entities.abilities.kick.description': 'Ngắt phép của mục tiêu và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.evasion.description': 'Né thêm {value%} trong {duration} giây.',
  'entities.abilities.kidney_shot.description':
    'Đòn kết liễu làm choáng {base} giây, thêm {perCombo} giây mỗi điểm liên hoàn.',
  'entities.abilities.cheap_shot.description': 'Khi ẩn thân: làm choáng {duration} giây và cho 2 điểm liên hoàn.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Khi ẩn thân, tích Chạng Vạng.',
  'entities.abilities.slice_and_dice.description':
    'Đòn kết liễu: bạn đánh nhanh hơn {mult~} trong {basedur} giây, thêm {perCombo} giây mỗi điểm liên hoàn.',
  'entities.abilities.sprint.description': 'Chạy nhanh hơn {value~} trong {duration} giây.',
  'entities.abilities.sap.description': 'Đập ngất kẻ địch lơ đễnh {duration} giây. Sát thương sẽ đánh thức nó.',
  'entities.abilities.crippling_poison.description':
    'Tẩm độc vũ khí 30 phút: đòn trúng có thể làm chậm 40% trong 8 giây.',
  'entities.abilities.venom_dart.description': 'Phi tiêu tẩm độc gây $d, cho 1 điểm liên hoàn.',
  'entities.abilities.venom_dart.specNote_assassination': 'Thêm một tầng Nghi Lễ Độc.',
  'entities.abilities.expose_armor.description':
    'Đòn kết liễu lột 2% giáp của mục tiêu mỗi điểm liên hoàn, tối đa $d%, trong 30 giây.',
  'entities.abilities.rupture.description':
    'Vết thương kết liễu chảy máu {baseDuration} giây, thêm {perComboDuration} giây mỗi điểm liên hoàn: đủ năm điểm gây $o sát thương.',
  'entities.abilities.instant_poison.description': 'Tẩm độc vũ khí 30 phút, mỗi đòn trúng gây thêm $d sát thương.',
  'entities.abilities.deadly_poison.description':
    'Tẩm vũ khí thứ độc ghê hơn trong 30 phút, mỗi đòn trúng gây thêm $d sát thương.',
  'entities.abilities.vanish.description': 'Biến vào ẩn thân tối đa {duration} giây, kể cả giữa giao tranh.',
  'entities.abilities.adrenaline_rush.description': 'Năng lượng hồi nhanh gấp đôi trong {duration} giây.',
  'entities.abilities.blind.description': 'Làm mù mục tiêu {duration} giây. Sát thương sẽ kết thúc hiệu ứng.',
  'entities.abilities.cold_blood.description': 'Đòn kế tiếp của bạn trong {duration} giây chắc chắn chí mạng.',
  'entities.abilities.blade_flurry.description':
    'Trong {duration} giây, đánh nhanh hơn {value~} và trúng thêm một kẻ địch.',
  'entities.abilities.hemorrhage.description':
    'Nhát cắt gây {weaponDamage} cộng $d, cho 1 điểm liên hoàn. Mục tiêu chảy máu nặng hơn {value%} trong {duration} giây.',
  'entities.abilities.smoke_screen.description':
    'Né thêm {value%} trong {duration} giây; kẻ địch ở gần bị làm chậm {mult~}.',
  'entities.abilities.flurry_of_knives.description': 'Dao bay vào kẻ địch trong {radius} m, gây $d.',
  'entities.abilities.veilstrike.description':
    'Đòn đánh gây {weaponDamage} cộng $d, cho 1 điểm liên hoàn. Bạn gây thêm {value%} sát thương trong {duration} giây.',
  'entities.abilities.ghostly_strike.description':
    'Đòn đánh gây {weaponDamage} cộng $d, cho 1 điểm liên hoàn. Bạn né thêm {value%} trong {duration} giây.',
  'entities.abilities.cloak_of_shadows.description':
    'Rũ sạch phép hại và chịu ít hơn {value%} sát thương trong {duration} giây.',
  'entities.abilities.shadowstep.description': 'Lướt qua bóng tối tới sau lưng kẻ địch.',
  'entities.abilities.body_blow.description':
    'Cú móc nặng gây {weaponDamage} cộng $d. Cho 2 điểm liên hoàn và tích Lằn Đỏ.',
  'entities.abilities.knockout_blow.description':
    'Khép lại Lằn Đỏ bằng đòn kết liễu gây $d, mạnh hơn 25% mỗi Lằn Đỏ đã tích, và hồi {amount} năng lượng.',
  'entities.abilities.thieves_chorus.description':
    'Cả nhóm trong {radius} m đánh và niệm nhanh hơn {mult~} trong {duration} giây. Sau đó họ hụt hơi, một lúc lâu chưa thể bứt phá lần nữa.',
  'entities.abilities.preparation.description': 'Gót Nhẹ, Bước Chân Ma và Bước Khói sẵn sàng ngay lập tức.',
  'entities.abilities.venomrend.description':
    'Dùng Nghi Lễ Độc cho đòn kết liễu gây $d. Mọi vết chảy máu của bạn trên mục tiêu bùng lên ngay, vết thương mới gây $o trong {duration} giây, và bạn hồi {amount} năng lượng.',
  'entities.abilities.smite.description': 'Câu thánh ca bỏng rát gây $d sát thương Thánh.',
  'entities.abilities.lesser_heal.description': 'Hồi $d máu cho đồng minh.',
  'entities.abilities.power_word_fortitude.description': 'Cả nhóm thêm {value}% Thể lực trong 30 phút.',
  'entities.abilities.holy_nova.description':
    'Hồi $d máu cho cả nhóm trong {radius} m và thiêu kẻ địch ở đó {secondAmount} sát thương Thánh.',
  'entities.abilities.shadow_word_pain.description':
    'Khúc bi ca làm mục tiêu mục rữa, gây $o sát thương Bóng tối trong {duration} giây.',
  'entities.abilities.veilstep.description': 'Bước qua màn, tiến {distance} m về trước.',
  'entities.abilities.mind_blast.description': 'Đập nứt tâm trí, gây $d sát thương Bóng tối.',
  'entities.abilities.power_word_shield.description': 'Che cho đồng minh $d sát thương trong {duration} giây.',
  'entities.abilities.renew.description': 'Hồi $o máu cho đồng minh trong {duration} giây.',
  'entities.abilities.psychic_scream.description':
    'Kẻ địch trong {radius} m bỏ chạy {duration} giây. Sát thương có thể kết thúc hiệu ứng.',
  'entities.abilities.scouring_mercy.description':
    'Thiêu kẻ địch $d sát thương Thánh, hoặc hồi {secondAmount} máu cho đồng minh. Đồng minh gắn với Giáo Lý được hồi bằng 30% sát thương.',
  'entities.abilities.prayer_of_healing.description': 'Hồi $d máu cho cả nhóm trong {radius} m.',
  'entities.abilities.seraphic_vigil.description':
    'Canh giữ một đồng minh {duration} giây. Khi một đòn đánh khiến họ còn dưới 35% máu, họ được hồi $b.',
  'entities.abilities.summon_tithefiend.description':
    'Dùng hết Tô U Ám để gọi Quỷ Thu Tô trong 6 đến 15 giây. Mỗi 2 giây nó gây 20 đến 24 sát thương Bóng tối cộng 15% sức mạnh phép của bạn, mỗi tầng thêm lại càng mạnh.',
  'entities.abilities.shadowform.description':
    'Gây thêm {value%} sát thương Bóng tối và chịu ít hơn {value2%} sát thương. Hồi máu sẽ kết thúc dạng này.',
  'entities.abilities.power_infusion.description': 'Một đồng minh niệm phép nhanh hơn {value~} trong {duration} giây.',
  'entities.abilities.heal.description': 'Hồi $d máu cho đồng minh.',
  'entities.abilities.mind_flay.description':
    'Bào mòn tâm trí mục tiêu, gây $d sát thương Bóng tối mỗi giây trong {duration} giây.',
  'entities.abilities.martyrs_aegis.description':
    'Một đồng minh chịu ít hơn {value%} sát thương trong {duration} giây.',
  'entities.abilities.choir_of_deliverance.description':
    'Hát trong {duration} giây, hồi $d máu cho cả nhóm trong {radius} m mỗi 2 giây.',
  'entities.abilities.flash_heal.description': 'Hồi nhanh $d máu cho đồng minh.',
  'entities.abilities.silence.description': 'Khiến mục tiêu câm lặng {duration} giây.',
  'entities.abilities.mind_sear.description':
    'Thiêu tâm trí kẻ địch trong {radius} m quanh một điểm, gây $d sát thương Bóng tối mỗi giây trong {duration} giây.',
  'entities.abilities.inner_focus.description':
    'Phép kế tiếp của bạn trong {duration} giây không tiêu hao và không thể bị ngắt.',
  'entities.abilities.desperate_prayer.description': 'Hồi ngay {pct%} máu cho bạn.',
  'entities.abilities.frostbrand_weapon.description': 'Không còn được dạy.',
  'entities.abilities.lightning_bolt.description': 'Phóng tia hồ quang gây $d sát thương Tự nhiên.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Mỗi lần trúng trữ 1 Sấm.',
  'entities.abilities.healing_wave.description': 'Hồi $d máu cho đồng minh.',
  'entities.abilities.rockbiter_weapon.description':
    'Gắn đá vào vũ khí trong 30 phút, mỗi đòn trúng gây thêm $d sát thương.',
  'entities.abilities.lightning_shield.description':
    '{charges} tia lửa điện bay quanh bạn trong 10 phút. Mỗi tia giáng một kẻ tấn công $b sát thương Tự nhiên.',
  'entities.abilities.earth_shock.description': 'Giật mục tiêu $d sát thương và ngắt phép {lockout} giây.',
  'entities.abilities.thunder_reservoir.description':
    'Tia Hồ Quang và Nhánh Sét Trời tích Sấm, tối đa 5. Địa Chấn Kích và Đánh Thức Đường Nứt giải phóng Sấm. Tia Hồ Quang có 25% cơ hội khiến Nhánh Sét Trời sẵn sàng trong 10 giây: tức thì, chỉ tốn một nửa và tích 3 Sấm.',
  'entities.abilities.flametongue_weapon.description':
    'Vũ khí của bạn rực cháy 30 phút: $d sát thương Lửa mỗi đòn trúng và $b sức mạnh phép.',
  'entities.abilities.elemental_mastery.description':
    'Tia Hồ Quang hoặc Nhánh Sét Trời kế tiếp trong 12 giây là tức thì, và lần bùng Sấm kế tiếp mạnh hơn.',
  'entities.abilities.galeheart_weapon.description':
    'Gắn bão vào vũ khí trong 30 phút: đòn trúng giữ Nhịp Chiến Linh, và gió vang vọng theo.',
  'entities.abilities.warspirit_cadence.description':
    'Mỗi đòn vũ khí thứ ba cho Bão Chú: tia phép hoặc phép hồi máu kế tiếp là tức thì và chỉ tốn một nửa.',
  'entities.abilities.stormstrike.description': 'Đòn vang như sấm gây {weaponDamage} cộng $d.',
  'entities.abilities.lifespring_weapon.description':
    'Gắn suối nguồn vào vũ khí trong 30 phút: một phần hồi máu của bạn tụ trên đồng minh thành Dòng Chữa Lành.',
  'entities.abilities.tidecall.description': 'Con sóng hồi ngay $d máu cho đồng minh.',
  'entities.abilities.flame_shock.description': 'Thiêu mục tiêu $d, thêm $o trong {duration} giây.',
  'entities.abilities.ghost_wolf.description': 'Hóa sói ma, chạy nhanh hơn {value~}. Tấn công sẽ kết thúc dạng này.',
  'entities.abilities.frost_shock.description':
    'Làm mục tiêu lạnh cóng, gây $d và làm chậm {mult~} trong {duration} giây.',
  'entities.abilities.chain_heal.description':
    'Hồi $d máu cho đồng minh, rồi nhảy sang {jumps} người nữa, mỗi lần nhảy hồi bằng {falloff%} lần trước.',
  'entities.abilities.unleash_weapon.description':
    'Thả linh hồn vũ khí. Hỏa Ấn thiêu đốt và tích 2 Sấm, Tâm Bão đánh và tăng tốc cho bạn, Thạch Ước đánh, khiêu khích và che chở bạn, Suối Nguồn làm bùng Dòng Chữa Lành của một đồng minh.',
  'entities.abilities.chain_lightning.description':
    'Sét đánh mục tiêu và {jumps} kẻ địch nữa, mỗi kẻ $d sát thương Tự nhiên.',
  'entities.abilities.stormsurge.description': 'Khi dùng Bão Chú, có 25% cơ hội Đòn Tổ Tiên sẵn sàng ngay.',
  'entities.abilities.earthquake.description':
    'Đất trong {radius} m quanh một điểm trồi sụt {duration} giây, gây $d sát thương Tự nhiên mỗi {interval} giây. Đủ 5 Sấm, phép dùng hết để mạnh gấp đôi.',
  'entities.abilities.bloodlust.description':
    'Cả nhóm trong {radius} m đánh và niệm nhanh hơn {mult~} trong {duration} giây. Trong 10 phút, họ không thể hưng phấn thế này lần nữa.',
  'entities.abilities.elemental_trance.description':
    'Trong {duration} giây, bạn chịu ít hơn {value%} sát thương, và 20% sát thương bạn gây ra trở lại thành mana.',
  'entities.abilities.ancestor_return.description':
    'Gọi mọi người ngã xuống trong nhóm trong vòng 40 m sống lại với {hpFrac%} máu và mana.',
  'entities.abilities.stoneward.description':
    'Bảo vệ một đồng minh 60 giây. 6 đòn kế tiếp, mỗi đòn hồi cho họ 5% máu, cách nhau ít nhất 3 giây.',
  'entities.abilities.earthbind.description':
    'Trói chân kẻ địch trong {radius} m quanh một điểm {duration} giây, rồi làm chậm 40% trong 6 giây.',
  'entities.abilities.healing_stream.description': 'Dòng suối hồi $o máu cho đồng minh trong {duration} giây.',
  'entities.abilities.primal_exaltation.description':
    'Trong 12 giây, các linh hồn đáp lời bạn sốt sắng hơn hẳn: Sấm, Nhịp và Dòng Chữa Lành đều tích nhanh hơn.',
  'entities.abilities.fireball.description': 'Phóng cầu tàn lửa gây $d sát thương Lửa, thêm $o trong {duration} giây.',
  'entities.abilities.frost_armor.description': 'Khoác sương muối lên người, thêm $b giáp trong 30 phút.',
  'entities.abilities.arcane_intellect.description': 'Cả nhóm thêm {value}% Trí tuệ trong 30 phút.',
  'entities.abilities.frostbolt.description':
    'Ngọn thương sương giá gây $d sát thương Băng và làm chậm mục tiêu {mult~} trong {duration} giây.',
  'entities.abilities.conjure_water.description': 'Kết 2 chai nước từ không khí. Bậc càng cao, nước càng ngon.',
  'entities.abilities.conjure_food.description': 'Kết 2 ổ bánh mì từ không khí. Bậc càng cao, bánh càng ngon.',
  'entities.abilities.frost_nova.description':
    'Băng nổ tung từ người bạn: kẻ địch trong {radius} m chịu $d sát thương Băng và bị trói chân {duration} giây. Sát thương có thể giải thoát chúng.',
  'entities.abilities.arcane_missiles.description':
    'Bắn một phi tiêu mỗi giây trong {duration} giây, mỗi mũi $d sát thương Bí thuật. Dùng hết Tích Tụ Bí Thuật để mạnh hơn.',
  'entities.abilities.temporal_barrier.description': 'Che cho đồng minh $d sát thương trong {duration} giây.',
  'entities.abilities.arcane_surge.description':
    'Gây $d sát thương Bí thuật và để lại một Tích Tụ Bí Thuật, tối đa 4. Mỗi tầng khiến Dĩ Thái Trào Dâng kế tiếp mạnh hơn, nhanh hơn và tốn hơn hẳn.',
  'entities.abilities.temporal_mend.description': 'Quay ngược vết thương: hồi $d máu cho đồng minh.',
  'entities.abilities.fire_blast.description':
    'Tàn lửa rơi ngay xuống mục tiêu, gây $d sát thương Lửa. Dùng được cả khi đang niệm.',
  'entities.abilities.pyroblast.description':
    'Ngọn thương lửa lớn gây $d sát thương Lửa, thêm $o trong {duration} giây.',
  'entities.abilities.hot_streak.description':
    'Hai phép lửa chí mạng liên tiếp khiến Hỏa Thương hoặc Cột Lửa kế tiếp tức thì và không tiêu hao.',
  'entities.abilities.blazing_barrier.description':
    'Hấp thụ $d sát thương trong {duration} giây và thiêu kẻ tấn công $b.',
  'entities.abilities.ice_lance.description': 'Mảnh băng gây $d. Gấp ba lên mục tiêu đóng băng.',
  'entities.abilities.fingers_of_frost.description':
    'Thương Sương Giá có 15% cơ hội khiến Băng Thương kế tiếp coi mục tiêu như đóng băng. Giữ được 2.',
  'entities.abilities.brain_freeze.description':
    'Thương Sương Giá có 20% cơ hội khiến Roi Mùa Đông kế tiếp tức thì và không tiêu hao.',
  'entities.abilities.ice_barrier.description': 'Màn sương giá hấp thụ $d sát thương trong {duration} giây.',
  'entities.abilities.blink.description': 'Bước {distance} m về trước và thoát khỏi trói chân.',
  'entities.abilities.polymorph.description':
    'Biến thú hoặc sinh vật dạng người thành cừu trong {duration} giây. Cừu hồi máu nhanh, và sát thương sẽ phá phép.',
  'entities.abilities.arcane_explosion.description': 'Bùng nổ giữa kẻ địch trong {radius} m, gây $d.',
  'entities.abilities.temporal_echo.description':
    'Hồi $d máu cho đồng minh. Trong {duration} giây, một phần sát thương Bí thuật của bạn cũng hồi cho họ.',
  'entities.abilities.collective_reversal.description':
    'Đảo ngược cái chết của mọi người ngã xuống trong nhóm trong vòng 40 m. Họ đứng dậy với {hpFrac%} máu và mana.',
  'entities.abilities.flurry.description':
    'Ba roi băng, mỗi roi $d sát thương Băng. 2 phép kế tiếp coi mục tiêu như đóng băng.',
  'entities.abilities.counterspell.description': 'Ngắt phép của mục tiêu và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.presence_of_mind.description': 'Phép kế tiếp của bạn trong {duration} giây là tức thì.',
  'entities.abilities.summon_water_elemental.description': 'Một Nguyên Tố Nước chiến đấu bên bạn.',
  'entities.abilities.perfect_moment.description':
    'Nhận ngay 4 Tích Tụ Bí Thuật. Trong 10 giây, Phi Tiêu Dĩ Thái không tiêu hao chúng.',
  'entities.abilities.scorch.description':
    'Làm bỏng mục tiêu $d sát thương Lửa và giúp bạn chạy nhanh hơn {value~} trong {duration} giây. Niệm được khi di chuyển.',
  'entities.abilities.combustion.description': 'Phép lửa của bạn chí mạng thêm {value%} trong {duration} giây.',
  'entities.abilities.ignition.description': 'Phép lửa chí mạng thiêu thêm 30% sát thương của nó trong 6 giây.',
  'entities.abilities.cauterize.description':
    'Đòn lẽ ra giết bạn sẽ để bạn lại với 30% máu và thiêu đốt bạn trong 6 giây. Có thể cứu bạn lần nữa sau 5 phút.',
  'entities.abilities.blizzard.description':
    'Băng rơi trong {radius} m quanh một điểm suốt {duration} giây, gây $d sát thương Băng mỗi giây và làm chậm {slowMult~}. Mỗi lần trúng giúp Cầu Băng hồi sớm hơn.',
  'entities.abilities.shatter.description': 'Phép của bạn chí mạng thêm 30% lên mục tiêu đóng băng.',
  'entities.abilities.fireball_form.description':
    'Hóa đốm than hồng trôi lững lờ, nhanh hơn {value~}, không thể tấn công hay niệm phép. Dùng lại để trở về.',
  'entities.abilities.evocation.description': 'Duy trì {duration} giây, hồi {amount} mana mỗi giây.',
  'entities.abilities.temporal_cascade.description':
    'Hồi $d máu cho đồng minh và những người gần nhất trong {radius} m, tổng cộng {maxTargets} người. Trong {duration} giây, một phần sát thương Bí thuật của bạn cũng hồi cho họ.',
  'entities.abilities.flamestrike.description':
    'Cột lửa giáng xuống một điểm, gây $d sát thương Lửa cho kẻ địch trong {radius} m.',
  'entities.abilities.icy_veins.description': 'Niệm phép nhanh hơn {value~} trong {duration} giây.',
  'entities.abilities.cone_of_cold.description':
    'Phả lạnh kẻ địch trước mặt, gây $d sát thương Băng và làm chậm {slowMult~} trong {slowDuration} giây.',
  'entities.abilities.arcane_power.description': 'Sát thương và hồi máu tăng {value%} trong {duration} giây.',
  'entities.abilities.temporal_rewind.description':
    'Đồng minh trong {radius} m lấy lại {fraction%} sát thương đã chịu trong {windowSec} giây qua, tối đa {maxHpFraction%} máu của họ.',
  'entities.abilities.temporal_hourglass.description':
    'Đặt đồng hồ cát chờ $g giây. Kẻ địch đứng lên bị ngưng đọng $e giây ($p giây với người chơi) hoặc đến khi bị thương. Bạn hoặc đồng minh thì nghỉ ngoài thời gian $t giây, hồi $h% máu, chiêu hồi nhanh hơn $s% ($a% với đồng minh).',
  'entities.abilities.dragons_breath.description':
    'Giữ để hít hơi, rồi phun lửa hình nón: từ $d sát thương Lửa và choáng váng {incapacitateDuration} giây, lên đến {secondAmount} và {incapacitateDuration:4} giây. Hít đầy hơi thì luôn chí mạng.',
  'entities.abilities.deep_freeze.description': 'Đóng băng cứng mục tiêu {duration} giây.',
  'entities.abilities.ice_block.description':
    'Băng che bạn khỏi mọi tổn hại trong {duration} giây. Bạn không thể hành động.',
  'entities.abilities.frozen_orb.description':
    'Cầu băng trôi về trước trong {duration} giây, gây $d sát thương Băng mỗi giây trong {radius} m, làm chậm 30% và cho bạn Nhũ Băng.',
  'entities.abilities.temporal_reversal.description':
    'Đảo ngược cái chết của một đồng minh, kể cả giữa giao tranh. Họ đứng dậy với {hpFrac%} máu và mana.',
  'entities.abilities.meteor.description':
    'Sao rơi xuống một điểm: $d sát thương Lửa trong {radius} m, rồi mặt đất cháy {secondAmount} mỗi giây trong {duration} giây.',
  'entities.abilities.glacial_spike.description':
    'Dùng 5 Nhũ Băng cho một gai khổng lồ: $d sát thương Băng, và mục tiêu bị trói chân {duration} giây.',
  'entities.abilities.glacial_front.description':
    'Giữ để gom một luồng băng, rồi thả ra: từ $d đến {secondAmount} sát thương Băng, làm chậm {slowMult~} trong {slowDuration} giây. Gom đầy còn trói chân.',
  'entities.abilities.temporal_acceleration.description':
    'Cả nhóm trong {radius} m đánh và niệm nhanh hơn {mult~} trong {duration} giây. Trong 10 phút, họ không thể được tăng tốc thế này lần nữa.',
  'entities.abilities.ice_floes.description': 'Trong {duration} giây, bạn có thể vừa đi vừa niệm.',
  'entities.abilities.spellsteal.description': 'Lấy một hiệu ứng tốt của kẻ địch về cho bạn.',
  'entities.abilities.mass_barrier.description':
    'Che cho cả nhóm trong {radius} m {amount} sát thương trong {duration} giây.',
  'entities.abilities.greater_invisibility.description': 'Biến khỏi tầm mắt trong {duration} giây.',
  'entities.abilities.rings_of_frost.description':
    'Vòng băng tồn tại {duration:2} giây, trói chân kẻ địch bước qua {duration} giây.',
  'entities.abilities.cold_snap.description': 'Các phép phòng thủ băng của bạn sẵn sàng ngay.',
  'entities.abilities.overload.description':
    'Phép kế tiếp của bạn mạnh hơn {value%}, chưa tính phần sức mạnh phép cộng vào.',
  'entities.abilities.power_echo.description': 'Phép kế tiếp của bạn giáng thêm lần nữa với {value%} sức.',
  'entities.abilities.rune_of_power.description':
    'Một cổ tự tồn tại {duration} giây: đồng minh đứng trên đó gây thêm {allyBuffPct%} sát thương.',
  'entities.abilities.voidfeast.description': 'Không còn được dạy.',
  'entities.abilities.death_coil.description': 'Không còn được dạy.',
  'entities.abilities.summon_succubus.description': 'Không còn được dạy.',
  'entities.abilities.summon_felhunter.description': 'Không còn được dạy.',
  'entities.abilities.summon_felguard.description': 'Không còn được dạy.',
  'entities.abilities.summon_doomguard.description': 'Không còn được dạy.',
  'entities.abilities.shadow_bolt.description': 'Phóng mũi tên bóng tối gây $d sát thương Bóng tối.',
  'entities.abilities.demon_skin.description': 'Làm da bạn cứng lại, thêm $b giáp trong 30 phút.',
  'entities.abilities.summon_imp.description': 'Gọi Tiểu Quỷ Than Hồng ném lửa vào kẻ địch.',
  'entities.abilities.immolate.description': 'Thiêu mục tiêu $d sát thương Lửa, thêm $o trong {duration} giây.',
  'entities.abilities.corruption.description':
    'Làm mục tiêu thối rữa, gây $o sát thương Bóng tối trong {duration} giây.',
  'entities.abilities.life_tap.description': 'Đổi $d máu lấy {mana} mana.',
  'entities.abilities.evil_eye.description': 'Đặt con mắt lên mục tiêu. Việc nó làm nuôi Kết Tội của bạn.',
  'entities.abilities.needle_of_fate.description':
    'Đâm mục tiêu $d sát thương Bóng tối, cho {condemnation} Kết Tội và một Sợi Định Mệnh.',
  'entities.abilities.soul_harvest.description': 'Gặt mục tiêu $d sát thương Bóng tối và một Mảnh Linh Hồn.',
  'entities.abilities.raise_graveguard.description': 'Dựng một Vệ Binh Mộ khiêu khích kẻ địch.',
  'entities.abilities.chaos_bolt.description': 'Mũi tên hủy diệt gây $d sát thương Lửa.',
  'entities.abilities.conflagrate.description': 'Rút ngay một nhịp của Thiêu Đốt. Cho 1 Hủy diệt.',
  'entities.abilities.summon_voidwalker.description': 'Gọi Bóng U Ám cầm chân kẻ địch.',
  'entities.abilities.fear.description':
    'Khiến mục tiêu khiếp sợ {duration} giây. Sát thương có thể kết thúc hiệu ứng.',
  'entities.abilities.soul_lance.description': 'Dùng 2 Mảnh Linh Hồn đâm mục tiêu $d sát thương Bóng tối.',
  'entities.abilities.curse_of_agony.description': 'Giày vò mục tiêu $o sát thương Bóng tối trong {duration} giây.',
  'entities.abilities.sentence.description':
    'Dùng hết Kết Tội cho một phán quyết: $d sát thương Bóng tối ở mức thấp nhất là 20, {secondAmount} ở mức 100. Mỗi Sợi Định Mệnh thêm 10%. Từ 50, bạn hồi máu bằng 20% sát thương; từ 80, kẻ địch trong 8 m chịu 30% sát thương đó.',
  'entities.abilities.raise_skeletal_warrior.description': 'Dựng một Chiến Binh Xương trong {duration} giây.',
  'entities.abilities.drain_life.description':
    'Hút $d sát thương Bóng tối mỗi giây trong {duration} giây và hồi cho bạn {healFrac%} số đó.',
  'entities.abilities.bone_armor.description': 'Che cho bạn $d sát thương trong {duration} giây.',
  'entities.abilities.rain_of_fire.description':
    'Mưa lửa trút trong {radius} m quanh một điểm suốt {duration} giây, gây $d sát thương Lửa mỗi giây.',
  'entities.abilities.spell_lock.description': 'Ngắt phép của kẻ địch và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.cursed_accomplice.description':
    'Trói một đồng minh, hoặc chính bạn, vào tội lỗi của bạn: đòn lên kẻ địch bị đánh dấu nuôi Kết Tội.',
  'entities.abilities.corpse_explosion.description': 'Cho nổ một tay sai: $d sát thương Bóng tối quanh điểm đã chọn.',
  'entities.abilities.searing_pain.description': 'Làm bỏng mục tiêu $d sát thương Lửa và chuốc lấy cơn giận của nó.',
  'entities.abilities.siphon_life.description': 'Hút $o máu trong {duration} giây và trao cho bạn.',
  'entities.abilities.raise_bone_mage.description': 'Dựng một Pháp Sư Xương trong {duration} giây.',
  'entities.abilities.shadowburn.description': 'Thiêu kẻ địch sắp chết $d sát thương. Cho 2 Hủy diệt.',
  'entities.abilities.hex_of_violence.description':
    '{charges} đòn kế tiếp của mục tiêu, mỗi đòn khiến chính nó chịu {damage:1} và cho {condemnation} Kết Tội.',
  'entities.abilities.ossuary_mark.description':
    'Tích một phần tư sát thương bạn và tay sai gây lên mục tiêu trong {duration} giây, tối đa {value2}, rồi nổ tung. Khi sẵn sàng, dùng lại để nổ sớm.',
  'entities.abilities.cinderhide.description':
    'Lửa bọc lấy bạn {duration} giây: chịu ít hơn {value%} sát thương, kẻ đánh cận chiến chịu {value:2} sát thương Lửa.',
  'entities.abilities.umbral_anchor.description':
    'Để lại một mỏ neo trong 2 phút. Dùng lại trong {maxDistance} m để trở về đó.',
  'entities.abilities.cruel_pact.description': 'Trả {hpPct%} máu để lấy {condemnation} Kết Tội.',
  'entities.abilities.reaping_command.description': 'Mọi tay sai của bạn cùng đánh mục tiêu một lúc.',
  'entities.abilities.desolation.description':
    'Mỗi Bùng Cháy thứ hai giúp Hủy Diệt Tiễn hoặc Mưa Lửa kế tiếp nhanh hơn. Cộng dồn hai lần.',
  'entities.abilities.coven.description':
    'Đánh dấu tối đa 3 kẻ địch quanh mục tiêu bằng những con mắt nhỏ hơn trong {duration} giây.',
  'entities.abilities.sacrifice_undead.description': 'Hiến tay sai yếu nhất bạn đã dựng để hồi {healPct%} máu.',
  'entities.abilities.ruinous_brand.description':
    'Đóng dấu một kẻ địch {duration} giây. Nó cũng chịu một phần 3 phép trực tiếp kế tiếp của bạn.',
  'entities.abilities.soulwell.description': 'Dựng một cái giếng cho cả nhóm Đá Linh Hồn trong 3 phút.',
  'entities.abilities.vicarious_suffering.description':
    'Gánh một phần năm vết thương của đồng minh trong {duration} giây và biến chúng thành Kết Tội.',
  'entities.abilities.funeral_harvest.description':
    'Kẻ địch chết dưới đòn của bạn để lại một Mảnh Linh Hồn, tối đa một mảnh mỗi 3 giây.',
  'entities.abilities.litany_of_guilt.description':
    'Trong {duration} giây, mỗi lần Kết Tội tăng gây $d cho 4 kẻ địch gần con mắt.',
  'entities.abilities.raise_gravewing.description': 'Dùng 3 Mảnh Linh Hồn để dựng một Cánh Mộ trong {duration} giây.',
  'entities.abilities.duskfire_claim.description':
    'Đòi quyền trên mục tiêu {duration} giây. Nếu nó chết, bạn nhận 3 Hủy diệt. Nó cháy $o sát thương.',
  'entities.abilities.possess_evil_eye.description':
    'Trong {duration} giây, con mắt nhìn nhanh gấp đôi và Bản Án mạnh hơn 20%, rồi giáng thêm lần nữa với 30% sát thương.',
  'entities.abilities.unholy_command.description':
    'Tay sai của bạn gây thêm {damage%} sát thương và hành động nhanh hơn {haste%} trong {duration} giây.',
  'entities.abilities.summon_infernal.description':
    'Một Người Khổng Lồ Lửa từ trời rơi xuống và chiến đấu {duration} giây.',
  'entities.abilities.hour_of_judgment.description':
    'Cho {gain} Kết Tội và 3 Sợi Định Mệnh. Bản Án kế tiếp trả lại 30 Kết Tội.',
  'entities.abilities.army_of_the_dead.description':
    'Dựng thêm mỗi loại tay sai bạn đang chỉ huy một tên nữa trong {duration} giây.',
  'entities.abilities.metamorphosis.description':
    'Hóa vu yêu {duration} giây: bạn gây thêm {value%} sát thương Bóng tối, Thương Linh Hồn đâm xuyên và đạo quân của bạn mạnh lên.',
  'entities.abilities.sacrilegious_march.description':
    'Chạy nhanh hơn {value~} nhưng mất {healthDrainPctMax%} máu mỗi giây. Kết thúc khi còn dưới {disableBelowHpPct%} máu, hoặc khi bạn dùng lại.',
  'entities.abilities.curse_of_exhaustion.description': 'Làm chậm mục tiêu {mult~} trong {duration} giây.',
  'entities.abilities.howl_of_terror.description':
    'Kẻ địch trong {radius} m bỏ chạy {duration} giây. Sát thương có thể kết thúc hiệu ứng.',
  'entities.abilities.dark_pact.description':
    'Trả {pct%} máu hiện có để dựng khiên bằng {pct:2%} máu tối đa trong {duration} giây.',
  'entities.abilities.abyssal_rift.description':
    'Xé toạc mặt đất: kẻ địch trong {radius} m bị hút vào, chịu $d sát thương Bóng tối và choáng {stunSec} giây. Trùm chỉ chịu sát thương.',
  'entities.abilities.wrath.description': 'Phóng luồng sức mạnh hoang dã gây $d sát thương Tự nhiên.',
  'entities.abilities.healing_touch.description': 'Hồi $d máu cho đồng minh.',
  'entities.abilities.mark_of_the_wild.description': 'Cả nhóm thêm {value}% mọi thuộc tính trong 30 phút.',
  'entities.abilities.rejuvenation.description': 'Hồi $o máu cho đồng minh trong {duration} giây.',
  'entities.abilities.moonfire.description': 'Thiêu mục tiêu $d sát thương Bí thuật, thêm $o trong {duration} giây.',
  'entities.abilities.bear_form.description': 'Hóa gấu: giáp và máu tăng vọt, dùng nộ thay mana.',
  'entities.abilities.maul.description': 'Đòn nghiền nát gây {weaponDamage} cộng $d.',
  'entities.abilities.growl.description': 'Buộc mục tiêu tấn công bạn.',
  'entities.abilities.moonkin_form.description':
    'Khoác dạng cánh trăng: thêm {value%} sát thương phép và {value2}% giáp. Muốn hồi máu phải về dạng gốc.',
  'entities.abilities.feral_charge.description':
    'Lao tới kẻ địch. Gấu trói chân nó {rootDuration} giây, mèo làm chậm nó {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Dùng hết Hồi Xuân hoặc Hoa Dại Nở của bạn trên đồng minh để hồi ngay $d máu.',
  'entities.abilities.thorns.description': 'Gai tầm xuân đâm kẻ đánh đồng minh $b, trong 10 phút.',
  'entities.abilities.enrage.description':
    'Nhận {amount} nộ và tiếp tục nổi giận {duration} giây. Bàn Chân Nặng thành Đập Tủy.',
  'entities.abilities.entangling_roots.description': 'Trói chân mục tiêu {duration} giây.',
  'entities.abilities.demoralizing_roar.description':
    'Kẻ địch trong {radius} m gây ít hơn {pct%} sát thương trong {duration} giây.',
  'entities.abilities.starfire.description': 'Gọi ánh sao xuống, gây $d sát thương Bí thuật.',
  'entities.abilities.cat_form.description': 'Hóa mèo: đòn nhanh hơn, dùng năng lượng thay mana.',
  'entities.abilities.claw.description': 'Cú cào gây {weaponDamage} cộng $d, cho 1 điểm liên hoàn.',
  'entities.abilities.ferocious_bite.description': 'Cú đớp kết liễu gây $d.',
  'entities.abilities.swipe.description': 'Đánh kẻ địch trước mặt trong {radius} m, gây $d.',
  'entities.abilities.moonseed.description': 'Gieo một hạt ánh trăng: $d sát thương và 3 Triều Trăng.',
  'entities.abilities.regrowth.description': 'Hồi $d máu cho đồng minh, thêm $o trong {duration} giây.',
  'entities.abilities.bash.description': 'Làm choáng mục tiêu {duration} giây.',
  'entities.abilities.rake.description':
    'Cào mục tiêu $d sát thương, khiến nó chảy máu $o trong {duration} giây. Cho 1 điểm liên hoàn.',
  'entities.abilities.barkskin.description': 'Chịu ít hơn {value%} sát thương trong {duration} giây.',
  'entities.abilities.travel_form.description': 'Hóa hươu nhanh chân, nhanh hơn {value~}. Bạn không thể chiến đấu.',
  'entities.abilities.prowl.description': 'Lẩn khỏi tầm mắt, đi chậm hơn {value~}.',
  'entities.abilities.bear_charge.description': 'Húc kẻ địch ngã lăn {duration} giây.',
  'entities.abilities.frenzied_regeneration.description': 'Hồi {pctOfMax%} máu trong {duration} giây.',
  'entities.abilities.faerie_fire.description':
    'Bớt 10% giáp của mục tiêu và khiến nó không thể ẩn trong {duration} giây.',
  'entities.abilities.overbloom.description':
    'Làm bùng mọi hồi máu theo thời gian của bạn, bằng {burst%} phần còn lại, rồi gieo lại Hồi Xuân.',
  'entities.abilities.insect_swarm.description': 'Côn trùng đốt $o sát thương Tự nhiên trong {duration} giây.',
  'entities.abilities.rip.description':
    'Vết thương kết liễu chảy máu {baseDuration} giây, thêm {perComboDuration} giây mỗi điểm liên hoàn: đủ năm điểm gây $o sát thương.',
  'entities.abilities.dash.description': 'Chạy nhanh hơn {value~} trong {duration} giây.',
  'entities.abilities.tigers_fury.description':
    'Nhận {amount} năng lượng và thêm {value:2%} sát thương trong {duration} giây. Cào thành Gặt Đỏ.',
  'entities.abilities.primal_reflexes.description': 'Né thêm {value%} trong {duration} giây.',
  'entities.abilities.skull_bash.description': 'Ngắt phép của mục tiêu và khóa hệ phép đó {lockout} giây.',
  'entities.abilities.pounce.description': 'Vồ ra từ bóng tối: choáng {duration} giây, 1 điểm liên hoàn.',
  'entities.abilities.hibernate.description': 'Ru một con thú hoặc loài rồng ngủ {duration} giây.',
  'entities.abilities.challenging_roar.description': 'Mọi kẻ địch trong {radius} m quay sang tấn công bạn.',
  'entities.abilities.hurricane.description':
    'Cuồng phong gào thét trong {radius} m quanh một điểm suốt {duration} giây, gây $d sát thương Tự nhiên mỗi giây.',
  'entities.abilities.marrowbreak.description':
    'Đập nát xương, gây {weaponDamage} cộng $d, giúp bạn rắn rỏi hơn {duration} giây. Tích Máu Xưa.',
  'entities.abilities.moonlash.description': 'Dùng 1 Triều Trăng, gây $d sát thương Bí thuật.',
  'entities.abilities.sunlance.description': 'Dùng 1 Triều Trăng, gây ngay $d sát thương Tự nhiên.',
  'entities.abilities.typhoon.description':
    'Thổi kẻ địch trong {radius} m lùi {distance} m và làm chậm chúng {dazeMult~} trong {dazeDuration} giây.',
  'entities.abilities.berserk.description':
    'Trong {duration} giây, đòn gấu và mèo của bạn chỉ tốn một nửa và mạnh hơn {value%}.',
  'entities.abilities.innervate.description':
    'Hồi $b tài nguyên theo từng đợt trong {duration} giây, ở dạng nào cũng được.',
  'entities.abilities.tranquility.description':
    'Hát trong {duration} giây, hồi $d máu mỗi giây cho cả nhóm trong {radius} m.',
  'entities.abilities.redharvest.description':
    'Hai đòn xé, mỗi đòn {weaponDamage} cộng $d, và 2 điểm liên hoàn. Tích Máu Xưa.',
  'entities.abilities.sport_shoot.description':
    'Giữ để dồn lực, thả để sút vào khung thành. Quá mạnh thì bóng bay vọt xà.',
  'entities.abilities.sport_pass.description': 'Chuyền sệt thật căng cho đồng đội bạn đang chọn, đón đúng đường chạy.',
  'entities.abilities.sport_dive.description': 'Lao mình về điểm ngắm. Bóng bay ngang qua sẽ dính vào bạn.',
  'entities.abilities.sport_second_wind.description': 'Đôi chân nhẹ bẫng: chạy nhanh hơn 50% trong 4 giây.',
  'entities.specs.warrior.arms.description': 'Bậc thầy vũ khí nặng đầy kiên nhẫn, phá giáp rồi kết liễu kẻ yếu.',
  'entities.specs.warrior.arms.mastery': 'Vũ khí hai tay đánh mạnh hơn tới {masteryTwoHandDmgPct%}.',
  'entities.specs.warrior.fury.description': 'Cơn bão cầm vũ khí cả hai tay, càng cuồng nộ càng mạnh.',
  'entities.specs.warrior.fury.mastery': 'Vũ khí của bạn vung nhanh hơn tới {meleeHastePct%}.',
  'entities.specs.warrior.prot.description': 'Tấm khiên cho người khác: khó giết, càng khó làm ngơ.',
  'entities.specs.warrior.prot.mastery': 'Bạn thêm tới {armorPct%} giáp, {maxHpPct%} máu và {threatPct%} đe dọa.',
  'entities.talents.war_row_pursuit.description': 'Mỗi kẻ địch bạn hạ cho {onKillSpeedPct%} tốc độ chạy trong 6 giây.',
  'entities.talents.war_row_crushing_charge.description':
    'Xung Phong còn trói chân mục tiêu {duration} giây và làm chậm nó {mult~} trong {duration:2} giây.',
  'entities.talents.war_row_second_wind.description': 'Dưới 35% máu, bạn hồi {secondWindPctPerSec%} máu mỗi giây.',
  'entities.talents.war_row_lingering_dread.description':
    'Kẻ địch hoảng sợ vì Tiếng Thét Đe Dọa phải chịu sát thương bằng {fearBreakPct%} máu mới hết sợ.',
  'entities.talents.war_row_anger_management.description':
    'Đòn đánh thường sinh thêm {autoRagePct%} nộ, kỹ năng sinh thêm {abilityRagePct%}.',
  'entities.talents.war_row_blood_offering.description':
    'Các thế của bạn có thêm hiệu ứng. Thế Chiến Đấu: kỹ năng chí mạng gây thêm 15% sát thương. Thế Cuồng Chiến: đánh thường nhanh hơn 5%. Thế Thủ Vững: đòn lấy ít nhất 20% máu tối đa gây ít hơn 15% sát thương.',
  'entities.talents.war_row_battle_rhythm.description': 'Mỗi kỹ năng thứ ba bạn dùng sinh thêm 20% nộ.',
  'entities.talents.war_row_bloodbath.description':
    'Mỗi kẻ địch bạn hạ cho {bloodbathPct%} tỉ lệ chí mạng và {bloodbathPct%} sát thương trong 8 giây, cộng dồn đến 25%.',
  'entities.talents.war_row_colossal_might.description':
    'Mỗi điểm nộ bạn dùng bớt {cdrPerRage} giây hồi của các chiêu tấn công lớn, tối đa 10 giây mỗi 30 giây.',
  'entities.specs.paladin.holy.description': 'Người trị liệu có ánh sáng vươn xa nhất ở nơi hy vọng mong manh nhất.',
  'entities.specs.paladin.holy.mastery':
    'Bạn hồi máu thêm tới {healPct%}, và hồi máu chí mạng cộng thêm tới {critDmgHealPct%} lượng hồi.',
  'entities.specs.paladin.protection.description': 'Người hộ vệ đứng trên đất thánh, kéo mọi đòn đánh về tấm khiên.',
  'entities.specs.paladin.protection.mastery': 'Bạn thêm tới {armorPct%} giáp, {maxHpPct%} máu và {threatPct%} đe dọa.',
  'entities.specs.paladin.retribution.description':
    'Phán quan mặc giáp, gom Sùng đạo rồi dốc hết vào một phán quyết rực lửa.',
  'entities.specs.paladin.retribution.mastery':
    'Sắc Lệnh Cuối, Bình Minh Giáng và Búa Thịnh Nộ thêm tới {critPct%} tỉ lệ chí mạng.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Trong {duration} giây sau Bước Mặt Trời, không gì làm chậm được bạn.',
  'entities.talents.pal_r5_divine_steed.description':
    'Bước Mặt Trời gọi thần mã ánh sáng chở bạn {paladinDivineSteed} giây, 2 giây đầu còn nhanh thêm {paladinDivineSteedBurstPct%}.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Bước Mặt Trời cũng tăng tốc cho đồng minh trong {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Kết Giới Đức Tin hồi sớm hơn {cooldownPct%}.',
  'entities.talents.pal_r8_steady_hands.description':
    'Sát thương không còn làm chậm Ánh Sáng Chữa Lành, và phép hồi thêm {paladinSteadyHandsHotPct%} trong 6 giây.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Lượng máu Búa Ân Điển hồi cũng thành khiên cho bạn, tối đa 10% máu.',
  'entities.talents.pal_r11_double_sentence.description': 'Búa Phán Quan giữ thêm {bonusCharges} lượt.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Búa Ân Điển làm chậm mục tiêu {mult~} trong {duration} giây.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Bước Mặt Trời trói chân kẻ địch trong {radius} m {duration} giây.',
  'entities.talents.pal_r14_zeal.description':
    'Khi một kỹ năng cho bạn Sùng đạo, bạn nhận thêm 1, tối đa mỗi 6 giây một lần.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Khi Thăng Thiên kết thúc, bạn giữ lại 5 Sùng đạo.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Kỹ năng được Thăng Thiên tăng sức có {paladinDivinePurposeChance%} cơ hội không mất lượt.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Cơn Giận Báo Thù mạnh hơn {buffPct%} nhưng ngắn hơn {durationFlat} giây.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Cơn Giận Báo Thù còn giúp bạn đánh và niệm nhanh hơn {value~}.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Cơn Giận Báo Thù, cùng Sùng đạo nó cho, hồi sớm hơn {cooldownFlat} giây.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Mỗi 6 giây, một kỹ năng cho Sùng đạo đánh hoặc hồi máu thêm lần nữa với {paladinDawnEcho%} sức và cho thêm {paladinDawnEchoDevotion} Sùng đạo.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Lượt Thăng Thiên cuối bùng nổ: 150 sát thương Thánh cho kẻ địch trong 10 m và 150 máu cho cả nhóm trong 20 m.',
  'entities.talents.pal_r20_third_benediction.description': 'Thăng Thiên cho thêm {ascensionChargeBonus} lượt.',
  'entities.specs.hunter.beast_mastery.description': 'Kẻ dẫn dắt muông thú, ra trận như một nửa của một cặp.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Bạn đồng hành đánh mạnh hơn tới {petDmgPct%} và gánh tới {petDmgSharePct%} vết thương của bạn.',
  'entities.specs.hunter.marksmanship.description':
    'Cung thủ điềm tĩnh, để dành hơi thở và tập trung cho phát bắn quyết định.',
  'entities.specs.hunter.marksmanship.mastery': 'Đòn chí mạng của bạn cộng thêm tới {critDmgPhysPct%} sức đánh.',
  'entities.specs.hunter.survival.description':
    'Thợ bẫy móc lấy con mồi, lao vào và không để vết thương kịp khép miệng.',
  'entities.specs.hunter.survival.mastery': 'Vũ khí của bạn vung nhanh hơn tới {meleeHastePct%}.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Lốt Tuấn Mã mở đầu bằng cú bứt tốc: nhanh hơn 60% trong 3 giây, mỗi 20 giây một lần.',
  'entities.talents.hun_r5_predators_pace.description':
    'Ngạnh Độc giúp bạn chạy nhanh hơn {value~} trong {duration} giây, mỗi {icd} giây một lần.',
  'entities.talents.hun_r5_fieldhardy.description': 'Mở Đường giữ thêm {bonusCharges} lượt.',
  'entities.talents.hun_r8_receding_shell.description':
    'Dùng lại Da Mai Rùa để kết thúc sớm: nửa thời gian còn lại được trừ vào thời gian hồi.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Tim Hoang cũng hồi 30% cho bạn đồng hành và bớt 20% sát thương cả hai phải chịu trong 4 giây.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Phát Bắn Choáng Váng và Chém Cùm Chân trói chân mục tiêu 2 giây, mỗi kẻ địch 12 giây một lần.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Bẫy Hàm Băng trói chân mọi kẻ địch trong tầm và làm chậm chúng lâu hơn.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Cứ dùng 75 tập trung cho các phát bắn, kỹ năng hồi tập trung kế tiếp cho thêm 20.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Lốt vừa khoác mạnh hẳn lên trong 6 giây, mỗi 20 giây một lần: Diều Hâu hồi thêm 50% tập trung, Chồn bớt 25% mọi sát thương, Tuấn Mã chạy nhanh hơn 50%.',
  'entities.talents.hun_r14_trapcraft.description':
    'Bẫy trói chân sập thì cho 20 tập trung và bớt 5 giây hồi của Mở Đường.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Bạn có thể chiến đấu trong Da Mai Rùa, nhưng nó chỉ bớt 40% sát thương.',
  'entities.talents.hun_r17_pack_rally.description':
    'Khi giao tranh, Lốt Tuấn Mã thành Hiệu Triệu Bầy: cả nhóm chạy nhanh hơn 30%, đánh và niệm nhanh hơn 10% trong 10 giây.',
  'entities.talents.hun_r20_overdraw.description':
    'Mỗi phát bắn thứ ba được giương quá cung: mạnh hơn 35%, và nửa sức đánh trúng 2 kẻ địch cạnh mục tiêu.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Bạn đồng hành đớp bất cứ thứ gì bạn bắn trúng, và mỗi cú đớp thứ ba trúng mọi kẻ xung quanh.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Bẫy trói chân đánh dấu kẻ địch 8 giây: 3 phát bắn kế tiếp vào một kẻ cũng trúng những kẻ còn lại với 40% sức.',
  'entities.specs.rogue.assassination.description': 'Kẻ dùng độc đếm từng vết cắt, phần còn lại để máu lo.',
  'entities.specs.rogue.assassination.mastery': 'Chảy máu và độc của bạn gây thêm tới {dotDmgPct%} sát thương.',
  'entities.specs.rogue.combat.description': 'Tay ẩu đả thắng nhờ đánh trước, đánh sau cùng và đánh nhiều nhất.',
  'entities.specs.rogue.combat.mastery': 'Đòn đánh thường có tới {extraAttackPct%} cơ hội đánh thêm ngay một lần.',
  'entities.specs.rogue.subtlety.description': 'Cái bóng gom Chạng Vạng và mở màn mọi trận theo ý mình.',
  'entities.specs.rogue.subtlety.mastery':
    'Đòn Rình Rập và Đâm Hèn thêm tới {critPct%} tỉ lệ chí mạng và {dmgPct%} sát thương.',
  'entities.talents.rog_r5_killers_pace.description':
    'Mỗi kẻ địch bạn hạ giúp bạn chạy nhanh hơn {onKillSpeedPct%} trong {onKillSpeedDuration} giây.',
  'entities.talents.rog_r5_quickstep.description': 'Màn Hoàng Hôn không còn làm chậm bạn.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Dây Siết Cổ không còn cần Màn Hoàng Hôn, nhưng tốn thêm {costPct%}.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Đòn chí tử chỉ khiến bạn còn 10% máu, mỗi {cheatDeathIcd} giây một lần.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Khi làm choáng hoặc làm mù kẻ địch, bạn chịu ít hơn {foulPlayGuard%} sát thương trong 5 giây.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Dùng Chạng Vạng giảm nửa tiêu hao của bạn trong 6 giây; không có Chạng Vạng, đòn mở màn khi ẩn thân trả lại {amount} năng lượng.',
  'entities.talents.rog_r14_kill_chain.description':
    'Mỗi kẻ địch bạn hạ để lại {onKillCombo} điểm liên hoàn cho kẻ kế tiếp.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Mỗi lần thứ ba dùng Chém Hiểm Ác, Đâm Hèn, Cú Đấm Trời Giáng hoặc Mở Mạch trả lại {amount} năng lượng.',
  'entities.talents.rog_r17_second_exit.description': 'Mỗi kẻ địch bạn hạ khiến Bước Khói sẵn sàng.',
  'entities.talents.rog_r20_second_shadow.description':
    'Cái bóng lặp lại đòn kết liễu của bạn, gây {secondShadowPct%} thành sát thương Bóng tối.',
  'entities.specs.priest.discipline.description':
    'Người trị liệu nghiêm khắc, trút giận lên kẻ địch để chữa lành tín hữu.',
  'entities.specs.priest.discipline.mastery':
    'Hồi máu và khiên của bạn mạnh hơn tới {healPct%}, riêng khiên còn giữ thêm tới {absorbPct%}.',
  'entities.specs.priest.holy.description':
    'Người chăn dắt số đông, chữa cho cả dàn hợp xướng và canh giữ riêng một người.',
  'entities.specs.priest.holy.mastery':
    'Bạn hồi máu thêm tới {healPct%}, riêng hồi máu theo thời gian còn mạnh thêm tới {hotHealPct%}.',
  'entities.specs.priest.shadow.description': 'Người hát bi ca, trói những kẻ khốn khổ lại với nhau và đòi cho đủ nợ.',
  'entities.specs.priest.shadow.mastery': 'Sát thương theo thời gian của bạn mạnh hơn tới {dotDmgPct%}.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Thánh Vịnh Hộ Thân còn giúp người mang chạy nhanh hơn 40% trong 3 giây.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Bước Qua Màn giúp bạn thoát trói chân, làm chậm và chạy nhanh hơn 50% trong 3 giây.',
  'entities.talents.pri_r5_processional_grace.description':
    'Trong 4 giây sau Bước Qua Màn, bạn có thể vừa đi vừa niệm.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Đòn lấy {hpFrac%} máu của bạn dựng một khiên bằng {amountPctMaxHp%} máu, mỗi {icd} giây một lần.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Khi Thánh Vịnh Hộ Thân cạn, lời nguyện hoặc Thánh Ca Tẩy Uế kế tiếp là tức thì.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Kẻ phá vỡ Thánh Vịnh Hộ Thân bị trói chân 2 giây, mỗi 12 giây một lần.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Khúc Ca Kinh Hoàng hồi sớm hơn {cooldownFlat} giây và giúp bạn chạy nhanh hơn {value~} trong {duration} giây.',
  'entities.talents.pri_r14_measured_faith.description': 'Cứ sau {n} phép, phép kế tiếp không tiêu hao.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Nứt Tâm Trí không tiêu hao và cho bạn {amount} mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Hồi máu của Giáo Lý vá lại Thánh Vịnh của đồng minh; phần dư của Hợp Xướng Chữa Lành thành khiên; tiếng vọng của Hình Nhân kéo dài các Bi Ca.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Giáo Lý gắn hai đồng minh và hồi 70% thay vì 30%; hoặc bạn giữ hai Canh Thức, hoặc trói hai Hình Nhân.',
  'entities.talents.pri_r17_second_verse.description':
    'Từ Bi Tẩy Uế, Hợp Xướng Chữa Lành, Vầng Hào Quang Nổ và tiếng vọng của Hình Nhân lặp lại 40% sau 2 giây.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Thánh Vịnh cạn thì hồi 40% cho người mang, Canh Thức còn hồi cho 3 đồng minh ở gần, và Quỷ Thu Tô đủ tầng mạnh gấp rưỡi.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Mỗi lời nguyện thứ ba để lại phúc lành trong {window} giây: khi còn dưới {belowFrac%} máu, người mang được hồi {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description': 'Người gọi bão, tích Sấm rồi để nó vỡ ra trong một đòn.',
  'entities.specs.shaman.elemental.mastery':
    'Phép của bạn mạnh hơn tới {spellDmgPct%}, và phép chí mạng cộng thêm tới {critDmgSpellPct%} sát thương.',
  'entities.specs.shaman.enhancement.description': 'Chiến binh có vũ khí đáp lại mỗi đòn thứ ba bằng một phép.',
  'entities.specs.shaman.enhancement.mastery':
    'Vũ khí của bạn vung nhanh hơn tới {meleeHastePct%}, và Tia Hồ Quang tốn ít hơn tới {costPct%}.',
  'entities.specs.shaman.restoration.description':
    'Người trị liệu để sự chữa lành tụ lại như nước, rồi phá đập khi cần.',
  'entities.specs.shaman.restoration.mastery':
    'Bạn hồi máu thêm tới {healPct%} và hồi mana nhanh hơn tới {manaRegenPct%}.',
  'entities.talents.sha_r5_wolfstep.description': 'Khiên Sét và Sói Ma giúp bạn thoát trói chân và làm chậm.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Khiên Sét và Sói Ma kéo theo một cơn gió: nhanh hơn 60% trong 3 giây, mỗi 20 giây một lần.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Sau một đòn Kích, bạn có thể vừa đi vừa niệm trong {duration} giây, mỗi {icd} giây một lần.',
  'entities.talents.sha_r8_warded_elements.description': 'Mỗi tia của Khiên Sét hồi cho bạn {amountPctMaxHp%} máu.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Sau đòn lấy {hpFrac%} máu, bạn chịu ít hơn {value%} sát thương trong {duration} giây, mỗi {icd} giây một lần.',
  'entities.talents.sha_r11_rime_lock.description': 'Sương Giá Kích còn trói chân mục tiêu {duration} giây.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Địa Chấn Kích còn khiến mục tiêu câm lặng {duration} giây.',
  'entities.talents.sha_r14_flow_state.description': 'Cứ dùng 120 mana, phép kế tiếp không tiêu hao.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Linh hồn vũ khí lớn mạnh: Hỏa Ấn nuôi Sấm, Tâm Bão vọng to hơn, Thạch Ước che chở tốt hơn, Suối Nguồn tích nhiều hơn.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Đòn Tổ Tiên làm mới một tia Khiên Sét và cho 10 mana, mỗi 6 giây một lần; người khác nhận {amount} mana với mỗi tia.',
  'entities.talents.sha_r17_storm_recall.description':
    'Mỗi lần thứ tư dùng Tia Hồ Quang, Đòn Tổ Tiên hoặc Nước Chữa Lành khiến Giải Phóng Vũ Khí sẵn sàng.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Mỗi lần giải phóng giữ lại chút ít: 2 Sấm, 1 bước Nhịp, hoặc một phần tư Dòng Chữa Lành.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Lần bùng Sấm, lần bùng Dòng Chữa Lành hoặc phép sau Bão Chú lặp lại với 40% sức.',
  'entities.talents.sha_r20_living_weapon.description':
    'Linh hồn vũ khí tự hành động: Hỏa Ấn chuẩn bị một Tia Hồ Quang, Tâm Bão đánh thêm 2 kẻ địch, Thạch Ước che chở bạn, Suối Nguồn chữa thêm một đồng minh.',
  'entities.specs.mage.fire.description':
    'Bậc thầy lửa, nối các đòn chí mạng thành những vụ nổ khủng khiếp. Nhanh, hung hãn và thiêu được cả đám kẻ địch.',
  'entities.specs.mage.fire.mastery':
    'Bạn thêm tới {crit%} tỉ lệ chí mạng, và phép lửa chí mạng thiêu mục tiêu thêm tới {ignitionPct%} sát thương.',
  'entities.specs.mage.frost.description':
    'Người niệm phép làm chủ chiến trường bằng băng, làm chậm và đóng băng. Tích sức mạnh băng hà để hủy diệt kẻ địch bằng những đòn chuẩn xác.',
  'entities.specs.mage.frost.mastery':
    'Bạn thêm tới {spellDmgPct%} sát thương phép, và tới {critVsRooted%} tỉ lệ chí mạng lên kẻ địch bị trói chân hoặc đóng băng.',
  'entities.specs.mage.arcane.description':
    'Pháp sư điều khiển thời gian và dĩ thái để bảo vệ đồng minh. Đoán trước vết thương, lặp lại hồi máu và đảo ngược sát thương trước khi quá muộn.',
  'entities.specs.mage.arcane.mastery': 'Bạn thêm tới {manaPct%} mana và hồi mana nhanh hơn tới {manaRegenPct%}.',
  'entities.talents.mag_r5_twin_flicker.description': 'Bước Chập Chờn giữ thêm {bonusCharges} lượt.',
  'entities.talents.mag_r5_dartstride.description':
    'Bạn có thể dùng Bước Chập Chờn giữa lúc niệm mà phép vẫn tiếp tục.',
  'entities.talents.mag_r8_warded.description':
    'Khi một lá chắn của bạn còn trụ, bạn chịu ít hơn {barrierDrPct%} sát thương.',
  'entities.talents.mag_r8_temporal_rift.description': 'Lá chắn của bạn còn giúp thoát trói chân.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Đòn lấy {hpFrac%} máu khiến Băng Trói sẵn sàng và giúp bạn chạy nhanh hơn {value~} trong {duration} giây, mỗi {icd} giây một lần.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Phù Phép Hóa Cừu là tức thì nhưng cần {cooldownFlat} giây để hồi.',
  'entities.talents.mag_r11_rime_ambush.description': 'Băng Trói giữ thêm {bonusCharges} lượt.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Mỗi một phần mười mana bạn dùng bớt {manaDefCdrPer10} giây hồi của các phép phòng thủ, tối đa 10 giây mỗi 30 giây.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Băng sau lửa, hoặc lửa sau băng, giúp bạn gây thêm 15% sát thương trong 8 giây, mỗi 30 giây một lần.',
  'entities.specs.warlock.affliction.description':
    'Phán quan của những kẻ tận số, sống nhờ việc chúng làm và tuyên Bản Án.',
  'entities.specs.warlock.affliction.mastery': 'Sát thương theo thời gian của bạn mạnh hơn tới {dotDmgPct%}.',
  'entities.specs.warlock.demonology.description': 'Chủ nhân người chết, trả lương cho đạo quân bằng linh hồn.',
  'entities.specs.warlock.demonology.mastery':
    'Tay sai của bạn đánh mạnh hơn tới {petDmgPct%} và gánh tới {petDmgSharePct%} vết thương của bạn.',
  'entities.specs.warlock.destruction.description':
    'Kẻ đốt cháy thế giới, gom Hủy diệt cho những mũi tên kết thúc trận đấu.',
  'entities.specs.warlock.destruction.mastery': 'Phép chí mạng của bạn cộng thêm tới {critDmgSpellPct%} sát thương.',
  'entities.talents.wlk_r5_bane.description': 'Mỗi tà chú hoặc Thiêu Đốt thứ hai khiến Tối Tiễn kế tiếp tức thì.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Giá Máu giúp bạn chạy nhanh hơn {warlockBlacktideSpeedPct%} trong 4 giây, mỗi 12 giây một lần.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Bịt Miệng Vực Thẳm hồi sớm hơn {cooldownFlat} giây và gây câm lặng {duration} giây.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Thối Rữa Lan Dần, Tà Chú Giày Vò và Thiêu Đốt mỗi phép làm chậm mục tiêu 10%, tối đa 30%; phép kế tiếp trói chân nó 2 giây.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Giá Máu cho thêm {dmgPct%} mana, và Giếng Linh Hồn cho mỗi đồng minh một khiên bằng {warlockSoulwellWardPct%} máu.',
  'entities.talents.wlk_r11_demon_armor.description': 'Da Quỷ còn bớt {warlockFiendhideMagicDrPct%} sát thương phép.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Giá Máu giúp bạn niệm phép nhanh hơn {value~} trong {duration} giây.',
  'entities.talents.wlk_r14_ruin.description':
    'Sau 1 giây đứng yên, phép của bạn mạnh hơn {warlockAshenFocus%} và sát thương không còn làm chậm việc niệm.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Kẻ địch chết sớm dưới tà chú của bạn sẽ trả nợ: một hoặc hai tà chú kế tiếp không tiêu hao.',
  'entities.talents.wlk_r17_death_coil.description': 'Hút Sinh Lực hút thêm {dmgPct%}, và bạn có thể vừa đi vừa hút.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Niệm lại cùng một mũi tên phép trong 6 giây thì nó giáng lần thứ hai với 50% sức, mỗi 20 giây một lần.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Bị ngắt phép không còn làm hỏng phép đang niệm, mỗi 20 giây một lần.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Mỗi tà chú hoặc Thiêu Đốt thứ ba nổi lên cơn bão: bạn niệm phép nhanh hơn {value~} trong {duration} giây.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Mũi tên phép của bạn đánh kẻ địch dính tà chú mạnh hơn {dmgPctVsDotted%}.',
  'entities.specs.druid.balance.description': 'Đứa con của mặt trăng, gieo Triều Trăng và gặt bằng ánh sáng.',
  'entities.specs.druid.balance.mastery':
    'Bạn niệm phép nhanh hơn tới {spellHastePct%}, và phép mạnh hơn tới {spellDmgPct%}.',
  'entities.specs.druid.feral.description': 'Con thú giữa muông thú: là gấu thì như tường, là mèo thì như dao.',
  'entities.specs.druid.feral.mastery': 'Bạn thêm tới {maxHpPct%} máu, và móng vuốt đánh mạnh hơn tới {meleeDmgPct%}.',
  'entities.specs.druid.restoration.description': 'Người làm vườn của sự sống, gieo chữa lành từ sớm và gặt khi cần.',
  'entities.specs.druid.restoration.mastery': 'Hồi máu theo thời gian của bạn mạnh hơn tới {hotHealPct%}.',
  'entities.talents.dru_r5_wildshift.description': 'Biến hình giúp bạn thoát trói chân và làm chậm.',
  'entities.talents.dru_r5_loping_stride.description':
    'Biến hình giúp bạn chạy nhanh hơn 40% trong 3 giây, mỗi 15 giây một lần.',
  'entities.talents.dru_r5_skylark.description':
    'Bạn có thể niệm Gai Tầm Xuân khi di chuyển, nhưng tốn thêm {costPct%}.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Đòn lấy {hpFrac%} máu khiến Lục Diệp Chữa Lành, Hoa Dại Nở hoặc Rễ Níu Chân kế tiếp tức thì, mỗi {icd} giây một lần.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Hóa gấu hồi cho bạn {amountPctMaxHp%} máu, mỗi {icd} giây một lần.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Rễ Níu Chân là tức thì nhưng cần {cooldownFlat} giây để hồi.',
  'entities.talents.dru_r11_concussive_economy.description': 'Nện không tiêu hao và hồi sớm hơn {cooldownFlat} giây.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Bạn thêm {critVsRooted%} tỉ lệ chí mạng lên kẻ địch bị trói chân.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Roi Trăng và Thương Nắng trả lại 6% mana; không có Triều Trăng, mỗi Gai Tầm Xuân hoặc Trăng Thiêu thứ ba cho {amount} mana.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Mỗi đòn thứ tư khi là gấu hoặc mèo hồi cho bạn {amountPctMaxHp%} máu.',
  'entities.talents.dru_r14_seedspread.description':
    'Hồi Xuân chạy hết thời gian thì hồi thêm {amountPctMaxHp%} lúc cuối, và Nở Rộ gieo nó lên mọi người được chữa.',
  'entities.talents.dru_r20_natures_fury.description':
    'Ở dạng cánh trăng, bạn cho cả nhóm {moonwingPartyCritPct%} tỉ lệ chí mạng phép; ở dạng thú, Máu Xưa tích nhanh hơn; Nở Rộ tích Xanh Tươi.',
  'entities.talents.dru_r20_wild_apex.description':
    'Hóa gấu, mèo hoặc cánh trăng giúp bạn gây thêm {value%} sát thương trong {duration} giây.',
  'entities.talents.dru_r20_quickening.description':
    'Mỗi lần thứ ba dùng Gai Tầm Xuân, Thương Sao Sa, Lục Diệp Chữa Lành hoặc Hoa Dại Nở khiến lần kế tiếp tức thì.',
};
