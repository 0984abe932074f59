import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Cẩm nang người chơi',
  'guide.ostravel.home.title': 'Đứng cho vững, rồi tìm đường mà đi',
  'guide.ostravel.home.lead':
    'Giữa trưa, sói đứng ở bãi cạn qua sông, và có kẻ đang mang ánh sáng đi mất. Ở đây bạn học cách đuổi theo hắn, và tra cứu mọi thứ gặp trên đường.',
  'guide.ostravel.home.play': 'Chơi ngay',
  'guide.ostravel.home.learn': 'Học cách chơi',
  'guide.ostravel.home.facts': 'Trò chơi trong bốn con số',
  'guide.ostravel.home.factClasses': 'Lớp',
  'guide.ostravel.home.factMaps': 'Vùng',
  'guide.ostravel.home.factQuests': 'Nhiệm vụ',
  'guide.ostravel.home.factCap': 'Cấp cao nhất',
  'guide.ostravel.home.journey': 'Một con đường dài',
  'guide.ostravel.home.journeyBody':
    'Nó bắt đầu ở {firstRegion}, đi qua {regions} vùng và kết thúc dưới mặt trời bị che ở {lastRegion}. Bạn có thể tự đi, hoặc để nhân vật bước tiếp trong khi bạn ngắm.',
  'guide.ostravel.home.systems': 'Đây là trò chơi nào?',
  'guide.ostravel.home.systemsBody':
    'Ostravel chứa hai trò chơi trong cùng một bộ máy thế giới, và wiki này nói về KAL7: chiến dịch, lò rèn và bạn đồng hành của nó. Bản cổ điển là lựa chọn kia ở màn hình bắt đầu, với vùng đất, lớp và luật chơi riêng.',
  'guide.ostravel.home.pages': 'Tra cứu',
  'guide.ostravel.how-to-play.lead':
    'Không cần tải về, không cần tài khoản: mở trang ra, một phút sau bạn đã đứng ở bãi cạn. Đây là tất cả những gì cần cho buổi tối đầu tiên.',
  'guide.ostravel.how-to-play.modes.title': 'Ngoại tuyến hay trực tuyến',
  'guide.ostravel.how-to-play.modes.body':
    'Khi ngoại tuyến, cả thế giới chạy trong trình duyệt, cho riêng bạn và ngay tức thì. Nó tồn tại chừng nào trang còn mở: đóng trang là nhân vật mất. Chỉ thiết lập, phím, thanh kỹ năng và ngoại hình gần nhất được ghi nhớ.\nKhi trực tuyến, bạn chung máy chủ với người khác. Bạn đăng ký bằng tên và mật khẩu, và máy chủ giữ nhân vật cùng mọi thứ họ có, nên bạn có thể chơi tiếp từ máy khác.',
  'guide.ostravel.how-to-play.choosing.title': 'Chọn KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Khi ngoại tuyến, màn hình chọn lớp có hai nút phía trên các lớp: Cổ điển và KAL7. Hãy chọn KAL7, một trong {classes} lớp, một cái tên, rồi vào. Trang sẽ nhớ lựa chọn cho lần sau.\nKhi trực tuyến, mỗi máy chủ chạy một trong hai trò chơi, và danh sách máy chủ ghi rõ trò nào. Trang [[classes]] cho biết các lớp khác nhau thế nào; nếu không muốn nghĩ nhiều, hãy chọn {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Di chuyển, chọn mục tiêu và chiến đấu',
  'guide.ostravel.how-to-play.moving.body':
    'Đi bằng [[key:forward]], [[key:back]], [[key:strafeLeft]] và [[key:strafeRight]]. Giữ chuột phải và kéo để nhìn quanh và lái; con lăn đưa bạn lại gần.\nNhấn [[key:target]] để chọn kẻ địch gần nhất, hoặc nhấp vào nó. Sau đó [[key:attack]] bắt đầu tấn công, và các phím số dùng kỹ năng trên thanh. Mỗi kỹ năng tốn mana rồi cần một lúc mới dùng lại được. Đòn đánh của bạn còn làm đầy một thanh đo, và khi đầy, tuyệt chiêu đã sẵn sàng.\nLại gần một người, hoặc một vật cần cho nhiệm vụ, rồi nhấn [[key:interact]]. Thứ kẻ địch làm rơi thuộc về bạn ngay: khỏi phải cúi xuống nhặt.',
  'guide.ostravel.how-to-play.keys.title': 'Các phím',
  'guide.ostravel.how-to-play.keys.body':
    'Đây là các phím có sẵn của trò chơi. Bạn có thể đổi từng phím trong trình đơn trò chơi, mục Phím tắt.',
  'guide.ostravel.how-to-play.keys.action': 'Tác dụng',
  'guide.ostravel.how-to-play.keys.key': 'Phím',
  'guide.ostravel.how-to-play.devices.title': 'Bằng cảm ứng hoặc tay cầm',
  'guide.ostravel.how-to-play.devices.body':
    'Trên điện thoại hoặc máy tính bảng, ngón cái trái để đi và ngón cái phải để nhìn quanh. Vòng nút ở góc dưới bên phải chứa đòn tấn công và kỹ năng, còn mọi thứ khác nằm sau nút Thêm.\nTay cầm hoạt động ngay khi bạn nhấn một nút của nó. Cần trái để đi, cần phải để nhìn; giữ một cò rồi nhấn nút hướng hoặc nút mặt để dùng kỹ năng. Trong cửa sổ, cần trái chuyển giữa các mục.',
  'guide.ostravel.how-to-play.quest.title': 'Nhiệm vụ đầu tiên',
  'guide.ostravel.how-to-play.quest.body':
    'Bạn bắt đầu ở quảng trường {firstRegion}. Hãy tìm {firstGiver} và nhấn [[key:interact]]: câu chuyện mở đầu bằng {firstQuest}. Phần theo dõi cạnh khung hình cho biết việc kế tiếp, và bản đồ ([[key:map]]) chỉ nơi cần đến.\nCác nhiệm vụ đầu cũng dạy bạn phần còn lại, mỗi lần một điều: uống thuốc, mặc đồ tìm được, và làm đồ mạnh hơn. Tất cả đều có ở trang [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Tự động đánh và tự hành trình',
  'guide.ostravel.how-to-play.auto.body':
    'Nhấn [[key:toggleAutoBattle]], và nhân vật dọn sạch kẻ địch quanh chỗ đang đứng. Nhân vật tự chọn kỹ năng, uống thuốc khi sắp cạn, và trở lại chỗ đó khi không còn gì. Hãy đi bằng phím của bạn, nhân vật nghe theo ngay; buông tay, nhân vật giữ nơi bạn đã dẫn tới.\nTự hành trình còn đi xa hơn. Hãy bật nó ở phần theo dõi nhiệm vụ, và nhân vật đi theo đường, nói chuyện với mọi người, thu thập và chiến đấu xuyên suốt câu chuyện. Nhân vật chờ bạn ở những chỗ chỉ bạn mới quyết định được: các bài học, trong xưởng, và khi phải giao hàng.',
  'guide.ostravel.how-to-play.dying.title': 'Chết, và trở lại',
  'guide.ostravel.how-to-play.dying.body':
    'Ai rồi cũng có lúc chết, và bạn không mất trang bị hay kinh nghiệm. Hãy thả linh hồn và bạn tỉnh dậy ở nghĩa trang của vùng. Chạy về chỗ xác, và bạn đứng dậy bên cạnh với một phần máu.\nNếu xác nằm giữa quá nhiều kẻ địch, hãy nói chuyện với Người Giữ Nhợt Nhạt ở nghĩa trang. Bạn trở lại ngay, nhưng sau vài cấp đầu, việc đó khiến bạn yếu đi một lúc.',
  'guide.ostravel.classes.lead':
    'Mỗi lớp có vũ khí riêng, chiến đấu ở tầm riêng, và học những kỹ năng không lớp nào khác có.',
  'guide.ostravel.classes.title': 'Mọi lớp',
  'guide.ostravel.classes.weapon': 'Vũ khí',
  'guide.ostravel.classes.damage': 'Sát thương',
  'guide.ostravel.classes.range': 'Tầm',
  'guide.ostravel.classes.skills': 'Kỹ năng',
  'guide.ostravel.classes.skillUnlocks.title': 'Học kỹ năng',
  'guide.ostravel.classes.skillUnlocks.body':
    'Bạn bắt đầu với {startingSkills} kỹ năng. Các kỹ năng khác tự đến khi bạn lên cấp, cái cuối ở cấp {lastSkillLevel}. Mỗi kỹ năng có thể học sâu thêm bằng Sách Tri Thức, đến cấp {skillCap}: khi đó nó đánh mạnh hơn hoặc kéo dài hơn.\nNgoài ra lớp nào cũng có một tuyệt chiêu. Nó có từ đầu, và sẵn sàng mỗi khi đòn đánh làm đầy thanh đo.',
  'guide.ostravel.gear.lead':
    'Bạn mặc {slots} món, và mỗi món có thể rèn lại, hết bậc này đến bậc khác, mà không mất những gì bạn đã bỏ công vào.',
  'guide.ostravel.gear.inventory.title': 'Trang bị đến từ đâu',
  'guide.ostravel.gear.inventory.body':
    'Bộ đầu tiên có bán ở {firstRegion}. Sinh vật rơi đồ cho lớp của bạn, và chỉ những món bạn chưa có. Kẻ địch mạnh rơi thường xuyên hơn, kẻ địch lớn thì luôn rơi. Bạn cũng có thể tự rèn từng món, khỏi phải trông vào may rủi.',
  'guide.ostravel.gear.progression.title': 'Rèn và cường hóa',
  'guide.ostravel.gear.progression.body':
    'Trong xưởng ([[key:crafting]]), bạn rèn một món từ kim loại và Hắc Thiết. Từ bậc hai trở đi, món tương ứng của bậc trước được nấu chảy vào đó, và món mới giữ mức cường hóa cùng mọi thứ đã khắc lên.\nMột {scroll} làm món đồ mạnh thêm một mức, tối đa +{maxEnhancement}. {safeSteps} mức đầu luôn thành công. Sau đó có thể phí mất cuộn, và từ mức +{breakingStep} trở đi, thất bại sẽ phá hủy món đồ. Hãy mang một {ward} trước khi liều: nó vỡ thay cho trang bị của bạn.\nTỷ lệ thành công của những mức có thể thất bại: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Câu chuyện định nhịp độ: quặng ở mỗi vùng chứa kim loại của bậc tốt nhất bạn mặc được khi rời vùng đó.',
  'guide.ostravel.gear.progression': 'Giá của mỗi bậc',
  'guide.ostravel.gear.rankTitle': 'Bậc {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} và {darksteel} Hắc Thiết mỗi món',
  'guide.ostravel.gear.commonRequirement': 'Mặc từ cấp {level}. Không cần món trước đó.',
  'guide.ostravel.gear.previousItemRequirement': 'Mặc từ cấp {level}. Tiêu hao món tương ứng của bậc trước.',
  'guide.ostravel.gear.metalConversion.title': 'Đổi kim loại lấy kim loại tốt hơn',
  'guide.ostravel.gear.metalConversion.body':
    'Kim loại bạn không cần nữa cũng không uổng. Trong xưởng, {conversion} miếng cùng loại, thêm ít đồng, thành một miếng loại kế tiếp. Cách này chậm, nên nếu đến được thì hãy đào ở nơi có đúng kim loại cần.',
  'guide.ostravel.gear.miningSources.title': 'Kim loại đến từ đâu',
  'guide.ostravel.gear.miningSources.body':
    'Quặng nằm cạnh đường ở mọi vùng, và cuốc chim nào cũng dùng được. Vài mạch còn có cả Hắc Thiết. Đơn hàng hằng ngày ở mỗi bảng tin trả bằng kim loại của vùng và Hắc Thiết.',
  'guide.ostravel.gear.miningBands': 'Vùng nào có kim loại nào',
  'guide.ostravel.gear.miningBandTitle': 'Vùng {first} đến {last}',
  'guide.ostravel.gear.miningBandSingle': 'Vùng {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Bách Thư',
  'guide.ostravel.gear.codexBody':
    'Từ cấp {level}, Bách Thư thưởng cho người sưu tầm. Có mục lấy vật liệu của bạn, có mục chỉ xem bạn đang có gì, và mỗi mục hoàn thành giúp bạn mạnh lên vĩnh viễn.',
  'guide.ostravel.companions.lead':
    'Thú cưỡi chở bạn, tinh linh cho bạn mượn sức mạnh. Mỗi loại có một con ở bên bạn, và còn nhiều con nữa để chọn.',
  'guide.ostravel.companions.spirits': 'Tinh linh',
  'guide.ostravel.companions.spiritsBody':
    'Có {count} tinh linh. Con bạn gọi đến tăng sức công, sức thủ và độ chính xác, và thỉnh thoảng góp thêm điều gì đó của riêng nó vào đòn đánh của bạn.',
  'guide.ostravel.companions.mounts': 'Thú cưỡi',
  'guide.ostravel.companions.mountsBody':
    'Có {count} thú cưỡi, từ ngựa lùn đến rồng. Con tốt hơn chạy nhanh hơn, khiến bạn đánh mau hơn và khó bị thương hơn.',
  'guide.ostravel.companions.gradeCount': 'Chúng có {count} bậc, từ {lowestGrade} đến {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Vé, tỉ lệ và ghép',
  'guide.ostravel.companions.summon.body':
    'Thú cưỡi và tinh linh đáp lại vé. {mountQuest} mở đường đến thú cưỡi, {spiritQuest} mở đường đến tinh linh, và cả hai cho bạn vé để bắt đầu. Sau đó đơn hàng hằng ngày ở mỗi bảng tin trả mỗi loại một vé.\n{ticketOdds}\nNhững con từ bậc {confirmedGrade} trở lên hiện ra cho bạn xem trước, và thuộc về bạn khi bạn nhận.\nNhững con bạn không cần có thể thành một con bạn cần: ghép {copies} con cùng bậc, bạn nhận lại một con. Cơ hội nó thuộc bậc kế tiếp là {fusionChance}; nếu không thì vẫn cùng bậc. Mỗi loài bạn từng có tăng thêm chút sức mạnh vĩnh viễn, kể cả sau khi bạn đã ghép mất nó.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Vé bình minh cho thú cưỡi',
  'guide.ostravel.companions.mount-ticket-twilight': 'Vé chạng vạng cho thú cưỡi',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Vé bình minh cho tinh linh',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Vé hoàng hôn cho tinh linh',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki {brand}',
  'guide.tagline': 'Cách bắt đầu, và mọi thứ đáng tra cứu, đọc thẳng từ trò chơi.',
  'guide.nav.home': 'Cẩm nang',
  'guide.nav.how-to-play': 'Cách chơi',
  'guide.nav.classes': 'Lớp',
  'guide.nav.gear': 'Trang bị',
  'guide.nav.companions': 'Bạn đồng hành',
  'guide.nav.world': 'Các vùng',
  'guide.nav.quests': 'Nhiệm vụ',
  'guide.nav.dungeons': 'Hầm ngục',
  'guide.nav.faq': 'Hỏi đáp',
  'guide.group.begin': 'Bắt đầu',
  'guide.group.character': 'Nhân vật',
  'guide.group.world': 'Thế giới',
  'guide.group.help': 'Trợ giúp',
  'guide.description.home': 'Học cách chơi Ostravel, và tra cứu các lớp, vùng, nhiệm vụ, trang bị và hầm ngục.',
  'guide.description.how-to-play':
    'Những bước đầu trong Ostravel: điều khiển, chiến đấu, nhiệm vụ đầu tiên, và chuyện gì xảy ra khi bạn chết.',
  'guide.description.classes': 'Mọi lớp của Ostravel với vũ khí, tầm đánh và tất cả kỹ năng.',
  'guide.description.gear': 'Mỗi bậc trang bị tốn gì để rèn, kim loại đào ở đâu, và cường hóa có rủi ro gì.',
  'guide.description.companions': 'Thú cưỡi và tinh linh trong Ostravel: gọi thế nào, tỉ lệ ra sao, và ghép để làm gì.',
  'guide.description.world': 'Mọi vùng của chiến dịch với cấp độ, người, sinh vật, kim loại và nhiệm vụ.',
  'guide.description.quests':
    'Mọi nhiệm vụ của Ostravel: cốt truyện chính, việc vặt, và đơn hàng hằng ngày ở các bảng tin.',
  'guide.description.dungeons': 'Lối vào các hầm ngục của Ostravel ở đâu, vé mở được gì, và cho ai.',
  'guide.description.faq': 'Giải đáp về tài khoản, lưu trữ, chơi cùng bạn bè, tốc độ và nhiều điều khác.',
  'guide.play': 'Chơi',
  'guide.skip': 'Đến nội dung trang',
  'guide.menu.open': 'Trình đơn',
  'guide.menu.label': 'Các trang',
  'guide.search.label': 'Tìm trong wiki',
  'guide.search.placeholder': 'Tìm',
  'guide.search.noResults': 'Không có kết quả trong wiki KAL7. Hãy thử từ khác.',
  'guide.search.typePage': 'Trang',
  'guide.search.typeClass': 'Lớp',
  'guide.search.typeAbility': 'Kỹ năng',
  'guide.search.typeZone': 'Vùng',
  'guide.language.label': 'Ngôn ngữ',
  'guide.language.select': 'Chọn ngôn ngữ',
  'guide.breadcrumb.label': 'Bạn đang ở đâu',
  'guide.breadcrumb.home': 'Wiki KAL7',
  'guide.seq.label': 'Đọc tiếp',
  'guide.seq.prev': 'Trang trước',
  'guide.seq.next': 'Đọc tiếp',
  'guide.toc.heading': 'Trên trang này',
  'guide.notFound.title': 'Trang này không tồn tại',
  'guide.notFound.body': 'Địa chỉ có thể đã cũ, hoặc thừa một chữ. Hãy tìm thứ bạn muốn, hoặc bắt đầu từ trang đầu.',
  'guide.notFound.search': 'Tìm trong wiki',
  'guide.notFound.home': 'Về trang đầu',
  'guide.ostravel.faq.lead': 'Trả lời ngắn cho những câu hay được hỏi nhất.',
  'guide.ostravel.faq.q1': 'Cổ điển hay KAL7: nên chơi bản nào?',
  'guide.ostravel.faq.a1':
    'Bản cổ điển chậm hơn: bạn khám phá những vùng đất rộng mở, tự đánh từng trận và lên đến cấp {classicCap}. KAL7 kể một câu chuyện dài qua {regions} vùng, đến cấp {levelCap}, có trang bị để rèn và bạn đồng hành để sưu tập, và nhân vật có thể tự đánh, tự đi trong khi bạn ngắm. Bạn có thể thử cả hai khi ngoại tuyến mà không mất gì.',
  'guide.ostravel.faq.q2': 'Có cần tài khoản không?',
  'guide.ostravel.faq.a2':
    'Chơi ngoại tuyến thì không: chọn lớp rồi vào. Để chơi trực tuyến, bạn đăng ký bằng tên và mật khẩu ở trang bắt đầu.',
  'guide.ostravel.faq.q3': 'Nhân vật của tôi có được giữ lại không?',
  'guide.ostravel.faq.a3':
    'Khi trực tuyến thì có: máy chủ giữ nhân vật, và bạn đăng nhập được từ máy nào cũng được. Khi ngoại tuyến thì không. Thế giới ngoại tuyến tồn tại đến khi bạn đóng hoặc tải lại trang, và chỉ thiết lập, phím, thanh kỹ năng và ngoại hình gần nhất được ghi nhớ.',
  'guide.ostravel.faq.q4': 'Chơi cùng bạn bè thế nào?',
  'guide.ostravel.faq.a4':
    'Hãy chọn cùng một máy chủ trực tuyến. Ở đó, nhấp phải vào người bạn để mời vào tổ đội, hoặc mở cửa sổ xã hội ([[key:social]]) để tìm. Một người trong nhóm cũng có thể tự mở máy chủ cho buổi tối trên máy của mình.',
  'guide.ostravel.faq.q5': 'Vì sao trò chơi chậm?',
  'guide.ostravel.faq.a5':
    'Trước hết hãy mở trình đơn trò chơi và chọn mức thấp hơn trong Đồ họa. Nếu không đỡ, hãy thêm [[switch:diagnostics]] vào địa chỉ trò chơi và vào một thế giới: một lượt quét ngắn sẽ cho biết điều gì làm máy bạn chậm, và nên làm gì.',
  'guide.ostravel.faq.q6': 'Tôi có thể tự làm bản đồ không?',
  'guide.ostravel.faq.a6':
    'Có, trong [[editor]]. Bạn nặn đất và tô màu, xây dựng và cho người vào ở, rồi tự bước vào chỉ với một cú nhấp. Không có tài khoản thì bản đồ ở lại trong trình duyệt.',
  'guide.ostravel.faq.q7': 'Vì sao không có tiếng?',
  'guide.ostravel.faq.a7':
    'Trình duyệt giữ trang im lặng cho đến khi bạn nhấp vào trang hoặc nhấn một phím. Nếu không phải vậy, hãy mở trình đơn trò chơi: âm lượng nằm trong Âm thanh, và nhạc có công tắc riêng ở đó. Cũng có thể trình duyệt đã tắt tiếng thẻ này.',
  'guide.ostravel.faq.q8': 'Tôi bị kẹt. Làm sao thoát ra?',
  'guide.ostravel.faq.a8':
    'Hãy mở trình đơn trò chơi, chọn “Thoát kẹt” và đứng yên trong lúc đếm ngược: bạn sẽ được đưa đến nghĩa trang gần nhất. Đang chiến đấu thì không dùng được, và từ cấp {weakFrom}, việc đó khiến bạn yếu đi một lúc.',
  'guide.ostravel.faq.editor': 'trình tạo bản đồ',
  'guide.ostravel.world.lead':
    'Chiến dịch đi qua {regions} vùng, hết vùng này đến vùng khác. Mỗi vùng kết thúc ở một cánh cổng, mở ra khi câu chuyện của vùng đã kể xong.',
  'guide.ostravel.world.levels': 'Cấp {first}–{last}',
  'guide.ostravel.world.city': 'Thành phố',
  'guide.ostravel.world.people': 'Người',
  'guide.ostravel.world.creatures': 'Sinh vật',
  'guide.ostravel.world.metals': 'Kim loại',
  'guide.ostravel.world.quests': 'Nhiệm vụ',
  'guide.ostravel.world.mapAlt': 'Bản đồ {region}',
  'guide.ostravel.world.land.vale': 'Thung lũng sông',
  'guide.ostravel.world.land.marsh': 'Đầm lầy',
  'guide.ostravel.world.land.gale': 'Cao nguyên lộng gió',
  'guide.ostravel.world.land.dusk': 'Rừng chạng vạng',
  'guide.ostravel.world.land.cave': 'Lòng chảo đá',
  'guide.ostravel.world.land.haunt': 'Đất ma ám',
  'guide.ostravel.world.land.peaks': 'Núi cao',
  'guide.ostravel.world.land.fen': 'Đồng lầy',
  'guide.ostravel.world.land.jungle': 'Rừng rậm',
  'guide.ostravel.world.land.desert': 'Sa mạc',
  'guide.ostravel.world.land.volcano': 'Núi lửa',
  'guide.ostravel.world.land.ember': 'Đất cháy',
  'guide.ostravel.world.land.frost': 'Đồng tuyết',
  'guide.ostravel.world.land.night': 'Miền đêm',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Ngôi làng bên bãi cạn qua sông, chưa từng khóa cửa, cho đến khi sói xuống mép nước giữa trưa. Mọi hành trình bắt đầu ở quảng trường làng, gần tia lửa đầu tiên.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Con đường đắp qua lau sậy và làn nước chậm, nơi những cỗ xe chở nặng biến mất giữa hai cột lũ. Một cánh cổng cũ nối nó với bãi cạn, còn qua cầu treo là đến rừng.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Khu rừng già đã lặng đi khi cây đầu tiên bị đốn để làm một con đường thẳng. Ở đây có những thợ săn chẳng tin ai đến bằng con đường ấy, và những tinh linh vô gia cư muốn đi cùng bạn.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Thành phố trên các bậc thềm, với cánh cổng đã có người mở từ bên trong. Thứ đỡ bên dưới nó còn già hơn tường thành, và đã bị cưa đứt.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Mặt đất ở đây toạc ra chỉ trong một đêm, và người chết dậy xem. Phần lớn họ chỉ tò mò, nhưng đưa họ về cũng chẳng dễ hơn.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Nến cháy dọc cầu thang những hầm mộ này, mỗi ngọn cho một người đã khuất. Gần đây nến cứ tắt dần, và những người biết đường xuống là những người đi trước tiên.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'Trong những hành lang xương này, có kẻ cân những thứ người ta được chôn cùng và viết nhãn cho từng món. Một trong các cánh cửa có tuyết trên ngưỡng.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Pháo đài trong sương, bị người chết vây hãm, những kẻ đánh trống không biết mệt. Vị chỉ huy đeo găng cả trong nhà, và có lý do.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Đèn lồng đánh dấu luồng nước an toàn duy nhất qua đầm này, và gần đây số đèn nhiều hơn số người thắp đèn đã thắp. Đi theo nhầm ngọn, bạn sẽ gặp những chiếc xà lan.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Thung lũng ngập nước, được cai trị từ đáy bởi một vị vua trăm năm không có khách. Ai muốn qua thì trả cho ông một ngọn đèn.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Nước ấm và lặng giữa những chiếc rễ cao như nhà, có xà lan chìm và một thứ rất lớn nằm trên chúng. Người thắp đèn Ada đã đi trước, như mọi khi.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Thành phố cảng không còn buôn bán, từ khi một con tàu chẳng có trong sổ của ai chiếm hết các bến. Nó sẽ ra khơi vào kỳ triều cường tới.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Một chính ngọ giả từng cháy ở đây, chỉ chừng một hơi thở, mà cát đã chảy thành thủy tinh, đến giờ còn giữ những cái bóng. Ở đây nước hiếm, và có người thu tiền bóng râm.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Lăng mộ của cả một dân tộc, nơi các vị vua đã bắt đầu nói chuyện ban đêm. Một vị trong số đó đã nhận được lời đề nghị.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Ngọn núi lửa ngủ dưới lớp vỏ mỏng, chỉ qua được bằng cách bước theo dấu chân người khác. Trên sườn núi, thợ rèn giỏi nhất thế gian đang nện búa chậm hết mức có thể.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Lò rèn lớn bằng cả thành phố, nơi hàng trăm người đang làm một mặt trời. Không ai là tù nhân, và chính vì thế mới khó hơn.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Sói và tuần lộc chạy trốn bên nhau qua miền tuyết này, và vật gì cũng có hai cái bóng. Hãy mang theo len, và tránh đường cho ai đang vội.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Con đèo có cánh cổng từng đóng im trước những người đang chết cóng. Từ đó ngài jarl ngủ không ngon, và một cơn bão khóa đường lên phương bắc.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Ở đây lúc nào cũng là giờ trước bình minh, và đồng hồ không chịu nhích bước cuối. Người ta tìm thấy nhau theo một sợi chỉ, và đôi khi có tiếng trẻ con cười.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Thị trấn nhỏ có những ô cửa vàng, được giữ gọn gàng suốt mười hai mùa đông cho những người chưa thức dậy. Trên tháp đèn, mặt trời đang bị che dần, từng viên đá một.',
  'guide.ostravel.quests.lead':
    'Mọi nhiệm vụ của chiến dịch, theo thứ tự bạn gặp. Không chỗ nào ở đây tiết lộ kết thúc câu chuyện.',
  'guide.ostravel.quests.catalog': 'Có bao nhiêu',
  'guide.ostravel.quests.group.main': 'Cốt truyện chính',
  'guide.ostravel.quests.group.side': 'Nhiệm vụ phụ',
  'guide.ostravel.quests.group.repeatable': 'Nhiệm vụ lặp lại',
  'guide.ostravel.quests.campaign.title': 'Chiến dịch diễn ra thế nào',
  'guide.ostravel.quests.campaign.body':
    'Cốt truyện chính là một chuỗi: mỗi nhiệm vụ nối tiếp nhiệm vụ trước, và nhiệm vụ cuối của một vùng mở đường sang vùng kế tiếp. Chỉ riêng nó cũng cho bạn đủ kinh nghiệm để theo kịp vùng đất. Nhiệm vụ phụ là việc vặt ngắn cho những người bạn gặp trên đường, làm theo thứ tự nào cũng được.\nNhiệm vụ lặp lại treo ở bảng tin mỗi vùng. Chúng trở lại mỗi ngày, và mỗi lần bảng chọn cho bạn {boardPicks} việc.',
  'guide.ostravel.quests.objectives.title': 'Bạn sẽ được nhờ làm gì',
  'guide.ostravel.quests.objectives.body':
    'Đánh nhau chỉ là một phần. Bạn lần theo dấu vết, sửa thứ bị hỏng, mang tin, giữ một chỗ đến khi có cứu viện, và đi bên những người phải đến nơi bình an. Đồ vật và kẻ địch thuộc nhiệm vụ của bạn là của riêng bạn, không ai giành được.\nVài bước là bài học. Chúng chờ đến khi bạn tự làm, như uống một lọ thuốc hay rèn một món đồ, và mang sẵn mọi thứ cần tiêu hao.',
  'guide.ostravel.dungeons.lead': 'Có hầm ngục mở cho mọi người, có hầm ngục thuộc chiến dịch và mở bằng vé.',
  'guide.ostravel.dungeons.open': 'Hầm ngục mở',
  'guide.ostravel.dungeons.openBody': 'Ở các vùng đất bản cổ điển. Không cần vé.',
  'guide.ostravel.dungeons.ticketed': 'Hầm ngục cần vé',
  'guide.ostravel.dungeons.ticketedBody':
    'Chúng không có cửa riêng. Khi một nhiệm vụ chiến dịch đưa bạn vào, hầm ngục bắt đầu ngay khi bạn đến nơi. Bạn vào một mình, và mất {cost} trong số vé hằng ngày. Bạn có {cap} vé, được nạp đầy mỗi ngày lúc {hour}:00 UTC. Những nhiệm vụ cốt truyện chính sau không cần vé: {freeQuests}. Lực chiến gộp máu, tấn công, phòng thủ và độ chính xác của bạn thành một con số: hãy so chỉ số của bạn, trong cửa sổ nhân vật ([[key:char]]), với mức đề xuất. Thấp hơn vẫn vào được.',
  'guide.ostravel.dungeons.ticketName': 'Thử thách {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Cấp {level}, dành cho {players} người chơi',
  'guide.ostravel.dungeons.recommended': 'Lực chiến đề xuất: {power}',
  'guide.words.idle':
    'tôi mình bạn tao mày nó chúng ta họ của này kia đó và hoặc hay nhưng không chưa là có được bị thì mà ở trong ngoài từ đến tới với cho về bằng khi nào lúc gì sao thế như làm cách đâu tại vì ai những các một muốn cần phải nên hãy đang đã sẽ rồi nữa cũng rất lấy kiếm tìm ra vào lên game trò chơi để xin giúp hỏi',
  'guide.words.verbs': 'mua bán mở đổi chọn xem bắt đầu học tạo nhận',
  'guide.words.home.facts': 'bao nhiêu số lượng tối đa tổng',
  'guide.words.home.journey': 'cốt truyện chuyện dài kết thúc bắt đầu phá đảo',
  'guide.words.home.systems': 'khác nhau phiên bản hai cổ điển chế độ',
  'guide.words.home.pages': 'mục lục chủ đề',
  'guide.words.how-to-play': 'hướng dẫn người mới tân thủ mẹo cơ bản điều khiển bắt đầu học chơi',
  'guide.words.how-to-play.modes':
    'một mình solo đơn nhiều người máy chủ server cài đặt tải mất biến offline online chế độ',
  'guide.words.how-to-play.choosing':
    'bắt đầu tạo nhân vật mới chọn tân thủ dễ máy chủ nghề lớp tốt nhất noob kal7 cổ điển',
  'guide.words.how-to-play.moving':
    'điều khiển di chuyển chạy đi camera phóng nhìn xoay chuột đánh chiến đấu tấn công nhắm bắn phép hồi chiêu nói chuyện npc nhặt đồ vật phẩm',
  'guide.words.how-to-play.keys': 'phím bàn tắt nút đổi nhảy túi balo hành trang mở bản đồ chat',
  'guide.words.how-to-play.devices':
    'điện thoại di động smartphone máy tính bảng iphone android ipad cảm ứng tay cầm joystick gamepad',
  'guide.words.how-to-play.quest': 'đầu tiên tiếp theo đi đâu lạc mục tiêu đánh dấu npc nhiệm vụ bản đồ',
  'guide.words.how-to-play.auto': 'tự động auto treo máy afk bot cày farm săn quái',
  'guide.words.how-to-play.dying': 'chết tử vong hồi sinh sống lại respawn nghĩa địa xác mất phạt yếu',
  'guide.words.classes': 'nghề nghiệp phái vai trò tướng nhân vật',
  'guide.words.classes.all': 'so sánh vũ khí chọn nghề lớp tầm',
  'guide.words.classes.skillUnlocks': 'skill chiêu thức phép năng lực huấn luyện tập mở khóa nâng cấp sách tuyệt ulti',
  'guide.words.class.warrior': 'chiến binh tank hiệp sĩ kiếm cận',
  'guide.words.class.elementalist': 'pháp sư phù thủy phép lửa băng sét gậy',
  'guide.words.class.taoist': 'hồi máu healer buff chữa trị mục sư thầy tu hỗ',
  'guide.words.class.arbalist': 'cung thủ xạ thợ săn nỏ tên tầm xa tàng hình độc',
  'guide.words.class.lancer': 'thương giáo hiệp sĩ',
  'guide.words.gear': 'đồ vật phẩm áo giáp vũ khí xịn',
  'guide.words.gear.inventory': 'áo giáp vũ khí mũ giày nhẫn mua cửa hàng thương nhân rơi drop loot đồ xịn mới',
  'guide.words.gear.progression':
    'chế tạo thợ rèn đe xưởng áo giáp vũ khí kiếm nâng cấp đập cộng phù phép cuộn giấy vỡ hỏng mất thất bại rủi ro bảo vệ tỉ lệ thành mạnh',
  'guide.words.gear.ranks':
    'màu sắc độ hiếm phẩm chất bậc thường sử thi huyền thoại trắng xanh tím cam đỏ giá nguyên liệu yêu cầu',
  'guide.words.gear.metalConversion': 'đổi chuyển nấu chảy kết hợp cũ thừa thỏi đồng',
  'guide.words.gear.miningSources':
    'quặng mỏ đào khai thác khoáng cuốc mạch thu thập nguyên liệu tài farm sắt thép hắc',
  'guide.words.gear.miningBands': 'quặng mỏ chỗ địa điểm farm đào bản đồ sắt',
  'guide.words.gear.codex': 'thành tựu tích sưu tập bộ album bách khoa thưởng vĩnh viễn phần quà',
  'guide.words.companions': 'thú cưng nuôi pet động vật sưu tập album',
  'guide.words.companions.spirits': 'thú cưng pet ma tiên triệu hồi buff thưởng',
  'guide.words.companions.mounts': 'ngựa cưỡi mount rồng tốc độ nhanh',
  'guide.words.companions.summon':
    'gacha quay rút triệu hồi xác suất phần trăm may mắn hợp nhất ghép trùng lặp huyền thoại sử thi hiếm album sưu tập ngựa cưỡi mount thú rồng linh hồn cưng pet mua',
  'guide.words.world': 'bản đồ thế giới khu vực map thành phố thị trấn làng nơi npc',
  'guide.words.land.vale': 'sông thung lũng cỏ làng',
  'guide.words.land.marsh': 'đầm lau sậy',
  'guide.words.land.gale': 'đồi tàn tích gió',
  'guide.words.land.dusk': 'rừng cây',
  'guide.words.land.cave': 'hang động hầm mộ',
  'guide.words.land.haunt': 'ma xác sống nghĩa địa xương',
  'guide.words.land.peaks': 'núi lâu đài pháo sương mù',
  'guide.words.land.fen': 'đầm lầy',
  'guide.words.land.jungle': 'nhiệt đới ngập mặn',
  'guide.words.land.desert': 'cát kim tự tháp lăng mộ',
  'guide.words.land.volcano': 'dung nham lửa',
  'guide.words.land.ember': 'dung nham lửa tro lò rèn',
  'guide.words.land.frost': 'tuyết băng đông lạnh',
  'guide.words.land.night': 'đêm tối',
  'guide.words.quests': 'quest công việc danh sách',
  'guide.words.quests.catalog': 'bao nhiêu số tổng',
  'guide.words.quests.campaign':
    'cấp level lên cày kinh nghiệm exp xp nhanh tiến độ tiếp theo vùng mở khóa cổng hằng hàng ngày phụ bảng thứ tự',
  'guide.words.quests.objectives': 'loại hộ tống bảo vệ phòng thủ thu thập giết giao theo dấu hoàn thành',
  'guide.words.quests.main': 'chính cốt truyện chương danh sách',
  'guide.words.quests.side': 'phụ tùy chọn danh sách',
  'guide.words.quests.repeatable': 'hằng hàng ngày lặp lại bảng thưởng',
  'guide.words.dungeons': 'phó bản dungeon thử thách',
  'guide.words.dungeons.open': 'phó bản dungeon cổ điển',
  'guide.words.dungeons.ticketed':
    'phó bản dungeon ticket lượt giới hạn ngày reset giờ solo một mình nhóm lực chiến điểm yếu khó độ đề nghị yêu cầu cấp',
  'guide.words.faq': 'trợ vấn đề trả lời faq',
  'guide.words.faq.q1': 'khác so sánh tốt cổ điển tối đa chế độ kal7',
  'guide.words.faq.q2': 'tài khoản đăng ký nhập login',
  'guide.words.faq.q3': 'lưu save tiến độ mất biến tải lại tiếp tục thiết bị chuyển',
  'guide.words.faq.q4': 'bạn bè cùng chung nhóm tổ đội party mời nhiều người coop server',
  'guide.words.faq.q5': 'lag giật đơ chậm fps hiệu năng treo đồ họa chất lượng máy yếu cũ pc laptop',
  'guide.words.faq.q6': 'trình chỉnh sửa tạo xây riêng thế giới',
  'guide.words.faq.q7': 'âm thanh tiếng nhạc âm lượng im lặng tắt tiếng nghe giọng loa tai nghe',
  'guide.words.faq.q8': 'kẹt mắc kẹt hố rơi thoát ra đá tường không di chuyển được',
};
