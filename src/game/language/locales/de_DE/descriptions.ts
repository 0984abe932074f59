import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'entities.abilities.heroic_strike.description':
    'Legt dein ganzes Gewicht in den nächsten Schlag: {weaponDamage} plus $d und mehr Bedrohung.',
  'entities.abilities.battle_shout.description':
    'Ein Gebrüll, das deiner Gruppe 30 Min. lang {value} % mehr Angriffskraft gibt.',
  'entities.abilities.battle_stance.description': 'Ein sicherer Stand, in dem du 10 % mehr Wut aufbaust.',
  'entities.abilities.overpower.description': 'Ein Schlag, dem niemand ausweicht: {weaponDamage} plus $d.',
  'entities.abilities.overpower.specNote_arms':
    'Dein nächster Verstümmelungshieb binnen {duration} Sek. trifft {value%} härter. Zweimal stapelbar.',
  'entities.abilities.charge.description':
    'Stürmt auf einen Gegner zu, betäubt ihn {duration} Sek. lang und bringt dir 9 Wut.',
  'entities.abilities.hamstring.description':
    'Ein tiefer Schnitt für {weaponDamage} plus $d, der das Ziel {duration} Sek. lang um {mult~} verlangsamt.',
  'entities.abilities.taunt.description': 'Zwingt das Ziel, dich anzugreifen.',
  'entities.abilities.slam.description': 'Ein wuchtiger Schlag für {weaponDamage} plus $d.',
  'entities.abilities.measured_fury.description': 'Deine Fähigkeiten kosten 10 % weniger Wut.',
  'entities.abilities.seasoned_soldier.description':
    'Deine automatischen Angriffe mit Zweihandwaffen treffen 15 % härter, die Angriffskraft nicht mitgerechnet.',
  'entities.abilities.sudden_death.description':
    'Deine Hiebe haben eine Chance von 10 %, dass Frühes Grab 10 Sek. lang nichts kostet und jedes Ziel trifft, wie gesund es auch ist.',
  'entities.abilities.mortal_strike.description':
    'Ein grausamer Hieb für {weaponDamage} plus $d. Das Ziel erhält {duration} Sek. lang {value%} weniger Heilung.',
  'entities.abilities.enrage_passive.description':
    'Solange du rasend bist, verursachst du 7 % mehr Schaden und greifst 25 % schneller an.',
  'entities.abilities.diabolical_twinstrike.description':
    'Zwillingshieb behält mit einer Chance von 20 % seine Aufladung.',
  'entities.abilities.cleaving_blows.description': 'Rote Ernte gibt eine Aufladung von Zwillingshieb zurück.',
  'entities.abilities.berserker_stance.description':
    'Ein waghalsiger Stand: Du triffst 3 % häufiger kritisch, und kritische Treffer sind 3 % härter.',
  'entities.abilities.bloodthirst.description':
    'Ein gieriger Hieb für {weaponDamage} plus $d. Heilt dich um {pct%} deiner Gesundheit, gibt {amount} Wut und macht dich mit einer Chance von {chance%} rasend.',
  'entities.abilities.thunder_clap.description':
    'Lässt den Boden beben: $d Schaden an Gegnern im Umkreis von {radius} m, deren Schläge {duration} Sek. lang {mult~} länger dauern.',
  'entities.abilities.sunder_armor.description':
    'Nimmt dem Ziel 30 Sek. lang $d % seiner Rüstung und erzeugt viel Bedrohung. Bis zu {maxStacks}-mal stapelbar.',
  'entities.abilities.shield_slam.description':
    'Rammt dem Ziel deinen Schild für $d Schaden entgegen und gibt {amount} Wut.',
  'entities.abilities.defensive_stance.description':
    'Ein Stand voller Deckung: Du erzeugst 30 % mehr Bedrohung, verursachst und erleidest aber {value~} weniger Schaden.',
  'entities.abilities.bloodrage.description': 'Opfert {pct%} deiner Gesundheit für {amount} Wut.',
  'entities.abilities.stormthrow.description': 'Schleudert eine Waffe für $d Schaden.',
  'entities.abilities.raging_gale.description':
    'Schlägt zweimal zu, jeweils für {weaponDamage} plus $d, und gibt {amount} Wut.',
  'entities.abilities.revenge.description':
    'Trifft Gegner bis {radius} m vor dir für $d. Weichst du aus, parierst oder blockst du, kostet es vielleicht nichts.',
  'entities.abilities.raised_guard.description':
    'Du erleidest {duration} Sek. lang {value%} weniger körperlichen Schaden.',
  'entities.abilities.pummel.description': 'Unterbricht das Ziel und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.deep_wounds.description':
    'Kritische Treffer lassen das Ziel bluten: 20 % ihres Schadens über 6 Sek.',
  'entities.abilities.whirlwind.description': 'Trifft alle Gegner im Umkreis von {radius} m für $d.',
  'entities.abilities.red_harvest.description':
    'Drei wilde Hiebe, jeder für {weaponDamage} plus $d. Danach bist du {duration} Sek. lang rasend.',
  'entities.abilities.furious_mending.description': 'Stellt über {duration} Sek. {pct%} deiner Gesundheit wieder her.',
  'entities.abilities.last_stand.description': 'Deine Gesundheit steigt {duration} Sek. lang um {value} %.',
  'entities.abilities.berserker_rage.description':
    'Schüttelt Furcht und Betäubung ab und macht dich {duration} Sek. lang rasend.',
  'entities.abilities.execute.description': 'Gibt einem verwundeten Gegner den Rest: $d Schaden.',
  'entities.abilities.execute.specNote_fury': 'Gibt dir {amount} Wut.',
  'entities.abilities.breachmaker.description':
    'Durchbricht die Deckung des Ziels für {weaponDamage} plus $d. Es erleidet {duration} Sek. lang {value%} mehr Schaden von dir.',
  'entities.abilities.demoralizing_shout.description':
    'Gegner im Umkreis von {radius} m verursachen {duration} Sek. lang {pct%} weniger Schaden.',
  'entities.abilities.defiant_bellow.description': 'Alle Gegner im Umkreis von {radius} m greifen dich an.',
  'entities.abilities.heroic_leap.description': 'Springt an eine Stelle und trifft dort alle Gegner für $d.',
  'entities.abilities.razor_howl.description':
    'Ein Heulen, das Gegner im Umkreis von {radius} m für $d schneidet und verlangsamt.',
  'entities.abilities.cleave.description': 'Trifft Gegner bis {radius} m vor dir für $d.',
  'entities.abilities.iron_resolve.description':
    'Verbraucht 20 bis 40 Wut für einen Schild, der {duration} Sek. lang je Punkt {mult} Schaden absorbiert.',
  'entities.abilities.faultline.description': 'Spaltet den Boden vor dir: $d Schaden und {stunSec} Sek. Betäubung.',
  'entities.abilities.intimidating_shout.description': 'Gegner im Umkreis von {radius} m fliehen {duration} Sek. lang.',
  'entities.abilities.emboldening_roar.description':
    'Deine nächsten {charges} Angriffe binnen {duration} Sek. treffen kritisch, ebenso der nächste jedes Verbündeten im Umkreis von {radius} m.',
  'entities.abilities.shield_wall.description': 'Du erleidest {duration} Sek. lang {value%} weniger Schaden.',
  'entities.abilities.reckless_vow.description':
    'Du verursachst {duration} Sek. lang {value%} mehr Schaden, erleidest aber auch {value:2%} mehr.',
  'entities.abilities.red_banner.description':
    'Pflanzt ein Banner auf: Verbündete im Umkreis von {radius} m verursachen {duration} Sek. lang {allyBuffPct%} mehr Schaden.',
  'entities.abilities.sweeping_strikes.description':
    'Deine Hiebe treffen {duration} Sek. lang einen zweiten Gegner mit.',
  'entities.abilities.rallying_cry.description': 'Die Gesundheit deiner Gruppe steigt {duration} Sek. lang um {pct%}.',
  'entities.abilities.intervene.description':
    'Eilt zu einem Verbündeten und schützt ihn {duration} Sek. lang vor $d Schaden.',
  'entities.abilities.die_by_sword.description':
    'Du erleidest {duration} Sek. lang {value%} weniger Schaden und weichst {value:2%} häufiger aus.',
  'entities.abilities.victory_rush.description':
    'Nach einem Sieg: ein Hieb für {weaponDamage} plus $d, der dich um {pct%} deiner Gesundheit heilt.',
  'entities.abilities.piercing_howl.description':
    'Verlangsamt Gegner im Umkreis von {radius} m {duration} Sek. lang um {mult~}.',
  'entities.abilities.storm_bolt.description': 'Schleudert deine Waffe: $d Schaden und {duration} Sek. Betäubung.',
  'entities.abilities.recklessness.description':
    'Du baust {duration} Sek. lang {value%} mehr Wut auf und triffst {value:2%} häufiger kritisch.',
  'entities.abilities.avatar.description':
    'Sprengt alle Fesseln außer denen eines Bosses und lässt dich {duration} Sek. lang {value%} mehr Schaden verursachen.',
  'entities.abilities.bladestorm.description':
    'Trifft {duration} Sek. lang jede Sekunde alle Gegner im Umkreis von {radius} m für $d.',
  'entities.abilities.sanguine_aura.description':
    'Du und verbündete Nahkämpfer greift {duration} Sek. lang {attackSpeedMult~} schneller an und verursacht mehr Schaden.',
  'entities.abilities.seal_of_righteousness.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.devotion_aura.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.blessing_of_might.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.crusader_strike.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.exorcism.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.rebuke.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.holy_taunt.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.holy_shock.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.flash_of_light.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.sacred_bulwark.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.holy_light.description': 'Heilt einen Verbündeten um $d.',
  'entities.abilities.divine_ascension.description':
    'Verbraucht 20 Hingabe und lässt dich bis zu 45 Sek. aufsteigen. Markierte Fähigkeiten verbrauchen je eine Aufladung des Aufstiegs und wirken dafür stärker.',
  'entities.abilities.divine_ascension.specNote_none':
    'Bis du eine Spezialisierung wählst, sammeln deine Waffenschläge Hingabe und verbrauchen die Aufladungen für zusätzlichen Heiligschaden.',
  'entities.abilities.hammer_of_justice.description': 'Betäubt das Ziel {duration} Sek. lang.',
  'entities.abilities.hammer_of_grace.description':
    'Schleudert einen Hammer aus Licht für $d Heiligschaden. Gibt dir {restoreMana} Mana und heilt dich um {selfHealDamageFrac%} des Schadens.',
  'entities.abilities.devotion_ward.description':
    'Deine Gruppe erleidet {value%} weniger Schaden, bis du stirbst oder eine andere Aura wählst.',
  'entities.abilities.solar_step.description':
    'Schüttelt Verlangsamungen ab und lässt dich {duration} Sek. lang {value~} schneller laufen.',
  'entities.abilities.dawn_devotion.description': 'Deine Gruppe erhält 30 Min. lang $b Angriffskraft.',
  'entities.abilities.sacred_form.description':
    'Du heilst {value%} mehr, triffst {value2%} häufiger kritisch und erzeugst {value3%} weniger Bedrohung. Erneut wirken beendet es.',
  'entities.abilities.vowkeeper_strike.description':
    'Ein geschworener Hieb für {weaponDamage} plus $d. Gibt 1 Hingabe.',
  'entities.abilities.righteous_fury.description': 'Du erzeugst 30 % mehr Bedrohung.',
  'entities.abilities.consecration.description':
    'Weiht den Boden im Umkreis von {radius} m für {duration} Sek. und verbrennt Gegner darauf jede Sekunde für $d Heiligschaden. Der erste Treffer gibt 1 Hingabe.',
  'entities.abilities.recall_the_fallen.description':
    'Ruft ein gefallenes Mitglied deiner Gruppe mit {hpFrac%} Gesundheit und Mana ins Leben zurück.',
  'entities.abilities.divine_protection.description':
    'Ein Schild in Höhe von {pct%} deiner Gesundheit schützt dich {duration} Sek. lang.',
  'entities.abilities.sacred_challenge.description': 'Zwingt das Ziel, dich anzugreifen.',
  'entities.abilities.retribution_aura.description':
    'Wer ein Mitglied deiner Gruppe im Nahkampf trifft, erleidet $b Heiligschaden; die Schläge der Gruppe verursachen ebenso viel zusätzlich. Hält, bis du stirbst oder eine andere Aura wählst.',
  'entities.abilities.bastion_rite.description':
    'Du erleidest {duration} Sek. lang {value%} weniger Schaden und erhältst {value%} mehr Rüstung.',
  'entities.abilities.grace_devotion.description':
    'Deine Gruppe erhält 30 Min. lang alle 5 Sek. $b Mana und zahlt {value2%} weniger für Zauber.',
  'entities.abilities.lay_on_hands.description': 'Heilt einen Verbündeten um $d % deiner maximalen Gesundheit.',
  'entities.abilities.mercy_lance.description':
    'Heilt einen Verbündeten um $d oder durchbohrt einen Gegner für {secondAmount} Heiligschaden.',
  'entities.abilities.final_edict.description': 'Ein Urteil aus Stahl: {weaponDamage} plus $d. Gibt 1 Hingabe.',
  'entities.abilities.solar_invocation.description':
    'Ruft die Sonne herab: heilt einen Verbündeten um $d oder verbrennt einen Gegner für {secondAmount} Heiligschaden.',
  'entities.abilities.faithforged_guard.description':
    'Der nächste Schlag gegen dich binnen {duration} Sek. verliert bis zu $b Schaden, und der Angreifer bekommt ihn als Heiligschaden zurück.',
  'entities.abilities.radiant_devotion.description': 'Deine Gruppe erhält 30 Min. lang $b Zaubermacht.',
  'entities.abilities.life_covenant.description':
    'Der nächste tödliche Schlag binnen {duration} Sek. lässt dem Verbündeten stattdessen {value%} Gesundheit.',
  'entities.abilities.sunward_disc.description':
    'Schleudert deinen Schild für $d Heiligschaden. Er prallt auf {jumps} weitere Gegner ab, für je {secondAmount}.',
  'entities.abilities.hushbrand.description': 'Unterbricht das Ziel und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.bastion_sweep.description':
    'Fegt mit dem Schild durch Gegner bis {radius} m vor dir für $d Heiligschaden.',
  'entities.abilities.guardian_covenant.description':
    'Du und ein Verbündeter erleidet {duration} Sek. lang {value%} weniger Schaden.',
  'entities.abilities.dawnfall.description':
    'Licht stürzt auf Gegner im Umkreis von {radius} m für $d. Gibt 1 Hingabe.',
  'entities.abilities.dawns_embrace.description': 'Ein großes Gebet, das einen Verbündeten um $d heilt.',
  'entities.abilities.holy_shield.description':
    'Du blockst {duration} Sek. lang {value%} häufiger, hinter einem Schild von $d % deiner Gesundheit. Gegner in der Nähe wenden sich dir zu.',
  'entities.abilities.valkyrs_calling.description':
    'Fliegt unverwundbar auf einen Gegner zu und landet mit $d Heiligschaden an allen im Umkreis von {radius} m.',
  'entities.abilities.avenging_wrath.description':
    'Gibt {amount} Hingabe. Schaden und Heilung steigen {duration} Sek. lang um {value%}.',
  'entities.abilities.radiant_chorus.description': 'Heilt deine Gruppe im Umkreis von {radius} m um $d.',
  'entities.abilities.oath_chain.description':
    'Zerrt einen Gegner zu dir und verlangsamt ihn {slowDuration} Sek. lang um {slowMult~}.',
  'entities.abilities.hammer_of_wrath.description':
    'Schleudert einen Hammer auf einen verwundeten Gegner für $d Heiligschaden. Während Göttlicher Aufstieg oder Rächender Zorn wirkt, geht es bei jedem.',
  'entities.abilities.beacon_of_light.description':
    'Markiert einen Verbündeten. Ein Teil deiner Heilung an anderen erreicht auch ihn.',
  'entities.abilities.sun_gods_verdict.description':
    'Markiert einen Gegner {duration} Sek. lang. Das dritte Letzte Edikt oder der dritte Morgensturz vollstreckt das Urteil: Letztes Edikt mit {singleTargetMin} bis {singleTargetMax} Schaden, Morgensturz mit {areaMin} bis {areaMax} im Umkreis von {areaRadius} m und {stunDuration} Sek. Betäubung.',
  'entities.abilities.aegis_first_dawn.description':
    'Hält {duration} Sek. lang eine Kuppel von {radius} m. Verbündete darin erleiden {damageReduction%} weniger Schaden und werden jede Sekunde um {tickMin} bis {tickMax} geheilt. Bis zum Ende gehalten, heilt sie um weitere $d und macht {speedDuration} Sek. lang {speedMult~} schneller.',
  'entities.abilities.veilbound_march.description':
    'Du bist {duration} Sek. lang körperlos: {speedMult~} schneller, mit {armorPct} % mehr Rüstung, und nichts hält dich auf. Gegner, durch die du gehst, werden markiert, brennen und erleiden am Ende des Marsches eine Explosion.',
  'entities.abilities.aura_mastery.description': 'Deine Auren der Hingabe wirken {duration} Sek. lang doppelt.',
  'entities.abilities.mend_pet.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.wyvern_sting.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.raptor_strike.description':
    'Ein schneller Schnitt für {weaponDamage} plus $d, der bei einem Treffer 15 Fokus gibt.',
  'entities.abilities.raptor_strike.specNote_survival': 'Baut außerdem Jagdschwung auf.',
  'entities.abilities.trueshot_aura.description': 'Deine Gruppe erhält 30 Min. lang $b Angriffskraft.',
  'entities.abilities.aspect_of_the_hawk.description':
    'Gibt dir den scharfen Blick der Weihe: $b mehr Angriffskraft. Immer nur eine Maske auf einmal.',
  'entities.abilities.serpent_sting.description':
    'Ein Stachel, dessen Gift über {duration} Sek. $o Schaden verursacht.',
  'entities.abilities.trailbreak.description': 'Springt {distance} m zurück.',
  'entities.abilities.arcane_shot.description': 'Ein Schuss, der $d Arkanschaden verursacht.',
  'entities.abilities.aspect_of_the_monkey.description':
    'Gibt dir die Flinkheit des Marders: Du weichst {value%} häufiger aus. Immer nur eine Maske auf einmal.',
  'entities.abilities.aspect_of_the_cheetah.description':
    'Gibt dir den Schritt des Renners: Du läufst {value~} schneller. Immer nur eine Maske auf einmal.',
  'entities.abilities.pack_command.description':
    'Dein Tier fällt das Ziel für $d Schaden an. Ein Treffer gibt {focus} Fokus und baut Rudelwildheit auf; jeder Stapel lässt dein Tier 10 % härter zuschlagen, bei 3 wird hieraus Bestie entfesseln.',
  'entities.abilities.measured_shot.description': 'Ein ruhiger Schuss für $d, der {amount} Fokus gibt.',
  'entities.abilities.hunting_momentum.description':
    'Ausweidehieb baut 8 Sek. lang Schwung auf, bis zu 3. Bei 3 trifft dein nächster Waffenhieb härter.',
  'entities.abilities.fieldcraft_reentry.description':
    'Nach Pfadbruch verbraucht dein nächster Hieb binnen 12 Sek. Schwung für mehr Schaden.',
  'entities.abilities.bloodhook.description':
    'Hakt einen Gegner fest und stürmt heran. Er blutet über {bleedDuration} Sek. für $d.',
  'entities.abilities.wildheart.description': 'Stellt über {duration} Sek. {pct%} deiner Gesundheit wieder her.',
  'entities.abilities.concussive_shot.description': 'Verlangsamt das Ziel {duration} Sek. lang um {mult~}.',
  'entities.abilities.shellskin.description':
    'Du erleidest {duration} Sek. lang {value%} weniger Schaden, kannst aber nicht angreifen.',
  'entities.abilities.counter_shot.description': 'Unterbricht das Ziel und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.tame_beast.description':
    'Gewinnt das Vertrauen eines Wildtiers, das höchstens deine Stufe hat und nicht Elite ist. Immer nur ein Begleiter auf einmal.',
  'entities.abilities.dismiss_pet.description': 'Schickt deinen Begleiter zurück in die Wildnis.',
  'entities.abilities.revive_pet.description':
    'Heilt deinen Begleiter über {duration} Sek. um $o oder holt ihn mit 35 % seiner Gesundheit zurück.',
  'entities.abilities.wing_clip.description':
    'Ein Schnitt für {weaponDamage} plus $d, der das Ziel {duration} Sek. lang um {mult~} verlangsamt.',
  'entities.abilities.bestial_wrath.description':
    'Dein Tier verursacht {duration} Sek. lang {value%} mehr Schaden, du selbst {value:2%}. Bestie entfesseln trifft in dieser Zeit 50 % härter.',
  'entities.abilities.cold_focus.description':
    'Gibt {amount} Fokus. Deine nächsten 3 Schüsse kosten die Hälfte und treffen 20 % härter.',
  'entities.abilities.mongoose_bite.description': 'Reißt die Wunde auf: {weaponDamage} plus $d.',
  'entities.abilities.volley.description':
    'Lässt {duration} Sek. lang Pfeile auf eine Stelle regnen: zweimal pro Sekunde $d Schaden an Gegnern im Umkreis von {radius} m.',
  'entities.abilities.frostjaw_trap.description':
    'Legt eine Falle unter dein Ziel oder vor deine Füße. Sie wurzelt den ersten Gegner {rootDuration} Sek. lang fest und verlangsamt alle im Umkreis von {radius} m {slowDuration} Sek. lang um {slowMult~}.',
  'entities.abilities.aimed_shot.description': 'Ein langer, tödlicher Zug für $d Schaden.',
  'entities.abilities.shrapnel_charge.description':
    'Zerbirst am Ziel für $d Schaden. Gegner im Umkreis von {radius} m erleiden {splashMin} bis {splashMax} und bluten über {spreadDuration} Sek. für {spreadTotal}.',
  'entities.abilities.rapid_fire.description':
    'Lässt in {duration} Sek. {ticks} Pfeile los, jeden für $d Schaden. Du kannst dich dabei bewegen.',
  'entities.abilities.stampede.description':
    '{beasts} wilde Tiere jagen {duration} Sek. lang mit und schlagen alle {attackInterval} Sek. für je $d zu. Sind sie fort, kann jeder Rudelbefehl sie früher zurückrufen.',
  'entities.abilities.bloodtrail_assault.description':
    'Deine Haken greifen {duration} Sek. lang um sich, und dein Tier beißt jedes Mal mit.',
  'entities.abilities.unleash_beast.description':
    'Verbraucht Rudelwildheit: Dein Tier trifft für $d, Gegner im Umkreis von {radius} m für {secondAmount} (alle außer dem Ziel {secondaryClapMult~} mehr) und gerät {frenzyDuration} Sek. lang in Raserei: Es schlägt 25 % härter und 35 % schneller zu, und Grimmiger Schuss trifft auch 2 Gegner neben dem Ziel.',
  'entities.abilities.startle_shot.description': 'Lässt das Ziel {duration} Sek. lang erstarren. Schaden beendet es.',
  'entities.abilities.deterrence.description': 'Du weichst {duration} Sek. lang {value%} häufiger aus.',
  'entities.abilities.multi_shot.description':
    'Ein Fächer aus Pfeilen trifft Gegner im Umkreis von {radius} m um eine Stelle für $d Schaden.',
  'entities.abilities.frost_trap.description':
    'Legt dir eine Falle vor die Füße, die den ersten Gegner darin {duration} Sek. lang einfriert.',
  'entities.abilities.aspect_of_the_wild.description':
    'Verbündete im Umkreis von {radius} m erhalten 5 Min. lang {amount} Angriffskraft und greifen {mult~} schneller an.',
  'entities.abilities.pack_rally.description':
    'Legt die Maske des Renners an und treibt Verbündete im Umkreis von {radius} m an: Sie laufen {duration:2} Sek. lang {value~} schneller und greifen und zaubern 10 % schneller.',
  'entities.abilities.sinister_strike.description':
    'Ein schneller Schnitt für {weaponDamage} plus $d. Gibt 1 Combopunkt.',
  'entities.abilities.sinister_strike.specNote_combat': 'Während Rotglut wird daraus Schwinger.',
  'entities.abilities.sinister_strike.specNote_assassination': 'Gibt einen Stapel Giftritual.',
  'entities.abilities.eviscerate.description': 'Ein Todesstoß für $d.',
  'entities.abilities.eviscerate.specNote_combat':
    'Ab 4 Combopunkten beginnt für 8 Sek. Rotglut; so lange wird daraus „Licht aus“.',
  'entities.abilities.eviscerate.specNote_assassination': 'Ab 6 Stapeln Giftritual wird daraus Giftriss.',
  'entities.abilities.garrote.description':
    'Zieht einen Draht um die Kehle: $d Schaden und weitere $o über {duration} Sek. Gibt 1 Combopunkt.',
  'entities.abilities.garrote.specNote_subtlety': 'Aus der Verstohlenheit baut es Zwielicht auf.',
  'entities.abilities.stealth.description':
    'Lässt dich mit den Schatten verschmelzen, {value~} langsamer. Wer angreift oder Schaden erleidet, fliegt auf. Erneut wirken beendet es.',
  'entities.abilities.stealth.specNote_subtlety':
    'Angriffe aus der Verstohlenheit bauen Zwielicht auf; bei 3 ist der nächste kostenlos und braucht keine Verstohlenheit.',
  'entities.abilities.backstab.description': 'Sticht von hinten zu für {weaponDamage} plus $d. Gibt 1 Combopunkt.',
  'entities.abilities.backstab.specNote_assassination': 'Gibt einen Stapel Giftritual.',
  'entities.abilities.ambush.description':
    'Fällt das Ziel von hinten an für {weaponDamage} plus $d. Gibt 1 Combopunkt.',
  'entities.abilities.ambush.specNote_subtlety':
    'Aus der Verstohlenheit baut es Zwielicht auf. Bei 3 Zwielicht wirkt es von jeder Seite.',
  'entities.abilities.gouge.description':
    'Ein Stich für $d Schaden, der das Ziel {duration} Sek. lang vor Schmerz blendet und 1 Combopunkt gibt. Schaden beendet es.',
  'entities.abilities.kick.description': 'Unterbricht das Ziel und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.evasion.description': 'Du weichst {duration} Sek. lang {value%} häufiger aus.',
  'entities.abilities.kidney_shot.description':
    'Ein Todesstoß, der {base} Sek. lang betäubt, je Combopunkt {perCombo} Sek. länger.',
  'entities.abilities.cheap_shot.description':
    'Aus der Verstohlenheit: betäubt {duration} Sek. lang und gibt 2 Combopunkte.',
  'entities.abilities.cheap_shot.specNote_subtlety': 'Aus der Verstohlenheit baut es Zwielicht auf.',
  'entities.abilities.slice_and_dice.description':
    'Ein Todesstoß: Du greifst {basedur} Sek. lang {mult~} schneller an, je Combopunkt {perCombo} Sek. länger.',
  'entities.abilities.sprint.description': 'Du läufst {duration} Sek. lang {value~} schneller.',
  'entities.abilities.sap.description':
    'Schickt einen arglosen Gegner {duration} Sek. lang schlafen. Schaden weckt ihn.',
  'entities.abilities.crippling_poison.description':
    'Bestreicht deine Waffen 30 Min. lang: Treffer können 8 Sek. lang um 40 % verlangsamen.',
  'entities.abilities.venom_dart.description': 'Ein vergifteter Pfeil für $d und 1 Combopunkt.',
  'entities.abilities.venom_dart.specNote_assassination': 'Gibt einen Stapel Giftritual.',
  'entities.abilities.expose_armor.description':
    'Ein Todesstoß, der dem Ziel 30 Sek. lang je Combopunkt 2 % Rüstung nimmt, bis zu $d %.',
  'entities.abilities.rupture.description':
    'Ein Todesstoß, der {baseDuration} Sek. lang bluten lässt, je Combopunkt {perComboDuration} Sek. länger: $o Schaden bei fünf.',
  'entities.abilities.instant_poison.description':
    'Bestreicht deine Waffen 30 Min. lang: Jeder Treffer verursacht $d Schaden zusätzlich.',
  'entities.abilities.deadly_poison.description':
    'Bestreicht deine Waffen 30 Min. lang mit üblerem Gebräu: Jeder Treffer verursacht $d Schaden zusätzlich.',
  'entities.abilities.vanish.description':
    'Lässt dich bis zu {duration} Sek. in Verstohlenheit verschwinden, sogar mitten im Kampf.',
  'entities.abilities.adrenaline_rush.description':
    'Deine Energie kehrt {duration} Sek. lang doppelt so schnell zurück.',
  'entities.abilities.blind.description': 'Blendet das Ziel {duration} Sek. lang. Schaden beendet es.',
  'entities.abilities.cold_blood.description': 'Dein nächster Angriff binnen {duration} Sek. trifft kritisch.',
  'entities.abilities.blade_flurry.description':
    'Du greifst {duration} Sek. lang {value~} schneller an und triffst einen zweiten Gegner mit.',
  'entities.abilities.hemorrhage.description':
    'Ein Schnitt für {weaponDamage} plus $d und 1 Combopunkt. Das Ziel blutet {duration} Sek. lang {value%} stärker.',
  'entities.abilities.smoke_screen.description':
    'Du weichst {duration} Sek. lang {value%} häufiger aus; Gegner in der Nähe sind um {mult~} verlangsamt.',
  'entities.abilities.flurry_of_knives.description': 'Messer treffen Gegner im Umkreis von {radius} m für $d.',
  'entities.abilities.veilstrike.description':
    'Ein Hieb für {weaponDamage} plus $d und 1 Combopunkt. Du verursachst {duration} Sek. lang {value%} mehr Schaden.',
  'entities.abilities.ghostly_strike.description':
    'Ein Hieb für {weaponDamage} plus $d und 1 Combopunkt. Du weichst {duration} Sek. lang {value%} häufiger aus.',
  'entities.abilities.cloak_of_shadows.description':
    'Streift schädliche Magie ab und lässt dich {duration} Sek. lang {value%} weniger Schaden erleiden.',
  'entities.abilities.shadowstep.description': 'Tritt durch die Schatten in den Rücken eines Gegners.',
  'entities.abilities.body_blow.description':
    'Ein schwerer Haken für {weaponDamage} plus $d. Gibt 2 Combopunkte und baut Rotglut auf.',
  'entities.abilities.knockout_blow.description':
    'Beendet Rotglut mit einem Todesstoß für $d, 25 % härter für jede aufgebaute Rotglut, und gibt {amount} Energie.',
  'entities.abilities.thieves_chorus.description':
    'Deine Gruppe im Umkreis von {radius} m greift und zaubert {duration} Sek. lang {mult~} schneller. Danach ist sie eine Weile zu erschöpft für einen weiteren solchen Schub.',
  'entities.abilities.preparation.description':
    'Macht Flinke Fersen, Geisterfuß und Rauchschritt sofort wieder bereit.',
  'entities.abilities.venomrend.description':
    'Verbraucht Giftritual für einen Todesstoß für $d. Deine Blutungen auf dem Ziel brechen sofort auf, eine frische Wunde verursacht $o über {duration} Sek., und du erhältst {amount} Energie.',
  'entities.abilities.smite.description': 'Ein sengender Vers, der $d Heiligschaden verursacht.',
  'entities.abilities.lesser_heal.description': 'Heilt einen Verbündeten um $d.',
  'entities.abilities.power_word_fortitude.description': 'Deine Gruppe erhält 30 Min. lang {value} % Ausdauer.',
  'entities.abilities.holy_nova.description':
    'Heilt deine Gruppe im Umkreis von {radius} m um $d und verbrennt Gegner dort für {secondAmount} Heiligschaden.',
  'entities.abilities.shadow_word_pain.description':
    'Ein Klagelied, das das Ziel über {duration} Sek. für $o Schattenschaden verfaulen lässt.',
  'entities.abilities.veilstep.description': 'Tritt durch den Schleier, {distance} m nach vorn.',
  'entities.abilities.mind_blast.description': 'Bricht den Geist für $d Schattenschaden.',
  'entities.abilities.power_word_shield.description': 'Schützt einen Verbündeten {duration} Sek. lang vor $d Schaden.',
  'entities.abilities.renew.description': 'Heilt einen Verbündeten über {duration} Sek. um $o.',
  'entities.abilities.psychic_scream.description':
    'Gegner im Umkreis von {radius} m fliehen {duration} Sek. lang. Schaden kann es beenden.',
  'entities.abilities.scouring_mercy.description':
    'Läutert einen Gegner für $d Heiligschaden oder heilt einen Verbündeten um {secondAmount}. Durch Doktrin verbundene Verbündete werden um 30 % des Schadens geheilt.',
  'entities.abilities.prayer_of_healing.description': 'Heilt deine Gruppe im Umkreis von {radius} m um $d.',
  'entities.abilities.seraphic_vigil.description':
    'Wacht {duration} Sek. lang über einen Verbündeten. Bringt ihn ein Schlag unter 35 % Gesundheit, wird er um $b geheilt.',
  'entities.abilities.summon_tithefiend.description':
    'Verbraucht allen Düsterzehnt und ruft für 6 bis 15 Sek. einen Zehntteufel. Er schlägt alle 2 Sek. für 20 bis 24 Schattenschaden und 15 % deiner Zaubermacht zu, mit jedem weiteren Stapel härter.',
  'entities.abilities.shadowform.description':
    'Du verursachst {value%} mehr Schattenschaden und erleidest {value2%} weniger Schaden. Wer heilt, beendet es.',
  'entities.abilities.power_infusion.description': 'Ein Verbündeter zaubert {duration} Sek. lang {value~} schneller.',
  'entities.abilities.heal.description': 'Heilt einen Verbündeten um $d.',
  'entities.abilities.mind_flay.description':
    'Zermürbt {duration} Sek. lang den Geist des Ziels für $d Schattenschaden pro Sekunde.',
  'entities.abilities.martyrs_aegis.description':
    'Ein Verbündeter erleidet {duration} Sek. lang {value%} weniger Schaden.',
  'entities.abilities.choir_of_deliverance.description':
    'Singt {duration} Sek. lang und heilt deine Gruppe im Umkreis von {radius} m alle 2 Sek. um $d.',
  'entities.abilities.flash_heal.description': 'Heilt einen Verbündeten rasch um $d.',
  'entities.abilities.silence.description': 'Lässt das Ziel {duration} Sek. lang verstummen.',
  'entities.abilities.mind_sear.description':
    'Versengt {duration} Sek. lang den Geist aller Gegner im Umkreis von {radius} m um eine Stelle für $d Schattenschaden pro Sekunde.',
  'entities.abilities.inner_focus.description':
    'Dein nächster Zauber binnen {duration} Sek. kostet nichts und ist nicht unterbrechbar.',
  'entities.abilities.desperate_prayer.description': 'Heilt dich sofort um {pct%} deiner Gesundheit.',
  'entities.abilities.frostbrand_weapon.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.lightning_bolt.description': 'Schleudert einen Lichtbogen für $d Naturschaden.',
  'entities.abilities.lightning_bolt.specNote_elemental': 'Ein Treffer speichert 1 Donner.',
  'entities.abilities.healing_wave.description': 'Heilt einen Verbündeten um $d.',
  'entities.abilities.rockbiter_weapon.description':
    'Bindet 30 Min. lang Stein an deine Waffe: Jeder Treffer verursacht $d Schaden zusätzlich.',
  'entities.abilities.lightning_shield.description':
    '{charges} Funken umkreisen dich 10 Min. lang. Jeder trifft einen Angreifer für $b Naturschaden.',
  'entities.abilities.earth_shock.description': 'Erschüttert das Ziel für $d und unterbricht es für {lockout} Sek.',
  'entities.abilities.thunder_reservoir.description':
    'Lichtbogen und Himmelsgeäst speichern Donner, bis zu 5. Erdstoß und Bebenerwachen entladen ihn. Lichtbogen macht mit einer Chance von 25 % Himmelsgeäst 10 Sek. lang bereit: Es wirkt sofort, kostet die Hälfte und speichert 3 Donner.',
  'entities.abilities.flametongue_weapon.description':
    'Deine Waffe brennt 30 Min. lang: $d Feuerschaden je Treffer und $b Zaubermacht.',
  'entities.abilities.elemental_mastery.description':
    'Dein nächster Lichtbogen oder dein nächstes Himmelsgeäst binnen 12 Sek. wirkt sofort, und die nächste Donnerentladung ist stärker.',
  'entities.abilities.galeheart_weapon.description':
    'Bindet 30 Min. lang den Sturm an deine Waffe: Deine Treffer halten den Takt des Kriegsgeists, und der Wind wirft sie als Echo zurück.',
  'entities.abilities.warspirit_cadence.description':
    'Jeder dritte Waffentreffer gewährt Sturmzauber: Der nächste Blitz oder die nächste Heilung wirkt sofort und kostet die Hälfte.',
  'entities.abilities.stormstrike.description': 'Ein donnernder Hieb für {weaponDamage} plus $d.',
  'entities.abilities.lifespring_weapon.description':
    'Bindet 30 Min. lang eine Quelle an deine Waffe: Ein Teil deiner Heilung sammelt sich beim Verbündeten als Heilender Strom.',
  'entities.abilities.tidecall.description': 'Eine Welle heilt einen Verbündeten sofort um $d.',
  'entities.abilities.flame_shock.description': 'Verbrennt das Ziel für $d und weitere $o über {duration} Sek.',
  'entities.abilities.ghost_wolf.description':
    'Du läufst als geisterhafter Wolf {value~} schneller. Ein Angriff beendet es.',
  'entities.abilities.frost_shock.description':
    'Lässt das Ziel für $d frösteln und verlangsamt es {duration} Sek. lang um {mult~}.',
  'entities.abilities.chain_heal.description':
    'Heilt einen Verbündeten um $d und springt auf {jumps} weitere über; jeder Sprung heilt nur noch {falloff%} des vorigen.',
  'entities.abilities.unleash_weapon.description':
    'Lässt deinen Waffengeist los. Flammenbrand brennt und speichert 2 Donner, Sturmherz schlägt zu und macht dich schneller, Steinbund schlägt zu, verspottet und schützt dich, Lebensquell entlädt den Heilenden Strom eines Verbündeten.',
  'entities.abilities.chain_lightning.description':
    'Blitze treffen das Ziel und {jumps} weitere Gegner für je $d Naturschaden.',
  'entities.abilities.stormsurge.description':
    'Verbrauchst du Sturmzauber, ist Ahnenhieb mit einer Chance von 25 % sofort wieder bereit.',
  'entities.abilities.earthquake.description':
    'Im Umkreis von {radius} m um eine Stelle bebt {duration} Sek. lang der Boden und verursacht alle {interval} Sek. $d Naturschaden. Bei 5 Donner verbraucht es sie und trifft doppelt so hart.',
  'entities.abilities.bloodlust.description':
    'Deine Gruppe im Umkreis von {radius} m greift und zaubert {duration} Sek. lang {mult~} schneller. Erst nach 10 Min. lässt sie sich wieder so mitreißen.',
  'entities.abilities.elemental_trance.description':
    'Du erleidest {duration} Sek. lang {value%} weniger Schaden, und 20 % deines verursachten Schadens kehren als Mana zurück.',
  'entities.abilities.ancestor_return.description':
    'Ruft alle gefallenen Mitglieder deiner Gruppe im Umkreis von 40 m mit {hpFrac%} Gesundheit und Mana ins Leben zurück.',
  'entities.abilities.stoneward.description':
    'Schützt einen Verbündeten 60 Sek. lang. Die nächsten 6 Schläge heilen ihn um je 5 % seiner Gesundheit, höchstens alle 3 Sek.',
  'entities.abilities.earthbind.description':
    'Wurzelt Gegner im Umkreis von {radius} m um eine Stelle {duration} Sek. lang fest und verlangsamt sie dann 6 Sek. lang um 40 %.',
  'entities.abilities.healing_stream.description': 'Eine Quelle heilt einen Verbündeten über {duration} Sek. um $o.',
  'entities.abilities.primal_exaltation.description':
    'Deine Geister antworten 12 Sek. lang viel bereitwilliger: Donner, Takt und Heilender Strom bauen sich schneller auf.',
  'entities.abilities.fireball.description':
    'Schleudert glühende Asche für $d Feuerschaden und weitere $o über {duration} Sek.',
  'entities.abilities.frost_armor.description': 'Hüllt dich 30 Min. lang in Raureif: $b Rüstung.',
  'entities.abilities.arcane_intellect.description': 'Deine Gruppe erhält 30 Min. lang {value} % Intelligenz.',
  'entities.abilities.frostbolt.description':
    'Eine Lanze aus Reif verursacht $d Frostschaden und verlangsamt das Ziel {duration} Sek. lang um {mult~}.',
  'entities.abilities.conjure_water.description':
    'Bindet 2 Flaschen Wasser aus dem Nichts. Höhere Ränge geben besseres Wasser.',
  'entities.abilities.conjure_food.description':
    'Bindet 2 Laibe Brot aus dem Nichts. Höhere Ränge geben besseres Brot.',
  'entities.abilities.frost_nova.description':
    'Eis bricht aus dir hervor: Gegner im Umkreis von {radius} m erleiden $d Frostschaden und sind {duration} Sek. lang festgewurzelt. Schaden kann sie befreien.',
  'entities.abilities.arcane_missiles.description':
    'Feuert {duration} Sek. lang jede Sekunde einen Pfeil für $d Arkanschaden. Verbraucht deine Arkanen Ladungen, um härter zu treffen.',
  'entities.abilities.temporal_barrier.description': 'Schützt einen Verbündeten {duration} Sek. lang vor $d Schaden.',
  'entities.abilities.arcane_surge.description':
    'Verursacht $d Arkanschaden und hinterlässt eine Arkane Ladung, bis zu 4. Jede macht die nächste Ätherwoge stärker, schneller und viel teurer.',
  'entities.abilities.temporal_mend.description': 'Dreht Wunden zurück: heilt einen Verbündeten um $d.',
  'entities.abilities.fire_blast.description':
    'Glut fällt sofort auf das Ziel für $d Feuerschaden. Auch während eines Zaubers nutzbar.',
  'entities.abilities.pyroblast.description':
    'Eine gewaltige Lanze aus Flammen verursacht $d Feuerschaden und weitere $o über {duration} Sek.',
  'entities.abilities.hot_streak.description':
    'Nach zwei kritischen Feuertreffern in Folge wirkt deine nächste Flammenlanze oder dein nächster Flammenschlag sofort und kostenlos.',
  'entities.abilities.blazing_barrier.description':
    'Absorbiert {duration} Sek. lang $d Schaden und verbrennt Angreifer für $b.',
  'entities.abilities.ice_lance.description': 'Ein Eissplitter für $d. Dreifacher Schaden an eingefrorenen Zielen.',
  'entities.abilities.fingers_of_frost.description':
    'Nach Reiflanze trifft deine nächste Eislanze mit einer Chance von 15 %, als wäre das Ziel eingefroren. Hält 2.',
  'entities.abilities.brain_freeze.description':
    'Nach Reiflanze wirkt deine nächste Winterpeitsche mit einer Chance von 20 % sofort und kostenlos.',
  'entities.abilities.ice_barrier.description': 'Ein Schleier aus Frost absorbiert {duration} Sek. lang $d Schaden.',
  'entities.abilities.blink.description': 'Trägt dich {distance} m nach vorn und löst Wurzeln.',
  'entities.abilities.polymorph.description':
    'Verwandelt ein Wildtier oder einen Humanoiden {duration} Sek. lang in ein Schaf. Es heilt schnell, und Schaden bricht den Zauber.',
  'entities.abilities.arcane_explosion.description': 'Eine Explosion trifft Gegner im Umkreis von {radius} m für $d.',
  'entities.abilities.temporal_echo.description':
    'Heilt einen Verbündeten um $d. Ein Teil deines Arkanschadens heilt ihn noch {duration} Sek. lang.',
  'entities.abilities.collective_reversal.description':
    'Dreht den Tod aller gefallenen Mitglieder deiner Gruppe im Umkreis von 40 m zurück. Sie stehen mit {hpFrac%} Gesundheit und Mana auf.',
  'entities.abilities.flurry.description':
    'Drei Peitschenhiebe aus Eis, jeder für $d Frostschaden. Für die nächsten 2 Zauber gilt das Ziel als eingefroren.',
  'entities.abilities.counterspell.description': 'Unterbricht das Ziel und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.presence_of_mind.description': 'Dein nächster Zauber binnen {duration} Sek. wirkt sofort.',
  'entities.abilities.summon_water_elemental.description': 'Ein Wasserelementar kämpft an deiner Seite.',
  'entities.abilities.perfect_moment.description':
    'Gibt sofort 4 Arkane Ladungen. Ätherpfeile verbraucht sie 10 Sek. lang nicht.',
  'entities.abilities.scorch.description':
    'Verbrüht das Ziel für $d Feuerschaden und lässt dich {duration} Sek. lang {value~} schneller laufen. Auch in Bewegung wirkbar.',
  'entities.abilities.combustion.description':
    'Deine Feuerzauber treffen {duration} Sek. lang {value%} häufiger kritisch.',
  'entities.abilities.ignition.description':
    'Deine kritischen Feuertreffer brennen über 6 Sek. für 30 % ihres Schadens nach.',
  'entities.abilities.cauterize.description':
    'Ein Schlag, der dich töten würde, lässt dir stattdessen 30 % Gesundheit und verbrennt dich 6 Sek. lang. Nach 5 Min. kann es dich erneut retten.',
  'entities.abilities.blizzard.description':
    'Im Umkreis von {radius} m um eine Stelle fällt {duration} Sek. lang Eis, verursacht jede Sekunde $d Frostschaden und verlangsamt um {slowMult~}. Jeder Treffer bringt Frostkugel früher zurück.',
  'entities.abilities.shatter.description': 'Deine Zauber treffen eingefrorene Ziele 30 % häufiger kritisch.',
  'entities.abilities.fireball_form.description':
    'Macht dich zu schwebender Glut: {value~} schneller, aber ohne Angriff und Zauber. Erneut wirken verwandelt dich zurück.',
  'entities.abilities.evocation.description':
    'Kanalisiert {duration} Sek. lang und gibt dir jede Sekunde {amount} Mana.',
  'entities.abilities.temporal_cascade.description':
    'Heilt einen Verbündeten und die nächsten im Umkreis von {radius} m, insgesamt {maxTargets}, um $d. Ein Teil deines Arkanschadens heilt sie noch {duration} Sek. lang.',
  'entities.abilities.flamestrike.description':
    'Eine Feuersäule trifft Gegner im Umkreis von {radius} m um eine Stelle für $d Feuerschaden.',
  'entities.abilities.icy_veins.description': 'Du zauberst {duration} Sek. lang {value~} schneller.',
  'entities.abilities.cone_of_cold.description':
    'Kälte trifft Gegner vor dir für $d Frostschaden und verlangsamt sie {slowDuration} Sek. lang um {slowMult~}.',
  'entities.abilities.arcane_power.description': 'Schaden und Heilung steigen {duration} Sek. lang um {value%}.',
  'entities.abilities.temporal_rewind.description':
    'Verbündete im Umkreis von {radius} m erhalten {fraction%} des Schadens der letzten {windowSec} Sek. zurück, bis zu {maxHpFraction%} ihrer Gesundheit.',
  'entities.abilities.temporal_hourglass.description':
    'Stellt eine Sanduhr auf, die $g Sek. wartet. Ein Gegner darauf erstarrt für $e Sek. ($p Sek. bei Spielern) oder bis er Schaden nimmt. Du oder ein Verbündeter ruht $t Sek. in Stasis und heilt $h %, während Abklingzeiten $s % schneller laufen ($a % beim Verbündeten).',
  'entities.abilities.dragons_breath.description':
    'Halte, um Atem zu holen, und stoß dann einen Feuerkegel aus: von $d Feuerschaden und {incapacitateDuration} Sek. Benommenheit bis zu {secondAmount} und {incapacitateDuration:4} Sek. Ein voller Atemzug trifft immer kritisch.',
  'entities.abilities.deep_freeze.description': 'Friert das Ziel {duration} Sek. lang vollständig ein.',
  'entities.abilities.ice_block.description':
    'Eis schützt dich {duration} Sek. lang vor allem Schaden. Du kannst nicht handeln.',
  'entities.abilities.frozen_orb.description':
    'Eine Kugel aus Eis treibt {duration} Sek. lang voran, verursacht jede Sekunde $d Frostschaden im Umkreis von {radius} m, verlangsamt um 30 % und gibt dir Eiszapfen.',
  'entities.abilities.temporal_reversal.description':
    'Dreht den Tod eines Verbündeten zurück, sogar mitten im Kampf. Er steht mit {hpFrac%} Gesundheit und Mana auf.',
  'entities.abilities.meteor.description':
    'Ein Stern fällt auf eine Stelle: $d Feuerschaden im Umkreis von {radius} m, dann brennt der Boden {duration} Sek. lang für {secondAmount} pro Sekunde.',
  'entities.abilities.glacial_spike.description':
    'Verbraucht 5 Eiszapfen für einen mächtigen Dorn: $d Frostschaden, und das Ziel ist {duration} Sek. lang festgewurzelt.',
  'entities.abilities.glacial_front.description':
    'Halte, um eine Eisfront zu sammeln, und lass sie dann los: von $d Frostschaden bis zu {secondAmount}; verlangsamt {slowDuration} Sek. lang um {slowMult~}. Eine volle Front wurzelt auch fest.',
  'entities.abilities.temporal_acceleration.description':
    'Deine Gruppe im Umkreis von {radius} m greift und zaubert {duration} Sek. lang {mult~} schneller. Erst nach 10 Min. lässt sie sich wieder so beschleunigen.',
  'entities.abilities.ice_floes.description': 'Du kannst {duration} Sek. lang in Bewegung zaubern.',
  'entities.abilities.spellsteal.description': 'Nimmt einem Gegner einen Segen und gibt ihn dir.',
  'entities.abilities.mass_barrier.description':
    'Schützt deine Gruppe im Umkreis von {radius} m {duration} Sek. lang vor {amount} Schaden.',
  'entities.abilities.greater_invisibility.description': 'Macht dich {duration} Sek. lang unsichtbar.',
  'entities.abilities.rings_of_frost.description':
    'Ein Eisring, der {duration:2} Sek. hält und Gegner, die ihn überqueren, {duration} Sek. lang festwurzelt.',
  'entities.abilities.cold_snap.description': 'Macht deine Frostabwehr sofort wieder bereit.',
  'entities.abilities.overload.description':
    'Dein nächster Zauber ist {value%} stärker, die Zaubermacht nicht mitgerechnet.',
  'entities.abilities.power_echo.description': 'Dein nächster Zauber trifft ein zweites Mal mit {value%}.',
  'entities.abilities.rune_of_power.description':
    'Eine Rune für {duration} Sek.: Verbündete darauf verursachen {allyBuffPct%} mehr Schaden.',
  'entities.abilities.voidfeast.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.death_coil.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.summon_succubus.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.summon_felhunter.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.summon_felguard.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.summon_doomguard.description': 'Wird nicht mehr gelehrt.',
  'entities.abilities.shadow_bolt.description': 'Schleudert einen Blitz aus Schatten für $d Schattenschaden.',
  'entities.abilities.demon_skin.description': 'Härtet deine Haut 30 Min. lang: $b Rüstung.',
  'entities.abilities.summon_imp.description': 'Ruft einen Glutling, der deine Gegner mit Feuer bewirft.',
  'entities.abilities.immolate.description':
    'Verbrennt das Ziel für $d Feuerschaden und weitere $o über {duration} Sek.',
  'entities.abilities.corruption.description': 'Lässt das Ziel über {duration} Sek. für $o Schattenschaden verfaulen.',
  'entities.abilities.life_tap.description': 'Tauscht $d Gesundheit gegen {mana} Mana.',
  'entities.abilities.evil_eye.description': 'Richtet dein Auge auf das Ziel. Seine Taten nähren deine Verdammnis.',
  'entities.abilities.needle_of_fate.description':
    'Durchsticht das Ziel für $d Schattenschaden, {condemnation} Verdammnis und einen Schicksalsfaden.',
  'entities.abilities.soul_harvest.description': 'Erntet das Ziel für $d Schattenschaden und ein Seelenfragment.',
  'entities.abilities.raise_graveguard.description': 'Erweckt einen Grabwächter, der deine Gegner verspottet.',
  'entities.abilities.chaos_bolt.description': 'Ein Blitz des Ruins verursacht $d Feuerschaden.',
  'entities.abilities.conflagrate.description': 'Entlockt deinem Einäschern sofort einen Schadensschub. Gibt 1 Ruin.',
  'entities.abilities.summon_voidwalker.description': 'Ruft einen Düsterschatten, der deine Gegner bindet.',
  'entities.abilities.fear.description':
    'Schlägt das Ziel {duration} Sek. lang in die Flucht. Schaden kann es beenden.',
  'entities.abilities.soul_lance.description':
    'Verbraucht 2 Seelenfragmente und durchbohrt das Ziel für $d Schattenschaden.',
  'entities.abilities.curse_of_agony.description': 'Quält das Ziel über {duration} Sek. für $o Schattenschaden.',
  'entities.abilities.sentence.description':
    'Verbraucht alle Verdammnis für ein Urteil: $d Schattenschaden beim Mindestwert von 20, {secondAmount} bei 100. Jeder Schicksalsfaden gibt 10 % mehr. Ab 50 heilt es dich um 20 % des Schadens; ab 80 erleiden Gegner im Umkreis von 8 m 30 % davon.',
  'entities.abilities.raise_skeletal_warrior.description': 'Erweckt für {duration} Sek. einen Skelettkrieger.',
  'entities.abilities.drain_life.description':
    'Entzieht {duration} Sek. lang $d Schattenschaden pro Sekunde und heilt dich um {healFrac%} davon.',
  'entities.abilities.bone_armor.description': 'Schützt dich {duration} Sek. lang vor $d Schaden.',
  'entities.abilities.rain_of_fire.description':
    'Im Umkreis von {radius} m um eine Stelle regnet {duration} Sek. lang Feuer: $d Feuerschaden pro Sekunde.',
  'entities.abilities.spell_lock.description': 'Unterbricht den Gegner und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.cursed_accomplice.description':
    'Bindet einen Verbündeten oder dich selbst an deine Verbrechen: Hiebe auf markierte Gegner nähren Verdammnis.',
  'entities.abilities.corpse_explosion.description':
    'Sprengt einen deiner Diener: $d Schattenschaden rund um die gewählte Stelle.',
  'entities.abilities.searing_pain.description':
    'Verbrüht das Ziel für $d Feuerschaden und zieht seinen Zorn auf dich.',
  'entities.abilities.siphon_life.description': 'Nimmt dem Ziel über {duration} Sek. $o Gesundheit und gibt sie dir.',
  'entities.abilities.raise_bone_mage.description': 'Erweckt für {duration} Sek. einen Knochenmagier.',
  'entities.abilities.shadowburn.description': 'Versengt einen sterbenden Gegner für $d Schaden. Gibt 2 Ruin.',
  'entities.abilities.hex_of_violence.description':
    'Die nächsten {charges} Angriffe des Ziels verletzen es selbst um je {damage:1} und geben {condemnation} Verdammnis.',
  'entities.abilities.ossuary_mark.description':
    'Speichert {duration} Sek. lang ein Viertel des Schadens, den du und deine Diener dem Ziel zufügen, bis zu {value2}, und birst dann. Erneut wirken, sobald bereit, sprengt es früher.',
  'entities.abilities.cinderhide.description':
    'Feuer hüllt dich {duration} Sek. lang ein: {value%} weniger erlittener Schaden, {value:2} Feuerschaden an Angreifern im Nahkampf.',
  'entities.abilities.umbral_anchor.description':
    'Hinterlässt 2 Min. lang einen Anker. Erneut wirken bringt dich aus bis zu {maxDistance} m zu ihm zurück.',
  'entities.abilities.cruel_pact.description': 'Opfert {hpPct%} deiner Gesundheit für {condemnation} Verdammnis.',
  'entities.abilities.reaping_command.description': 'Alle deine Diener schlagen sofort auf das Ziel ein.',
  'entities.abilities.desolation.description':
    'Jedes zweite Auflodern beschleunigt deinen nächsten Ruinblitz oder Feuerregen. Zweimal stapelbar.',
  'entities.abilities.coven.description':
    'Markiert {duration} Sek. lang bis zu 3 Gegner rund um das Ziel mit kleineren Augen.',
  'entities.abilities.sacrifice_undead.description':
    'Opfert deinen schwächsten erweckten Diener und heilt dich um {healPct%} deiner Gesundheit.',
  'entities.abilities.ruinous_brand.description':
    'Brandmarkt einen Gegner {duration} Sek. lang. Er erleidet auch einen Teil deiner nächsten 3 direkten Zauber.',
  'entities.abilities.soulwell.description':
    'Errichtet 3 Min. lang einen Brunnen, der deiner Gruppe Seelensteine gibt.',
  'entities.abilities.vicarious_suffering.description':
    'Nimmt {duration} Sek. lang ein Fünftel der Wunden eines Verbündeten auf dich und macht Verdammnis daraus.',
  'entities.abilities.funeral_harvest.description':
    'Gegner, die unter deinen Angriffen sterben, hinterlassen dir ein Seelenfragment, höchstens eines alle 3 Sek.',
  'entities.abilities.litany_of_guilt.description':
    'Jeder Anstieg der Verdammnis verursacht {duration} Sek. lang $d Schaden an 4 Gegnern nahe deinem Auge.',
  'entities.abilities.raise_gravewing.description':
    'Verbraucht 3 Seelenfragmente und erweckt für {duration} Sek. eine Grabschwinge.',
  'entities.abilities.duskfire_claim.description':
    'Beansprucht das Ziel {duration} Sek. lang. Stirbt es, erhältst du 3 Ruin. Es brennt für $o.',
  'entities.abilities.possess_evil_eye.description':
    'Dein Auge blickt {duration} Sek. lang doppelt so schnell, und dein Schuldspruch trifft 20 % härter, danach noch einmal für 30 % des Schadens.',
  'entities.abilities.unholy_command.description':
    'Deine Diener verursachen {duration} Sek. lang {damage%} mehr Schaden und handeln {haste%} schneller.',
  'entities.abilities.summon_infernal.description':
    'Ein Flammenkoloss fällt vom Himmel und kämpft {duration} Sek. lang für dich.',
  'entities.abilities.hour_of_judgment.description':
    'Gibt {gain} Verdammnis und 3 Schicksalsfäden. Der nächste Schuldspruch erstattet 30.',
  'entities.abilities.army_of_the_dead.description':
    'Erweckt für {duration} Sek. je einen weiteren von jeder Art Diener, die du befehligst.',
  'entities.abilities.metamorphosis.description':
    'Macht dich {duration} Sek. lang zum Lich: Du verursachst {value%} mehr Schattenschaden, Seelenlanze durchschlägt, und dein Heer ist gestärkt.',
  'entities.abilities.sacrilegious_march.description':
    'Du läufst {value~} schneller und verlierst jede Sekunde {healthDrainPctMax%} deiner Gesundheit. Endet unter {disableBelowHpPct%} Gesundheit oder wenn du es erneut wirkst.',
  'entities.abilities.curse_of_exhaustion.description': 'Verlangsamt das Ziel {duration} Sek. lang um {mult~}.',
  'entities.abilities.howl_of_terror.description':
    'Gegner im Umkreis von {radius} m fliehen {duration} Sek. lang. Schaden kann es beenden.',
  'entities.abilities.dark_pact.description':
    'Opfert {pct%} deiner aktuellen Gesundheit für einen Schild von {pct:2%} deiner maximalen Gesundheit, {duration} Sek. lang.',
  'entities.abilities.abyssal_rift.description':
    'Reißt den Boden auf: Gegner im Umkreis von {radius} m werden hineingezogen, erleiden $d Schattenschaden und sind {stunSec} Sek. lang betäubt. Bosse erleiden nur den Schaden.',
  'entities.abilities.wrath.description': 'Schleudert einen Blitz wilder Kraft für $d Naturschaden.',
  'entities.abilities.healing_touch.description': 'Heilt einen Verbündeten um $d.',
  'entities.abilities.mark_of_the_wild.description': 'Deine Gruppe erhält 30 Min. lang {value} % auf alle Attribute.',
  'entities.abilities.rejuvenation.description': 'Heilt einen Verbündeten über {duration} Sek. um $o.',
  'entities.abilities.moonfire.description':
    'Verbrennt das Ziel für $d Arkanschaden und weitere $o über {duration} Sek.',
  'entities.abilities.bear_form.description': 'Macht dich zum Bären: weit mehr Rüstung und Gesundheit, Wut statt Mana.',
  'entities.abilities.maul.description': 'Ein zermalmender Hieb für {weaponDamage} plus $d.',
  'entities.abilities.growl.description': 'Zwingt das Ziel, dich anzugreifen.',
  'entities.abilities.moonkin_form.description':
    'Macht dich zur Mondschwinge: {value%} mehr Zauberschaden und {value2} % mehr Rüstung. Heilen geht nur in deiner eigenen Gestalt.',
  'entities.abilities.feral_charge.description':
    'Stürmt auf einen Gegner zu. Als Bär wurzelst du ihn {rootDuration} Sek. lang fest, als Katze verlangsamst du ihn um {slowMult~}.',
  'entities.abilities.swiftmend.description':
    'Verbraucht deine Verjüngung oder Wildblüte auf einem Verbündeten und heilt ihn sofort um $d.',
  'entities.abilities.thorns.description': 'Dornen verletzen 10 Min. lang jeden, der den Verbündeten schlägt, um $b.',
  'entities.abilities.enrage.description':
    'Gibt {amount} Wut und macht dich {duration} Sek. lang rasend. Schwere Pranke wird zu Markbrecher.',
  'entities.abilities.entangling_roots.description': 'Wurzelt das Ziel {duration} Sek. lang fest.',
  'entities.abilities.demoralizing_roar.description':
    'Gegner im Umkreis von {radius} m verursachen {duration} Sek. lang {pct%} weniger Schaden.',
  'entities.abilities.starfire.description': 'Ruft Sternenlicht herab für $d Arkanschaden.',
  'entities.abilities.cat_form.description': 'Macht dich zur Katze: schnellere Hiebe, Energie statt Mana.',
  'entities.abilities.claw.description': 'Ein Krallenhieb für {weaponDamage} plus $d und 1 Combopunkt.',
  'entities.abilities.ferocious_bite.description': 'Ein tödlicher Biss für $d.',
  'entities.abilities.swipe.description': 'Trifft Gegner bis {radius} m vor dir für $d.',
  'entities.abilities.moonseed.description': 'Pflanzt einen Samen aus Mondlicht: $d Schaden und 3 Mondflut.',
  'entities.abilities.regrowth.description': 'Heilt einen Verbündeten um $d und weitere $o über {duration} Sek.',
  'entities.abilities.bash.description': 'Betäubt das Ziel {duration} Sek. lang.',
  'entities.abilities.rake.description':
    'Reißt das Ziel für $d Schaden auf und lässt es über {duration} Sek. für $o bluten. Gibt 1 Combopunkt.',
  'entities.abilities.barkskin.description': 'Du erleidest {duration} Sek. lang {value%} weniger Schaden.',
  'entities.abilities.travel_form.description':
    'Macht dich zum flinken Hirsch, {value~} schneller. Kämpfen kannst du so nicht.',
  'entities.abilities.prowl.description': 'Lässt dich ungesehen davonschleichen, {value~} langsamer.',
  'entities.abilities.bear_charge.description': 'Stürmt auf einen Gegner zu und wirft ihn für {duration} Sek. nieder.',
  'entities.abilities.frenzied_regeneration.description':
    'Stellt über {duration} Sek. {pctOfMax%} deiner Gesundheit wieder her.',
  'entities.abilities.faerie_fire.description':
    'Nimmt dem Ziel {duration} Sek. lang 10 % seiner Rüstung und macht es sichtbar.',
  'entities.abilities.overbloom.description':
    'Deine gesamte Heilung über Zeit wirkt sofort mit {burst%} ihres Rests und sät Verjüngung neu.',
  'entities.abilities.insect_swarm.description': 'Insekten stechen über {duration} Sek. für $o Naturschaden.',
  'entities.abilities.rip.description':
    'Ein Todesstoß, der {baseDuration} Sek. lang bluten lässt, je Combopunkt {perComboDuration} Sek. länger: $o Schaden bei fünf.',
  'entities.abilities.dash.description': 'Du läufst {duration} Sek. lang {value~} schneller.',
  'entities.abilities.tigers_fury.description':
    'Gibt {amount} Energie und {duration} Sek. lang {value:2%} mehr Schaden. Harkende Pfote wird zu Schlachternte.',
  'entities.abilities.primal_reflexes.description': 'Du weichst {duration} Sek. lang {value%} häufiger aus.',
  'entities.abilities.skull_bash.description': 'Unterbricht das Ziel und sperrt die Magieschule {lockout} Sek. lang.',
  'entities.abilities.pounce.description': 'Ein Sprung aus den Schatten: {duration} Sek. Betäubung, 1 Combopunkt.',
  'entities.abilities.hibernate.description': 'Schläfert ein Wildtier oder Drachenwesen {duration} Sek. lang ein.',
  'entities.abilities.challenging_roar.description': 'Alle Gegner im Umkreis von {radius} m greifen dich an.',
  'entities.abilities.hurricane.description':
    'Im Umkreis von {radius} m um eine Stelle tobt {duration} Sek. lang ein Sturm: $d Naturschaden pro Sekunde.',
  'entities.abilities.marrowbreak.description':
    'Bricht Knochen für {weaponDamage} plus $d und stählt dich {duration} Sek. lang. Baut Altes Blut auf.',
  'entities.abilities.moonlash.description': 'Verbraucht 1 Mondflut für $d Arkanschaden.',
  'entities.abilities.sunlance.description': 'Verbraucht 1 Mondflut und verursacht sofort $d Naturschaden.',
  'entities.abilities.typhoon.description':
    'Bläst Gegner im Umkreis von {radius} m um {distance} m zurück und verlangsamt sie {dazeDuration} Sek. lang um {dazeMult~}.',
  'entities.abilities.berserk.description':
    'Deine Hiebe als Bär und Katze kosten {duration} Sek. lang die Hälfte und treffen {value%} härter.',
  'entities.abilities.innervate.description':
    'Stellt {duration} Sek. lang in Schüben $b deiner Ressource wieder her, in jeder Gestalt.',
  'entities.abilities.tranquility.description':
    'Singt {duration} Sek. lang und heilt deine Gruppe im Umkreis von {radius} m jede Sekunde um $d.',
  'entities.abilities.redharvest.description':
    'Zwei reißende Hiebe, jeder für {weaponDamage} plus $d, und 2 Combopunkte. Baut Altes Blut auf.',
  'entities.abilities.sport_shoot.description':
    'Halten sammelt Kraft, Loslassen schießt aufs Tor. Mit zu viel Kraft geht der Ball drüber.',
  'entities.abilities.sport_pass.description': 'Spielt dem anvisierten Mitspieler einen festen Flachpass in den Lauf.',
  'entities.abilities.sport_dive.description':
    'Du wirfst dich zum Zielpunkt. Ein Ball, der dir in die Quere kommt, bleibt bei dir.',
  'entities.abilities.sport_second_wind.description':
    'Deine Beine werden munter: Du läufst 4 Sek. lang 50 % schneller.',
  'entities.specs.warrior.arms.description':
    'Ein geduldiger Meister schwerer Waffen, der Rüstungen bricht und den Schwachen den Rest gibt.',
  'entities.specs.warrior.arms.mastery': 'Zweihandwaffen treffen bis zu {masteryTwoHandDmgPct%} härter.',
  'entities.specs.warrior.fury.description':
    'Ein Sturm mit einer Waffe in jeder Hand, der stärker wird, je länger er tobt.',
  'entities.specs.warrior.fury.mastery': 'Deine Waffen schlagen bis zu {meleeHastePct%} schneller zu.',
  'entities.specs.warrior.prot.description': 'Ein Schild für andere: schwer zu töten und schwer zu übersehen.',
  'entities.specs.warrior.prot.mastery':
    'Du erhältst bis zu {armorPct%} Rüstung, {maxHpPct%} Gesundheit und {threatPct%} Bedrohung.',
  'entities.talents.war_row_pursuit.description':
    'Jeder getötete Gegner macht dich 6 Sek. lang {onKillSpeedPct%} schneller.',
  'entities.talents.war_row_crushing_charge.description':
    'Anstürmen wurzelt das Ziel auch {duration} Sek. lang fest und verlangsamt es {duration:2} Sek. lang um {mult~}.',
  'entities.talents.war_row_second_wind.description':
    'Unter 35 % Gesundheit regenerierst du jede Sekunde {secondWindPctPerSec%} deiner Gesundheit.',
  'entities.talents.war_row_lingering_dread.description':
    'Wer vor deinem Einschüchternden Ruf flieht, hält {fearBreakPct%} seiner Gesundheit an Schaden aus, bevor die Furcht bricht.',
  'entities.talents.war_row_anger_management.description':
    'Deine automatischen Angriffe erzeugen {autoRagePct%} mehr Wut, deine Fähigkeiten {abilityRagePct%} mehr.',
  'entities.talents.war_row_blood_offering.description':
    'Deine Haltungen können mehr. Kampfhaltung: Kritische Treffer deiner Fähigkeiten verursachen 15 % mehr Schaden. Berserkerhaltung: Deine automatischen Angriffe sind 5 % schneller. Deckungshaltung: Ein Treffer, der mindestens 20 % deiner maximalen Gesundheit kosten würde, verursacht 15 % weniger Schaden.',
  'entities.talents.war_row_battle_rhythm.description':
    'Jede dritte Fähigkeit, die du einsetzt, erzeugt 20 % mehr Wut.',
  'entities.talents.war_row_bloodbath.description':
    'Jeder getötete Gegner gibt 8 Sek. lang {bloodbathPct%} kritische Trefferchance und {bloodbathPct%} Schaden, stapelbar bis 25 %.',
  'entities.talents.war_row_colossal_might.description':
    'Jeder verbrauchte Punkt Wut verkürzt die Abklingzeit deiner großen Angriffsfähigkeiten um {cdrPerRage} Sek., bis zu 10 Sek. alle 30 Sek.',
  'entities.specs.paladin.holy.description':
    'Ein Heiler, dessen Licht am weitesten reicht, wo die Hoffnung am dünnsten ist.',
  'entities.specs.paladin.holy.mastery':
    'Du heilst bis zu {healPct%} mehr, und kritische Heilungen heilen bis zu {critDmgHealPct%} zusätzlich.',
  'entities.specs.paladin.protection.description':
    'Ein Wächter, der auf heiligem Boden steht und jeden Schlag auf den Schild zieht.',
  'entities.specs.paladin.protection.mastery':
    'Du erhältst bis zu {armorPct%} Rüstung, {maxHpPct%} Gesundheit und {threatPct%} Bedrohung.',
  'entities.specs.paladin.retribution.description':
    'Ein Richter in Rüstung, der Hingabe sammelt und sie in einem einzigen flammenden Urteil verausgabt.',
  'entities.specs.paladin.retribution.mastery':
    'Letztes Edikt, Morgensturz und Zornhammer erhalten bis zu {critPct%} kritische Trefferchance.',
  'entities.talents.pal_r5_steadfast_step.description':
    'Nach Sonnenschritt kann dich {duration} Sek. lang nichts verlangsamen.',
  'entities.talents.pal_r5_divine_steed.description':
    'Sonnenschritt ruft ein Ross aus Licht, das dich {paladinDivineSteed} Sek. lang trägt, in den ersten 2 Sek. noch einmal {paladinDivineSteedBurstPct%} schneller.',
  'entities.talents.pal_r5_radiant_stride.description':
    'Sonnenschritt beschleunigt auch Verbündete im Umkreis von {paladinRadiantStride} m.',
  'entities.talents.pal_r8_enduring_protection.description':
    'Schutz des Glaubens ist {cooldownPct%} früher wieder bereit.',
  'entities.talents.pal_r8_steady_hands.description':
    'Schaden verzögert Heilendes Licht nicht mehr, und es heilt über 6 Sek. um weitere {paladinSteadyHandsHotPct%}.',
  'entities.talents.pal_r8_recurring_grace.description':
    'Was Hammer der Gnade heilt, schützt dich zugleich als Schild, bis zu 10 % deiner Gesundheit.',
  'entities.talents.pal_r11_double_sentence.description': 'Spaltender Richthammer hat {bonusCharges} Aufladung mehr.',
  'entities.talents.pal_r11_radiant_shackles.description':
    'Hammer der Gnade verlangsamt sein Ziel {duration} Sek. lang um {mult~}.',
  'entities.talents.pal_r11_hallowed_snare.description':
    'Sonnenschritt wurzelt Gegner im Umkreis von {radius} m {duration} Sek. lang fest.',
  'entities.talents.pal_r14_zeal.description':
    'Gibt dir eine Fähigkeit Hingabe, erhältst du 1 mehr, höchstens alle 6 Sek.',
  'entities.talents.pal_r14_sacred_reserve.description': 'Endet dein Aufstieg, bleiben dir 5 Hingabe.',
  'entities.talents.pal_r14_divine_purpose.description':
    'Eine vom Aufstieg gestärkte Fähigkeit behält mit einer Chance von {paladinDivinePurposeChance%} ihre Aufladung.',
  'entities.talents.pal_r17_radiant_wrath.description':
    'Rächender Zorn ist {buffPct%} stärker, aber {durationFlat} Sek. kürzer.',
  'entities.talents.pal_r17_sanctified_fervor.description':
    'Rächender Zorn lässt dich auch {value~} schneller angreifen und zaubern.',
  'entities.talents.pal_r17_swift_verdicts.description':
    'Rächender Zorn und die Hingabe, die er gibt, sind {cooldownFlat} Sek. früher wieder da.',
  'entities.talents.pal_r20_dawn_echo.description':
    'Alle 6 Sek. trifft oder heilt eine Fähigkeit, die Hingabe gibt, noch einmal mit {paladinDawnEcho%} und gibt {paladinDawnEchoDevotion} mehr.',
  'entities.talents.pal_r20_perpetual_sun.description':
    'Deine letzte Aufladung des Aufstiegs birst: 150 Heiligschaden an Gegnern im Umkreis von 10 m und 150 Gesundheit für deine Gruppe im Umkreis von 20 m.',
  'entities.talents.pal_r20_third_benediction.description':
    'Göttlicher Aufstieg gibt {ascensionChargeBonus} Aufladungen mehr.',
  'entities.specs.hunter.beast_mastery.description': 'Ein Anführer der Tiere, der als Hälfte eines Paars kämpft.',
  'entities.specs.hunter.beast_mastery.mastery':
    'Dein Begleiter schlägt bis zu {petDmgPct%} härter zu und nimmt dir bis zu {petDmgSharePct%} deiner Wunden ab.',
  'entities.specs.hunter.marksmanship.description':
    'Ein ruhiger Schütze, der Atem und Fokus für den einen Schuss spart, auf den es ankommt.',
  'entities.specs.hunter.marksmanship.mastery':
    'Deine kritischen Treffer verursachen bis zu {critDmgPhysPct%} des Schlags zusätzlich.',
  'entities.specs.hunter.survival.description':
    'Ein Fallensteller, der die Beute hakt, heranstürmt und die Wunde nie heilen lässt.',
  'entities.specs.hunter.survival.mastery': 'Deine Waffen schlagen bis zu {meleeHastePct%} schneller zu.',
  'entities.talents.hun_r5_enduring_courser.description':
    'Maske des Renners beginnt mit einem Schub: 3 Sek. lang 60 % schneller, alle 20 Sek.',
  'entities.talents.hun_r5_predators_pace.description':
    'Giftstachel lässt dich {duration} Sek. lang {value~} schneller laufen, alle {icd} Sek.',
  'entities.talents.hun_r5_fieldhardy.description': 'Pfadbruch hat {bonusCharges} Aufladung mehr.',
  'entities.talents.hun_r8_receding_shell.description':
    'Wirke Panzerhaut erneut, um sie früher zu beenden: Die Hälfte der Restzeit wird von der Abklingzeit abgezogen.',
  'entities.talents.hun_r8_shared_recovery.description':
    'Wildherz heilt auch deinen Begleiter um 30 % und senkt den Schaden an euch beiden 4 Sek. lang um 20 %.',
  'entities.talents.hun_r11_crippling_pursuit.description':
    'Rüttelschuss und Fesselschnitt wurzeln ihr Ziel 2 Sek. lang fest, bei jedem Gegner alle 12 Sek.',
  'entities.talents.hun_r11_wide_jaws.description':
    'Frostkieferfalle wurzelt alle Gegner in Reichweite fest und verlangsamt sie länger.',
  'entities.talents.hun_r14_efficient_rhythm.description':
    'Je 75 Fokus, die du für Schüsse verbrauchst, gibt deine nächste Fähigkeit, die Fokus auffüllt, 20 mehr.',
  'entities.talents.hun_r14_guise_mastery.description':
    'Eine frische Maske ist 6 Sek. lang stark, alle 20 Sek.: Weihe gibt 50 % mehr Fokus, Marder senkt allen Schaden um 25 %, Renner läuft 50 % schneller.',
  'entities.talents.hun_r14_trapcraft.description':
    'Schnappt eine Wurzelfalle zu, erhältst du 20 Fokus, und Pfadbruch ist 5 Sek. früher bereit.',
  'entities.talents.hun_r17_shell_and_fang.description':
    'Du kannst in Panzerhaut kämpfen, doch sie nimmt nur noch 40 % des Schadens weg.',
  'entities.talents.hun_r17_pack_rally.description':
    'Im Kampf wird Maske des Renners zu Rudelruf: Deine Gruppe läuft 10 Sek. lang 30 % schneller und greift und zaubert 10 % schneller.',
  'entities.talents.hun_r20_overdraw.description':
    'Jeder dritte Schuss ist überspannt: Er trifft 35 % härter, und die Hälfte des Treffers geht auf 2 Gegner neben dem Ziel.',
  'entities.talents.hun_r20_fang_chorus.description':
    'Dein Begleiter beißt, was deine Schüsse treffen, und jeder dritte Biss erwischt alle ringsum.',
  'entities.talents.hun_r20_chain_reaction.description':
    'Eine Wurzelfalle markiert Gegner 8 Sek. lang: Deine nächsten 3 Schüsse auf einen davon treffen auch die anderen mit 40 %.',
  'entities.specs.rogue.assassination.description':
    'Ein Giftmischer, der die Schnitte zählt und den Rest dem Blut überlässt.',
  'entities.specs.rogue.assassination.mastery':
    'Deine Blutungen und Gifte verursachen bis zu {dotDmgPct%} mehr Schaden.',
  'entities.specs.rogue.combat.description':
    'Ein Raufbold, der gewinnt, weil er zuerst, zuletzt und am häufigsten zuschlägt.',
  'entities.specs.rogue.combat.mastery':
    'Deine automatischen Angriffe schlagen mit einer Chance von bis zu {extraAttackPct%} sofort noch einmal zu.',
  'entities.specs.rogue.subtlety.description':
    'Ein Schatten, der Zwielicht sammelt und jeden Kampf zu seinen Bedingungen eröffnet.',
  'entities.specs.rogue.subtlety.mastery':
    'Hieb des Lauerers und Feiger Stich erhalten bis zu {critPct%} kritische Trefferchance und {dmgPct%} Schaden.',
  'entities.talents.rog_r5_killers_pace.description':
    'Jeder getötete Gegner lässt dich {onKillSpeedDuration} Sek. lang {onKillSpeedPct%} schneller laufen.',
  'entities.talents.rog_r5_quickstep.description': 'Dämmerschleier macht dich nicht mehr langsamer.',
  'entities.talents.rog_r5_blindside_opening.description':
    'Kehlendraht braucht keinen Dämmerschleier mehr, kostet aber {costPct%} mehr.',
  'entities.talents.rog_r8_borrowed_breath.description':
    'Ein tödlicher Schlag lässt dir stattdessen 10 % Gesundheit, einmal alle {cheatDeathIcd} Sek.',
  'entities.talents.rog_r11_cheap_trick.description':
    'Betäubst oder blendest du einen Gegner, erleidest du 5 Sek. lang {foulPlayGuard%} weniger Schaden.',
  'entities.talents.rog_r14_dusk_economy.description':
    'Verbrauchst du Zwielicht, halbieren sich deine Kosten 6 Sek. lang; ohne Zwielicht gibt eine Eröffnung aus der Verstohlenheit {amount} Energie zurück.',
  'entities.talents.rog_r14_kill_chain.description':
    'Jeder getötete Gegner hinterlässt dir {onKillCombo} Combopunkte für den nächsten.',
  'entities.talents.rog_r14_knifes_dividend.description':
    'Jeder dritte Einsatz von Gemeiner Schnitt, Feiger Stich, Schwinger oder Offene Ader gibt {amount} Energie zurück.',
  'entities.talents.rog_r17_second_exit.description': 'Jeder getötete Gegner macht Rauchschritt wieder bereit.',
  'entities.talents.rog_r20_second_shadow.description':
    'Dein Schatten wiederholt deine Todesstöße mit {secondShadowPct%} als Schattenschaden.',
  'entities.specs.priest.discipline.description':
    'Ein strenger Heiler, dessen Zorn auf den Feind die Gläubigen gesund macht.',
  'entities.specs.priest.discipline.mastery':
    'Deine Heilung und deine Schilde sind bis zu {healPct%} stärker; Schilde halten noch einmal bis zu {absorbPct%} mehr aus.',
  'entities.specs.priest.holy.description':
    'Ein Hüter der vielen, der den ganzen Chor heilt und über einen besonders wacht.',
  'entities.specs.priest.holy.mastery':
    'Du heilst bis zu {healPct%} mehr, und deine Heilung über Zeit ist noch einmal bis zu {hotHealPct%} stärker.',
  'entities.specs.priest.shadow.description':
    'Ein Sänger von Klageliedern, der die Geplagten bindet und eintreibt, was sie schulden.',
  'entities.specs.priest.shadow.mastery': 'Dein Schaden über Zeit ist bis zu {dotDmgPct%} stärker.',
  'entities.talents.pri_r5_sheltering_step.description':
    'Schutzpsalm lässt seinen Träger auch 3 Sek. lang 40 % schneller laufen.',
  'entities.talents.pri_r5_veil_unbound.description':
    'Schleierschritt befreit dich von Wurzeln und Verlangsamung und lässt dich 3 Sek. lang 50 % schneller laufen.',
  'entities.talents.pri_r5_processional_grace.description':
    'Nach Schleierschritt kannst du 4 Sek. lang in Bewegung zaubern.',
  'entities.talents.pri_r8_resolve_unbroken.description':
    'Ein Treffer über {hpFrac%} deiner Gesundheit errichtet einen Schild von {amountPctMaxHp%}, alle {icd} Sek.',
  'entities.talents.pri_r8_warding_refrain.description':
    'Ist dein Schutzpsalm aufgebraucht, wirkt dein nächstes Gebet oder deine nächste Läuternde Hymne sofort.',
  'entities.talents.pri_r11_binding_psalm.description':
    'Wer deinen Schutzpsalm bricht, ist 2 Sek. lang festgewurzelt, alle 12 Sek.',
  'entities.talents.pri_r11_endless_dirge.description':
    'Schreckensgesang ist {cooldownFlat} Sek. früher bereit und lässt dich {duration} Sek. lang {value~} schneller laufen.',
  'entities.talents.pri_r14_measured_faith.description': 'Nach je {n} Zaubern ist der nächste kostenlos.',
  'entities.talents.pri_r14_gloam_siphon.description': 'Geistbruch kostet nichts und gibt dir {amount} Mana.',
  'entities.talents.pri_r17_living_covenant.description':
    'Die Heilung der Doktrin erneuert den Schutzpsalm des Verbündeten; überschüssige Heilung der Chorheilung wird zum Schild; Echos des Bildnisses verlängern deine Klagelieder.',
  'entities.talents.pri_r17_twin_covenant.description':
    'Doktrin verbindet zwei Verbündete und heilt 70 % statt 30 %; oder du hältst zwei Seraphische Wachten, oder bindest zwei Bildnisse.',
  'entities.talents.pri_r17_second_verse.description':
    'Läuternde Gnade, Chorheilung, Heiligenschein und die Echos des Bildnisses wiederholen sich nach 2 Sek. mit 40 %.',
  'entities.talents.pri_r20_incarnate_spirit.description':
    'Ein aufgebrauchter Schutzpsalm heilt seinen Träger um 40 %, eine Seraphische Wacht heilt auch 3 Verbündete in der Nähe, und ein voller Zehntteufel ist um die Hälfte stärker.',
  'entities.talents.pri_r20_mercy_deferred.description':
    'Jedes dritte Gebet hinterlässt {window} Sek. lang einen Segen: Unter {belowFrac%} Gesundheit heilt er seinen Träger um {healPctMaxHp%}.',
  'entities.specs.shaman.elemental.description':
    'Ein Rufer der Stürme, der Donner speichert und ihn in einem einzigen Schlag losbrechen lässt.',
  'entities.specs.shaman.elemental.mastery':
    'Deine Zauber treffen bis zu {spellDmgPct%} härter, kritische verursachen bis zu {critDmgSpellPct%} ihres Schadens zusätzlich.',
  'entities.specs.shaman.enhancement.description':
    'Ein Kämpfer, dessen Waffe auf jeden dritten Schlag mit einem Zauber antwortet.',
  'entities.specs.shaman.enhancement.mastery':
    'Deine Waffen schlagen bis zu {meleeHastePct%} schneller zu, und Lichtbogen kostet bis zu {costPct%} weniger.',
  'entities.specs.shaman.restoration.description':
    'Ein Heiler, der Heilung wie Wasser staut und in der Not den Damm bricht.',
  'entities.specs.shaman.restoration.mastery':
    'Du heilst bis zu {healPct%} mehr und regenerierst Mana bis zu {manaRegenPct%} schneller.',
  'entities.talents.sha_r5_wolfstep.description':
    'Blitzschild und Geisterwolf befreien dich von Wurzeln und Verlangsamung.',
  'entities.talents.sha_r5_gathering_winds.description':
    'Blitzschild und Geisterwolf kommen mit einer Bö: 3 Sek. lang 60 % schneller, alle 20 Sek.',
  'entities.talents.sha_r5_wayfarer_grace.description':
    'Nach einem Erd-, Glut- oder Reifstoß kannst du {duration} Sek. lang in Bewegung zaubern, alle {icd} Sek.',
  'entities.talents.sha_r8_warded_elements.description':
    'Jeder Funke deines Blitzschilds heilt dich um {amountPctMaxHp%}.',
  'entities.talents.sha_r8_ancestral_bulwark.description':
    'Nach einem Treffer über {hpFrac%} deiner Gesundheit erleidest du {duration} Sek. lang {value%} weniger Schaden, alle {icd} Sek.',
  'entities.talents.sha_r11_rime_lock.description': 'Reifstoß wurzelt sein Ziel auch {duration} Sek. lang fest.',
  'entities.talents.sha_r11_fault_rebuke.description': 'Erdstoß lässt sein Ziel auch {duration} Sek. lang verstummen.',
  'entities.talents.sha_r14_flow_state.description':
    'Nach je 120 verbrauchtem Mana ist dein nächster Zauber kostenlos.',
  'entities.talents.sha_r14_imbue_mastery.description':
    'Dein Waffengeist wächst: Flammenbrand nährt Donner, Sturmherz hallt lauter, Steinbund schützt besser, Lebensquell speichert mehr.',
  'entities.talents.sha_r14_ward_cycle.description':
    'Ahnenhieb erneuert einen Funken des Blitzschilds und gibt 10 Mana, alle 6 Sek.; andere erhalten mit jedem Funken {amount} Mana.',
  'entities.talents.sha_r17_storm_recall.description':
    'Jeder vierte Lichtbogen, Ahnenhieb oder Einsatz von Heilende Wasser macht Waffe entfesseln wieder bereit.',
  'entities.talents.sha_r20_deep_reservoir.description':
    'Eine Entladung behält etwas zurück: 2 Donner, 1 Schritt des Takts oder ein Viertel des Heilenden Stroms.',
  'entities.talents.sha_r20_echoing_elements.description':
    'Eine Donnerentladung, eine Entladung des Heilenden Stroms oder der Zauber nach Sturmzauber wiederholt sich mit 40 %.',
  'entities.talents.sha_r20_living_weapon.description':
    'Dein Waffengeist handelt von selbst: Flammenbrand macht einen Lichtbogen bereit, Sturmherz trifft 2 weitere Gegner, Steinbund schützt dich mit einem Schild, Lebensquell heilt einen weiteren Verbündeten.',
  'entities.specs.mage.fire.description':
    'Ein Meister der Flammen, der kritische Treffer zu verheerenden Explosionen verkettet. Schnell, angriffslustig und imstande, viele Gegner zugleich anzuzünden.',
  'entities.specs.mage.fire.mastery':
    'Du erhältst bis zu {crit%} kritische Trefferchance, und kritische Feuerzauber verbrennen ihr Ziel für bis zu {ignitionPct%} mehr des Schadens.',
  'entities.specs.mage.frost.description':
    'Ein Zauberer, der das Schlachtfeld mit Eis, Verlangsamung und Frost beherrscht. Er sammelt die Kraft des Gletschers und vernichtet Gegner mit genauen Treffern.',
  'entities.specs.mage.frost.mastery':
    'Du erhältst bis zu {spellDmgPct%} Zauberschaden und bis zu {critVsRooted%} kritische Trefferchance gegen festgewurzelte und eingefrorene Gegner.',
  'entities.specs.mage.arcane.description':
    'Ein Magier, der Zeit und Äther lenkt, um Verbündete zu schützen. Er sieht Wunden voraus, wiederholt Heilung und dreht Schaden zurück, bevor es zu spät ist.',
  'entities.specs.mage.arcane.mastery':
    'Du hast bis zu {manaPct%} mehr Mana und regenerierst es bis zu {manaRegenPct%} schneller.',
  'entities.talents.mag_r5_twin_flicker.description': 'Flackerschritt hat {bonusCharges} Aufladung mehr.',
  'entities.talents.mag_r5_dartstride.description':
    'Du kannst Flackerschritt mitten in einem Zauber nutzen, und der Zauber läuft weiter.',
  'entities.talents.mag_r8_warded.description':
    'Solange eine deiner Barrieren hält, erleidest du {barrierDrPct%} weniger Schaden.',
  'entities.talents.mag_r8_temporal_rift.description': 'Deine Barrieren befreien dich auch von Wurzeln.',
  'entities.talents.mag_r8_glassward_reflex.description':
    'Ein Treffer über {hpFrac%} deiner Gesundheit macht Eisbindung bereit und lässt dich {duration} Sek. lang {value~} schneller laufen, alle {icd} Sek.',
  'entities.talents.mag_r11_witchs_opening.description':
    'Verhexen wirkt sofort, hat aber {cooldownFlat} Sek. Abklingzeit.',
  'entities.talents.mag_r11_rime_ambush.description': 'Eisbindung hat {bonusCharges} Aufladung mehr.',
  'entities.talents.mag_r14_overflowing_power.description':
    'Jedes verbrauchte Zehntel deines Manas verkürzt die Abklingzeit deiner Abwehr um {manaDefCdrPer10} Sek., bis zu 10 Sek. alle 30 Sek.',
  'entities.talents.mag_r14_elemental_convergence.description':
    'Frost nach Feuer oder Feuer nach Frost lässt dich 8 Sek. lang 15 % mehr Schaden verursachen, alle 30 Sek.',
  'entities.specs.warlock.affliction.description':
    'Ein Richter der Verdammten, der von ihren Taten zehrt und den Schuldspruch fällt.',
  'entities.specs.warlock.affliction.mastery': 'Dein Schaden über Zeit ist bis zu {dotDmgPct%} stärker.',
  'entities.specs.warlock.demonology.description': 'Ein Herr der Toten, der sein Heer mit Seelen bezahlt.',
  'entities.specs.warlock.demonology.mastery':
    'Deine Diener schlagen bis zu {petDmgPct%} härter zu und nehmen dir bis zu {petDmgSharePct%} deiner Wunden ab.',
  'entities.specs.warlock.destruction.description':
    'Ein Weltenverbrenner, der Ruin sammelt, für Blitze, die Kämpfe beenden.',
  'entities.specs.warlock.destruction.mastery':
    'Deine kritischen Zauber verursachen bis zu {critDmgSpellPct%} ihres Schadens zusätzlich.',
  'entities.talents.wlk_r5_bane.description':
    'Nach jedem zweiten Fluch oder Einäschern wirkt dein nächster Dämmerblitz sofort.',
  'entities.talents.wlk_r5_improved_corruption.description':
    'Blutpreis lässt dich 4 Sek. lang {warlockBlacktideSpeedPct%} schneller laufen, alle 12 Sek.',
  'entities.talents.wlk_r8_voidfeast.description':
    'Knebel des Abgrunds ist {cooldownFlat} Sek. früher bereit und lässt {duration} Sek. lang verstummen.',
  'entities.talents.wlk_r8_curse_of_exhaustion.description':
    'Schleichende Fäulnis, Hexfluch der Qual und Einäschern verlangsamen ihr Ziel um je 10 %, bis zu 30 %; der nächste Zauber wurzelt es 2 Sek. lang fest.',
  'entities.talents.wlk_r11_improved_life_tap.description':
    'Blutpreis gibt {dmgPct%} mehr Mana, und dein Seelenbrunnen gibt jedem Verbündeten einen Schild von {warlockSoulwellWardPct%} Gesundheit.',
  'entities.talents.wlk_r11_demon_armor.description':
    'Dämonenhaut senkt auch Magieschaden um {warlockFiendhideMagicDrPct%}.',
  'entities.talents.wlk_r14_amplify_curse.description':
    'Blutpreis lässt dich {duration} Sek. lang {value~} schneller zaubern.',
  'entities.talents.wlk_r14_ruin.description':
    'Stehst du 1 Sek. still, treffen deine Zauber {warlockAshenFocus%} härter, und Schaden verzögert sie nicht mehr.',
  'entities.talents.wlk_r14_shadow_mastery.description':
    'Ein Gegner, der vor Ablauf deiner Flüche stirbt, zahlt sie zurück: Deine nächsten ein oder zwei sind kostenlos.',
  'entities.talents.wlk_r17_death_coil.description': 'Leben entziehen nimmt {dmgPct%} mehr, und du kannst dabei gehen.',
  'entities.talents.wlk_r17_improved_fear.description':
    'Wirkst du denselben Blitz binnen 6 Sek. noch einmal, trifft er ein zweites Mal mit 50 %, alle 20 Sek.',
  'entities.talents.wlk_r17_demonic_resilience.description':
    'Eine Unterbrechung hält deinen Zauber nicht mehr auf, einmal alle 20 Sek.',
  'entities.talents.wlk_r20_grimoire_of_haste.description':
    'Jeder dritte Fluch oder jedes dritte Einäschern entfacht einen Sturm: Du zauberst {duration} Sek. lang {value~} schneller.',
  'entities.talents.wlk_r20_curse_mastery.description':
    'Deine Blitze treffen Gegner unter deinen Flüchen {dmgPctVsDotted%} härter.',
  'entities.specs.druid.balance.description': 'Ein Kind des Mondes, das Mondflut sät und in Licht erntet.',
  'entities.specs.druid.balance.mastery':
    'Du zauberst bis zu {spellHastePct%} schneller, und deine Zauber treffen bis zu {spellDmgPct%} härter.',
  'entities.specs.druid.feral.description': 'Ein Tier unter Tieren: als Bär eine Mauer, als Katze ein Messer.',
  'entities.specs.druid.feral.mastery':
    'Du erhältst bis zu {maxHpPct%} Gesundheit, und deine Krallen treffen bis zu {meleeDmgPct%} härter.',
  'entities.specs.druid.restoration.description':
    'Ein Gärtner der Lebenden, der Heilung früh sät und in der Not erntet.',
  'entities.specs.druid.restoration.mastery': 'Deine Heilung über Zeit ist bis zu {hotHealPct%} stärker.',
  'entities.talents.dru_r5_wildshift.description': 'Ein Gestaltwechsel befreit dich von Wurzeln und Verlangsamung.',
  'entities.talents.dru_r5_loping_stride.description':
    'Ein Gestaltwechsel lässt dich 3 Sek. lang 40 % schneller laufen, alle 15 Sek.',
  'entities.talents.dru_r5_skylark.description':
    'Du kannst Dornenblitz in Bewegung wirken, aber er kostet {costPct%} mehr.',
  'entities.talents.dru_r8_oakhide_reflex.description':
    'Nach einem Treffer über {hpFrac%} deiner Gesundheit wirken Grünheilung, Wildblüte oder Greifende Wurzeln beim nächsten Mal sofort, alle {icd} Sek.',
  'entities.talents.dru_r8_bear_blood_mending.description':
    'Wirst du zum Bären, heilt dich das um {amountPctMaxHp%}, alle {icd} Sek.',
  'entities.talents.dru_r11_gripping_ambush.description':
    'Greifende Wurzeln wirkt sofort, hat aber {cooldownFlat} Sek. Abklingzeit.',
  'entities.talents.dru_r11_concussive_economy.description':
    'Prankenstoß ist kostenlos und {cooldownFlat} Sek. früher bereit.',
  'entities.talents.dru_r11_briar_ambush.description':
    'Du erhältst {critVsRooted%} kritische Trefferchance gegen festgewurzelte Gegner.',
  'entities.talents.dru_r14_highmoon_tithe.description':
    'Mondpeitsche und Sonnenlanze geben 6 % deines Manas zurück; ohne Mondflut gibt jeder dritte Dornenblitz oder jedes dritte Mondsengen {amount}.',
  'entities.talents.dru_r14_blooddrunk.description':
    'Jeder vierte Hieb als Bär oder Katze heilt dich um {amountPctMaxHp%}.',
  'entities.talents.dru_r14_seedspread.description':
    'Eine Verjüngung, die bis zum Ende läuft, heilt dann um weitere {amountPctMaxHp%}, und Überblüte sät sie bei allen, die sie heilt.',
  'entities.talents.dru_r20_natures_fury.description':
    'Als Mondschwinge gibst du deiner Gruppe {moonwingPartyCritPct%} kritische Zauberchance; als Tier baust du Altes Blut schneller auf; Überblüte baut Grünkraft auf.',
  'entities.talents.dru_r20_wild_apex.description':
    'Nimmst du die Gestalt von Bär, Katze oder Mondschwinge an, verursachst du {duration} Sek. lang {value%} mehr Schaden.',
  'entities.talents.dru_r20_quickening.description':
    'Nach jedem dritten Einsatz von Dornenblitz, Sternfalllanze, Grünheilung oder Wildblüte wirkt der nächste sofort.',
};
