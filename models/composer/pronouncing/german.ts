import type { PronunciationRules } from './rules';

/** "ü" is pronounced as "i", because the English voices have no such sound. */
export const GERMAN_PRONUNCIATION: PronunciationRules = {
  known: `
    der=d_ey_r er=ey_r den=d_ey_n dem=d_ey_m wer=v_ey_r wen=v_ey_n wem=v_ey_m des=d_eh_s es=eh_s das=d_ah_s was=v_ah_s
    ein=ay_n und=uh_n_t mal=m_aa_l gut=g_uw_t tag=t_aa_k weg=v_eh_k doch=d_ao_hh noch=n_ao_hh buch=b_uw_hh such=z_uw_hh
    gegen=g_ey_g_ax_n geben=g_ey_b_ax_n gehen=g_ey_ax_n gern=g_eh_r_n gerne=g_eh_r_n_ax gestern=g_eh_s_t_er_n
    beste=b_eh_s_t_ax besten=b_eh_s_t_ax_n bester=b_eh_s_t_ah bei=b_ay chef=sh_eh_f chor=k_ow_r song=s_ao_ng
    geld=g_eh_l_t bett=b_eh_t betten=b_eh_t_ax_n berge=b_eh_r_g_ax berg=b_eh_r_k becher=b_eh_sh_ah beide=b_ay_d_ax
    klavier=k_l_aa_v_iy_r november=n_ow_v_eh_m_b_ah familie=f_aa_m_iy_l_iy_ax kaffee=k_ah_f_ey balkon=b_ah_l_k_ao_ng
    buffet=b_iy_f_ey büfett=b_iy_f_eh_t dj=d_iy_jh_ey beeren=b_ey_r_ax_n gelb=g_eh_l_p gelbe=g_eh_l_b_ax mond=m_ow_n_t obst=ow_p_s_t herbst=hh_eh_r_p_s_t geister=g_ay_s_t_ah beine=b_ay_n_ax leben=l_ey_b_ax_n
  `,
  rules: `
    (?<=^|^(?:ge|ver|auf|aus|vor|ein|be))st(?=[aeiouäöür]) sh t
    (?<=^|^(?:ge|ver|auf|aus|vor|ein|be))sp(?=[aeiouäöülr]) sh p
    tsch ch
    sch sh
    chs k s
    (?<=[aou])ch hh
    ch sh
    ck k
    ph f
    th t
    qu k v
    pf p f
    tz t s
    z t s
    ß s
    ss s
    s(?=[aeiouäöüy]) z
    s s
    nk ng k
    ng ng
    dt t
    ([bdfgklmnprt])(?=\\1)
    (?<=i)g$ sh
    b$ p
    d$ t
    g$ k
    b b
    d d
    f f
    g g
    (?<=[aeiouäöüy])h(?=[^aeiouäöü]|$)
    (?<=[aeiouäöü])h(?=e)
    h hh
    j y
    k k
    l l
    m m
    n n
    p p
    t t
    v f
    w v
    x k s
    ieh? iy
    [ea][iy] ay
    (?:eu|äu) oy
    au aw
    (?<=^[gb])e(?!([^aeiouäöü])\\1|ck|tz|ss)(?=[^aeiouäöü]+[aeiouäöü]\\S{2}) ax
    (?<=[aeiouäöüy]\\S*[^aeiouäöüy])er(?=$|[nst]$) ah
    (?<=[aeiouäöüy]\\S*[^aeiouäöüy]|[aeiouäöü]h?)e(?=$|[lmnst]$) ax
    (?:aa|ah|a(?=[^aeiouäöü]?$|[bdfghjklmnprstvwzß][aeiouäöü])) aa
    a ah
    (?:ee|eh|e(?=r?$|[bdfghjklmnprstvwzß][aeiouäöü])) ey
    e eh
    (?:ih|i(?=r?$|[bdfghjklmnprstvwzß][aeiouäöü])) iy
    i ih
    (?:oo|oh|o(?=[rstbdß]?$|[bdfghjklmnprstvwzß][aeiouäöü])) ow
    o ao
    (?:uh|u(?=[rtß]?$|[bdfghjklmnprstvwzß][aeiouäöü])) uw
    u uh
    (?:äh|ä(?=r?$|[bdfghjklmnprstvwzß][aeiouäöü])) ey
    ä eh
    (?:öh|ö(?=[nr]?$|[bdfghjklmnprstvwzß][aeiouäöü])) ey
    ö eh
    (?:üh|ü(?=r?$|[bdfghjklmnprstvwzß][aeiouäöü])) iy
    [üy] ih
    r r
    c k
  `,
};
