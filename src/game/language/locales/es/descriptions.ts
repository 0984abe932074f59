import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Pone todo tu peso en el próximo golpe: {weaponDamage} más $d, y genera más amenaza.',
  'entities.abilities.battle_shout.description':
    'Un bramido que da a tu grupo un {value} % más de poder de ataque durante 30 min.',
  'entities.abilities.battle_stance.description': 'Una postura firme con la que generas un 10 % más de ira.',
  'entities.abilities.overpower.description': 'Un golpe imposible de esquivar: {weaponDamage} más $d.',
  'entities.abilities.overpower.specNote_arms':
    'Tu próximo Golpe lisiador en {duration} s pega un {value%} más fuerte. Se acumula dos veces.',
  'entities.abilities.charge.description':
    'Te lanzas contra un enemigo, lo aturdes durante {duration} s y obtienes 9 de ira.',
  'entities.abilities.hamstring.description':
    'Un corte bajo: {weaponDamage} más $d. Ralentiza al objetivo un {mult~} durante {duration} s.',
  'entities.abilities.taunt.description': 'Obliga al objetivo a atacarte.',
  'entities.abilities.slam.description': 'Un golpe pesado: {weaponDamage} más $d.',
  'entities.abilities.measured_fury.description': 'Tus habilidades cuestan un 10 % menos de ira.',
  'entities.abilities.seasoned_soldier.description':
    'Tus ataques automáticos con armas de dos manos pegan un 15 % más fuerte, sin contar tu poder de ataque.',
  'entities.abilities.sudden_death.description':
    'Tus golpes tienen un 10 % de probabilidad de que Tumba temprana sea gratis y sirva contra cualquier objetivo, por sano que esté, durante 10 s.',
  'entities.abilities.mortal_strike.description':
    'Un golpe cruel: {weaponDamage} más $d. El objetivo recibe un {value%} menos de sanación durante {duration} s.',
  'entities.abilities.enrage_passive.description':
    'Mientras dura tu furia, infliges un 7 % más de daño y atacas un 25 % más rápido.',
  'entities.abilities.diabolical_twinstrike.description':
    'Golpe doble tiene un 20 % de probabilidad de conservar su carga.',
  'entities.abilities.cleaving_blows.description': 'Cosecha roja devuelve una carga de Golpe doble.',
  'entities.abilities.berserker_stance.description':
    'Una postura temeraria: un 3 % más de probabilidad de crítico, y tus críticos pegan un 3 % más fuerte.',
  'entities.abilities.bloodthirst.description':
    'Un golpe voraz: {weaponDamage} más $d. Te sana un {pct%} de tu salud, da {amount} de ira y tiene un {chance%} de probabilidad de enfurecerte.',
  'entities.abilities.thunder_clap.description':
    'Sacude la tierra: $d de daño a los enemigos a {radius} m o menos, cuyos golpes tardan un {mult~} más durante {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Arranca el $d % de la armadura del objetivo durante 30 s y atrae mucha amenaza. Se acumula {maxStacks} veces.',
  'entities.abilities.shield_slam.description': 'Un golpe de escudo que inflige $d de daño y da {amount} de ira.',
  'entities.abilities.defensive_stance.description':
    'Una postura cauta: generas un 30 % más de amenaza, pero infliges y recibes un {value~} menos de daño.',
  'entities.abilities.bloodrage.description': 'Sacrifica un {pct%} de tu salud a cambio de {amount} de ira.',
  'entities.abilities.stormthrow.description': 'Arroja un arma que inflige $d de daño.',
  'entities.abilities.raging_gale.description':
    'Golpea dos veces, cada una por {weaponDamage} más $d, y da {amount} de ira.',
  'entities.abilities.revenge.description':
    'Inflige $d de daño a los enemigos frente a ti, hasta {radius} m. Si esquivas, paras o bloqueas, puede salirte gratis.',
  'entities.abilities.raised_guard.description': 'Recibes un {value%} menos de daño físico durante {duration} s.',
  'entities.abilities.pummel.description': 'Interrumpe al objetivo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Los golpes críticos hacen sangrar: un 20 % de su daño en 6 s.',
  'entities.abilities.whirlwind.description': 'Golpea a todos los enemigos a {radius} m o menos: $d de daño.',
  'entities.abilities.red_harvest.description':
    'Tres golpes salvajes, cada uno por {weaponDamage} más $d, que te dejan enfurecido durante {duration} s.',
  'entities.abilities.furious_mending.description': 'Recuperas un {pct%} de tu salud en {duration} s.',
  'entities.abilities.last_stand.description': 'Tu salud aumenta un {value} % durante {duration} s.',
  'entities.abilities.berserker_rage.description':
    'Te sacudes el miedo y el aturdimiento, y te enfureces durante {duration} s.',
  'entities.abilities.execute.description': 'Remata a un enemigo herido: $d de daño.',
  'entities.abilities.execute.specNote_fury': 'Te da {amount} de ira.',
  'entities.abilities.breachmaker.description':
    'Rompe la guardia del objetivo: {weaponDamage} más $d. Recibe un {value%} más de daño de ti durante {duration} s.',
  'entities.abilities.demoralizing_shout.description':
    'Los enemigos a {radius} m o menos infligen un {pct%} menos de daño durante {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Todos los enemigos a {radius} m o menos te atacan.',
  'entities.abilities.heroic_leap.description':
    'Saltas al lugar elegido e infliges $d de daño a los enemigos que haya allí.',
  'entities.abilities.razor_howl.description':
    'Un aullido cortante: $d de daño a los enemigos a {radius} m o menos, y los ralentiza.',
  'entities.abilities.cleave.description': 'Corta a los enemigos frente a ti, hasta {radius} m: $d de daño.',
  'entities.abilities.iron_resolve.description':
    'Gasta de 20 a 40 de ira en un escudo que absorbe {mult} de daño por punto durante {duration} s.',
  'entities.abilities.faultline.description': 'Agrieta el suelo frente a ti: $d de daño y {stunSec} s de aturdimiento.',
  'entities.abilities.intimidating_shout.description': 'Los enemigos a {radius} m o menos huyen durante {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Tus próximos {charges} ataques en {duration} s son críticos, y también el próximo de cada aliado a {radius} m o menos.',
  'entities.abilities.shield_wall.description': 'Recibes un {value%} menos de daño durante {duration} s.',
  'entities.abilities.reckless_vow.description':
    'Durante {duration} s infliges un {value%} más de daño, pero recibes un {value:2%} más.',
  'entities.abilities.red_banner.description':
    'Planta un estandarte: los aliados a {radius} m o menos infligen un {allyBuffPct%} más de daño durante {duration} s.',
  'entities.abilities.sweeping_strikes.description':
    'Durante {duration} s, tus golpes alcanzan también a un segundo enemigo.',
  'entities.abilities.rallying_cry.description': 'La salud de tu grupo aumenta un {pct%} durante {duration} s.',
  'entities.abilities.intervene.description':
    'Corres hacia un aliado y lo proteges de $d de daño durante {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Durante {duration} s recibes un {value%} menos de daño y esquivas un {value:2%} más.',
  'entities.abilities.victory_rush.description':
    'Tras matar a un enemigo, un golpe: {weaponDamage} más $d. Te sana un {pct%} de tu salud.',
  'entities.abilities.piercing_howl.description':
    'Ralentiza a los enemigos a {radius} m o menos un {mult~} durante {duration} s.',
  'entities.abilities.storm_bolt.description': 'Arrojas tu arma: $d de daño y {duration} s de aturdimiento.',
  'entities.abilities.recklessness.description':
    'Durante {duration} s obtienes un {value%} más de ira y un {value:2%} de probabilidad de crítico.',
  'entities.abilities.avatar.description':
    'Rompes toda atadura, salvo la de un jefe, e infliges un {value%} más de daño durante {duration} s.',
  'entities.abilities.bladestorm.description':
    'Golpea a todos los enemigos a {radius} m o menos durante {duration} s: $d de daño por segundo.',
  'entities.abilities.sanguine_aura.description':
    'Durante {duration} s, tú y tus aliados cuerpo a cuerpo ganan un {attackSpeedMult~} de velocidad de ataque, y también daño.',
  'entities.abilities.seal_of_righteousness.description': 'Ya no se enseña.',
  'entities.abilities.devotion_aura.description': 'Ya no se enseña.',
  'entities.abilities.blessing_of_might.description': 'Ya no se enseña.',
  'entities.abilities.crusader_strike.description': 'Ya no se enseña.',
  'entities.abilities.exorcism.description': 'Ya no se enseña.',
  'entities.abilities.rebuke.description': 'Ya no se enseña.',
  'entities.abilities.holy_taunt.description': 'Ya no se enseña.',
  'entities.abilities.holy_shock.description': 'Ya no se enseña.',
  'entities.abilities.flash_of_light.description': 'Ya no se enseña.',
  'entities.abilities.sacred_bulwark.description': 'Ya no se enseña.',
  'entities.abilities.holy_light.description': 'Sana $d a un aliado.',
  'entities.abilities.divine_ascension.description':
    'Gasta 20 de devoción para ascender hasta 45 s. Cada habilidad marcada gasta una carga de ascensión y gana un efecto.',
  'entities.abilities.divine_ascension.specNote_none':
    'Hasta que elijas una especialización, los golpes de tu arma acumulan devoción y gastan las cargas en daño Sagrado adicional.',
  'entities.abilities.hammer_of_justice.description': 'Aturde al objetivo durante {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Arroja un martillo de luz: $d de daño Sagrado. Te devuelve {restoreMana} de maná y te sana un {selfHealDamageFrac%} del daño.',
  'entities.abilities.devotion_ward.description':
    'Tu grupo recibe un {value%} menos de daño hasta que mueras o elijas otra aura.',
  'entities.abilities.solar_step.description':
    'Te libras de ralentizaciones y corres un {value~} más rápido durante {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Tu grupo gana $b de poder de ataque durante 30 min.',
  'entities.abilities.sacred_form.description':
    'Sanas un {value%} más, tienes un {value2%} más de probabilidad de crítico y generas un {value3%} menos de amenaza. Vuelve a lanzarlo para terminar.',
  'entities.abilities.vowkeeper_strike.description':
    'Un golpe bajo juramento: {weaponDamage} más $d. Da 1 de devoción.',
  'entities.abilities.righteous_fury.description': 'Generas un 30 % más de amenaza.',
  'entities.abilities.consecration.description':
    'Consagra el suelo en {radius} m a la redonda durante {duration} s y quema a los enemigos que lo pisan: $d de daño Sagrado por segundo. El primer impacto da 1 de devoción.',
  'entities.abilities.recall_the_fallen.description':
    'Devuelve a la vida a un miembro caído de tu grupo, con un {hpFrac%} de su salud y maná.',
  'entities.abilities.divine_protection.description':
    'Un escudo equivalente al {pct%} de tu salud te protege durante {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Obliga al objetivo a atacarte.',
  'entities.abilities.retribution_aura.description':
    'Quien golpee cuerpo a cuerpo a un miembro de tu grupo recibe $b de daño Sagrado, y los golpes del grupo infligen otro tanto. Dura hasta que mueras o elijas otra aura.',
  'entities.abilities.bastion_rite.description':
    'Durante {duration} s recibes un {value%} menos de daño y ganas un {value%} de armadura.',
  'entities.abilities.grace_devotion.description':
    'Durante 30 min, tu grupo recupera $b de maná cada 5 s y paga un {value2%} menos por sus hechizos.',
  'entities.abilities.lay_on_hands.description': 'Sana a un aliado el $d % de tu salud máxima.',
  'entities.abilities.mercy_lance.description':
    'Sana $d a un aliado, o atraviesa a un enemigo: {secondAmount} de daño Sagrado.',
  'entities.abilities.final_edict.description': 'Una sentencia de acero: {weaponDamage} más $d. Da 1 de devoción.',
  'entities.abilities.solar_invocation.description':
    'Invoca al sol: sana $d a un aliado, o quema a un enemigo con {secondAmount} de daño Sagrado.',
  'entities.abilities.faithforged_guard.description':
    'Durante {duration} s, el próximo golpe contra ti pierde hasta $b de daño, que vuelve a su dueño como daño Sagrado.',
  'entities.abilities.radiant_devotion.description': 'Tu grupo gana $b de poder con hechizos durante 30 min.',
  'entities.abilities.life_covenant.description':
    'Durante {duration} s, el próximo golpe mortal deja al aliado con un {value%} de salud.',
  'entities.abilities.sunward_disc.description':
    'Arroja tu escudo: $d de daño Sagrado. Rebota en {jumps} enemigos más: {secondAmount} a cada uno.',
  'entities.abilities.hushbrand.description':
    'Interrumpe al objetivo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Barre con el escudo a los enemigos frente a ti, hasta {radius} m: $d de daño Sagrado.',
  'entities.abilities.guardian_covenant.description':
    'Tú y un aliado reciben un {value%} menos de daño durante {duration} s.',
  'entities.abilities.dawnfall.description':
    'La luz cae sobre los enemigos a {radius} m o menos: $d de daño. Da 1 de devoción.',
  'entities.abilities.dawns_embrace.description': 'Una gran plegaria que sana $d a un aliado.',
  'entities.abilities.holy_shield.description':
    'Durante {duration} s bloqueas un {value%} más, tras un escudo equivalente al $d % de tu salud. Los enemigos cercanos se vuelven contra ti.',
  'entities.abilities.valkyrs_calling.description':
    'Vuelas hacia un enemigo, a salvo de todo, y al caer infliges $d de daño Sagrado a los enemigos a {radius} m o menos.',
  'entities.abilities.avenging_wrath.description':
    'Da {amount} de devoción y aumenta tu daño y tu sanación un {value%} durante {duration} s.',
  'entities.abilities.radiant_chorus.description': 'Sana $d a tu grupo en {radius} m a la redonda.',
  'entities.abilities.oath_chain.description':
    'Arrastra a un enemigo hasta ti y lo ralentiza un {slowMult~} durante {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Arroja un martillo a un enemigo herido: $d de daño Sagrado. Durante Ascensión divina o Cólera vengadora, sirve cualquier enemigo.',
  'entities.abilities.beacon_of_light.description':
    'Marca a un aliado. Parte de lo que sanas a los demás también le llega.',
  'entities.abilities.sun_gods_verdict.description':
    'Marca a un enemigo durante {duration} s. El tercer impacto de Edicto final o Caída del alba ejecuta la sentencia: {singleTargetMin} a {singleTargetMax} de daño con Edicto final; {areaMin} a {areaMax} en {areaRadius} m a la redonda y {stunDuration} s de aturdimiento con Caída del alba.',
  'entities.abilities.aegis_first_dawn.description':
    'Mantiene una cúpula de {radius} m durante {duration} s. Los aliados que estén dentro reciben un {damageReduction%} menos de daño y sanan de {tickMin} a {tickMax} por segundo. Si la mantienes hasta el final, sana $d más y los acelera un {speedMult~} durante {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'Durante {duration} s eres etéreo: un {speedMult~} más rápido, con un {armorPct} % más de armadura, y nada te retiene. Los enemigos que atraviesas quedan marcados, arden y sufren un estallido al terminar la marcha.',
  'entities.abilities.aura_mastery.description': 'Tus auras de devoción se duplican durante {duration} s.',
  'entities.abilities.mend_pet.description': 'Ya no se enseña.',
  'entities.abilities.wyvern_sting.description': 'Ya no se enseña.',
  'entities.abilities.raptor_strike.description':
    'Un corte rápido: {weaponDamage} más $d. Devuelve 15 de enfoque si acierta.',
  'entities.abilities.raptor_strike.specNote_survival': 'También aumenta el Ímpetu de caza.',
  'entities.abilities.trueshot_aura.description': 'Tu grupo gana $b de poder de ataque durante 30 min.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Tomas la vista aguda del aguilucho: $b más de poder de ataque. Solo una Guisa a la vez.',
  'entities.abilities.serpent_sting.description': 'Una púa cuyo veneno inflige $o de daño en {duration} s.',
  'entities.abilities.trailbreak.description': 'Saltas {distance} m hacia atrás.',
  'entities.abilities.arcane_shot.description': 'Un disparo que inflige $d de daño Arcano.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Tomas la agilidad de la marta: esquivas un {value%} más. Solo una Guisa a la vez.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Tomas el galope del corcel: corres un {value~} más rápido. Solo una Guisa a la vez.',
  'entities.abilities.pack_command.description':
    'Tu bestia golpea al objetivo: $d de daño. Si acierta, recuperas {focus} de enfoque y aumenta la Ferocidad de manada: cada acumulación hace que tu bestia pegue un 10 % más fuerte; con 3, esta habilidad pasa a ser Desatar bestia.',
  'entities.abilities.measured_shot.description': 'Un disparo sereno que inflige $d de daño y da {amount} de enfoque.',
  'entities.abilities.hunting_momentum.description':
    'Golpe destripador acumula Ímpetu durante 8 s, hasta 3. Con 3, tu próximo golpe de arma pega más fuerte.',
  'entities.abilities.fieldcraft_reentry.description':
    'Tras Romper el rastro, tu próximo golpe en 12 s gasta Ímpetu para hacer más daño.',
  'entities.abilities.bloodhook.description':
    'Enganchas a un enemigo y te lanzas sobre él. Sangra $d en {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Recuperas un {pct%} de tu salud en {duration} s.',
  'entities.abilities.concussive_shot.description': 'Ralentiza al objetivo un {mult~} durante {duration} s.',
  'entities.abilities.shellskin.description':
    'Recibes un {value%} menos de daño durante {duration} s, pero no puedes atacar.',
  'entities.abilities.counter_shot.description':
    'Interrumpe al objetivo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Gana la confianza de una bestia de tu nivel o menor que no sea élite. Solo un compañero a la vez.',
  'entities.abilities.dismiss_pet.description': 'Devuelve a tu compañero a la naturaleza.',
  'entities.abilities.revive_pet.description':
    'Sana $o a tu compañero en {duration} s, o lo trae de vuelta con un 35 % de su salud.',
  'entities.abilities.wing_clip.description':
    'Un corte: {weaponDamage} más $d. Ralentiza al objetivo un {mult~} durante {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Tu bestia inflige un {value%} más de daño durante {duration} s, y tú un {value:2%}. Mientras tanto, Desatar bestia pega un 50 % más fuerte.',
  'entities.abilities.cold_focus.description':
    'Da {amount} de enfoque. Tus próximos 3 disparos cuestan la mitad y pegan un 20 % más fuerte.',
  'entities.abilities.mongoose_bite.description': 'Desgarra la herida: {weaponDamage} más $d.',
  'entities.abilities.volley.description':
    'Llueven flechas sobre un lugar durante {duration} s: $d de daño dos veces por segundo a los enemigos en {radius} m a la redonda.',
  'entities.abilities.frostjaw_trap.description':
    'Coloca una trampa bajo tu objetivo o a tus pies. Enraíza al primer enemigo durante {rootDuration} s y ralentiza a todos en {radius} m a la redonda un {slowMult~} durante {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Un disparo largo y letal: $d de daño.',
  'entities.abilities.shrapnel_charge.description':
    'Estalla sobre el objetivo: $d de daño. Los enemigos a {radius} m o menos reciben de {splashMin} a {splashMax} y sangran {spreadTotal} en {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Suelta {ticks} flechas en {duration} s, cada una con $d de daño. Puedes moverte mientras disparas.',
  'entities.abilities.stampede.description':
    '{beasts} bestias salvajes se unen a la cacería durante {duration} s y cada una inflige $d de daño cada {attackInterval} s. Cuando se van, cada Orden de manada puede traerlas antes de vuelta.',
  'entities.abilities.bloodtrail_assault.description':
    'Durante {duration} s, tus garfios se propagan y tu bestia se suma a cada mordida.',
  'entities.abilities.unleash_beast.description':
    'Gasta la Ferocidad de manada: tu bestia inflige $d de daño, y {secondAmount} a los enemigos a {radius} m o menos (un {secondaryClapMult~} más, salvo a su objetivo), y entra en frenesí durante {frenzyDuration} s: pega un 25 % más fuerte y un 35 % más rápido, y Disparo cruel también alcanza a 2 enemigos junto a su objetivo.',
  'entities.abilities.startle_shot.description': 'Deja al objetivo paralizado durante {duration} s. El daño lo libera.',
  'entities.abilities.deterrence.description': 'Esquivas un {value%} más durante {duration} s.',
  'entities.abilities.multi_shot.description':
    'Un abanico de flechas inflige $d de daño a los enemigos en {radius} m a la redonda del lugar elegido.',
  'entities.abilities.frost_trap.description':
    'Coloca a tus pies una trampa que congela durante {duration} s al primer enemigo que la toque.',
  'entities.abilities.aspect_of_the_wild.description':
    'Los aliados a {radius} m o menos ganan {amount} de poder de ataque y atacan un {mult~} más rápido durante 5 min.',
  'entities.abilities.pack_rally.description':
    'Tomas la Guisa del corcel y reúnes a los aliados a {radius} m o menos: durante {duration:2} s corren un {value~} más rápido, y atacan y lanzan hechizos un 10 % más rápido.',
  'entities.abilities.sinister_strike.description': 'Un tajo rápido: {weaponDamage} más $d. Da 1 punto de combo.',
  'entities.abilities.sinister_strike.specNote_combat': 'Durante la Línea roja pasa a ser Gancho demoledor.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Suma una acumulación de Ritual de veneno.',
  'entities.abilities.eviscerate.description': 'Un golpe de gracia: $d de daño.',
  'entities.abilities.eviscerate.specNote_combat':
    'Con 4 puntos de combo o más inicia la Línea roja durante 8 s y, mientras dura, pasa a ser Buenas noches.',
  'entities.abilities.eviscerate.specNote_assassination':
    'Con 6 acumulaciones de Ritual de veneno pasa a ser Rasgón ponzoñoso.',
  'entities.abilities.garrote.description':
    'Pasa un alambre por la garganta: $d de daño, y $o más en {duration} s. Da 1 punto de combo.',
  'entities.abilities.garrote.specNote_subtlety': 'Desde el sigilo acumula Penumbra.',
  'entities.abilities.stealth.description':
    'Te fundes con las sombras, un {value~} más lento. Atacar o recibir daño te delata. Vuelve a lanzarlo para salir.',
  'entities.abilities.stealth.specNote_subtlety':
    'Los ataques desde el sigilo acumulan Penumbra; con 3, el siguiente es gratis y no requiere sigilo.',
  'entities.abilities.backstab.description': 'Una puñalada por la espalda: {weaponDamage} más $d. Da 1 punto de combo.',
  'entities.abilities.backstab.specNote_assassination': 'Suma una acumulación de Ritual de veneno.',
  'entities.abilities.ambush.description':
    'Caes sobre el objetivo por la espalda: {weaponDamage} más $d. Da 1 punto de combo.',
  'entities.abilities.ambush.specNote_subtlety':
    'Desde el sigilo acumula Penumbra. Con 3 de Penumbra funciona desde cualquier lado.',
  'entities.abilities.gouge.description':
    'Un piquete que inflige $d de daño, ciega de dolor durante {duration} s y da 1 punto de combo. El daño lo termina.',
  'entities.abilities.kick.description': 'Interrumpe al objetivo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.evasion.description': 'Esquivas un {value%} más durante {duration} s.',
  'entities.abilities.kidney_shot.description':
    'Un golpe de gracia que aturde durante {base} s, y {perCombo} s más por cada punto de combo.',
  'entities.abilities.cheap_shot.description': 'Desde el sigilo: aturde durante {duration} s y da 2 puntos de combo.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Desde el sigilo acumula Penumbra.',
  'entities.abilities.slice_and_dice.description':
    'Un golpe de gracia: atacas un {mult~} más rápido durante {basedur} s, y {perCombo} s más por cada punto de combo.',
  'entities.abilities.sprint.description': 'Corres un {value~} más rápido durante {duration} s.',
  'entities.abilities.sap.description':
    'Deja sin sentido a un enemigo desprevenido durante {duration} s. El daño lo despierta.',
  'entities.abilities.crippling_poison.description':
    'Unta tus armas durante 30 min: tus golpes pueden ralentizar un 40 % durante 8 s.',
  'entities.abilities.venom_dart.description': 'Un dardo envenenado: $d de daño y 1 punto de combo.',
  'entities.abilities.venom_dart.specNote_assassination': 'Suma una acumulación de Ritual de veneno.',
  'entities.abilities.expose_armor.description':
    'Un golpe de gracia que quita al objetivo un 2 % de armadura por cada punto de combo, hasta un $d %, durante 30 s.',
  'entities.abilities.rupture.description':
    'Un golpe de gracia que hace sangrar durante {baseDuration} s, y {perComboDuration} s más por cada punto de combo: $o de daño con cinco.',
  'entities.abilities.instant_poison.description': 'Unta tus armas durante 30 min: cada golpe inflige $d más de daño.',
  'entities.abilities.deadly_poison.description':
    'Unta tus armas con un brebaje peor durante 30 min: cada golpe inflige $d más de daño.',
  'entities.abilities.vanish.description': 'Desapareces en sigilo hasta {duration} s, incluso en plena pelea.',
  'entities.abilities.adrenaline_rush.description': 'Tu energía vuelve el doble de rápido durante {duration} s.',
  'entities.abilities.blind.description': 'Ciega al objetivo durante {duration} s. El daño lo termina.',
  'entities.abilities.cold_blood.description': 'Tu próximo ataque en {duration} s es crítico.',
  'entities.abilities.blade_flurry.description':
    'Durante {duration} s atacas un {value~} más rápido y alcanzas a un segundo enemigo.',
  'entities.abilities.hemorrhage.description':
    'Un corte: {weaponDamage} más $d, y 1 punto de combo. El objetivo sangra un {value%} más durante {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Esquivas un {value%} más durante {duration} s; los enemigos cercanos se ralentizan un {mult~}.',
  'entities.abilities.flurry_of_knives.description':
    'Una ráfaga de cuchillos inflige $d de daño a los enemigos a {radius} m o menos.',
  'entities.abilities.veilstrike.description':
    'Un golpe: {weaponDamage} más $d, y 1 punto de combo. Infliges un {value%} más de daño durante {duration} s.',
  'entities.abilities.ghostly_strike.description':
    'Un golpe: {weaponDamage} más $d, y 1 punto de combo. Esquivas un {value%} más durante {duration} s.',
  'entities.abilities.cloak_of_shadows.description':
    'Te libras de la magia dañina y recibes un {value%} menos de daño durante {duration} s.',
  'entities.abilities.shadowstep.description': 'Cruzas las sombras y apareces a espaldas de un enemigo.',
  'entities.abilities.body_blow.description':
    'Un gancho pesado: {weaponDamage} más $d. Da 2 puntos de combo y aumenta la Línea roja.',
  'entities.abilities.knockout_blow.description':
    'Termina la Línea roja con un golpe de gracia: $d de daño, un 25 % más por cada Línea roja acumulada. Devuelve {amount} de energía.',
  'entities.abilities.thieves_chorus.description':
    'Tu grupo, en {radius} m a la redonda, ataca y lanza hechizos un {mult~} más rápido durante {duration} s. Después queda un rato sin aliento para otro arranque así.',
  'entities.abilities.preparation.description':
    'Deja listos al instante Talones ligeros, Pies de fantasma y Paso de humo.',
  'entities.abilities.venomrend.description':
    'Gasta el Ritual de veneno en un golpe de gracia: $d de daño. Tus sangrados en el objetivo estallan al instante, una herida nueva inflige $o en {duration} s y recuperas {amount} de energía.',
  'entities.abilities.smite.description': 'Un verso abrasador que inflige $d de daño Sagrado.',
  'entities.abilities.lesser_heal.description': 'Sana $d a un aliado.',
  'entities.abilities.power_word_fortitude.description': 'Tu grupo gana un {value} % de Aguante durante 30 min.',
  'entities.abilities.holy_nova.description':
    'Sana $d a tu grupo en {radius} m a la redonda y quema a los enemigos que estén ahí: {secondAmount} de daño Sagrado.',
  'entities.abilities.shadow_word_pain.description':
    'Una endecha que pudre al objetivo: $o de daño de las Sombras en {duration} s.',
  'entities.abilities.veilstep.description': 'Cruzas el velo, {distance} m hacia adelante.',
  'entities.abilities.mind_blast.description': 'Quiebra la mente: $d de daño de las Sombras.',
  'entities.abilities.power_word_shield.description': 'Protege a un aliado de $d de daño durante {duration} s.',
  'entities.abilities.renew.description': 'Sana $o a un aliado en {duration} s.',
  'entities.abilities.psychic_scream.description':
    'Los enemigos a {radius} m o menos huyen durante {duration} s. El daño puede terminarlo.',
  'entities.abilities.scouring_mercy.description':
    'Inflige $d de daño Sagrado a un enemigo, o sana {secondAmount} a un aliado. Los aliados unidos por Doctrina sanan un 30 % del daño.',
  'entities.abilities.prayer_of_healing.description': 'Sana $d a tu grupo en {radius} m a la redonda.',
  'entities.abilities.seraphic_vigil.description':
    'Vela por un aliado durante {duration} s. Si un golpe lo deja por debajo del 35 % de salud, sana $b.',
  'entities.abilities.summon_tithefiend.description':
    'Gasta todo el Diezmo sombrío para llamar a un diezmonio durante 6 a 15 s. Golpea cada 2 s: de 20 a 24 de daño de las Sombras más un 15 % de tu poder con hechizos, y más fuerte por cada acumulación adicional.',
  'entities.abilities.shadowform.description':
    'Infliges un {value%} más de daño de las Sombras y recibes un {value2%} menos de daño. Sanar lo termina.',
  'entities.abilities.power_infusion.description':
    'Un aliado lanza hechizos un {value~} más rápido durante {duration} s.',
  'entities.abilities.heal.description': 'Sana $d a un aliado.',
  'entities.abilities.mind_flay.description':
    'Desgasta la mente del objetivo: $d de daño de las Sombras por segundo durante {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'Un aliado recibe un {value%} menos de daño durante {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Cantas durante {duration} s y sanas $d cada 2 s a tu grupo en {radius} m a la redonda.',
  'entities.abilities.flash_heal.description': 'Sana con rapidez $d a un aliado.',
  'entities.abilities.silence.description': 'Silencia al objetivo durante {duration} s.',
  'entities.abilities.mind_sear.description':
    'Abrasa la mente de los enemigos en {radius} m a la redonda de un lugar: $d de daño de las Sombras por segundo durante {duration} s.',
  'entities.abilities.inner_focus.description':
    'Tu próximo hechizo en {duration} s es gratis y no se puede interrumpir.',
  'entities.abilities.desperate_prayer.description': 'Te sana al instante un {pct%} de tu salud.',
  'entities.abilities.frostbrand_weapon.description': 'Ya no se enseña.',
  'entities.abilities.lightning_bolt.description': 'Lanza un arco de relámpagos: $d de daño de Naturaleza.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Cada impacto guarda 1 Trueno.',
  'entities.abilities.healing_wave.description': 'Sana $d a un aliado.',
  'entities.abilities.rockbiter_weapon.description':
    'Une la piedra a tu arma durante 30 min: cada golpe inflige $d más de daño.',
  'entities.abilities.lightning_shield.description':
    '{charges} chispas giran a tu alrededor durante 10 min. Cada una inflige $b de daño de Naturaleza a un atacante.',
  'entities.abilities.earth_shock.description': 'Sacude al objetivo: $d de daño y una interrupción de {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Arco eléctrico y Rama celeste acumulan Trueno, hasta 5. Sacudida de tierra y Despertar de la falla lo liberan. Arco eléctrico tiene un 25 % de probabilidad de dejar lista Rama celeste durante 10 s: instantánea, a mitad de precio y con 3 de Trueno.',
  'entities.abilities.flametongue_weapon.description':
    'Tu arma arde durante 30 min: $d de daño de Fuego por golpe, y $b de poder con hechizos.',
  'entities.abilities.elemental_mastery.description':
    'En 12 s, tu próximo Arco eléctrico o tu próxima Rama celeste es al instante, y tu próximo estallido de Trueno es más fuerte.',
  'entities.abilities.galeheart_weapon.description':
    'Une el vendaval a tu arma durante 30 min: tus golpes llevan la Cadencia de guerra, y el viento les hace eco.',
  'entities.abilities.warspirit_cadence.description':
    'Uno de cada tres golpes de arma otorga Conjuro de tormenta: la próxima descarga o sanación es instantánea y a mitad de precio.',
  'entities.abilities.stormstrike.description': 'Un golpe atronador: {weaponDamage} más $d.',
  'entities.abilities.lifespring_weapon.description':
    'Une un manantial a tu arma durante 30 min: parte de tu sanación se acumula en el aliado como Corriente sanadora.',
  'entities.abilities.tidecall.description': 'Una ola sana $d al instante a un aliado.',
  'entities.abilities.flame_shock.description': 'Quema al objetivo: $d de daño, y $o más en {duration} s.',
  'entities.abilities.ghost_wolf.description': 'Corres un {value~} más rápido como lobo fantasmal. Atacar lo termina.',
  'entities.abilities.frost_shock.description':
    'Hiela al objetivo: $d de daño, y lo ralentiza un {mult~} durante {duration} s.',
  'entities.abilities.chain_heal.description':
    'Sana $d a un aliado y luego salta a {jumps} más; cada salto sana solo un {falloff%} del anterior.',
  'entities.abilities.unleash_weapon.description':
    'Suelta al espíritu de tu arma. Arma de pira quema y acumula 2 de Trueno, Arma del vendaval golpea y te acelera, Arma de piedra golpea, provoca y te protege, Arma de manantial hace estallar la Corriente sanadora de un aliado.',
  'entities.abilities.chain_lightning.description':
    'Un relámpago alcanza al objetivo y a {jumps} enemigos más: $d de daño de Naturaleza a cada uno.',
  'entities.abilities.stormsurge.description':
    'Gastar Conjuro de tormenta tiene un 25 % de probabilidad de dejar listo Golpe ancestral.',
  'entities.abilities.earthquake.description':
    'El suelo se agita en {radius} m a la redonda de un lugar durante {duration} s: $d de daño de Naturaleza cada {interval} s. Con 5 de Trueno, los gasta y pega el doble de fuerte.',
  'entities.abilities.bloodlust.description':
    'Tu grupo, en {radius} m a la redonda, ataca y lanza hechizos un {mult~} más rápido durante {duration} s. No se le puede enardecer así de nuevo hasta pasados 10 min.',
  'entities.abilities.elemental_trance.description':
    'Durante {duration} s recibes un {value%} menos de daño, y un 20 % del daño que infliges vuelve como maná.',
  'entities.abilities.ancestor_return.description':
    'Devuelve a la vida a todos los miembros caídos de tu grupo a 40 m o menos, con un {hpFrac%} de su salud y maná.',
  'entities.abilities.stoneward.description':
    'Protege a un aliado durante 60 s. Cada uno de los próximos 6 golpes le sana un 5 % de su salud, como máximo cada 3 s.',
  'entities.abilities.earthbind.description':
    'Enraíza a los enemigos en {radius} m a la redonda de un lugar durante {duration} s, y luego los ralentiza un 40 % durante 6 s.',
  'entities.abilities.healing_stream.description': 'Un manantial sana $o a un aliado en {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'Durante 12 s, tus espíritus responden de mucha mejor gana: Trueno, Cadencia y Corriente sanadora se acumulan más rápido.',
  'entities.abilities.fireball.description': 'Lanza una bola de brasas: $d de daño de Fuego, y $o más en {duration} s.',
  'entities.abilities.frost_armor.description': 'Te envuelve en escarcha: $b de armadura durante 30 min.',
  'entities.abilities.arcane_intellect.description': 'Tu grupo gana un {value} % de Intelecto durante 30 min.',
  'entities.abilities.frostbolt.description':
    'Una lanza de escarcha inflige $d de daño de Escarcha y ralentiza al objetivo un {mult~} durante {duration} s.',
  'entities.abilities.conjure_water.description':
    'Saca de la nada 2 botellas de agua. Los rangos superiores dan mejor agua.',
  'entities.abilities.conjure_food.description':
    'Saca de la nada 2 hogazas de pan. Los rangos superiores dan mejor pan.',
  'entities.abilities.frost_nova.description':
    'Brota hielo de ti: los enemigos a {radius} m o menos reciben $d de daño de Escarcha y quedan enraizados durante {duration} s. El daño puede liberarlos.',
  'entities.abilities.arcane_missiles.description':
    'Dispara un dardo por segundo durante {duration} s, cada uno con $d de daño Arcano. Gasta tus Cargas arcanas para pegar más fuerte.',
  'entities.abilities.temporal_barrier.description': 'Protege a un aliado de $d de daño durante {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Inflige $d de daño Arcano y deja una Carga arcana, hasta 4. Cada una hace la próxima Oleada de éter más fuerte, más rápida y mucho más cara.',
  'entities.abilities.temporal_mend.description': 'Hace retroceder las heridas: sana $d a un aliado.',
  'entities.abilities.fire_blast.description':
    'Caen brasas al instante sobre el objetivo: $d de daño de Fuego. Se puede usar mientras lanzas otro hechizo.',
  'entities.abilities.pyroblast.description':
    'Una gran lanza de llamas inflige $d de daño de Fuego, y $o más en {duration} s.',
  'entities.abilities.hot_streak.description':
    'Dos críticos de Fuego seguidos hacen que tu próxima Lanza ígnea o tu próximo Golpe de llamas sea gratis y al instante.',
  'entities.abilities.blazing_barrier.description':
    'Absorbe $d de daño durante {duration} s y quema a los atacantes: $b de daño.',
  'entities.abilities.ice_lance.description': 'Un fragmento de hielo: $d de daño, triple contra objetivos congelados.',
  'entities.abilities.fingers_of_frost.description':
    'Lanza de escarcha tiene un 15 % de probabilidad de que tu próxima Lanza de hielo golpee como si el objetivo estuviera congelado. Guarda hasta 2.',
  'entities.abilities.brain_freeze.description':
    'Lanza de escarcha tiene un 20 % de probabilidad de que tu próximo Azote invernal sea gratis y al instante.',
  'entities.abilities.ice_barrier.description': 'Un velo de escarcha absorbe $d de daño durante {duration} s.',
  'entities.abilities.blink.description': 'Avanzas {distance} m de un paso y te liberas de lo que te enraíza.',
  'entities.abilities.polymorph.description':
    'Convierte a una bestia o un humanoide en oveja durante {duration} s. Sana rápido, y el daño rompe el hechizo.',
  'entities.abilities.arcane_explosion.description':
    'Una explosión inflige $d de daño a los enemigos a {radius} m o menos.',
  'entities.abilities.temporal_echo.description':
    'Sana $d a un aliado. Durante {duration} s, parte de tu daño Arcano también lo sana.',
  'entities.abilities.collective_reversal.description':
    'Revierte la muerte de todos los miembros caídos de tu grupo a 40 m o menos. Se levantan con un {hpFrac%} de su salud y maná.',
  'entities.abilities.flurry.description':
    'Tres latigazos de hielo, cada uno con $d de daño de Escarcha. Para los próximos 2 hechizos, el objetivo cuenta como congelado.',
  'entities.abilities.counterspell.description':
    'Interrumpe al objetivo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Tu próximo hechizo en {duration} s es instantáneo.',
  'entities.abilities.summon_water_elemental.description': 'Un elemental de agua lucha a tu lado.',
  'entities.abilities.perfect_moment.description':
    'Da 4 Cargas arcanas al instante. Durante 10 s, Dardos de éter no las gasta.',
  'entities.abilities.scorch.description':
    'Escalda al objetivo: $d de daño de Fuego. Corres un {value~} más rápido durante {duration} s. Se puede lanzar en movimiento.',
  'entities.abilities.combustion.description':
    'Tus hechizos de Fuego ganan un {value%} de probabilidad de crítico durante {duration} s.',
  'entities.abilities.ignition.description': 'Tus críticos de Fuego siguen ardiendo: un 30 % de su daño en 6 s.',
  'entities.abilities.cauterize.description':
    'Un golpe que te mataría te deja con un 30 % de salud y te quema durante 6 s. Puede volver a salvarte pasados 5 min.',
  'entities.abilities.blizzard.description':
    'Cae hielo en {radius} m a la redonda de un lugar durante {duration} s: $d de daño de Escarcha por segundo, y ralentiza un {slowMult~}. Cada impacto adelanta el regreso de Orbe helado.',
  'entities.abilities.shatter.description':
    'Tus hechizos tienen un 30 % más de probabilidad de crítico contra objetivos congelados.',
  'entities.abilities.fireball_form.description':
    'Te conviertes en una brasa flotante, un {value~} más rápida, que no puede atacar ni lanzar hechizos. Vuelve a lanzarlo para regresar.',
  'entities.abilities.evocation.description':
    'Canaliza durante {duration} s para recuperar {amount} de maná por segundo.',
  'entities.abilities.temporal_cascade.description':
    'Sana $d a un aliado y a los más cercanos en {radius} m a la redonda, {maxTargets} en total. Durante {duration} s, parte de tu daño Arcano también los sana.',
  'entities.abilities.flamestrike.description':
    'Una columna de fuego inflige $d de daño de Fuego a los enemigos en {radius} m a la redonda del lugar elegido.',
  'entities.abilities.icy_veins.description': 'Lanzas hechizos un {value~} más rápido durante {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Hiela a los enemigos frente a ti: $d de daño de Escarcha, y los ralentiza un {slowMult~} durante {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Tu daño y tu sanación aumentan un {value%} durante {duration} s.',
  'entities.abilities.temporal_rewind.description':
    'Los aliados a {radius} m o menos recuperan un {fraction%} del daño que recibieron en los últimos {windowSec} s, hasta un {maxHpFraction%} de su salud.',
  'entities.abilities.temporal_hourglass.description':
    'Coloca un reloj de arena que espera $g s. Un enemigo sobre él queda suspendido $e s ($p s si es un jugador) o hasta recibir daño. Tú o un aliado descansan $t s en estasis: sanan un $h % y sus reutilizaciones corren un $s % más rápido ($a % para un aliado).',
  'entities.abilities.dragons_breath.description':
    'Mantén para tomar aire y luego suelta un cono de fuego: desde $d de daño de Fuego y {incapacitateDuration} s de atontamiento hasta {secondAmount} y {incapacitateDuration:4} s. Con los pulmones llenos, siempre es crítico.',
  'entities.abilities.deep_freeze.description': 'Congela por completo al objetivo durante {duration} s.',
  'entities.abilities.ice_block.description': 'El hielo te protege de todo durante {duration} s. No puedes actuar.',
  'entities.abilities.frozen_orb.description':
    'Un orbe de hielo avanza flotando durante {duration} s: $d de daño de Escarcha por segundo en {radius} m a la redonda. Ralentiza un 30 % y te da Carámbanos.',
  'entities.abilities.temporal_reversal.description':
    'Revierte la muerte de un aliado, incluso en plena pelea. Se levanta con un {hpFrac%} de su salud y maná.',
  'entities.abilities.meteor.description':
    'Una estrella cae sobre un lugar: $d de daño de Fuego en {radius} m a la redonda, y luego el suelo arde: {secondAmount} por segundo durante {duration} s.',
  'entities.abilities.glacial_spike.description':
    'Gasta 5 Carámbanos en una gran púa: $d de daño de Escarcha, y el objetivo queda enraizado durante {duration} s.',
  'entities.abilities.glacial_front.description':
    'Mantén para reunir un frente de hielo y luego suéltalo: desde $d de daño de Escarcha hasta {secondAmount}, y ralentiza un {slowMult~} durante {slowDuration} s. Un frente completo también enraíza.',
  'entities.abilities.temporal_acceleration.description':
    'Tu grupo, en {radius} m a la redonda, ataca y lanza hechizos un {mult~} más rápido durante {duration} s. No se le puede acelerar así de nuevo hasta pasados 10 min.',
  'entities.abilities.ice_floes.description': 'Puedes lanzar hechizos en movimiento durante {duration} s.',
  'entities.abilities.spellsteal.description': 'Le quita un beneficio a un enemigo y te lo da.',
  'entities.abilities.mass_barrier.description':
    'Protege a tu grupo, en {radius} m a la redonda, de {amount} de daño durante {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Te hace invisible durante {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'Un anillo de hielo dura {duration:2} s y enraíza durante {duration} s a los enemigos que lo cruzan.',
  'entities.abilities.cold_snap.description': 'Deja listas al instante tus defensas de Escarcha.',
  'entities.abilities.overload.description':
    'Tu próximo hechizo es un {value%} más fuerte, sin contar tu poder con hechizos.',
  'entities.abilities.power_echo.description': 'Tu próximo hechizo golpea otra vez al {value%}.',
  'entities.abilities.rune_of_power.description':
    'Una runa durante {duration} s: los aliados que la pisan infligen un {allyBuffPct%} más de daño.',
  'entities.abilities.voidfeast.description': 'Ya no se enseña.',
  'entities.abilities.death_coil.description': 'Ya no se enseña.',
  'entities.abilities.summon_succubus.description': 'Ya no se enseña.',
  'entities.abilities.summon_felhunter.description': 'Ya no se enseña.',
  'entities.abilities.summon_felguard.description': 'Ya no se enseña.',
  'entities.abilities.summon_doomguard.description': 'Ya no se enseña.',
  'entities.abilities.shadow_bolt.description': 'Lanza una descarga de sombra: $d de daño de las Sombras.',
  'entities.abilities.demon_skin.description': 'Endurece tu piel: $b de armadura durante 30 min.',
  'entities.abilities.summon_imp.description': 'Llama a un ascuín que arroja fuego a tus enemigos.',
  'entities.abilities.immolate.description': 'Quema al objetivo: $d de daño de Fuego, y $o más en {duration} s.',
  'entities.abilities.corruption.description': 'Pudre al objetivo: $o de daño de las Sombras en {duration} s.',
  'entities.abilities.life_tap.description': 'Cambia $d de salud por {mana} de maná.',
  'entities.abilities.evil_eye.description': 'Posa tu ojo sobre el objetivo. Lo que haga alimenta tu condena.',
  'entities.abilities.needle_of_fate.description':
    'Perfora al objetivo: $d de daño de las Sombras, {condemnation} de condena y un hilo del destino.',
  'entities.abilities.soul_harvest.description': 'Siega al objetivo: $d de daño de las Sombras y un fragmento de alma.',
  'entities.abilities.raise_graveguard.description': 'Alza a un guardatumbas que provoca a tus enemigos.',
  'entities.abilities.chaos_bolt.description': 'Una descarga de ruina inflige $d de daño de Fuego.',
  'entities.abilities.conflagrate.description': 'Extrae al instante un pulso de tu Inmolar. Da 1 de ruina.',
  'entities.abilities.summon_voidwalker.description': 'Llama a una sombra lóbrega que retiene a tus enemigos.',
  'entities.abilities.fear.description': 'Aterra al objetivo durante {duration} s. El daño puede terminarlo.',
  'entities.abilities.soul_lance.description':
    'Gasta 2 fragmentos de alma para atravesar al objetivo: $d de daño de las Sombras.',
  'entities.abilities.curse_of_agony.description': 'Atormenta al objetivo: $o de daño de las Sombras en {duration} s.',
  'entities.abilities.sentence.description':
    'Gasta toda la condena en un juicio: $d de daño de las Sombras con el mínimo de 20, y {secondAmount} con 100. Cada hilo del destino suma un 10 %. Desde 50, te sana un 20 % del daño; desde 80, los enemigos a 8 m o menos reciben un 30 %.',
  'entities.abilities.raise_skeletal_warrior.description': 'Alza a un guerrero esquelético durante {duration} s.',
  'entities.abilities.drain_life.description':
    'Drena al objetivo: $d de daño de las Sombras por segundo durante {duration} s, y te sana un {healFrac%} de ello.',
  'entities.abilities.bone_armor.description': 'Te protege de $d de daño durante {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Llueve fuego en {radius} m a la redonda de un lugar durante {duration} s: $d de daño de Fuego por segundo.',
  'entities.abilities.spell_lock.description':
    'Interrumpe al enemigo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Ata a un aliado, o a ti mismo, a tus crímenes: los golpes a enemigos marcados alimentan la condena.',
  'entities.abilities.corpse_explosion.description':
    'Hace estallar a uno de tus esbirros: $d de daño de las Sombras alrededor del lugar elegido.',
  'entities.abilities.searing_pain.description': 'Escalda al objetivo: $d de daño de Fuego. Atrae su enojo.',
  'entities.abilities.siphon_life.description': 'Le quita $o de salud al objetivo en {duration} s y te la da.',
  'entities.abilities.raise_bone_mage.description': 'Alza a un mago de hueso durante {duration} s.',
  'entities.abilities.shadowburn.description': 'Abrasa a un enemigo moribundo: $d de daño. Da 2 de ruina.',
  'entities.abilities.hex_of_violence.description':
    'Cada uno de los próximos {charges} ataques del objetivo lo hiere por {damage:1} y da {condemnation} de condena.',
  'entities.abilities.ossuary_mark.description':
    'Acumula un cuarto del daño que tú y tus esbirros infligen al objetivo durante {duration} s, hasta {value2}, y luego estalla. Vuelve a lanzarlo, cuando esté listo, para que estalle antes.',
  'entities.abilities.cinderhide.description':
    'El fuego te envuelve durante {duration} s: recibes un {value%} menos de daño, y los atacantes cuerpo a cuerpo sufren {value:2} de daño de Fuego.',
  'entities.abilities.umbral_anchor.description':
    'Deja un ancla durante 2 min. Vuelve a lanzarlo a {maxDistance} m o menos para regresar a ella.',
  'entities.abilities.cruel_pact.description':
    'Sacrifica un {hpPct%} de tu salud a cambio de {condemnation} de condena.',
  'entities.abilities.reaping_command.description': 'Todos tus esbirros golpean al instante al objetivo.',
  'entities.abilities.desolation.description':
    'Cada segundo Conflagrar acelera tu próxima Descarga de ruina o Lluvia de fuego. Se acumula dos veces.',
  'entities.abilities.coven.description':
    'Marca con ojos menores hasta a 3 enemigos alrededor del objetivo durante {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Sacrifica al más débil de tus esbirros alzados para sanarte un {healPct%} de tu salud.',
  'entities.abilities.ruinous_brand.description':
    'Marca a fuego a un enemigo durante {duration} s. También sufre parte de tus próximos 3 hechizos directos.',
  'entities.abilities.soulwell.description': 'Levanta durante 3 min un pozo que da piedras de alma a tu grupo.',
  'entities.abilities.vicarious_suffering.description':
    'Cargas con un quinto de las heridas de un aliado durante {duration} s y las conviertes en condena.',
  'entities.abilities.funeral_harvest.description':
    'Los enemigos que mueren bajo tus ataques te dejan un fragmento de alma, como máximo uno cada 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Durante {duration} s, cada aumento de condena inflige $d de daño a 4 enemigos cerca de tu ojo.',
  'entities.abilities.raise_gravewing.description':
    'Gasta 3 fragmentos de alma para alzar a un alasepulcral durante {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Reclama al objetivo durante {duration} s. Si muere, obtienes 3 de ruina. Arde: $o de daño.',
  'entities.abilities.possess_evil_eye.description':
    'Durante {duration} s, tu ojo mira el doble de rápido y tu Sentencia pega un 20 % más fuerte, y luego otra vez por un 30 % del daño.',
  'entities.abilities.unholy_command.description':
    'Tus esbirros infligen un {damage%} más de daño y actúan un {haste%} más rápido durante {duration} s.',
  'entities.abilities.summon_infernal.description': 'Un coloso ígneo cae del cielo y lucha durante {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Otorga {gain} de condena y 3 hilos del destino. La próxima Sentencia devuelve 30.',
  'entities.abilities.army_of_the_dead.description':
    'Alza durante {duration} s un esbirro más de cada clase que comandas.',
  'entities.abilities.metamorphosis.description':
    'Te conviertes en un lich durante {duration} s: infliges un {value%} más de daño de las Sombras, Lanza de almas atraviesa y tu ejército se fortalece.',
  'entities.abilities.sacrilegious_march.description':
    'Corres un {value~} más rápido y pierdes un {healthDrainPctMax%} de tu salud por segundo. Termina por debajo del {disableBelowHpPct%} de salud, o si vuelves a lanzarlo.',
  'entities.abilities.curse_of_exhaustion.description': 'Ralentiza al objetivo un {mult~} durante {duration} s.',
  'entities.abilities.howl_of_terror.description':
    'Los enemigos a {radius} m o menos huyen durante {duration} s. El daño puede terminarlo.',
  'entities.abilities.dark_pact.description':
    'Sacrifica un {pct%} de tu salud actual por un escudo equivalente al {pct:2%} de tu salud máxima, durante {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'Abre la tierra: los enemigos a {radius} m o menos son arrastrados adentro, reciben $d de daño de las Sombras y quedan aturdidos durante {stunSec} s. Los jefes solo reciben el daño.',
  'entities.abilities.wrath.description': 'Lanza una descarga de fuerza salvaje: $d de daño de Naturaleza.',
  'entities.abilities.healing_touch.description': 'Sana $d a un aliado.',
  'entities.abilities.mark_of_the_wild.description':
    'Tu grupo gana un {value} % en todos los atributos durante 30 min.',
  'entities.abilities.rejuvenation.description': 'Sana $o a un aliado en {duration} s.',
  'entities.abilities.moonfire.description': 'Quema al objetivo: $d de daño Arcano, y $o más en {duration} s.',
  'entities.abilities.bear_form.description': 'Te conviertes en oso: mucha más armadura y salud, ira en lugar de maná.',
  'entities.abilities.maul.description': 'Un golpe aplastante: {weaponDamage} más $d.',
  'entities.abilities.growl.description': 'Obliga al objetivo a atacarte.',
  'entities.abilities.moonkin_form.description':
    'Tomas la forma de ala lunar: un {value%} más de daño con hechizos y un {value2} % más de armadura. Para sanar necesitas tu propia forma.',
  'entities.abilities.feral_charge.description':
    'Te lanzas contra un enemigo. Como oso lo enraízas durante {rootDuration} s; como felino lo ralentizas un {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Consume tu Rejuvenecimiento o tu Flor silvestre en un aliado para sanarle $d al instante.',
  'entities.abilities.thorns.description': 'Durante 10 min, unas zarzas infligen $b de daño a quien golpee al aliado.',
  'entities.abilities.enrage.description':
    'Da {amount} de ira y te enfurece durante {duration} s. Zarpa pesada pasa a ser Quiebrahuesos.',
  'entities.abilities.entangling_roots.description': 'Enraíza al objetivo durante {duration} s.',
  'entities.abilities.demoralizing_roar.description':
    'Los enemigos a {radius} m o menos infligen un {pct%} menos de daño durante {duration} s.',
  'entities.abilities.starfire.description': 'Hace caer la luz de las estrellas: $d de daño Arcano.',
  'entities.abilities.cat_form.description': 'Te conviertes en felino: golpes más veloces, energía en lugar de maná.',
  'entities.abilities.claw.description': 'Un zarpazo: {weaponDamage} más $d, y 1 punto de combo.',
  'entities.abilities.ferocious_bite.description': 'Una mordida que remata: $d de daño.',
  'entities.abilities.swipe.description': 'Golpea a los enemigos frente a ti, hasta {radius} m: $d de daño.',
  'entities.abilities.moonseed.description': 'Planta una semilla de luz de luna: $d de daño y 3 de Marea lunar.',
  'entities.abilities.regrowth.description': 'Sana $d a un aliado, y $o más en {duration} s.',
  'entities.abilities.bash.description': 'Aturde al objetivo durante {duration} s.',
  'entities.abilities.rake.description':
    'Rasga al objetivo: $d de daño, y un sangrado de $o en {duration} s. Da 1 punto de combo.',
  'entities.abilities.barkskin.description': 'Recibes un {value%} menos de daño durante {duration} s.',
  'entities.abilities.travel_form.description':
    'Te conviertes en un ciervo veloz, un {value~} más rápido. No puedes pelear.',
  'entities.abilities.prowl.description': 'Te escabulles sin ser visto, un {value~} más lento.',
  'entities.abilities.bear_charge.description': 'Embiste a un enemigo y lo derriba durante {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Recuperas un {pctOfMax%} de tu salud en {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Quita un 10 % de la armadura del objetivo y lo deja al descubierto durante {duration} s.',
  'entities.abilities.overbloom.description':
    'Hace estallar toda tu sanación en el tiempo por un {burst%} de lo que le queda y vuelve a plantar Rejuvenecimiento.',
  'entities.abilities.insect_swarm.description':
    'Un enjambre pica al objetivo: $o de daño de Naturaleza en {duration} s.',
  'entities.abilities.rip.description':
    'Un golpe de gracia que hace sangrar durante {baseDuration} s, y {perComboDuration} s más por cada punto de combo: $o de daño con cinco.',
  'entities.abilities.dash.description': 'Corres un {value~} más rápido durante {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Da {amount} de energía y un {value:2%} más de daño durante {duration} s. Zarpa rasgadora pasa a ser Siega roja.',
  'entities.abilities.primal_reflexes.description': 'Esquivas un {value%} más durante {duration} s.',
  'entities.abilities.skull_bash.description':
    'Interrumpe al objetivo y bloquea esa escuela de magia durante {lockout} s.',
  'entities.abilities.pounce.description':
    'Un salto desde las sombras: {duration} s de aturdimiento, 1 punto de combo.',
  'entities.abilities.hibernate.description': 'Duerme a una bestia o un dragontino durante {duration} s.',
  'entities.abilities.challenging_roar.description': 'Todos los enemigos a {radius} m o menos te atacan.',
  'entities.abilities.hurricane.description':
    'Un vendaval ruge en {radius} m a la redonda de un lugar durante {duration} s: $d de daño de Naturaleza por segundo.',
  'entities.abilities.marrowbreak.description':
    'Rompe huesos: {weaponDamage} más $d. Te endurece durante {duration} s. Acumula Sangre antigua.',
  'entities.abilities.moonlash.description': 'Gasta 1 de Marea lunar: $d de daño Arcano.',
  'entities.abilities.sunlance.description': 'Gasta 1 de Marea lunar: $d de daño de Naturaleza al instante.',
  'entities.abilities.typhoon.description':
    'Empuja {distance} m hacia atrás a los enemigos a {radius} m o menos y los ralentiza un {dazeMult~} durante {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'Durante {duration} s, tus golpes de oso y de felino cuestan la mitad y pegan un {value%} más fuerte.',
  'entities.abilities.innervate.description':
    'Recuperas $b de tu recurso en oleadas durante {duration} s, en cualquier forma.',
  'entities.abilities.tranquility.description':
    'Cantas durante {duration} s y sanas $d por segundo a tu grupo en {radius} m a la redonda.',
  'entities.abilities.redharvest.description':
    'Dos golpes desgarradores, cada uno por {weaponDamage} más $d, y 2 puntos de combo. Acumula Sangre antigua.',
  'entities.abilities.sport_shoot.description':
    'Mantén para ganar potencia y suelta para patear al arco. Con demasiada, la pelota se va por arriba.',
  'entities.abilities.sport_pass.description':
    'Da un pase firme y raso al compañero que tengas como objetivo, adelantándote a su carrera.',
  'entities.abilities.sport_dive.description':
    'Te lanzas hacia el punto apuntado. Si la pelota se cruza contigo, te la quedas.',
  'entities.abilities.sport_second_wind.description': 'Recuperas las piernas: corres un 50 % más rápido durante 4 s.',
  'entities.specs.warrior.arms.description':
    'Un maestro paciente de las armas pesadas, que rompe armaduras y remata a los débiles.',
  'entities.specs.warrior.arms.mastery': 'Las armas de dos manos pegan hasta un {masteryTwoHandDmgPct%} más fuerte.',
  'entities.specs.warrior.fury.description': 'Una tormenta con un arma en cada mano, más fuerte cuanto más dura.',
  'entities.specs.warrior.fury.mastery': 'Tus armas golpean hasta un {meleeHastePct%} más rápido.',
  'entities.specs.warrior.prot.description': 'Un escudo para los demás: difícil de matar y difícil de ignorar.',
  'entities.specs.warrior.prot.mastery':
    'Ganas hasta un {armorPct%} de armadura, un {maxHpPct%} de salud y un {threatPct%} de amenaza.',
  'entities.talents.war_row_pursuit.description':
    'Cada enemigo que matas otorga un {onKillSpeedPct%} de velocidad de movimiento durante 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Tu Acometida también enraíza al objetivo durante {duration} s y lo ralentiza un {mult~} durante {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Por debajo del 35 % de salud, regeneras un {secondWindPctPerSec%} de tu salud por segundo.',
  'entities.talents.war_row_lingering_dread.description':
    'Los enemigos que huyen de tu Grito intimidante aguantan un {fearBreakPct%} de su salud en daño antes de que se les pase el miedo.',
  'entities.talents.war_row_anger_management.description':
    'Tus ataques automáticos generan un {autoRagePct%} más de ira, y tus habilidades un {abilityRagePct%} más.',
  'entities.talents.war_row_blood_offering.description':
    'Tus actitudes ganan un efecto. Actitud de batalla: los críticos de tus habilidades infligen un 15 % más de daño. Actitud de berserker: tus ataques automáticos son un 5 % más rápidos. Actitud de guardia: un golpe que quitaría al menos un 20 % de tu salud máxima inflige un 15 % menos de daño.',
  'entities.talents.war_row_battle_rhythm.description':
    'Una de cada tres habilidades que usas genera un 20 % más de ira.',
  'entities.talents.war_row_bloodbath.description':
    'Cada enemigo que matas otorga un {bloodbathPct%} de probabilidad de crítico y un {bloodbathPct%} de daño durante 8 s, acumulable hasta un 25 %.',
  'entities.talents.war_row_colossal_might.description':
    'Cada punto de ira que gastas resta {cdrPerRage} s a la reutilización de tus grandes habilidades ofensivas, hasta 10 s cada 30 s.',
  'entities.specs.paladin.holy.description': 'Un sanador cuya luz llega más lejos donde la esperanza es más tenue.',
  'entities.specs.paladin.holy.mastery':
    'Sanas hasta un {healPct%} más, y tus sanaciones críticas suman hasta un {critDmgHealPct%} de lo sanado.',
  'entities.specs.paladin.protection.description': 'Un guardián que pisa suelo sagrado y atrae cada golpe a su escudo.',
  'entities.specs.paladin.protection.mastery':
    'Ganas hasta un {armorPct%} de armadura, un {maxHpPct%} de salud y un {threatPct%} de amenaza.',
  'entities.specs.paladin.retribution.description':
    'Un juez con armadura que reúne devoción y la gasta en un solo veredicto ardiente.',
  'entities.specs.paladin.retribution.mastery':
    'Edicto final, Caída del alba y Martillo de cólera ganan hasta un {critPct%} de probabilidad de crítico.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Durante {duration} s tras Paso solar, nada puede ralentizarte.',
  'entities.talents.pal_r5_divine_steed.description':
    'Paso solar llama a un corcel de luz que te lleva durante {paladinDivineSteed} s, los primeros 2 s un {paladinDivineSteedBurstPct%} aún más rápido.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Paso solar también acelera a los aliados a {paladinRadiantStride} m o menos.',
  'entities.talents.pal_r8_enduring_protection.description': 'Resguardo de fe vuelve un {cooldownPct%} antes.',
  'entities.talents.pal_r8_steady_hands.description':
    'El daño ya no retrasa Luz sanadora, que además sigue sanando un {paladinSteadyHandsHotPct%} en 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Lo que te sana Martillo de gracia también te da un escudo, hasta un 10 % de tu salud.',
  'entities.talents.pal_r11_double_sentence.description': 'Mazo quebrantador guarda {bonusCharges} carga más.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Martillo de gracia ralentiza a su objetivo un {mult~} durante {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Paso solar enraíza a los enemigos a {radius} m o menos durante {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'Cuando una habilidad te da devoción, obtienes 1 más, como máximo cada 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Cuando termina tu ascensión, conservas 5 de devoción.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Una habilidad potenciada por la ascensión tiene un {paladinDivinePurposeChance%} de probabilidad de conservar su carga.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Cólera vengadora es un {buffPct%} más fuerte, pero dura {durationFlat} s menos.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Cólera vengadora también te hace atacar y lanzar hechizos un {value~} más rápido.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Cólera vengadora, con la devoción que da, vuelve {cooldownFlat} s antes.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Cada 6 s, una habilidad que da devoción golpea o sana otra vez al {paladinDawnEcho%} y da {paladinDawnEchoDevotion} más.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Tu última carga de ascensión estalla: 150 de daño Sagrado a los enemigos a 10 m o menos y 150 de salud para tu grupo a 20 m o menos.',
  'entities.talents.pal_r20_third_benediction.description': 'Ascensión divina da {ascensionChargeBonus} cargas más.',
  'entities.specs.hunter.beast_mastery.description': 'Un líder de bestias que pelea como la mitad de una pareja.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Tu compañero pega hasta un {petDmgPct%} más fuerte y carga con hasta un {petDmgSharePct%} de tus heridas.',
  'entities.specs.hunter.marksmanship.description':
    'Un arquero sereno que guarda aliento y enfoque para el único disparo que cuenta.',
  'entities.specs.hunter.marksmanship.mastery': 'Tus golpes críticos suman hasta un {critDmgPhysPct%} del golpe.',
  'entities.specs.hunter.survival.description':
    'Un trampero que engancha a la presa, se le echa encima y nunca deja cerrar la herida.',
  'entities.specs.hunter.survival.mastery': 'Tus armas golpean hasta un {meleeHastePct%} más rápido.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Guisa del corcel empieza con un arranque: un 60 % más rápido durante 3 s, cada 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Púa venenosa te hace correr un {value~} más rápido durante {duration} s, cada {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Romper el rastro guarda {bonusCharges} carga más.',
  'entities.talents.hun_r8_receding_shell.description':
    'Vuelve a lanzar Caparazón para terminarlo antes: la mitad del tiempo restante se descuenta de su reutilización.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Corazón salvaje también sana a tu compañero un 30 % y reduce un 20 % el daño que ambos reciben durante 4 s.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Disparo aturdidor y Tajo entorpecedor enraízan a su objetivo durante 2 s, cada 12 s por enemigo.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Trampa fauces de escarcha enraíza a todos los enemigos a su alcance y los ralentiza por más tiempo.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Por cada 75 de enfoque que gastas en disparos, tu próxima habilidad que devuelva enfoque da 20 más.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Una Guisa recién tomada es fuerte durante 6 s, cada 20 s: la del aguilucho devuelve un 50 % más de enfoque, la de la marta quita un 25 % de todo el daño, la del corcel corre un 50 % más rápido.',
  'entities.talents.hun_r14_trapcraft.description':
    'Una trampa que enraíza, al cerrarse, da 20 de enfoque y resta 5 s a la reutilización de Romper el rastro.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Puedes pelear dentro de Caparazón, pero solo quita un 40 % del daño.',
  'entities.talents.hun_r17_pack_rally.description':
    'En combate, Guisa del corcel pasa a ser Reunión de manada: durante 10 s, tu grupo corre un 30 % más rápido, y ataca y lanza hechizos un 10 % más rápido.',
  'entities.talents.hun_r20_overdraw.description':
    'Uno de cada tres disparos va tensado de más: pega un 35 % más fuerte, y la mitad del golpe alcanza a 2 enemigos junto al objetivo.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Tu compañero muerde todo lo que alcanzan tus disparos, y una de cada tres mordidas agarra a todos los de alrededor.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Una trampa que enraíza marca a los enemigos durante 8 s: tus próximos 3 disparos a uno de ellos también alcanzan a los demás al 40 %.',
  'entities.specs.rogue.assassination.description':
    'Un envenenador que cuenta los cortes y deja que la sangre haga el resto.',
  'entities.specs.rogue.assassination.mastery': 'Tus sangrados y venenos infligen hasta un {dotDmgPct%} más de daño.',
  'entities.specs.rogue.combat.description': 'Un peleador que gana por pegar primero, último y más veces.',
  'entities.specs.rogue.combat.mastery':
    'Tus ataques automáticos tienen hasta un {extraAttackPct%} de probabilidad de golpear otra vez al instante.',
  'entities.specs.rogue.subtlety.description': 'Una sombra que reúne penumbra y abre cada pelea a su manera.',
  'entities.specs.rogue.subtlety.mastery':
    'Golpe del acechador y Estocada cobarde ganan hasta un {critPct%} de probabilidad de crítico y un {dmgPct%} de daño.',
  'entities.talents.rog_r5_killers_pace.description':
    'Cada enemigo que matas te hace correr un {onKillSpeedPct%} más rápido durante {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Velo del ocaso ya no te ralentiza.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Alambre al cuello ya no requiere Velo del ocaso, pero cuesta un {costPct%} más.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Un golpe mortal te deja con un 10 % de salud, una vez cada {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Cuando aturdes o ciegas a un enemigo, recibes un {foulPlayGuard%} menos de daño durante 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Gastar penumbra reduce tus costos a la mitad durante 6 s; sin penumbra, una apertura desde el sigilo devuelve {amount} de energía.',
  'entities.talents.rog_r14_kill_chain.description':
    'Cada enemigo que matas te deja {onKillCombo} puntos de combo para el siguiente.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Una de cada tres veces, Tajo perverso, Estocada cobarde, Gancho demoledor o Vena abierta devuelve {amount} de energía.',
  'entities.talents.rog_r17_second_exit.description': 'Cada enemigo que matas deja listo Paso de humo.',
  'entities.talents.rog_r20_second_shadow.description':
    'Tu sombra repite tus golpes de gracia al {secondShadowPct%} como daño de las Sombras.',
  'entities.specs.priest.discipline.description': 'Un sanador severo cuya ira contra el enemigo cura a los fieles.',
  'entities.specs.priest.discipline.mastery':
    'Tu sanación y tus escudos son hasta un {healPct%} más fuertes, y los escudos aguantan hasta un {absorbPct%} más todavía.',
  'entities.specs.priest.holy.description': 'Un guardián de muchos que sana a todo el coro y vela por uno.',
  'entities.specs.priest.holy.mastery':
    'Sanas hasta un {healPct%} más, y tu sanación en el tiempo es hasta un {hotHealPct%} más fuerte todavía.',
  'entities.specs.priest.shadow.description': 'Un cantor de endechas que ata a los afligidos y cobra lo que deben.',
  'entities.specs.priest.shadow.mastery': 'Tu daño en el tiempo es hasta un {dotDmgPct%} más fuerte.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Salmo protector también hace que su portador corra un 40 % más rápido durante 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Paso del velo te libera de enraizamientos y ralentizaciones y te hace correr un 50 % más rápido durante 3 s.',
  'entities.talents.pri_r5_processional_grace.description':
    'Durante 4 s tras Paso del velo, puedes lanzar hechizos en movimiento.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Un golpe del {hpFrac%} de tu salud levanta un escudo del {amountPctMaxHp%}, cada {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Cuando se agota tu Salmo protector, tu próxima plegaria o tu próximo Himno purificador es al instante.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Quien rompe tu Salmo protector queda enraizado durante 2 s, cada 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Cántico de terror vuelve {cooldownFlat} s antes y te hace correr un {value~} más rápido durante {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Cada {n} hechizos, el siguiente es gratis.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Fractura mental no cuesta nada y te da {amount} de maná.',
  'entities.talents.pri_r17_living_covenant.description':
    'La sanación de Doctrina repara el Salmo protector del aliado; lo que le sobra a Coro sanador se vuelve escudo; los ecos de la Efigie alargan tus endechas.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Doctrina une a dos aliados y sana un 70 % en vez de un 30 %; o mantienes dos Vigilias seráficas, o atas dos Efigies.',
  'entities.talents.pri_r17_second_verse.description':
    'Piedad abrasadora, Coro sanador, Estallido de halo y los ecos de la Efigie se repiten al 40 % tras 2 s.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Un Salmo protector que se agota sana a su portador un 40 %, una Vigilia seráfica también sana a 3 aliados cercanos, y un diezmonio completo es la mitad más fuerte.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Una de cada tres plegarias deja una bendición durante {window} s: por debajo del {belowFrac%} de salud, sana a su portador un {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'Un invocador de tormentas que acumula Trueno y lo deja estallar en un solo golpe.',
  'entities.specs.shaman.elemental.mastery':
    'Tus hechizos pegan hasta un {spellDmgPct%} más fuerte, y los críticos suman hasta un {critDmgSpellPct%} de su daño.',
  'entities.specs.shaman.enhancement.description':
    'Un luchador cuya arma responde con un hechizo a uno de cada tres golpes.',
  'entities.specs.shaman.enhancement.mastery':
    'Tus armas golpean hasta un {meleeHastePct%} más rápido, y Arco eléctrico cuesta hasta un {costPct%} menos.',
  'entities.specs.shaman.restoration.description':
    'Un sanador que deja que la sanación se junte como agua y rompe el dique cuando hace falta.',
  'entities.specs.shaman.restoration.mastery':
    'Sanas hasta un {healPct%} más y recuperas maná hasta un {manaRegenPct%} más rápido.',
  'entities.talents.sha_r5_wolfstep.description':
    'Escudo de relámpagos y Lobo fantasma te liberan de enraizamientos y ralentizaciones.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Escudo de relámpagos y Lobo fantasma llegan con una ráfaga: un 60 % más rápido durante 3 s, cada 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Tras una Sacudida, puedes lanzar hechizos en movimiento durante {duration} s, cada {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Cada chispa de tu Escudo de relámpagos te sana un {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Tras un golpe del {hpFrac%} de tu salud, recibes un {value%} menos de daño durante {duration} s, cada {icd} s.',
  'entities.talents.sha_r11_rime_lock.description':
    'Sacudida de escarcha también enraíza a su objetivo durante {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description':
    'Sacudida de tierra también silencia a su objetivo durante {duration} s.',
  'entities.talents.sha_r14_flow_state.description': 'Por cada 120 de maná que gastas, tu próximo hechizo es gratis.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'El espíritu de tu arma crece: Arma de pira alimenta el Trueno, Arma del vendaval resuena más, Arma de piedra protege mejor, Arma de manantial acumula más.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Golpe ancestral renueva una chispa de Escudo de relámpagos y da 10 de maná, cada 6 s; los demás obtienen {amount} de maná con cada chispa.',
  'entities.talents.sha_r17_storm_recall.description':
    'Una de cada cuatro veces, Arco eléctrico, Golpe ancestral o Aguas sanadoras deja listo Desatar arma.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Cada liberación guarda algo: 2 de Trueno, 1 paso de Cadencia o un cuarto de la Corriente sanadora.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Un estallido de Trueno, uno de Corriente sanadora o el hechizo que sigue a Conjuro de tormenta se repite al 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'El espíritu de tu arma actúa por su cuenta: Arma de pira deja listo un Arco eléctrico, Arma del vendaval golpea a 2 enemigos más, Arma de piedra te da un escudo, Arma de manantial sana a otro aliado.',
  'entities.specs.mage.fire.description':
    'Un maestro de las llamas que encadena golpes críticos en explosiones devastadoras. Rápido, agresivo y capaz de incendiar a muchos enemigos.',
  'entities.specs.mage.fire.mastery':
    'Ganas hasta un {crit%} de probabilidad de crítico, y tus hechizos de Fuego críticos queman a su objetivo por hasta un {ignitionPct%} más del daño.',
  'entities.specs.mage.frost.description':
    'Un hechicero que domina el campo de batalla con hielo, ralentizaciones y congelación. Acumula poder glacial para destruir a sus enemigos con ataques precisos.',
  'entities.specs.mage.frost.mastery':
    'Ganas hasta un {spellDmgPct%} de daño con hechizos, y hasta un {critVsRooted%} de probabilidad de crítico contra enemigos enraizados y congelados.',
  'entities.specs.mage.arcane.description':
    'Un mago que maneja el tiempo y el éter para proteger a sus aliados. Prevé heridas, repite sanaciones y revierte el daño antes de que sea tarde.',
  'entities.specs.mage.arcane.mastery':
    'Tienes hasta un {manaPct%} más de maná y lo recuperas hasta un {manaRegenPct%} más rápido.',
  'entities.talents.mag_r5_twin_flicker.description': 'Paso fugaz guarda {bonusCharges} carga más.',
  'entities.talents.mag_r5_dartstride.description':
    'Puedes usar Paso fugaz en pleno lanzamiento de un hechizo, sin cortarlo.',
  'entities.talents.mag_r8_warded.description':
    'Mientras aguante una de tus barreras, recibes un {barrierDrPct%} menos de daño.',
  'entities.talents.mag_r8_temporal_rift.description': 'Tus barreras también te liberan de enraizamientos.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Un golpe del {hpFrac%} de tu salud deja lista Atadura de hielo y te hace correr un {value~} más rápido durante {duration} s, cada {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Embrujar es instantáneo, pero tarda {cooldownFlat} s en volver.',
  'entities.talents.mag_r11_rime_ambush.description': 'Atadura de hielo guarda {bonusCharges} carga más.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Cada décimo de tu maná que gastas resta {manaDefCdrPer10} s a la reutilización de tus defensas, hasta 10 s cada 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Escarcha tras fuego, o fuego tras escarcha, te hace infligir un 15 % más de daño durante 8 s, cada 30 s.',
  'entities.specs.warlock.affliction.description':
    'Un juez de los condenados que se alimenta de sus actos y dicta la Sentencia.',
  'entities.specs.warlock.affliction.mastery': 'Tu daño en el tiempo es hasta un {dotDmgPct%} más fuerte.',
  'entities.specs.warlock.demonology.description': 'Un amo de los muertos que paga su ejército con almas.',
  'entities.specs.warlock.demonology.mastery':
    'Tus esbirros pegan hasta un {petDmgPct%} más fuerte y cargan con hasta un {petDmgSharePct%} de tus heridas.',
  'entities.specs.warlock.destruction.description':
    'Un incendiario de mundos que reúne ruina para descargas que terminan peleas.',
  'entities.specs.warlock.destruction.mastery': 'Tus hechizos críticos suman hasta un {critDmgSpellPct%} de su daño.',
  'entities.talents.wlk_r5_bane.description':
    'Una de cada dos maldiciones o usos de Inmolar hace que tu próxima Descarga de penumbra sea al instante.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Precio de sangre te hace correr un {warlockBlacktideSpeedPct%} más rápido durante 4 s, cada 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Mordaza abisal vuelve {cooldownFlat} s antes y silencia durante {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Podredumbre reptante, Maleficio de tormento e Inmolar ralentizan a su objetivo un 10 % cada uno, hasta un 30 %; el siguiente lo enraíza durante 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Precio de sangre da un {dmgPct%} más de maná, y tu Pozo de almas da a cada aliado un escudo del {warlockSoulwellWardPct%} de salud.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Piel de demonio también quita un {warlockFiendhideMagicDrPct%} del daño mágico.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Precio de sangre te hace lanzar hechizos un {value~} más rápido durante {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'Tras 1 s sin moverte, tus hechizos pegan un {warlockAshenFocus%} más fuerte y el daño ya no los retrasa.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Un enemigo que muere antes de que acaben tus maldiciones te las paga: la próxima, o las dos próximas, son gratis.',
  'entities.talents.wlk_r17_death_coil.description':
    'Drenar vida quita un {dmgPct%} más, y puedes caminar mientras drenas.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Lanza la misma descarga otra vez en 6 s y golpeará una segunda vez al 50 %, cada 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Una interrupción ya no detiene tu hechizo, una vez cada 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Una de cada tres maldiciones o usos de Inmolar levanta una tormenta: lanzas hechizos un {value~} más rápido durante {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Tus descargas pegan un {dmgPctVsDotted%} más fuerte a los enemigos bajo tus maldiciones.',
  'entities.specs.druid.balance.description': 'Un hijo de la luna que siembra Marea lunar y la cosecha en luz.',
  'entities.specs.druid.balance.mastery':
    'Lanzas hechizos hasta un {spellHastePct%} más rápido, y pegan hasta un {spellDmgPct%} más fuerte.',
  'entities.specs.druid.feral.description': 'Una bestia entre bestias: un muro como oso, un cuchillo como felino.',
  'entities.specs.druid.feral.mastery':
    'Ganas hasta un {maxHpPct%} de salud, y tus garras pegan hasta un {meleeDmgPct%} más fuerte.',
  'entities.specs.druid.restoration.description':
    'Un jardinero de los vivos que planta sanación temprano y la cosecha cuando hace falta.',
  'entities.specs.druid.restoration.mastery': 'Tu sanación en el tiempo es hasta un {hotHealPct%} más fuerte.',
  'entities.talents.dru_r5_wildshift.description': 'Cambiar de forma te libera de enraizamientos y ralentizaciones.',
  'entities.talents.dru_r5_loping_stride.description':
    'Cambiar de forma te hace correr un 40 % más rápido durante 3 s, cada 15 s.',
  'entities.talents.dru_r5_skylark.description':
    'Puedes lanzar Descarga de zarzas en movimiento, pero cuesta un {costPct%} más.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Un golpe del {hpFrac%} de tu salud hace que tu próximo hechizo entre Cura verde, Flor silvestre y Raíces opresoras sea al instante, cada {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Convertirte en oso te sana un {amountPctMaxHp%}, cada {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Raíces opresoras se lanza al instante, pero tarda {cooldownFlat} s en volver.',
  'entities.talents.dru_r11_concussive_economy.description': 'Aporrear es gratis y vuelve {cooldownFlat} s antes.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Ganas un {critVsRooted%} de probabilidad de crítico contra enemigos enraizados.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Latigazo lunar y Lanza solar devuelven un 6 % de tu maná; sin Marea lunar, Descarga de zarzas o Quemadura lunar da {amount} una de cada tres veces.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Uno de cada cuatro golpes como oso o felino te sana un {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Un Rejuvenecimiento que llega a su fin sana entonces un {amountPctMaxHp%} más, y Floración desbordante lo planta en todos los que sana.',
  'entities.talents.dru_r20_natures_fury.description':
    'Como ala lunar, das a tu grupo un {moonwingPartyCritPct%} de probabilidad de crítico con hechizos; como bestia, acumulas Sangre antigua más rápido; Floración desbordante acumula Verdor.',
  'entities.talents.dru_r20_wild_apex.description':
    'Tomar la forma de oso, felino o ala lunar te hace infligir un {value%} más de daño durante {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'Una de cada tres veces, Descarga de zarzas, Lanza estelar, Cura verde o Flor silvestre hace que la siguiente sea al instante.',
};
