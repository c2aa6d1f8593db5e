/** In the format of `ITALIAN_PORTUGUESE_DICTIONARY`. */
export const MORE_ITALIAN_PORTUGUESE_WORDS = `
goldpile|mucchio_d'oro montagna_d'oro|pilha_de_ouro monte_de_ouro pilha_de_moedas
back|schiena|costas
shell|guscio|casco_da_tartaruga
chain|catena catene|corrente correntes
handcuffs|manette|algemas
sarcophagus|sarcofago|sarcófago
altar|altare|altar
saddle|sella|sela
safe|cassaforte|cofre
soap|sapone|sabonete sabão
tooth|dente|dente
towel|asciugamano|toalha
cradle|culla|berço
candelabra|candelabro|castiçal candelabro
doghouse|cuccia|casinha_de_cachorro
haystack|pagliaio covone|palheiro
icicle|ghiacciolo_di_grotta|pingente_de_gelo
stainedglass|vetrata|vitral
flyingcarpet|tappeto_volante tappeto_magico|tapete_voador tapete_mágico
quill|penna_d'oca|pena_de_escrever
tome|grimorio|grimório
cigarette|sigaretta|cigarro
busstop|fermata_dell'autobus|ponto_de_ônibus
chessboard|scacchiera|tabuleiro_de_xadrez
magnifier|lente_d'ingrandimento|lupa
tobaccopipe|pipa|cachimbo
pan|padella|frigideira
bubbles|bolle bolle_di_sapone|bolhas bolhas_de_sabão
bell|campana|sino
bucket|secchio|balde
coffin|bara|caixão
comet|cometa|cometa
doll|bambola|boneca
feather|piuma|pena
spoon|cucchiaio|colher
fridge|frigorifero|geladeira
hammock|amaca|rede_de_dormir
jar|barattolo vasetto|pote
sign|cartello insegna|placa
medal|medaglia|medalha
trophy|trofeo coppa_d'oro|troféu
monster|mostro mostri|monstro monstros
mummy|mummia|múmia
nest|nido|ninho
pillow|cuscino|travesseiro almofada
scarecrow|spaventapasseri|espantalho
shovel|pala vanga|pá
sled|slitta|trenó
stairs|scale scala|escada escadas
swing|altalena|balanço
torch|torcia fiaccola|tocha
trashcan|bidone bidone_della_spazzatura|lata_de_lixo
wheelchair|sedia_a_rotelle|cadeira_de_rodas
sandcastle|castello_di_sabbia|castelo_de_areia
plate|piatto|prato
shirt|camicia maglietta|camisa camiseta
glove|guanto guanti|luva luvas
headphones|cuffie|fones_de_ouvido
helmet|elmo casco|capacete elmo
paperlantern|lanterna_di_carta|lanterna_de_papel
map|mappa|mapa
box|scatola|caixa
radio|radiolina|rádio
plant|pianta|planta
microphone|microfono|microfone
pickaxe|piccone|picareta
dagger|pugnale|punhal adaga
potion|pozione|poção
bowl|ciotola scodella|tigela
gem|gemma gioiello diamante rubino|joia gema diamante
heart|cuore|coração
mushroom|fungo funghi|cogumelo cogumelos
staff|bastone_magico|cajado
balloon|palloncino|balão bexiga
balloons|palloncini|balões
burger|hamburger|hambúrguer
leopard|leopardo|leopardo
panther|pantera|pantera
polarbear|orso_polare|urso_polar
panda|panda|panda
rhino|rinoceronte|rinoceronte
hippo|ippopotamo|hipopótamo
pegasus|pegaso cavallo_alato|pégaso cavalo_alado
zebra|zebra|zebra
donkey|asino asinello|burro jumento
bull|toro|touro
goat|capra|cabra bode
camel|cammello|camelo
giraffe|giraffa|girafa
hamster|criceto|hamster
squirrel|scoiattolo|esquilo
hedgehog|riccio porcospino|ouriço porco-espinho
raccoon|procione|guaxinim
koala|koala|coala
kangaroo|canguro|canguru
caterpillar|bruco|lagarta
branch|ramo|galho
tornado|tornado|tornado
surfboard|tavola_da_surf|prancha_de_surfe
barrel|botte barile|barril
basket|cesto cestino|cesta cesto
ladder|scala_a_pioli|escada_de_mão
crocodile|coccodrillo|crocodilo jacaré
monkey|scimmia scimmietta|macaco macaca
gorilla|gorilla|gorila
otter|lontra|lontra
eagle|aquila|águia
robin|pettirosso|pisco
dove|colomba piccione|pomba pombo
seagull|gabbiano gabbiani|gaivota gaivotas
goose|oca|ganso
swan|cigno cigni|cisne cisnes
chicken|gallina pollo|galinha
rooster|gallo|galo
chick|pulcino|pintinho
turkey|tacchino|peru
flamingo|fenicottero|flamingo
stork|cicogna|cegonha
ostrich|struzzo|avestruz
toucan|tucano|tucano
hummingbird|colibrì|beija-flor colibri
phoenix|fenice|fênix
penguin|pinguino|pinguim
peacock|pavone|pavão
bat|pipistrello pipistrelli|morcego morcegos
bee|ape api|abelha abelhas
ladybird|coccinella|joaninha
dragonfly|libellula|libélula
ant|formica formiche|formiga formigas
snail|lumaca chiocciola|caracol caramujo
dolphin|delfino delfini|golfinho golfinhos
jellyfish|medusa|água-viva
crab|granchio|caranguejo
baby|neonato bebè|bebê
lobster|aragosta|lagosta
seahorse|cavalluccio_marino|cavalo-marinho
starfish|stella_marina|estrela-do-mar
shell|conchiglia|concha
seal|foca|foca
motorcycle|motocicletta moto|motocicleta moto
scooter|motorino vespa|lambreta
taxi|taxi|táxi
policecar|auto_della_polizia|viatura carro_de_polícia
truck|camion|caminhão
firetruck|camion_dei_pompieri|caminhão_de_bombeiros
bus|autobus|ônibus autocarro
van|furgone|furgão
ambulance|ambulanza|ambulância
tractor|trattore|trator
tank|carro_armato|tanque_de_guerra
tram|tram|bonde
carriage|carrozza|carruagem
skateboard|skateboard|skate
sailboat|barca_a_vela|veleiro barco_a_vela
submarine|sottomarino|submarino
canoe|canoa|canoa
helicopter|elicottero|helicóptero
airballoon|mongolfiera|balão_de_ar_quente
airship|dirigibile|dirigível zepelim
rocket|razzo|foguete
ufo|ufo disco_volante|disco_voador óvni
kite|aquilone|pipa papagaio_de_papel
banana|banana|banana
lemon|limone|limão
strawberry|fragola fragole|morango morangos
cherry|ciliegia ciliegie|cereja cerejas
grape|uva|uva uvas
watermelon|anguria cocomero|melancia
pineapple|ananas|abacaxi
pear|pera|pera
peach|pesca pesche|pêssego
coconut|noce_di_cocco|coco
tomato|pomodoro pomodori|tomate tomates
carrot|carota carote|cenoura cenouras
potato|patata patate|batata batatas
pumpkin|zucca zucche|abóbora abóboras
corn|mais pannocchia|milho
icecream|gelato|sorvete gelado
donut|ciambella|rosquinha
cookie|biscotto biscotti|biscoito biscoitos bolacha
croissant|cornetto|croissant
cheese|formaggio|queijo
egg|uovo uova|ovo ovos
pancake|frittella frittelle|panqueca panquecas
pie|crostata|torta
pasta|spaghetti pasta|macarrão espaguete
steak|bistecca|bife
sandwich|panino tramezzino|sanduíche
salad|insalata|salada
chocolate|cioccolato cioccolata|chocolate
candy|caramella caramelle|doces balas
lollipop|lecca-lecca|pirulito
milk|latte|leite
juice|succo|suco
chest|baule forziere|baú
weddingcake|torta_nuziale|bolo_de_casamento
rockinghorse|cavallo_a_dondolo|cavalinho_de_pau
witchhat|cappello_da_strega|chapéu_de_bruxa
bottle|bottiglia|garrafa
teapot|teiera|bule
tea|tè|chá
breakfast|colazione|café_da_manhã
fruitbowl|cesto_di_frutta|fruteira
sunflower|girasole girasoli|girassol girassóis
tulip|tulipano tulipani|tulipa tulipas
lily|giglio gigli|lírio lírios
orchid|orchidea|orquídea
vase|vaso|vaso
cactus|cactus|cacto
clover|quadrifoglio|trevo
leaf|foglia|folha
leaves|foglie|folhas
fir|abete abeti|pinheiro
christmastree|albero_di_natale|árvore_de_natal
palm|palma_da_cocco palme|palmeira palmeiras
willow|salice|salgueiro
snowman|pupazzo_di_neve|boneco_de_neve
planet|pianeta pianeti|planeta planetas
globe|mappamondo|globo_terrestre
rainbow|arcobaleno|arco-íris
cloud|nuvola|nuvem
clouds|nuvole|nuvens
lightning|fulmine fulmini lampo|relâmpago raio raios
volcano|vulcano|vulcão
island|isola|ilha
fishingrod|canna_da_pesca|vara_de_pescar
rock|roccia scoglio|rocha pedra
armchair|poltrona|poltrona
sofa|divano|sofá
desk|scrivania|escrivaninha
desklamp|lampada|luminária abajur
bookshelf|libreria scaffale|estante prateleira
wardrobe|armadio|armário guarda-roupa
fireplace|camino caminetto|lareira
rug|tappeto|tapete
bench|panchina panca|banco banco_de_praça
bathtub|vasca_da_bagno|banheira
computer|computer|computador
laptop|portatile|notebook
phone|telefono cellulare|telefone celular
television|televisione televisore|televisão
camera|macchina_fotografica|câmera câmera_fotográfica
clock|orologio|relógio
alarmclock|sveglia|despertador
hourglass|clessidra|ampulheta
lightbulb|lampadina|lâmpada
telescope|telescopio cannocchiale|telescópio luneta
cathedral|cattedrale duomo|catedral
mosque|moschea|mesquita
carousel|giostra|carrossel
gear|ingranaggio ingranaggi|engrenagem engrenagens
drum|tamburo|tambor
trumpet|tromba|trompete
saxophone|sassofono|saxofone
harp|arpa|harpa
flute|flauto|flauta
accordion|fisarmonica|acordeão sanfona
ball|palla pallone|bola
football|pallone_da_calcio|bola_de_futebol
teddybear|orsacchiotto|ursinho_de_pelúcia
gift|regalo regali|presente presentes
backpack|zaino|mochila
suitcase|valigia|mala
handbag|borsetta|bolsa
shoe|scarpa scarpe|sapato sapatos
boot|stivale stivali|bota botas
tiara|tiara diadema|tiara
goblet|calice|cálice
necklace|collana|colar
pocketwatch|orologio_da_taschino|relógio_de_bolso
compass|bussola|bússola
pen|penna|caneta
pencil|matita|lápis
paintbrush|pennello|pincel
scissors|forbici|tesoura
hammer|martello|martelo
spear|lancia|lança
rope|corda fune|corda
easel|cavalletto|cavalete
anchor|ancora|âncora
wheel|ruota|roda
flag|bandiera|bandeira
crystalball|sfera_di_cristallo|bola_de_cristal
magicwand|bacchetta_magica|varinha_mágica varinha
cauldron|calderone|caldeirão
tent|tenda_da_campeggio|barraca_de_camping
cage|gabbia|gaiola
fireworks|fuochi_d'artificio|fogos_de_artifício
wings|ali|asas
chess|scacchi|xadrez
dice|dadi|dados
newspaper|giornale|jornal
money|soldi denaro|dinheiro
oven|forno|forno
cottage|casetta casolare|casinha chalé
cabin|baita capanna|cabana
skyscraper|grattacielo grattacieli|arranha-céu arranha-céus
windmill|mulino mulino_a_vento|moinho moinho_de_vento
barn|fienile|celeiro
pyramid|piramide piramidi|pirâmide pirâmides
treehouse|casa_sull'albero|casa_na_árvore
ferriswheel|ruota_panoramica|roda_gigante
well|pozzo|poço
fountain|fontana|fonte chafariz
statue|statua|estátua
tombstone|lapide tomba|lápide túmulo
streetlamp|lampione lampioni|poste_de_luz
fence|recinto staccionata|cerca
wife|moglie|esposa
husband|marito|marido
stepmother|matrigna|madrasta
daughter|figlia|filha
son|figlio|filho
shepherd|pastore|pastor
hero|eroe|herói
sailor|marinaio|marinheiro
captain|capitano|capitão
scientist|scienziato scienziata|cientista
librarian|bibliotecaria bibliotecario|bibliotecária bibliotecário
spy|spia|espião espiã
bride|sposa|noiva
groom|sposo|noivo
waiter|cameriere|garçom
waitress|cameriera|garçonete
firefighter|pompiere|bombeiro
mechanic|meccanico|mecânico
gardener|giardiniere|jardineiro
santa|babbo_natale|papai_noel pai_natal
zombie|zombi zombie|zumbi
thief|ladro ladra|ladrão ladra
pilot|pilota|piloto
hunter|cacciatore cacciatrice|caçador caçadora
singer|cantante|cantora cantor
dancer|ballerino danzatrice|dançarina dançarino
musician|musicista|músico
student|studente studentessa|estudante aluno
judge|giudice|juiz juíza
baker|panettiere fornaio|padeiro
artist|artista pittore pittrice|artista pintor pintora
lawyer|avvocato|advogado
butler|maggiordomo|mordomo
merchant|mercante|mercador
flamenca|ballerina_di_flamenco|dançarina_de_flamenco
schoolgirl|scolaretta|colegial
viking|vichingo vichinga vichinghi|viking
pharaoh|faraone|faraó
sultan|sultano|sultão
sheriff|sceriffo|xerife
cowboy|cowboy|vaqueiro
geisha|geisha|gueixa
jester|giullare buffone|bobo_da_corte
bishop|vescovo|bispo
crusader|crociato|cruzado
acrobat|acrobata|acrobata
boxer|pugile|boxeador
werewolf|lupo_mannaro licantropo|lobisomem
gnome|gnomo|gnomo
orc|orco|orc
goblin|goblin folletto|duende goblin
ogre|orco_delle_fiabe|ogro
blacksmith|fabbro|ferreiro
couple|coppia|casal
friends|amici amiche|amigos amigas
burning|fiamme infuocata infuocato|chamas flamejante
rusty|arrugginito arrugginita|enferrujado enferrujada
glowing|luminoso luminosa luminosi luminescente|brilhante luminoso
giant|enorme gigantesco gigantesca|enorme gigantesco gigantesca
haunted|infestata stregato stregata|assombrada assombrado
frozen|ghiacciato ghiacciata congelato|congelado congelada
ancient|antico antica|antigo antiga
mysterious|misterioso misteriosa|misterioso misteriosa
arguing|litiga litigando litigano|discute discutindo discutem
attacking|attacca attaccando|ataca atacando
bathing|fa_il_bagno|toma_banho tomando_banho
blowing|soffia soffiando|sopra_velas soprando
breathing|sputa sputando|cospe cuspindo
building|costruisce costruendo|constrói construindo
buying|compra comprando|compra comprando
carrying|porta_in_braccio trasporta trasportando|carrega carregando
catching|cattura catturando acchiappa|apanha pegando
celebrating|festeggia festeggiando festeggiano|celebra celebrando comemorando
chasing|insegue inseguendo|persegue perseguindo
cleaning|pulisce pulendo|limpa limpando
climbing|scala_una_montagna arrampica arrampicando scalando|escala escalando
combing her hair|si_pettina pettinandosi|se_penteia penteando_o_cabelo
crossing|attraversa attraversando|atravessa atravessando
digging|scava scavando|cava cavando
driving|guida_una_macchina guidando|dirige dirigindo conduzindo
entering|entra entrando|entra entrando
falling|cade cadendo|cai caindo
feeding|dà_da_mangiare nutre|alimenta alimentando
finding|trova trovando|encontra encontrando
fishing|pesca_nel_lago pescando|pesca pescando
fleeing|fugge fuggendo scappa scappando|foge fugindo
floating|galleggia galleggiando fluttua|flutua flutuando
following|segue seguendo|segue seguindo
giving|dà dando regala|dá dando entrega
guarding|custodisce sorveglia|vigia guardando
hiding|nasconde nascosto nascosta|esconde escondido escondida
howling|ulula ululando ulula_alla_luna|uiva uivando
jumping|salta saltando|pula pulando saltando
kneeling|inginocchiato inginocchiata|ajoelhado ajoelhada
knitting|lavora_a_maglia|tricota tricotando
laughing|ride ridendo|ri rindo
lifting|solleva sollevando|levanta levantando
listening|ascolta ascoltando|escuta ouvindo
lying|sdraiato sdraiata|deitado deitada
making|fa_una_torta|faz fazendo
meditating|medita meditando|medita meditando
opening|apre aprendo|abre abrindo
painting|dipinge dipingendo|pinta pintando
petting|accarezza accarezzando|acaricia acariciando
photographing|fotografa fotografando|fotografa fotografando
picking|raccoglie raccogliendo|colhe colhendo
pointing|indica indicando|aponta apontando
pouring|versa versando|serve_vinho derramando
praying|prega pregando|reza rezando
pulling|tira tirando trascina|puxa puxando
pushing|spinge spingendo|empurra empurrando
repairing|ripara riparando aggiusta|conserta consertando
rescuing|salva salvando|salva salvando resgatando
rising|sorge risorge|surge renascendo
searching|cerca cercando|procura procurando
selling|vende vendendo|vende vendendo
sewing|cuce cucendo|costura costurando
shooting|spara sparando|atira atirando
shouting|grida gridando urla|grita gritando
singing|canta cantando|canta cantando
smelling|annusa annusando|cheira cheirando
smoking|fuma fumando|fuma fumando
stealing|ruba rubando|rouba roubando
swimming|nuota nuotando|nada nadando
teaching|insegna insegnando|ensina ensinando
telling|racconta raccontando|conta contando
thinking|pensa pensando|pensa pensando
throwing|lancia_una lanciando|lança jogando
waiting|aspetta aspettando|espera esperando
washing|lava lavando|lava lavando
watching|osserva osservando|observa observando assistindo
watering|annaffia annaffiando|rega regando
waving|saluta salutando|acena acenando
working|lavora lavorando|trabalha trabalhando
writing|scrive scrivendo|escreve escrevendo
yawning|sbadiglia sbadigliando|boceja bocejando
rooftop|tetto tetti|telhado telhados
between|tra fra|entre
over|attraverso|por_cima_de
to|verso|para
from|dalla|desde
full|pieno piena|cheio cheia
empty|vuoto vuota|vazio vazia
wounded|ferito ferita|ferido ferida
tall|alto alta|alto alta
thin|magro magra|magro magra
fat|grasso grassa|gordo gorda
strong|forte muscoloso|forte musculoso
tiny|minuscolo minuscola|minúsculo minúscula
deep|profondo profonda|profundo profunda
dark|buio oscuro oscura|escuro escura
lonely|solitario solitaria|solitário solitária
alone|da_solo da_sola|sozinho sozinha
together|insieme|juntos juntas
elegant|elegante eleganti|elegante elegantes
enchanted|incantato incantata fatato|encantado encantada
medieval|medievale|medieval
futuristic|futuristico futuristica|futurista
surprised|sorpreso sorpresa|surpreso surpresa
proud|orgoglioso orgogliosa|orgulhoso orgulhosa
brave|coraggioso coraggiosa|corajoso corajosa
striped|a_righe a_strisce|listrado listrada
overgrown|ricoperto_di_edera|coberto_de_hera
ruins|rovine|ruínas
surface|superficie|superfície
full moon|luna_piena|lua_cheia
waterfall|cascata|cachoeira cascata
harbour|porto|porto_velho cais
market|mercato|mercado
hospital|ospedale|hospital
prison|prigione|prisão
workshop|officina bottega|oficina
laboratory|laboratorio|laboratório
livingroom|soggiorno salotto|sala sala_de_estar
bedroom|camera_da_letto|quarto
bathroom|bagno|banheiro
balcony|balcone|varanda sacada
office|ufficio|escritório
station|stazione|estação
cafe|bar caffetteria|cafeteria
shop|negozio|loja
hill|collina|colina
valley|valle|vale
path|sentiero|caminho trilha
road|autostrada|estrada
swamp|palude|pântano
meadow|prato|campo prado
temple|tempio|templo
classroom|aula|sala_de_aula
stage|palcoscenico|palco
dawn|aurora|madrugada
dusk|crepuscolo|crepúsculo
midnight|mezzanotte|meia-noite
summer|estate|verão
spring|primavera|primavera
foggy|nebbioso nebbiosa|nebuloso nebulosa
waves|onde|ondas
water|acqua|água
music|musica|música
smoke|fumo|fumaça
head|testa|cabeça
hand|mano|mão
face|viso volto|rosto
tail|coda|rabo cauda
suit|completo_nero smoking|terno
skirt|gonna|saia
jacket|giubbotto|jaqueta
hood|cappuccio|capuz
sunglasses|occhiali_da_sole|óculos_de_sol
tie|cravatta|gravata
boots|stivaletti|botinas
postman|postino|carteiro
hairdresser|parrucchiere parrucchiera|cabeleireiro cabeleireira
dentist|dentista|dentista
guard|guardia|guarda
photographer|fotografo fotografa|fotógrafo fotógrafa
tourist|turista|turista
villain|cattivo malvagio|vilão
superhero|supereroe|super-herói
family|famiglia|família
twins|gemelli gemelle|gêmeos gêmeas
person|persona|pessoa
people|gente persone|gente pessoas
teenager|adolescente|adolescente
`;
