import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Guía del jugador',
  'guide.ostravel.home.title': 'Da tus primeros pasos y encuentra tu camino',
  'guide.ostravel.home.lead':
    'Hay lobos en el vado a mediodía, y alguien se está llevando la luz. Aquí aprendes a ir tras él, y puedes consultar todo lo que te encuentres por el camino.',
  'guide.ostravel.home.play': 'Jugar ahora',
  'guide.ostravel.home.learn': 'Aprender a jugar',
  'guide.ostravel.home.facts': 'El juego en cuatro números',
  'guide.ostravel.home.factClasses': 'Clases',
  'guide.ostravel.home.factMaps': 'Regiones',
  'guide.ostravel.home.factQuests': 'Misiones',
  'guide.ostravel.home.factCap': 'Nivel máximo',
  'guide.ostravel.home.journey': 'Un solo camino largo',
  'guide.ostravel.home.journeyBody':
    'Empieza en {firstRegion}, atraviesa {regions} regiones y termina bajo un sol oscurecido en {lastRegion}. Puedes recorrerlo tú, o dejar que tu personaje dé el siguiente paso mientras miras.',
  'guide.ostravel.home.systems': '¿Qué juego es este?',
  'guide.ostravel.home.systemsBody':
    'Ostravel reúne dos juegos en un mismo motor, y esta wiki trata de KAL7: su campaña, su forja y sus compañeros. Clásico es la otra opción de la pantalla de inicio, con tierras, clases y reglas propias.',
  'guide.ostravel.home.pages': 'Consulta lo que quieras',
  'guide.ostravel.how-to-play.lead':
    'Sin descargas y sin cuenta: un minuto después de abrir la página estás en el vado. Esto es todo lo que necesitas para la primera noche.',
  'guide.ostravel.how-to-play.modes.title': 'Sin conexión o en línea',
  'guide.ostravel.how-to-play.modes.body':
    'Sin conexión, todo el mundo corre en tu navegador, solo para ti y al instante. Dura mientras su página esté abierta: si la cierras, el personaje se pierde. Solo se recuerdan tus ajustes, tus teclas, tus barras de acción y tu último aspecto.\nEn línea compartes un reino con otros. Te registras con un nombre y una contraseña, y el reino conserva a tu personaje con todo lo que tiene, así que puedes seguir desde otro equipo.',
  'guide.ostravel.how-to-play.choosing.title': 'Elegir KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Sin conexión, la pantalla donde eliges tu clase tiene dos botones sobre las clases: Clásico y KAL7. Toma KAL7, una de sus {classes} clases, un nombre, y entra. La página recuerda tu elección para la próxima vez.\nEn línea, cada reino juega a uno de los dos juegos, y la lista de reinos dice a cuál. La página de [[classes]] muestra en qué se diferencian las clases; si prefieres no pensarlo, elige {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Moverte, seleccionar y pelear',
  'guide.ostravel.how-to-play.moving.body':
    'Camina con [[key:forward]], [[key:back]], [[key:strafeLeft]] y [[key:strafeRight]]. Mantén el botón derecho del mouse y arrastra para mirar alrededor y dirigirte; la rueda te acerca.\nPresiona [[key:target]] para seleccionar al enemigo más cercano, o haz clic en él. Luego [[key:attack]] inicia tu ataque, y las teclas de números usan las habilidades de tu barra de acción. Cada habilidad cuesta maná y después necesita un rato antes de poder usarse de nuevo. Tus golpes también llenan un medidor y, cuando está lleno, tu habilidad definitiva está lista.\nAcércate a una persona, o a algo que necesites para una misión, y presiona [[key:interact]]. Lo que sueltan tus enemigos es tuyo al instante: no hace falta agacharse a recogerlo.',
  'guide.ostravel.how-to-play.keys.title': 'Las teclas',
  'guide.ostravel.how-to-play.keys.body':
    'Estas son las teclas con las que viene el juego. Puedes cambiar cada una en el menú del juego, en Teclas.',
  'guide.ostravel.how-to-play.keys.action': 'Qué hace',
  'guide.ostravel.how-to-play.keys.key': 'Tecla',
  'guide.ostravel.how-to-play.devices.title': 'Táctil o con control',
  'guide.ostravel.how-to-play.devices.body':
    'En un teléfono o una tableta, tu pulgar izquierdo camina y el derecho mira alrededor. Un anillo de botones en la esquina inferior derecha tiene tu ataque y tus habilidades, y todo lo demás está tras el botón Más.\nUn control funciona en cuanto presionas uno de sus botones. La palanca izquierda camina y la derecha mira; mantén un gatillo y presiona una dirección o un botón frontal para usar una habilidad. En las ventanas, la palanca izquierda pasa de un elemento a otro.',
  'guide.ostravel.how-to-play.quest.title': 'Tu primera misión',
  'guide.ostravel.how-to-play.quest.body':
    'Empiezas en la plaza de {firstRegion}. Busca a {firstGiver} y presiona [[key:interact]]: la historia comienza con {firstQuest}. El seguimiento junto a la imagen dice qué viene después, y el mapa ([[key:map]]) muestra dónde.\nLas primeras misiones también te enseñan el resto, una cosa a la vez: beber una poción, ponerte lo que encuentras y mejorarlo. Todas están en la página de [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Combate automático y viaje automático',
  'guide.ostravel.how-to-play.auto.body':
    'Presiona [[key:toggleAutoBattle]], y tu personaje despeja el terreno alrededor de donde está. Elige sus habilidades, bebe pociones cuando le falta salud o maná, y vuelve a ese punto cuando no queda nada. Camina con tus propias teclas y obedece al instante; suéltalas, y defiende el lugar adonde lo llevaste.\nEl viaje automático va más lejos. Inícialo en el seguimiento de misiones, y recorre el camino, habla con la gente, recolecta y se abre paso por la historia. Te espera donde solo tú puedes decidir: en las lecciones, en el taller y cuando hay que entregar algo.',
  'guide.ostravel.how-to-play.dying.title': 'Morir, y volver',
  'guide.ostravel.how-to-play.dying.body':
    'Todos mueren de vez en cuando, y no te cuesta ni equipo ni experiencia. Libera tu espíritu y despiertas en el cementerio de la región. Corre de vuelta a tu cuerpo, y te levantas a su lado con parte de tu salud.\nSi yace entre demasiados enemigos, habla con la Guardiana Pálida del cementerio. Vuelves al instante, pero pasados los primeros niveles eso te deja débil un tiempo.',
  'guide.ostravel.classes.lead':
    'Cada clase tiene su propia arma, pelea a su propio alcance y aprende habilidades que ninguna otra tiene.',
  'guide.ostravel.classes.title': 'Todas las clases',
  'guide.ostravel.classes.weapon': 'Arma',
  'guide.ostravel.classes.damage': 'Daño',
  'guide.ostravel.classes.range': 'Alcance',
  'guide.ostravel.classes.skills': 'Habilidades',
  'guide.ostravel.classes.skillUnlocks.title': 'Aprender habilidades',
  'guide.ostravel.classes.skillUnlocks.body':
    'Empiezas con {startingSkills} habilidades. Las demás llegan solas a medida que subes, la última en el nivel {lastSkillLevel}. Cada una se puede estudiar más con tomos de conocimiento, hasta el nivel {skillCap}: entonces golpea más fuerte o dura más.\nAdemás, cada clase tiene una habilidad definitiva. Está ahí desde el principio, lista siempre que tus golpes hayan llenado su medidor.',
  'guide.ostravel.gear.lead':
    'Llevas {slots} piezas, y cada una se puede forjar de nuevo, rango tras rango, sin perder lo que hiciste con ella.',
  'guide.ostravel.gear.inventory.title': 'De dónde sale el equipo',
  'guide.ostravel.gear.inventory.body':
    'En {firstRegion} se vende un primer conjunto. Las criaturas sueltan piezas para tu propia clase, y solo de las que aún no tienes. Los enemigos fuertes las sueltan más a menudo, y los grandes, siempre. También puedes forjar tú cada pieza, y entonces la suerte no opina.',
  'guide.ostravel.gear.progression.title': 'Forjar y mejorar',
  'guide.ostravel.gear.progression.body':
    'En el taller ([[key:crafting]]) forjas una pieza con metal y acero oscuro. Desde el segundo rango, la misma pieza del rango anterior se funde en ella, y la nueva conserva su mejora y todo lo que llevaba escrito.\nCada {scroll} hace una pieza un paso más fuerte, hasta +{maxEnhancement}. Los primeros {safeSteps} pasos siempre salen bien. Después puedes desperdiciar un pergamino, y desde el paso a +{breakingStep} un fallo destruye la pieza. Antes de atreverte, lleva esto contigo: {ward}. Se rompe en lugar de tu equipo.\nProbabilidades de los pasos que pueden fallar: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'La historia marca el ritmo: el mineral de cada región contiene el metal del mejor rango que podrás llevar cuando salgas de ella.',
  'guide.ostravel.gear.progression': 'Lo que cuesta cada rango',
  'guide.ostravel.gear.rankTitle': 'Rango {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} y {darksteel} de acero oscuro por pieza',
  'guide.ostravel.gear.commonRequirement': 'Se lleva desde el nivel {level}. No requiere pieza anterior.',
  'guide.ostravel.gear.previousItemRequirement':
    'Se lleva desde el nivel {level}. Consume la misma pieza del rango anterior.',
  'guide.ostravel.gear.metalConversion.title': 'Convertir metal en mejor metal',
  'guide.ostravel.gear.metalConversion.body':
    'El metal que ya superaste no se pierde. En el taller, {conversion} piezas de un tipo, con algo de cobre, se vuelven una del siguiente. Es una subida lenta, así que extrae donde esté el metal adecuado, si puedes llegar.',
  'guide.ostravel.gear.miningSources.title': 'De dónde sale el metal',
  'guide.ostravel.gear.miningSources.body':
    'Hay mineral junto a los caminos de todas las regiones, y sirve cualquier pico. Algunas vetas también tienen acero oscuro. Los encargos diarios de cada tablón de anuncios pagan con el metal de su región, y con acero oscuro.',
  'guide.ostravel.gear.miningBands': 'Qué región tiene qué metal',
  'guide.ostravel.gear.miningBandTitle': 'Regiones {first} a {last}',
  'guide.ostravel.gear.miningBandSingle': 'Región {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'El Códice',
  'guide.ostravel.gear.codexBody':
    'Desde el nivel {level}, el Códice recompensa a los coleccionistas. Algunas entradas te piden materiales, otras solo miran lo que tienes, y cada una que completas te hace más fuerte para siempre.',
  'guide.ostravel.companions.lead':
    'Una montura te lleva, y un espíritu te presta su fuerza. Tienes uno de cada a tu lado, y muchos más entre los que elegir.',
  'guide.ostravel.companions.spirits': 'Espíritus',
  'guide.ostravel.companions.spiritsBody':
    'Hay {count} espíritus. El que llamas refuerza tu ataque, tu defensa y tu puntería, y de vez en cuando le da a uno de tus golpes algo propio.',
  'guide.ostravel.companions.mounts': 'Monturas',
  'guide.ostravel.companions.mountsBody':
    'Hay {count} monturas, de ponis a dragones. Las mejores corren más, aceleran tus golpes y te hacen más difícil de herir.',
  'guide.ostravel.companions.gradeCount': 'Vienen en {count} grados, de {lowestGrade} a {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Boletos, probabilidades y fusión',
  'guide.ostravel.companions.summon.body':
    'Las monturas y los espíritus acuden a los boletos. {mountQuest} abre el camino a las monturas y {spiritQuest}, el de los espíritus; ambas te dan boletos para empezar. Después, los encargos diarios de cada tablón de anuncios pagan uno de cada.\n{ticketOdds}\nLo que sea de grado {confirmedGrade} o mejor primero se te muestra, y es tuyo cuando lo aceptas.\nLos que no necesitas pueden convertirse en uno que sí: fusiona {copies} del mismo grado, y recibes uno a cambio. Su probabilidad de ser del siguiente grado es {fusionChance}; si no, es del mismo. Cada tipo que hayas tenido alguna vez suma un poco a tu fuerza para siempre, incluso después de fusionarlo.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Boleto de montura del alba',
  'guide.ostravel.companions.mount-ticket-twilight': 'Boleto de montura del crepúsculo',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Boleto de espíritu del alba',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Boleto de espíritu del atardecer',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki de {brand}',
  'guide.tagline': 'Cómo empezar, y todo lo que vale la pena consultar, leído del propio juego.',
  'guide.nav.home': 'Guía del jugador',
  'guide.nav.how-to-play': 'Cómo se juega',
  'guide.nav.classes': 'Clases',
  'guide.nav.gear': 'Equipo',
  'guide.nav.companions': 'Compañeros',
  'guide.nav.world': 'Regiones',
  'guide.nav.quests': 'Misiones',
  'guide.nav.dungeons': 'Mazmorras',
  'guide.nav.faq': 'Preguntas',
  'guide.group.begin': 'Empezar',
  'guide.group.character': 'Personaje',
  'guide.group.world': 'Mundo',
  'guide.group.help': 'Ayuda',
  'guide.description.home': 'Aprende a jugar Ostravel y consulta sus clases, regiones, misiones, equipo y mazmorras.',
  'guide.description.how-to-play':
    'Primeros pasos en Ostravel: controles, combate, la primera misión y qué pasa cuando mueres.',
  'guide.description.classes': 'Todas las clases de Ostravel con su arma, su alcance y todas sus habilidades.',
  'guide.description.gear':
    'Lo que cuesta forjar cada rango de equipo, dónde se extrae su metal y qué se arriesga al mejorar.',
  'guide.description.companions':
    'Monturas y espíritus en Ostravel: cómo se llaman, con qué probabilidades y qué hace la fusión.',
  'guide.description.world': 'Todas las regiones de la campaña con sus niveles, gente, criaturas, metales y misiones.',
  'guide.description.quests':
    'Todas las misiones de Ostravel: la historia principal, los recados y los encargos diarios de los tablones.',
  'guide.description.dungeons': 'Dónde se entra a las mazmorras de Ostravel, qué abre un boleto y para quién.',
  'guide.description.faq': 'Respuestas sobre cuentas, guardado, jugar con amigos, velocidad y más.',
  'guide.play': 'Jugar',
  'guide.skip': 'Saltar a la página',
  'guide.menu.open': 'Menú',
  'guide.menu.label': 'Páginas',
  'guide.search.label': 'Buscar en la wiki',
  'guide.search.placeholder': 'Buscar',
  'guide.search.noResults': 'Sin resultados en la wiki de KAL7. Prueba con otra palabra.',
  'guide.search.typePage': 'Página',
  'guide.search.typeClass': 'Clase',
  'guide.search.typeAbility': 'Habilidad',
  'guide.search.typeZone': 'Región',
  'guide.language.label': 'Idioma',
  'guide.language.select': 'Elige un idioma',
  'guide.breadcrumb.label': 'Dónde estás',
  'guide.breadcrumb.home': 'Wiki de KAL7',
  'guide.seq.label': 'Sigue leyendo',
  'guide.seq.prev': 'Antes de esto',
  'guide.seq.next': 'A continuación',
  'guide.toc.heading': 'En esta página',
  'guide.notFound.title': 'Esta página no existe',
  'guide.notFound.body':
    'Quizá la dirección sea vieja o tenga una letra de más. Busca lo que tenías en mente, o empieza por la portada.',
  'guide.notFound.search': 'Buscar en la wiki',
  'guide.notFound.home': 'A la portada',
  'guide.ostravel.faq.lead': 'Respuestas breves a lo que más se pregunta.',
  'guide.ostravel.faq.q1': 'Clásico o KAL7: ¿a cuál juego?',
  'guide.ostravel.faq.a1':
    'Clásico es el más pausado: exploras tierras abiertas, peleas tú cada batalla y creces hasta el nivel {classicCap}. KAL7 cuenta una sola historia larga a través de {regions} regiones, hasta el nivel {levelCap}, con equipo que forjar y compañeros que coleccionar, y tu personaje puede pelear y viajar solo mientras miras. Puedes probar ambos sin conexión y sin perder nada.',
  'guide.ostravel.faq.q2': '¿Necesito una cuenta?',
  'guide.ostravel.faq.a2':
    'No para jugar sin conexión: elige una clase y entra. Para jugar en línea te registras con un nombre y una contraseña en la página de inicio.',
  'guide.ostravel.faq.q3': '¿Se guarda mi personaje?',
  'guide.ostravel.faq.a3':
    'En línea, sí: el reino conserva a tu personaje, y puedes iniciar sesión desde cualquier equipo. Sin conexión, no. Un mundo sin conexión dura hasta que cierras o recargas su página, y solo se recuerdan tus ajustes, tus teclas, tus barras de acción y tu último aspecto.',
  'guide.ostravel.faq.q4': '¿Cómo juego con amigos?',
  'guide.ostravel.faq.a4':
    'Elijan el mismo reino en línea. Allí, haz clic derecho en un amigo para invitarlo a tu grupo, o abre la ventana Social ([[key:social]]) para encontrarlo. Alguno de ustedes también puede alojar un reino por una noche en su propia computadora.',
  'guide.ostravel.faq.q5': '¿Por qué va lento el juego?',
  'guide.ostravel.faq.a5':
    'Abre el menú del juego y elige primero un preajuste más bajo en Gráficos. Si eso no ayuda, agrega [[switch:diagnostics]] a la dirección del juego y entra en un mundo: un breve análisis dice qué lo frena en tu equipo y qué hacer al respecto.',
  'guide.ostravel.faq.q6': '¿Puedo hacer mi propio mapa?',
  'guide.ostravel.faq.a6':
    'Sí, en el [[editor]]. Le das forma a la tierra y la pintas, construyes en ella y la pueblas, y luego entras tú con un clic. Sin cuenta, tus mapas se quedan en tu navegador.',
  'guide.ostravel.faq.q7': '¿Por qué no oigo nada?',
  'guide.ostravel.faq.a7':
    'Los navegadores mantienen muda una página hasta que haces clic en ella o usas el teclado. Si no es eso, abre el menú del juego: los volúmenes están en Sonido, y la música tiene allí su propio interruptor. Puede que el navegador también haya silenciado la pestaña.',
  'guide.ostravel.faq.q8': 'No puedo salir de donde estoy. ¿Qué hago?',
  'guide.ostravel.faq.a8':
    'Abre el menú del juego, elige «Desatascar» y no te muevas mientras dura la cuenta atrás: te lleva al cementerio más cercano. En pleno combate no funciona, y a partir del nivel {weakFrom} te deja débil un tiempo.',
  'guide.ostravel.faq.editor': 'editor de mapas',
  'guide.ostravel.world.lead':
    'La campaña atraviesa {regions} regiones, una tras otra. Cada una termina en una puerta que se abre cuando su historia está contada.',
  'guide.ostravel.world.levels': 'Niveles {first} a {last}',
  'guide.ostravel.world.city': 'Ciudad',
  'guide.ostravel.world.people': 'Gente',
  'guide.ostravel.world.creatures': 'Criaturas',
  'guide.ostravel.world.metals': 'Metales',
  'guide.ostravel.world.quests': 'Misiones',
  'guide.ostravel.world.mapAlt': 'Mapa de {region}',
  'guide.ostravel.world.land.vale': 'Valle de río',
  'guide.ostravel.world.land.marsh': 'Pantano',
  'guide.ostravel.world.land.gale': 'Altiplano ventoso',
  'guide.ostravel.world.land.dusk': 'Bosques del crepúsculo',
  'guide.ostravel.world.land.cave': 'Hondonada rocosa',
  'guide.ostravel.world.land.haunt': 'Tierra embrujada',
  'guide.ostravel.world.land.peaks': 'Montañas',
  'guide.ostravel.world.land.fen': 'Ciénaga',
  'guide.ostravel.world.land.jungle': 'Selva',
  'guide.ostravel.world.land.desert': 'Desierto',
  'guide.ostravel.world.land.volcano': 'Volcán',
  'guide.ostravel.world.land.ember': 'Tierra abrasada',
  'guide.ostravel.world.land.frost': 'Campos de nieve',
  'guide.ostravel.world.land.night': 'Tierra de la noche',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Un pueblo junto a un vado que nunca cerró sus puertas con llave, hasta que los lobos bajaron al agua a mediodía. Todo viaje empieza en su plaza, cerca de la primera de las chispas.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Una calzada entre juncos y agua lenta, donde las carretas cargadas desaparecen entre un poste de crecida y el siguiente. Una vieja puerta la une al vado, y más allá del puente colgante empieza el bosque.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Un viejo bosque que enmudeció cuando talaron su primer árbol en favor de un camino recto. Aquí viven cazadores que no confían en nadie que llegue por él, y espíritus sin hogar que quisieran irse contigo.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Una ciudad en terrazas, con una puerta que alguien abrió desde dentro. Aquello sobre lo que se alza es más antiguo que sus muros, y lo han aserrado.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Aquí la tierra se abrió en una sola noche, y los muertos se levantaron a mirar. Casi todos sienten solo curiosidad, y no por eso es más fácil mandarlos a casa.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'En las escaleras de estas criptas arden velas, una por cada difunto. Últimamente se apagan, y los primeros en irse fueron quienes conocían el camino hacia abajo.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'En estas galerías de hueso alguien pesa aquello con lo que enterraron a la gente, y le escribe una etiqueta. Una de las puertas tiene nieve en el umbral.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Una fortaleza en la niebla, sitiada por los muertos, que nunca se cansan de tocar el tambor. Su comandante no se quita los guantes ni bajo techo, y tiene un motivo.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Los faroles marcan el único canal seguro de este pantano, y últimamente hay más de los que encendió la farolera. Sigue al equivocado, y te encuentras con las barcazas.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Un valle inundado, gobernado desde el fondo por un rey que no ha tenido compañía en cien años. Quien quiera pasar le paga con una luz.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Agua tibia y quieta entre raíces altas como casas, con barcazas hundidas y algo muy grande tendido sobre ellas. Ada, la farolera, se ha adelantado, como siempre.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Una ciudad portuaria sin comercio alguno, desde que un barco que no figura en ningún libro ocupó todos sus muelles. Zarpa con la próxima marea viva.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Donde un falso mediodía ardió lo que dura un aliento, la arena se fundió en un vidrio que aún guarda las sombras. Aquí escasea el agua, y hay quien cobra por la sombra.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Las tumbas de todo un pueblo, cuyos reyes han empezado a hablar de noche. A uno de ellos le han hecho una oferta.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Un volcán dormido bajo una costra delgada, que solo se cruza pisando donde otro pisó. En su ladera, el mejor herrero del mundo martilla lo más despacio que puede.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Una forja del tamaño de una ciudad, donde cientos de personas fabrican un sol. Nadie está prisionero, y eso lo hace más difícil.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Lobos y renos huyen codo a codo por esta nieve, y todo tiene dos sombras. Lleva lana, y hazte a un lado si alguien tiene prisa.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Un paso cuya puerta permaneció una vez cerrada ante quienes se congelaban frente a ella. Su jarl no ha dormido bien desde entonces, y una tormenta cierra el camino al norte.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Aquí siempre es la hora antes de la mañana, y los relojes no dan el último paso. La gente se encuentra siguiendo un hilo, y a veces ríe una niña.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Un pueblito de ventanas amarillas, cuidado durante doce inviernos para gente que aún no ha despertado. Sobre su torre del farol están cubriendo el sol, piedra a piedra.',
  'guide.ostravel.quests.lead':
    'Todas las misiones de la campaña, en el orden en que las encuentras. Nada de lo que hay aquí te cuenta cómo termina la historia.',
  'guide.ostravel.quests.catalog': 'Cuántas hay',
  'guide.ostravel.quests.group.main': 'Historia principal',
  'guide.ostravel.quests.group.side': 'Misiones secundarias',
  'guide.ostravel.quests.group.repeatable': 'Misiones repetibles',
  'guide.ostravel.quests.campaign.title': 'Cómo avanza la campaña',
  'guide.ostravel.quests.campaign.body':
    'La historia principal es una sola cadena: cada misión sigue a la anterior, y la última de una región abre el camino a la siguiente. Ella sola te da experiencia suficiente para estar a la altura de la tierra. Las misiones secundarias son recados breves para la gente que encuentras por el camino, y se pueden hacer en cualquier orden.\nLas misiones repetibles están en el tablón de anuncios de cada región. Vuelven todos los días, y cada vez el tablón elige para ti {boardPicks} de sus tareas.',
  'guide.ostravel.quests.objectives.title': 'Qué te pedirán hacer',
  'guide.ostravel.quests.objectives.body':
    'Las peleas son solo una parte. Sigues huellas, reparas lo roto, llevas mensajes, resistes en un lugar hasta que llegue ayuda y acompañas a gente que debe llegar sana y salva. Las cosas y los enemigos de tu misión son solo tuyos, y nadie te los puede quitar.\nAlgunos pasos son lecciones. Esperan hasta que lo hagas con tus propias manos, como beber una poción o forjar una pieza, y traen consigo lo que se gaste en ello.',
  'guide.ostravel.dungeons.lead':
    'Algunas mazmorras están abiertas a todos; otras pertenecen a la campaña y se abren con un boleto.',
  'guide.ostravel.dungeons.open': 'Mazmorras abiertas',
  'guide.ostravel.dungeons.openBody': 'En las tierras de Clásico. No hace falta boleto.',
  'guide.ostravel.dungeons.ticketed': 'Mazmorras con boleto',
  'guide.ostravel.dungeons.ticketedBody':
    'No tienen puerta propia. Cuando una misión de la campaña te manda a una, empieza en cuanto llegas al lugar. Entras sin compañía, y se lleva {cost} de tus boletos diarios. Tienes {cap}, y se reponen todos los días a las {hour}:00 UTC. Estas misiones de la historia principal no necesitan boleto: {freeQuests}. El poder de combate resume en un número tu salud, ataque, defensa y puntería: compara el tuyo, en la ventana del personaje ([[key:char]]), con el recomendado. También puedes entrar con menos.',
  'guide.ostravel.dungeons.ticketName': 'Prueba {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Nivel {level}, pensada para {players} jugadores',
  'guide.ostravel.dungeons.recommended': 'Poder de combate recomendado: {power}',
  'guide.words.idle':
    'el la los las un una unos unas lo al del de a y o pero no ni sí que qué quién cuál cuáles cómo como cuándo cuando dónde donde adónde por para porque en con sin sobre desde hasta es son ser está están estar soy estoy hay he ha han haber tener tengo tiene puedo puede pueden debo debe hacer hago hace haz ir voy va yo tú él ella me te se nos mi mis tu tus su sus este esta esto estos estas ese esa eso más muy ya si encontrar encuentro conseguir consigo obtener quiero necesito usar juego jugar juega algo cada favor',
  'guide.words.verbs':
    'comprar compro vender desbloquear abrir cambiar elegir escoger tomar coger ver mirar empezar comenzar aprender crear adquirir',
  'guide.words.home.facts': 'cuántos cuántas número cantidad tamaño máximo máx',
  'guide.words.home.journey': 'historia trama argumento campaña duración dura largo final inicio terminar',
  'guide.words.home.systems': 'diferencia versiones dos clásico modo modos',
  'guide.words.home.pages': 'índice contenido temas',
  'guide.words.how-to-play':
    'tutorial guía principiante novato nuevo consejos trucos ayuda básico controles empezar aprender jugar juego',
  'guide.words.how-to-play.modes':
    'solo individual multijugador servidor instalar descargar desapareció perdido modo modos offline online desconectado línea',
  'guide.words.how-to-play.choosing':
    'empezar comenzar crear creación personaje elegir escoger principiante novato fácil recomendada servidor clase clases mejor buena nuevo noob kal7 clásico',
  'guide.words.how-to-play.moving':
    'controles mover moverse caminar correr cámara zoom mirar girar ratón mouse combate pelear luchar atacar golpear apuntar disparar lanzar hechizo recarga enfriamiento hablar npc recoger botín objetos',
  'guide.words.how-to-play.keys':
    'tecla teclado atajo atajos controles botones configurar cambiar reasignar saltar inventario bolsa mochila abrir mapa chat',
  'guide.words.how-to-play.devices':
    'celular móvil teléfono smartphone tableta tablet iphone android ipad táctil mando joystick gamepad',
  'guide.words.how-to-play.quest':
    'primera siguiente próxima adónde ir empezar perdido objetivo marcador npc tutorial misión mapa',
  'guide.words.how-to-play.auto':
    'automático automáticamente afk bot auto autoplay farmear farmeo grindear solo cazar monstruos',
  'guide.words.how-to-play.dying':
    'muerte muerto muero morir mueres morí matan resucitar revivir reaparecer respawn cementerio cadáver cuerpo perder penalización debilidad débil',
  'guide.words.classes': 'clase trabajo rol roles héroe personaje',
  'guide.words.classes.all': 'comparación comparar arma armas diferencias elegir clase alcance',
  'guide.words.classes.skillUnlocks':
    'hechizo hechizos poder poderes entrenamiento entrenar desbloquear mejorar subir libro libros definitiva ulti habilidad habilidades',
  'guide.words.class.warrior': 'guerrero tanque caballero luchador espada espadón cuerpo',
  'guide.words.class.elementalist': 'mago hechicero brujo magia fuego hielo rayo área bastón',
  'guide.words.class.taoist':
    'sanador curandero healer curar cura curación sacerdote clérigo monje chamán apoyo soporte',
  'guide.words.class.arbalist':
    'arquero tirador cazador explorador arco ballesta flecha distancia pícaro invisible veneno',
  'guide.words.class.lancer': 'lanza lancero pica caballero cuerpo',
  'guide.words.gear': 'equipo equipamiento objetos objeto ítems armadura arma armas',
  'guide.words.gear.inventory':
    'armadura arma armas casco botas anillo comprar compro tienda vendedor comerciante mercader drop drops botín loot mejor nuevo',
  'guide.words.gear.progression':
    'craftear fabricar crear artesanía forja herrero herrería yunque taller armadura arma espada mejorar mejora reforzar encantar pergamino romper rompe rompió destruir destruida perder fallar fallo riesgo proteger protección éxito probabilidad fuerte',
  'guide.words.gear.ranks':
    'color colores rareza calidad grado común raro épico legendario mítico blanco verde azul morado naranja rojo costo coste precio materiales requisito mejor',
  'guide.words.gear.metalConversion':
    'convertir intercambiar cambiar fundir combinar transformar refinar viejo sobra sobrante lingotes cobre',
  'guide.words.gear.miningSources':
    'mineral minerales mena minería minar mina pico veta yacimiento recolectar recoger recursos materiales farmear hierro acero oscuro',
  'guide.words.gear.miningBands': 'mineral minerales lugar lugares ubicación dónde farmear minar mapa hierro',
  'guide.words.gear.codex':
    'logros logro colección coleccionar coleccionables álbum enciclopedia bonificación permanente recompensa recompensas',
  'guide.words.companions': 'mascota mascotas animal animales pet acompañante colección álbum',
  'guide.words.companions.spirits': 'mascota mascotas pet fantasma hada invocar bono buff stats',
  'guide.words.companions.mounts': 'caballo caballos poni montar cabalgar montura dragón velocidad rápido',
  'guide.words.companions.summon':
    'gacha tirada tirar sorteo invocar invocación ticket tickets probabilidad porcentaje suerte fusionar combinar duplicados repetidos desbloquear legendario épico raro álbum colección caballo caballos poni montura monturas dragón espíritu espíritus mascota mascotas comprar compro',
  'guide.words.world': 'mapa mundo zona zonas área áreas lugar lugares ciudad ciudades pueblo territorio npc',
  'guide.words.land.vale': 'río valle pradera aldea inicial',
  'guide.words.land.marsh': 'pantano juncos humedal',
  'guide.words.land.gale': 'colinas ruinas viento',
  'guide.words.land.dusk': 'bosque árboles',
  'guide.words.land.cave': 'cueva cuevas caverna cripta subterráneo',
  'guide.words.land.haunt': 'fantasmas muertos cementerio esqueletos',
  'guide.words.land.peaks': 'montaña castillo fortaleza niebla',
  'guide.words.land.fen': 'pantano ciénaga',
  'guide.words.land.jungle': 'jungla selva tropical manglar',
  'guide.words.land.desert': 'desierto arena dunas pirámide tumbas',
  'guide.words.land.volcano': 'volcán lava fuego',
  'guide.words.land.ember': 'lava fuego ceniza forja',
  'guide.words.land.frost': 'nieve hielo invierno frío tundra',
  'guide.words.land.night': 'noche oscuridad oscuro',
  'guide.words.quests': 'quest quests tareas encargos lista',
  'guide.words.quests.catalog': 'cuántas cuántos número total',
  'guide.words.quests.campaign':
    'nivel niveles subir levear leveo lvl experiencia exp xp rápido rápidamente progresar progreso siguiente próxima región zona abrir desbloquear puerta bloqueado diaria diarias diario secundarias tablón orden',
  'guide.words.quests.objectives':
    'tipos escolta escoltar proteger defender recolectar matar entregar seguir huellas atascado completar terminar objetivo objetivos',
  'guide.words.quests.main': 'principal principales historia capítulos lista',
  'guide.words.quests.side': 'secundaria secundarias opcionales lista',
  'guide.words.quests.repeatable': 'diaria diarias diario repetibles tablón recompensas',
  'guide.words.dungeons': 'dungeon dungeons instancia instancias calabozo prueba',
  'guide.words.dungeons.open': 'dungeon instancia clásico',
  'guide.words.dungeons.ticketed':
    'dungeon entrada entrar ticket tickets intentos límite día reinicio reset hora solo grupo poder puntuación débil difícil dificultad recomendado requisito nivel combate',
  'guide.words.faq': 'ayuda problema problemas respuestas faq dudas',
  'guide.words.faq.q1': 'diferencia comparar mejor clásico máximo modo modos kal7',
  'guide.words.faq.q2': 'registro registrarse registrarme iniciar sesión login cuenta',
  'guide.words.faq.q3':
    'guardar guardado guarda partida progreso perdido perder desapareció recargar continuar dispositivo transferir',
  'guide.words.faq.q4': 'amigo amiga amigos juntos grupo equipo party invitar multijugador cooperativo coop servidor',
  'guide.words.faq.q5':
    'lag laguea lento lentitud traba trabado tirones fps rendimiento congela congelado gráficos calidad computadora ordenador pc vieja',
  'guide.words.faq.q6': 'editor crear construir propio mundo nivel',
  'guide.words.faq.q7':
    'sonido audio música volumen mudo silencio silenciado oigo oír escucho escuchar ruido voces altavoces audífonos',
  'guide.words.faq.q8': 'atascado atascada atrapado atorado desatascar hoyo caí salir liberar roca pared moverme',
};

export const dialects = {
  es_ES: {
    'guide.ostravel.how-to-play.devices.title': 'Táctil o con mando',
    'guide.ostravel.how-to-play.devices.body':
      'En un teléfono o una tableta, tu pulgar izquierdo camina y el derecho mira alrededor. Un anillo de botones en la esquina inferior derecha tiene tu ataque y tus habilidades, y todo lo demás está tras el botón Más.\nUn mando funciona en cuanto pulsas uno de sus botones. La palanca izquierda camina y la derecha mira; mantén un gatillo y pulsa una dirección o un botón frontal para usar una habilidad. En las ventanas, la palanca izquierda pasa de un elemento a otro.',
    'guide.ostravel.how-to-play.moving.body':
      'Camina con [[key:forward]], [[key:back]], [[key:strafeLeft]] y [[key:strafeRight]]. Mantén el botón derecho del ratón y arrastra para mirar alrededor y dirigirte; la rueda te acerca.\nPulsa [[key:target]] para seleccionar al enemigo más cercano, o haz clic en él. Luego [[key:attack]] inicia tu ataque, y las teclas de números usan las habilidades de tu barra de acción. Cada habilidad cuesta maná y después necesita un rato antes de poder usarse de nuevo. Tus golpes también llenan un medidor y, cuando está lleno, tu habilidad definitiva está lista.\nAcércate a una persona, o a algo que necesites para una misión, y pulsa [[key:interact]]. Lo que sueltan tus enemigos es tuyo al instante: no hace falta agacharse a recogerlo.',
    'guide.ostravel.how-to-play.quest.body':
      'Empiezas en la plaza de {firstRegion}. Busca a {firstGiver} y pulsa [[key:interact]]: la historia comienza con {firstQuest}. El seguimiento junto a la imagen dice qué viene después, y el mapa ([[key:map]]) muestra dónde.\nLas primeras misiones también te enseñan el resto, una cosa a la vez: beber una poción, ponerte lo que encuentras y mejorarlo. Todas están en la página de [[quests]].',
    'guide.ostravel.how-to-play.auto.body':
      'Pulsa [[key:toggleAutoBattle]], y tu personaje despeja el terreno alrededor de donde está. Elige sus habilidades, bebe pociones cuando le falta salud o maná, y vuelve a ese punto cuando no queda nada. Camina con tus propias teclas y obedece al instante; suéltalas, y defiende el lugar adonde lo has llevado.\nEl viaje automático va más lejos. Inícialo en el seguimiento de misiones, y recorre el camino, habla con la gente, recolecta y se abre paso por la historia. Te espera donde solo tú puedes decidir: en las lecciones, en el taller y cuando hay que entregar algo.',
    'guide.ostravel.faq.a4':
      'Elegid el mismo reino en línea. Allí, haz clic derecho en un amigo para invitarlo a tu grupo, o abre la ventana Social ([[key:social]]) para encontrarlo. Alguno de vosotros también puede alojar un reino por una noche en su propio ordenador.',
    'guide.ostravel.faq.a5':
      'Abre el menú del juego y elige primero un preajuste más bajo en Gráficos. Si eso no ayuda, añade [[switch:diagnostics]] a la dirección del juego y entra en un mundo: un breve análisis dice qué lo frena en tu equipo y qué hacer al respecto.',
  },
};
