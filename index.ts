import { registerRootComponent } from 'expo';

import { AppProvider } from '@/app/AppProvider';

registerRootComponent(AppProvider);
