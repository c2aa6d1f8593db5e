/*
 * Holds Spanish spelling as text whose rows are tried from top to bottom, so "ch", "ll" and "rr"
 * must stay above the single letters, and "c" before "e" or "i" above plain "c".
 */
import type { PronunciationRules } from './rules';

export const SPANISH_PRONUNCIATION: PronunciationRules = {
  known: 'y=iy dj=d_iy_jh_ey',
  rules: `
    ch ch
    ll y
    rr r
    qu k
    gu(?=[eiéí]) g
    gü g w
    g(?=[eiéí]) hh
    j hh
    c(?=[eiéí]) s
    [zç] s
    c k
    ñ n y
    v b
    h
    y(?=[aeiouáéíóú]) y
    y$ iy
    (?:ai|ay|ái) ay
    (?:ei|ey|éi) ey
    (?:oi|oy|ói) oy
    (?:au|áu) aw
    i(?=[aeouáéóú]) y
    u(?=[aeioáéíó]) w
    (?<=[aeoáéó])u w
    [aá] aa
    [eé] eh
    [iíy] iy
    [oó] ow
    [uúü] uw
    x k s
    b b
    (?<=[aeiouáéíóú])d(?=[aeiouáéíóú]|$) dh
    d d
    f f
    g g
    k k
    l l
    m m
    n n
    p p
    r r
    s s
    t t
    w w
  `,
};
