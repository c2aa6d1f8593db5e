/** In the format of `PROMPT_DICTIONARY`. */
export const ACTION_TRANSLATIONS = `
feeding|füttert füttern fütternd|alimenta alimentando alimentan dando_de_comer_a da_de_comer_a|nourrit nourrissant nourrissent donne_à_manger_aux donne_à_manger_à donnant_à_manger_aux|に餌をやる に餌をあげる
petting|streichelt streicheln streichelnd|acaricia acariciando|caresse caressant|を撫でる を撫でている
fishing|angelt angeln angelnd fischt|pescando pesca|pêche_à_la_ligne pêchant|釣りをしている 釣りをする 魚を釣る 魚を釣っている
painting|malt malen malend zeichnet|pinta pintando pintan dibuja dibujando|peint peignant dessine dessinant|を描く を描いている
photographing|fotografiert fotografieren|fotografía_a fotografiando|photographie_un photographiant|
singing|singt singen singend|canta cantando cantan|chante chantant chantent|歌っている 歌う
writing|schreibt schreiben schreibend|escribe escribiendo escriben|écrit écrivant|を書く を書いている
baking|backt backen backend bäckt|hornea horneando hornean|prépare cuit|を焼く を焼いている
building|baut bauen bauend|construye construyendo construyen|construit construisant construisent|
digging|gräbt graben_verb grabend vergräbt vergrabend|cava cavando entierra enterrando|creuse creusant enterre enterrant|掘っている 掘る
sweeping|fegt fegen kehrt|barre barriendo|balaie balayant|掃除している
pushing|schiebt schieben schiebend|empuja empujando|pousse poussant|を押す を押している
pulling|zieht ziehen ziehend|tira_de tirando_de|tire tirant|を引く を引いている
throwing|wirft werfen werfend|lanza lanzando tira|lance lançant jette|を投げる を投げている
juggling|jongliert jonglieren|malabares malabareando|jongle jonglant|
climbing|klettert klettern kletternd|escala escalando trepa trepando|escalade grimpe grimpant|登っている 登る
kneeling|kniet knien kniend|arrodillado arrodillada|agenouillé agenouillée|ひざまずく
praying|betet beten betend|reza rezando|prie priant|祈っている 祈る
meditating|meditiert meditieren|medita meditando|médite méditant|瞑想している 瞑想する
swimming|schwimmt schwimmen schwimmend|nada_verbo nadando nadan|nage nageant nagent|泳いでいる 泳ぐ
watching|beobachtet beobachten betrachtet schaut schauen|mira mirando miran observa|regarde regardant regardent|を見ている を見る
chasing|jagt jagen jagend|persigue persiguiendo|poursuit poursuivant chasse|を追いかける を追いかけている
picking|pflückt pflücken sammelt|recoge recogiendo recolecta|cueille cueillant ramasse|を摘む を摘んでいる
planting|pflanzt pflanzen_verb|planta_un plantando|plante_un plantant|
watering|gießt gießen|riega regando|arrose arrosant|に水をやる
shooting|schießt schießen|dispara disparando|tire_une|
knitting|strickt stricken strickend|teje tejiendo|tricote tricotant|編み物をしている 編み物をする
howling|heult heulend heulen|aúlla aullando|hurle hurlant|吠えている 遠吠えする
stirring|rührt rühren umrührt|remueve removiendo revuelve|remue remuant|
hiding|versteckt_sich versteckt|se_esconde escondido escondida|caché cachée se_cache|隠れている
breathing|speit spuckt speiend|escupe escupiendo|crache crachant|を吐く を吐いている
drinking|trinken|beben|boivent|
viking|wikinger|vikingo|vikings|バイキング
opening|öffnet öffnen|abre abriendo|ouvre ouvrant|を開ける を開けている
rescuing|rettet|rescata rescatando|sauve sauvant|を助ける を助けている
kissing|küsst küssen küssend|besa besando besan|embrasse_un embrasse_une embrasse_la embrasse_le embrasse_sa embrasse_son s_embrassent embrassant|キスしている キスする
pouring|schenkt_ein gießt_ein|sirve sirviendo|verse versant|
repairing|repariert reparieren|repara reparando arregla|répare réparant|を修理する を修理している
hugging|umarmt|abraza_a|serre_dans_ses_bras|を抱いている を抱いた を抱く を抱える
picture|bild gemälde|cuadro pintura_n|tableau|絵
against|gegen|contra|contre|
smelling|riecht riechen riechend|huele oliendo|sent_une respire_une|の匂いを嗅ぐ
washing|wäscht waschen waschend|lava lavando|lave lavant|を洗う を洗っている
easel|staffelei|caballete|chevalet|イーゼル
a spear|mit_speer|una_lanza su_lanza|une_lance sa_lance|
woman warrior|kriegerin|guerrera|guerrière|女戦士
sword|säbel degen|sable|sabre|サーベル
made of ice|aus_eis|de_hielo|de_glace en_glace|氷の
combing|kämmt kämmen bürstet|peina peinando peinan cepilla|peigne coiffe peignant brosse|をとかす をとかしている
shaving|rasiert rasieren|afeita afeitando|rase rasant|剃っている 剃る
kissing|gibt_einen_kuss|le_da_un_beso_a da_un_beso_a dando_un_beso_a|donne_un_baiser_à fait_un_bisou_à|
cutting|schneidet schneiden schneidend|corta cortando cortan|coupe coupant coupent|を切る を切っている
ironing|bügelt bügeln|plancha_la planchando|repasse repassant|アイロンをかける
vacuuming|saugt staubsaugt|aspira|passe_l_aspirateur|掃除機をかける
milking|melkt melken|ordeña ordeñando|trait_une trayant|乳搾り
fishing||pescar|pêcher|
`;
