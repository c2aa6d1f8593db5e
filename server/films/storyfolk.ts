import { faces } from '../../assets/src/world/faces';
import { table } from '../kit/table';

/** The people of the sample stories whose names are theirs alone, as the artist draws them. */
const LOOKS = table<Readonly<Record<string, string>>>({
  ashkir: 'a man with dark hair and horns in a green suit',
  dax: 'a man in a leather jacket',
  caelan: 'a young king with white hair',
  ysolt: 'a woman in a purple gown',
  grimsby: 'a man in a yellow suit',
  pryce: 'a woman with brown hair in a yellow scarf',
  ruolan: 'a woman with white hair in a blue robe',
  nolwenn: 'a young woman in boots',
  vint: 'a man in a grey suit',
  anselm: 'an old man with silver hair',
  emeric: 'a young king in a black robe',
  perpetua: 'a young queen in boots',
  bodkin: 'an old soldier with a moustache',
  abara: 'an old woman in a red coat',
  malgrath: 'a purple demon in an apron',
  dottie: 'a baker with a flower in her hair',
  corin: 'a young man with brown hair in a green jumper',
  tavit: 'a young prince',
  zabel: 'an old woman with a grey braid',
  voskan: 'an old general',
  ottoline: 'an old woman with silver hair and glasses',
  isaure: 'a girl in a school uniform',
  morwenna: 'a woman with grey hair in a hood',
  orsolya: 'a woman with a dark bun in a green dress',
  aldric: 'a blond king',
  cassius: 'a man with stubble',
  pym: 'an old man with a white beard',
  pellow: 'an old woman in a white coat',
});

/** Of all others a name tells no more: somebody else's story may have a Juno, too. */
const WOMEN =
  'noor nasrin zahra shirin tuli keziah juno irena odile tanguy bernie saoirse tilly adaeze petra edith sabine augusta bea ros amparo hana lian agnes vivian ilse dilys'.split(
    ' ',
  );
const MEN =
  'ruiz farrukh matteo tobias rafiq josiah anders imre elias bela finlay corentin joss theo tomas julian dominic norris lionel bram milo'.split(
    ' ',
  );

export function looksOfNamed(named: string): string | undefined {
  const name = named.toLowerCase();
  return LOOKS[name] ?? (WOMEN.includes(name) ? 'a woman' : MEN.includes(name) ? 'a man' : undefined);
}

/** Where somebody's picture is among the files of the sample world, if a wish says no more of them than their name. */
export function portraitOf(named: string, told: string): string | undefined {
  const isNamed = named in LOOKS && told.toLowerCase().split(' ').at(-1) === named && !/ .* /.test(told);
  if (!isNamed && told !== looksOfNamed(named)) return undefined;
  const name = named === 'pryce' ? 'maud' : named;
  const face = Object.keys(faces).find(one => one.endsWith(`/${name}`));
  return face && `faces/${face}.webp`;
}
