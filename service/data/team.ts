import type { TLink, TTeamMember } from '@/core/records';

import { pictureUrl } from '../pictures';
import { slugOf } from './catalogue';
import { fullName } from './people';
import { Random, seedOf } from './random';

const jobs = [
  ['Founder', 'CEO'],
  ['Co-Founder', 'CTO'],
  ['COO'],
  ['Lead Developer'],
  ['Head of Research'],
  ['Head of Marketing'],
  ['Community Lead'],
  ['Advisor'],
];

/** The people behind a coin or a fund. */
export function teamOf(key: string): TTeamMember[] {
  const random = new Random(seedOf(`${key} team`));
  return jobs.slice(0, random.whole(3, jobs.length)).map((own) => {
    const name = fullName(random);
    const handle = slugOf(name);
    const links: TLink[] = [
      { type: 'twitter', value: `https://x.example/${handle}` },
      { type: 'linkedin', value: `https://linkedin.example/${handle}` },
    ];
    return { name, logo: pictureUrl('people', name), jobs: own, links: links.slice(0, random.whole(1, 2)) };
  });
}
