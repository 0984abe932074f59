// The people of the campaign. One who appears on several maps goes by a name of his own on each.

/** Map, the one that the story means, and who that is there. */
const ROWS = `
m03-bosque-do-vale cacadora-lume cacadora-lume Caçadora Lume
m02-trilha-dos-juncos tarek-duas-pontes darian-passojunco Darian Passojunco
m03-bosque-do-vale maela-do-vau selene-folhavera Selene Folhavera
m02-trilha-dos-juncos ilyra-da-centelha neris-da-centelha Neris da Centelha
m03-bosque-do-vale ilyra-da-centelha elara-da-centelha Elara da Centelha
m04-ruinas-da-encosta ilyra-da-centelha aurenna-da-centelha Aurenna da Centelha
m05-clareira-da-fenda ilyra-da-centelha calia-da-centelha Calia da Centelha
m06-criptas-de-pedra-vela ilyra-da-centelha vela-da-centelha Vela da Centelha
m07-galerias-do-ossario ilyra-da-centelha ossia-da-centelha Ossia da Centelha
m08-fortaleza-de-brumapedra ilyra-da-centelha iria-da-centelha Iria da Centelha
m12-porto-dos-juncos ilyra-da-centelha serea-da-centelha Serea da Centelha
m14-necropole-de-akhet ilyra-da-centelha khepra-da-centelha Khepra da Centelha
m16-forja-do-sol-partido ilyra-da-centelha rubia-da-centelha Rúbia da Centelha
m17-tundra-dos-uivos ilyra-da-centelha yrla-da-centelha Yrla da Centelha
m19-veu-da-noite ilyra-da-centelha noxa-da-centelha Noxa da Centelha
m20-bastilha-do-eclipse ilyra-da-centelha auriel-da-centelha Auriel da Centelha
m02-trilha-dos-juncos orin-sete-marcas bram-sete-marcas Bram Sete Marcas
m03-bosque-do-vale orin-sete-marcas eron-sete-marcas Eron Sete Marcas
m04-ruinas-da-encosta orin-sete-marcas doran-sete-marcas Doran Sete Marcas
m04-ruinas-da-encosta capita-maela capita-maela Capitã Maela
m05-clareira-da-fenda orin-sete-marcas calen-sete-marcas Calen Sete Marcas
m08-fortaleza-de-brumapedra orin-sete-marcas brum-sete-marcas Brum Sete Marcas
m19-veu-da-noite orin-sete-marcas nox-sete-marcas Nox Sete Marcas
m20-bastilha-do-eclipse orin-sete-marcas solan-sete-marcas Solan Sete Marcas
m18-passo-do-jarl edda-aurora astrid-aurora Astrid Aurora
m19-veu-da-noite edda-aurora sigrid-aurora Sigrid Aurora
m20-bastilha-do-eclipse edda-aurora alva-aurora Alva Aurora
m14-necropole-de-akhet namar-de-akhet khemet-de-akhet Khemet de Akhet
m15-caldeira-de-cinerita namar-de-akhet azar-de-akhet Azar de Akhet
m10-charcos-do-rei-bog sera-lumen nima-lumen Nima Lumen
m11-mangue-das-sanguessugas sera-lumen ada-lumen Ada Lumen
m20-bastilha-do-eclipse capita-maela capita-helena Capitã Helena
m18-passo-do-jarl ferreira-yrsa ferreira-svala Ferreira Svala
m16-forja-do-sol-partido kael-cinerita darek-cinerita Darek Cinerita
`;

export interface Kal7LocalNpc {
  readonly npcId: string;
  readonly name: string;
}

const locals: ReadonlyMap<string, Kal7LocalNpc> = new Map(
  ROWS.trim()
    .split('\n')
    .map((row) => {
      const [mapId, meant, npcId, ...name] = row.split(' ');
      return [`${mapId}:${meant}`, { npcId, name: name.join(' ') }];
    }),
);

export function kal7LocalNpc(mapId: string, npcId: string): Kal7LocalNpc | undefined {
  return locals.get(`${mapId}:${npcId}`);
}

/** Each has a template of his own, by his map and his name there. */
export function kal7NpcTemplateId(mapId: string, npcId: string): string {
  const local = kal7LocalNpc(mapId, npcId)?.npcId ?? npcId;
  return `kal7_${mapId}_${local}`.replaceAll('-', '_');
}
