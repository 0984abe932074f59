import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description': 'Seu próximo golpe causa {weaponDamage} mais $d e gera mais ameaça.',
  'entities.abilities.battle_shout.description':
    'Um berro que dá ao seu grupo {value}% a mais de poder de ataque por 30 min.',
  'entities.abilities.battle_stance.description': 'Postura equilibrada: você gera 10% mais raiva.',
  'entities.abilities.overpower.description': 'Golpe impossível de esquivar: {weaponDamage} mais $d.',
  'entities.abilities.overpower.specNote_arms':
    'Seu próximo Golpe Estropiador em até {duration} s bate {value%} mais forte. Acumula duas vezes.',
  'entities.abilities.charge.description': 'Avança num inimigo, atordoa-o por {duration} s e dá 9 de raiva.',
  'entities.abilities.hamstring.description':
    'Corte baixo: {weaponDamage} mais $d. Deixa o alvo {mult~} mais lento por {duration} s.',
  'entities.abilities.taunt.description': 'Força o alvo a atacar você.',
  'entities.abilities.slam.description': 'Golpe pesado: {weaponDamage} mais $d.',
  'entities.abilities.measured_fury.description': 'Suas habilidades custam 10% menos raiva.',
  'entities.abilities.seasoned_soldier.description':
    'Seus ataques automáticos com armas de duas mãos batem 15% mais forte, antes do que seu poder de ataque soma.',
  'entities.abilities.sudden_death.description':
    'Seus golpes têm 10% de chance de liberar Cova Precoce de custo e limite de vida por 10 s.',
  'entities.abilities.mortal_strike.description':
    'Golpe cruel: {weaponDamage} mais $d. O alvo recebe {value%} menos cura por {duration} s.',
  'entities.abilities.enrage_passive.description': 'Em fúria, você causa 7% mais dano e ataca 25% mais rápido.',
  'entities.abilities.diabolical_twinstrike.description': 'Golpe Gêmeo tem 20% de chance de não gastar a carga.',
  'entities.abilities.cleaving_blows.description': 'Colheita Rubra devolve uma carga de Golpe Gêmeo.',
  'entities.abilities.berserker_stance.description':
    'Postura imprudente: seus críticos saem 3% mais vezes e batem 3% mais forte.',
  'entities.abilities.bloodthirst.description':
    'Golpe faminto: {weaponDamage} mais $d. Cura {pct%} da sua vida, dá {amount} de raiva e tem {chance%} de chance de enfurecer você.',
  'entities.abilities.thunder_clap.description':
    'Sacode o chão: $d de dano a inimigos num raio de {radius} m, que atacam {mult~} mais devagar por {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Arranca $d% da armadura do alvo por 30 s e gera muita ameaça. Acumula {maxStacks} vezes.',
  'entities.abilities.shield_slam.description': 'Pancada de escudo: $d de dano. Dá {amount} de raiva.',
  'entities.abilities.defensive_stance.description':
    'Postura cautelosa: você gera 30% mais ameaça e causa e sofre {value~} menos dano.',
  'entities.abilities.bloodrage.description': 'Pague {pct%} da sua vida por {amount} de raiva.',
  'entities.abilities.stormthrow.description': 'Arremessa uma arma: $d de dano.',
  'entities.abilities.raging_gale.description': 'Dois golpes, cada um de {weaponDamage} mais $d. Dá {amount} de raiva.',
  'entities.abilities.revenge.description':
    'Revida contra inimigos à frente num raio de {radius} m: $d de dano. Esquivar, aparar ou bloquear pode deixá-la grátis.',
  'entities.abilities.raised_guard.description': 'Você sofre {value%} menos dano físico por {duration} s.',
  'entities.abilities.pummel.description': 'Interrompe o alvo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Críticos fazem sangrar 20% do dano em 6 s.',
  'entities.abilities.whirlwind.description': 'Golpeia todos os inimigos num raio de {radius} m: $d de dano.',
  'entities.abilities.red_harvest.description':
    'Três golpes selvagens, cada um de {weaponDamage} mais $d. Deixa você em fúria por {duration} s.',
  'entities.abilities.furious_mending.description': 'Recupera {pct%} da sua vida em {duration} s.',
  'entities.abilities.last_stand.description': 'Sua vida aumenta {value}% por {duration} s.',
  'entities.abilities.berserker_rage.description':
    'Livra você de medo e atordoamento e deixa você em fúria por {duration} s.',
  'entities.abilities.execute.description': 'Acaba com um inimigo ferido: $d de dano.',
  'entities.abilities.execute.specNote_fury': 'Dá {amount} de raiva a você.',
  'entities.abilities.breachmaker.description':
    'Abre a guarda do alvo: {weaponDamage} mais $d. Ele sofre {value%} mais dano seu por {duration} s.',
  'entities.abilities.demoralizing_shout.description':
    'Inimigos num raio de {radius} m causam {pct%} menos dano por {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Todos os inimigos num raio de {radius} m atacam você.',
  'entities.abilities.heroic_leap.description': 'Salta até um ponto e golpeia os inimigos ali: $d de dano.',
  'entities.abilities.razor_howl.description':
    'Um uivo que corta inimigos num raio de {radius} m: $d de dano e lentidão.',
  'entities.abilities.cleave.description': 'Corta inimigos à frente num raio de {radius} m: $d de dano.',
  'entities.abilities.iron_resolve.description':
    'Gasta de 20 a 40 de raiva num escudo que absorve {mult} de dano por ponto, por {duration} s.',
  'entities.abilities.faultline.description': 'Racha o chão à sua frente: $d de dano e atordoamento de {stunSec} s.',
  'entities.abilities.intimidating_shout.description': 'Inimigos num raio de {radius} m fogem por {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Seus próximos {charges} ataques em até {duration} s são críticos, e o próximo de cada aliado num raio de {radius} m também.',
  'entities.abilities.shield_wall.description': 'Você sofre {value%} menos dano por {duration} s.',
  'entities.abilities.reckless_vow.description':
    'Por {duration} s, você causa {value%} mais dano e sofre {value:2%} mais.',
  'entities.abilities.red_banner.description':
    'Finca um estandarte: aliados num raio de {radius} m causam {allyBuffPct%} mais dano por {duration} s.',
  'entities.abilities.sweeping_strikes.description': 'Por {duration} s, seus golpes atingem também um segundo inimigo.',
  'entities.abilities.rallying_cry.description': 'A vida do seu grupo aumenta {pct%} por {duration} s.',
  'entities.abilities.intervene.description': 'Corre até um aliado e o protege de $d de dano por {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Por {duration} s, você sofre {value%} menos dano e esquiva {value:2%} mais.',
  'entities.abilities.victory_rush.description':
    'Depois de matar: um golpe de {weaponDamage} mais $d que cura {pct%} da sua vida.',
  'entities.abilities.piercing_howl.description':
    'Deixa inimigos num raio de {radius} m {mult~} mais lentos por {duration} s.',
  'entities.abilities.storm_bolt.description': 'Arremessa sua arma: $d de dano e atordoamento de {duration} s.',
  'entities.abilities.recklessness.description':
    'Por {duration} s, você ganha {value%} mais raiva e {value:2%} de chance de crítico.',
  'entities.abilities.avatar.description':
    'Livra você de tudo o que prende, exceto do domínio de um chefe. Você causa {value%} mais dano por {duration} s.',
  'entities.abilities.bladestorm.description':
    'Golpeia todos os inimigos num raio de {radius} m: $d de dano por segundo, por {duration} s.',
  'entities.abilities.sanguine_aura.description':
    'Você e aliados corpo a corpo ganham {attackSpeedMult~} de velocidade de ataque e dano por {duration} s.',
  'entities.abilities.seal_of_righteousness.description': 'Não é mais ensinada.',
  'entities.abilities.devotion_aura.description': 'Não é mais ensinada.',
  'entities.abilities.blessing_of_might.description': 'Não é mais ensinada.',
  'entities.abilities.crusader_strike.description': 'Não é mais ensinada.',
  'entities.abilities.exorcism.description': 'Não é mais ensinada.',
  'entities.abilities.rebuke.description': 'Não é mais ensinada.',
  'entities.abilities.holy_taunt.description': 'Não é mais ensinada.',
  'entities.abilities.holy_shock.description': 'Não é mais ensinada.',
  'entities.abilities.flash_of_light.description': 'Não é mais ensinada.',
  'entities.abilities.sacred_bulwark.description': 'Não é mais ensinada.',
  'entities.abilities.holy_light.description': 'Cura um aliado em $d.',
  'entities.abilities.divine_ascension.description':
    'Gasta 20 de Devoção para ascender por até 45 s. Cada habilidade marcada gasta uma carga de Ascensão e ganha um efeito extra.',
  'entities.abilities.divine_ascension.specNote_none':
    'Até você escolher uma especialização, os golpes da sua arma acumulam Devoção e gastam as cargas em dano Sagrado extra.',
  'entities.abilities.hammer_of_justice.description': 'Atordoa o alvo por {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Arremessa um martelo de luz: $d de dano Sagrado. Devolve {restoreMana} de mana e cura você em {selfHealDamageFrac%} do dano.',
  'entities.abilities.devotion_ward.description':
    'Seu grupo sofre {value%} menos dano até você morrer ou trocar de aura.',
  'entities.abilities.solar_step.description':
    'Livra você de lentidão e faz você correr {value~} mais rápido por {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Seu grupo ganha $b de poder de ataque por 30 min.',
  'entities.abilities.sacred_form.description':
    'Você cura {value%} mais, tem {value2%} mais críticos e gera {value3%} menos ameaça. Use de novo para encerrar.',
  'entities.abilities.vowkeeper_strike.description': 'Golpe jurado: {weaponDamage} mais $d. Dá 1 de Devoção.',
  'entities.abilities.righteous_fury.description': 'Você gera 30% mais ameaça.',
  'entities.abilities.consecration.description':
    'Consagra o chão num raio de {radius} m por {duration} s e queima os inimigos nele: $d de dano Sagrado por segundo. O primeiro acerto dá 1 de Devoção.',
  'entities.abilities.recall_the_fallen.description':
    'Traz de volta à vida alguém do seu grupo, com {hpFrac%} da vida e da mana.',
  'entities.abilities.divine_protection.description':
    'Protege você com um escudo de {pct%} da sua vida por {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Força o alvo a atacar você.',
  'entities.abilities.retribution_aura.description':
    'Quem golpeia seu grupo de perto sofre $b de dano Sagrado, e os golpes do grupo causam o mesmo a mais. Dura até você morrer ou trocar de aura.',
  'entities.abilities.bastion_rite.description':
    'Por {duration} s, você sofre {value%} menos dano e ganha {value%} de armadura.',
  'entities.abilities.grace_devotion.description':
    'Seu grupo recupera $b de mana a cada 5 s e paga {value2%} menos por feitiços, por 30 min.',
  'entities.abilities.lay_on_hands.description': 'Cura um aliado em $d% da sua vida máxima.',
  'entities.abilities.mercy_lance.description':
    'Cura um aliado em $d ou fere um inimigo: {secondAmount} de dano Sagrado.',
  'entities.abilities.final_edict.description': 'Uma sentença em aço: {weaponDamage} mais $d. Dá 1 de Devoção.',
  'entities.abilities.solar_invocation.description':
    'Invoca o sol: cura um aliado em $d ou queima um inimigo com {secondAmount} de dano Sagrado.',
  'entities.abilities.faithforged_guard.description':
    'Por {duration} s, até $b de dano do próximo golpe contra você é negado e devolvido como dano Sagrado.',
  'entities.abilities.radiant_devotion.description': 'Seu grupo ganha $b de poder mágico por 30 min.',
  'entities.abilities.life_covenant.description':
    'Por {duration} s, o próximo golpe mortal deixa o aliado com {value%} da vida.',
  'entities.abilities.sunward_disc.description':
    'Arremessa seu escudo: $d de dano Sagrado. Ricocheteia em mais {jumps} inimigos: {secondAmount} em cada um.',
  'entities.abilities.hushbrand.description': 'Interrompe o alvo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Varre com o escudo os inimigos à frente num raio de {radius} m: $d de dano Sagrado.',
  'entities.abilities.guardian_covenant.description': 'Você e um aliado sofrem {value%} menos dano por {duration} s.',
  'entities.abilities.dawnfall.description':
    'A luz cai sobre inimigos num raio de {radius} m: $d de dano. Dá 1 de Devoção.',
  'entities.abilities.dawns_embrace.description': 'Uma grande prece que cura um aliado em $d.',
  'entities.abilities.holy_shield.description':
    'Por {duration} s, você bloqueia {value%} mais, atrás de um escudo de $d% da sua vida. Inimigos próximos se voltam contra você.',
  'entities.abilities.valkyrs_calling.description':
    'Voa até um inimigo, a salvo de tudo, e pousa com $d de dano Sagrado a inimigos num raio de {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Dá {amount} de Devoção. Você causa e cura {value%} mais por {duration} s.',
  'entities.abilities.radiant_chorus.description': 'Cura seu grupo em $d num raio de {radius} m.',
  'entities.abilities.oath_chain.description':
    'Arrasta um inimigo até você e o deixa {slowMult~} mais lento por {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Arremessa um martelo num inimigo ferido: $d de dano Sagrado. Durante Ascensão Divina ou Ira Vingadora, serve qualquer inimigo.',
  'entities.abilities.beacon_of_light.description':
    'Marca um aliado. Parte da cura que você faz nos outros chega a ele também.',
  'entities.abilities.sun_gods_verdict.description':
    'Marca um inimigo por {duration} s. O terceiro Édito Final ou Queda da Aurora nele dá a sentença: Édito Final, {singleTargetMin} a {singleTargetMax} de dano; Queda da Aurora, {areaMin} a {areaMax} num raio de {areaRadius} m e atordoamento de {stunDuration} s.',
  'entities.abilities.aegis_first_dawn.description':
    'Mantém um domo de {radius} m por {duration} s. Aliados dentro sofrem {damageReduction%} menos dano e curam {tickMin} a {tickMax} por segundo. Mantido até o fim, cura mais $d e os acelera em {speedMult~} por {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'Por {duration} s, você atravessa o véu: corre {speedMult~} mais rápido, com {armorPct}% mais armadura, e nada segura você. Inimigos atravessados ficam marcados, queimam e sofrem uma explosão no fim da marcha.',
  'entities.abilities.aura_mastery.description': 'Por {duration} s, suas auras de Devoção valem o dobro.',
  'entities.abilities.mend_pet.description': 'Não é mais ensinada.',
  'entities.abilities.wyvern_sting.description': 'Não é mais ensinada.',
  'entities.abilities.raptor_strike.description':
    'Corte rápido: {weaponDamage} mais $d. Devolve 15 de foco ao acertar.',
  'entities.abilities.raptor_strike.specNote_survival': 'Também acumula Embalo da Caçada.',
  'entities.abilities.trueshot_aura.description': 'Seu grupo ganha $b de poder de ataque por 30 min.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Os olhos do gavião: $b a mais de poder de ataque. Só uma Feição por vez.',
  'entities.abilities.serpent_sting.description': 'Uma farpa que envenena: $o de dano em {duration} s.',
  'entities.abilities.trailbreak.description': 'Salta {distance} m para trás.',
  'entities.abilities.arcane_shot.description': 'Um tiro de $d de dano Arcano.',
  'entities.abilities.aspect_of_the_monkey.description':
    'A agilidade da irara: você esquiva {value%} mais. Só uma Feição por vez.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'O passo do corredor: você corre {value~} mais rápido. Só uma Feição por vez.',
  'entities.abilities.pack_command.description':
    'Sua fera golpeia o alvo: $d de dano. Ao acertar, devolve {focus} de foco e acumula Ferocidade da Matilha: cada uma faz a fera bater 10% mais forte. Com 3, vira Soltar a Fera.',
  'entities.abilities.measured_shot.description': 'Um tiro calmo: $d de dano. Dá {amount} de foco.',
  'entities.abilities.hunting_momentum.description':
    'Golpe Eviscerante acumula Embalo por 8 s, até 3. Com 3, seu próximo golpe armado bate mais forte.',
  'entities.abilities.fieldcraft_reentry.description':
    'Depois de Abre-Trilhas, seu próximo golpe em até 12 s gasta Embalo e causa mais dano.',
  'entities.abilities.bloodhook.description':
    'Fisga um inimigo e leva você até ele. Ele sangra $d em {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Recupera {pct%} da sua vida em {duration} s.',
  'entities.abilities.concussive_shot.description': 'Deixa o alvo {mult~} mais lento por {duration} s.',
  'entities.abilities.shellskin.description': 'Você sofre {value%} menos dano por {duration} s, mas não pode atacar.',
  'entities.abilities.counter_shot.description': 'Interrompe o alvo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Conquista uma fera do seu nível ou menor, desde que não seja de elite. Só um companheiro por vez.',
  'entities.abilities.dismiss_pet.description': 'Devolve seu companheiro à natureza.',
  'entities.abilities.revive_pet.description':
    'Cura seu companheiro em $o ao longo de {duration} s ou o traz de volta com 35% da vida.',
  'entities.abilities.wing_clip.description':
    'Um corte de {weaponDamage} mais $d que deixa o alvo {mult~} mais lento por {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Por {duration} s, sua fera causa {value%} mais dano, e você, {value:2%}. Soltar a Fera nesse tempo bate 50% mais forte.',
  'entities.abilities.cold_focus.description':
    'Dá {amount} de foco. Seus próximos 3 tiros custam metade e batem 20% mais forte.',
  'entities.abilities.mongoose_bite.description': 'Rasga a ferida: {weaponDamage} mais $d.',
  'entities.abilities.volley.description':
    'Chovem flechas num ponto por {duration} s: $d de dano duas vezes por segundo a inimigos num raio de {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Arma uma armadilha sob o alvo ou aos seus pés. Enraíza o primeiro inimigo por {rootDuration} s e deixa todos num raio de {radius} m {slowMult~} mais lentos por {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Um tiro longo e mortal: $d de dano.',
  'entities.abilities.shrapnel_charge.description':
    'Explode no alvo: $d de dano. Inimigos num raio de {radius} m sofrem {splashMin} a {splashMax} e sangram {spreadTotal} em {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Dispara {ticks} flechas em {duration} s, cada uma de $d de dano. Você pode andar enquanto atira.',
  'entities.abilities.stampede.description':
    'Um bando de {beasts} feras entra na caçada por {duration} s, cada uma com $d de dano a cada {attackInterval} s. Depois, cada Comando da Matilha pode trazê-las de volta mais cedo.',
  'entities.abilities.bloodtrail_assault.description':
    'Por {duration} s, seus ganchos se espalham e sua fera acompanha cada mordida.',
  'entities.abilities.unleash_beast.description':
    'Gasta Ferocidade da Matilha: sua fera causa $d, acerta inimigos num raio de {radius} m com {secondAmount} ({secondaryClapMult~} a mais em todos menos o alvo) e entra em frenesi por {frenzyDuration} s: bate 25% mais forte e 35% mais rápido, e Tiro Funesto atinge também 2 inimigos ao lado do alvo.',
  'entities.abilities.startle_shot.description': 'Paralisa o alvo por {duration} s. Dano encerra o efeito.',
  'entities.abilities.deterrence.description': 'Você esquiva {value%} mais por {duration} s.',
  'entities.abilities.multi_shot.description':
    'Um leque de flechas: $d de dano a inimigos num raio de {radius} m do ponto escolhido.',
  'entities.abilities.frost_trap.description':
    'Arma aos seus pés uma armadilha que congela por {duration} s o primeiro inimigo que a tocar.',
  'entities.abilities.aspect_of_the_wild.description':
    'Aliados num raio de {radius} m ganham {amount} de poder de ataque e atacam {mult~} mais rápido por 5 min.',
  'entities.abilities.pack_rally.description':
    'Você assume a Feição do Corredor e reúne aliados num raio de {radius} m: por {duration:2} s, correm {value~} mais rápido e atacam e lançam feitiços 10% mais rápido.',
  'entities.abilities.sinister_strike.description': 'Talho rápido: {weaponDamage} mais $d. Dá 1 ponto de combo.',
  'entities.abilities.sinister_strike.specNote_combat': 'Durante Limite, vira Murro Certeiro.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Acrescenta um acúmulo de Ritual da Peçonha.',
  'entities.abilities.eviscerate.description': 'Golpe finalizador: $d de dano.',
  'entities.abilities.eviscerate.specNote_combat':
    'Com 4 ou mais pontos de combo, inicia Limite por 8 s e, enquanto dura, vira Apagão.',
  'entities.abilities.eviscerate.specNote_assassination': 'Com 6 acúmulos de Ritual da Peçonha, vira Rasgo Peçonhento.',
  'entities.abilities.garrote.description':
    'Passa um arame no pescoço: $d de dano e mais $o em {duration} s. Dá 1 ponto de combo.',
  'entities.abilities.garrote.specNote_subtlety': 'Em furtividade, acumula Penumbra.',
  'entities.abilities.stealth.description':
    'Você some nas sombras e se move {value~} mais devagar. Atacar ou sofrer dano revela você. Use de novo para sair.',
  'entities.abilities.stealth.specNote_subtlety':
    'Ataques em furtividade acumulam Penumbra; com 3, o próximo sai de graça e dispensa a furtividade.',
  'entities.abilities.backstab.description': 'Apunhala pelas costas: {weaponDamage} mais $d. Dá 1 ponto de combo.',
  'entities.abilities.backstab.specNote_assassination': 'Acrescenta um acúmulo de Ritual da Peçonha.',
  'entities.abilities.ambush.description': 'Ataca o alvo pelas costas: {weaponDamage} mais $d. Dá 1 ponto de combo.',
  'entities.abilities.ambush.specNote_subtlety':
    'Em furtividade, acumula Penumbra. Com 3 de Penumbra, funciona de qualquer lado.',
  'entities.abilities.gouge.description':
    'Uma estocada de $d de dano que cega de dor por {duration} s e dá 1 ponto de combo. Dano encerra o efeito.',
  'entities.abilities.kick.description': 'Interrompe o alvo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.evasion.description': 'Você esquiva {value%} mais por {duration} s.',
  'entities.abilities.kidney_shot.description':
    'Finalizador que atordoa por {base} s, mais {perCombo} s por ponto de combo.',
  'entities.abilities.cheap_shot.description': 'Em furtividade: atordoa por {duration} s e dá 2 pontos de combo.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Em furtividade, acumula Penumbra.',
  'entities.abilities.slice_and_dice.description':
    'Finalizador: você ataca {mult~} mais rápido por {basedur} s, mais {perCombo} s por ponto de combo.',
  'entities.abilities.sprint.description': 'Você corre {value~} mais rápido por {duration} s.',
  'entities.abilities.sap.description': 'Apaga um inimigo distraído por {duration} s. Dano o acorda.',
  'entities.abilities.crippling_poison.description':
    'Unta suas armas por 30 min: acertos podem deixar o alvo 40% mais lento por 8 s.',
  'entities.abilities.venom_dart.description': 'Um dardo envenenado: $d de dano e 1 ponto de combo.',
  'entities.abilities.venom_dart.specNote_assassination': 'Acrescenta um acúmulo de Ritual da Peçonha.',
  'entities.abilities.expose_armor.description':
    'Finalizador que tira 2% da armadura do alvo por ponto de combo, até $d%, por 30 s.',
  'entities.abilities.rupture.description':
    'Ferida finalizadora que sangra por {baseDuration} s, mais {perComboDuration} s por ponto de combo: $o de dano com cinco.',
  'entities.abilities.instant_poison.description': 'Unta suas armas por 30 min: $d a mais de dano por acerto.',
  'entities.abilities.deadly_poison.description':
    'Unta suas armas com algo pior por 30 min: $d a mais de dano por acerto.',
  'entities.abilities.vanish.description': 'Some em furtividade por até {duration} s, mesmo em combate.',
  'entities.abilities.adrenaline_rush.description': 'A energia volta duas vezes mais rápido por {duration} s.',
  'entities.abilities.blind.description': 'Cega o alvo por {duration} s. Dano encerra o efeito.',
  'entities.abilities.cold_blood.description': 'Seu próximo ataque em até {duration} s é crítico.',
  'entities.abilities.blade_flurry.description':
    'Por {duration} s, você ataca {value~} mais rápido e atinge um segundo inimigo.',
  'entities.abilities.hemorrhage.description':
    'Um corte de {weaponDamage} mais $d e 1 ponto de combo. O alvo sangra {value%} mais por {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Você esquiva {value%} mais por {duration} s; inimigos próximos ficam {mult~} mais lentos.',
  'entities.abilities.flurry_of_knives.description': 'Facas atingem inimigos num raio de {radius} m: $d de dano.',
  'entities.abilities.veilstrike.description':
    'Um golpe de {weaponDamage} mais $d e 1 ponto de combo. Você causa {value%} mais dano por {duration} s.',
  'entities.abilities.ghostly_strike.description':
    'Um golpe de {weaponDamage} mais $d e 1 ponto de combo. Você esquiva {value%} mais por {duration} s.',
  'entities.abilities.cloak_of_shadows.description':
    'Livra você de magia nociva. Você sofre {value%} menos dano por {duration} s.',
  'entities.abilities.shadowstep.description': 'Atravessa a sombra até as costas de um inimigo.',
  'entities.abilities.body_blow.description':
    'Um gancho pesado: {weaponDamage} mais $d. Dá 2 pontos de combo e acumula Limite.',
  'entities.abilities.knockout_blow.description':
    'Gasta todo o Limite num golpe finalizador: $d de dano, 25% mais forte por Limite acumulado. Devolve {amount} de energia.',
  'entities.abilities.thieves_chorus.description':
    'Seu grupo num raio de {radius} m ataca e lança feitiços {mult~} mais rápido por {duration} s. Depois, falta fôlego para outra dessas por um tempo.',
  'entities.abilities.preparation.description':
    'Deixa prontos na hora Pernas pra Que Te Quero, Pé de Fantasma e Passo de Fumaça.',
  'entities.abilities.venomrend.description':
    'Gasta o Ritual da Peçonha num golpe finalizador: $d de dano. Seus sangramentos no alvo estouram na hora, uma ferida nova causa $o em {duration} s e você recupera {amount} de energia.',
  'entities.abilities.smite.description': 'Um verso ardente: $d de dano Sagrado.',
  'entities.abilities.lesser_heal.description': 'Cura um aliado em $d.',
  'entities.abilities.power_word_fortitude.description': 'Seu grupo ganha {value}% de Vigor por 30 min.',
  'entities.abilities.holy_nova.description':
    'Cura seu grupo em $d num raio de {radius} m e queima os inimigos ali: {secondAmount} de dano Sagrado.',
  'entities.abilities.shadow_word_pain.description':
    'Uma elegia que apodrece o alvo: $o de dano de Sombra em {duration} s.',
  'entities.abilities.veilstep.description': 'Atravessa o véu, {distance} m à frente.',
  'entities.abilities.mind_blast.description': 'Parte a mente: $d de dano de Sombra.',
  'entities.abilities.power_word_shield.description': 'Protege um aliado de $d de dano por {duration} s.',
  'entities.abilities.renew.description': 'Cura um aliado em $o ao longo de {duration} s.',
  'entities.abilities.psychic_scream.description':
    'Inimigos num raio de {radius} m fogem por {duration} s. Dano pode encerrar o efeito.',
  'entities.abilities.scouring_mercy.description':
    'Fere um inimigo com $d de dano Sagrado ou cura um aliado em {secondAmount}. Aliados ligados pela Doutrina são curados em 30% do dano.',
  'entities.abilities.prayer_of_healing.description': 'Cura seu grupo em $d num raio de {radius} m.',
  'entities.abilities.seraphic_vigil.description':
    'Vela por um aliado por {duration} s. Se um golpe o deixar abaixo de 35% da vida, ele é curado em $b.',
  'entities.abilities.summon_tithefiend.description':
    'Gasta todo o Dízimo da Penumbra para evocar um Demônio do Dízimo por 6 a 15 s. A cada 2 s, ele causa 20 a 24 de dano de Sombra e 15% do seu poder mágico, e mais por acúmulo extra.',
  'entities.abilities.shadowform.description':
    'Você causa {value%} mais dano de Sombra e sofre {value2%} menos dano. Curar encerra o efeito.',
  'entities.abilities.power_infusion.description': 'Um aliado lança feitiços {value~} mais rápido por {duration} s.',
  'entities.abilities.heal.description': 'Cura um aliado em $d.',
  'entities.abilities.mind_flay.description':
    'Desgasta a mente do alvo: $d de dano de Sombra por segundo, por {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'Um aliado sofre {value%} menos dano por {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Cante por {duration} s e cure seu grupo em $d num raio de {radius} m a cada 2 s.',
  'entities.abilities.flash_heal.description': 'Cura rapidamente um aliado em $d.',
  'entities.abilities.silence.description': 'Silencia o alvo por {duration} s.',
  'entities.abilities.mind_sear.description':
    'Queima a mente de inimigos num raio de {radius} m do ponto escolhido: $d de dano de Sombra por segundo, por {duration} s.',
  'entities.abilities.inner_focus.description':
    'Seu próximo feitiço em até {duration} s é grátis e não pode ser interrompido.',
  'entities.abilities.desperate_prayer.description': 'Cura você na hora em {pct%} da sua vida.',
  'entities.abilities.frostbrand_weapon.description': 'Não é mais ensinada.',
  'entities.abilities.lightning_bolt.description': 'Lança um arco de raio: $d de dano de Natureza.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Cada acerto guarda 1 Trovão.',
  'entities.abilities.healing_wave.description': 'Cura um aliado em $d.',
  'entities.abilities.rockbiter_weapon.description':
    'Prende pedra à sua arma por 30 min: $d a mais de dano por acerto.',
  'entities.abilities.lightning_shield.description':
    'Um anel de {charges} faíscas gira à sua volta por 10 min. Cada uma atinge um agressor: $b de dano de Natureza.',
  'entities.abilities.earth_shock.description': 'Sacode o alvo: $d de dano. Interrompe-o por {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Seta Voltaica e Galho do Céu acumulam Trovão, até 5. Choque da Terra e Despertar da Falha o soltam. Seta Voltaica tem 25% de chance de deixar Galho do Céu pronto por 10 s: instantâneo, pela metade do preço e valendo 3 de Trovão.',
  'entities.abilities.flametongue_weapon.description':
    'Sua arma arde por 30 min: $d de dano de Fogo por acerto e $b de poder mágico.',
  'entities.abilities.elemental_mastery.description':
    'Sua próxima Seta Voltaica ou Galho do Céu em até 12 s é instantânea, e sua próxima explosão de Trovão é mais forte.',
  'entities.abilities.galeheart_weapon.description':
    'Prende o vendaval à sua arma por 30 min: seus acertos mantêm a Cadência do Espírito Guerreiro, e o vento os repete.',
  'entities.abilities.warspirit_cadence.description':
    'A cada 3 acertos de arma, você ganha Conjuro da Tormenta: a próxima seta ou cura é instantânea e sai pela metade do preço.',
  'entities.abilities.stormstrike.description': 'Golpe trovejante: {weaponDamage} mais $d.',
  'entities.abilities.lifespring_weapon.description':
    'Prende uma fonte à sua arma por 30 min: parte da sua cura se junta no aliado como Corrente Curativa.',
  'entities.abilities.tidecall.description': 'Uma onda cura um aliado em $d na hora.',
  'entities.abilities.flame_shock.description': 'Queima o alvo: $d de dano e mais $o em {duration} s.',
  'entities.abilities.ghost_wolf.description':
    'Como lobo fantasma, você corre {value~} mais rápido. Atacar encerra o efeito.',
  'entities.abilities.frost_shock.description': 'Gela o alvo: $d de dano. Deixa-o {mult~} mais lento por {duration} s.',
  'entities.abilities.chain_heal.description':
    'Cura um aliado em $d e salta para mais {jumps}, curando {falloff%} do anterior a cada salto.',
  'entities.abilities.unleash_weapon.description':
    'Solta o espírito da sua arma. Pira queima e guarda 2 de Trovão, Vendaval golpeia e acelera você, Pedra golpeia, provoca e protege você, Fonte Viva estoura a Corrente Curativa de um aliado.',
  'entities.abilities.chain_lightning.description':
    'Um raio atinge o alvo e mais {jumps} inimigos: $d de dano de Natureza em cada um.',
  'entities.abilities.stormsurge.description':
    'Gastar Conjuro da Tormenta tem 25% de chance de deixar Golpe Ancestral pronto.',
  'entities.abilities.earthquake.description':
    'O chão num raio de {radius} m do ponto escolhido treme por {duration} s: $d de dano de Natureza a cada {interval} s. Com 5 de Trovão, gasta tudo e bate em dobro.',
  'entities.abilities.bloodlust.description':
    'Seu grupo num raio de {radius} m ataca e lança feitiços {mult~} mais rápido por {duration} s. Só se anima assim de novo depois de 10 min.',
  'entities.abilities.elemental_trance.description':
    'Por {duration} s, você sofre {value%} menos dano, e 20% do dano que causa volta como mana.',
  'entities.abilities.ancestor_return.description':
    'Traz de volta à vida todos os caídos do seu grupo num raio de 40 m, com {hpFrac%} da vida e da mana.',
  'entities.abilities.stoneward.description':
    'Guarda um aliado por 60 s. Cada um dos próximos 6 golpes o cura em 5% da vida, no máximo a cada 3 s.',
  'entities.abilities.earthbind.description':
    'Enraíza inimigos num raio de {radius} m do ponto escolhido por {duration} s, depois os deixa 40% mais lentos por 6 s.',
  'entities.abilities.healing_stream.description': 'Uma fonte cura um aliado em $o ao longo de {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'Por 12 s, seus espíritos atendem bem mais depressa: Trovão, Cadência e Corrente Curativa se acumulam mais rápido.',
  'entities.abilities.fireball.description': 'Lança uma bola de brasas: $d de dano de Fogo e mais $o em {duration} s.',
  'entities.abilities.frost_armor.description': 'Cobre você de escarcha: $b a mais de armadura por 30 min.',
  'entities.abilities.arcane_intellect.description': 'Seu grupo ganha {value}% de Intelecto por 30 min.',
  'entities.abilities.frostbolt.description':
    'Uma lança de geada: $d de dano de Gelo. Deixa o alvo {mult~} mais lento por {duration} s.',
  'entities.abilities.conjure_water.description': 'Tira do nada 2 garrafas de água. Graus maiores fazem água melhor.',
  'entities.abilities.conjure_food.description': 'Tira do nada 2 pães. Graus maiores fazem pão melhor.',
  'entities.abilities.frost_nova.description':
    'O gelo explode de você: inimigos num raio de {radius} m sofrem $d de dano de Gelo e ficam enraizados por {duration} s. Dano pode soltá-los.',
  'entities.abilities.arcane_missiles.description':
    'Dispara um dardo por segundo por {duration} s, cada um de $d de dano Arcano. Gasta suas Cargas Arcanas para bater mais forte.',
  'entities.abilities.temporal_barrier.description': 'Protege um aliado de $d de dano por {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Causa $d de dano Arcano e deixa uma Carga Arcana, até 4. Cada uma torna o próximo Surto de Éter mais forte, mais rápido e bem mais caro.',
  'entities.abilities.temporal_mend.description': 'Faz as feridas voltarem atrás: cura um aliado em $d.',
  'entities.abilities.fire_blast.description':
    'Brasas caem na hora sobre o alvo: $d de dano de Fogo. Dá para usar durante um lançamento.',
  'entities.abilities.pyroblast.description':
    'Uma grande lança de chamas: $d de dano de Fogo e mais $o em {duration} s.',
  'entities.abilities.hot_streak.description':
    'Dois críticos de fogo seguidos deixam sua próxima Lança da Pira ou Golpe Flamejante instantâneo e grátis.',
  'entities.abilities.blazing_barrier.description': 'Absorve $d de dano por {duration} s e queima agressores em $b.',
  'entities.abilities.ice_lance.description': 'Um estilhaço: $d de dano. O triplo em alvos congelados.',
  'entities.abilities.fingers_of_frost.description':
    'Lança de Geada tem 15% de chance de fazer sua próxima Lança de Gelo acertar como se o alvo estivesse congelado. Guarda 2.',
  'entities.abilities.brain_freeze.description':
    'Lança de Geada tem 20% de chance de deixar seu próximo Açoite Invernal instantâneo e grátis.',
  'entities.abilities.ice_barrier.description': 'Um véu de gelo absorve $d de dano por {duration} s.',
  'entities.abilities.blink.description': 'Um passo de {distance} m à frente que livra você de raízes.',
  'entities.abilities.polymorph.description':
    'Transforma uma fera ou humanoide em ovelha por {duration} s. Ela se cura rápido, e dano desfaz o feitiço.',
  'entities.abilities.arcane_explosion.description': 'Explosão em inimigos num raio de {radius} m: $d de dano.',
  'entities.abilities.temporal_echo.description':
    'Cura um aliado em $d. Por {duration} s, parte do seu dano Arcano o cura também.',
  'entities.abilities.collective_reversal.description':
    'Desfaz a morte de todos os caídos do seu grupo num raio de 40 m. Eles voltam com {hpFrac%} da vida e da mana.',
  'entities.abilities.flurry.description':
    'Três açoites de gelo, cada um de $d de dano de Gelo. Os próximos 2 feitiços tratam o alvo como congelado.',
  'entities.abilities.counterspell.description': 'Interrompe o alvo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Seu próximo feitiço em até {duration} s é instantâneo.',
  'entities.abilities.summon_water_elemental.description': 'Um Elemental da Água luta ao seu lado.',
  'entities.abilities.perfect_moment.description':
    'Dá 4 Cargas Arcanas na hora. Por 10 s, Dardos de Éter não as gasta.',
  'entities.abilities.scorch.description':
    'Escalda o alvo: $d de dano de Fogo. Você corre {value~} mais rápido por {duration} s. Dá para lançar em movimento.',
  'entities.abilities.combustion.description': 'Seus feitiços de fogo têm {value%} mais críticos por {duration} s.',
  'entities.abilities.ignition.description': 'Seus críticos de fogo queimam 30% do dano em 6 s.',
  'entities.abilities.cauterize.description':
    'Um golpe que mataria você deixa você com 30% da vida e queima você por 6 s. Pode salvar você de novo após 5 min.',
  'entities.abilities.blizzard.description':
    'Cai gelo num raio de {radius} m do ponto escolhido por {duration} s: $d de dano de Gelo por segundo e {slowMult~} de lentidão. Cada acerto traz Orbe Congelado de volta mais cedo.',
  'entities.abilities.shatter.description': 'Seus feitiços têm 30% mais críticos contra alvos congelados.',
  'entities.abilities.fireball_form.description':
    'Você vira uma brasa flutuante, {value~} mais rápida, que não ataca nem lança feitiços. Use de novo para voltar.',
  'entities.abilities.evocation.description': 'Canalize por {duration} s e recupere {amount} de mana por segundo.',
  'entities.abilities.temporal_cascade.description':
    'Cura em $d um aliado e os mais próximos num raio de {radius} m, {maxTargets} ao todo. Por {duration} s, parte do seu dano Arcano os cura também.',
  'entities.abilities.flamestrike.description':
    'Uma coluna de fogo atinge inimigos num raio de {radius} m do ponto escolhido: $d de dano de Fogo.',
  'entities.abilities.icy_veins.description': 'Você lança feitiços {value~} mais rápido por {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Gela os inimigos à sua frente: $d de dano de Gelo. Deixa-os {slowMult~} mais lentos por {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Você causa e cura {value%} mais por {duration} s.',
  'entities.abilities.temporal_rewind.description':
    'Aliados num raio de {radius} m recuperam {fraction%} do dano sofrido nos últimos {windowSec} s, até {maxHpFraction%} da vida.',
  'entities.abilities.temporal_hourglass.description':
    'Deixa uma ampulheta que espera $g s. Um inimigo nela fica suspenso por $e s ($p s contra jogadores) ou até se ferir. Você ou um aliado descansa em estase por $t s, cura $h% e tem recargas $s% mais rápidas ($a% para um aliado).',
  'entities.abilities.dragons_breath.description':
    'Segure para tomar fôlego e solte um cone de fogo: de $d de dano de Fogo e {incapacitateDuration} s de torpor até {secondAmount} e {incapacitateDuration:4} s. Fôlego cheio é sempre crítico.',
  'entities.abilities.deep_freeze.description': 'Congela o alvo por inteiro por {duration} s.',
  'entities.abilities.ice_block.description': 'O gelo protege você de tudo por {duration} s. Você não pode agir.',
  'entities.abilities.frozen_orb.description':
    'Um orbe de gelo flutua à frente por {duration} s: $d de dano de Gelo por segundo num raio de {radius} m, 30% de lentidão e Sincelos para você.',
  'entities.abilities.temporal_reversal.description':
    'Desfaz a morte de um aliado, mesmo em combate. Ele volta com {hpFrac%} da vida e da mana.',
  'entities.abilities.meteor.description':
    'Uma estrela cai no ponto escolhido: $d de dano de Fogo num raio de {radius} m. Depois, o chão queima {secondAmount} por segundo, por {duration} s.',
  'entities.abilities.glacial_spike.description':
    'Gasta 5 Sincelos numa grande estaca: $d de dano de Gelo. O alvo fica enraizado por {duration} s.',
  'entities.abilities.glacial_front.description':
    'Segure para juntar uma frente de gelo e solte: de $d de dano de Gelo até {secondAmount}, com {slowMult~} de lentidão por {slowDuration} s. A frente cheia também enraíza.',
  'entities.abilities.temporal_acceleration.description':
    'Seu grupo num raio de {radius} m ataca e lança feitiços {mult~} mais rápido por {duration} s. Só se acelera assim de novo depois de 10 min.',
  'entities.abilities.ice_floes.description': 'Por {duration} s, você pode lançar feitiços em movimento.',
  'entities.abilities.spellsteal.description': 'Tira um efeito positivo de um inimigo e dá a você.',
  'entities.abilities.mass_barrier.description':
    'Protege seu grupo num raio de {radius} m de {amount} de dano por {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Você some de vista por {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'Um anel de gelo dura {duration:2} s e enraíza por {duration} s os inimigos que o cruzam.',
  'entities.abilities.cold_snap.description': 'Deixa prontas suas defesas de gelo.',
  'entities.abilities.overload.description':
    'Seu próximo feitiço é {value%} mais forte, antes do que seu poder mágico soma.',
  'entities.abilities.power_echo.description': 'Seu próximo feitiço atinge de novo com {value%} da força.',
  'entities.abilities.rune_of_power.description':
    'Uma runa por {duration} s: aliados sobre ela causam {allyBuffPct%} mais dano.',
  'entities.abilities.voidfeast.description': 'Não é mais ensinada.',
  'entities.abilities.death_coil.description': 'Não é mais ensinada.',
  'entities.abilities.summon_succubus.description': 'Não é mais ensinada.',
  'entities.abilities.summon_felhunter.description': 'Não é mais ensinada.',
  'entities.abilities.summon_felguard.description': 'Não é mais ensinada.',
  'entities.abilities.summon_doomguard.description': 'Não é mais ensinada.',
  'entities.abilities.shadow_bolt.description': 'Lança uma seta sombria: $d de dano de Sombra.',
  'entities.abilities.demon_skin.description': 'Endurece sua pele: $b a mais de armadura por 30 min.',
  'entities.abilities.summon_imp.description': 'Evoca uma Cria das Brasas que atira fogo nos inimigos.',
  'entities.abilities.immolate.description': 'Queima o alvo: $d de dano de Fogo e mais $o em {duration} s.',
  'entities.abilities.corruption.description': 'Apodrece o alvo: $o de dano de Sombra em {duration} s.',
  'entities.abilities.life_tap.description': 'Troca $d de vida por {mana} de mana.',
  'entities.abilities.evil_eye.description': 'Põe seu olho no alvo. O que ele faz alimenta sua Condenação.',
  'entities.abilities.needle_of_fate.description':
    'Perfura o alvo: $d de dano de Sombra. Dá {condemnation} de Condenação e um Fio do Destino.',
  'entities.abilities.soul_harvest.description': 'Ceifa o alvo: $d de dano de Sombra. Dá um Fragmento de Alma.',
  'entities.abilities.raise_graveguard.description': 'Ergue um Guarda-Cova que provoca seus inimigos.',
  'entities.abilities.chaos_bolt.description': 'Uma seta de ruína: $d de dano de Fogo.',
  'entities.abilities.conflagrate.description': 'Puxa na hora um pulso do seu Imolar. Dá 1 de Ruína.',
  'entities.abilities.summon_voidwalker.description': 'Evoca uma Sombra Soturna que segura seus inimigos.',
  'entities.abilities.fear.description': 'Apavora o alvo por {duration} s. Dano pode encerrar o efeito.',
  'entities.abilities.soul_lance.description': 'Gasta 2 Fragmentos de Alma para perfurar o alvo: $d de dano de Sombra.',
  'entities.abilities.curse_of_agony.description': 'Atormenta o alvo: $o de dano de Sombra em {duration} s.',
  'entities.abilities.sentence.description':
    'Gasta toda a Condenação num julgamento: $d de dano de Sombra no mínimo, com 20, e {secondAmount} com 100. Cada Fio do Destino soma 10%. A partir de 50, cura você em 20% do dano; de 80, inimigos num raio de 8 m sofrem 30% dele.',
  'entities.abilities.raise_skeletal_warrior.description': 'Ergue um Guerreiro Esqueleto por {duration} s.',
  'entities.abilities.drain_life.description':
    'Drena $d de dano de Sombra por segundo, por {duration} s, e cura você em {healFrac%} disso.',
  'entities.abilities.bone_armor.description': 'Protege você de $d de dano por {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Chove fogo num raio de {radius} m do ponto escolhido por {duration} s: $d de dano de Fogo por segundo.',
  'entities.abilities.spell_lock.description': 'Interrompe o inimigo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Amarra um aliado, ou você, aos seus crimes: golpes em inimigos marcados alimentam a Condenação.',
  'entities.abilities.corpse_explosion.description':
    'Explode um dos seus lacaios: $d de dano de Sombra em volta do ponto escolhido.',
  'entities.abilities.searing_pain.description': 'Escalda o alvo: $d de dano de Fogo. Atrai a raiva dele.',
  'entities.abilities.siphon_life.description': 'Tira $o de vida em {duration} s e dá a você.',
  'entities.abilities.raise_bone_mage.description': 'Ergue um Mago de Ossos por {duration} s.',
  'entities.abilities.shadowburn.description': 'Queima um inimigo à beira da morte: $d de dano. Dá 2 de Ruína.',
  'entities.abilities.hex_of_violence.description':
    'Cada um dos próximos {charges} ataques do alvo o fere em {damage:1} e dá {condemnation} de Condenação.',
  'entities.abilities.ossuary_mark.description':
    'Guarda um quarto do dano que você e seus lacaios causam ao alvo por {duration} s, até {value2}, e então explode. Use de novo, quando estiver pronta, para explodir antes.',
  'entities.abilities.cinderhide.description':
    'O fogo envolve você por {duration} s: {value%} menos dano sofrido e {value:2} de dano de Fogo em quem ataca de perto.',
  'entities.abilities.umbral_anchor.description':
    'Deixa uma âncora por 2 min. Use de novo a até {maxDistance} m para voltar a ela.',
  'entities.abilities.cruel_pact.description': 'Pague {hpPct%} da sua vida por {condemnation} de Condenação.',
  'entities.abilities.reaping_command.description': 'Todos os seus lacaios golpeiam o alvo de uma vez.',
  'entities.abilities.desolation.description':
    'A cada 2 usos de Conflagrar, sua próxima Seta da Ruína ou Chuva de Fogo sai mais rápido. Acumula duas vezes.',
  'entities.abilities.coven.description': 'Marca até 3 inimigos em volta do alvo com olhos menores por {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Sacrifica seu lacaio erguido mais fraco para curar {healPct%} da sua vida.',
  'entities.abilities.ruinous_brand.description':
    'Marca um inimigo por {duration} s. Ele sofre também parte dos seus próximos 3 feitiços diretos.',
  'entities.abilities.soulwell.description': 'Ergue um poço que dá Pedras da Alma ao seu grupo por 3 min.',
  'entities.abilities.vicarious_suffering.description':
    'Assume um quinto das feridas de um aliado por {duration} s e as transforma em Condenação.',
  'entities.abilities.funeral_harvest.description':
    'Inimigos que morrem sob seus ataques deixam um Fragmento de Alma, no máximo um a cada 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Por {duration} s, cada aumento de Condenação causa $d de dano a 4 inimigos perto do seu olho.',
  'entities.abilities.raise_gravewing.description':
    'Gasta 3 Fragmentos de Alma para erguer uma Asa-Cova por {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Reivindica o alvo por {duration} s. Se ele morrer, você ganha 3 de Ruína. Queima $o.',
  'entities.abilities.possess_evil_eye.description':
    'Por {duration} s, seu olho fita duas vezes mais rápido e sua Sentença bate 20% mais forte, e depois de novo com 30% do dano.',
  'entities.abilities.unholy_command.description':
    'Seus lacaios causam {damage%} mais dano e agem {haste%} mais rápido por {duration} s.',
  'entities.abilities.summon_infernal.description': 'Um Colosso da Pira cai do céu e luta por {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Dá {gain} de Condenação e 3 Fios do Destino. A próxima Sentença devolve 30.',
  'entities.abilities.army_of_the_dead.description':
    'Ergue mais um de cada tipo de lacaio que você comanda, por {duration} s.',
  'entities.abilities.metamorphosis.description':
    'Você vira um lich por {duration} s: causa {value%} mais dano de Sombra, Lança da Alma atravessa e seu exército fica mais forte.',
  'entities.abilities.sacrilegious_march.description':
    'Você corre {value~} mais rápido e perde {healthDrainPctMax%} da vida por segundo. Acaba abaixo de {disableBelowHpPct%} da vida ou ao usar de novo.',
  'entities.abilities.curse_of_exhaustion.description': 'Deixa o alvo {mult~} mais lento por {duration} s.',
  'entities.abilities.howl_of_terror.description':
    'Inimigos num raio de {radius} m fogem por {duration} s. Dano pode encerrar o efeito.',
  'entities.abilities.dark_pact.description':
    'Pague {pct%} da sua vida atual por um escudo de {pct:2%} da sua vida máxima, por {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'Rasga o chão: inimigos num raio de {radius} m são puxados, sofrem $d de dano de Sombra e ficam atordoados por {stunSec} s. Chefes só sofrem o dano.',
  'entities.abilities.wrath.description': 'Lança uma seta de força selvagem: $d de dano de Natureza.',
  'entities.abilities.healing_touch.description': 'Cura um aliado em $d.',
  'entities.abilities.mark_of_the_wild.description': 'Seu grupo ganha {value}% em todos os atributos por 30 min.',
  'entities.abilities.rejuvenation.description': 'Cura um aliado em $o ao longo de {duration} s.',
  'entities.abilities.moonfire.description': 'Queima o alvo: $d de dano Arcano e mais $o em {duration} s.',
  'entities.abilities.bear_form.description': 'Você vira um urso: muito mais armadura e vida, raiva no lugar de mana.',
  'entities.abilities.maul.description': 'Golpe esmagador: {weaponDamage} mais $d.',
  'entities.abilities.growl.description': 'Força o alvo a atacar você.',
  'entities.abilities.moonkin_form.description':
    'Você vira asa-lunar: {value%} mais dano de feitiço e {value2}% mais armadura. Para curar, só na sua própria forma.',
  'entities.abilities.feral_charge.description':
    'Avança num inimigo. O urso o enraíza por {rootDuration} s, o felino o deixa {slowMult~} mais lento.',
  'entities.abilities.swiftmend.description':
    'Consome seu Rejuvenescer ou Floração Silvestre num aliado para curá-lo em $d na hora.',
  'entities.abilities.thorns.description': 'Espinhos ferem quem golpeia o aliado: $b de dano, por 10 min.',
  'entities.abilities.enrage.description':
    'Dá {amount} de raiva e mais ao longo de {duration} s. Pata Pesada vira Quebra-Tutano.',
  'entities.abilities.entangling_roots.description': 'Enraíza o alvo por {duration} s.',
  'entities.abilities.demoralizing_roar.description':
    'Inimigos num raio de {radius} m causam {pct%} menos dano por {duration} s.',
  'entities.abilities.starfire.description': 'Invoca a luz das estrelas: $d de dano Arcano.',
  'entities.abilities.cat_form.description': 'Você vira um felino: golpes mais rápidos, energia no lugar de mana.',
  'entities.abilities.claw.description': 'Uma patada de {weaponDamage} mais $d e 1 ponto de combo.',
  'entities.abilities.ferocious_bite.description': 'Mordida finalizadora: $d de dano.',
  'entities.abilities.swipe.description': 'Golpeia inimigos à frente num raio de {radius} m: $d de dano.',
  'entities.abilities.moonseed.description': 'Planta uma semente de luar: $d de dano e 3 de Maré da Lua.',
  'entities.abilities.regrowth.description': 'Cura um aliado em $d e mais $o ao longo de {duration} s.',
  'entities.abilities.bash.description': 'Atordoa o alvo por {duration} s.',
  'entities.abilities.rake.description':
    'Dilacera o alvo: $d de dano e um sangramento de $o em {duration} s. Dá 1 ponto de combo.',
  'entities.abilities.barkskin.description': 'Você sofre {value%} menos dano por {duration} s.',
  'entities.abilities.travel_form.description': 'Você vira um cervo veloz, {value~} mais rápido. Não dá para lutar.',
  'entities.abilities.prowl.description': 'Você some de vista e se move {value~} mais devagar.',
  'entities.abilities.bear_charge.description': 'Investe contra um inimigo e o derruba por {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Recupera {pctOfMax%} da sua vida em {duration} s.',
  'entities.abilities.faerie_fire.description': 'Tira 10% da armadura do alvo e o mantém à vista por {duration} s.',
  'entities.abilities.overbloom.description':
    'Estoura toda a sua cura periódica em {burst%} do que resta e planta Rejuvenescer de novo.',
  'entities.abilities.insect_swarm.description': 'Insetos picam: $o de dano de Natureza em {duration} s.',
  'entities.abilities.rip.description':
    'Ferida finalizadora que sangra por {baseDuration} s, mais {perComboDuration} s por ponto de combo: $o de dano com cinco.',
  'entities.abilities.dash.description': 'Você corre {value~} mais rápido por {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Dá {amount} de energia e {value:2%} de dano por {duration} s. Pata Rasgante vira Ceifa Rubra.',
  'entities.abilities.primal_reflexes.description': 'Você esquiva {value%} mais por {duration} s.',
  'entities.abilities.skull_bash.description': 'Interrompe o alvo e trava essa escola de magia por {lockout} s.',
  'entities.abilities.pounce.description': 'Salta das sombras: atordoa por {duration} s, 1 ponto de combo.',
  'entities.abilities.hibernate.description': 'Faz uma fera ou draconiano dormir por {duration} s.',
  'entities.abilities.challenging_roar.description': 'Todos os inimigos num raio de {radius} m atacam você.',
  'entities.abilities.hurricane.description':
    'Um vendaval ruge num raio de {radius} m do ponto escolhido por {duration} s: $d de dano de Natureza por segundo.',
  'entities.abilities.marrowbreak.description':
    'Quebra ossos: {weaponDamage} mais $d. Endurece você por {duration} s e acumula Sangue Antigo.',
  'entities.abilities.moonlash.description': 'Gasta 1 de Maré da Lua: $d de dano Arcano.',
  'entities.abilities.sunlance.description': 'Gasta 1 de Maré da Lua: $d de dano de Natureza na hora.',
  'entities.abilities.typhoon.description':
    'Sopra inimigos num raio de {radius} m {distance} m para trás e os deixa {dazeMult~} mais lentos por {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'Por {duration} s, seus golpes de urso e felino custam metade e batem {value%} mais forte.',
  'entities.abilities.innervate.description':
    'Recupera $b do seu recurso em ondas por {duration} s, em qualquer forma.',
  'entities.abilities.tranquility.description':
    'Cante por {duration} s e cure seu grupo em $d por segundo num raio de {radius} m.',
  'entities.abilities.redharvest.description':
    'Dois golpes dilacerantes, cada um de {weaponDamage} mais $d, e 2 pontos de combo. Acumula Sangue Antigo.',
  'entities.abilities.sport_shoot.description':
    'Segure para ganhar força e solte para chutar a gol. Com força demais, a bola vai por cima.',
  'entities.abilities.sport_pass.description':
    'Um passe firme e rasteiro para o companheiro que é seu alvo, na frente da corrida dele.',
  'entities.abilities.sport_dive.description':
    'Você se joga até o ponto mirado. Se a bola cruzar o caminho, fica com você.',
  'entities.abilities.sport_second_wind.description': 'As pernas voltam: você corre 50% mais rápido por 4 s.',
  'entities.specs.warrior.arms.description':
    'Mestre paciente das armas pesadas, quebra armaduras e acaba com os fracos.',
  'entities.specs.warrior.arms.mastery': 'Armas de duas mãos batem até {masteryTwoHandDmgPct%} mais forte.',
  'entities.specs.warrior.fury.description': 'Uma tormenta com uma arma em cada mão, mais forte quanto mais dura.',
  'entities.specs.warrior.fury.mastery': 'Suas armas atacam até {meleeHastePct%} mais rápido.',
  'entities.specs.warrior.prot.description': 'Um escudo para os outros: difícil de matar e difícil de ignorar.',
  'entities.specs.warrior.prot.mastery':
    'Você ganha até {armorPct%} de armadura, {maxHpPct%} de vida e {threatPct%} de ameaça.',
  'entities.talents.war_row_pursuit.description':
    'Cada inimigo que você mata dá {onKillSpeedPct%} de velocidade de movimento por 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Sua Arremetida também enraíza o alvo por {duration} s e o deixa {mult~} mais lento por {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Abaixo de 35% da vida, você recupera {secondWindPctPerSec%} dela por segundo.',
  'entities.talents.war_row_lingering_dread.description':
    'Inimigos sob seu Grito Intimidante aguentam {fearBreakPct%} da vida em dano antes que o medo passe.',
  'entities.talents.war_row_anger_management.description':
    'Seus ataques automáticos geram {autoRagePct%} mais raiva, e suas habilidades, {abilityRagePct%}.',
  'entities.talents.war_row_blood_offering.description':
    'Suas posturas ganham efeitos. Postura de Batalha: críticos de habilidades causam 15% mais dano. Postura do Berserker: ataques automáticos 5% mais rápidos. Postura de Guarda: um golpe que tiraria 20% ou mais da sua vida máxima causa 15% menos dano.',
  'entities.talents.war_row_battle_rhythm.description': 'A cada 3 habilidades usadas, a última gera 20% mais raiva.',
  'entities.talents.war_row_bloodbath.description':
    'Cada inimigo que você mata dá {bloodbathPct%} de chance de crítico e {bloodbathPct%} de dano por 8 s, acumulando até 25%.',
  'entities.talents.war_row_colossal_might.description':
    'Cada ponto de raiva gasto tira {cdrPerRage} s da recarga das suas grandes habilidades ofensivas, até 10 s a cada 30 s.',
  'entities.specs.paladin.holy.description':
    'Quem cura com uma luz que chega mais longe onde a esperança é mais curta.',
  'entities.specs.paladin.holy.mastery':
    'Você cura até {healPct%} mais, e suas curas críticas somam até {critDmgHealPct%} da cura.',
  'entities.specs.paladin.protection.description':
    'Um guardião que pisa em solo sagrado e atrai cada golpe para o escudo.',
  'entities.specs.paladin.protection.mastery':
    'Você ganha até {armorPct%} de armadura, {maxHpPct%} de vida e {threatPct%} de ameaça.',
  'entities.specs.paladin.retribution.description':
    'Um juiz de armadura que junta Devoção e a gasta num só veredito em chamas.',
  'entities.specs.paladin.retribution.mastery':
    'Édito Final, Queda da Aurora e Martelo da Ira ganham até {critPct%} de chance de crítico.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Por {duration} s depois de Passo Solar, nada deixa você lento.',
  'entities.talents.pal_r5_divine_steed.description':
    'Passo Solar chama um corcel de luz que carrega você por {paladinDivineSteed} s, os primeiros 2 s ainda {paladinDivineSteedBurstPct%} mais rápido.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Passo Solar também acelera aliados num raio de {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Proteção da Fé recarrega {cooldownPct%} mais cedo.',
  'entities.talents.pal_r8_steady_hands.description':
    'Dano não atrasa mais Luz Restauradora, que segue curando {paladinSteadyHandsHotPct%} em 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'O que Martelo da Graça cura também vira escudo para você, até 10% da sua vida.',
  'entities.talents.pal_r11_double_sentence.description': 'Malhete Fendedor guarda {bonusCharges} carga a mais.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Martelo da Graça deixa o alvo {mult~} mais lento por {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Passo Solar enraíza inimigos num raio de {radius} m por {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'Quando uma habilidade dá Devoção, você ganha mais 1, no máximo a cada 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Quando sua Ascensão acaba, 5 de Devoção ficam com você.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Uma habilidade fortalecida por Ascensão tem {paladinDivinePurposeChance%} de chance de não gastar a carga.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Ira Vingadora é {buffPct%} mais forte, mas dura {durationFlat} s a menos.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Ira Vingadora também faz você atacar e lançar feitiços {value~} mais rápido.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Ira Vingadora, e a Devoção que ela dá, recarrega {cooldownFlat} s mais cedo.',
  'entities.talents.pal_r20_dawn_echo.description':
    'A cada 6 s, uma habilidade que dá Devoção golpeia ou cura de novo com {paladinDawnEcho%} e dá mais {paladinDawnEchoDevotion}.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Sua última carga de Ascensão explode: 150 de dano Sagrado a inimigos num raio de 10 m e 150 de vida para o seu grupo num raio de 20 m.',
  'entities.talents.pal_r20_third_benediction.description': 'Ascensão Divina dá {ascensionChargeBonus} cargas a mais.',
  'entities.specs.hunter.beast_mastery.description': 'Líder de feras que luta como metade de uma dupla.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Seu companheiro bate até {petDmgPct%} mais forte e assume até {petDmgSharePct%} das suas feridas.',
  'entities.specs.hunter.marksmanship.description':
    'Arqueiro calmo que poupa fôlego e foco para o único tiro que conta.',
  'entities.specs.hunter.marksmanship.mastery': 'Seus críticos somam até {critDmgPhysPct%} do golpe.',
  'entities.specs.hunter.survival.description':
    'Mestre de armadilhas que fisga a presa, avança e nunca deixa a ferida fechar.',
  'entities.specs.hunter.survival.mastery': 'Suas armas atacam até {meleeHastePct%} mais rápido.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Feição do Corredor começa com um arranque: 60% mais rápido por 3 s, a cada 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Farpa Peçonhenta faz você correr {value~} mais rápido por {duration} s, a cada {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Abre-Trilhas guarda {bonusCharges} carga a mais.',
  'entities.talents.hun_r8_receding_shell.description':
    'Use Carapaça de novo para encerrá-la antes: metade do tempo restante sai da recarga.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Coração Selvagem também cura seu companheiro em 30% e tira 20% do dano que vocês dois sofrem por 4 s.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Tiro Atordoante e Corte Agrilhoante enraízam o alvo por 2 s, a cada 12 s por inimigo.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Armadilha Dentegelo enraíza todos os inimigos ao alcance e os deixa lentos por mais tempo.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'A cada 75 de foco gastos em tiros, sua próxima habilidade que devolve foco dá mais 20.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Uma Feição nova é forte por 6 s, a cada 20 s: a do Gavião devolve 50% mais foco, a da Irara tira 25% de todo o dano, a do Corredor corre 50% mais rápido.',
  'entities.talents.hun_r14_trapcraft.description':
    'Uma armadilha de raízes que se fecha dá 20 de foco e tira 5 s da recarga de Abre-Trilhas.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Você pode lutar dentro de Carapaça, mas ela só tira 40% do dano.',
  'entities.talents.hun_r17_pack_rally.description':
    'Em combate, Feição do Corredor vira União da Matilha: seu grupo corre 30% mais rápido e ataca e lança feitiços 10% mais rápido por 10 s.',
  'entities.talents.hun_r20_overdraw.description':
    'A cada 3 tiros, um sai com o arco no limite: bate 35% mais forte, e metade do golpe atinge 2 inimigos ao lado do alvo.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Seu companheiro morde tudo o que seus tiros acertam e, a cada 3 mordidas, pega todos em volta.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Uma armadilha de raízes marca inimigos por 8 s: seus próximos 3 tiros em um deles atingem também os outros com 40%.',
  'entities.specs.rogue.assassination.description':
    'Especialista em venenos que conta os cortes e deixa o sangue fazer o resto.',
  'entities.specs.rogue.assassination.mastery': 'Seus sangramentos e venenos causam até {dotDmgPct%} mais dano.',
  'entities.specs.rogue.combat.description': 'Bom de briga: vence batendo primeiro, por último e mais vezes.',
  'entities.specs.rogue.combat.mastery':
    'Seus ataques automáticos têm até {extraAttackPct%} de chance de golpear de novo na hora.',
  'entities.specs.rogue.subtlety.description': 'Uma sombra que junta Penumbra e abre cada luta do seu jeito.',
  'entities.specs.rogue.subtlety.mastery':
    'Golpe de Tocaia e Punhalada Covarde ganham até {critPct%} de chance de crítico e {dmgPct%} de dano.',
  'entities.talents.rog_r5_killers_pace.description':
    'Cada inimigo que você mata faz você correr {onKillSpeedPct%} mais rápido por {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Véu do Ocaso não deixa mais você lento.',
  'entities.talents.rog_r5_blindside_opening.description': 'Garrote dispensa Véu do Ocaso, mas custa {costPct%} mais.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Um golpe mortal deixa você com 10% da vida, uma vez a cada {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Ao atordoar ou cegar um inimigo, você sofre {foulPlayGuard%} menos dano por 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Gastar Penumbra corta seus custos pela metade por 6 s; sem Penumbra, uma abertura em furtividade devolve {amount} de energia.',
  'entities.talents.rog_r14_kill_chain.description':
    'Cada inimigo que você mata deixa {onKillCombo} pontos de combo para o próximo.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'A cada 3 usos de Talho Perverso, Punhalada Covarde, Murro Certeiro ou Veia Aberta, você recupera {amount} de energia.',
  'entities.talents.rog_r17_second_exit.description': 'Cada inimigo que você mata deixa Passo de Fumaça pronto.',
  'entities.talents.rog_r20_second_shadow.description':
    'Sua sombra repete seus golpes finalizadores com {secondShadowPct%} como dano de Sombra.',
  'entities.specs.priest.discipline.description': 'Quem cura com rigor: sua ira contra o inimigo remenda os fiéis.',
  'entities.specs.priest.discipline.mastery':
    'Suas curas e escudos são até {healPct%} mais fortes, e os escudos aguentam até {absorbPct%} a mais por cima.',
  'entities.specs.priest.holy.description': 'Pastor de muitos, cura o coro inteiro e vela por um.',
  'entities.specs.priest.holy.mastery':
    'Você cura até {healPct%} mais, e sua cura periódica é até {hotHealPct%} mais forte por cima.',
  'entities.specs.priest.shadow.description': 'Uma voz de elegias que amarra os aflitos e cobra o que devem.',
  'entities.specs.priest.shadow.mastery': 'Seu dano periódico é até {dotDmgPct%} mais forte.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Salmo de Proteção também faz quem o recebe correr 40% mais rápido por 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Passo do Véu livra você de raízes e lentidão e faz você correr 50% mais rápido por 3 s.',
  'entities.talents.pri_r5_processional_grace.description':
    'Por 4 s depois de Passo do Véu, você pode lançar feitiços em movimento.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Um golpe de {hpFrac%} da sua vida ergue um escudo de {amountPctMaxHp%}, a cada {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Quando seu Salmo de Proteção se esgota, sua próxima prece ou Hino Purificador é instantânea.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Quem quebra seu Salmo de Proteção fica enraizado por 2 s, a cada 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Cântico do Terror recarrega {cooldownFlat} s mais cedo e faz você correr {value~} mais rápido por {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Depois de cada {n} feitiços, o próximo é grátis.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Fratura Mental não custa nada e dá {amount} de mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'A cura da Doutrina remenda o Salmo do aliado; o excesso de Coro Restaurador vira escudo; os ecos da Efígie prolongam suas Elegias.',
  'entities.talents.pri_r17_twin_covenant.description':
    'A Doutrina liga dois aliados e cura 70% em vez de 30%; ou você mantém duas Vigílias, ou amarra duas Efígies.',
  'entities.talents.pri_r17_second_verse.description':
    'Misericórdia Purificadora, Coro Restaurador, Explosão de Halo e os ecos da Efígie repetem 40% depois de 2 s.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Um Salmo esgotado cura quem o tinha em 40%, uma Vigília cura também 3 aliados próximos e um Demônio do Dízimo completo fica 50% mais forte.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'A cada 3 preces, a última deixa uma bênção por {window} s: abaixo de {belowFrac%} da vida, ela cura quem a tem em {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description': 'Quem chama tormentas, guarda o Trovão e o solta num só golpe.',
  'entities.specs.shaman.elemental.mastery':
    'Seus feitiços batem até {spellDmgPct%} mais forte, e os críticos somam até {critDmgSpellPct%} do dano.',
  'entities.specs.shaman.enhancement.description': 'Combatente cuja arma responde com um feitiço a cada três golpes.',
  'entities.specs.shaman.enhancement.mastery':
    'Suas armas atacam até {meleeHastePct%} mais rápido, e Seta Voltaica custa até {costPct%} menos.',
  'entities.specs.shaman.restoration.description': 'Quem junta cura como água e rompe a represa na hora certa.',
  'entities.specs.shaman.restoration.mastery':
    'Você cura até {healPct%} mais e recupera mana até {manaRegenPct%} mais rápido.',
  'entities.talents.sha_r5_wolfstep.description': 'Escudo de Raios e Lobo Fantasma livram você de raízes e lentidão.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Escudo de Raios e Lobo Fantasma vêm com uma rajada: 60% mais rápido por 3 s, a cada 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Depois de um Choque, você pode lançar feitiços em movimento por {duration} s, a cada {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Cada faísca do seu Escudo de Raios cura você em {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Depois de um golpe de {hpFrac%} da sua vida, você sofre {value%} menos dano por {duration} s, a cada {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Choque de Geada também enraíza o alvo por {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Choque da Terra também silencia o alvo por {duration} s.',
  'entities.talents.sha_r14_flow_state.description': 'A cada 120 de mana que você gasta, seu próximo feitiço é grátis.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'O espírito da sua arma cresce: Pira alimenta o Trovão, Vendaval ecoa mais alto, Pedra protege melhor, Fonte Viva guarda mais.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Golpe Ancestral renova uma faísca de Escudo de Raios e dá 10 de mana, a cada 6 s; os demais ganham {amount} de mana por faísca.',
  'entities.talents.sha_r17_storm_recall.description':
    'A cada 4 usos de Seta Voltaica, Golpe Ancestral ou Águas Curativas, Liberar Arma fica pronta.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Ao soltar sua força, algo fica: 2 de Trovão, 1 passo da Cadência ou um quarto da Corrente Curativa.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Uma explosão de Trovão, um estouro de Corrente Curativa ou o feitiço após Conjuro da Tormenta se repete com 40%.',
  'entities.talents.sha_r20_living_weapon.description':
    'O espírito da sua arma age sozinho: Pira prepara uma Seta Voltaica, Vendaval golpeia mais 2 inimigos, Pedra protege você, Fonte Viva cura outro aliado.',
  'entities.specs.mage.fire.description':
    'Domina as chamas e encadeia críticos em explosões devastadoras. Velocidade, agressividade e muitos inimigos em chamas de uma vez.',
  'entities.specs.mage.fire.mastery':
    'Você ganha até {crit%} de chance de crítico, e seus críticos de fogo queimam o alvo em até {ignitionPct%} a mais do dano.',
  'entities.specs.mage.frost.description':
    'Controla o campo de batalha com gelo, lentidão e congelamento. Acumula poder glacial para destruir inimigos com ataques precisos.',
  'entities.specs.mage.frost.mastery':
    'Você ganha até {spellDmgPct%} de dano de feitiço e até {critVsRooted%} de chance de crítico contra inimigos enraizados e congelados.',
  'entities.specs.mage.arcane.description':
    'Manipula o tempo e o éter para proteger aliados. Prevê feridas, repete curas e desfaz o dano antes que seja tarde.',
  'entities.specs.mage.arcane.mastery':
    'Você tem até {manaPct%} mais mana e a recupera até {manaRegenPct%} mais rápido.',
  'entities.talents.mag_r5_twin_flicker.description': 'Passo Cintilante guarda {bonusCharges} carga a mais.',
  'entities.talents.mag_r5_dartstride.description':
    'Dá para usar Passo Cintilante no meio de um lançamento, e ele continua.',
  'entities.talents.mag_r8_warded.description':
    'Enquanto uma barreira sua aguenta, você sofre {barrierDrPct%} menos dano.',
  'entities.talents.mag_r8_temporal_rift.description': 'Suas barreiras também livram você de raízes.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Um golpe de {hpFrac%} da sua vida deixa Amarra de Gelo pronta e faz você correr {value~} mais rápido por {duration} s, a cada {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Enfeitiçar é instantâneo, mas leva {cooldownFlat} s para recarregar.',
  'entities.talents.mag_r11_rime_ambush.description': 'Amarra de Gelo guarda {bonusCharges} carga a mais.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Cada décimo da sua mana que você gasta tira {manaDefCdrPer10} s da recarga das suas defesas, até 10 s a cada 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Gelo depois de fogo, ou fogo depois de gelo, faz você causar 15% mais dano por 8 s, a cada 30 s.',
  'entities.specs.warlock.affliction.description':
    'Juiz dos condenados, alimenta-se dos atos deles e pronuncia a Sentença.',
  'entities.specs.warlock.affliction.mastery': 'Seu dano periódico é até {dotDmgPct%} mais forte.',
  'entities.specs.warlock.demonology.description': 'Mestre dos mortos que paga um exército em almas.',
  'entities.specs.warlock.demonology.mastery':
    'Seus lacaios batem até {petDmgPct%} mais forte e assumem até {petDmgSharePct%} das suas feridas.',
  'entities.specs.warlock.destruction.description': 'Incendeia mundos e junta Ruína para setas que encerram lutas.',
  'entities.specs.warlock.destruction.mastery': 'Seus feitiços críticos somam até {critDmgSpellPct%} do dano.',
  'entities.talents.wlk_r5_bane.description':
    'A cada 2 maldições ou Imolar, sua próxima Seta da Penumbra é instantânea.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Preço de Sangue faz você correr {warlockBlacktideSpeedPct%} mais rápido por 4 s, a cada 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Mordaça Abissal recarrega {cooldownFlat} s mais cedo e silencia por {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Podridão Rastejante, Maldição do Tormento e Imolar deixam o alvo 10% mais lento cada, até 30%; a próxima o enraíza por 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Preço de Sangue dá {dmgPct%} mais mana, e seu Poço das Almas dá a cada aliado um escudo de {warlockSoulwellWardPct%} da vida.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Pele de Demônio também tira {warlockFiendhideMagicDrPct%} do dano mágico.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Preço de Sangue faz você lançar feitiços {value~} mais rápido por {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'Depois de 1 s sem se mover, seus feitiços batem {warlockAshenFocus%} mais forte e dano não os atrasa mais.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Um inimigo que morre cedo sob suas maldições as paga de volta: a próxima, ou as duas próximas, são grátis.',
  'entities.talents.wlk_r17_death_coil.description':
    'Drenar Vida tira {dmgPct%} mais, e você pode andar enquanto drena.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Lance a mesma seta de novo em até 6 s e ela atinge uma segunda vez com 50%, a cada 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Uma interrupção não para mais seu lançamento, uma vez a cada 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'A cada 3 maldições ou Imolar, vem uma tormenta: você lança feitiços {value~} mais rápido por {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Suas setas batem {dmgPctVsDotted%} mais forte em inimigos sob suas maldições.',
  'entities.specs.druid.balance.description': 'Cria da lua que semeia Maré da Lua e a colhe em luz.',
  'entities.specs.druid.balance.mastery':
    'Você lança feitiços até {spellHastePct%} mais rápido, e eles batem até {spellDmgPct%} mais forte.',
  'entities.specs.druid.feral.description': 'Fera entre feras: muralha como urso, faca como felino.',
  'entities.specs.druid.feral.mastery':
    'Você ganha até {maxHpPct%} de vida, e suas garras batem até {meleeDmgPct%} mais forte.',
  'entities.specs.druid.restoration.description': 'Jardinagem dos vivos: planta a cura cedo e a colhe na hora certa.',
  'entities.specs.druid.restoration.mastery': 'Sua cura periódica é até {hotHealPct%} mais forte.',
  'entities.talents.dru_r5_wildshift.description': 'Mudar de forma livra você de raízes e lentidão.',
  'entities.talents.dru_r5_loping_stride.description':
    'Mudar de forma faz você correr 40% mais rápido por 3 s, a cada 15 s.',
  'entities.talents.dru_r5_skylark.description':
    'Dá para lançar Seta de Espinhos em movimento, mas ela custa {costPct%} mais.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Um golpe de {hpFrac%} da sua vida deixa sua próxima Cura Verde, Floração Silvestre ou Raízes Agarradoras instantânea, a cada {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Virar urso cura você em {amountPctMaxHp%}, a cada {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Raízes Agarradoras é instantânea, mas leva {cooldownFlat} s para recarregar.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Bordoada é grátis e recarrega {cooldownFlat} s mais cedo.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Você ganha {critVsRooted%} de chance de crítico contra inimigos enraizados.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Açoite Lunar e Lança Solar devolvem 6% da sua mana; sem Maré da Lua, a cada 3 usos de Seta de Espinhos ou Queimadura Lunar você ganha {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'A cada 4 golpes como urso ou felino, você se cura em {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Um Rejuvenescer que vai até o fim cura mais {amountPctMaxHp%} ao acabar, e Floração Plena o planta em todos que cura.',
  'entities.talents.dru_r20_natures_fury.description':
    'Como asa-lunar, você dá ao grupo {moonwingPartyCritPct%} de chance de crítico de feitiço; como fera, acumula Sangue Antigo mais rápido; Floração Plena acumula Verdor.',
  'entities.talents.dru_r20_wild_apex.description':
    'Assumir a forma de urso, felino ou asa-lunar faz você causar {value%} mais dano por {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'A cada 3 usos de Seta de Espinhos, Lança Estelar, Cura Verde ou Floração Silvestre, o próximo é instantâneo.',
};
