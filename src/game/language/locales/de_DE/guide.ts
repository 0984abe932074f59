import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Spielerhandbuch',
  'guide.ostravel.home.title': 'Erst auf die Füße, dann auf den Weg',
  'guide.ostravel.home.lead':
    'Am helllichten Mittag stehen Wölfe in der Furt, und jemand trägt das Licht davon. Hier lernst du, wie du ihm folgst, und kannst nachschlagen, was dir unterwegs begegnet.',
  'guide.ostravel.home.play': 'Jetzt spielen',
  'guide.ostravel.home.learn': 'Spielen lernen',
  'guide.ostravel.home.facts': 'Das Spiel in vier Zahlen',
  'guide.ostravel.home.factClasses': 'Klassen',
  'guide.ostravel.home.factMaps': 'Regionen',
  'guide.ostravel.home.factQuests': 'Quests',
  'guide.ostravel.home.factCap': 'Höchststufe',
  'guide.ostravel.home.journey': 'Ein langer Weg',
  'guide.ostravel.home.journeyBody':
    'Er beginnt in {firstRegion}, führt durch {regions} Regionen und endet unter einer verdunkelten Sonne in {lastRegion}. Du kannst ihn selbst gehen oder deinen Charakter den nächsten Schritt tun lassen, während du zusiehst.',
  'guide.ostravel.home.systems': 'Welches Spiel ist das?',
  'guide.ostravel.home.systemsBody':
    'Ostravel birgt zwei Spiele in einer Welt, und dieses Wiki handelt von KAL7: seinem Feldzug, seiner Schmiede und seinen Gefährten. Klassisch ist die andere Wahl auf dem Startbildschirm, mit eigenen Ländern, Klassen und Regeln.',
  'guide.ostravel.home.pages': 'Etwas nachschlagen',
  'guide.ostravel.how-to-play.lead':
    'Kein Download, kein Konto: Eine Minute nach dem Öffnen der Seite stehst du an der Furt. Das hier ist alles, was du für den ersten Abend brauchst.',
  'guide.ostravel.how-to-play.modes.title': 'Offline oder online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline läuft die ganze Welt in deinem Browser, sofort und nur für dich. Sie hält so lange, wie ihre Seite offen ist: Schließt du sie, ist der Charakter fort. Gemerkt werden nur deine Einstellungen, deine Tasten, deine Aktionsleisten und dein letztes Aussehen.\nOnline teilst du einen Realm mit anderen. Du registrierst dich mit Name und Passwort, und der Realm bewahrt deinen Charakter mit allem, was er besitzt, sodass du an einem anderen Gerät weiterspielen kannst.',
  'guide.ostravel.how-to-play.choosing.title': 'KAL7 wählen',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline hat der Bildschirm, auf dem du deine Klasse wählst, über den Klassen zwei Schaltflächen: Klassisch und KAL7. Nimm KAL7, eine seiner {classes} Klassen, einen Namen, und tritt ein. Die Seite merkt sich die Wahl fürs nächste Mal.\nOnline spielt jeder Realm eins der beiden Spiele, und die Liste der Realms sagt, welches. Die Seite [[classes]] zeigt, wie sich die Klassen unterscheiden; magst du nicht lange überlegen, nimm diese: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Gehen, anvisieren und kämpfen',
  'guide.ostravel.how-to-play.moving.body':
    'Geh mit [[key:forward]], [[key:back]], [[key:strafeLeft]] und [[key:strafeRight]]. Halte die rechte Maustaste und zieh, um dich umzusehen und zu lenken; das Rad bringt dich näher heran.\nDrück [[key:target]] für den nächsten Gegner oder klick ihn an. Dann beginnt [[key:attack]] deinen Angriff, und die Zifferntasten benutzen die Fertigkeiten auf deiner Aktionsleiste. Jede Fertigkeit kostet Mana und braucht dann eine Weile, bis du sie wieder benutzen kannst. Deine Hiebe füllen außerdem eine Anzeige, und ist sie voll, ist deine ultimative Fertigkeit bereit.\nGeh zu einer Person oder zu etwas, das du für eine Quest brauchst, und drück [[key:interact]]. Was deine Gegner fallen lassen, gehört dir sofort: Bücken musst du dich dafür nicht.',
  'guide.ostravel.how-to-play.keys.title': 'Die Tasten',
  'guide.ostravel.how-to-play.keys.body':
    'Mit diesen Tasten kommt das Spiel zu dir. Jede davon kannst du im Spielmenü unter Tastenbelegung ändern.',
  'guide.ostravel.how-to-play.keys.action': 'Was sie tut',
  'guide.ostravel.how-to-play.keys.key': 'Taste',
  'guide.ostravel.how-to-play.devices.title': 'Per Touch oder mit Gamepad',
  'guide.ostravel.how-to-play.devices.body':
    'Auf Telefon oder Tablet gehst du mit dem linken Daumen und siehst dich mit dem rechten um. Ein Ring aus Tasten unten rechts hält deinen Angriff und deine Fertigkeiten bereit, alles andere liegt hinter der Taste Mehr.\nEin Gamepad geht, sobald du eine seiner Tasten drückst. Der linke Stick läuft, der rechte schaut; halte einen Trigger und drück eine Richtung oder eine Aktionstaste, um eine Fertigkeit zu benutzen. In Fenstern springt der linke Stick von Element zu Element.',
  'guide.ostravel.how-to-play.quest.title': 'Deine erste Quest',
  'guide.ostravel.how-to-play.quest.body':
    'Du beginnst auf dem Dorfplatz: {firstRegion}. Such {firstGiver} und drück [[key:interact]]: Die Geschichte beginnt mit {firstQuest}. Die Questanzeige am Bildrand sagt, was als Nächstes kommt, und die Karte ([[key:map]]) zeigt, wo.\nDie ersten Quests lehren dich auch das Übrige, eins nach dem anderen: einen Trank zu trinken, anzulegen, was du findest, und es stärker zu machen. Alle stehen auf der Seite [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Auto-Kampf und Autoreise',
  'guide.ostravel.how-to-play.auto.body':
    'Drück [[key:toggleAutoBattle]], und dein Charakter räumt den Boden um seinen Standort. Er wählt seine Fertigkeiten, trinkt Tränke, wenn es knapp wird, und kehrt an die Stelle zurück, wenn nichts mehr übrig ist. Geh mit deinen eigenen Tasten, und er gehorcht sofort; lass los, und er verteidigt den Ort, an den du ihn geführt hast.\nDie Autoreise geht weiter. Starte sie in der Questanzeige, und er geht die Straße entlang, spricht mit Leuten, sammelt und kämpft sich durch die Geschichte. Er wartet auf dich, wo nur du entscheiden kannst: bei Lektionen, in der Werkstatt und wenn Waren abzugeben sind.',
  'guide.ostravel.how-to-play.dying.title': 'Sterben und zurückkommen',
  'guide.ostravel.how-to-play.dying.body':
    'Jeder stirbt ab und zu, und es kostet dich weder Ausrüstung noch Erfahrung. Lass deinen Geist frei, und du erwachst auf dem Friedhof der Region. Lauf zurück zu deinem Körper, und du stehst neben ihm auf, mit einem Teil deiner Gesundheit.\nLiegt er zwischen zu vielen Gegnern, sprich stattdessen mit dem Bleichen Hüter auf dem Friedhof. Du bist sofort zurück, doch nach deinen ersten Stufen schwächt dich das eine Weile.',
  'guide.ostravel.classes.lead':
    'Jede Klasse hat ihre eigene Waffe, kämpft auf ihre eigene Reichweite und lernt Fertigkeiten, die keine andere hat.',
  'guide.ostravel.classes.title': 'Alle Klassen',
  'guide.ostravel.classes.weapon': 'Waffe',
  'guide.ostravel.classes.damage': 'Schaden',
  'guide.ostravel.classes.range': 'Reichweite',
  'guide.ostravel.classes.skills': 'Fertigkeiten',
  'guide.ostravel.classes.skillUnlocks.title': 'Fertigkeiten lernen',
  'guide.ostravel.classes.skillUnlocks.body':
    'Du beginnst mit {startingSkills} Fertigkeiten. Die anderen kommen von selbst, während du aufsteigst, die letzte auf Stufe {lastSkillLevel}. Mit Wissensbänden lässt sich jede weiter vertiefen, bis Stufe {skillCap}: Sie trifft dann härter oder hält länger.\nDazu hat jede Klasse eine ultimative Fertigkeit. Sie ist von Anfang an da und bereit, sobald deine Hiebe ihre Anzeige gefüllt haben.',
  'guide.ostravel.gear.lead':
    'Du trägst {slots} Stücke, und jedes lässt sich neu schmieden, Rang für Rang, und was du daraus gemacht hast, bleibt dir.',
  'guide.ostravel.gear.inventory.title': 'Woher Ausrüstung kommt',
  'guide.ostravel.gear.inventory.body':
    'Einen ersten Satz gibt es zu kaufen: {firstRegion}. Kreaturen lassen Stücke für deine eigene Klasse fallen, und nur solche, die du noch nicht hast. Starke Gegner tun es öfter, die großen immer. Du kannst jedes Stück auch selbst schmieden, dann redet das Glück nicht mit.',
  'guide.ostravel.gear.progression.title': 'Schmieden und aufwerten',
  'guide.ostravel.gear.progression.body':
    'In der Werkstatt ([[key:crafting]]) schmiedest du ein Stück aus Metall und Dunkelstahl. Ab dem zweiten Rang wird dasselbe Stück des vorigen Rangs eingeschmolzen, und das neue behält seine Aufwertung und alles, was darauf geschrieben stand.\nMit {scroll} wird ein Stück um einen Schritt stärker, bis +{maxEnhancement}. Die ersten {safeSteps} Schritte gelingen immer. Danach kann eine Rolle vergeudet sein, und ab dem Schritt auf +{breakingStep} zerstört ein Fehlschlag das Stück. Nimm {ward} mit, bevor du das wagst: So etwas zerbricht anstelle deiner Ausrüstung.\nDie Chancen der Schritte, die misslingen können: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Die Geschichte gibt das Tempo vor: Das Erz jeder Region enthält das Metall für den besten Rang, den du tragen kannst, wenn du sie verlässt.',
  'guide.ostravel.gear.progression': 'Was jeder Rang kostet',
  'guide.ostravel.gear.rankTitle': 'Rang: {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} und {darksteel} Dunkelstahl pro Stück',
  'guide.ostravel.gear.commonRequirement': 'Tragbar ab Stufe {level}. Braucht kein früheres Stück.',
  'guide.ostravel.gear.previousItemRequirement':
    'Tragbar ab Stufe {level}. Verbraucht dasselbe Stück des vorigen Rangs.',
  'guide.ostravel.gear.metalConversion.title': 'Aus Metall wird besseres Metall',
  'guide.ostravel.gear.metalConversion.body':
    'Metall, über das du hinausgewachsen bist, ist nicht verloren. In der Werkstatt werden {conversion} Stücke einer Art mit etwas Kupfer zu einem der nächsten. Das ist ein langsamer Aufstieg, also schürfe dort, wo das richtige Metall liegt, wenn du hinkommst.',
  'guide.ostravel.gear.miningSources.title': 'Woher Metall kommt',
  'guide.ostravel.gear.miningSources.body':
    'Erz liegt neben den Straßen jeder Region, und jede Spitzhacke genügt. Manche Adern enthalten auch Dunkelstahl. Die täglichen Aufträge jedes Anschlagbretts zahlen im Metall ihrer Region und in Dunkelstahl.',
  'guide.ostravel.gear.miningBands': 'Welche Region welches Metall hat',
  'guide.ostravel.gear.miningBandTitle': 'Regionen {first} bis {last}',
  'guide.ostravel.gear.miningBandSingle': 'Region {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Der Kodex',
  'guide.ostravel.gear.codexBody':
    'Ab Stufe {level} belohnt der Kodex Sammler. Manche Einträge nehmen dir Materialien ab, andere sehen sich nur an, was du besitzt, und jeder vollständige macht dich für immer stärker.',
  'guide.ostravel.companions.lead':
    'Ein Reittier trägt dich, und ein Geist leiht dir seine Kraft. Von jedem hast du eins an deiner Seite und viele weitere zur Wahl.',
  'guide.ostravel.companions.spirits': 'Geister',
  'guide.ostravel.companions.spiritsBody':
    'Es gibt {count} Geister. Der, den du rufst, stärkt deinen Angriff, deine Abwehr und dein Auge, und ab und zu gibt er einem deiner Hiebe etwas Eigenes mit.',
  'guide.ostravel.companions.mounts': 'Reittiere',
  'guide.ostravel.companions.mountsBody':
    'Es gibt {count} Reittiere, von Ponys bis zu Drachen. Die besseren laufen schneller, beschleunigen deine Hiebe und machen dich schwerer zu verwunden.',
  'guide.ostravel.companions.gradeCount': 'Es gibt sie in {count} Graden, von {lowestGrade} bis {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Scheine, Chancen und Verbinden',
  'guide.ostravel.companions.summon.body':
    'Reittiere und Geister folgen Scheinen. {mountQuest} öffnet den Weg zu den Reittieren, {spiritQuest} den zu den Geistern, und beide geben dir für den Anfang Scheine mit. Danach zahlen die täglichen Aufträge jedes Anschlagbretts je einen.\n{ticketOdds}\nWas vom Grad {confirmedGrade} oder besser ist, zeigt sich dir zuerst und gehört dir, sobald du es angenommen hast.\nWas du nicht brauchst, kann zu etwas werden, das du brauchst: Verbinde {copies} vom selben Grad, und du bekommst eins zurück. Mit {fusionChance} Chance ist es vom nächsten Grad, sonst vom selben. Jede Art, die du je besessen hast, macht dich für immer ein wenig stärker, auch nachdem du sie verbunden hast.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Reittierschein der Morgenröte',
  'guide.ostravel.companions.mount-ticket-twilight': 'Reittierschein des Zwielichts',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Geisterschein der Morgenröte',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Geisterschein des Sonnenuntergangs',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand}-Wiki',
  'guide.tagline': 'Wie du anfängst, und alles, was sich nachzuschlagen lohnt, direkt aus dem Spiel gelesen.',
  'guide.nav.home': 'Spielerhandbuch',
  'guide.nav.how-to-play': 'Spielanleitung',
  'guide.nav.classes': 'Klassen',
  'guide.nav.gear': 'Ausrüstung',
  'guide.nav.companions': 'Gefährten',
  'guide.nav.world': 'Regionen',
  'guide.nav.quests': 'Quests',
  'guide.nav.dungeons': 'Dungeons',
  'guide.nav.faq': 'Fragen',
  'guide.group.begin': 'Anfangen',
  'guide.group.character': 'Charakter',
  'guide.group.world': 'Welt',
  'guide.group.help': 'Hilfe',
  'guide.description.home':
    'Lerne Ostravel spielen und schlag seine Klassen, Regionen, Quests, Ausrüstung und Dungeons nach.',
  'guide.description.how-to-play':
    'Erste Schritte in Ostravel: Steuerung, Kämpfen, die erste Quest und was passiert, wenn du stirbst.',
  'guide.description.classes': 'Jede Klasse von Ostravel mit ihrer Waffe, ihrer Reichweite und all ihren Fertigkeiten.',
  'guide.description.gear':
    'Was das Schmieden jedes Rangs kostet, wo sein Metall geschürft wird und was das Aufwerten riskiert.',
  'guide.description.companions':
    'Reittiere und Geister in Ostravel: wie sie gerufen werden, mit welchen Chancen, und was das Verbinden bewirkt.',
  'guide.description.world': 'Jede Region des Feldzugs mit ihren Stufen, Leuten, Kreaturen, Metallen und Quests.',
  'guide.description.quests':
    'Jede Quest von Ostravel: die Hauptgeschichte, die Botengänge und die täglichen Aufträge der Anschlagbretter.',
  'guide.description.dungeons': 'Wo man die Dungeons von Ostravel betritt, was ein Schein öffnet, und für wen.',
  'guide.description.faq': 'Antworten zu Konten, Speichern, Spielen mit Freunden, Tempo und mehr.',
  'guide.play': 'Spielen',
  'guide.skip': 'Zum Inhalt springen',
  'guide.menu.open': 'Menü',
  'guide.menu.label': 'Seiten',
  'guide.search.label': 'Wiki durchsuchen',
  'guide.search.placeholder': 'Suchen',
  'guide.search.noResults': 'Keine Treffer im KAL7-Wiki. Versuch ein anderes Wort.',
  'guide.search.typePage': 'Seite',
  'guide.search.typeClass': 'Klasse',
  'guide.search.typeAbility': 'Fertigkeit',
  'guide.search.typeZone': 'Region',
  'guide.language.label': 'Sprache',
  'guide.language.select': 'Sprache wählen',
  'guide.breadcrumb.label': 'Wo du bist',
  'guide.breadcrumb.home': 'KAL7-Wiki',
  'guide.seq.label': 'Weiterlesen',
  'guide.seq.prev': 'Davor',
  'guide.seq.next': 'Danach',
  'guide.toc.heading': 'Auf dieser Seite',
  'guide.notFound.title': 'Diese Seite gibt es nicht',
  'guide.notFound.body':
    'Vielleicht ist die Adresse alt oder hat einen Buchstaben zu viel. Such, was du im Sinn hattest, oder fang vorn an.',
  'guide.notFound.search': 'Wiki durchsuchen',
  'guide.notFound.home': 'Zur Startseite',
  'guide.ostravel.faq.lead': 'Kurze Antworten auf das, was am häufigsten gefragt wird.',
  'guide.ostravel.faq.q1': 'Klassisch oder KAL7: Was soll ich spielen?',
  'guide.ostravel.faq.a1':
    'Klassisch ist das gemächlichere: Du erkundest offene Länder, schlägst jede Schlacht selbst und wächst bis Stufe {classicCap}. KAL7 erzählt eine lange Geschichte durch {regions} Regionen, bis Stufe {levelCap}, mit Ausrüstung zum Schmieden und Gefährten zum Sammeln, und dein Charakter kann von selbst kämpfen und reisen, während du zusiehst. Beide kannst du offline ausprobieren, ohne etwas zu verlieren.',
  'guide.ostravel.faq.q2': 'Brauche ich ein Konto?',
  'guide.ostravel.faq.a2':
    'Offline nicht: Wähle eine Klasse und tritt ein. Um online zu spielen, registrierst du dich auf der Startseite mit Name und Passwort.',
  'guide.ostravel.faq.q3': 'Bleibt mein Charakter erhalten?',
  'guide.ostravel.faq.a3':
    'Online ja: Der Realm bewahrt deinen Charakter, und du kannst dich von jedem Gerät aus anmelden. Offline nicht. Eine Offline-Welt hält, bis du ihre Seite schließt oder neu lädst, und gemerkt werden nur deine Einstellungen, Tasten, Aktionsleisten und dein letztes Aussehen.',
  'guide.ostravel.faq.q4': 'Wie spiele ich mit Freunden?',
  'guide.ostravel.faq.a4':
    'Wählt online denselben Realm. Dort machst du einen Rechtsklick auf einen Freund, um ihn in deine Gruppe einzuladen, oder öffnest das Kontaktefenster ([[key:social]]), um ihn zu finden. Einer von euch kann auch für den Abend einen Realm auf dem eigenen Rechner betreiben.',
  'guide.ostravel.faq.q5': 'Warum läuft das Spiel langsam?',
  'guide.ostravel.faq.a5':
    'Öffne das Spielmenü und wähle unter Grafik zuerst eine niedrigere Vorgabe. Hilft das nicht, häng [[switch:diagnostics]] an die Adresse des Spiels und betritt eine Welt: Ein kurzer Test nennt dann, was es auf deinem Gerät bremst und was du dagegen tun kannst.',
  'guide.ostravel.faq.q6': 'Kann ich eine eigene Karte bauen?',
  'guide.ostravel.faq.a6':
    'Ja, im [[editor]]. Du formst das Land und malst es an, bebaust und bevölkerst es und gehst dann mit einem Klick selbst hinein. Ohne Konto bleiben deine Karten in deinem Browser.',
  'guide.ostravel.faq.q7': 'Warum höre ich nichts?',
  'guide.ostravel.faq.a7':
    'Browser lassen eine Seite stumm, bis du in sie klickst oder eine Taste drückst. Liegt es nicht daran, öffne das Spielmenü: Unter Ton stehen die Lautstärken, und die Musik hat dort einen eigenen Schalter. Vielleicht hat auch der Browser den Tab stummgeschaltet.',
  'guide.ostravel.faq.q8': 'Ich stecke fest. Wie komme ich heraus?',
  'guide.ostravel.faq.a8':
    'Öffne das Spielmenü, wähle „Befreien“ und bleib stehen, solange es herunterzählt: Es bringt dich zum nächsten Friedhof. Im Kampf geht das nicht, und ab Stufe {weakFrom} schwächt es dich eine Weile.',
  'guide.ostravel.faq.editor': 'Karteneditor',
  'guide.ostravel.world.lead':
    'Der Feldzug führt durch {regions} Regionen, eine nach der anderen. Jede endet an einem Tor, das sich öffnet, sobald ihre Geschichte erzählt ist.',
  'guide.ostravel.world.levels': 'Stufen {first} bis {last}',
  'guide.ostravel.world.city': 'Stadt',
  'guide.ostravel.world.people': 'Leute',
  'guide.ostravel.world.creatures': 'Kreaturen',
  'guide.ostravel.world.metals': 'Metalle',
  'guide.ostravel.world.quests': 'Quests',
  'guide.ostravel.world.mapAlt': 'Karte von {region}',
  'guide.ostravel.world.land.vale': 'Flusstal',
  'guide.ostravel.world.land.marsh': 'Sumpf',
  'guide.ostravel.world.land.gale': 'Windiges Hochland',
  'guide.ostravel.world.land.dusk': 'Zwielichtwald',
  'guide.ostravel.world.land.cave': 'Felsige Senke',
  'guide.ostravel.world.land.haunt': 'Spukgelände',
  'guide.ostravel.world.land.peaks': 'Gebirge',
  'guide.ostravel.world.land.fen': 'Fenn',
  'guide.ostravel.world.land.jungle': 'Dschungel',
  'guide.ostravel.world.land.desert': 'Wüste',
  'guide.ostravel.world.land.volcano': 'Vulkan',
  'guide.ostravel.world.land.ember': 'Versengtes Land',
  'guide.ostravel.world.land.frost': 'Schneefelder',
  'guide.ostravel.world.land.night': 'Land der Nacht',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Ein Dorf an einer Furt, das seine Türen nie abgeschlossen hat, bis die Wölfe mittags ans Wasser kamen. Jede Reise beginnt auf seinem Platz, ganz nah beim ersten der Funken.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Ein Damm durch Schilf und träges Wasser, auf dem beladene Karren zwischen einem Flutpfosten und dem nächsten verschwinden. Ein altes Tor verbindet ihn mit der Furt, und hinter der Hängebrücke beginnt der Wald.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Ein alter Wald, der verstummte, als sein erster Baum einer geraden Straße zuliebe gefällt wurde. Hier leben Jäger, die niemandem trauen, der auf ihr kommt, und heimatlose Geister, die gern mit dir gehen würden.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Eine Stadt auf Terrassen mit einem Tor, das jemand von innen geöffnet hat. Worauf sie steht, ist älter als ihre Mauern und durchgesägt.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'In einer einzigen Nacht riss hier der Boden auf, und die Toten standen auf, um nachzusehen. Die meisten sind nur neugierig, was es nicht leichter macht, sie heimzuschicken.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Entlang der Treppen dieser Krypten brennen Kerzen, eine für jeden Toten. Neuerdings gehen sie aus, und wer den Weg hinab kannte, ging zuerst.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'In diesen Stollen voller Knochen wiegt jemand, womit die Menschen begraben wurden, und hängt einen Zettel daran. Vor einer der Türen liegt Schnee auf der Schwelle.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Eine Festung im Nebel, belagert von den Toten, die des Trommelns nie müde werden. Ihr Kommandant trägt auch drinnen Handschuhe, und er hat einen Grund.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Laternen markieren die einzige sichere Rinne durch dieses Fenn, und neuerdings sind es mehr, als die Laternenanzünderin entzündet hat. Folgst du der falschen, triffst du auf die Kähne.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Ein ertrunkenes Tal, regiert von seinem Grund aus, von einem König, der seit hundert Jahren keine Gesellschaft hatte. Wer hindurchwill, zahlt ihm mit einem Licht.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Warmes, stilles Wasser zwischen haushohen Wurzeln, darin versunkene Kähne und obenauf etwas sehr Großes. Die Laternenanzünderin Ada ist vorausgegangen, wie immer.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Eine Hafenstadt ohne Handel, seit ein Schiff, das in niemandes Buch steht, alle Liegeplätze belegt hat. Es sticht mit der nächsten Springflut in See.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Wo einen Atemzug lang ein falscher Mittag brannte, ist der Sand zu Glas geschmolzen, das die Schatten noch festhält. Wasser ist hier knapp, und manche verlangen Geld für Schatten.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Die Gräber eines ganzen Volks, dessen Könige nachts zu reden begonnen haben. Einem von ihnen wurde ein Angebot gemacht.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Ein Vulkan, der unter dünner Kruste schläft und nur in fremden Fußstapfen zu überqueren ist. An seinem Hang hämmert der beste Schmied der Welt, so langsam er kann.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Eine Schmiede von der Größe einer Stadt, in der Hunderte Menschen eine Sonne bauen. Keiner von ihnen ist ein Gefangener, und das macht es schwerer.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Wölfe und Rentiere fliehen Seite an Seite über diesen Schnee, und alles hat zwei Schatten. Bring Wolle mit und geh denen aus dem Weg, die es eilig haben.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Ein Pass, dessen Tor einst geschlossen blieb, als Menschen davor erfroren. Sein Jarl schläft seither schlecht, und ein Sturm versperrt den Weg nach Norden.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Hier ist es immer die Stunde vor dem Morgen, und die Uhren tun den letzten Schritt nicht. Die Menschen finden einander an einem Faden entlang, und manchmal lacht ein Kind.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Ein Städtchen mit gelben Fenstern, zwölf Winter lang in Ordnung gehalten für Menschen, die noch nicht aufgewacht sind. Über seinem Laternenturm wird die Sonne verdeckt, Stein für Stein.',
  'guide.ostravel.quests.lead':
    'Jede Quest des Feldzugs, in der Reihenfolge, in der du ihr begegnest. Wie die Geschichte endet, verrät hier nichts.',
  'guide.ostravel.quests.catalog': 'Wie viele es gibt',
  'guide.ostravel.quests.group.main': 'Hauptgeschichte',
  'guide.ostravel.quests.group.side': 'Nebenquests',
  'guide.ostravel.quests.group.repeatable': 'Wiederholbare Quests',
  'guide.ostravel.quests.campaign.title': 'So läuft der Feldzug',
  'guide.ostravel.quests.campaign.body':
    'Die Hauptgeschichte ist eine einzige Kette: Jede ihrer Quests folgt auf die vorige, und die letzte einer Region öffnet die Straße zur nächsten. Sie allein gibt dir genug Erfahrung, um mit dem Land Schritt zu halten. Nebenquests sind kurze Botengänge für die Leute, die du unterwegs triffst, und gehen in beliebiger Reihenfolge.\nWiederholbare Quests hängen am Anschlagbrett jeder Region. Sie kommen jeden Tag wieder, und jedes Mal sucht das Brett {boardPicks} seiner Aufgaben für dich aus.',
  'guide.ostravel.quests.objectives.title': 'Was man von dir verlangt',
  'guide.ostravel.quests.objectives.body':
    'Kämpfe sind nur ein Teil davon. Du folgst Spuren, flickst Zerbrochenes, überbringst Nachrichten, hältst einen Ort, bis Hilfe kommt, und gehst neben Menschen her, die unversehrt ankommen müssen. Die Dinge und Gegner deiner Quest gehören dir allein, niemand kann sie dir wegnehmen.\nManche Schritte sind Lektionen. Sie warten, bis du es selbst getan hast, etwa einen Trank getrunken oder ein Stück geschmiedet, und bringen mit, was dabei verbraucht wird.',
  'guide.ostravel.dungeons.lead':
    'Manche Dungeons stehen allen offen, andere gehören zum Feldzug und öffnen sich mit einem Schein.',
  'guide.ostravel.dungeons.open': 'Offene Dungeons',
  'guide.ostravel.dungeons.openBody': 'In den Ländern von Klassisch. Kein Schein nötig.',
  'guide.ostravel.dungeons.ticketed': 'Dungeons mit Schein',
  'guide.ostravel.dungeons.ticketedBody':
    'Sie haben keine eigene Tür. Wo dich eine Quest des Feldzugs hineinschickt, beginnt der Dungeon, sobald du den Ort erreichst. Du gehst allein hinein, und es kostet {cost} deiner täglichen Scheine. Du hast {cap} davon, und sie werden jeden Tag um {hour}:00 UTC aufgefüllt. Diese Quests der Hauptgeschichte brauchen keinen Schein: {freeQuests}. Kampfkraft fasst Gesundheit, Angriff, Verteidigung und Zielsicherheit in einer Zahl zusammen: Vergleiche deine im Charakterfenster ([[key:char]]) mit der empfohlenen. Hinein kommst du auch mit weniger.',
  'guide.ostravel.dungeons.ticketName': 'Prüfung {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Stufe {level}, ausgelegt für {players} Spieler',
  'guide.ostravel.dungeons.recommended': 'Empfohlene Kampfkraft: {power}',
  'guide.words.idle':
    'der die das den dem des ein eine einen einem einer eines ich du er sie es wir ihr man mir mich dir dich mein meine meinen meiner meinem dein deine ist bin bist sind war wird werde werden hat habe haben kann kannst können könnte muss muß soll sollte darf will möchte gibt gib geht gehen mache machen macht tun und oder aber nicht kein keine keinen wie was wo wer wen wem wann warum wieso weshalb welche welcher welches welchen wohin woher womit wozu zu zum zur in im ins an am auf aus bei mit von vom für um als auch da dann denn dort hier nur noch schon so wenn ob dass finde finden bekomme bekommen kriege kriegen kriegt brauche brauchen nutze benutzen bitte mal eigentlich spiel spiele spielen spielt etwas sich',
  'guide.words.verbs':
    'kaufen kauf verkaufen bekommt erhalten freischalten öffnen ändern wechseln wählen nehmen sehen suchen anfangen starten lernen erstellen erwerben',
  'guide.words.home.facts': 'anzahl viele groß umfang maximal maximallevel höchstlevel',
  'guide.words.home.journey': 'story handlung kampagne lang länge ende anfang durchspielen',
  'guide.words.home.systems': 'unterschied versionen zwei klassik classic modus modi spielmodus',
  'guide.words.home.pages': 'übersicht inhalt themen',
  'guide.words.how-to-play':
    'anleitung tutorial anfänger neuling einsteiger tipps hilfe grundlagen steuerung start anfangen lernen spielen spielt',
  'guide.words.how-to-play.modes':
    'singleplayer einzelspieler solo allein alleine mehrspieler multiplayer server installieren herunterladen weg verschwunden modus modi spielmodus offline online',
  'guide.words.how-to-play.choosing':
    'anfangen starten neu erstellen charakter auswählen anfänger einsteiger einfach leicht empfohlen server klasse klassen beste bester gut gute besser noob neuling anfängerfreundlich kal7 klassisch',
  'guide.words.how-to-play.moving':
    'steuerung bewegen laufen rennen kamera zoomen umsehen drehen maus kampf angreifen zielen treffen schießen zaubern zauber cooldown abklingzeit reden sprechen npc aufheben looten beute items gegenstände',
  'guide.words.how-to-play.keys':
    'taste tastatur tastenbelegung belegung steuerung hotkeys shortcuts kürzel knöpfe umbelegen ändern springen inventar tasche rucksack öffnen karte chat',
  'guide.words.how-to-play.devices':
    'handy smartphone mobil iphone android ipad touchscreen controller joystick joypad gamepad tablet',
  'guide.words.how-to-play.quest':
    'erste nächste weiter wohin anfang ziel markierung questgeber tutorial quest tracker karte',
  'guide.words.how-to-play.auto':
    'automatisch afk bot idle autoplay autopilot farmen grinden leveln alleine selbst monster jagen',
  'guide.words.how-to-play.dying':
    'tot tod sterben sterbe gestorben besiegt wiederbeleben wiederbelebung respawn friedhof leiche körper verliere verlieren strafe schwäche geschwächt',
  'guide.words.classes': 'klasse job beruf rolle held',
  'guide.words.classes.all': 'vergleich waffe waffen unterschiede rollen wählen klasse reichweite',
  'guide.words.classes.skillUnlocks':
    'skill skills zauber fähigkeit fähigkeiten trainieren training freischalten verbessern buch bücher ulti ultimate',
  'guide.words.class.warrior': 'krieger tank ritter kämpfer schwert schwertkämpfer nahkampf nahkämpfer',
  'guide.words.class.elementalist': 'magier zauberer hexe magie feuer eis frost blitz flächenschaden stab',
  'guide.words.class.taoist': 'heiler heilen heilung priester kleriker mönch schamane unterstützer support',
  'guide.words.class.arbalist':
    'bogenschütze schütze jäger waldläufer bogen armbrust fernkampf fernkämpfer schurke unsichtbar gift',
  'guide.words.class.lancer': 'speer lanze speerkämpfer ritter nahkampf',
  'guide.words.gear': 'ausrüstung items gegenstände rüstung waffe waffen besser',
  'guide.words.gear.inventory':
    'rüstung waffe waffen helm stiefel ring kaufen kauf laden shop händler drop drops droppen beute loot bessere neue',
  'guide.words.gear.progression':
    'craften herstellen bauen schmied schmiede amboss werkstatt rüstung waffe schwert verbessern aufwerten upgraden verstärken stärker verzaubern rolle schriftrolle kaputt zerstört zerbrochen verlieren fehlschlag scheitern risiko schutz erfolgschance wahrscheinlichkeit',
  'guide.words.gear.ranks':
    'farbe farben seltenheit qualität stufe grad gewöhnlich selten episch legendär mythisch weiß grün blau lila violett orange rot kosten preis voraussetzung beste stärkste',
  'guide.words.gear.metalConversion':
    'umwandeln tauschen eintauschen schmelzen kombinieren verwandeln übrig alt barren kupfer',
  'guide.words.gear.miningSources':
    'erz erze bergbau abbauen schürfen mine spitzhacke ader vorkommen sammeln rohstoffe ressourcen material materialien farmen eisen stahl dunkelstahl mehr',
  'guide.words.gear.miningBands': 'erz erze fundort fundorte stellen spot ort wo farmen abbauen karte eisen',
  'guide.words.gear.codex':
    'erfolge errungenschaften achievements sammlung sammeln sammelalbum album enzyklopädie bonus dauerhaft belohnung belohnungen',
  'guide.words.companions': 'haustier haustiere tier tiere pet begleiter vertrauter partner helfer sammlung album',
  'guide.words.companions.spirits': 'haustier haustiere pet begleiter beschwören fee gespenst bonus buff werte',
  'guide.words.companions.mounts': 'pferd pferde pony reiten reittier mount drache tempo schneller geschwindigkeit',
  'guide.words.companions.summon':
    'gacha ziehen ziehung lotterie lootbox beschwören beschwörung ticket tickets los wahrscheinlichkeit quote prozent glück fusion fusionieren verschmelzen kombinieren doppelte duplikate freischalten legendär episch selten album sammlung pferd pferde reittier reittiere mount mounts drache geist geister haustier haustiere pet kaufen kauf',
  'guide.words.world':
    'karte weltkarte welt gebiet gebiete zone zonen gegend land länder ort orte stadt städte dorf npc',
  'guide.words.land.vale': 'fluss tal wiese dorf startgebiet',
  'guide.words.land.marsh': 'sumpf moor schilf',
  'guide.words.land.gale': 'hügel hochland ruinen wind',
  'guide.words.land.dusk': 'wald wälder bäume',
  'guide.words.land.cave': 'höhle höhlen krypta untergrund',
  'guide.words.land.haunt': 'spuk untote geister friedhof skelette',
  'guide.words.land.peaks': 'berg berge burg festung nebel',
  'guide.words.land.fen': 'sumpf moor',
  'guide.words.land.jungle': 'dschungel urwald tropen mangroven',
  'guide.words.land.desert': 'wüste sand dünen pyramide gräber',
  'guide.words.land.volcano': 'vulkan lava feuer',
  'guide.words.land.ember': 'lava feuer asche schmiede',
  'guide.words.land.frost': 'schnee eis winter kalt tundra',
  'guide.words.land.night': 'nacht dunkel dunkelheit',
  'guide.words.quests': 'mission missionen aufgaben aufträge questreihe liste',
  'guide.words.quests.catalog': 'anzahl viele insgesamt',
  'guide.words.quests.campaign':
    'leveln aufleveln level hochleveln levelaufstieg aufsteigen erfahrung erfahrungspunkte xp ep schnell schneller fortschritt nächste region gebiet öffnen freischalten tor gesperrt täglich tägliche dailies tagesquests nebenquests brett reihenfolge',
  'guide.words.quests.objectives':
    'arten eskortieren begleiten beschützen verteidigen sammeln töten liefern bringen verfolgen spuren feststecken hänge abschließen beenden',
  'guide.words.quests.main': 'hauptquest hauptquests story kapitel liste',
  'guide.words.quests.side': 'nebenquest nebenquests nebenaufgaben optional liste',
  'guide.words.quests.repeatable': 'tagesquest tagesquests täglich tägliche dailies wiederholbar brett kopfgeld',
  'guide.words.dungeons': 'instanz instanzen verlies prüfung',
  'guide.words.dungeons.open': 'instanz klassisch',
  'guide.words.dungeons.ticketed':
    'eingang betreten ticket tickets eintritt versuche limit pro tag täglich reset zurückgesetzt uhrzeit solo alleine gruppe kampfwert stärke schwach schwer schwierigkeit empfohlen voraussetzung level kampfkraft',
  'guide.words.faq': 'hilfe problem probleme antworten',
  'guide.words.faq.q1':
    'unterschied vergleich besser classic maximal maximallevel höchstlevel modus modi spielmodus klassisch kal7',
  'guide.words.faq.q2': 'account anmelden anmeldung einloggen login registrieren registrierung konto',
  'guide.words.faq.q3':
    'speichern speicherstand gespeichert spielstand fortschritt weg verschwunden verloren verlieren neu laden weiterspielen gerät übertragen',
  'guide.words.faq.q4':
    'freund freunde freundin kumpel zusammen gemeinsam gruppe party team einladen mehrspieler multiplayer koop server hosten',
  'guide.words.faq.q5':
    'lag laggt lags ruckelt ruckeln ruckler hängt langsam fps leistung performance friert einfrieren grafik alter rechner laptop',
  'guide.words.faq.q6': 'karteneditor leveleditor bauen erstellen eigene selbst welt',
  'guide.words.faq.q7':
    'ton sound musik lautstärke stumm stille leise hören höre geräusche stimmen lautsprecher kopfhörer',
  'guide.words.faq.q8': 'feststecken stecke fest hänge gefangen loch gefallen befreien raus fels wand bewegen',
};
