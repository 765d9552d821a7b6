import type { UnknownAction } from '@reduxjs/toolkit';

import { ApiService } from '@/api';
import { StoreProvider } from '@/core/store';
import { storage } from '@/platform/storage';

import type { Container, Service } from './container';
import { EventDispatcher } from './EventDispatcher';

/**
 * What every controller has at hand. A controller keeps no data: that lives in the store and on the device.
 * Another controller is reached through a getter of its own, so that it is made only when it is needed:
 * `private get coinsController() { return this.inject(CoinsController); }`
 */
export class Controller {
  constructor(private readonly container: Container) {}

  protected inject<Instance>(Class: Service<Instance>): Instance {
    return this.container.get(Class);
  }

  protected get api() {
    return this.inject(ApiService);
  }

  protected get db() {
    return this.inject(DB);
  }

  protected get eventDispatcher() {
    return this.inject(EventDispatcher);
  }

  get store() {
    return this.inject(StoreProvider).store;
  }

  getState() {
    return this.store.getState();
  }

  dispatch(action: UnknownAction) {
    // The store checks all data that it is given, at times thousands of records, except what is frozen.
    Object.freeze(action.payload);
    this.store.dispatch(action);
  }

  /** The session token; absent when nobody is signed in. */
  getToken() {
    return this.getState().user.token;
  }
}

class DB {
  /** Removes everything the app keeps in the device's storage; the credential store is another place. */
  async clear() {
    await storage.multiRemove(await storage.getAllKeys());
  }
}
