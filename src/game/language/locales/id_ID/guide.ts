import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {
  'guide.ostravel.home.eyebrow': 'Panduan pemain',
  'guide.ostravel.home.title': 'Temukan pijakanmu, lalu temukan jalanmu',
  'guide.ostravel.home.lead':
    'Serigala berdiri di arungan pada tengah hari, dan seseorang membawa lari cahaya. Di sini kamu belajar cara mengejarnya, dan bisa mencari tahu apa pun yang kamu temui di jalan.',
  'guide.ostravel.home.play': 'Main sekarang',
  'guide.ostravel.home.learn': 'Belajar bermain',
  'guide.ostravel.home.facts': 'Gim ini dalam empat angka',
  'guide.ostravel.home.factClasses': 'Kelas',
  'guide.ostravel.home.factMaps': 'Wilayah',
  'guide.ostravel.home.factQuests': 'Misi',
  'guide.ostravel.home.factCap': 'Level tertinggi',
  'guide.ostravel.home.journey': 'Satu jalan panjang',
  'guide.ostravel.home.journeyBody':
    'Bermula di {firstRegion}, melewati {regions} wilayah, dan berakhir di bawah matahari yang digelapkan di {lastRegion}. Kamu bisa menempuhnya sendiri, atau membiarkan karaktermu mengambil langkah berikutnya sambil kamu menonton.',
  'guide.ostravel.home.systems': 'Gim yang mana ini?',
  'guide.ostravel.home.systemsBody':
    'Ostravel memuat dua gim dalam satu mesin dunia, dan wiki ini tentang KAL7: kampanyenya, tempat tempanya, dan rekan-rekannya. Klasik adalah pilihan lain di layar awal, dengan negeri, kelas, dan aturannya sendiri.',
  'guide.ostravel.home.pages': 'Cari sesuatu',
  'guide.ostravel.how-to-play.lead':
    'Tanpa unduhan dan tanpa akun: semenit setelah membuka halaman, kamu sudah berdiri di arungan. Inilah semua yang kamu perlukan untuk malam pertama.',
  'guide.ostravel.how-to-play.modes.title': 'Luring atau daring',
  'guide.ostravel.how-to-play.modes.body':
    'Secara luring, seluruh dunia berjalan di perambanmu, hanya untukmu dan seketika. Dunia itu bertahan selama halamannya terbuka: tutup, dan karaktermu hilang. Hanya setelan, tombol, bilah aksi, dan tampilan terakhirmu yang diingat.\nSecara daring, kamu berbagi dunia dengan orang lain. Kamu mendaftar dengan nama dan kata sandi, dan dunia itu menyimpan karaktermu beserta semua miliknya, jadi kamu bisa melanjutkan dari komputer lain.',
  'guide.ostravel.how-to-play.choosing.title': 'Memilih KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Secara luring, layar pemilihan kelas punya dua tombol di atas kelas: Klasik dan KAL7. Ambil KAL7, salah satu dari {classes} kelasnya, sebuah nama, lalu masuk. Halaman mengingat pilihanmu untuk lain kali.\nSecara daring, tiap dunia memainkan salah satu dari kedua gim, dan daftar dunia menyebutkan yang mana. Halaman [[classes]] menunjukkan perbedaan kelas; kalau malas memikirkannya, ambil {firstClass}.',
  'guide.ostravel.how-to-play.moving.title': 'Bergerak, menargetkan, dan bertarung',
  'guide.ostravel.how-to-play.moving.body':
    'Berjalanlah dengan [[key:forward]], [[key:back]], [[key:strafeLeft]], dan [[key:strafeRight]]. Tahan tombol kanan mouse dan seret untuk melihat sekitar dan mengarahkan; roda membuatmu mendekat.\nTekan [[key:target]] untuk musuh terdekat, atau klik musuhnya. Lalu [[key:attack]] memulai seranganmu, dan tombol angka memakai jurus di bilah aksimu. Tiap jurus memakai mana, lalu perlu jeda sebelum bisa dipakai lagi. Pukulanmu juga mengisi sebuah pengukur, dan bila penuh, jurus pamungkasmu siap.\nDekati orang, atau sesuatu yang kamu perlukan untuk misi, dan tekan [[key:interact]]. Yang dijatuhkan musuhmu langsung menjadi milikmu: tak perlu membungkuk untuk memungutnya.',
  'guide.ostravel.how-to-play.keys.title': 'Tombol',
  'guide.ostravel.how-to-play.keys.body':
    'Inilah tombol bawaan gim. Kamu bisa mengubah masing-masing di menu gim, pada bagian Tombol.',
  'guide.ostravel.how-to-play.keys.action': 'Kegunaan',
  'guide.ostravel.how-to-play.keys.key': 'Tombol',
  'guide.ostravel.how-to-play.devices.title': 'Dengan sentuhan, atau gamepad',
  'guide.ostravel.how-to-play.devices.body':
    'Di ponsel atau tablet, jempol kirimu berjalan dan jempol kananmu melihat sekitar. Cincin tombol di sudut kanan bawah memuat serangan dan jurusmu, dan yang lain ada di balik tombol Lainnya.\nGamepad langsung berfungsi begitu kamu menekan salah satu tombolnya. Stik kiri untuk berjalan dan yang kanan untuk melihat; tahan trigger dan tekan tombol arah atau tombol muka untuk memakai jurus. Di jendela, stik kiri berpindah antar kendali.',
  'guide.ostravel.how-to-play.quest.title': 'Misi pertamamu',
  'guide.ostravel.how-to-play.quest.body':
    'Kamu mulai di alun-alun {firstRegion}. Cari {firstGiver} dan tekan [[key:interact]]: kisahnya dimulai dengan {firstQuest}. Pelacak di samping gambar menyebutkan langkah berikutnya, dan peta ([[key:map]]) menunjukkan tempatnya.\nMisi-misi pertama juga mengajarimu sisanya, satu per satu: minum ramuan, memakai temuanmu, dan memperkuatnya. Semuanya ada di halaman [[quests]].',
  'guide.ostravel.how-to-play.auto.title': 'Tarung Otomatis dan Jalan Otomatis',
  'guide.ostravel.how-to-play.auto.body':
    'Tekan [[key:toggleAutoBattle]], dan karaktermu membersihkan area di sekitar tempatnya berdiri. Ia memilih jurusnya, minum ramuan bila menipis, dan kembali ke tempat itu bila tak ada yang tersisa. Berjalanlah dengan tombolmu sendiri dan ia langsung menurut; lepaskan, dan ia menjaga tempat tujuanmu.\nJalan Otomatis lebih jauh lagi. Mulailah dari pelacak misi, dan ia menyusuri jalan, berbicara dengan orang, mengumpulkan, dan bertarung sepanjang kisah. Ia menunggumu di saat hanya kamu yang bisa memutuskan: saat pelajaran, di bengkel, dan saat barang harus diserahkan.',
  'guide.ostravel.how-to-play.dying.title': 'Tewas, dan kembali',
  'guide.ostravel.how-to-play.dying.body':
    'Semua orang sesekali tewas, dan kamu tak kehilangan perlengkapan ataupun pengalaman. Lepaskan rohmu dan kamu terbangun di makam wilayah itu. Larilah kembali ke tubuhmu, dan kamu bangkit di sampingnya dengan sebagian nyawamu.\nJika tubuhmu tergeletak di tengah terlalu banyak musuh, bicaralah dengan Sang Penjaga Pucat di makam. Kamu langsung kembali, tetapi setelah beberapa level pertama, itu membuatmu lemah sementara.',
  'guide.ostravel.classes.lead':
    'Tiap kelas punya senjatanya sendiri, bertarung dari jarak sendiri, dan mempelajari jurus yang tak dimiliki kelas lain.',
  'guide.ostravel.classes.title': 'Semua kelas',
  'guide.ostravel.classes.weapon': 'Senjata',
  'guide.ostravel.classes.damage': 'Kerusakan',
  'guide.ostravel.classes.range': 'Jangkauan',
  'guide.ostravel.classes.skills': 'Jurus',
  'guide.ostravel.classes.skillUnlocks.title': 'Mempelajari jurus',
  'guide.ostravel.classes.skillUnlocks.body':
    'Kamu mulai dengan {startingSkills} jurus. Yang lain datang sendiri seiring kamu naik level, yang terakhir di level {lastSkillLevel}. Masing-masing bisa didalami dengan Kitab Pengetahuan, hingga level {skillCap}: jurus itu lalu lebih keras atau lebih lama.\nSelain itu tiap kelas punya jurus pamungkas. Jurus itu ada sejak awal, dan siap setiap kali pukulanmu mengisi penuh pengukurnya.',
  'guide.ostravel.gear.lead':
    'Kamu memakai {slots} perlengkapan, dan masing-masing bisa ditempa baru, peringkat demi peringkat, tanpa kehilangan hasil usahamu.',
  'guide.ostravel.gear.inventory.title': 'Dari mana perlengkapan datang',
  'guide.ostravel.gear.inventory.body':
    'Set pertama dijual di {firstRegion}. Makhluk menjatuhkan perlengkapan untuk kelasmu sendiri, dan hanya yang belum kamu punya. Musuh kuat lebih sering menjatuhkannya, dan yang perkasa selalu. Kamu juga bisa menempa tiap perlengkapan sendiri, dan di situ nasib tak ikut campur.',
  'guide.ostravel.gear.progression.title': 'Menempa dan meningkatkan',
  'guide.ostravel.gear.progression.body':
    'Di bengkel ([[key:crafting]]) kamu menempa perlengkapan dari logam dan baja gelap. Mulai peringkat kedua, perlengkapan yang sama dari peringkat sebelumnya dilebur ke dalamnya, dan yang baru mempertahankan peningkatannya serta semua yang tertulis padanya.\nSatu {scroll} memperkuat perlengkapan satu langkah, hingga +{maxEnhancement}. {safeSteps} langkah pertama selalu berhasil. Setelah itu gulungan bisa terbuang, dan sejak langkah ke +{breakingStep} kegagalan menghancurkan perlengkapan. Bawalah {ward} sebelum kamu berani mencobanya: benda itu yang pecah menggantikan perlengkapanmu.\nPeluang langkah yang bisa gagal: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'Kisahnya yang mengatur langkah: bijih tiap wilayah mengandung logam untuk peringkat terbaik yang bisa kamu pakai saat meninggalkannya.',
  'guide.ostravel.gear.progression': 'Biaya tiap peringkat',
  'guide.ostravel.gear.rankTitle': 'Peringkat {rarity}',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} dan {darksteel} baja gelap per buah',
  'guide.ostravel.gear.commonRequirement': 'Dipakai mulai level {level}. Tak perlu perlengkapan sebelumnya.',
  'guide.ostravel.gear.previousItemRequirement':
    'Dipakai mulai level {level}. Menghabiskan perlengkapan yang sama dari peringkat sebelumnya.',
  'guide.ostravel.gear.metalConversion.title': 'Mengubah logam menjadi logam lebih baik',
  'guide.ostravel.gear.metalConversion.body':
    'Logam yang sudah kamu lampaui tak terbuang. Di bengkel, {conversion} logam sejenis, dengan sedikit tembaga, menjadi satu logam jenis berikutnya. Jalannya lambat, jadi menambanglah di tempat logam yang tepat, kalau kamu bisa ke sana.',
  'guide.ostravel.gear.miningSources.title': 'Dari mana logam datang',
  'guide.ostravel.gear.miningSources.body':
    'Bijih terletak di tepi jalan setiap wilayah, dan beliung apa pun bisa dipakai. Sebagian urat juga mengandung baja gelap. Pesanan harian di tiap papan pengumuman membayar dengan logam wilayahnya, dan dengan baja gelap.',
  'guide.ostravel.gear.miningBands': 'Wilayah dan logamnya',
  'guide.ostravel.gear.miningBandTitle': 'Wilayah {first} sampai {last}',
  'guide.ostravel.gear.miningBandSingle': 'Wilayah {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'Kodeks',
  'guide.ostravel.gear.codexBody':
    'Mulai level {level}, kodeks memberi imbalan kepada kolektor. Sebagian entrinya mengambil bahan darimu, yang lain hanya melihat milikmu, dan tiap entri yang kamu lengkapi membuatmu lebih kuat selamanya.',
  'guide.ostravel.companions.lead':
    'Tunggangan membawamu, dan roh meminjamkan kekuatannya. Kamu ditemani satu dari masing-masing, dan banyak lagi yang bisa dipilih.',
  'guide.ostravel.companions.spirits': 'Roh',
  'guide.ostravel.companions.spiritsBody':
    'Ada {count} roh. Roh yang kamu panggil menambah serangan, pertahanan, dan bidikanmu, dan sesekali memberi salah satu pukulanmu sesuatu miliknya sendiri.',
  'guide.ostravel.companions.mounts': 'Tunggangan',
  'guide.ostravel.companions.mountsBody':
    'Ada {count} tunggangan, dari poni sampai naga. Yang lebih baik berlari lebih cepat, mempercepat pukulanmu, dan membuatmu lebih sulit dilukai.',
  'guide.ostravel.companions.gradeCount': 'Ada {count} jenjang, dari {lowestGrade} sampai {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Tiket, peluang, dan penggabungan',
  'guide.ostravel.companions.summon.body':
    'Tunggangan dan roh menjawab tiket. {mountQuest} membuka jalan ke tunggangan, {spiritQuest} membuka jalan ke roh, dan keduanya memberimu tiket untuk memulai. Setelah itu pesanan harian di setiap papan pengumuman membayar masing-masing satu.\n{ticketOdds}\nYang berjenjang {confirmedGrade} ke atas menampakkan diri dulu kepadamu, dan menjadi milikmu setelah kamu terima.\nYang tak kamu perlukan bisa menjadi yang kamu perlukan: gabungkan {copies} dari jenjang yang sama, dan kamu mendapat satu. Peluangnya menjadi jenjang berikutnya {fusionChance}; jika tidak, jenjangnya sama. Tiap jenis yang pernah kamu miliki menambah sedikit kekuatanmu selamanya, meski sudah kamu gabungkan.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Tiket fajar untuk tunggangan',
  'guide.ostravel.companions.mount-ticket-twilight': 'Tiket temaram untuk tunggangan',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Tiket fajar untuk roh',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Tiket senja untuk roh',
  'guide.ostravel.companions.odd': '{chance} {grade}',
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · Wiki {brand}',
  'guide.tagline': 'Cara memulai, dan semua yang layak dicari, dibaca dari gim itu sendiri.',
  'guide.nav.home': 'Panduan Pemain',
  'guide.nav.how-to-play': 'Cara Bermain',
  'guide.nav.classes': 'Kelas',
  'guide.nav.gear': 'Perlengkapan',
  'guide.nav.companions': 'Rekan',
  'guide.nav.world': 'Wilayah',
  'guide.nav.quests': 'Misi',
  'guide.nav.dungeons': 'Dungeon',
  'guide.nav.faq': 'Pertanyaan',
  'guide.group.begin': 'Mulai',
  'guide.group.character': 'Karakter',
  'guide.group.world': 'Dunia',
  'guide.group.help': 'Bantuan',
  'guide.description.home':
    'Belajar bermain Ostravel, dan cari tahu kelas, wilayah, misi, perlengkapan, dan dungeonnya.',
  'guide.description.how-to-play':
    'Langkah pertama di Ostravel: kendali, bertarung, misi pertama, dan apa yang terjadi saat kamu tewas.',
  'guide.description.classes': 'Setiap kelas Ostravel dengan senjata, jangkauan, dan semua jurusnya.',
  'guide.description.gear':
    'Biaya menempa tiap peringkat perlengkapan, tempat menambang logamnya, dan risiko meningkatkannya.',
  'guide.description.companions':
    'Tunggangan dan roh di Ostravel: cara memanggilnya, berapa peluangnya, dan apa hasil menggabungkannya.',
  'guide.description.world': 'Setiap wilayah kampanye dengan level, orang, makhluk, logam, dan misinya.',
  'guide.description.quests':
    'Setiap misi Ostravel: kisah utama, pekerjaan kecil, dan pesanan harian di papan pengumuman.',
  'guide.description.dungeons': 'Di mana dungeon Ostravel dimasuki, apa yang dibuka sebuah tiket, dan untuk siapa.',
  'guide.description.faq': 'Jawaban tentang akun, penyimpanan, bermain bersama teman, kecepatan, dan lainnya.',
  'guide.play': 'Main',
  'guide.skip': 'Lompat ke halaman',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Halaman',
  'guide.search.label': 'Cari di wiki',
  'guide.search.placeholder': 'Cari',
  'guide.search.noResults': 'Tak ada hasil di wiki KAL7. Coba kata lain.',
  'guide.search.typePage': 'Halaman',
  'guide.search.typeClass': 'Kelas',
  'guide.search.typeAbility': 'Jurus',
  'guide.search.typeZone': 'Wilayah',
  'guide.language.label': 'Bahasa',
  'guide.language.select': 'Pilih bahasa',
  'guide.breadcrumb.label': 'Posisimu',
  'guide.breadcrumb.home': 'Wiki KAL7',
  'guide.seq.label': 'Baca terus',
  'guide.seq.prev': 'Sebelum ini',
  'guide.seq.next': 'Baca berikutnya',
  'guide.toc.heading': 'Di halaman ini',
  'guide.notFound.title': 'Halaman ini tak ada',
  'guide.notFound.body':
    'Alamatnya mungkin lama, atau kelebihan satu huruf. Cari yang kamu maksud, atau mulai dari depan.',
  'guide.notFound.search': 'Cari di wiki',
  'guide.notFound.home': 'Ke halaman depan',
  'guide.ostravel.faq.lead': 'Jawaban singkat untuk yang paling sering ditanyakan.',
  'guide.ostravel.faq.q1': 'Klasik atau KAL7: mana yang sebaiknya kumainkan?',
  'guide.ostravel.faq.a1':
    'Klasik lebih santai: kamu menjelajahi negeri terbuka, menjalani tiap pertarungan sendiri, dan tumbuh hingga level {classicCap}. KAL7 menuturkan satu kisah panjang melewati {regions} wilayah, hingga level {levelCap}, dengan perlengkapan untuk ditempa dan rekan untuk dikumpulkan, dan karaktermu bisa bertarung serta berjalan sendiri sambil kamu menonton. Keduanya bisa dicoba secara luring tanpa rugi apa pun.',
  'guide.ostravel.faq.q2': 'Apakah aku perlu akun?',
  'guide.ostravel.faq.a2':
    'Tidak untuk bermain luring: pilih kelas dan masuk. Untuk bermain daring, kamu mendaftar dengan nama dan kata sandi di halaman awal.',
  'guide.ostravel.faq.q3': 'Apakah karakterku disimpan?',
  'guide.ostravel.faq.a3':
    'Secara daring, ya: dunia menyimpan karaktermu, dan kamu bisa masuk dari komputer mana pun. Secara luring tidak. Dunia luring bertahan sampai kamu menutup atau memuat ulang halamannya, dan hanya setelan, tombol, bilah aksi, dan tampilan terakhirmu yang diingat.',
  'guide.ostravel.faq.q4': 'Bagaimana bermain bersama teman?',
  'guide.ostravel.faq.a4':
    'Pilih dunia daring yang sama. Di sana, klik kanan temanmu untuk mengundangnya ke regu, atau buka jendela sosial ([[key:social]]) untuk menemukannya. Salah satu dari kalian juga bisa menjalankan dunia untuk semalam di komputernya sendiri.',
  'guide.ostravel.faq.q5': 'Mengapa gimnya lambat?',
  'guide.ostravel.faq.a5':
    'Buka menu gim dan pilih dulu preset lebih rendah di Grafis. Jika tak membantu, tambahkan [[switch:diagnostics]] ke alamat gim dan masuki sebuah dunia: pindaian singkat lalu menyebutkan apa yang memperlambatnya di komputermu, dan cara mengatasinya.',
  'guide.ostravel.faq.q6': 'Bisakah aku membuat peta sendiri?',
  'guide.ostravel.faq.a6':
    'Bisa, di [[editor]]. Kamu membentuk daratan dan mengecatnya, membangun dan menghuninya, lalu masuk sendiri ke dalamnya dengan satu klik. Tanpa akun, petamu tetap di perambanmu.',
  'guide.ostravel.faq.q7': 'Mengapa tak ada suara?',
  'guide.ostravel.faq.a7':
    'Peramban membungkam halaman sampai kamu mengekliknya atau menekan tombol. Jika bukan itu, buka menu gim: volumenya ada di Suara, dan musik punya sakelar sendiri di sana. Bisa juga peramban membisukan tabnya.',
  'guide.ostravel.faq.q8': 'Aku tersangkut. Bagaimana keluarnya?',
  'guide.ostravel.faq.a8':
    'Buka menu gim, pilih “Lepas Macet”, lalu diam di tempat selama hitungan mundur: kamu dibawa ke makam terdekat. Saat bertarung itu tak bisa, dan mulai level {weakFrom}, itu membuatmu lemah sementara.',
  'guide.ostravel.faq.editor': 'penyunting peta',
  'guide.ostravel.world.lead':
    'Kampanye melewati {regions} wilayah, satu demi satu. Masing-masing berakhir di gerbang yang terbuka setelah kisahnya tuntas.',
  'guide.ostravel.world.levels': 'Level {first} sampai {last}',
  'guide.ostravel.world.city': 'Kota',
  'guide.ostravel.world.people': 'Orang',
  'guide.ostravel.world.creatures': 'Makhluk',
  'guide.ostravel.world.metals': 'Logam',
  'guide.ostravel.world.quests': 'Misi',
  'guide.ostravel.world.mapAlt': 'Peta {region}',
  'guide.ostravel.world.land.vale': 'Lembah sungai',
  'guide.ostravel.world.land.marsh': 'Rawa',
  'guide.ostravel.world.land.gale': 'Dataran tinggi berangin',
  'guide.ostravel.world.land.dusk': 'Hutan temaram',
  'guide.ostravel.world.land.cave': 'Cekungan berbatu',
  'guide.ostravel.world.land.haunt': 'Tanah angker',
  'guide.ostravel.world.land.peaks': 'Pegunungan',
  'guide.ostravel.world.land.fen': 'Paya',
  'guide.ostravel.world.land.jungle': 'Rimba',
  'guide.ostravel.world.land.desert': 'Gurun',
  'guide.ostravel.world.land.volcano': 'Gunung api',
  'guide.ostravel.world.land.ember': 'Tanah hangus',
  'guide.ostravel.world.land.frost': 'Padang salju',
  'guide.ostravel.world.land.night': 'Negeri malam',
  'guide.ostravel.world.region.m01-vila-do-vau':
    'Desa di tepi arungan yang tak pernah mengunci pintunya, sampai serigala turun ke air pada tengah hari. Setiap perjalanan dimulai di alun-alunnya, dekat dengan percikan pertama.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'Jalan lintas menembus gelagah dan air lambat, tempat gerobak bermuatan lenyap di antara dua tiang banjir. Gerbang tua menghubungkannya dengan arungan, dan di balik jembatan gantung hutan dimulai.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'Hutan tua yang membisu ketika pohon pertamanya ditebang demi jalan lurus. Di sini tinggal para pemburu yang tak memercayai siapa pun yang datang lewat jalan itu, dan roh tak berumah yang ingin ikut denganmu.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'Kota di atas teras, dengan gerbang yang dibuka seseorang dari dalam. Tempatnya berpijak lebih tua dari temboknya, dan telah digergaji sampai putus.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'Tanah terbelah di sini dalam semalam, dan orang mati bangkit untuk melihat. Kebanyakan hanya penasaran, tetapi itu tak membuat mereka lebih mudah dipulangkan.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Lilin menyala di sepanjang tangga kripta ini, satu untuk tiap orang mati. Belakangan lilin-lilin itu padam, dan yang tahu jalan turun pergi lebih dulu.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'Di galeri tulang ini seseorang menimbang apa yang dikubur bersama orang, dan menulis label untuknya. Salah satu pintunya bersalju di ambangnya.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'Benteng di dalam kabut, dikepung orang mati yang tak pernah lelah menabuh genderang. Komandannya memakai sarung tangan di dalam ruangan, dan ada alasannya.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lentera menandai satu-satunya alur aman melalui paya ini, dan belakangan jumlahnya lebih banyak dari yang dinyalakan penyulut lampu. Ikuti yang salah, dan kamu bertemu tongkang-tongkang itu.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'Lembah tenggelam, diperintah dari dasarnya oleh raja yang seratus tahun tak punya teman. Siapa pun yang hendak lewat membayarnya dengan cahaya.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Air hangat dan tenang di antara akar setinggi rumah, dengan tongkang karam di dalamnya dan sesuatu yang sangat besar berbaring di atasnya. Si Ada, penyulut lampu di sini, sudah pergi duluan, seperti biasa.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'Kota pelabuhan tanpa perdagangan, sejak sebuah kapal yang tak tercatat di buku siapa pun merebut semua tambatannya. Kapal itu berlayar pada pasang purnama berikutnya.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Di tempat tengah hari palsu membara selama satu tarikan napas, pasir meleleh menjadi kaca yang masih menyimpan bayangan. Air langka di sini, dan sebagian orang memungut bayaran untuk keteduhan.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'Makam seluruh bangsa, yang raja-rajanya mulai bicara di malam hari. Salah satunya mendapat tawaran.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'Gunung api yang tidur di bawah kerak tipis, hanya bisa diseberangi di jejak kaki orang lain. Di lerengnya pandai besi terbaik di dunia memalu selambat mungkin.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'Tempat tempa sebesar kota. Di dalamnya ratusan orang membuat matahari. Tak satu pun dari mereka tawanan, dan itu membuatnya lebih sulit.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Serigala dan rusa kutub lari berdampingan melintasi salju ini, dan semuanya punya dua bayangan. Bawalah wol, dan menepilah bagi yang terburu-buru.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'Celah gunung yang gerbangnya pernah tetap tertutup bagi yang membeku di depannya. Jarlnya tak tidur nyenyak sejak itu, dan badai mengunci jalan ke utara.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'Di sini selalu sejam sebelum pagi, dan jam tak mengambil langkah terakhirnya. Orang menemukan satu sama lain lewat seutas benang, dan kadang terdengar tawa seorang anak.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'Kota kecil berjendela kuning, dijaga rapi selama dua belas musim dingin untuk orang yang belum terbangun. Di atas menara lenteranya matahari sedang ditutup, batu demi batu.',
  'guide.ostravel.quests.lead':
    'Setiap misi kampanye, menurut urutan kamu menemuinya. Tak ada di sini yang membocorkan akhir kisahnya.',
  'guide.ostravel.quests.catalog': 'Berapa banyak',
  'guide.ostravel.quests.group.main': 'Kisah utama',
  'guide.ostravel.quests.group.side': 'Misi sampingan',
  'guide.ostravel.quests.group.repeatable': 'Misi berulang',
  'guide.ostravel.quests.campaign.title': 'Jalannya kampanye',
  'guide.ostravel.quests.campaign.body':
    'Kisah utama adalah satu rantai: tiap misinya menyusul yang sebelumnya, dan yang terakhir di suatu wilayah membuka jalan ke wilayah berikutnya. Dari situ saja pengalamanmu sudah cukup untuk mengimbangi level wilayahnya. Misi sampingan adalah pekerjaan kecil untuk orang yang kamu temui di jalan, dan bisa dikerjakan dalam urutan apa pun.\nMisi berulang digantung di papan pengumuman tiap wilayah. Misi itu kembali setiap hari, dan tiap kali papan memilihkan {boardPicks} tugas untukmu.',
  'guide.ostravel.quests.objectives.title': 'Apa yang akan diminta darimu',
  'guide.ostravel.quests.objectives.body':
    'Bertarung hanya sebagian darinya. Kamu mengikuti jejak, memperbaiki yang rusak, membawa pesan, mempertahankan tempat sampai bantuan datang, dan berjalan di sisi orang yang harus tiba dengan selamat. Benda dan musuh yang termasuk misimu hanya milikmu, dan tak bisa diambil siapa pun.\nSebagian langkah adalah pelajaran. Langkah itu menunggu sampai kamu melakukannya sendiri, misalnya minum ramuan atau menempa perlengkapan, dan membawakan apa pun yang dihabiskannya.',
  'guide.ostravel.dungeons.lead':
    'Sebagian dungeon terbuka bagi semua, dan yang lain milik kampanye dan dibuka dengan tiket.',
  'guide.ostravel.dungeons.open': 'Dungeon terbuka',
  'guide.ostravel.dungeons.openBody': 'Di negeri Klasik. Tak perlu tiket.',
  'guide.ostravel.dungeons.ticketed': 'Dungeon bertiket',
  'guide.ostravel.dungeons.ticketedBody':
    'Dungeon ini tak punya pintu sendiri. Di tempat misi kampanye mengirimmu ke sana, dungeon dimulai begitu kamu tiba. Kamu masuk sendirian, dan itu memakai {cost} tiket harianmu. Kamu punya {cap}, dan tiket diisi penuh setiap hari pukul {hour}:00 UTC. Misi kisah utama ini tak perlu tiket: {freeQuests}. Daya tempur merangkum kesehatan, serangan, pertahanan, dan akurasimu dalam satu angka: bandingkan milikmu, di jendela karakter ([[key:char]]), dengan yang disarankan. Kamu tetap bisa masuk dengan angka yang lebih rendah.',
  'guide.ostravel.dungeons.ticketName': 'Ujian {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Level {level}, diukur untuk {players} pemain',
  'guide.ostravel.dungeons.recommended': 'Daya tempur yang disarankan: {power}',
  'guide.words.idle':
    'aku saya kamu kau dia kami kita mereka ku mu nya ini itu dan atau tapi tidak bukan jangan ada adalah apa apakah bagaimana gimana cara di ke dari pada dengan untuk oleh kapan mana dimana kenapa mengapa siapa yang bisa dapat boleh harus mau ingin perlu butuh buat membuat bikin melakukan mendapatkan mendapat dapatkan menemukan cari mencari jadi kalau jika sudah lagi saja juga sih dong game gim main bermain sesuatu tolong',
  'guide.words.verbs':
    'beli membeli jual menjual buka membuka ganti ubah pilih memilih ambil lihat mulai belajar memperoleh',
  'guide.words.home.facts': 'berapa jumlah banyak ukuran maksimal maksimum',
  'guide.words.home.journey': 'cerita alur kampanye panjang lama akhir tamat awal',
  'guide.words.home.systems': 'beda perbedaan versi dua klasik mode modus',
  'guide.words.home.pages': 'daftar isi topik',
  'guide.words.how-to-play': 'panduan tutorial pemula baru tips bantuan dasar kontrol mulai belajar bermain main',
  'guide.words.how-to-play.modes': 'sendiri solo multiplayer server pasang instal unduh hilang offline online mode',
  'guide.words.how-to-play.choosing':
    'mulai baru karakter pilih memilih pemula mudah gampang rekomendasi server kelas terbaik bagus noob kal7 klasik',
  'guide.words.how-to-play.moving':
    'kontrol gerak jalan lari kamera zoom lihat putar mouse tarung bertarung serang menyerang pukul bidik tembak sihir cooldown bicara npc ambil jarahan barang item',
  'guide.words.how-to-play.keys':
    'tombol keyboard pintasan kontrol ganti ubah lompat tas ransel inventaris buka peta obrolan',
  'guide.words.how-to-play.devices':
    'hp ponsel handphone smartphone tablet iphone android ipad sentuh kontroler stik joystick gamepad',
  'guide.words.how-to-play.quest':
    'pertama berikutnya selanjutnya kemana pergi mulai tersesat bingung tujuan penanda npc tutorial misi peta',
  'guide.words.how-to-play.auto': 'otomatis afk bot auto autoplay farming grinding sendiri berburu monster',
  'guide.words.how-to-play.dying':
    'mati kematian tewas terbunuh hidup kembali bangkit respawn kuburan makam mayat tubuh kehilangan hukuman penalti lemah',
  'guide.words.classes': 'pekerjaan job peran pahlawan karakter',
  'guide.words.classes.all': 'perbandingan banding senjata beda pilih kelas jangkauan',
  'guide.words.classes.skillUnlocks':
    'skill keterampilan kemampuan sihir latihan berlatih melatih membuka meningkatkan upgrade buku ultimate ulti',
  'guide.words.class.warrior': 'prajurit tank ksatria petarung pedang jarak dekat',
  'guide.words.class.elementalist': 'penyihir sihir api es petir tongkat',
  'guide.words.class.taoist': 'penyembuh healer menyembuhkan sembuh pendeta biksu dukun pendukung support',
  'guide.words.class.arbalist': 'pemanah penembak pemburu busur panah jauh pencuri menghilang racun',
  'guide.words.class.lancer': 'tombak ksatria',
  'guide.words.gear': 'peralatan barang item zirah armor baju senjata bagus',
  'guide.words.gear.inventory':
    'zirah armor baju senjata helm sepatu cincin beli membeli toko pedagang penjual drop jarahan loot bagus baru',
  'guide.words.gear.progression':
    'craft kerajinan pandai besi landasan bengkel zirah armor senjata pedang upgrade meningkatkan memperkuat perkuat enchant gulungan rusak hancur pecah kehilangan gagal kegagalan risiko lindungi perlindungan peluang berhasil kuat',
  'guide.words.gear.ranks':
    'warna kelangkaan kualitas tingkat biasa langka epik legendaris mitos putih hijau biru ungu oranye merah biaya harga bahan syarat terbaik',
  'guide.words.gear.metalConversion':
    'tukar menukar ubah lebur melebur gabung kombinasi lama sisa berlebih batangan tembaga',
  'guide.words.gear.miningSources':
    'bijih tambang menambang penambangan beliung urat kumpulkan mengumpulkan sumber daya bahan material farming besi baja gelap',
  'guide.words.gear.miningBands': 'bijih tambang tempat lokasi farming menambang peta besi',
  'guide.words.gear.codex':
    'pencapaian prestasi achievement koleksi mengoleksi album ensiklopedia bonus permanen hadiah',
  'guide.words.companions': 'peliharaan hewan binatang pet pendamping koleksi album',
  'guide.words.companions.spirits': 'peliharaan pet hantu peri memanggil bonus buff',
  'guide.words.companions.mounts': 'kuda poni naik menunggang mount naga kecepatan cepat',
  'guide.words.companions.summon':
    'gacha tarik undian panggil memanggil ticket kemungkinan persentase hoki keberuntungan fusi gabung kombinasi duplikat ganda legendaris epik langka album koleksi kuda poni tunggangan mount naga roh peliharaan hewan pet beli membeli',
  'guide.words.world': 'peta dunia daerah area zona tempat lokasi kota desa negeri npc',
  'guide.words.land.vale': 'sungai lembah padang desa awal',
  'guide.words.land.marsh': 'rawa alang',
  'guide.words.land.gale': 'bukit reruntuhan angin',
  'guide.words.land.dusk': 'hutan pohon',
  'guide.words.land.cave': 'gua makam bawah',
  'guide.words.land.haunt': 'hantu mayat kuburan tengkorak',
  'guide.words.land.peaks': 'gunung kastel benteng kabut',
  'guide.words.land.fen': 'rawa',
  'guide.words.land.jungle': 'hutan tropis bakau',
  'guide.words.land.desert': 'pasir piramida makam',
  'guide.words.land.volcano': 'vulkan lava api',
  'guide.words.land.ember': 'lava api abu tempa',
  'guide.words.land.frost': 'salju es dingin tundra',
  'guide.words.land.night': 'gelap kegelapan malam',
  'guide.words.quests': 'quest tugas tantangan daftar',
  'guide.words.quests.catalog': 'berapa jumlah total',
  'guide.words.quests.campaign':
    'level naik leveling lvl pengalaman exp xp cepat kemajuan berikutnya wilayah area membuka buka gerbang terkunci harian sampingan papan urutan',
  'guide.words.quests.objectives':
    'jenis kawal mengawal lindungi bertahan kumpulkan bunuh antar mengantar lacak jejak selesai menyelesaikan tujuan',
  'guide.words.quests.main': 'utama cerita bab daftar',
  'guide.words.quests.side': 'sampingan opsional daftar',
  'guide.words.quests.repeatable': 'harian berulang papan hadiah',
  'guide.words.dungeons': 'instance penjara ujian',
  'guide.words.dungeons.open': 'instance klasik',
  'guide.words.dungeons.ticketed':
    'masuk pintu ticket percobaan batas hari harian reset jam solo sendiri grup kekuatan skor lemah sulit kesulitan disarankan syarat level daya tempur',
  'guide.words.faq': 'bantuan masalah jawaban faq',
  'guide.words.faq.q1': 'beda perbedaan bagus klasik maksimal mode kal7',
  'guide.words.faq.q2': 'akun daftar mendaftar masuk login',
  'guide.words.faq.q3': 'simpan tersimpan menyimpan save kemajuan progres hilang muat ulang lanjut perangkat pindah',
  'guide.words.faq.q4': 'teman kawan bareng bersama grup party tim undang mengundang multiplayer coop server',
  'guide.words.faq.q5': 'lag ngelag lemot lambat patah fps performa macet beku grafik kualitas komputer pc laptop lama',
  'guide.words.faq.q6': 'editor membangun sendiri dunia',
  'guide.words.faq.q7': 'suara bunyi audio musik volume senyap bisu hening dengar terdengar speaker headphone',
  'guide.words.faq.q8': 'tersangkut macet terjebak lubang jatuh keluar lepas batu tembok tak bisa gerak',
};
