import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Příručka hráče',
  'guide.ostravel.home.title': 'Postav se na nohy a najdi svou cestu',
  'guide.ostravel.home.lead':
    'V poledne stojí v brodu vlci a kdosi odnáší světlo. Tady se dozvíš, jak se za ním vydat, a najdeš vše, co cestou potkáš.',
  'guide.ostravel.home.play': 'Hrát hned',
  'guide.ostravel.home.learn': 'Naučit se hrát',
  'guide.ostravel.home.facts': 'Hra ve čtyřech číslech',
  'guide.ostravel.home.factClasses': 'Třídy',
  'guide.ostravel.home.factMaps': 'Kraje',
  'guide.ostravel.home.factQuests': 'Úkoly',
  'guide.ostravel.home.factCap': 'Nejvyšší úroveň',
  'guide.ostravel.home.journey': 'Jedna dlouhá cesta',
  'guide.ostravel.home.journeyBody':
    'Začíná v kraji {firstRegion}, vede přes kraje ({regions}) a končí pod zatměným sluncem v kraji {lastRegion}. Můžeš ji projít krok za krokem, nebo nechat postavu udělat další krok a dívat se.',
  'guide.ostravel.home.systems': 'Která hra to je?',
  'guide.ostravel.home.systemsBody':
    'Ostravel má v jednom enginu dvě hry a tato wiki je o KAL7: o jeho tažení, výhni a společnících. Klasická hra je druhá volba na úvodní obrazovce a má vlastní země, třídy i pravidla.',
  'guide.ostravel.home.pages': 'Najít si něco',
  'guide.ostravel.how-to-play.lead':
    'Bez stahování a bez účtu: minutu po otevření stránky stojíš u brodu. Tohle je vše, co potřebuješ na první večer.',
  'guide.ostravel.how-to-play.modes.title': 'Offline, nebo online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline běží celý svět v tvém prohlížeči, jen pro tebe a hned. Vydrží, dokud je otevřená jeho stránka: zavři ji a postava je pryč. Pamatuje si jen nastavení, klávesy, lišty akcí a tvůj poslední vzhled.\nOnline sdílíš svět s ostatními. Zaregistruješ se jménem a heslem a svět uchová tvou postavu se vším, co jí patří, takže můžeš pokračovat z jiného počítače.',
  'guide.ostravel.how-to-play.choosing.title': 'Jak zvolit KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline má obrazovka s výběrem třídy nad třídami dvě tlačítka: Klasická a KAL7. Zvol KAL7, jednu z jeho tříd (je jich {classes}), jméno a vstup. Stránka si volbu pamatuje na příště.\nOnline se v každém světě hraje jedna z obou her a seznam světů říká která. Stránka [[classes]] ukazuje, v čem se třídy liší; nechceš-li o tom přemýšlet, vezmi si tuto: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Pohyb, zaměřování a boj',
  'guide.ostravel.how-to-play.moving.body':
    'Choď pomocí [[key:forward]], [[key:back]], [[key:strafeLeft]] a [[key:strafeRight]]. Drž pravé tlačítko myši a tažením se rozhlížej a zatáčej; kolečko přibližuje.\nStiskem [[key:target]] zaměříš nejbližšího nepřítele, nebo na něj klikni. [[key:attack]] pak zahájí útok a číselné klávesy použijí dovednosti na liště akcí. Každá dovednost stojí manu a než ji použiješ znovu, chvíli to trvá. Tvé rány také plní ukazatel, a když je plný, je připravená tvá ultimátka.\nPřistup k člověku nebo k věci, kterou potřebuješ k úkolu, a stiskni [[key:interact]]. Co nepřátelé upustí, je hned tvoje: nemusíš se pro to ani ohnout.',
  'guide.ostravel.how-to-play.keys.title': 'Klávesy',
  'guide.ostravel.how-to-play.keys.body':
    'S těmito klávesami hra přichází. Každou můžeš změnit v nabídce hry v části Klávesy.',
  'guide.ostravel.how-to-play.keys.action': 'Co dělá',
  'guide.ostravel.how-to-play.keys.key': 'Klávesa',
  'guide.ostravel.how-to-play.devices.title': 'Dotykem, nebo ovladačem',
  'guide.ostravel.how-to-play.devices.body':
    'Na telefonu nebo tabletu levý palec chodí a pravý se rozhlíží. Kruh tlačítek v pravém dolním rohu drží útok a dovednosti a vše ostatní je za tlačítkem Více.\nOvladač funguje, jakmile stiskneš některé jeho tlačítko. Levá páčka chodí a pravá se rozhlíží; podrž spoušť a stiskni směr nebo hlavní tlačítko, a použiješ dovednost. V oknech levá páčka přechází mezi prvky.',
  'guide.ostravel.how-to-play.quest.title': 'Tvůj první úkol',
  'guide.ostravel.how-to-play.quest.body':
    'Začínáš na návsi, kraj {firstRegion}. Čeká tě tu {firstGiver}: stiskni [[key:interact]] a příběh začne úkolem {firstQuest}. Sledování úkolů vedle obrazu říká, co následuje, a mapa ([[key:map]]) ukazuje kde.\nPrvní úkoly tě naučí i zbytek, jednu věc po druhé: vypít lektvar, obléknout, co najdeš, a udělat to silnější. Všechny najdeš na stránce [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Autoboj a autocesta',
  'guide.ostravel.how-to-play.auto.body':
    'Stiskni [[key:toggleAutoBattle]] a postava vyčistí okolí místa, kde stojí. Sama vybírá dovednosti, pije lektvary, když jí dochází síly, a když nic nezbývá, vrátí se na místo. Vykroč vlastními klávesami a hned poslechne; pusť je a bude bránit místo, kam došla.\nAutocesta jde ještě dál. Spusť ji ve sledování úkolů a postava jde po cestě, mluví s lidmi, sbírá a probojovává se příběhem. Počká na tebe tam, kde rozhodnout můžeš jen ty: při lekcích, v dílně a při odevzdávání věcí.',
  'guide.ostravel.how-to-play.dying.title': 'Smrt a návrat',
  'guide.ostravel.how-to-play.dying.body':
    'Umře občas každý a nestojí tě to výbavu ani zkušenosti. Vypusť duši a probudíš se na hřbitově kraje. Doběhni ke svému tělu a vstaneš vedle něj s částí zdraví.\nLeží-li mezi příliš mnoha nepřáteli, promluv místo toho s Bledým strážcem na hřbitově. Jsi hned zpátky, ale po prvních pár úrovních tě to na čas oslabí.',
  'guide.ostravel.classes.lead':
    'Každá třída má vlastní zbraň, bojuje na vlastní vzdálenost a učí se dovednosti, které žádná jiná nemá.',
  'guide.ostravel.classes.title': 'Všechny třídy',
  'guide.ostravel.classes.weapon': 'Zbraň',
  'guide.ostravel.classes.damage': 'Poškození',
  'guide.ostravel.classes.range': 'Dosah',
  'guide.ostravel.classes.skills': 'Dovednosti',
  'guide.ostravel.classes.skillUnlocks.title': 'Učení dovedností',
  'guide.ostravel.classes.skillUnlocks.body':
    'Začínáš s tolika dovednostmi: {startingSkills}. Ostatní přicházejí samy, jak postupuješ, poslední na úrovni {lastSkillLevel}. Každou můžeš dál studovat pomocí svazků vědění, až na úroveň {skillCap}: pak je silnější nebo trvá déle.\nKromě nich má každá třída ultimátku. Je tu od začátku a připravená vždy, když tvé rány naplní její ukazatel.',
  'guide.ostravel.gear.lead':
    'Nosíš tolik kusů výbavy: {slots}. Každý lze překovat, stupeň za stupněm, a neztratit nic z toho, co už na něm je.',
  'guide.ostravel.gear.inventory.title': 'Odkud se bere výbava',
  'guide.ostravel.gear.inventory.body':
    'První sada je na prodej v kraji {firstRegion}. Tvorové upouštějí kusy pro tvou třídu, a to jen takové, které ještě nemáš. Silní nepřátelé častěji a velcí vždycky. Každý kus si můžeš i vykovat a pak do toho štěstí nemluví.',
  'guide.ostravel.gear.progression.title': 'Kování a vylepšování',
  'guide.ostravel.gear.progression.body':
    'V dílně ([[key:crafting]]) vykováš kus z kovu a temnoceli. Od druhého stupně se do něj přetaví týž kus předchozího stupně a nový si ponechá jeho vylepšení i vše, co na něm bylo zapsáno.\n{scroll} kus posílí o jeden krok, nejvýš na +{maxEnhancement}. Prvních kroků, které se vždy podaří, je {safeSteps}. Potom může svitek přijít nazmar a od kroku na +{breakingStep} neúspěch kus zničí. Než se do toho pustíš, měj u sebe tohle: {ward}. Rozbije se místo tvé výbavy.\nŠance kroků, které se nemusí podařit: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Tempo určuje příběh: ruda každého kraje skrývá kov nejlepšího stupně, jaký uneseš, než kraj opustíš.',
  'guide.ostravel.gear.progression': 'Co který stupeň stojí',
  'guide.ostravel.gear.rankTitle': 'Stupeň: {rarity}',
  'guide.ostravel.gear.rankMeta': 'Na kus {metalCount} {metal} a temnocel: {darksteel}',
  'guide.ostravel.gear.commonRequirement': 'Nosí se od úrovně {level}. Nepotřebuje předchozí kus.',
  'guide.ostravel.gear.previousItemRequirement': 'Nosí se od úrovně {level}. Spotřebuje týž kus předchozího stupně.',
  'guide.ostravel.gear.metalConversion.title': 'Z kovu lepší kov',
  'guide.ostravel.gear.metalConversion.body':
    'Kov, který už nestačí, není ztracený. V dílně se z {conversion} kusů jednoho druhu a trochy měďáků stane jeden kus dalšího. Je to pomalá cesta nahoru, takže pokud se tam dostaneš, těž radši tam, kde leží ten správný kov.',
  'guide.ostravel.gear.miningSources.title': 'Odkud se bere kov',
  'guide.ostravel.gear.miningSources.body':
    'Ruda leží u cest v každém kraji a stačí kterýkoli krumpáč. Některé žíly skrývají i temnocel. Denní zakázky z každé vývěsky platí kovem svého kraje a temnocelí.',
  'guide.ostravel.gear.miningBands': 'Který kraj má který kov',
  'guide.ostravel.gear.miningBandTitle': 'Kraje {first} až {last}',
  'guide.ostravel.gear.miningBandSingle': 'Kraj {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Kodex',
  'guide.ostravel.gear.codexBody':
    'Od úrovně {level} odměňuje kodex sběratele. Některé záznamy si vezmou materiál, jiné se jen podívají, co vlastníš, a každý dokončený tě natrvalo posílí.',
  'guide.ostravel.companions.lead':
    'Jízdní zvíře tě nese a duch ti půjčuje sílu. Vedle sebe máš od každého jednoho a vybírat můžeš z mnoha dalších.',
  'guide.ostravel.companions.spirits': 'Duchové',
  'guide.ostravel.companions.spiritsBody':
    'Počet duchů: {count}. Ten, kterého povoláš, přidá k útoku, obraně i přesnosti a občas dá některé tvé ráně něco ze svého.',
  'guide.ostravel.companions.mounts': 'Jízdní zvířata',
  'guide.ostravel.companions.mountsBody':
    'Počet jízdních zvířat: {count}, od poníků po draky. Ta lepší běží rychleji, zrychlují tvé rány a hůř tě s nimi někdo zraní.',
  'guide.ostravel.companions.gradeCount': 'Stupňů je {count}, od {lowestGrade} po {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Lístky, šance a slučování',
  'guide.ostravel.companions.summon.body':
    'Jízdní zvířata a duchové slyší na lístky. Cestu ke zvířatům otevírá úkol {mountQuest}, k duchům {spiritQuest} a oba ti dají první lístky. Potom platí denní zakázky každé vývěsky po jednom od každého.\n{ticketOdds}\nCo má stupeň {confirmedGrade} nebo lepší, se ti nejdřív ukáže a je tvoje, až to přijmeš.\nZ těch, které nepotřebuješ, se může stát jeden, kterého ano: sluč {copies} stejného stupně a jednoho dostaneš zpět. Šance na další stupeň je {fusionChance}; jinak bude stejný. Každý druh, který kdy vlastníš, trvale přidá trochu síly, i když ho potom sloučíš.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Lístek zvířete úsvitu',
  'guide.ostravel.companions.mount-ticket-twilight': 'Lístek zvířete soumraku',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Lístek ducha úsvitu',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Lístek ducha západu',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki {brand}',
  'guide.tagline': 'Jak začít, a vše, co stojí za vyhledání, přečtené přímo ze hry.',
  'guide.nav.home': 'Příručka hráče',
  'guide.nav.how-to-play': 'Jak hrát',
  'guide.nav.classes': 'Třídy',
  'guide.nav.gear': 'Výbava',
  'guide.nav.companions': 'Společníci',
  'guide.nav.world': 'Kraje',
  'guide.nav.quests': 'Úkoly',
  'guide.nav.dungeons': 'Kobky',
  'guide.nav.faq': 'Otázky',
  'guide.group.begin': 'Začátek',
  'guide.group.character': 'Postava',
  'guide.group.world': 'Svět',
  'guide.group.help': 'Pomoc',
  'guide.description.home': 'Nauč se hrát Ostravel a vyhledej jeho třídy, kraje, úkoly, výbavu a kobky.',
  'guide.description.how-to-play': 'První kroky v Ostravelu: ovládání, boj, první úkol a co se stane po smrti.',
  'guide.description.classes': 'Všechny třídy Ostravelu s jejich zbraní, dosahem a všemi dovednostmi.',
  'guide.description.gear': 'Co stojí vykovat který stupeň výbavy, kde se těží jeho kov a co riskuješ vylepšováním.',
  'guide.description.companions':
    'Jízdní zvířata a duchové v Ostravelu: jak se vyvolávají, s jakou šancí a co dělá slučování.',
  'guide.description.world': 'Všechny kraje tažení s úrovněmi, lidmi, tvory, kovy a úkoly.',
  'guide.description.quests': 'Všechny úkoly Ostravelu: hlavní příběh, pochůzky a denní zakázky z vývěsek.',
  'guide.description.dungeons': 'Kde se vstupuje do kobek Ostravelu, co otevře lístek a komu.',
  'guide.description.faq': 'Odpovědi o účtech, ukládání, hraní s přáteli, rychlosti a dalším.',
  'guide.play': 'Hrát',
  'guide.skip': 'Přejít na obsah',
  'guide.menu.open': 'Nabídka',
  'guide.menu.label': 'Stránky',
  'guide.search.label': 'Hledat ve wiki',
  'guide.search.placeholder': 'Hledat',
  'guide.search.noResults': 'Ve wiki KAL7 nic nenalezeno. Zkus jiné slovo.',
  'guide.search.typePage': 'Stránka',
  'guide.search.typeClass': 'Třída',
  'guide.search.typeAbility': 'Dovednost',
  'guide.search.typeZone': 'Kraj',
  'guide.language.label': 'Jazyk',
  'guide.language.select': 'Vyber jazyk',
  'guide.breadcrumb.label': 'Kde jsi',
  'guide.breadcrumb.home': 'KAL7 Wiki',
  'guide.seq.label': 'Číst dál',
  'guide.seq.prev': 'Předchozí',
  'guide.seq.next': 'Další',
  'guide.toc.heading': 'Na této stránce',
  'guide.notFound.title': 'Tato stránka neexistuje',
  'guide.notFound.body':
    'Adresa může být stará, nebo v ní přebývá písmeno. Vyhledej, co máš na mysli, nebo začni od titulní strany.',
  'guide.notFound.search': 'Hledat ve wiki',
  'guide.notFound.home': 'Na titulní stranu',
  'guide.ostravel.faq.lead': 'Krátké odpovědi na nejčastější otázky.',
  'guide.ostravel.faq.q1': 'Klasická, nebo KAL7: co mám hrát?',
  'guide.ostravel.faq.a1':
    'Klasická je ta pomalejší: objevuješ otevřené země, každou bitvu bojuješ vlastníma rukama a rosteš do úrovně {classicCap}. KAL7 vypráví jeden dlouhý příběh (kraje: {regions}), do úrovně {levelCap}, s výbavou ke kování a společníky ke sbírání, a postava umí bojovat a cestovat sama, zatímco se díváš. Offline můžeš zkusit obě a o nic nepřijdeš.',
  'guide.ostravel.faq.q2': 'Potřebuju účet?',
  'guide.ostravel.faq.a2':
    'Na hraní offline ne: zvol třídu a vstup. Online se zaregistruješ jménem a heslem na úvodní stránce.',
  'guide.ostravel.faq.q3': 'Uloží se má postava?',
  'guide.ostravel.faq.a3':
    'Online ano: svět ji uchová a přihlásíš se z kteréhokoli počítače. Offline ne. Offline svět vydrží, dokud jeho stránku nezavřeš nebo nenačteš znovu, a pamatuje si jen nastavení, klávesy, lišty akcí a poslední vzhled.',
  'guide.ostravel.faq.q4': 'Jak budu hrát s přáteli?',
  'guide.ostravel.faq.a4':
    'Zvolte online stejný svět. Tam klikni na přítele pravým a pozvi ho do družiny, nebo otevři okno Přátelé ([[key:social]]) a najdi ho. Někdo z vás může také na večer provozovat svět na vlastním počítači.',
  'guide.ostravel.faq.q5': 'Proč je hra pomalá?',
  'guide.ostravel.faq.a5':
    'Nejdřív otevři nabídku hry a v části Grafika zvol nižší předvolbu. Nepomůže-li to, přidej k adrese hry [[switch:diagnostics]] a vstup do světa: krátká kontrola pak řekne, co ji na tvém počítači brzdí a co s tím.',
  'guide.ostravel.faq.q6': 'Můžu si udělat vlastní mapu?',
  'guide.ostravel.faq.a6':
    'Ano, je na to [[editor]]. Krajinu vytvaruješ a pomaluješ, zastavíš a zalidníš a pak do ní jedním kliknutím vstoupíš. Bez účtu zůstanou mapy v tvém prohlížeči.',
  'guide.ostravel.faq.q7': 'Proč nic neslyším?',
  'guide.ostravel.faq.a7':
    'Prohlížeče nechávají stránku potichu, dokud do ní neklikneš nebo nestiskneš klávesu. Není-li to tím, otevři nabídku hry: hlasitosti najdeš v části Zvuk a hudba tam má vlastní vypínač. Kartu mohl ztlumit i prohlížeč.',
  'guide.ostravel.faq.q8': 'Nemůžu se odtud dostat. Co s tím?',
  'guide.ostravel.faq.a8':
    'Otevři nabídku hry, zvol „Vyprostit“ a stůj na místě, dokud neskončí odpočet: ocitneš se na nejbližším hřbitově. V boji to nejde a od úrovně {weakFrom} tě to na čas oslabí.',
  'guide.ostravel.faq.editor': 'editor map',
  'guide.ostravel.world.lead':
    'Tažení vede přes kraje ({regions}), jeden za druhým. Každý končí u brány, která se otevře, až je jeho příběh dovyprávěný.',
  'guide.ostravel.world.levels': 'Úrovně {first} až {last}',
  'guide.ostravel.world.city': 'Město',
  'guide.ostravel.world.people': 'Lidé',
  'guide.ostravel.world.creatures': 'Tvorové',
  'guide.ostravel.world.metals': 'Kovy',
  'guide.ostravel.world.quests': 'Úkoly',
  'guide.ostravel.world.mapAlt': 'Mapa: {region}',
  'guide.ostravel.world.land.vale': 'Říční údolí',
  'guide.ostravel.world.land.marsh': 'Močál',
  'guide.ostravel.world.land.gale': 'Větrná vysočina',
  'guide.ostravel.world.land.dusk': 'Soumračné lesy',
  'guide.ostravel.world.land.cave': 'Skalnatá dolina',
  'guide.ostravel.world.land.haunt': 'Strašidelná půda',
  'guide.ostravel.world.land.peaks': 'Hory',
  'guide.ostravel.world.land.fen': 'Blata',
  'guide.ostravel.world.land.jungle': 'Džungle',
  'guide.ostravel.world.land.desert': 'Poušť',
  'guide.ostravel.world.land.volcano': 'Sopka',
  'guide.ostravel.world.land.ember': 'Sežehlá země',
  'guide.ostravel.world.land.frost': 'Sněžné pláně',
  'guide.ostravel.world.land.night': 'Země noci',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Vesnice u brodu, kde se nikdy nezamykalo, dokud v poledne nepřišli k vodě vlci. Každá cesta začíná na její návsi, kousek od první z jisker.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Hráz mezi rákosím a línou vodou, na níž mizí naložené vozy mezi jedním povodňovým kůlem a druhým. K brodu ji připojuje stará brána a za visutým mostem začíná les.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Starý les, který zmlkl, když kvůli rovné cestě pokáceli jeho první strom. Žijí tu lovci, kteří nevěří nikomu, kdo po ní přijde, a duchové bez domova, kteří by rádi šli s tebou.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Město na terasách s branou, kterou kdosi otevřel zevnitř. To, na čem stojí, je starší než jeho hradby, a někdo to přeřezal.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Země se tu roztrhla za jedinou noc a mrtví vstali, aby se podívali. Většina je jen zvědavá, což posílání domů nijak neusnadňuje.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Na schodech těchto krypt hoří svíčky, za každého mrtvého jedna. Poslední dobou zhasínají a ti, kdo znali cestu dolů, odešli první.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'V těchto kostěných štolách kdosi váží, s čím byli lidé pohřbeni, a píše k tomu štítky. Jedny dveře mají na prahu sníh.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Pevnost v mlze, obléhaná mrtvými, které bubnování nikdy neunaví. Velitel nosí rukavice i uvnitř a má k tomu důvod.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lucerny značí jedinou bezpečnou cestu těmito blaty a poslední dobou jich je víc, než kolik jich lampářka rozsvítila. Jdi za tou špatnou a potkáš čluny.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Zatopené údolí, jemuž ze dna vládne král, který sto let neměl společnost. Kdo chce projít, zaplatí mu světlem.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Teplá stojatá voda mezi kořeny vysokými jako domy, v ní potopené čluny a na nich cosi velmi velkého. Lampářka Ada šla napřed, jako vždycky.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Přístavní město bez obchodu, protože všechna místa zabrala loď, kterou nemá nikdo v knihách. Vyplouvá s příštím skočným přílivem.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Kde na jeden nádech hořelo falešné poledne, roztavil se písek na sklo, které pořád drží stíny. Vody je tu málo a někteří si nechají platit i za stín.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Hrobky celého národa, jehož králové začali v noci mluvit. Jeden z nich dostal nabídku.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Sopka spící pod tenkou kůrou, po níž se chodí jen v cizích šlépějích. Na jejím svahu buší nejlepší kovář na světě, a to tak pomalu, jak jen umí.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Výheň velká jako město, v níž stovky lidí vyrábějí slunce. Nikdo z nich není vězeň, a tím je to těžší.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Po tomto sněhu prchají vlci a sobi bok po boku a všechno má dva stíny. Vezmi si vlnu a uhni každému, kdo spěchá.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Průsmyk, jehož brána jednou zůstala zavřená před těmi, kdo před ní mrzli. Jeho jarl od té doby špatně spí a cestu na sever zamyká bouře.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Je tu pořád hodina před ránem a hodiny neudělají poslední krok. Lidé se nacházejí podél nitě a někdy se směje dítě.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Městečko se žlutými okny, dvanáct zim udržované v pořádku pro lidi, kteří se ještě neprobudili. Nad jeho lucernovou věží někdo zakrývá slunce, kámen po kameni.',
  'guide.ostravel.quests.lead': 'Všechny úkoly tažení v pořadí, v jakém je potkáš. Jak příběh skončí, se tu nedozvíš.',
  'guide.ostravel.quests.catalog': 'Kolik jich je',
  'guide.ostravel.quests.group.main': 'Hlavní příběh',
  'guide.ostravel.quests.group.side': 'Vedlejší úkoly',
  'guide.ostravel.quests.group.repeatable': 'Opakovatelné úkoly',
  'guide.ostravel.quests.campaign.title': 'Jak tažení probíhá',
  'guide.ostravel.quests.campaign.body':
    'Hlavní příběh je jeden řetěz: každý úkol navazuje na předchozí a poslední v kraji otevírá cestu do dalšího. Už ten ti dá dost zkušeností, aby ti krajina neutekla. Vedlejší úkoly jsou krátké pochůzky pro lidi, které cestou potkáš, a lze je plnit v libovolném pořadí.\nOpakovatelné úkoly visí na vývěsce každého kraje. Vracejí se každý den a vývěska pro tebe pokaždé vybere několik: {boardPicks}.',
  'guide.ostravel.quests.objectives.title': 'Co se po tobě bude chtít',
  'guide.ostravel.quests.objectives.body':
    'Boj je jen část. Sleduješ stopy, spravuješ, co je rozbité, nosíš vzkazy, bráníš místo, než přijde pomoc, a jdeš vedle lidí, kteří musí dojít v pořádku. Věci a nepřátelé k tvému úkolu patří jen tobě a nikdo ti je nevezme.\nNěkteré kroky jsou lekce. Čekají, až věc uděláš vlastníma rukama, třeba vypiješ lektvar nebo vykováš kus výbavy, a přinesou s sebou, co se přitom spotřebuje.',
  'guide.ostravel.dungeons.lead': 'Některé kobky jsou otevřené všem, jiné patří k tažení a otevírají se lístkem.',
  'guide.ostravel.dungeons.open': 'Otevřené kobky',
  'guide.ostravel.dungeons.openBody': 'V zemích klasické hry. Lístek není třeba.',
  'guide.ostravel.dungeons.ticketed': 'Kobky na lístek',
  'guide.ostravel.dungeons.ticketedBody':
    'Nemají vlastní dveře. Pošle-li tě do nich úkol tažení, začnou, jakmile dojdeš na místo. Jdeš do nich bez družiny a stojí to denní lístky: {cost}. Lístků máš nejvýš {cap} a doplňují se každý den v {hour}:00 UTC. Tyto úkoly hlavního příběhu lístek nechtějí: {freeQuests}. Bojová síla shrnuje zdraví, útok, obranu a přesnost do jednoho čísla: porovnej svou v okně postavy ([[key:char]]) s doporučenou. Vejít můžeš i s menší.',
  'guide.ostravel.dungeons.ticketName': 'Zkouška {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Úroveň {level}, počet hráčů: {players}',
  'guide.ostravel.dungeons.recommended': 'Doporučená bojová síla: {power}',
  'guide.words.idle':
    'já ty on ona ono my vy oni mě mne mi mnou tebe ti tobě můj moje moji mého tvůj jeho její to ten ta tento tato toto a i nebo ale ne nic tak v ve na z ze do od po za u o pro při pod bez s se k ke jak co čím kde kdy odkud kam proč kdo jaký jaká jaké jakou který která které jestli když že být jsem jsi je jsou byl byla bude budu můžu mohu může lze musím chci dělat udělat získat získám dostat najít najdu sehnat mít mám má hra hře hru hry hrát hraju něco tady tam už jen si prosím',
  'guide.words.verbs':
    'koupit koupím kupovat prodat odemknout otevřít změnit vybrat vzít vidět podívat začít učit vytvořit pořídit',
  'guide.words.home.facts': 'kolik počet velikost maximální maximum',
  'guide.words.home.journey': 'příběh děj kampaň délka dlouhá konec začátek dohrát',
  'guide.words.home.systems': 'rozdíl verze dvě klasická režim režimy mód',
  'guide.words.home.pages': 'přehled obsah témata',
  'guide.words.how-to-play':
    'návod tutoriál začátečník začátečníky nováček nový tipy pomoc základy ovládání začít učení hrát hraje',
  'guide.words.how-to-play.modes':
    'sólo sám samotný multiplayer server instalovat stáhnout zmizela zmizel režim režimy mód offline online',
  'guide.words.how-to-play.choosing':
    'začít vytvořit nová postava vybrat výběr začátečník začátečníky lehká snadná doporučená server povolání třída třídu nejlepší dobré nováček noob kal7 klasická',
  'guide.words.how-to-play.moving':
    'ovládání pohyb chodit běhat kamera přiblížit rozhlížet otáčet myš boj bojovat útočit útok mířit střílet kouzlo nabíjení mluvit npc sebrat kořist předměty věci',
  'guide.words.how-to-play.keys':
    'klávesa klávesnice zkratky zkratka ovládání tlačítka změnit skákat skok batoh taška inventář otevřít mapa chat',
  'guide.words.how-to-play.devices':
    'telefon mobil mobilu smartphone tablet iphone android ipad dotyk dotykové ovladač gamepad joystick',
  'guide.words.how-to-play.quest': 'první další kam jít začít ztratil cíl značka npc tutoriál úkol mapa',
  'guide.words.how-to-play.auto':
    'automaticky automatický afk bot auto autoplay farmit farmení grind levelovat sama lovit příšery',
  'guide.words.how-to-play.dying':
    'smrt umřít umřu zemřít zemřu zemřel zabitý oživit oživení respawn hřbitov mrtvola tělo ztratit ztratím trest slabost slabý',
  'guide.words.classes': 'povolání profese role hrdina postava',
  'guide.words.classes.all': 'srovnání porovnat zbraň zbraně rozdíly vybrat povolání dosah',
  'guide.words.classes.skillUnlocks':
    'skill skilly schopnost schopnosti kouzla trénink trénovat výcvik odemknout vylepšit kniha knihy ulti ultimátní',
  'guide.words.class.warrior': 'válečník tank rytíř bojovník meč',
  'guide.words.class.elementalist': 'mág kouzelník čaroděj magie oheň led blesk hůl',
  'guide.words.class.taoist': 'léčitel healer léčit léčí léčení kněz mnich šaman podpora',
  'guide.words.class.arbalist': 'lučištník střelec lovec luk kuše šípy dálka zloděj neviditelnost jed',
  'guide.words.class.lancer': 'kopí kopiník píka rytíř',
  'guide.words.gear': 'vybavení věci předměty zbroj brnění zbraň zbraně lepší',
  'guide.words.gear.inventory':
    'zbroj brnění zbraň zbraně helma boty prsten koupit koupím kupovat obchod obchodník kupec drop dropy kořist loot lepší nová',
  'guide.words.gear.progression':
    'craftit vyrobit výroba kovář kovárna kovadlina dílna zbroj brnění zbraň meč vylepšit vylepšení posílit očarovat svitek rozbít rozbila zničí zničená ztratit neúspěch selhání riziko ochrana chránit šance úspěch silnější',
  'guide.words.gear.ranks':
    'barva barvy vzácnost kvalita stupeň obyčejný vzácný epický legendární mýtický bílá zelená modrá fialová oranžová červená cena materiály požadavky nejlepší',
  'guide.words.gear.metalConversion': 'přeměnit vyměnit roztavit kombinovat starý přebytečný zbytek ingoty měď',
  'guide.words.gear.miningSources':
    'ruda rudu rudy důl kopat těžit těžba krumpáč žíla sbírat suroviny zdroje materiály farmit železo ocel temnocel',
  'guide.words.gear.miningBands': 'ruda rudu rudy místo místa naleziště farmit těžit mapa železo',
  'guide.words.gear.codex': 'úspěchy úspěch achievementy sbírka sbírat album encyklopedie bonus trvalý odměna odměny',
  'guide.words.companions': 'mazlíček mazlíčci pet zvíře zvířata parťák sbírka album',
  'guide.words.companions.spirits': 'mazlíček pet přízrak víla vyvolat bonus buff',
  'guide.words.companions.mounts': 'kůň koně poník jezdit jízda mount drak rychlost rychleji',
  'guide.words.companions.summon':
    'gacha losování tahat vyvolat vyvolání ticket pravděpodobnost procento štěstí fúze spojit sloučit duplikáty odemknout legendární epický vzácný album sbírka kůň koně poník mount jezdecké drak duch duchy duchové mazlíček pet koupit koupím kupovat',
  'guide.words.world': 'mapa svět světa region oblast oblasti zóna zóny lokace země místo město města vesnice npc',
  'guide.words.land.vale': 'řeka údolí louka vesnice začátek',
  'guide.words.land.marsh': 'bažina rákos močál',
  'guide.words.land.gale': 'kopce vysočina ruiny vítr',
  'guide.words.land.dusk': 'les lesy stromy',
  'guide.words.land.cave': 'jeskyně krypta podzemí',
  'guide.words.land.haunt': 'duchové nemrtví hřbitov kostlivci',
  'guide.words.land.peaks': 'hora hrad pevnost mlha',
  'guide.words.land.fen': 'bažina močál',
  'guide.words.land.jungle': 'džungle prales tropy mangrovy',
  'guide.words.land.desert': 'poušť písek duny pyramida hrobky',
  'guide.words.land.volcano': 'sopka láva oheň',
  'guide.words.land.ember': 'láva oheň popel kovárna',
  'guide.words.land.frost': 'sníh led zima tundra',
  'guide.words.land.night': 'noc tma temnota',
  'guide.words.quests': 'quest questy mise zadání seznam',
  'guide.words.quests.catalog': 'kolik počet celkem',
  'guide.words.quests.campaign':
    'level levelovat úroveň úrovně lvl zkušenosti exp xp rychle rychleji postup další region oblast otevřít odemknout brána zamčené denní dailies vedlejší nástěnka pořadí',
  'guide.words.quests.objectives':
    'druhy doprovod doprovodit chránit bránit sbírat zabít doručit stopovat stopy dokončit cíle',
  'guide.words.quests.main': 'hlavní příběh kapitoly seznam',
  'guide.words.quests.side': 'vedlejší nepovinné seznam',
  'guide.words.quests.repeatable': 'denní dailies opakovatelné nástěnka odměna',
  'guide.words.dungeons': 'dungeon dungeony instance podzemí zkouška',
  'guide.words.dungeons.open': 'dungeon instance klasické',
  'guide.words.dungeons.ticketed':
    'dungeon vchod vstoupit ticket pokusy limit den denně reset hodina sólo sám skupina síla slabý těžký obtížnost doporučená požadavky úroveň bojová',
  'guide.words.faq': 'pomoc problém problémy odpovědi faq',
  'guide.words.faq.q1': 'rozdíl srovnání lepší klasická maximální režim režimy mód kal7',
  'guide.words.faq.q2': 'účet registrace registrovat přihlásit přihlášení login',
  'guide.words.faq.q3':
    'uložit ukládá ukládání uložená postup zmizela zmizel ztracená ztratit obnovit pokračovat zařízení přenést',
  'guide.words.faq.q4':
    'kamarád kamarády kamarádem přítel přátelé spolu společně skupina parta party pozvat multiplayer kooperace coop server',
  'guide.words.faq.q5':
    'lag laguje lagy seká sekání trhá pomalu fps výkon zamrzá grafika kvalita starý počítač pc notebook',
  'guide.words.faq.q6': 'editor vytvořit postavit vlastní svět úroveň',
  'guide.words.faq.q7':
    'zvuk zvuky audio hudba hlasitost ticho potichu ztlumeno neslyším slyšet hlasy reproduktory sluchátka',
  'guide.words.faq.q8': 'zaseknutý zasekl zasekla uvízl uvízla díra spadl spadla vyprostit ven skála zeď pohnout',
};
