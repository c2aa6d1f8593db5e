/** Whatever belongs together by a key: a group is gone with the last of it. */
export function createGroups<Member>() {
  const groups = new Map<string, Set<Member>>();
  return {
    all: () => groups.values(),
    /** `leave` says whether it was still there. */
    join(key: string, member: Member) {
      const group = groups.get(key) ?? new Set<Member>();
      groups.set(key, group.add(member));
      const leave = () => {
        const wasThere = group.delete(member);
        if (!group.size && groups.get(key) === group) groups.delete(key);
        return wasThere;
      };
      return { group, leave };
    },
  };
}

/** Where all of a group hold too much together, the fullest has to go. */
export function relieve<Member>(
  group: Iterable<Member>,
  most: number,
  sizeOf: (one: Member) => number,
  end: (fullest: Member) => void,
) {
  let sum = 0;
  let fullest: Member | undefined;
  for (const one of group) {
    sum += sizeOf(one);
    if (fullest === undefined || sizeOf(one) > sizeOf(fullest)) fullest = one;
  }
  if (sum > most) end(fullest!);
}
