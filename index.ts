import { registerRootComponent } from 'expo';

import { AppProvider } from '@/app/AppProvider';
import { enablePerformanceCollection } from '@/platform/performance';
import { followTimeZone } from '@/platform/timeZone';

// Before any screen hears that the app is back.
followTimeZone();
enablePerformanceCollection().catch(() => {});
registerRootComponent(AppProvider);
