// Names by which nobody can pass for somebody else.

const SCRIPTS =
  `Latin Greek Cyrillic Armenian Hebrew Arabic Syriac Thaana Devanagari Bengali Gurmukhi Gujarati Oriya Tamil Telugu
  Kannada Malayalam Sinhala Thai Lao Tibetan Myanmar Georgian Hangul Ethiopic Cherokee Khmer Mongolian Han+Hiragana+Katakana`
    .split(/\s+/)
    .map((names) => {
      const letters = names.replace(/\w+/g, '\\p{scx=$&}').replaceAll('+', '');
      return { some: new RegExp(`[${letters}]`, 'u'), only: new RegExp(`^[${letters}]+$`, 'u') };
    });

/**
 * Letters of three alphabets that look alike in Unicode's list of such. What takes two letters to look like one isn't here, or
 * "Ame" would be "Arne"; nor are two that everybody who reads their alphabet tells apart.
 */
const LOOK_ALIKES = new Map(
  `AΑА BΒВꞴ CС EΕЕ FϜꞘ GԌ HΗН IƖǀΙІӀ JͿЈꞲ KΚК MΜϺМ NΝ OΟО PΡР RƦ SЅ TΤТ VѴ WԜ XΧХꞳ YΥУҮ ZΖ aɑαа bƄЬ cсᴄ dԁ eеҽꬲ
  fẝꞙꬵ gƍɡᶃ hһ iıɩɪιіӏꙇ jϳј oοоᴏᴑꬽ pρр qԛ rгᴦꭇꭈ sƽѕꜱ uʋυᴜꞟꭎꭒ vνѵᴠ wɯѡԝᴡ xх yɣʏγуүᶌỿꭚ zᴢ ÞϷ þƿϸ ĸκкᴋ ƅь ƆϽ ƏӘ ƐԐ
  ƨᴤꙅ ƩΣ ǝəә ǶԊ ȝʒӡꝫ ɅΛЛ ɋᶐ ɔͻᴐↄ ɛεєԑꞓ ɜзᴈ ɢԍ ɸφф ʃꭍ ʌᴧ ʍмᴍ ʘꙨ ʙв ʚꞝ ʜн ͰⱵ ͶИ ͷиᴎ ͽꜿ ΓГ ΠП ΦФ ΨѰ βßꞵ δẟ πпᴨ τтᴛ
  χꭓꭕ ψѱ ωꙍꞷ ϿꜾ ЄꞒ лᴫ яᴙ љꭠ ҶӋ ҷӌ ᴘᴩ ꙌꞶ ꜧꞕ`
    .split(/\s+/)
    .flatMap(([first, ...others]) => others.map((letter) => [letter, first] as const)),
);

const OF_THE_STAFF = ['Admin', 'Moderator', 'System'];

/** The same for names that only look-alikes tell apart. Tables keep it: a new rule needs a migration that works it out anew. */
export const nameLook = (name: string): string =>
  Array.from(name.normalize('NFKD'), (letter) => LOOK_ALIKES.get(letter) ?? letter)
    .join('')
    .toLowerCase();

const STAFF_LOOKS = OF_THE_STAFF.map(nameLook);

/** Each word in one script, and not what only the realm may call itself. */
export function isHonestName(name: string): boolean {
  const isOneScript = (word: string) =>
    SCRIPTS.some(({ only }) => only.test(word)) || !SCRIPTS.some(({ some }) => some.test(word));
  return name.split(' ').every(isOneScript) && !STAFF_LOOKS.includes(nameLook(name));
}
