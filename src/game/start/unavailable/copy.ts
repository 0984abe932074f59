export type ServerUnavailableCopy = Record<'title' | 'logoAlt' | 'eyebrow' | 'heading' | 'body' | 'status', string>;

const copy = (
  title: string,
  eyebrow: string,
  heading: string,
  body: string,
  status: string,
): ServerUnavailableCopy => ({
  title: `Ostravel - ${title}`,
  logoAlt: 'Ostravel',
  eyebrow,
  heading,
  body,
  status,
});

/** The page stands alone: while it shows, the language chunks may be out of reach too. */
const languages = {
  en: copy(
    'World Unavailable',
    'World maintenance',
    'The world is temporarily unavailable.',
    'We are restarting the game service and expect Corvanth to return shortly. This page will keep checking automatically.',
    'Back soon',
  ),
  en_CA: copy(
    'Realm Unavailable',
    'Realm maintenance',
    'The realm is temporarily unavailable.',
    'We are restarting the game service and expect Corvanth to return shortly. This page will keep checking automatically.',
    'Back soon',
  ),
  es: copy(
    'Mundo no disponible',
    'Mantenimiento del mundo',
    'El mundo no está disponible por el momento.',
    'Estamos reiniciando el servicio del juego y esperamos que Corvanth vuelva en breve. Esta página seguirá comprobándolo automáticamente.',
    'Volvemos pronto',
  ),
  fr_FR: copy(
    'Monde indisponible',
    'Maintenance du monde',
    'Le monde est temporairement indisponible.',
    'Nous redémarrons le service de jeu et Corvanth devrait revenir sous peu. Cette page continue de vérifier automatiquement.',
    'De retour bientôt',
  ),
  it_IT: copy(
    'Mondo non disponibile',
    'Manutenzione del mondo',
    'Il mondo è temporaneamente non disponibile.',
    'Stiamo riavviando il servizio di gioco e Corvanth tornerà a breve. Questa pagina continuerà a controllare automaticamente.',
    'Torniamo presto',
  ),
  de_DE: copy(
    'Welt nicht erreichbar',
    'Wartung der Welt',
    'Die Welt ist vorübergehend nicht erreichbar.',
    'Wir starten den Spieldienst neu und erwarten Corvanth in Kürze zurück. Diese Seite prüft das automatisch weiter.',
    'Bald zurück',
  ),
  zh_CN: copy(
    '世界暂不可用',
    '世界维护',
    '世界暂时无法进入。',
    '我们正在重启游戏服务，Corvanth 很快就会回来。本页面会自动持续检查。',
    '即将恢复',
  ),
  zh_TW: copy(
    '世界暫時無法使用',
    '世界維護',
    '世界暫時無法進入。',
    '我們正在重新啟動遊戲服務，Corvanth 很快就會回來。本頁面會自動持續檢查。',
    '即將恢復',
  ),
  ko_KR: copy(
    '월드 이용 불가',
    '월드 점검',
    '월드를 일시적으로 이용할 수 없습니다.',
    '게임 서비스를 다시 시작하고 있으며 Corvanth가 곧 돌아올 예정입니다. 이 페이지는 자동으로 계속 확인합니다.',
    '곧 돌아옵니다',
  ),
  ja_JP: copy(
    'ワールド利用不可',
    'ワールドメンテナンス',
    'ワールドは一時的に利用できません。',
    'ゲームサービスを再起動しています。Corvanth はまもなく再開する予定です。このページは自動的に確認を続けます。',
    'まもなく再開',
  ),
  pt_BR: copy(
    'Mundo indisponível',
    'Manutenção do mundo',
    'O mundo está temporariamente indisponível.',
    'Estamos reiniciando o serviço do jogo e esperamos que Corvanth volte em breve. Esta página continuará verificando automaticamente.',
    'Voltamos já',
  ),
  ru_RU: copy(
    'Мир недоступен',
    'Обслуживание мира',
    'Мир временно недоступен.',
    'Мы перезапускаем игровой сервис, и Corvanth скоро вернётся. Эта страница продолжит проверять автоматически.',
    'Скоро вернёмся',
  ),
};

const copies = new Map(Object.entries({ ...languages, es_ES: languages.es, fr_CA: languages.fr_FR }));

export function serverUnavailableCopy(
  asked: string | null,
  stored: string | null,
  browser: string,
): [code: string, ServerUnavailableCopy] {
  const candidates = [asked, stored, browser].map((code) => code?.replace('-', '_') ?? '');
  const code = candidates.find((candidate) => copies.has(candidate)) ?? (browser.startsWith('es') ? 'es' : 'en');
  return [code, copies.get(code) ?? languages.en];
}
