import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Guida del giocatore',
  'guide.ostravel.home.title': 'Trova il passo, poi la tua strada',
  'guide.ostravel.home.lead':
    'A mezzogiorno i lupi stanno nel guado, e qualcuno si sta portando via la luce. Qui impari a inseguirlo, e puoi consultare tutto ciò che incontri per strada.',
  'guide.ostravel.home.play': 'Gioca ora',
  'guide.ostravel.home.learn': 'Impara a giocare',
  'guide.ostravel.home.facts': 'Il gioco in quattro numeri',
  'guide.ostravel.home.factClasses': 'Classi',
  'guide.ostravel.home.factMaps': 'Regioni',
  'guide.ostravel.home.factQuests': 'Missioni',
  'guide.ostravel.home.factCap': 'Livello massimo',
  'guide.ostravel.home.journey': 'Una sola lunga strada',
  'guide.ostravel.home.journeyBody':
    'Comincia a {firstRegion}, attraversa {regions} regioni e finisce sotto un sole oscurato a {lastRegion}. Puoi percorrerla da te, o lasciare che il personaggio faccia il prossimo passo mentre guardi.',
  'guide.ostravel.home.systems': 'Che gioco è questo?',
  'guide.ostravel.home.systemsBody':
    'Ostravel racchiude due giochi in un solo motore, e questo wiki parla di KAL7: la campagna, la forgia e i compagni. Classico è l’altra scelta nella schermata iniziale, con terre, classi e regole sue.',
  'guide.ostravel.home.pages': 'Cerca qualcosa',
  'guide.ostravel.how-to-play.lead':
    'Nessun download e nessun account: un minuto dopo aver aperto la pagina sei al guado. Questo è tutto ciò che serve per la prima sera.',
  'guide.ostravel.how-to-play.modes.title': 'Offline o online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline, tutto il mondo gira nel tuo browser, solo per te e subito. Dura finché la sua pagina è aperta: se la chiudi, il personaggio è perso. Si ricordano solo le impostazioni, i tasti, le barre azioni e l’ultimo aspetto.\nOnline condividi un reame con altri. Ti registri con un nome e una password, e il reame conserva il personaggio con tutto ciò che possiede, così puoi continuare da un altro computer.',
  'guide.ostravel.how-to-play.choosing.title': 'Scegliere KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline, la schermata in cui scegli la classe ha due pulsanti sopra le classi: Classico e KAL7. Prendi KAL7, una delle sue {classes} classi, un nome, ed entra. La pagina ricorda la scelta per la volta dopo.\nOnline, ogni reame gioca uno dei due giochi, e l’elenco dei reami dice quale. La pagina [[classes]] mostra in cosa differiscono le classi; se preferisci non pensarci, prendi questa: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Muoversi, mirare e combattere',
  'guide.ostravel.how-to-play.moving.body':
    'Cammina con [[key:forward]], [[key:back]], [[key:strafeLeft]] e [[key:strafeRight]]. Tieni premuto il tasto destro del mouse e trascina per guardarti intorno e sterzare; la rotellina ti avvicina.\nPremi [[key:target]] per il nemico più vicino, o cliccalo. Poi [[key:attack]] avvia l’attacco, e i tasti numerici usano le abilità della barra azioni. Ogni abilità costa mana e poi ha bisogno di un po’ prima che tu possa usarla di nuovo. I tuoi colpi riempiono anche un indicatore: quando è pieno, la tua abilità suprema è pronta.\nRaggiungi una persona, o qualcosa che ti serve per una missione, e premi [[key:interact]]. Ciò che i nemici lasciano è subito tuo: non c’è bisogno di chinarsi.',
  'guide.ostravel.how-to-play.keys.title': 'I tasti',
  'guide.ostravel.how-to-play.keys.body':
    'Questi sono i tasti con cui arriva il gioco. Puoi cambiarli tutti nel menu di gioco, alla voce Comandi.',
  'guide.ostravel.how-to-play.keys.action': 'Che cosa fa',
  'guide.ostravel.how-to-play.keys.key': 'Tasto',
  'guide.ostravel.how-to-play.devices.title': 'Touch o gamepad',
  'guide.ostravel.how-to-play.devices.body':
    'Su telefono o tablet il pollice sinistro cammina e il destro guarda intorno. Un anello di pulsanti in basso a destra contiene l’attacco e le abilità, e tutto il resto sta dietro il pulsante Altro.\nUn gamepad funziona appena premi uno dei suoi pulsanti. La levetta sinistra cammina e la destra guarda; tieni premuto un grilletto e premi una direzione o un pulsante frontale per usare un’abilità. Nelle finestre la levetta sinistra passa da un comando all’altro.',
  'guide.ostravel.how-to-play.quest.title': 'La tua prima missione',
  'guide.ostravel.how-to-play.quest.body':
    'Cominci sulla piazza di {firstRegion}. Cerca {firstGiver} e premi [[key:interact]]: la storia inizia con {firstQuest}. L’elenco accanto all’immagine dice che cosa viene dopo, e la mappa ([[key:map]]) mostra dove.\nLe prime missioni ti insegnano anche il resto, una cosa alla volta: bere una pozione, indossare ciò che trovi e renderlo più forte. Sono tutte nella pagina [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Battaglia e viaggio automatici',
  'guide.ostravel.how-to-play.auto.body':
    'Premi [[key:toggleAutoBattle]], e il personaggio ripulisce il terreno intorno al punto in cui si trova. Sceglie le abilità, beve pozioni quando è agli sgoccioli e torna a quel punto quando non resta nulla. Cammina coi tuoi tasti e obbedisce subito; lasciali, e difende il posto dove l’hai portato.\nIl viaggio automatico va oltre. Avvialo nell’elenco missioni, e il personaggio percorre la strada, parla con la gente, raccoglie e combatte lungo tutta la storia. Ti aspetta dove solo tu puoi decidere: alle lezioni, in officina e quando c’è merce da consegnare.',
  'guide.ostravel.how-to-play.dying.title': 'Morire, e tornare',
  'guide.ostravel.how-to-play.dying.body':
    'Ogni tanto muoiono tutti, e non ti costa né equipaggiamento né esperienza. Libera lo spirito e ti svegli nel cimitero della regione. Corri al tuo corpo, e ti rialzi lì accanto con una parte della salute.\nSe giace tra troppi nemici, parla invece con la Custode Pallida al cimitero. Torni subito, ma dopo i primi livelli questo ti lascia debole per un po’.',
  'guide.ostravel.classes.lead':
    'Ogni classe ha un’arma sua, combatte a una portata sua e impara abilità che nessun’altra ha.',
  'guide.ostravel.classes.title': 'Tutte le classi',
  'guide.ostravel.classes.weapon': 'Arma',
  'guide.ostravel.classes.damage': 'Danni',
  'guide.ostravel.classes.range': 'Portata',
  'guide.ostravel.classes.skills': 'Abilità',
  'guide.ostravel.classes.skillUnlocks.title': 'Imparare le abilità',
  'guide.ostravel.classes.skillUnlocks.body':
    'Cominci con {startingSkills} abilità. Le altre arrivano da sole man mano che cresci, l’ultima al livello {lastSkillLevel}. Ognuna si può approfondire con i Tomi della conoscenza, fino al livello {skillCap}: allora colpisce più forte o dura di più.\nOltre a queste, ogni classe ha un’abilità suprema. C’è fin dall’inizio, ed è pronta ogni volta che i tuoi colpi ne hanno riempito l’indicatore.',
  'guide.ostravel.gear.lead':
    'Indossi {slots} pezzi, e ognuno si può forgiare di nuovo, grado dopo grado, senza perdere ciò che ne hai fatto.',
  'guide.ostravel.gear.inventory.title': 'Da dove viene l’equipaggiamento',
  'guide.ostravel.gear.inventory.body':
    'Un primo corredo è in vendita a {firstRegion}. Le creature lasciano pezzi per la tua classe, e solo quelli che non hai ancora. I nemici forti li lasciano più spesso, quelli grandi sempre. Puoi anche forgiare ogni pezzo da te, e allora la fortuna non ha voce in capitolo.',
  'guide.ostravel.gear.progression.title': 'Forgiare e potenziare',
  'guide.ostravel.gear.progression.body':
    'In officina ([[key:crafting]]) forgi un pezzo con metallo e acciaio scuro. Dal secondo grado in poi vi si fonde lo stesso pezzo del grado precedente, e quello nuovo ne conserva il potenziamento e tutto ciò che vi era scritto.\nUna {scroll} rende un pezzo più forte di un passo, fino a +{maxEnhancement}. I primi {safeSteps} passi riescono sempre. Dopo, una pergamena può andare sprecata, e dal passo a +{breakingStep} in poi un fallimento distrugge il pezzo. Prima di osare tanto, porta una {ward}: si rompe al posto del tuo equipaggiamento.\nLe probabilità dei passi che possono fallire: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'È la storia a dettare il passo: il minerale di ogni regione contiene il metallo del miglior grado che potrai indossare quando la lasci.',
  'guide.ostravel.gear.progression': 'Quanto costa ogni grado',
  'guide.ostravel.gear.rankTitle': 'Grado {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} e {darksteel} acciaio scuro a pezzo',
  'guide.ostravel.gear.commonRequirement': 'Si indossa dal livello {level}. Non richiede un pezzo precedente.',
  'guide.ostravel.gear.previousItemRequirement':
    'Si indossa dal livello {level}. Consuma lo stesso pezzo del grado precedente.',
  'guide.ostravel.gear.metalConversion.title': 'Trasformare il metallo in metallo migliore',
  'guide.ostravel.gear.metalConversion.body':
    'Il metallo che hai superato non è perduto. In officina {conversion} pezzi di un tipo, con un po’ di rame, diventano uno del successivo. È una salita lenta, quindi estrai dove c’è il metallo giusto, se riesci ad arrivarci.',
  'guide.ostravel.gear.miningSources.title': 'Da dove viene il metallo',
  'guide.ostravel.gear.miningSources.body':
    'Il minerale si trova accanto alle strade di ogni regione, e va bene qualsiasi piccone. Alcuni filoni contengono anche acciaio scuro. Gli ordini del giorno di ogni bacheca pagano nel metallo della loro regione, e in acciaio scuro.',
  'guide.ostravel.gear.miningBands': 'Quale metallo in quale regione',
  'guide.ostravel.gear.miningBandTitle': 'Regioni da {first} a {last}',
  'guide.ostravel.gear.miningBandSingle': 'Regione {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Il Compendio',
  'guide.ostravel.gear.codexBody':
    'Dal livello {level} il Compendio premia i collezionisti. Alcune voci ti chiedono materiali, altre guardano solo ciò che possiedi, e ognuna che completi ti rende più forte per sempre.',
  'guide.ostravel.companions.lead':
    'Una cavalcatura ti porta, e uno spirito ti presta la sua forza. Ne hai accanto una di ciascun tipo, e molte altre tra cui scegliere.',
  'guide.ostravel.companions.spirits': 'Spiriti',
  'guide.ostravel.companions.spiritsBody':
    'Ci sono {count} spiriti. Quello che invochi rafforza attacco, difesa e mira, e ogni tanto aggiunge a un tuo colpo qualcosa di suo.',
  'guide.ostravel.companions.mounts': 'Cavalcature',
  'guide.ostravel.companions.mountsBody':
    'Ci sono {count} cavalcature, dai pony ai draghi. Le migliori corrono di più, accelerano i tuoi colpi e ti rendono più difficile da ferire.',
  'guide.ostravel.companions.gradeCount': 'Esistono in {count} gradi, da {lowestGrade} a {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Biglietti, probabilità e fusione',
  'guide.ostravel.companions.summon.body':
    'Cavalcature e spiriti rispondono ai biglietti. {mountQuest} apre la via alle cavalcature, {spiritQuest} quella agli spiriti, ed entrambe ti danno dei biglietti per cominciare. Poi gli ordini del giorno di ogni bacheca ne pagano uno di ciascun tipo.\n{ticketOdds}\nTutto ciò che è di grado {confirmedGrade} o migliore prima ti si mostra, ed è tuo quando l’hai accettato.\nQuelli che non ti servono possono diventarne uno che ti serve: fondi {copies} dello stesso grado e ne ricevi uno. La probabilità che sia del grado successivo è {fusionChance}; altrimenti è dello stesso. Ogni tipo che hai posseduto aggiunge per sempre un po’ alla tua forza, anche dopo averlo fuso.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Biglietto cavalcatura dell’alba',
  'guide.ostravel.companions.mount-ticket-twilight': 'Biglietto cavalcatura del crepuscolo',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Biglietto spirito dell’alba',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Biglietto spirito del tramonto',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki di {brand}',
  'guide.tagline': 'Come cominciare, e tutto ciò che vale la pena consultare, letto direttamente dal gioco.',
  'guide.nav.home': 'Guida del giocatore',
  'guide.nav.how-to-play': 'Come si gioca',
  'guide.nav.classes': 'Classi',
  'guide.nav.gear': 'Equipaggiamento',
  'guide.nav.companions': 'Compagni',
  'guide.nav.world': 'Regioni',
  'guide.nav.quests': 'Missioni',
  'guide.nav.dungeons': 'Dungeon',
  'guide.nav.faq': 'Domande',
  'guide.group.begin': 'Per iniziare',
  'guide.group.character': 'Personaggio',
  'guide.group.world': 'Mondo',
  'guide.group.help': 'Aiuto',
  'guide.description.home':
    'Impara a giocare a Ostravel e consulta classi, regioni, missioni, equipaggiamento e dungeon.',
  'guide.description.how-to-play':
    'Primi passi in Ostravel: comandi, combattimento, la prima missione e che cosa succede quando muori.',
  'guide.description.classes': 'Ogni classe di Ostravel con la sua arma, la sua portata e tutte le sue abilità.',
  'guide.description.gear':
    'Quanto costa forgiare ogni grado di equipaggiamento, dove si estrae il suo metallo e che cosa si rischia a potenziare.',
  'guide.description.companions':
    'Cavalcature e spiriti in Ostravel: come si chiamano, con quali probabilità e che cosa fa la fusione.',
  'guide.description.world': 'Ogni regione della campagna con livelli, persone, creature, metalli e missioni.',
  'guide.description.quests':
    'Ogni missione di Ostravel: la storia principale, le commissioni e gli ordini del giorno delle bacheche.',
  'guide.description.dungeons': 'Dove si entra nei dungeon di Ostravel, che cosa apre un biglietto e per chi.',
  'guide.description.faq': 'Risposte su account, salvataggio, gioco con gli amici, velocità e altro.',
  'guide.play': 'Gioca',
  'guide.skip': 'Vai alla pagina',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Pagine',
  'guide.search.label': 'Cerca nel wiki',
  'guide.search.placeholder': 'Cerca',
  'guide.search.noResults': 'Nessun risultato nella wiki di KAL7. Prova con un’altra parola.',
  'guide.search.typePage': 'Pagina',
  'guide.search.typeClass': 'Classe',
  'guide.search.typeAbility': 'Abilità',
  'guide.search.typeZone': 'Regione',
  'guide.language.label': 'Lingua',
  'guide.language.select': 'Scegli una lingua',
  'guide.breadcrumb.label': 'Dove ti trovi',
  'guide.breadcrumb.home': 'Wiki di KAL7',
  'guide.seq.label': 'Continua a leggere',
  'guide.seq.prev': 'Prima di questa',
  'guide.seq.next': 'Leggi poi',
  'guide.toc.heading': 'In questa pagina',
  'guide.notFound.title': 'Questa pagina non esiste',
  'guide.notFound.body':
    'L’indirizzo forse è vecchio, o ha una lettera di troppo. Cerca ciò che avevi in mente, o ricomincia dall’inizio.',
  'guide.notFound.search': 'Cerca nel wiki',
  'guide.notFound.home': 'Alla prima pagina',
  'guide.ostravel.faq.lead': 'Risposte brevi a ciò che si chiede di più.',
  'guide.ostravel.faq.q1': 'Classico o KAL7: a quale dovrei giocare?',
  'guide.ostravel.faq.a1':
    'Classico è il più lento: esplori terre aperte, combatti ogni battaglia da te e cresci fino al livello {classicCap}. KAL7 racconta una sola lunga storia attraverso {regions} regioni, fino al livello {levelCap}, con equipaggiamento da forgiare e compagni da collezionare, e il tuo personaggio può combattere e viaggiare da solo mentre guardi. Puoi provarli entrambi offline senza perdere nulla.',
  'guide.ostravel.faq.q2': 'Mi serve un account?',
  'guide.ostravel.faq.a2':
    'Per giocare offline no: scegli una classe ed entra. Per giocare online ti registri con un nome e una password nella pagina iniziale.',
  'guide.ostravel.faq.q3': 'Il mio personaggio viene conservato?',
  'guide.ostravel.faq.a3':
    'Online sì: il reame conserva il personaggio, e puoi accedere da qualsiasi computer. Offline no. Un mondo offline dura finché chiudi o ricarichi la sua pagina, e si ricordano solo le impostazioni, i tasti, le barre azioni e l’ultimo aspetto.',
  'guide.ostravel.faq.q4': 'Come gioco con gli amici?',
  'guide.ostravel.faq.a4':
    'Scegliete lo stesso reame online. Lì fai clic destro su un amico per invitarlo nel gruppo, o apri la finestra Social ([[key:social]]) per trovarlo. Uno di voi può anche ospitare per la serata un reame sul proprio computer.',
  'guide.ostravel.faq.q5': 'Perché il gioco è lento?',
  'guide.ostravel.faq.a5':
    'Apri il menu di gioco e per prima cosa scegli un profilo più basso alla voce Grafica. Se non basta, aggiungi [[switch:diagnostics]] all’indirizzo del gioco ed entra in un mondo: una breve analisi indica che cosa lo rallenta sul tuo computer, e che cosa fare.',
  'guide.ostravel.faq.q6': 'Posso fare una mappa mia?',
  'guide.ostravel.faq.a6':
    'Sì, con l’[[editor]]. Modelli il terreno e lo dipingi, ci costruisci e lo popoli, e poi ci entri con un clic. Senza account le mappe restano nel tuo browser.',
  'guide.ostravel.faq.q7': 'Perché non sento nulla?',
  'guide.ostravel.faq.a7':
    'I browser tengono muta una pagina finché non ci fai clic o premi un tasto. Se non è questo, apri il menu di gioco: i volumi sono alla voce Audio, e lì la musica ha un interruttore suo. Forse il browser ha anche silenziato la scheda.',
  'guide.ostravel.faq.q8': 'Sono bloccato. Come ne esco?',
  'guide.ostravel.faq.a8':
    'Apri il menu di gioco, scegli «Sbloccami» e resta fermo durante il conto alla rovescia: ti porta al cimitero più vicino. In combattimento non funziona, e dal livello {weakFrom} in poi ti lascia debole per un po’.',
  'guide.ostravel.faq.editor': 'editor di mappe',
  'guide.ostravel.world.lead':
    'La campagna attraversa {regions} regioni, una dopo l’altra. Ognuna finisce davanti a una porta che si apre quando la sua storia è raccontata.',
  'guide.ostravel.world.levels': 'Livelli da {first} a {last}',
  'guide.ostravel.world.city': 'Città',
  'guide.ostravel.world.people': 'Persone',
  'guide.ostravel.world.creatures': 'Creature',
  'guide.ostravel.world.metals': 'Metalli',
  'guide.ostravel.world.quests': 'Missioni',
  'guide.ostravel.world.mapAlt': 'Mappa di {region}',
  'guide.ostravel.world.land.vale': 'Valle fluviale',
  'guide.ostravel.world.land.marsh': 'Palude',
  'guide.ostravel.world.land.gale': 'Altopiano ventoso',
  'guide.ostravel.world.land.dusk': 'Boschi del crepuscolo',
  'guide.ostravel.world.land.cave': 'Conca rocciosa',
  'guide.ostravel.world.land.haunt': 'Terra stregata',
  'guide.ostravel.world.land.peaks': 'Montagne',
  'guide.ostravel.world.land.fen': 'Torbiera',
  'guide.ostravel.world.land.jungle': 'Giungla',
  'guide.ostravel.world.land.desert': 'Deserto',
  'guide.ostravel.world.land.volcano': 'Vulcano',
  'guide.ostravel.world.land.ember': 'Terra bruciata',
  'guide.ostravel.world.land.frost': 'Campi di neve',
  'guide.ostravel.world.land.night': 'Terra della notte',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Un villaggio presso un guado che non ha mai chiuso a chiave le porte, finché a mezzogiorno i lupi non scesero all’acqua. Ogni viaggio comincia sulla sua piazza, vicino alla prima delle scintille.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Un argine tra canne e acqua lenta, su cui i carri carichi spariscono tra un palo di piena e l’altro. Una vecchia porta lo unisce al guado, e oltre il ponte sospeso comincia la foresta.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Una vecchia foresta che ammutolì quando il suo primo albero fu abbattuto per amore di una strada diritta. Qui vivono cacciatori che non si fidano di chi arriva per quella via, e spiriti senza casa che verrebbero volentieri con te.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Una città a terrazze, con una porta che qualcuno ha aperto dall’interno. Ciò su cui poggia è più antico delle sue mura, ed è stato segato da parte a parte.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Qui la terra si è squarciata in una sola notte, e i morti si sono alzati a guardare. Quasi tutti sono soltanto curiosi, il che non li rende più facili da rimandare a casa.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Lungo le scale di queste cripte ardono candele, una per ogni morto. Da un po’ si stanno spegnendo, e le prime sono state quelle di chi conosceva la via per scendere.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'In queste gallerie d’ossa qualcuno pesa ciò con cui la gente fu sepolta, e gli scrive un’etichetta. Una delle porte ha la neve sulla soglia.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Una fortezza nella nebbia, assediata dai morti, che non si stancano mai di tamburellare. Il suo comandante porta i guanti anche in casa, e ha un motivo.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Le lanterne segnano l’unico canale sicuro in questa torbiera, e da un po’ sono più di quante ne abbia accese la lampionaia. Segui quella sbagliata, e incontri le chiatte.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Una valle annegata, governata dal fondo da un re che non riceve visite da cent’anni. Chi vuole passare lo paga con una luce.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Acqua tiepida e ferma tra radici alte come case, con chiatte affondate e qualcosa di molto grosso sdraiato sopra. La lampionaia Ada è andata avanti, come sempre.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Una città portuale senza commerci, da quando una nave che non sta nel registro di nessuno ha occupato tutti gli ormeggi. Salpa con la prossima marea viva.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Dove un falso mezzogiorno arse per il tempo di un respiro, la sabbia si è fusa in vetro che trattiene ancora le ombre. L’acqua qui scarseggia, e c’è chi fa pagare l’ombra.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Le tombe di un intero popolo, i cui re hanno cominciato a parlare di notte. A uno di loro è stata fatta un’offerta.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Un vulcano addormentato sotto una crosta sottile, da attraversare solo sulle orme di qualcun altro. Sul suo pendio il miglior fabbro del mondo martella più lentamente che può.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Una forgia grande come una città, in cui centinaia di persone stanno facendo un sole. Nessuna è prigioniera, e questo rende tutto più difficile.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Su questa neve lupi e renne fuggono fianco a fianco, e ogni cosa ha due ombre. Porta della lana, e fatti da parte per chi ha fretta.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Un passo la cui porta un tempo restò chiusa davanti a chi gelava. Da allora il suo jarl non dorme bene, e una tempesta sbarra la via del nord.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Qui è sempre l’ora prima del mattino, e gli orologi non fanno l’ultimo passo. La gente si ritrova lungo un filo, e a volte si sente ridere una bambina.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Una cittadina dalle finestre gialle, tenuta in ordine per dodici inverni per persone che non si sono ancora svegliate. Sopra la sua torre delle lanterne il sole viene coperto, pietra dopo pietra.',
  'guide.ostravel.quests.lead':
    'Ogni missione della campagna, nell’ordine in cui la incontri. Niente qui ti dice come finisce la storia.',
  'guide.ostravel.quests.catalog': 'Quante sono',
  'guide.ostravel.quests.group.main': 'Storia principale',
  'guide.ostravel.quests.group.side': 'Missioni secondarie',
  'guide.ostravel.quests.group.repeatable': 'Missioni ripetibili',
  'guide.ostravel.quests.campaign.title': 'Come procede la campagna',
  'guide.ostravel.quests.campaign.body':
    'La storia principale è una catena: ogni missione segue la precedente, e l’ultima di una regione apre la strada alla successiva. Basta da sola a darti l’esperienza per stare al passo col territorio. Le missioni secondarie sono brevi commissioni per la gente che incontri per strada, e si possono fare in qualsiasi ordine.\nLe missioni ripetibili sono appese alla bacheca di ogni regione. Tornano ogni giorno, e ogni volta la bacheca sceglie per te {boardPicks} dei suoi compiti.',
  'guide.ostravel.quests.objectives.title': 'Che cosa ti verrà chiesto',
  'guide.ostravel.quests.objectives.body':
    'Gli scontri sono solo una parte. Segui tracce, ripari ciò che è rotto, porti messaggi, tieni una posizione finché arriva aiuto e cammini accanto a chi deve arrivare illeso. Gli oggetti e i nemici della tua missione sono solo tuoi, e nessuno può portarteli via.\nAlcuni passi sono lezioni. Aspettano finché non hai fatto la cosa con le tue mani, come bere una pozione o forgiare un pezzo, e portano con sé tutto ciò che si consuma.',
  'guide.ostravel.dungeons.lead':
    'Alcuni dungeon sono aperti a tutti, altri appartengono alla campagna e si aprono con un biglietto.',
  'guide.ostravel.dungeons.open': 'Dungeon aperti',
  'guide.ostravel.dungeons.openBody': 'Nelle terre di Classico. Non serve un biglietto.',
  'guide.ostravel.dungeons.ticketed': 'Dungeon a biglietto',
  'guide.ostravel.dungeons.ticketedBody':
    'Non hanno una porta propria. Quando una missione della campagna ti ci manda, uno comincia appena arrivi sul posto. Ci vai senza compagnia, e costa {cost} dei tuoi biglietti giornalieri. Ne hai {cap}, e si ricaricano ogni giorno alle {hour}:00 UTC. Queste missioni della storia principale non richiedono biglietto: {freeQuests}. La potenza di combattimento riassume in un numero salute, attacco, difesa e precisione: confronta la tua, nella finestra del personaggio ([[key:char]]), con quella consigliata. Puoi entrare anche con meno.',
  'guide.ostravel.dungeons.ticketName': 'Prova {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Livello {level}, pensato per {players} giocatori',
  'guide.ostravel.dungeons.recommended': 'Potenza di combattimento consigliata: {power}',
  'guide.words.idle':
    'il lo la i gli le un uno una l dell all nell sull dall di a da in con su per tra fra del dello della dei degli delle al allo alla ai agli alle nel nella nei nelle sul sulla e o ma non né sì che chi cosa cos quale quali qual come com quando dove dov perché quanto è sono essere sei ho hai ha hanno avere c ci posso può possono devo deve fare faccio fa vado va andare io tu lui lei noi voi mi ti si vi mio mia miei mie tuo tua suo sua questo questa questi queste quello più molto già se trovare trovo ottenere ottengo voglio serve servono usare gioco giocare gioca qualcosa favore',
  'guide.words.verbs':
    'comprare compro acquistare vendere sbloccare aprire cambiare scegliere prendere vedere guardare iniziare cominciare imparare creare',
  'guide.words.home.facts': 'quanti quante numero quantità grandezza massimo',
  'guide.words.home.journey': 'storia trama campagna durata dura lungo finale inizio finire',
  'guide.words.home.systems': 'differenza versioni due classico modalità modo',
  'guide.words.home.pages': 'indice contenuti argomenti',
  'guide.words.how-to-play':
    'tutorial guida principiante principianti nuovo consigli trucchi aiuto basi comandi iniziare imparare giocare gioca',
  'guide.words.how-to-play.modes':
    'solo singolo multigiocatore multiplayer server installare scaricare sparito perso modalità offline online',
  'guide.words.how-to-play.choosing':
    'iniziare cominciare creare creazione personaggio scegliere principiante principianti facile consigliata server classe classi migliore buona nuovo noob kal7 classico',
  'guide.words.how-to-play.moving':
    'comandi muoversi muovere camminare correre telecamera zoom guardare girare mouse combattere combattimento attaccare colpire mirare sparare lanciare magia ricarica parlare png npc raccogliere bottino oggetti',
  'guide.words.how-to-play.keys':
    'tasto tastiera scorciatoia scorciatoie comandi pulsanti configurare cambiare saltare inventario borsa zaino aprire mappa chat',
  'guide.words.how-to-play.devices':
    'telefono cellulare smartphone tablet iphone android ipad touch controller joystick gamepad',
  'guide.words.how-to-play.quest':
    'prima prossima dove andare iniziare perso obiettivo indicatore png npc tutorial missione mappa',
  'guide.words.how-to-play.auto':
    'automatico automaticamente afk bot auto autoplay farmare farming grindare solo cacciare mostri',
  'guide.words.how-to-play.dying':
    'morte morto muoio morire morì muore ucciso resuscitare rinascere risorgere respawn cimitero cadavere corpo perdere penalità debolezza debole',
  'guide.words.classes': 'classe lavoro ruolo ruoli eroe personaggio',
  'guide.words.classes.all': 'confronto confrontare arma armi differenze scegliere classe portata',
  'guide.words.classes.skillUnlocks':
    'skill magia magie incantesimi potere poteri allenamento allenare addestramento sbloccare migliorare potenziare libro libri definitiva ulti abilità',
  'guide.words.class.warrior': 'guerriero tank cavaliere combattente spada spadone mischia',
  'guide.words.class.elementalist': 'mago stregone magia fuoco ghiaccio fulmine area bastone',
  'guide.words.class.taoist': 'guaritore curatore healer curare cura cure prete chierico monaco sciamano supporto',
  'guide.words.class.arbalist':
    'arciere tiratore cacciatore ranger arco balestra freccia distanza ladro invisibile veleno',
  'guide.words.class.lancer': 'lancia lanciere picca cavaliere mischia',
  'guide.words.gear': 'equipaggiamenti oggetti oggetto armatura arma armi',
  'guide.words.gear.inventory':
    'armatura arma armi elmo stivali anello comprare compro acquistare negozio venditore mercante drop bottino loot migliore nuovo',
  'guide.words.gear.progression':
    'craft craftare creare fabbricare artigianato forgia fabbro incudine officina armatura arma spada migliorare potenziare potenziamento rinforzare incantare pergamena rompere rompe rotta distruggere distrutta perdere fallire fallimento rischio proteggere protezione successo percentuale forte',
  'guide.words.gear.ranks':
    'colore colori rarità qualità grado comune raro epico leggendario mitico bianco verde blu viola arancione rosso costo prezzo materiali requisito migliore',
  'guide.words.gear.metalConversion':
    'convertire scambiare fondere combinare trasformare raffinare vecchio avanzato lingotti rame',
  'guide.words.gear.miningSources':
    'minerale minerali estrarre estrazione scavare miniera piccone vena giacimento raccogliere risorse materiali farmare ferro acciaio scuro',
  'guide.words.gear.miningBands': 'minerale minerali luogo luoghi posto posti farmare scavare mappa ferro',
  'guide.words.gear.codex':
    'obiettivi traguardi achievement collezione collezionare album enciclopedia codice bonus permanente ricompensa ricompense',
  'guide.words.companions': 'animale animali pet mascotte famiglio accompagnatore collezione album',
  'guide.words.companions.spirits': 'animale pet famiglio fantasma fata evocare bonus buff statistiche',
  'guide.words.companions.mounts': 'cavallo cavalli pony cavalcare montare drago velocità veloce',
  'guide.words.companions.summon':
    'gacha estrazione tirare evocare evocazione ticket percentuale percentuali fortuna fondere fusione combinare doppioni duplicati sbloccare leggendario epico raro album collezione cavallo cavalli pony cavalcatura cavalcature drago spirito spiriti animale pet comprare compro acquistare',
  'guide.words.world': 'mappa mondo zona zone area aree luogo luoghi città villaggio paese territorio png npc',
  'guide.words.land.vale': 'fiume valle prato villaggio iniziale',
  'guide.words.land.marsh': 'palude canne acquitrino',
  'guide.words.land.gale': 'colline rovine vento',
  'guide.words.land.dusk': 'foresta bosco alberi',
  'guide.words.land.cave': 'grotta grotte caverna cripta sotterraneo',
  'guide.words.land.haunt': 'fantasmi morti cimitero scheletri',
  'guide.words.land.peaks': 'montagna castello fortezza nebbia',
  'guide.words.land.fen': 'palude acquitrino',
  'guide.words.land.jungle': 'giungla foresta tropicale mangrovie',
  'guide.words.land.desert': 'deserto sabbia dune piramide tombe',
  'guide.words.land.volcano': 'vulcano lava fuoco',
  'guide.words.land.ember': 'lava fuoco cenere forgia',
  'guide.words.land.frost': 'neve ghiaccio inverno freddo tundra',
  'guide.words.land.night': 'notte buio oscurità',
  'guide.words.quests': 'quest incarichi compiti lista',
  'guide.words.quests.catalog': 'quante quanti numero totale',
  'guide.words.quests.campaign':
    'livello livelli livellare salire lvl esperienza exp xp veloce velocemente progredire progresso prossima regione zona aprire sbloccare porta cancello bloccato giornaliera giornaliere secondarie bacheca ordine',
  'guide.words.quests.objectives':
    'tipi scorta scortare proteggere difendere raccogliere uccidere consegnare seguire tracce bloccato completare finire obiettivo obiettivi',
  'guide.words.quests.main': 'principale principali storia capitoli lista',
  'guide.words.quests.side': 'secondaria secondarie opzionali lista',
  'guide.words.quests.repeatable': 'giornaliera giornaliere ripetibili bacheca taglie',
  'guide.words.dungeons': 'sotterraneo istanza istanze prova',
  'guide.words.dungeons.open': 'istanza classico',
  'guide.words.dungeons.ticketed':
    'ingresso entrare ticket tentativi limite giorno reset azzeramento ora solo gruppo potenza punteggio debole difficile difficoltà consigliato requisito livello combattimento',
  'guide.words.faq': 'aiuto problema problemi risposte faq',
  'guide.words.faq.q1': 'differenza confronto meglio classico massimo modalità kal7',
  'guide.words.faq.q2': 'account registrarsi registrazione accedere accesso login',
  'guide.words.faq.q3':
    'salvare salvataggio salva salvato progressi perso perdere sparito ricaricare continuare dispositivo trasferire',
  'guide.words.faq.q4':
    'amico amica amici insieme gruppo squadra party invitare multigiocatore multiplayer cooperativa coop server',
  'guide.words.faq.q5':
    'lag lagga laggare lento scatta scatti fps prestazioni blocca congela grafica qualità computer pc vecchio',
  'guide.words.faq.q6': 'editor creare costruire propria mondo livello',
  'guide.words.faq.q7': 'audio suono suoni musica volume muto silenzio sento sentire rumore voci casse cuffie',
  'guide.words.faq.q8': 'bloccato incastrato intrappolato sbloccare buco caduto uscire liberare roccia muro muovermi',
};
