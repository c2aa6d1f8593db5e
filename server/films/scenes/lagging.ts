import { isAlive } from '../doers';
import type { Cast } from './cast';
import type { Done } from './settling';

/** Whoever can't keep up is on the way with somebody else, who goes on. */

const ON_THE_WAY = /^(?:go|chase)$/;

/** Those who are on the way at the same time are as fast as each other. */
export function inStep(told: readonly Done[], { roles }: Pick<Cast, 'roles'>): Done[] {
  return told.reduce<Done[]>((list, doing) => {
    const last = list.at(-1);
    const isBeside =
      last !== undefined &&
      doing.isMeanwhile &&
      [last, doing].every(({ deed, way, pose }) => deed === 'go' && !way && !pose) &&
      [...last.by, ...doing.by].every(id => isAlive(roles[id]!.name));
    if (isBeside) list.splice(-1, 1, { ...last, by: [...new Set([...last.by, ...doing.by])] });
    else list.push(doing);
    return list;
  }, []);
}

/** "A queen walks through the hall, two knights behind her": they go with her. */
export function withFollowers(told: readonly Done[], { roles }: Pick<Cast, 'roles'>): Done[] {
  const isBusy = (id: number) => told.some(({ by, to = [] }) => by.includes(id) || to.includes(id));
  return told.map(doing => {
    const [leader] = doing.by;
    if (!/^(?:go|arrive|leave)$/.test(doing.deed) || doing.by.length !== 1 || roles[leader!]!.mount) return doing;
    const followers = roles.flatMap(({ name, behind, on, isTurned }, id) =>
      isAlive(name) && behind === leader && on === undefined && !isTurned && !isBusy(id) ? id : [],
    );
    // Nobody passes those who come with them.
    const { way, ...own } = doing;
    return followers.length ? { ...own, ...(way !== 'past' && { way }), by: [leader!, ...followers] } : doing;
  });
}

export function leftBehind(told: readonly Done[], { roles, add }: Cast): Done[] {
  const late = told.find(({ deed }) => deed === 'lag');
  if (!late) return [...told];
  const { by } = late;
  const others = told.filter(({ deed }) => deed !== 'lag');
  const isUnderway = others.some(one => ON_THE_WAY.test(one.deed) && by.some(id => one.by.includes(id)));
  // Whoever they run towards gets away from them.
  const goal = others.find(({ deed, to }) => deed === 'approach' && to?.length);
  if (goal) Object.assign(goal, { deed: 'chase', isFast: true });
  if (isUnderway || goal) return [...others, { ...late, isMeanwhile: true }];
  const own = roles[by[0] ?? -1];
  const friends = roles.flatMap(({ name, isHidden }, id) =>
    name === 'person' && !isHidden && !by.includes(id) ? id : [],
  );
  const first = friends.length ? friends : add({ told: own?.she ? 'a woman' : 'a man', noun: 'person' }, 1).roles;
  return [
    ...others,
    { deed: 'go', by: [...first, ...by], isFast: true, told: late.told },
    { ...late, isMeanwhile: true },
  ];
}
