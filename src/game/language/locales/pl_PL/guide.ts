import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Przewodnik gracza',
  'guide.ostravel.home.title': 'Stań na nogi, a potem znajdź drogę',
  'guide.ostravel.home.lead':
    'Wilki stoją w brodzie w samo południe, a ktoś wynosi światło. Tu nauczysz się, jak ruszyć za nim, i sprawdzisz wszystko, co spotkasz po drodze.',
  'guide.ostravel.home.play': 'Graj teraz',
  'guide.ostravel.home.learn': 'Naucz się grać',
  'guide.ostravel.home.facts': 'Gra w czterech liczbach',
  'guide.ostravel.home.factClasses': 'Klasy',
  'guide.ostravel.home.factMaps': 'Regiony',
  'guide.ostravel.home.factQuests': 'Zadania',
  'guide.ostravel.home.factCap': 'Najwyższy poziom',
  'guide.ostravel.home.journey': 'Jedna długa droga',
  'guide.ostravel.home.journeyBody':
    'Zaczyna się tutaj: {firstRegion}, prowadzi przez {regions} regionów i kończy się pod zaćmionym słońcem: {lastRegion}. Możesz iść samodzielnie albo pozwolić postaci zrobić następny krok i patrzeć.',
  'guide.ostravel.home.systems': 'Która to gra?',
  'guide.ostravel.home.systemsBody':
    'Ostravel mieści dwie gry w jednym silniku, a ta wiki opowiada o KAL7: o kampanii, kuźni i towarzyszach. Klasyczna to drugi wybór na ekranie startowym, z własnymi krainami, klasami i zasadami.',
  'guide.ostravel.home.pages': 'Sprawdź coś',
  'guide.ostravel.how-to-play.lead':
    'Bez pobierania i bez konta: minutę po otwarciu strony stoisz przy brodzie. Na pierwszy wieczór nie trzeba więcej.',
  'guide.ostravel.how-to-play.modes.title': 'Offline czy online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline cały świat działa w twojej przeglądarce, tylko dla ciebie i od razu. Trwa tak długo, jak otwarta jest strona: zamknij ją, a postać zniknie. Zapamiętane zostają tylko ustawienia, klawisze, paski akcji i ostatni wygląd.\nOnline dzielisz świat z innymi. Rejestrujesz się nazwą i hasłem, a serwer przechowuje postać ze wszystkim, co ma, więc możesz grać dalej na innym komputerze.',
  'guide.ostravel.how-to-play.choosing.title': 'Wybór KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline ekran wyboru klasy ma nad klasami dwa przyciski: Klasyczna i KAL7. Wybierz KAL7, jedną z jego klas (jest ich {classes}), imię i wejdź. Strona zapamięta ten wybór.\nOnline każdy świat gra w jedną z dwóch gier, a mówi o tym lista światów. Strona [[classes]] pokazuje, czym różnią się klasy; jeśli wolisz o tym nie myśleć, weź tę: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Ruch, namierzanie i walka',
  'guide.ostravel.how-to-play.moving.body':
    'Chodź klawiszami [[key:forward]], [[key:back]], [[key:strafeLeft]] i [[key:strafeRight]]. Przytrzymaj prawy przycisk myszy i przeciągnij, aby się rozejrzeć i skręcać; kółko przybliża.\nNaciśnij [[key:target]], aby namierzyć najbliższego wroga, lub go kliknij. Potem [[key:attack]] rozpoczyna atak, a klawisze cyfr używają umiejętności z paska akcji. Każda umiejętność kosztuje manę i musi się potem odnowić. Twoje ciosy napełniają też wskaźnik, a gdy jest pełny, cios ostateczny jest gotowy.\nPodejdź do osoby lub rzeczy potrzebnej w zadaniu i naciśnij [[key:interact]]. Łup z wrogów jest twój od razu: nie trzeba się po niego schylać.',
  'guide.ostravel.how-to-play.keys.title': 'Klawisze',
  'guide.ostravel.how-to-play.keys.body': 'To klawisze domyślne. Każdy z nich zmienisz w menu gry, w części Klawisze.',
  'guide.ostravel.how-to-play.keys.action': 'Co robi',
  'guide.ostravel.how-to-play.keys.key': 'Klawisz',
  'guide.ostravel.how-to-play.devices.title': 'Dotykiem lub kontrolerem',
  'guide.ostravel.how-to-play.devices.body':
    'Na telefonie lub tablecie lewy kciuk chodzi, a prawy się rozgląda. Krąg przycisków w prawym dolnym rogu ma atak i umiejętności, a całą resztę kryje przycisk Więcej.\nKontroler działa, gdy tylko naciśniesz jego przycisk. Lewa gałka chodzi, prawa patrzy; przytrzymaj spust i naciśnij kierunek lub przycisk czołowy, aby użyć umiejętności. W oknach lewa gałka przechodzi między elementami.',
  'guide.ostravel.how-to-play.quest.title': 'Twoje pierwsze zadanie',
  'guide.ostravel.how-to-play.quest.body':
    'Zaczynasz na placu. Miejsce: {firstRegion}. Poszukaj osoby o imieniu {firstGiver} i naciśnij [[key:interact]]: opowieść zaczyna zadanie „{firstQuest}”. Lista obok obrazu mówi, co dalej, a mapa ([[key:map]]) pokazuje gdzie.\nPierwsze zadania uczą też całej reszty, po jednej rzeczy: wypić miksturę, założyć znalezisko i je wzmocnić. Wszystkie są na stronie [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Autowalka i autopodróż',
  'guide.ostravel.how-to-play.auto.body':
    'Naciśnij [[key:toggleAutoBattle]], a postać oczyści teren wokół miejsca, w którym stoi. Sama wybiera umiejętności, pije mikstury, gdy jest z nią krucho, i wraca na miejsce, gdy nic nie zostanie. Idź własnymi klawiszami, a od razu posłucha; puść je, a będzie bronić miejsca, do którego ją zaprowadzisz.\nAutopodróż idzie dalej. Włącz ją na liście zadań, a postać ruszy drogą, będzie rozmawiać, zbierać i walczyć przez całą opowieść. Poczeka na ciebie tam, gdzie decydujesz tylko ty: przy lekcjach, w warsztacie i gdy trzeba oddać towar.',
  'guide.ostravel.how-to-play.dying.title': 'Śmierć i powrót',
  'guide.ostravel.how-to-play.dying.body':
    'Każdy czasem ginie i nie kosztuje to ani ekwipunku, ani doświadczenia. Uwolnij ducha, a obudzisz się na cmentarzu regionu. Wróć do ciała, a wstaniesz obok niego z częścią zdrowia.\nJeśli leży wśród zbyt wielu wrogów, porozmawiaj na cmentarzu z Bladym Opiekunem. Wrócisz od razu, ale po pierwszych kilku poziomach zostaniesz na chwilę bez sił.',
  'guide.ostravel.classes.lead':
    'Każda klasa ma własną broń, walczy na własny dystans i uczy się umiejętności, których nie zna żadna inna.',
  'guide.ostravel.classes.title': 'Wszystkie klasy',
  'guide.ostravel.classes.weapon': 'Broń',
  'guide.ostravel.classes.damage': 'Obrażenia',
  'guide.ostravel.classes.range': 'Zasięg',
  'guide.ostravel.classes.skills': 'Umiejętności',
  'guide.ostravel.classes.skillUnlocks.title': 'Nauka umiejętności',
  'guide.ostravel.classes.skillUnlocks.body':
    'Na początku znasz tyle umiejętności: {startingSkills}. Pozostałe przychodzą same z poziomami, ostatnia na poziomie {lastSkillLevel}. Każdą można zgłębiać Tomami wiedzy, do poziomu {skillCap}: bije wtedy mocniej lub trwa dłużej.\nPoza tym każda klasa ma cios ostateczny. Jest od początku i czeka gotowy, gdy ciosy napełnią jego wskaźnik.',
  'guide.ostravel.gear.lead':
    'Nosisz {slots} części ekwipunku, a każdą można wykuć na nowo, ranga po randze, nie tracąc tego, co już w niej jest.',
  'guide.ostravel.gear.inventory.title': 'Skąd się bierze ekwipunek',
  'guide.ostravel.gear.inventory.body':
    'Pierwszy zestaw kupisz tutaj: {firstRegion}. Stwory zostawiają części dla twojej klasy i tylko takie, których jeszcze nie masz. Silni wrogowie robią to częściej, a wielcy zawsze. Każdą część możesz też wykuć, a wtedy szczęście nie ma nic do gadania.',
  'guide.ostravel.gear.progression.title': 'Kucie i wzmacnianie',
  'guide.ostravel.gear.progression.body':
    'W warsztacie ([[key:crafting]]) wykuwasz części z metalu i ciemnostali. Od drugiej rangi wtapia się w nową tę samą część poprzedniej rangi, a nowa zachowuje wzmocnienie i wszystko, co na niej zapisano.\n{scroll} wzmacnia część o jeden stopień, najwyżej do +{maxEnhancement}. Pierwsze stopnie, aż do +{safeSteps}, zawsze się udają. Potem zwój może się zmarnować, a od stopnia +{breakingStep} porażka niszczy część. Zanim się odważysz, miej przy sobie przedmiot: {ward}. Pęknie zamiast ekwipunku.\nSzanse stopni, które mogą się nie udać: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Tempo wyznacza opowieść: ruda każdego regionu ma metal najlepszej rangi, jaką możesz nosić, gdy z niego wychodzisz.',
  'guide.ostravel.gear.progression': 'Ile kosztuje każda ranga',
  'guide.ostravel.gear.rankTitle': 'Ranga: {rarity}',
  'guide.ostravel.gear.rankMeta': '{metal} ×{metalCount} i {darksteel} ciemnostali za część',
  'guide.ostravel.gear.commonRequirement': 'Do noszenia od poziomu {level}. Nie wymaga wcześniejszej części.',
  'guide.ostravel.gear.previousItemRequirement':
    'Do noszenia od poziomu {level}. Zużywa tę samą część poprzedniej rangi.',
  'guide.ostravel.gear.metalConversion.title': 'Lepszy metal z gorszego',
  'guide.ostravel.gear.metalConversion.body':
    'Metal, z którego wyrastasz, nie przepada. W warsztacie {conversion} sztuk jednego rodzaju i trochę miedzi dają jedną sztukę następnego. To powolna droga, więc kop tam, gdzie leży właściwy metal, jeśli możesz tam dotrzeć.',
  'guide.ostravel.gear.miningSources.title': 'Skąd się bierze metal',
  'guide.ostravel.gear.miningSources.body':
    'Ruda leży przy drogach każdego regionu i wystarczy dowolny kilof. Niektóre żyły mają też ciemnostal. Dzienne zlecenia z każdej tablicy ogłoszeń płacą metalem swojego regionu i ciemnostalą.',
  'guide.ostravel.gear.miningBands': 'Który region ma jaki metal',
  'guide.ostravel.gear.miningBandTitle': 'Regiony od {first} do {last}',
  'guide.ostravel.gear.miningBandSingle': 'Region {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Kodeks',
  'guide.ostravel.gear.codexBody':
    'Od poziomu {level} Kodeks nagradza kolekcjonerów. Jedne wpisy zabierają materiały, inne tylko patrzą, co masz, a każdy ukończony wzmacnia cię na stałe.',
  'guide.ostravel.companions.lead':
    'Wierzchowiec cię niesie, a duch użycza ci siły. Masz przy sobie po jednym i wiele innych do wyboru.',
  'guide.ostravel.companions.spirits': 'Duchy',
  'guide.ostravel.companions.spiritsBody':
    'Duchów jest {count}. Ten, którego wezwiesz, wzmacnia atak, obronę i celność, a czasem dodaje twojemu ciosowi coś od siebie.',
  'guide.ostravel.companions.mounts': 'Wierzchowce',
  'guide.ostravel.companions.mountsBody':
    'Wierzchowców jest {count}, od kucyków po smoki. Lepsze biegną szybciej, przyspieszają ciosy i trudniej cię przy nich zranić.',
  'guide.ostravel.companions.gradeCount': 'Liczba stopni: {count}, od „{lowestGrade}” do „{highestGrade}”.',
  'guide.ostravel.companions.summon.title': 'Bilety, szanse i łączenie',
  'guide.ostravel.companions.summon.body':
    'Wierzchowce i duchy przychodzą na bilety. Zadanie „{mountQuest}” otwiera drogę do wierzchowców, „{spiritQuest}” do duchów, a oba dają bilety na początek. Potem dzienne zlecenia z każdej tablicy ogłoszeń płacą po jednym z każdych.\n{ticketOdds}\nWszystko od stopnia „{confirmedGrade}” w górę najpierw się przedstawia i jest twoje, gdy to przyjmiesz.\nNiepotrzebne mogą zmienić się w potrzebne: połącz tyle sztuk tego samego stopnia: {copies}, a dostaniesz jedną. Szansa, że będzie następnego stopnia, to {fusionChance}; w przeciwnym razie będzie tego samego. Każdy rodzaj, który kiedykolwiek był twój, na stałe dodaje ci trochę siły, nawet gdy już trafił do łączenia.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Bilet wierzchowca świtu',
  'guide.ostravel.companions.mount-ticket-twilight': 'Bilet wierzchowca zmierzchu',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Bilet ducha świtu',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Bilet ducha zachodu',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki {brand}',
  'guide.tagline': 'Jak zacząć i wszystko, co warto sprawdzić, odczytane wprost z gry.',
  'guide.nav.home': 'Przewodnik',
  'guide.nav.how-to-play': 'Jak grać',
  'guide.nav.classes': 'Klasy',
  'guide.nav.gear': 'Ekwipunek',
  'guide.nav.companions': 'Towarzysze',
  'guide.nav.world': 'Regiony',
  'guide.nav.quests': 'Zadania',
  'guide.nav.dungeons': 'Lochy',
  'guide.nav.faq': 'Pytania',
  'guide.group.begin': 'Początek',
  'guide.group.character': 'Postać',
  'guide.group.world': 'Świat',
  'guide.group.help': 'Pomoc',
  'guide.description.home': 'Naucz się grać w Ostravel i sprawdź klasy, regiony, zadania, ekwipunek i lochy.',
  'guide.description.how-to-play':
    'Pierwsze kroki w Ostravel: sterowanie, walka, pierwsze zadanie i co się dzieje po śmierci.',
  'guide.description.classes': 'Każda klasa w Ostravel z bronią, zasięgiem i wszystkimi umiejętnościami.',
  'guide.description.gear':
    'Ile kosztuje wykucie każdej rangi ekwipunku, gdzie wydobywa się metal i co ryzykujesz przy wzmacnianiu.',
  'guide.description.companions': 'Wierzchowce i duchy w Ostravel: jak je wezwać, z jaką szansą i co daje łączenie.',
  'guide.description.world': 'Każdy region kampanii z poziomami, ludźmi, stworami, metalami i zadaniami.',
  'guide.description.quests':
    'Każde zadanie w Ostravel: główna opowieść, drobne sprawy i dzienne zlecenia z tablic ogłoszeń.',
  'guide.description.dungeons': 'Gdzie są wejścia do lochów w Ostravel, co otwiera bilet i komu.',
  'guide.description.faq': 'Odpowiedzi o kontach, zapisie, grze ze znajomymi, szybkości i nie tylko.',
  'guide.play': 'Graj',
  'guide.skip': 'Przejdź do treści',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Strony',
  'guide.search.label': 'Szukaj w wiki',
  'guide.search.placeholder': 'Szukaj',
  'guide.search.noResults': 'Brak wyników w wiki KAL7. Spróbuj innego słowa.',
  'guide.search.typePage': 'Strona',
  'guide.search.typeClass': 'Klasa',
  'guide.search.typeAbility': 'Umiejętność',
  'guide.search.typeZone': 'Region',
  'guide.language.label': 'Język',
  'guide.language.select': 'Wybierz język',
  'guide.breadcrumb.label': 'Gdzie jesteś',
  'guide.breadcrumb.home': 'Wiki KAL7',
  'guide.seq.label': 'Czytaj dalej',
  'guide.seq.prev': 'Poprzednio',
  'guide.seq.next': 'Następnie',
  'guide.toc.heading': 'Na tej stronie',
  'guide.notFound.title': 'Ta strona nie istnieje',
  'guide.notFound.body':
    'Adres może być stary albo ma o literę za dużo. Wyszukaj to, o co ci chodziło, lub zacznij od strony głównej.',
  'guide.notFound.search': 'Szukaj w wiki',
  'guide.notFound.home': 'Do strony głównej',
  'guide.ostravel.faq.lead': 'Krótkie odpowiedzi na najczęstsze pytania.',
  'guide.ostravel.faq.q1': 'Klasyczna czy KAL7: w co grać?',
  'guide.ostravel.faq.a1':
    'Klasyczna jest wolniejsza: zwiedzasz otwarte krainy, każdą walkę toczysz samodzielnie i rośniesz do poziomu {classicCap}. KAL7 snuje jedną długą opowieść przez {regions} regionów, do poziomu {levelCap}, z ekwipunkiem do wykucia i towarzyszami do zebrania, a postać umie sama walczyć i podróżować, gdy patrzysz. Obu spróbujesz offline, niczego nie tracąc.',
  'guide.ostravel.faq.q2': 'Czy potrzebuję konta?',
  'guide.ostravel.faq.a2':
    'Offline nie: wybierz klasę i wejdź. Aby grać online, zarejestruj się na stronie startowej nazwą i hasłem.',
  'guide.ostravel.faq.q3': 'Czy moja postać się zapisuje?',
  'guide.ostravel.faq.a3':
    'Online tak: serwer przechowuje postać, a zalogujesz się z każdego komputera. Offline nie. Świat offline trwa, aż zamkniesz lub wczytasz ponownie stronę, a zapamiętane zostają tylko ustawienia, klawisze, paski akcji i ostatni wygląd.',
  'guide.ostravel.faq.q4': 'Jak grać ze znajomymi?',
  'guide.ostravel.faq.a4':
    'Wybierzcie online ten sam świat. Tam kliknij znajomego PPM, aby zaprosić go do drużyny, lub znajdź go w oknie Znajomi ([[key:social]]). Ktoś z was może też na wieczór uruchomić świat na własnym komputerze.',
  'guide.ostravel.faq.q5': 'Dlaczego gra działa wolno?',
  'guide.ostravel.faq.a5':
    'Otwórz menu gry i najpierw wybierz niższe ustawienia w części Grafika. Jeśli to nie pomoże, dodaj [[switch:diagnostics]] do adresu gry i wejdź do świata: krótkie badanie powie, co ją u ciebie spowalnia i co z tym zrobić.',
  'guide.ostravel.faq.q6': 'Czy mogę zrobić własną mapę?',
  'guide.ostravel.faq.a6':
    'Tak, tu pomoże [[editor]]. Kształtujesz i malujesz teren, zabudowujesz go i zaludniasz, a potem jednym kliknięciem wchodzisz do środka. Bez konta mapy zostają w przeglądarce.',
  'guide.ostravel.faq.q7': 'Dlaczego nic nie słyszę?',
  'guide.ostravel.faq.a7':
    'Przeglądarki wyciszają stronę, dopóki w niej nie klikniesz lub nie naciśniesz klawisza. Jeśli to nie to, otwórz menu gry: głośność ustawisz w części Dźwięk, a muzyka ma tam osobny przełącznik. Kartę mogła też wyciszyć przeglądarka.',
  'guide.ostravel.faq.q8': 'Nie mogę się stąd wydostać. Co robić?',
  'guide.ostravel.faq.a8':
    'Otwórz menu gry, wybierz „Uwolnij się” i stój w miejscu, aż skończy się odliczanie: trafisz na najbliższy cmentarz. W walce to nie działa, a od poziomu {weakFrom} zostaniesz po tym na chwilę bez sił.',
  'guide.ostravel.faq.editor': 'edytor map',
  'guide.ostravel.world.lead':
    'Kampania prowadzi przez {regions} regionów, jeden po drugim. Każdy kończy się bramą, która otwiera się, gdy jego opowieść dobiegnie końca.',
  'guide.ostravel.world.levels': 'Poziomy od {first} do {last}',
  'guide.ostravel.world.city': 'Miasto',
  'guide.ostravel.world.people': 'Ludzie',
  'guide.ostravel.world.creatures': 'Stwory',
  'guide.ostravel.world.metals': 'Metale',
  'guide.ostravel.world.quests': 'Zadania',
  'guide.ostravel.world.mapAlt': 'Mapa: {region}',
  'guide.ostravel.world.land.vale': 'Dolina rzeki',
  'guide.ostravel.world.land.marsh': 'Bagna',
  'guide.ostravel.world.land.gale': 'Wietrzna wyżyna',
  'guide.ostravel.world.land.dusk': 'Lasy zmierzchu',
  'guide.ostravel.world.land.cave': 'Skalista kotlina',
  'guide.ostravel.world.land.haunt': 'Nawiedzona ziemia',
  'guide.ostravel.world.land.peaks': 'Góry',
  'guide.ostravel.world.land.fen': 'Mokradła',
  'guide.ostravel.world.land.jungle': 'Dżungla',
  'guide.ostravel.world.land.desert': 'Pustynia',
  'guide.ostravel.world.land.volcano': 'Wulkan',
  'guide.ostravel.world.land.ember': 'Spalona ziemia',
  'guide.ostravel.world.land.frost': 'Śnieżne pola',
  'guide.ostravel.world.land.night': 'Kraina nocy',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Wieś przy brodzie, która nigdy nie zamykała drzwi, dopóki wilki nie zeszły nad wodę w samo południe. Każda podróż zaczyna się na jej placu, blisko pierwszej z iskier.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Grobla przez trzciny i leniwą wodę, na której pełne wozy znikają między jednym słupem powodziowym a drugim. Stara brama łączy ją z brodem, a za wiszącym mostem zaczyna się las.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Stary las, który zamilkł, gdy dla prostej drogi ścięto jego pierwsze drzewo. Żyją tu łowcy, którzy nie ufają nikomu, kto nią przybywa, i bezdomne duchy, które chętnie by z tobą poszły.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Miasto na tarasach, z bramą, którą ktoś otworzył od środka. To, na czym stoi, jest starsze od murów i zostało przepiłowane.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Ziemia rozdarła się tu w jedną noc, a umarli wstali, żeby popatrzeć. Większość jest tylko ciekawa, ale odesłać ich do domu wcale nie łatwiej.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Wzdłuż schodów tych krypt płoną świece, po jednej za każdego zmarłego. Ostatnio gasną, a najpierw te, które znały drogę w dół.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'W tych kościanych galeriach ktoś waży to, z czym ludzi pochowano, i pisze do tego etykiety. Jedne z drzwi mają śnieg na progu.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Twierdza we mgle, oblegana przez umarłych, których nigdy nie męczy bicie w bębny. Jej dowódca nosi rękawice także pod dachem i ma powód.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Latarnie znaczą jedyny bezpieczny nurt przez te bagna, a ostatnio jest ich więcej, niż zapaliła latarniczka. Pójdź za niewłaściwą, a spotkasz barki.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Zatopiona dolina, którą z dna rządzi król bez towarzystwa od stu lat. Kto chce przejść, płaci mu światłem.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Ciepła, stojąca woda między korzeniami wysokimi jak domy, w niej zatopione barki, a na nich coś bardzo dużego. Latarniczka Ada poszła przodem, jak zawsze.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Miasto portowe bez handlu, odkąd statek, którego nie ma w żadnej księdze, zajął wszystkie miejsca przy nabrzeżu. Wypływa z następnym wielkim przypływem.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Tam, gdzie przez jeden oddech płonęło fałszywe południe, piasek stopił się w szkło, które wciąż trzyma cienie. Wody jest mało, a niektórzy każą płacić za cień.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Grobowce całego ludu, którego królowie zaczęli nocami mówić. Jednemu z nich złożono ofertę.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Wulkan uśpiony pod cienką skorupą, którą można przejść tylko cudzymi śladami. Na jego zboczu najlepszy kowal świata kuje tak wolno, jak tylko potrafi.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Kuźnia wielka jak miasto, w której setki ludzi robią słońce. Nikt z nich nie jest więźniem i przez to jest trudniej.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Przez ten śnieg wilki i renifery uciekają ramię w ramię, a wszystko ma dwa cienie. Weź wełnę i ustąp drogi temu, komu się spieszy.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Przełęcz, której brama pozostała kiedyś zamknięta przed tymi, co przed nią zamarzali. Jej jarl od tamtej pory źle sypia, a drogę na północ zamyka burza.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Tu zawsze jest godzina przed rankiem, a zegary nie robią ostatniego kroku. Ludzie odnajdują się wzdłuż nici, a czasem śmieje się dziecko.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Miasteczko z żółtymi oknami, przez dwanaście zim utrzymywane w porządku dla ludzi, którzy jeszcze się nie obudzili. Nad wieżą latarni ktoś kamień po kamieniu zakrywa słońce.',
  'guide.ostravel.quests.lead':
    'Każde zadanie kampanii w kolejności, w jakiej je spotkasz. Nic tu nie zdradza, jak kończy się opowieść.',
  'guide.ostravel.quests.catalog': 'Ile ich jest',
  'guide.ostravel.quests.group.main': 'Główna opowieść',
  'guide.ostravel.quests.group.side': 'Zadania poboczne',
  'guide.ostravel.quests.group.repeatable': 'Zadania powtarzalne',
  'guide.ostravel.quests.campaign.title': 'Jak biegnie kampania',
  'guide.ostravel.quests.campaign.body':
    'Główna opowieść to jeden łańcuch: każde zadanie wynika z poprzedniego, a ostatnie w regionie otwiera drogę do następnego. Ona sama daje dość doświadczenia, by nadążyć za krainą. Zadania poboczne to krótkie sprawy ludzi spotkanych po drodze; można je robić w dowolnej kolejności.\nZadania powtarzalne wiszą na tablicy ogłoszeń każdego regionu. Wracają codziennie, a tablica wybiera dla ciebie za każdym razem tyle z nich: {boardPicks}.',
  'guide.ostravel.quests.objectives.title': 'O co będą cię prosić',
  'guide.ostravel.quests.objectives.body':
    'Walka to tylko część. Idziesz po śladach, naprawiasz, co zepsute, nosisz wiadomości, trzymasz miejsce, aż nadejdzie pomoc, i idziesz obok ludzi, którzy muszą dotrzeć cali. Rzeczy i wrogowie z twojego zadania są tylko twoi i nikt ci ich nie odbierze.\nNiektóre kroki to lekcje. Czekają, aż zrobisz coś samodzielnie, na przykład wypijesz miksturę lub wykujesz część, i przynoszą ze sobą to, co się przy tym zużywa.',
  'guide.ostravel.dungeons.lead':
    'Jedne lochy stoją otworem dla wszystkich, inne należą do kampanii i otwierają się na bilet.',
  'guide.ostravel.dungeons.open': 'Otwarte lochy',
  'guide.ostravel.dungeons.openBody': 'W krainach gry Klasycznej. Bez biletu.',
  'guide.ostravel.dungeons.ticketed': 'Lochy na bilet',
  'guide.ostravel.dungeons.ticketedBody':
    'Nie mają własnych drzwi. Gdy wysyła cię tam zadanie kampanii, loch zaczyna się, jak tylko dotrzesz na miejsce. Wchodzisz w pojedynkę, a koszt w biletach dziennych to {cost}. Masz ich {cap}, a uzupełniają się codziennie o {hour}:00 UTC. Te zadania głównej opowieści nie wymagają biletu: {freeQuests}. Siła bojowa łączy twoje zdrowie, atak, obronę i celność w jedną liczbę: porównaj swoją, w oknie postaci ([[key:char]]), z zalecaną. Możesz wejść także z mniejszą.',
  'guide.ostravel.dungeons.ticketName': 'Próba {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Poziom {level}, obliczona na graczy: {players}',
  'guide.ostravel.dungeons.recommended': 'Zalecana siła bojowa: {power}',
  'guide.words.idle':
    'ja ty on ona ono my wy oni mnie mi mną ciebie ci mój moja moje moją mojej moich twój jego jej to ten ta te tego tej tym i oraz lub albo ale nie nic tak w we na z ze do od po za u o dla przy pod bez jak co czym gdzie kiedy skąd dokąd dlaczego czemu kto jaki jaka jakie jakiej który która które czy jeśli że być jest są był będę będzie można mogę może muszę trzeba chcę robić zrobić zdobyć dostać znaleźć znajdę szukać mieć mam ma gra grze grę gry grać gram coś tu tam się sobie już tylko proszę',
  'guide.words.verbs':
    'kupić kupię kupować sprzedać odblokować otworzyć zmienić wybrać wziąć zobaczyć patrzeć zacząć uczyć stworzyć zdobywać',
  'guide.words.home.facts': 'ile liczba wielkość maksymalny maksymalnie maksimum',
  'guide.words.home.journey': 'fabuła historia kampania długość długa koniec początek zakończenie ukończyć przejść',
  'guide.words.home.systems': 'różnica różnice wersje dwie klasyczna tryb tryby',
  'guide.words.home.pages': 'spis treści tematy',
  'guide.words.how-to-play':
    'poradnik samouczek tutorial początkujący początkujących nowy porady wskazówki pomoc podstawy sterowanie zacząć nauka grać gram',
  'guide.words.how-to-play.modes':
    'solo sam samemu jednoosobowy multiplayer wieloosobowy serwer instalacja pobrać zniknęła zniknął tryb tryby offline online',
  'guide.words.how-to-play.choosing':
    'zacząć rozpocząć stworzyć utworzyć postać wybrać wybór początkujący początkujących łatwa polecana serwer klasa klasę klasy najlepsza dobra nowy noob kal7 klasyczna',
  'guide.words.how-to-play.moving':
    'sterowanie ruch chodzić biegać kamera przybliżyć rozglądać obracać mysz myszka walka walczyć atakować atak uderzyć celować strzelać zaklęcie odnowienie rozmawiać npc podnosić łup przedmioty',
  'guide.words.how-to-play.keys':
    'klawisz klawiatura skróty skrót sterowanie przyciski zmienić zmiana skakać skok plecak torba otworzyć mapa czat',
  'guide.words.how-to-play.devices':
    'telefon komórka smartfon tablet iphone android ipad dotykowy kontroler pad joystick gamepad',
  'guide.words.how-to-play.quest':
    'pierwszy następny następne dokąd iść zacząć zgubiłem cel znacznik npc samouczek misja zadanie mapa',
  'guide.words.how-to-play.auto':
    'automatycznie automatyczna afk bot auto autoplay farmić farmienie grind expić sama polować potwory',
  'guide.words.how-to-play.dying':
    'śmierć umrę umrzeć umieram umarłem zginąłem zginę zabity wskrzesić wskrzeszenie odrodzić respawn cmentarz zwłoki ciało stracę stracić kara osłabienie słaby',
  'guide.words.classes': 'klasa rola role bohater postać',
  'guide.words.classes.all': 'porównanie porównać broń różnice wybrać klasa klasy zasięg',
  'guide.words.classes.skillUnlocks':
    'skill skille umiejętność czary zaklęcia zdolności trening trenować odblokować ulepszyć księga księgi ulti ostateczna',
  'guide.words.class.warrior': 'wojownik tank rycerz miecz zwarcie barbarzyńca',
  'guide.words.class.elementalist': 'mag czarodziej czarodziejka magia ogień lód błyskawice kostur',
  'guide.words.class.taoist': 'uzdrowiciel healer leczyć leczy leczenie kapłan mnich szaman wsparcie',
  'guide.words.class.arbalist': 'łucznik strzelec łowca łuk kusza strzały dystans łotrzyk niewidzialność trucizna',
  'guide.words.class.lancer': 'włócznia włócznik lanca pika rycerz',
  'guide.words.gear': 'sprzęt przedmioty zbroja pancerz broń lepszy',
  'guide.words.gear.inventory':
    'zbroja zbroję pancerz broń hełm buty pierścień kupić kupię kupować sklep handlarz kupiec drop dropy łup loot lepszy nowy',
  'guide.words.gear.progression':
    'craftować crafting wytwarzać wytworzyć kowal kuźnia kowadło warsztat zbroja zbroję broń miecz ulepszyć ulepszanie ulepszenie wzmocnić zaklinać zwój zepsuć pękła zniszczona zniszczy stracić porażka ryzyko ochrona chronić szansa powodzenia silniejszy',
  'guide.words.gear.ranks':
    'kolor kolory rzadkość jakość stopień zwykły rzadki epicki legendarny mityczny biały zielony niebieski fioletowy pomarańczowy czerwony koszt cena materiały wymagania najlepszy',
  'guide.words.gear.metalConversion':
    'zamienić wymienić przetopić łączyć przekształcić stary zbędny nadmiar sztabki miedź',
  'guide.words.gear.miningSources':
    'ruda rudę rudy kopalnia kopać wydobywać wydobycie kilof żyła zbierać surowce zasoby materiały farmić żelazo stal ciemnostal',
  'guide.words.gear.miningBands': 'ruda rudę rudy miejsce miejsca lokalizacja farmić kopać mapa żelazo',
  'guide.words.gear.codex':
    'osiągnięcia osiągnięcie achievementy kolekcja zbierać album encyklopedia bonus stały nagroda nagrody',
  'guide.words.companions': 'zwierzak zwierzaki pet pety zwierzę zwierzęta chowaniec kolekcja album',
  'guide.words.companions.spirits': 'zwierzak pet chowaniec zjawa wróżka przywołać bonus buff',
  'guide.words.companions.mounts': 'koń konia konie kucyk jeździć jazda mount wierzchowiec smok prędkość szybciej',
  'guide.words.companions.summon':
    'gacha losowanie losować przywołać przywołanie ticket szansa prawdopodobieństwo procent szczęście fuzja połączyć scalić duplikaty powtórki odblokować legendarny epicki rzadki album kolekcja koń konia konie kucyk mount wierzchowiec wierzchowca wierzchowce smok duch duchy zwierzak pet kupić kupię kupować',
  'guide.words.world':
    'mapa świata świat region strefa strefy obszar lokacja lokacje kraina miejsce miasto miasta wioska npc',
  'guide.words.land.vale': 'rzeka dolina łąka wioska startowa',
  'guide.words.land.marsh': 'bagno trzciny moczary',
  'guide.words.land.gale': 'wzgórza ruiny wiatr',
  'guide.words.land.dusk': 'las lasy drzewa',
  'guide.words.land.cave': 'jaskinia jaskinie krypta podziemia',
  'guide.words.land.haunt': 'duchy nieumarli cmentarz szkielety',
  'guide.words.land.peaks': 'góra zamek twierdza mgła',
  'guide.words.land.fen': 'bagno moczary',
  'guide.words.land.jungle': 'dżungla tropiki namorzyny',
  'guide.words.land.desert': 'pustynia piasek wydmy piramida grobowce',
  'guide.words.land.volcano': 'wulkan lawa ogień',
  'guide.words.land.ember': 'lawa ogień popiół kuźnia',
  'guide.words.land.frost': 'śnieg lód zima zimno tundra',
  'guide.words.land.night': 'noc ciemność mrok',
  'guide.words.quests': 'quest questy misje misja zlecenia lista',
  'guide.words.quests.catalog': 'ile liczba razem',
  'guide.words.quests.campaign':
    'level levelować poziom poziomy lvl expić doświadczenie exp xp szybko szybciej postęp następny region obszar otworzyć odblokować brama zablokowane codzienne dzienne dailies poboczne tablica kolejność',
  'guide.words.quests.objectives':
    'rodzaje eskorta eskortować chronić bronić zbierać zabić dostarczyć tropić ślady ukończyć cele',
  'guide.words.quests.main': 'główny główne fabuła rozdziały lista',
  'guide.words.quests.side': 'poboczne poboczny opcjonalne lista',
  'guide.words.quests.repeatable': 'codzienne dzienne dailies powtarzalne tablica nagroda',
  'guide.words.dungeons': 'dungeon dungeony instancja podziemia próba',
  'guide.words.dungeons.open': 'dungeon instancja klasyczne',
  'guide.words.dungeons.ticketed':
    'dungeon wejście wejść ticket próby limit dzień dziennie reset godzina solo sam grupa moc siła słaby trudny trudność zalecana wymagania poziom bojowa',
  'guide.words.faq': 'pomoc problem problemy odpowiedzi faq',
  'guide.words.faq.q1': 'różnica porównanie lepsza klasyczna maksymalny tryb tryby kal7',
  'guide.words.faq.q2': 'konto rejestracja zarejestrować zalogować logowanie login',
  'guide.words.faq.q3':
    'zapis zapisać zapisuje zapisywanie postęp zniknęła zniknął stracona stracić odświeżyć kontynuować urządzenie przenieść',
  'guide.words.faq.q4':
    'przyjaciel przyjaciele przyjaciółmi znajomy kolega kolegą kumpel razem grupa drużyna party zaprosić multiplayer kooperacja coop serwer',
  'guide.words.faq.q5':
    'lag laguje lagi tnie zacina zacinanie wolno fps wydajność zawiesza grafika jakość stary komputer pc laptop',
  'guide.words.faq.q6': 'edytor stworzyć zbudować własna świat poziom',
  'guide.words.faq.q7':
    'dźwięk dźwięku audio muzyka głośność cisza cicho wyciszone słyszę słychać głosy głośniki słuchawki',
  'guide.words.faq.q8': 'utknąłem utknęłam zablokowany uwięziony dziura spadłem uwolnić wydostać skała ściana ruszyć',
};
