export const DIE_SIDE_COUNTS = [4, 6, 8, 10, 12, 20] as const;
export const ROLL_ADVANTAGES = ['none', 'advantage', 'disadvantage'] as const;

export interface RollCommandForm {
  die: (typeof DIE_SIDE_COUNTS)[number];
  count: number;
  modifier: number;
  /** Whether the die is rolled twice for the better or worse result. Only used for a single die. */
  advantage: (typeof ROLL_ADVANTAGES)[number];
  /** Number that the roll must reach: at most three digits, or empty. */
  difficulty: string;
  reason: string;
}

export const DEFAULT_ROLL_FORM: RollCommandForm = {
  die: 20,
  count: 1,
  modifier: 0,
  advantage: 'none',
  difficulty: '',
  reason: '',
};

export const formatSignedNumber = (value: number) => (value > 0 ? `+${value}` : String(value));

export function formatRollCommand({ die, count, modifier, advantage, difficulty, reason }: RollCommandForm): string {
  const dice = `${count > 1 ? count : ''}d${die}${modifier ? formatSignedNumber(modifier) : ''}`;
  const rule = { none: '', advantage: 'adv', disadvantage: 'dis' }[count === 1 ? advantage : 'none'];
  return [dice, rule, difficulty && `dc ${Number(difficulty)}`, reason.trim()].filter(Boolean).join(' ');
}
