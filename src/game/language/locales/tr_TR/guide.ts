import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Oyuncu rehberi',
  'guide.ostravel.home.title': 'Önce ayağın alışsın, sonra yolunu bul',
  'guide.ostravel.home.lead':
    'Öğle vakti geçitte kurtlar duruyor, biri de ışığı götürüyor. Burada onun peşine nasıl düşüleceğini öğrenir, yolda karşına çıkan her şeye bakarsın.',
  'guide.ostravel.home.play': 'Şimdi oyna',
  'guide.ostravel.home.learn': 'Oynamayı öğren',
  'guide.ostravel.home.facts': 'Dört sayıyla oyun',
  'guide.ostravel.home.factClasses': 'Sınıf',
  'guide.ostravel.home.factMaps': 'Bölge',
  'guide.ostravel.home.factQuests': 'Görev',
  'guide.ostravel.home.factCap': 'En yüksek seviye',
  'guide.ostravel.home.journey': 'Uzun, tek bir yol',
  'guide.ostravel.home.journeyBody':
    'Yol {firstRegion} bölgesinde başlar, {regions} bölgeden geçer ve kararmış bir güneşin altında biter: {lastRegion}. Kendin yürüyebilir ya da karakterin sonraki adımı atarken izleyebilirsin.',
  'guide.ostravel.home.systems': 'Bu hangi oyun?',
  'guide.ostravel.home.systemsBody':
    'Ostravel tek dünya motorunda iki oyun barındırır; bu viki KAL7’yi anlatır: seferini, demirhanesini ve yoldaşlarını. Klasik, başlangıç ekranındaki öteki seçimdir; kendi diyarları, sınıfları ve kuralları vardır.',
  'guide.ostravel.home.pages': 'Bir şeye bak',
  'guide.ostravel.how-to-play.lead':
    'İndirme yok, hesap yok: sayfayı açtıktan bir dakika sonra geçidin başındasın. İlk akşam için gereken her şey burada.',
  'guide.ostravel.how-to-play.modes.title': 'Çevrimdışı mı, çevrimiçi mi?',
  'guide.ostravel.how-to-play.modes.body':
    'Çevrimdışıyken tüm dünya tarayıcında, yalnızca senin için ve hemen çalışır. Sayfası açık kaldığı sürece yaşar: kapatırsan karakter gider. Yalnızca ayarların, tuşların, eylem çubukların ve son görünümün hatırlanır.\nÇevrimiçiyken bir diyarı başkalarıyla paylaşırsın. Bir ad ve parolayla kaydolursun; diyar karakterini tüm varlığıyla saklar, başka bir makineden devam edebilirsin.',
  'guide.ostravel.how-to-play.choosing.title': 'KAL7’yi seçmek',
  'guide.ostravel.how-to-play.choosing.body':
    'Çevrimdışıyken sınıfını seçtiğin ekranda sınıfların üstünde iki düğme vardır: Klasik ve KAL7. KAL7’yi, {classes} sınıfından birini ve bir adı seç, gir. Sayfa seçimini sonrası için hatırlar.\nÇevrimiçiyken her diyarda iki oyundan biri oynanır; hangisi olduğunu diyar listesi yazar. Sınıfların farkını [[classes]] sayfası gösterir; kafa yormak istemezsen şunu al: {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Yürümek, hedef almak, dövüşmek',
  'guide.ostravel.how-to-play.moving.body':
    '[[key:forward]], [[key:back]], [[key:strafeLeft]] ve [[key:strafeRight]] ile yürü. Etrafa bakmak ve yön vermek için sağ fare düğmesini basılı tutup sürükle; tekerlek yaklaştırır.\nEn yakın düşman için [[key:target]] tuşuna bas ya da ona tıkla. Sonra [[key:attack]] saldırını başlatır, sayı tuşları eylem çubuğundaki becerileri kullanır. Her beceri mana harcar ve yeniden kullanılabilmesi için bir süre bekler. Darbelerin bir gösterge de doldurur; dolunca nihai becerin hazırdır.\nBir kişiye ya da görev için gereken bir şeye yaklaş ve [[key:interact]] tuşuna bas. Düşmanlarının düşürdükleri hemen senindir: eğilip almana gerek yok.',
  'guide.ostravel.how-to-play.keys.title': 'Tuşlar',
  'guide.ostravel.how-to-play.keys.body':
    'Oyun bu tuşlarla gelir. Her birini oyun menüsünde Tuşlar altında değiştirebilirsin.',
  'guide.ostravel.how-to-play.keys.action': 'Ne yapar',
  'guide.ostravel.how-to-play.keys.key': 'Tuş',
  'guide.ostravel.how-to-play.devices.title': 'Dokunarak ya da oyun koluyla',
  'guide.ostravel.how-to-play.devices.body':
    'Telefon ya da tablette sol baş parmağın yürür, sağ baş parmağın bakar. Sağ alt köşedeki düğme halkasında saldırın ve becerilerin vardır; geri kalan her şey Diğer düğmesinin ardındadır.\nOyun kolu, bir düğmesine basar basmaz çalışır. Sol çubuk yürür, sağ çubuk bakar; beceri kullanmak için bir tetiği basılı tutup bir yöne ya da yüz düğmesine bas. Pencerelerde sol çubuk öğeler arasında gezer.',
  'guide.ostravel.how-to-play.quest.title': 'İlk görevin',
  'guide.ostravel.how-to-play.quest.body':
    'Şu bölgenin meydanında başlarsın: {firstRegion}. {firstGiver} adlı kişiyi bul ve [[key:interact]] tuşuna bas; öykü şu görevle başlar: {firstQuest}. Görüntünün yanındaki takip sırada ne olduğunu söyler, harita ([[key:map]]) yerini gösterir.\nİlk görevler gerisini de birer birer öğretir: iksir içmeyi, bulduğunu kuşanmayı, onu güçlendirmeyi. Hepsi [[quests]] sayfasındadır.',
  'guide.ostravel.how-to-play.auto.title': 'Otomatik Savaş ve Otomatik Yolculuk',
  'guide.ostravel.how-to-play.auto.body':
    '[[key:toggleAutoBattle]] tuşuna bas; karakterin durduğu noktanın çevresini temizler. Becerilerini seçer, azalınca iksir içer ve bir şey kalmayınca o noktaya döner. Kendi tuşlarınla yürürsen hemen sana uyar; bırakırsan, götürdüğün yeri savunur.\nOtomatik Yolculuk daha da ileri gider. Görev takibinden başlat; yolu yürür, insanlarla konuşur, toplar ve öykü boyunca dövüşür. Yalnızca senin karar verebileceğin yerde bekler: derslerde, atölyede ve mal teslim edilecekken.',
  'guide.ostravel.how-to-play.dying.title': 'Ölmek ve dönmek',
  'guide.ostravel.how-to-play.dying.body':
    'Herkes ara sıra ölür; bu sana ne teçhizata ne deneyime mal olur. Ruhunu serbest bırak, bölgenin mezarlığında uyanırsın. Bedenine koş; yanında canının bir kısmıyla ayağa kalkarsın.\nÇok fazla düşmanın arasındaysa mezarlıktaki Solgun Bekçi’yle konuş. Hemen dönersin, ama ilk birkaç seviyeden sonra bu seni bir süre güçsüz bırakır.',
  'guide.ostravel.classes.lead':
    'Her sınıfın kendi silahı vardır, kendi erişiminde dövüşür ve başka hiçbirinde olmayan beceriler öğrenir.',
  'guide.ostravel.classes.title': 'Tüm sınıflar',
  'guide.ostravel.classes.weapon': 'Silah',
  'guide.ostravel.classes.damage': 'Hasar',
  'guide.ostravel.classes.range': 'Erişim',
  'guide.ostravel.classes.skills': 'Beceriler',
  'guide.ostravel.classes.skillUnlocks.title': 'Beceri öğrenmek',
  'guide.ostravel.classes.skillUnlocks.body':
    '{startingSkills} beceriyle başlarsın. Ötekiler yükseldikçe kendiliğinden gelir, sonuncusu {lastSkillLevel}. seviyede. Her biri Bilgi Kitaplarıyla {skillCap}. düzeye kadar çalışılabilir: o zaman daha sert vurur ya da daha uzun sürer.\nBunların yanında her sınıfın bir nihai becerisi vardır. En baştan beri senindir ve darbelerin göstergesini doldurunca hazırdır.',
  'guide.ostravel.gear.lead':
    '{slots} parça kuşanırsın; her biri kademe kademe yeniden dövülebilir ve ondan yaptığın hiçbir şey yitmez.',
  'guide.ostravel.gear.inventory.title': 'Teçhizat nereden gelir',
  'guide.ostravel.gear.inventory.body':
    'İlk takım satılıktır: {firstRegion}. Yaratıklar kendi sınıfın için parça düşürür, yalnızca henüz sende olmayanları. Güçlü düşmanlar daha sık, büyükler her zaman düşürür. Her parçayı kendin de dövebilirsin; o zaman şansın sözü geçmez.',
  'guide.ostravel.gear.progression.title': 'Dövmek ve güçlendirmek',
  'guide.ostravel.gear.progression.body':
    'Atölyede ([[key:crafting]]) metal ve karaçelikten parça döversin. İkinci kademeden sonra, önceki kademenin aynı parçası içinde eritilir; yenisi güçlendirmesini ve üstüne yazılmış her şeyi korur.\nBir {scroll}, parçayı bir adım güçlendirir, en çok +{maxEnhancement}. İlk {safeSteps} adım hep başarılıdır. Sonrasında parşömen boşa gidebilir; +{breakingStep} adımından itibaren başarısızlık parçayı yok eder. Buna kalkışmadan önce yanında şunu taşı: {ward}. Teçhizatının yerine o kırılır.\nBaşarısız olabilen adımların şansları: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Tempoyu öykü belirler: her bölgenin cevherinde, oradan ayrılırken kuşanabileceğin en iyi kademenin metali vardır.',
  'guide.ostravel.gear.progression': 'Her kademenin bedeli',
  'guide.ostravel.gear.rankTitle': '{rarity} kademe',
  'guide.ostravel.gear.rankMeta': 'Parça başına {metalCount} {metal} ve {darksteel} karaçelik',
  'guide.ostravel.gear.commonRequirement': '{level}. seviyeden itibaren kuşanılır. Önceki parça gerekmez.',
  'guide.ostravel.gear.previousItemRequirement':
    '{level}. seviyeden itibaren kuşanılır. Önceki kademenin aynı parçasını harcar.',
  'guide.ostravel.gear.metalConversion.title': 'Metali daha iyi metale çevirmek',
  'guide.ostravel.gear.metalConversion.body':
    'Ardında bıraktığın metal boşa gitmez. Atölyede bir türden {conversion} parça, biraz bakırla, sonraki türden bir parça olur. Yavaş bir yoldur; gidebiliyorsan doğru metalin yattığı yerde kaz.',
  'guide.ostravel.gear.miningSources.title': 'Metal nereden gelir',
  'guide.ostravel.gear.miningSources.body':
    'Her bölgenin yol kenarlarında cevher vardır, her kazma işe yarar. Bazı damarlarda karaçelik de bulunur. Her ilan panosunun günlük işleri, bölgelerinin metaliyle ve karaçelikle öder.',
  'guide.ostravel.gear.miningBands': 'Hangi bölgede hangi metal var',
  'guide.ostravel.gear.miningBandTitle': '{first}–{last}. bölgeler',
  'guide.ostravel.gear.miningBandSingle': '{first}. bölge',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Kodeks',
  'guide.ostravel.gear.codexBody':
    '{level}. seviyeden itibaren kodeks koleksiyoncuları ödüllendirir. Bazı kayıtları senden malzeme alır, bazıları yalnızca sende olana bakar; tamamladığın her biri seni temelli güçlendirir.',
  'guide.ostravel.companions.lead':
    'Binek seni taşır, ruh sana gücünü ödünç verir. Yanında her birinden bir tane olur, seçebileceğin ise pek çok.',
  'guide.ostravel.companions.spirits': 'Ruhlar',
  'guide.ostravel.companions.spiritsBody':
    '{count} ruh vardır. Çağırdığın, saldırına, savunmana ve nişanına katkı yapar; ara sıra da bir darbene kendinden bir şey katar.',
  'guide.ostravel.companions.mounts': 'Binekler',
  'guide.ostravel.companions.mountsBody':
    'Midilliden ejderhaya {count} binek vardır. İyileri daha hızlı koşar, darbelerini hızlandırır ve seni daha dayanıklı yapar.',
  'guide.ostravel.companions.gradeCount':
    '{count} derecede gelirler, en düşüğü {lowestGrade}, en yükseği {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Biletler, şanslar ve kaynaştırma',
  'guide.ostravel.companions.summon.body':
    'Binekler ve ruhlar biletle gelir. Binek yolunu açan görev: {mountQuest}; ruh yolunu açan görev: {spiritQuest}. İkisi de başlangıç için bilet verir. Sonrasında her ilan panosunun günlük işleri birer tane öder.\n{ticketOdds}\n{confirmedGrade} ve üstü derecedekiler önce kendini gösterir; kabul edince senin olur.\nGerekmeyenler, gereken birine dönüşebilir: aynı dereceden {copies} tane kaynaştır, bir tane geri alırsın. Sonraki dereceden olma şansı {fusionChance}; olmazsa aynı derecedendir. Sahip olduğun her tür, onu kaynaştırıp harcamış olsan bile, gücüne temelli biraz katkı yapar.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Binekler için şafak bileti',
  'guide.ostravel.companions.mount-ticket-twilight': 'Binekler için alacakaranlık bileti',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Ruhlar için şafak bileti',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Ruhlar için gün batımı bileti',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} Viki',
  'guide.tagline': 'Nasıl başlanır ve bakmaya değer her şey, doğrudan oyundan okunmuş hâliyle.',
  'guide.nav.home': 'Oyuncu Rehberi',
  'guide.nav.how-to-play': 'Nasıl Oynanır',
  'guide.nav.classes': 'Sınıflar',
  'guide.nav.gear': 'Teçhizat',
  'guide.nav.companions': 'Yoldaşlar',
  'guide.nav.world': 'Bölgeler',
  'guide.nav.quests': 'Görevler',
  'guide.nav.dungeons': 'Zindanlar',
  'guide.nav.faq': 'Sorular',
  'guide.group.begin': 'Başla',
  'guide.group.character': 'Karakter',
  'guide.group.world': 'Dünya',
  'guide.group.help': 'Yardım',
  'guide.description.home':
    'Ostravel oynamayı öğren; sınıflarına, bölgelerine, görevlerine, teçhizatına ve zindanlarına bak.',
  'guide.description.how-to-play': 'Ostravel’de ilk adımlar: kontroller, dövüş, ilk görev ve ölünce olanlar.',
  'guide.description.classes': 'Ostravel’in tüm sınıfları; silahları, erişimleri ve bütün becerileriyle.',
  'guide.description.gear':
    'Her teçhizat kademesini dövmenin bedeli, metalinin nereden çıktığı ve güçlendirmenin riski.',
  'guide.description.companions':
    'Ostravel’de binekler ve ruhlar: nasıl çağrılırlar, şansları ne, kaynaştırınca ne olur.',
  'guide.description.world': 'Seferin tüm bölgeleri; seviyeleri, kişileri, yaratıkları, metalleri ve görevleriyle.',
  'guide.description.quests': 'Ostravel’in tüm görevleri: ana öykü, yan işler ve ilan panolarının günlük işleri.',
  'guide.description.dungeons': 'Ostravel zindanlarına nereden girilir, bilet neyi, kime açar.',
  'guide.description.faq': 'Hesap, kayıt, arkadaşlarla oynama, hız ve daha fazlası üzerine yanıtlar.',
  'guide.play': 'Oyna',
  'guide.skip': 'Sayfaya geç',
  'guide.menu.open': 'Menü',
  'guide.menu.label': 'Sayfalar',
  'guide.search.label': 'Vikide ara',
  'guide.search.placeholder': 'Ara',
  'guide.search.noResults': 'KAL7 vikisinde sonuç yok. Başka bir sözcük dene.',
  'guide.search.typePage': 'Sayfa',
  'guide.search.typeClass': 'Sınıf',
  'guide.search.typeAbility': 'Beceri',
  'guide.search.typeZone': 'Bölge',
  'guide.language.label': 'Dil',
  'guide.language.select': 'Bir dil seç',
  'guide.breadcrumb.label': 'Bulunduğun yer',
  'guide.breadcrumb.home': 'KAL7 Vikisi',
  'guide.seq.label': 'Okumaya devam',
  'guide.seq.prev': 'Bundan önce',
  'guide.seq.next': 'Sıradaki',
  'guide.toc.heading': 'Bu sayfada',
  'guide.notFound.title': 'Böyle bir sayfa yok',
  'guide.notFound.body': 'Adres eski olabilir ya da bir harfi fazladır. Aklındakini ara ya da baştan başla.',
  'guide.notFound.search': 'Vikide ara',
  'guide.notFound.home': 'Ön sayfaya',
  'guide.ostravel.faq.lead': 'En çok sorulanlara kısa yanıtlar.',
  'guide.ostravel.faq.q1': 'Klasik mi, KAL7 mi: hangisini oynamalıyım?',
  'guide.ostravel.faq.a1':
    'Klasik daha yavaş olanıdır: açık diyarları keşfeder, her dövüşü kendin yapar ve {classicCap}. seviyeye dek büyürsün. KAL7, {regions} bölge boyunca, {levelCap}. seviyeye kadar tek bir uzun öykü anlatır; dövülecek teçhizatı ve toplanacak yoldaşları vardır, karakterin sen izlerken kendi başına dövüşüp yolculuk edebilir. İkisini de çevrimdışı, bir şey kaybetmeden deneyebilirsin.',
  'guide.ostravel.faq.q2': 'Hesap gerekli mi?',
  'guide.ostravel.faq.a2':
    'Çevrimdışı oynamak için hayır: bir sınıf seç ve gir. Çevrimiçi oynamak için başlangıç sayfasında bir ad ve parolayla kaydolursun.',
  'guide.ostravel.faq.q3': 'Karakterim saklanır mı?',
  'guide.ostravel.faq.a3':
    'Çevrimiçiyken evet: diyar karakterini saklar, her makineden giriş yapabilirsin. Çevrimdışıyken saklanmaz. Çevrimdışı dünya, sayfasını kapatana ya da yenileyene dek sürer; yalnızca ayarların, tuşların, eylem çubukların ve son görünümün hatırlanır.',
  'guide.ostravel.faq.q4': 'Arkadaşlarla nasıl oynarım?',
  'guide.ostravel.faq.a4':
    'Çevrimiçiyken aynı diyarı seçin. Orada grubuna davet etmek için bir arkadaşa sağ tıkla ya da onu bulmak için sosyal pencereyi ([[key:social]]) aç. Aranızdan biri akşamlığına kendi bilgisayarında bir diyar da açabilir.',
  'guide.ostravel.faq.q5': 'Oyun neden yavaş?',
  'guide.ostravel.faq.a5':
    'Önce oyun menüsünü aç ve Grafik altında daha düşük bir hazır ayar seç. İşe yaramazsa oyunun adresine [[switch:diagnostics]] ekle ve bir dünyaya gir: kısa bir tarama, makinende neyin yavaşlattığını ve ne yapılacağını söyler.',
  'guide.ostravel.faq.q6': 'Kendi haritamı yapabilir miyim?',
  'guide.ostravel.faq.a6':
    'Evet, şurada: [[editor]]. Araziyi biçimlendirir, boyar, üstüne yapılar kurar, canlılarla doldurur, sonra tek tıkla içine yürürsün. Hesabın yoksa haritaların tarayıcında kalır.',
  'guide.ostravel.faq.q7': 'Neden hiç ses yok?',
  'guide.ostravel.faq.a7':
    'Tarayıcılar, sen tıklayana ya da bir tuşa basana dek sayfayı sessiz tutar. Sorun bu değilse oyun menüsünü aç: ses düzeyleri Ses altındadır, müziğin de orada kendi anahtarı vardır. Sekmeyi tarayıcı da susturmuş olabilir.',
  'guide.ostravel.faq.q8': 'Sıkıştım. Nasıl kurtulurum?',
  'guide.ostravel.faq.a8':
    'Oyun menüsünü aç, “Kurtar”ı seç ve geri sayım sürerken kıpırdama: seni en yakın mezarlığa götürür. Savaşta işe yaramaz; {weakFrom}. seviyeden itibaren de seni bir süre güçsüz bırakır.',
  'guide.ostravel.faq.editor': 'harita düzenleyici',
  'guide.ostravel.world.lead':
    'Sefer, art arda {regions} bölgeden geçer. Her biri, öyküsü anlatılınca açılan bir kapıda biter.',
  'guide.ostravel.world.levels': 'Seviye {first}–{last}',
  'guide.ostravel.world.city': 'Şehir',
  'guide.ostravel.world.people': 'Kişiler',
  'guide.ostravel.world.creatures': 'Yaratıklar',
  'guide.ostravel.world.metals': 'Metaller',
  'guide.ostravel.world.quests': 'Görevler',
  'guide.ostravel.world.mapAlt': '{region} haritası',
  'guide.ostravel.world.land.vale': 'Irmak vadisi',
  'guide.ostravel.world.land.marsh': 'Bataklık',
  'guide.ostravel.world.land.gale': 'Rüzgârlı yayla',
  'guide.ostravel.world.land.dusk': 'Alacakaranlık koruları',
  'guide.ostravel.world.land.cave': 'Kayalık koyak',
  'guide.ostravel.world.land.haunt': 'Perili topraklar',
  'guide.ostravel.world.land.peaks': 'Dağlar',
  'guide.ostravel.world.land.fen': 'Sazlık',
  'guide.ostravel.world.land.jungle': 'Cangıl',
  'guide.ostravel.world.land.desert': 'Çöl',
  'guide.ostravel.world.land.volcano': 'Volkan',
  'guide.ostravel.world.land.ember': 'Kavruk topraklar',
  'guide.ostravel.world.land.frost': 'Kar düzlükleri',
  'guide.ostravel.world.land.night': 'Gece diyarı',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Bir ırmak geçidinde, kapılarını hiç kilitlememiş bir köy; ta ki kurtlar öğle vakti suya inene dek. Her yolculuk meydanında, kıvılcımların ilkine yakın başlar.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Sazların ve ağır suyun içinden geçen bir set yolu; yüklü arabalar iki taşkın direği arasında yok oluyor. Eski bir kapı onu geçide bağlar, asma köprünün ötesinde orman başlar.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Düz bir yol uğruna ilk ağacı kesilince susan eski bir orman. Burada o yoldan gelen hiç kimseye güvenmeyen avcılar ve seninle gelmek isteyen yurtsuz ruhlar yaşar.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Teraslar üstünde bir şehir; kapısını biri içeriden açmış. Üstünde durduğu şey surlarından eski ve testereyle kesilmiş.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Burada toprak tek gecede yarıldı, ölüler de bakmaya kalktı. Çoğu yalnızca meraklı; bu, onları eve yollamayı kolaylaştırmıyor.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Bu kriptaların merdivenlerinde mumlar yanar, her ölüye bir tane. Son zamanlarda sönüyorlar ve aşağı inen yolu bilenler ilk gidenler oldu.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'Bu kemikten galerilerde biri, insanların yanında gömülenleri tartıp etiketliyor. Kapılardan birinin eşiğinde kar var.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Sisin içinde bir kale; davul çalmaktan hiç yorulmayan ölüler kuşatmış. Komutanı içeride de eldiven giyer, nedeni var.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Bu bataklıktaki tek güvenli kanalı fenerler gösterir; son zamanlarda sayıları fenercinin yaktığından fazla. Yanlışını izlersen mavnalarla karşılaşırsın.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Boğulmuş bir vadi; dibinden, yüz yıldır konuğu olmayan bir kral yönetir. Geçmek isteyen ona bir ışıkla öder.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Ev boyu kökler arasında ılık, durgun su; içinde batık mavnalar, üstlerinde yatan pek büyük bir şey. Fenerci Ada her zamanki gibi önden gitti.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Ticareti kalmamış bir liman şehri; hiçbir defterde yazmayan bir gemi tüm rıhtımlarını kapmış. Sonraki büyük gelgitle yelken açıyor.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Bir nefeslik süreyle sahte bir öğlenin yandığı yerde kum, hâlâ gölgeleri tutan cama dönmüş. Burada su az, gölgeyi parayla satan da var.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Koca bir halkın mezarları; kralları geceleri konuşmaya başladı. Birine bir teklif yapıldı.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'İnce bir kabuğun altında uyuyan bir volkan; ancak başkasının ayak izlerine basarak geçilir. Yamacında dünyanın en iyi demircisi elinden geldiğince yavaş çekiç sallıyor.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Şehir büyüklüğünde bir demirhane; içinde yüzlerce insan bir güneş yapıyor. Hiçbiri tutsak değil, işi zorlaştıran da bu.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Bu karda kurtlarla ren geyikleri yan yana kaçar ve her şeyin iki gölgesi vardır. Yün getir, acelesi olana yol ver.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Kapısı bir zamanlar önünde donanlara kapalı kalmış bir boğaz. Jarlı o gün bugündür iyi uyumuyor, kuzey yolunu da bir fırtına kilitliyor.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Burada hep sabahtan bir saat öncesidir, saatler son adımı atmaz. İnsanlar birbirini bir iplik boyunca bulur; bazen de bir çocuk güler.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Sarı pencereli küçük bir kasaba; henüz uyanmamış insanlar için on iki kıştır derli toplu tutuluyor. Fener kulesinin üstünde güneş, taş taş örtülüyor.',
  'guide.ostravel.quests.lead':
    'Seferin tüm görevleri, karşına çıktıkları sırayla. Buradaki hiçbir şey öykünün sonunu söylemez.',
  'guide.ostravel.quests.catalog': 'Kaç tane var',
  'guide.ostravel.quests.group.main': 'Ana öykü',
  'guide.ostravel.quests.group.side': 'Yan görevler',
  'guide.ostravel.quests.group.repeatable': 'Tekrarlanabilir görevler',
  'guide.ostravel.quests.campaign.title': 'Sefer nasıl ilerler',
  'guide.ostravel.quests.campaign.body':
    'Ana öykü tek bir zincirdir: her görev öncekini izler, bir bölgenin sonuncusu sonrakinin yolunu açar. Diyara ayak uydurmaya yetecek deneyimi tek başına verir. Yan görevler yolda tanıştığın kişiler için kısa işlerdir, istediğin sırayla yapılır.\nTekrarlanabilir görevler her bölgenin ilan panosunda asılıdır. Her gün geri gelirler; pano her seferinde işlerinden {boardPicks} tanesini senin için seçer.',
  'guide.ostravel.quests.objectives.title': 'Senden istenecekler',
  'guide.ostravel.quests.objectives.body':
    'Dövüş yalnızca bir kısmıdır. İz sürer, kırılanı onarır, haber taşır, yardım gelene dek bir yeri tutar ve sağ salim varması gerekenlere eşlik edersin. Görevine ait nesneler ve düşmanlar yalnızca senindir, kimse elinden alamaz.\nBazı adımlar derstir. İksir içmek ya da bir parça dövmek gibi, işi kendin yapana dek beklerler; harcananı da yanlarında getirirler.',
  'guide.ostravel.dungeons.lead': 'Bazı zindanlar herkese açıktır, bazıları sefere aittir ve biletle açılır.',
  'guide.ostravel.dungeons.open': 'Açık zindanlar',
  'guide.ostravel.dungeons.openBody': 'Klasik’in diyarlarında. Bilet gerekmez.',
  'guide.ostravel.dungeons.ticketed': 'Biletli zindanlar',
  'guide.ostravel.dungeons.ticketedBody':
    'Kendi kapıları yoktur. Seferin bir görevi seni birine yollayınca, oraya varır varmaz başlar. Tek başına girersin; günlük biletlerinden {cost} tane alır. {cap} biletin vardır ve her gün {hour}:00 UTC’de tamamlanır. Ana öykünün şu görevleri bilet istemez: {freeQuests}. Savaş gücü; canını, saldırını, savunmanı ve isabetini tek sayıda toplar: karakter penceresindeki ([[key:char]]) değerini önerilenle karşılaştır. Daha azıyla da girebilirsin.',
  'guide.ostravel.dungeons.ticketName': 'Sınav {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Seviye {level}, {players} oyuncu için',
  'guide.ostravel.dungeons.recommended': 'Önerilen savaş gücü: {power}',
  'guide.words.idle':
    'ben sen o biz siz onlar bana beni benim bende sana senin bu şu ve veya ya da de ama değil yok var mı mi mu mü mıyım miyim mıyız misin musun nasıl ne neden niye niçin nerede nereden nereye hangi hangisi kim kaç kadar için ile bir şey en çok daha gibi sonra önce olur olmak oluyor olacak yapmak yapılır yaparım yapabilirim yapabilir etmek ederim almak alırım alınır bulmak bulurum bulunur bulabilirim istiyorum lazım gerek gerekir oyun oyunu oyunda oyna oynanır lütfen',
  'guide.words.verbs':
    'satın satmak açmak açılır değiştirmek değişir seçmek seçilir görmek bakmak başlamak başlanır öğrenmek oluşturmak kazanmak kazanılır',
  'guide.words.home.facts': 'sayı sayısı tane büyüklük maksimum azami',
  'guide.words.home.journey': 'hikaye öykü senaryo uzun uzunluk süre son bitiş başlangıç bitirmek',
  'guide.words.home.systems': 'fark sürüm iki klasik mod modu modlar',
  'guide.words.home.pages': 'içindekiler konular dizin',
  'guide.words.how-to-play':
    'rehber eğitim acemi yeni başlayan başlangıç ipucu yardım temel kontroller öğrenmek oynamak oynanır oyna',
  'guide.words.how-to-play.modes':
    'tek yalnız solo çok oyunculu sunucu kurmak indirmek kayboldu mod modu çevrimdışı çevrimiçi offline online',
  'guide.words.how-to-play.choosing':
    'başlamak yeni oluşturmak karakter seçmek seçim acemi kolay önerilen sunucu sınıf sınıfı sınıflar iyi noob kal7 klasik',
  'guide.words.how-to-play.moving':
    'kontroller hareket yürümek koşmak kamera yakınlaştırma bakmak dönmek fare savaş dövüş saldırı saldırmak vurmak nişan ateş büyü bekleme konuşmak npc toplamak ganimet eşya eşyalar',
  'guide.words.how-to-play.keys':
    'tuş tuşlar klavye kısayol kontroller düğme değiştirmek atama zıplamak envanter çanta açmak harita sohbet',
  'guide.words.how-to-play.devices':
    'telefon telefonda mobil cep tablet iphone android ipad dokunmatik kumanda kontrolcü joystick gamepad',
  'guide.words.how-to-play.quest': 'ilk sonraki nereye gitmek başlamak kayboldum hedef işaret harita npc görev',
  'guide.words.how-to-play.auto': 'otomatik afk bot oto autoplay kasmak kasılma farm grind kendi avlamak canavar',
  'guide.words.how-to-play.dying':
    'ölüm ölmek öldüm ölürsem ölünce ölürse dirilmek canlanmak respawn mezarlık ceset kaybetmek kaybeder ceza zayıf güçsüz',
  'guide.words.classes': 'meslek rol roller kahraman karakter',
  'guide.words.classes.all': 'karşılaştırma silah silahlar fark seçmek sınıf sınıflar menzil',
  'guide.words.classes.skillUnlocks':
    'skill beceriler öğrenirim yetenek yetenekler büyü büyüler eğitim antrenman açmak geliştirmek yükseltmek kitap kitaplar ulti',
  'guide.words.class.warrior': 'savaşçı tank şövalye kılıç yakın dövüş',
  'guide.words.class.elementalist': 'büyücü sihirbaz cadı büyü ateş buz yıldırım asa',
  'guide.words.class.taoist': 'şifacı healer iyileştirme iyileştiren şifa can rahip keşiş şaman destek',
  'guide.words.class.arbalist': 'okçu nişancı avcı yay arbalet ok uzak menzil hırsız görünmez zehir',
  'guide.words.class.lancer': 'mızrak mızrakçı kargı şövalye',
  'guide.words.gear': 'ekipman eşya eşyalar zırh silah silahlar iyi',
  'guide.words.gear.inventory':
    'zırh silah silahlar miğfer çizme yüzük satın almak dükkan mağaza satıcı tüccar drop düşen ganimet iyi yeni',
  'guide.words.gear.progression':
    'craft üretmek üretim yapımı demirci örs atölye zırh silah silahımı kılıç geliştirmek yükseltmek yükseltme güçlendirme basmak artı büyülemek parşömen kırılır kırıldı yok olur kaybetmek başarısız risk koruma korumak başarı şans oran',
  'guide.words.gear.ranks':
    'renk renkler renkleri nadirlik kalite derece sıradan nadir epik efsanevi beyaz yeşil mavi mor turuncu kırmızı fiyat maliyet malzeme gereksinim',
  'guide.words.gear.metalConversion': 'çevirmek takas dönüştürmek eritmek birleştirmek eski fazla külçe bakır',
  'guide.words.gear.miningSources':
    'cevher maden madencilik kazmak kazma damar toplamak kaynak malzeme kasmak demir çelik karaçelik',
  'guide.words.gear.miningBands': 'cevher maden yer yeri yerleri kasmak kazmak harita demir',
  'guide.words.gear.codex':
    'başarım başarımlar başarılar koleksiyon toplamak albüm ansiklopedi bonus kalıcı ödül ödüller',
  'guide.words.companions': 'evcil hayvan hayvanlar pet yardımcı koleksiyon albüm',
  'guide.words.companions.spirits': 'evcil hayvan pet hayalet peri çağırmak bonus buff',
  'guide.words.companions.mounts': 'at atı ata binmek binek midilli mount ejderha hız hızlı',
  'guide.words.companions.summon':
    'gacha çekiliş çekmek çağırmak ticket olasılık ihtimal yüzde oran birleştirmek füzyon kopya kopyalar açmak efsanevi epik nadir albüm koleksiyon at atı ata binek bineği midilli mount ejderha ruh ruhlar evcil hayvan pet satın',
  'guide.words.world': 'harita dünya bölge alan alanlar yer yerler şehir kasaba köy ülke npc',
  'guide.words.land.vale': 'nehir vadi çayır köy başlangıç',
  'guide.words.land.marsh': 'sazlık bataklık',
  'guide.words.land.gale': 'tepe tepeler harabe rüzgar',
  'guide.words.land.dusk': 'orman ağaçlar',
  'guide.words.land.cave': 'mağara mağaralar kripta yeraltı',
  'guide.words.land.haunt': 'hayaletler ölüler mezarlık iskelet',
  'guide.words.land.peaks': 'dağ kale sis',
  'guide.words.land.fen': 'bataklık',
  'guide.words.land.jungle': 'orman tropik mangrov',
  'guide.words.land.desert': 'kum piramit mezarlar',
  'guide.words.land.volcano': 'yanardağ lav ateş',
  'guide.words.land.ember': 'lav ateş kül demirhane',
  'guide.words.land.frost': 'kar buz kış soğuk tundra',
  'guide.words.land.night': 'karanlık gece',
  'guide.words.quests': 'quest questler misyon işler liste',
  'guide.words.quests.catalog': 'sayı toplam',
  'guide.words.quests.campaign':
    'seviye level atlamak atlama kasmak tecrübe deneyim exp xp hızlı hızlıca ilerleme sonraki bölge açmak kapı kilitli günlük günlükler yan pano sıra',
  'guide.words.quests.objectives':
    'türler eskort eşlik korumak savunmak toplamak öldürmek teslim takip iz bitirmek tamamlamak hedefler',
  'guide.words.quests.main': 'ana hikaye bölümler liste',
  'guide.words.quests.side': 'yan isteğe bağlı liste',
  'guide.words.quests.repeatable': 'günlük tekrarlanan pano ödül',
  'guide.words.dungeons': 'dungeon instance sınav',
  'guide.words.dungeons.open': 'dungeon instance klasik',
  'guide.words.dungeons.ticketed':
    'dungeon giriş girmek ticket hak deneme sınır gün günlük sıfırlanma reset saat solo tek grup güç puan zayıf zor zorluk önerilen gereksinim seviye savaş gücü',
  'guide.words.faq': 'yardım sorun sorunlar cevap sss',
  'guide.words.faq.q1': 'fark karşılaştırma iyi klasik maksimum mod modu kal7',
  'guide.words.faq.q2': 'hesap kayıt kaydolmak üye giriş login',
  'guide.words.faq.q3':
    'kayıt kaydetmek kaydedilir kaydediliyor save ilerleme kayboldu kaybetmek yenilemek devam cihaz aktarmak',
  'guide.words.faq.q4':
    'arkadaş arkadaşım arkadaşımla dost birlikte beraber grup parti takım davet çok oyunculu coop sunucu',
  'guide.words.faq.q5':
    'lag kasıyor kasma donuyor takılıyor yavaş fps performans donma grafik kalite ayar eski bilgisayar pc',
  'guide.words.faq.q6': 'editör düzenleyici yapmak oluşturmak kendi dünya',
  'guide.words.faq.q7': 'ses sesi müzik sessiz sessizlik duymuyorum duyamıyorum duymak hoparlör kulaklık',
  'guide.words.faq.q8': 'sıkıştım takıldım mahsur çukur düştüm kurtulmak kurtar çıkmak kaya duvar kıpırdayamıyorum',
};
