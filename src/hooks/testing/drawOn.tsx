import { NavigationRouteContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { ControllersProvider } from '@/controllers/useController';
import type { RouteName } from '@/core/routes';

import { AppData } from './AppData';

/** Draws a part of a screen by itself, with the texts of that screen. */
export const drawOn = (name: RouteName, part: ReactElement) =>
  render(
    <AppData>
      <ControllersProvider>
        <NavigationRouteContext value={{ key: name, name }}>{part}</NavigationRouteContext>
      </ControllersProvider>
    </AppData>,
  );
