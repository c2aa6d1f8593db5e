/*
 * Finds the drawn head that suits an animal's name, through kinds that are drawn, dog breeds and a
 * table of likenesses.
 */
import { type BeastName, beastKinds } from '../../assets/src/world/beasts';
import { table } from '../kit/table';
import { BREEDS } from './upright';

/** Which head an animal has where it is somebody: others look like one of those that are drawn. */

const ALIKE = table<Readonly<Record<string, BeastName>>>({
  hound: 'dog',
  puppy: 'dog',
  kitten: 'cat',
  tomcat: 'cat',
  bunny: 'rabbit',
  hare: 'rabbit',
  piglet: 'pig',
  toad: 'frog',
  crow: 'raven',
  ape: 'monkey',
  chimpanzee: 'monkey',
  rat: 'mouse',
  goose: 'duck',
  swan: 'duck',
  tortoise: 'turtle',
  squid: 'octopus',
  pony: 'horse',
  zebra: 'horse',
  llama: 'giraffe',
  alpaca: 'giraffe',
  camel: 'giraffe',
  alligator: 'crocodile',
  lizard: 'dinosaur',
  dino: 'dinosaur',
  trex: 'dinosaur',
  chipmunk: 'squirrel',
  hippopotamus: 'hippo',
  hen: 'chicken',
  rooster: 'chicken',
  cockerel: 'chicken',
  lamb: 'sheep',
  ram: 'sheep',
  dove: 'pigeon',
  seagull: 'pigeon',
  gull: 'pigeon',
  calf: 'cow',
  budgie: 'parrot',
  polarbear: 'bear',
});
/**
 * The group ties both anchors to every breed, so a noun must be a breed as a whole.
 */
const DOGS = new RegExp(`^(?:${BREEDS})$`);

/**
 * The order decides: a kind with a head of its own keeps it, and likenesses come last. A noun that
 * none of the three knows gives undefined.
 */
export const beastNamed = (noun: string): BeastName | undefined =>
  noun in beastKinds ? (noun as BeastName) : DOGS.test(noun) ? 'dog' : ALIKE[noun];
