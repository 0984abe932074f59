import type { Gender } from '../../content/models/bodyParts';

const BEGINNINGS =
  'Ael Al Alar Arn Bar Bel Ber Bren Cael Cal Car Cor Dar Del Dor Dun Ed El Elor Em Er Ern Fal Far Fen Fer Fin Gal Gar Ger Gil Gor Hal Har Hel Jar Jor Kal Kel Ker Lar Lor Mal Mar Mer Mil Mor Nar Nel Nor Ol Or Os Pel Per Ral Ren Rin Sal Sar Sel Ser Sil Sor Tal Tar Tel Ter Thal Tor Tyr Ul Val Var Ver Vil Wil Yar Yor Zel';
const ENDINGS: Record<Gender, string> = {
  male: 'ald an ard en eth ian ic in mar mund win wyn',
  female: 'a ana ella enna ia iel ina ira is wen yn',
};

const oneOf = (parts: string): string => {
  const list = parts.split(' ');
  return list[Math.floor(Math.random() * list.length)];
};

/** For who has no keys to type a name with, or none in mind. */
export const drawName = (gender: Gender): string => oneOf(BEGINNINGS) + oneOf(ENDINGS[gender]);
