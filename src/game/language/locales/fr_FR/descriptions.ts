import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Met tout votre poids dans le prochain coup : {weaponDamage} plus $d, et davantage de menace.',
  'entities.abilities.battle_shout.description':
    'Un beuglement qui donne à votre groupe {value} % de puissance d’attaque en plus pendant 30 min.',
  'entities.abilities.battle_stance.description': 'Un appui stable qui vous fait générer 10 % de rage en plus.',
  'entities.abilities.overpower.description': 'Un coup impossible à esquiver : {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Votre prochaine Frappe mutilante dans les {duration} s frappe {value%} plus fort. Cumulable deux fois.',
  'entities.abilities.charge.description':
    'Vous foncez sur un ennemi, l’étourdissez pendant {duration} s et gagnez 9 points de rage.',
  'entities.abilities.hamstring.description':
    'Une entaille aux jarrets : {weaponDamage} plus $d. Ralentit la cible de {mult~} pendant {duration} s.',
  'entities.abilities.taunt.description': 'Force la cible à vous attaquer.',
  'entities.abilities.slam.description': 'Un grand coup pesant : {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Vos techniques coûtent 10 % de rage en moins.',
  'entities.abilities.seasoned_soldier.description':
    'Vos attaques automatiques avec une arme à deux mains frappent 15 % plus fort, puissance d’attaque non comprise.',
  'entities.abilities.sudden_death.description':
    'Vos frappes ont 10 % de chances de rendre Tombe précoce gratuit et utilisable sur toute cible, même en pleine santé, pendant 10 s.',
  'entities.abilities.mortal_strike.description':
    'Un coup cruel : {weaponDamage} plus $d. La cible reçoit {value%} de soins en moins pendant {duration} s.',
  'entities.abilities.enrage_passive.description':
    'Tant que vous êtes sous l’effet Enragé, vous infligez 7 % de dégâts en plus et attaquez 25 % plus vite.',
  'entities.abilities.diabolical_twinstrike.description': 'Frappe jumelle a 20 % de chances de garder sa charge.',
  'entities.abilities.cleaving_blows.description': 'Moisson rouge rend une charge de Frappe jumelle.',
  'entities.abilities.berserker_stance.description':
    'Une posture téméraire : 3 % de chances de critique en plus, et des critiques 3 % plus forts.',
  'entities.abilities.bloodthirst.description':
    'Une frappe vorace : {weaponDamage} plus $d. Vous rend {pct%} de votre vie, donne {amount} points de rage et a {chance%} de chances de vous enrager.',
  'entities.abilities.thunder_clap.description':
    'Fait trembler le sol : $d dégâts aux ennemis à moins de {radius} m, dont les coups sont plus lents de {mult~} pendant {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Arrache $d % de l’armure de la cible pendant 30 s et attire beaucoup de menace. Cumulable {maxStacks} fois.',
  'entities.abilities.shield_slam.description':
    'Un coup de bouclier qui inflige $d dégâts et donne {amount} points de rage.',
  'entities.abilities.defensive_stance.description':
    'Une posture prudente : vous générez 30 % de menace en plus, mais infligez et subissez {value~} de dégâts en moins.',
  'entities.abilities.bloodrage.description': 'Sacrifie {pct%} de votre vie contre {amount} points de rage.',
  'entities.abilities.stormthrow.description': 'Lance une arme qui inflige $d dégâts.',
  'entities.abilities.raging_gale.description':
    'Frappe deux fois, chaque coup valant {weaponDamage} plus $d, et donne {amount} points de rage.',
  'entities.abilities.revenge.description':
    'Inflige $d dégâts aux ennemis devant vous, jusqu’à {radius} m. Une esquive, une parade ou un blocage peut rendre le coup gratuit.',
  'entities.abilities.raised_guard.description':
    'Vous subissez {value%} de dégâts physiques en moins pendant {duration} s.',
  'entities.abilities.pummel.description': 'Interrompt la cible et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.deep_wounds.description': 'Les coups critiques font saigner : 20 % de leurs dégâts en 6 s.',
  'entities.abilities.whirlwind.description': 'Frappe tous les ennemis à moins de {radius} m : $d dégâts.',
  'entities.abilities.red_harvest.description':
    'Trois frappes sauvages, chacune valant {weaponDamage} plus $d, qui vous laissent enragé pendant {duration} s.',
  'entities.abilities.furious_mending.description': 'Vous récupérez {pct%} de votre vie en {duration} s.',
  'entities.abilities.last_stand.description': 'Votre vie augmente de {value} % pendant {duration} s.',
  'entities.abilities.berserker_rage.description':
    'Chasse la peur et l’étourdissement, et vous enrage pendant {duration} s.',
  'entities.abilities.execute.description': 'Achève un ennemi blessé : $d dégâts.',
  'entities.abilities.execute.specNote_fury': 'Vous donne {amount} points de rage.',
  'entities.abilities.breachmaker.description':
    'Ouvre la garde de la cible : {weaponDamage} plus $d. Elle subit {value%} de dégâts en plus de votre part pendant {duration} s.',
  'entities.abilities.demoralizing_shout.description':
    'Les ennemis à moins de {radius} m infligent {pct%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Tous les ennemis à moins de {radius} m vous attaquent.',
  'entities.abilities.heroic_leap.description':
    'Vous bondissez à l’endroit choisi et y infligez $d dégâts aux ennemis.',
  'entities.abilities.razor_howl.description':
    'Un hurlement tranchant : $d dégâts aux ennemis à moins de {radius} m, qui sont aussi ralentis.',
  'entities.abilities.cleave.description': 'Tranche les ennemis devant vous, jusqu’à {radius} m : $d dégâts.',
  'entities.abilities.iron_resolve.description':
    'Dépense de 20 à 40 points de rage pour un bouclier de {duration} s, qui absorbe {mult} dégâts par point.',
  'entities.abilities.faultline.description': 'Fend le sol devant vous : $d dégâts et {stunSec} s d’étourdissement.',
  'entities.abilities.intimidating_shout.description': 'Les ennemis à moins de {radius} m fuient pendant {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'Vos {charges} prochaines attaques dans les {duration} s sont critiques, tout comme la prochaine de chaque allié à moins de {radius} m.',
  'entities.abilities.shield_wall.description': 'Vous subissez {value%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.reckless_vow.description':
    'Pendant {duration} s, vous infligez {value%} de dégâts en plus, mais en subissez {value:2%} de plus.',
  'entities.abilities.red_banner.description':
    'Plante une bannière : les alliés à moins de {radius} m infligent {allyBuffPct%} de dégâts en plus pendant {duration} s.',
  'entities.abilities.sweeping_strikes.description':
    'Pendant {duration} s, vos frappes touchent aussi un deuxième ennemi.',
  'entities.abilities.rallying_cry.description': 'La vie de votre groupe augmente de {pct%} pendant {duration} s.',
  'entities.abilities.intervene.description':
    'Vous accourez auprès d’un allié et le protégez de $d dégâts pendant {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Pendant {duration} s, vous subissez {value%} de dégâts en moins et gagnez {value:2%} de chances d’esquive.',
  'entities.abilities.victory_rush.description':
    'Après une victoire, une frappe : {weaponDamage} plus $d. Vous rend {pct%} de votre vie.',
  'entities.abilities.piercing_howl.description':
    'Ralentit les ennemis à moins de {radius} m de {mult~} pendant {duration} s.',
  'entities.abilities.storm_bolt.description': 'Vous lancez votre arme : $d dégâts et {duration} s d’étourdissement.',
  'entities.abilities.recklessness.description':
    'Pendant {duration} s, vous gagnez {value%} de rage en plus et {value:2%} de chances de critique.',
  'entities.abilities.avatar.description':
    'Vous brisez toute entrave, sauf celle d’un boss, et infligez {value%} de dégâts en plus pendant {duration} s.',
  'entities.abilities.bladestorm.description':
    'Inflige $d dégâts par seconde à tous les ennemis à moins de {radius} m pendant {duration} s.',
  'entities.abilities.sanguine_aura.description':
    'Pendant {duration} s, vous et vos alliés au corps à corps gagnez {attackSpeedMult~} de vitesse d’attaque, et des dégâts.',
  'entities.abilities.seal_of_righteousness.description': 'N’est plus enseigné.',
  'entities.abilities.devotion_aura.description': 'N’est plus enseigné.',
  'entities.abilities.blessing_of_might.description': 'N’est plus enseigné.',
  'entities.abilities.crusader_strike.description': 'N’est plus enseigné.',
  'entities.abilities.exorcism.description': 'N’est plus enseigné.',
  'entities.abilities.rebuke.description': 'N’est plus enseigné.',
  'entities.abilities.holy_taunt.description': 'N’est plus enseigné.',
  'entities.abilities.holy_shock.description': 'N’est plus enseigné.',
  'entities.abilities.flash_of_light.description': 'N’est plus enseigné.',
  'entities.abilities.sacred_bulwark.description': 'N’est plus enseigné.',
  'entities.abilities.holy_light.description': 'Rend $d PV à un allié.',
  'entities.abilities.divine_ascension.description':
    'Dépense 20 points de dévotion pour une ascension de 45 s au plus. Chaque technique marquée en dépense une charge et gagne un effet.',
  'entities.abilities.divine_ascension.specNote_none':
    'Tant que vous n’avez pas choisi de spécialisation, vos coups d’arme accumulent la dévotion et dépensent les charges en dégâts du Sacré supplémentaires.',
  'entities.abilities.hammer_of_justice.description': 'Étourdit la cible pendant {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Lance un marteau de lumière : $d dégâts du Sacré. Vous rend {restoreMana} points de mana et vous soigne de {selfHealDamageFrac%} des dégâts.',
  'entities.abilities.devotion_ward.description':
    'Votre groupe subit {value%} de dégâts en moins, jusqu’à votre mort ou au choix d’une autre aura.',
  'entities.abilities.solar_step.description':
    'Vous chassez les ralentissements et courez {value~} plus vite pendant {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Votre groupe gagne $b de puissance d’attaque pendant 30 min.',
  'entities.abilities.sacred_form.description':
    'Vous soignez {value%} de plus, gagnez {value2%} de chances de critique et générez {value3%} de menace en moins. Relancez pour y mettre fin.',
  'entities.abilities.vowkeeper_strike.description':
    'Un coup porté sous serment : {weaponDamage} plus $d. Donne 1 point de dévotion.',
  'entities.abilities.righteous_fury.description': 'Vous générez 30 % de menace en plus.',
  'entities.abilities.consecration.description':
    'Consacre le sol dans un rayon de {radius} m pendant {duration} s et y brûle les ennemis : $d dégâts du Sacré par seconde. Le premier coup donne 1 point de dévotion.',
  'entities.abilities.recall_the_fallen.description':
    'Rappelle à la vie un membre tombé de votre groupe, avec {hpFrac%} de sa vie et de son mana.',
  'entities.abilities.divine_protection.description':
    'Un bouclier valant {pct%} de votre vie vous protège pendant {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Force la cible à vous attaquer.',
  'entities.abilities.retribution_aura.description':
    'Qui frappe un membre de votre groupe en mêlée subit $b dégâts du Sacré, et les coups du groupe en infligent autant de plus. Dure jusqu’à votre mort ou au choix d’une autre aura.',
  'entities.abilities.bastion_rite.description':
    'Pendant {duration} s, vous subissez {value%} de dégâts en moins et gagnez {value%} d’armure.',
  'entities.abilities.grace_devotion.description':
    'Pendant 30 min, votre groupe récupère $b points de mana toutes les 5 s et paie ses sorts {value2%} moins cher.',
  'entities.abilities.lay_on_hands.description': 'Rend à un allié $d % de votre vie maximale.',
  'entities.abilities.mercy_lance.description':
    'Rend $d PV à un allié, ou transperce un ennemi : {secondAmount} dégâts du Sacré.',
  'entities.abilities.final_edict.description':
    'Une sentence d’acier : {weaponDamage} plus $d. Donne 1 point de dévotion.',
  'entities.abilities.solar_invocation.description':
    'Appelle le soleil : rend $d PV à un allié, ou brûle un ennemi ({secondAmount} dégâts du Sacré).',
  'entities.abilities.faithforged_guard.description':
    'Pendant {duration} s, le prochain coup contre vous perd jusqu’à $b dégâts, rendus à l’envoyeur en dégâts du Sacré.',
  'entities.abilities.radiant_devotion.description': 'Votre groupe gagne $b de puissance des sorts pendant 30 min.',
  'entities.abilities.life_covenant.description':
    'Pendant {duration} s, le prochain coup fatal laisse l’allié à {value%} de vie.',
  'entities.abilities.sunward_disc.description':
    'Lance votre bouclier : $d dégâts du Sacré. Il rebondit sur {jumps} autres ennemis : {secondAmount} chacun.',
  'entities.abilities.hushbrand.description': 'Interrompt la cible et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Balaie du bouclier les ennemis devant vous, jusqu’à {radius} m : $d dégâts du Sacré.',
  'entities.abilities.guardian_covenant.description':
    'Vous et un allié subissez {value%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.dawnfall.description':
    'La lumière s’abat sur les ennemis à moins de {radius} m : $d dégâts. Donne 1 point de dévotion.',
  'entities.abilities.dawns_embrace.description': 'Une grande prière qui rend $d PV à un allié.',
  'entities.abilities.holy_shield.description':
    'Pendant {duration} s, vous gagnez {value%} de chances de blocage et un bouclier valant $d % de votre vie. Les ennemis proches se tournent vers vous.',
  'entities.abilities.valkyrs_calling.description':
    'Vous volez vers un ennemi, hors de toute atteinte, et retombez : $d dégâts du Sacré aux ennemis à moins de {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Donne {amount} points de dévotion et augmente vos dégâts et vos soins de {value%} pendant {duration} s.',
  'entities.abilities.radiant_chorus.description': 'Rend $d PV à votre groupe dans un rayon de {radius} m.',
  'entities.abilities.oath_chain.description':
    'Traîne un ennemi jusqu’à vous et le ralentit de {slowMult~} pendant {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Lance un marteau sur un ennemi blessé : $d dégâts du Sacré. Pendant Ascension divine ou Colère vengeresse, tout ennemi fait l’affaire.',
  'entities.abilities.beacon_of_light.description':
    'Marque un allié. Une partie des soins que vous prodiguez aux autres lui parvient aussi.',
  'entities.abilities.sun_gods_verdict.description':
    'Marque un ennemi pendant {duration} s. Le troisième coup d’Édit final ou de Tombée de l’aube exécute la sentence : {singleTargetMin} à {singleTargetMax} dégâts avec Édit final, {areaMin} à {areaMax} à moins de {areaRadius} m et {stunDuration} s d’étourdissement avec Tombée de l’aube.',
  'entities.abilities.aegis_first_dawn.description':
    'Maintient un dôme de {radius} m pendant {duration} s. Les alliés à l’intérieur subissent {damageReduction%} de dégâts en moins et récupèrent {tickMin} à {tickMax} PV par seconde. Tenu jusqu’au bout, il leur rend encore $d PV et les accélère de {speedMult~} pendant {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'Pendant {duration} s, vous prenez une forme éthérée : {speedMult~} plus rapide, avec {armorPct} % d’armure en plus, et rien ne vous retient. Les ennemis que vous traversez sont marqués, brûlent et subissent une explosion à la fin de la marche.',
  'entities.abilities.aura_mastery.description': 'Vos auras de dévotion sont doublées pendant {duration} s.',
  'entities.abilities.mend_pet.description': 'N’est plus enseigné.',
  'entities.abilities.wyvern_sting.description': 'N’est plus enseigné.',
  'entities.abilities.raptor_strike.description':
    'Une entaille rapide : {weaponDamage} plus $d. Rend 15 points de focalisation si elle touche.',
  'entities.abilities.raptor_strike.specNote_survival': 'Fait aussi monter l’Élan de la chasse.',
  'entities.abilities.trueshot_aura.description': 'Votre groupe gagne $b de puissance d’attaque pendant 30 min.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Vous prenez l’œil vif du busard : $b de puissance d’attaque en plus. Une seule Allure à la fois.',
  'entities.abilities.serpent_sting.description': 'Un dard dont le venin inflige $o dégâts en {duration} s.',
  'entities.abilities.trailbreak.description': 'Vous bondissez de {distance} m en arrière.',
  'entities.abilities.arcane_shot.description': 'Un tir qui inflige $d dégâts des Arcanes.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Vous prenez la vivacité de la martre : {value%} de chances d’esquive en plus. Une seule Allure à la fois.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Vous prenez la foulée du coursier : vous courez {value~} plus vite. Une seule Allure à la fois.',
  'entities.abilities.pack_command.description':
    'Votre bête frappe la cible : $d dégâts. Si elle touche, vous récupérez {focus} points de focalisation et gagnez en Férocité de la meute : votre bête frappe 10 % plus fort par cumul. À 3, cette technique devient Lâcher la bête.',
  'entities.abilities.measured_shot.description': 'Un tir posé : $d dégâts et {amount} points de focalisation rendus.',
  'entities.abilities.hunting_momentum.description':
    'Frappe éventreuse donne de l’Élan pendant 8 s, jusqu’à 3. À 3, votre prochain coup d’arme frappe plus fort.',
  'entities.abilities.fieldcraft_reentry.description':
    'Après Brise-piste, votre prochaine frappe dans les 12 s dépense l’Élan pour plus de dégâts.',
  'entities.abilities.bloodhook.description':
    'Vous accrochez un ennemi et foncez sur lui. Il saigne : $d dégâts en {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Vous récupérez {pct%} de votre vie en {duration} s.',
  'entities.abilities.concussive_shot.description': 'Ralentit la cible de {mult~} pendant {duration} s.',
  'entities.abilities.shellskin.description':
    'Vous subissez {value%} de dégâts en moins pendant {duration} s, mais ne pouvez pas attaquer.',
  'entities.abilities.counter_shot.description':
    'Interrompt la cible et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Gagne la confiance d’une bête de votre niveau ou moins, élites exclues. Un seul compagnon à la fois.',
  'entities.abilities.dismiss_pet.description': 'Rend votre compagnon à la vie sauvage.',
  'entities.abilities.revive_pet.description':
    'Rend $o PV à votre compagnon en {duration} s, ou le ramène avec 35 % de sa vie.',
  'entities.abilities.wing_clip.description':
    'Une entaille : {weaponDamage} plus $d. Ralentit la cible de {mult~} pendant {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Votre bête inflige {value%} de dégâts en plus pendant {duration} s, et vous {value:2%}. Entre-temps, Lâcher la bête frappe 50 % plus fort.',
  'entities.abilities.cold_focus.description':
    'Donne {amount} points de focalisation. Vos 3 prochains tirs coûtent moitié moins et frappent 20 % plus fort.',
  'entities.abilities.mongoose_bite.description': 'Rouvre la plaie : {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Une pluie de flèches s’abat pendant {duration} s : $d dégâts deux fois par seconde aux ennemis dans un rayon de {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Pose un piège sous votre cible, ou à vos pieds. Il immobilise le premier ennemi pendant {rootDuration} s et ralentit tous ceux à moins de {radius} m de {slowMult~} pendant {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Un long tir mortel : $d dégâts.',
  'entities.abilities.shrapnel_charge.description':
    'Explose sur la cible : $d dégâts. Les ennemis à moins de {radius} m subissent {splashMin} à {splashMax} dégâts et saignent : {spreadTotal} en {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Décoche {ticks} flèches en {duration} s, chacune infligeant $d dégâts. Vous pouvez bouger en tirant.',
  'entities.abilities.stampede.description':
    '{beasts} bêtes sauvages se joignent à la chasse pendant {duration} s et infligent chacune $d dégâts toutes les {attackInterval} s. Une fois parties, chaque Ordre de la meute peut les rappeler plus tôt.',
  'entities.abilities.bloodtrail_assault.description':
    'Pendant {duration} s, vos crochets se propagent et votre bête accompagne chaque morsure.',
  'entities.abilities.unleash_beast.description':
    'Dépense la Férocité de la meute : votre bête inflige $d dégâts, et {secondAmount} aux ennemis à moins de {radius} m ({secondaryClapMult~} de plus, sauf à sa cible), puis entre en frénésie pendant {frenzyDuration} s : elle frappe 25 % plus fort et 35 % plus vite, et Tir funeste touche aussi 2 ennemis à côté de sa cible.',
  'entities.abilities.startle_shot.description':
    'Fige la cible sur place pendant {duration} s. Les dégâts y mettent fin.',
  'entities.abilities.deterrence.description': 'Vous gagnez {value%} de chances d’esquive pendant {duration} s.',
  'entities.abilities.multi_shot.description':
    'Une gerbe de flèches inflige $d dégâts aux ennemis dans un rayon de {radius} m autour de l’endroit choisi.',
  'entities.abilities.frost_trap.description':
    'Pose à vos pieds un piège qui gèle pendant {duration} s le premier ennemi à le toucher.',
  'entities.abilities.aspect_of_the_wild.description':
    'Les alliés à moins de {radius} m gagnent {amount} de puissance d’attaque et attaquent {mult~} plus vite pendant 5 min.',
  'entities.abilities.pack_rally.description':
    'Vous prenez l’Allure du coursier et ralliez les alliés à moins de {radius} m : pendant {duration:2} s, ils courent {value~} plus vite, et attaquent et incantent 10 % plus vite.',
  'entities.abilities.sinister_strike.description':
    'Une entaille rapide : {weaponDamage} plus $d. Donne 1 point de combo.',
  'entities.abilities.sinister_strike.specNote_combat': 'Pendant la Zone rouge, devient Mandale.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Ajoute une charge de Rituel du venin.',
  'entities.abilities.eviscerate.description': 'Un coup de grâce : $d dégâts.',
  'entities.abilities.eviscerate.specNote_combat':
    'Avec 4 points de combo ou plus, ouvre la Zone rouge pendant 8 s et devient alors Extinction des feux.',
  'entities.abilities.eviscerate.specNote_assassination':
    'À 6 charges de Rituel du venin, devient Déchirure venimeuse.',
  'entities.abilities.garrote.description':
    'Passe un fil autour de la gorge : $d dégâts, puis $o de plus en {duration} s. Donne 1 point de combo.',
  'entities.abilities.garrote.specNote_subtlety': 'En camouflage, accumule de la Pénombre.',
  'entities.abilities.stealth.description':
    'Vous vous fondez dans l’ombre, avec {value~} de vitesse en moins. Attaquer ou subir des dégâts vous révèle. Relancez pour en sortir.',
  'entities.abilities.stealth.specNote_subtlety':
    'Les attaques en camouflage accumulent de la Pénombre ; à 3, la suivante est gratuite et se passe de camouflage.',
  'entities.abilities.backstab.description': 'Un coup dans le dos : {weaponDamage} plus $d. Donne 1 point de combo.',
  'entities.abilities.backstab.specNote_assassination': 'Ajoute une charge de Rituel du venin.',
  'entities.abilities.ambush.description':
    'Vous tombez sur la cible par-derrière : {weaponDamage} plus $d. Donne 1 point de combo.',
  'entities.abilities.ambush.specNote_subtlety':
    'En camouflage, accumule de la Pénombre. À 3 de Pénombre, fonctionne de tous les côtés.',
  'entities.abilities.gouge.description':
    'Un coup sec qui inflige $d dégâts, aveugle de douleur pendant {duration} s et donne 1 point de combo. Les dégâts y mettent fin.',
  'entities.abilities.kick.description': 'Interrompt la cible et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.evasion.description': 'Vous gagnez {value%} de chances d’esquive pendant {duration} s.',
  'entities.abilities.kidney_shot.description':
    'Un coup de grâce qui étourdit pendant {base} s, plus {perCombo} s par point de combo.',
  'entities.abilities.cheap_shot.description':
    'En camouflage : étourdit pendant {duration} s et donne 2 points de combo.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'En camouflage, accumule de la Pénombre.',
  'entities.abilities.slice_and_dice.description':
    'Un coup de grâce : vous attaquez {mult~} plus vite pendant {basedur} s, plus {perCombo} s par point de combo.',
  'entities.abilities.sprint.description': 'Vous courez {value~} plus vite pendant {duration} s.',
  'entities.abilities.sap.description':
    'Assomme un ennemi sans méfiance pendant {duration} s. Les dégâts le réveillent.',
  'entities.abilities.crippling_poison.description':
    'Enduit vos armes pendant 30 min : vos coups peuvent ralentir de 40 % pendant 8 s.',
  'entities.abilities.venom_dart.description': 'Une fléchette empoisonnée : $d dégâts et 1 point de combo.',
  'entities.abilities.venom_dart.specNote_assassination': 'Ajoute une charge de Rituel du venin.',
  'entities.abilities.expose_armor.description':
    'Un coup de grâce qui retire 2 % de l’armure de la cible par point de combo, jusqu’à $d %, pendant 30 s.',
  'entities.abilities.rupture.description':
    'Un coup de grâce qui fait saigner pendant {baseDuration} s, plus {perComboDuration} s par point de combo : $o dégâts avec cinq.',
  'entities.abilities.instant_poison.description':
    'Enduit vos armes pendant 30 min : chaque coup inflige $d dégâts de plus.',
  'entities.abilities.deadly_poison.description':
    'Enduit vos armes d’une mixture plus infecte pendant 30 min : chaque coup inflige $d dégâts de plus.',
  'entities.abilities.vanish.description':
    'Vous disparaissez en camouflage pendant {duration} s au plus, même en plein combat.',
  'entities.abilities.adrenaline_rush.description': 'Votre énergie revient deux fois plus vite pendant {duration} s.',
  'entities.abilities.blind.description': 'Aveugle la cible pendant {duration} s. Les dégâts y mettent fin.',
  'entities.abilities.cold_blood.description': 'Votre prochaine attaque dans les {duration} s est critique.',
  'entities.abilities.blade_flurry.description':
    'Pendant {duration} s, vous attaquez {value~} plus vite et touchez un deuxième ennemi.',
  'entities.abilities.hemorrhage.description':
    'Une entaille : {weaponDamage} plus $d, et 1 point de combo. La cible saigne {value%} de plus pendant {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Vous gagnez {value%} de chances d’esquive pendant {duration} s ; les ennemis proches sont ralentis de {mult~}.',
  'entities.abilities.flurry_of_knives.description':
    'Des couteaux infligent $d dégâts aux ennemis à moins de {radius} m.',
  'entities.abilities.veilstrike.description':
    'Une frappe : {weaponDamage} plus $d, et 1 point de combo. Vous infligez {value%} de dégâts en plus pendant {duration} s.',
  'entities.abilities.ghostly_strike.description':
    'Une frappe : {weaponDamage} plus $d, et 1 point de combo. Vous gagnez {value%} de chances d’esquive pendant {duration} s.',
  'entities.abilities.cloak_of_shadows.description':
    'Vous chassez la magie néfaste et subissez {value%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.shadowstep.description': 'Vous passez par l’ombre et surgissez dans le dos d’un ennemi.',
  'entities.abilities.body_blow.description':
    'Un lourd crochet : {weaponDamage} plus $d. Donne 2 points de combo et fait monter la Zone rouge.',
  'entities.abilities.knockout_blow.description':
    'Met fin à la Zone rouge par un coup de grâce : $d dégâts, 25 % de plus par cran de Zone rouge. Rend {amount} points d’énergie.',
  'entities.abilities.thieves_chorus.description':
    'Votre groupe, dans un rayon de {radius} m, attaque et incante {mult~} plus vite pendant {duration} s. Il est ensuite trop essoufflé, un moment, pour un autre élan de ce genre.',
  'entities.abilities.preparation.description':
    'Rend aussitôt disponibles Talons agiles, Pied fantôme et Pas de fumée.',
  'entities.abilities.venomrend.description':
    'Dépense le Rituel du venin pour un coup de grâce : $d dégâts. Vos saignements sur la cible éclatent aussitôt, une nouvelle plaie inflige $o dégâts en {duration} s, et vous récupérez {amount} points d’énergie.',
  'entities.abilities.smite.description': 'Un verset brûlant qui inflige $d dégâts du Sacré.',
  'entities.abilities.lesser_heal.description': 'Rend $d PV à un allié.',
  'entities.abilities.power_word_fortitude.description': 'Votre groupe gagne {value} % d’Endurance pendant 30 min.',
  'entities.abilities.holy_nova.description':
    'Rend $d PV à votre groupe dans un rayon de {radius} m et y brûle les ennemis : {secondAmount} dégâts du Sacré.',
  'entities.abilities.shadow_word_pain.description':
    'Une complainte qui fait dépérir la cible : $o dégâts d’Ombre en {duration} s.',
  'entities.abilities.veilstep.description': 'Vous traversez le voile, {distance} m en avant.',
  'entities.abilities.mind_blast.description': 'Brise l’esprit : $d dégâts d’Ombre.',
  'entities.abilities.power_word_shield.description': 'Protège un allié de $d dégâts pendant {duration} s.',
  'entities.abilities.renew.description': 'Rend $o PV à un allié en {duration} s.',
  'entities.abilities.psychic_scream.description':
    'Les ennemis à moins de {radius} m fuient pendant {duration} s. Les dégâts peuvent y mettre fin.',
  'entities.abilities.scouring_mercy.description':
    'Inflige $d dégâts du Sacré à un ennemi, ou rend {secondAmount} PV à un allié. Les alliés liés par Doctrine sont soignés de 30 % des dégâts.',
  'entities.abilities.prayer_of_healing.description': 'Rend $d PV à votre groupe dans un rayon de {radius} m.',
  'entities.abilities.seraphic_vigil.description':
    'Veille sur un allié pendant {duration} s. Si un coup le laisse sous 35 % de vie, il récupère $b PV.',
  'entities.abilities.summon_tithefiend.description':
    'Dépense toute la Dîme sombre pour appeler un dîmon pendant 6 à 15 s. Il frappe toutes les 2 s : 20 à 24 dégâts d’Ombre plus 15 % de votre puissance des sorts, et davantage par cumul supplémentaire.',
  'entities.abilities.shadowform.description':
    'Vous infligez {value%} de dégâts d’Ombre en plus et subissez {value2%} de dégâts en moins. Soigner y met fin.',
  'entities.abilities.power_infusion.description': 'Un allié incante {value~} plus vite pendant {duration} s.',
  'entities.abilities.heal.description': 'Rend $d PV à un allié.',
  'entities.abilities.mind_flay.description':
    'Use l’esprit de la cible : $d dégâts d’Ombre par seconde pendant {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'Un allié subit {value%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Vous chantez pendant {duration} s et rendez $d PV toutes les 2 s à votre groupe dans un rayon de {radius} m.',
  'entities.abilities.flash_heal.description': 'Rend vite $d PV à un allié.',
  'entities.abilities.silence.description': 'Réduit la cible au silence pendant {duration} s.',
  'entities.abilities.mind_sear.description':
    'Brûle l’esprit des ennemis dans un rayon de {radius} m autour de l’endroit choisi : $d dégâts d’Ombre par seconde pendant {duration} s.',
  'entities.abilities.inner_focus.description':
    'Votre prochain sort dans les {duration} s est gratuit et ne peut être interrompu.',
  'entities.abilities.desperate_prayer.description': 'Vous rend aussitôt {pct%} de votre vie.',
  'entities.abilities.frostbrand_weapon.description': 'N’est plus enseigné.',
  'entities.abilities.lightning_bolt.description': 'Lance un arc de foudre : $d dégâts de Nature.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Un coup au but met 1 Tonnerre en réserve.',
  'entities.abilities.healing_wave.description': 'Rend $d PV à un allié.',
  'entities.abilities.rockbiter_weapon.description':
    'Lie la pierre à votre arme pendant 30 min : chaque coup inflige $d dégâts de plus.',
  'entities.abilities.lightning_shield.description':
    '{charges} étincelles tournent autour de vous pendant 10 min. Chacune inflige $b dégâts de Nature à un attaquant.',
  'entities.abilities.earth_shock.description': 'Secoue la cible : $d dégâts, et une interruption de {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Arc foudroyant et Branche du ciel emmagasinent du Tonnerre, jusqu’à 5. Secousse de terre et Sillage sismique le libèrent. Arc foudroyant a 25 % de chances de préparer Branche du ciel pendant 10 s : instantanée, à moitié prix et porteuse de 3 Tonnerre.',
  'entities.abilities.flametongue_weapon.description':
    'Votre arme brûle pendant 30 min : $d dégâts de Feu par coup, et $b de puissance des sorts.',
  'entities.abilities.elemental_mastery.description':
    'Dans les 12 s, votre prochain Arc foudroyant ou votre prochaine Branche du ciel est instantané, et votre prochain éclat de Tonnerre est plus fort.',
  'entities.abilities.galeheart_weapon.description':
    'Lie la rafale à votre arme pendant 30 min : vos coups tiennent la Cadence de l’esprit guerrier, et le vent leur fait écho.',
  'entities.abilities.warspirit_cadence.description':
    'Un coup d’arme sur trois donne Verbe d’orage : le prochain trait ou soin est instantané et à moitié prix.',
  'entities.abilities.stormstrike.description': 'Un coup tonnant : {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Lie une source à votre arme pendant 30 min : une partie de vos soins s’amasse sur l’allié en Courant guérisseur.',
  'entities.abilities.tidecall.description': 'Une vague rend aussitôt $d PV à un allié.',
  'entities.abilities.flame_shock.description': 'Brûle la cible : $d dégâts, puis $o de plus en {duration} s.',
  'entities.abilities.ghost_wolf.description':
    'Vous courez {value~} plus vite sous la forme d’un loup spectral. Attaquer y met fin.',
  'entities.abilities.frost_shock.description':
    'Glace la cible : $d dégâts, et un ralentissement de {mult~} pendant {duration} s.',
  'entities.abilities.chain_heal.description':
    'Rend $d PV à un allié, puis bondit sur {jumps} autres ; chaque bond ne soigne que {falloff%} du précédent.',
  'entities.abilities.unleash_weapon.description':
    'Libère l’esprit de votre arme. Arme embrasée brûle et emmagasine 2 Tonnerres, Arme des rafales frappe et vous accélère, Arme de pierre frappe, provoque et vous protège, Arme de vive source fait éclater le Courant guérisseur d’un allié.',
  'entities.abilities.chain_lightning.description':
    'La foudre frappe la cible et {jumps} autres ennemis : $d dégâts de Nature chacun.',
  'entities.abilities.stormsurge.description':
    'Dépenser Verbe d’orage a 25 % de chances de rendre Frappe ancestrale disponible.',
  'entities.abilities.earthquake.description':
    'Dans un rayon de {radius} m, le sol se soulève pendant {duration} s : $d dégâts de Nature toutes les {interval} s. À 5 Tonnerres, il les dépense et frappe deux fois plus fort.',
  'entities.abilities.bloodlust.description':
    'Votre groupe, dans un rayon de {radius} m, attaque et incante {mult~} plus vite pendant {duration} s. Il ne peut être galvanisé ainsi de nouveau avant 10 min.',
  'entities.abilities.elemental_trance.description':
    'Pendant {duration} s, vous subissez {value%} de dégâts en moins, et 20 % des dégâts infligés vous reviennent en mana.',
  'entities.abilities.ancestor_return.description':
    'Rappelle à la vie tous les membres tombés de votre groupe à moins de 40 m, avec {hpFrac%} de leur vie et de leur mana.',
  'entities.abilities.stoneward.description':
    'Protège un allié pendant 60 s. Les 6 prochains coups lui rendent chacun 5 % de sa vie, au plus toutes les 3 s.',
  'entities.abilities.earthbind.description':
    'Immobilise les ennemis dans un rayon de {radius} m pendant {duration} s, puis les ralentit de 40 % pendant 6 s.',
  'entities.abilities.healing_stream.description': 'Une source rend $o PV à un allié en {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'Pendant 12 s, vos esprits répondent bien plus volontiers : Tonnerre, Cadence et Courant guérisseur montent plus vite.',
  'entities.abilities.fireball.description':
    'Lance une boule de braises : $d dégâts de Feu, puis $o de plus en {duration} s.',
  'entities.abilities.frost_armor.description': 'Vous enveloppe de givre : $b d’armure pendant 30 min.',
  'entities.abilities.arcane_intellect.description': 'Votre groupe gagne {value} % d’Intelligence pendant 30 min.',
  'entities.abilities.frostbolt.description':
    'Une lance de frimas inflige $d dégâts de Givre et ralentit la cible de {mult~} pendant {duration} s.',
  'entities.abilities.conjure_water.description':
    'Tire 2 bouteilles d’eau du néant. Les rangs supérieurs donnent une meilleure eau.',
  'entities.abilities.conjure_food.description':
    'Tire 2 miches de pain du néant. Les rangs supérieurs donnent un meilleur pain.',
  'entities.abilities.frost_nova.description':
    'La glace jaillit de vous : les ennemis à moins de {radius} m subissent $d dégâts de Givre et sont immobilisés pendant {duration} s. Les dégâts peuvent les libérer.',
  'entities.abilities.arcane_missiles.description':
    'Tire une fléchette par seconde pendant {duration} s, chacune infligeant $d dégâts des Arcanes. Dépense vos Charges arcaniques pour frapper plus fort.',
  'entities.abilities.temporal_barrier.description': 'Protège un allié de $d dégâts pendant {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Inflige $d dégâts des Arcanes et laisse une Charge arcanique, jusqu’à 4. Chacune rend le prochain Afflux d’éther plus fort, plus rapide et bien plus cher.',
  'entities.abilities.temporal_mend.description': 'Remonte le cours des blessures : rend $d PV à un allié.',
  'entities.abilities.fire_blast.description':
    'Des braises tombent aussitôt sur la cible : $d dégâts de Feu. Utilisable pendant une incantation.',
  'entities.abilities.pyroblast.description':
    'Une grande lance de flammes inflige $d dégâts de Feu, puis $o de plus en {duration} s.',
  'entities.abilities.hot_streak.description':
    'Deux critiques de Feu d’affilée rendent votre prochaine Lance de brasier ou Frappe ardente instantanée et gratuite.',
  'entities.abilities.blazing_barrier.description':
    'Absorbe $d dégâts pendant {duration} s et brûle les attaquants : $b dégâts.',
  'entities.abilities.ice_lance.description': 'Un éclat de glace : $d dégâts, triplés sur une cible gelée.',
  'entities.abilities.fingers_of_frost.description':
    'Javeline de givre a 15 % de chances de faire frapper votre prochaine Lance de glace comme si la cible était gelée. Jusqu’à 2 en réserve.',
  'entities.abilities.brain_freeze.description':
    'Javeline de givre a 20 % de chances de rendre votre prochain Fouet d’hiver instantané et gratuit.',
  'entities.abilities.ice_barrier.description': 'Un voile de givre absorbe $d dégâts pendant {duration} s.',
  'entities.abilities.blink.description':
    'Vous avancez d’un pas de {distance} m et vous libérez de toute immobilisation.',
  'entities.abilities.polymorph.description':
    'Change une bête ou un humanoïde en mouton pendant {duration} s. Il guérit vite, et les dégâts rompent le sort.',
  'entities.abilities.arcane_explosion.description':
    'Une explosion inflige $d dégâts aux ennemis à moins de {radius} m.',
  'entities.abilities.temporal_echo.description':
    'Rend $d PV à un allié. Pendant {duration} s, une partie de vos dégâts des Arcanes le soigne aussi.',
  'entities.abilities.collective_reversal.description':
    'Annule la mort de tous les membres tombés de votre groupe à moins de 40 m. Ils se relèvent avec {hpFrac%} de leur vie et de leur mana.',
  'entities.abilities.flurry.description':
    'Trois coups de fouet glacés, chacun infligeant $d dégâts de Givre. Pour les 2 prochains sorts, la cible compte comme gelée.',
  'entities.abilities.counterspell.description':
    'Interrompt la cible et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Votre prochain sort dans les {duration} s est instantané.',
  'entities.abilities.summon_water_elemental.description': 'Un élémentaire d’eau combat à vos côtés.',
  'entities.abilities.perfect_moment.description':
    'Donne aussitôt 4 Charges arcaniques. Pendant 10 s, Fléchettes d’éther ne les dépense pas.',
  'entities.abilities.scorch.description':
    'Ébouillante la cible : $d dégâts de Feu. Vous courez {value~} plus vite pendant {duration} s. Peut s’incanter en mouvement.',
  'entities.abilities.combustion.description':
    'Vos sorts de Feu gagnent {value%} de chances de critique pendant {duration} s.',
  'entities.abilities.ignition.description': 'Vos critiques de Feu brûlent encore : 30 % de leurs dégâts en 6 s.',
  'entities.abilities.cauterize.description':
    'Un coup qui vous tuerait vous laisse 30 % de vos points de vie et vous brûle pendant 6 s. Peut vous sauver à nouveau après 5 min.',
  'entities.abilities.blizzard.description':
    'De la glace tombe dans un rayon de {radius} m pendant {duration} s : $d dégâts de Givre par seconde et un ralentissement de {slowMult~}. Chaque coup rapproche le retour d’Orbe de gel.',
  'entities.abilities.shatter.description': 'Vos sorts ont 30 % de chances de critique en plus sur les cibles gelées.',
  'entities.abilities.fireball_form.description':
    'Vous devenez une braise flottante, {value~} plus rapide, qui ne peut ni attaquer ni incanter. Relancez pour revenir.',
  'entities.abilities.evocation.description':
    'Canalisez pendant {duration} s pour récupérer {amount} points de mana par seconde.',
  'entities.abilities.temporal_cascade.description':
    'Rend $d PV à un allié et aux plus proches dans un rayon de {radius} m, {maxTargets} en tout. Pendant {duration} s, une partie de vos dégâts des Arcanes les soigne aussi.',
  'entities.abilities.flamestrike.description':
    'Une colonne de feu inflige $d dégâts de Feu aux ennemis dans un rayon de {radius} m autour de l’endroit choisi.',
  'entities.abilities.icy_veins.description': 'Vous incantez {value~} plus vite pendant {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Glace les ennemis devant vous : $d dégâts de Givre, et un ralentissement de {slowMult~} pendant {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Vos dégâts et vos soins augmentent de {value%} pendant {duration} s.',
  'entities.abilities.temporal_rewind.description':
    'Les alliés à moins de {radius} m récupèrent {fraction%} des dégâts subis ces {windowSec} dernières secondes, jusqu’à {maxHpFraction%} de leur vie.',
  'entities.abilities.temporal_hourglass.description':
    'Pose un sablier qui attend $g s. Un ennemi dessus est suspendu pendant $e s ($p s pour un joueur) ou jusqu’à être blessé. Vous ou un allié y reposez en stase pendant $t s : $h % de vie rendue, et des recharges $s % plus rapides ($a % pour un allié).',
  'entities.abilities.dragons_breath.description':
    'Maintenez pour inspirer, puis soufflez un cône de feu : de $d dégâts de Feu et {incapacitateDuration} s d’hébétude jusqu’à {secondAmount} et {incapacitateDuration:4} s. Un souffle complet est toujours critique.',
  'entities.abilities.deep_freeze.description': 'Gèle la cible de part en part pendant {duration} s.',
  'entities.abilities.ice_block.description':
    'La glace vous protège de tout pendant {duration} s. Vous ne pouvez pas agir.',
  'entities.abilities.frozen_orb.description':
    'Un orbe de glace dérive devant vous pendant {duration} s : $d dégâts de Givre par seconde dans un rayon de {radius} m. Il ralentit de 30 % et vous donne des Glaçons.',
  'entities.abilities.temporal_reversal.description':
    'Annule la mort d’un allié, même en plein combat. Il se relève avec {hpFrac%} de sa vie et de son mana.',
  'entities.abilities.meteor.description':
    'Une étoile s’écrase : $d dégâts de Feu dans un rayon de {radius} m, puis le sol brûle, {secondAmount} par seconde pendant {duration} s.',
  'entities.abilities.glacial_spike.description':
    'Dépense 5 Glaçons pour un grand pic : $d dégâts de Givre, et la cible est immobilisée pendant {duration} s.',
  'entities.abilities.glacial_front.description':
    'Maintenez pour amasser un front de glace, puis lâchez-le : de $d dégâts de Givre jusqu’à {secondAmount}, et un ralentissement de {slowMult~} pendant {slowDuration} s. Un front complet immobilise aussi.',
  'entities.abilities.temporal_acceleration.description':
    'Votre groupe, dans un rayon de {radius} m, attaque et incante {mult~} plus vite pendant {duration} s. Il ne peut être accéléré ainsi de nouveau avant 10 min.',
  'entities.abilities.ice_floes.description': 'Vous pouvez incanter en mouvement pendant {duration} s.',
  'entities.abilities.spellsteal.description': 'Prend un effet bénéfique à un ennemi et vous le donne.',
  'entities.abilities.mass_barrier.description':
    'Protège votre groupe, dans un rayon de {radius} m, de {amount} dégâts pendant {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Vous rend invisible pendant {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'Un anneau de glace dure {duration:2} s et immobilise pendant {duration} s les ennemis qui le franchissent.',
  'entities.abilities.cold_snap.description': 'Rend aussitôt disponibles vos défenses de Givre.',
  'entities.abilities.overload.description':
    'Votre prochain sort est {value%} plus fort, puissance des sorts non comprise.',
  'entities.abilities.power_echo.description': 'Votre prochain sort frappe une deuxième fois, à {value%}.',
  'entities.abilities.rune_of_power.description':
    'Une rune pendant {duration} s : les alliés dessus infligent {allyBuffPct%} de dégâts en plus.',
  'entities.abilities.voidfeast.description': 'N’est plus enseigné.',
  'entities.abilities.death_coil.description': 'N’est plus enseigné.',
  'entities.abilities.summon_succubus.description': 'N’est plus enseigné.',
  'entities.abilities.summon_felhunter.description': 'N’est plus enseigné.',
  'entities.abilities.summon_felguard.description': 'N’est plus enseigné.',
  'entities.abilities.summon_doomguard.description': 'N’est plus enseigné.',
  'entities.abilities.shadow_bolt.description': 'Lance un trait d’ombre : $d dégâts d’Ombre.',
  'entities.abilities.demon_skin.description': 'Durcit votre peau : $b d’armure pendant 30 min.',
  'entities.abilities.summon_imp.description': 'Appelle un braisillon qui bombarde vos ennemis de feu.',
  'entities.abilities.immolate.description': 'Brûle la cible : $d dégâts de Feu, puis $o de plus en {duration} s.',
  'entities.abilities.corruption.description': 'Fait pourrir la cible : $o dégâts d’Ombre en {duration} s.',
  'entities.abilities.life_tap.description': 'Échange $d PV contre {mana} points de mana.',
  'entities.abilities.evil_eye.description': 'Pose votre œil sur la cible. Ce qu’elle fait nourrit votre Condamnation.',
  'entities.abilities.needle_of_fate.description':
    'Perce la cible : $d dégâts d’Ombre, {condemnation} de Condamnation et un Fil du destin.',
  'entities.abilities.soul_harvest.description': 'Moissonne la cible : $d dégâts d’Ombre et un Fragment d’âme.',
  'entities.abilities.raise_graveguard.description': 'Relève un garde-tombe qui provoque vos ennemis.',
  'entities.abilities.chaos_bolt.description': 'Un trait de ruine inflige $d dégâts de Feu.',
  'entities.abilities.conflagrate.description':
    'Déclenche aussitôt une salve de votre Immolation. Donne 1 point de ruine.',
  'entities.abilities.summon_voidwalker.description': 'Appelle un ombremorne qui retient vos ennemis.',
  'entities.abilities.fear.description': 'Terrifie la cible pendant {duration} s. Les dégâts peuvent y mettre fin.',
  'entities.abilities.soul_lance.description':
    'Dépense 2 Fragments d’âme pour transpercer la cible : $d dégâts d’Ombre.',
  'entities.abilities.curse_of_agony.description': 'Tourmente la cible : $o dégâts d’Ombre en {duration} s.',
  'entities.abilities.sentence.description':
    'Dépense toute la Condamnation en un jugement : $d dégâts d’Ombre au minimum de 20, {secondAmount} à 100. Chaque Fil du destin ajoute 10 %. Dès 50, vous récupérez 20 % des dégâts en vie ; dès 80, les ennemis à moins de 8 m en subissent 30 %.',
  'entities.abilities.raise_skeletal_warrior.description': 'Relève un guerrier squelette pendant {duration} s.',
  'entities.abilities.drain_life.description':
    'Draine la cible : $d dégâts d’Ombre par seconde pendant {duration} s, dont {healFrac%} vous soignent.',
  'entities.abilities.bone_armor.description': 'Vous protège de $d dégâts pendant {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Une pluie de feu tombe dans un rayon de {radius} m pendant {duration} s : $d dégâts de Feu par seconde.',
  'entities.abilities.spell_lock.description':
    'Interrompt l’ennemi et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Lie un allié, ou vous-même, à vos crimes : les coups portés aux ennemis marqués nourrissent la Condamnation.',
  'entities.abilities.corpse_explosion.description':
    'Fait exploser un de vos serviteurs : $d dégâts d’Ombre autour de l’endroit choisi.',
  'entities.abilities.searing_pain.description': 'Ébouillante la cible : $d dégâts de Feu. Attire sa colère.',
  'entities.abilities.siphon_life.description': 'Prend $o PV à la cible en {duration} s et vous les donne.',
  'entities.abilities.raise_bone_mage.description': 'Relève un mage d’os pendant {duration} s.',
  'entities.abilities.shadowburn.description': 'Consume un ennemi mourant : $d dégâts. Donne 2 points de ruine.',
  'entities.abilities.hex_of_violence.description':
    'Les {charges} prochaines attaques de la cible la blessent chacune de {damage:1} et donnent {condemnation} de Condamnation.',
  'entities.abilities.ossuary_mark.description':
    'Emmagasine un quart des dégâts que vous et vos serviteurs infligez à la cible pendant {duration} s, jusqu’à {value2}, puis éclate. Relancez, une fois prêt, pour l’éclater plus tôt.',
  'entities.abilities.cinderhide.description':
    'Le feu vous enveloppe pendant {duration} s : {value%} de dégâts subis en moins, {value:2} dégâts de Feu aux attaquants en mêlée.',
  'entities.abilities.umbral_anchor.description':
    'Laisse une ancre pendant 2 min. Relancez à moins de {maxDistance} m pour y revenir.',
  'entities.abilities.cruel_pact.description': 'Sacrifie {hpPct%} de votre vie contre {condemnation} de Condamnation.',
  'entities.abilities.reaping_command.description': 'Tous vos serviteurs frappent aussitôt la cible.',
  'entities.abilities.desolation.description':
    'Une Flambée sur deux accélère votre prochain Trait de ruine ou votre prochaine Pluie de feu. Cumulable deux fois.',
  'entities.abilities.coven.description':
    'Marque d’yeux mineurs jusqu’à 3 ennemis autour de la cible pendant {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Sacrifie le plus faible de vos serviteurs relevés pour vous rendre {healPct%} de votre vie.',
  'entities.abilities.ruinous_brand.description':
    'Marque un ennemi au fer pendant {duration} s. Il subit aussi une partie de vos 3 prochains sorts directs.',
  'entities.abilities.soulwell.description':
    'Dresse pendant 3 min un puits qui donne des pierres d’âme à votre groupe.',
  'entities.abilities.vicarious_suffering.description':
    'Vous prenez sur vous un cinquième des blessures d’un allié pendant {duration} s et en faites de la Condamnation.',
  'entities.abilities.funeral_harvest.description':
    'Les ennemis qui meurent sous vos attaques vous laissent un Fragment d’âme, au plus un toutes les 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Pendant {duration} s, chaque hausse de Condamnation inflige $d dégâts à 4 ennemis près de votre œil.',
  'entities.abilities.raise_gravewing.description':
    'Dépense 3 Fragments d’âme pour relever une aile-tombe pendant {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Revendique la cible pendant {duration} s. Si elle meurt, vous gagnez 3 points de ruine. Elle brûle : $o dégâts.',
  'entities.abilities.possess_evil_eye.description':
    'Pendant {duration} s, votre œil regarde deux fois plus vite et votre Sentence frappe 20 % plus fort, puis une seconde fois pour 30 % des dégâts.',
  'entities.abilities.unholy_command.description':
    'Vos serviteurs infligent {damage%} de dégâts en plus et agissent {haste%} plus vite pendant {duration} s.',
  'entities.abilities.summon_infernal.description':
    'Un colosse du brasier tombe du ciel et combat pendant {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Donne {gain} de Condamnation et 3 Fils du destin. La prochaine Sentence en rend 30.',
  'entities.abilities.army_of_the_dead.description':
    'Relève pendant {duration} s un serviteur de plus de chaque sorte que vous commandez.',
  'entities.abilities.metamorphosis.description':
    'Vous devenez une liche pendant {duration} s : {value%} de dégâts d’Ombre en plus, Lance d’âme transperce et votre armée est renforcée.',
  'entities.abilities.sacrilegious_march.description':
    'Vous courez {value~} plus vite et perdez {healthDrainPctMax%} de votre vie par seconde. Prend fin sous {disableBelowHpPct%} de vie, ou si vous relancez.',
  'entities.abilities.curse_of_exhaustion.description': 'Ralentit la cible de {mult~} pendant {duration} s.',
  'entities.abilities.howl_of_terror.description':
    'Les ennemis à moins de {radius} m fuient pendant {duration} s. Les dégâts peuvent y mettre fin.',
  'entities.abilities.dark_pact.description':
    'Sacrifie {pct%} de votre vie actuelle pour un bouclier valant {pct:2%} de votre vie maximale, pendant {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'Déchire le sol : les ennemis à moins de {radius} m sont aspirés, subissent $d dégâts d’Ombre et sont étourdis pendant {stunSec} s. Les boss ne subissent que les dégâts.',
  'entities.abilities.wrath.description': 'Lance un trait de force sauvage : $d dégâts de Nature.',
  'entities.abilities.healing_touch.description': 'Rend $d PV à un allié.',
  'entities.abilities.mark_of_the_wild.description':
    'Votre groupe gagne {value} % à tous les attributs pendant 30 min.',
  'entities.abilities.rejuvenation.description': 'Rend $o PV à un allié en {duration} s.',
  'entities.abilities.moonfire.description': 'Brûle la cible : $d dégâts des Arcanes, puis $o de plus en {duration} s.',
  'entities.abilities.bear_form.description':
    'Vous devenez un ours : bien plus d’armure et de vie, de la rage au lieu du mana.',
  'entities.abilities.maul.description': 'Un coup écrasant : {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Force la cible à vous attaquer.',
  'entities.abilities.moonkin_form.description':
    'Vous prenez la forme d’aile-de-lune : {value%} de dégâts des sorts et {value2} % d’armure en plus. Pour soigner, reprenez votre propre forme.',
  'entities.abilities.feral_charge.description':
    'Vous foncez sur un ennemi. L’ours l’immobilise pendant {rootDuration} s, le félin le ralentit de {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Consume votre Rajeunissement ou votre Floraison sauvage sur un allié pour lui rendre aussitôt $d PV.',
  'entities.abilities.thorns.description': 'Pendant 10 min, des ronces infligent $b dégâts à quiconque frappe l’allié.',
  'entities.abilities.enrage.description':
    'Donne {amount} points de rage et vous enrage pendant {duration} s. Lourde patte devient Brise-moelle.',
  'entities.abilities.entangling_roots.description': 'Immobilise la cible pendant {duration} s.',
  'entities.abilities.demoralizing_roar.description':
    'Les ennemis à moins de {radius} m infligent {pct%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.starfire.description': 'Fait descendre la lumière des étoiles : $d dégâts des Arcanes.',
  'entities.abilities.cat_form.description':
    'Vous devenez un félin : des coups plus vifs, de l’énergie au lieu du mana.',
  'entities.abilities.claw.description': 'Un coup de griffes : {weaponDamage} plus $d, et 1 point de combo.',
  'entities.abilities.ferocious_bite.description': 'Une morsure qui achève : $d dégâts.',
  'entities.abilities.swipe.description': 'Frappe les ennemis devant vous, jusqu’à {radius} m : $d dégâts.',
  'entities.abilities.moonseed.description': 'Sème une graine de clair de lune : $d dégâts et 3 Marées lunaires.',
  'entities.abilities.regrowth.description': 'Rend $d PV à un allié, puis $o de plus en {duration} s.',
  'entities.abilities.bash.description': 'Étourdit la cible pendant {duration} s.',
  'entities.abilities.rake.description':
    'Griffe la cible : $d dégâts, puis un saignement de $o en {duration} s. Donne 1 point de combo.',
  'entities.abilities.barkskin.description': 'Vous subissez {value%} de dégâts en moins pendant {duration} s.',
  'entities.abilities.travel_form.description':
    'Vous devenez un cerf agile, {value~} plus rapide. Vous ne pouvez pas combattre.',
  'entities.abilities.prowl.description': 'Vous vous dérobez aux regards, avec {value~} de vitesse en moins.',
  'entities.abilities.bear_charge.description': 'Charge un ennemi et le renverse pendant {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Vous récupérez {pctOfMax%} de votre vie en {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Retire 10 % de l’armure de la cible et la révèle pendant {duration} s.',
  'entities.abilities.overbloom.description':
    'Fait éclater tous vos soins sur la durée, à {burst%} de ce qu’il en reste, et replante Rajeunissement.',
  'entities.abilities.insect_swarm.description': 'Des insectes piquent la cible : $o dégâts de Nature en {duration} s.',
  'entities.abilities.rip.description':
    'Un coup de grâce qui fait saigner pendant {baseDuration} s, plus {perComboDuration} s par point de combo : $o dégâts avec cinq.',
  'entities.abilities.dash.description': 'Vous courez {value~} plus vite pendant {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Donne {amount} points d’énergie et {value:2%} de dégâts en plus pendant {duration} s. Patte griffue devient Récolte pourpre.',
  'entities.abilities.primal_reflexes.description': 'Vous gagnez {value%} de chances d’esquive pendant {duration} s.',
  'entities.abilities.skull_bash.description':
    'Interrompt la cible et bloque cette école de magie pendant {lockout} s.',
  'entities.abilities.pounce.description': 'Un bond hors de l’ombre : {duration} s d’étourdissement, 1 point de combo.',
  'entities.abilities.hibernate.description': 'Endort une bête ou un draconien pendant {duration} s.',
  'entities.abilities.challenging_roar.description': 'Tous les ennemis à moins de {radius} m vous attaquent.',
  'entities.abilities.hurricane.description':
    'Une tempête fait rage dans un rayon de {radius} m pendant {duration} s : $d dégâts de Nature par seconde.',
  'entities.abilities.marrowbreak.description':
    'Brise les os : {weaponDamage} plus $d. Vous endurcit pendant {duration} s. Fait monter le Vieux sang.',
  'entities.abilities.moonlash.description': 'Dépense 1 Marée lunaire : $d dégâts des Arcanes.',
  'entities.abilities.sunlance.description': 'Dépense 1 Marée lunaire : aussitôt $d dégâts de Nature.',
  'entities.abilities.typhoon.description':
    'Repousse de {distance} m les ennemis à moins de {radius} m et les ralentit de {dazeMult~} pendant {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'Pendant {duration} s, vos coups d’ours et de félin coûtent moitié moins et frappent {value%} plus fort.',
  'entities.abilities.innervate.description':
    'Vous récupérez $b de votre ressource par vagues pendant {duration} s, sous toute forme.',
  'entities.abilities.tranquility.description':
    'Vous chantez pendant {duration} s et rendez $d PV par seconde à votre groupe dans un rayon de {radius} m.',
  'entities.abilities.redharvest.description':
    'Deux coups déchirants, chacun valant {weaponDamage} plus $d, et 2 points de combo. Fait monter le Vieux sang.',
  'entities.abilities.sport_shoot.description':
    'Maintenez pour doser la puissance, relâchez pour tirer au but. Trop fort, la balle passe au-dessus.',
  'entities.abilities.sport_pass.description':
    'Adresse une passe ferme à ras de terre au coéquipier ciblé, dans sa course.',
  'entities.abilities.sport_dive.description':
    'Vous vous jetez vers le point visé. Si la balle croise votre route, vous la gardez.',
  'entities.abilities.sport_second_wind.description':
    'Vous retrouvez vos jambes : vous courez 50 % plus vite pendant 4 s.',
  'entities.specs.warrior.arms.description':
    'Un maître patient des armes lourdes, qui brise les armures et achève les faibles.',
  'entities.specs.warrior.arms.mastery': 'Les armes à deux mains frappent jusqu’à {masteryTwoHandDmgPct%} plus fort.',
  'entities.specs.warrior.fury.description':
    'Une tempête, une arme dans chaque main, d’autant plus forte qu’elle dure.',
  'entities.specs.warrior.fury.mastery': 'Vos armes frappent jusqu’à {meleeHastePct%} plus vite.',
  'entities.specs.warrior.prot.description': 'Un bouclier pour les autres : dur à tuer, dur à ignorer.',
  'entities.specs.warrior.prot.mastery':
    'Vous gagnez jusqu’à {armorPct%} d’armure, {maxHpPct%} de vie et {threatPct%} de menace.',
  'entities.talents.war_row_pursuit.description':
    'Chaque ennemi tué donne {onKillSpeedPct%} de vitesse de déplacement pendant 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Votre Ruée immobilise aussi la cible pendant {duration} s et la ralentit de {mult~} pendant {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Sous 35 % de vie, vous régénérez {secondWindPctPerSec%} de votre vie par seconde.',
  'entities.talents.war_row_lingering_dread.description':
    'Les ennemis effrayés par votre Cri terrifiant encaissent {fearBreakPct%} de leur vie en dégâts avant que la peur ne se rompe.',
  'entities.talents.war_row_anger_management.description':
    'Vos attaques automatiques génèrent {autoRagePct%} de rage en plus, et vos techniques {abilityRagePct%}.',
  'entities.talents.war_row_blood_offering.description':
    'Vos postures gagnent un effet. Posture de combat : les critiques de vos techniques infligent 15 % de dégâts en plus. Posture du berserker : vos attaques automatiques sont 5 % plus rapides. Posture de garde : un coup qui prendrait au moins 20 % de votre vie maximale inflige 15 % de dégâts en moins.',
  'entities.talents.war_row_battle_rhythm.description': 'Une technique sur trois génère 20 % de rage en plus.',
  'entities.talents.war_row_bloodbath.description':
    'Chaque ennemi tué donne {bloodbathPct%} de chances de critique et {bloodbathPct%} de dégâts pendant 8 s, cumulable jusqu’à 25 %.',
  'entities.talents.war_row_colossal_might.description':
    'Chaque point de rage dépensé retire {cdrPerRage} s à la recharge de vos grandes techniques offensives, jusqu’à 10 s toutes les 30 s.',
  'entities.specs.paladin.holy.description':
    'Un soigneur dont la lumière porte le plus loin là où l’espoir est le plus mince.',
  'entities.specs.paladin.holy.mastery':
    'Vous soignez jusqu’à {healPct%} de plus, et vos soins critiques ajoutent jusqu’à {critDmgHealPct%} du soin.',
  'entities.specs.paladin.protection.description':
    'Un gardien debout sur un sol sacré, qui attire chaque coup sur son bouclier.',
  'entities.specs.paladin.protection.mastery':
    'Vous gagnez jusqu’à {armorPct%} d’armure, {maxHpPct%} de vie et {threatPct%} de menace.',
  'entities.specs.paladin.retribution.description':
    'Un juge en armure qui amasse la dévotion et la dépense en un seul verdict flamboyant.',
  'entities.specs.paladin.retribution.mastery':
    'Édit final, Tombée de l’aube et Marteau de colère gagnent jusqu’à {critPct%} de chances de critique.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Pendant {duration} s après Pas solaire, rien ne peut vous ralentir.',
  'entities.talents.pal_r5_divine_steed.description':
    'Pas solaire appelle un destrier de lumière qui vous porte pendant {paladinDivineSteed} s, encore {paladinDivineSteedBurstPct%} plus vite les 2 premières.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Pas solaire accélère aussi les alliés à moins de {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description': 'Égide de la foi revient {cooldownPct%} plus tôt.',
  'entities.talents.pal_r8_steady_hands.description':
    'Les dégâts ne retardent plus Lumière guérisseuse, qui soigne encore de {paladinSteadyHandsHotPct%} en 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Ce que Marteau de grâce vous rend devient aussi un bouclier, jusqu’à 10 % de votre vie.',
  'entities.talents.pal_r11_double_sentence.description': 'Maillet fracassant a {bonusCharges} charge de plus.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Marteau de grâce ralentit sa cible de {mult~} pendant {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Pas solaire immobilise les ennemis à moins de {radius} m pendant {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'Quand une technique vous donne de la dévotion, vous en gagnez 1 de plus, au plus toutes les 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description':
    'Quand votre ascension prend fin, vous gardez 5 points de dévotion.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Une technique renforcée par l’ascension a {paladinDivinePurposeChance%} de chances de garder sa charge.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Colère vengeresse est {buffPct%} plus forte, mais plus courte de {durationFlat} s.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Colère vengeresse vous fait aussi attaquer et incanter {value~} plus vite.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Colère vengeresse, et la dévotion qu’elle donne, revient {cooldownFlat} s plus tôt.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Toutes les 6 s, une technique qui donne de la dévotion frappe ou soigne à nouveau à {paladinDawnEcho%} et en donne {paladinDawnEchoDevotion} de plus.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Votre dernière charge d’ascension éclate : 150 dégâts du Sacré aux ennemis à moins de 10 m, et 150 PV rendus à votre groupe à moins de 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Ascension divine donne {ascensionChargeBonus} charges de plus.',
  'entities.specs.hunter.beast_mastery.description': 'Un meneur de bêtes qui combat comme la moitié d’une paire.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Votre compagnon frappe jusqu’à {petDmgPct%} plus fort et prend jusqu’à {petDmgSharePct%} de vos blessures.',
  'entities.specs.hunter.marksmanship.description':
    'Un archer calme qui garde son souffle et sa focalisation pour le seul tir qui compte.',
  'entities.specs.hunter.marksmanship.mastery': 'Vos coups critiques ajoutent jusqu’à {critDmgPhysPct%} du coup.',
  'entities.specs.hunter.survival.description':
    'Un trappeur qui accroche sa proie, fonce sur elle et ne laisse jamais la plaie se fermer.',
  'entities.specs.hunter.survival.mastery': 'Vos armes frappent jusqu’à {meleeHastePct%} plus vite.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Allure du coursier commence par un élan : 60 % plus vite pendant 3 s, toutes les 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Dard venimeux vous fait courir {value~} plus vite pendant {duration} s, toutes les {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Brise-piste a {bonusCharges} charge de plus.',
  'entities.talents.hun_r8_receding_shell.description':
    'Relancez Peau-carapace pour y mettre fin plus tôt : la moitié du temps restant est retirée de sa recharge.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Cœur sauvage soigne aussi votre compagnon de 30 % et réduit de 20 % les dégâts que vous subissez tous deux pendant 4 s.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Tir déroutant et Entaille entravante immobilisent leur cible pendant 2 s, toutes les 12 s pour chaque ennemi.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Piège à mâchoire de givre immobilise tous les ennemis à sa portée et les ralentit plus longtemps.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Tous les 75 points de focalisation dépensés en tirs, votre prochaine technique qui en rend en donne 20 de plus.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Une Allure nouvelle est forte pendant 6 s, toutes les 20 s : le busard rend 50 % de focalisation en plus, la martre retire 25 % de tous les dégâts, le coursier court 50 % plus vite.',
  'entities.talents.hun_r14_trapcraft.description':
    'Un piège immobilisant qui se referme donne 20 points de focalisation et retire 5 s à la recharge de Brise-piste.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Vous pouvez combattre sous Peau-carapace, mais elle ne retire que 40 % des dégâts.',
  'entities.talents.hun_r17_pack_rally.description':
    'En combat, Allure du coursier devient Ralliement de la meute : pendant 10 s, votre groupe court 30 % plus vite, et attaque et incante 10 % plus vite.',
  'entities.talents.hun_r20_overdraw.description':
    'Un tir sur trois est bandé à l’excès : il frappe 35 % plus fort, et la moitié du coup touche 2 ennemis à côté de la cible.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Votre compagnon mord tout ce que touchent vos tirs, et une morsure sur trois happe tous ceux alentour.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Un piège immobilisant marque les ennemis pendant 8 s : vos 3 prochains tirs sur l’un d’eux touchent aussi les autres à 40 %.',
  'entities.specs.rogue.assassination.description':
    'Un empoisonneur qui compte les entailles et laisse le sang faire le reste.',
  'entities.specs.rogue.assassination.mastery':
    'Vos saignements et vos poisons infligent jusqu’à {dotDmgPct%} de dégâts en plus.',
  'entities.specs.rogue.combat.description':
    'Un bagarreur qui gagne en frappant le premier, le dernier et le plus souvent.',
  'entities.specs.rogue.combat.mastery':
    'Vos attaques automatiques ont jusqu’à {extraAttackPct%} de chances de frapper aussitôt une seconde fois.',
  'entities.specs.rogue.subtlety.description':
    'Une ombre qui amasse la pénombre et ouvre chaque combat à ses conditions.',
  'entities.specs.rogue.subtlety.mastery':
    'Frappe de l’embusqué et Estoc du lâche gagnent jusqu’à {critPct%} de chances de critique et {dmgPct%} de dégâts.',
  'entities.talents.rog_r5_killers_pace.description':
    'Chaque ennemi tué vous fait courir {onKillSpeedPct%} plus vite pendant {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Voile du soir ne vous ralentit plus.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Garrot ne requiert plus Voile du soir, mais coûte {costPct%} de plus.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Un coup fatal vous laisse à 10 % de vie, une fois toutes les {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Quand vous étourdissez ou aveuglez un ennemi, vous subissez {foulPlayGuard%} de dégâts en moins pendant 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Dépenser la pénombre réduit vos coûts de moitié pendant 6 s ; sans pénombre, une ouverture en camouflage rend {amount} points d’énergie.',
  'entities.talents.rog_r14_kill_chain.description':
    'Chaque ennemi tué vous laisse {onKillCombo} points de combo pour le suivant.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Une fois sur trois, Vilaine entaille, Estoc du lâche, Mandale ou Veine ouverte rend {amount} points d’énergie.',
  'entities.talents.rog_r17_second_exit.description': 'Chaque ennemi tué rend Pas de fumée disponible.',
  'entities.talents.rog_r20_second_shadow.description':
    'Votre ombre répète vos coups de grâce à {secondShadowPct%}, en dégâts d’Ombre.',
  'entities.specs.priest.discipline.description':
    'Un soigneur sévère dont la colère contre l’ennemi guérit les fidèles.',
  'entities.specs.priest.discipline.mastery':
    'Vos soins et vos boucliers sont jusqu’à {healPct%} plus forts, et les boucliers absorbent encore jusqu’à {absorbPct%} de plus.',
  'entities.specs.priest.holy.description': 'Un gardien du nombre, qui soigne tout le chœur et veille sur un seul.',
  'entities.specs.priest.holy.mastery':
    'Vous soignez jusqu’à {healPct%} de plus, et vos soins sur la durée sont encore jusqu’à {hotHealPct%} plus forts.',
  'entities.specs.priest.shadow.description':
    'Un chanteur de complaintes qui lie les affligés et perçoit ce qu’ils doivent.',
  'entities.specs.priest.shadow.mastery': 'Vos dégâts sur la durée sont jusqu’à {dotDmgPct%} plus forts.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Psaume protecteur fait aussi courir son porteur 40 % plus vite pendant 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Pas du voile vous libère des immobilisations et des ralentissements et vous fait courir 50 % plus vite pendant 3 s.',
  'entities.talents.pri_r5_processional_grace.description':
    'Pendant 4 s après Pas du voile, vous pouvez incanter en mouvement.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Un coup de {hpFrac%} de votre vie dresse un bouclier de {amountPctMaxHp%}, toutes les {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Quand votre Psaume protecteur est épuisé, votre prochaine prière ou votre prochain Hymne purificateur est instantané.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Qui brise votre Psaume protecteur est immobilisé pendant 2 s, toutes les 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Cantique de terreur revient {cooldownFlat} s plus tôt et vous fait courir {value~} plus vite pendant {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Tous les {n} sorts, le suivant est gratuit.',
  'entities.talents.pri_r14_gloam_siphon.description':
    'Fracture de l’esprit est gratuit et vous donne {amount} points de mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Les soins de Doctrine réparent le Psaume protecteur de l’allié ; l’excédent de Chœur guérisseur devient un bouclier ; les échos de l’Effigie allongent vos complaintes.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Doctrine lie deux alliés et soigne de 70 % au lieu de 30 % ; ou vous gardez deux Veilles séraphiques, ou liez deux Effigies.',
  'entities.talents.pri_r17_second_verse.description':
    'Miséricorde purificatrice, Chœur guérisseur, Éclat de halo et les échos de l’Effigie se répètent à 40 % après 2 s.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Un Psaume protecteur épuisé soigne son porteur de 40 %, une Veille séraphique soigne aussi 3 alliés proches, et un dîmon complet est moitié plus fort.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Une prière sur trois laisse une bénédiction pendant {window} s : sous {belowFrac%} de vie, elle soigne son porteur de {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'Un appeleur d’orages qui emmagasine le Tonnerre et le laisse éclater d’un seul coup.',
  'entities.specs.shaman.elemental.mastery':
    'Vos sorts frappent jusqu’à {spellDmgPct%} plus fort, et les critiques ajoutent jusqu’à {critDmgSpellPct%} de leurs dégâts.',
  'entities.specs.shaman.enhancement.description': 'Un combattant dont l’arme répond par un sort à un coup sur trois.',
  'entities.specs.shaman.enhancement.mastery':
    'Vos armes frappent jusqu’à {meleeHastePct%} plus vite, et Arc foudroyant coûte jusqu’à {costPct%} de moins.',
  'entities.specs.shaman.restoration.description':
    'Un soigneur qui laisse les soins s’amasser comme l’eau et rompt la digue en cas de besoin.',
  'entities.specs.shaman.restoration.mastery':
    'Vous soignez jusqu’à {healPct%} de plus et récupérez votre mana jusqu’à {manaRegenPct%} plus vite.',
  'entities.talents.sha_r5_wolfstep.description':
    'Bouclier de foudre et Loup spectral vous libèrent des immobilisations et des ralentissements.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Bouclier de foudre et Loup spectral viennent avec une bourrasque : 60 % plus vite pendant 3 s, toutes les 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Après une Secousse, vous pouvez incanter en mouvement pendant {duration} s, toutes les {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Chaque étincelle de Bouclier de foudre vous soigne de {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Après un coup de {hpFrac%} de votre vie, vous subissez {value%} de dégâts en moins pendant {duration} s, toutes les {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Secousse de givre immobilise aussi sa cible pendant {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description':
    'Secousse de terre réduit aussi sa cible au silence pendant {duration} s.',
  'entities.talents.sha_r14_flow_state.description':
    'Tous les 120 points de mana dépensés, votre prochain sort est gratuit.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'L’esprit de votre arme grandit : Arme embrasée nourrit le Tonnerre, Arme des rafales résonne plus fort, Arme de pierre protège mieux, Arme de vive source amasse davantage.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Frappe ancestrale ranime une étincelle de Bouclier de foudre et donne 10 points de mana, toutes les 6 s ; les autres gagnent {amount} points de mana par étincelle.',
  'entities.talents.sha_r17_storm_recall.description':
    'Une fois sur quatre, Arc foudroyant, Frappe ancestrale ou Eaux guérisseuses rend Déchaîner l’arme disponible.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Toute libération garde un reste : 2 Tonnerres, 1 pas de Cadence ou un quart du Courant guérisseur.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Un éclat de Tonnerre, un éclat de Courant guérisseur ou le sort qui suit Verbe d’orage se répète à 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'L’esprit de votre arme agit de lui-même : Arme embrasée prépare un Arc foudroyant, Arme des rafales frappe 2 autres ennemis, Arme de pierre vous protège d’un bouclier, Arme de vive source soigne un autre allié.',
  'entities.specs.mage.fire.description':
    'Un maître des flammes qui enchaîne les coups critiques en explosions dévastatrices. Rapide, agressif, capable d’embraser de nombreux ennemis.',
  'entities.specs.mage.fire.mastery':
    'Vous gagnez jusqu’à {crit%} de chances de critique, et vos sorts de Feu critiques brûlent leur cible jusqu’à {ignitionPct%} des dégâts en plus.',
  'entities.specs.mage.frost.description':
    'Un lanceur de sorts qui tient le champ de bataille par la glace, les ralentissements et le gel. Il amasse une puissance glaciaire et détruit ses ennemis par des attaques précises.',
  'entities.specs.mage.frost.mastery':
    'Vous gagnez jusqu’à {spellDmgPct%} de dégâts des sorts, et jusqu’à {critVsRooted%} de chances de critique contre les ennemis immobilisés et gelés.',
  'entities.specs.mage.arcane.description':
    'Un mage qui manie le temps et l’éther pour protéger ses alliés. Il prévoit les blessures, répète les soins et annule les dégâts avant qu’il ne soit trop tard.',
  'entities.specs.mage.arcane.mastery':
    'Vous avez jusqu’à {manaPct%} de mana en plus et le récupérez jusqu’à {manaRegenPct%} plus vite.',
  'entities.talents.mag_r5_twin_flicker.description': 'Pas fugace a {bonusCharges} charge de plus.',
  'entities.talents.mag_r5_dartstride.description':
    'Vous pouvez utiliser Pas fugace en pleine incantation, sans l’interrompre.',
  'entities.talents.mag_r8_warded.description':
    'Tant qu’une de vos barrières tient, vous subissez {barrierDrPct%} de dégâts en moins.',
  'entities.talents.mag_r8_temporal_rift.description': 'Vos barrières vous libèrent aussi des immobilisations.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Un coup de {hpFrac%} de votre vie rend Prise de glace disponible et vous fait courir {value~} plus vite pendant {duration} s, toutes les {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Ensorcellement est instantané, mais met {cooldownFlat} s à revenir.',
  'entities.talents.mag_r11_rime_ambush.description': 'Prise de glace a {bonusCharges} charge de plus.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Chaque dixième de votre mana dépensé retire {manaDefCdrPer10} s à la recharge de vos défenses, jusqu’à 10 s toutes les 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Du givre après le feu, ou du feu après le givre, vous fait infliger 15 % de dégâts en plus pendant 8 s, toutes les 30 s.',
  'entities.specs.warlock.affliction.description':
    'Un juge des condamnés qui se nourrit de leurs actes et prononce la Sentence.',
  'entities.specs.warlock.affliction.mastery': 'Vos dégâts sur la durée sont jusqu’à {dotDmgPct%} plus forts.',
  'entities.specs.warlock.demonology.description': 'Un maître des morts qui paie son armée en âmes.',
  'entities.specs.warlock.demonology.mastery':
    'Vos serviteurs frappent jusqu’à {petDmgPct%} plus fort et prennent jusqu’à {petDmgSharePct%} de vos blessures.',
  'entities.specs.warlock.destruction.description':
    'Un brûleur de mondes qui amasse la ruine pour des traits qui finissent les combats.',
  'entities.specs.warlock.destruction.mastery':
    'Vos sorts critiques ajoutent jusqu’à {critDmgSpellPct%} de leurs dégâts.',
  'entities.talents.wlk_r5_bane.description':
    'Une malédiction ou Immolation sur deux rend votre prochain Trait de pénombre instantané.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Prix du sang vous fait courir {warlockBlacktideSpeedPct%} plus vite pendant 4 s, toutes les 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Bâillon abyssal revient {cooldownFlat} s plus tôt et réduit au silence pendant {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Pourriture rampante, Maléfice de tourment et Immolation ralentissent chacun leur cible de 10 %, jusqu’à 30 % ; le suivant l’immobilise pendant 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Prix du sang donne {dmgPct%} de mana en plus, et votre Puits d’âmes donne à chaque allié un bouclier de {warlockSoulwellWardPct%} de vie.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Peau de démon retire aussi {warlockFiendhideMagicDrPct%} des dégâts magiques.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Prix du sang vous fait incanter {value~} plus vite pendant {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'Après 1 s sans bouger, vos sorts frappent {warlockAshenFocus%} plus fort et les dégâts ne les retardent plus.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Un ennemi qui meurt avant la fin de vos malédictions vous les rembourse : la prochaine, ou les deux prochaines, sont gratuites.',
  'entities.talents.wlk_r17_death_coil.description':
    'Drain de vie prend {dmgPct%} de plus, et vous pouvez marcher en drainant.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Relancez le même trait dans les 6 s : il frappe une seconde fois à 50 %, toutes les 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Une interruption n’arrête plus votre incantation, une fois toutes les 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Une malédiction ou Immolation sur trois lève une tempête : vous incantez {value~} plus vite pendant {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Vos traits frappent {dmgPctVsDotted%} plus fort les ennemis sous vos malédictions.',
  'entities.specs.druid.balance.description':
    'Un enfant de la lune qui sème la Marée lunaire et la récolte en lumière.',
  'entities.specs.druid.balance.mastery':
    'Vous incantez jusqu’à {spellHastePct%} plus vite, et vos sorts frappent jusqu’à {spellDmgPct%} plus fort.',
  'entities.specs.druid.feral.description': 'Une bête parmi les bêtes : un mur en ours, un couteau en félin.',
  'entities.specs.druid.feral.mastery':
    'Vous gagnez jusqu’à {maxHpPct%} de vie, et vos griffes frappent jusqu’à {meleeDmgPct%} plus fort.',
  'entities.specs.druid.restoration.description':
    'Un jardinier des vivants qui sème les soins tôt et les récolte au besoin.',
  'entities.specs.druid.restoration.mastery': 'Vos soins sur la durée sont jusqu’à {hotHealPct%} plus forts.',
  'entities.talents.dru_r5_wildshift.description':
    'Changer de forme vous libère des immobilisations et des ralentissements.',
  'entities.talents.dru_r5_loping_stride.description':
    'Changer de forme vous fait courir 40 % plus vite pendant 3 s, toutes les 15 s.',
  'entities.talents.dru_r5_skylark.description':
    'Vous pouvez incanter Trait de ronces en mouvement, mais il coûte {costPct%} de plus.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Un coup de {hpFrac%} de votre vie rend instantané votre prochain sort parmi Baume vert, Floraison sauvage et Racines agrippantes, toutes les {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Devenir un ours vous soigne de {amountPctMaxHp%}, toutes les {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Racines agrippantes est instantané, mais met {cooldownFlat} s à revenir.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Assommoir est gratuit et revient {cooldownFlat} s plus tôt.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Vous gagnez {critVsRooted%} de chances de critique contre les ennemis immobilisés.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Fouet de lune et Lance du soleil rendent 6 % de votre mana ; sans Marée lunaire, Trait de ronces ou Brûlure de lune en rend {amount} une fois sur trois.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Un coup d’ours ou de félin sur quatre vous soigne de {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Un Rajeunissement qui va à son terme soigne alors de {amountPctMaxHp%} de plus, et Floraison débordante en plante un sur tous ceux qu’elle soigne.',
  'entities.talents.dru_r20_natures_fury.description':
    'En aile-de-lune, vous donnez à votre groupe {moonwingPartyCritPct%} de chances de critique des sorts ; en bête, le Vieux sang monte plus vite ; Floraison débordante donne de la Verdoyance.',
  'entities.talents.dru_r20_wild_apex.description':
    'Prendre la forme d’ours, de félin ou d’aile-de-lune vous fait infliger {value%} de dégâts en plus pendant {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'Une fois sur trois, Trait de ronces, Lance d’étoile, Baume vert ou Floraison sauvage rend le suivant instantané.',
};

export const dialects = {
  fr_CA: {
    'entities.abilities.sinister_strike.specNote_combat': 'Pendant la Zone rouge, devient Taloche.',
    'entities.talents.rog_r14_knifes_dividend.description':
      'Une fois sur trois, Vilaine entaille, Estoc du lâche, Taloche ou Veine ouverte rend {amount} points d’énergie.',
  },
};
