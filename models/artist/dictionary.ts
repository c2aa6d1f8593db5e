/** People, places, moods and rare things: English, German, Spanish, French and Japanese. */
export const PEOPLE_AND_PLACE_TRANSLATIONS = `
kneeling||de_rodillas arrodillándose|à_genoux se_met_à_genoux|
kneeling||||ひざまずいている 跪いている 跪く
lap|schoß schoss|regazo rodillas|genoux|膝
balcony|balkon|balcón terraza|balcon terrasse|バルコニー ベランダ
toasting|stößt_an stoßen_an anstoßen|brinda brindan brindando|trinque trinquent|乾杯する 乾杯している
carrying||carga cargando|emporte transporte|を運ぶ を運んでいる
holding||||を抱いて を抱えて
braiding|flechtet flechten flicht|trenza trenzando trenzan|tresse tressant tressent|を編む を編んでいる
bandaging|verbindet verbinden verbindend|venda vendando|bande panse bandant|に包帯を巻く 包帯を巻いている
vaccinating|impft impfen|vacuna vacunando pone_una_inyección_a|vaccine vaccinant fait_une_piqûre_à|に注射をする 注射をする 注射している
teaching|unterrichtet lehrt bringt_bei|enseña_a enseñando_a enseña|apprend_à enseigne|に教える に教えている
stealing|stiehlt klaut stehlen|roba robando|vole_un vole_une volant_un|を盗む を盗んでいる
crying|weint weinen weinend|llora llorando lloran|pleure pleurant en_pleurant|泣いている 泣く
whispering|flüstert flüstern|susurra susurrando|chuchote murmure|ささやいている ささやく
tickling|kitzelt kitzeln|hace_cosquillas_a|chatouille|をくすぐる
riding|fahren|montar|monter|
cookies|plätzchen kekse|galletas|biscuits|クッキー
onions|zwiebeln|cebollas|oignons|玉ねぎ
sister|schwester|hermana|soeur sœur|
pond|teich weiher|estanque|étang mare|池
head|kopf|cabeza|tête|
kiss|kuss küsschen|beso|baiser bisou|
sandcastle|sandburg sandburgen|castillo_de_arena|château_de_sable|砂の城 砂のお城
fishingnet|netz fischernetz netze|red_de_pesca redes|filet_de_pêche filets|漁網 網
paperlantern|lampion lampions|farolillo farolillos|lampions|灯籠
cake|geburtstagstorte geburtstagskuchen|tarta_de_cumpleaños pastel_de_cumpleaños|gâteau_de_anniversaire|誕生日ケーキ
kissing|kuss_gibt küsschen_gibt|dando_un_beso da_un_beso besándose|donne_un_baiser donnant_un_baiser s'embrassent|にキスをする
telling|erzählt erzählend erzählen|cuenta contando cuentan|raconte racontant racontent|を話している を語る
story|geschichte märchen|historia cuento|histoire conte|物語 お話
blowing|bläst pustet bläst_aus pustend|sopla soplando|souffle soufflant|を吹く を吹いている
driving|autofahrend|conduce conduciendo|conduit conduisant|を運転する を運転している
pouring|eingießt|vierte sirviendo_té|verse servant|をいれている をいれる を淹れている を注いでいる を注ぐ
flying|schwebt|vuela_una volando_una|fait_voler|を揚げている を揚げる を飛ばしている
wearing|mit_einer_mütze|con_gafas_de|coiffé coiffée|を着て をかぶって をかけて
holding|in_der_hand|en_la_mano agarrando|à_la_main|を抱えた を抱えている を手にした
standing|stehend stehende|de_pie parado parada|debout|立っている 立つ
waiting|wartet wartend warten|espera esperando esperan|attend attendant attendent|待っている 待つ
searching|sucht suchend|busca buscando|cherche cherchant|を探している を探す
leaning|lehnt lehnend|apoyado apoyada|appuyé appuyée|寄りかかっている
lying|liegt liegend liegende liegen|tumbado tumbada acostado|allongé allongée couché couchée|横になっている
floating|treibt treibend|flota flotando flotante|flotte flottant flottante|浮かんでいる 浮かぶ
selling|verkauft verkaufend verkaufen|vende vendiendo venden|vend vendant vendent|を売っている を売る
buying|kauft kaufend|compra comprando|achète achetant|を買っている を買う
giving|schenkt überreicht gibt|regala regalando entrega da_a|offre offrant|をあげている を渡している
carrying|trägt_auf schleppt|lleva_a cargando carga|porte_sur transportant|を運んでいる を運ぶ
celebrating|feiert feiern feiernd|celebra celebrando celebran|fête_verbe fêtent célèbrent|祝っている
cheering|jubelt jubeln jubelnd|anima animando|acclame acclament|
crossing|überquert überquerend|cruza cruzando|traverse traversant|を渡っている を渡る
hunting|jagend|caza cazando|chassant|狩りをしている
listening|hört hörend lauscht|escucha escuchando|écoute écoutant|を聴いている を聞いている
arguing|streitet streiten streitend|discute discutiendo discuten|dispute disputent disputant|言い争っている 喧嘩している
hammering|hämmert hämmernd|martilla martillando|martèle martelant|
weaving|webt|tejiendo_un|tisse|
sailing|segelt segelnd|navega navegando|navigue naviguant|航海している
surfing|surft surfend|surfeando surfea|surfant surfe|サーフィンをする サーフィンをしている
cycling|radelt radfahrend|en_bicicleta|à_vélo|自転車に乗る
shouting|schreit schreiend brüllt|grita gritando|crie criant|叫んでいる
whispering|flüstert flüsternd|susurra susurrando|chuchote chuchotant|ささやいている
thinking|denkt nachdenklich|pensativo pensativa|pensif pensive|考えている
yawning|gähnt gähnend|bosteza bostezando|bâille bâillant|あくびをしている
exhausted|erschöpft erschöpfte erschöpfter|agotado agotada|épuisé épuisée|疲れ切った
curious|neugierig neugierige neugieriger|curioso curiosa|curieux curieuse|好奇心旺盛な
proud|stolz stolze stolzer|orgulloso orgullosa|fier fière|誇らしげな
grumpy|mürrisch griesgrämig grimmig|gruñón gruñona|grincheux grincheuse bougon|不機嫌な
fat|dick dicke dicker dickes|gordo gorda gordito|gros grosse|太った
thin|dünn dünne|delgado delgada flaco|mince maigre|痩せた
strong|stark starke starker muskulös|fuerte musculoso|fort forte musclé|強い
tall|hochgewachsen|alto alta|grand_homme|背の高い
tiny|winzig winzige winziger winziges|diminuto diminuta pequeñito|minuscule|ちっちゃな
long|lange_lange|larguísimo larguísima|interminable|
colorful|bunt bunte bunter buntes|colorido colorida|coloré colorée|カラフルな
snowy|verschneit verschneite verschneiten|nevado nevada|enneigé enneigée|雪の積もった
rainy|regnerisch regnerische verregnet|lluvioso lluviosa|pluvieux pluvieuse|雨の
sunny|sonnig sonnige sonniger|soleado soleada|ensoleillé ensoleillée|晴れた
foggy|neblig neblige nebligen|brumoso brumosa|brumeux brumeuse|霧の
stormy|stürmisch stürmische stürmischer|tormentoso tormentosa|orageux tempétueux|嵐の
starry|sternenklar sternenhimmel|estrellado estrellada|étoilé étoilée|星空の 星空
burning|brennend brennende brennendes|ardiendo en_llamas|en_flammes brûlant|燃える 燃えている
glowing|leuchtend leuchtende leuchtender|brillante luminoso|lumineux lumineuse brillant|光る 輝く
frozen|gefroren gefrorene zugefroren|helado_adj congelado congelada|gelé gelée glacé|凍った
abandoned|verlassen verlassene verlassenes|abandonado abandonada|abandonné abandonnée|廃墟の
noon|mittag mittags|mediodía|midi|正午
afternoon|nachmittag nachmittags|tarde|après-midi|午後の 午後
dawn|morgendämmerung morgengrauen sonnenaufgang|amanecer alba|aube aurore lever_du_soleil|夜明け 朝焼け
dusk|abenddämmerung dämmerung sonnenuntergang|atardecer anochecer puesta_de_sol|crépuscule coucher_du_soleil|夕焼け 夕暮れ
midnight|mitternacht|medianoche|minuit|真夜中
harbour|hafen|puerto|port_de_pêche|港
rooftop|dachterrasse|terraza_del_tejado|toit-terrasse|屋上
workshop|werkstatt schmiede|taller|atelier forge|工房
shipdeck|schiffsdeck|cubierta_del_barco|pont_du_navire|甲板
icerink|eisbahn eisstadion|pista_de_hielo|patinoire|スケートリンク
fairground|jahrmarkt kirmes rummelplatz|feria|fête_foraine|遊園地
gasstation|tankstelle|gasolinera|station-service|ガソリンスタンド
elevator|aufzug fahrstuhl|ascensor|ascenseur|エレベーター
bakery|bäckerei|panadería|boulangerie|ベーカリー
wheatfield|weizenfeld kornfeld|campo_de_trigo trigal|champ_de_blé|麦畑
lavenderfield|lavendelfeld|campo_de_lavanda|champ_de_lavande|ラベンダー畑
stage|bühne|escenario|scène|舞台 ステージ
busstop|bushaltestelle haltestelle|parada_de_autobús|arrêt_de_bus|バス停
stairs|treppe treppen|escalera_de escaleras|escalier escaliers|階段
ladder|leiter|escalera|échelle|はしご
basket|korb|cesta canasta|panier|かご バスケット
barrel|fass|barril|tonneau|樽
box|kiste karton schachtel|caja|boîte carton|箱
bell|glocke|campana|cloche|鐘 鈴
feather|feder|pluma_de_ave|plume_de_oiseau|羽根
spoon|löffel|cuchara|cuillère|スプーン
shovel|schaufel spaten|pala|pelle|シャベル
swing|schaukel|columpio|balançoire|ブランコ
slide|rutsche|tobogán|toboggan|滑り台
sled|schlitten|trineo|traîneau luge|そり
hammock|hängematte|hamaca|hamac|ハンモック
scarecrow|vogelscheuche|espantapájaros|épouvantail|かかし
skeleton|skelett gerippe|esqueleto|squelette|骸骨 ガイコツ
monster|monster ungeheuer|monstruo|monstre|怪物 モンスター
mummy|mumie|momia|momie|ミイラ
nest|nest|nido|nid|巣
sign|schild|cartel letrero|panneau|看板
torch|fackel|antorcha|torche|松明
trashcan|mülltonne mülleimer|cubo_de_basura|poubelle|ゴミ箱
wheelchair|rollstuhl|silla_de_ruedas|fauteuil_roulant|車椅子
fishingrod|angelrute angel|caña_de_pescar|canne_à_pêche|釣り竿
magicwand|zauberstab|varita_mágica varita|baguette_magique|魔法の杖
desklamp|lampe schreibtischlampe|lámpara|lampe|電気スタンド
surfboard|surfbrett|tabla_de_surf|planche_de_surf|サーフボード
headphones|kopfhörer|auriculares cascos|casque_audio écouteurs|ヘッドホン ヘッドフォン
helmet|helm|casco|casque|ヘルメット 兜
hamster|hamster meerschweinchen|hámster|hamster|ハムスター
kangaroo|känguru|canguro|kangourou|カンガルー
caterpillar|raupe|oruga|chenille|イモムシ
seagull|möwe möwen|gaviota gaviotas|mouette mouettes|カモメ
shoulder|schulter schultern|hombro hombros|épaule épaules|肩
puddle|pfütze pfützen|charco charcos|flaque flaques|水たまり
chessboard|schachbrett|tablero_de_ajedrez|échiquier|チェス盤
chess|schach|ajedrez|échecs|チェス
cards|karten spielkarten|cartas naipes|cartes|トランプ
pyjamas|schlafanzug|pijama|pyjama|パジャマ
uniform|uniform|uniforme|uniforme|制服の 制服
hoodie|kapuzenpulli|sudadera|sweat_à_capuche|パーカーの パーカー
skirt|rock röckchen|falda|jupe|スカートの スカート
jacket|lederjacke|cazadora|blouson|ジャケットの ジャケット
hood|kapuze|capucha|capuche|フード
goggles|schutzbrille|gafas_protectoras|lunettes_de_protection|ゴーグル
son|sohn söhne|hijo|fils|息子
daughter|tochter|hija|fille_de|娘
husband|ehemann|marido esposo|mari époux|夫
wife|ehefrau|esposa|épouse|妻
twins|zwillinge|gemelos gemelas|jumeaux jumelles|双子の 双子
children|kinderschar|niñitos|gamins|子供たち 子どもたち
people|menschenmenge|muchedumbre|foule|人たち
teenager|jugendlicher jugendliche teenager|adolescente|adolescent adolescente|若者
captain|kapitän kapitänin|capitán capitana|capitaine|船長
officer|polizist polizistin beamter|policía|policier policière|警察官 警官
scientist|wissenschaftler wissenschaftlerin forscher|científico científica|scientifique savant|科学者
librarian|bibliothekar bibliothekarin|bibliotecario bibliotecaria|bibliothécaire|司書
waiter|kellner|camarero|serveur|ウェイター
waitress|kellnerin|camarera|serveuse|ウェイトレス
dentist|zahnarzt zahnärztin|dentista|dentiste|歯医者
blacksmith|schmied|herrero|forgeron|鍛冶屋
gardener|gärtner gärtnerin|jardinero jardinera|jardinier jardinière|庭師
hairdresser|friseur friseurin|peluquero peluquera|coiffeur coiffeuse|美容師
mechanic|mechaniker mechanikerin|mecánico mecánica|mécanicien mécanicienne|整備士
postman|briefträger postbote|cartero|facteur|郵便配達員
pilot|pilot pilotin|piloto|pilote|パイロット
judge|richter richterin|juez jueza|juge|裁判官
lawyer|anwalt anwältin|abogado abogada|avocat avocate|弁護士
thief|dieb diebin räuber|ladrón ladrona|voleur voleuse|泥棒
gnome|gnom gartenzwerg|gnomo|gnome lutin|ノーム
giantman|riese|gigante_n|géant|巨人
hiker|wanderer wanderin|excursionista|randonneur randonneuse|ハイカー
tourist|tourist touristin touristen|turista|touriste|観光客
photographer|fotograf fotografin|fotógrafo fotógrafa|photographe|カメラマン 写真家
shepherd|schäfer schäferin hirte|pastor pastora|berger bergère|羊飼い
ballerina|ballerina balletttänzerin|bailarina_de_ballet|ballerine|バレリーナ
boxer|boxer boxerin|boxeador boxeadora|boxeur boxeuse|ボクサー
one|einzelne einzelner|solo_un|un_seul|一人の 一匹の 一人 一匹 ひとりの
three|dreier|trío|trois_petits|三人 三匹
four|vier|cuatro|quatre|四人の 四匹の 四人 四匹
five|fünf|cinco|cinq|五人の 五匹の 五人 五匹
many|viele vielen|muchos muchas|beaucoup_de plein_de|たくさんの
around|um_ein um_eine um_das um_den ums|alrededor_de alrededor|autour_de autour|の周りで の周りに
through|durchs durch_einen durch_den|a_través_de|à_travers|の中を
on|oben_auf|encima_de|au-dessus_de dessus|の上を
bubbles|seifenblasen|burbujas pompas_de_jabón|bulles bulles_de_savon|シャボン玉
fighting|prügeln_sich kämpft_gegen|se_pelean|se_battent se_bat battent|闘っている
bucket|eimer|cubo_de_agua balde|seau|バケツ
glove|handschuh handschuhe|guante guantes|gant gants|手袋
sock|socke socken|calcetín calcetines|chaussette chaussettes|靴下
pillow|kissen|almohada cojín|oreiller coussin|枕
diamond|diamant diamanten|diamante diamantes|diamant diamants|ダイヤモンド
jar|glas_mit einmachglas|tarro|bocal|ガラス瓶
cutlery|besteck|cubiertos|couverts|食器
fridge|kühlschrank|nevera frigorífico|frigo réfrigérateur|冷蔵庫
oven|backofen|horno|four|オーブン
fryingpan|pfanne|sartén|poêle|フライパン
medal|medaille|medalla|médaille|メダル
trophy|pokal|trofeo copa_de_campeón|trophée|トロフィー
coffin|sarg|ataúd|cercueil|棺桶
tombstone|grabstein|lápida|pierre_tombale|墓石
tornado|tornado wirbelsturm|tornado|tornade|竜巻
comet|komet sternschnuppe|cometa estrella_fugaz|comète étoile_filante|流れ星
box|schachtel pappkarton|caja_de_cartón|boîte_en_carton|ダンボール
bookstack|bücherstapel stapel_bücher|montón_de_libros pila_de_libros|pile_de_livres|本の山
puppy|welpen hündchen|cachorros|chiots|子犬たち
goose|gans gänse|ganso oca|oie oies|ガチョウ
camel|kamel kamele|camello|chameau|ラクダ
kangaroo|kängurus|canguros|kangourous|カンガルーの
flamingo|flamingo flamingos|flamenco flamencos|flamant_rose flamants_roses|フラミンゴ
haunted|verwunschen verhext spukend|embrujada embrujado|hanté hantée|幽霊の出る お化けの
bat|fledermaus fledermäuse|murciélago murciélagos|chauve-souris chauves-souris|コウモリ
snail|schnecke schnecken|caracol caracoles|escargot escargots|カタツムリ
ant|ameise ameisen|hormiga hormigas|fourmi fourmis|アリ
violin|geige violine|violín|violon|バイオリン ヴァイオリン
piano|klavier flügel_piano|piano|piano|ピアノ
drum|trommel schlagzeug|tambor batería|tambour batterie|太鼓 ドラム
letter|brief briefe|carta cartas|lettre lettres|手紙
key|schlüssel|llave llaves|clé clés|鍵
sword|schwert schwerter|espada|épée|剣 刀
shield|schild_und|escudo|bouclier|盾
skull|totenkopf schädel|calavera cráneo|crâne|頭蓋骨 ドクロ
by|am_rand|a_orillas_de al_borde_de|au_bord_de au_bord_du|のほとりの のほとりで
cafe|kaffeehaus|cafetería||カフェで カフェ
guarding|bewacht bewachend bewachen|vigila vigilando protege|garde gardant surveille|を守る を守っている
looking|blickend guckend|mirando_por|regardant_par|外を見ている を眺めている
kite|lenkdrachen flugdrachen papierdrachen|cometa_de_papel una_cometa|cerf-volant cerfs-volants|凧
`;
