/** The text that names the credits which pay for something. */
export const unitOf = (coins: readonly ('free' | 'paid')[]) =>
  coins.includes('free') ? 'units.manaArcane' : 'chatSettings.main.arcaneLabel';
