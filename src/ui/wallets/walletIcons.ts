// Purses and a lantern in the game's own hand: no wallet's own mark is ours to paint.
import { paintIconCanvas } from '../../icons/images';
import { readRecipeRows } from '../../icons/tables/recipeRows';

const PIXELS = 96;

const recipes = readRecipeRows(`
  phantom    arcane/cloth      sack+moon:silverWhite
  solflare   fire/leather      sack+flame:ember
  native     storm/steel       sack+gem:ice
  kit        treasure/leather  sack+coin:gold
`);

const urls = new Map<string, string>();

export function walletIcon(name: 'phantom' | 'solflare' | 'native' | 'kit'): string {
  const recipe = recipes.get(name);
  const url = urls.get(name) ?? (recipe ? paintIconCanvas(recipe, `wallet:${name}`, PIXELS).toDataURL() : '');
  urls.set(name, url);
  return url;
}
