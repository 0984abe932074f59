/** The target's auras and the proc alerts. */
export const combatHudTexts = {
  'hudChrome.auraOverlay.moveEarlier': 'Move inwards',
  'hudChrome.auraOverlay.moveLater': 'Move outwards',
  'hudChrome.auraOverlay.proc': 'Alert',
  'hudChrome.auraOverlay.procs.revenge': 'Free Revenge',
  'hudChrome.auraOverlay.procs.battleTrance': 'Battle Trance',
  'hudChrome.auraOverlay.procs.overpowerCharge': 'Redhand Charge',
  'hudChrome.auraOverlay.procs.suddenDeath': 'Sudden Death',
  'hudChrome.auraOverlay.procs.victoryRush': 'Victory Rush',
  'hudChrome.auraOverlay.procs.enrage': 'Enraged',
  'hudChrome.auraOverlay.procs.heatingUp': 'Heating Up',
  'hudChrome.auraOverlay.procs.arcaneCharge': 'Arcane Charge',
  'hudChrome.auraOverlay.procs.aetherRush': 'Aether Rush',
} as const;
