import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Guide du joueur',
  'guide.ostravel.home.title': 'Trouvez vos marques, puis votre route',
  'guide.ostravel.home.lead':
    'Des loups se tiennent dans le gué en plein midi, et quelqu’un emporte la lumière. Vous apprendrez ici à le poursuivre, et pourrez y chercher tout ce que vous croiserez en chemin.',
  'guide.ostravel.home.play': 'Jouer',
  'guide.ostravel.home.learn': 'Apprendre à jouer',
  'guide.ostravel.home.facts': 'Le jeu en quatre chiffres',
  'guide.ostravel.home.factClasses': 'Classes',
  'guide.ostravel.home.factMaps': 'Régions',
  'guide.ostravel.home.factQuests': 'Quêtes',
  'guide.ostravel.home.factCap': 'Niveau maximal',
  'guide.ostravel.home.journey': 'Une seule longue route',
  'guide.ostravel.home.journeyBody':
    'Elle commence ici : {firstRegion}, traverse {regions} régions et finit sous un soleil obscurci : {lastRegion}. Vous pouvez la parcourir vous-même, ou laisser votre personnage faire le pas suivant sous vos yeux.',
  'guide.ostravel.home.systems': 'Quel jeu est-ce donc ?',
  'guide.ostravel.home.systemsBody':
    'Ostravel contient deux jeux dans un même moteur de monde, et ce wiki parle de KAL7 : sa campagne, sa forge et ses compagnons. Classique est l’autre choix à l’écran d’accueil, avec ses propres terres, classes et règles.',
  'guide.ostravel.home.pages': 'Chercher quelque chose',
  'guide.ostravel.how-to-play.lead':
    'Ni téléchargement ni compte : une minute après avoir ouvert la page, vous voilà au gué. Voici tout ce qu’il vous faut pour la première soirée.',
  'guide.ostravel.how-to-play.modes.title': 'Hors ligne ou en ligne',
  'guide.ostravel.how-to-play.modes.body':
    'Hors ligne, le monde entier tourne dans votre navigateur, pour vous seul et tout de suite. Il dure tant que sa page est ouverte : fermez-la, et le personnage disparaît. Seuls vos réglages, vos touches, vos barres d’actions et votre dernière apparence sont retenus.\nEn ligne, vous partagez un royaume avec d’autres. Vous vous inscrivez avec un nom et un mot de passe, et le royaume garde votre personnage avec tout ce qu’il possède : vous pouvez continuer depuis une autre machine.',
  'guide.ostravel.how-to-play.choosing.title': 'Choisir KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Hors ligne, l’écran où vous choisissez votre classe a deux boutons au-dessus des classes : Classique et KAL7. Prenez KAL7, l’une de ses {classes} classes, un nom, et entrez. La page retient le choix pour la fois suivante.\nEn ligne, chaque royaume joue à l’un des deux jeux, et la liste des royaumes dit lequel. La page [[classes]] montre en quoi les classes diffèrent ; si vous préférez ne pas y réfléchir, prenez celle-ci : {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Se déplacer, cibler et combattre',
  'guide.ostravel.how-to-play.moving.body':
    'Marchez avec [[key:forward]], [[key:back]], [[key:strafeLeft]] et [[key:strafeRight]]. Maintenez le bouton droit de la souris et glissez pour regarder autour de vous et vous diriger ; la molette vous rapproche.\nAppuyez sur [[key:target]] pour l’ennemi le plus proche, ou cliquez dessus. Puis [[key:attack]] lance votre attaque, et les touches de chiffres utilisent les compétences de votre barre d’actions. Chaque compétence coûte du mana, puis demande un moment avant de resservir. Vos coups remplissent aussi une jauge, et quand elle est pleine, votre ultime est prêt.\nApprochez d’une personne, ou d’un objet qu’il vous faut pour une quête, et appuyez sur [[key:interact]]. Ce que vos ennemis laissent est à vous aussitôt : inutile de se baisser.',
  'guide.ostravel.how-to-play.keys.title': 'Les touches',
  'guide.ostravel.how-to-play.keys.body':
    'Voici les touches d’origine du jeu. Vous pouvez changer chacune d’elles dans le menu du jeu, sous Raccourcis.',
  'guide.ostravel.how-to-play.keys.action': 'Ce qu’elle fait',
  'guide.ostravel.how-to-play.keys.key': 'Touche',
  'guide.ostravel.how-to-play.devices.title': 'Au doigt ou à la manette',
  'guide.ostravel.how-to-play.devices.body':
    'Sur un téléphone ou une tablette, votre pouce gauche fait marcher et votre pouce droit fait regarder. Un anneau de boutons, dans le coin inférieur droit, contient votre attaque et vos compétences, et tout le reste est derrière le bouton Plus.\nUne manette marche dès que vous appuyez sur l’un de ses boutons. Le stick gauche fait marcher et le droit regarder ; maintenez une gâchette et appuyez sur une direction ou un bouton de façade pour utiliser une compétence. Dans les fenêtres, le stick gauche passe d’une commande à l’autre.',
  'guide.ostravel.how-to-play.quest.title': 'Votre première quête',
  'guide.ostravel.how-to-play.quest.body':
    'Vous commencez sur la place : {firstRegion}. Cherchez {firstGiver} et appuyez sur [[key:interact]] : l’histoire commence par {firstQuest}. Le suivi, à côté de l’image, dit ce qui vient ensuite, et la carte ([[key:map]]) montre où.\nLes premières quêtes vous apprennent aussi le reste, une chose à la fois : boire une potion, porter ce que vous trouvez, et le renforcer. Toutes sont à la page [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Combat auto et voyage auto',
  'guide.ostravel.how-to-play.auto.body':
    'Appuyez sur [[key:toggleAutoBattle]], et votre personnage nettoie le terrain autour de l’endroit où il se tient. Il choisit ses compétences, boit des potions quand il faiblit, et revient à sa place quand il ne reste plus rien. Marchez avec vos propres touches et il obéit aussitôt ; lâchez-les, et il défend l’endroit où vous l’avez mené.\nLe voyage auto va plus loin. Lancez-le dans le suivi de quête, et il suit la route, parle aux gens, récolte et se bat tout au long de l’histoire. Il vous attend là où vous seul pouvez décider : aux leçons, à l’atelier, et quand il faut remettre des biens.',
  'guide.ostravel.how-to-play.dying.title': 'Mourir, et revenir',
  'guide.ostravel.how-to-play.dying.body':
    'Tout le monde meurt de temps en temps, et cela ne vous coûte ni équipement ni expérience. Libérez votre esprit et vous vous réveillez au cimetière de la région. Courez jusqu’à votre corps, et vous vous relevez à côté avec une partie de votre vie.\nS’il gît parmi trop d’ennemis, parlez plutôt au Gardien pâle du cimetière. Vous revenez sur-le-champ, mais passé vos premiers niveaux, cela vous laisse faible un moment.',
  'guide.ostravel.classes.lead':
    'Chaque classe a son arme, combat à sa propre portée, et apprend des compétences qu’aucune autre ne possède.',
  'guide.ostravel.classes.title': 'Toutes les classes',
  'guide.ostravel.classes.weapon': 'Arme',
  'guide.ostravel.classes.damage': 'Dégâts',
  'guide.ostravel.classes.range': 'Portée',
  'guide.ostravel.classes.skills': 'Compétences',
  'guide.ostravel.classes.skillUnlocks.title': 'Apprendre des compétences',
  'guide.ostravel.classes.skillUnlocks.body':
    'Vous commencez avec {startingSkills} compétences. Les autres viennent d’elles-mêmes à mesure que vous montez, la dernière au niveau {lastSkillLevel}. Chacune peut être approfondie avec des Tomes de savoir, jusqu’au niveau {skillCap} : elle frappe alors plus fort ou dure plus longtemps.\nEn plus de celles-ci, chaque classe a un ultime. Il est là dès le départ, et prêt chaque fois que vos coups ont rempli sa jauge.',
  'guide.ostravel.gear.lead':
    'Vous portez {slots} pièces, et chacune peut être reforgée, rang après rang, sans perdre ce que vous en avez fait.',
  'guide.ostravel.gear.inventory.title': 'D’où vient l’équipement',
  'guide.ostravel.gear.inventory.body':
    'Un premier ensemble est en vente ici : {firstRegion}. Les créatures laissent des pièces pour votre classe, et seulement celles que vous n’avez pas encore. Les ennemis forts en laissent plus souvent, et les plus grands toujours. Vous pouvez aussi forger chaque pièce vous-même, et la chance n’a alors rien à dire.',
  'guide.ostravel.gear.progression.title': 'Forger et améliorer',
  'guide.ostravel.gear.progression.body':
    'À l’atelier ([[key:crafting]]), vous forgez une pièce avec du métal et de l’Acier noir. À partir du deuxième rang, la même pièce du rang précédent y est fondue, et la nouvelle garde son amélioration et tout ce qui y était inscrit.\nUn {scroll} renforce une pièce d’un cran, jusqu’à +{maxEnhancement}. Les {safeSteps} premiers crans réussissent toujours. Ensuite, un parchemin peut être gaspillé, et à partir du cran +{breakingStep}, un échec détruit la pièce. Ayez une {ward} sur vous avant d’oser cela : elle se brise à la place de votre équipement.\nLes chances des crans qui peuvent échouer : {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'L’histoire donne le rythme : le minerai de chaque région contient le métal du meilleur rang que vous pourrez porter en la quittant.',
  'guide.ostravel.gear.progression': 'Ce que coûte chaque rang',
  'guide.ostravel.gear.rankTitle': 'Rang {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} et {darksteel} Acier noir par pièce',
  'guide.ostravel.gear.commonRequirement': 'Se porte dès le niveau {level}. Ne demande aucune pièce antérieure.',
  'guide.ostravel.gear.previousItemRequirement':
    'Se porte dès le niveau {level}. Consomme la même pièce du rang précédent.',
  'guide.ostravel.gear.metalConversion.title': 'Changer le métal en meilleur métal',
  'guide.ostravel.gear.metalConversion.body':
    'Le métal que vous avez dépassé n’est pas perdu. À l’atelier, {conversion} morceaux d’une sorte, avec un peu de cuivre, en deviennent un de la suivante. C’est une lente montée : minez donc là où se trouve le bon métal, si vous pouvez y aller.',
  'guide.ostravel.gear.miningSources.title': 'D’où vient le métal',
  'guide.ostravel.gear.miningSources.body':
    'Le minerai se trouve au bord des routes de chaque région, et n’importe quelle pioche convient. Certains filons contiennent aussi de l’Acier noir. Les commandes du jour de chaque panneau d’affichage paient en métal de leur région, et en Acier noir.',
  'guide.ostravel.gear.miningBands': 'Quelle région contient quel métal',
  'guide.ostravel.gear.miningBandTitle': 'Régions {first} à {last}',
  'guide.ostravel.gear.miningBandSingle': 'Région {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Le Codex',
  'guide.ostravel.gear.codexBody':
    'Dès le niveau {level}, le Codex récompense les collectionneurs. Certaines de ses entrées vous prennent des matériaux, d’autres regardent seulement ce que vous possédez, et chacune que vous complétez vous renforce pour de bon.',
  'guide.ostravel.companions.lead':
    'Une monture vous porte, et un esprit vous prête sa force. Vous avez l’une et l’autre à vos côtés, et bien d’autres à choisir.',
  'guide.ostravel.companions.spirits': 'Esprits',
  'guide.ostravel.companions.spiritsBody':
    'Il y a {count} esprits. Celui que vous appelez renforce votre attaque, votre défense et votre précision, et donne de temps en temps à l’un de vos coups quelque chose à lui.',
  'guide.ostravel.companions.mounts': 'Montures',
  'guide.ostravel.companions.mountsBody':
    'Il y a {count} montures, du poney au dragon. Les meilleures courent plus vite, accélèrent vos coups et vous rendent plus difficile à blesser.',
  'guide.ostravel.companions.gradeCount': 'Il en existe {count} grades, de {lowestGrade} à {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Tickets, chances et fusion',
  'guide.ostravel.companions.summon.body':
    'Les montures et les esprits répondent à des tickets. {mountQuest} ouvre la voie des montures, {spiritQuest} celle des esprits, et les deux quêtes vous donnent des tickets pour commencer. Ensuite, les commandes du jour de chaque panneau d’affichage en rapportent un de chaque.\n{ticketOdds}\nTout ce qui est de grade {confirmedGrade} ou mieux se montre d’abord à vous, et n’est à vous qu’une fois accepté.\nCeux dont vous n’avez pas besoin peuvent devenir celui qu’il vous faut : fusionnez-en {copies} du même grade, et vous en recevez un. Ses chances d’être du grade suivant sont de {fusionChance} ; sinon, il est du même. Chaque sorte que vous avez un jour possédée ajoute un peu à votre force pour de bon, même après une fusion.',
  'guide.ostravel.companions.ticket': '- {ticket} : {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Ticket de monture de l’aube',
  'guide.ostravel.companions.mount-ticket-twilight': 'Ticket de monture du crépuscule',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Ticket d’esprit de l’aube',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Ticket d’esprit du couchant',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki {brand}',
  'guide.tagline': 'Comment commencer, et tout ce qui mérite d’être cherché, lu dans le jeu lui-même.',
  'guide.nav.home': 'Guide du joueur',
  'guide.nav.how-to-play': 'Comment jouer',
  'guide.nav.classes': 'Classes',
  'guide.nav.gear': 'Équipement',
  'guide.nav.companions': 'Compagnons',
  'guide.nav.world': 'Régions',
  'guide.nav.quests': 'Quêtes',
  'guide.nav.dungeons': 'Donjons',
  'guide.nav.faq': 'Questions',
  'guide.group.begin': 'Débuter',
  'guide.group.character': 'Personnage',
  'guide.group.world': 'Monde',
  'guide.group.help': 'Aide',
  'guide.description.home':
    'Apprenez à jouer à Ostravel, et cherchez ses classes, régions, quêtes, équipements et donjons.',
  'guide.description.how-to-play':
    'Premiers pas dans Ostravel : commandes, combat, première quête, et ce qui arrive quand on meurt.',
  'guide.description.classes':
    'Toutes les classes d’Ostravel, avec leur arme, leur portée et toutes leurs compétences.',
  'guide.description.gear':
    'Ce que coûte la forge de chaque rang d’équipement, où se mine son métal, et ce que risque une amélioration.',
  'guide.description.companions':
    'Montures et esprits d’Ostravel : comment on les appelle, avec quelles chances, et ce que donne leur fusion.',
  'guide.description.world':
    'Toutes les régions de la campagne, avec leurs niveaux, gens, créatures, métaux et quêtes.',
  'guide.description.quests':
    'Toutes les quêtes d’Ostravel : l’histoire principale, les menus services et les commandes du jour des panneaux.',
  'guide.description.dungeons': 'Où l’on entre dans les donjons d’Ostravel, ce qu’ouvre un ticket, et pour qui.',
  'guide.description.faq': 'Des réponses sur les comptes, la sauvegarde, le jeu entre amis, la vitesse et plus encore.',
  'guide.play': 'Jouer',
  'guide.skip': 'Aller à la page',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Pages',
  'guide.search.label': 'Chercher dans le wiki',
  'guide.search.placeholder': 'Chercher',
  'guide.search.noResults': 'Aucun résultat dans le wiki KAL7. Essayez un autre mot.',
  'guide.search.typePage': 'Page',
  'guide.search.typeClass': 'Classe',
  'guide.search.typeAbility': 'Compétence',
  'guide.search.typeZone': 'Région',
  'guide.language.label': 'Langue',
  'guide.language.select': 'Choisir une langue',
  'guide.breadcrumb.label': 'Où vous êtes',
  'guide.breadcrumb.home': 'Wiki KAL7',
  'guide.seq.label': 'À lire aussi',
  'guide.seq.prev': 'Précédent',
  'guide.seq.next': 'À suivre',
  'guide.toc.heading': 'Sur cette page',
  'guide.notFound.title': 'Cette page n’existe pas',
  'guide.notFound.body':
    'L’adresse est peut-être ancienne, ou a une lettre de trop. Cherchez ce que vous aviez en tête, ou repartez du début.',
  'guide.notFound.search': 'Chercher dans le wiki',
  'guide.notFound.home': 'Vers la page d’accueil',
  'guide.ostravel.faq.lead': 'De courtes réponses à ce qu’on demande le plus.',
  'guide.ostravel.faq.q1': 'Classique ou KAL7 : à quoi jouer ?',
  'guide.ostravel.faq.a1':
    'Classique est le plus lent : vous explorez des terres ouvertes, livrez chaque combat vous-même et montez jusqu’au niveau {classicCap}. KAL7 raconte une longue histoire à travers {regions} régions, jusqu’au niveau {levelCap}, avec de l’équipement à forger et des compagnons à réunir, et votre personnage peut combattre et voyager tout seul sous vos yeux. Vous pouvez essayer les deux hors ligne sans rien perdre.',
  'guide.ostravel.faq.q2': 'Me faut-il un compte ?',
  'guide.ostravel.faq.a2':
    'Pas pour jouer hors ligne : choisissez une classe et entrez. Pour jouer en ligne, inscrivez-vous avec un nom et un mot de passe sur la page d’accueil.',
  'guide.ostravel.faq.q3': 'Mon personnage est-il conservé ?',
  'guide.ostravel.faq.a3':
    'En ligne, oui : le royaume garde votre personnage, et vous pouvez vous connecter de n’importe quelle machine. Hors ligne, non. Un monde hors ligne dure jusqu’à ce que vous fermiez ou rechargiez sa page ; seuls vos réglages, vos touches, vos barres d’actions et votre dernière apparence sont retenus.',
  'guide.ostravel.faq.q4': 'Comment jouer avec des amis ?',
  'guide.ostravel.faq.a4':
    'Choisissez le même royaume en ligne. Là, faites un clic droit sur un ami pour l’inviter dans votre groupe, ou ouvrez la fenêtre Social ([[key:social]]) pour le trouver. L’un d’entre vous peut aussi héberger un royaume pour la soirée, sur son propre ordinateur.',
  'guide.ostravel.faq.q5': 'Pourquoi le jeu est-il lent ?',
  'guide.ostravel.faq.a5':
    'Ouvrez d’abord le menu du jeu et choisissez un préréglage plus bas dans Graphismes. Si cela n’aide pas, ajoutez [[switch:diagnostics]] à l’adresse du jeu et entrez dans un monde : une courte analyse nomme alors ce qui le ralentit sur votre machine, et ce qu’on peut y faire.',
  'guide.ostravel.faq.q6': 'Puis-je faire ma propre carte ?',
  'guide.ostravel.faq.a6':
    'Oui, dans l’[[editor]]. Vous modelez la terre et la peignez, vous y bâtissez et la peuplez, puis vous y entrez vous-même d’un clic. Sans compte, vos cartes restent dans votre navigateur.',
  'guide.ostravel.faq.q7': 'Pourquoi n’y a-t-il aucun son ?',
  'guide.ostravel.faq.a7':
    'Les navigateurs gardent une page muette jusqu’à ce que vous y cliquiez ou appuyiez sur une touche. Si ce n’est pas cela, ouvrez le menu du jeu : les volumes sont sous Son, et la musique y a son propre interrupteur. Le navigateur a peut-être aussi coupé le son de l’onglet.',
  'guide.ostravel.faq.q8': 'Je ne peux plus avancer. Comment en sortir ?',
  'guide.ostravel.faq.a8':
    'Ouvrez le menu du jeu, choisissez « Se débloquer » et ne bougez plus pendant le compte à rebours : on vous conduit au cimetière le plus proche. En plein combat, cela ne marche pas, et à partir du niveau {weakFrom}, cela vous laisse faible un moment.',
  'guide.ostravel.faq.editor': 'éditeur de cartes',
  'guide.ostravel.world.lead':
    'La campagne traverse {regions} régions, l’une après l’autre. Chacune finit à une porte qui s’ouvre une fois son histoire racontée.',
  'guide.ostravel.world.levels': 'Niveaux {first} à {last}',
  'guide.ostravel.world.city': 'Ville',
  'guide.ostravel.world.people': 'Gens',
  'guide.ostravel.world.creatures': 'Créatures',
  'guide.ostravel.world.metals': 'Métaux',
  'guide.ostravel.world.quests': 'Quêtes',
  'guide.ostravel.world.mapAlt': 'Carte : {region}',
  'guide.ostravel.world.land.vale': 'Vallée fluviale',
  'guide.ostravel.world.land.marsh': 'Marais',
  'guide.ostravel.world.land.gale': 'Hautes terres venteuses',
  'guide.ostravel.world.land.dusk': 'Bois crépusculaires',
  'guide.ostravel.world.land.cave': 'Creux rocheux',
  'guide.ostravel.world.land.haunt': 'Terre hantée',
  'guide.ostravel.world.land.peaks': 'Montagnes',
  'guide.ostravel.world.land.fen': 'Fagne',
  'guide.ostravel.world.land.jungle': 'Jungle',
  'guide.ostravel.world.land.desert': 'Désert',
  'guide.ostravel.world.land.volcano': 'Volcan',
  'guide.ostravel.world.land.ember': 'Terre brûlée',
  'guide.ostravel.world.land.frost': 'Champs de neige',
  'guide.ostravel.world.land.night': 'Terre de nuit',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Un village au bord d’un gué, qui n’avait jamais fermé ses portes à clé, jusqu’à ce que les loups descendent à l’eau en plein midi. Tout voyage commence sur sa place, tout près de la première des étincelles.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Une chaussée entre les roseaux et les eaux lentes, où des chariots chargés disparaissent d’une borne de crue à la suivante. Une vieille porte la relie au gué, et au-delà du pont suspendu commence la forêt.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Une vieille forêt qui s’est tue quand on a abattu son premier arbre pour l’amour d’une route droite. Y vivent des chasseurs qui ne se fient à personne qui arrive par là, et des esprits sans foyer qui aimeraient partir avec vous.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Une ville en terrasses, avec une porte que quelqu’un a ouverte de l’intérieur. Ce sur quoi elle repose est plus vieux que ses murs, et on l’a scié.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Ici, le sol s’est déchiré en une seule nuit, et les morts se sont levés pour regarder. La plupart sont seulement curieux, ce qui ne les rend pas plus faciles à renvoyer chez eux.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Des cierges brûlent le long des escaliers de ces cryptes, un pour chaque mort. Depuis peu, ils s’éteignent, et ceux qui savaient le chemin sont partis les premiers.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'Dans ces galeries d’os, quelqu’un pèse ce avec quoi les gens furent enterrés, et lui écrit une étiquette. L’une des portes a de la neige sur le seuil.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Une forteresse dans le brouillard, assiégée par les morts, qui ne se lassent jamais de tambouriner. Son commandant garde ses gants à l’intérieur, et il a ses raisons.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Des lanternes marquent l’unique chenal sûr de cette fagne, et depuis peu il y en a plus que la lanternière n’en a allumé. Suivez la mauvaise, et vous rencontrez les péniches.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Une vallée noyée, gouvernée depuis le fond par un roi qui n’a pas eu de compagnie depuis cent ans. Qui veut passer le paie d’une lumière.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Une eau chaude et dormante entre des racines hautes comme des maisons, avec des péniches coulées dedans et quelque chose de très grand couché dessus. La lanternière Ada est partie devant, comme toujours.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Une ville portuaire sans commerce, depuis qu’un navire qui ne figure sur aucun registre a pris tous ses quais. Il appareille à la prochaine grande marée.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Là où un faux midi a brûlé le temps d’un souffle, le sable a fondu en un verre qui garde encore les ombres. L’eau est rare ici, et certains font payer l’ombre.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Les tombeaux de tout un peuple, dont les rois se sont mis à parler la nuit. À l’un d’eux, on a fait une offre.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Un volcan endormi sous une mince croûte, que l’on ne traverse que dans les pas d’un autre. Sur sa pente, le meilleur forgeron du monde martèle aussi lentement qu’il peut.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Une forge grande comme une ville, où des centaines de gens fabriquent un soleil. Aucun n’est prisonnier, et cela complique les choses.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Loups et rennes fuient côte à côte dans cette neige, et tout a deux ombres. Apportez de la laine, et écartez-vous devant les gens pressés.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Un col dont la porte est un jour restée close devant ceux qui gelaient au-dehors. Son jarl dort mal depuis, et une tempête verrouille la route du nord.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'C’est toujours ici l’heure d’avant le matin, et les horloges ne font pas le dernier pas. Les gens se retrouvent le long d’un fil, et parfois un enfant rit.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Une petite ville aux fenêtres jaunes, tenue propre douze hivers durant pour des gens qui ne sont pas encore réveillés. Au-dessus de sa tour à lanterne, on couvre le soleil, pierre après pierre.',
  'guide.ostravel.quests.lead':
    'Toutes les quêtes de la campagne, dans l’ordre où vous les rencontrez. Rien ici ne vous dit comment finit l’histoire.',
  'guide.ostravel.quests.catalog': 'Combien il y en a',
  'guide.ostravel.quests.group.main': 'Histoire principale',
  'guide.ostravel.quests.group.side': 'Quêtes annexes',
  'guide.ostravel.quests.group.repeatable': 'Quêtes répétables',
  'guide.ostravel.quests.campaign.title': 'Comment va la campagne',
  'guide.ostravel.quests.campaign.body':
    'L’histoire principale est une seule chaîne : chacune de ses quêtes suit la précédente, et la dernière d’une région ouvre la route de la suivante. À elle seule, elle vous donne assez d’expérience pour suivre le pays. Les quêtes annexes sont de menus services pour les gens que vous croisez en chemin, et se font dans n’importe quel ordre.\nLes quêtes répétables sont accrochées au panneau d’affichage de chaque région. Elles reviennent tous les jours, et chaque fois le panneau choisit pour vous {boardPicks} de ses tâches.',
  'guide.ostravel.quests.objectives.title': 'Ce qu’on vous demandera',
  'guide.ostravel.quests.objectives.body':
    'Les combats n’en sont qu’une partie. Vous suivez des traces, réparez ce qui est cassé, portez des messages, tenez une place jusqu’à l’arrivée des secours, et marchez à côté de gens qui doivent arriver sains et saufs. Les objets et les ennemis de votre quête ne sont qu’à vous, et personne ne peut vous les prendre.\nCertaines étapes sont des leçons. Elles attendent que vous ayez fait la chose vous-même, comme boire une potion ou forger une pièce, et elles apportent tout ce que cela consomme.',
  'guide.ostravel.dungeons.lead':
    'Certains donjons sont ouverts à tous ; d’autres appartiennent à la campagne et s’ouvrent avec un ticket.',
  'guide.ostravel.dungeons.open': 'Donjons ouverts',
  'guide.ostravel.dungeons.openBody': 'Dans les terres de Classique. Aucun ticket requis.',
  'guide.ostravel.dungeons.ticketed': 'Donjons à ticket',
  'guide.ostravel.dungeons.ticketedBody':
    'Ils n’ont pas de porte à eux. Là où une quête de la campagne vous y envoie, le donjon commence dès que vous atteignez l’endroit. Vous y allez sans compagnie, et il prend {cost} de vos tickets du jour. Vous en avez {cap}, et ils sont renouvelés chaque jour à {hour}:00 UTC. Ces quêtes de l’histoire principale ne demandent pas de ticket : {freeQuests}. La puissance de combat résume en un nombre votre santé, votre attaque, votre défense et votre précision : comparez la vôtre, dans la fenêtre du personnage ([[key:char]]), à celle qui est conseillée. Vous pouvez aussi entrer avec moins.',
  'guide.ostravel.dungeons.ticketName': 'Épreuve {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Niveau {level}, prévu pour {players} joueurs',
  'guide.ostravel.dungeons.recommended': 'Puissance de combat conseillée : {power}',
  'guide.words.idle':
    'le la les un une des du de au aux ce cet cette ces je tu il elle on nous vous ils elles me te se moi toi mon ma mes ton ta tes son sa ses votre vos est suis es sont être était sera ai as avons avez ont avoir peut peux puis pouvez pouvoir dois doit faut faire fait fais faites et ou mais donc ne pas plus non que qui quoi quel quelle quels quelles comment où quand pourquoi combien est-ce qu en dans sur sous par pour avec sans chez si là ici ça cela aller va vais trouver trouve obtenir veux veut voudrais besoin utiliser jeu jouer svp merci quelque chose très',
  'guide.words.verbs':
    'acheter achat vendre débloquer ouvrir changer choisir prendre voir regarder commencer débuter apprendre créer acquérir',
  'guide.words.home.facts': 'nombre combien taille maximum max',
  'guide.words.home.journey': 'histoire scénario intrigue campagne durée longue début fin finir terminer',
  'guide.words.home.systems': 'différence versions deux classique mode modes',
  'guide.words.home.pages': 'sommaire index sujets',
  'guide.words.how-to-play':
    'tutoriel tuto débutant débuter débuts nouveau conseils astuces aide bases commandes commencer apprendre jouer joue',
  'guide.words.how-to-play.modes':
    'solo seul multijoueur multi serveur installer télécharger disparu perdu mode modes hors ligne offline online',
  'guide.words.how-to-play.choosing':
    'commencer débuter débutant créer création personnage choisir facile simple recommandé conseillé serveur classe classes meilleure meilleur bonne nouveau noob kal7 classique',
  'guide.words.how-to-play.moving':
    'commandes bouger marcher courir déplacer caméra zoom regarder tourner souris combat combattre attaquer frapper viser cibler tirer lancer sort sorts recharge parler pnj ramasser butin objets',
  'guide.words.how-to-play.keys':
    'touche clavier raccourci raccourcis commandes contrôles boutons configurer modifier changer remapper sauter inventaire sac ouvrir carte chat',
  'guide.words.how-to-play.devices':
    'téléphone portable mobile smartphone tablette iphone android ipad tactile manette joystick gamepad',
  'guide.words.how-to-play.quest':
    'première suivante prochaine où aller commencer perdu objectif marqueur pnj tuto quête carte',
  'guide.words.how-to-play.auto':
    'automatique automatiquement afk bot auto autoplay farm farmer farming grinder tout seul chasser monstres',
  'guide.words.how-to-play.dying':
    'mort morte mourir meurs meurt décès tué ressusciter résurrection revivre réapparaître respawn cimetière cadavre corps perdre pénalité malus faiblesse faible',
  'guide.words.classes': 'classe rôle rôles héros personnage',
  'guide.words.classes.all': 'comparaison comparer arme armes différences choisir classe portée',
  'guide.words.classes.skillUnlocks':
    'sort sorts capacité capacités aptitude entraînement entraîner débloquer améliorer livre livres tome ultime ulti compétence compétences',
  'guide.words.class.warrior': 'guerrier tank chevalier combattant épée corps-à-corps mêlée',
  'guide.words.class.elementalist': 'mage magicien sorcier sorcière magie feu glace givre foudre éclair zone bâton',
  'guide.words.class.taoist':
    'soigneur soigneuse guérisseur healer soigner soin soins prêtre clerc moine chaman soutien',
  'guide.words.class.arbalist': 'archer tireur chasseur rôdeur arc arbalète flèche distance voleur invisible poison',
  'guide.words.class.lancer': 'lance lancier pique hallebarde chevalier mêlée',
  'guide.words.gear': 'équipement stuff objets objet armure arme armes',
  'guide.words.gear.inventory':
    'armure arme armes casque bottes anneau acheter achat boutique magasin marchand vendeur drop drops butin loot meilleur nouveau',
  'guide.words.gear.progression':
    'craft crafter fabriquer fabrication artisanat forge forgeron enclume atelier armure arme épée améliorer amélioration renforcer enchanter parchemin casser cassé cassée détruit détruite perdre échec échouer risque protéger protection réussite probabilité taux',
  'guide.words.gear.ranks':
    'couleur couleurs rareté qualité grade commun rare épique légendaire mythique blanc vert bleu violet orange rouge coût prix matériaux requis meilleur',
  'guide.words.gear.metalConversion':
    'convertir échanger fondre combiner transformer raffiner ancien vieux trop reste lingots cuivre',
  'guide.words.gear.miningSources':
    'minerai minerais miner mine minage pioche filon gisement récolter ramasser ressources matériaux farmer fer acier noir',
  'guide.words.gear.miningBands': 'minerai minerais emplacement endroit lieu où farmer miner carte fer',
  'guide.words.gear.codex':
    'succès hauts-faits exploits collection collectionner album encyclopédie bonus permanent récompense récompenses',
  'guide.words.companions': 'familier familiers animal animaux pet partenaire collection album',
  'guide.words.companions.spirits': 'familier familiers pet fantôme fée invoquer bonus buff stats',
  'guide.words.companions.mounts': 'cheval chevaux poney monter monture dragon vitesse vite rapide',
  'guide.words.companions.summon':
    'gacha tirage tirer loterie invoquer invocation ticket tickets taux probabilité probabilités pourcentage chance fusion fusionner combiner doublon doublons débloquer légendaire épique rare album collection cheval chevaux poney monture montures dragon esprit esprits familier familiers pet acheter',
  'guide.words.world': 'carte monde zone zones région lieu lieux endroit ville villes village territoire pnj',
  'guide.words.land.vale': 'rivière vallée prairie village départ',
  'guide.words.land.marsh': 'marais marécage roseaux',
  'guide.words.land.gale': 'colline collines ruines vent',
  'guide.words.land.dusk': 'forêt bois arbres',
  'guide.words.land.cave': 'grotte grottes caverne crypte souterrain',
  'guide.words.land.haunt': 'hanté fantômes morts-vivants cimetière squelettes',
  'guide.words.land.peaks': 'montagne château forteresse brume',
  'guide.words.land.fen': 'marais marécage tourbière',
  'guide.words.land.jungle': 'jungle forêt tropicale mangrove',
  'guide.words.land.desert': 'désert sable dunes pyramide tombeaux',
  'guide.words.land.volcano': 'volcan lave feu',
  'guide.words.land.ember': 'lave feu cendres forge',
  'guide.words.land.frost': 'neige glace hiver froid toundra',
  'guide.words.land.night': 'nuit obscurité noir',
  'guide.words.quests': 'mission missions tâches liste',
  'guide.words.quests.catalog': 'nombre combien total',
  'guide.words.quests.campaign':
    'niveau niveaux monter pex pexer level leveling lvl expérience xp vite rapidement rapide progresser progression prochaine région zone ouvrir débloquer porte bloqué quotidienne quotidiennes journalières dailies secondaires panneau ordre',
  'guide.words.quests.objectives':
    'types escorte escorter protéger défendre récolter tuer livrer livraison suivre traces bloqué finir terminer objectif objectifs',
  'guide.words.quests.main': 'principale principales histoire chapitres liste',
  'guide.words.quests.side': 'secondaire secondaires annexes optionnelles liste',
  'guide.words.quests.repeatable': 'quotidienne quotidiennes journalières dailies répétables panneau primes',
  'guide.words.dungeons': 'instance instances épreuve',
  'guide.words.dungeons.open': 'instance classique',
  'guide.words.dungeons.ticketed':
    'entrée entrer ticket tickets essais tentatives limite jour réinitialisation reset heure solo seul groupe puissance score faible difficile difficulté recommandé requis niveau combat',
  'guide.words.faq': 'aide problème problèmes réponses faq',
  'guide.words.faq.q1': 'différence comparer mieux classique maximum max mode modes kal7',
  'guide.words.faq.q2': 'inscription inscrire connexion connecter login identifiant compte',
  'guide.words.faq.q3':
    'sauvegarde sauvegarder sauvegardé enregistrer enregistré progression perdu perdre disparu recharger continuer reprendre appareil transférer',
  'guide.words.faq.q4':
    'ami amie amis pote potes copains ensemble groupe équipe inviter multijoueur coop serveur héberger',
  'guide.words.faq.q5':
    'lag lags lague rame ramer saccade saccades lent lenteur fps performances freeze fige graphismes graphiques qualité vieux ordinateur pc',
  'guide.words.faq.q6': 'éditeur créer création construire propre monde niveau',
  'guide.words.faq.q7': 'son sons audio musique volume muet silence entends entendre bruit voix haut-parleurs casque',
  'guide.words.faq.q8': 'coincé bloqué débloquer piégé trou tombé sortir libérer rocher mur bouger',
};

export const dialects = {
  fr_CA: {
    'guide.ostravel.companions.summon.title': 'Billets, chances et fusion',
    'guide.ostravel.companions.summon.body':
      'Les montures et les esprits répondent à des billets. {mountQuest} ouvre la voie des montures, {spiritQuest} celle des esprits, et les deux quêtes vous donnent des billets pour commencer. Ensuite, les commandes du jour de chaque panneau d’affichage en rapportent un de chaque.\n{ticketOdds}\nTout ce qui est de grade {confirmedGrade} ou mieux se montre d’abord à vous, et n’est à vous qu’une fois accepté.\nCeux dont vous n’avez pas besoin peuvent devenir celui qu’il vous faut : fusionnez-en {copies} du même grade, et vous en recevez un. Ses chances d’être du grade suivant sont de {fusionChance}; sinon, il est du même. Chaque sorte que vous avez un jour possédée ajoute un peu à votre force pour de bon, même après une fusion.',
    'guide.ostravel.companions.mount-ticket-dawn': 'Billet de monture de l’aube',
    'guide.ostravel.companions.mount-ticket-twilight': 'Billet de monture du crépuscule',
    'guide.ostravel.companions.spirit-ticket-dawn': 'Billet d’esprit de l’aube',
    'guide.ostravel.companions.spirit-ticket-sunset': 'Billet d’esprit du couchant',
    'guide.description.dungeons': 'Où l’on entre dans les donjons d’Ostravel, ce qu’ouvre un billet, et pour qui.',
    'guide.ostravel.dungeons.lead':
      'Certains donjons sont ouverts à tous; d’autres appartiennent à la campagne et s’ouvrent avec un billet.',
    'guide.ostravel.dungeons.openBody': 'Dans les terres de Classique. Aucun billet requis.',
    'guide.ostravel.dungeons.ticketed': 'Donjons à billet',
    'guide.ostravel.dungeons.ticketedBody':
      'Ils n’ont pas de porte à eux. Là où une quête de la campagne vous y envoie, le donjon commence dès que vous atteignez l’endroit. Vous y allez sans compagnie, et il prend {cost} de vos billets du jour. Vous en avez {cap}, et ils sont renouvelés chaque jour à {hour}:00 UTC. Ces quêtes de l’histoire principale ne demandent pas de billet : {freeQuests}. La puissance de combat résume en un nombre votre santé, votre attaque, votre défense et votre précision : comparez la vôtre, dans la fenêtre du personnage ([[key:char]]), à celle qui est conseillée. Vous pouvez aussi entrer avec moins.',
  },
};
