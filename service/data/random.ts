/** Numbers that look random and are the same on every start. */

// Called by the million: test runners make every look at a global slow.
const { floor, imul, sqrt } = Math;

/** A number from 0 up to 1 that belongs to this seed and position. */
export function hash(seed: number, position: number): number {
  let h = imul(seed ^ imul(position | 0, 0x9e3779b1), 0x85ebca6b);
  h = imul(h ^ (h >>> 15), 0xc2b2ae35);
  h ^= h >>> 13;
  return (h >>> 0) / 4294967296;
}

/** A seed of its own for every text. */
export function seedOf(text: string): number {
  let h = 2166136261;
  for (let i = 0; i < text.length; i++) h = imul(h ^ text.charCodeAt(i), 16777619);
  return h >>> 0;
}

export class Random {
  private position = 0;

  constructor(private readonly seed: number) {}

  /** From 0 up to 1. */
  next() {
    return hash(this.seed, this.position++);
  }

  between(from: number, to: number) {
    return from + (to - from) * this.next();
  }

  whole(from: number, to: number) {
    return floor(this.between(from, to + 1));
  }

  chance(probability: number) {
    return this.next() < probability;
  }

  /** Around 0, mostly between -2 and 2. */
  normal() {
    return (this.next() + this.next() + this.next() + this.next() - 2) * 1.73;
  }

  pick<T>(list: readonly T[]): T {
    const item = list[floor(this.next() * list.length)];
    if (item === undefined) throw new Error('Nothing to pick from');
    return item;
  }

  /** `count` different items; earlier ones of the list come more often. */
  some<T>(list: readonly T[], count: number): T[] {
    const chosen: T[] = [];
    for (let tries = 0; chosen.length < Math.min(count, list.length) && tries < count * 8; tries++) {
      const item = list[floor(this.next() * sqrt(this.next()) * list.length)];
      if (item !== undefined && !chosen.includes(item)) chosen.push(item);
    }
    return chosen;
  }
}
