/*
 * Builds the HTML of the professions window from its finished view model, without reading the
 * world or keeping state. There are two entries: the whole page, with identity, ring, crafts,
 * perks, nudges and gathering, and a short page that names one next step. The buttons and the
 * checkbox carry their profession and charm in data attributes, by which a handler can tell what
 * was pressed.
 */
import '../../../../game/language/en/craftWindows';
import { craftProfessionPerks } from '../../../../game/content/professions/crafts';
import { escapeHtml, textHtml } from '../../../../game/language/format';
import type { TextKey } from '../../../../game/language/translate';
import { craftName, pairCrestUrl, pairTitle, pictureHtml, skillIconUrl } from '../../../tooltips/craftWords';
import { professionName } from '../../../tooltips/gatherNode';
import { itemDisplayName, itemIconHtml, tooltipLine as line } from '../../../tooltips/itemParts';
import { standingChipsHtml } from '../identityState';
import type { ProfessionsView, SkillBar } from './professionsModel';

type CraftRow = ProfessionsView['crafts'][number];
type GatheringRow = ProfessionsView['gathering'][number];

/** Half the side of the ring's drawing, in radii. */
const RING_EXTENT = 1.25;
/**
 * The last part of a text key, by the kind of the next unlock. A new kind needs an entry here and
 * a text to match.
 */
const UNLOCK_KEYS = { mastered: 'Mastered', specialized: 'Specialized', tier: 'Tier' } as const;

function sectionHtml(className: string, header: TextKey, body: string): string {
  return `<section class="${className}"><h2 class="section">${textHtml(header)}</h2>${body}</section>`;
}

function identityHtml({ identity: { summary } }: ProfessionsView): string {
  const { pairId, majors, hobbyCraft, attunedPairCount, returnCount, returnCost } = summary;
  // Without majors both names are undefined. They are used only in the branch with a pair id,
  // which implies majors.
  const [a, b] = majors?.map(craftName) ?? [];
  const lines = pairId
    ? [
        `<div class="prof-title">${pictureHtml('profession-archetype-crest', pairCrestUrl(pairId))}${escapeHtml(pairTitle(pairId))}</div>`,
        line('role-major', 'hudChrome.professions.majorsLabel', { a, b }),
        line('role-hobby', 'hudChrome.professions.hobbyLabel', { craft: craftName(hobbyCraft) }),
        line('muted', 'hudChrome.professions.pairsHeld', { count: attunedPairCount }),
        line('muted', 'hudChrome.professions.returnsLabel', { count: returnCount }),
      ]
    : [`<p>${textHtml('hudChrome.professions.unattunedIdentity')}</p>`];
  // Stands outside the choice above, so a player who holds pairs but has none active sees the cost
  // too.
  if (attunedPairCount > 0) lines.push(line('muted', 'hudChrome.professions.switchCost', { cost: returnCost }));
  return sectionHtml('prof-identity', 'hudChrome.professions.identityHeader', lines.join(''));
}

/**
 * Draws the lines as SVG and lays the icons over it as HTML. Nodes and crafts both follow the
 * order of the craft table, so one index serves for both; sorting either alone would give icons
 * the wrong role.
 */
function ringHtml({ ring: { nodes, pairArc, hobbyChord }, crafts }: ProfessionsView): string {
  const at = ({ x, y }: { x: number; y: number }) => `${x.toFixed(4)} ${y.toFixed(4)}`;
  // Maps ring coordinates to the same square as the SVG's viewBox. With an extent of 1.25, -1
  // lands at 10%, 0 at 50% and 1 at 90%, which leaves a margin for the icons.
  const percent = (coordinate: number) => `${(50 + (50 * coordinate) / RING_EXTENT).toFixed(2)}%`;
  const icons = nodes.map(
    (
      { craftId, x, y },
      slot,
    ) => `<span class="prof-ring-node role-${crafts[slot].identity.role}" data-craft="${craftId}"
      style="left:${percent(x)};top:${percent(y)}">${pictureHtml('crafts-icon', skillIconUrl(craftId))}</span>`,
  );
  // The arc has the ring's radius, takes the short way and sweeps clockwise. Its two points must
  // therefore come in clockwise order, or it would bend inwards, off the circle.
  return `<div class="prof-ring-stage"><div class="prof-ring" role="img" aria-label="${textHtml('hudChrome.professions.ringAria')}">
    <svg viewBox="${-RING_EXTENT} ${-RING_EXTENT} ${2 * RING_EXTENT} ${2 * RING_EXTENT}" aria-hidden="true">
      <circle class="prof-ring-circle" r="1"/>
      ${pairArc ? `<path class="prof-ring-arc" d="M ${at(pairArc[0])} A 1 1 0 0 1 ${at(pairArc[1])}"/>` : ''}
      ${hobbyChord ? `<path class="prof-ring-chord" d="M ${at(hobbyChord[0])} L ${at(hobbyChord[1])}"/>` : ''}
    </svg>${icons.join('')}</div></div>`;
}

/**
 * Shared by craft and gathering rows. It escapes the name itself, so callers pass plain text. A
 * fraction of 0.456 gives a width of 46%.
 */
function skillHtml(skillId: string, name: string, { skill, maxSkill: max, fillFraction }: SkillBar): string {
  return `${pictureHtml('crafts-icon', skillIconUrl(skillId))}<b class="prof-name">${escapeHtml(name)}</b>
    <span class="prof-value">${textHtml('hudChrome.professions.skillValue', { skill, max })}</span>
    <div class="bar prof-bar"><i class="fill" style="width:${Math.round(100 * fillFraction)}%"></i></div>`;
}

function craftRowHtml({ identity, bar, nextUnlock }: CraftRow): string {
  // One pip for each tier up to the maximum. With 5 slots and 2 filled, pips 0 and 1 get the
  // class.
  const pips = Array.from(
    { length: bar.pipSlots },
    (_, pip) => `<i${pip < bar.filledPips ? ' class="filled"' : ''}></i>`,
  );
  return `<div class="crafts-row prof-skill prof-craft-row role-${identity.role}">
    ${skillHtml(identity.craftId, craftName(identity.craftId), bar)}
    <span class="prof-pips" role="img" aria-label="${textHtml('hudChrome.professions.tierPipAria', { tier: identity.tier })}">${pips.join('')}</span>
    <div class="prof-notes">${standingChipsHtml(identity)}
      ${line('prof-next', `hudChrome.professions.nextUnlock${UNLOCK_KEYS[nextUnlock.kind]}`, { points: nextUnlock.pointsRemaining })}</div></div>`;
}

/**
 * Lists the discount of each specialized craft. The field is a fraction despite its name, so 0.15
 * is shown as 15.
 */
function perksHtml({ crafts }: ProfessionsView): string {
  const perksOf = ({ identity }: CraftRow) => craftProfessionPerks[identity.craftId];
  const lines = crafts
    .filter(({ specialized }) => specialized)
    .map((row) =>
      line('prof-perk', 'hudChrome.professions.perkSpecializedLine', {
        craft: craftName(row.identity.craftId),
        pct: Math.round(100 * perksOf(row).materialDiscountPct),
      }),
    );
  // Taken from the first craft to stand for all, and shown only while no craft is specialized.
  const threshold = perksOf(crafts[0]).specializedSkillThreshold;
  const body = lines.join('') || line('muted', 'hudChrome.professions.perkSpecializedAt', { threshold });
  return sectionHtml('prof-perks', 'hudChrome.professions.perksHeader', body);
}

function nudgesHtml({ identity: { nudges } }: ProfessionsView): string {
  // What remains after type and craft are the text's other values: the points for a near tier,
  // nothing for dormant knowledge.
  const items = nudges.map(({ type, craftId, ...rest }) => {
    const key = type === 'nearTier' ? 'nudgeNearTier' : 'nudgeDormant';
    return `<li>${textHtml(`hudChrome.professions.${key}`, { craft: craftName(craftId), ...rest })}</li>`;
  });
  return items.length > 0 ? `<ul class="prof-nudges">${items.join('')}</ul>` : '';
}

/**
 * Empty without a slotted charm. One at 0 charges is still shown, with the spent text and class.
 */
function slottedHtml({ professionId, slot, recharge }: GatheringRow): string {
  if (!slot) return '';
  const { effectId, durability: charges, maxDurability: max } = slot;
  const state = textHtml(`hudChrome.professions.toolEffect${charges > 0 ? 'Charges' : 'Spent'}`, { charges, max });
  // Null when there is no accepted quote. The refill is then null as well, and the fallback at the
  // end keeps the word "null" out of the page.
  const price = recharge && { count: recharge.count, material: itemDisplayName(recharge.materialItemId) };
  const refill =
    price &&
    `<div class="prof-effect-actions">${line('muted', 'hudChrome.professions.toolEffectRechargePrice', price)}
    <button type="button" class="btn" data-recharge="${professionId}" data-focus-key="recharge:${professionId}">${textHtml('hudChrome.professions.toolEffectRechargeButton')}</button></div>`;
  return `<div class="prof-effect${charges > 0 ? '' : ' prof-effect-spent'}" tabindex="0" data-effect="${escapeHtml(effectId)}"
    data-focus-key="effect:${professionId}">${itemIconHtml(effectId)}<b>${escapeHtml(itemDisplayName(effectId))}</b>
    <span class="prof-charges">${state}</span>
    ${slot.confirmMode === 'prompt' ? line('muted', 'hudChrome.professions.toolEffectModePrompt') : ''}</div>${refill ?? ''}`;
}

function slottableHtml({ professionId, slottable, asks, choosesMode }: GatheringRow): string {
  const buttons = slottable.map(
    (effectId) => `<button type="button" class="btn" data-slot="${professionId}" data-effect="${effectId}"
      data-focus-key="slot:${professionId}:${effectId}">${textHtml('hudChrome.professions.toolEffectSlotButton', { effect: itemDisplayName(effectId) })}</button>`,
  );
  // The checkbox can appear without any button: the charms then fit only in the other mode, and
  // ticking or clearing it is the way to reach them.
  if (!choosesMode) return '';
  return `<div class="prof-effect-actions">${buttons.join('')}<label class="crafts-check"><input type="checkbox"
    data-slot-mode="${professionId}" data-focus-key="slotmode:${professionId}"${asks ? ' checked' : ''}>${textHtml('hudChrome.professions.toolEffectModeAsk')}</label></div>`;
}

function gatheringRowHtml(row: GatheringRow): string {
  const name = professionName(row.professionId);
  // A profession without a display name gets no row at all.
  if (!name) return '';
  return `<div class="crafts-row prof-skill prof-gather-row">
    ${skillHtml(row.professionId, name, row.bar)}${slottedHtml(row)}${slottableHtml(row)}</div>`;
}

export function fullHtml(view: ProfessionsView): string {
  return [
    `<div class="prof-hero">${identityHtml(view)}${ringHtml(view)}</div>`,
    sectionHtml('prof-crafts', 'hudChrome.professions.skillsHeader', view.crafts.map(craftRowHtml).join('')),
    perksHtml(view),
    nudgesHtml(view),
    sectionHtml(
      'prof-gathering',
      'hudChrome.professions.gatheringHeader',
      view.gathering.map(gatheringRowHtml).join(''),
    ),
  ].join('');
}

/**
 * Serves two states, syncing and unattuned, the only ones for which the model gives a simplified
 * view. The tutorial line can appear in either, as long as no craft has reached a tier.
 */
export function simplifiedHtml({ identity: { state, tutorial }, simplified }: ProfessionsView): string {
  const raise = simplified?.raise;
  // Without a craft to raise the call is to start one, and the icon below falls back to mining.
  const call = raise
    ? textHtml(`hudChrome.professions.ctaRaise${raise.nextUnlock.kind === 'specialized' ? 'Specialized' : ''}`, {
        craft: craftName(raise.identity.craftId),
        points: raise.nextUnlock.pointsRemaining,
      })
    : textHtml('hudChrome.professions.ctaStart');
  const icon = pictureHtml('crafts-icon', skillIconUrl(raise?.identity.craftId ?? 'mining'));
  return [
    `<p>${textHtml(`hudChrome.professions.${state === 'syncing' ? 'syncing' : 'unattunedIdentity'}`)}</p>`,
    sectionHtml('prof-cta parchment', 'hudChrome.professions.ctaHeader', `${icon}<div>${call}</div>`),
    tutorial ? line('muted', 'hudChrome.professions.tutorialLine', { target: tutorial.targetSkill }) : '',
  ].join('');
}
