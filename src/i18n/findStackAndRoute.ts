/** The namespace of a route's texts: `COIN_DETAIL__TAB_MARKETS` reads the object `TAB_MARKETS` of `COIN_DETAIL`. */
export function findStackAndRoute(name: string) {
  return name.replace('__', '.');
}
