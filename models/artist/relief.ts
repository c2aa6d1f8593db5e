import { Canvas, clamp, type Light, type Mask } from '../../art/lib/light';

/** How near everything in a picture is, for a camera that moves. */
export interface Depths {
  width: number;
  height: number;
  /** `SKY`, `GROUND`, `WATER`, or of whatever stands there, more than these: up to 255, right before the camera. */
  near: Uint8Array;
  /** 1 where water falls. */
  falls?: Uint8Array;
}

export const [SKY, GROUND, WATER] = [0, 1, 2];
/** Below that the ground comes nearer, by parts of the height. */
const HORIZON = 0.5;
/** What hangs into a picture from above is nearer than the sky behind it. */
const HANGING = 0.45;
/** Thinner than that it hides nothing. */
const COVERS = 0.55;

/** No ground reaches up so far. */
const RISES = 0.46;
/** What is cut off below stands at most so near. */
const MOST = 0.9;

/** How near the ground is at a height of the picture, from 0 to 1. */
export const nearAt = (down: number) => clamp((down - HORIZON) / (1 - HORIZON));

/** The same of whatever has its foot there. */
const heightOf = (low: number) => Math.max(WATER + 1, Math.round(255 * Math.min(MOST, nearAt(low))));

/** A picture that remembers what stands before what: whatever is painted is as near as the ground below its foot. */
export class Relief extends Canvas {
  private readonly near: Uint8Array;
  private readonly isTaken: Uint8Array;
  private readonly part: Int32Array;
  /** Hills and rows of houses go down to the edge of the picture, until others are painted before them. */
  private readonly backs: Uint16Array;
  private back = 0;
  private falls?: Uint8Array;

  constructor(width: number, height: number) {
    super(width, height);
    this.near = new Uint8Array(width * height);
    this.isTaken = new Uint8Array(width * height);
    this.part = new Int32Array(width * height);
    this.backs = new Uint16Array(width * height);
  }

  override paint(mask: Mask | null, colour: Light | ((x: number, y: number) => Light), opacity = 1) {
    super.paint(mask, colour, opacity);
    if (mask && opacity > COVERS) this.set(mask);
  }

  depths(): Depths {
    const { width, height, backs } = this;
    const lows = new Uint32Array(this.back + 1);
    for (const [i, back] of backs.entries()) lows[back] = i;
    const near = this.near.map((one, i) => (backs[i] ? heightOf(lows[backs[i]!]! / width / height) : one));
    return { width, height, near, falls: this.falls };
  }

  override flooded(y: number) {
    const from = Math.round(y * this.width) * this.width;
    this.near.fill(WATER, from);
    this.falls?.fill(0, from);
    this.backs.fill(0, from);
  }

  override poured(mask: Mask) {
    this.falls = Uint8Array.from(mask, one => (one > COVERS ? 1 : 0));
  }

  /** Each part of it that hangs together stands by itself. */
  private set(mask: Mask) {
    const { width, height, near, isTaken, part, backs } = this;
    isTaken.fill(0);
    for (let start = 0; start < mask.length; start++) {
      if (isTaken[start] || mask[start]! < COVERS) continue;
      isTaken[start] = 1;
      part[0] = start;
      let count = 1;
      let [along, left, right, top, low] = [0, width, 0, height, 0];
      const reach = (next: number) => {
        if (isTaken[next] || mask[next]! < COVERS) return;
        isTaken[next] = 1;
        part[count++] = next;
      };
      for (let i = 0; i < count; i++) {
        const at = part[i]!;
        const row = Math.floor(at / width);
        const column = at - row * width;
        if (row === height - 1) along++;
        left = Math.min(left, column);
        right = Math.max(right, column);
        top = Math.min(top, row);
        low = Math.max(low, row);
        if (column) reach(at - 1);
        if (column < width - 1) reach(at + 1);
        if (row) reach(at - width);
        if (row < height - 1) reach(at + width);
      }
      // Paths and patches of grass belong to the ground.
      const isGround = along > 0.2 * width || (right - left > 0.3 * width && top > 0.55 * height);
      const isHanging = top === 0 && low < 0.7 * height;
      const own = isGround ? 0 : isHanging ? Math.round(255 * HANGING) : heightOf(low / height);
      const back = isGround && top < RISES * height ? ++this.back : 0;
      for (let i = 0; i < count; i++) {
        const at = part[i]!;
        near[at] = isGround ? GROUND : Math.max(near[at]!, own);
        backs[at] = back;
        if (this.falls) this.falls[at] = 0;
      }
    }
  }
}
