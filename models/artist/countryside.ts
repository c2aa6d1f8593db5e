/** Parts of landscapes: English, German, Spanish, French, Japanese. */
export const LANDSCAPE_TRANSLATIONS = `
valley|tal täler bergtal|valle valles|vallée vallées|谷 渓谷
between|zwischen|entre|entre|の間の の間に
stream|bach bäche waldbach bergbach|arroyo riachuelo|ruisseau|小川
forest edge|waldrand|linde_del_bosque borde_del_bosque|lisière_de_la_forêt lisière|森のはずれ
swamp|sumpf sümpfe|pantano ciénaga|marais marécage|沼 湿地
deep gorge|tiefe_schlucht tiefen_schlucht klamm|barranco_profundo desfiladero|gorge_profonde ravin|深い谷 峡谷
mountain top|berggipfel gipfel|cima cumbre|sommet|山頂 頂上
cornfield|maisfeld|maizal|champ_de_maïs|とうもろこし畑
camp|heerlager zeltlager lager|campamento|campement|野営地
ropebridge|hängebrücke seilbrücke|puente_colgante|pont_suspendu|吊り橋
deep|tief tiefe tiefen tiefer tiefes|profundo profunda|profond profonde|深い
gloomy|düster düstere düsteren düsterer düsteres|sombrío sombría lúgubre|lugubre|薄暗い
cozy|behaglich|acogedor acogedora|chaleureux chaleureuse|居心地の良い
snowy|schneebedeckt schneebedeckte schneebedeckten schneebedeckter schneebedeckter|nevadas nevados|enneigées enneigés|雪に覆われた
low tide|ebbe|marea_baja|marée_basse|引き潮 干潮
meadow|wiese wiesen weide|pradera|prairie pré|草原 牧草地
fjord|fjord fjorden|fiordo|fjord|フィヨルド
northern lights|nordlichter nordlicht polarlichter polarlicht|aurora_boreal auroras_boreales|aurore_boréale aurores_boréales|オーロラ
seen|gesehen|visto|vue vu|見える
warm light|warmes_licht|luz_cálida|lumière_chaude lumière_chaleureuse|暖かい光 あたたかい光
cabin in the mountains|berghütte almhütte|cabaña_de_montaña refugio_de_montaña|chalet refuge_de_montagne|山小屋
at the end of|am_ende|al_final_de al_fondo_de|au_bout_de au_fond_de|の果てに の端に
path|weg pfad waldweg feldweg|sendero camino|sentier chemin|小道 道
trench|schützengraben|trinchera|tranchée|塹壕
pier|steg bootssteg anlegesteg|muelle embarcadero|ponton jetée|桟橋
torii|torii|torii|torii|鳥居
rocky|felsig felsige felsigen felsiger|rocoso rocosa|rocheux rocheuse|岩だらけの 岩の
tokyo|tokio|tokio|tokyo|東京
paris|paris|parís|paris|パリ
london|london|londres|londres|ロンドン
newyork|new_york|nueva_york|new_york|ニューヨーク
venice|venedig|venecia|venise|ヴェネツィア ベネチア
rome|rom|roma|rome|ローマ
moscow|moskau|moscú|moscou|モスクワ
athens|athen|atenas|athènes|アテネ
egypt|ägypten|egipto|égypte|エジプト
columngate|brandenburger_tor|puerta_de_brandeburgo|porte_de_brandebourg|ブランデンブルク門
liberty|freiheitsstatue|estatua_de_la_libertad|statue_de_la_liberté|自由の女神
colosseum|kolosseum|coliseo|colisée|コロッセオ
sphinx|sphinx|esfinge|sphinx|スフィンクス
kyoto|kyoto|kioto|kyoto|京都
surface|oberfläche|superficie|surface|表面
alone||solo||
old|||vieil|
eating dinner||cenando cena|dînent dîne dînant|
mountain||||富士山
temple||||五重塔
rockingchair|schaukelstuhl|mecedora|chaise_à_bascule fauteuil_à_bascule|ロッキングチェア
shipdeck|schiffsbug bug_des_schiffs bug_eines_schiffs|proa_del_barco proa_de_un_barco proa|proue_de_son_navire proue_du_navire proue_d'un_navire proue|船首
market square|marktplatz|plaza_del_mercado plaza_mayor|place_du_marché|市場の広場
hill|hügel anhöhe|colina cerro|colline|丘
`;
