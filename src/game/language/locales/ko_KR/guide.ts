import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': '플레이어 안내서',
  'guide.ostravel.home.title': '걸음을 익히고, 그다음 길을 찾으세요',
  'guide.ostravel.home.lead':
    '한낮의 여울목에 늑대들이 서 있고, 누군가 빛을 훔쳐 가고 있습니다. 그를 쫓는 법을 배우고, 길에서 만나는 것은 무엇이든 여기서 찾아보세요.',
  'guide.ostravel.home.play': '지금 플레이',
  'guide.ostravel.home.learn': '플레이 방법',
  'guide.ostravel.home.facts': '숫자 넷으로 보는 게임',
  'guide.ostravel.home.factClasses': '직업',
  'guide.ostravel.home.factMaps': '지역',
  'guide.ostravel.home.factQuests': '퀘스트',
  'guide.ostravel.home.factCap': '최고 레벨',
  'guide.ostravel.home.journey': '하나의 긴 길',
  'guide.ostravel.home.journeyBody':
    '길은 {firstRegion}에서 시작해 지역 {regions}곳을 지나 어두워진 태양 아래에서 끝납니다. 마지막 지역은 {lastRegion}입니다. 직접 걸어도 되고, 캐릭터가 다음 걸음을 떼는 것을 지켜보아도 됩니다.',
  'guide.ostravel.home.systems': '이것은 어떤 게임인가요?',
  'guide.ostravel.home.systemsBody':
    'Ostravel은 하나의 세계 엔진에 두 게임을 담고 있으며, 이 위키는 KAL7의 원정, 대장간, 동료를 다룹니다. 시작 화면의 다른 선택지인 클래식에는 저만의 지역, 직업, 규칙이 있습니다.',
  'guide.ostravel.home.pages': '찾아보기',
  'guide.ostravel.how-to-play.lead':
    '내려받기도 계정도 필요 없습니다. 페이지를 열고 1분이면 여울목에 서 있습니다. 첫날 저녁에 필요한 것은 이게 전부입니다.',
  'guide.ostravel.how-to-play.modes.title': '오프라인 또는 온라인',
  'guide.ostravel.how-to-play.modes.body':
    '오프라인에서는 세계 전체가 브라우저에서 나 혼자만을 위해 바로 돌아갑니다. 페이지가 열려 있는 동안만 이어지며, 닫으면 캐릭터는 사라집니다. 설정, 키, 단축바, 마지막 외형만 기억됩니다.\n온라인에서는 다른 사람들과 서버를 함께합니다. 이름과 비밀번호로 가입하면 서버가 캐릭터와 가진 것을 모두 보관하므로, 다른 기기에서도 이어서 할 수 있습니다.',
  'guide.ostravel.how-to-play.choosing.title': 'KAL7 고르기',
  'guide.ostravel.how-to-play.choosing.body':
    '오프라인에서는 직업을 고르는 화면 위쪽에 클래식과 KAL7 버튼이 있습니다. KAL7을 고르고, {classes}개 직업 중 하나와 이름을 정한 뒤 입장하세요. 선택은 다음에도 기억됩니다.\n온라인에서는 서버마다 두 게임 중 하나를 하며, 서버 목록에 표시됩니다. 직업의 차이는 [[classes]] 쪽에 있습니다. 고민하기 싫다면 이 직업을 고르세요: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': '이동, 대상 지정, 전투',
  'guide.ostravel.how-to-play.moving.body':
    '[[key:forward]], [[key:back]], [[key:strafeLeft]], [[key:strafeRight]] 키로 걷습니다. 마우스 오른쪽 버튼을 누른 채 끌면 둘러보며 방향을 잡고, 휠로 다가갑니다.\n[[key:target]] 키로 가장 가까운 적을 고르거나 적을 클릭하세요. 그다음 [[key:attack]] 키로 공격을 시작하고, 숫자 키로 단축바의 기술을 씁니다. 기술은 마나를 쓰며, 다시 쓰기까지 시간이 걸립니다. 공격이 적중하면 막대가 차오르고, 가득 차면 궁극기가 준비됩니다.\n사람이나 퀘스트에 필요한 물건에 다가가 [[key:interact]] 키를 누르세요. 적이 떨어뜨린 것은 바로 내 것이 됩니다. 허리를 굽힐 필요도 없습니다.',
  'guide.ostravel.how-to-play.keys.title': '키',
  'guide.ostravel.how-to-play.keys.body': '게임의 기본 키입니다. 게임 메뉴의 단축키에서 하나하나 바꿀 수 있습니다.',
  'guide.ostravel.how-to-play.keys.action': '기능',
  'guide.ostravel.how-to-play.keys.key': '키',
  'guide.ostravel.how-to-play.devices.title': '터치 또는 게임패드로',
  'guide.ostravel.how-to-play.devices.body':
    '휴대전화나 태블릿에서는 왼쪽 엄지로 걷고 오른쪽 엄지로 둘러봅니다. 오른쪽 아래의 버튼 고리에 공격과 기술이 있고, 나머지는 모두 더 보기 버튼 뒤에 있습니다.\n게임패드는 버튼을 하나 누르면 바로 작동합니다. 왼쪽 스틱으로 걷고 오른쪽 스틱으로 둘러봅니다. 트리거를 누른 채 방향키나 버튼을 누르면 기술을 씁니다. 창에서는 왼쪽 스틱으로 항목을 옮겨 다닙니다.',
  'guide.ostravel.how-to-play.quest.title': '첫 퀘스트',
  'guide.ostravel.how-to-play.quest.body':
    '시작 지점은 {firstRegion}의 광장입니다. {firstGiver}에게 다가가 [[key:interact]] 키를 누르면 첫 퀘스트와 함께 이야기가 시작됩니다: {firstQuest}. 다음 할 일은 화면 옆 퀘스트 추적에, 장소는 지도([[key:map]])에 나옵니다.\n첫 퀘스트들은 나머지도 하나씩 가르쳐 줍니다. 물약 마시기, 찾은 장비 입기, 장비 강화하기. 전체 목록은 [[quests]] 쪽에 있습니다.',
  'guide.ostravel.how-to-play.auto.title': '자동 전투와 자동 여정',
  'guide.ostravel.how-to-play.auto.body':
    '[[key:toggleAutoBattle]] 키를 누르면 캐릭터가 서 있는 곳 주변의 적을 정리합니다. 스스로 기술을 고르고, 부족하면 물약을 마시고, 남은 적이 없으면 그 자리로 돌아옵니다. 직접 키로 걸으면 곧바로 따르고, 키를 놓으면 이끌어 온 자리를 지킵니다.\n자동 여정은 한 걸음 더 나아갑니다. 퀘스트 추적에서 시작하면 길을 걷고, 사람들과 이야기하고, 채집하고 싸우며 이야기를 헤쳐 나갑니다. 직접 결정해야 하는 곳에서는 기다립니다. 수업, 공방, 물건을 건네야 할 때입니다.',
  'guide.ostravel.how-to-play.dying.title': '죽음과 귀환',
  'guide.ostravel.how-to-play.dying.body':
    '누구나 가끔은 죽으며, 장비도 경험치도 잃지 않습니다. 영혼을 해방하면 그 지역의 묘지에서 깨어납니다. 시체로 달려가면 생명력을 일부 회복한 채 그 곁에서 일어납니다.\n시체가 적들 한가운데 있다면 묘지의 창백한 지킴이와 대화하세요. 바로 되살아나지만, 초반 몇 레벨이 지난 뒤에는 한동안 약해집니다.',
  'guide.ostravel.classes.lead': '직업마다 고유한 무기와 사거리가 있으며, 다른 직업은 배우지 못하는 기술을 익힙니다.',
  'guide.ostravel.classes.title': '모든 직업',
  'guide.ostravel.classes.weapon': '무기',
  'guide.ostravel.classes.damage': '피해',
  'guide.ostravel.classes.range': '사거리',
  'guide.ostravel.classes.skills': '기술',
  'guide.ostravel.classes.skillUnlocks.title': '기술 배우기',
  'guide.ostravel.classes.skillUnlocks.body':
    '처음에는 기술 {startingSkills}개로 시작합니다. 나머지는 성장하면서 저절로 익히며, 마지막 기술은 {lastSkillLevel}레벨에 배웁니다. 지식의 서로 {skillCap}레벨까지 더 연마하면 더 강해지거나 오래갑니다.\n그 밖에 직업마다 궁극기가 하나 있습니다. 처음부터 있으며, 공격으로 막대를 채울 때마다 쓸 수 있습니다.',
  'guide.ostravel.gear.lead':
    '장비는 {slots}개를 착용하며, 지금까지 키운 것을 잃지 않고 등급마다 새로 벼릴 수 있습니다.',
  'guide.ostravel.gear.inventory.title': '장비를 얻는 곳',
  'guide.ostravel.gear.inventory.body':
    '첫 장비 한 벌은 {firstRegion}에서 팝니다. 생물은 내 직업의 장비 중 아직 없는 것만 떨어뜨립니다. 강한 적은 더 자주, 거대한 적은 항상 떨어뜨립니다. 하나하나 직접 벼릴 수도 있으며, 그때는 운이 끼어들지 못합니다.',
  'guide.ostravel.gear.progression.title': '벼리기와 강화',
  'guide.ostravel.gear.progression.body':
    '공방([[key:crafting]])에서 금속과 묵철로 장비를 벼립니다. 두 번째 등급부터는 이전 등급의 같은 장비를 녹여 넣으며, 새 장비는 강화 수치와 새겨진 효과를 모두 이어받습니다.\n{scroll} 하나로 장비가 한 단계 강해지며, 최대 +{maxEnhancement}까지 올릴 수 있습니다. 첫 {safeSteps}단계는 항상 성공합니다. 그 뒤로는 두루마리만 날릴 수 있고, +{breakingStep} 단계부터는 실패하면 장비가 파괴됩니다. 도전하기 전에 {ward}을 지니세요. 장비 대신 부서집니다.\n실패할 수 있는 단계의 성공 확률: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    '속도는 이야기가 정합니다. 각 지역의 광석에는 그곳을 떠날 무렵 착용할 수 있는 최고 등급의 금속이 들어 있습니다.',
  'guide.ostravel.gear.progression': '등급별 비용',
  'guide.ostravel.gear.rankTitle': '{rarity} 등급',
  'guide.ostravel.gear.rankMeta': '개당 {metal} {metalCount}개, 묵철 {darksteel}',
  'guide.ostravel.gear.commonRequirement': '{level}레벨부터 착용. 이전 장비가 필요 없습니다.',
  'guide.ostravel.gear.previousItemRequirement': '{level}레벨부터 착용. 이전 등급의 같은 장비를 소모합니다.',
  'guide.ostravel.gear.metalConversion.title': '금속을 더 좋은 금속으로',
  'guide.ostravel.gear.metalConversion.body':
    '더 쓰지 않는 금속도 버려지지 않습니다. 공방에서 같은 금속 {conversion}개와 코퍼 조금이 다음 금속 하나가 됩니다. 느린 방법이니, 갈 수 있다면 알맞은 금속이 있는 곳에서 캐세요.',
  'guide.ostravel.gear.miningSources.title': '금속을 얻는 곳',
  'guide.ostravel.gear.miningSources.body':
    '광석은 모든 지역의 길가에 있으며, 어떤 곡괭이로도 캘 수 있습니다. 묵철이 든 광맥도 있습니다. 게시판의 일일 주문은 그 지역의 금속과 묵철로 보상합니다.',
  'guide.ostravel.gear.miningBands': '지역별 금속',
  'guide.ostravel.gear.miningBandTitle': '{first}~{last}번 지역',
  'guide.ostravel.gear.miningBandSingle': '{first}번 지역',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': '도감',
  'guide.ostravel.gear.codexBody':
    '{level}레벨부터 도감이 수집가에게 보상합니다. 재료를 가져가는 항목도 있고 보유한 것만 확인하는 항목도 있으며, 완성할 때마다 영구히 강해집니다.',
  'guide.ostravel.companions.lead':
    '탈것은 몸을 실어 주고, 정령은 힘을 빌려줍니다. 하나씩 곁에 두며, 고를 수 있는 것은 훨씬 많습니다.',
  'guide.ostravel.companions.spirits': '정령',
  'guide.ostravel.companions.spiritsBody':
    '정령은 {count}종입니다. 불러낸 정령은 공격, 방어, 명중을 높이고, 가끔 공격에 제 몫을 보탭니다.',
  'guide.ostravel.companions.mounts': '탈것',
  'guide.ostravel.companions.mountsBody':
    '조랑말에서 용까지, 탈것은 {count}종입니다. 좋은 탈것일수록 더 빨리 달리고, 공격을 재촉하고, 몸을 단단하게 해 줍니다.',
  'guide.ostravel.companions.gradeCount': '{lowestGrade}부터 {highestGrade}까지 {count}개 등급이 있습니다.',
  'guide.ostravel.companions.summon.title': '소환권, 확률, 합성',
  'guide.ostravel.companions.summon.body':
    '탈것과 정령은 소환권에 응답합니다. 탈것의 길은 {mountQuest} 퀘스트가, 정령의 길은 {spiritQuest} 퀘스트가 열어 주며, 둘 다 첫 소환권을 줍니다. 그 뒤로는 모든 게시판의 일일 주문이 하나씩 줍니다.\n{ticketOdds}\n{confirmedGrade} 등급 이상은 먼저 모습을 보이고, 받아들이면 내 것이 됩니다.\n필요 없는 것은 필요한 것으로 바꿀 수 있습니다. 같은 등급 {copies}마리를 합성하면 하나가 돌아옵니다. 다음 등급일 확률은 {fusionChance}이며, 아니면 같은 등급입니다. 한 번이라도 가졌던 종류는 합성해 없앤 뒤에도 힘을 조금씩 영구히 더해 줍니다.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': '새벽 탈것 소환권',
  'guide.ostravel.companions.mount-ticket-twilight': '황혼 탈것 소환권',
  'guide.ostravel.companions.spirit-ticket-dawn': '새벽 정령 소환권',
  'guide.ostravel.companions.spirit-ticket-sunset': '노을 정령 소환권',
  'guide.ostravel.companions.odd': '{grade} {chance}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} 위키',
  'guide.tagline': '시작하는 법과 찾아볼 만한 모든 것. 게임에서 바로 읽어 옵니다.',
  'guide.nav.home': '플레이어 안내서',
  'guide.nav.how-to-play': '플레이 방법',
  'guide.nav.classes': '직업',
  'guide.nav.gear': '장비',
  'guide.nav.companions': '동료',
  'guide.nav.world': '지역',
  'guide.nav.quests': '퀘스트',
  'guide.nav.dungeons': '던전',
  'guide.nav.faq': '질문',
  'guide.group.begin': '시작',
  'guide.group.character': '캐릭터',
  'guide.group.world': '세계',
  'guide.group.help': '도움말',
  'guide.description.home': 'Ostravel의 플레이 방법과 직업, 지역, 퀘스트, 장비, 던전을 찾아보세요.',
  'guide.description.how-to-play': 'Ostravel 첫걸음: 조작, 전투, 첫 퀘스트, 그리고 죽으면 일어나는 일.',
  'guide.description.classes': 'Ostravel의 모든 직업과 무기, 사거리, 기술.',
  'guide.description.gear': '장비 등급별 제작 비용, 금속 채굴지, 강화의 위험.',
  'guide.description.companions': 'Ostravel의 탈것과 정령: 부르는 법, 확률, 합성의 결과.',
  'guide.description.world': '원정의 모든 지역과 레벨, 사람, 생물, 금속, 퀘스트.',
  'guide.description.quests': 'Ostravel의 모든 퀘스트: 주요 이야기, 심부름, 게시판의 일일 주문.',
  'guide.description.dungeons': 'Ostravel 던전의 입구, 입장권으로 열리는 곳, 들어갈 수 있는 사람.',
  'guide.description.faq': '계정, 저장, 친구와 플레이, 속도 등에 대한 답.',
  'guide.play': '플레이',
  'guide.skip': '본문으로 건너뛰기',
  'guide.menu.open': '메뉴',
  'guide.menu.label': '쪽 목록',
  'guide.search.label': '위키 검색',
  'guide.search.placeholder': '검색',
  'guide.search.noResults': 'KAL7 위키에 결과가 없습니다. 다른 말로 찾아보세요.',
  'guide.search.typePage': '쪽',
  'guide.search.typeClass': '직업',
  'guide.search.typeAbility': '기술',
  'guide.search.typeZone': '지역',
  'guide.language.label': '언어',
  'guide.language.select': '언어 선택',
  'guide.breadcrumb.label': '현재 위치',
  'guide.breadcrumb.home': 'KAL7 위키',
  'guide.seq.label': '이어 읽기',
  'guide.seq.prev': '이전 쪽',
  'guide.seq.next': '다음 쪽',
  'guide.toc.heading': '이 쪽의 내용',
  'guide.notFound.title': '없는 페이지입니다',
  'guide.notFound.body':
    '주소가 오래되었거나 글자가 하나 더 들어갔을 수 있습니다. 찾던 것을 검색하거나 첫 쪽에서 시작하세요.',
  'guide.notFound.search': '위키 검색',
  'guide.notFound.home': '첫 쪽으로',
  'guide.ostravel.faq.lead': '자주 묻는 것에 대한 짧은 답입니다.',
  'guide.ostravel.faq.q1': '클래식과 KAL7, 무엇을 해야 하나요?',
  'guide.ostravel.faq.a1':
    '클래식은 느긋한 쪽입니다. 열린 땅을 탐험하고, 모든 전투를 직접 치르며, {classicCap}레벨까지 성장합니다. KAL7은 지역 {regions}곳을 지나 {levelCap}레벨까지 하나의 긴 이야기를 들려주며, 벼릴 장비와 모을 동료가 있고, 지켜보는 동안 캐릭터가 스스로 싸우고 여행할 수 있습니다. 둘 다 오프라인에서 부담 없이 해 볼 수 있습니다.',
  'guide.ostravel.faq.q2': '계정이 필요한가요?',
  'guide.ostravel.faq.a2':
    '오프라인에서는 필요 없습니다. 직업을 고르고 입장하세요. 온라인으로 하려면 시작 페이지에서 이름과 비밀번호로 가입합니다.',
  'guide.ostravel.faq.q3': '캐릭터가 저장되나요?',
  'guide.ostravel.faq.a3':
    '온라인에서는 그렇습니다. 서버가 캐릭터를 보관하며 어느 기기에서나 로그인할 수 있습니다. 오프라인에서는 아닙니다. 오프라인 세계는 페이지를 닫거나 새로 고치면 사라지고, 설정, 키, 단축바, 마지막 외형만 기억됩니다.',
  'guide.ostravel.faq.q4': '친구와 함께하려면 어떻게 하나요?',
  'guide.ostravel.faq.a4':
    '온라인에서 같은 서버를 고르세요. 그곳에서 친구를 우클릭해 파티에 초대하거나, 커뮤니티 창([[key:social]])에서 찾으세요. 일행 중 누군가의 컴퓨터로 하룻저녁 서버를 열 수도 있습니다.',
  'guide.ostravel.faq.q5': '게임이 왜 느린가요?',
  'guide.ostravel.faq.a5':
    '먼저 게임 메뉴의 그래픽에서 더 낮은 프리셋을 고르세요. 나아지지 않으면 게임 주소에 [[switch:diagnostics]] 항목을 붙이고 세계에 들어가세요. 짧은 검사가 이 기기에서 게임을 느리게 하는 원인과 해결 방법을 알려 줍니다.',
  'guide.ostravel.faq.q6': '직접 지도를 만들 수 있나요?',
  'guide.ostravel.faq.a6':
    '네, [[editor]]에서 만들 수 있습니다. 땅을 빚고 칠하고, 짓고 채운 다음, 클릭 한 번으로 직접 걸어 들어갑니다. 계정이 없으면 지도는 브라우저에 남습니다.',
  'guide.ostravel.faq.q7': '왜 소리가 안 나나요?',
  'guide.ostravel.faq.a7':
    '브라우저는 페이지를 클릭하거나 키를 누르기 전까지 소리를 내지 않습니다. 그래도 안 들리면 게임 메뉴를 여세요. 소리에서 음량을 조절하고, 음악은 거기서 따로 켜고 끕니다. 브라우저가 탭을 음소거했을 수도 있습니다.',
  'guide.ostravel.faq.q8': '끼어서 못 움직여요. 어떻게 빠져나오나요?',
  'guide.ostravel.faq.a8':
    '게임 메뉴에서 ‘끼임 탈출’을 고르고 숫자를 세는 동안 가만히 서 있으세요. 가장 가까운 묘지로 옮겨집니다. 전투 중에는 쓸 수 없고, {weakFrom}레벨부터는 한동안 약해집니다.',
  'guide.ostravel.faq.editor': '지도 편집기',
  'guide.ostravel.world.lead':
    '원정은 지역 {regions}곳을 차례로 지나갑니다. 지역마다 끝에 문이 있으며, 그곳의 이야기가 끝나면 열립니다.',
  'guide.ostravel.world.levels': '{first}~{last}레벨',
  'guide.ostravel.world.city': '도시',
  'guide.ostravel.world.people': '사람',
  'guide.ostravel.world.creatures': '생물',
  'guide.ostravel.world.metals': '금속',
  'guide.ostravel.world.quests': '퀘스트',
  'guide.ostravel.world.mapAlt': '{region} 지도',
  'guide.ostravel.world.land.vale': '강 골짜기',
  'guide.ostravel.world.land.marsh': '습지',
  'guide.ostravel.world.land.gale': '바람 부는 고지',
  'guide.ostravel.world.land.dusk': '황혼의 숲',
  'guide.ostravel.world.land.cave': '바위 분지',
  'guide.ostravel.world.land.haunt': '유령 깃든 땅',
  'guide.ostravel.world.land.peaks': '산지',
  'guide.ostravel.world.land.fen': '늪',
  'guide.ostravel.world.land.jungle': '밀림',
  'guide.ostravel.world.land.desert': '사막',
  'guide.ostravel.world.land.volcano': '화산',
  'guide.ostravel.world.land.ember': '그을린 땅',
  'guide.ostravel.world.land.frost': '눈벌판',
  'guide.ostravel.world.land.night': '밤의 땅',
  'guide.ostravel.world.region.m01-vila-do-vau':
    '늑대들이 한낮에 물가로 내려오기 전까지는 문을 잠근 적이 없던 여울목 마을. 모든 여정은 첫 불꽃이 가까이 있는 이곳 광장에서 시작됩니다.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    '갈대와 느린 물 사이로 난 둑길. 짐을 실은 수레가 홍수 기둥과 기둥 사이에서 사라집니다. 오래된 문이 여울목과 이어 주고, 매달린 다리 너머에서 숲이 시작됩니다.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    '곧은 길을 내려고 첫 나무를 베어 낸 날부터 침묵에 잠긴 오래된 숲. 그 길로 온 사람은 아무도 믿지 않는 사냥꾼들과, 함께 가고 싶어 하는 집 없는 정령들이 삽니다.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    '누군가 안에서 문을 열어 준 계단식 도시. 도시가 딛고 선 것은 성벽보다 오래되었고, 톱질로 끊겨 있습니다.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    '하룻밤 사이에 땅이 갈라졌고, 죽은 이들이 구경하러 일어났습니다. 대부분은 그저 궁금할 뿐이지만, 그렇다고 돌려보내기가 쉬운 것은 아닙니다.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    '이 납골당의 계단에는 죽은 이마다 하나씩 촛불이 탑니다. 요즘 촛불이 꺼져 가고, 내려가는 길을 알던 이들의 것이 먼저 꺼졌습니다.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    '이 뼈의 회랑에서는 누군가 사람들과 함께 묻힌 것을 달아 보고 꼬리표를 적습니다. 문 하나에는 문턱에 눈이 쌓여 있습니다.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    '지치지도 않고 북을 치는 망자들에게 포위된 안개 속의 요새. 사령관은 실내에서도 장갑을 끼며, 그럴 만한 까닭이 있습니다.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    '늪을 지나는 단 하나의 안전한 물길을 등불이 알려 주는데, 요즘은 등지기가 켠 것보다 많습니다. 틀린 등불을 따라가면 짐배들을 만납니다.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    '백 년 동안 말벗이 없던 왕이 바닥에서 다스리는 물에 잠긴 골짜기. 지나가려는 사람은 빛 하나를 내야 합니다.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    '집채만 한 뿌리 사이의 따뜻하고 고요한 물. 그 속에 짐배들이 가라앉아 있고, 그 위에 아주 커다란 무언가가 누워 있습니다. 등지기 아다는 늘 그렇듯 먼저 갔습니다.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    '아무 장부에도 없는 배 한 척이 모든 부두를 차지해 장사가 끊긴 항구 도시. 배는 다음 한사리에 떠납니다.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    '거짓 정오가 숨 한 번 쉴 동안 타오른 곳. 모래는 아직도 그림자를 품은 유리로 녹았습니다. 물이 귀하고, 그늘값을 받는 사람도 있습니다.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    '한 민족의 모든 무덤이 모인 곳. 그 왕들이 밤에 말을 하기 시작했고, 그중 하나는 제안을 받았습니다.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    '얇은 껍질 아래 잠든 화산. 앞사람의 발자국만 딛고 건너야 합니다. 비탈에서는 세상에서 가장 뛰어난 대장장이가 할 수 있는 한 느리게 망치질을 합니다.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    '수백 명이 태양을 만들고 있는 도시만 한 대장간. 아무도 포로가 아니며, 그래서 더 어렵습니다.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    '늑대와 순록이 나란히 눈밭을 가로질러 달아나고, 모든 것에 그림자가 둘입니다. 양털을 챙기고, 급한 이에게는 길을 비켜 주세요.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    '문 앞에서 얼어 가던 이들에게 한때 열리지 않았던 고갯길. 족장은 그 뒤로 잠을 설치고, 폭풍이 북쪽 길을 막고 있습니다.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    '언제나 아침이 오기 한 시간 전이며, 시계는 마지막 한 걸음을 떼지 않습니다. 사람들은 실을 따라 서로를 찾고, 이따금 아이의 웃음소리가 들립니다.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    '아직 깨지 않은 사람들을 위해 열두 겨울 동안 말끔히 가꾼, 창문이 노란 작은 마을. 등불 탑 위에서는 태양이 돌 하나씩 가려지고 있습니다.',
  'guide.ostravel.quests.lead': '원정의 모든 퀘스트를 만나는 순서대로 적었습니다. 이야기의 결말은 여기 없습니다.',
  'guide.ostravel.quests.catalog': '퀘스트 수',
  'guide.ostravel.quests.group.main': '주요 이야기',
  'guide.ostravel.quests.group.side': '곁가지 퀘스트',
  'guide.ostravel.quests.group.repeatable': '반복 퀘스트',
  'guide.ostravel.quests.campaign.title': '원정의 흐름',
  'guide.ostravel.quests.campaign.body':
    '주요 이야기는 하나의 사슬입니다. 퀘스트는 앞의 것에 이어지고, 한 지역의 마지막 퀘스트가 다음으로 가는 길을 엽니다. 그것만으로도 지역에 맞게 성장할 만큼 경험치를 얻습니다. 곁가지 퀘스트는 길에서 만난 사람들을 위한 짧은 심부름이며, 순서는 자유입니다.\n반복 퀘스트는 지역마다 게시판에 걸려 있습니다. 매일 돌아오며, 그때마다 게시판이 과제 {boardPicks}개를 골라 줍니다.',
  'guide.ostravel.quests.objectives.title': '무엇을 하게 되나요',
  'guide.ostravel.quests.objectives.body':
    '싸움은 일부일 뿐입니다. 발자국을 쫓고, 부서진 것을 고치고, 소식을 전하고, 도움이 올 때까지 자리를 지키고, 무사히 도착해야 할 사람들과 함께 걷습니다. 퀘스트에 속한 물건과 적은 나만의 것이어서 아무도 가져갈 수 없습니다.\n수업인 단계도 있습니다. 물약을 마시거나 장비를 벼리는 것처럼 직접 해 볼 때까지 기다리며, 그때 쓰이는 것은 수업이 마련해 줍니다.',
  'guide.ostravel.dungeons.lead': '누구에게나 열린 던전이 있고, 원정에 속해 입장권으로 열리는 던전이 있습니다.',
  'guide.ostravel.dungeons.open': '열린 던전',
  'guide.ostravel.dungeons.openBody': '클래식 지역에 있습니다. 입장권은 필요 없습니다.',
  'guide.ostravel.dungeons.ticketed': '입장권 던전',
  'guide.ostravel.dungeons.ticketedBody':
    '따로 문이 없습니다. 원정 퀘스트가 보내는 곳에 이르면 바로 시작됩니다. 혼자 들어가며, 하루 입장권 {cost}장이 듭니다. 입장권은 {cap}장까지 있으며 매일 {hour}:00 UTC에 채워집니다. 다음 주요 이야기 퀘스트에는 입장권이 필요 없습니다: {freeQuests}. 전투력은 생명력, 공격, 방어, 명중을 하나로 나타낸 수치입니다. 캐릭터 창([[key:char]])에서 자신의 전투력을 권장 수치와 비교해 보세요. 더 낮아도 들어갈 수 있습니다.',
  'guide.ostravel.dungeons.ticketName': '시험 {tier}',
  'guide.ostravel.dungeons.ticketMeta': '{level}레벨, {players}명 기준',
  'guide.ostravel.dungeons.recommended': '권장 전투력: {power}',
  'guide.words.idle':
    '어떻게 어디서 어디에서 어디에 어디 언제 왜 뭐예요 뭐야 뭔가요 무엇 무슨 뭐 하나요 되나요 인가요 있나요 나요 할수있나요 수있나요 있어요 해요 하는법 방법 하는 하면 하고 싶어요 알려줘 알려주세요 어떤 이게 그게 게임 얻나요 얻어요 얻는법 구하나요 합니다 습니다 할 수 있어 있다 있을까요 해야 좋아요 좋나요 싶어 저는 제가 내가 나는 이거 얻을 얻는 구할 구하는 -으로 -로 -에서 -에서는 -에게 -한테 -에 -은 -는 -이 -가 -을 -를 -도 -의 -과 -와 -이랑 -랑 -하고 -부터 -까지',
  'guide.words.verbs': '구매 사기 사요 팔기 열기 변경 바꾸기 고르기 선택 보기 시작 배우기 만들기',
  'guide.words.home.facts': '몇개 개수 숫자 규모 최대 만렙',
  'guide.words.home.journey': '스토리 줄거리 이야기 길이 끝 엔딩 시작',
  'guide.words.home.systems': '차이 차이점 버전 클래식 모드',
  'guide.words.home.pages': '목차 목록',
  'guide.words.how-to-play': '초보 초보자 뉴비 입문 튜토리얼 가이드 공략 팁 기본 조작법 시작하기 게임방법 게임하는법',
  'guide.words.how-to-play.modes': '혼자 솔로 싱글 멀티 서버 설치 다운로드 사라졌어요 사라짐 모드 오프라인 온라인',
  'guide.words.how-to-play.choosing':
    '시작 새로만들기 캐릭터생성 생성 선택 고르기 초보 쉬운 추천 서버 직업 직업추천 좋은직업 최강 뉴비 클래식',
  'guide.words.how-to-play.moving':
    '조작 이동 걷기 달리기 카메라 시점 확대 마우스 전투 싸우기 공격 타겟 조준 마법 쿨타임 대화 엔피시 줍기 전리품 아이템',
  'guide.words.how-to-play.keys': '단축키 키보드 키설정 키변경 버튼 조작 변경 바꾸기 점프 인벤토리 가방 열기 지도 채팅',
  'guide.words.how-to-play.devices':
    '핸드폰 휴대폰 모바일 스마트폰 태블릿 아이폰 안드로이드 터치 컨트롤러 게임패드 패드 조이스틱 폰',
  'guide.words.how-to-play.quest': '첫번째 다음퀘스트 어디로 길잃음 목표 표시',
  'guide.words.how-to-play.auto': '자동 자동사냥 자동전투 방치 방치형 노가다 파밍 사냥 잠수',
  'guide.words.how-to-play.dying':
    '죽으면 죽었어요 죽음 사망 부활 되살아 리스폰 묘지 시체 잃나요 잃어버 페널티 약화 쇠약',
  'guide.words.classes': '클래스 역할 캐릭터 직업',
  'guide.words.classes.all': '비교 무기 차이 선택 직업 사거리',
  'guide.words.classes.skillUnlocks': '스킬 마법 능력 훈련 수련 단련 배우기 배우는 해금 강화 스킬업 책 궁극기 필살기',
  'guide.words.class.warrior': '전사 탱커 탱크 기사 검사 대검 근접',
  'guide.words.class.elementalist': '마법사 법사 메이지 마법 불 얼음 번개 광역 지팡이',
  'guide.words.class.taoist': '힐러 힐 치유 회복 사제 성직자 수도사 지원 서포터',
  'guide.words.class.arbalist': '궁수 활 사수 사냥꾼 석궁 화살 원거리 도적 은신 투명 독',
  'guide.words.class.lancer': '창 창술사 창기사 기사 근접',
  'guide.words.gear': '아이템 장비템 갑옷 방어구 무기',
  'guide.words.gear.inventory':
    '갑옷 방어구 무기 투구 신발 반지 구매 사요 사기 사는곳 상점 상인 드롭 드랍 전리품 템파밍 좋은장비 새장비',
  'guide.words.gear.progression':
    '제작 만들기 크래프팅 대장장이 대장간 모루 작업장 갑옷 방어구 무기 무기강화 검 업그레이드 강화 마법부여 주문서 두루마리 깨지나요 깨졌어요 파괴 부서 잃나요 실패 위험 보호 성공확률 확률',
  'guide.words.gear.ranks':
    '색깔 색상 아이템색 희귀도 품질 등급 일반 희귀 영웅 전설 신화 흰색 초록 파랑 파란색 보라 보라색 주황 빨강 비용 가격 재료 조건 최고장비',
  'guide.words.gear.metalConversion': '교환 변환 바꾸기 녹이기 합치기 제련 남는 오래된 주괴 구리',
  'guide.words.gear.miningSources':
    '광석 광물 광산 채광 채굴 캐기 캐는 곡괭이 광맥 채집 수집 자원 재료 파밍 철 강철 묵철',
  'guide.words.gear.miningBands': '광석위치 광물위치 채굴장소 위치 장소 파밍 지도 철',
  'guide.words.gear.codex': '업적 도전과제 수집 컬렉션 도감 앨범 백과 영구보너스 보너스 보상',
  'guide.words.companions': '펫 애완동물 동물 소환수 파트너 컬렉션 도감 앨범',
  'guide.words.companions.spirits': '펫 애완동물 유령 요정 소환 버프 보너스',
  'guide.words.companions.mounts': '말 말타기 말을타 타기 승마 조랑말 마운트 용 드래곤 이동속도 빠르게이동',
  'guide.words.companions.summon':
    '가챠 뽑기 소환 티켓 확률 퍼센트 운 합성 융합 중복 해금 전설 영웅 희귀 앨범 도감 말 조랑말 탈것 마운트 용 드래곤 정령 펫 구매 사요',
  'guide.words.world': '지도 맵 월드맵 세계 지역 구역 사냥터 장소 도시 마을',
  'guide.words.land.vale': '강 계곡 초원 마을 시작지역',
  'guide.words.land.marsh': '늪지 습지 갈대',
  'guide.words.land.gale': '언덕 고원 유적 바람',
  'guide.words.land.dusk': '숲속 나무 삼림',
  'guide.words.land.cave': '동굴 지하 묘지',
  'guide.words.land.haunt': '유령 언데드 묘지 해골',
  'guide.words.land.peaks': '산맥 요새 성채 안개',
  'guide.words.land.fen': '늪지 습지',
  'guide.words.land.jungle': '정글 열대 맹그로브',
  'guide.words.land.desert': '모래 사구 피라미드 무덤',
  'guide.words.land.volcano': '용암 불꽃 마그마',
  'guide.words.land.ember': '용암 불꽃 잿더미 대장간',
  'guide.words.land.frost': '눈밭 설원 얼음 겨울 추운 툰드라',
  'guide.words.land.night': '어둠 밤중 어두운',
  'guide.words.quests': '임무 미션 의뢰 목록',
  'guide.words.quests.catalog': '몇개 개수 전체 총',
  'guide.words.quests.campaign':
    '레벨업 렙업 레벨 경험치 빠르게 빨리 육성 진행 다음지역 지역해금 해금 열기 막혔 일일퀘스트 일퀘 매일 서브퀘스트 게시판 순서',
  'guide.words.quests.objectives': '종류 호위 보호 방어 수집 처치 배달 전달 추적 막혔어요 완료 목표',
  'guide.words.quests.main': '메인퀘스트 메인스토리 챕터 목록',
  'guide.words.quests.side': '서브퀘스트 사이드 목록',
  'guide.words.quests.repeatable': '일일퀘스트 일퀘 매일 반복퀘스트 게시판 현상금',
  'guide.words.dungeons': '인스턴스 인던 시련',
  'guide.words.dungeons.open': '인던 클래식',
  'guide.words.dungeons.ticketed':
    '인던 입구 입장 티켓 횟수 제한 하루 초기화 리셋 시간 솔로 혼자 파티 전투력 점수 약해서 어려워 난이도 권장 조건 레벨',
  'guide.words.faq': '도움말 문제 문의 답변',
  'guide.words.faq.q1': '차이 비교 클래식 최대레벨 만렙 모드',
  'guide.words.faq.q2': '계정 회원가입 가입 로그인',
  'guide.words.faq.q3': '저장 세이브 진행상황 사라졌어요 사라짐 날아갔 새로고침 이어하기 기기 옮기기',
  'guide.words.faq.q4': '친구 친구랑 친구와 같이 함께 파티 초대 멀티 협동 서버',
  'guide.words.faq.q5':
    '렉 렉걸려 랙이 느려요 느림 버벅 끊김 끊겨요 프레임 성능 멈춤 멈춰요 그래픽 화질 저사양 컴퓨터 노트북',
  'guide.words.faq.q6': '에디터 편집기 맵만들기 만들기 제작 월드',
  'guide.words.faq.q7':
    '소리 소리가 안나요 사운드 음악 음량 볼륨 무음 음소거 안들려요 들려요 목소리 스피커 헤드폰 이어폰',
  'guide.words.faq.q8': '끼임 끼었어요 갇혔어요 갇힘 못움직여요 구멍 빠졌어요 탈출 바위 벽',
};
