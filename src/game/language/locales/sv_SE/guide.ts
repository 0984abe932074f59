import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Spelarguide',
  'guide.ostravel.home.title': 'Hitta fotfästet, hitta sedan din väg',
  'guide.ostravel.home.lead':
    'Vargar står i vadet mitt på dagen, och någon bär bort ljuset. Här lär du dig hur du tar upp jakten, och kan slå upp allt du möter på vägen.',
  'guide.ostravel.home.play': 'Spela nu',
  'guide.ostravel.home.learn': 'Lär dig spela',
  'guide.ostravel.home.facts': 'Spelet i fyra siffror',
  'guide.ostravel.home.factClasses': 'Klasser',
  'guide.ostravel.home.factMaps': 'Områden',
  'guide.ostravel.home.factQuests': 'Uppdrag',
  'guide.ostravel.home.factCap': 'Högsta nivå',
  'guide.ostravel.home.journey': 'En enda lång väg',
  'guide.ostravel.home.journeyBody':
    'Den börjar i {firstRegion}, går genom {regions} områden och slutar under en förmörkad sol i {lastRegion}. Du kan gå den själv, eller låta din karaktär ta nästa steg medan du tittar på.',
  'guide.ostravel.home.systems': 'Vilket spel är det här?',
  'guide.ostravel.home.systemsBody':
    'Ostravel rymmer två spel i samma världsmotor, och den här wikin handlar om KAL7: dess kampanj, dess smedja och dess följeslagare. Klassiskt är det andra valet på startskärmen, med egna länder, klasser och regler.',
  'guide.ostravel.home.pages': 'Slå upp något',
  'guide.ostravel.how-to-play.lead':
    'Ingen nedladdning och inget konto: en minut efter att du öppnat sidan står du vid vadet. Det här är allt du behöver för den första kvällen.',
  'guide.ostravel.how-to-play.modes.title': 'Offline eller online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline går hela världen i din webbläsare, bara för dig och genast. Den finns så länge sidan är öppen: stäng den, och karaktären är borta. Bara dina inställningar, tangenter, handlingsfält och ditt senaste utseende sparas.\nOnline delar du ett rike med andra. Du registrerar dig med namn och lösenord, och riket förvarar din karaktär med allt den äger, så att du kan fortsätta från en annan dator.',
  'guide.ostravel.how-to-play.choosing.title': 'Välj KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline har skärmen där du väljer klass två knappar ovanför klasserna: Klassiskt och KAL7. Ta KAL7, en av dess {classes} klasser, ett namn, och gå in. Sidan minns valet till nästa gång.\nOnline spelar varje rike ett av de två spelen, och rikeslistan säger vilket. Sidan [[classes]] visar hur klasserna skiljer sig åt; vill du helst slippa fundera, ta {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Röra sig, välja mål och slåss',
  'guide.ostravel.how-to-play.moving.body':
    'Gå med [[key:forward]], [[key:back]], [[key:strafeLeft]] och [[key:strafeRight]]. Håll höger musknapp och dra för att se dig om och styra; hjulet för dig närmare.\nTryck på [[key:target]] för närmaste fiende, eller klicka på den. Sedan börjar [[key:attack]] ditt anfall, och siffertangenterna använder färdigheterna på handlingsfältet. Varje färdighet kostar mana och behöver sedan en stund innan du kan använda den igen. Dina slag fyller också en mätare, och när den är full är din ultimata förmåga redo.\nGå fram till en person, eller till något du behöver för ett uppdrag, och tryck på [[key:interact]]. Det dina fiender släpper är ditt genast: du behöver inte böja dig efter det.',
  'guide.ostravel.how-to-play.keys.title': 'Tangenterna',
  'guide.ostravel.how-to-play.keys.body':
    'Det här är tangenterna som spelet levereras med. Du kan ändra var och en av dem i spelmenyn, under Tangenter.',
  'guide.ostravel.how-to-play.keys.action': 'Vad den gör',
  'guide.ostravel.how-to-play.keys.key': 'Tangent',
  'guide.ostravel.how-to-play.devices.title': 'Med pekskärm eller handkontroll',
  'guide.ostravel.how-to-play.devices.body':
    'På telefon eller surfplatta går du med vänster tumme och ser dig om med höger. En ring av knappar i nedre högra hörnet rymmer ditt anfall och dina färdigheter, och allt annat finns bakom knappen Mer.\nEn handkontroll fungerar så snart du trycker på en av dess knappar. Vänster spak går och höger ser sig om; håll in en avtryckare och tryck på en riktning eller en knapp för att använda en färdighet. I fönster flyttar vänster spak mellan kontrollerna.',
  'guide.ostravel.how-to-play.quest.title': 'Ditt första uppdrag',
  'guide.ostravel.how-to-play.quest.body':
    'Du börjar på torget i {firstRegion}. Leta upp {firstGiver} och tryck på [[key:interact]]: berättelsen börjar med {firstQuest}. Följaren bredvid bilden säger vad som kommer härnäst, och kartan ([[key:map]]) visar var.\nDe första uppdragen lär dig också resten, en sak i taget: att dricka en brygd, att ta på dig det du hittar och att göra det starkare. Alla finns på sidan [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Automatisk strid och automatisk resa',
  'guide.ostravel.how-to-play.auto.body':
    'Tryck på [[key:toggleAutoBattle]], så rensar din karaktär marken runt platsen där den står. Den väljer sina färdigheter, dricker brygder när det behövs och kommer tillbaka till platsen när inget är kvar. Gå med dina egna tangenter, och den lyder genast; släpp dem, och den försvarar platsen du lett den till.\nDen automatiska resan går längre. Starta den i uppdragsföljaren, så går karaktären vägen, talar med folk, samlar och slåss sig genom berättelsen. Den väntar på dig där bara du kan bestämma: vid lektioner, i verkstaden och när varor ska lämnas in.',
  'guide.ostravel.how-to-play.dying.title': 'Att dö och komma tillbaka',
  'guide.ostravel.how-to-play.dying.body':
    'Alla dör då och då, och det kostar dig varken utrustning eller erfarenhet. Släpp din ande, och du vaknar på områdets kyrkogård. Spring tillbaka till din kropp, så reser du dig bredvid den med en del av din hälsa.\nLigger den bland för många fiender, tala med Bleka vårdaren på kyrkogården i stället. Du är tillbaka genast, men efter dina första nivåer blir du svag en stund.',
  'guide.ostravel.classes.lead':
    'Varje klass har ett eget vapen, kämpar på sitt eget avstånd och lär sig färdigheter som ingen annan har.',
  'guide.ostravel.classes.title': 'Alla klasser',
  'guide.ostravel.classes.weapon': 'Vapen',
  'guide.ostravel.classes.damage': 'Skada',
  'guide.ostravel.classes.range': 'Räckvidd',
  'guide.ostravel.classes.skills': 'Färdigheter',
  'guide.ostravel.classes.skillUnlocks.title': 'Lära sig färdigheter',
  'guide.ostravel.classes.skillUnlocks.body':
    'Du börjar med {startingSkills} färdigheter. De andra kommer av sig själva när du stiger, den sista på nivå {lastSkillLevel}. Var och en kan studeras vidare med kunskapsböcker, upp till nivå {skillCap}: då träffar den hårdare eller varar längre.\nUtöver dem har varje klass en ultimat förmåga. Den finns från början och är redo så snart dina slag har fyllt dess mätare.',
  'guide.ostravel.gear.lead':
    'Du bär {slots} delar, och var och en kan smidas på nytt, rang efter rang, utan att förlora det du gjort av den.',
  'guide.ostravel.gear.inventory.title': 'Var utrustning kommer ifrån',
  'guide.ostravel.gear.inventory.body':
    'En första uppsättning är till salu i {firstRegion}. Varelser släpper delar för din egen klass, och bara sådana du inte har än. Starka fiender släpper dem oftare, och de stora alltid. Du kan också smida varje del själv, och då har turen inget att säga till om.',
  'guide.ostravel.gear.progression.title': 'Smida och förbättra',
  'guide.ostravel.gear.progression.body':
    'I verkstaden ([[key:crafting]]) smider du en del av metall och mörkstål. Från den andra rangen smälts samma del av föregående rang in i den, och den nya behåller sin förbättring och allt som skrivits på den.\nEn {scroll} gör en del ett steg starkare, upp till +{maxEnhancement}. De första {safeSteps} stegen lyckas alltid. Därefter kan en rulle gå till spillo, och från steget till +{breakingStep} förstörs delen vid ett misslyckande. Bär ett {ward} innan du vågar det: det går sönder i stället för din utrustning.\nChanserna för de steg som kan misslyckas: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Berättelsen sätter takten: malmen i varje område rymmer metallen för den bästa rang du kan bära när du lämnar det.',
  'guide.ostravel.gear.progression': 'Vad varje rang kostar',
  'guide.ostravel.gear.rankTitle': 'Rang: {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} och {darksteel} mörkstål per del',
  'guide.ostravel.gear.commonRequirement': 'Bärs från nivå {level}. Kräver ingen tidigare del.',
  'guide.ostravel.gear.previousItemRequirement': 'Bärs från nivå {level}. Förbrukar samma del av föregående rang.',
  'guide.ostravel.gear.metalConversion.title': 'Göra metall till bättre metall',
  'guide.ostravel.gear.metalConversion.body':
    'Metall du vuxit ifrån är inte bortkastad. I verkstaden blir {conversion} bitar av en sort, med lite koppar, en av nästa. Det är en långsam väg uppåt, så bryt där rätt metall finns, om du kan ta dig dit.',
  'guide.ostravel.gear.miningSources.title': 'Var metall kommer ifrån',
  'guide.ostravel.gear.miningSources.body':
    'Malm finns längs vägarna i varje område, och vilken hacka som helst duger. Vissa ådror rymmer också mörkstål. De dagliga beställningarna på varje anslagstavla betalar i områdets metall, och i mörkstål.',
  'guide.ostravel.gear.miningBands': 'Vilket område som har vilken metall',
  'guide.ostravel.gear.miningBandTitle': 'Område {first} till {last}',
  'guide.ostravel.gear.miningBandSingle': 'Område {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Kodexen',
  'guide.ostravel.gear.codexBody':
    'Från nivå {level} belönar kodexen samlare. Vissa poster tar material av dig, andra ser bara på vad du äger, och var och en du slutför gör dig starkare för gott.',
  'guide.ostravel.companions.lead':
    'Ett riddjur bär dig, och en ande lånar dig sin styrka. Du har en av varje vid din sida, och många fler att välja bland.',
  'guide.ostravel.companions.spirits': 'Andar',
  'guide.ostravel.companions.spiritsBody':
    'Det finns {count} andar. Den du kallar på stärker ditt anfall, ditt försvar och ditt sikte, och då och då ger den ett av dina slag något eget.',
  'guide.ostravel.companions.mounts': 'Riddjur',
  'guide.ostravel.companions.mountsBody':
    'Det finns {count} riddjur, från ponnyer till drakar. De bättre springer fortare, snabbar på dina slag och gör dig svårare att skada.',
  'guide.ostravel.companions.gradeCount': 'De finns i {count} grader, från {lowestGrade} till {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Biljetter, odds och sammanslagning',
  'guide.ostravel.companions.summon.body':
    'Riddjur och andar svarar på biljetter. {mountQuest} öppnar vägen till riddjur, {spiritQuest} vägen till andar, och båda ger dig biljetter att börja med. Därefter betalar de dagliga beställningarna på varje anslagstavla en av varje.\n{ticketOdds}\nDet som är av graden {confirmedGrade} eller bättre visar sig först för dig och blir ditt när du godkänt det.\nDe du inte behöver kan bli en du behöver: slå ihop {copies} av samma grad, så får du en tillbaka. Chansen att den är av nästa grad är {fusionChance}; annars är den av samma. Varje sort du någonsin ägt ger dig lite styrka för gott, även sedan du slagit ihop den.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Gryningens riddjursbiljett',
  'guide.ostravel.companions.mount-ticket-twilight': 'Skymningens riddjursbiljett',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Gryningens andebiljett',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Solnedgångens andebiljett',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} Wiki',
  'guide.tagline': 'Hur du börjar, och allt som är värt att slå upp, läst ur spelet självt.',
  'guide.nav.home': 'Spelarguide',
  'guide.nav.how-to-play': 'Så spelar du',
  'guide.nav.classes': 'Klasser',
  'guide.nav.gear': 'Utrustning',
  'guide.nav.companions': 'Följeslagare',
  'guide.nav.world': 'Områden',
  'guide.nav.quests': 'Uppdrag',
  'guide.nav.dungeons': 'Grottor',
  'guide.nav.faq': 'Frågor',
  'guide.group.begin': 'Börja',
  'guide.group.character': 'Karaktär',
  'guide.group.world': 'Värld',
  'guide.group.help': 'Hjälp',
  'guide.description.home':
    'Lär dig spela Ostravel och slå upp dess klasser, områden, uppdrag, utrustning och grottor.',
  'guide.description.how-to-play':
    'De första stegen i Ostravel: kontroller, strid, det första uppdraget och vad som händer när du dör.',
  'guide.description.classes': 'Alla klasser i Ostravel med vapen, räckvidd och samtliga färdigheter.',
  'guide.description.gear':
    'Vad varje rang av utrustning kostar att smida, var dess metall bryts och vad du riskerar när du förbättrar.',
  'guide.description.companions':
    'Riddjur och andar i Ostravel: hur de kallas, med vilka odds, och vad sammanslagning gör.',
  'guide.description.world': 'Alla områden i kampanjen med nivåer, folk, varelser, metaller och uppdrag.',
  'guide.description.quests':
    'Alla uppdrag i Ostravel: huvudberättelsen, ärendena och anslagstavlornas dagliga beställningar.',
  'guide.description.dungeons': 'Var man går in i Ostravels grottor, vad en biljett öppnar, och för vem.',
  'guide.description.faq': 'Svar om konton, sparande, att spela med vänner, fart och mer.',
  'guide.play': 'Spela',
  'guide.skip': 'Hoppa till sidan',
  'guide.menu.open': 'Meny',
  'guide.menu.label': 'Sidor',
  'guide.search.label': 'Sök i wikin',
  'guide.search.placeholder': 'Sök',
  'guide.search.noResults': 'Inga träffar i KAL7-wikin. Prova ett annat ord.',
  'guide.search.typePage': 'Sida',
  'guide.search.typeClass': 'Klass',
  'guide.search.typeAbility': 'Färdighet',
  'guide.search.typeZone': 'Område',
  'guide.language.label': 'Språk',
  'guide.language.select': 'Välj ett språk',
  'guide.breadcrumb.label': 'Var du är',
  'guide.breadcrumb.home': 'KAL7-wiki',
  'guide.seq.label': 'Läs vidare',
  'guide.seq.prev': 'Föregående',
  'guide.seq.next': 'Läs härnäst',
  'guide.toc.heading': 'På den här sidan',
  'guide.notFound.title': 'Sidan finns inte',
  'guide.notFound.body':
    'Adressen kan vara gammal eller ha en bokstav för mycket. Sök efter det du hade i tankarna, eller börja från början.',
  'guide.notFound.search': 'Sök i wikin',
  'guide.notFound.home': 'Till första sidan',
  'guide.ostravel.faq.lead': 'Korta svar på det som frågas mest.',
  'guide.ostravel.faq.q1': 'Klassiskt eller KAL7: vilket ska jag spela?',
  'guide.ostravel.faq.a1':
    'Klassiskt är det långsammare: du utforskar öppna länder, kämpar varje strid själv och växer upp till nivå {classicCap}. KAL7 berättar en lång historia genom {regions} områden, upp till nivå {levelCap}, med utrustning att smida och följeslagare att samla, och din karaktär kan slåss och resa på egen hand medan du tittar på. Du kan prova båda offline utan att förlora något.',
  'guide.ostravel.faq.q2': 'Behöver jag ett konto?',
  'guide.ostravel.faq.a2':
    'Inte för att spela offline: välj en klass och gå in. För att spela online registrerar du dig med namn och lösenord på startsidan.',
  'guide.ostravel.faq.q3': 'Sparas min karaktär?',
  'guide.ostravel.faq.a3':
    'Online, ja: riket förvarar din karaktär, och du kan logga in från vilken dator som helst. Offline gör den inte det. En offlinevärld finns tills du stänger eller laddar om sidan, och bara dina inställningar, tangenter, handlingsfält och ditt senaste utseende sparas.',
  'guide.ostravel.faq.q4': 'Hur spelar jag med vänner?',
  'guide.ostravel.faq.a4':
    'Välj samma rike online. Högerklicka där på en vän för att bjuda in till din grupp, eller öppna fönstret Socialt ([[key:social]]) för att hitta vännen. Någon av er kan också driva ett eget rike för kvällen på sin dator.',
  'guide.ostravel.faq.q5': 'Varför är spelet långsamt?',
  'guide.ostravel.faq.a5':
    'Öppna spelmenyn och välj först ett lägre förval under Grafik. Om det inte hjälper, lägg till [[switch:diagnostics]] i spelets adress och gå in i en värld: ett kort test säger då vad som gör det långsamt på din dator, och vad du kan göra åt det.',
  'guide.ostravel.faq.q6': 'Kan jag göra en egen karta?',
  'guide.ostravel.faq.a6':
    'Ja, i [[editor]]. Du formar landet och målar det, bygger på det och befolkar det, och går sedan in i det själv med ett klick. Utan konto stannar dina kartor i webbläsaren.',
  'guide.ostravel.faq.q7': 'Varför hör jag ingenting?',
  'guide.ostravel.faq.a7':
    'Webbläsare håller en sida tyst tills du klickar i den eller trycker på en tangent. Beror det inte på det, öppna spelmenyn: volymerna finns under Ljud, och musiken har en egen knapp där. Webbläsaren kan också ha stängt av ljudet för fliken.',
  'guide.ostravel.faq.q8': 'Jag sitter fast. Hur kommer jag loss?',
  'guide.ostravel.faq.a8':
    'Öppna spelmenyn, välj ”Kom loss” och stå still medan det räknas ned: du förs till närmaste kyrkogård. I strid fungerar det inte, och från nivå {weakFrom} blir du svag en stund.',
  'guide.ostravel.faq.editor': 'kartredigeraren',
  'guide.ostravel.world.lead':
    'Kampanjen går genom {regions} områden, det ena efter det andra. Vart och ett slutar vid en port som öppnas när dess berättelse är berättad.',
  'guide.ostravel.world.levels': 'Nivå {first} till {last}',
  'guide.ostravel.world.city': 'Stad',
  'guide.ostravel.world.people': 'Folk',
  'guide.ostravel.world.creatures': 'Varelser',
  'guide.ostravel.world.metals': 'Metaller',
  'guide.ostravel.world.quests': 'Uppdrag',
  'guide.ostravel.world.mapAlt': 'Karta över {region}',
  'guide.ostravel.world.land.vale': 'Floddal',
  'guide.ostravel.world.land.marsh': 'Mosse',
  'guide.ostravel.world.land.gale': 'Blåsigt högland',
  'guide.ostravel.world.land.dusk': 'Skymningsskogar',
  'guide.ostravel.world.land.cave': 'Stenig sänka',
  'guide.ostravel.world.land.haunt': 'Hemsökt mark',
  'guide.ostravel.world.land.peaks': 'Berg',
  'guide.ostravel.world.land.fen': 'Kärr',
  'guide.ostravel.world.land.jungle': 'Djungel',
  'guide.ostravel.world.land.desert': 'Öken',
  'guide.ostravel.world.land.volcano': 'Vulkan',
  'guide.ostravel.world.land.ember': 'Svedd mark',
  'guide.ostravel.world.land.frost': 'Snöfält',
  'guide.ostravel.world.land.night': 'Nattens land',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'En by vid ett vad som aldrig har låst sina dörrar, förrän vargarna kom ned till vattnet mitt på dagen. Varje resa börjar på dess torg, nära den första av gnistorna.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'En vägbank genom vass och långsamt vatten, där lastade kärror försvinner mellan en vattenstolpe och nästa. En gammal port förenar den med vadet, och bortom hängbron börjar skogen.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'En gammal skog som tystnade när dess första träd höggs ned för en rak vägs skull. Här bor jägare som inte litar på någon som kommer den vägen, och hemlösa andar som gärna vill följa med dig.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'En stad på terrasser, med en port som någon öppnade inifrån. Det den står på är äldre än murarna, och har sågats igenom.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Marken slets upp här på en enda natt, och de döda steg upp för att titta. De flesta är bara nyfikna, vilket inte gör dem lättare att skicka hem.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Ljus brinner längs kryptornas trappor, ett för varje död. På sistone har de börjat slockna, och de som kunde vägen ned gick först.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'I de här gallerierna av ben väger någon det folk begravdes med och skriver en etikett för det. En av dörrarna har snö på tröskeln.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'En fästning i dimman, belägrad av de döda, som aldrig tröttnar på att trumma. Dess kommendant har handskar på sig inomhus, och har ett skäl.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lyktor märker ut den enda säkra rännan genom kärret, och på sistone är de fler än lykttändaren har tänt. Följ fel lykta, och du möter pråmarna.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'En dränkt dal, styrd från botten av en kung som inte haft sällskap på hundra år. Den som vill förbi betalar honom med ett ljus.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Varmt, stilla vatten mellan rötter höga som hus, med sjunkna pråmar i och något väldigt stort som ligger ovanpå dem. Lykttändaren Ada har gått i förväg, som alltid.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'En hamnstad utan handel, sedan ett skepp som inte står i någons bok har tagit alla kajplatser. Det seglar med nästa springflod.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Där en falsk middagssol brann ett andetag långt har sanden smält till glas som fortfarande bär på skuggorna. Vatten är ont om här, och vissa tar betalt för skugga.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Ett helt folks gravar, vars kungar har börjat tala om natten. En av dem har fått ett erbjudande.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'En vulkan som sover under en tunn skorpa och bara kan korsas i någon annans fotspår. På dess sluttning hamrar världens bästa smed så långsamt han kan.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'En smedja stor som en stad, där hundratals människor gör en sol. Ingen av dem är fånge, och det gör saken svårare.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Vargar och renar flyr sida vid sida över snön, och allt har två skuggor. Ta med ull, och stig åt sidan för den som har bråttom.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Ett pass vars port en gång förblev stängd för dem som frös utanför. Dess jarl har inte sovit gott sedan dess, och en storm spärrar vägen norrut.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Här är det alltid timmen före morgonen, och klockorna tar inte det sista steget. Folk hittar varandra längs en tråd, och ibland skrattar ett barn.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'En liten stad med gula fönster, hållen i ordning genom tolv vintrar för människor som inte vaknat än. Ovanför dess lykttorn täcks solen över, sten för sten.',
  'guide.ostravel.quests.lead':
    'Alla uppdrag i kampanjen, i den ordning du möter dem. Inget här berättar hur historien slutar.',
  'guide.ostravel.quests.catalog': 'Hur många det finns',
  'guide.ostravel.quests.group.main': 'Huvudberättelse',
  'guide.ostravel.quests.group.side': 'Sidouppdrag',
  'guide.ostravel.quests.group.repeatable': 'Upprepbara uppdrag',
  'guide.ostravel.quests.campaign.title': 'Så går kampanjen',
  'guide.ostravel.quests.campaign.body':
    'Huvudberättelsen är en enda kedja: varje uppdrag följer på det förra, och det sista i ett område öppnar vägen till nästa. Den ensam ger dig erfarenhet nog att hålla jämna steg med landet. Sidouppdrag är korta ärenden åt folk du möter på vägen och kan göras i vilken ordning som helst.\nUpprepbara uppdrag hänger på anslagstavlan i varje område. De kommer tillbaka varje dag, och varje gång väljer tavlan {boardPicks} av sina uppgifter åt dig.',
  'guide.ostravel.quests.objectives.title': 'Vad du kommer att bli ombedd om',
  'guide.ostravel.quests.objectives.body':
    'Strider är bara en del av det. Du följer spår, lagar det som är trasigt, bär meddelanden, håller en plats tills hjälpen kommer och går bredvid folk som måste komma fram oskadda. Sakerna och fienderna som hör till ditt uppdrag är bara dina, och ingen kan ta dem från dig.\nVissa steg är lektioner. De väntar tills du har gjort saken själv, som att dricka en brygd eller smida en del, och de har med sig det som går åt.',
  'guide.ostravel.dungeons.lead':
    'Vissa grottor står öppna för alla, och andra hör till kampanjen och öppnas med en biljett.',
  'guide.ostravel.dungeons.open': 'Öppna grottor',
  'guide.ostravel.dungeons.openBody': 'I Klassiskts länder. Ingen biljett behövs.',
  'guide.ostravel.dungeons.ticketed': 'Grottor med biljett',
  'guide.ostravel.dungeons.ticketedBody':
    'De har ingen egen dörr. Där ett av kampanjens uppdrag skickar in dig börjar den så snart du når platsen. Du går in ensam, och det tar {cost} av dina dagliga biljetter. Du har {cap}, och de fylls på varje dag klockan {hour}:00 UTC. De här uppdragen i huvudberättelsen kräver ingen biljett: {freeQuests}. Stridskraft samlar hälsa, anfall, försvar och träffsäkerhet i ett tal: jämför din, i karaktärsfönstret ([[key:char]]), med den rekommenderade. Du kan gå in med mindre också.',
  'guide.ostravel.dungeons.ticketName': 'Prövning {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Nivå {level}, avsedd för {players} spelare',
  'guide.ostravel.dungeons.recommended': 'Rekommenderad stridskraft: {power}',
  'guide.words.idle':
    'en ett den det de jag du han hon vi ni mig dig min mitt mina din ditt dina sin är var blir vara har ha hade kan ska skall skulle måste får vill och eller men inte ingen inget hur vad när varför vem vilken vilket vilka i på av till från med för om som att så då där här också redan går gå gör göra hittar hitta få skaffa behöver använda använder spel spelet spela spelar något finns denna detta dessa upp ut in',
  'guide.words.verbs': 'köpa köper sälja låsa öppna ändra byta välja ta se titta börja starta lära skapa skaffa',
  'guide.words.home.facts': 'många antal stort högsta max',
  'guide.words.home.journey': 'handling story berättelse kampanj lång längd slut början klara',
  'guide.words.home.systems': 'skillnad versioner två klassisk läge lägen spelläge',
  'guide.words.home.pages': 'översikt innehåll ämnen',
  'guide.words.how-to-play': 'guide nybörjare ny nya tips hjälp grunder kontroller börja lära tutorial spela spelar',
  'guide.words.how-to-play.modes':
    'ensam solo flerspelare multiplayer server installera ladda ner borta försvunnen läge lägen spelläge offline online',
  'guide.words.how-to-play.choosing':
    'börja starta ny skapa karaktär välja nybörjare lätt enkel rekommenderad server klass klasser bästa bra noob kal7 klassisk',
  'guide.words.how-to-play.moving':
    'kontroller röra springa kamera zooma titta vända mus slåss strid anfalla attackera slå sikta skjuta trollformel nedkylning prata npc plocka byte loot föremål saker',
  'guide.words.how-to-play.keys':
    'tangent tangenter tangentbord snabbtangenter kontroller knappar ändra byta hoppa väska ryggsäck inventarie öppna karta chatt',
  'guide.words.how-to-play.devices':
    'telefon mobil mobilen smartphone surfplatta iphone android ipad pekskärm handkontroll kontroll joystick gamepad',
  'guide.words.how-to-play.quest': 'första nästa vart börja vilse mål markör npc tutorial uppdrag karta',
  'guide.words.how-to-play.auto': 'automatiskt automatisk afk bot auto autoplay farma grinda levla själv jaga monster',
  'guide.words.how-to-play.dying':
    'död döden dör dö dog dödad återuppliva återupplivas respawn kyrkogård lik kropp förlora förlorar straff svag svaghet',
  'guide.words.classes': 'klass roll roller hjälte karaktär',
  'guide.words.classes.all': 'jämföra vapen skillnader välja klass räckvidd',
  'guide.words.classes.skillUnlocks':
    'skill skills trollformler förmåga förmågor träning träna tränare förbättra bok böcker ultimat ulti',
  'guide.words.class.warrior': 'krigare tank riddare kämpe svärd närstrid',
  'guide.words.class.elementalist': 'magiker trollkarl häxa magi eld is blixt stav',
  'guide.words.class.taoist': 'helare healer hela helar läka läker präst munk schaman stöd',
  'guide.words.class.arbalist': 'bågskytt skytt jägare båge armborst pil avstånd tjuv osynlig gift',
  'guide.words.class.lancer': 'spjut lans spjutkämpe riddare närstrid',
  'guide.words.gear': 'saker föremål rustning vapen prylar bättre',
  'guide.words.gear.inventory':
    'rustning vapen hjälm stövlar ring köpa köper butik affär handlare drop drops byte loot bättre nya',
  'guide.words.gear.progression':
    'crafta tillverka skapa smed städ verkstad rustning vapen svärd förbättra uppgradera förstärka starkare förtrolla rulle sönder förstörd förstörs förlora misslyckas misslyckad risk skydda skydd chans lyckas',
  'guide.words.gear.ranks':
    'färg färger sällsynthet kvalitet grad vanlig sällsynt episk legendarisk mytisk vit grön blå lila orange röd kostnad pris material krav bästa',
  'guide.words.gear.metalConversion': 'omvandla byta smälta kombinera förvandla gammal gammalt över tackor koppar',
  'guide.words.gear.miningSources':
    'malm malmer gruva bryta brytning hacka åder samla resurser material farma järn stål mörkstål',
  'guide.words.gear.miningBands': 'malm plats platser ställe var farma bryta karta järn',
  'guide.words.gear.codex':
    'prestationer bedrifter achievements samling samla album uppslagsverk bonus permanent belöning belöningar',
  'guide.words.companions': 'husdjur djur pet kompanjon sällskap samling album',
  'guide.words.companions.spirits': 'husdjur pet spöke älva frammana bonus buff',
  'guide.words.companions.mounts': 'häst hästar ponny rida riddjur drake fart snabbare',
  'guide.words.companions.summon':
    'gacha dra lotteri frammana ticket chans chanser sannolikhet procent tur kombinera fusion dubbletter legendarisk episk sällsynt album samling häst hästar ponny riddjur drake ande andar husdjur sällskapsdjur pet köpa köper',
  'guide.words.world': 'karta världskarta världen region regioner zon zoner land plats platser stad städer by npc',
  'guide.words.land.vale': 'flod dal äng by start',
  'guide.words.land.marsh': 'träsk vass kärr',
  'guide.words.land.gale': 'kullar högland ruiner vind',
  'guide.words.land.dusk': 'skog skogar träd',
  'guide.words.land.cave': 'grotta grottor krypta underjord',
  'guide.words.land.haunt': 'spöken odöda kyrkogård skelett',
  'guide.words.land.peaks': 'berg slott fästning dimma',
  'guide.words.land.fen': 'träsk mosse',
  'guide.words.land.jungle': 'djungel regnskog tropisk mangrove',
  'guide.words.land.desert': 'öken sand dyner pyramid gravar',
  'guide.words.land.volcano': 'vulkan lava eld',
  'guide.words.land.ember': 'lava eld aska smedja',
  'guide.words.land.frost': 'snö is vinter kallt tundra',
  'guide.words.land.night': 'natt mörker mörkt',
  'guide.words.quests': 'quest quests uppgifter ärenden lista',
  'guide.words.quests.catalog': 'många antal totalt',
  'guide.words.quests.campaign':
    'levla level nivå nivåer stiga lvl erfarenhet xp ep snabbt snabbare framsteg nästa område region öppna låsa port låst daglig dagliga dailies sidouppdrag anslagstavla ordning',
  'guide.words.quests.objectives':
    'sorter eskortera följa skydda försvara samla döda leverera spåra spår klara slutföra mål',
  'guide.words.quests.main': 'huvuduppdrag huvudhistoria kapitel lista',
  'guide.words.quests.side': 'sidouppdrag valfria lista',
  'guide.words.quests.repeatable': 'daglig dagliga dailies upprepade anslagstavla belöning',
  'guide.words.dungeons': 'dungeon dungeons instans prövning',
  'guide.words.dungeons.open': 'dungeon instans klassisk',
  'guide.words.dungeons.ticketed':
    'dungeon ingång gå in ticket försök gräns dag återställs reset tid solo ensam grupp stridskraft poäng svag svårt svårighet rekommenderad krav nivå',
  'guide.words.faq': 'hjälp problem svar faq',
  'guide.words.faq.q1': 'skillnad jämföra bättre klassisk max läge lägen spelläge kal7',
  'guide.words.faq.q2': 'konto registrera logga in inloggning',
  'guide.words.faq.q3':
    'spara sparas sparad sparfil framsteg borta försvunnen förlorat förlora ladda om fortsätta enhet flytta',
  'guide.words.faq.q4':
    'vän vänner kompis kompisar tillsammans ihop grupp party lag bjuda flerspelare multiplayer coop server',
  'guide.words.faq.q5':
    'lagg laggar lag långsamt segt hackar hackigt fps prestanda fryser hänger grafik kvalitet gammal dator pc',
  'guide.words.faq.q6': 'redigerare kartredigerare skapa bygga egen värld bana',
  'guide.words.faq.q7': 'ljud audio musik volym tyst tystnad hör höra röster högtalare hörlurar',
  'guide.words.faq.q8': 'sitter fast fastnat fångad hål fallit loss fri klippa vägg röra',
};
