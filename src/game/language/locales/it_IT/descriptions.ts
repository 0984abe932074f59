import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Mette tutto il tuo peso nel prossimo colpo: {weaponDamage} più $d, e più minaccia.',
  'entities.abilities.battle_shout.description':
    'Un muggito che dà al gruppo {value}% di potenza d’attacco in più per 30 min.',
  'entities.abilities.battle_stance.description': 'Una guardia equilibrata: generi il 10% di rabbia in più.',
  'entities.abilities.overpower.description': 'Un colpo che non si può schivare: {weaponDamage} più $d.',
  'entities.abilities.overpower.specNote_arms':
    'Il prossimo Colpo mutilante entro {duration} s fa {value%} di danni in più. Si accumula due volte.',
  'entities.abilities.charge.description': 'Ti lanci su un nemico, lo stordisci per {duration} s e ottieni 9 rabbia.',
  'entities.abilities.hamstring.description':
    'Un taglio basso: {weaponDamage} più $d. Rallenta il bersaglio del {mult~} per {duration} s.',
  'entities.abilities.taunt.description': 'Costringe il bersaglio ad attaccarti.',
  'entities.abilities.slam.description': 'Un fendente pesante: {weaponDamage} più $d.',
  'entities.abilities.measured_fury.description': 'Le tue abilità costano il 10% di rabbia in meno.',
  'entities.abilities.seasoned_soldier.description':
    'I tuoi attacchi automatici con armi a due mani fanno il 15% di danni in più, prima di contare la potenza d’attacco.',
  'entities.abilities.sudden_death.description':
    'I tuoi colpi hanno il 10% di probabilità di rendere Tomba anticipata gratuita e senza limiti di salute per 10 s.',
  'entities.abilities.mortal_strike.description':
    'Un colpo crudele: {weaponDamage} più $d. Il bersaglio riceve {value%} di cure in meno per {duration} s.',
  'entities.abilities.enrage_passive.description':
    'In preda alla furia infliggi il 7% di danni in più e attacchi il 25% più in fretta.',
  'entities.abilities.diabolical_twinstrike.description':
    'Colpo gemello ha il 20% di probabilità di non consumare la carica.',
  'entities.abilities.cleaving_blows.description': 'Raccolto rosso restituisce una carica di Colpo gemello.',
  'entities.abilities.berserker_stance.description':
    'Una guardia spericolata: i tuoi colpi critici sono il 3% più frequenti e il 3% più forti.',
  'entities.abilities.bloodthirst.description':
    'Un colpo famelico: {weaponDamage} più $d. Ti cura del {pct%} della salute, dà {amount} rabbia e ha {chance%} di probabilità di infuriarti.',
  'entities.abilities.thunder_clap.description':
    'Scuote il suolo: $d danni ai nemici entro {radius} m, che attaccano più lentamente del {mult~} per {duration} s.',
  'entities.abilities.sunder_armor.description':
    'Toglie al bersaglio $d% di armatura per 30 s e attira molta minaccia. Si accumula {maxStacks} volte.',
  'entities.abilities.shield_slam.description': 'Una scudata che infligge $d danni e dà {amount} rabbia.',
  'entities.abilities.defensive_stance.description':
    'Una guardia chiusa: attiri il 30% di minaccia in più, ma infliggi e subisci {value~} di danni in meno.',
  'entities.abilities.bloodrage.description': 'Paghi {pct%} della tua salute per {amount} rabbia.',
  'entities.abilities.stormthrow.description': 'Scaglia un’arma che infligge $d danni.',
  'entities.abilities.raging_gale.description':
    'Colpisce due volte, ognuna con {weaponDamage} più $d, e dà {amount} rabbia.',
  'entities.abilities.revenge.description':
    'Sferza i nemici davanti a te entro {radius} m: $d danni. Una schivata, una parata o un blocco può renderla gratuita.',
  'entities.abilities.raised_guard.description': 'Subisci {value%} di danni fisici in meno per {duration} s.',
  'entities.abilities.pummel.description':
    'Interrompe il bersaglio e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.deep_wounds.description': 'I colpi critici fanno sanguinare per il 20% dei loro danni in 6 s.',
  'entities.abilities.whirlwind.description': 'Colpisce tutti i nemici entro {radius} m: $d danni.',
  'entities.abilities.red_harvest.description':
    'Tre colpi selvaggi, ognuno con {weaponDamage} più $d, che ti infuriano per {duration} s.',
  'entities.abilities.furious_mending.description': 'Recuperi {pct%} della salute in {duration} s.',
  'entities.abilities.last_stand.description': 'La tua salute aumenta del {value}% per {duration} s.',
  'entities.abilities.berserker_rage.description':
    'Ti scrolli di dosso paura e stordimenti e ti infuri per {duration} s.',
  'entities.abilities.execute.description': 'Finisce un nemico ferito: $d danni.',
  'entities.abilities.execute.specNote_fury': 'Ti dà {amount} rabbia.',
  'entities.abilities.breachmaker.description':
    'Apre la guardia del bersaglio: {weaponDamage} più $d. Subisce da te {value%} di danni in più per {duration} s.',
  'entities.abilities.demoralizing_shout.description':
    'I nemici entro {radius} m infliggono {pct%} di danni in meno per {duration} s.',
  'entities.abilities.defiant_bellow.description': 'Tutti i nemici entro {radius} m attaccano te.',
  'entities.abilities.heroic_leap.description': 'Balzi in un punto e infliggi $d danni ai nemici che ci trovi.',
  'entities.abilities.razor_howl.description':
    'Un ululato che taglia i nemici entro {radius} m: $d danni, e li rallenta.',
  'entities.abilities.cleave.description': 'Falcia i nemici davanti a te entro {radius} m: $d danni.',
  'entities.abilities.iron_resolve.description':
    'Spende da 20 a 40 rabbia per uno scudo che assorbe {mult} danni per ogni punto, per {duration} s.',
  'entities.abilities.faultline.description': 'Spacca il suolo davanti a te: $d danni e {stunSec} s di stordimento.',
  'entities.abilities.intimidating_shout.description': 'I nemici entro {radius} m fuggono per {duration} s.',
  'entities.abilities.emboldening_roar.description':
    'I tuoi prossimi {charges} attacchi entro {duration} s sono critici, e così il prossimo di ogni alleato entro {radius} m.',
  'entities.abilities.shield_wall.description': 'Subisci {value%} di danni in meno per {duration} s.',
  'entities.abilities.reckless_vow.description':
    'Per {duration} s infliggi {value%} di danni in più e ne subisci {value:2%} in più.',
  'entities.abilities.red_banner.description':
    'Pianta un vessillo: gli alleati entro {radius} m infliggono {allyBuffPct%} di danni in più per {duration} s.',
  'entities.abilities.sweeping_strikes.description': 'Per {duration} s i tuoi colpi feriscono anche un secondo nemico.',
  'entities.abilities.rallying_cry.description': 'La salute del gruppo aumenta del {pct%} per {duration} s.',
  'entities.abilities.intervene.description':
    'Corri da un alleato e lo proteggi: lo scudo assorbe $d danni per {duration} s.',
  'entities.abilities.die_by_sword.description':
    'Per {duration} s subisci {value%} di danni in meno e hai {value:2%} di schivata in più.',
  'entities.abilities.victory_rush.description':
    'Dopo un’uccisione: un colpo con {weaponDamage} più $d che ti cura del {pct%} della salute.',
  'entities.abilities.piercing_howl.description': 'Rallenta i nemici entro {radius} m del {mult~} per {duration} s.',
  'entities.abilities.storm_bolt.description': 'Scagli l’arma: $d danni e {duration} s di stordimento.',
  'entities.abilities.recklessness.description':
    'Per {duration} s ottieni {value%} di rabbia in più e {value:2%} di probabilità di critico.',
  'entities.abilities.avatar.description':
    'Ti liberi da ogni impaccio, tranne quello di un boss, e infliggi {value%} di danni in più per {duration} s.',
  'entities.abilities.bladestorm.description':
    'Colpisce tutti i nemici entro {radius} m: $d danni al secondo per {duration} s.',
  'entities.abilities.sanguine_aura.description':
    'Tu e gli alleati in mischia ottenete {attackSpeedMult~} di velocità d’attacco e danni per {duration} s.',
  'entities.abilities.seal_of_righteousness.description': 'Non si insegna più.',
  'entities.abilities.devotion_aura.description': 'Non si insegna più.',
  'entities.abilities.blessing_of_might.description': 'Non si insegna più.',
  'entities.abilities.crusader_strike.description': 'Non si insegna più.',
  'entities.abilities.exorcism.description': 'Non si insegna più.',
  'entities.abilities.rebuke.description': 'Non si insegna più.',
  'entities.abilities.holy_taunt.description': 'Non si insegna più.',
  'entities.abilities.holy_shock.description': 'Non si insegna più.',
  'entities.abilities.flash_of_light.description': 'Non si insegna più.',
  'entities.abilities.sacred_bulwark.description': 'Non si insegna più.',
  'entities.abilities.holy_light.description': 'Ridà $d punti salute a un alleato.',
  'entities.abilities.divine_ascension.description':
    'Spende 20 Devozione e ti fa ascendere per un massimo di 45 s. Ogni abilità contrassegnata consuma una carica di Ascensione per un effetto in più.',
  'entities.abilities.divine_ascension.specNote_none':
    'Finché non scegli una specializzazione, i colpi della tua arma accumulano Devozione e consumano le cariche per danni sacri in più.',
  'entities.abilities.hammer_of_justice.description': 'Stordisce il bersaglio per {duration} s.',
  'entities.abilities.hammer_of_grace.description':
    'Scaglia un martello di luce: $d danni sacri. Ti ridà {restoreMana} mana e ti cura del {selfHealDamageFrac%} dei danni.',
  'entities.abilities.devotion_ward.description':
    'Il gruppo subisce {value%} di danni in meno, finché non muori o scegli un’altra aura.',
  'entities.abilities.solar_step.description':
    'Ti liberi dai rallentamenti e corri {value~} più veloce per {duration} s.',
  'entities.abilities.dawn_devotion.description': 'Il gruppo ottiene $b potenza d’attacco per 30 min.',
  'entities.abilities.sacred_form.description':
    'Curi {value%} in più, hai {value2%} di critico in più e attiri {value3%} di minaccia in meno. Lanciala di nuovo per uscirne.',
  'entities.abilities.vowkeeper_strike.description': 'Un colpo giurato: {weaponDamage} più $d. Dà 1 Devozione.',
  'entities.abilities.righteous_fury.description': 'Attiri il 30% di minaccia in più.',
  'entities.abilities.consecration.description':
    'Consacra il suolo entro {radius} m per {duration} s e brucia i nemici che lo calpestano: $d danni sacri al secondo. Il primo colpo dà 1 Devozione.',
  'entities.abilities.recall_the_fallen.description':
    'Riporta in vita un membro caduto del gruppo con {hpFrac%} di salute e mana.',
  'entities.abilities.divine_protection.description': 'Uno scudo pari al {pct%} della tua salute per {duration} s.',
  'entities.abilities.sacred_challenge.description': 'Costringe il bersaglio ad attaccarti.',
  'entities.abilities.retribution_aura.description':
    'Chi colpisce in mischia un membro del gruppo subisce $b danni sacri, e i colpi del gruppo ne infliggono altrettanti in più. Dura finché non muori o scegli un’altra aura.',
  'entities.abilities.bastion_rite.description':
    'Per {duration} s subisci {value%} di danni in meno e ottieni {value%} di armatura.',
  'entities.abilities.grace_devotion.description':
    'Il gruppo recupera $b mana ogni 5 s e paga gli incantesimi {value2%} in meno, per 30 min.',
  'entities.abilities.lay_on_hands.description': 'Cura un alleato del $d% della tua salute massima.',
  'entities.abilities.mercy_lance.description':
    'Ridà $d punti salute a un alleato o trafigge un nemico: {secondAmount} danni sacri.',
  'entities.abilities.final_edict.description': 'Una condanna d’acciaio: {weaponDamage} più $d. Dà 1 Devozione.',
  'entities.abilities.solar_invocation.description':
    'Chiama il sole: ridà $d punti salute a un alleato o brucia un nemico, {secondAmount} danni sacri.',
  'entities.abilities.faithforged_guard.description':
    'Per {duration} s il prossimo colpo contro di te perde fino a $b danni, che tornano al mittente come danni sacri.',
  'entities.abilities.radiant_devotion.description': 'Il gruppo ottiene $b potenza magica per 30 min.',
  'entities.abilities.life_covenant.description':
    'Per {duration} s il prossimo colpo mortale lascia invece l’alleato al {value%} di salute.',
  'entities.abilities.sunward_disc.description':
    'Scagli lo scudo: $d danni sacri. Rimbalza su altri {jumps} nemici, {secondAmount} danni ciascuno.',
  'entities.abilities.hushbrand.description':
    'Interrompe il bersaglio e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.bastion_sweep.description':
    'Spazzi con lo scudo i nemici davanti a te entro {radius} m: $d danni sacri.',
  'entities.abilities.guardian_covenant.description':
    'Tu e un alleato subite {value%} di danni in meno per {duration} s.',
  'entities.abilities.dawnfall.description': 'La luce crolla sui nemici entro {radius} m: $d danni. Dà 1 Devozione.',
  'entities.abilities.dawns_embrace.description': 'Una grande preghiera che ridà $d punti salute a un alleato.',
  'entities.abilities.holy_shield.description':
    'Per {duration} s blocchi {value%} più spesso, dietro uno scudo pari al $d% della tua salute. I nemici vicini si voltano verso di te.',
  'entities.abilities.valkyrs_calling.description':
    'Voli su un nemico, intoccabile, e atterri infliggendo $d danni sacri ai nemici entro {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Ottieni {amount} Devozione, e infliggi danni e curi {value%} in più per {duration} s.',
  'entities.abilities.radiant_chorus.description': 'Ridà $d punti salute al gruppo entro {radius} m.',
  'entities.abilities.oath_chain.description':
    'Trascina un nemico da te e lo rallenta del {slowMult~} per {slowDuration} s.',
  'entities.abilities.hammer_of_wrath.description':
    'Scaglia un martello su un nemico ferito: $d danni sacri. Durante Ascensione divina o Ira vendicatrice va bene qualsiasi nemico.',
  'entities.abilities.beacon_of_light.description':
    'Segna un alleato. Parte delle cure che dai agli altri raggiunge anche lui.',
  'entities.abilities.sun_gods_verdict.description':
    'Segna un nemico per {duration} s. Il terzo Editto finale o Crollo dell’alba che lo colpisce emette il verdetto: con Editto finale {singleTargetMin}–{singleTargetMax} danni, con Crollo dell’alba {areaMin}–{areaMax} entro {areaRadius} m e {stunDuration} s di stordimento.',
  'entities.abilities.aegis_first_dawn.description':
    'Regge una cupola di {radius} m per {duration} s. Gli alleati all’interno subiscono {damageReduction%} di danni in meno e recuperano {tickMin}–{tickMax} salute al secondo. Se la reggi fino in fondo, cura altri $d punti e li accelera del {speedMult~} per {speedDuration} s.',
  'entities.abilities.veilbound_march.description':
    'Per {duration} s hai un corpo d’etere: {speedMult~} più veloce, con {armorPct}% di armatura in più, e nulla può trattenerti. I nemici che attraversi vengono segnati, bruciano e subiscono uno scoppio alla fine della marcia.',
  'entities.abilities.aura_mastery.description': 'Per {duration} s le tue aure di Devozione raddoppiano.',
  'entities.abilities.mend_pet.description': 'Non si insegna più.',
  'entities.abilities.wyvern_sting.description': 'Non si insegna più.',
  'entities.abilities.raptor_strike.description':
    'Un taglio rapido: {weaponDamage} più $d. Se va a segno ridà 15 focus.',
  'entities.abilities.raptor_strike.specNote_survival': 'Accumula anche Slancio di caccia.',
  'entities.abilities.trueshot_aura.description': 'Il gruppo ottiene $b potenza d’attacco per 30 min.',
  'entities.abilities.aspect_of_the_hawk.description':
    'L’occhio dell’albanella: $b potenza d’attacco in più. Un solo sembiante alla volta.',
  'entities.abilities.serpent_sting.description': 'Un aculeo che avvelena: $o danni in {duration} s.',
  'entities.abilities.trailbreak.description': 'Balzi indietro di {distance} m.',
  'entities.abilities.arcane_shot.description': 'Un tiro che infligge $d danni arcani.',
  'entities.abilities.aspect_of_the_monkey.description':
    'La sveltezza della martora: schivi {value%} in più. Un solo sembiante alla volta.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'La falcata del corsiero: corri {value~} più veloce. Un solo sembiante alla volta.',
  'entities.abilities.pack_command.description':
    'La tua bestia colpisce il bersaglio: $d danni. Se va a segno ridà {focus} focus e accumula Ferocia del branco, che a ogni livello la fa colpire il 10% più forte; a 3 l’abilità diventa Scatena la bestia.',
  'entities.abilities.measured_shot.description': 'Un tiro calmo: $d danni e {amount} focus.',
  'entities.abilities.hunting_momentum.description':
    'Colpo sventrante accumula Slancio per 8 s, fino a 3. A 3 il tuo prossimo colpo con l’arma è più forte.',
  'entities.abilities.fieldcraft_reentry.description':
    'Dopo Fuoripista, il tuo prossimo colpo entro 12 s spende Slancio per fare più danni.',
  'entities.abilities.bloodhook.description':
    'Agganci un nemico e gli piombi addosso. Sanguina: $d danni in {bleedDuration} s.',
  'entities.abilities.wildheart.description': 'Recuperi {pct%} della salute in {duration} s.',
  'entities.abilities.concussive_shot.description': 'Rallenta il bersaglio del {mult~} per {duration} s.',
  'entities.abilities.shellskin.description': 'Subisci {value%} di danni in meno per {duration} s. Non puoi attaccare.',
  'entities.abilities.counter_shot.description':
    'Interrompe il bersaglio e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.tame_beast.description':
    'Conquisti la fiducia di una bestia non d’élite, al massimo del tuo livello. Una sola bestia alla volta.',
  'entities.abilities.dismiss_pet.description': 'Rimanda la tua bestia alla vita selvatica.',
  'entities.abilities.revive_pet.description':
    'Ridà alla tua bestia $o punti salute in {duration} s, o la riporta in vita con il 35% di salute.',
  'entities.abilities.wing_clip.description':
    'Un taglio che infligge {weaponDamage} più $d e rallenta il bersaglio del {mult~} per {duration} s.',
  'entities.abilities.bestial_wrath.description':
    'Per {duration} s la tua bestia infligge {value%} di danni in più, tu {value:2%}. In quel tempo Scatena la bestia colpisce il 50% più forte.',
  'entities.abilities.cold_focus.description':
    'Ottieni {amount} focus. I tuoi prossimi 3 tiri costano la metà e fanno il 20% di danni in più.',
  'entities.abilities.mongoose_bite.description': 'Riapre la ferita: {weaponDamage} più $d.',
  'entities.abilities.volley.description':
    'Per {duration} s piovono frecce su un punto: $d danni due volte al secondo ai nemici entro {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Piazza una trappola sotto il bersaglio, o ai tuoi piedi. Immobilizza il primo nemico per {rootDuration} s e rallenta tutti entro {radius} m del {slowMult~} per {slowDuration} s.',
  'entities.abilities.aimed_shot.description': 'Un tiro lungo e letale: $d danni.',
  'entities.abilities.shrapnel_charge.description':
    'Esplode sul bersaglio: $d danni. I nemici entro {radius} m subiscono {splashMin}–{splashMax} danni e sanguinano per altri {spreadTotal} in {spreadDuration} s.',
  'entities.abilities.rapid_fire.description':
    'Scocca {ticks} frecce in {duration} s, ognuna da $d danni. Puoi muoverti mentre tiri.',
  'entities.abilities.stampede.description':
    '{beasts} bestie selvagge si uniscono alla caccia per {duration} s: ognuna infligge $d danni ogni {attackInterval} s. Quando se ne vanno, ogni Comando al branco può richiamarle in anticipo.',
  'entities.abilities.bloodtrail_assault.description':
    'Per {duration} s i tuoi uncini si propagano e la tua bestia si unisce a ogni morso.',
  'entities.abilities.unleash_beast.description':
    'Spende Ferocia del branco: la tua bestia infligge $d danni e ne dà {secondAmount} ai nemici entro {radius} m ({secondaryClapMult~} in più a chi non è il bersaglio). Poi va in frenesia per {frenzyDuration} s: colpisce il 25% più forte e il 35% più in fretta, e Tiro crudele ferisce anche 2 nemici accanto al bersaglio.',
  'entities.abilities.startle_shot.description':
    'Inchioda il bersaglio sul posto per {duration} s. Si spezza con i danni.',
  'entities.abilities.deterrence.description': 'Schivi {value%} in più per {duration} s.',
  'entities.abilities.multi_shot.description':
    'Un ventaglio di frecce colpisce i nemici entro {radius} m da un punto: $d danni.',
  'entities.abilities.frost_trap.description':
    'Piazza ai tuoi piedi una trappola che congela per {duration} s il primo nemico che la tocca.',
  'entities.abilities.aspect_of_the_wild.description':
    'Gli alleati entro {radius} m ottengono {amount} potenza d’attacco e attaccano {mult~} più in fretta per 5 min.',
  'entities.abilities.pack_rally.description':
    'Assumi Sembiante del corsiero e sproni gli alleati entro {radius} m: per {duration:2} s corrono {value~} più veloci e attaccano e lanciano il 10% più in fretta.',
  'entities.abilities.sinister_strike.description': 'Uno sfregio rapido: {weaponDamage} più $d. Dà 1 punto combo.',
  'entities.abilities.sinister_strike.specNote_combat': 'Durante Zona rossa diventa Sventola.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Aggiunge una carica di Rituale venefico.',
  'entities.abilities.eviscerate.description': 'Un colpo finale: $d danni.',
  'entities.abilities.eviscerate.specNote_combat':
    'Con 4 o più punti combo avvia Zona rossa per 8 s e, finché dura, diventa Luci spente.',
  'entities.abilities.eviscerate.specNote_assassination': 'Con 6 cariche di Rituale venefico diventa Strappo venefico.',
  'entities.abilities.garrote.description':
    'Stringe un filo attorno alla gola: $d danni, e altri $o in {duration} s. Dà 1 punto combo.',
  'entities.abilities.garrote.specNote_subtlety': 'Dalla furtività accumula Crepuscolo.',
  'entities.abilities.stealth.description':
    'Ti fondi con le ombre, ma ti muovi {value~} più piano. Attaccare o subire danni ti rivela. Lancialo di nuovo per uscirne.',
  'entities.abilities.stealth.specNote_subtlety':
    'Gli attacchi dalla furtività accumulano Crepuscolo; a 3 il successivo è gratuito e non richiede furtività.',
  'entities.abilities.backstab.description': 'Pugnala alle spalle: {weaponDamage} più $d. Dà 1 punto combo.',
  'entities.abilities.backstab.specNote_assassination': 'Aggiunge una carica di Rituale venefico.',
  'entities.abilities.ambush.description': 'Piombi sul bersaglio alle spalle: {weaponDamage} più $d. Dà 1 punto combo.',
  'entities.abilities.ambush.specNote_subtlety':
    'Dalla furtività accumula Crepuscolo. Con 3 di Crepuscolo funziona da qualsiasi lato.',
  'entities.abilities.gouge.description':
    'Una ditata da $d danni che acceca di dolore per {duration} s e dà 1 punto combo. Si spezza con i danni.',
  'entities.abilities.kick.description': 'Interrompe il bersaglio e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.evasion.description': 'Schivi {value%} in più per {duration} s.',
  'entities.abilities.kidney_shot.description':
    'Una mossa finale che stordisce per {base} s, più {perCombo} s per punto combo.',
  'entities.abilities.cheap_shot.description': 'Dalla furtività: stordisce per {duration} s e dà 2 punti combo.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Dalla furtività accumula Crepuscolo.',
  'entities.abilities.slice_and_dice.description':
    'Una mossa finale: attacchi {mult~} più in fretta per {basedur} s, più {perCombo} s per punto combo.',
  'entities.abilities.sprint.description': 'Corri {value~} più veloce per {duration} s.',
  'entities.abilities.sap.description':
    'Manda nel mondo dei sogni un nemico ignaro per {duration} s. I danni lo svegliano.',
  'entities.abilities.crippling_poison.description':
    'Unge le armi per 30 min: i colpi possono rallentare del 40% per 8 s.',
  'entities.abilities.venom_dart.description': 'Un dardo avvelenato: $d danni e 1 punto combo.',
  'entities.abilities.venom_dart.specNote_assassination': 'Aggiunge una carica di Rituale venefico.',
  'entities.abilities.expose_armor.description':
    'Una mossa finale che toglie al bersaglio il 2% di armatura per punto combo, fino al $d%, per 30 s.',
  'entities.abilities.rupture.description':
    'Una ferita finale che sanguina per {baseDuration} s, più {perComboDuration} s per punto combo: $o danni con cinque.',
  'entities.abilities.instant_poison.description': 'Unge le armi per 30 min: $d danni in più a ogni colpo.',
  'entities.abilities.deadly_poison.description':
    'Unge le armi con un intruglio peggiore per 30 min: $d danni in più a ogni colpo.',
  'entities.abilities.vanish.description':
    'Sparisci in furtività per un massimo di {duration} s, anche in combattimento.',
  'entities.abilities.adrenaline_rush.description': 'L’energia torna al doppio della velocità per {duration} s.',
  'entities.abilities.blind.description': 'Acceca il bersaglio per {duration} s. Si spezza con i danni.',
  'entities.abilities.cold_blood.description': 'Il tuo prossimo attacco entro {duration} s è un colpo critico.',
  'entities.abilities.blade_flurry.description':
    'Per {duration} s attacchi {value~} più in fretta e colpisci un secondo nemico.',
  'entities.abilities.hemorrhage.description':
    'Un taglio con {weaponDamage} più $d e 1 punto combo. Il bersaglio sanguina {value%} in più per {duration} s.',
  'entities.abilities.smoke_screen.description':
    'Schivi {value%} in più per {duration} s; i nemici vicini sono rallentati del {mult~}.',
  'entities.abilities.flurry_of_knives.description': 'Una pioggia di coltelli sui nemici entro {radius} m: $d danni.',
  'entities.abilities.veilstrike.description':
    'Un colpo con {weaponDamage} più $d e 1 punto combo. Infliggi {value%} di danni in più per {duration} s.',
  'entities.abilities.ghostly_strike.description':
    'Un colpo con {weaponDamage} più $d e 1 punto combo. Schivi {value%} in più per {duration} s.',
  'entities.abilities.cloak_of_shadows.description':
    'Ti liberi dalla magia nociva e subisci {value%} di danni in meno per {duration} s.',
  'entities.abilities.shadowstep.description': 'Passi nell’ombra fino alle spalle di un nemico.',
  'entities.abilities.body_blow.description':
    'Un gancio pesante: {weaponDamage} più $d. Dà 2 punti combo e accumula Zona rossa.',
  'entities.abilities.knockout_blow.description':
    'Chiude Zona rossa con un colpo finale: $d danni, il 25% in più per ogni livello accumulato, e ti ridà {amount} energia.',
  'entities.abilities.thieves_chorus.description':
    'Il gruppo entro {radius} m attacca e lancia {mult~} più in fretta per {duration} s. Poi resta col fiato corto: per un po’ niente bis.',
  'entities.abilities.preparation.description': 'Rende subito pronti Tacchi veloci, Piede fantasma e Passo di fumo.',
  'entities.abilities.venomrend.description':
    'Spende Rituale venefico per un colpo finale: $d danni. Le tue ferite sul bersaglio scoppiano subito, una nuova infligge $o danni in {duration} s e recuperi {amount} energia.',
  'entities.abilities.smite.description': 'Un versetto rovente che infligge $d danni sacri.',
  'entities.abilities.lesser_heal.description': 'Ridà $d punti salute a un alleato.',
  'entities.abilities.power_word_fortitude.description': 'Il gruppo ottiene {value}% di Tempra per 30 min.',
  'entities.abilities.holy_nova.description':
    'Ridà $d punti salute al gruppo entro {radius} m e brucia i nemici: {secondAmount} danni sacri.',
  'entities.abilities.shadow_word_pain.description':
    'Una nenia che consuma il bersaglio: $o danni da ombra in {duration} s.',
  'entities.abilities.veilstep.description': 'Passi attraverso il velo, {distance} m più avanti.',
  'entities.abilities.mind_blast.description': 'Spezza la mente: $d danni da ombra.',
  'entities.abilities.power_word_shield.description': 'Uno scudo che assorbe $d danni a un alleato per {duration} s.',
  'entities.abilities.renew.description': 'Ridà $o punti salute a un alleato in {duration} s.',
  'entities.abilities.psychic_scream.description':
    'I nemici entro {radius} m fuggono per {duration} s. I danni possono fermarli.',
  'entities.abilities.scouring_mercy.description':
    'Infligge $d danni sacri a un nemico, o ridà {secondAmount} punti salute a un alleato. Gli alleati legati da Dottrina si curano del 30% dei danni.',
  'entities.abilities.prayer_of_healing.description': 'Ridà $d punti salute al gruppo entro {radius} m.',
  'entities.abilities.seraphic_vigil.description':
    'Veglia su un alleato per {duration} s. Quando un colpo lo lascia sotto il 35% di salute, gli ridà $b punti salute.',
  'entities.abilities.summon_tithefiend.description':
    'Spende tutta la Decima d’ombra per evocare un demone della decima, da 6 a 15 s. Ogni 2 s infligge da 20 a 24 danni da ombra più il 15% della tua potenza magica, e di più per ogni livello ulteriore.',
  'entities.abilities.shadowform.description':
    'Infliggi {value%} di danni da ombra in più e subisci {value2%} di danni in meno. Curare la interrompe.',
  'entities.abilities.power_infusion.description': 'Un alleato lancia {value~} più in fretta per {duration} s.',
  'entities.abilities.heal.description': 'Ridà $d punti salute a un alleato.',
  'entities.abilities.mind_flay.description':
    'Logora la mente del bersaglio: $d danni da ombra al secondo per {duration} s.',
  'entities.abilities.martyrs_aegis.description': 'Un alleato subisce {value%} di danni in meno per {duration} s.',
  'entities.abilities.choir_of_deliverance.description':
    'Canti per {duration} s e ridai $d punti salute al gruppo entro {radius} m ogni 2 s.',
  'entities.abilities.flash_heal.description': 'Ridà in fretta $d punti salute a un alleato.',
  'entities.abilities.silence.description': 'Silenzia il bersaglio per {duration} s.',
  'entities.abilities.mind_sear.description':
    'Brucia le menti dei nemici entro {radius} m da un punto: $d danni da ombra al secondo per {duration} s.',
  'entities.abilities.inner_focus.description':
    'Il tuo prossimo incantesimo entro {duration} s è gratuito e non può essere interrotto.',
  'entities.abilities.desperate_prayer.description': 'Ti cura subito del {pct%} della salute.',
  'entities.abilities.frostbrand_weapon.description': 'Non si insegna più.',
  'entities.abilities.lightning_bolt.description': 'Scaglia un arco di fulmini: $d danni da natura.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Un colpo a segno mette da parte 1 Tuono.',
  'entities.abilities.healing_wave.description': 'Ridà $d punti salute a un alleato.',
  'entities.abilities.rockbiter_weapon.description':
    'Lega la pietra alla tua arma per 30 min: $d danni in più a ogni colpo.',
  'entities.abilities.lightning_shield.description':
    '{charges} scintille ti girano attorno per 10 min. Ognuna punisce un aggressore con $b danni da natura.',
  'entities.abilities.earth_shock.description': 'Scuote il bersaglio: $d danni, e lo interrompe per {lockout} s.',
  'entities.abilities.thunder_reservoir.description':
    'Dardo voltaico e Ramo di cielo accumulano Tuono, fino a 5. Scossa di terra e Scia di faglia lo liberano. Dardo voltaico ha il 25% di probabilità di rendere pronto Ramo di cielo per 10 s: istantaneo, a metà prezzo e da 3 Tuono.',
  'entities.abilities.flametongue_weapon.description':
    'La tua arma arde per 30 min: $d danni da fuoco a colpo e $b potenza magica.',
  'entities.abilities.elemental_mastery.description':
    'Il tuo prossimo Dardo voltaico o Ramo di cielo entro 12 s è istantaneo, e il prossimo scoppio di Tuono è più forte.',
  'entities.abilities.galeheart_weapon.description':
    'Lega la burrasca alla tua arma per 30 min: i tuoi colpi tengono la Cadenza dello spirito guerriero, e il vento li ripete.',
  'entities.abilities.warspirit_cadence.description':
    'Ogni terzo colpo d’arma dà Magia tempestosa: il prossimo dardo o la prossima cura è istantanea e a metà prezzo.',
  'entities.abilities.stormstrike.description': 'Un colpo tonante: {weaponDamage} più $d.',
  'entities.abilities.lifespring_weapon.description':
    'Lega una sorgente alla tua arma per 30 min: parte delle tue cure si raccoglie sull’alleato come Corrente risanante.',
  'entities.abilities.tidecall.description': 'Un’onda ridà subito $d punti salute a un alleato.',
  'entities.abilities.flame_shock.description': 'Brucia il bersaglio: $d danni, e altri $o in {duration} s.',
  'entities.abilities.ghost_wolf.description':
    'Corri {value~} più veloce in forma di lupo spettrale. Attaccare la interrompe.',
  'entities.abilities.frost_shock.description':
    'Gela il bersaglio: $d danni, e lo rallenta del {mult~} per {duration} s.',
  'entities.abilities.chain_heal.description':
    'Ridà $d punti salute a un alleato, poi salta su altri {jumps}: ogni salto cura {falloff%} del precedente.',
  'entities.abilities.unleash_weapon.description':
    'Libera lo spirito della tua arma. Arma di pira brucia e accumula 2 Tuono, Arma cuordivento colpisce e ti accelera, Arma di pietra colpisce, provoca e ti protegge, Arma sorgiva fa scoppiare la Corrente risanante di un alleato.',
  'entities.abilities.chain_lightning.description':
    'Il fulmine colpisce il bersaglio e altri {jumps} nemici: $d danni da natura ciascuno.',
  'entities.abilities.stormsurge.description':
    'Spendere Magia tempestosa ha il 25% di probabilità di rendere pronto Colpo ancestrale.',
  'entities.abilities.earthquake.description':
    'Il suolo entro {radius} m da un punto sussulta per {duration} s: $d danni da natura ogni {interval} s. Con 5 Tuono li spende e colpisce il doppio.',
  'entities.abilities.bloodlust.description':
    'Il gruppo entro {radius} m attacca e lancia {mult~} più in fretta per {duration} s. Niente bis per 10 min.',
  'entities.abilities.elemental_trance.description':
    'Per {duration} s subisci {value%} di danni in meno, e il 20% dei danni che infliggi ti torna in mana.',
  'entities.abilities.ancestor_return.description':
    'Riporta in vita tutti i caduti del gruppo entro 40 m con {hpFrac%} di salute e mana.',
  'entities.abilities.stoneward.description':
    'Protegge un alleato per 60 s. Ognuno dei prossimi 6 colpi subiti lo cura del 5% della salute, al massimo ogni 3 s.',
  'entities.abilities.earthbind.description':
    'Immobilizza i nemici entro {radius} m da un punto per {duration} s, poi li rallenta del 40% per 6 s.',
  'entities.abilities.healing_stream.description': 'Una fonte ridà $o punti salute a un alleato in {duration} s.',
  'entities.abilities.primal_exaltation.description':
    'Per 12 s i tuoi spiriti rispondono molto più volentieri: Tuono, Cadenza e Corrente risanante crescono più in fretta.',
  'entities.abilities.fireball.description':
    'Scaglia una palla di brace: $d danni da fuoco, e altri $o in {duration} s.',
  'entities.abilities.frost_armor.description': 'Ti avvolge nella galaverna: $b armatura in più per 30 min.',
  'entities.abilities.arcane_intellect.description': 'Il gruppo ottiene {value}% di Intelletto per 30 min.',
  'entities.abilities.frostbolt.description':
    'Una lancia di brina infligge $d danni da gelo e rallenta il bersaglio del {mult~} per {duration} s.',
  'entities.abilities.conjure_water.description':
    'Fa apparire dal nulla 2 bottiglie d’acqua. Più alto il grado, migliore l’acqua.',
  'entities.abilities.conjure_food.description':
    'Fa apparire dal nulla 2 pagnotte. Più alto il grado, migliore il pane.',
  'entities.abilities.frost_nova.description':
    'Il ghiaccio esplode attorno a te: i nemici entro {radius} m subiscono $d danni da gelo e restano immobilizzati per {duration} s. I danni possono liberarli.',
  'entities.abilities.arcane_missiles.description':
    'Scaglia un dardo al secondo per {duration} s, ognuno da $d danni arcani. Spende le tue Cariche arcane per colpire più forte.',
  'entities.abilities.temporal_barrier.description': 'Uno scudo che assorbe $d danni a un alleato per {duration} s.',
  'entities.abilities.arcane_surge.description':
    'Infligge $d danni arcani e lascia una Carica arcana, fino a 4. Ognuna rende la prossima Ondata d’etere più forte, più rapida e molto più cara.',
  'entities.abilities.temporal_mend.description': 'Riavvolge le ferite: ridà $d punti salute a un alleato.',
  'entities.abilities.fire_blast.description':
    'La brace cade all’istante sul bersaglio: $d danni da fuoco. Si può usare durante un lancio.',
  'entities.abilities.pyroblast.description':
    'Una grande lancia di fiamme infligge $d danni da fuoco, e altri $o in {duration} s.',
  'entities.abilities.hot_streak.description':
    'Due critici di fuoco di fila rendono la prossima Lancia di pira o Colonna di fuoco istantanea e gratuita.',
  'entities.abilities.blazing_barrier.description':
    'Assorbe $d danni per {duration} s e brucia chi ti attacca: $b danni.',
  'entities.abilities.ice_lance.description': 'Una scheggia di ghiaccio: $d danni. Il triplo sui bersagli congelati.',
  'entities.abilities.fingers_of_frost.description':
    'Lancia di brina ha il 15% di probabilità di far colpire la prossima Lancia di ghiaccio come se il bersaglio fosse congelato. Ne tiene 2.',
  'entities.abilities.brain_freeze.description':
    'Lancia di brina ha il 20% di probabilità di rendere la prossima Sferza d’inverno istantanea e gratuita.',
  'entities.abilities.ice_barrier.description': 'Un velo di gelo assorbe $d danni per {duration} s.',
  'entities.abilities.blink.description': 'Passi {distance} m più avanti e ti liberi da ciò che ti immobilizza.',
  'entities.abilities.polymorph.description':
    'Trasforma una bestia o un umanoide in pecora per {duration} s. Si cura in fretta, e i danni spezzano l’incantesimo.',
  'entities.abilities.arcane_explosion.description': 'Uno scoppio sui nemici entro {radius} m: $d danni.',
  'entities.abilities.temporal_echo.description':
    'Ridà $d punti salute a un alleato. Per {duration} s lo cura anche parte dei tuoi danni arcani.',
  'entities.abilities.collective_reversal.description':
    'Riavvolge la morte di tutti i caduti del gruppo entro 40 m. Si rialzano con {hpFrac%} di salute e mana.',
  'entities.abilities.flurry.description':
    'Tre sferzate di ghiaccio, ognuna da $d danni da gelo. Per i prossimi 2 incantesimi il bersaglio conta come congelato.',
  'entities.abilities.counterspell.description':
    'Interrompe il bersaglio e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.presence_of_mind.description': 'Il tuo prossimo incantesimo entro {duration} s è istantaneo.',
  'entities.abilities.summon_water_elemental.description': 'Un elementale d’acqua combatte al tuo fianco.',
  'entities.abilities.perfect_moment.description':
    'Ottieni subito 4 Cariche arcane. Per 10 s Dardi d’etere non le consuma.',
  'entities.abilities.scorch.description':
    'Scotta il bersaglio: $d danni da fuoco, e corri {value~} più veloce per {duration} s. Si può lanciare in movimento.',
  'entities.abilities.combustion.description':
    'I tuoi incantesimi di fuoco hanno {value%} di critico in più per {duration} s.',
  'entities.abilities.ignition.description': 'I tuoi critici di fuoco bruciano per il 30% dei loro danni in 6 s.',
  'entities.abilities.cauterize.description':
    'Un colpo che ti ucciderebbe ti lascia invece con il 30% della salute e ti ustiona per 6 s. Può salvarti di nuovo dopo 5 min.',
  'entities.abilities.blizzard.description':
    'Cade ghiaccio entro {radius} m da un punto per {duration} s: $d danni da gelo al secondo e rallentamento del {slowMult~}. Ogni colpo accorcia il recupero di Globo gelato.',
  'entities.abilities.shatter.description':
    'I tuoi incantesimi hanno il 30% di critico in più contro i bersagli congelati.',
  'entities.abilities.fireball_form.description':
    'Diventi una brace alla deriva, {value~} più veloce, che non può attaccare né lanciare. Lanciala di nuovo per tornare.',
  'entities.abilities.evocation.description': 'Canalizzi per {duration} s e recuperi {amount} mana al secondo.',
  'entities.abilities.temporal_cascade.description':
    'Ridà $d punti salute a un alleato e ai più vicini entro {radius} m, {maxTargets} in tutto. Per {duration} s li cura anche parte dei tuoi danni arcani.',
  'entities.abilities.flamestrike.description':
    'Una colonna di fuoco colpisce i nemici entro {radius} m da un punto: $d danni da fuoco.',
  'entities.abilities.icy_veins.description': 'Lanci {value~} più in fretta per {duration} s.',
  'entities.abilities.cone_of_cold.description':
    'Gela i nemici davanti a te: $d danni da gelo, e li rallenta del {slowMult~} per {slowDuration} s.',
  'entities.abilities.arcane_power.description': 'Infliggi danni e curi {value%} in più per {duration} s.',
  'entities.abilities.temporal_rewind.description':
    'Gli alleati entro {radius} m recuperano {fraction%} dei danni subiti negli ultimi {windowSec} s, fino al {maxHpFraction%} della loro salute.',
  'entities.abilities.temporal_hourglass.description':
    'Posa una clessidra che attende $g s. Un nemico che la tocca resta sospeso per $e s ($p s contro i giocatori) o finché non è ferito. Tu o un alleato riposate in stasi per $t s: recuperate $h% di salute e i recuperi scorrono più in fretta del $s% ($a% per un alleato).',
  'entities.abilities.dragons_breath.description':
    'Tieni premuto per prendere fiato, poi soffia un cono di fuoco: da $d danni da fuoco e {incapacitateDuration} s di stordimento, fino a {secondAmount} e {incapacitateDuration:4} s. A pieni polmoni è sempre critico.',
  'entities.abilities.deep_freeze.description': 'Congela il bersaglio da capo a piedi per {duration} s.',
  'entities.abilities.ice_block.description': 'Il ghiaccio ti protegge da ogni male per {duration} s. Non puoi agire.',
  'entities.abilities.frozen_orb.description':
    'Un globo di ghiaccio avanza per {duration} s: $d danni da gelo al secondo entro {radius} m, rallenta del 30% e ti dà Ghiaccioli.',
  'entities.abilities.temporal_reversal.description':
    'Riavvolge la morte di un alleato, anche in combattimento. Si rialza con {hpFrac%} di salute e mana.',
  'entities.abilities.meteor.description':
    'Una stella cade su un punto: $d danni da fuoco entro {radius} m, poi il suolo brucia per {duration} s, {secondAmount} danni al secondo.',
  'entities.abilities.glacial_spike.description':
    'Spende 5 Ghiaccioli per una grande punta: $d danni da gelo, e il bersaglio è immobilizzato per {duration} s.',
  'entities.abilities.glacial_front.description':
    'Tieni premuto per radunare un fronte di ghiaccio, poi liberalo: da $d danni da gelo fino a {secondAmount}, e rallenta del {slowMult~} per {slowDuration} s. Un fronte pieno immobilizza anche.',
  'entities.abilities.temporal_acceleration.description':
    'Il gruppo entro {radius} m attacca e lancia {mult~} più in fretta per {duration} s. Niente bis per 10 min.',
  'entities.abilities.ice_floes.description': 'Per {duration} s puoi lanciare in movimento.',
  'entities.abilities.spellsteal.description': 'Toglie a un nemico una benedizione e la dà a te.',
  'entities.abilities.mass_barrier.description':
    'Protegge il gruppo entro {radius} m: lo scudo assorbe {amount} danni per {duration} s.',
  'entities.abilities.greater_invisibility.description': 'Sparisci alla vista per {duration} s.',
  'entities.abilities.rings_of_frost.description':
    'Un anello di ghiaccio che dura {duration:2} s e immobilizza per {duration} s i nemici che lo attraversano.',
  'entities.abilities.cold_snap.description': 'Rende subito pronte le tue difese di gelo.',
  'entities.abilities.overload.description':
    'Il tuo prossimo incantesimo è {value%} più forte, prima di contare la potenza magica.',
  'entities.abilities.power_echo.description': 'Il tuo prossimo incantesimo colpisce di nuovo al {value%}.',
  'entities.abilities.rune_of_power.description':
    'Una runa per {duration} s: gli alleati che ci stanno sopra infliggono {allyBuffPct%} di danni in più.',
  'entities.abilities.voidfeast.description': 'Non si insegna più.',
  'entities.abilities.death_coil.description': 'Non si insegna più.',
  'entities.abilities.summon_succubus.description': 'Non si insegna più.',
  'entities.abilities.summon_felhunter.description': 'Non si insegna più.',
  'entities.abilities.summon_felguard.description': 'Non si insegna più.',
  'entities.abilities.summon_doomguard.description': 'Non si insegna più.',
  'entities.abilities.shadow_bolt.description': 'Scaglia un dardo di tenebra: $d danni da ombra.',
  'entities.abilities.demon_skin.description': 'Ti indurisce la pelle: $b armatura in più per 30 min.',
  'entities.abilities.summon_imp.description': 'Evoca un favillo che scaglia fuoco sui tuoi nemici.',
  'entities.abilities.immolate.description': 'Brucia il bersaglio: $d danni da fuoco, e altri $o in {duration} s.',
  'entities.abilities.corruption.description': 'Fa marcire il bersaglio: $o danni da ombra in {duration} s.',
  'entities.abilities.life_tap.description': 'Baratta $d salute con {mana} mana.',
  'entities.abilities.evil_eye.description': 'Posa il tuo occhio sul bersaglio. Ciò che fa alimenta la tua Condanna.',
  'entities.abilities.needle_of_fate.description':
    'Trafigge il bersaglio: $d danni da ombra, {condemnation} Condanna e un Filo del fato.',
  'entities.abilities.soul_harvest.description': 'Miete il bersaglio: $d danni da ombra e un Frammento d’anima.',
  'entities.abilities.raise_graveguard.description': 'Rianima un guardatomba che provoca i tuoi nemici.',
  'entities.abilities.chaos_bolt.description': 'Un dardo di rovina infligge $d danni da fuoco.',
  'entities.abilities.conflagrate.description': 'Fa scattare subito un impulso della tua Immolazione. Dà 1 Rovina.',
  'entities.abilities.summon_voidwalker.description': 'Evoca un cupombra che tiene a bada i tuoi nemici.',
  'entities.abilities.fear.description': 'Terrorizza il bersaglio per {duration} s. I danni possono fermarlo.',
  'entities.abilities.soul_lance.description':
    'Spende 2 Frammenti d’anima per trafiggere il bersaglio: $d danni da ombra.',
  'entities.abilities.curse_of_agony.description': 'Tormenta il bersaglio: $o danni da ombra in {duration} s.',
  'entities.abilities.sentence.description':
    'Spende tutta la Condanna per un giudizio: $d danni da ombra al minimo, cioè 20, e {secondAmount} a 100. Ogni Filo del fato aggiunge il 10%. Da 50 ti cura del 20% dei danni; da 80 i nemici entro 8 m ne subiscono il 30%.',
  'entities.abilities.raise_skeletal_warrior.description': 'Rianima un guerriero scheletrico per {duration} s.',
  'entities.abilities.drain_life.description':
    'Risucchia $d danni da ombra al secondo per {duration} s e ti cura del {healFrac%} di essi.',
  'entities.abilities.bone_armor.description': 'Uno scudo che assorbe $d danni per {duration} s.',
  'entities.abilities.rain_of_fire.description':
    'Piove fuoco entro {radius} m da un punto per {duration} s: $d danni da fuoco al secondo.',
  'entities.abilities.spell_lock.description':
    'Interrompe il nemico e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.cursed_accomplice.description':
    'Lega ai tuoi crimini te o un alleato: i colpi sui nemici segnati alimentano la Condanna.',
  'entities.abilities.corpse_explosion.description':
    'Fa esplodere uno dei tuoi servitori: $d danni da ombra attorno al punto scelto.',
  'entities.abilities.searing_pain.description': 'Scotta il bersaglio: $d danni da fuoco, e ne attira l’ira.',
  'entities.abilities.siphon_life.description': 'Sottrae $o salute in {duration} s e la dà a te.',
  'entities.abilities.raise_bone_mage.description': 'Rianima un mago d’ossa per {duration} s.',
  'entities.abilities.shadowburn.description': 'Arde un nemico in fin di vita: $d danni. Dà 2 Rovina.',
  'entities.abilities.hex_of_violence.description':
    'I prossimi {charges} attacchi del bersaglio gli infliggono {damage:1} danni ciascuno e danno {condemnation} Condanna.',
  'entities.abilities.ossuary_mark.description':
    'Accumula un quarto dei danni che tu e i tuoi servitori infliggete al bersaglio per {duration} s, fino a {value2}, poi scoppia. Quando è pronto, lancialo di nuovo per farlo scoppiare prima.',
  'entities.abilities.cinderhide.description':
    'Il fuoco ti avvolge per {duration} s: {value%} di danni subiti in meno, {value:2} danni da fuoco a chi ti attacca in mischia.',
  'entities.abilities.umbral_anchor.description':
    'Lascia un’ancora per 2 min. Lanciala di nuovo entro {maxDistance} m per tornarci.',
  'entities.abilities.cruel_pact.description': 'Paghi {hpPct%} della tua salute per {condemnation} Condanna.',
  'entities.abilities.reaping_command.description': 'Tutti i tuoi servitori colpiscono insieme il bersaglio.',
  'entities.abilities.desolation.description':
    'Ogni seconda Conflagrazione accelera il prossimo Dardo di rovina o la prossima Pioggia di fuoco. Si accumula due volte.',
  'entities.abilities.coven.description':
    'Segna con occhi minori fino a 3 nemici attorno al bersaglio per {duration} s.',
  'entities.abilities.sacrifice_undead.description':
    'Sacrifica il tuo servitore rianimato più debole per curarti del {healPct%} della salute.',
  'entities.abilities.ruinous_brand.description':
    'Marchia un nemico per {duration} s. Subisce anche parte dei tuoi prossimi 3 incantesimi diretti.',
  'entities.abilities.soulwell.description': 'Erge un pozzo che per 3 min dà Pietre dell’anima al gruppo.',
  'entities.abilities.vicarious_suffering.description':
    'Prendi su di te un quinto delle ferite di un alleato per {duration} s e le trasformi in Condanna.',
  'entities.abilities.funeral_harvest.description':
    'I nemici che muoiono sotto i tuoi attacchi ti lasciano un Frammento d’anima, al massimo uno ogni 3 s.',
  'entities.abilities.litany_of_guilt.description':
    'Per {duration} s ogni aumento di Condanna infligge $d danni a 4 nemici vicini al tuo occhio.',
  'entities.abilities.raise_gravewing.description':
    'Spende 3 Frammenti d’anima per rianimare un alatomba per {duration} s.',
  'entities.abilities.duskfire_claim.description':
    'Reclama il bersaglio per {duration} s. Se muore, ottieni 3 Rovina. Brucia: $o danni.',
  'entities.abilities.possess_evil_eye.description':
    'Per {duration} s il tuo occhio guarda al doppio della velocità e la tua Sentenza colpisce il 20% più forte, poi ancora una volta per il 30% dei danni.',
  'entities.abilities.unholy_command.description':
    'I tuoi servitori infliggono {damage%} di danni in più e agiscono {haste%} più in fretta per {duration} s.',
  'entities.abilities.summon_infernal.description': 'Un colosso di pira cade dal cielo e combatte per {duration} s.',
  'entities.abilities.hour_of_judgment.description':
    'Dà {gain} Condanna e 3 Fili del fato. La prossima Sentenza ne restituisce 30.',
  'entities.abilities.army_of_the_dead.description':
    'Rianima un servitore in più per ogni tipo che comandi, per {duration} s.',
  'entities.abilities.metamorphosis.description':
    'Diventi un lich per {duration} s: infliggi {value%} di danni da ombra in più, Lancia d’anima trapassa e il tuo esercito è potenziato.',
  'entities.abilities.sacrilegious_march.description':
    'Corri {value~} più veloce e perdi {healthDrainPctMax%} della salute al secondo. Finisce sotto il {disableBelowHpPct%} di salute o quando la lanci di nuovo.',
  'entities.abilities.curse_of_exhaustion.description': 'Rallenta il bersaglio del {mult~} per {duration} s.',
  'entities.abilities.howl_of_terror.description':
    'I nemici entro {radius} m fuggono per {duration} s. I danni possono fermarli.',
  'entities.abilities.dark_pact.description':
    'Paghi {pct%} della salute attuale per uno scudo pari al {pct:2%} della salute massima, per {duration} s.',
  'entities.abilities.abyssal_rift.description':
    'Squarcia il suolo: i nemici entro {radius} m vengono risucchiati, subiscono $d danni da ombra e restano storditi per {stunSec} s. I boss subiscono solo i danni.',
  'entities.abilities.wrath.description': 'Scaglia un dardo di forza selvaggia: $d danni da natura.',
  'entities.abilities.healing_touch.description': 'Ridà $d punti salute a un alleato.',
  'entities.abilities.mark_of_the_wild.description': 'Il gruppo ottiene {value}% a tutti gli attributi per 30 min.',
  'entities.abilities.rejuvenation.description': 'Ridà $o punti salute a un alleato in {duration} s.',
  'entities.abilities.moonfire.description': 'Brucia il bersaglio: $d danni arcani, e altri $o in {duration} s.',
  'entities.abilities.bear_form.description': 'Diventi un orso: molta più armatura e salute, rabbia al posto del mana.',
  'entities.abilities.maul.description': 'Un colpo schiacciante: {weaponDamage} più $d.',
  'entities.abilities.growl.description': 'Costringe il bersaglio ad attaccarti.',
  'entities.abilities.moonkin_form.description':
    'Assumi la forma dell’alaluna: {value%} di danni magici e {value2}% di armatura in più. Per curare devi lasciare la forma.',
  'entities.abilities.feral_charge.description':
    'Ti lanci su un nemico. L’orso lo immobilizza per {rootDuration} s, il felino lo rallenta del {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Consuma il tuo Ringiovanimento o Fiore selvatico su un alleato per ridargli subito $d punti salute.',
  'entities.abilities.thorns.description': 'Rovi che infliggono $b danni a chi colpisce l’alleato, per 10 min.',
  'entities.abilities.enrage.description':
    'Ottieni {amount} rabbia, e altra ne sale per {duration} s. Zampa pesante diventa Rompimidollo.',
  'entities.abilities.entangling_roots.description': 'Immobilizza il bersaglio per {duration} s.',
  'entities.abilities.demoralizing_roar.description':
    'I nemici entro {radius} m infliggono {pct%} di danni in meno per {duration} s.',
  'entities.abilities.starfire.description': 'Fa scendere la luce delle stelle: $d danni arcani.',
  'entities.abilities.cat_form.description': 'Diventi un felino: colpi più rapidi, energia al posto del mana.',
  'entities.abilities.claw.description': 'Una zampata con {weaponDamage} più $d e 1 punto combo.',
  'entities.abilities.ferocious_bite.description': 'Un morso finale: $d danni.',
  'entities.abilities.swipe.description': 'Colpisce i nemici davanti a te entro {radius} m: $d danni.',
  'entities.abilities.moonseed.description': 'Pianta un seme di luce lunare: $d danni e 3 Marea lunare.',
  'entities.abilities.regrowth.description': 'Ridà $d punti salute a un alleato, e altri $o in {duration} s.',
  'entities.abilities.bash.description': 'Stordisce il bersaglio per {duration} s.',
  'entities.abilities.rake.description':
    'Artiglia il bersaglio: $d danni, e sanguina per altri $o in {duration} s. Dà 1 punto combo.',
  'entities.abilities.barkskin.description': 'Subisci {value%} di danni in meno per {duration} s.',
  'entities.abilities.travel_form.description':
    'Diventi un cervo veloce: corri {value~} più in fretta. Non puoi combattere.',
  'entities.abilities.prowl.description': 'Sgusci fuori dalla vista, ma ti muovi {value~} più piano.',
  'entities.abilities.bear_charge.description': 'Ti lanci su un nemico e lo butti a terra per {duration} s.',
  'entities.abilities.frenzied_regeneration.description': 'Recuperi {pctOfMax%} della salute in {duration} s.',
  'entities.abilities.faerie_fire.description':
    'Toglie al bersaglio il 10% di armatura e lo rende visibile per {duration} s.',
  'entities.abilities.overbloom.description':
    'Fa scoppiare tutte le tue cure periodiche per il {burst%} di ciò che resta, e ripianta Ringiovanimento.',
  'entities.abilities.insect_swarm.description': 'Insetti che pungono: $o danni da natura in {duration} s.',
  'entities.abilities.rip.description':
    'Una ferita finale che sanguina per {baseDuration} s, più {perComboDuration} s per punto combo: $o danni con cinque.',
  'entities.abilities.dash.description': 'Corri {value~} più veloce per {duration} s.',
  'entities.abilities.tigers_fury.description':
    'Ottieni {amount} energia e {value:2%} di danni in più per {duration} s. Zampata diventa Messe rossa.',
  'entities.abilities.primal_reflexes.description': 'Schivi {value%} in più per {duration} s.',
  'entities.abilities.skull_bash.description':
    'Interrompe il bersaglio e gli blocca quella scuola di magia per {lockout} s.',
  'entities.abilities.pounce.description': 'Balzi fuori dall’ombra: {duration} s di stordimento e 1 punto combo.',
  'entities.abilities.hibernate.description': 'Addormenta una bestia o un draconide per {duration} s.',
  'entities.abilities.challenging_roar.description': 'Tutti i nemici entro {radius} m attaccano te.',
  'entities.abilities.hurricane.description':
    'Infuria una burrasca entro {radius} m da un punto per {duration} s: $d danni da natura al secondo.',
  'entities.abilities.marrowbreak.description':
    'Spezza le ossa: {weaponDamage} più $d, e ti tempra per {duration} s. Accumula Sangue antico.',
  'entities.abilities.moonlash.description': 'Spende 1 Marea lunare: $d danni arcani.',
  'entities.abilities.sunlance.description': 'Spende 1 Marea lunare: $d danni da natura, subito.',
  'entities.abilities.typhoon.description':
    'Respinge di {distance} m i nemici entro {radius} m e li rallenta del {dazeMult~} per {dazeDuration} s.',
  'entities.abilities.berserk.description':
    'Per {duration} s i tuoi colpi da orso e da felino costano la metà e fanno {value%} di danni in più.',
  'entities.abilities.innervate.description':
    'Recuperi $b della tua risorsa a ondate per {duration} s, in qualsiasi forma.',
  'entities.abilities.tranquility.description':
    'Canti per {duration} s e ridai $d punti salute al secondo al gruppo entro {radius} m.',
  'entities.abilities.redharvest.description':
    'Due colpi laceranti, ognuno con {weaponDamage} più $d, e 2 punti combo. Accumula Sangue antico.',
  'entities.abilities.sport_shoot.description':
    'Tieni premuto per caricare, rilascia per tirare in porta. Con troppa potenza la palla va alta.',
  'entities.abilities.sport_pass.description':
    'Un passaggio teso e rasoterra al compagno bersagliato, sulla sua corsa.',
  'entities.abilities.sport_dive.description':
    'Ti lanci verso il punto mirato. Se la palla incrocia la tua strada, resta con te.',
  'entities.abilities.sport_second_wind.description': 'Ritrovi le gambe: corri il 50% più veloce per 4 s.',
  'entities.specs.warrior.arms.description':
    'Un paziente maestro delle armi pesanti, che spezza le armature e finisce i deboli.',
  'entities.specs.warrior.arms.mastery': 'Le armi a due mani fanno fino a {masteryTwoHandDmgPct%} di danni in più.',
  'entities.specs.warrior.fury.description': 'Una tempesta con un’arma per mano, più forte quanto più infuria.',
  'entities.specs.warrior.fury.mastery': 'Le tue armi colpiscono fino a {meleeHastePct%} più in fretta.',
  'entities.specs.warrior.prot.description': 'Uno scudo per gli altri: difficile da uccidere e difficile da ignorare.',
  'entities.specs.warrior.prot.mastery':
    'Ottieni fino a {armorPct%} di armatura, {maxHpPct%} di salute e {threatPct%} di minaccia.',
  'entities.talents.war_row_pursuit.description':
    'Ogni nemico ucciso dà {onKillSpeedPct%} di velocità di movimento per 6 s.',
  'entities.talents.war_row_crushing_charge.description':
    'Assalto immobilizza anche il bersaglio per {duration} s e lo rallenta del {mult~} per {duration:2} s.',
  'entities.talents.war_row_second_wind.description':
    'Sotto il 35% di salute ne rigeneri {secondWindPctPerSec%} al secondo.',
  'entities.talents.war_row_lingering_dread.description':
    'I nemici in fuga dal tuo Grido intimidatorio sopportano danni pari al {fearBreakPct%} della loro salute prima di riprendersi.',
  'entities.talents.war_row_anger_management.description':
    'I tuoi attacchi automatici generano {autoRagePct%} di rabbia in più, le tue abilità {abilityRagePct%} in più.',
  'entities.talents.war_row_blood_offering.description':
    'Le tue posture ottengono effetti in più. Postura da battaglia: i critici delle abilità fanno il 15% di danni in più. Postura del berserker: gli attacchi automatici sono più veloci del 5%. Postura guardinga: un colpo che toglierebbe almeno il 20% della salute massima fa il 15% di danni in meno.',
  'entities.talents.war_row_battle_rhythm.description': 'Ogni terza abilità che usi genera il 20% di rabbia in più.',
  'entities.talents.war_row_bloodbath.description':
    'Ogni nemico ucciso dà {bloodbathPct%} di critico e {bloodbathPct%} di danni inflitti per 8 s, fino al 25%.',
  'entities.talents.war_row_colossal_might.description':
    'Ogni punto di Rabbia speso toglie {cdrPerRage} s al recupero delle tue abilità offensive maggiori, fino a 10 s ogni 30 s.',
  'entities.specs.paladin.holy.description':
    'Un guaritore la cui luce arriva più lontano dove la speranza è più sottile.',
  'entities.specs.paladin.holy.mastery':
    'Curi fino a {healPct%} in più, e le tue cure critiche aggiungono fino al {critDmgHealPct%} della cura.',
  'entities.specs.paladin.protection.description':
    'Un guardiano che tiene la terra santa e attira ogni colpo sullo scudo.',
  'entities.specs.paladin.protection.mastery':
    'Ottieni fino a {armorPct%} di armatura, {maxHpPct%} di salute e {threatPct%} di minaccia.',
  'entities.specs.paladin.retribution.description':
    'Un giudice in armatura che raccoglie Devozione e la spende in un solo verdetto ardente.',
  'entities.specs.paladin.retribution.mastery':
    'Editto finale, Crollo dell’alba e Martello dell’ira ottengono fino a {critPct%} di probabilità di critico.',
  'entities.talents.pal_r5_steadfast_step.description': 'Per {duration} s dopo Passo solare nulla può rallentarti.',
  'entities.talents.pal_r5_divine_steed.description':
    'Passo solare chiama un destriero di luce che ti porta per {paladinDivineSteed} s, i primi 2 s ancora più veloce: {paladinDivineSteedBurstPct%} in più.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Passo solare accelera anche gli alleati entro {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description':
    'Protezione della fede ha un recupero più breve del {cooldownPct%}.',
  'entities.talents.pal_r8_steady_hands.description':
    'I danni non ritardano più Luce risanante, che continua a curare per il {paladinSteadyHandsHotPct%} in 6 s.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Ciò che Martello di grazia ti cura diventa anche uno scudo, fino al 10% della tua salute.',
  'entities.talents.pal_r11_double_sentence.description': 'Martelletto spezzante tiene {bonusCharges} carica in più.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Martello di grazia rallenta il bersaglio del {mult~} per {duration} s.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Passo solare immobilizza i nemici entro {radius} m per {duration} s.',
  'entities.talents.pal_r14_zeal.description':
    'Quando un’abilità ti dà Devozione ne ottieni 1 in più, al massimo ogni 6 s.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Quando la tua Ascensione finisce, ti restano 5 Devozione.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Un’abilità potenziata da Ascensione ha {paladinDivinePurposeChance%} di probabilità di non consumare la carica.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Ira vendicatrice è {buffPct%} più forte, ma dura {durationFlat} s in meno.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Durante Ira vendicatrice attacchi e lanci anche {value~} più in fretta.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Ira vendicatrice, con la Devozione che dà, torna pronta {cooldownFlat} s prima.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Ogni 6 s un’abilità che dà Devozione colpisce o cura di nuovo al {paladinDawnEcho%} e ne dà {paladinDawnEchoDevotion} in più.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'La tua ultima carica di Ascensione esplode: 150 danni sacri ai nemici entro 10 m e 150 punti salute al gruppo entro 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Ascensione divina dà {ascensionChargeBonus} cariche in più.',
  'entities.specs.hunter.beast_mastery.description': 'Un capobranco che combatte come metà di una coppia.',
  'entities.specs.hunter.beast_mastery.mastery':
    'La tua bestia fa fino a {petDmgPct%} di danni in più e si prende fino al {petDmgSharePct%} delle tue ferite.',
  'entities.specs.hunter.marksmanship.description':
    'Un arciere calmo, che risparmia fiato e focus per l’unico tiro che conta.',
  'entities.specs.hunter.marksmanship.mastery': 'I tuoi colpi critici aggiungono fino al {critDmgPhysPct%} del colpo.',
  'entities.specs.hunter.survival.description':
    'Un trappolatore che aggancia la preda, le piomba addosso e non lascia mai chiudere la ferita.',
  'entities.specs.hunter.survival.mastery': 'Le tue armi colpiscono fino a {meleeHastePct%} più in fretta.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Sembiante del corsiero comincia con uno scatto: 60% più veloce per 3 s, ogni 20 s.',
  'entities.talents.hun_r5_predators_pace.description':
    'Aculeo velenoso ti fa correre {value~} più veloce per {duration} s, ogni {icd} s.',
  'entities.talents.hun_r5_fieldhardy.description': 'Fuoripista tiene {bonusCharges} carica in più.',
  'entities.talents.hun_r8_receding_shell.description':
    'Lancia di nuovo Pelle corazzata per chiuderla prima: metà del tempo rimasto si toglie dal recupero.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Cuore selvaggio cura anche la tua bestia del 30% e per 4 s toglie il 20% dei danni che subite entrambi.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Tiro stordente e Taglio incatenante immobilizzano il bersaglio per 2 s, ogni 12 s per ciascun nemico.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Trappola morsogelo immobilizza ogni nemico alla sua portata e lo rallenta più a lungo.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Ogni 75 Focus spesi in tiri, la prossima abilità che ridà Focus ne dà 20 in più.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Un sembiante appena assunto è più forte per 6 s, ogni 20 s: Albanella ridà il 50% di Focus in più, Martora toglie il 25% di tutti i danni, Corsiero corre il 50% più veloce.',
  'entities.talents.hun_r14_trapcraft.description':
    'Una trappola immobilizzante che scatta dà 20 Focus e toglie 5 s al recupero di Fuoripista.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Puoi combattere dentro Pelle corazzata, ma toglie solo il 40% dei danni.',
  'entities.talents.hun_r17_pack_rally.description':
    'In combattimento Sembiante del corsiero diventa Adunata del branco: il gruppo corre il 30% più veloce e attacca e lancia il 10% più in fretta per 10 s.',
  'entities.talents.hun_r20_overdraw.description':
    'Ogni terzo tiro è a corda tesa: fa il 35% di danni in più, e metà del colpo raggiunge 2 nemici accanto al bersaglio.',
  'entities.talents.hun_r20_fang_chorus.description':
    'La tua bestia morde tutto ciò che i tuoi tiri colpiscono, e ogni terzo morso prende anche chi sta attorno.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Una trappola immobilizzante segna i nemici per 8 s: i tuoi prossimi 3 tiri su uno di loro colpiscono anche gli altri al 40%.',
  'entities.specs.rogue.assassination.description':
    'Un avvelenatore che conta i tagli e lascia che il sangue faccia il resto.',
  'entities.specs.rogue.assassination.mastery':
    'Le tue ferite e i tuoi veleni fanno fino a {dotDmgPct%} di danni in più.',
  'entities.specs.rogue.combat.description': 'Un attaccabrighe che vince colpendo per primo, per ultimo e più spesso.',
  'entities.specs.rogue.combat.mastery':
    'I tuoi attacchi automatici hanno fino a {extraAttackPct%} di probabilità di colpire subito di nuovo.',
  'entities.specs.rogue.subtlety.description':
    'Un’ombra che raccoglie Crepuscolo e apre ogni scontro alle sue condizioni.',
  'entities.specs.rogue.subtlety.mastery':
    'Colpo dall’ombra e Affondo codardo ottengono fino a {critPct%} di probabilità di critico e {dmgPct%} di danni.',
  'entities.talents.rog_r5_killers_pace.description':
    'Ogni nemico ucciso ti fa correre {onKillSpeedPct%} più veloce per {onKillSpeedDuration} s.',
  'entities.talents.rog_r5_quickstep.description': 'Velo del crepuscolo non ti rallenta più.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Filo alla gola non richiede più Velo del crepuscolo, ma costa {costPct%} in più.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Un colpo mortale ti lascia invece al 10% di salute, una volta ogni {cheatDeathIcd} s.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Quando stordisci o accechi un nemico subisci {foulPlayGuard%} di danni in meno per 5 s.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Spendere Crepuscolo dimezza i tuoi costi per 6 s; senza Crepuscolo, un’apertura dalla furtività ti ridà {amount} energia.',
  'entities.talents.rog_r14_kill_chain.description':
    'Ogni nemico ucciso ti lascia {onKillCombo} punti combo per il prossimo.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Ogni terzo Sfregio malvagio, Affondo codardo, Sventola o Vena aperta ti ridà {amount} energia.',
  'entities.talents.rog_r17_second_exit.description': 'Ogni nemico ucciso rende pronto Passo di fumo.',
  'entities.talents.rog_r20_second_shadow.description':
    'La tua ombra ripete i tuoi colpi finali al {secondShadowPct%}, come danni da ombra.',
  'entities.specs.priest.discipline.description': 'Un guaritore severo, la cui ira sul nemico risana i fedeli.',
  'entities.specs.priest.discipline.mastery':
    'Le tue cure e i tuoi scudi sono fino a {healPct%} più forti, e gli scudi reggono fino a {absorbPct%} in più oltre a questo.',
  'entities.specs.priest.holy.description': 'Un custode di molti, che cura tutto il coro e veglia su uno solo.',
  'entities.specs.priest.holy.mastery':
    'Curi fino a {healPct%} in più, e oltre a questo le tue cure periodiche sono fino a {hotHealPct%} più forti.',
  'entities.specs.priest.shadow.description': 'Un cantore di nenie che lega gli afflitti e riscuote ciò che devono.',
  'entities.specs.priest.shadow.mastery': 'I tuoi danni periodici sono fino a {dotDmgPct%} più forti.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Chi porta Salmo di protezione corre anche il 40% più veloce per 3 s.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Passo nel velo ti libera da immobilizzazioni e rallentamenti e ti fa correre il 50% più veloce per 3 s.',
  'entities.talents.pri_r5_processional_grace.description': 'Per 4 s dopo Passo nel velo puoi lanciare in movimento.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Un colpo pari al {hpFrac%} della tua salute alza uno scudo del {amountPctMaxHp%}, ogni {icd} s.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Quando il tuo Salmo di protezione si esaurisce, la prossima preghiera o il prossimo Inno purificante è istantaneo.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Chi spezza il tuo Salmo di protezione resta immobilizzato per 2 s, ogni 12 s.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Cantico del terrore torna pronto {cooldownFlat} s prima e ti fa correre {value~} più veloce per {duration} s.',
  'entities.talents.pri_r14_measured_faith.description': 'Ogni {n} incantesimi, il successivo è gratuito.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Frattura mentale non costa nulla e ti dà {amount} mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Le cure di Dottrina risanano il Salmo dell’alleato; l’eccesso di Coro risanante diventa uno scudo; gli echi dell’Effigie allungano le tue Nenie.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Dottrina lega due alleati e cura il 70% invece del 30%; oppure tieni due Veglie, o leghi due Effigi.',
  'entities.talents.pri_r17_second_verse.description':
    'Pietà abrasiva, Coro risanante, Scoppio d’aureola e gli echi dell’Effigie si ripetono al 40% dopo 2 s.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Un Salmo esaurito cura chi lo porta del 40%, una Veglia cura anche 3 alleati vicini, e un demone della decima al completo è più forte della metà.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Ogni terza preghiera lascia una benedizione per {window} s: sotto il {belowFrac%} di salute cura chi la porta del {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'Un evocatore di tempeste che accumula Tuono e lo lascia esplodere in un solo colpo.',
  'entities.specs.shaman.elemental.mastery':
    'I tuoi incantesimi fanno fino a {spellDmgPct%} di danni in più, e quelli critici aggiungono fino al {critDmgSpellPct%} dei loro danni.',
  'entities.specs.shaman.enhancement.description':
    'Un combattente la cui arma risponde a ogni terzo colpo con un incantesimo.',
  'entities.specs.shaman.enhancement.mastery':
    'Le tue armi colpiscono fino a {meleeHastePct%} più in fretta, e Dardo voltaico costa fino a {costPct%} in meno.',
  'entities.specs.shaman.restoration.description':
    'Un guaritore che lascia raccogliere le cure come acqua e, nel bisogno, rompe la diga.',
  'entities.specs.shaman.restoration.mastery':
    'Curi fino a {healPct%} in più e recuperi mana fino a {manaRegenPct%} più in fretta.',
  'entities.talents.sha_r5_wolfstep.description':
    'Scudo di fulmini e Lupo fantasma ti liberano da immobilizzazioni e rallentamenti.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Scudo di fulmini e Lupo fantasma portano una folata: 60% più veloce per 3 s, ogni 20 s.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Dopo una Scossa puoi lanciare in movimento per {duration} s, ogni {icd} s.',
  'entities.talents.sha_r8_warded_elements.description':
    'Ogni scintilla del tuo Scudo di fulmini ti cura del {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Dopo un colpo pari al {hpFrac%} della tua salute subisci {value%} di danni in meno per {duration} s, ogni {icd} s.',
  'entities.talents.sha_r11_rime_lock.description': 'Scossa di brina immobilizza anche il bersaglio per {duration} s.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Scossa di terra silenzia anche il bersaglio per {duration} s.',
  'entities.talents.sha_r14_flow_state.description': 'Ogni 120 mana spesi, il tuo prossimo incantesimo è gratuito.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Lo spirito della tua arma cresce: Arma di pira nutre il Tuono, Arma cuordivento fa più eco, Arma di pietra protegge meglio, Arma sorgiva accumula di più.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Colpo ancestrale rinnova una scintilla di Scudo di fulmini e dà 10 mana, ogni 6 s; gli altri ottengono {amount} mana a ogni scintilla.',
  'entities.talents.sha_r17_storm_recall.description':
    'Ogni quarto Dardo voltaico, Colpo ancestrale o Acque risananti rende pronto Scatena l’arma.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Ogni rilascio trattiene qualcosa: 2 Tuono, 1 passo di Cadenza o un quarto della Corrente risanante.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Uno scoppio di Tuono, uno di Corrente risanante o l’incantesimo dopo Magia tempestosa si ripete al 40%.',
  'entities.talents.sha_r20_living_weapon.description':
    'Lo spirito della tua arma agisce da sé: Arma di pira prepara un Dardo voltaico, Arma cuordivento colpisce altri 2 nemici, Arma di pietra ti fa da scudo, Arma sorgiva cura un altro alleato.',
  'entities.specs.mage.fire.description':
    'Un signore delle fiamme che concatena colpi critici in esplosioni devastanti. Rapido, aggressivo e capace di incendiare molti nemici.',
  'entities.specs.mage.fire.mastery':
    'Ottieni fino a {crit%} di probabilità di critico, e i tuoi incantesimi di fuoco critici bruciano il bersaglio per un altro {ignitionPct%} dei danni, al massimo.',
  'entities.specs.mage.frost.description':
    'Un mago che domina il campo con ghiaccio, rallentamenti e gelate. Accumula potere glaciale per distruggere i nemici con attacchi precisi.',
  'entities.specs.mage.frost.mastery':
    'Ottieni fino a {spellDmgPct%} di danni magici, e fino a {critVsRooted%} di probabilità di critico contro nemici immobilizzati e congelati.',
  'entities.specs.mage.arcane.description':
    'Un mago che piega il tempo e l’etere per proteggere gli alleati. Sa prevenire le ferite, ripetere le cure e riavvolgere i danni prima che sia tardi.',
  'entities.specs.mage.arcane.mastery':
    'Hai fino a {manaPct%} di mana in più e lo recuperi fino a {manaRegenPct%} più in fretta.',
  'entities.talents.mag_r5_twin_flicker.description': 'Passo guizzante tiene {bonusCharges} carica in più.',
  'entities.talents.mag_r5_dartstride.description':
    'Puoi usare Passo guizzante a metà di un lancio, e il lancio continua.',
  'entities.talents.mag_r8_warded.description':
    'Finché regge una tua barriera, subisci {barrierDrPct%} di danni in meno.',
  'entities.talents.mag_r8_temporal_rift.description': 'Le tue barriere ti liberano anche da ciò che ti immobilizza.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Un colpo pari al {hpFrac%} della tua salute rende pronto Laccio di ghiaccio e ti fa correre {value~} più veloce per {duration} s, ogni {icd} s.',
  'entities.talents.mag_r11_witchs_opening.description': 'Sortilegio è istantaneo, ma ha {cooldownFlat} s di recupero.',
  'entities.talents.mag_r11_rime_ambush.description': 'Laccio di ghiaccio tiene {bonusCharges} carica in più.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Ogni decimo del tuo mana che spendi toglie {manaDefCdrPer10} s al recupero delle tue difese, fino a 10 s ogni 30 s.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Gelo dopo fuoco, o fuoco dopo gelo: infliggi il 15% di danni in più per 8 s, ogni 30 s.',
  'entities.specs.warlock.affliction.description':
    'Un giudice dei condannati, che si nutre delle loro azioni e pronuncia la Sentenza.',
  'entities.specs.warlock.affliction.mastery': 'I tuoi danni periodici sono fino a {dotDmgPct%} più forti.',
  'entities.specs.warlock.demonology.description': 'Un signore dei morti che paga il suo esercito in anime.',
  'entities.specs.warlock.demonology.mastery':
    'I tuoi servitori fanno fino a {petDmgPct%} di danni in più e si prendono fino al {petDmgSharePct%} delle tue ferite.',
  'entities.specs.warlock.destruction.description':
    'Un incendiario di mondi che raccoglie Rovina per dardi che chiudono gli scontri.',
  'entities.specs.warlock.destruction.mastery':
    'I tuoi incantesimi critici aggiungono fino al {critDmgSpellPct%} dei loro danni.',
  'entities.talents.wlk_r5_bane.description':
    'Ogni seconda fattura o Immolazione rende istantaneo il tuo prossimo Dardo di tenebra.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Prezzo di sangue ti fa correre {warlockBlacktideSpeedPct%} più veloce per 4 s, ogni 12 s.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Bavaglio abissale torna pronto {cooldownFlat} s prima e silenzia per {duration} s.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Marciume strisciante, Fattura del tormento e Immolazione rallentano il bersaglio del 10% ciascuna, fino al 30%; la successiva lo immobilizza per 2 s.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Prezzo di sangue dà {dmgPct%} di mana in più, e il tuo Pozzo d’anime dà a ogni alleato uno scudo pari al {warlockSoulwellWardPct%} della salute.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Pelle di demone toglie anche {warlockFiendhideMagicDrPct%} dei danni magici.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Prezzo di sangue ti fa lanciare {value~} più in fretta per {duration} s.',
  'entities.talents.wlk_r14_ruin.description':
    'Dopo 1 s senza muoverti i tuoi incantesimi fanno {warlockAshenFocus%} di danni in più e i danni subiti non li ritardano più.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Un nemico che muore presto sotto le tue fatture le ripaga: la prossima, o le prossime due, sono gratuite.',
  'entities.talents.wlk_r17_death_coil.description':
    'Risucchia vita sottrae {dmgPct%} in più, e puoi camminare mentre risucchi.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Lancia di nuovo lo stesso dardo entro 6 s e colpisce una seconda volta al 50%, ogni 20 s.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Un’interruzione non ferma più il tuo lancio, una volta ogni 20 s.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Ogni terza fattura o Immolazione scatena una tempesta: lanci {value~} più in fretta per {duration} s.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'I tuoi dardi fanno {dmgPctVsDotted%} di danni in più ai nemici sotto le tue fatture.',
  'entities.specs.druid.balance.description': 'Un figlio della luna che semina Marea lunare e la miete in luce.',
  'entities.specs.druid.balance.mastery':
    'Lanci fino a {spellHastePct%} più in fretta, e i tuoi incantesimi fanno fino a {spellDmgPct%} di danni in più.',
  'entities.specs.druid.feral.description': 'Una bestia tra le bestie: un muro da orso, un coltello da felino.',
  'entities.specs.druid.feral.mastery':
    'Ottieni fino a {maxHpPct%} di salute, e i tuoi artigli fanno fino a {meleeDmgPct%} di danni in più.',
  'entities.specs.druid.restoration.description':
    'Un giardiniere dei vivi, che pianta le cure presto e le raccoglie nel bisogno.',
  'entities.specs.druid.restoration.mastery': 'Le tue cure periodiche sono fino a {hotHealPct%} più forti.',
  'entities.talents.dru_r5_wildshift.description': 'Cambiare forma ti libera da immobilizzazioni e rallentamenti.',
  'entities.talents.dru_r5_loping_stride.description':
    'Cambiare forma ti fa correre il 40% più veloce per 3 s, ogni 15 s.',
  'entities.talents.dru_r5_skylark.description':
    'Puoi lanciare Dardo di rovo in movimento, ma costa {costPct%} in più.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Un colpo pari al {hpFrac%} della tua salute rende istantaneo il prossimo tra Cura verde, Fiore selvatico e Radici avvinghianti, ogni {icd} s.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Diventare un orso ti cura del {amountPctMaxHp%}, ogni {icd} s.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Radici avvinghianti è istantaneo, ma ha {cooldownFlat} s di recupero.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Batosta è gratuita e torna pronta {cooldownFlat} s prima.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Ottieni {critVsRooted%} di probabilità di critico contro i nemici immobilizzati.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Sferza lunare e Lancia solare ridanno il 6% del mana; senza Marea lunare, ogni terzo Dardo di rovo o Bruciatura lunare ne dà {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Ogni quarto colpo da orso o da felino ti cura del {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Un Ringiovanimento che arriva in fondo cura un altro {amountPctMaxHp%} alla fine, e Fioritura eccessiva lo pianta su tutti quelli che cura.',
  'entities.talents.dru_r20_natures_fury.description':
    'Da alaluna dai al gruppo {moonwingPartyCritPct%} di critico magico; da bestia accumuli Sangue antico più in fretta; Fioritura eccessiva accumula Rigoglio.',
  'entities.talents.dru_r20_wild_apex.description':
    'Assumere la forma di orso, felino o alaluna ti fa infliggere {value%} di danni in più per {duration} s.',
  'entities.talents.dru_r20_quickening.description':
    'Ogni terzo Dardo di rovo, Lancia astrale, Cura verde o Fiore selvatico rende istantaneo il successivo.',
};
