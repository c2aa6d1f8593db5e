import { requireActors } from './judging';
import { portrayedIn } from './portrayed';
import { actedIn } from './scenes';

const who = async (picture: string) =>
  picture === 'photo'
    ? null
    : { people: picture === 'pair' ? [{ she: true }, {}] : [{}], setting: 'forest, night', told: 'a black cat' };

test('whoever is in a given picture does it, where they are', async () => {
  const scripts = actedIn('he hands her a rose', 1)!;
  const [scene] = (await portrayedIn({ who }, scripts, { firstFrame: 'pair' }))!;
  expect(scene).toMatchObject({ picture: 'pair', setting: 'forest, night' });
  const faces = scene!.roles.flatMap(({ like, she }) => (like ? [[Boolean(she), like.nth]] : []));
  expect(faces.sort()).toEqual([
    [false, 1],
    [true, 0],
  ]);
});

test('references say how people look, and not where they are', async () => {
  const [scene] = (await portrayedIn({ who }, actedIn('a girl waves at the beach', 1)!, { references: ['one'] }))!;
  expect(scene).toMatchObject({ setting: 'beach', roles: [{ like: { picture: 'one', nth: 0 } }] });
  expect(scene!.picture).toBeUndefined();
});

test('whoever is in a photograph stands still; others may come', async () => {
  expect(await portrayedIn({ who }, actedIn('she waves', 1)!, { firstFrame: 'photo' })).toBeUndefined();
  expect(() => requireActors('she waves')).toThrow("can't film “she waves” in this picture");
  const dragon = { firstFrame: 'photo', isByNewcomers: true };
  expect(await portrayedIn({ who }, actedIn('a dragon flies over', 1)!, dragon)).toMatchObject([{ picture: 'photo' }]);
  expect(requireActors('a dragon flies over')).toBe(true);
  for (const wish of ['snow falls, slow zoom in', 'the wind blows through her hair'])
    expect(requireActors(wish)).toBe(false);
});
