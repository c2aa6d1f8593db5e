/**
 * Premium models take paid credits only; other models, or none, take both, free first.
 */
export const getCreditTypesForModel = (model: { premium?: boolean } | null | undefined) =>
  model?.premium ? (['paid'] as const) : (['free', 'paid'] as const);

export const getCreditUnitTextKey = (coins: readonly ('free' | 'paid')[]) =>
  coins.includes('free') ? 'units.manaArcane' : 'chatSettings.main.arcaneLabel';
