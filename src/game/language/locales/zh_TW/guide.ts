import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': '玩家指南',
  'guide.ostravel.home.title': '先站穩腳步，再找到你的路',
  'guide.ostravel.home.lead':
    '狼群正午站在渡口，還有人正把光一點點帶走。在這裡，你會學到如何追上他，也能查閱路上遇見的一切。',
  'guide.ostravel.home.play': '立即遊玩',
  'guide.ostravel.home.learn': '學習玩法',
  'guide.ostravel.home.facts': '四個數字看遊戲',
  'guide.ostravel.home.factClasses': '職業',
  'guide.ostravel.home.factMaps': '地區',
  'guide.ostravel.home.factQuests': '任務',
  'guide.ostravel.home.factCap': '最高等級',
  'guide.ostravel.home.journey': '一條漫漫長路',
  'guide.ostravel.home.journeyBody':
    '旅程始於{firstRegion}，穿越{regions}個地區，終於{lastRegion}的暗日之下。你可以親自走完，也可以讓角色邁出下一步，自己在旁看著。',
  'guide.ostravel.home.systems': '這是哪個遊戲？',
  'guide.ostravel.home.systemsBody':
    'Ostravel 在同一個世界引擎中有兩個遊戲，本維基介紹的是 KAL7：它的戰役、鍛造和夥伴。「經典」是開始畫面的另一個選項，有自己的地區、職業和規則。',
  'guide.ostravel.home.pages': '查閱資料',
  'guide.ostravel.how-to-play.lead':
    '不用下載，不用帳號：開啟頁面一分鐘後，你就站在渡口了。第一個晚上需要知道的，這裡都有。',
  'guide.ostravel.how-to-play.modes.title': '離線或線上',
  'guide.ostravel.how-to-play.modes.body':
    '離線時，整個世界在你的瀏覽器中運作，只屬於你，而且立即開始。只要頁面開著它就存在：關掉頁面，角色就消失了。只有你的設定、按鍵、快捷列和上次的外觀會被記住。\n線上時，你與其他人共享一個伺服器。以名稱和密碼註冊，伺服器會保存你的角色和他擁有的一切，你可以換一台電腦繼續。',
  'guide.ostravel.how-to-play.choosing.title': '選擇 KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    '離線時，選擇職業的畫面上方有兩個按鈕：「經典」和「KAL7」。選 KAL7，從{classes}種職業中挑一種，取個名字，然後進入。頁面會記住這個選擇。\n線上時，每個伺服器只跑其中一個遊戲，伺服器清單會註明是哪一個。[[classes]]頁面說明各職業的差異；如果不想多想，就選{firstClass}。',
  'guide.ostravel.how-to-play.moving.title': '移動、選擇目標與戰鬥',
  'guide.ostravel.how-to-play.moving.body':
    '用 [[key:forward]]、[[key:back]]、[[key:strafeLeft]] 和 [[key:strafeRight]] 行走。按住滑鼠右鍵拖動可環顧和轉向；滾輪可拉近。\n按 [[key:target]] 選擇最近的敵人，或直接點擊它。然後按 [[key:attack]] 開始攻擊，數字鍵則施放快捷列上的技能。每個技能都消耗法力，並需要一段時間才能再次使用。你的攻擊還會累積計量條，集滿時絕技就緒。\n走近人物或任務所需的東西，按 [[key:interact]]。敵人掉落的東西會立刻歸你：不必彎腰去撿。',
  'guide.ostravel.how-to-play.keys.title': '按鍵',
  'guide.ostravel.how-to-play.keys.body': '這些是遊戲的預設按鍵。你可以在遊戲選單的「按鍵設定」中逐一更改。',
  'guide.ostravel.how-to-play.keys.action': '作用',
  'guide.ostravel.how-to-play.keys.key': '按鍵',
  'guide.ostravel.how-to-play.devices.title': '觸控或遊戲手把',
  'guide.ostravel.how-to-play.devices.body':
    '在手機或平板上，左拇指行走，右拇指環顧。右下角的按鈕圓環放著攻擊和技能，其他的都在「更多」按鈕後面。\n按下遊戲手把任一按鍵即可使用。左搖桿行走，右搖桿觀看；按住扳機再按方向鍵或面板按鍵即可施放技能。在視窗中，左搖桿可在控制項間移動。',
  'guide.ostravel.how-to-play.quest.title': '你的第一個任務',
  'guide.ostravel.how-to-play.quest.body':
    '你從{firstRegion}的廣場出發。找到{firstGiver}並按 [[key:interact]]：故事從「{firstQuest}」開始。畫面旁的追蹤清單會說明下一步，地圖（[[key:map]]）則顯示地點。\n最初的任務也會逐一教你其他事情：喝藥水、穿上找到的裝備，以及強化它。所有任務都在[[quests]]頁面。',
  'guide.ostravel.how-to-play.auto.title': '自動戰鬥與自動旅程',
  'guide.ostravel.how-to-play.auto.body':
    '按 [[key:toggleAutoBattle]]，角色就會清理所站位置周圍的敵人。他會自己選擇技能，生命或法力不足時喝藥水，清完後回到原位。用你自己的按鍵行走，他會立刻聽從；放開後，他會守住你帶他去的地方。\n自動旅程更進一步。在任務追蹤中啟動，他就會沿路前進、與人交談、採集，並一路戰鬥推進故事。遇到只有你能決定的事，他會停下來等你：課程、工坊，以及需要交付物品時。',
  'guide.ostravel.how-to-play.dying.title': '死亡與復活',
  'guide.ostravel.how-to-play.dying.body':
    '每個人偶爾都會死，而這不會損失裝備或經驗。釋放靈魂後，你會在該地區的墓地醒來。跑回屍體處，就能以部分生命站起來。\n如果屍體周圍敵人太多，就改與墓地的蒼白看守交談。你會立刻復活，但過了最初幾級之後，這會讓你虛弱一陣。',
  'guide.ostravel.classes.lead': '每種職業都有自己的武器、自己的攻擊距離，以及別的職業學不到的技能。',
  'guide.ostravel.classes.title': '所有職業',
  'guide.ostravel.classes.weapon': '武器',
  'guide.ostravel.classes.damage': '傷害',
  'guide.ostravel.classes.range': '距離',
  'guide.ostravel.classes.skills': '技能',
  'guide.ostravel.classes.skillUnlocks.title': '學習技能',
  'guide.ostravel.classes.skillUnlocks.body':
    '你以{startingSkills}個技能開始。其餘的會隨升級自動習得，最後一個在{lastSkillLevel}級。每個技能都能用知識典籍進一步研習，最高{skillCap}級：它會打得更重或持續更久。\n除此之外，每種職業都有一項絕技。從一開始就有，每當攻擊集滿計量條即可使用。',
  'guide.ostravel.gear.lead': '你穿戴{slots}件裝備，每一件都能一階一階重新鍛造，而不會失去你在上面的投入。',
  'guide.ostravel.gear.inventory.title': '裝備從哪裡來',
  'guide.ostravel.gear.inventory.body':
    '第一套裝備在{firstRegion}出售。生物會掉落你職業的裝備，而且只掉你還沒有的。強敵掉得更頻繁，而大敵必定掉落。每件裝備也都能自己鍛造，這樣就不必看運氣。',
  'guide.ostravel.gear.progression.title': '鍛造與強化',
  'guide.ostravel.gear.progression.body':
    '在工坊（[[key:crafting]]）中，你以金屬和玄鐵鍛造裝備。從第二階開始，會將前一階的同部位裝備熔入其中，新裝備會保留其強化和附加的一切。\n{scroll}可將裝備強化一級，最高 +{maxEnhancement}。前{safeSteps}級必定成功。之後卷軸可能浪費，而從強化到 +{breakingStep} 起，失敗會毀掉裝備。嘗試之前，請先帶上{ward}：它會代替裝備碎裂。\n可能失敗的各級成功率：{enhanceOdds}。',
  'guide.ostravel.gear.campaignGate': '節奏由故事決定：每個地區的礦石，都含有你離開該地區時所能穿戴最佳階級的金屬。',
  'guide.ostravel.gear.progression': '各階費用',
  'guide.ostravel.gear.rankTitle': '{rarity}階',
  'guide.ostravel.gear.rankMeta': '每件{metalCount}個{metal}和{darksteel}玄鐵',
  'guide.ostravel.gear.commonRequirement': '{level}級起可穿戴。不需要前置裝備。',
  'guide.ostravel.gear.previousItemRequirement': '{level}級起可穿戴。會消耗前一階的同部位裝備。',
  'guide.ostravel.gear.metalConversion.title': '將金屬轉為更好的金屬',
  'guide.ostravel.gear.metalConversion.body':
    '用不上的金屬並不會浪費。在工坊中，{conversion}個同種金屬加一些銅幣，可換成一個下一級金屬。這條路很慢，所以能去的話，還是到有合適金屬的地方開採。',
  'guide.ostravel.gear.miningSources.title': '金屬從哪裡來',
  'guide.ostravel.gear.miningSources.body':
    '各地區的道路旁都有礦石，任何礦鎬都能開採。有些礦脈還含有玄鐵。各告示板的每日訂單會以該地區的金屬和玄鐵支付。',
  'guide.ostravel.gear.miningBands': '哪個地區有哪種金屬',
  'guide.ostravel.gear.miningBandTitle': '第{first}至第{last}地區',
  'guide.ostravel.gear.miningBandSingle': '第{first}地區',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': '圖鑑',
  'guide.ostravel.gear.codexBody':
    '從{level}級起，圖鑑會獎勵收藏家。有些項目會收走你的材料，有些只看你擁有什麼；每完成一項，你都會永久變強。',
  'guide.ostravel.companions.lead': '坐騎載著你，靈寵則借你力量。你身邊各有一個，還有更多可供選擇。',
  'guide.ostravel.companions.spirits': '靈寵',
  'guide.ostravel.companions.spiritsBody':
    '共有{count}種靈寵。你召來的那一隻會提高你的攻擊、防禦和命中，偶爾還會為你的攻擊添上它自己的一份。',
  'guide.ostravel.companions.mounts': '坐騎',
  'guide.ostravel.companions.mountsBody':
    '共有{count}種坐騎，從小馬到龍都有。越好的跑得越快，也會加快你的攻擊，並使你更難受傷。',
  'guide.ostravel.companions.gradeCount': '共有{count}個品級，從{lowestGrade}到{highestGrade}。',
  'guide.ostravel.companions.summon.title': '召喚券、機率與融合',
  'guide.ostravel.companions.summon.body':
    '坐騎和靈寵回應召喚券。「{mountQuest}」開啟坐騎之路，「{spiritQuest}」開啟靈寵之路，兩者都會給你最初的召喚券。之後，每個告示板的每日訂單都會各支付一張。\n{ticketOdds}\n{confirmedGrade}以上品級的會先讓你看看，接受後才歸你。\n用不到的可以變成用得到的：融合{copies}個同品級，換回一個。有{fusionChance}的機率為下一品級，否則為同品級。你曾擁有過的每一種都會永久增加一點力量，即使之後已經融合掉。',
  'guide.ostravel.companions.ticket': '- {ticket}：{odds}',
  'guide.ostravel.companions.mount-ticket-dawn': '黎明坐騎券',
  'guide.ostravel.companions.mount-ticket-twilight': '暮光坐騎券',
  'guide.ostravel.companions.spirit-ticket-dawn': '黎明靈寵券',
  'guide.ostravel.companions.spirit-ticket-sunset': '日落靈寵券',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} 維基',
  'guide.tagline': '如何開始，以及一切值得查閱的內容，皆直接取自遊戲本身。',
  'guide.nav.home': '玩家指南',
  'guide.nav.how-to-play': '遊戲方式',
  'guide.nav.classes': '職業',
  'guide.nav.gear': '裝備',
  'guide.nav.companions': '夥伴',
  'guide.nav.world': '地區',
  'guide.nav.quests': '任務',
  'guide.nav.dungeons': '地城',
  'guide.nav.faq': '常見問題',
  'guide.group.begin': '入門',
  'guide.group.character': '角色',
  'guide.group.world': '世界',
  'guide.group.help': '說明',
  'guide.description.home': '學習遊玩 Ostravel，並查閱職業、地區、任務、裝備和地城。',
  'guide.description.how-to-play': 'Ostravel 入門：操作、戰鬥、第一個任務，以及死亡後會發生什麼。',
  'guide.description.classes': 'Ostravel 的所有職業，及其武器、攻擊距離和全部技能。',
  'guide.description.gear': '各階裝備的鍛造費用、金屬的開採地點，以及強化的風險。',
  'guide.description.companions': 'Ostravel 的坐騎與靈寵：如何召喚、機率多少，以及融合的作用。',
  'guide.description.world': '戰役的所有地區，及其等級、人物、生物、金屬和任務。',
  'guide.description.quests': 'Ostravel 的所有任務：主線故事、跑腿差事，以及告示板的每日訂單。',
  'guide.description.dungeons': 'Ostravel 的地城從哪裡進入、券能開啟什麼，以及適合誰。',
  'guide.description.faq': '關於帳號、儲存、與朋友遊玩、速度等問題的解答。',
  'guide.play': '開始遊戲',
  'guide.skip': '跳至頁面內容',
  'guide.menu.open': '選單',
  'guide.menu.label': '頁面',
  'guide.search.label': '搜尋維基',
  'guide.search.placeholder': '搜尋',
  'guide.search.noResults': 'KAL7 維基中沒有結果。換個詞試試。',
  'guide.search.typePage': '頁面',
  'guide.search.typeClass': '職業',
  'guide.search.typeAbility': '技能',
  'guide.search.typeZone': '地區',
  'guide.language.label': '語言',
  'guide.language.select': '選擇語言',
  'guide.breadcrumb.label': '目前位置',
  'guide.breadcrumb.home': 'KAL7 維基',
  'guide.seq.label': '繼續閱讀',
  'guide.seq.prev': '上一篇',
  'guide.seq.next': '下一篇',
  'guide.toc.heading': '本頁內容',
  'guide.notFound.title': '此頁面不存在',
  'guide.notFound.body': '網址可能過時，或多打了一個字母。搜尋你想找的內容，或從首頁開始。',
  'guide.notFound.search': '搜尋維基',
  'guide.notFound.home': '前往首頁',
  'guide.ostravel.faq.lead': '最常見問題的簡短解答。',
  'guide.ostravel.faq.q1': '「經典」還是「KAL7」：該玩哪個？',
  'guide.ostravel.faq.a1':
    '「經典」節奏較慢：你探索開放的大地，親自打每一場戰鬥，最高升到{classicCap}級。KAL7 講述一個橫跨{regions}個地區的長篇故事，最高{levelCap}級，有裝備可鍛造、夥伴可收集，角色還能自行戰鬥和旅行，你只要看著。兩者都可離線試玩，不會有任何損失。',
  'guide.ostravel.faq.q2': '我需要帳號嗎？',
  'guide.ostravel.faq.a2': '離線遊玩不需要：選擇職業後進入即可。線上遊玩須在首頁以名稱和密碼註冊。',
  'guide.ostravel.faq.q3': '我的角色會保留嗎？',
  'guide.ostravel.faq.a3':
    '線上會：伺服器會保存你的角色，你可以從任何電腦登入。離線則不會。離線世界只存續到你關閉或重新載入頁面為止，僅會記住你的設定、按鍵、快捷列和上次的外觀。',
  'guide.ostravel.faq.q4': '如何與朋友一起玩？',
  'guide.ostravel.faq.a4':
    '線上選擇同一個伺服器。在那裡右鍵點擊朋友即可邀他入隊，或開啟社交視窗（[[key:social]]）找他。你們之中也可以有人用自己的電腦架設一晚的伺服器。',
  'guide.ostravel.faq.q5': '遊戲為什麼很慢？',
  'guide.ostravel.faq.a5':
    '先開啟遊戲選單，在「畫面」中選擇較低的預設。若沒有幫助，在遊戲網址後加上 [[switch:diagnostics]] 並進入世界：簡短的掃描會指出你的電腦上是什麼拖慢了遊戲，以及該怎麼處理。',
  'guide.ostravel.faq.q6': '我可以自己做地圖嗎？',
  'guide.ostravel.faq.a6':
    '可以，用[[editor]]。你塑造並塗繪大地、在上面建造並安置居民，然後一鍵親自走進去。沒有帳號時，地圖會留在你的瀏覽器中。',
  'guide.ostravel.faq.editor': '地圖編輯器',
  'guide.ostravel.world.lead': '戰役依序穿越{regions}個地區。每個地區的盡頭都有一道門，故事講完後才會開啟。',
  'guide.ostravel.world.levels': '{first}到{last}級',
  'guide.ostravel.world.city': '城市',
  'guide.ostravel.world.people': '人物',
  'guide.ostravel.world.creatures': '生物',
  'guide.ostravel.world.metals': '金屬',
  'guide.ostravel.world.quests': '任務',
  'guide.ostravel.world.mapAlt': '{region}地圖',
  'guide.ostravel.world.land.vale': '河谷',
  'guide.ostravel.world.land.marsh': '沼澤',
  'guide.ostravel.world.land.gale': '多風高地',
  'guide.ostravel.world.land.dusk': '暮色森林',
  'guide.ostravel.world.land.cave': '岩石窪地',
  'guide.ostravel.world.land.haunt': '鬧鬼之地',
  'guide.ostravel.world.land.peaks': '山脈',
  'guide.ostravel.world.land.fen': '濕沼',
  'guide.ostravel.world.land.jungle': '叢林',
  'guide.ostravel.world.land.desert': '沙漠',
  'guide.ostravel.world.land.volcano': '火山',
  'guide.ostravel.world.land.ember': '焦土',
  'guide.ostravel.world.land.frost': '雪原',
  'guide.ostravel.world.land.night': '黑夜之地',
  'guide.ostravel.world.region.m01-vila-do-vau':
    '渡口邊的村莊，從來不鎖門，直到狼群大中午跑到水邊。每段旅程都從它的廣場開始，離第一朵火花不遠。',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    '一條堤道穿過蘆葦和緩流，滿載的貨車走到兩根水位樁中間就不見了。有道古老的門通往渡口，過了吊橋就是森林。',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    '一座古老的森林。為了一條直路，第一棵樹被砍倒，從此什麼聲音都沒有了。住在這裡的獵人，走大路來的一個都不信；還有些沒了家的靈，想跟你走。',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    '蓋在梯田上的城，有道城門被人從裡面打開。底下墊著的東西比城牆還老，而且已經鋸穿了。',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    '一夜之間，大地從這裡撕開，亡者起來看熱鬧。他們多半只是好奇，可是並沒有因此比較好打發回家。',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    '墓穴的階梯兩旁點著蠟燭，一位死者一支。近來蠟燭一支一支熄掉，最先熄的，是認得路的那幾位。',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    '在這些堆滿骨頭的長廊裡，有人替死者的陪葬品秤重，還一件一件掛上標籤。其中一道門的門檻上有雪。',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    '霧裡的要塞，圍城的亡者打鼓從來打不累。指揮官在屋裡也戴著手套，而且有他的理由。',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    '穿過這片沼澤只有一條安全的水道，用燈籠標著。近來燈籠比點燈人點的還多，跟錯一盞，就會遇上駁船。',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    '淹在水裡的山谷，國王住在谷底，一百年沒有客人了。想過去，得付他一點光。',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    '樹根有房子那麼高，中間是溫熱的靜水。水裡躺著沉掉的駁船，駁船上躺著很大的東西。點燈人艾達照例已經先走一步。',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    '沒有生意的港口，因為一艘誰的帳簿上都沒有的船，占走了所有泊位。她趁下次大潮出港。',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    '假的正午在這裡燒了一口氣那麼久，沙子熔成玻璃，影子到現在還留在上面。這裡水很少，有人連陰涼都要收費。',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    '整個民族都葬在這裡，而他們的國王開始在夜裡講話。有人向其中一位提了條件。',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    '火山睡在一層薄殼底下，要踩著別人的腳印才過得去。山坡上，天底下最好的鐵匠正在打鐵，能多慢就多慢。',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    '跟城市一樣大的鍛爐，幾百個人在裡面打造一顆太陽。沒有一個是囚犯，這樣反而更難辦。',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    '狼和馴鹿肩並肩逃過這片雪地，每樣東西都有兩道影子。帶上羊毛，碰到趕路的就讓一讓。',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    '隘口的大門，曾經把要凍死的人關在外面。領主從此睡不好，而一場風暴鎖住了往北的路。',
  'guide.ostravel.world.region.m19-veu-da-noite':
    '這裡永遠是天亮前的那個鐘頭，時鐘不肯走完最後一步。大家沿著一條線找到彼此，有時候還聽得到小孩的笑聲。',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    '窗戶全是黃色的小鎮。十二個冬天以來，有人替還沒醒的人把它打理得乾乾淨淨。燈籠塔上頭，石頭正一塊一塊蓋住太陽。',
  'guide.ostravel.quests.lead': '戰役的所有任務，依你遇見它們的順序排列。這裡不會透露故事的結局。',
  'guide.ostravel.quests.catalog': '任務數量',
  'guide.ostravel.quests.group.main': '主線故事',
  'guide.ostravel.quests.group.side': '支線任務',
  'guide.ostravel.quests.group.repeatable': '可重複任務',
  'guide.ostravel.quests.campaign.title': '戰役如何進行',
  'guide.ostravel.quests.campaign.body':
    '主線故事是一條連貫的任務鏈：每個任務接續前一個，而地區的最後一個任務會開啟通往下一地區的路。光靠主線的經驗就足以跟上各地區的等級。支線任務是替路上遇見的人跑的小差事，順序不拘。\n可重複任務貼在各地區的告示板上。它們每天更新，告示板每次會為你挑選{boardPicks}項。',
  'guide.ostravel.quests.objectives.title': '你會被要求做什麼',
  'guide.ostravel.quests.objectives.body':
    '戰鬥只是其中一部分。你會追蹤足跡、修補破損、傳遞訊息、守住陣地直到援軍到來，並陪伴必須毫髮無傷抵達的人。屬於你任務的物品和敵人只屬於你，誰也搶不走。\n有些步驟是課程。它們會等到你親自完成，例如喝藥水或鍛造裝備，並會附上所需的消耗品。',
  'guide.ostravel.dungeons.lead': '有些地城對所有人開放，其他的屬於戰役，須用券開啟。',
  'guide.ostravel.dungeons.open': '開放地城',
  'guide.ostravel.dungeons.openBody': '位於「經典」的大地上。不需要券。',
  'guide.ostravel.dungeons.ticketed': '需要券的地城',
  'guide.ostravel.dungeons.ticketedBody':
    '它們沒有自己的入口。當戰役任務派你前往時，一抵達該處就會開始。你獨自進入，並消耗{cost}張每日券。你有{cap}張，每天 UTC {hour}:00 補滿。以下主線任務不需要券：{freeQuests}。戰力把生命、攻擊、防禦和命中合成一個數字：請將角色視窗（[[key:char]]）中你的戰力與建議值比較。戰力較低也能進入。',
  'guide.ostravel.dungeons.ticketName': '試煉 {tier}',
  'guide.ostravel.dungeons.ticketMeta': '{level}級，適合{players}名玩家',
  'guide.ostravel.dungeons.recommended': '建議戰力：{power}',
};
