/*
 * Turns the cast of each story into full character records, once, when the module loads. A record
 * takes its texts from the role, while its dates, rating and language come from the story around
 * it. Figures that nobody wrote down, such as likes and the version, are worked out from the
 * story's fame and one share drawn for the role. The finished records are kept by story in castOf,
 * and characters is the same set of objects in one flat list.
 */
import type { Character } from '@/types/character';
import { mediaRef } from '../../media/addresses';
import { idOf } from '../ids';
import { stories } from '../stories';
import type { Role, Story } from '../story';
import { commentCount } from '../threads';
import { voices } from '../voices';
import { hoursAgo, shareOf } from './chance';
import { drawn, entry } from './media';
import { publicUser, userId } from './people';
import { tagsOf } from './tags';
import { voiceRecord } from './voices';

/** The others are found in play. */
const SHOWN_FIGURES = 4;

/**
 * The slug is part of the id because a role's key need only be unique within its own story.
 * Changing the slug or the key gives the character another id, so anything that stored the old one
 * loses it.
 */
export const characterId = ({ slug }: Story, { key }: Role) => idOf('character', `${slug}/${key}`);

function characterRecord(story: Story, role: Role): Character {
  const { slug, by, rating, language, fame, age } = story;
  const description = role.about;
  // One share drives the version, the edit date, the voice and the engagement counts, so a
  // character with a high share is high in all the counts at once. The formulas below expect it to
  // be at least 0 and less than 1.
  const share = shareOf(`${slug}/${role.key}`);
  const path = `figures/${slug}`;
  // The caption is the role's name plus whatever stands between the key and the extension. With
  // the key 'ruolan', a file ending in ruolan-smile.webp gives 'Bai Ruolan, smile'; for plain
  // ruolan.webp the slice is empty and the filter drops it, which leaves the name without a stray
  // comma. The last argument becomes true from the fifth figure on, so the order in which drawn
  // returns the files decides which four are shown.
  const figures = drawn(path, role.key).map((file, i) =>
    entry(
      file,
      'foreground',
      [role.name, file.slice(`${path}/${role.key}-`.length, -'.webp'.length)].filter(Boolean).join(', '),
      i >= SHOWN_FIGURES,
    ),
  );
  // At most six sample lines: two things the role does, two it knows and two it says. The order in
  // the story's source decides which, so moving an entry to the front changes the example
  // dialogue. The replies under says are flattened before the cut, so two from the first mood can
  // use up both places. A role without says simply contributes fewer lines.
  const lines = [
    ...role.does.slice(0, 2),
    ...Object.values(role.knows).slice(0, 2),
    ...Object.values(role.says ?? {})
      .flat()
      .slice(0, 2),
  ];
  // The dates keep their order: creation lies 12 days before publication, and the edit falls
  // between 0.3 and 0.8 of the story's age ago, so after publication. With an age of 14 and a
  // share of 0.5 that is 624, 336 and 184.8 hours ago. The same share with a fame of 93 gives
  // version 2 and 670 likes. A share of 1 would point one past the end of the voices, which the
  // exclamation mark hides from the compiler. The token estimate counts four characters to a token
  // and rounds up.
  return {
    _id: characterId(story, role),
    _userId: userId(by),
    user: publicUser(by),
    creatorUsername: by,
    version: 1 + Math.floor(share * 3),
    createdAt: hoursAgo(24 * (age + 12)),
    editedAt: hoursAgo(24 * age * (0.3 + share / 2)),
    publishedAt: hoursAgo(24 * age),
    status: 'approved',
    name: role.name,
    descriptionSummary: role.summary,
    description,
    promptDescription: description,
    exampleDialogue: lines.join('\n\n'),
    advancedMode: false,
    secretMode: false,
    languageCode: language ?? 'en',
    visibility: 'public',
    contentRating: rating ?? 'sfw',
    nsfw: rating === '18+',
    tags: tagsOf(story).slice(0, 3),
    media: figures,
    _mediaIds: figures.map(({ _id }) => _id),
    cover: { url: mediaRef(`faces/${slug}/${role.key}.webp`), width: 420, height: 700 },
    voices: [voiceRecord(voices[Math.floor(share * voices.length)]!)],
    ...(role.sheet && { sheets: role.sheet }),
    estimatedPromptTokens: Math.ceil((description.length + lines.join('').length) / 4),
    engagement: {
      likeCount: Math.round(fame * 9 * (0.3 + share)),
      collectCount: Math.round(fame * 3 * (0.2 + share)),
      chatCount: Math.round(fame * 40 * (0.3 + share)),
      messageCount: Math.round(fame * 900 * (0.3 + share)),
      commentCount: commentCount(`${story.slug}/${role.key}`),
    },
  };
}

/**
 * Keyed by slug, so two stories with the same slug would leave only the later cast here. Roles
 * keep the order in which the story lists them.
 */
export const castOf = new Map(stories.map(story => [story.slug, story.cast.map(role => characterRecord(story, role))]));

/**
 * Built from castOf and not from the stories again, so both exports share the same record objects:
 * a change made to one through either export is seen through the other.
 */
export const characters = [...castOf.values()].flat();
