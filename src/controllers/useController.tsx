import { createContext, useContext, useState, type PropsWithChildren } from 'react';

import { store } from '@/core/store';

import { Container, type Service } from './container';
import { followStoredBaseUrl } from './followStoredBaseUrl';

const ContainerContext = createContext<Container | undefined>(undefined);

/** Gives the screens below it their controllers; a rebuilt provider starts with new ones. */
export function ControllersProvider({ children }: PropsWithChildren) {
  const [container] = useState(() => {
    followStoredBaseUrl(store);
    return new Container();
  });
  return <ContainerContext.Provider value={container}>{children}</ContainerContext.Provider>;
}

export function useController<Instance>(Class: Service<Instance>): Instance {
  const container = useContext(ContainerContext);
  if (!container) throw new Error('Controllers are used outside of ControllersProvider');
  return container.get(Class);
}
