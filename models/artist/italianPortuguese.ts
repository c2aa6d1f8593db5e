/** Dictionary for prompts: each row is an English word, then Italian and Portuguese. */
export const ITALIAN_PORTUGUESE_DICTIONARY = `
a|un uno una|um uma uns umas
the|il lo la i gli le|o os as
and|e ed|e
with|con col|com
without|senza|sem
in|in nel nello nella nei negli nelle dentro|em no na nos nas num numa dentro
on|su sul sullo sulla sui sopra|sobre em_cima
at|al allo alla ai alle presso|ao à aos junto
under|sotto|sob debaixo embaixo
beside|accanto vicino|ao_lado perto
before|davanti|diante em_frente
behind|dietro|atrás detrás
of|di del dello della dei degli delle dell d|de do da dos das
by|da dal dalla|por pelo pela
she|lei|ela
he|lui|ele
his|suo sua suoi sue|seu sua seus suas
who|che chi|que quem
is|è sono|é está são estão
two|due|dois duas
three|tre|três
four|quattro|quatro
wearing|indossa indossando vestito vestita|vestindo veste usando vestido_com vestida_com
holding|tiene tenendo impugna|segura segurando segurando_um
riding|cavalca cavalcando|cavalga cavalgando montando montado montada
sitting|seduto seduta siede|sentado sentada senta
sleeping|dorme dormendo addormentato addormentata|dorme dormindo adormecido adormecida
running|corre correndo|corre correndo
walking|cammina camminando passeggia|caminha caminhando andando anda
flying|vola volando volante|voa voando voador
dancing|balla ballando danza danzando|dança dançando
fighting|combatte combattendo lotta|luta lutando
reading|legge leggendo|lê lendo
eating|mangia mangiando|come comendo
drinking|beve bevendo|bebe bebendo
playing|suona suonando gioca giocando|toca tocando brinca brincando
crying|piange piangendo|chora chorando
smiling|sorride sorridendo sorridente|sorri sorrindo sorridente
looking|guarda guardando|olha olhando
standing|in_piedi|em_pé
hugging|abbraccia abbracciando|abraça abraçando
kissing|bacia baciando|beija beijando
cooking|cucina_un cucinando|cozinha_um cozinhando
red|rosso rossa rossi rosse|vermelho vermelha vermelhos vermelhas
blue|blu azzurro azzurra azzurri|azul azuis
green|verde verdi|verde verdes
yellow|giallo gialla|amarelo amarela
black|nero nera neri nere|preto preta pretos negro negra
white|bianco bianca bianchi bianche|branco branca brancos
pink|rosa|rosa cor_de_rosa
purple|viola|roxo roxa
orange|arancione|laranja
brown|marrone castano castani|marrom castanho castanhos
grey|grigio grigia grigi|cinza cinzento
golden|dorato dorata oro|dourado dourada ouro
silver|argentato argento|prateado prata
long|lungo lunga lunghi lunghe|longo longa longos compridos
short|corto corta corti|curto curta curtos
curly|riccio ricci ricce|cacheado cacheados encaracolado
blonde|biondo bionda biondi|loiro loira loiros
old|vecchio vecchia anziano anziana|velho velha idoso idosa
young|giovane|jovem
little|piccolo piccola piccolino|pequeno pequena
big|grande grosso|grande
huge|enorme gigante gigantesco|enorme gigante
cute|carino carina|fofo fofa
beautiful|bello bella bellissima|lindo linda bonito bonita bela
sad|triste|triste
happy|felice allegro|feliz alegre
angry|arrabbiato arrabbiata|zangado zangada bravo
tired|stanco stanca|cansado cansada
scared|spaventato spaventata|assustado assustada
evil|malvagio malvagia|malvado malvada
magic|magico magica|mágico mágica
abandoned|abbandonato abbandonata|abandonado abandonada
broken|rotto rotta|quebrado quebrada partido
burning|in_fiamme|em_chamas
glowing|luminoso luminosa splendente|brilhante luminoso
dark|scuro scura buio|escuro escura
hair|capelli|cabelo cabelos
eyes|occhi occhio|olhos olho
beard|barba|barba
moustache|baffi|bigode
glasses|occhiali|óculos
scar|cicatrice|cicatriz
woman|donna donne signora|mulher mulheres senhora
man|uomo uomini signore|homem homens senhor
girl|ragazza bambina ragazzina|menina garota moça rapariga
boy|ragazzo bambino ragazzino|menino garoto rapaz
child|bambini figlio|criança crianças
grandmother|nonna|avó vovó
grandfather|nonno|avô vovô
mother|madre mamma|mãe
father|padre papà|pai
sister|sorella|irmã
brother|fratello|irmão
friend|amico amica amici|amigo amiga amigos
knight|cavaliere|cavaleiro
king|re|rei
queen|regina|rainha
princess|principessa|princesa
prince|principe|príncipe
witch|strega|bruxa
wizard|mago stregone|mago feiticeiro bruxo
pirate|pirata pirati|pirata
soldier|soldato soldati|soldado
legionary|legionario soldato_romano|legionário soldado_romano
gladiator|gladiatore gladiatore_romano|gladiador
warrior|guerriero guerriera|guerreiro guerreira
samurai|samurai|samurai
ninja|ninja|ninja
elf|elfo elfa|elfo elfa
fairy|fata|fada
angel|angelo|anjo
demon|demone diavolo|demônio diabo
vampire|vampiro|vampiro
mermaid|sirena|sereia
ghost|fantasma|fantasma
skeleton|scheletro|esqueleto
doctor|medico dottore|médico doutor
nurse|infermiera|enfermeira
detective|detective investigatore|detetive
teacher|insegnante maestra|professor professora
chef|cuoco cuoca|cozinheiro cozinheira
astronaut|astronauta|astronauta
dwarf|nano|anão
clown|pagliaccio|palhaço
nun|suora monaca|freira
monk|monaco|monge
priest|prete sacerdote|padre sacerdote
ballerina|ballerina|bailarina
farmer|contadino contadina|fazendeiro agricultor
fisherman|pescatore|pescador
robot|robot|robô
alien|alieno|alienígena
dress|vestito_da abito|vestido
coat|cappotto giacca|casaco jaqueta
cloak|mantello|capa manto
armour|armatura|armadura
hat|cappello|chapéu
crown|corona|coroa
scarf|sciarpa|cachecol
mask|maschera|máscara
cat|gatto gatta gattino gatti|gato gata gatinho gatos
dog|cane cani cagnolino|cachorro cão cães cachorrinho
horse|cavallo cavalli|cavalo cavalos
unicorn|unicorno|unicórnio
wolf|lupo lupi|lobo lobos
fox|volpe|raposa
bear|orso|urso
rabbit|coniglio|coelho
mouse|topo topolino|rato ratinho
elephant|elefante|elefante
lion|leone|leão
tiger|tigre|tigre
deer|cervo|veado cervo
cow|mucca|vaca
pig|maiale|porco
sheep|pecora pecore|ovelha ovelhas
frog|rana|sapo rã
turtle|tartaruga|tartaruga
snake|serpente|cobra serpente
spider|ragno|aranha
butterfly|farfalla farfalle|borboleta borboletas
bird|uccello uccelli|pássaro pássaros
owl|gufo civetta|coruja
raven|corvo|corvo
parrot|pappagallo|papagaio
duck|anatra anatre|pato patos
fish|pesce pesci|peixe peixes
shark|squalo|tubarão
whale|balena|baleia
octopus|polpo piovra|polvo
dragon|drago draghi|dragão dragões
dinosaur|dinosauro|dinossauro
car|macchina auto automobile|carro
train|treno|trem comboio
bicycle|bicicletta|bicicleta
ship|nave|navio
rowboat|barca|barco
spaceship|astronave navicella|nave_espacial
airplane|aereo|avião
apple|mela|maçã
bread|pane|pão
cake|torta|bolo
pizza|pizza|pizza
coffee|caffè|café
wine|vino|vinho
beer|birra|cerveja
flower|fiore|flor
flowers|fiori|flores
rose|rosa_rossa una_rosa|rosa_vermelha uma_rosa
tree|albero|árvore
trees|alberi|árvores
sun|sole|sol
moon|luna|lua
star|stella|estrela
stars|stelle|estrelas
fire|fuoco|fogo
house|casa case|casa casas
tower|torre|torre
church|chiesa|igreja
lighthouse|faro|farol
bridge|ponte|ponte
window|finestra|janela
door|porta|porta
chair|sedia|cadeira
table|tavolo|mesa
bed|letto|cama
throne|trono|trono
mirror|specchio|espelho
candle|candela candele|vela velas
lantern|lanterna|lanterna
book|libro|livro
letter|lettera|carta
key|chiave|chave
sword|spada|espada
shield|scudo|escudo
bowandarrow|arco|arco_e_flecha
axe|ascia|machado
gun|pistola|pistola
guitar|chitarra|violão guitarra
piano|pianoforte|piano
violin|violino|violino
umbrella|ombrello|guarda-chuva
skull|teschio|caveira crânio
treasure|tesoro|tesouro
ring|anello|anel
wooden leg|gamba_di_legno|perna_de_pau
eyepatch|benda_sull'occhio|tapa-olho
shoulder|spalla|ombro
forest|bosco foresta|floresta bosque
jungle|giungla|selva
mountains|montagna montagne|montanha montanhas
sea|mare oceano|mar oceano
beach|spiaggia|praia
river|fiume|rio
lake|lago|lago
desert|deserto|deserto
city|città|cidade
street|strada via|rua
village|villaggio paese|aldeia vila
castle|castello|castelo
arena|arena|arena
park|parco|parque
garden|giardino|jardim
sky|cielo|céu
space|spazio|espaço
cave|grotta caverna|caverna
library|biblioteca|biblioteca
kitchen|cucina|cozinha
tavern|taverna osteria|taverna
school|scuola|escola
graveyard|cimitero|cemitério
night|notte|noite
day|giorno|dia
sunset|tramonto|pôr_do_sol
sunrise|alba|amanhecer nascer_do_sol
rain|pioggia|chuva
snow|neve|neve
fog|nebbia|neblina névoa
storm|tempesta temporale|tempestade
autumn|autunno|outono
winter|inverno|inverno
`;
