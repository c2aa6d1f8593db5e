/** The credits that pay a model: the dearest take the paid one alone. */
export const coinsOf = (model: { premium?: boolean } | null | undefined) =>
  model?.premium ? (['paid'] as const) : (['free', 'paid'] as const);

/** The text that names the credits which pay for something. */
export const unitOf = (coins: readonly ('free' | 'paid')[]) =>
  coins.includes('free') ? 'units.manaArcane' : 'chatSettings.main.arcaneLabel';
