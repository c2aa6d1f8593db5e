import { parseFactResponses } from '../answers';

/** Same format as `germanAnswers.ts`. */
export const FRENCH_FACT_RESPONSES = parseFactResponses(String.raw`
\blaisses? (?:ta|ton|tes|sa|son|ses|tout)\b
-.*~+Et tout attend, sans faire un bruit / La porte reste un peu ouverte / Comme si l'on rentrait cette nuit

permis(?: de conduire)?\b|au volant
Les cônes ont eu chaud, c'est sûr / L'examinateur boit un thé / Et le trottoir longe le mur

(?:as|a|ont) \d+ ans aujourd
Les bougies débordent du gâteau / Le four demande si c'est bien vrai / Il faudra souffler comme un bateau

parles? (?:trop|tout|sans|beaucoup|en dormant)
L'oreille est chaude, et le thé froid / La pendule n'écoute plus / On respire, peut-être, une fois

collectionn
Les poches tombent aux genoux / La fenêtre est pleine à craquer / Et chaque chose a son nom chez nous

cassé|renversé
J'ai recollé ce que j'ai pu / Il y a de la colle sur le chat / Et l'anse a l'air un peu tordue

embouteillage|bouchons|trafic
Un escargot double et me salue / Je connais la plaque par cœur / Et j'habite presque dans cette rue

\blundi
Il attendait sur le paillasson / Avec sa valise et son café / Il a dit « C'est moi », sans façon

\bcourse\b
Les autres ont pris le temps de dîner / De parler du temps, des chaussures / Et la ligne a bien dû patienter

ne (?:souri[ts]|ri[ts]) jamais
On a tout tenté, le clown, le chien / Le gâteau, la chanson, la danse / Un sourcil a bougé, un rien

se connaît depuis|amie?s depuis
On a partagé le goûter / La trottinette et le genou / Et tout a fini par cicatriser

éléphant|\blion|girafe|dinosaure
.Ils viennent en chaussons de laine / Ils posent leurs grands manteaux gris / Et boivent la lune à la fontaine
Il y a de la place au salon / Si l'on plie un peu les oreilles / Et la trompe dort dans un carton

veu[tx] (?:être|devenir)
Le casque est fait d'un vieux carton / On répète dans le couloir / Et l'on salue par le balcon

impôts|formulaire|facture
Je cherche un reçu du mois de mai / Il est dans un livre, ou dans le pain / Et la case neuf, je ne sais jamais

maths?\b|devoirs|examen|dictée
Je regarde la page, elle me regarde aussi / Le crayon a pris ses vacances / Et x, où qu'il soit, n'est pas ici

machine|imprimante|ordinateur|téléphone|wifi|internet|réveil
J'éteins, j'allume, je dis pardon / Elle clignote trois fois, très polie / Et fait ce qu'elle veut de mes boutons

tricot
Les manches descendent jusqu'aux genoux / Il y en a pour toute la ville / Et plus personne n'a froid chez nous

ai oublié
C'était en rouge sur le calendrier / C'était écrit sur le frigo / Et je l'ai lu, sans me réveiller

\bcafé\b|\bthé\b
La tasse fume, on a le temps / La cuillère fait encore un tour / Et tout le reste attend, attend

\bmer\b|plage|port\b|bateau
Les mouettes rient sur tous les toits / Un bateau part, qui sait vers où / Et l'on agite encore les doigts

pluie|pleut|automne|neige|brouillard
Mon parapluie a un petit trou / La flaque connaît ma chaussure / Et c'est très beau, malgré tout

(?<!\b(?:as|a|ai|ont|avons|avez) )\bété\b|soleil|vacances
La glace coule sur la main / La montre dort dans un tiroir / Et l'on verra tout ça demain

vaisselle|ménage|range|poubelle
La pile d'assiettes a de la neige au sommet / Quelqu'un habite là, je crois / Il nous fait signe, il boit du lait

cuisin|crêpe|gâteau|tarte|confiture|soupe|\bpain
La maison sent bon jusqu'à la rue / Les gens qui passaient sont restés / Et la recette est bien défendue
-Je refais tout, comme tu disais / Une pincée, et puis on goûte / Et ce n'est jamais tout à fait vrai

trich|cartes|belote|échecs|gagnes? toujours
Il y a des as sous le papier / Un roi caché sous la théière / Et nous, on fait semblant d'oublier

répar|bricol|construi
Avec du fil et un peu de foi / Il reste toujours trois vis à la fin / Et ça marche encore, on ne sait pourquoi

lunettes|clés|clefs
On les retrouve au frigidaire / Ou sur la tête, tout simplement / Et l'on cherchait la maison entière

trompette|guitare|batterie|piano|perceuse|tondeuse|bruit|aboi|musique
Les tasses tremblent dans le placard / Le chat déménage au troisième / Et l'on applaudit, par hasard

chante
Les casseroles battent la mesure / Le facteur entre pour le refrain / Et la porte n'a plus de serrure

vol(?:e|es)\b|jambon|croquettes|mange
La preuve est là, sur la moustache / Le regard est celui d'un ange / Et dans l'assiette, plus une tache | alive
*On ne le voit que le lendemain / Il manque un rien, on cherche quoi / Et l'on a froid au bout des mains

clavier|ordinateur
Mon chef reçoit des mots étranges / Il trouve mon style nouveau / Et surtout, que rien ne dérange

jamais dormir|pas dormir|se réveille
.+*~Le marchand de sable a mal au dos / Il est passé trois fois déjà / Et il s'endort sur son traîneau

ronfl
Les murs respirent avec entrain / Les moutons ont fait leurs valises / Et moi, je compte tous les trains

\blune|étoile
.Elle a mis sa robe de soie / Elle attend au bord du toit / Elle a gardé un rêve pour toi

\bnoir|monstre
.Le noir n'est que le jour qui dort / Il a rangé toutes ses couleurs / Et demain matin, on les ressort

rencontr|connus?\b
Un peu de chance, un peu de vent / Une place libre, un mot jeté / Et regarde où l'on est maintenant

\bpars?\b|quitte|déménag|t'en vas
Trois cartons dorment dans le couloir / Sur l'un d'eux, on lit « je ne sais quoi » / Et personne n'ose dire au revoir
-Trois cartons dorment dans le couloir / La rue a l'air beaucoup plus longue / Et le réverbère s'allume plus tard

\bmort|décédé
-Et tout est resté comme avant / Le manteau, la montre, la porte / Il ne manque que toi, dedans

manque
-Je mets encore deux assiettes / Je m'en aperçois à la fin / Et j'en range une, en cachette

jardin|fleurs|rosier|tomate
Les escargots ont demandé pardon / Les roses se tiennent bien droites / Et le soir s'assied près du buisson

dans(?:e|er|es)\b
Le balai mène, la lampe suit / La cuisine est un grand bal / Et l'on finit passé minuit

\brit|\bris\b|blague|drôle|rire
On connaît la fin depuis longtemps / On rit quand même un peu avant / Et puis encore, évidemment

retard
On dit sept heures, on pense à dix / La soupe a appris la patience / Et le dessert est son complice

travail|bureau|réunion
Le café refroidit lentement / Dehors, la nuit est déjà là / Et l'on vieillit tous, doucement

\bvin\b|bière|café|\bboi[ts]
Et puis encore un, pour la route / Les chaises sont déjà sur la table / Et l'on raconte, et l'on s'écoute

\bfoot|match|perd
C'est la faute au vent, au gazon / À l'arbitre, au soleil couchant / Et l'on revient, quelle question

vélo|voiture|\btrain|bus\b
La sonnette connaît tout le quartier / Le vent vient toujours de face / Et les feux passent au vert, par pitié

attend
*La lampe brûle toute la nuit / La mer s'approche et puis s'éloigne / Et rien ne revient, que le bruit

enfants|petits-enfants
Et plus personne ne veut rentrer / Les poches sont pleines de biscuits / Et l'on promet de recommencer

\bpeur
Et tout le courage, qui est si grand / Tient sous la table, bien au fond / Et attend là, tranquillement
.Je garde la porte et le couloir / Les peurs ont ôté leur chapeau / Et sont parties se coucher, ce soir

\d ans\b
C'est vite dit, c'est long à vivre / Tant de matins, tant de cafés / On en ferait un bien gros livre

chevalier|dragon|épée|\breine|\broi\b
*Le casque est vieux, le cheval boude / L'épée, il faudra bien la rendre / Et la carte a un trou au coude

adore|aime
Ça se voit dans les yeux, de loin / Ça s'entend au bout de la rue / Et l'on n'y peut absolument rien

.
Je l'ai raconté à la coiffeuse / Je lui ai dit : « C'est entre nous » / Et toute la ville en est curieuse
Le facteur l'a vu en passant / Il a posé son sac, s'est assis / Et il est resté bien longtemps
Je l'ai compté, recompté deux fois / Et ça retombe toujours pareil / Même à l'envers, ça tombe droit
-Je le dis tout bas, pour ne rien casser / Je le dis à la tasse, à la nappe / Et certains soirs, je n'ose y penser
Tout le quartier est au courant / La boulangère en parle encore / Et ça fait rire les passants
On ne l'apprend dans aucun bouquin / Aucune école ne l'enseigne / Et ça nous suit jusqu'au matin
Il faut le voir pour y croire / Et quand on l'a vu, on y croit / Et l'on en parle jusqu'au soir
-J'y pense, et je ne dis plus rien / La pluie fait le tour de la maison / Et puis s'en va, et puis revient
-Et ça, ça reste, malgré le temps / Une petite lampe, tout au fond / Qu'on garde allumée en passant
.La lune écoute et fait silence / Elle range tout sous un nuage / Et sur son fil, elle se balance
.Tout ça se couche, tout ça se tait / Demain matin, tout sera là / Bien à sa place, et tout sera frais
*On l'entend quand monte la brume / On l'entend quand sonne minuit / Et la mer l'écrit dans l'écume
*La lune a vu, le vent a fui / Le pont a retenu son souffle / Et l'on en parle encore aujourd'hui
`);
