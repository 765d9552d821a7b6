import type { TLink, TTeamMember } from '@/core/records';

import { pictureUrl } from '../pictures';
import { slugOf } from './catalogue';
import { fullName } from './people';
import { Random, seedOf } from './random';

const makerJobs = [
  ['Founder', 'CEO'],
  ['Co-Founder', 'CTO'],
  ['COO'],
  ['Lead Developer'],
  ['Head of Research'],
  ['Head of Marketing'],
  ['Community Lead'],
  ['Advisor'],
];

export const investorJobs = [
  ['Founder', 'Managing Partner'],
  ['General Partner'],
  ['Partner', 'Head of Research'],
  ['Principal'],
  ['Investment Manager'],
  ['Legal Counsel'],
  ['Analyst'],
  ['Venture Partner'],
];

/** The people behind a coin or a fund. */
export function teamOf(key: string, jobs = makerJobs): TTeamMember[] {
  const random = new Random(seedOf(`${key} team`));
  return jobs.slice(0, random.whole(3, jobs.length)).map((own) => {
    const name = fullName(random);
    const handle = slugOf(name);
    const links: TLink[] = [
      { type: 'twitter', value: `https://x.example/${handle}` },
      { type: 'github', value: `https://github.example/${handle}` },
      { type: 'web', value: `https://${handle}.example` },
      { type: 'linkedin', value: `https://linkedin.example/${handle}` },
      { type: 'telegram', value: `https://telegram.example/${handle}` },
    ];
    return {
      name,
      logo: pictureUrl('people', name),
      jobs: random.chance(0.9) ? own : undefined,
      links: random.chance(0.15) ? undefined : random.some(links, random.whole(1, links.length)),
    };
  });
}
