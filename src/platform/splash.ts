import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// By itself the picture goes with the very first view, long before there is anything to see.
preventAutoHideAsync().catch(() => {});

export const hideSplash = hide;
