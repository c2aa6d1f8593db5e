/** Whoever tales are full of, how they look and what they wear: English, then German, Spanish, French and Japanese, as in `ROWS`. */
export const FOLKLORE = `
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
