/** A class that the container can make: it is handed the container, through which it reaches the others. */
export type Service<Instance> = new (container: Container) => Instance;

/**
 * Holds one instance of every service and controller. Each is made when it is first asked for, so controllers may
 * refer to each other in any order.
 */
export class Container {
  private readonly instances = new Map<Service<unknown>, unknown>();

  get<Instance>(Class: Service<Instance>): Instance {
    const known = this.instances.get(Class);
    if (known instanceof Class) return known;

    const instance = new Class(this);
    this.instances.set(Class, instance);
    return instance;
  }
}
