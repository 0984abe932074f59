import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': '玩家指南',
  'guide.ostravel.home.title': '先站稳脚跟，再找到你的路',
  'guide.ostravel.home.lead':
    '正午时分，狼群站在浅滩里，而有人正在搬走光明。在这里，你会学到怎样去追他，也能查到一路上遇见的一切。',
  'guide.ostravel.home.play': '开始游戏',
  'guide.ostravel.home.learn': '学习玩法',
  'guide.ostravel.home.facts': '四个数字看游戏',
  'guide.ostravel.home.factClasses': '职业',
  'guide.ostravel.home.factMaps': '地区',
  'guide.ostravel.home.factQuests': '任务',
  'guide.ostravel.home.factCap': '最高等级',
  'guide.ostravel.home.journey': '一条长路',
  'guide.ostravel.home.journeyBody':
    '它从{firstRegion}开始，穿过{regions}个地区，在{lastRegion}的黯淡太阳下结束。你可以自己走，也可以让角色迈出下一步，你在一旁看着。',
  'guide.ostravel.home.systems': '这是哪个游戏？',
  'guide.ostravel.home.systemsBody':
    'Ostravel 在同一个世界引擎里装着两个游戏，本百科讲的是 KAL7：它的战役、锻造和伙伴。经典是开始画面上的另一个选择，有自己的地区、职业和规则。',
  'guide.ostravel.home.pages': '查阅资料',
  'guide.ostravel.how-to-play.lead':
    '无需下载，无需账号：打开页面一分钟后，你就站在浅滩边了。第一个晚上需要知道的都在这里。',
  'guide.ostravel.how-to-play.modes.title': '离线还是在线',
  'guide.ostravel.how-to-play.modes.body':
    '离线时，整个世界在你的浏览器里运行，只属于你一人，即开即玩。页面开着，世界就在；关掉页面，角色就没了。只有设置、按键、动作条和上次的外观会保留。\n在线时，你与他人共享一个服务器。用名字和密码注册，服务器会保存你的角色及其拥有的一切，换台电脑也能继续。',
  'guide.ostravel.how-to-play.choosing.title': '选择 KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    '离线时，选择职业的画面上方有两个按钮：经典和 KAL7。选 KAL7，从{classes}个职业中选一个，起个名字，然后进入。页面会记住你的选择。\n在线时，每个服务器运行两个游戏之一，服务器列表会注明。[[classes]] 页面介绍各职业的区别；如果不想费神，就选{firstClass}。',
  'guide.ostravel.how-to-play.moving.title': '移动、选目标与战斗',
  'guide.ostravel.how-to-play.moving.body':
    '用 [[key:forward]]、[[key:back]]、[[key:strafeLeft]] 和 [[key:strafeRight]] 行走。按住鼠标右键拖动可环顾四周并转向，滚轮可拉近。\n按 [[key:target]] 选择最近的敌人，或直接点击它。然后按 [[key:attack]] 开始攻击，用数字键使用动作条上的技能。每个技能消耗法力，之后需要等一会儿才能再次使用。攻击还会积累计量条，积满后绝技就绪。\n走近人物或任务所需的东西，按 [[key:interact]]。敌人掉落的东西立刻归你，不必弯腰去捡。',
  'guide.ostravel.how-to-play.keys.title': '按键',
  'guide.ostravel.how-to-play.keys.body': '以下是游戏的默认按键。每一个都可以在游戏菜单的“按键设置”中更改。',
  'guide.ostravel.how-to-play.keys.action': '作用',
  'guide.ostravel.how-to-play.keys.key': '按键',
  'guide.ostravel.how-to-play.devices.title': '触屏或手柄',
  'guide.ostravel.how-to-play.devices.body':
    '在手机或平板上，左拇指行走，右拇指环顾四周。右下角的一圈按钮是攻击和技能，其他功能都在“更多”按钮里。\n按下手柄的任意按键即可使用手柄。左摇杆行走，右摇杆环顾；按住扳机，再按方向键或正面按键即可使用技能。在窗口中，左摇杆在控件间移动。',
  'guide.ostravel.how-to-play.quest.title': '第一个任务',
  'guide.ostravel.how-to-play.quest.body':
    '你从{firstRegion}的广场出发。找到{firstGiver}，按 [[key:interact]]：故事从“{firstQuest}”开始。画面旁的追踪栏会说明下一步，地图（[[key:map]]）会显示地点。\n最初的任务还会一样一样教会你其余的事：喝药水、穿上找到的装备，以及强化它。所有任务都在 [[quests]] 页面。',
  'guide.ostravel.how-to-play.auto.title': '自动战斗与自动旅程',
  'guide.ostravel.how-to-play.auto.body':
    '按 [[key:toggleAutoBattle]]，你的角色会清理所站之处周围的敌人。他会自己选择技能，状态不佳时喝药水，打完后回到原地。你按键行走，他立刻听从；松开按键，他就守住你带他去的地方。\n自动旅程更进一步。在任务追踪栏中开启后，他会沿路前行、与人交谈、采集，并一路战斗推进故事。只有你能决定的事，他会等你：教学、工坊，以及交付物品时。',
  'guide.ostravel.how-to-play.dying.title': '死亡与归来',
  'guide.ostravel.how-to-play.dying.body':
    '人人都有死的时候，这不会损失装备或经验。释放灵魂后，你会在该地区的墓地醒来。跑回尸体旁，就能带着部分生命值站起来。\n如果尸体周围敌人太多，就去找墓地的苍白守护人。你会立刻复活，但过了最初几级后，会因此虚弱一阵。',
  'guide.ostravel.classes.lead': '每个职业都有自己的武器、自己的攻击距离，以及别人学不到的技能。',
  'guide.ostravel.classes.title': '所有职业',
  'guide.ostravel.classes.weapon': '武器',
  'guide.ostravel.classes.damage': '伤害',
  'guide.ostravel.classes.range': '射程',
  'guide.ostravel.classes.skills': '技能',
  'guide.ostravel.classes.skillUnlocks.title': '学习技能',
  'guide.ostravel.classes.skillUnlocks.body':
    '你开始时有{startingSkills}个技能。其余的会随升级自动学会，最后一个在{lastSkillLevel}级。每个技能都可用知识典籍继续钻研，最高{skillCap}级：威力更大，或持续更久。\n此外，每个职业都有一个绝技。它一开始就有，攻击积满计量条后即可使用。',
  'guide.ostravel.gear.lead': '你身上共有{slots}件装备，每件都能一阶一阶重新锻造，而不失去你在它上面的投入。',
  'guide.ostravel.gear.inventory.title': '装备从哪里来',
  'guide.ostravel.gear.inventory.body':
    '第一套装备在{firstRegion}有售。生物会掉落你职业的装备，而且只掉你还没有的。强敌掉得更多，大敌必掉。每一件你也都能自己锻造，这时运气就说了不算。',
  'guide.ostravel.gear.progression.title': '锻造与强化',
  'guide.ostravel.gear.progression.body':
    '在工坊（[[key:crafting]]）用金属和玄铁锻造装备。从第二阶起，上一阶的同部位装备会熔入其中，新装备保留原有的强化和所有铭写的效果。\n{scroll}可将装备强化一级，最高 +{maxEnhancement}。前{safeSteps}级必定成功。之后卷轴可能白费，而从强化 +{breakingStep} 起，失败会毁掉装备。敢于尝试之前，先带上{ward}：它会替装备碎掉。\n可能失败的各级成功率：{enhanceOdds}。',
  'guide.ostravel.gear.campaignGate':
    '故事决定节奏：每个地区的矿石，都含有你离开该地区时能穿戴的最高阶装备所需的金属。',
  'guide.ostravel.gear.progression': '每阶的花费',
  'guide.ostravel.gear.rankTitle': '{rarity}阶',
  'guide.ostravel.gear.rankMeta': '每件需要{metal} ×{metalCount}和玄铁 ×{darksteel}',
  'guide.ostravel.gear.commonRequirement': '{level}级起可穿戴，无需前置装备。',
  'guide.ostravel.gear.previousItemRequirement': '{level}级起可穿戴，消耗上一阶的同部位装备。',
  'guide.ostravel.gear.metalConversion.title': '将金属转化为更好的金属',
  'guide.ostravel.gear.metalConversion.body':
    '用不上的金属不会浪费。在工坊中，{conversion}份同种金属加上一些铜币，可以变成一份更高一级的。这条路走得慢，所以能去的话，还是到有对应金属的地方采矿吧。',
  'guide.ostravel.gear.miningSources.title': '金属从哪里来',
  'guide.ostravel.gear.miningSources.body':
    '每个地区的路旁都有矿石，任何矿镐都能开采。有些矿脉还含有玄铁。各告示板的每日订单会以该地区的金属和玄铁作为报酬。',
  'guide.ostravel.gear.miningBands': '哪个地区产哪种金属',
  'guide.ostravel.gear.miningBandTitle': '第{first}至{last}地区',
  'guide.ostravel.gear.miningBandSingle': '第{first}地区',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': '图鉴',
  'guide.ostravel.gear.codexBody':
    '{level}级起，图鉴会奖励收藏者。有些条目要收走你的材料，有些只看你拥有什么，每完成一项都会让你永久变强。',
  'guide.ostravel.companions.lead': '坐骑载你前行，灵宠借你力量。两者各有一位陪在你身边，还有许多可供选择。',
  'guide.ostravel.companions.spirits': '灵宠',
  'guide.ostravel.companions.spiritsBody':
    '共有{count}种灵宠。你召来的那只会提升你的攻击、防御和命中，还会不时为你的攻击添上自己的一手。',
  'guide.ostravel.companions.mounts': '坐骑',
  'guide.ostravel.companions.mountsBody':
    '共有{count}种坐骑，从矮马到巨龙。越好的坐骑跑得越快，还能加快你的攻击，让你更难受伤。',
  'guide.ostravel.companions.gradeCount': '它们分为{count}个品级，从{lowestGrade}到{highestGrade}。',
  'guide.ostravel.companions.summon.title': '召唤券、几率与合成',
  'guide.ostravel.companions.summon.body':
    '坐骑和灵宠响应召唤券。{mountQuest}开启坐骑，{spiritQuest}开启灵宠，两者都会送你最初的召唤券。之后，每块告示板的每日订单各奖励一张。\n{ticketOdds}\n品级为{confirmedGrade}或更高的会先让你看一眼，接受后才归你所有。\n不需要的可以变成需要的：合成{copies}只同品级的，得到一只。它有{fusionChance}的几率高一品级，否则品级不变。每一种你曾拥有过的，都会永久增加一点你的力量，即使之后已被合成掉。',
  'guide.ostravel.companions.ticket': '- {ticket}：{odds}',
  'guide.ostravel.companions.mount-ticket-dawn': '黎明坐骑券',
  'guide.ostravel.companions.mount-ticket-twilight': '暮光坐骑券',
  'guide.ostravel.companions.spirit-ticket-dawn': '黎明灵宠券',
  'guide.ostravel.companions.spirit-ticket-sunset': '日落灵宠券',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} 百科',
  'guide.tagline': '如何入门，以及一切值得查阅的内容，直接取自游戏本身。',
  'guide.nav.home': '玩家指南',
  'guide.nav.how-to-play': '玩法说明',
  'guide.nav.classes': '职业',
  'guide.nav.gear': '装备',
  'guide.nav.companions': '伙伴',
  'guide.nav.world': '地区',
  'guide.nav.quests': '任务',
  'guide.nav.dungeons': '地下城',
  'guide.nav.faq': '常见问题',
  'guide.group.begin': '入门',
  'guide.group.character': '角色',
  'guide.group.world': '世界',
  'guide.group.help': '帮助',
  'guide.description.home': '学习 Ostravel 的玩法，查阅职业、地区、任务、装备和地下城。',
  'guide.description.how-to-play': 'Ostravel 入门：操作、战斗、第一个任务，以及死亡后会怎样。',
  'guide.description.classes': 'Ostravel 的所有职业，包括武器、射程和全部技能。',
  'guide.description.gear': '各阶装备的锻造花费、金属产地，以及强化的风险。',
  'guide.description.companions': 'Ostravel 的坐骑与灵宠：如何召唤、几率多少，以及合成的作用。',
  'guide.description.world': '战役的所有地区，包括等级、人物、生物、金属和任务。',
  'guide.description.quests': 'Ostravel 的所有任务：主线故事、支线差事，以及告示板的每日订单。',
  'guide.description.dungeons': 'Ostravel 的地下城从哪里进入，门票能开启什么，适合谁。',
  'guide.description.faq': '关于账号、存档、与朋友同玩、运行速度等问题的解答。',
  'guide.play': '开始游戏',
  'guide.skip': '跳到正文',
  'guide.menu.open': '菜单',
  'guide.menu.label': '页面',
  'guide.search.label': '搜索百科',
  'guide.search.placeholder': '搜索',
  'guide.search.noResults': 'KAL7 百科中没有结果。换个词试试。',
  'guide.search.typePage': '页面',
  'guide.search.typeClass': '职业',
  'guide.search.typeAbility': '技能',
  'guide.search.typeZone': '地区',
  'guide.language.label': '语言',
  'guide.language.select': '选择语言',
  'guide.breadcrumb.label': '当前位置',
  'guide.breadcrumb.home': 'KAL7 百科',
  'guide.seq.label': '继续阅读',
  'guide.seq.prev': '上一篇',
  'guide.seq.next': '下一篇',
  'guide.toc.heading': '本页内容',
  'guide.notFound.title': '此页面不存在',
  'guide.notFound.body': '网址可能过时，或者多了一个字母。搜索你想找的内容，或从首页开始。',
  'guide.notFound.search': '搜索百科',
  'guide.notFound.home': '前往首页',
  'guide.ostravel.faq.lead': '最常见问题的简短解答。',
  'guide.ostravel.faq.q1': '经典还是 KAL7：该玩哪个？',
  'guide.ostravel.faq.a1':
    '经典节奏较慢：探索开阔的地区，亲自打每一场战斗，最高成长到{classicCap}级。KAL7 讲述一个穿越{regions}个地区的长篇故事，最高{levelCap}级，可以锻造装备、收集伙伴，角色还能自己战斗和赶路，你在一旁看着。两者都可以离线试玩，没有任何损失。',
  'guide.ostravel.faq.q2': '需要账号吗？',
  'guide.ostravel.faq.a2': '离线游玩不需要：选个职业就能进入。在线游玩需在开始页面用名字和密码注册。',
  'guide.ostravel.faq.q3': '我的角色会保存吗？',
  'guide.ostravel.faq.a3':
    '在线会：服务器会保存你的角色，在任何电脑上都能登录。离线不会。离线世界持续到你关闭或重新加载页面为止，只有设置、按键、动作条和上次的外观会保留。',
  'guide.ostravel.faq.q4': '怎样和朋友一起玩？',
  'guide.ostravel.faq.a4':
    '在线时选择同一个服务器。在那里右键点击朋友即可邀请他加入队伍，或打开社交窗口（[[key:social]]）找到他。你们中的某个人也可以用自己的电脑开一晚服务器。',
  'guide.ostravel.faq.q5': '游戏为什么很慢？',
  'guide.ostravel.faq.a5':
    '先打开游戏菜单，在“画面”中选择更低的预设。如果没有帮助，在游戏网址后加上 [[switch:diagnostics]] 并进入世界：一次短暂的扫描会指出是什么拖慢了你的电脑，以及如何解决。',
  'guide.ostravel.faq.q6': '我能制作自己的地图吗？',
  'guide.ostravel.faq.a6':
    '能，用 [[editor]]。你可以塑造和绘制大地，在上面建造、安置生物，然后一键走进去。没有账号时，地图保存在你的浏览器中。',
  'guide.ostravel.faq.editor': '地图编辑器',
  'guide.ostravel.world.lead': '战役依次穿过{regions}个地区。每个地区的尽头都有一道门，讲完它的故事，门才会打开。',
  'guide.ostravel.world.levels': '{first}至{last}级',
  'guide.ostravel.world.city': '城市',
  'guide.ostravel.world.people': '人物',
  'guide.ostravel.world.creatures': '生物',
  'guide.ostravel.world.metals': '金属',
  'guide.ostravel.world.quests': '任务',
  'guide.ostravel.world.mapAlt': '{region}地图',
  'guide.ostravel.world.land.vale': '河谷',
  'guide.ostravel.world.land.marsh': '湿地',
  'guide.ostravel.world.land.gale': '多风的高地',
  'guide.ostravel.world.land.dusk': '暮色树林',
  'guide.ostravel.world.land.cave': '岩石谷地',
  'guide.ostravel.world.land.haunt': '闹鬼之地',
  'guide.ostravel.world.land.peaks': '群山',
  'guide.ostravel.world.land.fen': '沼泽',
  'guide.ostravel.world.land.jungle': '丛林',
  'guide.ostravel.world.land.desert': '沙漠',
  'guide.ostravel.world.land.volcano': '火山',
  'guide.ostravel.world.land.ember': '焦土',
  'guide.ostravel.world.land.frost': '雪原',
  'guide.ostravel.world.land.night': '夜之地',
  'guide.ostravel.world.region.m01-vila-do-vau':
    '浅滩边的村子，从不锁门，直到狼群在正午下到水边。每段旅程都从它的广场开始，离第一点火花不远。',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    '穿过芦苇和缓流的堤道，满载的货车会在两根水位柱之间消失。一道旧门连着浅滩，过了吊桥便是森林。',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    '一片古老的森林，自从第一棵树为一条直路被砍倒，就再没出过声。住在这里的猎人不信任沿那条路来的人，无家可归的灵宠则很想跟你走。',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    '一座建在梯台上的城市，有人从里面打开了城门。它脚下的东西比城墙更古老，而且已被锯穿。',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    '大地在一夜之间裂开，死者起身来看。他们大多只是好奇，但要送他们回去，并不因此更容易。',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    '沿着这些墓穴的台阶，烛火一路燃烧，每位死者一支。最近它们接连熄灭，而认得下去的路的人最先不见。',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    '在这些白骨坑道里，有人称量死者的陪葬品，再为每样写上标签。其中一扇门的门槛上积着雪。',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    '雾中的要塞，被不知疲倦地敲鼓的死者围困。指挥官在屋里也戴着手套，他有他的理由。',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    '灯笼标出穿过沼泽的唯一安全水道，最近却比点灯人点亮的还多。跟错了灯，你就会遇见驳船。',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    '被淹没的山谷，水底的国王统治着它，一百年没有人作伴。谁想通过，就得付他一盏灯。',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    '高如房屋的树根之间是温热的静水，水里有沉没的驳船，船上压着某个很大的东西。点灯人艾达已经走在前面，一如既往。',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    '没有生意的港口城市，因为一艘谁的账本上都没有的船占了所有泊位。她将随下一次大潮启航。',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    '虚假的正午在此燃烧了一息之久，沙子熔成玻璃，里面还留着影子。这里水很稀缺，有人连阴凉也要收钱。',
  'guide.ostravel.world.region.m14-necropole-de-akhet': '整个民族的陵墓，诸王开始在夜里说话。其中一位收到了一个提议。',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    '火山在薄壳下沉睡，只能踩着别人的脚印穿过。山坡上，世上最好的铁匠正尽可能慢地打铁。',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    '一座城市大小的锻炉，几百人在里面制造太阳。没有一个是囚犯，这反而更难办。',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    '狼与驯鹿并肩逃过这片雪原，万物都有两个影子。带上羊毛，遇到赶路的请让一让。',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    '隘口的大门曾对门前冻僵的人紧闭。从那以后，它的雅尔就没睡好过，一场风暴锁住了北上的路。',
  'guide.ostravel.world.region.m19-veu-da-noite':
    '这里永远是天亮前的一个钟头，时钟不肯走最后一步。人们沿着一根线找到彼此，有时还有孩子在笑。',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    '窗子发黄光的小镇，十二个冬天里一直收拾得整整齐齐，等着还没醒来的人。灯塔上方，太阳正被一块石头一块石头地遮住。',
  'guide.ostravel.quests.lead': '战役的所有任务，按你遇到的顺序排列。这里不会透露故事的结局。',
  'guide.ostravel.quests.catalog': '任务数量',
  'guide.ostravel.quests.group.main': '主线故事',
  'guide.ostravel.quests.group.side': '支线任务',
  'guide.ostravel.quests.group.repeatable': '可重复任务',
  'guide.ostravel.quests.campaign.title': '战役如何推进',
  'guide.ostravel.quests.campaign.body':
    '主线故事是一条链：任务环环相扣，每个地区的最后一个任务会开启通往下一地区的路。单靠主线的经验就足以跟上地区等级。支线任务是路上遇到的人托付的小差事，顺序随意。\n可重复任务挂在每个地区的告示板上。它们每天刷新，告示板每次为你挑选{boardPicks}项。',
  'guide.ostravel.quests.objectives.title': '你会被要求做什么',
  'guide.ostravel.quests.objectives.body':
    '战斗只是其中一部分。你会追踪足迹、修补损坏的东西、传递口信、坚守到援兵到来，并陪伴必须平安抵达的人。属于你任务的物品和敌人只归你一人，谁也抢不走。\n有些步骤是教学。它们会等你亲自完成，比如喝药水或锻造装备，并附送所需的材料。',
  'guide.ostravel.dungeons.lead': '有些地下城对所有人敞开，另一些属于战役，需要门票才能开启。',
  'guide.ostravel.dungeons.open': '开放地下城',
  'guide.ostravel.dungeons.openBody': '位于经典地区，无需门票。',
  'guide.ostravel.dungeons.ticketed': '门票地下城',
  'guide.ostravel.dungeons.ticketedBody':
    '它们没有自己的入口。战役任务派你前往时，到达地点即开始。你独自进入，消耗{cost}张每日门票。你共有{cap}张，每天 {hour}:00 UTC 补满。以下主线任务无需门票：{freeQuests}。战力把生命、攻击、防御和命中合成一个数字：请把角色窗口（[[key:char]]）中你的战力与推荐值比较。战力较低也能进入。',
  'guide.ostravel.dungeons.ticketName': '试炼 {tier}',
  'guide.ostravel.dungeons.ticketMeta': '{level}级，适合{players}名玩家',
  'guide.ostravel.dungeons.recommended': '推荐战力：{power}',
};
