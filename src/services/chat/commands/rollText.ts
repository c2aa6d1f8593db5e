export const DICE = [4, 6, 8, 10, 12, 20] as const;
export const ADVANTAGES = ['none', 'advantage', 'disadvantage'] as const;

export interface RollForm {
  die: (typeof DICE)[number];
  count: number;
  modifier: number;
  /** Only used when a single die is rolled. */
  advantage: (typeof ADVANTAGES)[number];
  /** At most three digits, or empty. */
  difficulty: string;
  reason: string;
}

export const firstRoll: RollForm = {
  die: 20,
  count: 1,
  modifier: 0,
  advantage: 'none',
  difficulty: '',
  reason: '',
};

export const signed = (value: number) => (value > 0 ? `+${value}` : String(value));

/** The /roll command with these values, as a player would type it. */
export function rollText({ die, count, modifier, advantage, difficulty, reason }: RollForm): string {
  const dice = `${count > 1 ? count : ''}d${die}${modifier ? signed(modifier) : ''}`;
  const rule = { none: '', advantage: 'adv', disadvantage: 'dis' }[count === 1 ? advantage : 'none'];
  return [dice, rule, difficulty && `dc ${Number(difficulty)}`, reason.trim()].filter(Boolean).join(' ');
}
