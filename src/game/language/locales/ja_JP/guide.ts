import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'プレイヤーガイド',
  'guide.ostravel.home.title': '足元を固めて、それから自分の道を',
  'guide.ostravel.home.lead':
    '真昼の浅瀬にオオカミが立ち、誰かが光を運び去っていきます。ここでは、そのあとを追う方法を学び、道中で出会うものを調べられます。',
  'guide.ostravel.home.play': '今すぐプレイ',
  'guide.ostravel.home.learn': '遊び方を学ぶ',
  'guide.ostravel.home.facts': '四つの数字で見るゲーム',
  'guide.ostravel.home.factClasses': 'クラス',
  'guide.ostravel.home.factMaps': '地域',
  'guide.ostravel.home.factQuests': 'クエスト',
  'guide.ostravel.home.factCap': '最高レベル',
  'guide.ostravel.home.journey': '長い一本道',
  'guide.ostravel.home.journeyBody':
    '旅は{firstRegion}から始まり、{regions}の地域を抜けて、{lastRegion}の暗い太陽の下で終わります。自分で歩くことも、キャラクターに次の一歩を任せて眺めることもできます。',
  'guide.ostravel.home.systems': 'これはどのゲーム？',
  'guide.ostravel.home.systemsBody':
    'Ostravelは一つの世界に二つのゲームを収めています。このWikiは、キャンペーンと鍛冶と仲間たちの「KAL7」のものです。スタート画面のもう一つの選択肢「クラシック」には、独自の土地、クラス、ルールがあります。',
  'guide.ostravel.home.pages': '調べる',
  'guide.ostravel.how-to-play.lead':
    'ダウンロードもアカウントも不要。ページを開いて1分後には浅瀬に立っています。最初の晩に必要なことは、これだけです。',
  'guide.ostravel.how-to-play.modes.title': 'オフラインとオンライン',
  'guide.ostravel.how-to-play.modes.body':
    'オフラインでは、世界がまるごとブラウザの中で動き、自分ひとりですぐに遊べます。続くのはページを開いているあいだだけで、閉じるとキャラクターは消えます。残るのは設定、キー、アクションバー、最後の外見だけです。\nオンラインでは、レルムをほかの人と共有します。名前とパスワードで登録すると、レルムがキャラクターと持ち物をすべて保存するので、別の端末からでも続けられます。',
  'guide.ostravel.how-to-play.choosing.title': 'KAL7を選ぶ',
  'guide.ostravel.how-to-play.choosing.body':
    'オフラインでは、クラス選択画面のクラスの上に「クラシック」と「KAL7」の二つのボタンがあります。KAL7を選び、{classes}のクラスから一つを選んで、名前を決めて入りましょう。選択は次回まで記憶されます。\nオンラインでは、レルムごとにどちらか一方のゲームが動いていて、レルム一覧で分かります。クラスの違いは[[classes]]のページにあります。あまり考えたくなければ、{firstClass}がおすすめです。',
  'guide.ostravel.how-to-play.moving.title': '移動・ターゲット・戦闘',
  'guide.ostravel.how-to-play.moving.body':
    '[[key:forward]]、[[key:back]]、[[key:strafeLeft]]、[[key:strafeRight]]で歩きます。右ボタンを押しながらドラッグすると、見回しながら向きを変えられます。ホイールで近づきます。\n[[key:target]]で最寄りの敵を選ぶか、敵をクリックします。[[key:attack]]で攻撃を始め、数字キーでアクションバーのスキルを使います。スキルはマナを使い、再使用までに時間がかかります。攻撃するとゲージがたまり、満タンで奥義が使えます。\n人や、クエストに必要なものに近づいたら[[key:interact]]を押します。敵が落としたものはすぐ自分のものになるので、かがんで拾う必要はありません。',
  'guide.ostravel.how-to-play.keys.title': 'キー',
  'guide.ostravel.how-to-play.keys.body': '初期設定のキーです。ゲームメニューの「キー設定」ですべて変更できます。',
  'guide.ostravel.how-to-play.keys.action': '動作',
  'guide.ostravel.how-to-play.keys.key': 'キー',
  'guide.ostravel.how-to-play.devices.title': 'タッチ操作とゲームパッド',
  'guide.ostravel.how-to-play.devices.body':
    'スマートフォンやタブレットでは、左の親指で歩き、右の親指で見回します。右下のボタンの輪に攻撃とスキルが並び、ほかはすべて「その他」ボタンの中です。\nゲームパッドは、ボタンを一つ押せばすぐに使えます。左スティックで移動、右スティックで視点。トリガーを押しながら方向キーか右側のボタンを押すとスキルを使います。ウィンドウ内では左スティックで項目を移動します。',
  'guide.ostravel.how-to-play.quest.title': '最初のクエスト',
  'guide.ostravel.how-to-play.quest.body':
    '始まりは{firstRegion}の広場です。{firstGiver}を探して[[key:interact]]を押すと、「{firstQuest}」から物語が始まります。次にすることは画面横の追跡欄に、場所はマップ（[[key:map]]）に表示されます。\n最初のクエストでは、ポーションを飲む、見つけた装備を着ける、それを強化するなど、残りのことも一つずつ学べます。一覧は[[quests]]のページにあります。',
  'guide.ostravel.how-to-play.auto.title': '自動戦闘と自動クエスト',
  'guide.ostravel.how-to-play.auto.body':
    '[[key:toggleAutoBattle]]を押すと、キャラクターが今いる場所の周りの敵を片づけます。スキルを選び、減ってきたらポーションを飲み、敵がいなくなると元の場所に戻ります。自分で歩けばすぐに従い、手を離すと、連れていった場所を守ります。\n自動クエストはさらに先へ進みます。クエスト追跡欄から始めると、道を歩き、人と話し、採集し、戦いながら物語を進めます。けいこ、工房、品物の受け渡しなど、あなただけが決められるところでは待っています。',
  'guide.ostravel.how-to-play.dying.title': '死亡と復活',
  'guide.ostravel.how-to-play.dying.body':
    '誰でもたまには死にます。装備も経験値も失いません。魂を解放すると、その地域の墓地で目を覚まします。体まで走って戻れば、体力の一部とともにその場で起き上がります。\\n体の周りに敵が多すぎるなら、代わりに墓地の青白き番人に話しかけましょう。すぐに復活できますが、最初の数レベルを過ぎると、しばらく衰弱します。',
  'guide.ostravel.classes.lead': 'クラスごとに専用の武器があり、間合いが違い、ほかにはないスキルを覚えます。',
  'guide.ostravel.classes.title': 'すべてのクラス',
  'guide.ostravel.classes.weapon': '武器',
  'guide.ostravel.classes.damage': 'ダメージ',
  'guide.ostravel.classes.range': '間合い',
  'guide.ostravel.classes.skills': 'スキル',
  'guide.ostravel.classes.skillUnlocks.title': 'スキルの習得',
  'guide.ostravel.classes.skillUnlocks.body':
    '最初は{startingSkills}個のスキルを持っています。残りはレベルが上がると自然に覚え、最後の一つはレベル{lastSkillLevel}です。どれも知識の書でレベル{skillCap}まで鍛えられ、威力や効果時間が伸びます。\nこのほか、どのクラスにも奥義があります。最初から使え、攻撃でゲージが満タンになるたびに放てます。',
  'guide.ostravel.gear.lead':
    '装備は{slots}部位。どれも、それまでに加えたものを失うことなく、ランクごとに鍛え直せます。',
  'guide.ostravel.gear.inventory.title': '装備の入手方法',
  'guide.ostravel.gear.inventory.body':
    '最初の一式は{firstRegion}で買えます。クリーチャーは自分のクラス用で、まだ持っていない装備だけを落とします。強い敵ほど落としやすく、大物は必ず落とします。どの装備も自分で鍛えることができ、その場合は運に左右されません。',
  'guide.ostravel.gear.progression.title': '鍛造と強化',
  'guide.ostravel.gear.progression.body':
    '工房（[[key:crafting]]）では、金属と黒鋼から装備を鍛えます。ランク2からは、一つ前のランクの同じ装備を溶かし込みます。新しい装備は、強化も付いている効果もそのまま引き継ぎます。\n{scroll}で装備を1段階ずつ、+{maxEnhancement}まで強化できます。最初の{safeSteps}段階は必ず成功します。その先は巻物が無駄になることがあり、+{breakingStep}への強化からは失敗すると装備が壊れます。挑む前に{ward}を用意しましょう。装備の身代わりになってくれます。\n失敗することがある段階の成功率：{enhanceOdds}。',
  'guide.ostravel.gear.campaignGate':
    '歩みを決めるのは物語です。各地域の鉱石からは、そこを去るころに装備できる最高ランクの金属が採れます。',
  'guide.ostravel.gear.progression': 'ランクごとの費用',
  'guide.ostravel.gear.rankTitle': '{rarity}ランク',
  'guide.ostravel.gear.rankMeta': '1部位につき{metal} {metalCount}、黒鋼 {darksteel}',
  'guide.ostravel.gear.commonRequirement': 'レベル{level}から装備可能。前の装備は不要です。',
  'guide.ostravel.gear.previousItemRequirement': 'レベル{level}から装備可能。一つ前のランクの同じ装備を消費します。',
  'guide.ostravel.gear.metalConversion.title': '金属をよりよい金属に',
  'guide.ostravel.gear.metalConversion.body':
    '役目を終えた金属も無駄にはなりません。工房で同じ種類を{conversion}個と少しの銅を使うと、次の種類が1個できます。時間のかかる方法なので、行けるなら目的の金属のある場所で掘りましょう。',
  'guide.ostravel.gear.miningSources.title': '金属の産地',
  'guide.ostravel.gear.miningSources.body':
    '鉱石はどの地域でも道ばたにあり、つるはしなら何でも掘れます。黒鋼の混じった鉱脈もあります。各地の掲示板の日替わり依頼でも、その地域の金属と黒鋼がもらえます。',
  'guide.ostravel.gear.miningBands': '地域ごとの金属',
  'guide.ostravel.gear.miningBandTitle': '地域{first}～{last}',
  'guide.ostravel.gear.miningBandSingle': '地域{first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': '図鑑',
  'guide.ostravel.gear.codexBody':
    'レベル{level}から、図鑑が収集家に報いてくれます。素材を納める項目もあれば、持っているものを見るだけの項目もあります。完成した項目ごとに、ずっと強くなります。',
  'guide.ostravel.companions.lead':
    'マウントは背に乗せ、精霊は力を貸してくれます。どちらも一体ずつ連れ歩け、選べる相手はたくさんいます。',
  'guide.ostravel.companions.spirits': '精霊',
  'guide.ostravel.companions.spiritsBody':
    '精霊は{count}種類。呼び出した精霊は攻撃、防御、命中を高め、ときどき攻撃に独自の力を添えてくれます。',
  'guide.ostravel.companions.mounts': 'マウント',
  'guide.ostravel.companions.mountsBody':
    'マウントは小馬から竜まで{count}種類。よいマウントほど速く走り、攻撃を速め、傷つきにくくしてくれます。',
  'guide.ostravel.companions.gradeCount': 'グレードは{lowestGrade}から{highestGrade}まで{count}段階です。',
  'guide.ostravel.companions.summon.title': 'チケット、確率、合成',
  'guide.ostravel.companions.summon.body':
    'マウントと精霊はチケットに応えます。マウントは「{mountQuest}」、精霊は「{spiritQuest}」で解放され、どちらも最初のチケットがもらえます。その後は、各地の掲示板の日替わり依頼で1枚ずつ手に入ります。\n{ticketOdds}\nグレード{confirmedGrade}以上は、まず姿を見せ、受け入れると自分のものになります。\nいらないものは、必要なものに変えられます。同じグレードを{copies}体合成すると1体になって戻ってきます。次のグレードになる確率は{fusionChance}、それ以外は同じグレードです。一度でも手に入れた種類は、合成で手放したあとも、強さを少しだけ永続的に高めます。',
  'guide.ostravel.companions.ticket': '- {ticket}：{odds}',
  'guide.ostravel.companions.mount-ticket-dawn': '暁のマウントチケット',
  'guide.ostravel.companions.mount-ticket-twilight': '黄昏のマウントチケット',
  'guide.ostravel.companions.spirit-ticket-dawn': '暁の精霊チケット',
  'guide.ostravel.companions.spirit-ticket-sunset': '日没の精霊チケット',
  'guide.ostravel.companions.odd': '{grade} {chance}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} Wiki',
  'guide.tagline': '始め方と、調べたいことすべて。ゲームそのものから読み取っています。',
  'guide.nav.home': 'プレイヤーガイド',
  'guide.nav.how-to-play': '遊び方',
  'guide.nav.classes': 'クラス',
  'guide.nav.gear': '装備',
  'guide.nav.companions': '仲間',
  'guide.nav.world': '地域',
  'guide.nav.quests': 'クエスト',
  'guide.nav.dungeons': 'ダンジョン',
  'guide.nav.faq': 'よくある質問',
  'guide.group.begin': 'はじめに',
  'guide.group.character': 'キャラクター',
  'guide.group.world': '世界',
  'guide.group.help': 'ヘルプ',
  'guide.description.home': 'Ostravelの遊び方を学び、クラス、地域、クエスト、装備、ダンジョンを調べられます。',
  'guide.description.how-to-play': 'Ostravelの第一歩：操作、戦闘、最初のクエスト、死んだらどうなるか。',
  'guide.description.classes': 'Ostravelの全クラスと、その武器、間合い、すべてのスキル。',
  'guide.description.gear': '装備の各ランクの鍛造費用、金属の産地、強化の危険。',
  'guide.description.companions': 'Ostravelのマウントと精霊：呼び出し方、確率、合成の結果。',
  'guide.description.world': 'キャンペーンの全地域と、そのレベル、人々、クリーチャー、金属、クエスト。',
  'guide.description.quests': 'Ostravelの全クエスト：本編、寄り道、掲示板の日替わり依頼。',
  'guide.description.dungeons': 'Ostravelのダンジョンの入口、チケットで開くもの、対象のプレイヤー。',
  'guide.description.faq': 'アカウント、保存、友達との遊び方、動作の速さなどへの答え。',
  'guide.play': 'プレイ',
  'guide.skip': '本文へ移動',
  'guide.menu.open': 'メニュー',
  'guide.menu.label': 'ページ',
  'guide.search.label': 'Wikiを検索',
  'guide.search.placeholder': '検索',
  'guide.search.noResults': 'KAL7のWikiには見つかりません。別の言葉で試してください。',
  'guide.search.typePage': 'ページ',
  'guide.search.typeClass': 'クラス',
  'guide.search.typeAbility': 'スキル',
  'guide.search.typeZone': '地域',
  'guide.language.label': '言語',
  'guide.language.select': '言語を選択',
  'guide.breadcrumb.label': '現在地',
  'guide.breadcrumb.home': 'KAL7 Wiki',
  'guide.seq.label': '続きを読む',
  'guide.seq.prev': '前のページ',
  'guide.seq.next': '次のページ',
  'guide.toc.heading': 'このページの内容',
  'guide.notFound.title': 'このページは存在しません',
  'guide.notFound.body':
    'アドレスが古いか、一文字多いのかもしれません。お探しのものを検索するか、最初のページからどうぞ。',
  'guide.notFound.search': 'Wikiを検索',
  'guide.notFound.home': '最初のページへ',
  'guide.ostravel.faq.lead': 'よくある質問への短い答えです。',
  'guide.ostravel.faq.q1': 'クラシックとKAL7、どちらで遊べばいい？',
  'guide.ostravel.faq.a1':
    'クラシックはゆったりしたゲームです。広い土地を探検し、戦いはすべて自分の手で行い、レベル{classicCap}まで成長します。KAL7は{regions}の地域をめぐる一つの長い物語で、レベル{levelCap}まで続きます。鍛える装備と集める仲間がいて、キャラクターが自分で戦い、旅するのを眺めることもできます。どちらもオフラインで、何も失わずに試せます。',
  'guide.ostravel.faq.q2': 'アカウントは必要？',
  'guide.ostravel.faq.a2':
    'オフラインなら不要です。クラスを選んで入るだけです。オンラインで遊ぶには、スタートページで名前とパスワードを登録します。',
  'guide.ostravel.faq.q3': 'キャラクターは保存される？',
  'guide.ostravel.faq.a3':
    'オンラインなら保存されます。レルムがキャラクターを預かり、どの端末からでもログインできます。オフラインでは保存されません。オフラインの世界はページを閉じるか再読み込みするまでで、残るのは設定、キー、アクションバー、最後の外見だけです。',
  'guide.ostravel.faq.q4': '友達と遊ぶには？',
  'guide.ostravel.faq.a4':
    'オンラインで同じレルムを選びます。そこで友達を右クリックしてパーティに招待するか、ソーシャルウィンドウ（[[key:social]]）で探します。誰かが自分のパソコンで、一晩だけのレルムを開くこともできます。',
  'guide.ostravel.faq.q5': 'ゲームが遅いのはなぜ？',
  'guide.ostravel.faq.a5':
    'まずゲームメニューの「グラフィック」で低いプリセットを選んでください。それでも改善しなければ、ゲームのアドレスに[[switch:diagnostics]]を付けて世界に入りましょう。短い診断で、お使いの端末で遅い原因と対策が分かります。',
  'guide.ostravel.faq.q6': '自分のマップを作れる？',
  'guide.ostravel.faq.a6':
    'はい、[[editor]]で作れます。土地を形づくって塗り、建物を建て、人を住まわせ、クリック一つで自分で中へ入れます。アカウントがなければ、マップはブラウザに残ります。',
  'guide.ostravel.faq.q7': '音が出ないのはなぜ？',
  'guide.ostravel.faq.a7':
    'ブラウザは、ページをクリックするかキーを押すまで音を出しません。それでも出なければ、ゲームメニューの「サウンド」で音量を確かめてください。音楽のオン・オフもそこにあります。ブラウザがタブをミュートしていることもあります。',
  'guide.ostravel.faq.q8': '動けなくなった。どう抜け出す？',
  'guide.ostravel.faq.a8':
    'ゲームメニューで「スタック脱出」を選び、カウントダウンの間じっとしていましょう。最寄りの墓地へ運ばれます。戦闘中は使えず、レベル{weakFrom}からは、しばらく衰弱します。',
  'guide.ostravel.faq.editor': 'マップエディター',
  'guide.ostravel.world.lead':
    'キャンペーンは{regions}の地域を順番にめぐります。どの地域も門で終わり、その土地の物語が語られると開きます。',
  'guide.ostravel.world.levels': 'レベル{first}～{last}',
  'guide.ostravel.world.city': '街',
  'guide.ostravel.world.people': '人々',
  'guide.ostravel.world.creatures': 'クリーチャー',
  'guide.ostravel.world.metals': '金属',
  'guide.ostravel.world.quests': 'クエスト',
  'guide.ostravel.world.mapAlt': '{region}のマップ',
  'guide.ostravel.world.land.vale': '川の谷',
  'guide.ostravel.world.land.marsh': '湿原',
  'guide.ostravel.world.land.gale': '風の高地',
  'guide.ostravel.world.land.dusk': '黄昏の森',
  'guide.ostravel.world.land.cave': '岩の窪地',
  'guide.ostravel.world.land.haunt': '亡霊の地',
  'guide.ostravel.world.land.peaks': '山岳',
  'guide.ostravel.world.land.fen': '沼地',
  'guide.ostravel.world.land.jungle': '密林',
  'guide.ostravel.world.land.desert': '砂漠',
  'guide.ostravel.world.land.volcano': '火山',
  'guide.ostravel.world.land.ember': '焦土',
  'guide.ostravel.world.land.frost': '雪原',
  'guide.ostravel.world.land.night': '夜の地',
  'guide.ostravel.world.region.m01-vila-do-vau':
    '浅瀬の村。扉に鍵をかけたことなど一度もなかった。真昼の水辺にオオカミが下りてくるまでは。すべての旅は、最初の火花にほど近い、この広場から始まります。',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    '葦とゆるやかな水を抜ける土手道。荷を積んだ荷車が、水位標と水位標のあいだで消えていきます。古い門が浅瀬とつなぎ、吊り橋の先には森が始まります。',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'まっすぐな道のために最初の木が切られたとき、口をつぐんだ古い森。その道で来る者を誰も信じない狩人たちと、一緒に行きたがる宿なしの精霊たちが住んでいます。',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    '段丘の上の街。門は誰かが内側から開けました。街が立っているものは城壁より古く、すでに鋸で切り抜かれています。',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    '一夜のうちに大地が裂け、死者たちが見物に起き上がりました。たいていはただ物珍しいだけですが、だからといって帰しやすいわけではありません。',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    '墓所の階段に沿って、死者一人に一本ずつ蝋燭が燃えています。近ごろそれが消えはじめ、下り道を知っていた者から先にいなくなりました。',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    '骨の回廊で、誰かが副葬品を量り、札を書いています。扉の一つの敷居には、雪が積もっています。',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    '霧の中の砦。太鼓に飽きることのない死者に囲まれています。司令官は屋内でも手袋を外しません。それには訳があります。',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    '沼を抜ける安全な水路は一つだけ。ランタンがその目印ですが、近ごろ灯ともしのともした数より多いのです。違う灯りについていけば、はしけに出会います。',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    '水底に沈んだ谷。百年ものあいだ客のない王が、その底から治めています。通りたい者は、灯りを一つ払います。',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    '家ほどもある根のあいだの、温かく動かぬ水。沈んだはしけの上に、とても大きな何かが寝そべっています。灯ともしのアダは、いつものように先へ行ってしまいました。',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    '交易のない港町。どの帳簿にもない船が、すべての桟橋をふさいでいます。その船は次の大潮で出航します。',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'ほんのひと息のあいだ偽りの正午が燃えた場所で、砂は影を閉じ込めたまま硝子になりました。水は乏しく、日陰に金を取る者もいます。',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    '一つの民がそっくり眠る墓所。王たちが夜ごと語りはじめました。そのうちの一人に、ある申し出が届いています。',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    '薄い地殻の下で眠る火山。誰かの足跡を踏んで渡るしかありません。その斜面で、世界一の鍛冶師が、できるかぎりゆっくり槌を振るっています。',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    '街ほどもある鍛冶場で、何百もの人が太陽を作っています。囚われている者は一人もいません。だからこそ難しいのです。',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'オオカミとトナカイが並んで雪原を逃げ、すべてのものに影が二つあります。羊毛を忘れずに。急いでいる者には道を譲りましょう。',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'かつて、門前で凍える人々に閉ざされたままだった峠。首長はそれ以来よく眠れず、嵐が北への道を閉ざしています。',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'ここはいつも朝の一時間前で、時計は最後の一歩を刻みません。人々は一本の糸をたどって出会い、ときどき子どもの笑い声がします。',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    '黄色い窓の小さな町。まだ目覚めない人々のために、十二の冬のあいだ整えられてきました。ランタンの塔の上では、太陽が石を一つずつ積んで覆われていきます。',
  'guide.ostravel.quests.lead':
    'キャンペーンの全クエストを、出会う順に並べています。物語の結末はここには書いてありません。',
  'guide.ostravel.quests.catalog': 'クエストの数',
  'guide.ostravel.quests.group.main': '本編',
  'guide.ostravel.quests.group.side': 'サイドクエスト',
  'guide.ostravel.quests.group.repeatable': '繰り返しクエスト',
  'guide.ostravel.quests.campaign.title': 'キャンペーンの進み方',
  'guide.ostravel.quests.campaign.body':
    '本編は一本の鎖です。クエストは前のものに続き、地域の最後のクエストが次の地域への道を開きます。本編だけでも、土地に見合う経験値が得られます。サイドクエストは道中で出会う人のちょっとした用事で、順番は自由です。\n繰り返しクエストは各地域の掲示板にあります。毎日戻ってきて、そのつど掲示板が{boardPicks}件を選んでくれます。',
  'guide.ostravel.quests.objectives.title': '頼まれること',
  'guide.ostravel.quests.objectives.body':
    '戦いはその一部にすぎません。足跡を追い、壊れたものを直し、伝言を運び、助けが来るまで場所を守り、無事に着かねばならない人と並んで歩きます。自分のクエストの品と敵は自分だけのもので、誰にも取られません。\n一部の段階は操作のけいこです。ポーションを飲む、装備を鍛えるといったことを自分でするまで待ち、使う分の品も用意してくれます。',
  'guide.ostravel.dungeons.lead': '誰でも入れるダンジョンと、チケットで開くキャンペーンのダンジョンがあります。',
  'guide.ostravel.dungeons.open': '開かれたダンジョン',
  'guide.ostravel.dungeons.openBody': 'クラシックの土地にあります。チケットは不要です。',
  'guide.ostravel.dungeons.ticketed': 'チケット制ダンジョン',
  'guide.ostravel.dungeons.ticketedBody':
    '専用の扉はありません。キャンペーンのクエストで向かう場所に着くと、すぐに始まります。入るのは一人で、デイリーチケットを{cost}枚使います。チケットは{cap}枚まで持て、毎日{hour}:00（UTC）に補充されます。次の本編クエストはチケット不要です：{freeQuests}。戦闘力は、体力・攻撃・防御・命中を一つの数字にまとめたものです。キャラクター画面（[[key:char]]）で自分の値を推奨値と比べましょう。それより低くても入れます。',
  'guide.ostravel.dungeons.ticketName': '試練{tier}',
  'guide.ostravel.dungeons.ticketMeta': 'レベル{level}、想定人数{players}人',
  'guide.ostravel.dungeons.recommended': '推奨戦闘力：{power}',
  'guide.words.idle':
    'です ます ますか ですか とは何ですか は何ですか って何 何 なに どうやって どうすれば いいですか いいの どうしたら どこですか どこで どこに いつ なぜ なんで どう できますか できる できない したい たい ほしい 欲しい 方法を 教えて ください する には では から まで この その ある ない いる ゲーム プレイ どれ どの もの こと について どこ 手に入れる 手に入る 手に入れ 入手 わからない あります いい の は が を に で と も へ や か',
  'guide.words.verbs': '買う 買える 購入 売る 開く 変える 変更 選ぶ 選び 見る 始める 覚える 作る 遊べる 遊ぶ',
  'guide.words.home.facts': 'いくつ 何個 数 最大 上限 カンスト',
  'guide.words.home.journey': 'ストーリー 物語 あらすじ 長さ 最後 エンディング 始まり',
  'guide.words.home.systems': '違い 二つ クラシック モード',
  'guide.words.home.pages': '目次 一覧',
  'guide.words.how-to-play': '初心者 チュートリアル 始め方 入門 ガイド 攻略 コツ 基本 操作方法 やり方 遊び方 遊ぶ',
  'guide.words.how-to-play.modes':
    'ソロ 一人で ひとりで シングル マルチ サーバー インストール ダウンロード 消えた 消える 無くなった モード オフライン オンライン',
  'guide.words.how-to-play.choosing':
    '始める はじめる 新規 作成 キャラ作成 選び方 初心者 簡単 おすすめ サーバー 職業 クラス 最強 強い いい職業 クラシック',
  'guide.words.how-to-play.moving':
    '操作 移動 歩く 走る カメラ 視点 ズーム マウス 戦闘 戦い方 攻撃 ターゲット 狙う 魔法 クールタイム 話す 会話 拾う ドロップ アイテム',
  'guide.words.how-to-play.keys':
    'キー キーボード キーバインド キー設定 ショートカット ボタン 操作 変更 ジャンプ インベントリ 持ち物 バッグ 開く チャット',
  'guide.words.how-to-play.devices':
    'スマホ 携帯 スマートフォン タブレット 遊べる 対応 タッチ コントローラー ゲームパッド パッド',
  'guide.words.how-to-play.quest': '最初 次のクエスト どこへ行く 何をすれば 迷った 目的地 目印 依頼人',
  'guide.words.how-to-play.auto': '自動 オート 放置 自動戦闘 周回 狩り 勝手に 稼ぎ',
  'guide.words.how-to-play.dying':
    '死んだ 死ぬ 死亡 死んだら 倒された やられた 復活 蘇生 リスポーン 墓 死体 失う ペナルティ デスペナ 弱体化 衰弱',
  'guide.words.classes': '職業 ジョブ 役割 キャラ 職',
  'guide.words.classes.all': '比較 武器 違い 選び方 職業一覧 職業 射程',
  'guide.words.classes.skillUnlocks':
    '技 魔法 アビリティ 特技 覚える 覚え方 習得 訓練 トレーニング 育成 強化 スキル上げ 本 書 奥義 必殺技 アルティメット',
  'guide.words.class.warrior': '戦士 タンク 騎士 剣士 大剣 剣 近接 前衛',
  'guide.words.class.elementalist': '魔法使い 魔導士 魔術師 メイジ 黒魔 炎 氷 雷 範囲攻撃 杖',
  'guide.words.class.taoist': 'ヒーラー 回復 回復役 回復職 回復魔法 僧侶 プリースト 治癒 支援 サポート',
  'guide.words.class.arbalist': '弓 弓使い アーチャー ハンター 狙撃 弩 クロスボウ 遠距離 盗賊 隠密 透明 毒',
  'guide.words.class.lancer': '槍 槍使い ランス 竜騎士 近接',
  'guide.words.gear': '装備品 アイテム 防具 武器 鎧',
  'guide.words.gear.inventory': '防具 武器 鎧 兜 靴 指輪 買う 買える 購入 店 ショップ 商人 ドロップ 戦利品 新しい装備',
  'guide.words.gear.progression':
    '製作 作成 作る 作り方 クラフト 鍛冶 鍛冶屋 金床 工房 防具 武器 剣 鎧 強化 アップグレード 強くする エンチャント 巻物 スクロール 壊れた 壊れる 破壊 消滅 失敗 失う 危険 保護 守る 成功率 確率',
  'guide.words.gear.ranks':
    '色 アイテムの色 レア度 レアリティ 品質 等級 ランク コモン レア エピック 伝説 レジェンダリー 白 緑 青 紫 橙 費用 必要素材 必要レベル 最強装備',
  'guide.words.gear.metalConversion': '交換 変換 変える 溶かす 余った 古い 精錬 インゴット 銅',
  'guide.words.gear.miningSources':
    '鉱石 鉱脈 採掘 採掘場所 掘る 掘れる ツルハシ 採取 集める 素材 資源 材料 鉄 鋼 黒鋼 稼ぎ',
  'guide.words.gear.miningBands': '鉱石の場所 採掘場所 どこで掘れる 素材 鉄 狩場 マップ',
  'guide.words.gear.codex': '実績 アチーブメント 収集 コレクション 図鑑 アルバム 永続ボーナス 報酬',
  'guide.words.companions': 'ペット 動物 お供 相棒 使い魔 コレクション 図鑑 アルバム',
  'guide.words.companions.spirits': 'ペット 使い魔 妖精 幽霊 召喚 バフ ボーナス',
  'guide.words.companions.mounts': '馬 馬に乗る 乗る 乗り物 騎乗 ポニー ドラゴン 竜 速く移動 移動速度',
  'guide.words.companions.summon':
    'ガチャ 召喚 排出率 抽選 引く 運 確率 融合 合体 被り 重複 解放 伝説 エピック レア アルバム 図鑑 馬 乗り物 騎乗 ポニー ドラゴン 竜 精霊 ペット 買う',
  'guide.words.world': '地図 マップ 世界地図 エリア ゾーン 場所 土地 町 街 都市 村',
  'guide.words.land.vale': '川 谷 草原 村 最初の町',
  'guide.words.land.marsh': '湿地 沼地 葦',
  'guide.words.land.gale': '高原 丘 遺跡 風',
  'guide.words.land.dusk': '森 森林 木',
  'guide.words.land.cave': '洞窟 洞穴 地下 墓所',
  'guide.words.land.haunt': '幽霊 アンデッド 墓場 骸骨',
  'guide.words.land.peaks': '山 山脈 砦 城 霧',
  'guide.words.land.fen': '沼 湿地 泥沼',
  'guide.words.land.jungle': 'ジャングル 熱帯 マングローブ',
  'guide.words.land.desert': '砂丘 砂 ピラミッド 墓',
  'guide.words.land.volcano': '溶岩 炎 マグマ',
  'guide.words.land.ember': '溶岩 炎 灰 鍛冶場',
  'guide.words.land.frost': '雪 雪山 氷 冬 寒い ツンドラ',
  'guide.words.land.night': '夜 闇 暗い',
  'guide.words.quests': 'ミッション 任務 依頼 お使い 一覧',
  'guide.words.quests.catalog': 'いくつ 全部で 合計 総数',
  'guide.words.quests.campaign':
    'レベル上げ レベリング レベルを上げる 経験値 早く 効率 進め方 次のエリア 次の地域 解放 開放 進めない 門 デイリー 日課 毎日 サブクエスト 掲示板 順番',
  'guide.words.quests.objectives': '種類 護衛 守る 防衛 集める 討伐 倒す 届ける 配達 追跡 詰まった',
  'guide.words.quests.main': 'メインクエスト メインストーリー 章 一覧',
  'guide.words.quests.side': 'サブクエスト サイドクエスト 寄り道 一覧',
  'guide.words.quests.repeatable': 'デイリークエスト 日課 毎日 繰り返し 掲示板 賞金',
  'guide.words.dungeons': 'インスタンス 試練',
  'guide.words.dungeons.open': 'インスタンス',
  'guide.words.dungeons.ticketed':
    '入口 入り方 入場 回数 制限 一日何回 リセット 時間 ソロ 一人で パーティー 戦力 勝てない 難しい 難易度 推奨 必要レベル 条件 戦闘力',
  'guide.words.faq': 'ヘルプ 質問 問題 困った',
  'guide.words.faq.q1': '違い 比較 どっち どちら 最大レベル レベル上限 カンスト モード クラシック',
  'guide.words.faq.q2': 'アカウント ログイン 登録 会員登録',
  'guide.words.faq.q3': 'セーブ 保存 データ 消えた 消える 引き継ぎ 続きから 再開 別の端末 リロード',
  'guide.words.faq.q4': '友達 友人 フレンド 一緒に 招待 パーティー マルチ 協力 協力プレイ サーバー',
  'guide.words.faq.q5': '重い ラグ ラグい 遅い カクカク カクつく 固まる フリーズ 画質 グラフィック 低スペック パソコン',
  'guide.words.faq.q6': 'マップエディタ エディター 作る 自作 作成 ワールド',
  'guide.words.faq.q7': '音 音が出ない 聞こえない 無音 サウンド 音楽 音量 ミュート 声 ボイス スピーカー ヘッドホン',
  'guide.words.faq.q8': '動けない はまった ハマった スタック 挟まった 穴 落ちた 脱出 抜け出す 岩 壁',
};
