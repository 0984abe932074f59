// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import type { Entity } from '../../../game/sim/world/entity';
import { element, testHud } from '../../kit/testPage';
import { classicHud } from '../profileHud';
import { SwingTimer } from './swingTimer';

it('counts down to the next swing while one attacks, and writes nothing twice', () => {
  const player = { autoAttack: false, dead: false, castingAbility: null, swingTimer: 2 } as Entity;
  const { hud, page } = testHud({ player }, { profile: classicHud });
  document.body.insertAdjacentHTML('beforeend', '<div id="bottom-center"></div>');
  const timer = new SwingTimer(hud);
  const shown = (now: number) => {
    timer.everyFrame(now);
    const bar = element('#swing-timer');
    if (bar.style.display === 'none') return null;
    return [element('#swing-timer .fill').style.width, bar.textContent, bar.classList.contains('ready')];
  };
  const idle = shown(0);
  Object.assign(player, { autoAttack: true, swingTimer: 1 });
  const halfway = shown(1000);
  const { writes } = page;
  expect([idle, halfway, shown(1000), page.writes]).toEqual([null, halfway, ['50%', '1.0 s', false], writes]);
  player.swingTimer = 0;
  expect(shown(2000)).toEqual(['100%', 'Ready', true]);
  player.castingAbility = 'aimed_shot';
  expect(shown(2050)).toBeNull();
});
