import type { Room } from './build';
import { bottles, shelvesOfBar } from './drinks';
import { canvas } from './earth';
import { rug } from './goods';
import { hanging, spotlight } from './light';
import { cloth, heads } from './near';
import { BASE } from './shell';
import {
  beams,
  curtain,
  decks,
  drums,
  equaliser,
  mirrorBall,
  projection,
  ropesAndSacks,
  seatsBefore,
  vanity,
} from './show';
import { ropes } from './sport';
import { chandelier, column } from './stone';
import { barStools, crates, neon, piano } from './trade';
import { pane } from './windows';

/** Where people are watched. */
export const stages: Readonly<Record<string, Room>> = {
  'theatre stage': {
    names: 'theatre stage|stage|theatre|theater|opera|opera house|playhouse|school play|talent show|podium',
    paint: { wall: '#B8243A', trim: '#7A1830', floor: '#B87A4A', wood: '#7A4632', accent: '#D8304A', pale: '#F8E8C8' },
    hour: 'night',
    from: 'left',
    dark: ['#241A4A', '#4A2E66'],
    shell: ['drapes', 'boards'],
    pieces: [
      [curtain(-1), -560, BASE + 30],
      [curtain(1), 560, BASE + 30],
      [spotlight(0, '#FFF4D4', 430), 0],
    ],
    near: [[heads(170, 60), 0, 130]],
    edges: 0.75,
  },
  backstage: {
    names: 'backstage|dressing room|wings|green room',
    paint: { wall: '#4A4668', trim: '#6E5A6E', floor: '#7A5A54', wood: '#9A6A46', accent: '#D8404A', pale: '#F6E6CC' },
    hour: 'night',
    from: 'right',
    dark: ['#1C1A44', '#3E3462'],
    shell: ['bricks', 'boards'],
    pieces: [
      [ropesAndSacks, -480, BASE],
      [vanity, 0, BASE],
      [crates, -720, BASE + 30],
      [curtain(1), 520, BASE + 20],
      [spotlight(900, '#FFE6B0', 500), 0],
    ],
    near: [[cloth, -860]],
    edges: 0.75,
  },
  cinema: {
    names: 'cinema|movie theater|movie theatre|film theatre|screening room',
    paint: { wall: '#3E2A5A', trim: '#2A1E44', floor: '#4A2E4E', wood: '#7A2E3E', accent: '#C83448', pale: '#EAF2FF' },
    hour: 'night',
    from: 'left',
    dark: ['#1A1644', '#2E2458'],
    lamp: '#9AC4FF',
    shell: ['drapes', 'plain'],
    pieces: [
      [projection(1040, 470), 0, BASE - 90],
      [seatsBefore(16), 0, BASE + 60],
    ],
    near: [[heads(220, 40), 0, 140]],
    edges: 0.8,
  },
  concert: {
    names: 'concert|concert hall|rock concert|festival stage|gig|arena stage',
    paint: { wall: '#2E1E5A', trim: '#46307E', floor: '#3A2658', wood: '#4E3A6E', accent: '#F0408A', pale: '#F0E6FF' },
    hour: 'night',
    from: 'left',
    dark: ['#241A5E', '#4A2A7E'],
    lamp: '#FF8AC8',
    shell: ['plain', 'plain'],
    pieces: [
      [equaliser, 0, BASE],
      [decks, -560, BASE + 30],
      [drums, 520, BASE + 40],
      [beams, 0, -860],
    ],
    near: [[heads(130, 70), 0, 110]],
    edges: 0.7,
  },
  'jazz club': {
    names: 'jazz club|jazz bar|cabaret|smoky club|blues club',
    paint: { wall: '#5E2A4A', trim: '#3E1E3E', floor: '#6E3E44', wood: '#7A3E38', accent: '#E8A040', pale: '#F6E0BE' },
    hour: 'night',
    from: 'left',
    dark: ['#1E1644', '#44285E'],
    shell: ['drapes', 'boards'],
    pieces: [
      [piano, -540, BASE + 40, 1.1],
      [drums, 480, BASE + 20],
      [neon('glass'), 480, -660],
      [spotlight(0, '#FFE2A8', 330), 0],
    ],
    near: [[heads(330, 30), 0, 130]],
    edges: 0.8,
  },
  nightclub: {
    names: 'nightclub|club|disco|discotheque|dance floor|rave|party',
    paint: { wall: '#2A1E66', trim: '#3E2A8A', floor: '#2E2468', wood: '#3A2E6E', accent: '#3EE0E8', pale: '#F0E6FF' },
    hour: 'night',
    from: 'right',
    dark: ['#241A66', '#3E2A86'],
    lamp: '#F07AE0',
    shell: ['plates', 'tiles'],
    pieces: [
      [mirrorBall, 0, -690],
      [decks, 0, BASE + 10, 1.1],
      [neon('wave', '#FF4AB0'), -480, -560, 1.3],
      [neon('wave', '#3EE0E8'), 480, -560, 1.3],
      [beams, 0, -860],
    ],
    near: [[heads(260, 40), 0, 120]],
    edges: 0.7,
  },
  ballroom: {
    names: 'ballroom|masked ball|masquerade|dance hall|gala|ball|prom|wedding hall',
    paint: { wall: '#C89A7E', trim: '#F0D8AE', floor: '#C8864E', wood: '#9A5E3E', accent: '#8E2E5A', pale: '#FFF2DC' },
    hour: 'night',
    from: 'left',
    shell: ['panelled', 'tiles'],
    pieces: [
      ...[-1140, -380, 0, 380, 1140].map(
        x =>
          [
            pane(230, 560, { form: 'arch', view: 'trees', bars: [1, 4], sill: 70, curtains: true }),
            x,
            BASE - 60,
          ] as const,
      ),
      ...[-700, 700].map(x => [column(100, 820), x, BASE] as const),
      [chandelier(420, 1000), 0, -690],
      [chandelier(340, 700), -760, -720],
      [chandelier(340, 700), 760, -720],
    ],
  },
  'boxing ring': {
    names: 'boxing ring|ring|wrestling ring|boxing match|fight club',
    paint: { wall: '#2A2450', trim: '#3E3468', floor: '#D8D4DC', wood: '#6E4A5A', accent: '#E0363E', pale: '#F2EEF6' },
    hour: 'night',
    from: 'left',
    dark: ['#1C1848', '#4A4272'],
    shell: ['plain', 'plain'],
    pieces: [
      [seatsBefore(22), 0, BASE - 60, 0.7],
      [ropes, 0, BASE + 40],
      [spotlight(-260, '#FFF6E0', 420, 0.8), 0],
      [spotlight(260, '#FFF6E0', 420, 0.8), 0],
    ],
    edges: 0.75,
  },
  circus: {
    names: 'circus|circus tent|big top|circus ring',
    paint: { wall: '#F0D8A4', trim: '#C8404A', floor: '#D8A05E', wood: '#8E4A3A', accent: '#D8363E', pale: '#FFF4DC' },
    hour: 'night',
    from: 'left',
    dark: ['#3A2A6A', '#7A4A7A'],
    shell: ['none', 'earth'],
    pieces: [
      [canvas(true)],
      [spotlight(0, '#FFF4D0', 460), 0],
      [curtain(1), 130, BASE, 0.6],
      [curtain(-1), -130, BASE, 0.6],
    ],
    near: [[heads(200, 50), 0, 150]],
    edges: 0.7,
  },
  'television studio': {
    names: 'television studio|tv studio|studio|talk show|film set|quiz show|cooking show|news studio|game show',
    paint: { wall: '#3A5AC8', trim: '#2A3E9A', floor: '#4A5AA8', wood: '#6E78C0', accent: '#F0603E', pale: '#F4F6FF' },
    hour: 'night',
    from: 'right',
    dark: ['#3A3A86', '#7074B8'],
    lamp: '#E4F0FF',
    shell: ['plates', 'plain'],
    pieces: [
      [projection(760, 330), 0, BASE - 220],
      [rug(1000, '#F0603E'), 0, 30],
      [hanging('cone', 700), -420, -700],
      [hanging('cone', 700), 420, -700],
    ],
  },
  'karaoke bar': {
    names: 'karaoke bar|karaoke',
    paint: { wall: '#6A2E7E', trim: '#4A1E66', floor: '#5A3468', wood: '#7E3E5E', accent: '#FF5EA0', pale: '#FFE8F4' },
    hour: 'night',
    from: 'left',
    dark: ['#2E1E66', '#5E3480'],
    shell: ['drapes', 'boards'],
    pieces: [
      [shelvesOfBar, 500, BASE],
      [neon('heart'), -440, -600, 1.2],
      [projection(330, 210), -60, -500],
      [bottles, 500, BASE - 200],
      [barStools(4), 500, BASE + 90],
      [mirrorBall, 140, -720, 0.7],
    ],
    edges: 0.7,
  },
};
