// Who lives on which map of the campaign. Each of them stands on one map only.
import { kal7ArcMapOfCode } from './arcMaps';

const ROWS = `
m01|maela-do-vau|Maela do Vau|Reeve of the Ford|
m01|sara-das-ervas|Sara das Ervas|Herbs and Potions|sells
m01|tarek-duas-pontes|Tarek Duas Pontes|Bridge Keeper|
m01|ilyra-da-centelha|Ilyra da Centelha|Keeper of the Spark|
m01|orin-sete-marcas|Orin Sete Marcas|Scout of the Seven Marks|
m02|darian-passojunco|Darian Passojunco|Reed Warden|
m02|neris-da-centelha|Neris da Centelha|Keeper of the Spark|
m02|bram-sete-marcas|Bram Sete Marcas|Scout of the Seven Marks|
m02|dona-mira|Dona Mira|Punt and Provisions|sells
m03|cacadora-lume|Caçadora Lume|Huntress|
m03|selene-folhavera|Selene Folhavera|Herbs and Potions|sells
m03|elara-da-centelha|Elara da Centelha|Keeper of the Spark|
m03|eron-sete-marcas|Eron Sete Marcas|Scout of the Seven Marks|
m04|capita-maela|Capitã Maela|Captain of the Wall|
m04|aurenna-da-centelha|Aurenna da Centelha|Keeper of the Spark|
m04|doran-sete-marcas|Doran Sete Marcas|Scout of the Seven Marks|
m04|benta-da-muralha|Benta da Muralha|Potions and Tools|sells
m04|mestre-goncalo|Mestre Gonçalo|Master Mason|
m05|calia-da-centelha|Calia da Centelha|Keeper of the Spark|
m05|calen-sete-marcas|Calen Sete Marcas|Scout of the Seven Marks|
m05|frei-anselmo|Frei Anselmo|Graveside Brother|sells
m06|vela-da-centelha|Vela da Centelha|Keeper of the Spark|
m06|nuno-coveiro|Nuno Coveiro|Gravedigger|
m06|dona-brites|Dona Brites|Chandler|sells
m07|ossia-da-centelha|Ossia da Centelha|Keeper of the Spark|
m07|frei-tome|Frei Tomé|Keeper of the Bone Rolls|
m07|rita-das-lanternas|Rita das Lanternas|Lamps and Provisions|sells
m08|iria-da-centelha|Iria da Centelha|Keeper of the Spark|
m08|brum-sete-marcas|Brum Sete Marcas|Scout of the Seven Marks|
m08|comandante-ravel|Comandante Ravel|Commander of Brumapedra|
m08|joana-do-celeiro|Joana do Celeiro|Quartermaster|sells
m09|sera-lumen|Sera Lumen|Lamplighter|
m09|zeca-barqueiro|Zeca Barqueiro|Ferryman|
m09|tia-luzia|Tia Luzia|Bait and Bitters|sells
m10|nima-lumen|Nima Lumen|Lamplighter|
m10|caio-pescador|Caio Pescador|Eel Fisher|
m10|vo-jurema|Vó Jurema|Simples and Salves|sells
m11|ada-lumen|Ada Lumen|Lamplighter|
m11|naia-curandeira|Naia Curandeira|Healer|sells
m11|tiao-raizeiro|Tião Raizeiro|Root Cutter|
m12|serea-da-centelha|Serea da Centelha|Keeper of the Spark|
m12|mestre-caetano|Mestre Caetano|Harbour Master|
m12|inacia-do-cais|Inácia do Cais|Ship Chandler|sells
m12|tomas-sete-marcas|Tomás Sete Marcas|Scout of the Seven Marks|
m13|namar-de-akhet|Namar de Akhet|Caravan Master|
m13|leila-vidreira|Leila Vidreira|Glassmaker|
m13|hamid-do-poco|Hamid do Poço|Well Keeper|sells
m14|khepra-da-centelha|Khepra da Centelha|Keeper of the Spark|
m14|khemet-de-akhet|Khemet de Akhet|Reader of Tombs|
m14|yasmin-das-tendas|Yasmin das Tendas|Tent Trader|sells
m15|azar-de-akhet|Azar de Akhet|Pathfinder|
m15|kael-cinerita|Kael Cinerita|Smith|
m15|dita-das-cinzas|Dita das Cinzas|Salves and Tools|sells
m16|rubia-da-centelha|Rúbia da Centelha|Keeper of the Spark|
m16|darek-cinerita|Darek Cinerita|Foreman of the Forge|
m16|nadia-fundidora|Nádia Fundidora|Founder|
m16|bento-do-fole|Bento do Fole|Provisions|sells
m17|yrla-da-centelha|Yrla da Centelha|Keeper of the Spark|
m17|edda-aurora|Edda Aurora|Herder|
m17|ferreira-yrsa|Ferreira Yrsa|Smith and Sutler|sells
m18|astrid-aurora|Astrid Aurora|Shield of the Jarl|
m18|jarl-haldor|Jarl Haldor|Lord of the Pass|
m18|ferreira-svala|Ferreira Svala|Smith and Sutler|sells
m19|noxa-da-centelha|Noxa da Centelha|Keeper of the Spark|
m19|nox-sete-marcas|Nox Sete Marcas|Scout of the Seven Marks|
m19|sigrid-aurora|Sigrid Aurora|Shieldmaiden|sells
m20|auriel-da-centelha|Auriel da Centelha|Keeper of the Last Spark|
m20|solan-sete-marcas|Solan Sete Marcas|Last of the Seven Marks|
m20|alva-aurora|Alva Aurora|Quartermaster of the Siege|sells
m20|capita-helena|Capitã Helena|Captain of the Siege|
`;

export interface Kal7ArcPerson {
  readonly npcId: string;
  readonly mapId: string;
  readonly name: string;
  readonly title: string;
  /** Has potions and the tools of gathering for sale. */
  readonly sells: boolean;
}

export const kal7ArcPeople: readonly Kal7ArcPerson[] = ROWS.trim()
  .split('\n')
  .map((row) => {
    const [code, npcId, name, title, service] = row.split('|');
    return { npcId, mapId: kal7ArcMapOfCode(code)?.mapId ?? code, name, title, sells: service === 'sells' };
  });

const byId: ReadonlyMap<string, Kal7ArcPerson> = new Map(kal7ArcPeople.map((person) => [person.npcId, person]));

export function kal7ArcPerson(npcId: string): Kal7ArcPerson | undefined {
  return byId.get(npcId);
}
