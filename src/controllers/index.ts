export { Container } from './container';
export { Controller } from './Controller';
export { AppEvents, EventDispatcher } from './EventDispatcher';
export { ControllersProvider, useController } from './useController';
