/*
 * Checks that the hand-written sample world is consistent. The sample records are loaded once into
 * a store without a data folder, which the first tests share; the later ones read the story
 * sources directly. Most checks collect the offending items and compare them with an empty list,
 * so a failure shows what is wrong and where.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { computeLuminance } from '@/components/kit/look/readableColours';
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import { placesByStory as drawn } from '../../art/places';
import { narrationNameOf } from '../../models/storyteller/names';
import { locationsByStory } from '../../world/locations';
import { songScores } from '../../world/songs/scores';
import { prewrittenStoryAnswers } from '../../world/stories/answers';
import { completeSampleStories as stories } from '../../world/stories/completeStories';
import { prewrittenReactions } from '../../world/stories/moves';
import type { PrewrittenAnswers } from '../../world/story';
import { openStore } from '../collections';
import { getSampleSongPath } from '../music/sampleSongs';
import * as world from '.';

const store = openStore(null);
// Runs once when the module loads, because the tests below only read from the store.
world.loadSampleRecords(store);

test('every image, video and sound that a sample record refers to exists', () => {
  // Both the exports of the seed module and the stored records are searched, so a reference counts
  // even if it appears in only one of them.
  const records = JSON.stringify([world, store.everything.map(collection => collection.all())]);
  // The pattern stops at a quote or a question mark, so a query after the path doesn't become part
  // of the file name.
  const named = new Set(records.match(/media:\/\/[^"?]+/g)!.map(ref => ref.slice('media://'.length)));
  // Without this minimum, a pattern that matched hardly anything would let the next check pass.
  expect(named.size).toBeGreaterThan(300);
  // The paths of songs that have a score are exempt from the file check.
  const played = new Set(Object.keys(songScores).map(getSampleSongPath));
  expect(
    [...named].filter(path => !played.has(path) && !existsSync(join(__dirname, '..', '..', 'world', 'media', path))),
  ).toEqual([]);
});

test('every cover has a colour that is dark enough for small white text', () => {
  // A missing cover or tone becomes "none", which fails the pattern in `isDark` and is therefore
  // reported.
  const tones = [...store.storylines.all(), ...store.characters.all()].map(({ cover }) => cover?.tone ?? 'none');
  // This is the contrast ratio with white, whose luminance is 1. A ratio above 12 means a
  // luminance below 1.05 / 12 - 0.05 = 0.0375.
  const isDark = (tone: string) => /^#[0-9a-f]{6}$/.test(tone) && 1.05 / (computeLuminance(tone) + 0.05) > 12;
  expect(tones.filter(tone => !isDark(tone))).toEqual([]);
  expect(new Set(tones).size).toBeGreaterThan(40);
});

test('the position of the face is known for every portrait', () => {
  const worn = store.characters
    .all()
    .flatMap(({ media = [] }) => media.filter(one => one.compositionType === 'appearance'));
  // Listing the URLs rather than counting makes a failure name the portraits that lack a point.
  expect(worn.filter(({ point }) => point === undefined).map(({ url }) => url)).toEqual([]);
});

test('every category has a sample story, and every sample story is complete', () => {
  expect(store.storylines.size).toBeGreaterThanOrEqual(30);
  // Comparing sets works both ways: a category without a story fails, and so does a story with an
  // unknown category.
  expect(new Set(store.storylines.all().map(({ category }) => category))).toEqual(new Set(STORYLINE_CATEGORIES));
  for (const { title, plotSummary, firstMessages, characterSnapshots } of store.storylines.all()) {
    // Missing, empty and blank texts all fail, because trimming leaves nothing truthy.
    expect([title, plotSummary, firstMessages?.[0]].every(text => text?.trim())).toBe(true);
    expect(characterSnapshots!.length).toBeGreaterThanOrEqual(2);
    // The name stands on both sides only so that a failure shows which character doesn't have
    // exactly one voice.
    for (const { name, voices } of characterSnapshots!) expect([name, voices?.length]).toEqual([name, 1]);
  }
});

test('texts for visitors use the name placeholder only where “You” reads correctly', () => {
  // Until the player has a name, the placeholder is shown as "You". That reads correctly only where a character
  // addresses the player.
  const called = /(?:“|[.!?] )\{\{user\}\}[,?]/g;
  // Each story yields two groups of texts. The first may not contain the placeholder at all. In
  // the second, the summary and opening of an English story may address the player, as in
  // “{{user}}, come in”; such places are cut out before the check. Stories in other languages get
  // no such exception.
  const read = stories.flatMap(({ slug, title, summary, plot, also, language = 'en', opening, persona, cast }) => [
    [slug, title, plot, JSON.stringify([also, persona]), ...cast.map(role => role.summary + role.about)],
    [slug, ...[summary, ...opening].map(text => (language === 'en' ? text.replace(called, '') : text))],
  ]);
  // Any placeholder still left is an error, whatever its name.
  expect(read.filter(texts => /\{\{\w+\}\}/.test(texts.join(' ')))).toEqual([]);
});

test.each(stories.map(story => [story.slug, story] as const))(
  '%s has choices that lead to every ending, and refers only to existing names',
  (_, { storyContent, functions }) => {
    // Acts are lists of scenes, and a scene may offer choices in `ask`. Both can carry a name, a
    // change and a roll, so the checks below go through scenes and choices together.
    const scenes = storyContent.acts.flat();
    const ways = scenes.flatMap(({ ask }) => ask ?? []);
    // Compares with undefined instead of testing for truth, because 0 is the index of the first
    // ending.
    const led = new Set(ways.map(({ ending }) => ending).filter(ending => ending !== undefined));
    expect([...led].sort()).toEqual(storyContent.endings.map((_, i) => i));
    // Stats can change directly or through either result of a roll, so all three places are
    // collected.
    const changes = [...scenes, ...ways].flatMap(({ change, roll }) => [change, roll?.winChange, roll?.loseChange]);
    const stats = functions?.stats?.map(({ name }) => name) ?? [];
    for (const name of changes.flatMap(change => Object.keys(change?.stats ?? {}))) expect(stats).toContain(name);
    const rolls = [...scenes, ...ways].flatMap(({ roll }) => roll ?? []);
    const names = [...scenes, ...ways].flatMap(({ name }) => name ?? []);
    const meant = [...scenes.flatMap(({ after = [] }) => after), ...rolls.flatMap(roll => [roll.opens, roll.closes])];
    // A roll may leave out `opens` or `closes`, which puts undefined in the list; the condition
    // skips it.
    for (const name of meant.flat()) if (name) expect(names).toContain(name);
    // The story must be able to continue after any result of the dice.
    const barred = rolls.flatMap(({ opens = [], closes = [] }) => [...opens, ...closes]);
    // A choice that some roll opens or closes may be unavailable when the player arrives. Each
    // scene with choices therefore needs one that is unnamed or that no roll mentions.
    for (const { ask } of scenes) if (ask) expect(ask.some(({ name }) => !name || !barred.includes(name))).toBe(true);
    for (const { reads } of scenes) if (reads) expect(functions?.codex?.map(({ slug }) => slug)).toContain(reads);
  },
);

test.each(stories.map(({ slug, storyContent, opening }) => [slug, storyContent, opening] as const))(
  '%s has at least three locations, all of them drawn, and each scene plays in at most one',
  (slug, storyContent, opening) => {
    const own = Object.entries(locationsByStory[slug]!);
    expect(own.length).toBeGreaterThanOrEqual(3);
    // Both lists are sorted because only the names must agree, not their order.
    expect(own.map(([name]) => name).sort()).toEqual(Object.keys(drawn[slug]!.views).sort());
    const scenes = [
      ...storyContent.acts.flat().map(({ name = 'last' }) => name),
      ...(opening.length > 1 ? ['second'] : []),
    ];
    // The scenes of a location are one string separated by spaces; a location without scenes adds
    // nothing.
    const played = own.flatMap(([, [, names = '']]) => names.split(' ').filter(Boolean));
    // Reports unknown scenes and repeated ones. With "a b a", the last "a" is at index 2 but is
    // first found at 0, so it is listed.
    expect(played.filter((name, i) => !scenes.includes(name) || played.indexOf(name) !== i)).toEqual([]);
  },
);

test.each([
  ['answers', prewrittenStoryAnswers],
  ['reactions', prewrittenReactions],
] as const)('prewritten %s refer only to scenes, characters and speakers of their own story', (_, written) => {
  const unknown = Object.entries(written).flatMap(([slug, { tale, scenes, ...others }]) => {
    const story = stories.find(one => one.slug === slug)!;
    // Only some of the written sets have a `cast`; the others are treated as having an empty one.
    const cast = ('cast' in others ? others.cast : {}) as Record<string, PrewrittenAnswers>;
    const known = ['opening', ...story.storyContent.acts.flat().map(({ name = 'last' }) => name)];
    // A speaker must occur somewhere in this text. `moves` is replaced by 0, so a name that
    // appears only there doesn't count as known.
    const text = JSON.stringify([
      story.cast.map(role => [narrationNameOf(role), role.alias]),
      { ...story.storyContent, moves: 0 },
      story.opening,
    ]);
    const lines = [tale, ...Object.values(scenes), ...Object.values(cast)].flatMap(one => Object.values(one));
    // Captures the word after “says” together with a title or article, so that "” says Mrs Hall"
    // gives "Mrs Hall" and "” says the baker" gives "the baker".
    const speakers = lines.flatMap(line =>
      [...line.matchAll(/” says ((?:the |Mrs? |Dr |Lady |Master |Elder )?\p{L}+)/gu)].map(([, name]) => name!),
    );
    return [
      ...Object.keys(scenes).filter(name => !known.includes(name)),
      ...Object.keys(cast).filter(key => !story.cast.some(role => role.key === key)),
      // Only characters and things that can speak may have dialogue.
      ...speakers.filter(
        name => !text.toLowerCase().includes(name.toLowerCase()) && !/^the (?:phone|voice)$/.test(name),
      ),
    ].map(name => `${slug}: ${name}`);
  });
  expect(unknown).toEqual([]);
});
