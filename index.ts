import { registerRootComponent } from 'expo';

import { AppProvider } from '@/app/AppProvider';
import { enablePerformanceCollection } from '@/platform/performance';

enablePerformanceCollection().catch(() => {});
registerRootComponent(AppProvider);
