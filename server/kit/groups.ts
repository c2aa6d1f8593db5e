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
