/**
 * Finds the story a cast member belongs to, from this table or else from the name's first path
 * segment.
 */
const homes: Record<string, string> = {
  'creators/marrowby': 'hollin-moor',
  'creators/inkwell': 'kestrel-bridge',
  'creators/saltlamp': 'ninth-log',
  'creators/threemoons': 'borrowed-winters',
  'creators/pennyblack': 'velvet-knives',
  'creators/barnaby': 'plum-third',
};

/**
 * A name without a slash comes back unchanged, so the result is a string in every case.
 */
export const storyOfCastMember = (name: string) => homes[name] ?? name.split('/')[0]!;
