import { NotBuiltYet } from '@/components/NotBuiltYet';

import { OnboardingWidgetsWrapper } from './OnboardingWidgetsWrapper';

export function Home() {
  return (
    <NotBuiltYet>
      <OnboardingWidgetsWrapper />
    </NotBuiltYet>
  );
}
