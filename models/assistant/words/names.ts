/**
 * Holds the names for invented personas, with first names grouped by pronoun. Lists are split at
 * single spaces, so a name can't consist of two words.
 */
const words = (text: string) => text.split(' ');

/**
 * The keys are the pronouns themselves, so a pronoun selects its list directly.
 */
export const inventedFirstNames = {
  she: words('Fern Maren Odile Tamsin Ines Hester Junia Ottilie Sabine Nell Imogen Thea Petra Rosalind Ada Brigid'),
  he: words('Corin Matthias Jonah Alaric Felix Ambrose Theo Caspian Emil Barnaby Silas Rafe Hugo Lorcan Anselm Piers'),
  they: words('Robin Sorrel Ash Kit Marlow Quill Rowan Sage Ellis Arden Bryn Jules Lark Remy Vale Perrin'),
};

/**
 * One list for all pronouns.
 */
export const inventedSurnames = words(
  'Holloway Marsh Thornbury Vance Pettigrew Sallow Ashdown Quennell Fairweather Locke Merriden Tallis Harrow Underhill Winterbourne Pike Larkin Osgood Fenwick Nightingale',
);
