/**
 * Gradient colours for the wallet and shop, each a pair of stops.
 */
export const veskGradients = {
  manaPanel: ['rgba(56,132,255,0.24)', 'rgba(14,10,26,0.9)'],
  manaText: ['#CFE4FF', '#6FA8FF'],
  arcanePanel: ['rgba(214,70,230,0.24)', 'rgba(14,10,26,0.9)'],
  arcaneText: ['#F6D5FF', '#E26BF5'],
  shopCubby: ['#2B1F5C', '#140E2E'],
} as const;

/**
 * Ends at zero alpha, so the glow fades without an edge.
 */
export const veskShopSpotlight = {
  backgroundImage:
    'radial-gradient(closest-side, rgba(196,140,255,0.42) 0%, rgba(150,90,240,0.18) 55%, rgba(150,90,240,0) 100%)',
} as const;
