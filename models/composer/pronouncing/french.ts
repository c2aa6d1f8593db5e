import type { PronunciationRules } from './rules';

/** Nasal vowels end with "ng", as in southern French. */
export const FRENCH_PRONUNCIATION: PronunciationRules = {
  known: `
    est=eh et=ey les=l_ey des=d_ey mes=m_ey tes=t_ey ses=s_ey ces=s_ey un=ah_ng une=uw_n que=k_ax je=zh_ax le=l_ax me=m_ax
    te=t_ax se=s_ax ne=n_ax ce=s_ax de=d_ax qui=k_iy tu=t_uw il=iy_l ils=iy_l elle=eh_l elles=eh_l on=ao_ng ai=ey as=aa a=aa à=aa
    y=iy eux=uh deux=d_uh mieux=m_y_uh yeux=y_uh monsieur=m_ax_s_y_uh femme=f_aa_m fils=f_iy_s ville=v_iy_l villes=v_iy_l
    mille=m_iy_l tranquille=t_r_aa_ng_k_iy_l plus=p_l_uw tous=t_uw tout=t_uw sept=s_eh_t six=s_iy_s dix=d_iy_s huit=w_iy_t
    neuf=n_uh_f cinq=s_ae_ng_k vingt=v_ae_ng cent=s_aa_ng vent=v_aa_ng souvent=s_uw_v_aa_ng argent=aa_r_zh_aa_ng
    content=k_ao_ng_t_aa_ng absent=aa_b_s_aa_ng accent=aa_k_s_aa_ng serpent=s_eh_r_p_aa_ng parent=p_aa_r_aa_ng
    parents=p_aa_r_aa_ng lent=l_aa_ng lents=l_aa_ng dent=d_aa_ng dents=d_aa_ng enfants=aa_ng_f_aa_ng chez=sh_ey
    mer=m_eh_r hiver=iy_v_eh_r fier=f_y_eh_r cher=sh_eh_r hier=y_eh_r enfer=aa_ng_f_eh_r ver=v_eh_r fer=f_eh_r amer=aa_m_eh_r
    aujourd=ow_zh_uw_r_d huis=w_iy second=s_ax_g_ao_ng automne=ow_t_ao_n fête=f_eh_t examen=eh_g_z_aa_m_ae_ng bien=b_y_ae_ng
    pied=p_y_ey pieds=p_y_ey clef=k_l_ey clefs=k_l_ey chef=sh_eh_f jean=zh_aa_ng os=ow_s ours=uw_r_s bus=b_uw_s
    piano=p_y_aa_n_ow dj=d_iy_jh_ey j=zh c=s qu=k l=l d=d n=n t=t m=m s=s août=uw_t monde=m_ao_ng_d
  `,
  links: Object.fromEntries(
    'les des mes tes ses ces nous vous ils elles deux trois dans'.split(' ').map(word => [word, 'z']),
  ),
  rules: `
    tion s y ao ng
    (?:eaux?|aux?)(?:$|(?=[^aeiouy])) ow
    eau ow
    oin w ae ng
    o[iî](?:e?s|t|x|e|ent)?$ w aa
    o[iî] w aa
    oy(?=[aeiou]) w aa y
    ou(?=[aeiéè]) w
    o[uùû] uw
    ien(?=$|[stn]$|t|d) y ae ng
    (?:ain|ein|aim)(?=$|[^aeiouynm]) ae ng
    [iîy][nm](?=$|[^aeiouyéèênmh]) ae ng
    (?<=m)ent$ aa ng
    (?<=[^aeiou])ent$
    aient$ eh
    [ae][nm](?=$|[^aeiouyéèênm]) aa ng
    o[nm](?=$|[^aeiouyéèênmh]) ao ng
    u[nm](?=$|[^aeiouyéèênm]) ah ng
    (?<=[ae]u|o|a|e)ill(?=e?s?$) y
    (?:euil|ueil|œil)(?:le)? uh y
    (?:ail)(?:le)?(?=s?$) aa y
    (?:eil)(?:le)?(?=s?$) eh y
    (?<=[aeou])ill y
    ill(?=[aeiou]) iy y
    gn n y
    ch sh
    ph f
    th t
    qu k
    gu(?=[eiéèêy]) g
    ge(?=[aou]) zh
    g(?=[eiéèêy]) zh
    cc(?=[eiéè]) k s
    c(?=[eiéèêy]) s
    ç s
    j zh
    ([bcdfgklmnprst])(?=\\1)
    (?<=[aeiouyéèê])s(?=[aeiouyéèê]) z
    (?:er|ez)$ ey
    é(?:es?|s)?$ ey
    é ey
    (?:aî|ai|ei|è|ê|ë)(?:s|t|ts|es|x)?$ eh
    (?:aî|ai|ei|è|ê|ë) eh
    et(?:s)?$ eh
    (?:œu|eu|oeu)r uh r
    (?:œu|eu|oeu)(?:x|s|t)?$ uh
    (?:œu|eu|oeu) uh
    (?<=[aeiouyéèê]\\S*)es?$
    e(?=([lrtnsc])\\1|[rlsxc][^aeiouyéèêh]) eh
    (?<=[^aeiouy]{2})e(?=[^aeiouy][aeiouyéèê]) ax
    (?<=[aeiouyéèê][^aeiouy])e(?=[^aeiouy][aeiouyéèê])
    e ax
    u(?=[iî]) w
    [uùûü] uw
    [iîïy](?=[aeouéèê][^\\s]) y
    [iîïy] iy
    [aàâ] aa
    ô ow
    o(?=$|[st]$) ow
    o ao
    [stdxpzgbm]+$
    s s
    x k s
    h
    b b
    c k
    d d
    f f
    g g
    k k
    l l
    m m
    n n
    p p
    r r
    t t
    v v
    w w
    z z
  `,
};
