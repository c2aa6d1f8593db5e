/** In the format of `PROMPT_DICTIONARY`. */
export const STORY_GENRE_TRANSLATIONS = `
very|sehr ganz ziemlich|muy|très|とても
while|während|mientras|pendant_que tandis_que|
grazing|grast grasend weidet|pasta pastando|broute broutant|草を食べる
rising|steigt aufsteigend|sube subiendo|monte_dans|昇る
smoke|rauch|humo|fumée|煙
chimney|schornstein|chimenea_de|cheminée_de|煙突
doll|puppe puppen|muñeca|poupée|人形
keeper|wärter wächter hüter|guardián|gardien|番人
stormy|stürmisch stürmische stürmischen|tempestuoso|orageux agitée|荒れた
there|daneben dort|allí ahí|là-bas|そこに
goblin|kobold gnom|duende|gobelin lutin|小鬼 ゴブリン
stealing|stiehlt stehlend klaut|roba robando|vole_un volant_un|を盗む を盗んでいる
drowning|ertrinkt ertrinkend ertrinkende ertrinkenden|se_ahoga ahogándose|se_noie|溺れる 溺れている
riding|reitend_auf|cabalga||に乗って
wearing|bekleidet|vestidos|vêtus|を着て
holding|mit_der_hand|con_la_mano||を持って
flying|fliegender|||空を飛ぶ 空を飛んでいる
spy|spion spione|espía|espion espionne|スパイ
wooden leg|holzbein|pata_de_palo|jambe_de_bois|義足
ballroom|ballsaal tanzsaal|salón_de_baile|salle_de_bal|舞踏会
stump|baumstumpf baumstamm|tocón|souche|切り株
grass|gras|hierba césped|herbe|草 草むら
holding|haltend_in||brandit|をさして をさす を構える を構えている
book|tagebuch|diario|journal_intime|日記
from|aus|desde|depuis|から
alone|allein alleine einsam|sola|seul seule|一人で 一人の ひとり
together|zusammen gemeinsam miteinander|juntos juntas|ensemble|一緒に
each other|einander|entre_sí||
full|voller voll|lleno llena|plein pleine|いっぱいの
last|letzte letzter letzten|último última|dernier dernière|最後の
first|erste erster ersten|primero primera|première|最初の
wounded|verletzt verletzter verletzte verwundet verwundeter verwundete|herido herida heridos|blessé blessée blessés|傷ついた 負傷した
rusty|rostig rostiger rostige|oxidado oxidada|rouillé rouillée|錆びた さびた
broken|kaputt kaputter kaputte zerbrochen zerbrochene|roto rota|cassé cassée brisé|壊れた
ruined|zerstört zerstörte zerstörten|destruido destruida en_ruinas|détruit détruite en_ruines|廃墟の 壊れた街の
secret|geheim geheime geheimer geheimen|secreto secreta||秘密の
pointed|spitz spitzen spitze|puntiagudas puntiagudos|pointues pointus|とがった
high|hoch hohe hohen hoher hohem|alto_monte||高い
elegant|eleganter elegante elegant|elegante||優雅な
lost|verirrt verloren verlorene|perdido perdida|perdu perdue|迷子の 迷った
giant|riesig riesiger riesige riesigen riesiges gigantisch gigantischer|gigante gigantesco|géant géante|巨大な 巨大
evil|böse böser bösen|malvado malvada|méchant méchante|邪悪な 悪い
brave|mutig mutige mutiger tapfer tapfere|valiente|courageux courageuse|勇敢な
holding|greift packt umklammert|agarra sujeta sujetando|serre tenant|を握る を抱きしめる を抱きしめている
hugging|umarmen umarmend umarmen_sich umarmt_sich|abrazan abrazándose se_abrazan abrazados|s'enlacent enlacés enlacée se_serrent|抱き合う 抱き合っている
shaking hands|geben_sich_die_hand schütteln_sich_die_hände|dándose_la_mano se_dan_la_mano estrechando_la_mano|se_serrent_la_main|握手する 握手している
holding hands|hand_in_hand halten_sich_an_den_händen halten_händchen|de_la_mano cogidos_de_la_mano tomados_de_la_mano|main_dans_la_main se_tiennent_la_main|手をつないで 手をつなぐ 手をつないでいる
eating|essen isst verspeist|comen come comiendo|mangent mange mangeant|を食べて
examining|untersucht untersuchen untersuchend|examina examinando investiga|examine examinant|を調べる を調べている
fleeing|flieht fliehen fliehend flüchtet|huye huyendo escapa escapando|fuit fuyant s'enfuit s'échappe|逃げる 逃げている
carrying|holt bringt|trae trayendo|apporte apportant|を持ってくる
brewing|zusammenbraut|elaborando|concocte|を作っている鍋で
making|macht herstellt|hace haciendo prepara preparando|fait_un fabrique|を作る を作っている
blowing|auspustet ausbläst|apaga_soplando|souffle_sur|を吹き消す
taking|nimmt|toma_una tomando|prend prenant|を撮る
helping|hilft helfend|ayuda ayudando|aide aidant|を助けて
teaching|unterrichtet lehrt|enseña enseñando|enseigne enseignant apprend_à|を教える を教えている
studying|lernt studiert lernend|estudia estudiando|étudie étudiant_un|勉強する 勉強している を勉強する
working|arbeitet arbeitend|trabaja trabajando|travaille travaillant|働く 働いている
entering|betritt|entra_en entrando|entre_dans|に入る
leaving|verlässt|sale_de saliendo|quitte|を去る
landing|landet landend|aterriza aterrizando|atterrit|着陸する
smoking|raucht rauchend|fuma fumando|fume fumant|を吸う を吸っている
leaning|gelehnt angelehnt stützt_sich|apoyándose apoyado|s'appuie|にもたれる
protecting|beschützt schützt|protege protegiendo|protège protégeant|を守る を守っている
attacking|angreift greift_an attackiert|ataca atacando|attaque attaquant|を襲う を襲っている
waking|erwacht aufwacht|despierta despertando|se_réveille|目覚める
lying|liegend_auf|yace echado echada recostado recostada|étendu étendue|横たわる 横たわっている
hanging|hängt hängend|cuelga colgando|pend suspendu|ぶら下がる
shining|scheint leuchtet leuchtend|brilla brillando brillante|brille|輝く 光る
falling|fällt fallend|cae cayendo|tombe tombant|落ちる 降る
giving|übergibt reicht|ofrece ofreciendo|donne donnant tend_un|を渡す をあげる
looking|blickt blickend starrt|contempla contemplando|contemple contemplant fixe|を見上げる を見上げている を眺める を眺めている
proposing|macht_einen_heiratsantrag|pidiendo_matrimonio pide_matrimonio|demande_en_mariage|プロポーズする プロポーズしている
howling|heulender|aullante|hurlant_à|に吠える 吠える
playing|spielende spielt_mit|jugar|jouent|遊ぶ 遊んでいる で遊ぶ
fighting|kampf duell|duelo batalla|duel bataille|戦い 決闘
story|geschichten märchenbuch|historias cuentos|histoires contes|昔話
spell|zauberspruch zauber|hechizo conjuro|sort sortilège|魔法 呪文
wine|blut|sangre copa_de_vino|sang|血
glass|glas gläser|vaso||グラス コップ
bow|pfeil bogen pfeil_und_bogen|flecha arco|flèche arc|弓 矢 弓矢
magnifier|lupe|lupa|loupe|虫眼鏡
footprints|spuren fußspuren fährte|pistas huellas|traces empreintes|足跡
pipe|pfeife tabakspfeife|pipa|pipe|パイプ
goldpile|goldhaufen|montón_de_oro|tas_d'or|金の山 財宝の山
campfire|lagerfeuer|hoguera fogata|feu_de_camp|焚き火 たき火
cauldron|zauberkessel|caldero|marmite chaudron|鍋 大釜
potion|zaubertrank trank|poción brebaje|élixir|薬 魔法の薬
egg|drachenei|huevo||
grave|grab grabstein|tumba|tombe|墓
rope|seil|cuerda|corde|ロープ
wings|schwingen|alas|ailes|翼 羽
ears|ohren|orejas|oreilles|耳
arms|arme armen arm|brazos brazo|bras|腕
tail|schweif schwanz|cola|queue|しっぽ 尻尾
child|enkel enkeln enkelin enkelkind enkelkindern|nieto nieta nietos|petit-fils petite-fille petits-enfants|孫
friend|freunde freundin|amiga amigos amigas|amie amis amies|友達 友人 仲間
stranger|fremder fremde fremden|desconocido extraño|inconnu étranger|見知らぬ人
villain|bösewicht schurke|villano|méchant_n|悪役
hero|held helden|héroe|héros|英雄 勇者
heroine|heldin|heroína|héroïne|ヒロイン
adventurer|abenteurer abenteurerin|aventurero aventurera|aventurier aventurière|冒険者
scientist|forscher forscherin|investigadora|chercheuse|研究者
a grandmother and a grandfather|großeltern|abuelitos|grands-parents|祖父母
maid|dienstmädchen magd|sirvienta|servante|メイド
butler|diener|mayordomo|majordome|執事
oni||||鬼
werewolf|werwolf|hombre_lobo|loup-garou|狼男
girl in a red hood|rotkäppchen|caperucita_roja|le_petit_chaperon_rouge|赤ずきん 赤ずきんちゃん
wizard|magier hexenmeister|brujo|magicien mage|魔術師 魔導士
knight|ritterin rittern|caballeros||
alley|gasse gassen seitengasse|callejón callejuela|ruelle|路地 路地裏
spotlight|scheinwerfer scheinwerferlicht|foco focos|projecteurs projecteur|スポットライト
harbour|kai pier steg|embarcadero|port quai|桟橋
shore|ufer seeufer flussufer|orilla|rive|岸 湖畔
beach|küste|costa orillas_del_mar|rivage|海辺
sea|hohe_see hoher_see|alta_mar|haute_mer large|沖
clearing|lichtung|claro_del_bosque|clairière|
swamp|sumpf moor|pantano|marais|沼
cliff|klippe klippen|acantilado|falaise|崖
dungeon|verlies kerker|mazmorra|cachot|地下牢 ダンジョン
attic|dachboden|desván ático|grenier|屋根裏
throne hall|thronsaal|sala_del_trono|salle_du_trône|玉座の間
full moon|vollmond|luna_llena|pleine_lune|満月
moonlight|mondlicht mondschein|luz_de_la_luna|clair_de_lune|月明かり 月光
candle|kerzenlicht kerzenschein|luz_de_las_velas luz_de_una_vela|lueur_des_bougies lueur_d'une_bougie|ろうそくの明かり
sunset|abendrot|puesta_de_sol ocaso|crépuscule coucher_du_soleil|夕焼け 夕暮れ 夕日
thunder|gewitter|tormenta_eléctrica|orage|雷雨 嵐
raining|regnet|llueve lloviendo|pleut|雨が降る
snowing|schneit|nieva nevando|neige_tombe|雪が降る
hilltop|hügel hügeln|colina cerro|colline|丘
dome|kuppel kuppeln|cúpula cúpulas|dôme dômes coupole coupoles|ドーム
factory|fabrik fabriken|fábrica fábricas|usine usines|工場
cathedral|kathedrale dom|catedral|cathédrale|大聖堂
mosque|moschee|mezquita|mosquée|モスク
chapel|kapelle|capilla|chapelle|礼拝堂
carousel|karussell|tiovivo carrusel|manège carrousel|メリーゴーランド
windmill|mühle|||
oasis|oase|oasis|oasis|オアシス
canyon|schlucht|cañón barranco|gorge gorges|峡谷
ruins|ruine ruinen burgruine|ruinas|ruines|遺跡
ruined|verfallen verfallene verfallenes verfallener baufällig|ruinoso ruinosa|en_ruine délabré délabrée|荒れ果てた
ship|wrack schiffswrack|naufragio pecio|épave|難破船
bookstore|buchladen buchhandlung|librería|librairie|本屋 書店
christmasmarket|weihnachtsmarkt christkindlmarkt|mercado_navideño mercado_de_navidad|marché_de_noël|クリスマスマーケット
eruption|vulkanausbruch|erupción_volcánica|éruption_volcanique|噴火
orbitalstation|raumstation weltraumstation|estación_espacial|station_spatiale|宇宙ステーション
overgrown|überwuchert überwucherte überwucherten überwuchertes zugewachsen bewachsen|cubierto_de_plantas cubierta_de_plantas|envahi_par_la_végétation recouvert_de_plantes|植物に覆われた
flooded|überflutet überflutete überfluteten überschwemmt|inundado inundada|inondé inondée|水没した
rusty|verrostet verrostetes verrosteter verrostete|||
cracked|gesprungen gesprungenes gesprungener gesprungenem zersprungen rissig|agrietado agrietada rajado|fissuré fissurée fêlé fêlée|ひび割れた
torn|zerrissen zerrissene zerrissenen zerfetzt zerfetzten|rasgado rasgada rasgadas|déchiré déchirée déchirées|破れた
messy|unordentlich unordentliches unaufgeräumt unaufgeräumtes|desordenado desordenada|en_désordre|散らかった
medieval|mittelalterlich mittelalterliche mittelalterliches mittelalterlicher|medieval|médiéval médiévale|中世の
futuristic|futuristisch futuristische futuristisches|futurista|futuriste|未来的な 未来の
erupting|ausbrechend ausbricht|en_erupción|en_éruption|噴火する
sneaking|schleicht schleichen schleichend|se_desliza|se_faufile se_glisse|忍び寄る
near|vorbei|||
shining|spiegelt|se_refleja|se_reflète|
water|wasser|||
catching|fängt fangen fangend|atrapa atrapando|attrape attrapant|を捕まえる
pointing|zeigt zeigen|señala señalando|pointe montre_du_doigt|を指さす
comforting|tröstet trösten tröstend|consuela consolando|console|を慰める
treating|heilt heilen behandelt|cura curando|soigne soignant|を治す
conjuring|zaubert zaubern beschwört beschwören|invoca invocando conjura|invoque invoquant|を召喚する
hammering|schmiedet schmieden schmiedend|forja forjando|forge_une forge_un|を鍛える
sleeping|träumt träumen träumend|sueña soñando|rêve rêvant|
shouting|ruft rufen rufend|llama|crie|
lifting|hebt heben hebend|levanta levantando|soulève soulevant|を持ち上げる
chasing|verfolgt verfolgen verfolgend|||
finding|entdeckt findet finden entdecken|descubre encuentra encontrando|découvre trouve trouvant|を見つける
following|folgt folgen folgend|sigue siguiendo|suit suivant|について行く
eating|probiert|prueba|goûte|
sewing|näht nähen nähend|cose cosiendo|coud cousant|を縫う
cleaning|putzt putzen putzend|limpia limpiando|nettoie nettoyant|を掃除する
bathing|badet baden badend|se_baña bañándose|se_baigne|
burning|brennt brennen glüht|arde ardiendo|brûle|燃える
falling|stürzt stürzen|||
driving|steuert steuern|||
holding||||を振る を振るう を振っている を振り回す を構える
ground|loch grube|hoyo agujero|trou|穴
rowing|rudert rudern rudernd|rema remando|rame ramant|を漕ぐ
spear|speer speere|||
dagger|dolch dolche|daga|dague|短剣
compass|kompass|brújula|boussole|羅針盤
treasure|schatzkiste|cofre|coffre|
spyglass|fernrohr|catalejo|longue-vue|望遠鏡
audience|publikum zuschauer|público|public|観客
hiding||esconde escondiendo escondido escondida|se_cache|
swimming||nada|nage|
together|nebeneinander|uno_al_lado_del_otro|côte_à_côte|並んで
edge|rand|borde|bord|
faraway|fern|lejano lejana|lointain lointaine|遠くの
`;
