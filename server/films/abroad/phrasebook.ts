/**
 * What people say of films in other languages, beside the words that pictures have as well: English, German, Spanish,
 * French and Japanese. Where several mean the same they stand apart by commas; "~" is whatever stands between two parts.
 * Verbs stand as somebody alone does it.
 */
export const ABOUT = `
camera|kamera|cámara|caméra|カメラ
follows him|folgt ihm,folgt ihr,folgt ihnen,fährt mit,begleitet ihn,begleitet sie|lo sigue,la sigue,le sigue,los sigue|le suit,la suit,les suit|が追う,が追いかける
slow motion|zeitlupe,in zeitlupe|cámara lenta,en cámara lenta,a cámara lenta|au ralenti,ralenti|スローモーション,スローモーションで
timelapse of|zeitraffer von,zeitraffer,im zeitraffer|time-lapse de,cámara rápida|accéléré|タイムラプス
close-up of|nahaufnahme von,nahaufnahme,großaufnahme|primer plano de,primer plano|gros plan sur,gros plan de,gros plan|クローズアップ
aerial shot of|luftaufnahme von,luftaufnahme,drohnenaufnahme von|vista aérea de,toma aérea de,plano aéreo de|vue aérienne de,vue aérienne d',plan aérien de|空撮
drone flight over|drohnenflug über,kameraflug über|vuelo de dron sobre,dron sobre|vol de drone au-dessus,drone au-dessus|
drone shot|drohnenaufnahme,drohne|toma de dron,dron|prise de drone|ドローン
from above|von oben,aus der vogelperspektive|desde arriba,a vista de pájaro|vu du ciel,vue du ciel,vu d'en haut,d'en haut|上から
from behind|von hinten|desde atrás,de espaldas|de dos|後ろから
the camera follows|die kamera schwenkt mit,kamera schwenkt mit,die kamera folgt|la cámara acompaña,la cámara sigue|la caméra accompagne,la caméra suit|
the camera tilts up|die kamera schwenkt nach oben,kamera schwenkt nach oben,die kamera schwenkt hoch,kamera schwenkt hoch,die kamera neigt sich nach oben|la cámara se inclina hacia arriba,la cámara sube|la caméra monte,la caméra s'incline vers le haut|
the camera tilts down|die kamera schwenkt nach unten,kamera schwenkt nach unten,die kamera schwenkt runter|la cámara se inclina hacia abajo,la cámara baja|la caméra descend|
the camera pans|die kamera schwenkt,kamera schwenkt|la cámara gira hacia,la cámara hace un paneo|la caméra panote,la caméra pivote|
zooms in|fährt auf ihn zu,fährt langsam auf ihn zu,fährt auf sie zu,fährt langsam auf sie zu,fährt näher heran,zoomt heran,zoomt rein,zoomt langsam heran|hace zoom|zoome|がズームする
zooms out|zoomt heraus,zoomt raus,zoomt langsam heraus,zoomt langsam raus,fährt zurück,fährt langsam zurück|la cámara se aleja|recule|
out|heraus,hinaus,raus|fuera|dehors|外へ
trunk|rüssel|trompa|trompe|
loop|endlosschleife,dauerschleife,schleife|en bucle,bucle|en boucle,boucle|ループ
trailer|filmtrailer|tráiler|bande-annonce|予告編
flame|flamme|llama|flamme|炎
glass|glas|vaso|verre|グラス
harbour|hafen|puerto|port|港
the door|die tür|la puerta|la porte|ドア
a door|eine tür|una puerta|une porte|
broom|besen|escoba|balai|ほうき
ball|ball|pelota,balón|ballon,balle|
earth|erde|tierra|terre|
courtyard|hof,innenhof,burghof,schlosshof|patio|cour|
girlfriend|freundin|novia|petite amie,copine|
boyfriend|freund|novio|petit ami,copain|
in front of a|vor einem,vor einer|delante de un,delante de una,frente a un,frente a una|devant un,devant une|
air|luft||airs|
in the air|in der luft,in die luft|en el aire,al aire|en l'air,dans les airs|
paris||parís||
out of his hat|aus seinem hut|de su sombrero|de son chapeau|
police car|polizeiauto,polizeiwagen,streifenwagen|coche de policía,patrulla|voiture de police|
into the sea|ins meer|al mar|à la mer,dans la mer|
into the water|ins wasser|al agua|dans l'eau,à l'eau|
into the lake|in den see|al lago|dans le lac|
into the river|in den fluss|al río|dans la rivière,dans le fleuve|
chased by|verfolgt von,gejagt von|perseguido por,perseguida por,perseguidos por,perseguidas por|poursuivi par,poursuivie par,poursuivis par,poursuivies par,pourchassé par,pourchassée par|
through the forest|durch den wald|por el bosque|à travers la forêt|
platform|bahnsteig|andén|quai|ホーム
along the platform|den bahnsteig entlang|por el andén|le long du quai|
through the|durch den,durch die,durch das||à travers la,à travers le,à travers les|
through a|durch einen,durch eine,durch ein||à travers un,à travers une|
at each other|aufeinander|el uno al otro|l'un sur l'autre|
the camera zooms in|kamera fährt langsam heran,die kamera fährt langsam heran,kamera fährt heran,die kamera fährt heran,kamera kommt näher,die kamera kommt näher|la cámara se acerca,la cámara se acerca lentamente|la caméra s'approche,la caméra se rapproche,la caméra avance|カメラが近づく
in front of the|vor dem,vor der|delante del,delante de la,frente al,frente a la|devant le,devant la|
into a cafe|in ein café,ins café|en un café,en una cafetería|dans un café,dans le café|
some|einige,ein paar|algunos,algunas|quelques|
notes|noten|notas|notes|
rope|leine,seil,schnur|cuerda|corde|
spaceship|luftschleuse|esclusa|sas|
away|davon|||
shadow|schatten|sombra|ombre|影
behind him|hinter ihm||derrière lui|
behind her|hinter ihr|detrás de ella|derrière elle|
bandit|räuber,bandit|bandido,atracador|bandit,braqueur|
cashier|kassierer,kassiererin|cajero,cajera|caissier,caissière|
into the bank|in die bank,in eine bank|en el banco,en un banco|dans la banque,dans une banque|
diver|taucher,taucherin|buzo,buceador|plongeur,plongeuse|
pearl|perle|perla|perle|真珠
scrap|schrott|chatarra|ferraille|
across the rooftops|über die dächer|por los tejados,por las azoteas|sur les toits|
crowd|menge,menschenmenge|multitud,muchedumbre|foule|群衆
in red|ganz in rot|vestida de rojo,vestido de rojo,de rojo|vêtue de rouge,vêtu de rouge|
in black|ganz in schwarz|vestida de negro,vestido de negro,de negro|vêtue de noir,vêtu de noir|
on an alien planet|auf einem fremden planeten,auf einem unbekannten planeten|en un planeta extraño,en un planeta desconocido|sur une planète inconnue,sur une planète étrangère|
face|gesicht|cara,rostro|visage|顔
alley|gasse,seitengasse,hintergasse|callejón,callejuela|ruelle|
sky|himmel|cielo|ciel|空
high|hohe,hohen|alto,alta|haut,haute|高い
steam train|dampflok,dampfzug|tren de vapor|train à vapeur|蒸気機関車
boat|boot,schiffchen,papierboot,papierschiff,papierschiffchen|barquito de papel,barco de papel,barquito,barca,bote|bateau en papier,petit bateau,barque,canot|船,紙の船,ボート
tray|tablett|bandeja|plateau|お盆,トレイ
audience|publikum|público|public|観客
sunrise|morgengrauen|amanecer|aube|夜明け
river|fluss,flusses|río|rivière,fleuve|川
each other||el uno al otro,entre sí|l'un l'autre|お互い
slowly|langsam|lentamente,despacio|lentement,doucement|ゆっくり
suddenly|plötzlich|de repente,de pronto|soudain,tout à coup|突然,急に
petals|blütenblätter|pétalos|pétales|花びら
stars|sterne|estrellas|étoiles|星
snow|schnee|nieve|neige|雪
rain|regen|lluvia|pluie|雨
dragon|drache,drachen|dragón|dragon|ドラゴン,竜,龍
soldier|soldat|soldado|soldat|兵士
thief|dieb,diebin|ladrón,ladrona|voleur,voleuse|泥棒
waiter|kellner,kellnerin|camarero,camarera,mesero|serveur,serveuse|ウェイター
dancer|tänzer,tänzerin|bailarina,bailarín|danseuse,danseur,ballerine|ダンサー,踊り子
firefighter|feuerwehrmann|bombero,bombera|pompier|消防士
water|wasser|agua|eau|水
leaves|blätter,laub|hojas|feuilles|葉
hobbit|hobbit|hobbit|hobbit|
knight|ritter|caballero|cavalier,chevalier|騎士
past|vorbei,vorüber|||
around him|um ihn herum|a su alrededor,alrededor de él|autour de lui|
around her|um sie herum|alrededor de ella|autour d'elle|
army|armee,heer|ejército|armée|
the camera pulls back|kamera zieht sich zurück,die kamera zieht sich zurück,kamera fährt zurück,die kamera fährt zurück|la cámara retrocede|la caméra recule|
looks at her|sieht sie an,schaut sie an|la mira,la observa|la regarde|
looks at him|sieht ihn an,schaut ihn an|lo mira,le mira,lo observa|le regarde|
door|luke|escotilla|écoutille|
police|polizei|policía|police|
warehouse|lagerhaus,lagerhalle|almacén,bodega|entrepôt,hangar|
school|schule|colegio,escuela,instituto|école,collège,lycée|
on the floor|auf dem boden,auf den boden,zu boden|al suelo,en el suelo|par terre,au sol|
pillow|kopfkissen,kissen|almohada|oreiller|
detective|kommissarin,kommissar,ermittler,ermittlerin|comisaria,comisario,inspector,inspectora|commissaire,inspecteur,inspectrice|
slow zoom on|langsamer zoom auf,langsames heranzoomen auf|zoom lento a,zoom lento sobre|zoom lent sur|
the camera circles around her|die kamera fährt um sie herum,die kamera fährt um sie,die kamera kreist um sie,die kamera dreht sich um sie|la cámara gira a su alrededor,la cámara da vueltas a su alrededor|la caméra tourne autour d'elle|
the camera circles around him|die kamera fährt um ihn herum,die kamera fährt um ihn,die kamera kreist um ihn,die kamera dreht sich um ihn|la cámara gira alrededor de él|la caméra tourne autour de lui|
the camera circles around them|die kamera kreist um die beiden,die kamera kreist um beide|la cámara gira alrededor de ellos|la caméra tourne autour d'eux|
on top of|auf dem gipfel,auf der spitze|en la cima de,en lo alto de|au sommet de,au sommet d',en haut de|
cliff|klippe,abgrund,felswand|acantilado,precipicio|falaise|崖
canyon|schlucht|cañón|gorge|谷
thunder|donner|trueno,truenos|tonnerre|雷
up|hinauf,herauf,empor,aufwärts,nach oben|hacia arriba|vers le haut|
down|hinunter,herunter,hinab,herab,abwärts,nach unten|hacia abajo|vers le bas|
|oben,unten,dort oben,dort unten,heran,herbei,dazwischen|allí arriba,allá arriba|là-haut|
stairs|treppe,treppen,wendeltreppe|escalera,escaleras|escalier,escaliers|階段
torch|fackel,fackeln|antorcha,antorchas|torche,torches|松明
arrow|pfeil,pfeile|flecha,flechas|flèche,flèches|矢
grave|grab|tumba|tombeau|墓
werewolf|werwolf|hombre lobo|loup-garou|狼男
valley|tal|valle|vallée|谷間
parachute|fallschirm|paracaídas|parachute|パラシュート
treasure chest|truhe,schatzkiste,schatztruhe|cofre,cofre del tesoro|coffre,coffre au trésor|宝箱
smoke|rauch|humo|fumée|煙
flames|flammen|llamas|flammes|炎
ash|asche|ceniza,cenizas|cendres|灰
snowball|schneeball|bola de nieve|boule de neige|雪玉
snail race|schneckenrennen|carrera de caracoles|course d'escargots|
salmon|lachs|salmón|saumon|鮭
rubber boots|gummistiefel,gummistiefeln|botas de agua,botas de goma|bottes de pluie,bottes en caoutchouc|長靴
on the ice|auf dem eis|en el hielo,sobre el hielo|sur la glace|氷の上で
off the table|vom tisch|de la mesa|de la table|テーブルから
a heart with their necks|mit ihren hälsen ein herz,ein herz mit ihren hälsen|un corazón con sus cuellos,un corazón con el cuello|un coeur avec leur cou,un cœur avec leur cou,un coeur avec leurs cous|
puddle|pfütze,pfützen|charco,charcos|flaque,flaques|水たまり
groom|bräutigam||marié|花婿
slide|rutsche|tobogán|toboggan|滑り台
swing|schaukel|columpio|balançoire|ブランコ
attic|dachboden|desván,ático|grenier|屋根裏
basement|keller|sótano|cave,sous-sol|地下室
airport|flughafen|aeropuerto|aéroport|空港
stadium|stadion|estadio|stade|スタジアム
museum|museum|museo|musée|博物館
theatre|theater|teatro|théâtre|劇場
circus|zirkus|circo|cirque|サーカス
lava|lava|lava|lave|溶岩
iceberg|eisberg|iceberg|iceberg|氷山
glacier|gletscher|glaciar|glacier|氷河
neon lights|neonlichter,neonlicht|luces de neón,neones|néons|ネオン
rope|seil|cuerda|corde|ロープ
feather|feder|pluma|plume|羽
monster|monster,ungeheuer|monstruo|monstre|怪物,モンスター
policeman|polizist||policier|警官
blacksmith|schmied|herrero|forgeron|鍛冶屋
giant|riese|gigante|géant|巨人
spaceship|raumschiff|nave,nave espacial|vaisseau,vaisseau spatial|宇宙船
balloon|luftballon,ballon|globo|ballon de baudruche,ballon rouge,ballon bleu,ballon jaune|風船
stick|stock,stöckchen|palo|bâton|棒
kite|flugdrachen|cometa|cerf-volant|凧
moon|mond,vollmond|luna,luna llena|lune,pleine lune|月,満月
sun|sonne|sol|soleil|太陽
people|leute,menschen|gente,personas|gens|人々,人たち
children|kinder|niños,niñas|enfants|子供たち
men|männer|hombres|hommes|男たち
women|frauen|mujeres|femmes|女たち
dogs|hunde|perros|chiens|
birds|vögel|pájaros|oiseaux|
soldiers|soldaten|soldados|soldats|兵士たち
dragons|drachen am himmel|dragones|dragons|
two people|zwei leute,zwei menschen|dos personas|deux personnes|
owner|besitzer,herrchen,frauchen|dueño,dueña|maître|飼い主
lovers|liebespaar,verliebte|enamorados,amantes|amoureux,amants|恋人たち
friends|freunde,freundinnen|amigos,amigas|amis,amies|友達
while|während|mientras|pendant que,tandis que|
then|dann,danach|luego,después,entonces|puis,ensuite|それから,そして
after him|ihm hinterher,ihm nach|tras él|après lui|
at night|nachts,bei nacht,in der nacht|de noche,por la noche|de nuit,la nuit,dans la nuit|夜に
coast|küste|costa|côte|海岸
bubbles|seifenblasen|pompas de jabón,burbujas|bulles de savon,bulles|シャボン玉
it|||ça|
snowballs|schneebälle|bolas de nieve|boules de neige|雪玉
knocked out|k.o.|noqueado,k.o.|k.-o.,k.o.|
at sunset|bei sonnenuntergang,im sonnenuntergang|al atardecer,a la puesta de sol|au coucher du soleil,au soleil couchant|夕暮れに
on a motorcycle|auf einem motorrad,auf dem motorrad,mit dem motorrad|en moto|à moto,en moto|バイクで
on horses|zu pferd,zu pferde|a caballo|à cheval|馬に乗った
in an arena|in einem turnier,auf einem turnier,beim turnier|en un torneo,en el torneo|dans un tournoi,lors d'un tournoi,au tournoi|
night sky|nachthimmel,sternenhimmel|cielo nocturno,cielo estrellado|ciel nocturne,ciel de nuit,ciel étoilé|夜空
paper lantern|papierlaterne,himmelslaterne|linterna de papel,farolillo,farol de papel|lanterne en papier,lanterne volante|紙灯籠
home|nach hause,heim|a casa|à la maison|家に
seabed|meeresboden,meeresgrund|fondo del mar,fondo marino|fond de la mer|
behind them|dahinter|detrás de ellos|derrière eux|
tower clock|turmuhr,kirchturmuhr|reloj de la torre,reloj del campanario|horloge de la tour,horloge du clocher|
grandfather clock|standuhr|reloj de pie|horloge comtoise|
backwards|rückwärts|hacia atrás,al revés|à l'envers,à rebours|
clockmaker|uhrmacher,uhrmacherin|relojero,relojera|horloger,horlogère|
at the same time|gleichzeitig,zur gleichen zeit|al mismo tiempo,a la vez|en même temps|
from inside|von innen,von drinnen|desde dentro,desde adentro|de l'intérieur|
tightrope walker|seiltänzerin,seiltänzer|funámbula,funámbulo,equilibrista|funambule|
on the tightrope|auf dem seil,auf dem drahtseil,auf dem hochseil|por la cuerda floja,en la cuerda floja,sobre la cuerda floja|sur la corde raide|
fireflies|glühwürmchen|luciérnagas|lucioles|
one by one|eins nach dem anderen,einer nach dem anderen,eine nach der anderen|una a una,uno a uno,una por una,uno por uno|un par un,une par une,un à un,une à une|
circus tent|zirkuszelt|carpa de circo,carpa del circo,una carpa|chapiteau de cirque,chapiteau|
football field|fußballplatz,fußballfeld|campo de fútbol|terrain de football,terrain de foot|
ringmaster|zirkusdirektor|director del circo,director de pista|directeur du cirque|
thousands of fireflies|tausende glühwürmchen|miles de luciérnagas|des milliers de lucioles|
pirate ship|piratenschiff|barco pirata|bateau pirate|
`;

/**
 * What somebody does, with the columns of the table above: English, German, Spanish, French,
 * Japanese. An empty cell holds the place of its language. Verbs end as for one person ("falls"),
 * except where several must act ("hug", "duel"), because the word order in index.ts tells one from
 * many by that ending. A "~" in the English puts its second half behind the words between: "lässt
 * einen Hasen verschwinden" matches "lässt~verschwinden", so "makes" goes before the rabbit and
 * "disappear" after it. Japanese verbs stand in their plain form, which is looked for at the end
 * of a clause.
 */
export const DEEDS = `
flies a kite|lässt einen drachen steigen,lässt drachen steigen|vuela una cometa|fait voler un cerf-volant|凧を揚げる
lets a balloon rise|lässt einen ballon steigen,lässt einen luftballon steigen||fait s'envoler un ballon|
falls asleep|schläft~ein|||
walks down the stairs|geht die treppe hinunter,geht die treppe herunter,kommt die treppe herunter,kommt die treppe hinunter|baja las escaleras,baja por las escaleras,baja la escalera,desciende las escaleras|descend les escaliers,descend l'escalier|
walks up the stairs|geht die treppe hinauf,steigt die treppe hinauf|sube las escaleras,sube por las escaleras,sube la escalera|monte les escaliers,monte l'escalier|
everybody looks at her|alle sehen sie an,alle schauen sie an,alle starren sie an|todos la miran,todos la observan|tout le monde la regarde,tous la regardent|
everybody looks at him|alle sehen ihn an,alle schauen ihn an,alle starren ihn an|todos lo miran,todos le miran|tout le monde le regarde,tous le regardent|
reads it|liest ihn,liest sie,liest es|lo lee,la lee|la lit,le lit|
digs up|gräbt~aus|desentierra|déterre|
shows it to|zeigt sie,zeigt ihn,zeigt es|se lo enseña a,se la enseña a,se lo muestra a,se la muestra a|le montre à,la montre à|
shows|zeigt|muestra,enseña|montre|
storms into|stürmt|irrumpe en,asalta|prend d'assaut|
arrests|verhaftet,nimmt fest|detiene a,arresta a,detiene,arresta|arrête|
lights up|erleuchtet,beleuchtet,erhellt|ilumina|éclaire,illumine|照らす
claps|klatscht,applaudiert|aplaude|applaudit|拍手する
everybody claps|alle klatschen,alle applaudieren|todos aplauden|tout le monde applaudit,tous applaudissent|
meets|trifft auf,trifft|se encuentra con|rencontre|
who spits fire|der feuer spuckt,der feuer speit,die feuer spuckt|que escupe fuego,que echa fuego|qui crache du feu|
tears up|zerreißt|rompe en pedazos,desgarra|déchire|
sits down beside him|setzt sich neben ihn,setzt sich zu ihm|se sienta a su lado,se sienta junto a él|s'assied à côté de lui,s'assoit à côté de lui|
sneaks in|schleicht heran,schleicht sich heran,schleicht sich an|se acerca sigilosamente,se acerca a escondidas|s'approche en cachette,s'approche à pas de loup|
sneaks|schleicht|avanza a escondidas|avance en cachette|忍び寄る
crawls|kriecht,krabbelt|gatea,se arrastra|rampe|這う
rolls|rollt|rueda|roule|転がる
glides|gleitet|se desliza|glisse|滑る
sails|segelt|navega|navigue|航海する
dives into|taucht in|se sumerge en|plonge dans|潜る
marches|marschiert|marcha|défile|行進する
hides behind|versteckt sich hinter|se esconde detrás de|se cache derrière|
hides|versteckt sich|se esconde|se cache|隠れる
wins|gewinnt|gana|gagne|勝つ
knocks on|klopft an|llama a,toca a|frappe à|ノックする
tells|erzählt|cuenta|raconte|話す
argues|streitet,streitet sich|discute|se dispute|喧嘩する
collapses|stürzt ein,bricht zusammen|se derrumba|s'effondre|崩れる
cooks|kocht|||料理する
bites|beißt|muerde|mord|噛む
rings|klingelt,läutet|suena|sonne|鳴る
shines|scheint|resplandece|resplendit|照る
approaches|nähert sich,kommt näher|se acerca|s'approche,se rapproche|近づく
puts on|setzt~auf,zieht~an|se pone el,se pone la|met son,met sa|かぶる
rescues|rettet|rescata,salva|sauve|助ける,救う
picks up|hebt~auf|recoge|ramasse|拾う
takes down|holt~herunter,nimmt~herunter,bringt~herunter|||
pulls out|zieht~heraus,holt~heraus|saca||取り出す
comes in|tritt ein,kommt herein,kommt rein|entra|entre|入ってくる
comes out|kommt heraus|sale|sort|出てくる
goes out|geht aus,erlischt|se apaga|s'éteint|消える
shoots|schießt auf,schießt|dispara,dispara a|tire sur|撃つ
slides down|rutscht~hinunter,rutscht~runter|se desliza por|glisse sur|滑る
hatches out of|schlüpft aus|eclosiona de,sale del huevo,sale de su huevo|éclot de,sort de l'œuf,sort de son œuf|孵化する,孵る
hatches|schlüpft|eclosiona|éclot|孵化する
sneezes|niest|estornuda|éternue|くしゃみをする
crosses|überquert,durchquert|cruza,atraviesa|traverse|渡る,横切る
drives through|fährt durch|pasa por|passe par|通る
turns around|dreht sich um,dreht sich langsam um|se da la vuelta,se gira,se voltea,se vuelve|se retourne,se tourne|振り向く,振り返る
spins|dreht sich,wirbelt|gira,da vueltas|tourne,tournoie|回る,回転する
turns into|verwandelt sich in,wird zu,wird zum,wird zur|se convierte en,se transforma en|se transforme en,se change en,devient un,devient une|に変わる,になる,に変身する
turns|verwandelt|convierte|transforme|変える
lets go of|lässt~los|suelta|lâche|放す,離す
drops|lässt~fallen|deja caer|laisse tomber,fait tomber|落とす
knocks over|wirft~um,stößt~um|tira al suelo,vuelca,derriba|renverse|倒す
jumps onto|springt auf|salta sobre,salta a,se sube a|saute sur|飛び乗る
jumps over|springt über|salta por encima de|saute par-dessus|飛び越える
jumps into|springt in|salta al,se tira al,se zambulle en|saute dans,plonge dans|飛び込む
jumps|springt,hüpft|salta,brinca|saute,bondit|跳ぶ,ジャンプする
gets off a train|steigt aus einem zug|baja de un tren,se baja de un tren|descend d'un train|
gets off|steigt aus,steigt aus dem zug|se baja,baja del tren,baja|descend,descend du train|降りる
gets into|steigt in|sube a un coche,se sube al coche|monte dans la voiture|
rises into|steigt in den himmel,steigt in die luft|sube al,sube a la,asciende al|monte dans,monte au,s'envole dans|昇る
flies away|fliegt weg,fliegt davon|se va volando,sale volando|s'envole|飛んでいく,飛び去る
flies past|fliegt~vorbei|pasa volando|passe en volant|
flies|fliegt|vuela|vole|飛ぶ
runs away|rennt weg,läuft weg,flieht|huye,sale corriendo|s'enfuit|逃げる
runs after|rennt~hinterher,läuft~hinterher|corre tras,corre detrás de|court après|追いかける
runs|rennt,läuft|corre|court|走る
chases|jagt,verfolgt|persigue|poursuit,chasse|追う,追いかける
gallops away|galoppiert davon|se va al galope|part au galop|
gallops|galoppiert|galopa,galopando|galope,au galop|駆ける
rides away|reitet davon,reitet fort|se aleja cabalgando|s'éloigne à cheval|
rides|reitet|cabalga,monta a|chevauche|乗る
takes off her crown|nimmt ihre krone ab,nimmt die krone ab|se quita la corona,se quita su corona|enlève sa couronne,retire sa couronne|
takes off his crown|nimmt seine krone ab||
puts it on|legt sie auf,setzt sie auf,stellt sie auf|la pone en,la pone sobre,la deja en,la deja sobre|la pose sur,la met sur|
in a bamboo forest|im bambuswald,in einem bambuswald|en un bosque de bambú,en el bosque de bambú|dans une forêt de bambous|
on a pile of books|auf einem haufen bücher,auf einem stapel bücher,auf einem bücherhaufen|sobre una pila de libros,sobre un montón de libros|sur une pile de livres,sur un tas de livres|
and a ship goes past|und ein schiff fährt vorbei|y pasa un barco|et un bateau passe|
and only smoke comes out|und es kommt nur rauch,und nur rauch kommt raus|y le sale solo humo,y solo le sale humo,y solo sale humo|et il ne sort que de la fumée|
tries to light|versucht~anzuzünden|intenta encender,trata de encender|essaie d'allumer|
a small dragon|ein kleiner drache|un dragón pequeño,un pequeño dragón|un petit dragon|小さなドラゴン
smoke rises|rauch steigt auf|sube humo,sale humo|la fumée monte,de la fumée monte|煙が立つ
mounts|steigt auf|sube al caballo,monta a caballo|monte à cheval,monte sur|
drives|fährt|conduce|conduit|走る,運転する
walks|geht,spaziert,wandert|camina,pasea,anda|marche,se promène|歩く
walks into|geht in,tritt in,betritt|entra en,entra a,entra al|entre dans|入る
comes out of|kommt aus,kommt~heraus|sale de,sale del|sort de,sort du,sort d'|出てくる,出る
comes|kommt|viene,llega|vient,arrive|来る
drives away|fährt weg,fährt davon|se va en coche|part en voiture|
leaves|verlässt,geht weg,fährt ab,reist ab|se va,se marcha,parte|part,s'en va,quitte|去る,出発する
falls asleep|schläft ein|se duerme,se queda dormido,se queda dormida|s'endort|眠りに落ちる,眠る
wakes up|wacht auf,erwacht|se despierta,despierta|se réveille|目を覚ます,起きる
stands up|steht auf|se levanta,se pone de pie|se lève|立ち上がる
sits down|setzt sich|se sienta|s'assoit,s'assied|座る
kneels|kniet nieder,kniet,kniet sich hin|se arrodilla|s'agenouille|ひざまずく
slips|rutscht aus,rutscht|resbala,se resbala|glisse|滑る
stumbles|stolpert|tropieza|trébuche|転ぶ,つまずく
falls|fällt,stürzt,fällt um,fällt~herunter|cae,se cae|tombe|落ちる,倒れる
sinks|sinkt,geht unter|se hunde|coule,sombre|沈む
swims|schwimmt|nada|nage|泳ぐ
lands|landet|aterriza|atterrit,se pose|着陸する,止まる
takes off|hebt ab,startet|despega|décolle|離陸する,飛び立つ
explodes|explodiert|explota,estalla|explose|爆発する
erupts|bricht aus|entra en erupción,hace erupción|entre en éruption|噴火する
crashes into|kracht in,kracht gegen,fährt gegen,prallt gegen,stößt mit~zusammen|choca contra,choca con,se estrella contra|percute,s'écrase contre,fonce dans|ぶつかる,衝突する
crashes|verunglückt,stürzt ab|se estrella,choca|s'écrase|墜落する
burns|brennt|arde,se quema|brûle|燃える
melts|schmilzt|se derrite|fond|溶ける
glows|leuchtet,glüht,strahlt|brilla|brille|光る,輝く
lights|zündet~an,entzündet|enciende|allume|火をつける,灯す
blows|pustet,bläst|hace pompas,sopla|fait des|
blows out|bläst~aus,pustet~aus|apaga las velas de,sopla,apaga|souffle les bougies de,souffle,éteint|吹き消す
catches|fängt|atrapa,agarra|attrape|捕まえる,捕る,キャッチする
throws|wirft,schleudert|lanza,tira,arroja|lance,jette|投げる
kicks the ball|schießt den ball||tire le ballon|
face each other|stehen sich gegenüber,stehen einander gegenüber|se miran de frente,se enfrentan|se font face|
kicks|tritt|patea,chuta|frappe du pied,tire dans|蹴る
raises|hebt,hebt~hoch|levanta,alza|lève,brandit,soulève|上げる,持ち上げる
draws his sword|zieht sein schwert,zieht das schwert|desenvaina su espada,desenvaina la espada,saca su espada|dégaine son épée,tire son épée|
draws|zückt|desenvaina|dégaine|抜く
puts down|legt~hin,stellt~hin|deja|pose|置く
opens it|öffnet ihn,öffnet sie,öffnet es|lo abre,la abre|l'ouvre|
opens|öffnet,macht~auf,öffnet sich|abre,se abre|ouvre,s'ouvre|開ける,開く,差す
closes|schließt,schlägt zu,macht~zu,schließt sich|cierra,se cierra|ferme,se ferme|閉める,閉まる
gives|gibt,schenkt,überreicht|da,regala,entrega|donne,offre|あげる,渡す
grabs|schnappt sich,schnappt,greift sich,packt|se agarra|attrape vite|
steals|stiehlt,klaut|roba|vole un,vole une,vole la,vole le,vole les,dérobe|盗む
finds|findet,entdeckt|encuentra,descubre|trouve,découvre|見つける
reads|liest|lee|lit|読む
eats|isst,frisst|come|mange|食べる
drinks|trinkt|bebe|boit|飲む
pours|gießt,schenkt~ein|vierte,sirve|verse|注ぐ
feeds|füttert|da de comer a,alimenta|donne à manger à,donne à manger aux,nourrit|餌をやる
pets|streichelt|acaricia|caresse|撫でる
hugs|umarmt|abraza|serre dans ses bras,étreint|抱きしめる,抱く
hug|umarmen sich,fallen sich in die arme|se abrazan|s'enlacent,se serrent dans les bras|抱き合う
kisses|küsst|besa,se besa|embrasse|キスをする
kiss|küssen sich|se besan|s'embrassent|
waves from the balcony|winkt vom balkon,winkt von ihrem balkon,winkt von seinem balkon|saluda desde el balcón|salue depuis le balcon,salue du balcon,fait signe depuis le balcon|
the people cheer|jubeln die leute,jubelt die menge,jubeln die menschen,jubelt das volk|la gente vitorea,la multitud vitorea|la foule acclame,les gens acclament|
flies over|fliegt über,fliegt~über|vuela sobre,sobrevuela|vole au-dessus de,survole|
arrives|fährt~ein|||
pulls a|||sort un,sort une|
waters flowers|gießt blumen,gießt die blumen,gießt ihre blumen|riega las flores,riega flores|arrose les fleurs,arrose des fleurs|
waters|||arrose les|
buries|vergräbt,begräbt|entierra|enterre|
gets into a taxi|steigt in ein taxi|sube a un taxi,se sube a un taxi|monte dans un taxi|
gets into a car|steigt in ein auto|sube a un coche|monte dans une voiture|
throws away|wirft~weg|||
stops|hält an,bleibt stehen|se detiene,se para|s'arrête|
gets in|steigt ein|||
brings it back|bringt ihn zurück,bringt es zurück,bringt sie zurück|lo trae de vuelta,la trae de vuelta|le rapporte,la rapporte|
gets off|steigt ab von|desmonta de,se baja de|descend de|
casts a spell on|verzaubert,verhext|lanza un hechizo a,lanza un hechizo sobre,hechiza a|lance un sort sur,lance un sort à,jette un sort sur,jette un sort à,ensorcelle|
casts a spell|spricht einen zauber,spricht einen zauberspruch|lanza un hechizo|lance un sort,jette un sort|
catches it|fängt sie wieder auf,fängt sie auf,fängt ihn wieder auf,fängt ihn auf,fängt es auf|la atrapa,lo atrapa|la rattrape,le rattrape|
cheers|jubelt|vitorea,celebra|acclame|
rows|rudert|rema|rame|漕ぐ
waves to|winkt~zu,winkt ihr,winkt ihm|saluda a,saluda al,se despide de|fait signe à,salue|手を振る
waves|winkt|saluda,se despide|fait signe,fait un signe de la main|手を振る
fights|kämpft,kämpft gegen|lucha,pelea,lucha contra|combat,se bat,se bat contre|戦う,闘う
duel|duellieren sich|se baten en duelo,se baten|se battent en duel,s'affrontent|決闘する
attacks|greift~an|ataca|attaque|襲う,攻撃する
hits|schlägt|golpea|frappe|殴る,叩く
dances|tanzt|baila,danza|danse|踊る
sings|singt|canta|chante|歌う
plays|spielt|toca,juega|joue,joue de,joue du|弾く,遊ぶ
laughs|lacht|ríe,se ríe|rit|笑う
smiles|lächelt|sonríe|sourit|微笑む
cries|weint|llora|pleure|泣く
screams|schreit|grita|crie,hurle de peur|叫ぶ
watches|schaut~nach,sieht~nach,blickt~nach|sigue con la mirada|suit des yeux|見送る
strikes||alcanza|touche|
sweeps|fegt,kehrt|barre|balaie|掃く
howls at|heult~an|aúlla a|hurle à|
sprays water on|spritzt~nass,spritzt wasser auf,spritzt mit wasser auf|lanza agua a,salpica a|arrose,éclabousse|
splashes|spritzt,planscht|salpica,chapotea|éclabousse|
shoots arrows|schießt pfeile,schießt einen pfeil|dispara flechas,dispara una flecha,lanza flechas|tire des flèches,tire une flèche,décoche une flèche|矢を放つ
howls|heult|aúlla|hurle|吠える,遠吠えする
roars|brüllt|ruge|rugit|吼える
barks|bellt|ladra|aboie|
breathes fire at the|speit feuer auf die,speit feuer auf den,spuckt feuer auf die|escupe fuego a los,escupe fuego al,escupe fuego a las,escupe fuego a la|crache du feu sur les,crache du feu sur le,crache du feu sur la|
breathes fire|speit feuer,spuckt feuer|escupe fuego,echa fuego|crache du feu,crache des flammes|火を吹く,火を噴く
looks at|schaut~an,sieht~an,blickt auf|mira a,mira|regarde|見る,見つめる
looks out of the window|schaut aus dem fenster,sieht aus dem fenster|mira por la ventana|regarde par la fenêtre|窓から外を見る
hammers|hämmert auf,hämmert,schmiedet|martillea,forja|martèle,forge|打つ
paints|malt|pinta|peint|描く
writes|schreibt|escribe|écrit|書く
digs|gräbt|cava|creuse|掘る
plants|pflanzt|planta|plante|植える
builds|baut|construye|construit|作る,建てる
cuts|schneidet,fällt den|corta,tala|coupe,abat|切る
stirs|braut,mischt,rührt|prepara,mezcla,remueve|prépare,mélange,remue|混ぜる
breaks|zerbricht,geht kaputt,zerspringt|se rompe|se brise,se casse|割れる,壊れる
smashes|zerschlägt,zerstört|rompe,destruye|brise,casse,détruit|壊す,割る
floats|schwebt,treibt|flota|flotte|漂う,浮かぶ
appears|erscheint,taucht auf|aparece|apparaît,surgit|現れる
disappears|verschwindet|desaparece|disparaît|消える
grows|wächst|crece|grandit,pousse lentement,pousse|育つ,成長する
blooms|blüht,blüht auf|florece|fleurit|咲く
rises over|geht auf über,geht über~auf|sale sobre|se lève sur|
rises|geht auf|sale el,sale la|se lève|昇る
sets|geht unter|se pone|se couche|沈む
climbs up|steigt~hinauf,steigt~hoch,steigt~herauf,steigt~empor,klettert~hinauf,klettert~hoch|||
climbs down|steigt~hinunter,steigt~hinab,steigt~herunter,steigt~herab,klettert~hinunter,klettert~herunter|||
walks up|geht~hinauf,geht~hoch,läuft~hinauf,läuft~hoch|||
walks down|geht~hinunter,geht~hinab,geht~herunter,läuft~hinunter,läuft~herunter|||
runs up|rennt~hinauf,rennt~hoch|||
runs down|rennt~hinunter,rennt~hinab,rennt~herunter|||
looks up|blickt~hinauf,schaut~hinauf,schaut~hoch,blickt~hoch,schaut nach oben,blickt nach oben,sieht nach oben|||
looks down|blickt~hinunter,schaut~hinunter,blickt~hinab,schaut nach unten,blickt nach unten|||
climbs|klettert,klettert auf|trepa,trepa a,sube a,escala|grimpe,grimpe à,grimpe sur,escalade|登る
juggles with|jongliert mit|hace malabares con,haciendo malabares con|jongle avec|
is late for work|kommt zu spät zur arbeit|llega tarde al trabajo|arrive en retard au travail|仕事に遅刻する
forms|formt,bildet,formen,bilden|forma,forman|forme,forment|作る
pushes|schiebt,schubst|empuja|pousse un,pousse une|押す
pulls|zieht|tira de|tire|引く
removes his|nimmt seinen~ab,nimmt seine~ab,zieht seinen~aus,zieht seine~aus|se quita el,se quita la|retire son,retire sa,enlève son,enlève sa|
comes out|tritt~heraus,tritt~hinaus|||
sneaks around|schleicht um|merodea alrededor de|rôde autour de|
waters it|gießt sie,gießt ihn,gießt es|la riega,lo riega|l'arrose|
touches|berührt|toca a|touche un,touche une,touche la,touche le|触れる,触る
begins to glow|beginnt zu leuchten,fängt an zu leuchten,beginnt zu glühen|empieza a brillar,comienza a brillar|commence à briller,se met à briller|光り始める,光り出す
begins to burn|beginnt zu brennen,fängt an zu brennen,geht in flammen auf|empieza a arder,se incendia|commence à brûler,prend feu|燃え始める
begins to grow|beginnt zu wachsen,fängt an zu wachsen|empieza a crecer|commence à pousser|
begins to sing|beginnt zu singen,fängt an zu singen|empieza a cantar|commence à chanter,se met à chanter|歌い出す
kills it|schlägt ihm den kopf ab,enthauptet ihn|le corta la cabeza,lo mata,la mata|lui coupe la tête,le tue,la tue|
shines on him|strahlt ihm ins gesicht,scheint ihm ins gesicht|le ilumina la cara,le ilumina el rostro|éclaire son visage,illumine son visage|
shines on her|strahlt ihr ins gesicht,scheint ihr ins gesicht|||
looks around|schaut sich um,sieht sich um,blickt sich um|mira a su alrededor,mira alrededor|regarde autour de lui,regarde autour d'elle|
dissolves|zerfällt zu staub,zerfällt zu asche,wird zu asche,wird zu staub|se convierte en polvo,se deshace en polvo,se convierte en ceniza|tombe en poussière,se transforme en cendres|
leans over|beugt sich über|se inclina sobre|se penche sur|
the sun sets|die sonne geht unter|se pone el sol,el sol se pone|le soleil se couche|日が沈む,夕日が沈む
the sun rises|kommt die sonne hoch,geht die sonne auf,da geht die sonne auf,da kommt die sonne hoch|sale el sol|le soleil se lève|
watches it|schaut ihm nach,sieht ihm nach,blickt ihm nach|lo mira subir al cielo,lo mira subir,lo ve subir,lo ve alejarse,lo mira alejarse|le regarde s'envoler,le regarde monter|
stops beside|hält neben|se detiene junto a|s'arrête à côté de|
walks past|geht vorbei,läuft vorbei|pasa|passe devant,passe derrière|
floats away|treibt davon,schwebt davon|se aleja flotando|s'éloigne en flottant|
snaps|reißt|se rompe|se casse|切れる
pulls|zaubert|||
balances|balanciert|hace equilibrio|marche en équilibre|
points his gun|zielt mit seiner pistole,richtet seine pistole|apunta con su pistola,apunta con la pistola|pointe son pistolet,braque son pistolet,pointe son arme|
gives him|gibt ihm|le da|lui donne|
scares|erschreckt|asusta a,asusta|effraie,fait peur à|
light fills the room|das zimmer füllt sich mit licht,licht erfüllt den raum|la habitación se llena de luz|la pièce se remplit de lumière|
jumps from roof to roof|springt von dach zu dach|salta de tejado en tejado,salta de azotea en azotea|saute d'un toit à l'autre,saute de toit en toit|
chases him|verfolgt ihn,jagt ihn|lo persigue,le persigue|le poursuit|
chases her|verfolgt sie,jagt sie|la persigue|la poursuit|
comes up to him|versperrt ihm den weg,stellt sich ihm in den weg|le cierra el paso,le bloquea el camino|lui barre la route|
whispers|flüstert|susurra|chuchote,murmure|ささやく
carries|trägt,bringt|lleva,carga,trae|porte,apporte|運ぶ,持ってくる
makes~disappear|lässt~verschwinden|hace desaparecer|fait disparaître|消す
makes~appear|lässt~erscheinen|hace aparecer|fait apparaître|
makes~explode|lässt~explodieren|hace explotar|fait exploser|
swings|schwingt,schwenkt|blande,ondea,agita|agite,brandit|
waves his wand|schwingt seinen zauberstab,schwingt den zauberstab|agita su varita|agite sa baguette|杖を振る
waits|wartet|espera|attend|待つ
sleeps|schläft|duerme|dort|寝る,寝ている
sees|sieht|ve|voit|
kills|tötet,erschlägt|mata|tue|
it explodes|er explodiert,es explodiert,sie explodiert||il explose,elle explose|
blows down|bläst~um,pustet~um|derriba de un soplido|renverse d'un souffle|
jumps out of the window|springt aus dem fenster,springt durchs fenster|salta por la ventana|saute par la fenêtre|窓から飛び出す
bakes|backt,bäckt|hornea|fait cuire|
begins to cry|fängt an zu weinen,beginnt zu weinen,bricht in tränen aus|empieza a llorar,rompe a llorar|commence à pleurer,se met à pleurer,fond en larmes|泣き出す
begins to laugh|fängt an zu lachen,beginnt zu lachen|empieza a reír,se echa a reír|se met à rire,éclate de rire|笑い出す
begins to dance|fängt an zu tanzen,beginnt zu tanzen|empieza a bailar,se pone a bailar|commence à danser,se met à danser|踊り出す
begins to run|fängt an zu rennen,beginnt zu laufen|echa a correr,empieza a correr|se met à courir,commence à courir|走り出す
shoot at each other|schießen aufeinander|se disparan|se tirent dessus|撃ち合う
draw their guns|ziehen ihre pistolen,ziehen ihre waffen,ziehen ihre revolver|sacan sus pistolas,desenfundan|sortent leurs pistolets,dégainent leurs pistolets|
dubs him a knight|schlägt ihn zum ritter|lo nombra caballero,lo arma caballero|l'adoube,le fait chevalier|
begins to fall|beginnt zu fallen,fängt an zu fallen|empieza a caer,comienza a caer|commence à tomber|降り始める,降り出す
it begins to snow|es beginnt zu schneien,es fängt an zu schneien|empieza a nevar,comienza a nevar|il commence à neiger,se met à neiger|雪が降り始める
it begins to rain|es beginnt zu regnen,es fängt an zu regnen|empieza a llover,comienza a llover|il commence à pleuvoir,se met à pleuvoir|雨が降り始める
flutter|wirbeln|revolotean|virevoltent|舞う
gets|wird|se pone,se vuelve|devient|
stop|bleiben~stehen|se paran,se detienen|s'arrêtent|
tip over|kippen~um,kippen um|vuelcan,se vuelcan|se renversent,chavirent|
go out|gehen~aus,erlöschen|se apagan|s'éteignent|
wakes up|wacht~auf|||
puts the ear on|legt das ohr an,legt sein ohr an,legt ihr ohr an|pone la oreja en,pega la oreja a|colle l'oreille à,pose l'oreille sur|
knocks|klopft|llama a la puerta|frappe|
lifts the hat|hebt den hut,lüftet den hut|levanta el sombrero,se quita el sombrero|lève son chapeau,soulève son chapeau|
`;
