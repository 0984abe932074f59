import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Guia do jogador',
  'guide.ostravel.home.title': 'Ache seu chão, depois ache sua estrada',
  'guide.ostravel.home.lead':
    'Há lobos no vau ao meio-dia, e alguém está levando embora a luz. Aqui você aprende a ir atrás dele e pode consultar tudo o que encontrar pelo caminho.',
  'guide.ostravel.home.play': 'Jogar agora',
  'guide.ostravel.home.learn': 'Aprender a jogar',
  'guide.ostravel.home.facts': 'O jogo em quatro números',
  'guide.ostravel.home.factClasses': 'Classes',
  'guide.ostravel.home.factMaps': 'Regiões',
  'guide.ostravel.home.factQuests': 'Missões',
  'guide.ostravel.home.factCap': 'Nível máximo',
  'guide.ostravel.home.journey': 'Uma longa estrada',
  'guide.ostravel.home.journeyBody':
    'Ela começa em {firstRegion}, passa por {regions} regiões e termina sob um sol escurecido em {lastRegion}. Você pode percorrê-la por conta própria ou deixar seu personagem dar o próximo passo enquanto assiste.',
  'guide.ostravel.home.systems': 'Que jogo é este?',
  'guide.ostravel.home.systemsBody':
    'Ostravel reúne dois jogos no mesmo mundo, e esta wiki trata de KAL7: a campanha, a forja e os companheiros. Clássico é a outra opção na tela inicial, com terras, classes e regras próprias.',
  'guide.ostravel.home.pages': 'Consultar algo',
  'guide.ostravel.how-to-play.lead':
    'Sem download e sem conta: um minuto depois de abrir a página, você está no vau. Isto é tudo de que você precisa para a primeira noite.',
  'guide.ostravel.how-to-play.modes.title': 'Offline ou online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline, o mundo inteiro roda no seu navegador, só para você e na hora. Ele dura enquanto a página estiver aberta: feche-a, e o personagem se vai. Só suas configurações, suas teclas, suas barras de ações e sua última aparência são lembradas.\nOnline, você divide um reino com outros. Você se cadastra com um nome e uma senha, e o reino guarda seu personagem com tudo o que é dele, para você continuar em outra máquina.',
  'guide.ostravel.how-to-play.choosing.title': 'Escolher KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline, a tela em que você escolhe a classe tem dois botões acima das classes: Clássico e KAL7. Escolha KAL7, uma das {classes} classes, um nome, e entre. A página lembra a escolha da próxima vez.\nOnline, cada reino joga um dos dois jogos, e a lista de reinos diz qual. A página [[classes]] mostra como as classes diferem; se preferir não pensar nisso, fique com esta: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Andar, mirar e lutar',
  'guide.ostravel.how-to-play.moving.body':
    'Ande com [[key:forward]], [[key:back]], [[key:strafeLeft]] e [[key:strafeRight]]. Segure o botão direito do mouse e arraste para olhar ao redor e dirigir; a roda aproxima a vista.\nAperte [[key:target]] para selecionar o inimigo mais próximo, ou clique nele. Então [[key:attack]] começa seu ataque, e as teclas numéricas usam as habilidades da sua barra de ações. Cada habilidade custa mana e depois precisa de um tempo até poder ser usada de novo. Seus golpes também enchem um medidor, e quando ele está cheio, sua habilidade suprema está pronta.\nChegue perto de uma pessoa, ou de algo de que precise para uma missão, e aperte [[key:interact]]. O que os inimigos deixam é seu na hora: não é preciso se abaixar para pegar.',
  'guide.ostravel.how-to-play.keys.title': 'As teclas',
  'guide.ostravel.how-to-play.keys.body':
    'Estas são as teclas que vêm com o jogo. Você pode mudar cada uma no menu do jogo, em Teclas.',
  'guide.ostravel.how-to-play.keys.action': 'O que faz',
  'guide.ostravel.how-to-play.keys.key': 'Tecla',
  'guide.ostravel.how-to-play.devices.title': 'Por toque ou com um controle',
  'guide.ostravel.how-to-play.devices.body':
    'No celular ou tablet, seu polegar esquerdo anda e o direito olha ao redor. Um anel de botões no canto inferior direito tem seu ataque e suas habilidades, e todo o resto fica atrás do botão Mais.\nUm controle funciona assim que você apertar um dos botões dele. O analógico esquerdo anda e o direito olha; segure um gatilho e aperte uma direção ou um botão frontal para usar uma habilidade. Nas janelas, o analógico esquerdo passa de um comando a outro.',
  'guide.ostravel.how-to-play.quest.title': 'Sua primeira missão',
  'guide.ostravel.how-to-play.quest.body':
    'Você começa na praça de {firstRegion}. Procure {firstGiver} e aperte [[key:interact]]: a história começa com {firstQuest}. O rastreador ao lado da imagem diz o que vem a seguir, e o mapa ([[key:map]]) mostra onde.\nAs primeiras missões também ensinam o resto, uma coisa de cada vez: beber uma poção, vestir o que você acha e torná-lo mais forte. Todas estão na página [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Combate automático e jornada automática',
  'guide.ostravel.how-to-play.auto.body':
    'Aperte [[key:toggleAutoBattle]], e seu personagem limpa o terreno em volta do ponto onde está. Ele escolhe as habilidades, bebe poções quando precisa e volta a esse ponto quando não sobra nada. Ande com suas próprias teclas, e ele obedece na hora; solte, e ele defende o lugar aonde você o levou.\nA jornada automática vai além. Comece-a no rastreador de missões, e ele segue a estrada, fala com as pessoas, coleta e luta ao longo da história. Ele espera por você onde só você pode decidir: nas lições, na oficina e quando há mercadorias a entregar.',
  'guide.ostravel.how-to-play.dying.title': 'Morrer e voltar',
  'guide.ostravel.how-to-play.dying.body':
    'Todo mundo morre de vez em quando, e isso não custa equipamento nem experiência. Libere seu espírito, e você acorda no cemitério da região. Corra de volta ao seu corpo, e você se levanta ao lado dele com parte da vida.\nSe ele estiver no meio de inimigos demais, fale com o Guardião Pálido no cemitério. Você volta na hora, mas, passados seus primeiros níveis, isso deixa você sem forças por um tempo.',
  'guide.ostravel.classes.lead':
    'Cada classe tem uma arma própria, luta a uma distância própria e aprende habilidades que nenhuma outra tem.',
  'guide.ostravel.classes.title': 'Todas as classes',
  'guide.ostravel.classes.weapon': 'Arma',
  'guide.ostravel.classes.damage': 'Dano',
  'guide.ostravel.classes.range': 'Alcance',
  'guide.ostravel.classes.skills': 'Habilidades',
  'guide.ostravel.classes.skillUnlocks.title': 'Aprender habilidades',
  'guide.ostravel.classes.skillUnlocks.body':
    'Você começa com {startingSkills} habilidades. As outras vêm sozinhas conforme você sobe, a última delas no nível {lastSkillLevel}. Cada uma pode ser estudada com Tomos do Saber, até o nível {skillCap}: ela passa a bater mais forte ou durar mais.\nAlém delas, cada classe tem uma habilidade suprema. Ela existe desde o começo e fica pronta sempre que seus golpes enchem o medidor dela.',
  'guide.ostravel.gear.lead':
    'Você usa {slots} peças, e cada uma pode ser forjada de novo, grau após grau, sem perder o que você fez dela.',
  'guide.ostravel.gear.inventory.title': 'De onde vem o equipamento',
  'guide.ostravel.gear.inventory.body':
    'Um primeiro conjunto está à venda em {firstRegion}. Criaturas deixam peças para sua própria classe, e só as que você ainda não tem. Inimigos fortes as deixam com mais frequência, e os grandes, sempre. Você também pode forjar cada peça, e aí a sorte não tem voz.',
  'guide.ostravel.gear.progression.title': 'Forjar e aprimorar',
  'guide.ostravel.gear.progression.body':
    'Na oficina ([[key:crafting]]) você forja uma peça com metal e Aço Negro. A partir do segundo grau, a mesma peça do grau anterior é fundida nela, e a nova mantém o aprimoramento e tudo o que foi escrito nela.\nUm {scroll} deixa uma peça um passo mais forte, até +{maxEnhancement}. Os primeiros {safeSteps} passos sempre dão certo. Depois disso um pergaminho pode se perder, e a partir do passo para +{breakingStep} uma falha destrói a peça. Leve uma {ward} antes de arriscar: ela quebra no lugar do seu equipamento.\nAs chances dos passos que podem falhar: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'A história dita o ritmo: o minério de cada região tem o metal do melhor grau que você pode usar quando sai dela.',
  'guide.ostravel.gear.progression': 'Quanto custa cada grau',
  'guide.ostravel.gear.rankTitle': 'Grau {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} e {darksteel} de Aço Negro por peça',
  'guide.ostravel.gear.commonRequirement': 'Para usar a partir do nível {level}. Não precisa de peça anterior.',
  'guide.ostravel.gear.previousItemRequirement':
    'Para usar a partir do nível {level}. Consome a mesma peça do grau anterior.',
  'guide.ostravel.gear.metalConversion.title': 'Transformar metal em metal melhor',
  'guide.ostravel.gear.metalConversion.body':
    'O metal que você superou não está perdido. Na oficina, {conversion} peças de um tipo, com um pouco de cobre, viram uma do seguinte. É uma subida lenta; por isso, minere onde está o metal certo, se puder chegar lá.',
  'guide.ostravel.gear.miningSources.title': 'De onde vem o metal',
  'guide.ostravel.gear.miningSources.body':
    'Há minério à beira das estradas de toda região, e qualquer picareta serve. Alguns veios também têm Aço Negro. Os pedidos diários de cada quadro de avisos pagam com o metal da região e com Aço Negro.',
  'guide.ostravel.gear.miningBands': 'Que região tem qual metal',
  'guide.ostravel.gear.miningBandTitle': 'Regiões {first} a {last}',
  'guide.ostravel.gear.miningBandSingle': 'Região {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'O Códice',
  'guide.ostravel.gear.codexBody':
    'A partir do nível {level}, o Códice recompensa quem coleciona. Alguns registros consomem materiais seus, outros só olham o que você tem, e cada um que você completa deixa você mais forte para sempre.',
  'guide.ostravel.companions.lead':
    'Uma montaria carrega você, e um espírito lhe empresta a força dele. Você tem um de cada ao seu lado, e muitos outros para escolher.',
  'guide.ostravel.companions.spirits': 'Espíritos',
  'guide.ostravel.companions.spiritsBody':
    'Há {count} espíritos. Aquele que você chama soma ao seu ataque, à sua defesa e à sua mira, e de vez em quando dá a um dos seus golpes algo próprio.',
  'guide.ostravel.companions.mounts': 'Montarias',
  'guide.ostravel.companions.mountsBody':
    'Há {count} montarias, de pôneis a dragões. As melhores correm mais, aceleram seus golpes e tornam você mais difícil de ferir.',
  'guide.ostravel.companions.gradeCount': 'Vêm em {count} graus, de {lowestGrade} a {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Bilhetes, chances e fusão',
  'guide.ostravel.companions.summon.body':
    'Montarias e espíritos atendem a bilhetes. {mountQuest} abre o caminho para as montarias, {spiritQuest}, o dos espíritos, e ambas dão bilhetes para começar. Depois disso, os pedidos diários de cada quadro de avisos pagam um de cada.\n{ticketOdds}\nO que for do grau {confirmedGrade} ou melhor primeiro se mostra a você, e é seu depois que você aceitar.\nOs de que você não precisa podem virar um de que precisa: funda {copies} do mesmo grau e receba um de volta. A chance de ele ser do grau seguinte é de {fusionChance}; senão, é do mesmo. Cada tipo que você já teve soma um pouco à sua força para sempre, mesmo depois de fundido.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Bilhete da Aurora para montarias',
  'guide.ostravel.companions.mount-ticket-twilight': 'Bilhete do Crepúsculo para montarias',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Bilhete da Aurora para espíritos',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Bilhete do Poente para espíritos',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki de {brand}',
  'guide.tagline': 'Como começar, e tudo o que vale consultar, lido do próprio jogo.',
  'guide.nav.home': 'Guia do jogador',
  'guide.nav.how-to-play': 'Como jogar',
  'guide.nav.classes': 'Classes',
  'guide.nav.gear': 'Equipamento',
  'guide.nav.companions': 'Companheiros',
  'guide.nav.world': 'Regiões',
  'guide.nav.quests': 'Missões',
  'guide.nav.dungeons': 'Masmorras',
  'guide.nav.faq': 'Perguntas',
  'guide.group.begin': 'Começar',
  'guide.group.character': 'Personagem',
  'guide.group.world': 'Mundo',
  'guide.group.help': 'Ajuda',
  'guide.description.home': 'Aprenda a jogar Ostravel e consulte classes, regiões, missões, equipamento e masmorras.',
  'guide.description.how-to-play':
    'Primeiros passos em Ostravel: controles, luta, a primeira missão e o que acontece quando você morre.',
  'guide.description.classes': 'Todas as classes de Ostravel, com arma, alcance e todas as habilidades.',
  'guide.description.gear':
    'Quanto custa forjar cada grau de equipamento, onde se minera o metal e o que o aprimoramento arrisca.',
  'guide.description.companions':
    'Montarias e espíritos em Ostravel: como são chamados, com que chances e o que a fusão faz.',
  'guide.description.world': 'Todas as regiões da campanha, com níveis, pessoas, criaturas, metais e missões.',
  'guide.description.quests':
    'Todas as missões de Ostravel: a história principal, os recados e os pedidos diários dos quadros de avisos.',
  'guide.description.dungeons': 'Onde se entra nas masmorras de Ostravel, o que um bilhete abre e para quem.',
  'guide.description.faq': 'Respostas sobre contas, salvamento, jogar com amigos, velocidade e mais.',
  'guide.play': 'Jogar',
  'guide.skip': 'Ir para a página',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Páginas',
  'guide.search.label': 'Buscar na wiki',
  'guide.search.placeholder': 'Buscar',
  'guide.search.noResults': 'Nenhum resultado na wiki de KAL7. Tente outra palavra.',
  'guide.search.typePage': 'Página',
  'guide.search.typeClass': 'Classe',
  'guide.search.typeAbility': 'Habilidade',
  'guide.search.typeZone': 'Região',
  'guide.language.label': 'Idioma',
  'guide.language.select': 'Escolha um idioma',
  'guide.breadcrumb.label': 'Onde você está',
  'guide.breadcrumb.home': 'Wiki de KAL7',
  'guide.seq.label': 'Continue lendo',
  'guide.seq.prev': 'Antes desta',
  'guide.seq.next': 'Leia a seguir',
  'guide.toc.heading': 'Nesta página',
  'guide.notFound.title': 'Esta página não existe',
  'guide.notFound.body':
    'O endereço pode ser antigo ou ter uma letra a mais. Busque o que você tinha em mente ou comece pela frente.',
  'guide.notFound.search': 'Buscar na wiki',
  'guide.notFound.home': 'Para a página inicial',
  'guide.ostravel.faq.lead': 'Respostas curtas ao que mais se pergunta.',
  'guide.ostravel.faq.q1': 'Clássico ou KAL7: qual devo jogar?',
  'guide.ostravel.faq.a1':
    'Clássico é o mais calmo: você explora terras abertas, luta cada batalha por conta própria e cresce até o nível {classicCap}. KAL7 conta uma longa história por {regions} regiões, até o nível {levelCap}, com equipamento para forjar e companheiros para colecionar, e seu personagem pode lutar e viajar sozinho enquanto você assiste. Você pode experimentar os dois offline sem perder nada.',
  'guide.ostravel.faq.q2': 'Preciso de uma conta?',
  'guide.ostravel.faq.a2':
    'Não para jogar offline: escolha uma classe e entre. Para jogar online, você se cadastra com um nome e uma senha na página inicial.',
  'guide.ostravel.faq.q3': 'Meu personagem fica guardado?',
  'guide.ostravel.faq.a3':
    'Online, sim: o reino guarda seu personagem, e você pode entrar de qualquer máquina. Offline, não. Um mundo offline dura até você fechar ou recarregar a página, e só configurações, teclas, barras de ações e última aparência são lembradas.',
  'guide.ostravel.faq.q4': 'Como jogo com amigos?',
  'guide.ostravel.faq.a4':
    'Escolham o mesmo reino online. Lá, clique com o botão direito num amigo para convidá-lo ao seu grupo, ou abra a janela social ([[key:social]]) para encontrá-lo. Um de vocês também pode hospedar um reino para a noite no próprio computador.',
  'guide.ostravel.faq.q5': 'Por que o jogo está lento?',
  'guide.ostravel.faq.a5':
    'Abra o menu do jogo e escolha primeiro uma predefinição mais baixa em Gráficos. Se não ajudar, acrescente [[switch:diagnostics]] ao endereço do jogo e entre num mundo: uma análise curta diz o que o deixa lento na sua máquina e o que fazer.',
  'guide.ostravel.faq.q6': 'Posso fazer um mapa meu?',
  'guide.ostravel.faq.a6':
    'Sim, no [[editor]]. Você molda e pinta a terra, constrói nela e a povoa, e depois entra nela com um clique. Sem conta, seus mapas ficam no seu navegador.',
  'guide.ostravel.faq.q7': 'Por que não ouço nada?',
  'guide.ostravel.faq.a7':
    'Os navegadores deixam a página muda até você clicar nela ou apertar uma tecla. Se não for isso, abra o menu do jogo: os volumes ficam em Som, e a música tem ali um botão só dela. O navegador também pode ter silenciado a aba.',
  'guide.ostravel.faq.q8': 'Não consigo sair daqui. O que faço?',
  'guide.ostravel.faq.a8':
    'Abra o menu do jogo, escolha “Desprender” e fique parado durante a contagem: você é levado ao cemitério mais próximo. Em combate não funciona e, a partir do nível {weakFrom}, isso deixa você sem forças por um tempo.',
  'guide.ostravel.faq.editor': 'editor de mapas',
  'guide.ostravel.world.lead':
    'A campanha passa por {regions} regiões, uma após a outra. Cada uma termina num portão que se abre quando a história dela foi contada.',
  'guide.ostravel.world.levels': 'Níveis {first} a {last}',
  'guide.ostravel.world.city': 'Cidade',
  'guide.ostravel.world.people': 'Pessoas',
  'guide.ostravel.world.creatures': 'Criaturas',
  'guide.ostravel.world.metals': 'Metais',
  'guide.ostravel.world.quests': 'Missões',
  'guide.ostravel.world.mapAlt': 'Mapa de {region}',
  'guide.ostravel.world.land.vale': 'Vale de rio',
  'guide.ostravel.world.land.marsh': 'Pântano',
  'guide.ostravel.world.land.gale': 'Planalto ventoso',
  'guide.ostravel.world.land.dusk': 'Matas do crepúsculo',
  'guide.ostravel.world.land.cave': 'Baixada rochosa',
  'guide.ostravel.world.land.haunt': 'Terra assombrada',
  'guide.ostravel.world.land.peaks': 'Montanhas',
  'guide.ostravel.world.land.fen': 'Brejo',
  'guide.ostravel.world.land.jungle': 'Selva',
  'guide.ostravel.world.land.desert': 'Deserto',
  'guide.ostravel.world.land.volcano': 'Vulcão',
  'guide.ostravel.world.land.ember': 'Terra queimada',
  'guide.ostravel.world.land.frost': 'Campos de neve',
  'guide.ostravel.world.land.night': 'Terra da noite',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Uma vila junto a um vau que nunca trancou as portas, até os lobos descerem para a água ao meio-dia. Toda jornada começa na praça dela, perto da primeira das centelhas.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Um passadiço entre juncos e água lenta, no qual carroças carregadas somem entre um poste de cheia e o seguinte. Um velho portão o liga ao vau, e além da ponte pênsil começa a floresta.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Uma floresta antiga que se calou quando derrubaram sua primeira árvore por causa de uma estrada reta. Aqui vivem caçadores que não confiam em quem chega por ela, e espíritos sem lar que gostariam de ir com você.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Uma cidade em terraços, com um portão que alguém abriu por dentro. Aquilo em que ela se apoia é mais velho que os muros, e foi serrado.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'O chão se rasgou aqui numa única noite, e os mortos se levantaram para olhar. A maioria só está curiosa, o que não torna mais fácil mandá-los para casa.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Velas ardem ao longo das escadas destas criptas, uma para cada morto. Ultimamente elas vêm se apagando, e quem conhecia a descida foi o primeiro a ir.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'Nestas galerias de osso alguém pesa aquilo com que as pessoas foram enterradas e escreve uma etiqueta. Uma das portas tem neve na soleira.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Uma fortaleza na bruma, sitiada pelos mortos, que nunca se cansam de tocar tambor. Quem a comanda usa luvas dentro de casa, e tem um motivo.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lanternas marcam o único canal seguro deste pântano, e ultimamente há mais delas do que a acendedora acendeu. Siga a errada, e você encontra as barcaças.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Um vale afogado, governado do fundo por um rei que há cem anos não tem companhia. Quem quer passar paga a ele com uma luz.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Água morna e parada entre raízes altas como casas, com barcaças afundadas e algo muito grande deitado em cima delas. A acendedora Ada foi na frente, como sempre.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Uma cidade portuária sem comércio nenhum, desde que um navio que não consta em livro algum tomou todos os cais. Ele parte na próxima maré viva.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Onde um falso meio-dia ardeu pelo tempo de um suspiro, a areia derreteu em vidro que ainda guarda as sombras. A água é escassa aqui, e há quem cobre pela sombra.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Os túmulos de um povo inteiro, cujos reis deram para falar à noite. Um deles recebeu uma oferta.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Um vulcão adormecido sob uma crosta fina, que só se cruza nas pegadas de outra pessoa. Na encosta, o melhor ferreiro do mundo martela o mais devagar que pode.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Uma forja do tamanho de uma cidade, na qual centenas de pessoas estão fazendo um sol. Nenhuma delas está presa, e isso torna tudo mais difícil.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Lobos e renas fogem lado a lado por esta neve, e tudo tem duas sombras. Traga lã e dê passagem a quem tem pressa.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Um passo cujo portão um dia ficou fechado para quem congelava diante dele. O jarl não dorme bem desde então, e uma tempestade tranca o caminho ao norte.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Aqui é sempre a hora antes da manhã, e os relógios não dão o último passo. As pessoas se encontram ao longo de uma linha, e às vezes uma criança ri.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Uma cidadezinha de janelas amarelas, mantida em ordem por doze invernos para gente que ainda não acordou. Acima da torre da lanterna, o sol vem sendo coberto, pedra por pedra.',
  'guide.ostravel.quests.lead':
    'Todas as missões da campanha, na ordem em que você as encontra. Nada aqui conta como a história termina.',
  'guide.ostravel.quests.catalog': 'Quantas são',
  'guide.ostravel.quests.group.main': 'História principal',
  'guide.ostravel.quests.group.side': 'Missões secundárias',
  'guide.ostravel.quests.group.repeatable': 'Missões repetíveis',
  'guide.ostravel.quests.campaign.title': 'Como anda a campanha',
  'guide.ostravel.quests.campaign.body':
    'A história principal é uma corrente: cada missão segue a anterior, e a última de uma região abre a estrada para a próxima. Só ela já dá experiência para acompanhar o terreno. Missões secundárias são recados curtos para as pessoas que você encontra pelo caminho, e podem ser feitas em qualquer ordem.\nMissões repetíveis ficam no quadro de avisos de cada região. Elas voltam todo dia, e a cada vez o quadro escolhe {boardPicks} das suas tarefas para você.',
  'guide.ostravel.quests.objectives.title': 'O que vão lhe pedir',
  'guide.ostravel.quests.objectives.body':
    'Lutas são só uma parte. Você segue rastros, conserta o que está quebrado, leva recados, defende um lugar até a ajuda chegar e anda ao lado de gente que precisa chegar ilesa. As coisas e os inimigos da sua missão são só seus, e ninguém pode tirá-los de você.\nAlguns passos são lições. Eles esperam até que você faça a coisa, como beber uma poção ou forjar uma peça, e trazem consigo o que ela consome.',
  'guide.ostravel.dungeons.lead':
    'Algumas masmorras estão abertas a todos; outras pertencem à campanha e se abrem com um bilhete.',
  'guide.ostravel.dungeons.open': 'Masmorras abertas',
  'guide.ostravel.dungeons.openBody': 'Nas terras do Clássico. Não precisa de bilhete.',
  'guide.ostravel.dungeons.ticketed': 'Masmorras com bilhete',
  'guide.ostravel.dungeons.ticketedBody':
    'Elas não têm porta própria. Onde uma missão da campanha manda você a uma, ela começa assim que você chega ao lugar. Você entra só, e isso gasta {cost} dos seus bilhetes diários. Você tem {cap} deles, reabastecidos todo dia às {hour}:00 UTC. Estas missões da história principal não precisam de bilhete: {freeQuests}. O poder de combate resume em um número sua vida, ataque, defesa e pontaria: compare o seu, na janela do personagem ([[key:char]]), com o recomendado. Você também pode entrar com menos.',
  'guide.ostravel.dungeons.ticketName': 'Provação {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Nível {level}, calculada para {players} jogadores',
  'guide.ostravel.dungeons.recommended': 'Poder de combate recomendado: {power}',
  'guide.words.idle':
    'o a os as um uma uns umas ao à do da dos das de em no na nos nas e ou mas não nem sim que quem qual quais como quando onde aonde por para pra porque com sem sobre até é são ser está estão estar estou sou há tem têm ter tenho posso pode podem devo deve preciso fazer faço faz ir vou vai eu tu você ele ela nós me te se meu minha meus minhas seu sua seus suas este esta isso esse essa mais muito já achar encontrar encontro conseguir consigo pegar quero usar jogo jogar joga algo cada favor',
  'guide.words.verbs':
    'comprar compro vender desbloquear liberar abrir trocar mudar escolher ver olhar começar aprender criar adquirir',
  'guide.words.home.facts': 'quantos quantas número quantidade tamanho máximo',
  'guide.words.home.journey': 'história enredo trama campanha duração dura longo final início zerar terminar',
  'guide.words.home.systems': 'diferença versões dois clássico modo modos',
  'guide.words.home.pages': 'índice conteúdo assuntos',
  'guide.words.how-to-play':
    'tutorial guia iniciante novato novo dicas ajuda básico controles começar aprender jogar joga',
  'guide.words.how-to-play.modes':
    'solo sozinho multijogador multiplayer servidor instalar baixar download sumiu perdido modo modos offline online',
  'guide.words.how-to-play.choosing':
    'começar criar criação personagem escolher iniciante novato fácil recomendada servidor classe classes melhor boa noob kal7 clássico',
  'guide.words.how-to-play.moving':
    'controles mover andar correr câmera zoom olhar virar mouse combate lutar atacar bater mirar atirar lançar magia recarga falar npc coletar saque loot itens',
  'guide.words.how-to-play.keys':
    'tecla teclado atalho atalhos controles botões configurar trocar mudar remapear pular inventário bolsa mochila abrir mapa chat',
  'guide.words.how-to-play.devices':
    'celular telefone smartphone tablet iphone android ipad toque controle joystick gamepad',
  'guide.words.how-to-play.quest':
    'primeira próxima aonde ir começar perdido objetivo marcador npc tutorial missão mapa',
  'guide.words.how-to-play.auto':
    'automático automaticamente afk bot auto autoplay farmar farm upar grindar sozinho caçar monstros',
  'guide.words.how-to-play.dying':
    'morte morto morri morrer morro mata ressuscitar reviver renascer respawn cemitério cadáver corpo perder penalidade fraqueza fraco',
  'guide.words.classes': 'classe trabalho função papel herói personagem',
  'guide.words.classes.all': 'comparação comparar arma armas diferenças escolher classe alcance',
  'guide.words.classes.skillUnlocks':
    'skill skills magia magias poder poderes treinamento treinar treino desbloquear melhorar upar livro livros ultimate ulti habilidade habilidades',
  'guide.words.class.warrior': 'guerreiro tanque cavaleiro lutador espada espadão',
  'guide.words.class.elementalist': 'mago feiticeiro bruxo magia fogo gelo raio área cajado',
  'guide.words.class.taoist': 'curandeiro healer curar cura sacerdote clérigo monge xamã suporte',
  'guide.words.class.arbalist': 'arqueiro atirador caçador arco besta flecha distância ladino invisível veneno',
  'guide.words.class.lancer': 'lança lanceiro pique cavaleiro',
  'guide.words.gear': 'equipamentos itens item armadura arma armas',
  'guide.words.gear.inventory':
    'armadura arma armas elmo botas anel comprar compro loja vendedor comerciante mercador drop drops dropar saque loot melhor novo',
  'guide.words.gear.progression':
    'craftar craft fabricar criar forja forjar ferreiro bigorna oficina armadura arma espada melhorar aprimorar refinar reforçar encantar pergaminho quebrar quebra quebrou destruir destruída perder falhar falha risco proteger proteção sucesso probabilidade forte',
  'guide.words.gear.ranks':
    'cor cores raridade qualidade grau comum raro épico lendário mítico branco verde azul roxo laranja vermelho custo preço materiais requisito melhor',
  'guide.words.gear.metalConversion':
    'converter trocar derreter combinar transformar refinar velho sobrando sobra lingotes barras cobre',
  'guide.words.gear.miningSources':
    'minério minérios mineração minerar mina picareta veio coletar recursos materiais farmar ferro aço negro',
  'guide.words.gear.miningBands': 'minério minérios lugar lugares local locais farmar minerar mapa ferro',
  'guide.words.gear.codex':
    'conquistas conquista coleção colecionar álbum enciclopédia bônus permanente recompensa recompensas',
  'guide.words.companions': 'mascote mascotes pet pets animal animais bicho acompanhante coleção álbum',
  'guide.words.companions.spirits': 'mascote pet pets fantasma fada invocar bônus buff atributos',
  'guide.words.companions.mounts': 'cavalo cavalos pônei montar cavalgar montaria dragão velocidade rápido',
  'guide.words.companions.summon':
    'gacha sorteio rolar girar invocar invocação ticket tickets taxa probabilidade porcentagem sorte fundir fusão combinar duplicados repetidos desbloquear lendário épico raro álbum coleção cavalo cavalos pônei montaria montarias dragão espírito espíritos mascote pet pets comprar compro',
  'guide.words.world': 'mapa mundo zona zonas área áreas lugar lugares cidade cidades vila território npc',
  'guide.words.land.vale': 'rio vale campina vila inicial',
  'guide.words.land.marsh': 'pântano juncos brejo',
  'guide.words.land.gale': 'colinas ruínas vento',
  'guide.words.land.dusk': 'floresta bosque árvores',
  'guide.words.land.cave': 'caverna cavernas gruta cripta subterrâneo',
  'guide.words.land.haunt': 'fantasmas mortos cemitério esqueletos',
  'guide.words.land.peaks': 'montanha castelo fortaleza névoa',
  'guide.words.land.fen': 'pântano charco',
  'guide.words.land.jungle': 'selva floresta tropical mangue',
  'guide.words.land.desert': 'deserto areia dunas pirâmide tumbas',
  'guide.words.land.volcano': 'vulcão lava fogo',
  'guide.words.land.ember': 'lava fogo cinzas forja',
  'guide.words.land.frost': 'neve gelo inverno frio tundra',
  'guide.words.land.night': 'noite escuridão escuro',
  'guide.words.quests': 'quest quests tarefas lista',
  'guide.words.quests.catalog': 'quantas quantos número total',
  'guide.words.quests.campaign':
    'nível níveis upar level subir lvl experiência exp xp rápido rapidamente progredir progresso próxima região zona abrir liberar desbloquear portão bloqueado diária diárias diário secundárias quadro ordem',
  'guide.words.quests.objectives':
    'tipos escolta escoltar proteger defender coletar matar entregar seguir rastros travado completar terminar objetivo objetivos',
  'guide.words.quests.main': 'principal principais história capítulos lista',
  'guide.words.quests.side': 'secundária secundárias opcionais lista',
  'guide.words.quests.repeatable': 'diária diárias diário repetíveis quadro recompensas',
  'guide.words.dungeons': 'dungeon dungeons instância instâncias calabouço provação',
  'guide.words.dungeons.open': 'dungeon instância clássico',
  'guide.words.dungeons.ticketed':
    'dungeon entrada entrar ticket tickets tentativas limite dia reset reinicia hora sozinho grupo poder pontuação fraco difícil dificuldade recomendado requisito nível combate',
  'guide.words.faq': 'ajuda problema problemas respostas faq dúvidas',
  'guide.words.faq.q1': 'diferença comparar melhor clássico máximo modo modos kal7',
  'guide.words.faq.q2': 'cadastro cadastrar registrar entrar login logar conta',
  'guide.words.faq.q3':
    'salvar salvo salva save progresso perdido perder sumiu recarregar continuar aparelho transferir',
  'guide.words.faq.q4':
    'amigo amiga amigos juntos grupo equipe party convidar multijogador multiplayer cooperativo coop servidor',
  'guide.words.faq.q5':
    'lag lagado lagando lento lentidão travando trava engasgando fps desempenho congela gráficos qualidade computador pc fraco velho',
  'guide.words.faq.q6': 'editor criar construir próprio mundo fase',
  'guide.words.faq.q7': 'som sons áudio música volume mudo silêncio silenciado ouço ouvir escuto vozes caixas fones',
  'guide.words.faq.q8': 'preso presa travado entalado desprender buraco caí sair soltar pedra parede mover',
};
