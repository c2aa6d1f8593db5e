/** Whoever tales are full of, how they look and what they wear: English, then German, Spanish, French and Japanese, as in `ROWS`. */
export const FOLKLORE = `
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
