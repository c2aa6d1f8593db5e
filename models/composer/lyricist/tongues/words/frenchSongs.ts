/*
 * Holds the French verses, choruses and bridges that a song can be built from, grouped by occasion
 * or subject. Each theme pairs a pattern for the prompt with its texts, a mood sign and, for some,
 * a hook with a place for the name. The texts are compact strings that still have to be split into
 * stanzas and lines, so their layout matters as much as their wording. Nothing is computed here,
 * and the themes depend on each other just through their order and the overlap of their patterns.
 */
import type { SongTheme } from '../../words/theme';

/**
 * An empty negative lookahead fails at every position, so this matches no text, not even an empty
 * one. The themes "many", "tale" and "thing" use it because no word in a prompt can stand for
 * them: they are general texts for a group, a story or an object, and have to be chosen by
 * something other than this pattern. An empty pattern would do the opposite and match every
 * prompt.
 */
const NEVER = /(?!)/;

/**
 * In the texts, each line of the string is one stanza and " / " separates its sung lines: two in
 * choruses and bridges, four in verses. A word after " | " limits a stanza to a case, such as
 * "one" or "many" where the text says "tu" or "vous". "{N}" and "{age}" have no dollar sign, so
 * they stay in the string to be filled in later. Patterns overlap: "anniversaire de mon chien"
 * fits both "birthday" and "pet", so mind the order when adding a theme. Leave out the "g" flag,
 * which would make test() remember its position between prompts.
 */
export const FRENCH_SONG_THEMES: readonly SongTheme[] = [
  {
    name: 'apology',
    words: /pardon|excuse|désolée?|réconcili/i,
    isSungTo: true,
    hook: 'Pardonne-moi, {N}',
    mood: '+',
    choruses: `
J'avais raison, à ce qu'il paraît / Mais tout seul, à quoi ça me sert`,
    verses: `
J'ai cueilli des fleurs de trottoir / J'ai répété tout mon discours / Et devant ta porte, ce soir / Il n'en reste qu'un mot : bonjour`,
    bridges: `
Fais-moi la tête jusqu'à demain / Et puis viens rire, et prends ma main`,
  },
  {
    name: 'mourning',
    words: /\best mort|décédée?|enterrement|au ciel|en mémoire|nous a quittés/i,
    isSungTo: true,
    mood: '-',
    choruses: `
Je laisse une lampe allumée / Pour que tu trouves sans chercher
Il reste une chaise de trop / Et ton rire entre deux mots`,
    verses: `
J'ai failli t'appeler ce soir / J'avais quelque chose à te dire / J'ai parlé tout bas, dans le noir / Et j'ai cru t'entendre sourire | person
Ton bol est toujours à sa place / Je le contourne dans la nuit / Ma main te cherche dans l'espace / Et redescend sans faire de bruit | pet
Le monde continue sa ronde / Le pain, le bus, les gens pressés / Et moi, je m'arrête une seconde / Là où tu as toujours passé`,
    bridges: `
Ce qu'on aime ne s'en va pas / Ça change d'adresse, et voilà`,
  },
  {
    name: 'breakup',
    words: /m'a quitté|partie? avec (?:mon|ma|un|une)|rupture|\bmon ex|chagrin d'amour|m'a trompé|cœur brisé/i,
    isSungTo: true,
    hook: 'Sans toi',
    mood: '-',
    choruses: `
Le lit est grand, le café froid / Et je parle encore avec toi
Ta tasse est restée sur la table / Et moi, j'ai l'air presque stable`,
    verses: `
J'ai mis tes livres en carton / J'en ai gardé un, par erreur / Et j'ai repeint toute la maison / Sauf un petit coin de couleur
On me dit : sors, la ville est belle / Je sors, et je rentre aussitôt / Ton nom est sur la sonnette / Et je le gratte, mot à mot`,
    bridges: `
Un jour, je ne sais pas lequel / J'oublierai de trouver ça cruel`,
  },
  {
    name: 'lullaby',
    words: /berceuse|pour (?:s')?endormir|bonne nuit/i,
    isSungTo: true,
    hook: 'Dors, {N}',
    mood: '.',
    choruses: `
La lune garde la maison / Et chante à voix basse ton nom | one
La nuit n'est qu'un manteau de laine / Posé tout doux sur la semaine`,
    verses: `
Les cuillères dorment dans le tiroir / Les chaussures dorment par deux / La rue a fermé sa mémoire / Et le chat a fermé les yeux
Un mouton saute la barrière / Un autre bâille et dit bonsoir / Ton lit est un bateau sur la mer / Et moi, le phare dans le noir | one`,
    bridges: `
Ferme les yeux, je reste là / Le jour viendra quand tu voudras | one
La maison souffle, la maison dort / Et demain attendra dehors`,
  },
  {
    name: 'newborn',
    words: /\bbébé\b|de naître|naissance|baptême|nouveau-né/i,
    isSungTo: true,
    hook: 'Bienvenue, {N}',
    mood: '+',
    choruses: `
Dix doigts, dix, et un petit nez / Et tout le monde est à tes pieds`,
    verses: `
On a lu des livres entiers / On s'est exercés sur du riz / Et personne n'avait parlé / De ce que peut un petit cri
Une chaussette sur le fil / Tient sur le bout de mon doigt / La rue a l'air d'être tranquille / Elle marche tout bas pour toi`,
    bridges: `
On ne sait rien, on apprendra / Tu bâilles un peu, et nous voilà`,
  },
  {
    name: 'many',
    words: NEVER,
    mood: '+',
    choruses: `
On ne vous l'a pas assez dit / Alors on le chante aujourd'hui
Sans vous, tout serait à l'arrêt / Alors restez, s'il vous plaît`,
    verses: `
Il n'y a ni coupe ni médaille / Rien qu'un café qui refroidit / Et quand tout va, vaille que vaille / C'est vous qu'on trouve ici, la nuit
Vous parlez fort, et tous ensemble / Et tout le monde a bien raison / Mais sans vous, la maison nous semble / Avoir oublié sa chanson`,
    bridges: `
Et si vous rougissez un peu / C'est que la chanson dit vrai, tant mieux`,
  },
  {
    name: 'birthday',
    words: /anniversaire|(?:fête ses|a|les) \d+ ans/i,
    isSungTo: true,
    hook: 'Bon anniversaire, {N}',
    mood: '+',
    choruses: `
{age} bougies, un seul grand souffle / Et des miettes dans les pantoufles
On chante faux, mais on est là / Et le gâteau ne s'en plaint pas`,
    verses: `
La nappe est mise de travers / Tonton raconte son service / Le chien a mangé le dessert / Et le voisin est son complice
On a caché tous tes cadeaux / Derrière le grand canapé / On voit dépasser un vélo / Fais comme si tu l'ignorais | one`,
    bridges: `
Fais un vœu, ne le dis à personne / Même à celui que tu soupçonnes | one
Soufflez bien fort, soufflez tous deux / Le gâteau a fermé les yeux | many`,
  },
  {
    name: 'wedding',
    words: /mariage|se marient|mariée?s?\b/i,
    mood: '+',
    choruses: `
Deux brosses à dents dans un seul verre / Et le plus beau jour de la terre
Un parapluie, c'est bien assez / Pour deux qui veulent s'embrasser`,
    verses: `
Les tantes ont déjà pleuré / Le gâteau penche vers la gauche / Grand-père jure être réveillé / Mais il a le nez dans sa poche
Il faudra bien se disputer / Pour la couette et la vaisselle / Et l'un des deux fera le thé / Et l'autre trouvera la vie belle`,
    bridges: `
Et quand l'orchestre aura plié / Vous resterez là, à danser`,
  },
  {
    name: 'farewell',
    words: /au revoir|adieu|retraite|\bpart (?:vivre|à|au|en|pour)|déménage|dernier jour|départ/i,
    isSungTo: true,
    hook: 'Au revoir, {N}',
    mood: '+',
    choruses: `
On garde ta tasse et ton manteau / Reviens les chercher bientôt
Ta chaise reste près du feu / On la tourne vers toi, un peu`,
    verses: `
La carte était bien trop petite / On a signé sur le carton / Et ceux qui parlent toujours vite / N'ont pas trouvé de conclusion
Qui va raconter nos histoires / Et rire avant la fin, trop fort / Ta place garde un peu d'espoir / Et ton assiette est chaude encore`,
    bridges: `
Écris-nous vite, écris-nous long / Ou nous viendrons avec la chanson`,
  },
  {
    name: 'christmas',
    words: /\bnoël/i,
    hook: 'Joyeux Noël',
    mood: '+',
    choruses: `
Il ne neige pas, mais on fait semblant / Et tout le monde est un peu enfant`,
    verses: `
Le sapin penche, il a bu, je crois / La guirlande est mise de travers / Quelqu'un a mangé le chocolat / Que l'on gardait pour le dessert`,
    bridges: `
Laisse la porte entrouverte un peu / Il reste une place auprès du feu`,
  },
  {
    name: 'team',
    words: /football|\bfoot\b|équipe|hymne|\bclub\b|stade|rugby|chorale|pétanque/i,
    mood: '+',
    choruses: `
On n'est pas bons, mais on est là / On chante plus fort que le résultat`,
    verses: `
Notre coupe est en vieux fer-blanc / On l'a gagnée à la tombola / Le maillot est un peu trop grand / Et le capitaine ne le sait pas
Après le match, on est à table / On refait tout, du pied, du doigt / Et ce ballon, c'est formidable / Il rentre à chaque fois, cette fois`,
    bridges: `
Tout le monde debout, même au fond / On connaît tous cette chanson`,
  },
  {
    name: 'pet',
    words: /\b(?:chien|chienne|chat|chatte|chaton|chiot|hamster|lapin|perroquet|cheval|poney)\b/i,
    isSungTo: true,
    mood: '~',
    choruses: `
Je paie le loyer, tu règnes ici / Et je dors au bord de ton lit
Avec ces yeux-là, qui dirait non / Sûrement pas moi, à la maison`,
    verses: `
J'avais un canapé, je crois / Il m'en reste un petit coin / Le reste est un royaume à toi / Avec des poils et des coussins
Tu me regardes d'un air de saint / Comme si ce n'était pas toi / Mais la preuve est sur le coussin / Et la moustache ne ment pas`,
    bridges: `
Et quand je rentre, tard, tout bas / Personne ne m'attend comme toi`,
  },
  {
    name: 'love',
    words:
      /chanson d'amour|je t'aime|amoureu(?:x|se)|\b(?:mon|ma) (?:mari|femme|copain|copine|fiancée?|épouse|chérie?|amour)\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Reste une heure, reste une vie / Avec toi, j'aime même la pluie
Le monde peut bien faire du bruit / Il se tait quand tu me souris`,
    verses: `
J'avais une phrase dans la poche / Brillante, polie, presque belle / Et puis ton sourire s'approche / Et la phrase a trouvé des ailes
Tu prends la couette et la lumière / Et le dernier bout de mon pain / Et je n'ai rien de mieux à faire / Que d'en racheter demain matin`,
    bridges: `
Et quand on sera vieux et lents / On dansera, tout doucement`,
  },
  {
    name: 'villain',
    words: /méchante?\b|sorcière|tyran|vampire|reine noire|malédiction/i,
    isTale: true,
    mood: '*',
    choruses: `
Fermez les volets, soufflez les bougies / Ces pas, dehors, ce n'est pas la pluie`,
    verses: `
Les chiens du village se taisent / L'horloge a cessé de compter / Et ce qui monte, à son aise / Personne ne l'a raconté`,
    bridges: `
Ne demande pas le prix payé / La ville entière y est restée`,
  },
  {
    name: 'party',
    words: /\bfête (?:de|du|entre|jusqu)|soirée|boîte de nuit|carnaval|danser toute/i,
    mood: '+',
    choruses: `
Encore une danse, et puis on s'en va / On dit ça depuis des heures déjà`,
    verses: `
J'ai laissé mes chaussures au bar / Et mon sommeil au vestiaire / Il n'est pas tôt, il n'est pas tard / Il est l'heure de ne rien faire`,
    bridges: `
On rallume, et personne ne sort / La musique dit : encore, encore`,
  },
  {
    name: 'roast',
    words: /\b(?:patronne?|chef|voisine?s?|collègue|belle-mère|beau-père|colocataire|propriétaire|drôle|rigolote?)\b/i,
    mood: '~',
    choruses: `
On le dit avec affection / Et des bouchons dans le salon
Personne n'ose en parler, voilà / Alors on le chante, et on s'en va`,
    verses: `
On a écrit un mot gentil / Avec « merci » et « s'il vous plaît » / Il est encadré aujourd'hui / Et dans l'entrée, il fait son effet
On pourrait appeler le maire / On pourrait partir au Pérou / Mais de quoi parlerait l'hiver / Si l'on ne riait plus du tout`,
    bridges: `
Et si demain c'était fini / On s'ennuierait toute la vie`,
  },
  {
    name: 'own',
    words: /\bmerci\b|fête des (?:mères|pères)|reconnaissan/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Je ne te l'ai pas assez dit / Alors je le chante aujourd'hui`,
    verses: `
Tu n'as pas de statue en ville / Ni de rue, ni de boulevard / Mais quand la vie est difficile / C'est toi qu'on appelle, même tard
J'ai compté les jours de tempête / Où tu tenais le parapluie / Ça tourne encore dans ma tête / Et ça tient chaud toute la vie`,
    bridges: `
Tu diras que c'est trois fois rien / Mais trois fois rien, ça porte loin`,
  },
  {
    name: 'place',
    words: /\b(?:mon|ma|notre) (?:village|ville|quartier|pays)\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
J'ai beau partir, j'ai beau courir / C'est toujours toi que je respire`,
    verses: `
Le boulanger sait mon prénom / Le feu met toujours si longtemps / Et sur le banc, près du vieux pont / J'ai encore un peu de vingt ans`,
    bridges: `
Un jour, sans hâte, je reviendrai / Et sur ce banc je m'assiérai`,
  },
  {
    name: 'tale',
    words: NEVER,
    isTale: true,
    mood: '*',
    choruses: `
On le raconte à la chandelle / Et chaque fois, l'histoire est plus belle
Raconte encore, et pas trop vite / Le vent écoute, et puis s'invite`,
    verses: `
Les vieux rapprochent leur chaise / Le patron pose les verres / Et la bouteille, et la braise / Racontent l'histoire à l'envers
Il n'y a ni portrait ni livre / Rien qu'un sentier et du brouillard / Mais il y a de quoi survivre / Dans une chanson, un peu tard`,
    bridges: `
Et si c'est faux, c'est presque vrai / Assieds-toi là, c'est toi qui paies`,
  },
  {
    name: 'thing',
    words: NEVER,
    mood: '+',
    choruses: `
D'autres chantent la mer et le vent / Moi, je chante ça, tout simplement`,
    verses: `
Le monde a des rois et des guerres / Et des chansons pour chaque jour / Moi, je n'ai que cette affaire / Mais je la chante avec amour
Vous riez, et c'est bien normal / Au début, j'ai ri comme vous / Et puis, un soir, dans le journal / Il n'y avait que ça, c'est tout`,
    bridges: `
Et quand je ne saurai plus rien / De ça, je me souviendrai bien`,
  },
];
