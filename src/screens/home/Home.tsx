import { NotBuiltYet } from '@/components/layout/NotBuiltYet';

import { OnboardingWidgetsWrapper } from './OnboardingWidgetsWrapper';

export function Home() {
  return (
    <NotBuiltYet>
      <OnboardingWidgetsWrapper />
    </NotBuiltYet>
  );
}
