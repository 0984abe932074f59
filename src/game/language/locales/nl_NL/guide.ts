import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Spelersgids',
  'guide.ostravel.home.title': 'Vind eerst je draai, en dan je weg',
  'guide.ostravel.home.lead':
    '’s Middags staan er wolven in de voorde, en iemand draagt het licht weg. Hier leer je hoe je hem achterna gaat, en zoek je op wat je onderweg tegenkomt.',
  'guide.ostravel.home.play': 'Nu spelen',
  'guide.ostravel.home.learn': 'Leer spelen',
  'guide.ostravel.home.facts': 'Het spel in vier getallen',
  'guide.ostravel.home.factClasses': 'Klassen',
  'guide.ostravel.home.factMaps': 'Gebieden',
  'guide.ostravel.home.factQuests': 'Quests',
  'guide.ostravel.home.factCap': 'Hoogste niveau',
  'guide.ostravel.home.journey': 'Eén lange weg',
  'guide.ostravel.home.journeyBody':
    'Hij begint bij {firstRegion}, voert door {regions} gebieden en eindigt onder een verduisterde zon bij {lastRegion}. Je kunt hem zelf lopen, of je personage de volgende stap laten zetten terwijl jij toekijkt.',
  'guide.ostravel.home.systems': 'Welk spel is dit?',
  'guide.ostravel.home.systemsBody':
    'Ostravel bevat twee spellen in één wereldengine, en deze wiki gaat over KAL7: de veldtocht, de smidse en de metgezellen. Klassiek is de andere keuze op het startscherm, met eigen landen, klassen en regels.',
  'guide.ostravel.home.pages': 'Zoek iets op',
  'guide.ostravel.how-to-play.lead':
    'Geen download en geen account: een minuut nadat je de pagina opent, sta je bij de voorde. Meer heb je de eerste avond niet nodig.',
  'guide.ostravel.how-to-play.modes.title': 'Offline of online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline draait de hele wereld in je browser, meteen en alleen voor jou. Ze bestaat zolang de pagina open is: sluit je die, dan is het personage weg. Alleen je instellingen, je toetsen, je actiebalken en je laatste uiterlijk worden onthouden.\nOnline deel je een rijk met anderen. Je registreert je met een naam en een wachtwoord, en het rijk bewaart je personage met alles wat het bezit, zodat je op een andere computer verder kunt.',
  'guide.ostravel.how-to-play.choosing.title': 'KAL7 kiezen',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline heeft het scherm waarop je je klasse kiest twee knoppen boven de klassen: Klassiek en KAL7. Neem KAL7, een van de {classes} klassen, een naam, en ga naar binnen. De pagina onthoudt de keuze voor de volgende keer.\nOnline speelt elk rijk een van de twee spellen, en de lijst met rijken zegt welk. De pagina [[classes]] laat zien hoe de klassen verschillen; wil je er liever niet over nadenken, neem dan: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Lopen, doelwitten en vechten',
  'guide.ostravel.how-to-play.moving.body':
    'Loop met [[key:forward]], [[key:back]], [[key:strafeLeft]] en [[key:strafeRight]]. Houd de rechtermuisknop vast en sleep om rond te kijken en te sturen; met het wiel kom je dichterbij.\nDruk op [[key:target]] voor de dichtstbijzijnde vijand, of klik erop. Met [[key:attack]] begin je dan aan te vallen, en met de cijfertoetsen gebruik je de vaardigheden op je actiebalk. Elke vaardigheid kost mana en heeft daarna even tijd nodig. Je slagen vullen ook een meter, en als die vol is, staat je ultieme aanval klaar.\nLoop naar een persoon, of naar iets wat je voor een quest nodig hebt, en druk op [[key:interact]]. Wat je vijanden laten vallen is meteen van jou: bukken hoeft niet.',
  'guide.ostravel.how-to-play.keys.title': 'De toetsen',
  'guide.ostravel.how-to-play.keys.body':
    'Met deze toetsen wordt het spel geleverd. Je kunt ze allemaal wijzigen in het spelmenu, bij Toetsen.',
  'guide.ostravel.how-to-play.keys.action': 'Wat het doet',
  'guide.ostravel.how-to-play.keys.key': 'Toets',
  'guide.ostravel.how-to-play.devices.title': 'Met aanraken of een gamepad',
  'guide.ostravel.how-to-play.devices.body':
    'Op een telefoon of tablet loopt je linkerduim en kijkt je rechterduim rond. Een ring van knoppen rechtsonder bevat je aanval en je vaardigheden, en al het andere zit achter de knop Meer.\nEen gamepad werkt zodra je op een van de knoppen drukt. Met de linkerstick loop je, met de rechter kijk je; houd een trigger vast en druk op een richting of een van de vier knoppen om een vaardigheid te gebruiken. In vensters gaat de linkerstick van knop naar knop.',
  'guide.ostravel.how-to-play.quest.title': 'Je eerste quest',
  'guide.ostravel.how-to-play.quest.body':
    'Je begint op het plein van {firstRegion}. Zoek {firstGiver} en druk op [[key:interact]]: het verhaal begint met {firstQuest}. De questvolger naast het beeld zegt wat er daarna komt, en de kaart ([[key:map]]) laat zien waar.\nDe eerste quests leren je ook de rest, één ding tegelijk: een drankje drinken, dragen wat je vindt, en het sterker maken. Je vindt ze allemaal op de pagina [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Automatisch vechten en reizen',
  'guide.ostravel.how-to-play.auto.body':
    'Druk op [[key:toggleAutoBattle]], en je personage zuivert de grond rond de plek waar het staat. Het kiest zijn vaardigheden, drinkt drankjes als het slecht gaat, en komt naar die plek terug als er niets meer over is. Loop je met je eigen toetsen, dan gehoorzaamt het meteen; laat je los, dan verdedigt het de plek waar je het heen hebt gebracht.\nDe automatische reis gaat verder. Start die in de questvolger, en je personage loopt de weg af, praat met mensen, verzamelt en vecht zich door het verhaal. Het wacht op je waar alleen jij kunt beslissen: bij lessen, in de werkplaats, en als er goederen moeten worden ingeleverd.',
  'guide.ostravel.how-to-play.dying.title': 'Doodgaan, en terugkomen',
  'guide.ostravel.how-to-play.dying.body':
    'Iedereen gaat weleens dood, en het kost je uitrusting noch ervaring. Laat je geest vrij en je wordt wakker op het kerkhof van het gebied. Ren terug naar je lichaam, en je staat ernaast op met een deel van je gezondheid.\nLigt het tussen te veel vijanden, spreek dan de Bleke Hoeder op het kerkhof aan. Je bent meteen terug, maar na je eerste paar niveaus ben je daarna een tijdje zwak.',
  'guide.ostravel.classes.lead':
    'Elke klasse heeft een eigen wapen, vecht op een eigen afstand en leert vaardigheden die geen ander heeft.',
  'guide.ostravel.classes.title': 'Alle klassen',
  'guide.ostravel.classes.weapon': 'Wapen',
  'guide.ostravel.classes.damage': 'Schade',
  'guide.ostravel.classes.range': 'Bereik',
  'guide.ostravel.classes.skills': 'Vaardigheden',
  'guide.ostravel.classes.skillUnlocks.title': 'Vaardigheden leren',
  'guide.ostravel.classes.skillUnlocks.body':
    'Je begint met {startingSkills} vaardigheden. De andere komen vanzelf als je stijgt, de laatste op niveau {lastSkillLevel}. Elke vaardigheid kun je verder bestuderen met Kennisboeken, tot niveau {skillCap}: dan treft ze harder of duurt ze langer.\nDaarnaast heeft elke klasse een ultieme aanval. Die is er vanaf het begin, en staat klaar zodra je slagen de meter hebben gevuld.',
  'guide.ostravel.gear.lead':
    'Je draagt {slots} stukken, en elk daarvan kun je opnieuw smeden, rang na rang, zonder te verliezen wat je ervan hebt gemaakt.',
  'guide.ostravel.gear.inventory.title': 'Waar uitrusting vandaan komt',
  'guide.ostravel.gear.inventory.body':
    'Een eerste set is te koop in {firstRegion}. Wezens laten stukken voor je eigen klasse vallen, en alleen wat je nog niet hebt. Sterke vijanden doen dat vaker, en grote altijd. Je kunt elk stuk ook zelf smeden, en dan heeft geluk er niets over te zeggen.',
  'guide.ostravel.gear.progression.title': 'Smeden en versterken',
  'guide.ostravel.gear.progression.body':
    'In de werkplaats ([[key:crafting]]) smeed je een stuk van metaal en Donkerstaal. Vanaf de tweede rang wordt hetzelfde stuk van de vorige rang erin gesmolten, en het nieuwe houdt zijn versterking en alles wat erop geschreven stond.\nEen {scroll} maakt een stuk één stap sterker, tot +{maxEnhancement}. De eerste {safeSteps} stappen lukken altijd. Daarna kan een rol verspild zijn, en vanaf de stap naar +{breakingStep} vernietigt een mislukking het stuk. Neem een {ward} mee voor je dat waagt: die breekt in plaats van je uitrusting.\nDe kansen van de stappen die kunnen mislukken: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Het verhaal bepaalt het tempo: het erts van elk gebied bevat het metaal van de beste rang die je kunt dragen tegen de tijd dat je er weggaat.',
  'guide.ostravel.gear.progression': 'Wat elke rang kost',
  'guide.ostravel.gear.rankTitle': 'Rang {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} en {darksteel} Donkerstaal per stuk',
  'guide.ostravel.gear.commonRequirement': 'Te dragen vanaf niveau {level}. Geen eerder stuk nodig.',
  'guide.ostravel.gear.previousItemRequirement':
    'Te dragen vanaf niveau {level}. Verbruikt hetzelfde stuk van de vorige rang.',
  'guide.ostravel.gear.metalConversion.title': 'Metaal omzetten in beter metaal',
  'guide.ostravel.gear.metalConversion.body':
    'Metaal dat je bent ontgroeid, is niet verloren. In de werkplaats worden {conversion} stukken van de ene soort, met wat koper, er één van de volgende. Het is een trage weg omhoog, dus graaf liever waar het juiste metaal ligt, als je er kunt komen.',
  'guide.ostravel.gear.miningSources.title': 'Waar metaal vandaan komt',
  'guide.ostravel.gear.miningSources.body':
    'Langs de wegen van elk gebied ligt erts, en elk houweel is goed genoeg. Sommige aders bevatten ook Donkerstaal. De dagelijkse opdrachten van elk prikbord betalen in het metaal van hun gebied, en in Donkerstaal.',
  'guide.ostravel.gear.miningBands': 'Welk gebied welk metaal bevat',
  'guide.ostravel.gear.miningBandTitle': 'Gebieden {first} tot {last}',
  'guide.ostravel.gear.miningBandSingle': 'Gebied {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'De Codex',
  'guide.ostravel.gear.codexBody':
    'Vanaf niveau {level} beloont de Codex verzamelaars. Sommige vermeldingen nemen materiaal van je, andere kijken alleen naar wat je bezit, en elke die je voltooit, maakt je voorgoed sterker.',
  'guide.ostravel.companions.lead':
    'Een rijdier draagt je, en een geest leent je zijn kracht. Van elk heb je er één bij je, en nog veel meer om uit te kiezen.',
  'guide.ostravel.companions.spirits': 'Geesten',
  'guide.ostravel.companions.spiritsBody':
    'Er zijn {count} geesten. Degene die je roept, versterkt je aanval, je verdediging en je trefzekerheid, en geeft af en toe een van je slagen iets van zichzelf mee.',
  'guide.ostravel.companions.mounts': 'Rijdieren',
  'guide.ostravel.companions.mountsBody':
    'Er zijn {count} rijdieren, van pony’s tot draken. De betere rennen sneller, versnellen je slagen en maken je moeilijker te verwonden.',
  'guide.ostravel.companions.gradeCount': 'Er zijn {count} graden, van {lowestGrade} tot {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Kaartjes, kansen en fusie',
  'guide.ostravel.companions.summon.body':
    'Rijdieren en geesten luisteren naar kaartjes. {mountQuest} opent de weg naar rijdieren, {spiritQuest} de weg naar geesten, en beide geven je kaartjes om mee te beginnen. Daarna betalen de dagelijkse opdrachten van elk prikbord er van elk één.\n{ticketOdds}\nWat van graad {confirmedGrade} of beter is, toont zich eerst aan je, en is van jou zodra je het hebt aangenomen.\nWat je niet nodig hebt, kan iets worden wat je wel nodig hebt: voeg er {copies} van dezelfde graad samen, en je krijgt er één terug. De kans dat die van de volgende graad is, is {fusionChance}; anders is het dezelfde. Elke soort die je ooit hebt gehad, voegt voorgoed iets aan je kracht toe, ook als je hem later hebt samengevoegd.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Rijdierkaartje van de Dageraad',
  'guide.ostravel.companions.mount-ticket-twilight': 'Rijdierkaartje van de Schemering',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Geestenkaartje van de Dageraad',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Geestenkaartje van de Zonsondergang',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} Wiki',
  'guide.tagline': 'Hoe je begint, en alles wat het opzoeken waard is, rechtstreeks uit het spel.',
  'guide.nav.home': 'Spelersgids',
  'guide.nav.how-to-play': 'Speelwijze',
  'guide.nav.classes': 'Klassen',
  'guide.nav.gear': 'Uitrusting',
  'guide.nav.companions': 'Metgezellen',
  'guide.nav.world': 'Gebieden',
  'guide.nav.quests': 'Quests',
  'guide.nav.dungeons': 'Kerkers',
  'guide.nav.faq': 'Vragen',
  'guide.group.begin': 'Beginnen',
  'guide.group.character': 'Personage',
  'guide.group.world': 'Wereld',
  'guide.group.help': 'Hulp',
  'guide.description.home': 'Leer Ostravel spelen en zoek klassen, gebieden, quests, uitrusting en kerkers op.',
  'guide.description.how-to-play':
    'Eerste stappen in Ostravel: besturing, vechten, de eerste quest, en wat er gebeurt als je doodgaat.',
  'guide.description.classes': 'Elke klasse van Ostravel met haar wapen, haar bereik en al haar vaardigheden.',
  'guide.description.gear':
    'Wat elke rang uitrusting kost om te smeden, waar het metaal ligt, en wat je bij versterken riskeert.',
  'guide.description.companions':
    'Rijdieren en geesten in Ostravel: hoe je ze roept, met welke kansen, en wat fusie doet.',
  'guide.description.world': 'Elk gebied van de veldtocht met zijn niveaus, mensen, wezens, metalen en quests.',
  'guide.description.quests':
    'Elke quest van Ostravel: het hoofdverhaal, de klusjes en de dagelijkse opdrachten van de prikborden.',
  'guide.description.dungeons': 'Waar je de kerkers van Ostravel binnengaat, wat een kaartje opent, en voor wie.',
  'guide.description.faq': 'Antwoorden over accounts, opslaan, spelen met vrienden, snelheid en meer.',
  'guide.play': 'Spelen',
  'guide.skip': 'Naar de pagina',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Pagina’s',
  'guide.search.label': 'Zoek in de wiki',
  'guide.search.placeholder': 'Zoeken',
  'guide.search.noResults': 'Geen resultaten in de KAL7-wiki. Probeer een ander woord.',
  'guide.search.typePage': 'Pagina',
  'guide.search.typeClass': 'Klasse',
  'guide.search.typeAbility': 'Vaardigheid',
  'guide.search.typeZone': 'Gebied',
  'guide.language.label': 'Taal',
  'guide.language.select': 'Kies een taal',
  'guide.breadcrumb.label': 'Waar je bent',
  'guide.breadcrumb.home': 'KAL7-wiki',
  'guide.seq.label': 'Verder lezen',
  'guide.seq.prev': 'Hiervoor',
  'guide.seq.next': 'Lees verder',
  'guide.toc.heading': 'Op deze pagina',
  'guide.notFound.title': 'Deze pagina bestaat niet',
  'guide.notFound.body':
    'Het adres is misschien oud, of heeft een letter te veel. Zoek wat je in gedachten had, of begin vooraan.',
  'guide.notFound.search': 'Zoek in de wiki',
  'guide.notFound.home': 'Naar de voorpagina',
  'guide.ostravel.faq.lead': 'Korte antwoorden op wat het vaakst gevraagd wordt.',
  'guide.ostravel.faq.q1': 'Klassiek of KAL7: wat moet ik spelen?',
  'guide.ostravel.faq.a1':
    'Klassiek is het rustigste van de twee: je verkent open landen, vecht elk gevecht zelf en groeit tot niveau {classicCap}. KAL7 vertelt één lang verhaal door {regions} gebieden, tot niveau {levelCap}, met uitrusting om te smeden en metgezellen om te verzamelen, en je personage kan zelf vechten en reizen terwijl jij toekijkt. Offline kun je beide proberen zonder iets te verliezen.',
  'guide.ostravel.faq.q2': 'Heb ik een account nodig?',
  'guide.ostravel.faq.a2':
    'Niet om offline te spelen: kies een klasse en ga naar binnen. Om online te spelen registreer je je op de startpagina met een naam en een wachtwoord.',
  'guide.ostravel.faq.q3': 'Blijft mijn personage bewaard?',
  'guide.ostravel.faq.a3':
    'Online wel: het rijk bewaart je personage, en je kunt vanaf elke computer inloggen. Offline niet. Een offline wereld bestaat tot je de pagina sluit of herlaadt, en alleen je instellingen, toetsen, actiebalken en laatste uiterlijk worden onthouden.',
  'guide.ostravel.faq.q4': 'Hoe speel ik met vrienden?',
  'guide.ostravel.faq.a4':
    'Kies online hetzelfde rijk. Rechtsklik daar op een vriend om hem voor je groep uit te nodigen, of open het venster Sociaal ([[key:social]]) om hem te vinden. Een van jullie kan ook voor een avond een rijk op de eigen computer draaien.',
  'guide.ostravel.faq.q5': 'Waarom is het spel traag?',
  'guide.ostravel.faq.a5':
    'Open het spelmenu en kies eerst een lager profiel bij Beeld. Helpt dat niet, voeg dan [[switch:diagnostics]] toe aan het adres van het spel en betreed een wereld: een korte scan noemt wat het spel op jouw computer vertraagt, en wat je eraan kunt doen.',
  'guide.ostravel.faq.q6': 'Kan ik zelf een kaart maken?',
  'guide.ostravel.faq.a6':
    'Ja, in de [[editor]]. Je vormt het land en schildert het, bouwt erop en bevolkt het, en loopt er dan met één klik zelf in. Zonder account blijven je kaarten in je browser.',
  'guide.ostravel.faq.q7': 'Waarom hoor ik niets?',
  'guide.ostravel.faq.a7':
    'Browsers houden een pagina stil tot je erin klikt of een toets indrukt. Ligt het daar niet aan, open dan het spelmenu: de volumes staan bij Geluid, en de muziek heeft daar een eigen schakelaar. Misschien heeft de browser ook het tabblad gedempt.',
  'guide.ostravel.faq.q8': 'Ik zit vast. Hoe kom ik los?',
  'guide.ostravel.faq.a8':
    'Open het spelmenu, kies ‘Ik zit vast’ en blijf stilstaan terwijl er wordt afgeteld: je wordt naar het dichtstbijzijnde kerkhof gebracht. In een gevecht werkt het niet, en vanaf niveau {weakFrom} ben je daarna een tijdje zwak.',
  'guide.ostravel.faq.editor': 'kaarteditor',
  'guide.ostravel.world.lead':
    'De veldtocht voert door {regions} gebieden, het ene na het andere. Elk eindigt bij een poort die opengaat als het verhaal verteld is.',
  'guide.ostravel.world.levels': 'Niveau {first} tot {last}',
  'guide.ostravel.world.city': 'Stad',
  'guide.ostravel.world.people': 'Mensen',
  'guide.ostravel.world.creatures': 'Wezens',
  'guide.ostravel.world.metals': 'Metalen',
  'guide.ostravel.world.quests': 'Quests',
  'guide.ostravel.world.mapAlt': 'Kaart van {region}',
  'guide.ostravel.world.land.vale': 'Rivierdal',
  'guide.ostravel.world.land.marsh': 'Moeras',
  'guide.ostravel.world.land.gale': 'Winderig hoogland',
  'guide.ostravel.world.land.dusk': 'Schemerbossen',
  'guide.ostravel.world.land.cave': 'Rotsholte',
  'guide.ostravel.world.land.haunt': 'Spookgrond',
  'guide.ostravel.world.land.peaks': 'Bergen',
  'guide.ostravel.world.land.fen': 'Ven',
  'guide.ostravel.world.land.jungle': 'Jungle',
  'guide.ostravel.world.land.desert': 'Woestijn',
  'guide.ostravel.world.land.volcano': 'Vulkaan',
  'guide.ostravel.world.land.ember': 'Geblakerd land',
  'guide.ostravel.world.land.frost': 'Sneeuwvelden',
  'guide.ostravel.world.land.night': 'Land van de nacht',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Een dorp aan een voorde dat nooit zijn deuren op slot deed, tot de wolven op klaarlichte dag naar het water kwamen. Elke reis begint op het plein, vlak bij de eerste van de vonken.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Een dam door riet en traag water, waarop volgeladen karren verdwijnen tussen de ene vloedpaal en de volgende. Een oude poort verbindt hem met de voorde, en voorbij de hangbrug begint het bos.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Een oud bos dat zweeg toen zijn eerste boom werd geveld voor een rechte weg. Hier wonen jagers die niemand vertrouwen die daarlangs komt, en dakloze geesten die graag met je mee willen.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Een stad op terrassen, met een poort die iemand van binnenuit heeft geopend. Waar ze op staat is ouder dan haar muren, en is doorgezaagd.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'De grond scheurde hier in één nacht open, en de doden stonden op om te kijken. De meesten zijn alleen nieuwsgierig, maar dat maakt ze niet makkelijker naar huis te sturen.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Langs de trappen van deze crypten branden kaarsen, één voor elke dode. De laatste tijd gaan ze uit, en wie de weg omlaag kende, ging het eerst.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'In deze galerijen van bot weegt iemand waarmee mensen begraven zijn, en schrijft er een etiket bij. Op een van de drempels ligt sneeuw.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Een vesting in de mist, belegerd door doden die nooit genoeg krijgen van trommelen. De commandant draagt binnen handschoenen, en daar is een reden voor.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lantaarns geven de enige veilige vaargeul door dit ven aan, en de laatste tijd zijn het er meer dan de lantaarnopsteekster heeft aangestoken. Volg de verkeerde, en je komt de schuiten tegen.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Een verdronken vallei, vanaf de bodem geregeerd door een koning die al honderd jaar geen gezelschap heeft. Wie erlangs wil, betaalt hem met een licht.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Warm, stil water tussen wortels zo hoog als huizen, met gezonken schuiten erin en iets heel groots dat erbovenop ligt. De lantaarnopsteekster Ada is alvast vooruitgegaan, zoals altijd.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Een havenstad zonder handel, sinds een schip dat in niemands boek staat alle ligplaatsen heeft ingenomen. Ze vaart uit met het volgende springtij.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Waar één ademtocht lang een valse middag brandde, is het zand gesmolten tot glas dat de schaduwen nog vasthoudt. Water is hier schaars, en sommigen vragen geld voor schaduw.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'De graven van een heel volk, waarvan de koningen ’s nachts zijn gaan praten. Eén van hen heeft een aanbod gekregen.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Een vulkaan die slaapt onder een dunne korst, waar je alleen in andermans voetstappen overheen komt. Op de helling hamert de beste smid ter wereld zo langzaam als hij kan.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Een smidse zo groot als een stad, waarin honderden mensen een zon maken. Geen van hen is een gevangene, en dat maakt het moeilijker.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Wolven en rendieren vluchten zij aan zij over deze sneeuw, en alles heeft twee schaduwen. Neem wol mee, en ga opzij voor wie haast heeft.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Een pas waarvan de poort ooit dicht bleef voor wie ervoor stond te bevriezen. De jarl slaapt sindsdien slecht, en een storm sluit de weg naar het noorden af.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Hier is het altijd het uur voor de ochtend, en klokken zetten de laatste stap niet. Mensen vinden elkaar langs een draad, en soms lacht er een kind.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Een stadje met gele ramen, twaalf winters lang netjes gehouden voor mensen die nog niet wakker zijn. Boven de lantaarntoren wordt de zon afgedekt, steen voor steen.',
  'guide.ostravel.quests.lead':
    'Elke quest van de veldtocht, in de volgorde waarin je ze tegenkomt. Hoe het verhaal afloopt, lees je hier niet.',
  'guide.ostravel.quests.catalog': 'Hoeveel het er zijn',
  'guide.ostravel.quests.group.main': 'Hoofdverhaal',
  'guide.ostravel.quests.group.side': 'Nevenquests',
  'guide.ostravel.quests.group.repeatable': 'Herhaalbare quests',
  'guide.ostravel.quests.campaign.title': 'Hoe de veldtocht verloopt',
  'guide.ostravel.quests.campaign.body':
    'Het hoofdverhaal is één keten: elke quest volgt op de vorige, en de laatste van een gebied opent de weg naar het volgende. Alleen daarmee krijg je al genoeg ervaring om het land bij te houden. Nevenquests zijn korte klusjes voor mensen die je onderweg ontmoet, en je doet ze in elke volgorde.\nHerhaalbare quests hangen aan het prikbord van elk gebied. Ze komen elke dag terug, en elke keer kiest het bord {boardPicks} van zijn taken voor je.',
  'guide.ostravel.quests.objectives.title': 'Wat je te doen krijgt',
  'guide.ostravel.quests.objectives.body':
    'Vechten is er maar een deel van. Je volgt sporen, herstelt wat stuk is, brengt berichten over, houdt een plek tot er hulp komt, en loopt naast mensen die ongedeerd moeten aankomen. De dingen en vijanden van je quest zijn alleen van jou, en niemand kan ze je afpakken.\nSommige stappen zijn lessen. Ze wachten tot je het zelf hebt gedaan, zoals een drankje drinken of een stuk smeden, en ze nemen mee wat je daarvoor nodig hebt.',
  'guide.ostravel.dungeons.lead':
    'Sommige kerkers staan open voor iedereen, andere horen bij de veldtocht en openen met een kaartje.',
  'guide.ostravel.dungeons.open': 'Open kerkers',
  'guide.ostravel.dungeons.openBody': 'In de landen van Klassiek. Geen kaartje nodig.',
  'guide.ostravel.dungeons.ticketed': 'Kerkers met een kaartje',
  'guide.ostravel.dungeons.ticketedBody':
    'Ze hebben geen eigen deur. Waar een quest van de veldtocht je er een in stuurt, begint hij zodra je op de plek komt. Je gaat alleen naar binnen, en het kost {cost} van je dagelijkse kaartjes. Je hebt er {cap}, en ze worden elke dag om {hour}:00 UTC aangevuld. Deze quests van het hoofdverhaal kosten geen kaartje: {freeQuests}. Gevechtskracht vat je gezondheid, aanval, verdediging en trefzekerheid samen in één getal: vergelijk de jouwe, in het personagevenster ([[key:char]]), met de aanbevolen. Je kunt ook met minder naar binnen.',
  'guide.ostravel.dungeons.ticketName': 'Proef {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Niveau {level}, berekend op {players} spelers',
  'guide.ostravel.dungeons.recommended': 'Aanbevolen gevechtskracht: {power}',
  'guide.words.idle':
    'de het een ik jij je hij zij ze wij we jullie mij me mijn jouw jou zijn haar ons onze is ben bent was wordt word worden heb hebt heeft hebben kan kun kunnen moet moeten mag wil willen zou er en of maar niet geen wel hoe wat waar wanneer waarom wie welke welk waarmee waarvoor dit dat deze die in op aan bij met van voor naar uit om te door als dan daar hier ook nog al zo gaan ga gaat doen doe doet maken maak maakt vind vinden krijg krijgen kom komen nodig gebruik gebruiken spel speel spelen iets alsjeblieft',
  'guide.words.verbs':
    'kopen koop verkopen vrijspelen openen veranderen wisselen wijzigen kiezen nemen pakken zien kijken beginnen starten leren aanmaken verkrijgen',
  'guide.words.home.facts': 'hoeveel aantal groot maximum maximaal',
  'guide.words.home.journey': 'verhaal plot campagne lang lengte einde begin uitspelen',
  'guide.words.home.systems': 'verschil versies twee klassiek modus modi spelmodus',
  'guide.words.home.pages': 'overzicht inhoud onderwerpen',
  'guide.words.how-to-play':
    'tutorial gids beginner beginners nieuw nieuwe tips hulp basis besturing beginnen leren uitleg spelen speel',
  'guide.words.how-to-play.modes':
    'alleen solo multiplayer server installeren downloaden weg verdwenen modus modi spelmodus offline online',
  'guide.words.how-to-play.choosing':
    'beginnen starten nieuw aanmaken personage kiezen beginner beginners makkelijk aanbevolen server klasse klassen beste goede goed noob kal7 klassiek',
  'guide.words.how-to-play.moving':
    'besturing bewegen lopen rennen camera zoomen kijken draaien muis vechten gevecht aanvallen slaan richten schieten spreuk spreuken cooldown praten npc oppakken buit voorwerpen items',
  'guide.words.how-to-play.keys':
    'toets toetsen toetsenbord sneltoetsen besturing knoppen instellen wijzigen veranderen springen inventaris tas rugzak openen kaart chat',
  'guide.words.how-to-play.devices':
    'telefoon mobiel smartphone tablet iphone android ipad aanraakscherm touch controller joystick gamepad',
  'guide.words.how-to-play.quest': 'eerste volgende waarheen beginnen verdwaald doel marker npc tutorial quest kaart',
  'guide.words.how-to-play.auto':
    'automatisch afk bot auto autoplay farmen grinden levelen vanzelf zelf jagen monsters',
  'guide.words.how-to-play.dying':
    'dood doodgaan sterven sterf gestorven gedood herleven herrijzen respawn begraafplaats kerkhof lijk lichaam verliezen verlies straf zwakte zwak',
  'guide.words.classes': 'klasse rol rollen held personage',
  'guide.words.classes.all': 'vergelijken wapen wapens verschillen kiezen klasse bereik',
  'guide.words.classes.skillUnlocks':
    'skill skills spreuk spreuken vaardigheid training trainen vrijspelen verbeteren boek boeken ultimate ulti',
  'guide.words.class.warrior': 'krijger tank ridder vechter zwaard zwaardvechter',
  'guide.words.class.elementalist': 'magiër tovenaar heks magie vuur ijs bliksem staf',
  'guide.words.class.taoist': 'genezer healer genezen heelt helen priester monnik sjamaan ondersteuning',
  'guide.words.class.arbalist': 'boogschutter schutter jager boog kruisboog pijl afstand dief onzichtbaar gif',
  'guide.words.class.lancer': 'speer lans speervechter ridder',
  'guide.words.gear': 'spullen items voorwerpen harnas pantser wapen wapens beter',
  'guide.words.gear.inventory':
    'harnas pantser wapen wapens helm laarzen ring kopen winkel handelaar verkoper drop drops buit loot betere nieuwe',
  'guide.words.gear.progression':
    'craften vervaardigen maken smid aambeeld werkplaats harnas wapen zwaard verbeteren upgraden versterken sterker betoveren rol kapot breken breekt gebroken vernietigd verliezen mislukken mislukt risico beschermen bescherming slagingskans kans',
  'guide.words.gear.ranks':
    'kleur kleuren zeldzaamheid kwaliteit graad gewoon zeldzaam episch legendarisch mythisch wit groen blauw paars oranje rood kosten prijs materialen vereist beste',
  'guide.words.gear.metalConversion': 'omzetten ruilen omruilen smelten combineren omvormen oud over staven koper',
  'guide.words.gear.miningSources':
    'erts ertsen mijnen mijnbouw delven mijn houweel ader verzamelen grondstoffen materialen farmen ijzer staal donkerstaal',
  'guide.words.gear.miningBands': 'erts ertsen plek plekken locatie farmen delven kaart ijzer',
  'guide.words.gear.codex':
    'prestaties prestatie achievements verzameling verzamelen album encyclopedie bonus permanent beloning beloningen',
  'guide.words.companions': 'huisdier huisdieren dier dieren pet maatje verzameling album',
  'guide.words.companions.spirits': 'huisdier pet spook fee oproepen bonus buff',
  'guide.words.companions.mounts': 'paard paarden pony rijden berijden rijdier draak snelheid sneller',
  'guide.words.companions.summon':
    'gacha trekken loterij oproepen ticket tickets kans kansen percentage geluk fuseren samenvoegen combineren dubbele duplicaten vrijspelen legendarisch episch zeldzaam album verzameling paard paarden pony rijdier rijdieren mount draak geest geesten huisdier huisdieren pet kopen',
  'guide.words.world': 'kaart wereldkaart wereld zone zones streek land landen plaats plaatsen stad steden dorp npc',
  'guide.words.land.vale': 'rivier dal weide dorp startgebied',
  'guide.words.land.marsh': 'moeras riet',
  'guide.words.land.gale': 'heuvels hoogland ruïnes wind',
  'guide.words.land.dusk': 'bos bossen woud bomen',
  'guide.words.land.cave': 'grot grotten crypte ondergronds',
  'guide.words.land.haunt': 'spoken ondoden kerkhof skeletten',
  'guide.words.land.peaks': 'berg kasteel fort mist',
  'guide.words.land.fen': 'moeras veen',
  'guide.words.land.jungle': 'jungle oerwoud tropen mangrove',
  'guide.words.land.desert': 'woestijn zand duinen piramide graven',
  'guide.words.land.volcano': 'vulkaan lava vuur',
  'guide.words.land.ember': 'lava vuur as smederij',
  'guide.words.land.frost': 'sneeuw ijs winter koud toendra',
  'guide.words.land.night': 'nacht donker duisternis',
  'guide.words.quests': 'missie missies opdrachten taken lijst',
  'guide.words.quests.catalog': 'hoeveel aantal totaal',
  'guide.words.quests.campaign':
    'level levelen niveau stijgen lvl ervaring xp ep snel sneller voortgang volgende gebied regio openen vrijspelen poort geblokkeerd dagelijks dagelijkse dailies zijquests prikbord volgorde',
  'guide.words.quests.objectives':
    'soorten escorteren begeleiden beschermen verdedigen verzamelen doden bezorgen volgen sporen vast voltooien afmaken doelen',
  'guide.words.quests.main': 'hoofdquest hoofdquests verhaal hoofdstukken lijst',
  'guide.words.quests.side': 'zijquest zijquests optioneel lijst',
  'guide.words.quests.repeatable': 'dagelijks dagelijkse dailies herhaalbaar prikbord premie',
  'guide.words.dungeons': 'dungeon dungeons instance beproeving',
  'guide.words.dungeons.open': 'dungeon instance klassiek',
  'guide.words.dungeons.ticketed':
    'dungeon ingang binnengaan ticket tickets pogingen limiet dag reset tijd solo alleen groep kracht score zwak moeilijk moeilijkheid aanbevolen vereist niveau gevechtskracht',
  'guide.words.faq': 'hulp probleem problemen antwoorden faq',
  'guide.words.faq.q1': 'verschil vergelijken beter klassiek maximum maximaal modus modi spelmodus kal7',
  'guide.words.faq.q2': 'account aanmelden registreren inloggen login',
  'guide.words.faq.q3':
    'opslaan opgeslagen save voortgang kwijt verdwenen weg verliezen herladen verdergaan apparaat overzetten',
  'guide.words.faq.q4': 'vriend vriendin vrienden samen groep party team uitnodigen multiplayer coop server',
  'guide.words.faq.q5':
    'lag lagt traag hapert haperen schokkerig fps prestaties vastloopt bevriest graphics beeldkwaliteit computer pc laptop oude',
  'guide.words.faq.q6': 'editor maken bouwen eigen zelf wereld level',
  'guide.words.faq.q7': 'geluid audio muziek volume stil stilte gedempt hoor horen stemmen luidsprekers koptelefoon',
  'guide.words.faq.q8': 'vastzitten vast klem gevangen gat gevallen loskomen bevrijden rots muur bewegen',
};
