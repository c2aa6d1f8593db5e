import { worldsOf } from '../testing';

test.each(['a samurai draws his sword and cuts a falling leaf in half', 'a ninja slices an apple in half in the air'])(
  'what is cut with a sword falls in two before the blade: %s',
  wish => {
    const worlds = worldsOf(wish);
    const thing = worlds[0]!.roles.findIndex(({ name }) => /^(?:leaf|apple)$/.test(name));
    const cut = worlds.findIndex(({ bodies }) => bodies[thing]!.broken > 0);
    const { bodies } = worlds[cut]!;
    expect(bodies[thing]!.isHalved).toBe(true);
    expect(bodies[thing]!.y).toBeGreaterThan(0.5);
    expect(Math.abs(bodies[thing]!.x - bodies[0]!.x)).toBeLessThan(0.6);
    expect(worlds.at(-1)!.bodies[thing]!.y).toBeCloseTo(0);
  },
);

test('what lies on a table is cut there', () => {
  const worlds = worldsOf('a chef cuts a pumpkin in half');
  const { bodies, roles } = worlds.at(-1)!;
  const thing = roles.findIndex(({ name }) => name === 'pumpkin');
  expect(bodies[thing]).toMatchObject({ broken: 1, isHalved: true, y: worlds[0]!.bodies[thing]!.y });
});

test('torches that light up by themselves are dark before, and burn one after the other', () => {
  const worlds = worldsOf('a door opens and torches light up by themselves in the dungeon');
  const torches = worlds[0]!.roles.flatMap(({ name }, id) => (name === 'torch' ? id : []));
  const burning = worlds.map(({ bodies }) => torches.filter(id => !bodies[id]!.look.less?.includes('flame')).length);
  expect([burning[0], burning.at(-1)]).toEqual([0, torches.length]);
  expect(burning).toEqual(burning.toSorted((a, b) => a - b));
});

test('whoever stands up from a throne sat on it', () => {
  const worlds = worldsOf('a skeleton stands up from the throne and points at us');
  expect([worlds[0]!, worlds.at(-1)!].map(({ bodies }) => bodies[0]!.look.pose)).toEqual(['sit', 'point']);
});
