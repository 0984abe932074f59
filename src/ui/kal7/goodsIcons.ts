// Pictures of what only KAL7 has: its armour and jewels, its materials, currencies and tickets. Weapons show their model.
import type { Kal7EquipmentDef } from '../../game/content/kal7/gear/equipment';
import type { Kal7MaterialKey } from '../../game/content/kal7/materials';
import type { Kal7Currencies } from '../../game/content/kal7/playerState';
import { kal7VisualItem } from '../../game/content/kal7/visuals';
import { escapeHtml } from '../../game/language/format';
import { iconImageUrl, paintIconCanvas } from '../../icons/images';
import { iconSeedText } from '../../icons/recipe';
import { readRecipeRows } from '../../icons/tables/recipeRows';
import './goods.css';

const PIXELS = 96;

type TicketId = `${'mount' | 'spirit'}-ticket-${'dawn' | 'twilight' | 'sunset'}`;
export type Kal7GoodsKey = Kal7MaterialKey | keyof Kal7Currencies | 'effectPoints' | TicketId;

/** Better kinds of one family keep its picture and change its light. */
const ranked = (key: string, layers: string): string =>
  [
    `${key}Rare storm/sky ${layers}`,
    `${key}Epic arcane/arcanePink ${layers} glow`,
    `${key}Legendary fire/ember ${layers} glow sparkle`,
  ].join('\n');

const goodsRecipes = readRecipeRows(
  `
  energy                  storm/sky             lightning:ice                        glow
  darksteel               shadow/shadowPurple   ingot:steel                          glow
  effectPoints            arcane/arcanePink     sigil_rune                           glow
  mount-ticket-dawn       holy/holyGold         scroll+wing:silverWhite
  mount-ticket-twilight   shadow/shadowPurple   scroll+wing:arcanePink               glow
  spirit-ticket-dawn      holy/holyGold         scroll+flame:ice
  spirit-ticket-sunset    fire/ember            scroll+flame:ember                   glow

  metalCommon             earth/steel           ingot
  metalUncommon           nature/leafGreen      ingot
  metalRare               storm/sky             ingot
  metalEpic               arcane/arcanePink     ingot                                glow
  metalLegendary          fire/ember            ingot                                glow
  metalMythic             blood/holyGold        ingot                                glow sparkle

  sunStone                fire/gold             gem+sunburst@behind                  glow
  moonStone               shadow/silverWhite    gem+moon@behind                      glow
  solarScroll             treasure/gold         scroll+sunburst:holyGold             glow
  lunarSeal               frost/ice             coin:silverWhite+moon:ice@inside     glow
  dawnTear                holy/pink             droplet                              glow sparkle
  solarWard               holy/holyGold         shield:gold+sunburst:holyGold@inside glow

  knowledgeFragment       parchment/leather     scroll(,,0.7,0.5)
  knowledgeTomeCommon     wood/leather          tome
  knowledgeTomeRare       storm/sky             tome
  knowledgeTomeEpic       arcane/arcanePink     tome                                 glow
  knowledgeTomeLegendary  fire/ember            tome                                 glow sparkle

  herbLeaf                nature/leafGreen      leaf
  reishi                  earth/ember           leaf:ember+droplet:gold
  herbRoot                earth/earthBrown      tendrils
  unihornSlice            cloth/bone            fang@pair
  flowerOil               nature/pink           potion+sunburst:pink
  centuryFruit            nature/ember          heart+leaf:leafGreen@topRight

  etherealShard           arcane/cloth          gem(,,0.85,0.5)                      sparkle
  lunarShard              frost/ice             gem(,,0.85,0.5)                      sparkle
  solarShard              fire/gold             gem(,,0.85,0.5)                      sparkle
  boundlessShard          shadow/shadowPurple   gem(,,0.85,0.5)                      sparkle

  greaterYangPill         fire/ember            pill(,,1.1)                          glow
  greaterYinPill          frost/sky             pill(,,1.1)                          glow
  lesserYangPill          food/gold             pill(,,0.78)
  lesserYinPill           drink/ice             pill(,,0.78)
  `,
  ranked('noirsoulHerb', 'leaf:shadowPurple+flame'),
  ranked('unihorn', 'fang:bone+gem'),
  ranked('flowerOil', 'potion+sunburst:pink'),
  ranked('centuryFruit', 'heart+leaf:leafGreen@topRight'),
  ranked('greaterYangPill', 'pill:ember(,,1.1)+sunburst'),
  ranked('greaterYinPill', 'pill:ice(,,1.1)+moon'),
  ranked('lesserYangPill', 'pill:gold(,,0.78)+sunburst'),
  ranked('lesserYinPill', 'pill:silverWhite(,,0.78)+moon'),
);

/** Colours and lights of the six ranks' sets. */
const rankStyles = [
  ['wood/steel', ''],
  ['nature/silverWhite', ''],
  ['earth/venom', 'glow'],
  ['fury/gold', 'glow'],
  ['storm/ice', 'glow'],
  ['shadow/ember', 'glow sparkle'],
];
const chestGlyphs = ['chestplate', 'robe', 'tunic', 'jerkin', 'hauberk'];
const slotLayers = [
  // Of the weapons only crossbows have no model to show.
  'crossbow',
  'amulet+gem:blood(0,11,0.36)',
  'ring+gem:sky(0,-17,0.34)',
  'shield+sigil_rune:holyGold@inside',
  '',
  'helm',
  'gauntlet',
  'boot',
];

function pieceRecipeRow({ classId, equipSlot, catalogRank, starter }: Kal7EquipmentDef, id: string): string {
  const [colours, lights] = starter ? ['leather/leather', ''] : rankStyles[catalogRank - 1];
  const layers = slotLayers[equipSlot - 1] || chestGlyphs[classId - 1];
  return `${id} ${colours} ${layers} ${lights}`;
}

const urls = new Map<string, string>();

function painted(id: string, recipes: () => ReturnType<typeof readRecipeRows>): string {
  let url = urls.get(id);
  if (!url) {
    const recipe = recipes().get(id);
    if (!recipe) throw new Error(`No picture of ${id}`);
    url = paintIconCanvas(recipe, iconSeedText('kal7', id, PIXELS), PIXELS).toDataURL('image/png');
    urls.set(id, url);
  }
  return url;
}

export function kal7GoodsIconUrl(key: Kal7GoodsKey): string {
  return painted(key, () => goodsRecipes);
}

export function kal7PieceIconUrl(item: Kal7EquipmentDef): string {
  const weapon = kal7VisualItem(item);
  if (weapon) return iconImageUrl('item', weapon, PIXELS);
  const id = `piece-${item.key}`;
  return painted(id, () => readRecipeRows(pieceRecipeRow(item, id)));
}

export function kal7GoodsIconHtml(key: Kal7GoodsKey): string {
  return `<img class="item-icon" src="${escapeHtml(kal7GoodsIconUrl(key))}" alt="" draggable="false">`;
}
