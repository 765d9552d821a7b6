import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';

/**
 * Phones leave out a view that only holds others. Its parts are then read in another order, its label and its changes
 * aren't read at all, nobody can measure it, and all in it is built anew when it comes back. This one is always there.
 */
export const SolidView = (view: ComponentPropsWithRef<typeof View>) => <View {...view} collapsable={false} />;
