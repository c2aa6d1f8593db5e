/** In the format of `PROMPT_DICTIONARY`. */
export const FAIRY_TALE_CHARACTER_TRANSLATIONS = `
axe|streitaxt kriegsaxt doppelaxt|hacha_de_guerra hacha_de_batalla|hache_de_guerre hache_de_combat|戦斧
hammer|kriegshammer streithammer|martillo_de_guerra|marteau_de_guerre|
wilted|verwelkt verwelkte verwelkter verwelktes verwelkten|marchita marchito marchitas|fané fanée flétri flétrie|枯れた しおれた
half-eaten|angebissen angebissener angebissenes angebissene angebissenen|mordida mordido|entamé entamée croqué croquée|食べかけの
egyptian|ägyptisch ägyptische ägyptischer ägyptischen|egipcia egipcio|égyptienne égyptien|エジプトの
roman|römisch römische römischer römischen|romana romano|romaine romain|ローマの
sarcophagus|sarkophag|sarcófago|sarcophage|石棺
hall|halle saal festsaal|sala_grande salón_del_trono|grande_salle|広間
goblet|kelch pokal|cáliz copa|calice coupe|聖杯
chest|truhe|baúl arcón|coffre_en_bois|長持
tooth|zahn zähne|diente dientes_sueltos|dent|歯
ticket|fahrkarte eintrittskarte|billete entrada|ticket|切符
doghouse|hundehütte|caseta_del_perro|niche|犬小屋
candelabra|kerzenleuchter leuchter|candelabro|candélabre chandelier|燭台
haystack|heuhaufen|pajar|meule_de_foin botte_de_foin|干し草
saddle|sattel|silla_de_montar|selle|鞍
safe|tresor|caja_fuerte|coffre-fort|金庫
soap|seife|jabón|savon|石鹸
towel|handtuch|toalla|serviette|タオル
icicle|eiszapfen|carámbano|stalactite_de_glace|つらら
stonebridge|steinbrücke|puente_de_piedra|pont_de_pierre|石橋
witchhat|hexenhut zauberhut|sombrero_de_bruja|chapeau_de_sorcière|魔女の帽子
rockinghorse|schaukelpferd|caballito_balancín|cheval_à_bascule|揺り木馬
weddingcake|hochzeitstorte|tarta_de_boda|gâteau_de_mariage pièce_montée|ウェディングケーキ
message in a bottle|flaschenpost|mensaje_en_una_botella|bouteille_à_la_mer|
crusader|kreuzritter tempelritter|cruzado templario|croisé templier|十字軍
sheikh|scheich|jeque|cheikh|
sheriff|sheriff|sheriff|shérif|保安官
punk|punk|punk|punk|パンク
acrobat|akrobat akrobatin|acróbata|acrobate|曲芸師
priest|priester pfarrer|cura sacerdote|prêtre curé|神父
bishop|bischof|obispo|évêque|司教
legionary|legionär|legionario|légionnaire|
cossack|kosake|cosaco|cosaque|
piper|dudelsackspieler|gaitero|joueur_de_cornemuse|
hunchback|buckliger|jorobado|bossu|
stainedglass|buntglasfenster kirchenfenster|vidriera|vitrail|ステンドグラス
attacked|angegriffen|atacado atacada|attaqué attaquée|襲われた 襲われる
dressed as|verkleidet_als|disfrazado_de disfrazada_de|déguisé_en déguisée_en|
hansel and gretel|hänsel_und_gretel|hansel_y_gretel|hansel_et_gretel|ヘンゼルとグレーテル
autumn leaves|herbstlaub laub|hojas_de_otoño|feuilles_mortes|落ち葉
beer|met|hidromiel|hydromel|
music box|spieluhr spieldose|caja_de_música|boîte_à_musique|オルゴール
broken|kaputt kaputter kaputte kaputtes kaputten zerbrochen zerbrochener zerbrochene zerbrochenes zerbrochenen|roto rota rotos rotas|cassé cassée brisé brisée|割れた 壊れた 折れた
rusty|rostig rostiger rostige rostiges rostigen|oxidado oxidada oxidados|rouillé rouillée|錆びた さびた
flying carpet|fliegender_teppich fliegenden_teppich|alfombra_voladora alfombra_mágica|tapis_volant|空飛ぶ絨毯
quill|schreibfeder|pluma_de_ganso|plume_d'oie|羽ペン
cradle|wiege|cuna|berceau|ゆりかご
chain|eisenkette ketten|cadena cadenas|chaîne chaînes|鎖
handcuffs|handschellen|esposas_de_policía|menottes|手錠
altar|altar|altar|autel|祭壇
bloody|blutig blutiges blutige blutiger blutigen|ensangrentado ensangrentada|ensanglanté ensanglantée|血まみれの
spilled|verschüttet verschüttetes verschütteter umgekippt umgekipptes umgekippter|derramado derramada volcado volcada|renversé renversée|こぼれた
nun|nonne|monja|nonne religieuse|修道女 シスター
pharaoh|pharao|faraón|pharaon|ファラオ
sultan|sultan|sultán|sultan|スルタン
gladiator|gladiator gladiatoren|gladiador|gladiateur|剣闘士
jester|hofnarr narr|bufón|bouffon|道化師
tiara|diadem tiara|tiara diadema|diadème tiare|ティアラ
flamenca|flamencotänzerin|flamenca|danseuse_de_flamenco|フラメンコダンサー
nose|nase|nariz|nez|鼻
wart|warze warzen|verruga verrugas|verrue verrues|いぼ
crooked|krumm krumme krummer krummen|torcida torcido|crochu crochue|曲がった
velvet|samt|terciopelo|velours|ベルベットの ベルベット
leather|leder|cuero|cuir|革の 革
silk|seide|seda|soie|絹の 絹
in love|verliebt verliebte verliebter verliebtes|enamorado enamorada enamorados|amoureux amoureuse|恋する
ogre|oger|ogro|ogre|オーガ 人食い鬼
beer|bierkrug krug|jarra_de_cerveza|chope|ジョッキ
basement|klosterkeller keller weinkeller|sótano bodega|cave_à_vin|地下室
elegant|elegant eleganter elegante elegantes eleganten|elegante|élégant élégante|優雅な
ballroom|maskenball|baile_de_máscaras|bal_masqué|舞踏会
bald|glatzköpfig glatzköpfiger glatze kahl kahler|calvo calva|chauve|禿げた
eyepatch|augenklappe|parche parche_en_el_ojo|cache-œil bandeau_sur_l'œil|眼帯の 眼帯
horns|hörner hörnern|cuernos|cornes|角
bearded|bärtig bärtiger bärtige bärtigen|barbudo barbuda|barbu barbue|ひげ面の
moustached|schnurrbärtig schnurrbärtiger schnurrbärtige schnurrbärtigen schnauzbärtig schnauzbärtiger schnauzbärtigen|bigotudo bigotudos|moustachu moustachus|口ひげの
freckled|sommersprossig sommersprossiger sommersprossige sommersprossiges|pecoso pecosa|tacheté|そばかすの
wrinkled|faltig faltiger faltige runzlig runzliger runzlige|arrugado arrugada|ridé ridée|しわだらけの
tattooed|tätowiert tätowierter tätowierte tätowierten|tatuado tatuada|tatoué tatouée|
chubby|pummelig pummeliger pummelige pummeliges mollig mollige rundlich rundlicher rundliche|regordete rechoncho rechoncha rollizo|potelé potelée dodu dodue joufflu joufflue grassouillet|ぽっちゃりした
slender|schlank schlanker schlanke schlankes schlanken|esbelto esbelta|svelte élancé élancée|すらりとした
pale|blass blasser blasse blasses bleich bleicher bleiche|pálido pálida|pâle|青白い
tanned|gebräunt gebräunter gebräunte braungebrannt braungebrannter braungebrannte|bronceado bronceada|bronzé bronzée|日焼けした
white-haired|weißhaarig weißhaariger weißhaarige|canoso canosa|chenu|
gray-haired|grauhaarig grauhaariger grauhaarige||grisonnant grisonnante|
black-haired|schwarzhaarig schwarzhaariger schwarzhaarige||
dark-haired|dunkelhaarig dunkelhaariger dunkelhaarige|pelinegro pelinegra|
blonde|blondhaarig blondhaariger blondhaarige||blondinet blondinette|
taking bread|holt_brot nimmt_brot|saca_pan sacando_pan saca_el_pan|sort_du_pain sort_le_pain sortant_du_pain|
out of the oven|aus_dem_ofen aus_dem_backofen|del_horno|du_four|
stepmother|stiefmutter|madrastra|belle-mère marâtre|継母
angel with black wings|gefallener_engel gefallenen_engel|ángel_caído|ange_déchu|堕天使
elf warrior|elfenkriegerin elfenkrieger|||エルフの戦士
braided|geflochten geflochtene geflochtener geflochtenen geflochtenem|trenzado trenzada trenzados|tressé tressée tressés|編んだ
ugly|hässlich hässliche hässlicher hässliches hässlichen|feo fea|laid laide moche|醜い
terrible|schrecklich schreckliche schrecklicher schreckliches furchtbare furchtbarer|terrible espantoso aterrador aterradora|terrible effrayant effrayante terrifiant|恐ろしい
rags|lumpen|harapos andrajos|haillons guenilles|ぼろ
wooden|hölzern hölzerne hölzerner hölzernes hölzernen|de_madera|en_bois de_bois|木製の
silver hair||||銀髪の 銀髪
black hair||||黒髪の 黒髪
red hair||||赤毛の 赤毛 赤髪の 赤髪
white hair||||白髪の 白髪
blue hair||||青髪の 青髪
catgirl||||猫耳の少女 猫耳少女
club|keule eisenkeule|porra garrote|massue gourdin|金棒 棍棒
`;
