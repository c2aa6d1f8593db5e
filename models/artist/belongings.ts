/** Everyday and fairy-tale things: English, then German, Spanish, French, Japanese, Italian and Portuguese. */
export const EVERYDAY_THING_TRANSLATIONS = `
bracelet|armband armreif|pulsera brazalete|bracelet|腕輪 ブレスレット|braccialetto bracciale|pulseira bracelete
brooch|brosche|broche|broche|ブローチ|spilla|broche
earring|ohrring ohrringe|pendiente pendientes arete|boucle_d'oreille boucles_d'oreilles|イヤリング|orecchino orecchini|brinco brincos
guillotine|guillotine fallbeil|guillotina|guillotine|ギロチン|ghigliottina|guilhotina
gallows|galgen|horca patíbulo|potence gibet|絞首台|forca patibolo|forca
obelisk|obelisk|obelisco|obélisque|オベリスク|obelisco|obelisco
urn|urne|urna|urne|骨壷|urna|urna
oar|ruder paddel|remo remos|rame pagaie|櫂|remo remi|remo remos
wallet|geldbörse brieftasche portemonnaie|cartera billetera|portefeuille|財布|portafoglio|carteira
calendar|kalender|calendario|calendrier|カレンダー|calendario|calendário
coal|kohle kohlen|carbón|charbon|石炭|carbone|carvão
dreamcatcher|traumfänger|atrapasueños|attrape-rêves|ドリームキャッチャー|acchiappasogni|apanhador_de_sonhos
easteregg|osterei ostereier|huevo_de_pascua huevos_de_pascua|œuf_de_pâques œufs_de_pâques|イースターエッグ|uovo_di_pasqua|ovo_de_páscoa
engine|motor|motor|moteur|エンジン|motore|motor
fossil|fossil fossilien|fósil|fossile|化石|fossile|fóssil
gasmask|gasmaske|máscara_de_gas|masque_à_gaz|ガスマスク|maschera_antigas|máscara_de_gás
hairbrush|haarbürste|cepillo_de_pelo|brosse_à_cheveux|ヘアブラシ|spazzola|escova_de_cabelo
lighter|feuerzeug|encendedor mechero|briquet|ライター|accendino|isqueiro
matches|streichholz streichhölzer zündhölzer|cerillas fósforos|allumettes allumette|マッチ|fiammiferi fiammifero|fósforos
metronome|metronom|metrónomo|métronome|メトロノーム|metronomo|metrônomo
mousetrap|mausefalle|ratonera|souricière piège_à_souris|ねずみ捕り|trappola_per_topi|ratoeira
nutcracker|nussknacker|cascanueces|casse-noisette|くるみ割り人形|schiaccianoci|quebra-nozes
paperboat|papierboot papierschiff papierschiffchen|barco_de_papel barquito_de_papel|bateau_en_papier|紙の船|barchetta_di_carta|barquinho_de_papel barco_de_papel
papercrane|papierkranich origami-kranich|grulla_de_papel|grue_en_papier|折り鶴|gru_di_carta|tsuru_de_papel
passport|reisepass|pasaporte|passeport|パスポート|passaporto|passaporte
pearl|perle perlen|perla perlas|perle perles|真珠|perla perle|pérola pérolas
pills|tabletten pillen|pastillas píldoras|pilules comprimés|薬 錠剤|pillole|pílulas comprimidos
pram|kinderwagen|cochecito cochecito_de_bebé|poussette landau|ベビーカー|passeggino carrozzina|carrinho_de_bebê
rollerskate|rollschuh rollschuhe|patines_de_ruedas|patins_à_roulettes|ローラースケート|pattini_a_rotelle|patins
sandal|sandale sandalen|sandalia sandalias|sandale sandales|サンダル|sandalo sandali|sandália sandálias
slingshot|steinschleuder|tirachinas honda|lance-pierre|パチンコ玉|fionda|estilingue
spinningtop|kreisel|peonza trompo|toupie|独楽|trottola|pião
sundial|sonnenuhr|reloj_de_sol|cadran_solaire|日時計|meridiana|relógio_de_sol
tambourine|tamburin|pandereta|tambourin|タンバリン|tamburello|pandeiro
boomerang|bumerang|bumerán|boomerang|ブーメラン|boomerang|bumerangue
bagpipe|dudelsack|gaita|cornemuse|バグパイプ|cornamusa zampogna|gaita_de_foles
bullet|patrone pistolenkugel|bala balas|cartouche|弾丸|proiettile proiettili|bala_de_revólver
dollhouse|puppenhaus|casa_de_muñecas|maison_de_poupée|ドールハウス|casa_delle_bambole|casa_de_bonecas
speaker|lautsprecher|altavoz|haut-parleur|スピーカー|altoparlante|alto-falante
tire|autoreifen reifen|neumático|pneu|タイヤ|pneumatico gomma|pneu
yarn|wollknäuel garn|ovillo ovillo_de_lana|pelote pelote_de_laine|毛糸|gomitolo gomitolo_di_lana|novelo novelo_de_lã
anvil|amboss|yunque|enclume|金床|incudine|bigorna
cart|karren handkarren|carreta carro_de_madera|charrette|荷車|carretto carro_di_legno|carroça
tray|tablett|bandeja|plateau|お盆|vassoio|bandeja
cross|kreuz holzkreuz|cruz|croix|十字架|croce|cruz
machine|maschine|máquina|machine|機械|macchinario|máquina
curtain|vorhang vorhänge|cortina cortinas|rideau rideaux|カーテン|tenda_rossa sipario|cortina cortinas
trident|dreizack|tridente|trident|三叉槍|tridente|tridente
rifle|gewehr flinte|rifle escopeta fusil|fusil carabine|ライフル 銃|fucile|fuzil espingarda
inkpot|tintenfass|tintero|encrier|インク壺|calamaio|tinteiro
firewood|brennholz feuerholz|leña|bois_de_chauffage bûches|薪|legna legna_da_ardere|lenha
handfan|fächer|abanico|éventail|扇子 扇|ventaglio|leque
fireball|feuerball|bola_de_fuego|boule_de_feu|火の玉|palla_di_fuoco|bola_de_fogo
rosebush|rosenbusch rosenstrauch|rosal|rosier buisson_de_roses|薔薇の木|roseto cespuglio_di_rose|roseira
griffin|greif|grifo|griffon|グリフォン|grifone|grifo
horseshoe|hufeisen|herradura|fer_à_cheval|蹄鉄|ferro_di_cavallo|ferradura
cello|cello|violonchelo|violoncelle|チェロ|violoncello|violoncelo
greenhouse|gewächshaus|invernadero|serre|温室|serra|estufa
wateringcan|gießkanne|regadera|arrosoir|じょうろ|annaffiatoio|regador
grandfatherclock|standuhr|reloj_de_péndulo|horloge_de_parquet|柱時計|pendola orologio_a_pendolo|relógio_de_pêndulo
spiderweb|spinnennetz spinnweben|telaraña telarañas|toile_d'araignée|蜘蛛の巣|ragnatela|teia_de_aranha
typewriter|schreibmaschine|máquina_de_escribir|machine_à_écrire|タイプライター|macchina_da_scrivere|máquina_de_escrever
phonebox|telefonzelle|cabina_telefónica|cabine_téléphonique|電話ボックス|cabina_telefonica|cabine_telefônica
paperplane|papierflieger|avión_de_papel|avion_en_papier|紙飛行機|aeroplano_di_carta aereo_di_carta|avião_de_papel
shoppingcart|einkaufswagen|carrito_de_compras|caddie chariot_de_courses|買い物カート|carrello_della_spesa|carrinho_de_compras
acorn|eichel nuss nüsse haselnuss walnuss|bellota nuez avellana|gland noisette noix|どんぐり 木の実|ghianda noce nocciola|bolota noz avelã
tallgrass|schilf hohes_gras|hierba_alta|hautes_herbes|すすき|erba_alta|capim
binoculars|fernglas|prismáticos binoculares|jumelles_de_théâtre|双眼鏡|binocolo|binóculos
bomb|bombe|bomba|bombe|爆弾|bomba|bomba
bone|knochen|hueso huesos|os_de_chien ossement|骨|osso ossa|osso ossos
brain|gehirn|cerebro|cerveau|脳|cervello|cérebro
cannon|kanone|cañón|canon|大砲|cannone|canhão
chandelier|kronleuchter|araña_de_cristal candelabro_de_techo|lustre|シャンデリア|lampadario|lustre
washer|waschmaschine|lavadora|machine_à_laver|洗濯機|lavatrice|máquina_de_lavar
garlic|knoblauch|ajo ajos|ail|にんにく|aglio|alho
lipstick|lippenstift|pintalabios lápiz_labial|rouge_à_lèvres|口紅|rossetto|batom
padlock|vorhängeschloss|candado|cadenas|南京錠|lucchetto|cadeado
magnet|magnet|imán|aimant|磁石|calamita magnete|ímã
wheelbarrow|schubkarre|carretilla|brouette|手押し車|carriola|carrinho_de_mão
mailbox|briefkasten|buzón|boîte_aux_lettres|ポスト 郵便受け|cassetta_delle_lettere|caixa_de_correio
microscope|mikroskop|microscopio|microscope|顕微鏡|microscopio|microscópio
parachute|fallschirm|paracaídas|parachute|パラシュート|paracadute|paraquedas
pretzel|brezel|pretzel|bretzel|プレッツェル|pretzel|pretzel
rollercoaster|achterbahn|montaña_rusa|montagnes_russes|ジェットコースター|montagne_russe|montanha-russa
scorpion|skorpion|escorpión alacrán|scorpion|蠍 サソリ|scorpione|escorpião
toothbrush|zahnbürste|cepillo_de_dientes|brosse_à_dents|歯ブラシ|spazzolino|escova_de_dentes
flashlight|taschenlampe|linterna_de_mano|lampe_torche lampe_de_poche|懐中電灯|torcia_elettrica|lanterna_elétrica
trafficlight|ampel|semáforo|feu_rouge feu_de_signalisation|信号機|semaforo|semáforo
whistle|trillerpfeife|silbato|sifflet|笛吹き|fischietto|apito
pool|schwimmbad schwimmbecken|piscina|piscine|プール|piscina|piscina
trousers|hose hosen|pantalones pantalón|pantalon|ズボン|pantaloni|calças
beaver|biber|castor|castor|ビーバー|castoro|castor
sloth|faultier|perezoso_de_tres_dedos|paresseux|ナマケモノ|bradipo|bicho-preguiça
katana|katana|katana|katana|日本刀 刀|katana|katana
cutlass|entersäbel säbel|sable|sabre|サーベル|sciabola|sabre
comb|kamm|peine|peigne_à_cheveux|櫛|pettine|pente
sack|jutesack geldsack|saco|sac_de_toile|麻袋|sacco|saco
shuriken|wurfstern|estrella_ninja|étoile_de_ninja shuriken|手裏剣|stella_ninja|estrela_ninja
dragonegg|drachenei dracheneier|huevo_de_dragón|œuf_de_dragon|竜の卵 ドラゴンの卵|uovo_di_drago|ovo_de_dragão
explosion|explosion|explosión|explosion|爆発|esplosione|explosão
rockingchair|schaukelstuhl|mecedora|fauteuil_à_bascule|揺り椅子 ロッキングチェア|sedia_a_dondolo|cadeira_de_balanço
gateway|stadttor burgtor torbogen|portal portón|portail|門|cancello portale|portão
knife|messer|cuchillo|couteau|包丁 ナイフ|coltello|faca
cane|gehstock spazierstock krückstock|bastón|canne|杖をついた|bastone|bengala
lioness|löwin|leona|lionne|雌ライオン|leonessa|leoa
trex|tyrannosaurus|tiranosaurio|tyrannosaure|ティラノサウルス|tirannosauro|tiranossauro
meerkat|erdmännchen|suricata|suricate|ミーアキャット|suricato|suricato
hydra|hydra|hidra|hydre|ヒュドラ|idra|hidra
cerberus|zerberus|cancerbero|cerbère|ケルベロス|cerbero|cérbero
bluebird|blaumeise|pájaro_azul|mésange|青い鳥|uccellino_azzurro|pássaro_azul
fishbowl|goldfischglas aquarium|pecera acuario|bocal_à_poissons aquarium|金魚鉢|acquario boccia_dei_pesci|aquário
biplane|doppeldecker|biplano|biplan|複葉機|biplano|biplano
jackolantern|halloweenkürbis kürbislaterne|calabaza_de_halloween|citrouille_d'halloween|ハロウィンかぼちゃ|zucca_di_halloween|abóbora_de_halloween
icelolly|eis_am_stiel|polo paleta_de_hielo|glace_à_l'eau|アイスキャンディー|ghiacciolo|picolé
pizzaslice|pizzastück|porción_de_pizza|part_de_pizza|ピザの一切れ|fetta_di_pizza|fatia_de_pizza
whisky|whisky schnaps rum|ron whisky|rhum whisky|ウイスキー|rum whisky|uísque rum
envelope|briefumschlag|sobre_de_carta|enveloppe|封筒|busta busta_da_lettere|envelope
pirateflag|piratenflagge totenkopfflagge|bandera_pirata|drapeau_pirate|海賊旗|bandiera_pirata|bandeira_pirata
piggybank|sparschwein|hucha alcancía|tirelire|貯金箱|salvadanaio|cofrinho
drinkinghorn|trinkhorn methorn|cuerno_para_beber|corne_à_boire|角杯|corno_per_bere|chifre_de_beber
chainsaw|kettensäge|motosierra|tronçonneuse|チェーンソー|motosega|motosserra
magicmirror|zauberspiegel|espejo_mágico|miroir_magique|魔法の鏡|specchio_magico|espelho_mágico
clocktower|uhrturm uhrenturm|torre_del_reloj|tour_de_l'horloge|時計塔|torre_dell'orologio|torre_do_relógio
wizardtower|zaubererturm zauberturm|torre_del_mago|tour_du_sorcier|魔法使いの塔|torre_del_mago|torre_do_mago
electricguitar|e-gitarre|guitarra_eléctrica|guitare_électrique|エレキギター|chitarra_elettrica|guitarra_elétrica
lizard|eidechse|lagarto lagartija|lézard|トカゲ|lucertola|lagarto
palette|farbpalette|paleta_de_pintor|palette_de_peintre|パレット|tavolozza|paleta_de_pintor
wrench|schraubenschlüssel|llave_inglesa|clé_anglaise clé_à_molette|スパナ|chiave_inglese|chave_inglesa
scythe|sense sichel|guadaña hoz|faux faucille|大鎌|falce|foice
rake|rechen harke|rastrillo|râteau|熊手|rastrello|ancinho
whip|peitsche|látigo|fouet|鞭|frusta|chicote
syringe|spritze|jeringa jeringuilla|seringue|注射器|siringa|seringa
megaphone|megafon|megáfono|mégaphone|メガホン|megafono|megafone
harmonica|mundharmonika|armónica|harmonica|ハーモニカ|armonica|gaita_de_boca
roundshield|rundschild|escudo_redondo|bouclier_rond|円い盾|scudo_rotondo|escudo_redondo
genielamp|wunderlampe|lámpara_mágica lámpara_del_genio|lampe_merveilleuse lampe_magique|魔法のランプ|lampada_magica|lâmpada_mágica
blanket|decke wolldecke|manta cobija|couverture|毛布|coperta|cobertor
bush|busch gebüsch|arbusto|buisson|茂み|cespuglio|arbusto
mansion|villa herrenhaus anwesen|mansión|manoir|屋敷|villa|mansão
longship|wikingerschiff drachenboot langschiff|barco_vikingo drakkar|drakkar bateau_viking|バイキング船|nave_vichinga|navio_viking
sphinx|sphinx|esfinge|sphinx|スフィンクス|sfinge|esfinge
portal|portal|portal_mágico|portail_magique|ポータル|portale_magico|portal_mágico
vendingmachine|automat getränkeautomat|máquina_expendedora|distributeur|自動販売機 自販機|distributore_automatico|máquina_de_venda
marketstand|marktstand|puesto_de_mercado|étal|屋台|bancarella|barraca
wantedposter|steckbrief fahndungsplakat|cartel_de_se_busca|avis_de_recherche|手配書|manifesto_ricercato|cartaz_de_procurado
broom|besen hexenbesen|escoba|balai|箒 ほうき|scopa|vassoura
coatrack|garderobenständer kleiderständer|perchero|portemanteau|コート掛け|appendiabiti|cabideiro
open|offen offenes offener offene geöffnet geöffnetes aufgeschlagen aufgeschlagenes|abierto abierta|ouvert ouverte|開いた|aperto aperta|aberto aberta
closed|geschlossen geschlossenes geschlossene|cerrado cerrada|fermé fermée|閉じた|chiuso chiusa|fechado fechada
letters|buchstaben schriftzeichen|letras|lettres_brillantes|文字|lettere_luminose|letras
goldpile|goldhaufen haufen_gold goldberg|montón_de_oro montaña_de_oro pila_de_oro|tas_d'or montagne_d'or|金貨の山|mucchio_di_monete|monte_de_moedas
glass|gläsern gläserner gläsernen gläsernes|de_cristal de_vidrio|de_verre en_verre|ガラスの|di_vetro|de_vidro
flytrap|fleischfressende_pflanze|planta_carnívora|plante_carnivore|食虫植物|pianta_carnivora|planta_carnívora
bullfighter|stierkämpfer torero|torero matador|torero matador|闘牛士|torero|toureiro
beggar|bettler bettlerin|mendigo mendiga|mendiant mendiante|乞食|mendicante|mendigo mendiga
widow|witwe|viuda|veuve|未亡人|vedova|viúva
servant|diener dienerin knecht|sirviente criado criada|serviteur servante|召使い|servo servitore|servo criado
hermit|einsiedler eremit|ermitaño|ermite|隠者|eremita|eremita
mercenary|söldner söldnerin|mercenario mercenaria|mercenaire|傭兵|mercenario|mercenário
paladin|paladin|paladín|paladin|聖騎士|paladino|paladino
barbarian|barbar barbarin|bárbaro bárbara|barbare|蛮族|barbaro barbara|bárbaro
necromancer|nekromant totenbeschwörer|nigromante|nécromancien|死霊術師|negromante|necromante
executioner|henker scharfrichter|verdugo|bourreau|処刑人|boia carnefice|carrasco
centaur|zentaur|centauro|centaure|ケンタウロス|centauro|centauro
minotaur|minotaurus|minotauro|minotaure|ミノタウロス|minotauro|minotauro
faun|faun|fauno|faune|ファウヌス|fauno|fauno
grimreaper|sensenmann|parca la_parca|la_faucheuse faucheuse|死神|tristo_mietitore mietitore|ceifador
musketeer|musketier musketiere|mosquetero mosqueteros|mousquetaire mousquetaires|銃士|moschettiere moschettieri|mosqueteiro mosqueteiros
innkeeper|gastwirt wirt wirtin|posadero tabernero|aubergiste|宿屋の主人|oste locandiere|estalajadeiro
burglar|einbrecher|ladrón_de_casas|cambrioleur|空き巣 泥棒|scassinatore|assaltante
smuggler|schmuggler|contrabandista|contrebandier|密輸人|contrabbandiere|contrabandista
amazon|amazone|amazona|amazone|アマゾネス|amazzone|amazona
valkyrie|walküre|valquiria|valkyrie|ヴァルキリー ワルキューレ|valchiria|valquíria
sorceress|zauberin magierin|hechicera maga|magicienne enchanteresse|女魔法使い|maga incantatrice|feiticeira maga
sorcerer|hexenmeister hexer magier|hechicero brujo|sorcier enchanteur|魔術師|stregone|bruxo
druid|druide druidin|druida|druide|ドルイド|druido|druida
shaman|schamane schamanin|chamán|chaman|シャーマン|sciamano|xamã
lumberjack|holzfäller|leñador|bûcheron|木こり|boscaiolo taglialegna|lenhador
emperor|kaiser|emperador|empereur|皇帝|imperatore|imperador
empress|kaiserin|emperatriz|impératrice|女帝|imperatrice|imperatriz
surgeon|chirurg chirurgin|cirujano cirujana|chirurgien chirurgienne|外科医|chirurgo|cirurgião
miner|bergmann bergarbeiter|minero|mineur|鉱夫|minatore|mineiro
plumber|klempner|fontanero plomero|plombier|配管工|idraulico|encanador
genie|flaschengeist dschinn|genio_de_la_lámpara|génie|ジーニー ランプの精|genio_della_lampada|gênio_da_lâmpada
fortuneteller|wahrsagerin wahrsager|adivina vidente pitonisa|voyante diseuse_de_bonne_aventure|占い師|indovina chiromante veggente|cartomante vidente
cyborg|cyborg|cíborg cyborg|cyborg|サイボーグ|cyborg|ciborgue
runner|läufer läuferin|corredor corredora|coureur coureuse|ランナー|corridore|corredor
surfer|surfer surferin|surfista|surfeur surfeuse|サーファー|surfista|surfista
goddess|göttin|diosa|déesse|女神|dea|deusa
nymph|nymphe|ninfa|nymphe|ニンフ|ninfa|ninfa
assassin|assassine attentäter meuchelmörder|asesino asesina|assassin assassine|暗殺者|assassino assassina|assassino assassina
bandit|bandit räuber banditen|bandido bandidos|brigand bandit|山賊 盗賊|bandito brigante|bandido
diver|taucher taucherin|buzo buceador|plongeur plongeuse|ダイバー 潜水士|subacqueo sommozzatore|mergulhador
archer|bogenschütze bogenschützin|arquero arquera|archer archère|弓使い 射手|arciere|arqueiro arqueira
healer|heiler heilerin|curandera curandero sanadora|guérisseuse guérisseur|癒し手 ヒーラー|guaritrice guaritore|curandeira curandeiro
carpenter|schreiner tischler zimmermann|carpintero|menuisier charpentier|大工|falegname|carpinteiro
barber|barbier|barbero|barbier|床屋|barbiere|barbeiro
butcher|metzger fleischer|carnicero|boucher|肉屋|macellaio|açougueiro
tailor|schneider schneiderin|sastre|tailleur|仕立て屋|sarto|alfaiate
mayor|bürgermeister bürgermeisterin|alcalde alcaldesa|maire|市長|sindaco|prefeito
janitor|hausmeister|conserje|concierge|用務員|bidello|zelador
drummer|schlagzeuger trommler|baterista tamborilero|batteur|ドラマー|batterista|baterista
magician|zauberkünstler|ilusionista|prestidigitateur illusionniste|手品師 マジシャン|prestigiatore|ilusionista
juggler|jongleur|malabarista|jongleur|曲芸人|giocoliere|malabarista
wrestler|ringer|luchador|catcheur lutteur|レスラー|lottatore|lutador
cobbler|schuster schuhmacher|zapatero|cordonnier|靴屋|calzolaio|sapateiro
explorer|entdecker forscher entdeckerin|explorador exploradora|explorateur exploratrice|探検家|esploratore esploratrice|explorador exploradora
bodyguard|leibwächter|guardaespaldas|garde_du_corps|用心棒|guardia_del_corpo|guarda-costas
poet|dichter dichterin|poeta|poète|詩人|poeta|poeta
bard|barde spielmann|bardo juglar|barde ménestrel|吟遊詩人|bardo menestrello|bardo menestrel
count|graf|conde|comte|伯爵|conte|conde
countess|gräfin|condesa|comtesse|伯爵夫人|contessa|condessa
centurion|zenturio|centurión|centurion|百人隊長|centurione|centurião
outlaw|gesetzloser gesetzlose|forajido|hors-la-loi|無法者|fuorilegge|fora_da_lei
ronin|ronin|ronin|ronin|浪人|ronin|ronin
pope|papst|papa_de_roma|pape|教皇|papa_di_roma|papa
policeman|polizist|policía|policier|警官 警察官|poliziotto|policial
policewoman|polizistin|mujer_policía|policière|婦人警官|poliziotta|mulher_policial
general|general|general|général|将軍|generale|general
leprechaun|kobold_in_grün leprechaun|duende_irlandés|farfadet leprechaun|レプラコーン|leprecauno|duende_irlandês
hobbit|hobbit|hobbit|hobbit|ホビット|hobbit|hobbit
troll|troll trolle|trol trolls|troll|トロール|troll|troll
titan|titan|titán|titan|巨神|titano|titã
cyclops|zyklop|cíclope|cyclope|サイクロプス|ciclope|ciclope
medusa|medusa|medusa_la_gorgona|méduse_la_gorgone|メドゥーサ|medusa_la_gorgone|medusa
harpy|harpyie|arpía|harpie|ハーピー|arpia|harpia
caveman|höhlenmensch|cavernícola|homme_des_cavernes|原始人|uomo_delle_caverne cavernicolo|homem_das_cavernas
golem|golem|gólem|golem|ゴーレム|golem|golem
`;
