/*
 * Checks which usernames are accepted, which are refused, and which count as taken. The first
 * tests call normalizeUserName and suggestUserName on plain strings, without a store. The later
 * ones save users through createUserNameFields, as the comparison needs the keys it makes, and
 * then ask requireAvailableUserName about names that resemble the saved ones. Within such a test
 * the store is shared by its steps, so their order matters: each name saved stays in the way of
 * those that follow.
 */
import { cleanPublicText, toLineWithoutInvisibleCharacters } from '../../kit/plainText';
import { openStore } from '../collections';
import { listConfusableNameKeys } from './confusableNames';
import {
  createUserNameFields,
  NAME_CHANGE_INTERVAL_MS,
  normalizeUserName,
  requireAvailableUserName,
  suggestUserName,
} from './names';

/**
 * Fields that a saved user has here besides those of the name.
 */
const person = { uid: 'u', freeBalance: 0, paidBalance: 0 };

// Each inner list is one run of the test and reaches it as separate arguments, so a failure shows
// the whole list at once.
it.each([
  [
    'Ada',
    'José',
    "O'Neill",
    'Zoë Straße',
    'Nguyễn Văn',
    'Işık',
    'Вера',
    'Ελένη',
    'سارة',
    'สมชาย',
    '李雷',
    'ᏣᎳᎩ',
    'Ada 🇩🇪',
    'さくらchan',
    'Əliyev',
    'Bɛlɔ',
    'Guðrún',
    'Ӱлвий',
    'नेहा 😀',
    'علی‌رضا',
    '★Luna♥',
    'Yuki雪 «Mina민아»',
    'Ada·Bo 🦊',
  ],
  ['Supporter', 'Badminton', 'Staffan', 'Systema', 'Teamster', 'Modesty', 'Unknown Soldier'],
  [
    'Security Blanket',
    'Bill',
    'Billie',
    'Helpless',
    'Insecurity',
    'Trust',
    'Reset',
    'Desk Lamp',
    'Happy Customer',
    'The Manager',
    'Signe',
    'Carey',
    'Officer Ada',
    'Codey',
    'Clienta',
    'Red Alert',
    'Dream Team',
    'Legally Blind',
    'Ada Office',
    'Free Spirit',
    'Gifted',
    'Storyteller',
    'Game Master',
    'Ada the Developer',
    'Content Creator',
    'Press Play',
    'Important',
  ],
])('accepts real names in many alphabets, and words that only resemble official names', (...names) => {
  // Equality asks for more than not throwing: cleaning must leave accents, joiners, emoji and
  // signs in these names as they were typed.
  expect(names.map(normalizeUserName)).toEqual(names);
});

// The first entry of a row completes the title of its test at %s, the second holds the names to
// refuse.
it.each([
  [
    'the platform or its staff',
    [
      'admin',
      'Ádmin',
      'Adm1n',
      'adrnin',
      'A.D.M.I.N',
      'AdminTeam',
      'Moderation Team',
      'marrowby · Author',
      'VESKARA Support',
      'xVeskaraX',
      'vesĸara',
      'vesƙara Team',
      '∨eskara',
      'ⱱeskara',
      'ОFFICIAL staff',
      'Поддержка',
      '官方客服',
      '🅰🅳🅼🅸🅽',
      'admin1',
      'Ada (verified)',
      '\\/ESKARA',
      'Администрация',
      'Moderación',
      'الدعم',
    ],
  ],
  [
    'an official department or notification',
    [
      'Account Recovery',
      'Account_Recovery',
      'PasswordReset',
      'PASSW0RD RESET',
      'B i l l i n g',
      'Billing 24',
      'Trust and Safety',
      'Trust & Safety',
      'Customer Service',
      'Customer Care',
      'Community Manager',
      'Copyright Office',
      'Help Center',
      'Refund Desk',
      'Security',
      'The Security Team',
      'Notifications',
      'Sign-in Alert',
      'Your Account Safety',
      'Velmora',
      'VELMORA NUVO Team',
      'Ada of Velmora Nuvo',
      'velmoranuvo',
      'Payment Failed',
      'Free Credits',
      'Gift Center',
      'Rewards Team',
      'System Message',
      'New Login',
      'Announcements',
      'Servicio al Cliente',
      'Ask Renvi',
    ],
  ],
  ['a deleted or anonymous user', ['Somebody', '[deleted]', 'Anonymous', 'Unknown']],
  ['an e-mail address', ['x＠example.com', 'x﹫example.com', 'x@example.com']],
  [
    'another user, because of letters from two alphabets',
    ['Аda', 'ꓮda', 'ꓮꓓꓮ Winter', '𐌀𐌃𐌀', 'Adסm', 'B०b', 'B٥b', 'Даria'],
  ],
  [
    'another user, because of letters that no language uses',
    ['ᴀᴅᴀ', 'ʙenvy', 'Ꝺave', 'ᶁave', 'ꬲva', 'inkweǁ', 'ꟾnkwell', 'saꟾtlamp'],
  ],
  [
    'another user, because of symbols that look like letters',
    ['inkwe││', 'inkwe‖', 'inkweㅣㅣ', 'c〇mpass', 'com₱ass', 'c⭕mpass', '∀da'],
  ],
  ['a display error, because of stacked accents or oversized characters', [`a${'\u0300'.repeat(12)}`, '\ufdfd']],
])('rejects names that could be mistaken for %s', (_what, names) => {
  // No message is expected here, so a refusal for another reason than the one in the title passes
  // too.
  for (const name of names) expect(() => normalizeUserName(name)).toThrow();
  // Names with an @ are left out because suggestUserName turns it into a space instead of giving
  // up on the name.
  for (const name of names.filter(name => !/[@＠﹫]/.test(name))) expect(suggestUserName(name)).toBeUndefined();
});

it('replaces decorative letters in names with plain ones', () => {
  // The last name must come back untouched: a plain NFKC of the whole name would turn ½ into 1⁄2
  // and split the Thai vowel.
  expect(['𝐀𝐝𝐚 𝓗𝓲𝓵𝓵', 'Ａｄａ２', 'Ⓐⓓⓐ', 'ᵃda', 'น้ำ ½'].map(normalizeUserName)).toEqual([
    'Ada Hill',
    'Ada2',
    'Ada',
    'ada',
    'น้ำ ½',
  ]);
});

it('rejects verification badges in names, and suggests the name without the badge', () => {
  // The word from the message is checked, so that a refusal by one of the other rules can't pass
  // for this one.
  for (const name of ['Ada ✔', 'Ada✅', 'Ada ✔️', 'Ada™']) expect(() => normalizeUserName(name)).toThrow(/badge/);
  expect(suggestUserName('Ada ✔️')).toBe('Ada');
});

it('treats names that look alike as taken, and reserves a former name for its owner for a while', () => {
  const store = openStore(null);
  // Kept for later steps, which need its id and turn its nameKey into a former one.
  const ada = store.users.add({ ...person, ...createUserNameFields('Ada Hill') });
  // These names skip normalizeUserName, so only the comparison with saved names is tested, not the
  // rules for characters.
  for (const name of [
    'ɑdɑ hill',
    'ᴀda Hıll',
    'ᗩᗪᗩ ᕼIᒪᒪ',
    'Ada HiII',
    'ADA HILL',
    'Ａｄａ Hill',
    'Ada Hi\u0332ll',
    'Ada\u0338 Hill',
    'Ada Hi11',
  ])
    expect(() => requireAvailableUserName(store, name)).toThrow(/taken/);

  // Punctuation and spaces don't count: "Ada−Hill" and "Ada Hill" both come down to "adahill".
  for (const name of ['Ada Hill.', 'Ada Hill?!', 'ada hill’', 'Ada Hill_', '´Ada Hill', 'Ada−Hill', 'Ada~Hill`'])
    expect(() => requireAvailableUserName(store, name)).toThrow(/taken/);
  // The first name of each row gets saved, and the others must then be refused because of it.
  const looks = [
    ['pennybloom', 'Penny Bloom', 'penny.bloom', 'pennybl00m'],
    ['race runner', 'RaceRunner', 'Race.Runner', 'racerunner.', 'Race_Runner', 'race-runner', 'race _runner'],
    ['penny_brook2', 'Penny Brook2', 'pennybrook_2'],
    // These names differ only in letter pairs that look like one letter.
    ['fernweh', 'femweh', 'fernvveh', 'fɛrnwǝh'],
    ['savvy moment', 'sawy moment', 'savvy rnoment', 'savvy mornent'],
    // These names differ only in strokes, hooks, and symbols that are hardly visible or stand next to the name.
    [
      'inkwell',
      'inkweǀl',
      'inkweıl',
      'inkweɫl',
      'iŋkwell',
      'inƙwell',
      'inkwellʼ',
      'inkwell˙',
      'inkˌwell',
      'inkwellꞏ',
      'inkwellߴ',
    ],
    ['threemoons', 'threeɱoons', 'ƭhreemoons', 'threemoons-', 'threemoonsـ', 'threemoons🦊', 'Three Moons 🇬🇧'],
  ];
  for (const [first, ...others] of looks) {
    store.users.add({ ...person, ...createUserNameFields(first!) });
    // The others are only asked about and never saved, so they can't block one another.
    for (const name of others) expect(() => requireAvailableUserName(store, name)).toThrow(/taken/);
  }
  // Characters without a visible glyph are removed.
  expect(['marrowby\ue001', 'ada\u{f012c}', 'ada\u0378', 'ada\ufffc \u{1fae9}'].map(normalizeUserName)).toEqual([
    'marrowby',
    'ada',
    'ada',
    'ada \u{1fae9}',
  ]);
  // The input stands in both arrays only to show in a failure which character was left over. Two
  // blank lines must come out as empty as one.
  for (const blank of ['\u070f', '\ue001\ue002', '\u0300', '\u0345 \u0323\u0301', '\ua78f'])
    expect([blank, toLineWithoutInvisibleCharacters(blank), cleanPublicText(`${blank}\n${blank}`)]).toEqual([
      blank,
      '',
      '',
    ]);
  store.users.add({ ...person, ...createUserNameFields('Dr. Who?') });
  // The unseen character goes first, which leaves "Dr. Who". Without its punctuation that equals
  // the saved "Dr. Who?".
  expect(() => requireAvailableUserName(store, normalizeUserName('Dr. Wh\u070fo'))).toThrow(/taken/);
  expect(() => requireAvailableUserName(store, 'Dr. Who')).toThrow(/taken/);
  store.users.add({ ...person, ...createUserNameFields('Вера') });
  // A mark below or through a letter makes no new name in Cyrillic either.
  for (const name of ['Ве\u0323ра', 'Вера\u0336']) expect(() => requireAvailableUserName(store, name)).toThrow(/taken/);
  // The comparison must not reach too far: a further letter or number makes another name, and one
  // of punctuation alone matches nobody.
  for (const name of ['Ada Hills', 'Ada Hill 2', '...'])
    expect(() => requireAvailableUserName(store, name)).not.toThrow();

  // The first two letters of this name look like vertical lines, and each line can stand for an I or an L.
  store.users.add({ ...person, ...createUserNameFields('Ilona') });
  // Here normalizeUserName has to let the names through, as its own refusals don't say "taken". In
  // "Il0na" the zero is read as an o.
  for (const name of ['llona', 'IIona', '|lona', 'Il0na'])
    expect(() => requireAvailableUserName(store, normalizeUserName(name))).toThrow(/taken/);

  const changedAt = (ago: number) => new Date(Date.now() - ago).toISOString();
  // Ada is now called Eve, and her old key is reserved from this moment.
  store.users.change(ada._id, {
    ...createUserNameFields('Eve'),
    formerNameKey: ada.nameKey,
    usernameChangedAt: changedAt(0),
  });
  // Lookalikes of a former name are refused as well, not just the name itself.
  for (const name of ['ada hill', 'Ada HiII']) expect(() => requireAvailableUserName(store, name)).toThrow(/taken/);
  // The owner, passed as third argument, may take the old name back.
  expect(() => requireAvailableUserName(store, 'ada hill', ada)).not.toThrow();
  // Once the full interval has passed, the name is free for anybody, so no user is passed.
  store.users.change(ada._id, { usernameChangedAt: changedAt(NAME_CHANGE_INTERVAL_MS) });
  expect(() => requireAvailableUserName(store, 'ada hill')).not.toThrow();
});

it('checks a name with few database queries, even if it resembles many other names', () => {
  const store = openStore(null);
  store.users.add({ ...person, ...createUserNameFields('Ilmwmw') });
  // The spy still runs the real queries and only counts them.
  const asked = jest.spyOn(store.database, 'all');
  // This has 30 characters, the most a username can have. Its 13 letters m, each read as m or as
  // rn, would alone give 2^13 = 8192 spellings if all were combined.
  expect(() => requireAvailableUserName(store, 'mwmwmwmwmwmwmwIl1lmwmwmwmwmwmw')).not.toThrow();
  // Read with ll as Il and rn as m, this is the saved "Ilmwmw".
  expect(() => requireAvailableUserName(store, 'llrnwmw')).toThrow(/taken/);
  // The limit holds for both calls together.
  expect(asked.mock.calls.length).toBeLessThan(10);
  // The number of keys is limited, because clients can check names without an account.
  expect(listConfusableNameKeys('mwmwmwmwmwmwmwIl1lmwmwmwmwmwmw').length).toBeLessThan(1000);
});
