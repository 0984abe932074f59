import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Spillerguide',
  'guide.ostravel.home.title': 'Kom på benene, og find så din vej',
  'guide.ostravel.home.lead':
    'Ved middagstid står der ulve i vadestedet, og nogen er ved at bære lyset bort. Her lærer du at følge efter ham og kan slå alt op, du møder undervejs.',
  'guide.ostravel.home.play': 'Spil nu',
  'guide.ostravel.home.learn': 'Lær at spille',
  'guide.ostravel.home.facts': 'Spillet i fire tal',
  'guide.ostravel.home.factClasses': 'Klasser',
  'guide.ostravel.home.factMaps': 'Områder',
  'guide.ostravel.home.factQuests': 'Opgaver',
  'guide.ostravel.home.factCap': 'Højeste niveau',
  'guide.ostravel.home.journey': 'Én lang vej',
  'guide.ostravel.home.journeyBody':
    'Den begynder ved {firstRegion}, fører gennem {regions} områder og ender under en formørket sol ved {lastRegion}. Du kan gå den selv eller lade din figur tage næste skridt, mens du ser på.',
  'guide.ostravel.home.systems': 'Hvilket spil er dette?',
  'guide.ostravel.home.systemsBody':
    'Ostravel rummer to spil i samme verdensmotor, og denne wiki handler om KAL7: dets kampagne, smedje og ledsagere. Klassisk er det andet valg på startskærmen med egne lande, klasser og regler.',
  'guide.ostravel.home.pages': 'Slå noget op',
  'guide.ostravel.how-to-play.lead':
    'Ingen download og ingen konto: et minut efter at du har åbnet siden, står du ved vadestedet. Dette er alt, du behøver til den første aften.',
  'guide.ostravel.how-to-play.modes.title': 'Offline eller online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline kører hele verden i din browser, kun for dig og med det samme. Den varer, så længe siden er åben: lukker du den, er figuren væk. Kun dine indstillinger, taster, handlingsbjælker og dit seneste udseende huskes.\nOnline deler du et rige med andre. Du opretter dig med navn og adgangskode, og riget gemmer din figur med alt, den ejer, så du kan fortsætte på en anden maskine.',
  'guide.ostravel.how-to-play.choosing.title': 'Sådan vælger du KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline har skærmen, hvor du vælger klasse, to knapper over klasserne: Klassisk og KAL7. Tag KAL7, en af dets {classes} klasser og et navn, og gå ind. Siden husker valget til næste gang.\nOnline spiller hvert rige et af de to spil, og listen over riger siger hvilket. Siden [[classes]] viser, hvordan klasserne adskiller sig; vil du helst ikke tænke over det, så tag {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Gå, vælg mål og kæmp',
  'guide.ostravel.how-to-play.moving.body':
    'Gå med [[key:forward]], [[key:back]], [[key:strafeLeft]] og [[key:strafeRight]]. Hold højre museknap nede, og træk for at se dig om og styre; hjulet bringer dig tættere på.\nTryk [[key:target]] for nærmeste fjende, eller klik på den. Så begynder [[key:attack]] dit angreb, og taltasterne bruger evnerne på din handlingsbjælke. Hver evne koster mana og skal så hvile lidt, før du kan bruge den igen. Dine slag fylder også en måler, og når den er fuld, er din ultimative evne klar.\nGå hen til en person, eller til noget, du skal bruge til en opgave, og tryk [[key:interact]]. Det, dine fjender taber, er dit med det samme: du behøver ikke bukke dig efter det.',
  'guide.ostravel.how-to-play.keys.title': 'Tasterne',
  'guide.ostravel.how-to-play.keys.body':
    'Dette er de taster, spillet kommer med. Du kan ændre dem alle i spilmenuen under Taster.',
  'guide.ostravel.how-to-play.keys.action': 'Hvad den gør',
  'guide.ostravel.how-to-play.keys.key': 'Tast',
  'guide.ostravel.how-to-play.devices.title': 'Med berøring eller gamepad',
  'guide.ostravel.how-to-play.devices.body':
    'På telefon eller tablet går din venstre tommelfinger, og din højre ser sig om. En ring af knapper i nederste højre hjørne rummer dit angreb og dine evner, og alt andet ligger bag knappen Mere.\nEn gamepad virker, så snart du trykker på en af dens knapper. Venstre pind går, og højre ser; hold en aftrækker, og tryk på en retning eller en frontknap for at bruge en evne. I vinduer flytter venstre pind fra felt til felt.',
  'guide.ostravel.how-to-play.quest.title': 'Din første opgave',
  'guide.ostravel.how-to-play.quest.body':
    'Du begynder på torvet i {firstRegion}. Find {firstGiver}, og tryk [[key:interact]]: historien begynder med {firstQuest}. Oversigten ved siden af billedet siger, hvad der kommer nu, og kortet ([[key:map]]) viser hvor.\nDe første opgaver lærer dig også resten, én ting ad gangen: at drikke en trylledrik, at tage det på, du finder, og at gøre det stærkere. De står alle på siden [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Automatisk kamp og autorejse',
  'guide.ostravel.how-to-play.auto.body':
    'Tryk [[key:toggleAutoBattle]], og din figur rydder jorden omkring det sted, hvor den står. Den vælger sine evner, drikker trylledrikke, når det kniber, og vender tilbage til stedet, når intet er tilbage. Gå med dine egne taster, og den adlyder straks; slip, og den forsvarer det sted, du har ført den til.\nAutorejsen går videre. Start den i opgaveoversigten, og figuren går ad vejen, taler med folk, samler og kæmper sig gennem historien. Den venter på dig, hvor kun du kan bestemme: ved lektioner, i værkstedet, og når varer skal afleveres.',
  'guide.ostravel.how-to-play.dying.title': 'At dø og komme tilbage',
  'guide.ostravel.how-to-play.dying.body':
    'Alle dør nu og da, og det koster dig hverken udstyr eller erfaring. Slip ånden fri, og du vågner på områdets kirkegård. Løb tilbage til din krop, så rejser du dig ved siden af den med en del af dit helbred.\nLigger den mellem for mange fjender, så tal i stedet med Den Blege Vogter på kirkegården. Du er straks tilbage, men efter dine første få niveauer gør det dig svag et stykke tid.',
  'guide.ostravel.classes.lead':
    'Hver klasse har sit eget våben, kæmper på sin egen afstand og lærer evner, som ingen anden har.',
  'guide.ostravel.classes.title': 'Alle klasser',
  'guide.ostravel.classes.weapon': 'Våben',
  'guide.ostravel.classes.damage': 'Skade',
  'guide.ostravel.classes.range': 'Rækkevidde',
  'guide.ostravel.classes.skills': 'Evner',
  'guide.ostravel.classes.skillUnlocks.title': 'At lære evner',
  'guide.ostravel.classes.skillUnlocks.body':
    'Du begynder med {startingSkills} evner. De andre kommer af sig selv, når du stiger, den sidste af dem på niveau {lastSkillLevel}. Hver kan studeres videre med kundskabsbøger op til niveau {skillCap}: så rammer den hårdere eller varer længere.\nDesuden har hver klasse en ultimativ evne. Den er der fra begyndelsen og er klar, når dine slag har fyldt dens måler.',
  'guide.ostravel.gear.lead':
    'Du bærer {slots} stykker, og hvert af dem kan smedes på ny, rang efter rang, uden at du mister det, du har gjort det til.',
  'guide.ostravel.gear.inventory.title': 'Hvor udstyr kommer fra',
  'guide.ostravel.gear.inventory.body':
    'Et første sæt er til salg i {firstRegion}. Væsner taber stykker til din egen klasse, og kun dem, du ikke har endnu. Stærke fjender taber dem oftere, og de største altid. Du kan også selv smede hvert stykke, og så har heldet intet at skulle have sagt.',
  'guide.ostravel.gear.progression.title': 'At smede og forbedre',
  'guide.ostravel.gear.progression.body':
    'I værkstedet ([[key:crafting]]) smeder du et stykke af metal og mørkstål. Fra anden rang smeltes samme stykke af den forrige rang ned i det, og det nye beholder sin forbedring og alt, hvad der var skrevet på det.\nMed {scroll} bliver et stykke ét trin stærkere, op til +{maxEnhancement}. De første {safeSteps} trin lykkes altid. Derefter kan skriftrullen gå til spilde, og fra trinnet til +{breakingStep} ødelægger en fejl stykket. Hav {ward} på dig, før du vover det: det går i stykker i stedet for dit udstyr.\nChancerne for de trin, der kan mislykkes: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Historien sætter farten: malmen i hvert område rummer metallet til den bedste rang, du kan bære, når du forlader det.',
  'guide.ostravel.gear.progression': 'Hvad hver rang koster',
  'guide.ostravel.gear.rankTitle': 'Rang: {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} og {darksteel} mørkstål pr. stykke',
  'guide.ostravel.gear.commonRequirement': 'Bæres fra niveau {level}. Kræver intet tidligere stykke.',
  'guide.ostravel.gear.previousItemRequirement':
    'Bæres fra niveau {level}. Forbruger samme stykke af den forrige rang.',
  'guide.ostravel.gear.metalConversion.title': 'At gøre metal til bedre metal',
  'guide.ostravel.gear.metalConversion.body':
    'Metal, du er vokset fra, er ikke tabt. I værkstedet bliver {conversion} stykker af én slags, med lidt kobber, til ét af den næste. Det er en langsom vej op, så grav dér, hvor det rette metal ligger, hvis du kan nå derhen.',
  'guide.ostravel.gear.miningSources.title': 'Hvor metal kommer fra',
  'guide.ostravel.gear.miningSources.body':
    'Malm ligger langs vejene i hvert område, og enhver hakke duer. Nogle årer rummer også mørkstål. De daglige ordrer på hver opslagstavle betaler med områdets metal og med mørkstål.',
  'guide.ostravel.gear.miningBands': 'Hvilket område rummer hvilket metal',
  'guide.ostravel.gear.miningBandTitle': 'Område {first} til {last}',
  'guide.ostravel.gear.miningBandSingle': 'Område {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Kodeks',
  'guide.ostravel.gear.codexBody':
    'Fra niveau {level} belønner kodeks samlere. Nogle af dets poster tager materialer fra dig, andre ser kun på, hvad du ejer, og hver, du fuldfører, gør dig stærkere for altid.',
  'guide.ostravel.companions.lead':
    'Et ridedyr bærer dig, og en ånd låner dig sin styrke. Du har én af hver ved din side og mange flere at vælge imellem.',
  'guide.ostravel.companions.spirits': 'Ånder',
  'guide.ostravel.companions.spiritsBody':
    'Der er {count} ånder. Den, du kalder på, øger dit angreb, dit forsvar og dit sigte, og nu og da giver den et af dine slag noget af sit eget.',
  'guide.ostravel.companions.mounts': 'Ridedyr',
  'guide.ostravel.companions.mountsBody':
    'Der er {count} ridedyr, fra ponyer til drager. De bedre løber hurtigere, gør dine slag raskere og gør dig sværere at såre.',
  'guide.ostravel.companions.gradeCount': 'De findes i {count} grader, fra {lowestGrade} til {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Billetter, odds og fusion',
  'guide.ostravel.companions.summon.body':
    'Ridedyr og ånder lystrer billetter. {mountQuest} åbner vejen til ridedyr, {spiritQuest} vejen til ånder, og begge giver dig billetter at begynde med. Derefter betaler de daglige ordrer på hver opslagstavle én af hver.\n{ticketOdds}\nDet, der er af graden {confirmedGrade} eller bedre, viser sig først for dig og er dit, når du har accepteret det.\nDem, du ikke behøver, kan blive til én, du gør: sammensmelt {copies} af samme grad, så får du én tilbage. Chancen for, at den er af næste grad, er {fusionChance}; ellers er den af samme. Hver slags, du nogensinde har ejet, øger din styrke en smule for altid, også når du har smeltet den om.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Daggrybillet til ridedyr',
  'guide.ostravel.companions.mount-ticket-twilight': 'Tusmørkebillet til ridedyr',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Daggrybillet til ånder',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Solnedgangsbillet til ånder',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} Wiki',
  'guide.tagline': 'Hvordan man begynder, og alt, der er værd at slå op, læst fra selve spillet.',
  'guide.nav.home': 'Spillerguide',
  'guide.nav.how-to-play': 'Sådan spiller du',
  'guide.nav.classes': 'Klasser',
  'guide.nav.gear': 'Udstyr',
  'guide.nav.companions': 'Ledsagere',
  'guide.nav.world': 'Områder',
  'guide.nav.quests': 'Opgaver',
  'guide.nav.dungeons': 'Grotter',
  'guide.nav.faq': 'Spørgsmål',
  'guide.group.begin': 'Begynd',
  'guide.group.character': 'Figur',
  'guide.group.world': 'Verden',
  'guide.group.help': 'Hjælp',
  'guide.description.home': 'Lær at spille Ostravel, og slå dets klasser, områder, opgaver, udstyr og grotter op.',
  'guide.description.how-to-play':
    'De første skridt i Ostravel: styring, kamp, den første opgave, og hvad der sker, når du dør.',
  'guide.description.classes': 'Alle Ostravels klasser med våben, rækkevidde og alle deres evner.',
  'guide.description.gear':
    'Hvad hver rang udstyr koster at smede, hvor dens metal brydes, og hvad forbedring risikerer.',
  'guide.description.companions':
    'Ridedyr og ånder i Ostravel: hvordan de kaldes, med hvilke odds, og hvad fusion gør.',
  'guide.description.world': 'Alle kampagnens områder med niveauer, folk, væsner, metaller og opgaver.',
  'guide.description.quests': 'Alle Ostravels opgaver: hovedhistorien, ærinderne og opslagstavlernes daglige ordrer.',
  'guide.description.dungeons': 'Hvor Ostravels grotter har deres indgang, hvad en billet åbner, og for hvem.',
  'guide.description.faq': 'Svar om konti, gemte figurer, spil med venner, fart og mere.',
  'guide.play': 'Spil',
  'guide.skip': 'Gå til siden',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Sider',
  'guide.search.label': 'Søg i wikien',
  'guide.search.placeholder': 'Søg',
  'guide.search.noResults': 'Ingen resultater i KAL7-wikien. Prøv et andet ord.',
  'guide.search.typePage': 'Side',
  'guide.search.typeClass': 'Klasse',
  'guide.search.typeAbility': 'Evne',
  'guide.search.typeZone': 'Område',
  'guide.language.label': 'Sprog',
  'guide.language.select': 'Vælg et sprog',
  'guide.breadcrumb.label': 'Hvor du er',
  'guide.breadcrumb.home': 'KAL7-wiki',
  'guide.seq.label': 'Læs videre',
  'guide.seq.prev': 'Før denne',
  'guide.seq.next': 'Læs nu',
  'guide.toc.heading': 'På denne side',
  'guide.notFound.title': 'Siden findes ikke',
  'guide.notFound.body':
    'Adressen er måske gammel eller har et bogstav for meget. Søg efter det, du tænkte på, eller begynd forfra.',
  'guide.notFound.search': 'Søg i wikien',
  'guide.notFound.home': 'Til forsiden',
  'guide.ostravel.faq.lead': 'Korte svar på det, der oftest spørges om.',
  'guide.ostravel.faq.q1': 'Klassisk eller KAL7: hvad skal jeg spille?',
  'guide.ostravel.faq.a1':
    'Klassisk er det langsomme: du udforsker åbne lande, kæmper selv hver kamp og vokser op til niveau {classicCap}. KAL7 fortæller én lang historie gennem {regions} områder op til niveau {levelCap}, med udstyr at smede og ledsagere at samle, og din figur kan kæmpe og rejse selv, mens du ser på. Du kan prøve begge offline uden at miste noget.',
  'guide.ostravel.faq.q2': 'Skal jeg have en konto?',
  'guide.ostravel.faq.a2':
    'Ikke for at spille offline: vælg en klasse, og gå ind. For at spille online opretter du dig med navn og adgangskode på startsiden.',
  'guide.ostravel.faq.q3': 'Bliver min figur gemt?',
  'guide.ostravel.faq.a3':
    'Online, ja: riget gemmer din figur, og du kan logge ind fra enhver maskine. Offline gør den ikke. En offlineverden varer, til du lukker eller genindlæser siden, og kun dine indstillinger, taster, handlingsbjælker og dit seneste udseende huskes.',
  'guide.ostravel.faq.q4': 'Hvordan spiller jeg med venner?',
  'guide.ostravel.faq.a4':
    'Vælg samme rige online. Højreklik dér på en ven for at invitere til din gruppe, eller åbn vinduet Socialt ([[key:social]]) for at finde vennen. En af jer kan også være vært for et rige for aftenen på sin egen computer.',
  'guide.ostravel.faq.q5': 'Hvorfor er spillet langsomt?',
  'guide.ostravel.faq.a5':
    'Åbn spilmenuen, og vælg først en lavere profil under Grafik. Hjælper det ikke, så føj [[switch:diagnostics]] til spillets adresse, og gå ind i en verden: en kort test siger så, hvad der sinker det på din maskine, og hvad du kan gøre ved det.',
  'guide.ostravel.faq.q6': 'Kan jeg lave mit eget kort?',
  'guide.ostravel.faq.a6':
    'Ja, i [[editor]]. Du former landet og maler det, bygger på det og befolker det, og går så selv ind i det med ét klik. Uden konto bliver dine kort i din browser.',
  'guide.ostravel.faq.q7': 'Hvorfor hører jeg ingenting?',
  'guide.ostravel.faq.a7':
    'Browsere holder en side tavs, indtil du klikker i den eller trykker på en tast. Er det ikke det, så åbn spilmenuen: lydstyrkerne står under Lyd, og musikken har sin egen kontakt dér. Browseren kan også have slået lyden fra i fanen.',
  'guide.ostravel.faq.q8': 'Jeg sidder fast. Hvordan kommer jeg fri?',
  'guide.ostravel.faq.a8':
    'Åbn spilmenuen, vælg »Kom fri«, og stå stille, mens der tælles ned: du føres til den nærmeste kirkegård. I kamp virker det ikke, og fra niveau {weakFrom} gør det dig svag et stykke tid.',
  'guide.ostravel.faq.editor': 'kortredigeringen',
  'guide.ostravel.world.lead':
    'Kampagnen fører gennem {regions} områder, det ene efter det andet. Hvert ender ved en port, der åbner, når dets historie er fortalt.',
  'guide.ostravel.world.levels': 'Niveau {first} til {last}',
  'guide.ostravel.world.city': 'By',
  'guide.ostravel.world.people': 'Folk',
  'guide.ostravel.world.creatures': 'Væsner',
  'guide.ostravel.world.metals': 'Metaller',
  'guide.ostravel.world.quests': 'Opgaver',
  'guide.ostravel.world.mapAlt': 'Kort over {region}',
  'guide.ostravel.world.land.vale': 'Floddal',
  'guide.ostravel.world.land.marsh': 'Mose',
  'guide.ostravel.world.land.gale': 'Forblæst højland',
  'guide.ostravel.world.land.dusk': 'Tusmørkeskove',
  'guide.ostravel.world.land.cave': 'Klippelavning',
  'guide.ostravel.world.land.haunt': 'Hjemsøgt jord',
  'guide.ostravel.world.land.peaks': 'Bjerge',
  'guide.ostravel.world.land.fen': 'Kær',
  'guide.ostravel.world.land.jungle': 'Jungle',
  'guide.ostravel.world.land.desert': 'Ørken',
  'guide.ostravel.world.land.volcano': 'Vulkan',
  'guide.ostravel.world.land.ember': 'Svedet land',
  'guide.ostravel.world.land.frost': 'Snemarker',
  'guide.ostravel.world.land.night': 'Nattens land',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'En landsby ved et vadested, som aldrig har låst sine døre, før ulvene kom ned til vandet ved middagstid. Enhver rejse begynder på dens torv, tæt på den første af gnisterne.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'En dæmning gennem siv og langsomt vand, hvor lastede kærrer forsvinder mellem den ene vandstandspæl og den næste. En gammel port forbinder den med vadestedet, og bag hængebroen begynder skoven.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'En gammel skov, der blev tavs, da dens første træ blev fældet for en lige vejs skyld. Her bor jægere, som ikke stoler på nogen, der kommer ad vejen, og hjemløse ånder, der gerne vil med dig.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'En by på terrasser med en port, som nogen åbnede indefra. Det, den står på, er ældre end dens mure og er savet igennem.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Jorden flængedes op her på en enkelt nat, og de døde rejste sig for at kigge. De fleste af dem er bare nysgerrige, hvilket ikke gør dem lettere at sende hjem.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Lys brænder langs disse krypters trapper, ét for hver af de døde. På det seneste går de ud, og de, der kendte vejen ned, gik først.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'I disse gallerier af knogler vejer nogen det, folk blev begravet med, og skriver en etiket til det. En af dørene har sne på tærsklen.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'En fæstning i tågen, belejret af de døde, som aldrig bliver trætte af at tromme. Dens kommandant bærer handsker indendørs og har sine grunde.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lygter viser den ene sikre rende gennem dette kær, og på det seneste er der flere af dem, end lygtetænderen har tændt. Følg den forkerte, og du møder prammene.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'En druknet dal, der styres fra bunden af en konge, som ikke har haft selskab i hundrede år. Den, der vil forbi, betaler ham med et lys.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Varmt, stille vand mellem rødder så høje som huse, med sunkne pramme i og noget meget stort liggende oven på dem. Lygtetænderen Ada er gået i forvejen, som altid.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'En havneby helt uden handel, siden et skib, der ikke står i nogens bog, har taget alle dens kajpladser. Det sejler med næste springflod.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Hvor en falsk middagssol brændte i et åndedrag, er sandet smeltet til glas, der stadig holder på skyggerne. Vand er der lidt af her, og nogle tager penge for skygge.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Et helt folks grave, hvis konger er begyndt at tale om natten. En af dem har fået et tilbud.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'En vulkan, der sover under en tynd skorpe og kun kan krydses i en andens fodspor. På dens skråning hamrer verdens bedste smed så langsomt, han kan.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'En smedje så stor som en by, hvor hundredvis af mennesker laver en sol. Ingen af dem er fange, og det gør det sværere.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Ulve og rensdyr flygter side om side over denne sne, og alting har to skygger. Tag uld med, og træd til side for den, der har travlt.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Et pas, hvis port engang forblev lukket for dem, der frøs foran den. Dets jarl har ikke sovet godt siden, og en storm spærrer vejen mod nord.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Her er det altid timen før morgen, og ure tager ikke det sidste skridt. Folk finder hinanden langs en tråd, og sommetider ler et barn.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'En lille by med gule vinduer, holdt pæn gennem tolv vintre for folk, der ikke er vågnet endnu. Over dens lygtetårn dækkes solen til, sten for sten.',
  'guide.ostravel.quests.lead':
    'Alle kampagnens opgaver i den rækkefølge, du møder dem. Intet her fortæller, hvordan historien ender.',
  'guide.ostravel.quests.catalog': 'Hvor mange der er',
  'guide.ostravel.quests.group.main': 'Hovedhistorie',
  'guide.ostravel.quests.group.side': 'Sideopgaver',
  'guide.ostravel.quests.group.repeatable': 'Opgaver, der kan gentages',
  'guide.ostravel.quests.campaign.title': 'Sådan går kampagnen',
  'guide.ostravel.quests.campaign.body':
    'Hovedhistorien er én kæde: hver af dens opgaver følger efter den forrige, og den sidste i et område åbner vejen til det næste. Den alene giver dig erfaring nok til at følge med landet. Sideopgaver er korte ærinder for de folk, du møder på vejen, og kan tages i enhver rækkefølge.\nOpgaver, der kan gentages, hænger på hvert områdes opslagstavle. De kommer igen hver dag, og hver gang vælger tavlen {boardPicks} af sine gøremål til dig.',
  'guide.ostravel.quests.objectives.title': 'Hvad du bliver bedt om',
  'guide.ostravel.quests.objectives.body':
    'Kampe er kun en del af det. Du følger spor, reparerer det, der er i stykker, bringer beskeder, holder en stilling, til hjælpen kommer, og går ved siden af folk, der skal nå uskadt frem. De ting og fjender, der hører til din opgave, er kun dine, og ingen kan tage dem fra dig.\nNogle trin er lektioner. De venter, til du selv har gjort det, for eksempel drukket en trylledrik eller smedet et stykke, og de har selv det med, der bruges op.',
  'guide.ostravel.dungeons.lead':
    'Nogle grotter står åbne for alle, og andre hører til kampagnen og åbner med en billet.',
  'guide.ostravel.dungeons.open': 'Åbne grotter',
  'guide.ostravel.dungeons.openBody': 'I Klassisks lande. Ingen billet nødvendig.',
  'guide.ostravel.dungeons.ticketed': 'Grotter med billet',
  'guide.ostravel.dungeons.ticketedBody':
    'De har ingen dør selv. Hvor en opgave i kampagnen sender dig ind i en, begynder den, så snart du når stedet. Du går alene ind, og det koster {cost} af dine daglige billetter. Du har {cap} af dem, og de fyldes op hver dag kl. {hour}:00 UTC. Disse opgaver i hovedhistorien kræver ingen billet: {freeQuests}. Kampkraft samler helbred, angreb, forsvar og præcision i ét tal: sammenlign din, i karaktervinduet ([[key:char]]), med den anbefalede. Du kan også gå ind med mindre.',
  'guide.ostravel.dungeons.ticketName': 'Prøve {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Niveau {level}, beregnet til {players} spillere',
  'guide.ostravel.dungeons.recommended': 'Anbefalet kampkraft: {power}',
  'guide.words.idle':
    'en et den det de jeg du han hun vi i mig dig min mit mine din dit dine sin er var bliver være har have havde kan skal skulle må får vil og eller men ikke ingen intet hvordan hvad hvor hvornår hvorfor hvem hvilken hvilket hvilke på af til fra med for om som at så da der her også går gå gør gøre finder finde få skaffe brug bruge bruger spil spillet spille spiller noget findes denne dette disse op ud ind',
  'guide.words.verbs':
    'købe køber sælge låse åbne ændre skifte vælge tage se kigge begynde starte lære lave oprette skaffe',
  'guide.words.home.facts': 'mange antal stort højeste maks max',
  'guide.words.home.journey': 'handling historie kampagne lang længde slut slutning begyndelse gennemføre',
  'guide.words.home.systems': 'forskel versioner to klassisk tilstand tilstande spiltilstand',
  'guide.words.home.pages': 'oversigt indhold emner',
  'guide.words.how-to-play':
    'guide begynder begyndere ny nye tips hjælp grundlæggende styring begynde starte lære tutorial spille spiller',
  'guide.words.how-to-play.modes':
    'alene solo multiplayer server installere downloade væk forsvundet tilstand tilstande spiltilstand offline online',
  'guide.words.how-to-play.choosing':
    'begynde starte ny oprette karakter vælge begynder begyndere let nem anbefalet server klasse klasser bedste god noob kal7 klassisk',
  'guide.words.how-to-play.moving':
    'styring bevæge løbe kamera zoome kigge dreje mus kæmpe kamp angribe slå sigte skyde trylleformular nedkøling tale npc samle bytte loot ting genstande',
  'guide.words.how-to-play.keys':
    'tast taster tastatur genveje genvejstaster styring knapper ændre skifte hoppe taske rygsæk inventar åbne kort chat',
  'guide.words.how-to-play.devices':
    'telefon mobil mobilen smartphone tablet iphone android ipad touchskærm controller joystick gamepad',
  'guide.words.how-to-play.quest': 'første næste hvorhen begynde mål markør npc tutorial opgave kort',
  'guide.words.how-to-play.auto': 'automatisk afk bot auto autoplay farme grinde levle selv jage monstre',
  'guide.words.how-to-play.dying':
    'død døden dør dø døde dræbt genoplive genopstå respawn kirkegård lig krop miste mister straf svag svaghed',
  'guide.words.classes': 'klasse job rolle roller helt karakter',
  'guide.words.classes.all': 'sammenligne våben forskelle vælge klasse rækkevidde',
  'guide.words.classes.skillUnlocks':
    'skill skills færdighed færdigheder trylleformularer træning træne låse forbedre bog bøger ultimativ ulti',
  'guide.words.class.warrior': 'kriger tank ridder kæmper sværd nærkamp',
  'guide.words.class.elementalist': 'magiker troldmand heks magi ild is lyn stav',
  'guide.words.class.taoist': 'healer helbreder helbrede heale præst munk shaman støtte',
  'guide.words.class.arbalist': 'bueskytte skytte jæger bue armbrøst pil afstand tyv usynlig gift',
  'guide.words.class.lancer': 'spyd lanse spydkæmper ridder nærkamp',
  'guide.words.gear': 'ting genstande rustning våben grej bedre',
  'guide.words.gear.inventory':
    'rustning våben hjelm støvler ring købe køber butik handlende drop drops bytte loot bedre nye',
  'guide.words.gear.progression':
    'crafte fremstille lave smed ambolt værksted rustning våben sværd forbedre opgradere forstærke stærkere fortrylle rulle ødelagt knækker ødelægges miste fejle mislykkes risiko beskytte beskyttelse chance lykkes',
  'guide.words.gear.ranks':
    'farve farver sjældenhed kvalitet grad almindelig sjælden episk legendarisk mytisk hvid grøn blå lilla orange rød koster pris materialer krav bedste',
  'guide.words.gear.metalConversion': 'omdanne bytte smelte kombinere forvandle gammel gammelt tilovers barrer kobber',
  'guide.words.gear.miningSources':
    'malm mine minedrift udvinde hakke åre samle ressourcer materialer farme jern stål mørkstål',
  'guide.words.gear.miningBands': 'malm sted steder placering farme udvinde kort jern',
  'guide.words.gear.codex':
    'præstationer bedrifter achievements samling samle album leksikon bonus permanent belønning belønninger',
  'guide.words.companions': 'kæledyr dyr pet kompagnon samling album',
  'guide.words.companions.spirits': 'kæledyr pet spøgelse fe hidkalde bonus buff',
  'guide.words.companions.mounts': 'hest heste pony ride ridedyr drage fart hurtigere',
  'guide.words.companions.summon':
    'gacha trække lotteri hidkalde ticket chance chancer sandsynlighed procent held sammen kombinere fusionere dubletter legendarisk episk sjælden album samling hest heste pony ridedyr drage ånd ånder kæledyr pet købe køber',
  'guide.words.world': 'kort verdenskort verden region regioner zone zoner land sted steder by byer landsby npc',
  'guide.words.land.vale': 'flod dal eng landsby start',
  'guide.words.land.marsh': 'sump siv mose',
  'guide.words.land.gale': 'bakker højland ruiner vind',
  'guide.words.land.dusk': 'skov skove træer',
  'guide.words.land.cave': 'hule huler krypt undergrund',
  'guide.words.land.haunt': 'spøgelser udøde kirkegård skeletter',
  'guide.words.land.peaks': 'bjerg slot borg fæstning tåge',
  'guide.words.land.fen': 'sump mose',
  'guide.words.land.jungle': 'jungle regnskov tropisk mangrove',
  'guide.words.land.desert': 'ørken sand klitter pyramide grave',
  'guide.words.land.volcano': 'vulkan lava ild',
  'guide.words.land.ember': 'lava ild aske smedje',
  'guide.words.land.frost': 'sne is vinter koldt tundra',
  'guide.words.land.night': 'nat mørke mørkt',
  'guide.words.quests': 'quest quests missioner ærinder liste',
  'guide.words.quests.catalog': 'mange antal',
  'guide.words.quests.campaign':
    'levle level niveau niveauer stige lvl erfaring xp hurtigt hurtigere fremskridt næste område region åbne låse port låst daglig daglige dailies sideopgaver opslagstavle rækkefølge',
  'guide.words.quests.objectives': 'slags eskortere følge beskytte forsvare samle dræbe levere spor klare fuldføre mål',
  'guide.words.quests.main': 'hovedopgave hovedhistorie kapitler liste',
  'guide.words.quests.side': 'sideopgave sideopgaver valgfri liste',
  'guide.words.quests.repeatable': 'daglig daglige dailies gentagne opslagstavle dusør',
  'guide.words.dungeons': 'dungeon dungeons instans prøvelse',
  'guide.words.dungeons.open': 'dungeon instans klassisk',
  'guide.words.dungeons.ticketed':
    'dungeon indgang gå ind ticket forsøg grænse dag nulstilles reset tid solo alene gruppe kampkraft point svag svær sværhedsgrad anbefalet krav niveau',
  'guide.words.faq': 'hjælp problem problemer svar faq',
  'guide.words.faq.q1': 'forskel sammenligne bedre klassisk maks tilstand spiltilstand kal7',
  'guide.words.faq.q2': 'konto oprette registrere logge ind login',
  'guide.words.faq.q3':
    'gemme gemt gemmes save fremskridt væk forsvundet mistet miste genindlæse fortsætte enhed flytte',
  'guide.words.faq.q4': 'ven venner kammerat sammen gruppe party hold invitere multiplayer coop server',
  'guide.words.faq.q5': 'lag lagger langsomt hakker fps ydelse fryser hænger grafik kvalitet gammel computer pc',
  'guide.words.faq.q6': 'editor korteditor lave bygge egen verden bane',
  'guide.words.faq.q7': 'lyd audio musik lydstyrke tavs stille lydløs hører høre stemmer højttalere høretelefoner',
  'guide.words.faq.q8': 'sidder fast fanget hul faldet fri slippe klippe væg bevæge',
};
