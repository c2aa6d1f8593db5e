/**
 * Dictionary of prompts: each row is an English word, then German, Spanish, French and Japanese. Spaces separate
 * synonyms, "_" joins words of one phrase.
 */
export const PROMPT_DICTIONARY = `
a|ein eine einen einem einer eines|un una unos unas|un une des|
rooftop|dach dächer|tejado azotea|toit|屋根
market|marktplatz marktplätze|plaza|place_du_marché|
boar|wildschwein keiler|jabalí|sanglier|猪 イノシシ
football|fußballverein|club_de_fútbol|club_de_foot|
the|der die das den dem des|el la los las|le la les l'|
and|und|y e|et|と
with|mit|con|avec|
without|ohne kein keine keinen|sin|sans|なしの
in|im in ins|en dentro|dans en|の中で の中に の中の 中で
on|auf|sobre encima|sur|の上で の上に の上の
at|am beim bei an|junto al|au aux à près chez|
under|unter|bajo debajo|sous|の下で の下に の下の
beside|neben|lado|côté|の隣で の隣に の隣の のそばで のそばの
before|vor|delante ante frente_a frente|devant|の前で の前に の前の
behind|hinter|detrás|derrière|の後ろの の後ろで
over|über||au-dessus|
of|von vom|de del|de du d'|
by|durch|por|par|
she|sie|ella|elle|彼女
he|er|él|il|彼
her|ihr ihre ihren ihrem ihrer||sa ses|
his|sein seine seinen seinem seiner|su sus|son|
who|welche welcher|que quien|qui que|
is|ist sind steht stehen|es está están son|est sont|
two|zwei|dos|deux|二人の 二匹の 二つの 二人 二匹
three|drei|tres|trois|三人の 三匹の 三つの 三人 三匹
wearing|trägt tragend trägt_einen|lleva vestida vestido llevando|porte portant habillée habillé vêtue vêtu|を着た を着ている をかぶった をかぶっている をつけた をかけた をかけている
holding|hält haltend|sostiene sosteniendo|tient tenant|を持った を持っている を持つ をさした をさしている
riding|reitet reitend reiten fährt fahrend|monta montando montada montado cabalgando|monte montant chevauchant|に乗った に乗っている に乗る
sitting|sitzt sitzend sitzende sitzen|sentada sentado sienta|assis assise|座っている 座る 座った
ropeskipping|seilspringt springt_seil|saltando_la_cuerda salta_la_cuerda saltando_la_comba|saute_à_la_corde sautant_à_la_corde|縄跳びをする 縄跳びをしている
sleeping|schläft schlafend schlafende schlafen|duerme durmiendo dormido dormida|dort dormant endormi endormie|寝ている 眠っている 眠る 寝る 眠る
running|rennt rennend läuft laufend|corre corriendo|court courant|走っている 走る 走った
walking|geht gehend spaziert spazieren|camina caminando paseando anda|marche marchant promène|歩いている 歩く
flying|fliegt fliegend fliegende fliegen|vuela volando volador|vole volant volante|飛んでいる 飛ぶ 空飛ぶ
dancing|tanzt tanzend tanzende tanzen|baila bailando|danse dansant|踊っている 踊る
fighting|kämpft kämpfend kämpfen|lucha luchando pelea peleando|combat combattant bat|戦っている 戦う
reading|liest lesend|lee leyendo|lit lisant|を読んでいる を読む
smiling|lächelt lächelnd lächelnde lacht|sonríe sonriendo sonriente|sourit souriant souriante|笑っている 微笑む 笑顔の 笑顔
red|rot rote roten|rojo roja|rouge|赤い 赤の 赤
blue|blau blaue|azul|bleu bleue|青い 青の 青
green|grün grüne|verde|vert verte|緑の 緑色の 緑
yellow|gelb gelbe|amarillo amarilla|jaune|黄色い 黄色の 黄色
black|schwarz schwarze|negro negra|noir noire|黒い 黒の 黒
white|weiß weiße weiss weisse|blanco blanca|blanc blanche|白い 白の 白
pink|rosa pinke|rosa rosado|rose rosé|ピンクの ピンク 桃色の
purple|lila violett violette|morado morada púrpura|violet violette pourpre|紫の 紫色の 紫
orange|orangefarben orangene|naranja_color anaranjado|orangé|オレンジ色の
brown|braun braune|marrón castaño castaña|brun brune marron|茶色い 茶色の 茶色
grey|grau graue|gris|gris grise|灰色の グレーの
golden|golden goldene gold|dorado dorada oro|doré dorée or|金色の 金の 黄金の
silver|silbern silberne silber|plateado plata|argenté argent|銀色の 銀の
long|lang lange langen|largo larga|long longue|長い
short|kurz kurze kurzen|corto corta|court_cheveu courte courts|短い
curly|lockig lockige locken|rizado rizada rizos|bouclé bouclée boucles|巻き毛の
blonde|blond blonde blonden|rubio rubia|blond blonde|金髪の 金髪
old|alt alte alter alten|viejo vieja anciano_adj|vieux vieille|老いた 古い 年老いた
young|jung junge_adj|joven|jeune|若い
little|klein kleine kleiner kleines|pequeño pequeña|petit petite|小さな 小さい
big|groß große großer großes|grande|grand grande|大きな 大きい
cute|süß süße süßes niedlich niedliche|lindo linda bonito bonita|mignon mignonne joli jolie|かわいい 可愛い
beautiful|schön schöne schönes schöner|hermoso hermosa bella|beau belle|美しい きれいな
sad|traurig traurige|triste|triste|悲しい
happy|fröhlich fröhliche glücklich|feliz alegre|heureux heureuse joyeux|幸せな 嬉しい
angry|wütend wütende böse|enfadado enfadada|fâché colère|怒った
hair|haar haare haaren|pelo cabello cabellos|cheveux|髪の 髪
eyes|auge augen|ojo ojos|œil yeux|目の 目 瞳
beard|bart|barba|barbe|ひげの ひげ
glasses|brille|gafas lentes|lunettes|眼鏡の メガネの 眼鏡 メガネ
freckles|sommersprossen|pecas|taches_de_rousseur|そばかす
scar|narbe|cicatriz|cicatrice|傷跡
woman|frau frauen dame|mujer señora|femme dame|女性 女の人 女
man|mann männer herr|hombre señor|homme monsieur|男性 男の人 男
girl|mädchen|chica niña muchacha|fille fillette|女の子 少女
boy|junge jungen|chico niño muchacho|garçon|男の子 少年
child|kind kinder|niños|enfant enfants|子供 子ども
baby|baby säugling|bebé|bébé|赤ちゃん
grandmother|oma großmutter|abuela anciana|grand-mère mamie|おばあさん 祖母
grandfather|opa großvater|abuelo anciano|grand-père papi vieillard|おじいさん 祖父 老人
person|person mensch menschen leute|persona gente|personne gens|人物 人々 人
knight|ritter|caballero|chevalier|騎士
king|könig|rey|roi|王様 国王
queen|königin|reina|reine|女王
princess|prinzessin|princesa|princesse|お姫様 姫 王女
prince|prinz|príncipe|prince|王子
witch|hexe|bruja|sorcière|魔女
wizard|zauberer magier|mago brujo|sorcier magicien mage|魔法使い 魔術師
pirate|pirat piratin|pirata|pirate|海賊
soldier|soldat soldatin|soldado|soldat|兵士 軍人
warrior|krieger|guerrero|guerrier|戦士
samurai|samurai|samurái|samouraï|侍 サムライ 武士
ninja|ninja|ninja|ninja|忍者
elf|elfe elf elfin|elfo elfa|elfe|エルフ
fairy|fee|hada|fée|妖精
angel|engel|ángel|ange|天使
demon|dämon teufel|demonio diablo|démon diable|悪魔
vampire|vampir|vampiro|vampire|吸血鬼
mermaid|meerjungfrau|sirena|sirène|人魚
ghost|geist gespenst|fantasma|fantôme|幽霊
doctor|arzt ärztin|médico doctora|médecin docteur|医者
detective|detektiv detektivin|detective_es|détective|探偵
teacher|lehrer lehrerin|profesor profesora maestra|professeur maître maîtresse|先生 教師
chef|koch köchin|cocinero cocinera|cuisinier cuisinière|料理人 シェフ
astronaut|astronaut astronautin|astronauta|astronaute|宇宙飛行士
dwarf|zwerg|enano|nain|ドワーフ
clown|clown|payaso|clown|ピエロ
cowboy|cowboy|vaquero|cow-boy|カウボーイ
dancer|tänzerin tänzer|bailarina bailarín|danseuse danseur|ダンサー 踊り子
robot|roboter|robot|robot|ロボット
alien|außerirdischer alien|extraterrestre|extraterrestre|宇宙人 エイリアン
dress|kleid|vestido|robe|ドレスの ドレス ワンピースの ワンピース
coat|mantel jacke|abrigo chaqueta|manteau veste|コートの コート
robe|robe gewand|túnica|toge|ローブの ローブ 着物の 着物
suit|anzug|traje|costume|スーツの スーツ
jumper|pullover hemd|jersey suéter camisa camiseta|pull chemise|セーターの セーター シャツの シャツ
cloak|umhang|capa|cape|マントの マント
armour|rüstung|armadura|armure|鎧の 鎧
windowsill|fensterbrett fensterbank fenstersims|alféizar|rebord_de_fenêtre|窓辺
outside|draußen|afuera fuera|dehors|
cigarette|zigarette zigaretten|cigarrillo cigarro|cigarette_n|タバコ
headscarf|kopftuch|pañuelo|foulard|頭巾
wheel|steuer steuerrad|timón|barre gouvernail|舵
hat|hut|sombrero|chapeau|帽子の 帽子
beanie|mütze wollmütze|gorro|bonnet|ニット帽
crown|krone|corona|couronne|王冠の 王冠
scarf|schal|bufanda|écharpe|マフラーの マフラー スカーフ
mask|maske|máscara|masque|仮面の 仮面 マスク
cat|katze katzen kater kätzchen|gato gata gatito|chat chatte chaton|猫 ネコ ねこ 子猫
dog|hund hunde welpe|perro perra perrito cachorro|chien chienne chiot|犬 イヌ いぬ 子犬
horse|pferd pferde|caballo|cheval chevaux|馬
unicorn|einhorn|unicornio|licorne|ユニコーン
wolf|wolf wölfe|lobo loba|loup|狼 オオカミ
fox|fuchs füchse|zorro|renard|狐 キツネ きつね
bear|bär bären|oso osa|ours|熊 クマ
rabbit|hase kaninchen|conejo|lapin|兎 ウサギ うさぎ
mouse|maus mäuse|ratón|souris|ネズミ
elephant|elefant elefanten|elefante|éléphant|象 ゾウ
lion|löwe löwen|león|lion|ライオン
tiger|tiger|tigre|tigre|虎 トラ
deer|hirsch reh|ciervo venado|cerf biche|鹿 シカ
cow|kuh kühe|vaca|vache|牛
pig|schwein schweine|cerdo|cochon|豚 ブタ
sheep|schaf schafe|oveja|mouton brebis|羊 ヒツジ
goat|ziege|cabra|chèvre|ヤギ
monkey|affe affen|mono|singe|猿 サル
giraffe|giraffe|jirafa|girafe|キリン
panda|panda|panda|panda|パンダ
squirrel|eichhörnchen|ardilla|écureuil|リス
hedgehog|igel|erizo|hérisson|ハリネズミ
frog|frosch frösche kröte|rana sapo|grenouille crapaud|カエル 蛙
turtle|schildkröte|tortuga|tortue|亀 カメ
snake|schlange|serpiente|serpent|蛇 ヘビ
spider|spinne|araña|araignée|蜘蛛 クモ
butterfly|schmetterling schmetterlinge|mariposa|papillon|蝶 チョウ
bee|biene bienen|abeja|abeille|蜂
bird|vogel vögel|pájaro pájaros ave|oiseau oiseaux|鳥
owl|eule|búho lechuza|hibou chouette|フクロウ 梟
eagle|adler|águila|aigle|鷲 ワシ
raven|rabe krähe|cuervo|corbeau|カラス 烏
duck|ente enten|pato|canard|アヒル 鴨
swan|schwan|cisne|cygne|白鳥
chicken|huhn hühner|gallina pollo|poule poulet|鶏 ニワトリ
penguin|pinguin pinguine|pingüino|pingouin manchot|ペンギン
parrot|papagei|loro|perroquet|オウム
fish|fisch fische|pez peces pescado|poisson|魚
shark|hai|tiburón|requin|サメ
whale|wal wale|ballena|baleine|鯨 クジラ
dolphin|delfin|delfín|dauphin|イルカ
octopus|krake oktopus|pulpo|poulpe pieuvre|タコ
crab|krabbe krebs|cangrejo|crabe|カニ
dragon|drache drachen|dragón|dragon|竜 龍 ドラゴン
dinosaur|dinosaurier|dinosaurio|dinosaure|恐竜
car|auto wagen|coche carro|voiture|車 自動車
sportscar|sportwagen rennwagen|coche_deportivo deportivo|voiture_de_sport|スポーツカー
truck|lastwagen lkw|camión|camion|トラック
bus|bus|autobús|bus autobus|バス
train|zug züge|tren|train|電車 列車 汽車
bicycle|fahrrad rad|bicicleta bici|vélo bicyclette|自転車
motorcycle|motorrad|motocicleta moto|moto|バイク オートバイ
airplane|flugzeug|avión|avion|飛行機
helicopter|hubschrauber|helicóptero|hélicoptère|ヘリコプター
airballoon|heißluftballon|globo_aerostático|montgolfière|気球
ship|schiff segelschiff|barco_pirata barco navío|bateau_pirate navire|海賊船 帆船 船
rowboat|boot|barca|bateau barque|ボート
rocket|rakete|cohete|fusée|ロケット
spaceship|raumschiff|nave_espacial|vaisseau_spatial|宇宙船
submarine|u-boot|submarino|sous-marin|潜水艦
apple|apfel äpfel|manzana|pomme|リンゴ りんご 林檎
banana|banane bananen|plátano banana|banane|バナナ
oranges|apfelsine|naranja|orange|オレンジ みかん
lemon|zitrone|limón|citron|レモン
strawberry|erdbeere erdbeeren|fresa fresas|fraise fraises|イチゴ いちご 苺
cherry|kirsche kirschen|cereza cerezas|cerise cerises|さくらんぼ
grapes|trauben weintrauben|uvas|raisin raisins|ブドウ ぶどう
watermelon|wassermelone|sandía|pastèque|スイカ
tomato|tomate tomaten|tomate|tomate|トマト
carrot|karotte möhre|zanahoria|carotte|人参 ニンジン
pumpkin|kürbis|calabaza|citrouille|かぼちゃ
mushroom|pilz pilze|seta hongo|champignon|キノコ
bread|brot|pan|pain|パン
cheese|käse|queso|fromage|チーズ
egg|ei eier|huevo|œuf|卵
cake|kuchen torte|pastel tarta|gâteau|ケーキ
icecream|eis eiscreme|helado|glace|アイスクリーム アイス
pizza|pizza|pizza|pizza|ピザ
burger|hamburger|hamburguesa|hamburger|ハンバーガー
sushi|sushi|sushi|sushi|寿司
ramen|nudelsuppe suppe|sopa fideos|soupe|ラーメン
pasta|nudeln spaghetti|espaguetis|pâtes|パスタ
rice|reis|arroz|riz|おにぎり
coffee|kaffee|café taza_de_café taza|café tasse|コーヒー
tea|tee|té|thé|お茶
wine|wein|vino|vin|ワイン
beer|bier|cerveza|bière|ビール
chocolate|schokolade|chocolate|chocolat|チョコレート
cookie|keks kekse|galleta|biscuit|クッキー
flower|blume|flor|fleur|花
flowers|blumen blumenstrauß|flores|fleurs|花束 花々
rose|rose rosen|una_rosa la_rosa rosas|une_rose la_rose roses|薔薇 バラ
sunflower|sonnenblume sonnenblumen|girasol girasoles|tournesol tournesols|ひまわり 向日葵
tulip|tulpe tulpen|tulipán|tulipe|チューリップ
tree|baum|árbol|arbre|木
trees|bäume|árboles|arbres|木々
blossomtree|kirschbaum|cerezo|cerisier|桜の木 桜
palm|palme palmen|palmera|palmier|ヤシの木
christmastree|weihnachtsbaum|árbol_de_navidad|sapin_de_noël|クリスマスツリー
cactus|kaktus|cactus|cactus|サボテン
leaf|blatt|hoja|feuille|葉
snowman|schneemann|muñeco_de_nieve|bonhomme_de_neige|雪だるま
sun|sonne|sol|soleil|太陽
moon|mond vollmond halbmond|luna|lune|月
star|stern|estrella|étoile|星
rainbow|regenbogen|arcoíris arco_iris|arc-en-ciel|虹
cloud|wolke wolken|nube nubes|nuage nuages|雲
volcano|vulkan|volcán|volcan|火山
waterfall|wasserfall|cascada|cascade|滝
island|insel|isla|île|島
fire|feuer flammen lagerfeuer|fuego hoguera|feu|火 焚き火 炎
house|haus häuser|casa|maison|家
cottage|häuschen|casita|chaumière|小屋
tower|turm|torre|tour|塔
lighthouse|leuchtturm|faro|phare|灯台
windmill|windmühle|molino|moulin|風車
bridge|brücke|puente|pont|橋
pyramid|pyramide|pirámide|pyramide|ピラミッド
tent|zelt|tienda_de_campaña|tente|テント
chair|stuhl|silla|chaise|椅子
sofa|sofa couch|sofá|canapé|ソファー ソファ
bed|bett|cama|lit_meuble|ベッド
table|tisch|mesa|table|テーブル 机
lantern|laterne|farol linterna|lanterne|提灯 ランタン ランプ
candle|kerzenlicht kerze|vela|bougie|ろうそく
door|tür|puerta|porte_en_bois|ドア 扉
window|fenster|ventana|fenêtre|窓
clock|uhr|reloj|horloge|時計
mirror|spiegel|espejo|miroir|鏡
book|buch|libro|livre|本
letter|brief|carta|lettre|手紙
key|schlüssel|llave|clé|鍵
umbrella|regenschirm schirm|paraguas|parapluie|傘
sword|schwert|espada|épée|剣 刀
shield|schild|escudo|bouclier|盾
guitar|gitarre|guitarra|guitare|ギター
piano|klavier|piano|piano|ピアノ
violin|geige violine|violín|violon|バイオリン
drum|trommel|tambor|tambour|太鼓
accordion|akkordeon|acordeón|accordéon|アコーディオン
computer|computer|ordenador computadora|ordinateur|コンピューター パソコン
phone|handy telefon|teléfono móvil|téléphone|スマホ 電話
camera|kamera fotoapparat|cámara|appareil_photo|カメラ
ball|ball|pelota|balle ballon_jeu|ボール
football|fußball|fútbol balón|ballon_de_foot football|サッカーボール
balloon|luftballon|globo|ballon|風船
gift|geschenk|regalo|cadeau|プレゼント
teddybear|teddybär|oso_de_peluche osito_de_peluche|ours_en_peluche|テディベア ぬいぐるみ
heart|herz|corazón|cœur|ハート
skull|totenkopf schädel|calavera|crâne|頭蓋骨 ドクロ
treasure|schatz schatztruhe|tesoro|trésor|宝箱 宝物
ring|ring|anillo|bague|指輪
shoe|schuh schuhe|zapato zapatos|chaussure chaussures|靴
forest|wald wälder|bosque|forêt bois|森の中 森 林
jungle|dschungel urwald|selva jungla|jungle|ジャングル
mountain|berg berge gebirge bergen bergstraße|montaña montañas|montagne montagnes|山
sea|meer ozean küste|mar océano costa|mer océan côte|海
beach|strand|playa|plage|浜辺 ビーチ 砂浜
river|fluss|río|rivière fleuve|川
lake|see teich|lago|lac|湖 池
desert|wüste|desierto|désert|砂漠
city|stadt großstadt|ciudad|ville|都市 街 町
street|straße gasse|calle|rue|駅前 通り 道路
road|landstraße autobahn|carretera|route|道
village|dorf|pueblo aldea|village|村
castle|schloss burg|castillo|château|城
meadow|wiese feld garten|prado campo jardín|prairie champ jardin|草原 庭 野原 公園
park|park|parque|parc|公園
sky|himmel|cielo|ciel|空
space|weltraum weltall all|espacio|espace|宇宙
cave|höhle|cueva|grotte|洞窟
library|bibliothek bücherei|biblioteca|bibliothèque|図書館
kitchen|küche|cocina|cuisine|台所 キッチン
bedroom|schlafzimmer|dormitorio habitación|chambre|寝室
livingroom|wohnzimmer|salón sala|salon|リビング 居間
classroom|klassenzimmer schule|aula escuela|classe école|教室 学校
corridor|flur korridor gang|pasillo|couloir|廊下
hospital|krankenhaus|hospital|hôpital|病院
office|büro|oficina|bureau|オフィス
cafe|café|cafetería|bistro|カフェ 喫茶店
tavern|taverne kneipe|taberna|taverne|酒場
church|kirche|iglesia|église|教会
temple|tempel|templo|temple|寺 神社 お寺
graveyard|friedhof|cementerio|cimetière|墓地
underwater|unterwasser|submarino_adj|sous_l'eau|海底 水中
stage|bühne|escenario|scène|舞台
market|markt|mercado|marché|市場
night|nacht nachts sternenhimmel|noche|nuit|夜の 夜
day|tag|día|jour|昼の 昼
sunset|sonnenuntergang abend|atardecer tarde puesta_de_sol|coucher_du_soleil coucher_de_soleil soir|夕焼けの 夕焼け 夕日 夕方
sunrise|sonnenaufgang morgen morgendämmerung|amanecer mañana|lever_de_soleil aube matin|朝焼け 日の出 朝の 朝
rain|regen|lluvia lluvioso|pluie|雨の 雨
snow|schneit schnee verschneit verschneite verschneiten|nieve nevado|neige enneigé enneigée|雪の 雪
fog|nebel|niebla|brouillard brume|霧の 霧
storm|sturm gewitter|tormenta|tempête orage|嵐の 嵐
winter|winter|invierno|hiver|冬の 冬
autumn|herbst herbstwald|otoño|automne|秋の 秋
spring|frühling|primavera|printemps|春の 春
summer|sommer|verano|été|夏の 夏
portrait|porträt|retrato|portrait|肖像画 ポートレート
picture|bild foto gemälde|imagen foto cuadro|image photo tableau|写真 絵 イラスト
make|mach mache machen|haz|fais rends rendre|にして してください
add|füge hinzu|añade agrega|ajoute ajouter|を追加 追加
remove|entferne|quita elimina|enlève retire supprime|を消して を削除 削除
brighter|heller|más_claro más_brillante|plus_clair plus_lumineux|明るく
darker|dunkler|más_oscuro|plus_sombre|暗く
bigger|größer|más_grande|plus_grand|大きく
map|karte landkarte schatzkarte|mapa|carte|地図
box|kiste schachtel|caja|boîte|箱
radio|radio|radio|radio|ラジオ
plant|pflanze topfpflanze|planta|plante|植物 鉢植え
microphone|mikrofon|micrófono|micro microphone|マイク
turnip|rübe gemüse|nabo verdura|navet légume|野菜 かぶ
potion|trank zaubertrank|poción|potion|ポーション
gem|edelstein diamant juwel|gema diamante joya|gemme diamant joyau|宝石 ダイヤモンド
staff|stab zauberstab|bastón vara|bâton|杖
husky|husky schäferhund|husky|husky|ハスキー
leopard|leopard gepard|leopardo guepardo|léopard guépard|ヒョウ チーター
panther|panther|pantera|panthère|黒豹
polarbear|eisbär|oso_polar|ours_polaire|白熊 シロクマ
rhino|nashorn|rinoceronte|rhinocéros|サイ
hippo|nilpferd flusspferd|hipopótamo|hippopotame|カバ
pegasus|pegasus|pegaso|pégase|ペガサス
zebra|zebra|cebra|zèbre|シマウマ
donkey|esel|burro asno|âne|ロバ
fawn|rehkitz|cervatillo|faon|子鹿
bull|stier bulle ochse|toro|taureau|雄牛
camel|kamel lama|camello|chameau|ラクダ
raccoon|waschbär dachs|mapache|raton_laveur|アライグマ タヌキ
koala|koala|koala|koala|コアラ
crocodile|krokodil echse eidechse|cocodrilo lagarto|crocodile lézard|ワニ トカゲ
gorilla|gorilla|gorila|gorille|ゴリラ
otter|otter erdmännchen|nutria suricata|loutre suricate|カワウソ
robin|rotkehlchen|petirrojo|rouge-gorge|コマドリ
dove|taube|paloma|colombe pigeon|鳩 ハト
seagull|möwe|gaviota|mouette|カモメ
goose|gans gänse|ganso|oie|ガチョウ
rooster|hahn|gallo|coq|雄鶏
chick|küken|polluelo pollito|poussin|ひよこ ヒヨコ
turkey|truthahn|pavo|dinde|七面鳥
flamingo|flamingo|flamenco|flamant|フラミンゴ
stork|storch|cigüeña|cigogne|コウノトリ
heron|reiher kranich|garza grulla|héron grue|鶴 ツル
ostrich|strauß|avestruz|autruche|ダチョウ
toucan|tukan|tucán|toucan|オオハシ
hummingbird|kolibri|colibrí|colibri|ハチドリ
phoenix|phönix|fénix|phénix|不死鳥 フェニックス
peacock|pfau|pavo_real|paon|孔雀 クジャク
bat|fledermaus|murciélago|chauve-souris chauves-souris|コウモリ
ladybird|marienkäfer käfer|mariquita escarabajo|coccinelle scarabée|てんとう虫 テントウムシ
dragonfly|libelle|libélula|libellule|トンボ
ant|ameise ameisen|hormiga|fourmi|アリ 蟻
snail|schnecke|caracol|escargot|カタツムリ
jellyfish|qualle|medusa|méduse|クラゲ
lobster|hummer garnele|langosta gamba|homard crevette|エビ ロブスター
seahorse|seepferdchen|caballito_de_mar|hippocampe|タツノオトシゴ
starfish|seestern|estrella_de_mar|étoile_de_mer|ヒトデ
shell|muschel|concha|coquillage|貝殻
seal|robbe seehund|foca|phoque|アザラシ
scooter|roller|escúter|scooter|スクーター
taxi|taxi|taxi|taxi|タクシー
policecar|polizeiauto polizeiwagen|coche_de_policía|voiture_de_police|パトカー
firetruck|feuerwehrauto|camión_de_bomberos|camion_de_pompiers|消防車
van|wohnmobil lieferwagen|furgoneta autocaravana|camionnette camping-car|バン
ambulance|krankenwagen|ambulancia|ambulance|救急車
tractor|traktor|tractor|tracteur|トラクター
tank|panzer|tanque|char_d'assaut|戦車
tram|straßenbahn|tranvía|tramway|路面電車
carriage|kutsche|carruaje carroza|carrosse calèche|馬車
skateboard|skateboard|monopatín|skateboard|スケートボード
sailboat|segelboot|velero|voilier|ヨット
steamship|kreuzfahrtschiff dampfer|crucero|paquebot|客船
canoe|kanu kajak|canoa|canoë|カヌー
airship|luftschiff zeppelin|dirigible|dirigeable|飛行船
ufo|ufo|ovni|ovni soucoupe|ＵＦＯ 円盤
kite|flugdrache|cometa|cerf-volant|凧
pineapple|ananas|piña|ananas|パイナップル
pear|birne birnen|pera|poire|梨 ナシ
peach|pfirsich mango pflaume|melocotón durazno|pêche|桃 モモ
avocado|avocado|aguacate|avocat|アボカド
coconut|kokosnuss|coco|noix_de_coco|ココナッツ
corn|mais|maíz|maïs|とうもろこし
broccoli|brokkoli kohl|brócoli|brocoli|ブロッコリー
chili|chilischote paprika|chile guindilla|piment|唐辛子
donut|donut krapfen|dónut rosquilla|donut beignet|ドーナツ
cupcake|muffin|magdalena|muffin|カップケーキ
baguette|baguette|barra_de_pan|baguette|フランスパン
croissant|croissant hörnchen|cruasán|croissant|クロワッサン
toast|toast|tostada|toast tartine|トースト
friedegg|spiegelei|huevo_frito|œuf_au_plat|目玉焼き
pancakes|pfannkuchen|tortitas panqueques|crêpes crêpe|パンケーキ
waffle|waffel waffeln|gofre|gaufre|ワッフル
pie|pastete|empanada|tourte|パイ
hotdog|currywurst|||
steak|steak fleisch schnitzel|filete carne|steak viande|ステーキ 肉
chickenleg|hähnchen|pollo_asado|poulet_rôti|唐揚げ チキン
hotdog|wurst bratwurst würstchen|perrito_caliente salchicha|saucisse|ソーセージ ホットドッグ
fries|pommes|patatas_fritas|frites|ポテト
popcorn|popcorn|palomitas|popcorn|ポップコーン
sandwich|sandwich butterbrot|bocadillo|sandwich|サンドイッチ
salad|salat|ensalada|salade|サラダ
candy|bonbon süßigkeiten|caramelo|bonbon|キャンディー 飴
lollipop|lutscher|piruleta|sucette|ペロペロキャンディー
cocktail|cocktail|cóctel|cocktail|カクテル
milk|milch|leche|lait|牛乳 ミルク
juice|saft limonade|zumo jugo|jus|ジュース
bottle|flasche|botella|bouteille|瓶 ボトル
teapot|teekanne|tetera|théière|急須 ティーポット
breakfast|frühstück|desayuno|petit-déjeuner|朝食
fruitbowl|obstschale obst|fruta frutas|fruits fruit|果物 フルーツ
lily|lilie|lirio|lys|百合 ユリ
lotus|lotus seerose|loto nenúfar|lotus nénuphar|蓮 睡蓮
lavenders|lavendel|lavanda|lavande|ラベンダー
orchid|orchidee|orquídea|orchidée|蘭
dandelion|löwenzahn pusteblume|diente_de_león|pissenlit|たんぽぽ タンポポ
vase|vase blumenvase|florero jarrón|vase|花瓶
clover|kleeblatt klee|trébol|trèfle|クローバー
appletree|apfelbaum|manzano|pommier|リンゴの木
fir|tanne tannenbaum|abeto pino|sapin pin|松 もみの木
willow|weide trauerweide|sauce|saule|柳
bonsai|bonsai|bonsái|bonsaï|盆栽
planet|planet|planeta|planète|惑星 土星
globe|erde globus erdkugel|tierra|terre_planète|地球
lightning|blitz|relámpago rayo|éclair foudre|雷 稲妻
snowflake|schneeflocke|copo_de_nieve|flocon|雪の結晶
rock|fels felsen stein|roca piedra|rocher pierre|岩 石
armchair|sessel|sillón butaca|fauteuil|肘掛け椅子
desk|schreibtisch|escritorio|bureau_en_bois|勉強机
bookshelf|bücherregal regal|estantería|étagère bibliothèque_meuble|本棚
wardrobe|schrank kleiderschrank|armario|armoire|タンス クローゼット
bathtub|badewanne|bañera|baignoire|お風呂 風呂
fireplace|kamin ofen|chimenea|cheminée|暖炉
rug|teppich|alfombra|tapis|絨毯
bench|bank parkbank|banco|banc|ベンチ
toilet|toilette klo|inodoro váter|toilettes|トイレ
laptop|laptop|portátil|ordinateur_portable|ノートパソコン
television|fernseher|televisor televisión|télévision télé|テレビ
alarmclock|wecker|despertador|réveil|目覚まし時計
hourglass|sanduhr|reloj_de_arena|sablier|砂時計
lightbulb|glühbirne|bombilla|ampoule|電球
telescope|teleskop fernrohr|telescopio|télescope|望遠鏡
satellite|satellit|satélite|satellite|人工衛星
gear|zahnrad|engranaje|engrenage|歯車
circuit|platine schaltkreis|circuito|circuit|回路
trumpet|trompete posaune|trompeta|trompette|トランペット
saxophone|saxophon|saxofón|saxophone|サックス
harp|harfe|arpa|harpe|ハープ
flute|flöte|flauta|flûte|フルート 笛
gramophone|grammophon|gramófono|gramophone|蓄音機
music|noten|notas_musicales|notes_de_musique|音符
basketball|basketball|baloncesto|basket|バスケットボール
racket|tennisschläger|raqueta|raquette|ラケット
backpack|rucksack|mochila|sac_à_dos|リュックサック リュック
suitcase|koffer|maleta|valise|スーツケース
handbag|handtasche tasche|bolso|sac_à_main sac|バッグ 鞄
highheels|stöckelschuhe|tacones|talons|ハイヒール
boots|stiefel|botas|bottes|ブーツ 長靴
necklace|halskette kette|collar|collier|ネックレス
pocketwatch|taschenuhr armbanduhr|reloj_de_bolsillo|montre|懐中時計 腕時計
pen|stift füller|bolígrafo pluma|stylo plume|ペン
pencil|bleistift|lápiz|crayon|鉛筆
paintbrush|pinsel|pincel|pinceau|筆
scissors|schere|tijeras|ciseaux|はさみ ハサミ
hammer|hammer|martillo|marteau|ハンマー
axe|axt beil|hacha|hache|斧
pickaxe|spitzhacke|piqueta|pioche|つるはし
bowandarrow|pfeil_und_bogen bogen|arco_y_flecha arco|arc_et_flèche arc|弓矢 弓
gun|pistole gewehr|pistola|pistolet fusil|銃
anchor|anker|ancla|ancre|錨
wheel|wagenrad steuerrad|rueda timón|roue|車輪
flag|flagge fahne|bandera|drapeau|旗
crystalball|kristallkugel|bola_de_cristal|boule_de_cristal|水晶玉
cauldron|kessel hexenkessel|caldero|chaudron|大釜 鍋
cage|käfig vogelkäfig|jaula|cage|鳥かご
broom|besen hexenbesen|escoba|balai|ほうき 箒
balloons|luftballons|globos|ballons|風船たち
fireworks|feuerwerk|fuegos_artificiales|feu_d'artifice|花火
wings|flügel flügeln|alas|ailes|翼の 翼 羽
dice|würfel|dado dados|dé dés|サイコロ
newspaper|zeitung|periódico|journal|新聞
money|geld münzen münze|dinero monedas|argent_billets pièces|お金 コイン
cabin|blockhütte hütte|cabaña|cabane|丸太小屋
skyscraper|hochhaus wolkenkratzer|rascacielos|gratte-ciel|高層ビル ビル
barn|stall scheune bauernhof|granero granja|grange ferme|納屋 農場
gate|tor|puerta_torii|portail|鳥居
irontower|eiffelturm|torre_eiffel|tour_eiffel|エッフェル塔 東京タワー
igloo|iglu|iglú|igloo|イグルー
treehouse|baumhaus|casa_del_árbol|cabane_dans_les_arbres|ツリーハウス
ferriswheel|riesenrad|noria|grande_roue|観覧車
well|brunnen|pozo|puits|井戸
fountain|springbrunnen|fuente|fontaine|噴水
statue|statue|estatua|statue|像
streetlamp|straßenlaterne|farola|lampadaire|街灯
fence|zaun|valla|clôture barrière|柵
bride|braut|novia|mariée|花嫁
nurse|krankenschwester pfleger|enfermera enfermero|infirmière infirmier|看護師
firefighter|feuerwehrmann|bombero bombera|pompier|消防士
cook|bäcker bäckerin|panadero|boulanger|パン屋
superhero|superheld superheldin|superhéroe|super-héros|スーパーヒーロー ヒーロー
zombie|zombie|zombi|zombie|ゾンビ
geisha|geisha|geisha|geisha|芸者
orc|ork troll goblin|orco duende|orc gobelin troll|オーク ゴブリン
hunter|jäger jägerin|cazador cazadora|chasseur chasseuse|狩人
monk|mönch priester|monje sacerdote|moine prêtre|僧侶 お坊さん
musician|musiker musikerin|músico|musicien musicienne|音楽家
businessman|geschäftsmann|empresario|homme_d'affaires|サラリーマン 会社員
merchant|händler kaufmann|comerciante|marchand|商人
farmer|bauer bäuerin landwirt|granjero agricultor|fermier fermière|農夫 農家
student|student schüler schülerin|estudiante|étudiant étudiante|学生 生徒
santa|weihnachtsmann|papá_noel|père_noël|サンタクロース サンタ
savanna|savanne|sabana|savane|サバンナ
arctic|arktis antarktis|ártico antártida|arctique antarctique|北極 南極
mars|mars|marte|mars|火星
bathroom|badezimmer bad|baño|salle_de_bain|浴室
laboratory|labor|laboratorio|laboratoire|研究所 実験室
prison|gefängnis|prisión cárcel|prison|刑務所 牢屋
gym|turnhalle|gimnasio|gymnase|体育館
station|bahnhof bahnsteig|estación andén|gare quai_de_gare|駅
shop|laden geschäft supermarkt|tienda supermercado|magasin boutique|店 お店
wall|mauer wand|muro pared|mur|壁
sleeping|schlafender schlafendes|dormida durmiendo|endormi|寝ている
eating|isst frisst essend|come comiendo|mange mangeant|を食べている を食べる
drinking|trinkt trinkend|bebe bebiendo|boit buvant|を飲んでいる を飲む
playing|spielt spielend|juega jugando toca tocando|joue jouant|を弾いている を弾く で遊んでいる 遊ぶ 遊んでいる
hat|strohhut zylinder|gorra|casquette|ぼうし
sunglasses|sonnenbrille|gafas_de_sol|lunettes_de_soleil|サングラスの サングラス
raincoat|regenmantel|impermeable|imperméable|レインコート
cozy|gemütlich gemütliche gemütliches|acogedor acogedora|douillet|居心地のいい
enchanted|verzaubert verzauberter magisch magische magischer|mágico mágica encantado encantada|magique enchanté enchantée|魔法の 不思議な
ancient|uralt antik|antiguo antigua|ancien ancienne antique|古代の
family|familie|familia|famille|家族
redhead|rothaarig rothaarige|pelirroja pelirrojo|rousse roux|赤毛の 赤毛
making|macht machend|hace haciendo|fait faisant|を作っている を作る
picnic|picknick|picnic|pique-nique|ピクニック
branch|ast zweig|rama|branche|枝
throne|thron|trono|trône|玉座
spacesuit|raumanzug|traje_espacial|combinaison_spatiale|宇宙服の 宇宙服
tie|krawatte fliege|corbata|cravate|ネクタイ
fisherman|fischer angler|pescador|pêcheur|漁師
sailor|matrose seemann|marinero|marin|船乗り
painter|maler malerin|pintor pintora|peintre|画家
writer|schriftsteller schriftstellerin|escritor escritora|écrivain|作家
singer|sänger sängerin|cantante|chanteur chanteuse|歌手
friend|freund freunde freundin freundinnen|amigo amiga amigos|ami amie amis|友達
brother|bruder brüder|hermano|frère|兄弟 兄 弟
sister|schwester schwestern|hermana|sœur|姉妹 姉 妹
mother|mutter mama|madre mamá|mère maman|お母さん 母
father|vater papa|padre papá|père|お父さん 父
couple|paar liebespaar|pareja|couple|カップル
bamboo|bambus|bambú|bambou|竹
background|hintergrund|fondo|fond arrière-plan|背景
plate|teller|plato|assiette|お皿 皿
during|während|durante|pendant|
potato|kartoffel kartoffeln|patata|pomme_de_terre|じゃがいも
dark|dunkel dunkle dunkler dunklen|oscuro oscura|sombre obscur|暗い
braids|zöpfe zopf zöpfen|trenzas trenza|tresses nattes|三つ編み
hand|hand händen hände|mano manos|main mains|手に 手
lights|lichter licht lichtern|luces luz|lumières lumière|灯り 街灯り
cobblestone|kopfsteinpflaster pflaster|adoquines|pavés pavé|石畳
look|schaut blickt guckt sieht|mira mirando|regarde regardant|見つめている 見ている 見る
waving|winkt winkend winken|saluda saludando|salue saluant|手を振っている 手を振る
on the moon|auf_dem_mond|en_la_luna desde_la_luna|sur_la_lune depuis_la_lune|月面で 月面
empty|leer leere leeren|vacío vacía vacías vacíos|vide vides|空っぽの
lonely|einsam einsame einsamer|solitario solitaria|solitaire|寂しそうな 寂しい 孤独な
face|gesicht|cara rostro|visage|顔
striped|gestreift gestreifte gestreiftes gestreiften gestreifter|rayas|rayé rayée rayures|縞模様の ストライプの
checkered|kariert karierte kariertes karierten kariertem|cuadros|carreaux|チェックの
dotted|gepunktet gepunktete gepunktetes gepunkteten gepunktetem|lunares|pois|水玉の
expression|gesichtsausdruck|expresión|expression|表情
guard|wächter nachtwächter wachmann|guardia vigilante|gardien veilleur|警備員
moustache|schnurrbart|bigote|moustache|口ひげ
apron|schürze|delantal|tablier|エプロン
waves|welle wellen|ola olas|vague vagues|波
huge|riesig riesige riesiger riesiges|enorme enormes gigante|énorme énormes|巨大な
wet|nass nasse nassen|mojado mojada|mouillé mouillée mouillés|濡れた
tired|müde müder müden|cansado cansada|fatigué fatiguée|疲れた
scared|verängstigt ängstlich|asustado asustada|effrayé effrayée|怖がっている 怯えた
surprised|überrascht überraschte|sorprendido sorprendida|surpris surprise|驚いた 驚いている
hugging|umarmt umarmen umarmend|abraza abrazando abrazan|embrasse étreint|抱きしめている 抱きしめる
jumping|springt springend springen hüpft|salta saltando|saute sautant|跳んでいる 跳ぶ ジャンプしている
other|anderen andere anderer|otro otra|autre|
one|einer|uno|l'un|
cardigan|strickjacke|chaqueta_de_punto|gilet cardigan|カーディガン
cooking|kocht kochend kochen|cocinando|cuisine_verbe cuisinant|料理している 料理する
friendly|freundlich freundliche freundlicher|amable simpático|gentil gentille aimable|優しい
round|rund runde runder rundes|redondo redonda|rond ronde|丸い
schoolgirl|schulmädchen|colegiala|écolière|女子高生 女子高校生
crying|weint weinend weinen|llora llorando|pleure pleurant|泣いている 泣く
laughing|lacht_laut lachend lachen|ríe riendo ríen|rit riant rient|大笑いしている
cafefront|straßencafé|terraza_de_café|petit_café_parisien café_parisien terrasse_de_café petit_café|街角のカフェ
fluffy|flauschig flauschige|peludo peluda|touffu poilu|ふわふわの
`;
